/**
 * Carries the French text for the object list and the tools around it: row menu, sewing order,
 * colours and thread charts, stitch player and automatic fixes. Rows follow sewing order, so the
 * wording for position, first and last all describes when an object is sewn. Hiding affects only
 * the view and the object is still sewn, whereas an unfinished object is neither sewn nor
 * exported. French uses the _one form for 0 as well as 1, so a count of 0 gives "0 objet". In
 * objectsSelected the total picks the plural: 1 selected of 8 reads "Objets sélectionnés : 1 sur
 * 8".
 */
export const activeDesignPanel = {
  partPartParts: 'Partie {{part}} sur {{parts}}',
  unfinished: 'Inachevé',
  machineWaits: 'La machine vous attend',
  takeOffStop: 'Retirer cet arrêt',
  lettering: 'Lettrage',
  madeAutoDigitize: "numérisé à partir d'une image",
  madeAIAssistant: "créé par l'assistant IA",
  oneGroupTotalRowsClickGroup:
    "l'un des {{totalRows}} objets d'un groupe ; cliquez sur le titre du groupe pour tous les sélectionner",
  partPartPartsSewingOrder:
    'partie {{part}} sur {{parts}} : ses {{parts}} parties sont brodées à des moments différents',
  halfDrawnNotSewnExported: "inachevé : ni brodé ni exporté tant que vous ne l'avez pas terminé",
  vSewTypeRowV2Length: '{{v}}, {{sewType}}, ligne {{v2}} sur {{length}}',
  hiddenRow: '{{v}}, {{sewType}}, ligne {{v2}} sur {{length}}, masqué sur le plan de travail',
  dragChangeSewOrder: "Faites glisser pour changer l'ordre de broderie",
  changeObjectColour: '{{v}}. Cliquez pour changer la couleur de cet objet',
  changeTextColour: '{{v}}. Cliquez pour changer la couleur de ce texte',
  colourWheelAlsoTakesHex: 'La roue chromatique accepte aussi un code hexadécimal.',
  positionSewOrder: "Position dans l'ordre de broderie",
  showOnCanvas: 'Afficher sur le plan de travail',
  hideCanvasViewOnlyStill: 'Masquer sur le plan de travail (affichage seulement : il reste brodé)',
  branchHeading_one: '{{count}} objet relié sans coupe',
  branchHeading_other: '{{count}} objets reliés sans coupe',
  groupHeading_one: 'Groupe, {{count}} objet',
  groupHeading_other: 'Groupe, {{count}} objets',
  namedHeading_one: '{{name}}, {{count}} objet',
  namedHeading_other: '{{name}}, {{count}} objets',
  monogramHeading_one: 'Monogramme, {{count}} objet',
  monogramHeading_other: 'Monogramme, {{count}} objets',
  photoStitchHeading_one: 'Broderie photo, {{count}} objet',
  photoStitchHeading_other: 'Broderie photo, {{count}} objets',
  branchSelectAll_one: 'Titre de {{count}} objet relié sans coupe, le sélectionne',
  branchSelectAll_other: 'Titre de {{count}} objets reliés sans coupe, les sélectionne tous',
  groupSelectAll_one: 'Titre de groupe, sélectionne {{count}} objet',
  groupSelectAll_other: 'Titre de groupe, sélectionne ses {{count}} objets',
  branchMade_one:
    '{{count}} objet brodé d’une traite, sans couper le fil. Il a été relié avec « Relier sans couper le fil ».',
  branchMade_other:
    '{{count}} objets brodés d’une traite, sans couper le fil. Ils ont été reliés avec « Relier sans couper le fil ».',
  groupMade_one: 'Groupe de {{count}} objet.',
  groupMade_other: 'Groupe de {{count}} objets.',
  clickSelectBranch: 'Cliquez pour sélectionner tous ces objets ; Ctrl+clic les ajoute à la sélection',
  clickSelectGroup: "Cliquez pour sélectionner tout le groupe ; Ctrl+clic l'ajoute à la sélection",
  photoStitch: 'Broderie photo',
  editPhotoStitchReopensScreen:
    "Modifier la broderie photo. Ouvre son écran avec la photo et les réglages d'origine",
  editMonogramReopensScreenOriginal:
    "Modifier le monogramme. Ouvre son écran avec les lettres et les réglages d'origine",
  noObjectsYet: "Pas encore d'objets",
  howToBegin:
    "Dessinez une forme ou importez une image. Tout ce que contient le design s'affiche ici, dans l'ordre de broderie.",
  howToSelect: 'Comment sélectionner des lignes',
  selectingRows:
    '{{ctrl}}+clic ajoute ou retire une ligne, Maj+clic en prend une série. Les objets sélectionnés changent de couleur et se déplacent ensemble. Entrée sélectionne, Espace ajoute, ↑↓ parcourt la liste.',
  border: 'Bordure',
  rename: 'Nom',
  shownOfRows: '{{shown}} sur {{rows}} affichés',
  countObjects_one: '{{count, number}} objet',
  countObjects_other: '{{count, number}} objets',
  selectedOf: '{{selected, number}} sur {{count, number}}',
  selectAllShown_one: 'Sélectionner {{count}}',
  selectAllShown_other: 'Sélectionner les {{count}}',
  sewsFirst: 'Brodé en premier',
  sewsLast: 'Brodé en dernier',
  sewsAfter: 'Brodé après la ligne {{row}}, {{name}}',
  objectsOrderTheySew: "Objets dans l'ordre de broderie",
  groupSelectionGroupedObjectsSelect:
    'Grouper la sélection. Les objets groupés se sélectionnent et se déplacent ensemble (Ctrl+{{key.group}})',
  groupSelectTwoMoreObjects: "Grouper. Sélectionnez d'abord au moins deux objets",
  ungroupDissolveSelectionSGroup: 'Dégrouper. Défait le groupe de la sélection (Ctrl+Maj+{{key.group}})',
  ungroupSelectGroupedObjectWord: "Dégrouper. Sélectionnez d'abord un objet groupé ou un mot",
  showingToLowerCaseOnlyClickAgain: 'Affichés : {{toLowerCase}} seulement. Cliquez encore pour tout afficher',
  showOnlySewnAs_one:
    "N'afficher que {{count}} objet de type « {{toLowerCase}} ». Le reste est masqué sur le plan de travail jusqu'à ce que vous affichiez tout à nouveau",
  showOnlySewnAs_other:
    "N'afficher que les {{count}} objets de type « {{toLowerCase}} ». Le reste est masqué sur le plan de travail jusqu'à ce que vous affichiez tout à nouveau",
  expandPanel: 'Déplier le panneau',
  collapsePanel: 'Replier le panneau',
  objects: 'Objets',
  colours: 'Couleurs',
  text: 'Texte',
  objectsSelected_one: 'Objet sélectionné : {{selected}} sur {{count}}',
  objectsSelected_other: 'Objets sélectionnés : {{selected}} sur {{count}}',
  activeDesign: 'Design actif',
  vReason: '{{v}}. {{reason}}',
  vWorkingOutEveryObject: '{{v}} calcule la broderie de chaque objet…',
  dismiss: 'Fermer',
  listTools: 'Outils de la liste',
  kinds: 'Types de points',
  showEveryObject: 'Afficher tous les objets',
  all: 'Tous',
  selectEveryObjectShownSo: 'Sélectionner tous les objets affichés, pour les modifier en une fois',
  sewOrder: 'Ordre de broderie',
  selectObjectsListCanvasMove:
    "Sélectionnez des objets dans la liste ou sur le plan de travail pour les déplacer dans l'ordre de broderie",
}

/**
 * The singular forms of zoom and delete say "l'objet" without a number, while the plural ones
 * state the count. Since French sends 0 to the singular form too, these texts read correctly only
 * when at least one object is targeted.
 */
export const objectsPanelMenu = {
  rename: 'Renommer',
  zoomTo_one: "Zoom sur l'objet",
  zoomTo_other: 'Zoom sur {{count}} objets',
  hideOnCanvas: 'Masquer sur le plan de travail',
  showOnCanvas: 'Afficher sur le plan de travail',
  moveToTop: 'Déplacer tout en haut',
  moveUp: 'Monter',
  moveDown: 'Descendre',
  moveToBottom: 'Déplacer tout en bas',
  delete_one: "Supprimer l'objet",
  delete_other: 'Supprimer {{count}} objets',
}

/**
 * The border entry wraps another stitch name instead of standing alone: with type "Satin" it gives
 * "Satin (bordure)". The rest are complete names that take no value.
 */
export const stitchKindLabel = {
  border: '{{type}} (bordure)',
  importedStitches: 'Points importés',
  lettering: 'Lettrage',
  photoStitches: 'Points photo',
  satinColumn: 'Colonne de satin',
}

/**
 * Each text states the same move in three ways: sewing time, list row and depth. They agree
 * because thread sewn later lies on top, so a lower row is nearer the front. An object on row 3
 * goes to row 2 with earlier and to row 1 with first. The shortcuts are written into the
 * sentences, so a changed key binding needs a change here too.
 */
export const sewOrderButtons = {
  earlier: 'Broder un rang plus tôt. Une ligne plus haut, un plan en arrière (Ctrl+Page précédente)',
  first: "Broder en premier. En haut de la liste, à l'arrière-plan du design (Ctrl+Maj+Page précédente)",
  last: 'Broder en dernier. En bas de la liste, au premier plan du design (Ctrl+Maj+Page suivante)',
  later: 'Broder un rang plus tard. Une ligne plus bas, un plan en avant (Ctrl+Page suivante)',
}

/**
 * Clicking a thread changes the selected objects, whereas choosing another chart changes the
 * thread of every colour in the design, as one undo step. When the current chart is not installed
 * the text promises a different match: a code that exists in the new chart with a close colour is
 * kept, and only the others are matched by colour. In severalThreads, count is the number of
 * objects and selects the plural, while size is the number of threads, so 3 threads in one object
 * read "3 fils dans 1 objet".
 */
export const coloursTab = {
  colourNote_one: 'couleur {{v}} · {{count}} objet ; cliquez pour le sélectionner',
  colourNote_other: 'couleur {{v}} · {{count}} objets ; cliquez pour les sélectionner',
  find: 'Chercher…',
  importAChart: 'Importer un nuancier…',
  industryThreadChartDesignDigitized:
    "Le nuancier dont viennent les fils de ce design. Si vous en choisissez un autre, chaque couleur y prend le fil le plus proche (s'annule en une fois). « Importer un nuancier… » en ajoute un depuis un fichier.",
  manageCharts: 'Gérer les nuanciers…',
  more: 'Plus',
  objectsSelected_one: "{{count}} objet sélectionné. Cliquez sur un fil pour l'appliquer",
  objectsSelected_other: "{{count}} objets sélectionnés. Cliquez sur un fil pour l'appliquer",
  selectObjectsSewnV: 'Sélectionner les objets brodés en {{v}}',
  selectObjectsThenClickThread: "Sélectionnez des objets, puis cliquez sur un fil pour l'appliquer.",
  showOnlyChartLabelThreadsWhose:
    "N'afficher que les fils {{chartLabel}} dont le code ou le nom contient ceci",
  severalThreads_one: '{{size}} fils dans {{count}} objet. Le fil sur lequel vous cliquez les remplace tous',
  severalThreads_other:
    '{{size}} fils dans {{count}} objets. Le fil sur lequel vous cliquez les remplace tous',
  threadChart: 'Nuancier',
  chartNotInstalled:
    "Ce design suit « {{chart}} », un nuancier qui n'est pas installé sur cet ordinateur. Ses fils gardent leurs noms et leurs codes. Importez ce nuancier pour le retrouver, ou choisissez-en un autre : un fil dont le code y existe, dans une couleur proche, garde son code ; les autres fils sont choisis d'après leur couleur.",
  useAnotherChart: 'Utiliser un autre nuancier…',
  useAnotherChartTheseThreads: 'Utiliser un autre nuancier pour ces fils',
}

/**
 * Puts a number in brackets after a chart's name, so label "Coton" and length 120 give "Coton
 * (120)". It holds no French words, but keeping it here leaves order and punctuation to the
 * translation.
 */
export const chartOptionLabel = {
  labelLength: '{{label}} ({{length}})',
}

/**
 * builtIn and imported are plural because they describe sets of charts. notInstalled instead adds
 * a remark to a single chart's own label, which must therefore be passed in.
 */
export const chartMenuOptions = {
  builtIn: 'Intégrés',
  imported: 'Importés',
  notInstalled: '{{label}} (non installé)',
}

/**
 * The pieces of an import report, meant to be put together in sequence. firstLine starts with a
 * space and a bracket and unreadableLinesCouldNot has no full stop, so they join as "2 lignes
 * n'ont pas pu être lues comme des fils (la première : ligne 14)". Whatever joins them has to
 * supply the final stop, which the other sentences already carry. For repeated codes the first
 * occurrence wins: if one code appears twice, the later entry is left out.
 */
export const chartImportNote = {
  chartCalledWantedInstalled: 'Un nuancier appelé « {{wanted}} » était déjà installé.',
  duplicatesRepeatedCodeLeft_one:
    '{{count}} code en double a été laissé de côté (le premier de chacun est conservé).',
  duplicatesRepeatedCodeLeft_other:
    '{{count}} codes en double ont été laissés de côté (le premier de chacun est conservé).',
  fileError: '{{file}} : {{error}}',
  firstLine: ' (la première : ligne {{line}})',
  importedLabelThreads_one: '« {{label}} » a été importé. {{count, number}} fil.',
  importedLabelThreads_other: '« {{label}} » a été importé. {{count, number}} fils.',
  reconnected: 'Les designs créés avec ce nuancier le retrouvent.',
  unreadableLinesCouldNot_one: "{{count}} ligne n'a pas pu être lue comme un fil",
  unreadableLinesCouldNot_other: "{{count}} lignes n'ont pas pu être lues comme des fils",
}

/**
 * Covers the round trip of a chart template, which is saved, filled in and imported, and the
 * removal of a chart. Removal is confirmed with keep or remove, and the question tells the user
 * that existing designs keep their colours. That promise has to stay true if removal ever changes.
 */
export const settingsScreen = {
  savedFileFillThenImport: '« {{file}} » a été enregistré. Remplissez-le, puis importez-le ici.',
  templateCouldNotSaved: "Le modèle n'a pas pu être enregistré. Choisissez un autre dossier et réessayez.",
  removeChartConfirm:
    'Retirer ce nuancier de cet ordinateur ? Les designs créés avec lui gardent leurs couleurs.',
  keep: 'Garder',
  remove: 'Retirer',
  removeLabelComputerAsksFirst: "Retirer « {{label}} » de cet ordinateur (demande d'abord confirmation)",
  removedId: '« {{id}} » a été retiré.',
  couldNotRemoveChart: "Le nuancier n'a pas pu être retiré. Réessayez.",
}

/**
 * Playback speed appears in a short form for tight space, "800 points/min", and a full one, "800
 * points par minute". Both format the number for the locale, as colourStitches does with its
 * count, which also selects "point" or "points". Pausing and stopping differ: resume continues
 * from a pause, while stopping resets the player and returns to the design.
 */
export const stitchPlayerSection = {
  closeStitchPlayer: 'Fermer le lecteur de points',
  closeStitchPlayerGoBack: 'Fermer le lecteur de points et revenir au design (Esc)',
  colourStitches_one: 'Couleur {{v}} : {{color}}, {{count, number}} point',
  colourStitches_other: 'Couleur {{v}} : {{color}}, {{count, number}} points',
  dragMoveThroughStitchSequence: 'Faites glisser pour parcourir la suite des points',
  generatingStitches: 'Création des points…',
  noDesignPlay: 'Aucun point à montrer',
  pause: 'Pause',
  playSimulateDesignStitchingCanvas: 'Lire : simuler la broderie du design sur le plan de travail',
  playbackSpeed: 'Vitesse de lecture',
  speedRange:
    'Vitesse de lecture : de {{slowest, number}} à {{fastest, number}} points par minute ({{speed, number}} actuellement)',
  resume: 'Reprendre',
  spm: '{{speed, number}} points/min',
  stitchPlayer: 'Lecteur de points',
  stopResetsPlayerReturnsDesign: 'Arrêter. Remet le lecteur à zéro et revient au design.',
  stitchesPerMinute: '{{speed, number}} points par minute',
}

/**
 * label is the name of the fix tool, placed at the start of the sentence or before the dot, so it
 * should be capitalised as a title. labelReason adds why the tool cannot be used, for example
 * "Redresser · Rien à corriger."
 */
export const autoFixPanel = {
  nothingSelectedFix: "Rien n'est sélectionné. Sélectionnez d'abord les objets à corriger.",
  nothingToFix: 'Rien à corriger.',
  labelGotNoAnswerOptimizer: "{{label}} n'a pas reçu de réponse. Réessayez.",
  autoFixTools: 'Outils de correction automatique',
  labelReason: '{{label}} · {{reason}}',
}

/**
 * Headings that sort the fixes by what they improve in the sewn result, not by how they work. The
 * text group reads "Lettrage", the same word the object list uses for lettering, so the two should
 * be changed together.
 */
export const autoFixGroup = {
  holes: 'Trous et écarts',
  cleanup: 'Nettoyage',
  straighten: 'Redresser',
  reshape: 'Remodeler et lisser',
  debulk: 'Éviter les surépaisseurs',
  safety: 'Sécurité aiguille et fil',
  connect: 'Liaisons et ordre de broderie',
  fabric: 'Tissu',
  text: 'Lettrage',
}
