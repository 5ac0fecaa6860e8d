/**
 * Provides the French text for the drawing toolbar: hints and options for each tool, then what
 * happened after a cut, a closed shape or a click on the artwork. Tool hints follow one pattern,
 * name, shortcut in brackets, then explanation, with the shortcut passed in as keys so it is not
 * fixed in the translation. Refusals say why nothing changed and, where possible, what to do next.
 * Similar key names in different objects can stand for different tools, so a text must be looked
 * up in its own object. Names quoted inside hints have to match the labels users see.
 */
export const canvasDock = {
  allTips: 'Tous les conseils',
  appliqueToolTip:
    "Appliqué ({{keys}}). Dessinez le contour du tissu ; le placement, l'arrêt, la fixation et la finition se font tout seuls",
  areaBlock: 'Zone → forme',
  basicShapesPickShapeThen:
    'Formes de base. Choisissez une forme, puis faites glisser sur le plan de travail pour la placer.',
  basicShapesPlacingLabelClick:
    'Formes de base. En cours : {{label}} ; cliquez pour voir les {{others, number}} autres',
  clickObjectMakes: '« Décalquer d’un clic » crée',
  cornerRadiusMm: 'Rayon des angles, mm',
  cornersRadiusMmHeldHalf:
    'Le rayon des angles, en mm. Il va jusqu’à la moitié du petit côté : les extrémités sont alors rondes',
  ctrlClickPlacesNodeExactly:
    'Ctrl+clic pose un nœud exactement là où vous cliquez · « Annuler » retire un clic entier',
  dragDockToolbarAnotherEdge:
    "Faites glisser la barre d'outils vers un autre bord du plan de travail · un double-clic la remet en haut",
  drawEditTools: 'Outils de dessin et de modification',
  eachObjectTakesThreadNearest:
    'Activé : chaque objet prend le fil le plus proche de la couleur cliquée. Désactivé : le fil de « Objet suivant »',
  eitherKey: '{{keys}} ou {{other}}',
  fewerTips: 'Moins de conseils',
  griptipArrowKeysPickEdge: '{{gripTip}} (les flèches choisissent le bord)',
  hideToolTips: 'Masquer les conseils',
  hideToolTipsToolS:
    "Masquer les conseils. Les options de l'outil restent visibles ici ; « Affichage » ou « Paramètres de l'application » › « Général » font revenir les conseils.",
  howDifferentColourMayStill:
    'De combien une couleur peut différer et compter encore comme la zone cliquée (ΔE)',
  needsArtworkTraceTRACEIMPORT: 'Il faut une image à décalquer. {{TRACE_IMPORT_PATH}}',
  outlineFollowsTracingArtworkS:
    "Le contour suit les bords de l'image décalquée entre vos clics, et chaque clic se pose sur le bord le plus proche",
  selectAllTip:
    'Tout sélectionner (Ctrl+{{key.selectAll}}). Sélectionner tous les objets présents sur le plan de travail',
  selectAllTipNothing:
    'Tout sélectionner (Ctrl+{{key.selectAll}}). Sélectionner tous les objets présents sur le plan de travail (rien à sélectionner pour le moment)',
  showAllToolSTips: 'Afficher tous les conseils de cet outil',
  showOnlyFirstLineTips: "N'afficher que la première ligne de conseils",
  snapEdgesE: 'Alignement sur l’image (E)',
  strokeSatin: 'Trait → satin',
  threadArtwork: "Fil selon l'image",
  tolerance: 'Tolérance',
  vTipsOptions: '{{v}} : conseils et options',
  ghostTooSmall: 'Moins de {{mm}} mm : les points seront trop denses, ou les détails trop fins pour tenir',
  finish: 'Terminer (Entrée)',
  tipsHidden:
    "Conseils masqués. « Affichage » › « Afficher les conseils de la barre d'outils » les fait revenir",
}

/**
 * Names for groups of tools, not for single tools. The columns group joins two of them, tracing by
 * click and the satin column, because both can produce satin columns; manualPunch is the heading
 * for the straight and curved bands.
 */
export const dockFamilies = {
  closedOutlines: 'Contours fermés',
  columns: 'Décalquer d’un clic et colonne de satin',
  lettering: 'Lettrage',
  manualPunch: 'Bandes',
  openLines: 'Lignes ouvertes',
  selectAndEdit: 'Sélectionner et modifier',
}

/**
 * Tools that share a key say so in each of their hints. Z covers polygon, straight line and
 * straight band, X covers the three curved counterparts, and pressing the key picks whichever was
 * used last. After drawing a curved band, X therefore brings back the curved band, while U still
 * goes to the curved line. Moving a tool to another key means editing all the hints of its group.
 * Here curvedBlock and straightBlock describe closed shapes, unlike the same keys in toolLabel.
 */
export const dockTips = {
  clickObject:
    'Décalquer d’un clic ({{keys}}). Transforme une zone de l’image en forme, ou un trait en colonne de satin',
  corners: 'Angles ({{keys}}). Marquer et modifier les angles des objets sélectionnés',
  curvedBlock:
    'Forme courbe ({{keys}}). Comme le polygone, mais en courbe d’un clic à l’autre. Forme courbe, ligne courbe et bande courbe partagent la touche X, qui choisit l’outil utilisé en dernier',
  curvedLine:
    'Ligne courbe ({{keys}}). Comme la ligne droite, mais en courbe d’un clic à l’autre. U choisit toujours cet outil. Forme courbe, ligne courbe et bande courbe partagent la touche X, qui choisit l’outil utilisé en dernier',
  feedPattern:
    'Ligne toujours ouverte ({{keys}}). Comme « Point droit », mais la ligne ne peut pas devenir une forme fermée',
  freehandLine:
    'Ligne à main levée ({{keys}}). Maintenez et dessinez ; relâchez pour obtenir une ligne lisse en point droit',
  freehandShape:
    'Forme à main levée ({{keys}}). Maintenez et dessinez ; relâchez pour obtenir une forme fermée et lisse, bordée de satin',
  openLine:
    'Ligne droite ({{keys}}). Chaque clic ajoute un segment droit ; X continue en courbes, Entrée termine la ligne. Polygone, ligne droite et bande droite partagent la touche Z, qui choisit l’outil utilisé en dernier',
  punchCurved:
    'Bande courbe ({{keys}}). Comme la bande droite, mais les deux côtés passent par les clics en courbe. Forme courbe, ligne courbe et bande courbe partagent la touche X, qui choisit l’outil utilisé en dernier',
  punchStraight:
    'Bande droite ({{keys}}). Cliquez d’un côté, puis en face, et ainsi de suite ; chaque paire de clics donne la direction des points. Polygone, ligne droite et bande droite partagent la touche Z, qui choisit l’outil utilisé en dernier',
  reshape:
    "Modifier les nœuds ({{keys}}). Redessiner n'importe quelle forme : faites glisser ses nœuds, cliquez sur un bord pour en ajouter un",
  runningPattern:
    'Point droit ({{keys}}). Une ligne de segments droits uniquement ; Maj+Entrée en fait une forme fermée',
  satinColumn:
    "Colonne de satin ({{keys}}). Tracez un bord, puis l'autre : les points vont d'un bord à l'autre et suivent leurs courbes",
  select: 'Sélectionner ({{keys}}). Cliquez sur les formes ; Maj+clic en ajoute, glisser les déplace',
  slice:
    "Couteau ({{keys}}). Tracez une ligne en cliquant, puis appuyez sur Entrée. La ligne coupe les objets sélectionnés ou, sans sélection, tous ceux qu'elle traverse",
  stitchDirection:
    "Direction des points ({{keys}}). Tracez des lignes de A à B en travers d'un objet pour orienter ses points",
  straightBlock:
    'Polygone ({{keys}}). Une forme à bords droits : cliquez tout autour ; Entrée la ferme. Polygone, ligne droite et bande droite partagent la touche Z, qui choisit l’outil utilisé en dernier',
  textPlace: 'Texte ({{keys}}). Cliquez là où le mot doit aller et écrivez',
}

/**
 * placePlacing adds the chosen shape to the tool's name, so placing "Cercle" gives "Placer :
 * Cercle". placeAShape is the wording that needs no chosen shape.
 */
export const dockToolName = {
  clickToObject: 'Décalquer d’un clic',
  placeAShape: 'Placer une forme',
  placePlacing: 'Placer : {{placing}}',
  text: 'Texte',
}

/**
 * Two keys here are easy to confuse with those in dockTips. curvedBlock is "Bande courbe" and
 * straightBlock is "Bande droite", while closed shapes are found under closedCurve and
 * closedStraightLine. In dockTips the same two block keys mean the curved shape and the polygon.
 * Swapping one object for the other would show the name of the wrong tool. The names themselves
 * should match the opening words of the hints, so that a tool is called the same everywhere.
 */
export const toolLabel = {
  angleGuide: 'Courbe guide',
  closedCurve: 'Forme courbe',
  closedStraightLine: 'Polygone',
  curvedBlock: 'Bande courbe',
  drawHole: 'Dessiner un trou',
  editNodes: 'Modifier les nœuds',
  feedPattern: 'Ligne toujours ouverte',
  measure: 'Mesurer',
  openCurve: 'Ligne courbe',
  openStraightLine: 'Ligne droite',
  runningPattern: 'Point droit',
  satinColumn: 'Colonne de satin',
  select: 'Sélectionner',
  sketchLine: 'Ligne à main levée',
  sketchShape: 'Forme à main levée',
  slice: 'Couteau',
  stitchDirection: 'Direction des points',
  straightBlock: 'Bande droite',
}

/**
 * Two kinds of message share this object. Most explain why direction lines have no use on an
 * object: its stitches already follow an appliqué sequence, imported data, a line's own path, a
 * border or the two edges of a satin column. The others report a cut that changed nothing, either
 * because the hole lies beside its object or because the line does not cross any object from edge
 * to edge.
 */
export const toolState = {
  appliquSewsOwnSequenceSo:
    "Un appliqué a sa propre séquence : des lignes de direction n'y changeraient rien",
  importedStitchObjectKeepsStitches:
    "Des points importés restent tels quels : ils n'acceptent pas de lignes de direction",
  lineSewnAlongOwnPath:
    'Une ligne est brodée le long de son tracé : elle n’accepte pas de lignes de direction. Elles sont faites pour les formes et les bandes',
  holeBesideObject: "Rien n'a été coupé. Le trou se trouve à côté de son objet",
  nothingCutLineCrossesNo: "Rien n'a été coupé. La ligne ne traverse aucun objet de bord à bord",
  onlyObjectSBorderSewn:
    "Seule la bordure de cet objet est brodée : des lignes de direction n'y changeraient rien",
  satinColumnSStitchesFollow:
    'Les points d’une colonne de satin suivent ses deux bords : elle n’accepte pas de lignes de direction. Elles sont faites pour les formes et les bandes',
}

/**
 * Short reasons without a capital or a full stop, so they can follow other words in a sentence. A
 * shape and a column have different conditions: a shape must be crossed from edge to edge, while a
 * column needs the line to cross each of its two edges exactly once. A line that crosses one edge
 * of a column twice therefore gets the railsNotCrossed reason. Lettering and unfinished objects
 * can be cut after the step named in brackets.
 */
export const notCut = {
  lettering: "lettrage (dégroupez d'abord le mot)",
  applique: 'un appliqué ne peut pas être coupé',
  machineStitches: "des points issus d'un fichier machine ne peuvent pas être coupés",
  unfinished: "il n'est pas terminé (utilisez d'abord « Fermer la forme »)",
  edgesNotCrossed: 'la ligne ne le traverse pas de bord à bord',
  railsNotCrossed: "la ligne doit croiser une fois chacun des deux bords d'une colonne",
  failed: 'la coupe a échoué',
}

/**
 * One command, many outcomes: every text opens with the same name and shortcut, and the part after
 * the colon says what pressing it will do now. In the needs texts count is what remains, not what
 * has been placed, so after 2 of 3 clicks needsClicks reads "encore 1". A band counts in pairs
 * because each pair joins its two sides. Without a selection the command takes two presses, the
 * first selecting the unfinished objects and the second completing them. Objects with too few
 * nodes are deleted instead, which is why those texts mention undo.
 */
export const closeShape = {
  finish: 'Fermer la forme (Maj+Entrée) : relier cette forme à son premier point et la terminer',
  finishLine: 'Fermer la forme (Maj+Entrée) : terminer cette ligne telle quelle',
  finishPunch:
    'Fermer la forme (Maj+Entrée) : terminer la bande ; chaque paire de clics donne la direction des points',
  finishClicks: 'Fermer la forme (Maj+Entrée) : terminer ce que vous dessinez',
  closeLine:
    'Fermer la forme (Maj+Entrée) : relier les extrémités de la ligne, qui devient une forme fermée, avec le point de la ligne comme contour',
  complete_one: "Fermer la forme (Maj+Entrée) : compléter l'objet inachevé pour qu'il soit brodé",
  complete_other:
    "Fermer la forme (Maj+Entrée) : compléter les {{count}} objets inachevés pour qu'ils soient brodés",
  closeLines_one:
    'Fermer la forme (Maj+Entrée) : faire de la ligne sélectionnée une forme fermée, avec son point comme contour',
  closeLines_other:
    'Fermer la forme (Maj+Entrée) : faire des {{count}} lignes sélectionnées des formes fermées, avec le point de chacune comme contour',
  select_one:
    'Fermer la forme (Maj+Entrée) : {{count}} objet inachevé dans ce design. Appuyez pour le sélectionner, et encore une fois pour le compléter',
  select_other:
    'Fermer la forme (Maj+Entrée) : {{count}} objets inachevés dans ce design. Appuyez pour les sélectionner, et encore une fois pour les compléter',
  deleteStubs_one:
    "Fermer la forme (Maj+Entrée) : trop peu de nœuds pour compléter l'objet inachevé. Appuyez pour le supprimer ; Ctrl+{{key.undo}} le fait revenir",
  deleteStubs_other:
    'Fermer la forme (Maj+Entrée) : trop peu de nœuds pour compléter les {{count}} objets inachevés. Appuyez pour les supprimer ; Ctrl+{{key.undo}} les fait revenir',
  needsPairs_one: 'Fermer la forme (Maj+Entrée) : il faut 2 paires de clics (encore {{count}} paire)',
  needsPairs_other: 'Fermer la forme (Maj+Entrée) : il faut 2 paires de clics (encore {{count}} paires)',
  needsClicks: 'Fermer la forme (Maj+Entrée) : il faut 3 clics (encore {{count}})',
  needsLineClicks:
    'Fermer la forme (Maj+Entrée) : il faut 3 clics pour fermer une ligne (encore {{count}} ; Entrée la termine ouverte)',
  needsFeedClicks: 'Fermer la forme (Maj+Entrée) : une ligne a besoin de 2 clics',
  needsMoreClicks: 'Fermer la forme (Maj+Entrée) : il faut encore quelques clics',
  nothing:
    'Fermer la forme (Maj+Entrée) : rien à fermer. Dessinez une forme, ou sélectionnez un objet inachevé ou une ligne ouverte',
}

/**
 * withHoles begins with a space because madeBlock puts it directly after "nœuds". With 12 nodes
 * and 2 holes the result is "Forme de 12 nœuds avec 2 trous.", and without holes no stray space is
 * left before the full stop. "nœuds" has no singular form, since a closed shape needs at least
 * three. columns and joins are worded separately because each needs its own plural: "3 colonnes de
 * satin et 1 jonction". The texts after a success also teach the next step, where Shift adds an
 * area and Alt removes one.
 */
export const clickObjectTool = {
  addedAreaSelectedBlock: 'Zone ajoutée à la forme sélectionnée.',
  altClickCutsAreaOut:
    'Alt+clic retire une zone de la forme sélectionnée. Sélectionnez d’abord une forme avec Ctrl+clic.',
  clickArtwork: "Cliquez sur l'image.",
  clickStrokeItself: 'Cliquez sur le trait lui-même.',
  cutAreaOutBlockCame: 'Zone retirée. La forme s’est divisée en {{length}} objets.',
  cutAreaOutSelectedBlock: 'Zone retirée de la forme sélectionnée.',
  importArtworkFirstTRACEIMPORT: "Importez d'abord une image : {{TRACE_IMPORT_PATH}}.",
  largestPart: 'Seule la plus grande partie de la zone a été prise.',
  // holes : le texte de withHoles, ou rien
  madeBlock: 'Forme de {{count}} nœuds{{holes}}. Maj+clic ajoute une zone, Alt+clic en retire une.',
  // columns et joins : les textes suivants
  madeFigure: 'Figure créée : {{columns}}, en un groupe.',
  madeFigureJoined: 'Figure créée : {{columns}} et {{joins}}, en un groupe.',
  madeWholeStroke: 'Figure créée : {{columns}}.',
  columns_one: '{{count}} colonne de satin',
  columns_other: '{{count}} colonnes de satin',
  joins_one: '{{count}} jonction',
  joins_other: '{{count}} jonctions',
  madeJoinAsSmallBlock: 'La jonction est devenue une petite forme.',
  madeSatinColumnStrokeShift: 'Colonne de satin créée. Maj+clic crée toute la figure.',
  notDoneV: 'Non effectué : {{v}}',
  notMadeError: 'Non créé : {{error}}',
  notStrokeSatinColumnCan:
    'Une colonne de satin ne peut pas broder ce trait ({{reason}}). Passez à « Zone » pour cette partie.',
  selectedShiftClickAddsArea: 'Sélectionné. Maj+clic lui ajoute une zone, Alt+clic en retire une.',
  withHoles_one: ' avec {{count}} trou',
  withHoles_other: ' avec {{count}} trous',
}

/**
 * The entries under noStroke are fragments in lower case without a full stop, while most of the
 * others are whole sentences. Fragments suit places that supply the punctuation, such as
 * notDoneReason, which turns "trop petit pour être brodé" into "Non effectué : trop petit pour
 * être brodé."; a whole sentence there would end in two stops. noStroke is also the name of an
 * entry inside the group, so the path to that text repeats it. tooWide needs mm, the greatest
 * width allowed.
 */
export const clickRefusal = {
  areaAlreadyPartSelectedBlock: 'Cette zone fait déjà partie de la forme sélectionnée.',
  areaDoesNotTouchSelected:
    'Cette zone ne touche pas la forme sélectionnée. Cliquez dessus sans Maj pour en faire une autre forme.',
  areaNotPartSelectedBlock: 'Cette zone ne fait pas partie de la forme sélectionnée.',
  areaTooSmallSew: 'Cette zone est trop petite pour être brodée.',
  noStroke: {
    nothingThere: "il n'y a rien ici",
    tooSmall: 'trop petit pour être brodé',
    tooWide: 'plus large que {{mm}} mm',
    noStroke: 'aucun trait trouvé',
  },
  notDoneReason: 'Non effectué : {{reason}}.',
  nothingTraceThere: "Il n'y a rien à décalquer ici.",
  shiftAltWorkBlockCtrl: 'Maj et Alt agissent sur une forme. Sélectionnez-en une avec Ctrl+clic.',
  wouldCutWholeBlockAway: 'Cela retirerait la forme entière.',
}

/**
 * The border option concerns only new closed shapes: switched on they get a satin border of 1,5
 * mm, switched off only the fill. Bands never get one, and a running-stitch object has no separate
 * border because its line is already the outline. The width is typed into the sentence and has to
 * be changed along with the real default.
 */
export const dockNextObject = {
  border: 'Bordure',
  newClosedShapesGet1:
    'Les nouvelles formes fermées reçoivent une bordure en satin de 1,5 mm (désactivé : le remplissage seul, sans bordure). Les bandes n’en ont pas.',
  nextObject: 'Objet suivant',
  runObjectOutlineThereNo: "Un objet en point droit est son propre contour. Il n'a pas de bordure à part",
  stitchTypeNewBlocksShapes: 'Type de point des nouvelles formes et bandes',
}

/**
 * Each stitch type has a short label and a longer title that starts with the full name. For the
 * run type the label is just "Droit", which makes sense only beside the other stitch types, so the
 * title spells out "Point droit".
 */
export const nextStitches = {
  fillLabel: 'Tatami',
  fillTitle: 'Tatami. Des rangées de points couvrent la forme',
  satinLabel: 'Satin',
  satinTitle: "Satin. Les points vont d'un bord à l'autre",
  runLabel: 'Droit',
  runTitle: 'Point droit. Seul le contour est brodé',
}

/**
 * Two states of the same control. In automatic mode each new object gets a different colour and
 * the text invites the user to fix a thread; once one is fixed the text shows its code and name
 * and offers to choose another.
 */
export const dockNextThread = {
  colourNewObjectsAutomaticDifferent:
    'Couleur des nouveaux objets : automatique, une couleur différente pour chacun. Cliquez pour fixer un fil.',
  colourNewObjectsCodeName:
    'Couleur des nouveaux objets : {{code}} {{name}}. Cliquez pour en choisir une autre.',
}

/**
 * The last three entries hold no French words, only an order of values: code then name, with or
 * without the chart in front. The chart's name matters when threads from several charts could
 * share a code. v and v2 take the same places as code and name, but the placeholder names differ,
 * so the caller must pass the names that its chosen entry uses. Picking automatic ends a fixed
 * choice and lets each new object take the next colour.
 */
export const nextThreadPicker = {
  threadNewObjects: 'Fil des nouveaux objets',
  colourNewObjects: 'Couleur des nouveaux objets',
  eachNewObjectAutomaticallyTakes: 'Chaque nouvel objet prend de lui-même la couleur suivante',
  automatic: 'Automatique',
  differentColourEachObject: 'Une couleur différente pour chaque objet',
  findAThread: 'Chercher un fil…',
  findThreadCodeName: 'Chercher un fil par code ou par nom',
  anotherChart: 'Autre nuancier…',
  inThisDesign: 'Dans ce design',
  chartlabelVV2: '{{chartLabel}} {{v}} {{v2}}',
  codeName: '{{code}} {{name}}',
  chartlabelCodeName: '{{chartLabel}} {{code}} {{name}}',
}

/**
 * Names of ready-made outlines, written as labels with a capital. diamond means the four-sided
 * figure, hence "Losange" and not the gemstone, and roundedRect stays separate from rectangle
 * because its corners differ.
 */
export const holePresets = {
  circle: 'Cercle',
  oval: 'Ovale',
  square: 'Carré',
  rectangle: 'Rectangle',
  roundedRect: 'Rectangle arrondi',
  triangle: 'Triangle',
  diamond: 'Losange',
  star: 'Étoile',
  heart: 'Cœur',
}
