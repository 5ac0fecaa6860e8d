/**
 * Supplies the French wording for an object's embroidery settings, from stitch type, direction,
 * underlay and borders to corners, fabrics, thread joins and style copying. These are constants
 * without logic: the caller works out the situation, chooses the matching sentence and passes the
 * measured values. Many keys are alternatives for one spot, explaining why a setting has no effect
 * on the current object or why crossing direction lines fall back to the first line's angle.
 * Labels are quoted across strings, as with « Tatami » and « Finition », so a renamed label must
 * be changed in its explanations too. Plural keys use {{count}}, with 0 taking the singular in
 * French.
 */
export const sewAttributePanel = {
  add2ndRail: '2e bord',
  addMoveRemoveObjectS:
    'Ajouter, déplacer ou retirer les lignes de direction de cet objet sur le plan de travail ({{keys}})',
  appliqu: 'Appliqué',
  appliqueSwitch: 'Tissu au lieu du remplissage',
  appliquFabricSColourRealistic:
    "La couleur du tissu de l'appliqué dans la vue réaliste (affichage seulement : il n'est pas brodé)",
  appliquSequenceOverridesRegionFill: "La séquence de l'appliqué remplace le type de point ci-dessus.",
  auto: 'Auto',
  auto2: '(auto)',
  blendIntoSecondColourCopy:
    "Fondre dans une seconde couleur : une copie posée sur cet objet, avec le dégradé inversé, si bien qu'une couleur s'efface pendant que l'autre apparaît. La copie est sélectionnée ; choisissez sa couleur.",
  bodyNotSewn: 'Non brodé. Choisissez un type de point ci-dessus pour le broder.',
  borderColour: 'Bordure',
  borderCorners: 'Angles de la bordure',
  borderObject: 'Objet bordure',
  borderOutline: 'Bordure / contour',
  borderPullComp: 'Compensation, bordure',
  borderStitchType: 'Type de point de la bordure',
  borderThickness: 'Épaisseur de bordure',
  chosenPathToolsAutoPath:
    "L'entrée et la sortie ont été choisies par « Optimiser le parcours » ou « Relier sans couper le fil ». Si vous les réglez ici, ces outils n'y toucheront plus.",
  chosenWithLettering:
    "L'entrée et la sortie ont été choisies avec le lettrage, pour couper le fil le moins souvent possible. Ce que vous réglez ici vaut jusqu'à ce que le texte soit modifié.",
  clickPointsCanvasDrawInterior:
    'Cliquez sur le plan de travail pour dessiner une découpe intérieure ; Entrée termine, Esc annule',
  cover: 'Finition',
  coverWidth: 'Largeur de finition',
  densityGradientSEndBottom:
    'La densité à la fin du dégradé : au bord inférieur quand les rangées sont horizontales.',
  densityGradientSStartTop:
    'La densité au début du dégradé : au bord supérieur quand les rangées sont horizontales. La direction le fait tourner.',
  direction: 'Direction',
  drawDirectionLinesAcrossObject:
    "Tracer des lignes de direction en travers de l'objet (A → B) ; à partir de deux, elles font tourner les points ({{keys}})",
  drawDirectionalGuideFillAngle: 'Tracer une courbe que suivront les rangées du remplissage',
  drawGuide: 'Courbe guide',
  end: 'Fin',
  entry: 'Entrée',
  entryExit: 'Entrée / sortie',
  exit: 'Sortie',
  fabric: 'Tissu',
  featheredEdge: 'Bord estompé',
  featheredEdgeTip: "Les rangées s'arrêtent jusqu'à 1 mm avant le bord, qui paraît ainsi adouci",
  fillColour: 'Remplissage',
  fillTypeLaysNoUnder:
    "Ce type de point n'a pas de sous-couche : le tissu se voit entre ses lignes, et la sous-couche se verrait aussi",
  lightAreaLaysNoUnder:
    "Des rangées aussi espacées n'ont pas de sous-couche : le tissu se voit entre elles, et la sous-couche se verrait aussi",
  followShapeFill: 'Suivre la forme',
  gradation: 'Densité dégressive',
  gradient: 'Dégradé',
  gradientEnd: 'Fin du dégradé',
  gradientStart: 'Début du dégradé',
  holes: 'Trous',
  holes_one: '{{count}} trou',
  holes_other: '{{count}} trous',
  labelHoleDragCanvasSize:
    "Trou : {{label}}. Faites glisser sur le plan de travail pour lui donner sa taille ; Maj l'étire librement, Esc annule",
  directionLines_one: '{{count}} ligne de direction · un angle',
  directionLines_other: '{{count}} lignes de direction',
  directionLinesTurning: '{{count}} lignes de direction · rotation',
  linesTurnSatinFillStitch:
    "Les lignes font tourner le satin et le remplissage ; ce point prend l'angle de la première ligne.",
  lockRun: 'Ligne de maintien',
  longestSingleStitchAllowedLonger:
    "Le point le plus long autorisé ; les points plus longs sont divisés. Avec 0, aucun point n'est divisé",
  machineStopAfterPlacementOperator: 'Arrêt de la machine après le placement (pour poser le tissu)',
  makeColourBlend: 'Créer un fondu de couleurs',
  maxStitch: 'Point le plus long',
  nameCode: '{{name}} {{code}}',
  nextVertex: 'Nœud suivant',
  nodeNumber: 'Nœud {{number}}',
  none: 'Aucune',
  notSewnChooseBorderType: 'Pas de bordure. Choisissez-en une ci-dessus.',
  notUsedLines: 'Sans effet sur les lignes',
  notUsedSatinColumns: 'Sans effet sur les colonnes de satin',
  objectSThreadColour: 'La couleur de fil de cet objet',
  notFollowingOrdinary: 'Suivre la forme : désactivé (remplissage ordinaire)',
  notFollowingDirection: 'Suivre la forme : désactivé (suit la direction ci-dessus)',
  onlyRowsWidened: 'Seuls les remplissages, les satins et les zigzags sont élargis contre la traction du fil',
  pattern: 'Motif',
  previousVertex: 'Nœud précédent',
  pullComp: 'Compensation',
  removeAllGuidesRestoreSingle:
    'Retirer toutes les courbes guides et revenir à un remplissage à angle unique',
  removeAppliquRevertOrdinaryRegion: "Retirer l'appliqué et revenir à une zone ordinaire",
  removeEveryDirectionLineObject:
    "Retirer toutes les lignes de direction : l'objet est de nouveau brodé selon son angle de direction",
  removeMostRecentlyAddedHole: 'Retirer le dernier trou ajouté',
  resetEntryFirstVertex: "Remettre l'entrée au premier nœud",
  resetExitLastVertex: 'Remettre la sortie au dernier nœud',
  rounded: 'Arrondi',
  roundedBandCurvesThroughCorners:
    'Arrondi : la bande passe les angles en courbe. Vif : chaque angle est un onglet pointu',
  edgeSewnByCover: 'L’appliqué a sa propre bordure : « Finition », plus bas',
  satinColumnSewnAsBorder: "Une colonne de satin se brode déjà comme une bordure : elle n'en a pas d'autre",
  sewnInOwnOrder: 'Ces points sont brodés dans leur propre ordre, du premier au dernier.',
  setClosedObjectsLineSews:
    'Se règle sur les objets fermés. Une ligne est brodée de son premier point à son dernier',
  setSewTypeFillSee: 'Choisissez le type de point « Tatami » pour voir la rotation.',
  sewingPath: 'Parcours de broderie',
  shape: 'Forme',
  sharp: 'Vif',
  shortStitches: 'Points raccourcis',
  shortensAlternateStitchesInnerEdge:
    "Raccourcit un point sur deux à l'intérieur des courbes serrées en satin, là où les points se tassent",
  start: 'Début',
  steilSWidthSatinWide: 'La largeur de la ligne de satin, la même du début à la fin',
  steilWidth: 'Largeur du satin',
  stitchType: 'Point',
  stitchLength: 'Longueur de point',
  stitchTypeSewsAcrossHoles:
    'Ce type de point passe par-dessus les trous ; « Satin », « Tatami » et les types « Texturés » les laissent vides.',
  stitchesFollowShape: "Ces points suivent la forme de l'objet, sans angle qui leur soit propre",
  stitching: 'Broderie',
  stopTrimAfterTackDown: 'Arrêt pour la coupe après la fixation (avant la finition)',
  swapStartEndGradientRuns: "Échanger le début et la fin : le dégradé va dans l'autre sens",
  switchUnderSewChoosePattern: 'Activez la sous-couche pour choisir son motif',
  tackdown: 'Fixation',
  theseLinesCrossSoSews:
    "Ces lignes se croisent ; l'objet est donc brodé à un seul angle, celui de la première. Écartez-les.",
  theseLinesDoNotMake:
    "Ces lignes ne forment pas une colonne à travers la forme ; elle est donc brodée à un seul angle, celui de la première. Tracez chacune en travers de la forme, de bord à bord, dans l'ordre de sa longueur, ou chacune du bord extérieur au même trou, dans l'ordre autour de lui.",
  theseLinesDoNotMake2:
    "Ces lignes ne forment pas une colonne à travers la forme ; elle est donc brodée à un seul angle, celui de la première. Tracez chacune une fois en travers de la forme, de bord à bord, dans l'ordre de sa longueur.",
  theseLinesRunDifferentHoles:
    "Ces lignes vont vers des trous différents ; l'objet est donc brodé à un seul angle, celui de la première. Tracez-les en travers de l'objet, ou chacune de son bord au même trou.",
  thickness: 'Épaisseur',
  thread: 'Fil',
  turnRegionIntoAppliquObject: 'Transformer cette zone en appliqué (placement, arrêt, fixation, finition)',
  turningGuides_one: 'Rotation · {{count}} courbe guide',
  turningGuides_other: 'Rotation · {{count}} courbes guides',
  underSewPattern: 'Motif de la sous-couche',
  underlay: 'Sous-couche',
  width: 'Largeur',
  lines: 'Lignes',
  selectObject:
    "Sélectionnez un objet pour le modifier ici. La direction, la sous-couche, les trous, l'appliqué et la bordure apparaissent aussi dans cette section, pour les objets qu'ils concernent.",
  threadEntersLeaves:
    "Là où le fil entre dans l'objet et en sort. Ces deux nœuds déterminent les déplacements et la place des points d'arrêt.",
  placementStep: 'placement',
  stopStep: 'arrêt',
  tackdownStep: 'fixation',
  coverStep: 'finition',
  unlimited: 'sans',
}

/**
 * Wording for a selection of several objects, where a chosen value replaces the differing ones on
 * them all. « Avec » and « Sans » avoid agreement in gender or number, so they work as short
 * underlay buttons. In lengthShapesSelected the <0> tag follows the react-i18next convention of
 * numbering child elements, so the number must match the element's position in the component. The
 * hole action depends on size: the smaller selected shape is cut out of the larger. Copying
 * settings takes one shape as the source, and its border is a separate choice. notAllTakeBorder
 * names the objects that can't have a border.
 */
export const multiSewAttributePanel = {
  thread: 'Fil',
  colour: 'Couleur',
  recolourEverySelectedObject: 'Changer la couleur de tous les objets sélectionnés',
  patternEverySelectedObjectPicking:
    "Le motif de tous les objets sélectionnés. Celui que vous choisissez s'applique à tous",
  turnUnderSewEverySelected: 'Activer la sous-couche de tous les objets sélectionnés',
  allOn: 'Avec',
  turnUnderSewOFFEvery: 'Désactiver la sous-couche de tous les objets sélectionnés',
  allOff: 'Sans',
  cutSmallerSelectedShapeOut: 'Découper la plus petite forme sélectionnée dans la plus grande, comme un trou',
  notAllTakeBorder: 'Les colonnes de satin, les lettres en satin et les lignes n’ont pas de bordure',
  shownWhenEverySelectedObject: "S'affiche quand tous les objets sélectionnés ont une bordure",
  howEverySelectedObjectS:
    "Comment la bordure de tous les objets sélectionnés est brodée. Ce que vous choisissez s'applique à tous",
  copySewAttributes: 'Copier les réglages de broderie',
  copyFrom: 'Copier de',
  alsoCopyBorder: 'Copier aussi la bordure',
  applyShapeSSewAttributes: 'Donner aux autres objets sélectionnés les réglages de broderie de cette forme',
  lengthShapesSelected: "<0>{{length}}</0> objets sélectionnés. Les modifications s'appliquent à tous",
  punchInnerAsHole: '⊙ Percer la grande forme avec la petite',
  applyToOthers: 'Appliquer à toute la sélection',
  nameSewType: '{{name}} ({{sewType}})',
}

/**
 * Describes a fill and its border kept as two linked objects rather than one object with a border
 * setting. The first words match the label of the same style in textSewStyles, so the two should
 * be reworded together.
 */
export const splitPairAttributePanel = {
  fillBorderTwoLinkedObjects: 'Remplissage + bordure : deux objets liés',
}

/**
 * The tooltip gives one density in two ways, as stitches per millimetre and as the gap between
 * them, and these are reciprocals: 2.5 per mm goes with 0.4 mm. The string calculates nothing, so
 * the caller must pass two values that agree. It ends without a full stop, which lets another
 * sentence be joined to it.
 */
export const densityHint = {
  density: 'Densité',
  apart: "{{mm}} mm d'écart",
  vStitchesFillRowsPer: "{{v}} points (ou rangées de remplissage) par mm. {{v2}} mm d'écart",
}

/**
 * {{base}} opens the sentence and the template adds the full stop, so the inserted text should not
 * end with one; densityHint.vStitchesFillRowsPer has that form. Anything denser than 95 % of
 * designs is also denser than 75 %, so the caller has to test the higher band first or the milder
 * advice would hide the stronger. The percentages are written into the text and don't follow a
 * change to the limits in code.
 */
export const densityBandTitle = {
  baseDenserThan95Professionally:
    '{{base}}. Plus dense que 95 % des designs numérisés par des professionnels. Cela troue les tissus légers et casse le fil.',
  baseHeavierThan75Professionally:
    '{{base}}. Plus dense que 75 % des designs numérisés par des professionnels. Convient à un tissu stable avec le bon stabilisateur ; risqué sur tout tissu léger.',
}

/**
 * Both longer strings warn that a border's density is not in the same unit as a fill's, so the
 * number can't be compared between the two fields. bandCrossings needs its crossings, gap and
 * {{times}} worked out from the same {{v}}; with {{times}} at 2, it says that the value gives
 * stitching twice as dense here as in a fill. Passing values from different settings would make
 * the sentence contradict itself.
 */
export const borderDensityHint = {
  borderDensity: 'Densité de bordure',
  vV2MmStitchAlong:
    "{{v}} : un point tous les {{v2}} mm le long de la bordure. Ce n'est pas la même unité que la densité du remplissage.",
  bandCrossings:
    '{{v}} donne {{crossings}} passages par mm, à {{apart}} mm d’écart sur chaque bord. Ce n’est pas la même unité que la densité du remplissage : le satin est posé plus serré qu’un remplissage, si bien que la même valeur donne ici une broderie {{times}} fois plus dense.',
}

/**
 * The automatic radius is 1.5 times half the width of the band, so a border 4 mm wide gives 1.5 ×
 * 2 = 3 mm. The autoOf strings show that result and invite a click to type a number, while the
 * backTo strings describe the return to automatic and therefore carry no {{mm}}. Automatic needs a
 * band width, hence one message for when there is none and another for when part of the selection
 * lacks it. A corner follows its object until it is edited, then keeps its own setting until it is
 * given back. heldTo reports a radius reduced because the sides are too short.
 */
export const cornersControl = {
  autoFollowsSatinZigzagBorder:
    "« Auto » suit la largeur d'une bordure en satin ou en zigzag, et il n'y en a pas ici",
  autoNeedsBorders:
    "« Auto » suit la largeur d'une colonne de satin, ou d'une bordure en satin ou en zigzag : une partie de la sélection n'en a pas",
  // mm : le rayon qui en résulte
  autoOfBorder:
    'Auto : comme la bordure, 1,5 × la moitié de sa largeur ({{mm}} mm ici) ; les pointes aiguës restent pointues. Cliquez pour indiquer le rayon en mm',
  autoOfColumn:
    'Auto : comme la colonne, 1,5 × la moitié de sa largeur ({{mm}} mm ici) ; les pointes aiguës restent pointues. Cliquez pour indiquer le rayon en mm',
  backToBorder:
    'Auto : comme la bordure, 1,5 × la moitié de sa largeur ; les pointes aiguës restent pointues',
  backToColumn:
    'Auto : comme la colonne, 1,5 × la moitié de sa largeur ; les pointes aiguës restent pointues',
  cornerHasOwnSetting: 'Cet angle a son propre réglage.',
  cornerRadius: 'Rayon des angles',
  cornerRadiusOutlineBorderFollows:
    'Le rayon des angles que suit le contour (ou sa bordure), dans la limite de ce que permet chaque angle',
  cornerSewsObjectSSetting:
    "Cet angle suit le réglage de l'objet. Si vous changez quelque chose ici, l'angle aura son propre réglage.",
  cornerShape: 'Forme des angles',
  cornerStyle: "Style d'angle",
  corners: 'Angles',
  cornersOfShape: 'Angles de la forme',
  givePickedCornersBackObject: "Rendre aux angles choisis le réglage de l'objet",
  howSatinZigzagBandBorder:
    'Comment une bande en satin ou en zigzag (une bordure ou une colonne de satin) passe chaque angle',
  lengthCornersPickedChangeGives:
    '{{length}} angles choisis : une modification leur donne leur propre réglage.',
  lengthCornersPickedTheirOwn: '{{length}} angles choisis, avec leurs propres réglages.',
  pickedCornersDifferChangeSets: "Les angles choisis diffèrent : une modification s'applique à tous.",
  radius: 'Rayon',
  selectedObjectsCornersDifferChange:
    "Les angles des objets sélectionnés diffèrent : une modification s'applique à tous.",
  sharpCornerHasNoRadius: "Un angle vif n'a pas de rayon : choisissez « Rond » ou « Chanfrein »",
  style: 'Style',
  heldTo: "Limité à {{mm}} mm là où les côtés d'un angle sont trop courts.",
  useObjectS: "Comme l'objet",
}

/**
 * Shapes of the object's own outline, which its fill and border then follow. This is separate from
 * cornerStyles, which governs how a satin or zigzag band gets past a corner. Each tip starts by
 * repeating its label, and bevelTip also quotes « Rond », as does the message in cornersControl
 * about sharp corners having no radius, so a new name has to be carried into those strings.
 */
export const cornerShapes = {
  bevel: 'Chanfrein',
  bevelTip: "Chanfrein. L'angle est coupé en ligne droite, là où « Rond » rejoindrait les côtés",
  round: 'Rond',
  roundTip:
    "Rond. L'angle est arrondi selon le rayon ci-dessous ; le remplissage et sa bordure suivent la courbe",
  sharp: 'Vif',
  sharpTip: "Vif. L'angle tel qu'il est dessiné : les points tournent jusque dans sa pointe",
}

/**
 * Automatic chooses by the corner's opening: at 120° the stitches turn, at 90° the corner is
 * mitred, because the limit in the tip is 110°. « Rotation automatique » is a different choice,
 * which pivots the stitches without looking at the angle. Lapped and open depend on sewing order:
 * in the first the second side covers the first, in the second the first side stops against the
 * second, which runs on through the corner. Swapping "premier" and "second" would describe the
 * reverse result.
 */
export const cornerStyles = {
  auto: 'Auto',
  autoTip:
    "Auto. Chaque angle selon son ouverture : au-delà de 110°, les points tournent ; en dessous, l'angle est en onglet",
  autoTurn: 'Rotation automatique',
  autoTurnTip: "Rotation automatique. Les points pivotent autour de l'intérieur de l'angle",
  lapped: 'Superposé',
  lappedTip:
    "Superposé. Les deux côtés couvrent l'angle entier, chacun d'équerre : le second passe par-dessus le premier",
  mitred: 'En onglet',
  mitredTip:
    "En onglet. Chaque côté reste d'équerre jusqu'à la diagonale de l'angle, où les deux se rejoignent comme ceux d'un cadre de tableau",
  open: 'Ouvert',
  openTip:
    "Angle ouvert. Le premier côté s'arrête d'équerre contre le second, qui continue à travers l'angle",
}

/**
 * Here stitches go past the edge by uneven amounts. That is the opposite of featheredEdge in
 * sewAttributePanel, where rows stop up to 1 mm short of it, so the two wordings must not be
 * merged. The depth is measured on the longest stitches, which makes it the furthest reach rather
 * than an average: at 2 mm the others stick out less. jaggedEdge and rowLabel hold the same words
 * under two keys and should stay in step.
 */
export const jaggedEdgeControl = {
  off: 'Sans',
  aCleanEdge: 'Un bord net',
  both: 'Les deux',
  bothSidesJagged: 'Les deux côtés irréguliers',
  jaggedEdgeFeatherEdgeStitches:
    "Les points dépassent le bord, les uns plus que les autres : pour la fourrure, les plumes ou l'herbe",
  jaggedEdge: 'Bord irrégulier',
  rowLabel: 'Bord irrégulier',
  howFarJaggedSideS: 'De combien les points les plus longs dépassent le bord',
  jagDepth: 'Profondeur',
}

/**
 * The same two sides are named differently according to what is being sewn, and One and Two have
 * to keep their order or a label would point to the opposite edge. On a line, left and right are
 * seen in the sewing direction, so for a line sewn from top to bottom the left side lies on the
 * right of the screen. On a region they are the ends where rows begin and finish, left and right
 * when rows are horizontal. On a border they are the outer and inner edges.
 */
export const jagSideWords = {
  lineOne: 'Gauche',
  lineTwo: 'Droite',
  lineTipOne: 'Le côté gauche de la ligne, dans le sens où elle est brodée',
  lineTipTwo: 'Le côté droit de la ligne, dans le sens où elle est brodée',
  upper: 'Haut',
  lower: 'Bas',
  regionOne: 'Au début',
  regionTwo: 'À la fin',
  regionTipOne: 'Le côté où commencent les rangées : celui de gauche quand elles sont horizontales',
  regionTipTwo: 'Le côté où finissent les rangées : celui de droite quand elles sont horizontales',
  borderOne: 'Extérieur',
  borderTwo: 'Intérieur',
  borderTipOne: 'Le bord extérieur de la bordure',
  borderTipTwo: 'Le bord intérieur de la bordure',
}

/**
 * Choosing a fabric overwrites density, pull compensation, underlay and stitch lengths together,
 * and the text promises that a single undo reverts them. The messages separate three situations:
 * nothing suitable is selected, the selection is an appliqué, or the current settings match no
 * fabric. That last one is not an error, since editing a single value by hand is enough to leave a
 * preset. labelAdvice puts the fabric's name before its advice, so both parts must arrive already
 * in French.
 */
export const fabricPresetSelector = {
  customSettings: 'Réglages personnalisés',
  fabricPresets: 'Tissu',
  fabricPresetsSetDensityPull:
    'Le choix du tissu règle la densité, la compensation de traction, la sous-couche et la longueur des points des remplissages, des satins et des colonnes. Sélectionnez un objet de ce genre',
  labelAdvice: '{{label}} : {{advice}}',
  notForAppliques: 'Sans effet sur les appliqués',
  selectFillSatinColumn: 'Pour tatami, satin ou colonne',
  theseSettingsMatchNoFabric:
    "Ces réglages ne correspondent à aucun tissu. Choisissez-en un pour régler la densité, la compensation de traction, la sous-couche et les longueurs de point de la sélection (s'annule en une fois).",
}

/**
 * These strings spell out which setting changes on which object. Density leaves satin columns
 * alone except with « Tissus fins ». The underlay pattern is set throughout, but underlay is
 * switched on for fills and satin areas while a column keeps its on or off state. « Cuir » also
 * lengthens the straight stitches of lines, which are otherwise left as they are. If the preset
 * behaviour changes, this text has to change with it. The <0> tags mark the emphasised term, and
 * numbering restarts at 0 in each string.
 */
export const fabricPresetsInfo = {
  fabricGuide: 'Guide des tissus ↗',
  fillsColumns: 'remplissages / colonnes',
  densitySet:
    '<0>Densité</0> : pour les remplissages et les zones de satin. La densité des colonnes de satin reste la même, sauf avec « Tissus fins », qui la réduit',
  preset: 'Tissu',
  pull: 'Compensation',
  pullSet: '<0>Compensation de traction</0>',
  stitchLengths: 'Longueurs de point',
  stitchLengthsSet:
    "<0>Longueurs de point</0> : la longueur des points d'un remplissage, et celle à laquelle les longs points d'un satin sont divisés",
  underlaySet:
    '<0>Motif de la sous-couche</0> : celui du tableau ci-dessous. Sur les remplissages et les zones de satin, la sous-couche est aussi activée ; sur une colonne, elle reste activée ou désactivée, comme avant',
  whatFabricPresetSets: "Ce que règle le choix d'un tissu",
  picking:
    'Choisir un tissu change ces réglages des remplissages, zones de satin et colonnes de satin sélectionnés (« Annuler » les rétablit tous en une fois) :',
  leftAsTheyAre:
    "Restent tels quels : les bordures, les textures, les appliqués, les points importés et les lignes (« Cuir » ne fait qu'allonger les points droits). Les conseils sur le stabilisateur s'affichent sous le menu une fois le tissu choisi.",
}

/**
 * The summary joins two lowercase fragments, for example "points d'arrêt · coupe >3 mm" or "sans
 * points d'arrêt · tout couper", so they must not be capitalised. With a limit of 3 mm, a 4 mm gap
 * is cut, while a 2 mm gap is bridged provided that no more than one travel stitch stays visible;
 * otherwise it is cut too. stitches_one and stitches_other contain just the unit, so the number
 * has to be displayed beside them. Lock stitches and travels are added at export, which is why
 * changing these options concerns the exported file.
 */
export const connectorSettingsPanel = {
  alwaysTrim: 'tout couper',
  bridgeShortGapsInsteadTrimming: 'Franchir les petits écarts au lieu de couper le fil',
  lockStitchesWhereEachObject: "Points d'arrêt au début de chaque objet",
  lockStitchesWhereEachObject2: "Points d'arrêt à la fin de chaque objet",
  stitches_one: 'point',
  stitches_other: 'points',
  tieIn: 'Au début',
  tieOff: 'À la fin',
  tieSize: 'Nombre',
  tieTieOffLocksTravel:
    "Les points d'arrêt, et le choix entre déplacement et coupe, appliqués à l'exportation du design",
  ties: "Points d'arrêt",
  tiesOff: "sans points d'arrêt",
  tiesOn: "points d'arrêt",
  tiesTravels: 'Liaisons',
  tiesTravelsSummary: '{{ties}} · {{trim}}',
  travelRuns: 'Passer sans couper',
  travels: 'Déplacements',
  trimOver: 'Couper au-delà de',
  trimTravelThresholdMmMm: 'coupe >{{travelThresholdMm}} mm',
  gapsTravel:
    "Jusqu'à cette longueur, le fil n'est pas coupé si un point de déplacement au plus reste visible. Sinon, et si l'écart est plus long, la machine le coupe. Les points d'arrêt et les déplacements sont ajoutés à l'exportation.",
}

/**
 * Reasons why a copied style can't be applied, chosen by the kinds of source and target. Lines and
 * shapes have separate messages for each direction because they don't share stitch types. Stitches
 * that are sewn as they stand accept no style whatever the source. An appliqué refuses until it is
 * switched off, and the « Appliqué » quoted there is the label held in sewAttributePanel.appliqu,
 * so the user must be able to find that exact word in the panel.
 */
export const stylePainter = {
  shapeStyleOnLine:
    "Le style d'une forme ne peut pas être copié sur une ligne : leurs types de point sont différents.",
  lineStyleOnShape:
    "Le style d'une ligne ne peut pas être copié sur une forme : leurs types de point sont différents.",
  laidStitchesTakeNoStyle: 'Ces points sont brodés tels quels et ne prennent aucun style',
  appliqueTakesNoStyle:
    "Un appliqué garde son tissu et sa finition. Désactivez d'abord « Appliqué » pour lui donner ce style.",
}
