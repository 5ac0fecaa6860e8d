/**
 * Spanish wording for turning a picture into embroidery, plus the check shown when a design is
 * rebuilt from an existing stitch file. The picture's path runs in a fixed order that the waiting
 * and refusal texts depend on: colours are found, a trace preview is made from them, a finished
 * size is set, and then objects are created. The fabric choice decides what happens to enclosed
 * background areas, and the versions panel tries several settings side by side and can hand one
 * back to the main screen. Slots and plural pairs work as in i18next.
 */
export const importScreen = {
  savedPath: 'Guardado en {{path}}',
  exportFailedV: 'No se ha podido guardar el archivo SVG: {{v}}',
  unknownError: 'no se conoce el motivo',
  includeColourDesign: 'Volver a bordar este color',
  excludeColourLeaveUnsewn: 'Dejar este color sin bordar',
  fillRegion: 'Relleno',
  outlineRunning: 'Contorno (pespunte)',
  ignore: 'Dejar sin bordar',
  mergeColourIntoAnotherThread: 'Unir este color a otro hilo',
  merge: 'Unir…',
  tracedPathsNodesColour: 'Trazados y nodos de este color',
  pathsPNodesN: 'Trazados {{paths}} · nodos {{nodes}}',
  pageColouredAreasInsideDesign: 'Zonas del color del fondo dentro del diseño que se bordarán',
  pathsPInside: 'Trazados dentro: {{paths}}',
  mergedInto: 'unido a',
  sewnAs: 'Cómo se borda {{hex}}',
  // colours: los textos de coloursDetected
  threadsOfColours_one: '{{count}} hilo de {{colours}}.',
  threadsOfColours_other: '{{count}} hilos de {{colours}}.',
  coloursDetected_one: '{{count}} color detectado',
  coloursDetected_other: '{{count}} colores detectados',
  eyeOrMerge: 'Con el ojo dejas un color sin bordar; con «Unir…» lo pasas a otro hilo.',
  blendsFolded_one:
    '{{count}} color intermedio de los bordes se ha unido a las zonas vecinas: no necesita otro hilo.',
  blendsFolded_other:
    '{{count}} colores intermedios de los bordes se han unido a las zonas vecinas: no necesitan otro hilo.',
  vectorizeImage: 'Digitalizar una imagen',
  exportVector: 'Guardar como SVG…',
  skipVectorizing: 'Solo poner la imagen',
  tracePreviewFailed: 'No se ha podido crear la vista previa del calco: {{reason}}',
  nothingToSew:
    'En estos trazados no hay nada que bordar. Recupera un color o un trazado e inténtalo de nuevo.',
  digitizingTakesAWhile: 'Digitalizando. Puede tardar un poco',
  picture: 'Imagen',
  segments: 'Colores',
  off: 'no',
  width: 'Ancho',
  height: 'Altura',
  fitToHoop: 'Ajustar al bastidor ({{width}}×{{height}})',
  largerThanHoop: 'Más grande que el bastidor ({{width}} × {{height}} mm).',
  resetTraceSettings: 'Restablecer ajustes del calco',
  fineLines_one: '{{count}} trazo fino se borda como línea. A mayor tamaño será satén.',
  fineLines_other: '{{count}} trazos finos se bordan como líneas. A mayor tamaño serán satén.',
  pictureTooFine:
    'La imagen es más fina de lo que el hilo puede mostrar, así que se borda en zonas más grandes.',
  partsLeftOut_one:
    '{{count}} parte es demasiado pequeña para bordarla y se omite. Está rodeada en «Trazados».',
  partsLeftOut_other:
    '{{count}} partes son demasiado pequeñas para bordarlas y se omiten. Están rodeadas en «Trazados».',
  pathsDropped_one: '{{count}} trazado descartado a mano.',
  pathsDropped_other: '{{count}} trazados descartados a mano.',
  saveTracedPathsAsSVG: 'Guarda los trazados como archivo SVG',
  donTTraceAnythingPlaces: 'No calca nada: la imagen va al lienzo para que dibujes sobre ella',
  createEmbroideryObjectsPathsShown: 'Crea objetos con los trazados que se muestran',
  digitizing: 'Digitalizando…',
  autoDigitize: 'Digitalizar',
  digitizeSeveralVariationsImageBackground:
    'Digitaliza en segundo plano varias versiones de la imagen para compararlas',
  generating: 'Generando…',
  closeScreenKeepSessionLater: 'Cierra la pantalla y conserva lo que has hecho aquí para más tarde',
  colours: 'Colores',
  maxColours: 'Máximo de colores',
  segmenting: 'Buscando los colores…',
  reSegment: 'Buscar los colores otra vez',
  traceQuality: 'Calidad del calco',
  sizeAwareTracingAt: 'Adaptar los detalles al tamaño ({{toFixed}}\u00a0mm)',
  sizeAwareTracingNoSize: 'Adaptar los detalles al tamaño (indícalo)',
  measureToleranceMillimetresFinishedDesign: 'Mide todos los ajustes en milímetros del diseño terminado',
  setFinishedSizeBelowFirst: 'Indica primero el tamaño final, más abajo',
  fitCurvesArtwork: 'Adaptar curvas al dibujo',
  sizeAwareTracingPlacesOwn: '«Adaptar los detalles al tamaño» pone los nodos a su manera',
  placesEditingNodesSoStitched:
    'Pone los mínimos nodos que necesita el contorno bordado, para que sea fácil de editar',
  setFinishedSizeBelowFirst2: 'Indica primero el tamaño final, más abajo',
  pathDetail: 'Detalle del trazado',
  fine: 'fino',
  medium: 'medio',
  coarse: 'grueso',
  howFarTracedOutlineMay: 'Cuánto puede apartarse del dibujo el contorno calcado. Cuanto más bajo, más fiel',
  despeckle: 'Quitar motas',
  dropsTracedAreasSmallerThan: 'Descarta las zonas calcadas más pequeñas que esto',
  tofixedMm: '{{toFixed}} mm²',
  smallestHole: 'Agujero mínimo',
  dropsInteriorCutOutsSmaller: 'Rellena los agujeros más pequeños que esto',
  sameAsDespeckle: 'igual que «Quitar motas»',
  cornerThreshold: 'Ángulo de esquina',
  howSharpTurnMustStay: 'Lo cerrado que debe ser un giro para seguir siendo una esquina',
  offPlainPolygon: 'no (solo líneas rectas)',
  tofixed: '{{toFixed}}°',
  curveSmoothness: 'Suavidad de las curvas',
  mostCurveMayTurnBetween:
    'Lo máximo que puede girar una curva de un nodo al siguiente. Cuanto más bajo, más suave y con más nodos',
  tofixedPerNode: '{{toFixed}}° por nodo',
  cornerDetailScale: 'Detalle de las esquinas',
  howFarAlongOutlineCorner:
    'Cuánto contorno se examina para encontrar una esquina. Cuanto más alto, más muescas pequeñas pasa por alto',
  howCloselyTraceFollowsArtwork: 'Lo fiel que es el calco al dibujo. Cuanto más bajo, más fiel',
  dropsTracedHolesSmallerThan:
    'Descarta las zonas y los agujeros calcados que ocupan menos de esta parte de la imagen',

  edgeSmoothing: 'Suavizado de bordes',
  cleansRaggedEdgesSinglePixel: 'Limpia los bordes desiguales y los píxeles sueltos antes de calcar',
  restoreDefaultTraceSettings: 'Vuelve a los ajustes predeterminados del calco',
  finishedSize: 'Tamaño final',
  vAspectLocked: '{{v}}, proporciones bloqueadas',
  aspectLockedArtwork: 'Con las proporciones del dibujo',
  fitDesignWidthHeightMm: 'Ajusta el diseño al bastidor de {{width}} × {{height}} mm',
  traceResult: 'Resultado del calco',
  paths: 'Trazados',
  nodes: 'Nodos',
  holes: 'Agujeros',
  threads: 'Hilos',
  colourSegmentsWillTraced: 'Los colores tal como se calcarán',
  theOriginalImage: 'La imagen original',
  tracedVectorPathsDigitizerWill: 'Los trazados que pasan a ser objetos',
  showEveryTracedNodePoints: 'Muestra todos los nodos de los trazados',
  zoomOut: 'Alejar',
  zoomIn: 'Acercar',
  zoomFitWholeImageWindow: 'Ajusta toda la imagen a la ventana',
  fit: 'Todo',
  zoomActualPixelSize: 'Un píxel de la imagen por cada uno de la pantalla',
  clickPathDropDragPan: 'Haz clic en un trazado para descartarlo o recuperarlo · arrastra para desplazarte',
  clickSegmentExcludeColourDrag:
    'Haz clic en un color para dejarlo sin bordar o recuperarlo · arrastra para desplazarte',
  detectedColours: 'Colores detectados',
  noColoursDetected: 'No se han encontrado colores: esta imagen es transparente.',
  imgwImgHPx: '{{imgW}} × {{imgH}} px',
  waitSegmentationFinish: 'Espera a que se encuentren los colores',
  segmentImageFirst: 'Busca primero los colores de la imagen',
  waitTracePreviewFinish: 'Espera a que acabe la vista previa del calco',
  waitCurrentDigitizeFinish: 'Espera a que acabe la digitalización',
  setFinishedSizeFirst: 'Indica primero el tamaño final',
}

/**
 * The fabric matters for areas of the background colour that are enclosed by the design; the
 * background around the design stays unsewn either way. Take a picture on white with a badge
 * carrying white letters: on navy fabric the letters are sewn in white, while on white fabric they
 * are left bare because the cloth already shows that colour. A single area can still be left to
 * the fabric by clicking it in the view named by importScreen.paths. canvasFabricValue and canvas
 * wrap the same kind of value in two ways, «La tela del lienzo (Blanco)» and «Blanco (lienzo)».
 */
export const importFabricChoice = {
  fabricDesignWillSewnEnclosed:
    'La tela en la que se bordará el diseño. Determina si las zonas interiores del color del fondo se bordan o se dejan a la tela',
  sameAsPage: 'Igual que el fondo',
  canvasFabricValue: 'La tela del lienzo ({{value}})',
  canvas: '{{value}} (lienzo)',
  pageColouredAreasSewn:
    'Las zonas del color del fondo dentro del diseño (las letras de un escudo, el interior de una «o») se bordan con ese color; el fondo de alrededor queda sin bordar. Haz clic en una en la vista «Trazados» para dejarla a la tela.',
  fabricMatchesPageSoPage:
    'Esta tela tiene el color del fondo, así que las zonas de ese color se dejan a la tela.',
}

/**
 * Failure messages written as full sentences with no slot, so the cause is not shown and the
 * advice has to be enough by itself. When no version could be made, the user is sent back to
 * finding the colours before trying again, since repeating the same step would start from the same
 * colours. The other two simply ask for another attempt.
 */
export const importSession = {
  noVariationsCouldBuiltImage:
    'No se ha podido hacer ninguna versión de esta imagen. Busca otra vez sus colores e inténtalo de nuevo.',
  autoTuneFailed: 'No se han podido generar las versiones. Inténtalo de nuevo.',
  couldNotPlaceDesign: 'No se ha podido colocar el diseño en el lienzo. Inténtalo de nuevo.',
}

/**
 * The click is a toggle, and the text has to say so, or a dropped path would look lost.
 * importScreen.clickPathDropDragPan describes the same toggle and adds dragging, so the two should
 * agree.
 */
export const pathsPreview = {
  clickPathDropDesignClick: 'Haz clic en un trazado para descartarlo del diseño; otro clic lo recupera',
}

/**
 * Same toggle as pathsPreview, but for a whole colour rather than a single path: one click leaves
 * out everything in that colour, and a second click brings it back.
 */
export const segmentPreview = {
  clickSegmentExcludeDesignClick: 'Haz clic en un color para dejarlo fuera del diseño; otro clic lo recupera',
}

/**
 * Progress texts take their numbers through slots named min and filter; the names look odd but
 * must match what is passed in. With 3 and 8 the panel reads «Digitalizando la versión 3 de 8…»,
 * or «Detenido: 3 de 8 versiones terminadas» after a stop. In whatTheyDo, both <0> pairs point to
 * the same element, as in react-i18next, and the words inside repeat place and useTheseSettings.
 * The number format on stitches groups digits the Spanish way, so 12345 shows as 12.345.
 * sameDesign keeps two identical texts because the plural lookup goes by suffix. notDigitized ends
 * in a colon to introduce what follows.
 */
export const autoTunePanel = {
  preparingColourPalettes: 'Preparando los colores…',
  digitizingVariationMinTotal: 'Digitalizando la versión {{min}} de {{total}}…',
  stoppedFilterTotalVariationsFinished: 'Detenido: {{filter}} de {{total}} versiones terminadas',
  filterTotalVariationsDigitized: '{{filter}} de {{total}} versiones digitalizadas',
  generateVersions: 'Generar versiones',
  orderedGuideNote:
    'Primero las mejores: parecidas a la imagen, con pocos problemas y pocos hilos. Tómalo como orientación y decide con tus propios ojos.',
  place: 'Colocar',
  useTheseSettings: 'Usar estos ajustes',
  whatTheyDo:
    '<0>Colocar</0> pone la versión en el lienzo. <0>Usar estos ajustes</0> vuelve a «Digitalizar una imagen» con los ajustes de la versión, para que puedas retocarla antes de colocarla.',
  noPicture: 'sin imagen',
  matchesPictureToFixed: 'Coincide con la imagen en un {{toFixed}} %',
  notScored: 'Sin comparar con la imagen',
  putDesignCanvasCloseVectorizer: 'Pone este diseño en el lienzo y cierra «Digitalizar una imagen»',
  placing: 'Colocando…',
  loadVariationSColoursTrace:
    'Vuelve a «Digitalizar una imagen» con los colores y los ajustes de esta versión',
  unknownError: 'no se conoce el motivo',
  unsewn: 'Fondo sin bordar',
  stitched: 'Fondo bordado',
  threads_one: '{{count}} hilo',
  threads_other: '{{count}} hilos',
  standardTrace: 'Calco estándar',
  sizeAwareTrace: 'Adaptado al tamaño',
  stitches_one: '{{count, number}} puntada',
  stitches_other: '{{count, number}} puntadas',
  objects_one: '{{count}} objeto',
  objects_other: '{{count}} objetos',
  moreIssues: '+ {{count}} más',
  sameDesign_one: 'El mismo diseño que {{count}} de las otras versiones',
  sameDesign_other: 'El mismo diseño que {{count}} de las otras versiones',
  notDigitized_one: '{{count}} versión no se ha podido digitalizar:',
  notDigitized_other: '{{count}} versiones no se han podido digitalizar:',
}

/**
 * The note sets out what a rebuild can and cannot recover, so the user compares before keeping it:
 * shapes, colours, angles and densities are worked out from the stitches, but underlay and the
 * original stitch placement are not. The stitch names are lower case for use inside a line, unlike
 * the capitalised «Original» and «Reconstrucción». satinRegion is an area sewn in satin and
 * satinColumn is a two-sided column, so they need different words. The two lowConfidence texts
 * differ in verb and pronoun as well as noun, from «tenga» and «revísalo» to «tengan» and
 * «revísalos».
 */
export const rebuildFidelityModal = {
  title: 'Comprobación de la reconstrucción: {{fileName}}',
  note: 'Esto es una <0>interpretación</0>: las formas, los colores, los ángulos y las densidades se recuperan de las puntadas, pero no el refuerzo ni la colocación de las puntadas originales. Se puede cambiar limpiamente a cualquier tamaño. Compara, y luego consérvala o descártala.',
  fillRegion: 'relleno',
  satinRegion: 'satén',
  runningRegion: 'pespunte',
  lowConfidence_one:
    'Puede que {{count}} objeto no tenga la puntada correcta; revísalo (su nombre lo indica en el panel «Objetos»).',
  lowConfidence_other:
    'Puede que {{count}} objetos no tengan la puntada correcta; revísalos (su nombre lo indica en el panel «Objetos»).',
  satinColumn: 'columna de satén',
  runningLine: 'línea de pespunte',
  original: 'Original',
  rebuild: 'Reconstrucción',
  generating: 'Generando…',
  overlayOriginalFileSStitches: 'Poner encima las puntadas del archivo original',
  discard: 'Descartar',
  keepRebuild: 'Conservar',
}
