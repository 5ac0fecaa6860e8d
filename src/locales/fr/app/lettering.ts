/**
 * Supplies the French wording for lettering in an embroidery editor: starting a block on the
 * canvas, editing its text and layout, bending it with a preset, and ungrouping it into plain
 * shapes. The groups hold constant strings and no logic, so calling code picks a key and fills in
 * the names between double braces, which must survive translation unchanged. Keys ending in _one
 * and _other follow the i18next plural convention and depend on a count. Some strings quote a
 * label from another key, such as « Capitales » or « Texte », so renaming a label means updating
 * its quotations as well.
 */
export const newLetteringBlock = {
  font: 'Police',
  height: 'Taille de police',
  letteringSEmHeight: 'Les capitales brodées sont un peu plus petites que cette taille',
  spacing: 'Entre les lettres',
  extraSpaceBetweenLettersTop: 'Espace supplémentaire entre les lettres, en plus de celui de la police',
  layout: 'Disposition',
  ab: 'A→B',
  horizontalLettersRunLeftRight: 'Horizontal. Les lettres vont de gauche à droite',
  verticalOneLetterPerLine: "Vertical. Une lettre sous l'autre",
  sewStyle: 'Comment les lettres sont brodées',
  doneCtrlEnter: 'Terminer (Ctrl+Entrée)',
  typingOnCanvas:
    'Saisie sur le plan de travail. Entrée : nouvelle ligne · Ctrl+Entrée ou un clic ailleurs : terminer · Esc : annuler',
}

/**
 * Angles run clockwise from 12 o'clock, so 90 is at 3 o'clock, and a letter width of 100 is the
 * font's own. French treats a count of 0 or 1 as singular, which decides between the two
 * missingChars forms. The 0,2 mm and −0,6 mm in lettersTouch are fixed text beside a live
 * {{spacing}}, so they don't follow a change in the code's limits. A pairOfLetters result such as
 * "A et V" fits the {{pairs}} slot of bendBringsTogether, whose verb is plural. {{key.undo}} is a
 * path and needs an object with an undo field; Ctrl+ is already in the text.
 */
export const textTab = {
  transform: 'Transformer',
  abc: 'ABC',
  newLettering: '+ Nouveau lettrage ({{keys}})',
  clickWhereYouWant:
    "Cliquez là où vous voulez le mot sur le plan de travail, puis écrivez. Ses réglages s'affichent ici.",
  letteringWasUngrouped:
    'Le lettrage de ce design a été <strong>dégroupé</strong> : ce ne sont plus que des formes de lettres, qui ne se modifient plus comme du texte.',
  ctrlZRestores:
    "Ctrl+{{key.undo}} le rétablit si vous n'avez pas continué à travailler depuis. Sinon, ajoutez de nouveau le mot ci-dessous.",
  selectOneOfSeveral:
    'Ce design contient {{count}} lettrages. Sélectionnez-en un sur le plan de travail, ou ci-dessus, pour le modifier ici.',
  rebuiltLettersLoseFixes:
    'Les outils de correction automatique « Affûter les angles », « Ouvrir les lettres », « Aligner le texte » et « Égaliser les traits » changent la forme des lettres. Si vous modifiez ensuite le texte, la police, sa taille ou la transformation, les lettres sont recréées et ces corrections sont perdues : gardez-les pour la fin.',
  missingChars_one:
    "{{fontFamily}} ne contient pas {{chars}}. Ce caractère n'est pas brodé. Choisissez une police qui l'a.",
  missingChars_other:
    '{{fontFamily}} ne contient pas {{chars}}. Ces caractères ne sont pas brodés. Choisissez une police qui les a.',
  heightIsEm: 'Police de {{height}} mm · capitales de {{capitals}} mm de haut.',
  lettersTouch:
    'À {{spacing}} mm, les fils de lettres voisines se touchent ou se chevauchent : les lettres gardent normalement 0,2 mm de tissu entre elles, et −0,6 mm ferme cet espace.',
  fittedBetweenAngles:
    "Le texte est réparti entre les deux angles : l'espace entre les lettres s'ouvre ou se resserre pour remplir l'arc. La transformation prédéfinie est désactivée tant que le texte est sur un arc.",
  longerThanArc:
    "À cette taille et cette largeur, le texte est {{degrees}}° plus long que l'arc et dépasse des deux côtés. Ses lettres sont aussi serrées que possible. Élargissez l'arc, ou réduisez la taille de police ou la largeur.",
  reverseLine: 'Inverser la ligne',
  takeOffLine: 'Retirer de la ligne',
  lineIsGuide:
    "Le texte suit la ligne, qui est gardée comme guide et n'est pas brodée : sélectionnez le lettrage et faites glisser les nœuds de la ligne sur le plan de travail pour la modifier.",
  longerThanLine:
    "Le texte est {{mm}} mm plus long que la ligne et dépasse son extrémité. Allongez la ligne, ou réduisez la taille de police ou l'espacement.",
  pairOfLetters: '{{first}} et {{second}}',
  bendBringsTogether:
    "La courbure rapproche trop les lettres : {{pairs}} se touchent. Réduisez l'intensité, augmentez l'espacement des lettres ou réduisez la largeur.",
  putBack: 'Rétablir',
  addedEveryWordSpaceTop:
    "Ajouté à chaque espace entre les mots, en plus de l'espace lui-même et de celui des lettres.",
  alignLines: {
    left: 'Aligner les lignes à gauche',
    center: 'Centrer les lignes',
    right: 'Aligner les lignes à droite',
  },
  arc: 'Arc',
  baselineSpacingBetweenLinesLetter: 'Interligne, en % de la hauteur des lettres',
  below: 'Dessous',
  below4mmStitchableMinimumMay:
    "En dessous du minimum d'environ 4 mm pour la broderie. Le résultat risque de ne pas être net.",
  capitals: 'Capitales',
  centre: 'Milieu',
  centreLettersBaseline: 'Du centre à la ligne de base des lettres.',
  centreX: 'Centre X',
  centreY: 'Centre Y',
  centred: 'Centré',
  changesApplyAsYouMake:
    "Les modifications s'appliquent au fur et à mesure. Ctrl+{{key.undo}} annule chacune.",
  circleSCentreFrameS: 'Le centre du cercle, depuis le bord gauche du cadre.',
  circleSCentreFrameS2: 'Le centre du cercle, depuis le bord supérieur du cadre.',
  end: 'Fin',
  fitWordingBetweenTwoAngles: 'Répartir le texte entre deux angles sur un cercle',
  fontfamilyAsSaved: '{{fontFamily}} (telle quelle)',
  heightFontSCapitalsSew:
    'La hauteur des capitales une fois brodées. Si vous la changez, la taille de police suit.',
  insideLettersHangInsideCircle:
    "Intérieur. Les lettres pendent à l'intérieur du cercle et se lisent de gauche à droite en bas",
  intensity: 'Intensité',
  letterWidthAsFontS:
    'Largeur des lettres en % de celle de la police (étroite en dessous de 100, large au-dessus)',
  letteringCouldNotRebuiltV: "Le lettrage n'a pas pu être recréé : {{v}}",
  letteringSEmHeightCapitals: 'Les capitales sont plus petites : voir « Capitales ».',
  letters: 'Lettres',
  lettersHangBelowLine: 'Les lettres pendent sous la ligne',
  lettersStandLine: 'Les lettres sont posées sur la ligne',
  line: 'Ligne',
  lineSpacing: 'Interligne',
  lineRunsThroughMiddleLetters: 'La ligne passe au milieu des lettres',
  nameNotInstalled: '{{name}} (non installée)',
  noLetteringDesignYet: 'Pas encore de lettrage dans ce design.',
  noWording: '(texte)',
  notVerticalLettering: 'Pas pour un lettrage vertical',
  offWhileLetteringArc: 'Désactivé tant que le lettrage est sur un arc',
  offWhileLetteringLine: 'Désactivé tant que le lettrage est sur une ligne',
  outsideLettersStandCircleRead:
    "Extérieur. Les lettres sont posées sur le cercle et se lisent dans le sens des aiguilles d'une montre (le haut d'un écusson)",
  radius: 'Rayon',
  readComputerSFontsAgain:
    "Relire les polices de cet ordinateur (pour une police installée pendant que l'application est ouverte)",
  refreshFonts: 'Actualiser les polices',
  refreshing: 'Actualisation…',
  reverseLetteringAlongLineMoves: "Inverser le lettrage le long de la ligne (il passe de l'autre côté)",
  rotate: 'Tourner',
  rotationWholeLetteringClockwise: "Rotation de tout le lettrage, dans le sens des aiguilles d'une montre.",
  setArcRadiusAngles: 'Disposer sur un arc, avec un rayon et des angles',
  setArcSits: "Déterminé par l'arc qui le porte",
  setLineSits: 'Déterminé par la ligne qui le porte',
  showLetteringSOwnSettings: 'Afficher de nouveau les réglages du lettrage',
  side: 'Côté',
  sizeSpacing: 'Taille et espacement',
  start: 'Début',
  starts: 'Commence',
  takeLetteringOffLineStraight:
    "Retirer le lettrage de la ligne, tout droit à partir de son début (Ctrl+{{key.undo}} l'annule)",
  textEnterNewLine: 'Texte (Entrée pour une nouvelle ligne)',
  typeWordingLetteringNeedsLeast: "Saisissez le texte : un lettrage a besoin d'au moins un caractère.",
  updatingTheLettering: 'Mise à jour du lettrage…',
  whereWordingEndsDegreesClockwise:
    'Où finit le texte, en degrés à partir de 12 heures, comme sur un cadran.',
  whereWordingStartsDegreesClockwise:
    'Où commence le texte, en degrés à partir de 12 heures, comme sur un cadran.',
  width: 'Largeur',
  word: 'Entre les mots',
  wording: 'Texte',
  wordingCentredLine: 'Le texte est centré sur la ligne',
  wordingEndsEndLine: 'Le texte finit à la fin de la ligne',
  wordingStartsStartLine: 'Le texte commence au début de la ligne',
}

/**
 * Label and hint belong together for each style. The key names don't mirror the French:
 * satinBorderLabel reads « Zone de satin » and describes flat satin at one angle per letter, while
 * satinColumns follows the strokes and falls back to crossing the letter from edge to edge. The
 * recommendation is part of a label, so moving it to another style means editing two strings.
 */
export const textSewStyles = {
  fillSatinBorderHint: 'Des lettres pleines en tatami, au bord bien net. Idéal pour les grands textes',
  fillSatinBorderLabel: 'Remplissage + bordure',
  satinBorderHint: 'Des lettres remplies de satin à plat. Un seul angle de points par lettre',
  satinBorderLabel: 'Zone de satin',
  satinColumnsHint:
    "Un satin qui suit chaque trait des lettres. Là où c'est impossible, il va d'un bord de la lettre à l'autre.",
  satinColumnsLabel: 'Colonnes de satin (conseillé)',
}

/**
 * Names of the preset shapes. « Aucune » is feminine to agree with « transformation », so it can't
 * be reused for a masculine noun. The bow presets are called « Arc vers le haut » and « Arc vers
 * le bas », which is not the « Arc » of textTab: that one places text on a circle by radius and
 * angles, and the preset is disabled while it is in use.
 */
export const textTransform = {
  archDown: 'Arche vers le bas',
  archUp: 'Arche vers le haut',
  barrel: 'Tonneau',
  bowDown: 'Arc vers le bas',
  bowUp: 'Arc vers le haut',
  bridgeDown: 'Pont vers le bas',
  bridgeUp: 'Pont vers le haut',
  bulge: 'Renflement',
  chevronDown: 'Chevron vers le bas',
  chevronUp: 'Chevron vers le haut',
  circle: 'Cercle',
  circleBottom: 'Bas du cercle',
  circleTop: 'Haut du cercle',
  doubleWave: 'Double vague',
  flagDown: 'Drapeau vers le bas',
  flagUp: 'Drapeau vers le haut',
  hourglass: 'Sablier',
  italicLeft: 'Penché à gauche',
  italicRight: 'Penché à droite',
  none: 'Aucune',
  pennantLeft: 'Fanion à gauche',
  pennantRight: 'Fanion à droite',
  perspectiveLeft: 'Perspective à gauche',
  perspectiveRight: 'Perspective à droite',
  pinch: 'Pincement',
  roofDown: 'Toit vers le bas',
  roofUp: 'Toit vers le haut',
  slantDown: 'Pente descendante',
  slantUp: 'Pente montante',
  wave: 'Vague',
}

/**
 * Bold and italic have two tooltips apiece: one for a family that offers the style, one explaining
 * that the family lacks it. Changing the family recreates the lettering, which is the same rebuild
 * that textTab warns will discard automatic corrections to letter shapes. The height hint says
 * that Enter applies the value. « Texte » is quoted here and in letteringUngroupConfirm, so the
 * panel's name has to change in both groups together.
 */
export const textQuickControls = {
  bold: 'Gras',
  boldSwitchFamilySBold: 'Gras. Passer au style gras de cette famille',
  fontFamilyHasNoBold: "Cette famille de polices n'a pas de style gras",
  fontFamilyHasNoItalic: "Cette famille de polices n'a pas de style italique",
  fontFamilyRegeneratesLetteringUndoable: 'Famille de polices. Recrée le lettrage (peut être annulé)',
  italic: 'Italique',
  italicSwitchFamilySItalic: 'Italique. Passer au style italique de cette famille',
  letterHeightMmEnterApply: 'Hauteur des lettres en mm (Entrée pour appliquer)',
  textPanel: 'Panneau « Texte »',
  showLetteringTextPanelWording:
    'Afficher ce lettrage dans le panneau « Texte ». Texte, espacement, points, couleur, transformations',
}

/**
 * The label says thread because the editor also has a fabric colour for appliqués, which is shown
 * in the realistic view but not sewn.
 */
export const textColourCone = {
  threadColour: 'Couleur du fil',
}

/**
 * The reason in {{v}} is placed after the colon as it comes, so a message in another language
 * would appear untranslated inside the French sentence. textTab.letteringCouldNotRebuiltV is built
 * the same way.
 */
export const textTool = {
  fontListCouldNotRead: "La liste des polices n'a pas pu être lue : {{v}}",
}

/**
 * lengthWordsMap suits the {{what}} slot of turnsWhatPlainLetterShapes, giving for example "Ceci
 * transforme 3 mots (…) en simples formes de lettres." It is worded for two or more words, and
 * {{length}}, unlike {{count}}, doesn't select a plural form. The dialog explains what is lost,
 * then offers Alt+click for recolouring or moving one letter, which keeps the text editable. The
 * strong tags have to stay balanced and be rendered as markup by the caller, or they would show up
 * as characters.
 */
export const letteringUngroupConfirm = {
  // map : les mots, entre guillemets
  lengthWordsMap: '{{length}} mots ({{map}})',
  ungroupLettering: 'Dégrouper le lettrage ?',
  turnsWhatPlainLetterShapes: 'Ceci transforme {{what}} en simples formes de lettres.',
  textPanelNoLongerEdit:
    "Le panneau « Texte » ne pourra alors plus changer le texte, la police ni l'espacement.",
  recolourMoveSingleLetter:
    "Pour changer la couleur d'une seule lettre ou la déplacer, inutile de dégrouper : <strong>Alt+clic</strong> sur la lettre.",
  ctrlZUndoesUngroup: 'Ctrl+{{key.undo}} annule le dégroupage.',
  ungroupAnyway: 'Dégrouper quand même',
  keepItEditable: 'Garder modifiable',
}
