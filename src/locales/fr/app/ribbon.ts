/**
 * Supplies the French wording for the design toolbar and for the tool panels that go with it. The
 * constants are plain objects of strings, with no logic: code looks a text up by its key, and
 * names in double braces are slots filled at run time. Keys and slot names are therefore a
 * contract with the calling code, while the words around them can change freely. In this first
 * object a short label usually has a longer tip that opens with the full name of the action, as
 * "Ajuster" does with "Ajuster au cadre". The later objects carry titles, explanations, button
 * texts, field labels and warnings.
 */
export const ribbon = {
  label: 'Actions sur le design',
  nothingSelected: "Rien n'est sélectionné.",
  designEmpty: 'Le design est vide.',
  needsTwo: 'Sélectionnez au moins deux objets, groupes ou mots.',
  needsOneArea: 'Sélectionnez une forme fermée.',
  letteringTip: 'Lettrage. Cliquez là où le mot doit aller et écrivez ({{keys}})',
  monogramTip: "Monogramme. Des initiales ou un prénom dans un modèle prêt à l'emploi",
  alignTip: 'Aligner et répartir les objets sélectionnés',
  array: 'Répétition',
  arrayTip: 'Répétition. Copie la sélection en cercle, ou en lignes et colonnes',
  echo: 'Anneaux',
  echoTip: 'Anneaux. Des lignes de point droit autour de tout le design',
  basting: 'Bâti',
  bastingTip:
    'Rectangle de bâti. De longs points autour du design, brodés en premier, qui tiennent le tissu sur son stabilisateur',
  shadow: 'Ombre',
  shadowTip: 'Ombre portée. Une copie de la sélection dans une autre couleur, brodée en dessous',
  fitHoop: 'Ajuster',
  fitHoopTip: 'Ajuster au cadre. Donne au design la plus grande taille que permet le cadre, et le centre',
  applique: 'Appliqué',
  appliqueTip: 'Créer un appliqué. Ligne de coupe, fixation et bordure autour de tout le design',
  border: 'Bordure',
  borderTip: 'Ajouter une bordure. En satin ou en zigzag, autour de tout le design',
  tackdown: 'Fixation',
  tackdownTip: 'Ajouter une fixation. Un zigzag lâche autour de tout le design, qui tient le tissu',
  cutline: 'Coupe',
  cutlineTip:
    'Ajouter une ligne de coupe. Un point droit autour de tout le design, qui montre où couper le tissu',
  convertSatin: 'En satin',
  convertSatinTip:
    'Convertir en colonne de satin. La forme sélectionnée devient une colonne de satin sur toute sa longueur',
  merge: 'Fusionner',
  mergeTip: "Fusionner. Les formes qui se chevauchent n'en font plus qu'une",
  overlap: 'Superposition',
  overlapTip:
    "Supprimer les superpositions. Ce qui est caché sous d'autres objets n'est pas brodé. Si vous le souhaitez, vous pouvez aussi le couper définitivement",
  puff: 'Relief',
  puffTip: 'Relief 3D. Du satin brodé sur de la mousse, qui ressort du tissu',
  stylePainter: 'Copier le style',
  stylePainterTip:
    "Copier le style. Cliquez sur l'objet dont les points vous plaisent, puis sur ceux qui doivent lui ressembler",
  splitBorder: 'Séparer la bordure',
  splitBorderTip:
    "Séparer la bordure. Les formes que vous placez reçoivent leur bordure comme un objet à part, avec son propre fil et sa place dans l'ordre de broderie",
  measure: 'Mesurer',
  measureTip: "Mesurer. Faites glisser d'un point à un autre ({{keys}})",
  scale: 'Échelle',
  scaleTip:
    "La taille du design. Changez l'échelle de la sélection ou de tout le design, ou donnez une taille exacte",
  frameTip: 'Le cadre dans lequel le design est brodé. Choisissez-en un autre',
  rulers: 'Règles',
  rulersTip: 'Afficher les règles le long du plan de travail',
  grid: 'Grille',
  gridTip: 'Afficher la grille',
  snap: 'Aimant',
  snapTip:
    "Aimant. Les objets que vous faites glisser s'alignent sur la grille et entre eux. Maintenez Alt pour les placer librement",
  outsideHoop: 'Hors du cadre',
  outsideHoopTip:
    'Une partie du design dépasse du cadre et ne peut pas y être brodée. « Ajuster » réduit le design, « Plusieurs mises en cadre » le brode en plusieurs parties',
  stitchesScaled: 'Points {{percent}} %',
  stitchesScaledTip:
    "Des points importés ont été redimensionnés : ils sont d'autant plus longs ou plus courts que dans leur fichier, et se trouvent plus espacés ou plus serrés. Ne changez pas la taille de plus de 10 %",
  pickStyle: "Cliquez sur l'objet à imiter",
  styleOf: 'Style : {{name}}',
}

/**
 * Most tools here have three texts that belong together: a title, a blurb that explains the
 * result, and the text of the apply button. Fitting to the hoop has two blurbs, because the
 * promise differs: ordinary objects get new stitches at the same density, while imported stitches
 * are stretched as they are and end up tighter or looser. The overlap warning for copies puts the
 * size of the selection beside the spacing, since spacing runs from one edge to the same edge of
 * the next copy. A selection 30 mm wide at a spacing of 25 mm therefore overlaps by 5 mm.
 */
export const uiToolCopy = {
  arrayApply: 'Créer les copies',
  copiesMeet: 'La sélection mesure {{size}}. Avec cet espacement, les copies se superposent.',
  arrayBlurb:
    "Répète la sélection. « Circulaire » fait tourner des copies autour d'un centre (couronnes, mandalas) ; « Grille » les répartit dans le cadre (écussons en série). Une seule annulation retire toutes les copies.",
  arrayTitle: 'Répétition',
  bastingApply: 'Ajouter le bâti',
  bastingBlurb:
    'Ajoute un rectangle de longs points autour du design, brodé en premier : il maintient le stabilisateur ou le film contre le tissu. Retirez le bâti une fois la broderie terminée.',
  bastingTitle: 'Rectangle de bâti',
  echoApply: 'Ajouter les anneaux',
  echoBlurb:
    "Des anneaux de point droit autour du design, de plus en plus loin, comme sur un quilt. Ils sont brodés après le design, dans la couleur de son objet le plus à l'extérieur. Si vous avez choisi un fil pour les nouveaux objets, les anneaux prennent ce fil.",
  echoTitle: 'Anneaux autour du design',
  fitHoopApply: 'Ajuster au cadre',
  fitHoopBlurb:
    'Donne au design la plus grande taille qui tient dans le cadre avec la marge ci-dessous, puis le centre. La densité est conservée (les points sont recréés à la nouvelle taille).',
  fitHoopImported:
    "Donne au design la plus grande taille qui tient dans le cadre avec la marge ci-dessous, puis le centre. Les points importés sont mis à l'échelle tels quels et se retrouvent plus serrés ou plus espacés ; tous les autres sont recréés à la nouvelle taille.",
  fitHoopTitle: 'Ajuster au cadre',
  shadowApply: "Ajouter l'ombre",
  shadowBlurb:
    'Ajoute une copie décalée de la sélection, dans une autre couleur. Cette copie est brodée en premier et se trouve donc en dessous. Particulièrement réussi sur du lettrage.',
  shadowTitle: 'Ombre portée',
}

/**
 * Several hints here pin down what a number means, so their wording must match the calculation.
 * The copies field includes the original, so entering 6 gives five new copies. Spacing runs from
 * left edge to left edge, or top to top: 40 mm between motifs 30 mm wide leaves a gap of 10 mm. On
 * a full circle 6 copies stand 60° apart, because the last must not land on the first. On an arc
 * of 180° the first and last sit at the ends, so the step is 180 / 5 = 36°. The _one and _other
 * endings are plural forms chosen by count, and French uses the first for 0 as well as 1.
 */
export const uiToolPanel = {
  bastingDeliberatelyLong:
    'Les points de bâti sont longs exprès, pour se retirer facilement. 4 mm est courant, 5 mm est le maximum.',
  cancel: 'Annuler',
  circularWreath: 'Circulaire (couronne)',
  columns: 'Colonnes',
  commercialRunningStitch: 'Un point droit courant mesure de 2,0 à 2,5 mm.',
  copiesIncludingOriginal: 'Copies (original compris)',
  newCopies_one: '{{count}} nouvelle copie de la sélection.',
  newCopies_other: '{{count}} nouvelles copies de la sélection.',
  newShapes_one: '{{count}} nouvel objet.',
  newShapes_other: '{{count}} nouveaux objets.',
  distanceBetweenLeftEdges:
    "Distance entre les bords gauches de deux copies voisines, et non l'espace entre elles.",
  distanceBetweenTopEdges:
    "Distance entre les bords supérieurs de deux copies voisines, et non l'espace entre elles.",
  distanceFromDesignEdge: "Distance entre le bord du design et l'anneau le plus proche.",
  firstRingAt: 'Premier anneau à',
  fitsInside: '{{from}} → {{to}} ({{pct}} %) dans un cadre de {{hoop}}.',
  full360SpacesCopiesEvenly:
    'À 360°, les copies sont réparties également sur tout le tour ; avec un angle plus petit, elles forment un arc, la première et la dernière aux extrémités.',
  gridStepRepeat: 'Grille (lignes et colonnes)',
  horizontalSpacing: 'Espacement horizontal',
  keepCopiesUprightDoNot: "Garder les copies droites (elles ne tournent pas avec l'anneau)",
  marginAroundDesign: 'Marge autour du design',
  marginInsideHoop: 'Marge dans le cadre',
  nothingFitDesignEmptyMargin: 'Rien à ajuster. Le design est vide, ou cette marge ne laisse pas de place.',
  offsetDown: 'Décalage vers le bas',
  offsetRight: 'Décalage vers la droite',
  ringSpacing: 'Écart entre les anneaux',
  rings: 'Anneaux',
  rotateAround: 'Tourner autour de',
  rows: 'Lignes',
  selectObjectSRepeatFirst: "Sélectionnez d'abord ce qui doit être répété.",
  selectObjectsShadowFirst: "Sélectionnez d'abord ce qui doit recevoir une ombre.",
  selectionCentre: 'Centre de la sélection',
  shadowColour: "Couleur de l'ombre",
  shadowCopySThreadColour:
    "La couleur de fil de l'ombre. Comme toute autre couleur, elle est prise dans le nuancier du design.",
  stitchLength: 'Longueur de point',
  totalAngle: 'Angle total',
  verticalSpacing: 'Espacement vertical',
  working: 'En cours…',
  wreathNeedsCentreOutsideMotif:
    "Une couronne a besoin d'un centre en dehors du motif (en général celui du cadre). Autour du centre de la sélection, les copies tournent sur place et forment une rosace.",
  hoopCentre: 'Centre du cadre ({{at}})',
}

/**
 * The blurbs describe a sewing order that the user follows with fabric in hand, so the sequence
 * matters as much as the words. For an appliqué it runs: placement line, stop to lay the fabric,
 * design, cutting line, stop to cut, tackdown, border. The border distance is measured to the
 * middle of the border. With a border 4 mm wide around lettering the proposed distance is 2 mm,
 * which puts its inner edge at 2 - 2 = 0, right on the edge of the letters. The tackdown is
 * described as narrow enough to vanish under a border added later at the same distance.
 */
export const smartToolCopy = {
  appliqueApply: "Créer l'appliqué",
  appliqueBlurb:
    'Transforme tout le design en appliqué. La machine brode d’abord l’emplacement du tissu, puis attend : posez le tissu et maintenez-le avec de la colle en spray ou du ruban adhésif. Dessus viennent le design et, tout autour, la ligne de coupe. La machine attend encore : coupez le tissu le long de cette ligne. Puis viennent la fixation et la bordure.',
  appliqueTitle: 'Créer un appliqué',
  borderApply: 'Ajouter la bordure',
  borderBlurb:
    "Groupe le design et ajoute une bordure en satin ou en zigzag qui suit son contour. À la distance 0, la bordure est centrée sur le bord du design. Autour d'un lettrage, la distance proposée est la moitié de la largeur de la bordure, pour que celle-ci reste à l'extérieur des lettres.",
  borderTitle: 'Ajouter une bordure',
  cutlineApply: 'Ajouter la ligne de coupe',
  cutlineBlurb:
    "Groupe le design et ajoute deux lignes en point droit. La première est brodée avant le design : elle montre où poser le tissu, et la machine attend que vous l'ayez posé. La seconde est brodée après, autour du design : c'est le long de cette ligne que vous coupez le tissu.",
  cutlineTitle: 'Ajouter une ligne de coupe',
  tackdownApply: 'Ajouter la fixation',
  tackdownBlurb:
    'Groupe le design et ajoute le long de son contour un zigzag de fixation lâche. Ce zigzag est assez étroit pour disparaître sous une bordure en satin ou en zigzag que vous ajouteriez ensuite à la même distance.',
  tackdownTitle: 'Ajouter une fixation',
}

/**
 * Option labels for tracing around a design. The background option has two wordings, one for when
 * a background fill was found and one for when there was none. The first quotes "Non brodé", which
 * is also the name of that choice in the list of stitch types, so the two should be changed
 * together or the user will look for a choice that does not exist. The tackdown label gets its
 * number through the toFixed slot and supplies the mm unit itself, so the value must arrive
 * without a unit.
 */
export const smartTracePanel = {
  distance: 'Distance au design',
  borderType: 'Type de bordure',
  borderWidth: 'Largeur de bordure',
  tackdownWidth: 'Largeur de fixation',
  cutLineRunningStitchUnder: 'Ligne de coupe (point droit sous la bordure)',
  mergeSeparatePartsIntoOne: 'Réunir les parties séparées en un seul contour (franchit tous les vides)',
  removeBackgroundFillBodyNot: 'Retirer le remplissage du fond (remplissage → « Non brodé »)',
  removeBackgroundFillNoneDetected: 'Retirer le remplissage du fond. Aucun trouvé',
  satin: 'Satin',
  smoothing: 'Lissage',
  tackDownLooseZigzagToFixed: 'Fixation (zigzag lâche, {{toFixed}} mm plus étroit que la bordure)',
  tracing: 'Tracé en cours…',
  zigzag: 'Zigzag',
}

/**
 * Two kinds of removal are kept apart here, and the wording must not blur them. Automatic removal
 * leaves the shapes whole and skips the hidden stitches for as long as the objects cover one
 * another, whereas the button cuts the hidden part out for good. What counts as covered depends on
 * sewing order: the object on top is the one sewn later. Merging follows the same order, since the
 * result takes colour, stitch and place from the shape sewn first. Both buttons have a second text
 * with a count in brackets, and with 2 of 3 objects suitable the merge note reads "2 des 3 objets
 * sélectionnés".
 */
export const overlapToolPanel = {
  overlapTitle: 'Supprimer les superpositions',
  overlapBlurb:
    'Là où un objet en couvre un autre brodé avant lui, les points cachés ne font que raidir le tissu. La suppression automatique ne les brode pas, tant que les objets se couvrent. « Supprimer maintenant » coupe définitivement la partie cachée.',
  mergeTitle: 'Fusionner les formes',
  mergeBlurb:
    "Fait une seule forme de celles qui se chevauchent. Elle prend la couleur, le point et la place dans l'ordre de broderie de celle qui est brodée en premier.",
  onlySomeMerge:
    '{{n}} des {{all}} objets sélectionnés peuvent être fusionnés. Les colonnes de satin, les lignes, le lettrage et les appliqués restent tels quels.',
  autoRemoveOverlapClipLower: "Suppression automatique : ce qui est caché n'est pas brodé",
  partlyCovered_one: "{{count}} objet sélectionné est couvert en partie : la zone couverte n'est pas brodée.",
  partlyCovered_other:
    "{{count}} objets sélectionnés sont couverts en partie : la zone couverte n'est pas brodée.",
  selectLowerObjectSomethingElse:
    'Sélectionnez un objet en partie caché sous un autre pour le couper définitivement. Les colonnes de satin et le lettrage ne sont jamais coupés.',
  autoRemoveOverlapOffEvery:
    'La suppression automatique est désactivée : chaque objet est brodé en entier, même sous les autres.',
  selectLowerObjectLaterSewn: 'Sélectionnez un objet en partie couvert par un autre, brodé après lui',
  cutCoveredAreaOutSelected: 'Couper définitivement la zone couverte des objets sélectionnés',
  removing: 'Suppression…',
  removeOverlapNow: 'Supprimer maintenant',
  removeOverlapNowCount: 'Supprimer maintenant ({{count}})',
  autoMergeSameColourOverlapping:
    "Fusion automatique : si une nouvelle forme en chevauche une autre de la même couleur, les deux n'en font plus qu'une",
  selectTwoMoreOverlappingRegion: 'Sélectionnez au moins deux formes qui se chevauchent',
  merging: 'Fusion en cours…',
  mergeSelectedNow: 'Fusionner la sélection',
  mergeSelectedNowCount: 'Fusionner la sélection ({{count}})',
}

/**
 * The wording allows for a covered area that exists but is too slight to be worth cutting, so it
 * does not claim that nothing overlaps at all.
 */
export const overlapBake = {
  nothingSubstantialCoveredNoOverlap:
    "Rien de couvert ne vaut la peine d'être coupé : il n'y a donc aucune superposition à supprimer.",
}

/**
 * The first key is quoted because a name that starts with a digit is not a valid identifier. The
 * selection summary is built from parts: the states slot takes fragments such as "2 conviennent",
 * "1 est déjà en relief" and "1 ne convient pas", which is why they start in lower case and have
 * no full stop. Both forms of the warning fragment read the same, yet both keys stay because the
 * plural lookup asks for either. The texts on foam hang on sewing order: the machine stops before
 * the first raised object, so flat objects sewn after that go through the foam, and moving the
 * raised ones to the end avoids this.
 */
export const puffToolPanel = {
  '3dPuff': 'Relief 3D',
  blurb:
    "Un satin dense sur une couche de mousse ressort du tissu. L'aiguille découpe la mousse le long de chaque bord, et le reste s'arrache.",
  setUp_one: '{{count}} objet prêt à être brodé en relief.',
  setUp_other: '{{count}} objets prêts à être brodés en relief.',
  selectSatinsPuffSatinColumns:
    'Sélectionnez les satins à mettre en relief : colonnes, formes ou lettrage en satin.',
  selected: 'Sélection : {{count}} ({{states}}).',
  canPuff_one: '{{count}} convient',
  canPuff_other: '{{count}} conviennent',
  warned_one: '{{count}} avec avertissement',
  warned_other: '{{count}} avec avertissement',
  isSetUp_one: '{{count}} est déjà en relief',
  isSetUp_other: '{{count}} sont déjà en relief',
  cannotPuff_one: '{{count}} ne convient pas',
  cannotPuff_other: '{{count}} ne conviennent pas',
  selectSatinNotPuffYet: "Sélectionnez un satin qui n'est pas encore en relief",
  setSelectedSatinsUp3D: 'Préparer les satins sélectionnés à être brodés sur de la mousse',
  setUpPuff: 'Mettre en relief',
  setUpPuffCount: 'Mettre en relief ({{count}})',
  selectPuffObject: 'Sélectionnez un objet en relief',
  backOrdinarySatinSewnExactly: 'Revenir à un satin ordinaire, brodé exactement comme avant',
  removePuff: 'Retirer le relief',
  removePuffCount: 'Retirer le relief ({{count}})',
  selectEveryPuffObjectDesign: 'Sélectionner tous les objets en relief du design',
  selectPuffLength: 'Sélectionner le relief ({{length}})',
  foam: 'Mousse',
  mmMmThick: "{{mm}} mm d'épaisseur",
  foamSColourProductionSheet:
    'La couleur de la mousse, pour la fiche technique. Choisissez la plus proche du fil',
  capColumnEnds: 'Fermer les extrémités des colonnes',
  shortSatinAcrossEachOpen:
    "Un satin court en travers de chaque extrémité ouverte, pour que la mousse ne s'y voie pas",
  stopLayFoam: 'Arrêt pour poser la mousse',
  machineStopsBeforeFirstPuff:
    "La machine s'arrête avant le premier objet en relief, pour que vous puissiez poser la mousse",
  layFoamBeforeStart: "Rien n'est brodé avant la mousse : posez-la avant de démarrer la machine.",
  perforationRun: 'Point de perforation',
  runningStitchRoundOutlineSewn:
    "Un point droit le long du contour, brodé en premier : la mousse s'y arrache proprement",
  flatAfterFoam_one: '{{count}} objet plat est brodé une fois la mousse posée, à travers elle.',
  flatAfterFoam_other: '{{count}} objets plats sont brodés une fois la mousse posée, à travers elle.',
  moveEveryPuffObjectEnd: "Déplacer tous les objets en relief à la fin de l'ordre de broderie",
  selectTheseObjects: 'Sélectionner ces objets',
  vV2More: '{{v}} + {{v2}} autres',
  sewPuffLast: 'Broder le relief en dernier',
}

/**
 * A sentence assembled from two levels. The values slot in the first two texts takes one of the
 * last four, so each of those has to be a noun phrase that can follow "brodé avec" and must not
 * end with a full stop. With a pull of 0.4 the sentence contains "brodé avec 0.4 mm de
 * compensation de traction". The second sentence is for a mixed selection and gives its share, as
 * in "2 sur 5 sélectionnés". It has a count but no plural pair, as the wording stays the same for
 * any number.
 */
export const puffStitchNote = {
  sewn: 'Relief 3D : brodé avec {{values}}, sur une sous-couche au centre, sans diviser aucun point.',
  someSewn:
    'Relief 3D ({{count}} sur {{selected}} sélectionnés) : brodé avec {{values}}, sur une sous-couche au centre, sans diviser aucun point.',
  density: 'une densité de {{density}}',
  pull: '{{pull}} mm de compensation de traction',
  densityAndPull: 'une densité de {{density}} et {{pull}} mm de compensation de traction',
  ownValues: 'ces valeurs',
}

/**
 * Shown for input that is not a number. It names no field, so it can serve beside any of them.
 */
export const actionPanel = { enterNumber: 'Saisissez un nombre.' }

/**
 * The title depends on what is resized: one object, several objects or the whole design. The text
 * for several takes its number through length instead of count, so no plural form is chosen, and
 * the single object needs its own key. The scale has two texts as well: a change from 40 × 20 mm
 * to 60 × 20 mm needs the pair 150 % × 100 %, while an even change needs one figure. The numbered
 * tags around the current size mark where a component wraps the value, so the opening and closing
 * tag must both survive an edit.
 */
export const resizeDialog = {
  height: 'Hauteur',
  enterPercentage: 'Saisissez un pourcentage. Pour une taille exacte, utilisez le bouton ci-dessous.',
  resizeObject: "Redimensionner l'objet",
  resizeLengthObjects: 'Redimensionner {{length}} objets',
  resizeDesign: 'Redimensionner le design',
  nothingResizeSelectionEmpty: 'Rien à redimensionner : la sélection est vide.',
  nothingResizeDesignEmpty: 'Rien à redimensionner : le design est vide.',
  aspectRatioLocked: 'Proportions verrouillées.',
  newScaleRoundRound2: 'Nouvelle échelle : {{round}} % × {{round2}} %.',
  newScaleRound: 'Nouvelle échelle : {{round}} %.',
  apply: 'Appliquer',
  currentSize: 'Taille actuelle : <0>{{size}}</0>',
  densityOfImported:
    "Les points importés sont mis à l'échelle tels quels et se retrouvent plus serrés ou plus espacés ; tous les autres sont recréés à la nouvelle taille.",
  densityPreserved: 'La densité est conservée (les points sont recréés à la nouvelle taille).',
}

/**
 * The size sentences show the effect before it is applied: 80 × 40 mm at 150 % is announced as 120
 * × 60 mm. The sizes arrive with their unit already in them, as the text adds none after the
 * slots. The limit of ±10 % for imported stitches also appears in the toolbar warning, so both
 * texts should keep the same figure. The nested object is keyed by unit code and spells out a full
 * sentence per unit, which means a new unit needs its own entry here.
 */
export const ribbonValuePanel = {
  scaleResize: 'Échelle et taille',
  apply: 'Appliquer',
  // now et scaled : la taille avant et après
  selectionSize_one:
    'La sélection ({{count}} objet) mesure {{now}} ; à {{percent}} %, elle mesurera {{scaled}}.',
  selectionSize_other:
    'La sélection ({{count}} objets) mesure {{now}} ; à {{percent}} %, elle mesurera {{scaled}}.',
  designSize: 'Le design mesure {{now}} ; à {{percent}} %, il mesurera {{scaled}}.',
  nothingScaleDesignEmpty: "Rien à mettre à l'échelle : le design est vide.",
  scaleBlurb:
    "Change la taille des formes ; les réglages de broderie restent les mêmes, si bien que les points sont recréés avec la même densité. Exception : les points importés sont étirés tels quels, et la barre d'outils vous avertit au-delà de ±10 %.",
  scaleTo: 'Échelle',
  resizeExactly: {
    mm: 'Donner une taille exacte en millimètres…',
    cm: 'Donner une taille exacte en centimètres…',
    in: 'Donner une taille exacte en pouces…',
  },
}
