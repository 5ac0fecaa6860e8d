/**
 * Words the main window: messages, confirmations, start and import choices, side panel, status bar
 * and file sizes. Many entries report a failure and say what to try next, so the advice has to fit
 * the cause. The names of screens near the end of this object are lower-case fragments with their
 * article, made to be placed inside another sentence. The sentences on hoop layouts take a whole
 * phrase in their slot, number and size included, and supply just the words around it.
 */
export const app = {
  learningGuides: 'Guides pratiques',
  openTitleGuideYourBrowser: 'Ouvrir le guide « {{title}} » dans votre navigateur ?',
  openLearningGuidesYourBrowser: 'Ouvrir les guides pratiques dans votre navigateur ?',
  pageOpensQuendlestudioComApp:
    "La page s'ouvre sur le site web de Quendle Studio. L'application reste ouverte.",
  openGuide: 'Ouvrir le guide',
  stayHere: 'Rester ici',
  noFontCouldFoundSew:
    "Aucune police n'a été trouvée pour broder ce mot. Choisissez-en une dans le panneau « Texte ».",
  wordCouldNotSewnV: "Le mot n'a pas pu être brodé : {{v}}",
  placedToFixedMmSmallestClean:
    'Placé à {{toFixed}} mm. En dessous de {{v}} mm, le résultat risque de ne pas être net.',
  placedToFixedMm: 'Placé à {{toFixed}} mm : plus petit, le résultat ne serait plus net.',
  pickedSourceObjectGonePick: "L'objet dont vous avez pris le style n'existe plus. Choisissez-en un autre.",
  paintStyle: 'Copier le style',
  hoopCouldNotSet: "Le cadre n'a pas pu être changé. Réessayez.",
  monogramCouldNotPutInto: "Le monogramme n'a pas pu être ajouté au design. Réessayez.",
  noFontCouldFoundLettering:
    "Aucune police n'a été trouvée pour ce lettrage. Choisissez-en une dans le panneau « Texte ».",
  letteringCouldNotFollowLine: "Le lettrage n'a pas pu suivre la ligne : {{v}}",
  solid: 'Aplats',
  solidPreviewColourRegionsAs: 'Aplats : les couleurs telles que dessinées',
  stitch: 'Points',
  stitchPreviewEveryStitchUnderlay: 'Points : chaque point, sous-couche comprise',
  realistic: 'Réaliste',
  realisticPreviewThreadRenderingFabric: 'Réaliste : le fil sur le tissu',
  capturingLabelView: 'Capture de la vue « {{label}} »…',
  stitchGenerationTimedOutTry:
    "Le calcul des points a pris trop de temps. Attendez que les points s'affichent, puis réessayez.",
  buildingPDF: 'Création du PDF…',
  untitledDesign: 'Design sans titre',
  widthHeightMm: '{{width}} × {{height}} mm',
  saving: 'Enregistrement…',
  pdfExportFailed: "Le PDF n'a pas pu être écrit. Choisissez un autre dossier et réessayez.",
  canvasNotReady: "Le plan de travail n'est pas encore prêt. Réessayez dans un instant.",
  stitchGenerationTimedOut:
    "Le calcul des points a pris trop de temps, et aucune image n'a été prise. Attendez que les points s'affichent, puis réessayez.",
  canvasCaptureFailed: "L'image du plan de travail n'a pas pu être prise. Réessayez.",
  pngWriteFailed: "L'image PNG n'a pas pu être écrite. Choisissez un autre dossier et réessayez.",
  closeOthers: 'Fermer les autres',
  closeAll: 'Tout fermer',
  rename: 'Renommer',
  duplicateNewTab: 'Dupliquer dans un nouvel onglet',
  mergeDesignsIntoOne: 'Fusionner les designs…',
  blankDesign: 'Design vierge',
  layoutCouldNotPutInto: "La disposition des cadres n'a pas pu être appliquée au design. Réessayez.",
  // v : « 4 mises en cadre de 130 × 180 mm »
  sewnVFrameNowArea: "Brodé en {{v}}. Le cadre affiché est maintenant toute la surface qu'elles couvrent.",
  laidOutVDigitizeInto: 'Réparti en {{v}}. Dessinez-y le design.',
  layoutCouldNotTakenOff: "La disposition des cadres n'a pas pu être retirée. Réessayez.",
  sewnOneHoopAgainFrame: "De nouveau brodé dans un seul cadre, celui d'avant.",
  editStitchesFailed: "Les points n'ont pas pu être ouverts pour être modifiés.",
  rebuildDesignFailed: "Le design n'a pas pu être reconstruit à partir de ce fichier.",
  notDone: 'Non effectué',
  canvas: 'Plan de travail',
  lettering: 'Lettrage',
  placement: 'Placement',
  resizedSmall: 'Très petite taille',
  vCouldNotRunError: "{{v}} n'a pas pu s'exécuter : {{error}}",
  theImportScreen: "l'écran d'importation",
  exportDesignScreen: "l'écran « Exporter le design »",
  exportAsSetScreen: "l'écran « Exporter en plusieurs tailles »",
  designInfoPDFScreen: "l'écran de la fiche technique",
  rebuildDesignSCheck: 'le contrôle du design reconstruit',
  embroideryFileSQuestion: 'la question sur le fichier de broderie',
  theUngroupQuestion: 'la question sur le dégroupage',
  multiHoopScreen: 'l’écran « Plusieurs mises en cadre »',
  theMonogramScreen: "l'écran du monogramme",
  photoStitchScreen: "l'écran de la broderie photo",
}

/**
 * Covers two separate failures: the window as a whole and the canvas alone. The cause is set in
 * brackets in mid-sentence, so it should be a short phrase without a full stop. The shortcut
 * letter comes from a nested value and is not fixed in the text.
 */
export const undrawn = {
  window: "Quendle Studio n'a pas pu afficher sa fenêtre",
  designsSafe:
    'Vos designs sont en sécurité, avec toutes vos modifications. Rechargez la fenêtre pour continuer à travailler dessus.',
  canvas:
    "Le plan de travail n'a pas pu être dessiné ({{cause}}). Il reviendra à votre prochaine modification. Vous pouvez aussi appuyer sur Ctrl+{{key.undo}}.",
}

/**
 * The advice goes from the mild step to the strong one, trying again before reloading, and the two
 * buttons match those steps.
 */
export const loadedLater = {
  loading: 'Chargement…',
  couldNotLoad: "Cet élément n'a pas pu être chargé",
  designsAreSafe:
    'Vos designs sont en sécurité. Réessayez ; si cela ne suffit pas, rechargez la fenêtre pour continuer à y travailler.',
  tryAgain: 'Réessayer',
  reloadWindow: 'Recharger la fenêtre',
}

/**
 * In the second sentence "il" refers to "le calcul" in the first, so the two must be shown
 * together and in this order. Rewording the first with a feminine noun would break the second.
 */
export const engineNotice = {
  stopped: "Le calcul des points s'est arrêté.",
  designsSafe: "Vos designs sont en sécurité, mais aucun nouveau point n'est créé tant qu'il n'a pas repris.",
  restart: 'Relancer le calcul',
  restarting: 'Redémarrage…',
}

/**
 * The second sentence reassures the user that work done in the meantime is applied afterwards, in
 * order.
 */
export const lateEditNotice = {
  title: 'Une modification est encore en cours.',
  goOn: "Ce que vous faites entre-temps suivra dans l'ordre.",
}

/**
 * Two stages of opening a file, both naming it, since putting a design in sewing order is
 * announced separately.
 */
export const openingNotice = {
  title: 'Ouverture de « {{file}} »…',
  ordering: 'Mise en ordre de « {{file}} » pour la broderie…',
}

/**
 * The reason slot opens the text and another sentence follows it, so it must be a complete
 * sentence with its own full stop. "Ils" in the last text refers to "Vos paramètres" in the
 * heading above it.
 */
export const unwrittenNotice = {
  recoveryCopies: "Le travail non enregistré n'est pas protégé.",
  recoveryCopiesReason:
    '{{reason}} Aucune copie de récupération ne peut être écrite : enregistrez vous-même vos designs.',
  settings: 'Vos paramètres ne peuvent pas être conservés.',
  settingsReason: "{{reason}} Ils sont valables jusqu'à ce que vous fermiez l'application.",
}

export const newProjectModal = {
  newDesign: 'Nouveau design',
  startNewDesignNewTab: 'Commencez un nouveau design dans un nouvel onglet.',
}

/**
 * Entries come in pairs, a label and a blurb, under two headings: starting from nothing or
 * starting from a file. The image entries need distinct blurbs, as one turns colours into objects
 * and another lays a picture down to draw over by hand.
 */
export const newProjectGroups = {
  createHeading: 'Créer',
  blankLabel: 'Design vierge',
  blankBlurb: 'Un cadre vide pour dessiner, écrire et placer des formes.',
  monogramLabel: 'Monogramme',
  monogramBlurb: "Des initiales ou un prénom dans un modèle prêt à l'emploi.",
  fromFileHeading: "À partir d'un fichier",
  imageLabel: 'Numériser une image',
  imageBlurb: "Les couleurs d'une image deviennent des objets à broder.",
  photoStitchLabel: 'Broderie photo',
  photoStitchBlurb: 'Une photo brodée rangée par rangée, en plusieurs fils.',
  traceLabel: 'Image posée sur le plan de travail',
  traceBlurb: 'Posez une image sur le plan de travail et dessinez dessus à la main.',
  svgLabel: 'Illustration SVG',
  svgBlurb: "Les zones d'un dessin vectoriel deviennent des objets à broder.",
  stitchFileLabel: 'Fichier de broderie',
  stitchFileBlurb: 'Ouvrez un fichier de machine pour le voir ou le modifier.',
  templateLabel: 'Modèle',
  templateBlurb: "Partez d'un design que vous avez gardé pour le réutiliser.",
}

/**
 * The subtitle marks the difference from starting a new design: what is imported joins the current
 * one.
 */
export const importChooserModal = {
  import: 'Importer',
  addCurrentDesign: 'Ajouter au design actuel.',
}

/**
 * Several texts repeat those for a new design word for word, and a change to one should be made in
 * both places. The blurbs for stitch files and templates differ on purpose, because here the
 * content is added to an open design.
 */
export const importChoices = {
  imageDirectLabel: 'Image posée sur le plan de travail',
  imageDirectBlurb: 'Posez une image sur le plan de travail et dessinez dessus à la main.',
  photoStitchLabel: 'Broderie photo',
  photoStitchBlurb: 'Une photo brodée rangée par rangée, en plusieurs fils.',
  svgLabel: 'Illustration SVG',
  svgBlurb: "Les zones d'un dessin vectoriel deviennent des objets à broder.",
  stitchFileLabel: 'Fichier de broderie',
  stitchFileBlurb: 'Ajoutez un fichier fait pour une machine.',
  templateLabel: 'Modèle',
  templateBlurb: "Ajoutez les objets d'un design que vous avez gardé pour le réutiliser.",
  monogramLabel: 'Monogramme',
  monogramBlurb: "Des initiales ou un prénom dans un modèle prêt à l'emploi.",
}

/**
 * Offers three ways to take a stitch file: look at it, edit its stitches, or rebuild it as shapes.
 * Esc or a click outside counts as looking, the choice that adds nothing to the design. The blurbs
 * state the trade-off: kept stitches export point for point but tolerate about ±10 % of resizing,
 * while rebuilt ones suit large changes without being a copy. Stitch counts are grouped, so 12500
 * reads "12 500 points".
 */
export const stitchFileChoiceModal = {
  stitches_one: '{{count, number}} point',
  stitches_other: '{{count, number}} points',
  colours_one: '{{count}} couleur',
  colours_other: '{{count}} couleurs',
  size: '{{width}}×{{height}} mm',
  escIsView: 'Esc ou un clic à côté revient à choisir « Voir le design ».',
  bringAsEditableStitchObjects: "L'importer avec ses points, que vous pourrez modifier.",
  editStitches: 'Modifier les points',
  everyStitchKeptExactlyAs:
    "Chaque point est gardé tel qu'il a été importé : un design non modifié s'exporte donc point pour point. Idéal pour changer les couleurs ou l'ordre, supprimer des objets et redimensionner légèrement (environ ±10 %).",
  lookPlayStitchesBack: 'Le regarder et voir les points se broder.',
  nothingAddedYourDocumentYou:
    "Rien n'est ajouté à votre design. Vous pourrez encore choisir l'une des deux autres options ensuite, dans la barre en bas du plan de travail.",
  rebuildDesign: 'Reconstruire le design',
  reconstructAsNativeShapesReal: 'Le recréer avec de vraies formes et leurs réglages de broderie.',
  renditionNotCopyYouGet:
    "Une interprétation, pas une copie. Vous la comparez à l'original avant de l'accepter. Idéal pour les grands changements de taille et pour tout modifier : les points sont recréés à toutes les tailles, avec la bonne densité.",
  truncated: 'incomplet',
  viewDesign: 'Voir le design',
  whatWouldYouLikeDo: 'Que voulez-vous faire de ce design ?',
  whatWouldYouLikeDo2: 'Que voulez-vous en faire ?',
}

/**
 * Tells the user that the colours on screen do not come from the file, so nobody picks threads by
 * them.
 */
export const stitchFileBar = {
  viewing: 'Affichage de {{fileName}}',
  standInColours:
    'Le fichier ne contient pas les couleurs de fil ; celles-ci servent seulement à distinguer les fils.',
}

/**
 * The two texts for no selection differ in their capital, one to stand alone and one to follow
 * other words. Putting the number after a colon, as in "sélection : 1", avoids a separate singular
 * and plural.
 */
export const toolPanel = {
  fillType: 'Point',
  noSelection: 'Aucune sélection',
  noSelection2: 'aucune sélection',
  properties: 'Propriétés',
  wholeDesign: 'Fichier et bibliothèque',
  shapeAttributes: 'Réglages de la forme',
  transform: 'Transformer',
  nSelected: 'sélection : {{n}}',
  nObjects: '{{n}} objets',
}

/**
 * The tips separate three exports that are easy to confuse: one stitch file, the design with
 * several formats at once, and a printable sheet. Shortcut letters are slots, so a save letter of
 * S gives "Ctrl+Maj+S", with "Maj" being the French name of the Shift key.
 */
export const toolPanelFileRow = {
  designNotes: 'Notes du design',
  designNotesSavedQndl: 'Notes du design (enregistrées dans le .qndl)',
  exportAsOneEmbroideryFile: 'Exporter sous… : un fichier de broderie (Ctrl+{{key.export}})',
  exportDesignInfoPDFPrintable: 'Exporter la fiche technique : un PDF à imprimer',
  exportDesignQndlSeveralFormats: 'Exporter le design… : .qndl + plusieurs formats à la fois',
  exportPNGCanvasScreenshot: 'Exporter en PNG : une capture du plan de travail',
  saveAsCtrlShiftS: 'Enregistrer sous… (Ctrl+Maj+{{key.save}})',
  saveCtrlS: 'Enregistrer (Ctrl+{{key.save}})',
  // v : le thème clair ou sombre
  switchVAllThemesApp:
    "Passer à « {{v}} » (tous les thèmes : « Paramètres de l'application » › « Apparence »)",
}

export const toolPanelLibraryRow = {
  convert: 'Convertir',
  import: 'Importer',
  library: 'Bibliothèque',
}

/**
 * Navigation has one text for a mouse and one for a trackpad. Shift keeps proportions in the
 * corner hint, whereas in the shape library it means the opposite, so the wordings should not be
 * merged.
 */
export const statusBar = {
  cornerKeepsProportions: 'Maj garde les proportions',
  scrollZoomSpaceDragMiddle: 'Molette : zoom · Espace ou bouton central + glisser : déplacer la vue',
  twoFingerScrollPanPinch:
    'Deux doigts : déplacer la vue · pincer : zoom · Espace + glisser : déplacer la vue aussi',
}

/**
 * French counts in octets, hence o, ko and Mo. The number arrives already divided for its unit, so
 * the choice between the three is made before the text is looked up.
 */
export const formatBytes = {
  vB: '{{v}} o',
  vKB: '{{v}} ko',
  vMB: '{{v}} Mo',
}
