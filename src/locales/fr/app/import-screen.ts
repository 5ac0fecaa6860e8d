/**
 * Supplies the French wording for turning a picture into embroidery, from finding colours through
 * tracing and sizing to comparing variants, and for checking a design rebuilt from stitches.
 * Sentences quote labels from the same screen, such as « Fusionner… », « Tracés » and « Ôter les
 * taches », so renaming a button or view means changing the sentences that point to it. Some
 * values are finished phrases: threadsOfColours with 3 threads and coloursDetected for 8 reads "3
 * fils pour 8 couleurs détectées." The lower-case unknownError fits after the colon of
 * exportFailedV. Units and signs such as mm² and ° stand outside the placeholders, so values
 * arrive without them.
 */
export const importScreen = {
  savedPath: 'Enregistré dans {{path}}',
  exportFailedV: "Le fichier SVG n'a pas pu être enregistré : {{v}}",
  unknownError: 'la raison est inconnue',
  includeColourDesign: 'Broder de nouveau cette couleur',
  excludeColourLeaveUnsewn: 'Ne pas broder cette couleur',
  fillRegion: 'Tatami',
  outlineRunning: 'Contour (point droit)',
  ignore: 'Ne pas broder',
  mergeColourIntoAnotherThread: 'Fusionner cette couleur avec un autre fil',
  merge: 'Fusionner…',
  tracedPathsNodesColour: 'Tracés et nœuds de cette couleur',
  pathsPNodesN: 'Tracés {{paths}} · nœuds {{nodes}}',
  pageColouredAreasInsideDesign: "Zones de la couleur du fond, à l'intérieur du design, qui seront brodées",
  pathsPInside: "Tracés à l'intérieur : {{paths}}",
  mergedInto: 'fusionnée avec',
  sewnAs: 'Comment {{hex}} est brodé',
  // colours : voir coloursDetected
  threadsOfColours_one: '{{count}} fil pour {{colours}}.',
  threadsOfColours_other: '{{count}} fils pour {{colours}}.',
  coloursDetected_one: '{{count}} couleur détectée',
  coloursDetected_other: '{{count}} couleurs détectées',
  eyeOrMerge: "Cliquez sur l'œil pour ne pas broder une couleur. « Fusionner… » la brode avec un autre fil.",
  blendsFolded_one:
    "{{count}} couleur de transition a rejoint les zones voisines. Les bords adoucis n'ont pas leur propre fil.",
  blendsFolded_other:
    "{{count}} couleurs de transition ont rejoint les zones voisines. Les bords adoucis n'ont pas leur propre fil.",
  vectorizeImage: 'Numériser une image',
  exportVector: 'Exporter les tracés…',
  skipVectorizing: "Poser l'image seule",
  tracePreviewFailed: "L'aperçu du tracé a échoué : {{reason}}",
  nothingToSew: "Il n'y a rien à broder dans ces tracés. Remettez une couleur ou un tracé, puis réessayez.",
  digitizingTakesAWhile: 'Numérisation. Cela peut prendre un moment',
  picture: 'Image',
  segments: 'Aplats',
  off: 'désactivé',
  width: 'Largeur',
  height: 'Hauteur',
  fitToHoop: 'Ajuster au cadre ({{width}}×{{height}})',
  largerThanHoop: 'Plus grand que le cadre ({{width}} × {{height}} mm).',
  resetTraceSettings: 'Réinitialiser les réglages',
  fineLines_one: '{{count}} trait fin est brodé en ligne. Plus grand, il devient du satin.',
  fineLines_other: '{{count}} traits fins sont brodés en lignes. Plus grands, ils deviennent du satin.',
  pictureTooFine:
    "L'image est plus fine que ce que le fil peut rendre : elle est brodée en zones plus grandes.",
  partsLeftOut_one:
    '{{count}} partie est trop petite pour être brodée et est laissée de côté. Elle est entourée sous « Tracés ».',
  partsLeftOut_other:
    '{{count}} parties sont trop petites pour être brodées et sont laissées de côté. Elles sont entourées sous « Tracés ».',
  pathsDropped_one: '{{count}} tracé retiré à la main.',
  pathsDropped_other: '{{count}} tracés retirés à la main.',
  saveTracedPathsAsSVG: 'Enregistrer les tracés dans un fichier SVG',
  donTTraceAnythingPlaces:
    "Ne rien tracer : l'image est posée sur le plan de travail pour que vous dessiniez dessus",
  createEmbroideryObjectsPathsShown: "Créer des objets à partir des tracés tels qu'ils sont affichés",
  digitizing: 'Numérisation…',
  autoDigitize: 'Numériser',
  digitizeSeveralVariationsImageBackground:
    "Numériser plusieurs variantes de l'image en arrière-plan et les comparer",
  generating: 'Création…',
  closeScreenKeepSessionLater: "Fermer l'écran et garder votre travail ici pour plus tard",
  colours: 'Couleurs',
  maxColours: 'Couleurs au maximum',
  segmenting: 'Recherche des couleurs…',
  reSegment: 'Rechercher les couleurs',
  traceQuality: 'Qualité du tracé',
  sizeAwareTracingAt: 'Adapter les détails à la taille ({{toFixed}} mm)',
  sizeAwareTracingNoSize: 'Adapter les détails à la taille (à indiquer)',
  measureToleranceMillimetresFinishedDesign:
    'Les réglages du tracé se mesurent alors en millimètres du design fini',
  setFinishedSizeBelowFirst: "Indiquez d'abord la taille finie ci-dessous",
  fitCurvesArtwork: "Ajuster les courbes à l'image",
  sizeAwareTracingPlacesOwn: '« Adapter les détails à la taille » place déjà les nœuds à sa manière',
  placesEditingNodesSoStitched:
    "Place juste assez de nœuds pour le contour brodé, afin qu'il soit facile à modifier",
  setFinishedSizeBelowFirst2: "Indiquez d'abord la taille finie ci-dessous",
  pathDetail: 'Détail du tracé',
  fine: 'fin',
  medium: 'moyen',
  coarse: 'grossier',
  howFarTracedOutlineMay:
    "De combien le contour tracé peut s'écarter de l'image. Plus bas : il la suit de plus près",
  despeckle: 'Ôter les taches',
  dropsTracedAreasSmallerThan: 'Retire les zones tracées plus petites que cela',
  tofixedMm: '{{toFixed}} mm²',
  smallestHole: 'Plus petit trou',
  dropsInteriorCutOutsSmaller: 'Remplit les trous plus petits que cela',
  sameAsDespeckle: 'comme « Ôter les taches »',
  cornerThreshold: "Seuil d'angle",
  howSharpTurnMustStay: 'À partir de quelle ouverture un virage reste un angle',
  offPlainPolygon: 'désactivé (lignes droites)',
  tofixed: '{{toFixed}}°',
  curveSmoothness: 'Douceur des courbes',
  mostCurveMayTurnBetween:
    "De combien une courbe peut tourner au plus d'un nœud au suivant. Plus bas : plus lisse, avec plus de nœuds",
  tofixedPerNode: '{{toFixed}}° par nœud',
  cornerDetailScale: 'Détail des angles',
  howFarAlongOutlineCorner:
    'Quelle longueur du contour est examinée pour trouver un angle. Plus haut : les petites encoches sont ignorées',
  howCloselyTraceFollowsArtwork: "À quel point le tracé suit l'image. Plus bas : il la suit de plus près",
  dropsTracedHolesSmallerThan: "Retire les zones et les trous plus petits que cette part de l'image",

  edgeSmoothing: 'Lissage des bords',
  cleansRaggedEdgesSinglePixel: 'Nettoie les bords irréguliers et les pixels isolés avant le tracé',
  restoreDefaultTraceSettings: 'Revenir aux réglages de tracé par défaut',
  finishedSize: 'Taille finie',
  vAspectLocked: '{{v}}, proportions verrouillées',
  aspectLockedArtwork: "Proportions verrouillées sur celles de l'image",
  fitDesignWidthHeightMm: 'Ajuster le design au cadre de {{width}} × {{height}} mm',
  traceResult: 'Résultat du tracé',
  paths: 'Tracés',
  nodes: 'Nœuds',
  holes: 'Trous',
  threads: 'Fils',
  colourSegmentsWillTraced: "Les couleurs telles qu'elles seront tracées",
  theOriginalImage: "L'image d'origine",
  tracedVectorPathsDigitizerWill: 'Les tracés qui deviennent des objets',
  showEveryTracedNodePoints: 'Afficher tous les nœuds des tracés',
  zoomOut: 'Zoom arrière',
  zoomIn: 'Zoom avant',
  zoomFitWholeImageWindow: "Ajuster toute l'image à la fenêtre",
  fit: 'Tout',
  zoomActualPixelSize: "Un pixel de l'image pour un pixel de l'écran",
  clickPathDropDragPan: 'Cliquez sur un tracé pour le retirer ou le remettre · glissez pour vous déplacer',
  clickSegmentExcludeColourDrag:
    'Cliquez sur une couleur pour la retirer ou la remettre · glissez pour vous déplacer',
  detectedColours: 'Couleurs détectées',
  noColoursDetected: 'Aucune couleur trouvée : cette image est transparente.',
  imgwImgHPx: '{{imgW}} × {{imgH}} px',
  waitSegmentationFinish: 'Attendez que les couleurs soient trouvées',
  segmentImageFirst: "Recherchez d'abord les couleurs de l'image",
  waitTracePreviewFinish: "Attendez que l'aperçu du tracé soit prêt",
  waitCurrentDigitizeFinish: 'Attendez la fin de la numérisation',
  setFinishedSizeFirst: "Indiquez d'abord la taille finie",
}

/**
 * The two long notes describe opposite cases. When the fabric differs from the page colour, areas
 * of that colour inside the design are sewn; when it matches, they are left to the fabric. With a
 * white page, the white centre of a letter is sewn on black cloth and left bare on white cloth.
 * The page surrounding the design stays empty in the first case too, which the note says
 * explicitly so that nobody expects a sewn background. It sends the user to the « Tracés » view,
 * the label held by importScreen.paths, so both must change together.
 */
export const importFabricChoice = {
  fabricDesignWillSewnEnclosed:
    'Le tissu sur lequel le design sera brodé. Il décide si les zones intérieures de la couleur du fond sont brodées ou laissées au tissu',
  sameAsPage: 'Comme le fond',
  canvasFabricValue: 'Tissu du plan de travail ({{value}})',
  canvas: '{{value}} (plan de travail)',
  pageColouredAreasSewn:
    "Les zones de la couleur du fond à l'intérieur du design (lettres d'un écusson, creux des lettres) sont brodées dans cette couleur ; le fond qui l'entoure reste vide. Cliquez sur l'une d'elles dans la vue « Tracés » pour la laisser au tissu.",
  fabricMatchesPageSoPage:
    'Ce tissu a la couleur du fond : les zones de cette couleur sont donc laissées au tissu.',
}

/**
 * Each message pairs a failure with the next step. When no variant could be built from the
 * picture, trying again unchanged isn't the advice: the user is told to find the colours again
 * first, since the variants start from them. autoTuneFailed is the general case and suggests a
 * plain retry, as does couldNotPlaceDesign, which concerns putting a design on the canvas, not
 * making it. Keep the first two distinct, or the hint about colours is lost.
 */
export const importSession = {
  noVariationsCouldBuiltImage:
    "Aucune variante n'a pu être créée à partir de cette image. Recherchez de nouveau ses couleurs, puis réessayez.",
  autoTuneFailed: "Les variantes n'ont pas pu être créées. Réessayez.",
  couldNotPlaceDesign: "Le design n'a pas pu être placé sur le plan de travail. Réessayez.",
}

/**
 * Describes a click that works as a switch: the first removes a single path, the second puts it
 * back. The wording must mention both directions, because removal would otherwise look final. It
 * acts on one path, whereas segmentPreview acts on a whole colour.
 * importScreen.clickPathDropDragPan explains the same click and adds dragging, so a changed
 * gesture has to be reworded in both places.
 */
export const pathsPreview = {
  clickPathDropDesignClick:
    'Cliquez sur un tracé pour le retirer du design ; cliquez encore pour le remettre',
}

/**
 * Same switch as in pathsPreview, but for a whole colour: one click takes it out of the design,
 * another brings it back. importScreen.clickSegmentExcludeColourDrag gives the same instruction
 * along with dragging, and includeColourDesign and excludeColourLeaveUnsewn there word the same
 * choice as sewing or not sewing a colour.
 */
export const segmentPreview = {
  clickSegmentExcludeDesignClick:
    'Cliquez sur une couleur pour la retirer du design ; cliquez encore pour la remettre',
}

/**
 * The progress texts share one total but report different states: work under way, a run stopped
 * early, and a finished run. Stopped after 3 of 8, the panel reads "Arrêté : 3 variantes terminées
 * sur 8", so what was finished still counts. sameDesign counts the other variants, not the one
 * shown: among three equal designs, each would say 2. notScored exists so that a variant without a
 * comparison isn't shown as a 0 % match. whatTheyDo repeats the words of place and
 * useTheseSettings inside its <0> marks, so renaming either button means editing it too.
 * notDigitized ends with a colon because details are meant to follow.
 */
export const autoTunePanel = {
  preparingColourPalettes: 'Préparation des couleurs…',
  digitizingVariationMinTotal: 'Numérisation de la variante {{min}} sur {{total}}…',
  stoppedFilterTotalVariationsFinished: 'Arrêté : {{filter}} variantes terminées sur {{total}}',
  filterTotalVariationsDigitized: '{{filter}} variantes numérisées sur {{total}}',
  generateVersions: 'Créer des variantes',
  orderedGuideNote:
    "Les meilleures d'abord : proches de l'image, avec peu de problèmes et peu de fils. C'est une indication : jugez avec vos propres yeux.",
  place: 'Placer',
  useTheseSettings: 'Utiliser ces réglages',
  whatTheyDo:
    '<0>Placer</0> met une variante sur le plan de travail ; <0>Utiliser ces réglages</0> permet de la modifier encore.',
  noPicture: "pas d'image",
  matchesPictureToFixed: "Ressemble à l'image à {{toFixed}} %",
  notScored: "Non comparée à l'image",
  putDesignCanvasCloseVectorizer: 'Placer ce design sur le plan de travail et fermer cet écran',
  placing: 'Placement…',
  loadVariationSColoursTrace:
    "Charger les couleurs et les réglages de tracé de cette variante dans l'écran d'importation",
  unknownError: 'la raison est inconnue',
  unsewn: 'Fond non brodé',
  stitched: 'Fond brodé',
  threads_one: '{{count}} fil',
  threads_other: '{{count}} fils',
  standardTrace: 'Tracé standard',
  sizeAwareTrace: 'Détails selon la taille',
  stitches_one: '{{count, number}} point',
  stitches_other: '{{count, number}} points',
  objects_one: '{{count}} objet',
  objects_other: '{{count}} objets',
  moreIssues: '+ {{count}} autres',
  sameDesign_one: 'Même design que {{count}} autre variante',
  sameDesign_other: 'Même design que {{count}} autres variantes',
  notDigitized_one: "{{count}} variante n'a pas pu être numérisée :",
  notDigitized_other: "{{count}} variantes n'ont pas pu être numérisées :",
}

/**
 * The note sets the limits of a rebuild: shapes, colours, angles and densities are worked out from
 * the stitches, but underlay and original stitch placement are not. Stitches may therefore differ
 * even where the shapes agree, which is why the user is asked to compare, with the source file's
 * stitches laid over, before keeping or discarding. lowConfidence says an uncertain object is
 * marked in its name in the « Objets » panel, so it depends on both that naming and that panel
 * label. The region and line names are lower-case fragments, fit for use inside a longer text,
 * while original and rebuild are capitalised as labels of their own.
 */
export const rebuildFidelityModal = {
  title: 'Contrôle de la reconstruction : {{fileName}}',
  note: "Ceci est une <0>interprétation</0> : les formes, les couleurs, les angles et les densités sont retrouvés à partir des points, mais pas la sous-couche ni le placement des points d'origine. Elle se redimensionne proprement à toutes les tailles. Comparez, puis gardez-la ou abandonnez-la.",
  fillRegion: 'zone de remplissage',
  satinRegion: 'zone de satin',
  runningRegion: 'zone en point droit',
  lowConfidence_one:
    "{{count}} objet a été classé sans certitude ; vérifiez-le (son nom l'indique dans le panneau « Objets »).",
  lowConfidence_other:
    "{{count}} objets ont été classés sans certitude ; vérifiez-les (leur nom l'indique dans le panneau « Objets »).",
  satinColumn: 'colonne de satin',
  runningLine: 'ligne en point droit',
  original: 'Original',
  rebuild: 'Reconstruction',
  generating: 'Création…',
  overlayOriginalFileSStitches: "Superposer les points du fichier d'origine",
  discard: 'Abandonner',
  keepRebuild: 'Garder',
}
