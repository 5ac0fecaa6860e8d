/**
 * Provides the Spanish text of the main window: progress and failure messages, notices about
 * loading and saving, the choosers for starting or importing a design, the tool panel and the
 * status bar. Failure messages tend to say what did not happen and then what to try; a placeholder
 * after a colon receives the detail from the caller. The entries from theImportScreen to
 * photoStitchScreen are lower-case phrases with their article, made to sit inside a sentence and
 * not to serve as titles. Placement has two messages: 8 mm against a minimum of 12 mm needs the
 * warning with both numbers, while a shape at the minimum needs only one.
 */
export const app = {
  learningGuides: 'Guía de uso',
  openTitleGuideYourBrowser: '¿Abrir la guía «{{title}}» en tu navegador?',
  openLearningGuidesYourBrowser: '¿Abrir las guías de aprendizaje en tu navegador?',
  pageOpensQuendlestudioComApp: 'Se abre en la página web de Quendle Studio. La aplicación sigue abierta.',
  openGuide: 'Abrir la guía',
  stayHere: 'Quedarme aquí',
  noFontCouldFoundSew:
    'No se ha encontrado ninguna fuente para bordar esta palabra. Elige una en el panel «Texto».',
  wordCouldNotSewnV: 'No se ha podido bordar la palabra: {{v}}',
  placedToFixedMmSmallestClean:
    'Colocada con {{toFixed}} mm de tamaño. El mínimo es de {{v}} mm, así que puede que no quede limpia.',
  placedToFixedMm: 'Colocada con {{toFixed}} mm, el tamaño mínimo para que quede limpia.',
  pickedSourceObjectGonePick: 'El objeto del que tomaste el estilo ya no está. Elige otro.',
  paintStyle: 'Copiar estilo',
  hoopCouldNotSet: 'No se ha podido cambiar el bastidor. Inténtalo de nuevo.',
  monogramCouldNotPutInto: 'No se ha podido poner el monograma en el diseño. Inténtalo de nuevo.',
  noFontCouldFoundLettering:
    'No se ha encontrado ninguna fuente para estas letras. Elige una en el panel «Texto».',
  letteringCouldNotFollowLine: 'Las letras no han podido seguir la línea: {{v}}',
  solid: 'Color liso',
  solidPreviewColourRegionsAs: 'Color liso: las zonas de color tal como están dibujadas',
  stitch: 'Puntadas',
  stitchPreviewEveryStitchUnderlay: 'Puntadas: todas ellas, incluidas las de refuerzo',
  realistic: 'Realista',
  realisticPreviewThreadRenderingFabric: 'Realista: hilo sobre tela',
  capturingLabelView: 'Capturando la vista «{{label}}»…',
  stitchGenerationTimedOutTry:
    'Las puntadas han tardado demasiado. Espera a que el diseño las tenga e inténtalo de nuevo.',
  buildingPDF: 'Creando el PDF…',
  untitledDesign: 'Diseño sin título',
  widthHeightMm: '{{width}} × {{height}} mm',
  saving: 'Guardando…',
  pdfExportFailed: 'No se ha podido escribir el PDF. Elige otra carpeta e inténtalo de nuevo.',
  canvasNotReady: 'El lienzo todavía no está listo. Inténtalo dentro de un momento.',
  stitchGenerationTimedOut:
    'Las puntadas han tardado demasiado, así que no se ha hecho ninguna imagen. Espera a que el diseño las tenga e inténtalo de nuevo.',
  canvasCaptureFailed: 'No se ha podido hacer la imagen del lienzo. Inténtalo de nuevo.',
  pngWriteFailed: 'No se ha podido escribir la imagen PNG. Elige otra carpeta e inténtalo de nuevo.',
  closeOthers: 'Cerrar las demás',
  closeAll: 'Cerrar todas',
  rename: 'Cambiar el nombre',
  duplicateNewTab: 'Duplicar en una nueva pestaña',
  mergeDesignsIntoOne: 'Combinar diseños…',
  blankDesign: 'Diseño en blanco',
  layoutCouldNotPutInto:
    'No se ha podido poner la disposición de los bastidores en el diseño. Inténtalo de nuevo.',
  sewnVFrameNowArea: 'Se borda en {{v}}. El bastidor es ahora el área que abarcan.',
  laidOutVDigitizeInto: 'Dividido en {{v}}. Dibuja ahí el diseño.',
  layoutCouldNotTakenOff: 'No se ha podido quitar la disposición de los bastidores. Inténtalo de nuevo.',
  sewnOneHoopAgainFrame: 'Se borda otra vez en un solo bastidor, el que tenía antes.',
  editStitchesFailed: 'No se han podido abrir las puntadas para editarlas.',
  rebuildDesignFailed: 'No se ha podido reconstruir el diseño a partir de este archivo.',
  notDone: 'No se ha hecho',
  canvas: 'Lienzo',
  lettering: 'Letras',
  placement: 'Colocación',
  resizedSmall: 'Letras muy pequeñas',
  vCouldNotRunError: '«{{v}}» no ha podido ejecutarse: {{error}}',
  theImportScreen: 'la pantalla de importación',
  exportDesignScreen: 'la pantalla «Exportar diseño»',
  exportAsSetScreen: 'la pantalla «Exportar en varios tamaños»',
  designInfoPDFScreen: 'la pantalla del PDF con la información del diseño',
  rebuildDesignSCheck: 'la comprobación del diseño reconstruido',
  embroideryFileSQuestion: 'la pregunta sobre el archivo de bordado',
  theUngroupQuestion: 'la pregunta sobre desagrupar',
  multiHoopScreen: 'la pantalla «Dividir en varios bastidores»',
  theMonogramScreen: 'la pantalla «Monograma»',
  photoStitchScreen: 'la pantalla «Bordado fotográfico»',
}

/**
 * Two extents of the same failure. If the whole window cannot be drawn, the way out is to reload
 * it; if only the canvas fails, the next change or an undo brings it back, so no reload is
 * suggested. key.undo is a nested value: passing an undo of Z yields «Ctrl+Z», which keeps the
 * shortcut letter out of the translation.
 */
export const undrawn = {
  window: 'Quendle Studio no ha podido dibujar su ventana',
  designsSafe:
    'Tus diseños están a salvo, con todos los cambios que has hecho. Recarga la ventana para seguir con ellos.',
  canvas:
    'No se ha podido dibujar el lienzo ({{cause}}). Volverá con tu próximo cambio. O pulsa Ctrl+{{key.undo}}.',
}

/**
 * Covers something that is fetched after the window has opened: the waiting text, the failure, and
 * two ways on. designsAreSafe names them in order, trying again first and reloading only if that
 * does not help, so it should continue to match the tryAgain and reloadWindow labels.
 */
export const loadedLater = {
  loading: 'Cargando…',
  couldNotLoad: 'No se ha podido cargar',
  designsAreSafe:
    'Tus diseños están a salvo. Inténtalo de nuevo; si no sirve de nada, recarga la ventana para seguir con ellos.',
  tryAgain: 'Intentar de nuevo',
  reloadWindow: 'Recargar la ventana',
}

/**
 * The stopped generator affects new stitches only, and designsSafe says both halves: the designs
 * are kept, but nothing new is generated until it runs again. restart names the action, restarting
 * the time while it is under way.
 */
export const engineNotice = {
  stopped: 'El generador de puntadas se ha detenido.',
  designsSafe: 'Tus diseños están a salvo, pero no se generan puntadas nuevas hasta que vuelva a funcionar.',
  restart: 'Reiniciar el generador',
  restarting: 'Reiniciando…',
}

/**
 * Tells the user that input given during a slow change is queued and not lost: it is applied once
 * that change is done. Keep this order clear when rewording, as goOn would otherwise seem to
 * promise an immediate result.
 */
export const lateEditNotice = {
  title: 'Todavía se está haciendo un cambio.',
  goOn: 'Lo que hagas mientras tanto se aplicará después.',
}

/**
 * Two stages of the same wait, opening the file and then putting it in sewing order. Both repeat
 * the file name, so the message still says which file it concerns after the stage changes.
 */
export const openingNotice = {
  title: 'Abriendo «{{file}}»…',
  ordering: 'Ordenando «{{file}}» para bordar…',
}

/**
 * Each short headline has a longer companion that begins with {{reason}}. The text after it starts
 * with a capital letter, so the reason has to arrive as a complete sentence with its own full
 * stop. The consequences differ: without recovery copies the user must save the designs
 * personally, while unsaved settings still work until the app is closed.
 */
export const unwrittenNotice = {
  recoveryCopies: 'El trabajo no guardado no está protegido.',
  recoveryCopiesReason: '{{reason}} No se pueden escribir copias de recuperación: guarda tú los diseños.',
  settings: 'Tus ajustes no se pueden guardar.',
  settingsReason: '{{reason}} Valen hasta que cierres la aplicación.',
}

/**
 * The subtitle says that the design starts in a new tab, in contrast to importChooserModal, whose
 * choices add to the design already open.
 */
export const newProjectModal = {
  newDesign: 'Nuevo diseño',
  startNewDesignNewTab: 'Empieza un nuevo diseño en una pestaña nueva.',
}

/**
 * Each choice is a Label and Blurb pair with a common prefix, and the two Heading entries split
 * them: starting from nothing, or starting from a file. The Blurb says what the user ends up with,
 * which is what separates similar choices: imageLabel turns colours into objects, while traceLabel
 * only puts the picture on the canvas to be drawn over by hand.
 */
export const newProjectGroups = {
  createHeading: 'Crear',
  blankLabel: 'Diseño en blanco',
  blankBlurb: 'Un bastidor vacío para dibujar, poner letras y colocar formas.',
  monogramLabel: 'Monograma',
  monogramBlurb: 'Iniciales o un nombre en una composición ya preparada.',
  fromFileHeading: 'A partir de un archivo',
  imageLabel: 'Digitalizar una imagen',
  imageBlurb: 'Los colores de una imagen pasan a ser objetos que bordar.',
  photoStitchLabel: 'Bordado fotográfico',
  photoStitchBlurb: 'Una foto bordada en filas de hilos mezclados.',
  traceLabel: 'Calcar una imagen a mano',
  traceBlurb: 'Pon una imagen en el lienzo y dibuja sobre ella a mano.',
  svgLabel: 'Dibujo SVG',
  svgBlurb: 'Las zonas de un dibujo vectorial pasan a ser objetos que bordar.',
  stitchFileLabel: 'Archivo de bordado',
  stitchFileBlurb: 'Abre un archivo de máquina para verlo o cambiarlo.',
  templateLabel: 'Plantilla',
  templateBlurb: 'Empieza con un diseño que guardaste para reutilizarlo.',
}

/**
 * The counterpart of newProjectModal for a design that is already open; its subtitle speaks of
 * adding, not of starting.
 */
export const importChooserModal = {
  import: 'Importar',
  addCurrentDesign: 'Añade algo al diseño actual.',
}

/**
 * The texts for tracing, photo stitching, SVG and monogram are the same as in newProjectGroups, so
 * a change there belongs here too. The blurbs for stitch files and templates differ on purpose:
 * there they speak of opening or starting a design, here of adding to the current one. For a
 * stitch file this one also mentions opening it just to look.
 */
export const importChoices = {
  imageDirectLabel: 'Calcar una imagen a mano',
  imageDirectBlurb: 'Pon una imagen en el lienzo y dibuja sobre ella a mano.',
  photoStitchLabel: 'Bordado fotográfico',
  photoStitchBlurb: 'Una foto bordada en filas de hilos mezclados.',
  svgLabel: 'Dibujo SVG',
  svgBlurb: 'Las zonas de un dibujo vectorial pasan a ser objetos que bordar.',
  stitchFileLabel: 'Archivo de bordado',
  stitchFileBlurb: 'Añade un archivo de máquina al diseño, o ábrelo solo para verlo.',
  templateLabel: 'Plantilla',
  templateBlurb: 'Añade los objetos de un diseño que guardaste para reutilizarlo.',
  monogramLabel: 'Monograma',
  monogramBlurb: 'Iniciales o un nombre en una composición ya preparada.',
}

/**
 * Three ways to take in a stitch file, from least to most altered. Viewing adds nothing to the
 * design, which is why Esc and a click outside count as that choice. Editing keeps each stitch as
 * imported and suits small resizing, up to ±10 %: a 100 mm design stays between 90 and 110 mm.
 * Rebuilding makes new shapes, so the result is an interpretation, but its stitches can be
 * generated again at any size. The buttons and their explanations must keep these promises apart,
 * because the user chooses by them.
 */
export const stitchFileChoiceModal = {
  stitches_one: '{{count, number}} puntada',
  stitches_other: '{{count, number}} puntadas',
  colours_one: '{{count}} color',
  colours_other: '{{count}} colores',
  size: '{{width}}×{{height}} mm',
  escIsView: 'Esc o un clic fuera equivalen a «Ver diseño».',
  bringAsEditableStitchObjects: 'Ábrelo puntada a puntada, tal como es.',
  editStitches: 'Editar puntadas',
  everyStitchKeptExactlyAs:
    'Cada puntada se conserva exactamente como se importó, así que un diseño sin cambios se exporta igual, puntada por puntada. Lo mejor para cambiar colores, reordenar, eliminar objetos y cambios pequeños de tamaño (hasta un ±10 %).',
  lookPlayStitchesBack: 'Míralo y reproduce las puntadas.',
  nothingAddedYourDocumentYou:
    'No se añade nada a tu diseño. Después todavía puedes elegir una de las otras dos opciones en la barra que hay al pie del lienzo.',
  rebuildDesign: 'Reconstruir diseño',
  reconstructAsNativeShapesReal: 'Conviértelo en formas que puedes editar como las que dibujas tú.',
  renditionNotCopyYouGet:
    'Una interpretación, no una copia. Antes de aceptarla, la comparas con el original. Lo mejor para cambios grandes de tamaño y para editarlo todo: las puntadas se generan de nuevo en cualquier tamaño con la densidad correcta.',
  truncated: 'incompleto',
  viewDesign: 'Ver diseño',
  whatWouldYouLikeDo: '¿Qué quieres hacer con este diseño?',
  whatWouldYouLikeDo2: '¿Qué quieres hacer con él?',
}

/**
 * standInColours explains why the colours on screen may not be those of the real threads: the file
 * holds none, so the ones shown merely keep the parts distinguishable.
 */
export const stitchFileBar = {
  viewing: 'Viendo {{fileName}}',
  standInColours: 'El archivo no guarda los colores de los hilos; estos solo sirven para distinguirlos.',
}

/**
 * noSelection and noSelection2 differ only in the capital letter, one for standing alone and one
 * for use within a line; merging them would break one of the two. nSelected and nObjects take n
 * and not count, so no singular form is picked and the wording fits two or more. wholeDesign reads
 * «Archivo y biblioteca», the subjects of the file and library rows that follow.
 */
export const toolPanel = {
  fillType: 'Puntada',
  noSelection: 'Sin selección',
  noSelection2: 'sin selección',
  properties: 'Propiedades',
  wholeDesign: 'Archivo y biblioteca',
  shapeAttributes: 'Ajustes de bordado',
  transform: 'Transformar',
  nSelected: '{{n}} seleccionados',
  nObjects: '{{n}} objetos',
}

/**
 * Shortcut letters come in through key.export and key.save. Saving and saving under another name
 * share key.save and differ by «Mayús», so with S they read «Ctrl+S» and «Ctrl+Mayús+S». The
 * export hints have to state their result, because the choices are easily confused: one embroidery
 * file, several formats at once, a PDF sheet to print, or a picture of the canvas. The theme hint
 * quotes a path through the settings, which must match the titles shown there.
 */
export const toolPanelFileRow = {
  designNotes: 'Notas del diseño',
  designNotesSavedQndl: 'Notas del diseño (se guardan en el .qndl)',
  exportAsOneEmbroideryFile: 'Exportar como…: un archivo de bordado (Ctrl+{{key.export}})',
  exportDesignInfoPDFPrintable: 'Exportar la información del diseño en PDF: una ficha para imprimir',
  exportDesignQndlSeveralFormats: 'Exportar diseño…: .qndl y varios formatos a la vez',
  exportPNGCanvasScreenshot: 'Exportar PNG: una captura del lienzo',
  saveAsCtrlShiftS: 'Guardar como… (Ctrl+Mayús+{{key.save}})',
  saveCtrlS: 'Guardar (Ctrl+{{key.save}})',
  switchVAllThemesApp: 'Cambiar a «{{v}}» (todos los temas: «Ajustes de la aplicación» › «Apariencia»)',
}

/**
 * One-word captions. «Importar» is the same word as the title in importChooserModal, and the two
 * should stay alike.
 */
export const toolPanelLibraryRow = {
  convert: 'Convertir',
  import: 'Importar',
  library: 'Biblioteca',
}

/**
 * The two navigation hints describe the same movements for different devices, a mouse wheel and a
 * touchpad, so a change to one usually concerns the other. Shift keeps the proportions here,
 * whereas in the shape placement hints it frees them; these are separate gestures, and the wording
 * should not be made uniform.
 */
export const statusBar = {
  cornerKeepsProportions: 'Mayús mantiene las proporciones',
  scrollZoomSpaceDragMiddle: 'Rueda: zoom · espacio o botón central + arrastrar: mover la vista',
  twoFingerScrollPanPinch: 'Dos dedos: mover la vista · pellizcar: zoom · también espacio + arrastrar',
}

/**
 * The templates only attach the unit. The caller has already chosen the scale and formatted the
 * number, so a decimal comma must be part of v: «2,4» becomes «2,4 KB».
 */
export const formatBytes = {
  vB: '{{v}} B',
  vKB: '{{v}} KB',
  vMB: '{{v}} MB',
}
