/**
 * Spanish wording for the list of objects in sewing order, its menu and buttons, the thread
 * colours and charts, the stitch player and the automatic fixes. Callers pick a key and supply the
 * named values; v stands for something different from one text to the next, so check each caller
 * before reusing a sentence. Only count drives the plural, even where a second number is shown: in
 * objectsSelected, selected 1 with count 5 gives "1 de 5 objetos seleccionados", the noun
 * following the total. A branch is called "serie" and a group "grupo" throughout, and the gender
 * of the words around them depends on that.
 */
export const activeDesignPanel = {
  partPartParts: 'Parte {{part}} de {{parts}}',
  unfinished: 'Sin terminar',
  machineWaits: 'La máquina te espera',
  takeOffStop: 'Quitar esta parada',
  lettering: 'Letras',
  madeAutoDigitize: 'digitalizado a partir de una imagen',
  madeAIAssistant: 'creado por el asistente de IA',
  oneGroupTotalRowsClickGroup:
    'uno de un grupo de {{totalRows}}; haz clic en el encabezado del grupo para seleccionarlos todos',
  partPartPartsSewingOrder:
    'parte {{part}} de {{parts}}: las {{parts}} partes se bordan en distintos momentos del orden de bordado',
  halfDrawnNotSewnExported: 'a medio dibujar: no se borda ni se exporta hasta que lo termines',
  vSewTypeRowV2Length: '{{v}}, {{sewType}}, fila {{v2}} de {{length}}',
  hiddenRow: '{{v}}, {{sewType}}, fila {{v2}} de {{length}}, oculto en el lienzo',
  dragChangeSewOrder: 'Arrastra para cambiar el orden de bordado',
  changeObjectColour: '{{v}}. Haz clic para cambiar el color de este objeto',
  changeTextColour: '{{v}}. Haz clic para cambiar el color de este texto',
  colourWheelAlsoTakesHex: 'El círculo cromático también admite un código hexadecimal.',
  positionSewOrder: 'Posición en el orden de bordado',
  showOnCanvas: 'Mostrar en el lienzo',
  hideCanvasViewOnlyStill: 'Ocultar en el lienzo (solo la vista: se borda igual)',
  branchHeading_one: 'Serie sin cortes, {{count}} objeto',
  branchHeading_other: 'Serie sin cortes, {{count}} objetos',
  groupHeading_one: 'Grupo, {{count}} objeto',
  groupHeading_other: 'Grupo, {{count}} objetos',
  namedHeading_one: '{{name}}, {{count}} objeto',
  namedHeading_other: '{{name}}, {{count}} objetos',
  monogramHeading_one: 'Monograma, {{count}} objeto',
  monogramHeading_other: 'Monograma, {{count}} objetos',
  photoStitchHeading_one: 'Bordado fotográfico, {{count}} objeto',
  photoStitchHeading_other: 'Bordado fotográfico, {{count}} objetos',
  branchSelectAll_one: 'Encabezado de la serie, selecciona {{count}} objeto',
  branchSelectAll_other: 'Encabezado de la serie, selecciona los {{count}} objetos',
  groupSelectAll_one: 'Encabezado del grupo, selecciona {{count}} objeto',
  groupSelectAll_other: 'Encabezado del grupo, selecciona los {{count}} objetos',
  branchMade_one: 'Serie de {{count}} objeto, creada con «Unir sin cortes».',
  branchMade_other: 'Serie de {{count}} objetos, creada con «Unir sin cortes».',
  groupMade_one: 'Grupo de {{count}} objeto.',
  groupMade_other: 'Grupo de {{count}} objetos.',
  clickSelectBranch: 'Haz clic para seleccionar toda la serie; Ctrl+clic la añade a la selección',
  clickSelectGroup: 'Haz clic para seleccionar todo el grupo; Ctrl+clic lo añade a la selección',
  photoStitch: 'Bordado fotográfico',
  editPhotoStitchReopensScreen:
    'Editar el bordado fotográfico. Abre su pantalla con la foto y los ajustes con los que se hizo',
  editMonogramReopensScreenOriginal:
    'Editar el monograma. Abre su pantalla con las letras y los ajustes con los que se hizo',
  noObjectsYet: 'Aún no hay objetos',
  howToBegin:
    'Dibuja una forma o importa una imagen. Aquí aparece todo lo que tiene el diseño, en el orden en que se borda.',
  howToSelect: 'Cómo seleccionar filas',
  selectingRows:
    '{{ctrl}}+clic añade o quita una, Mayús+clic selecciona un intervalo. Los objetos seleccionados cambian de color y se mueven a la vez. Intro selecciona, la barra espaciadora añade, ↑↓ recorre la lista.',
  border: 'Borde',
  rename: 'Nombre',
  shownOfRows: '{{shown}} de {{rows}} a la vista',
  countObjects_one: '{{count, number}} objeto',
  countObjects_other: '{{count, number}} objetos',
  selectedOf: '{{selected, number}} de {{count, number}}',
  selectAllShown_one: 'Seleccionar {{count}}',
  selectAllShown_other: 'Seleccionar los {{count}}',
  sewsFirst: 'Se borda al principio',
  sewsLast: 'Se borda al final',
  sewsAfter: 'Se borda después de la fila {{row}}, {{name}}',
  objectsOrderTheySew: 'Los objetos, en el orden en que se bordan',
  groupSelectionGroupedObjectsSelect:
    'Agrupar la selección. Los objetos agrupados se seleccionan y se mueven juntos (Ctrl+{{key.group}})',
  groupSelectTwoMoreObjects: 'Agrupar. Selecciona primero dos o más objetos',
  ungroupDissolveSelectionSGroup: 'Desagrupar. Deshace el grupo de la selección (Ctrl+Mayús+{{key.group}})',
  ungroupSelectGroupedObjectWord: 'Desagrupar. Selecciona primero un objeto agrupado o una palabra',
  showingToLowerCaseOnlyClickAgain:
    'Solo se muestra «{{toLowerCase}}». Haz clic otra vez para mostrarlo todo',
  showOnlySewnAs_one:
    'Mostrar solo {{count}} objeto, el que lleva «{{toLowerCase}}». El resto se oculta en el lienzo hasta que vuelvas a mostrarlo todo',
  showOnlySewnAs_other:
    'Mostrar solo los {{count}} objetos con «{{toLowerCase}}». El resto se oculta en el lienzo hasta que vuelvas a mostrarlo todo',
  expandPanel: 'Expandir el panel',
  collapsePanel: 'Contraer el panel',
  objects: 'Objetos',
  colours: 'Colores',
  text: 'Texto',
  objectsSelected_one: '{{selected}} de {{count}} objeto seleccionado',
  objectsSelected_other: '{{selected}} de {{count}} objetos seleccionados',
  activeDesign: 'Diseño activo',
  vReason: '{{v}}. {{reason}}',
  vWorkingOutEveryObject: '{{v}} está averiguando cómo se borda cada objeto…',
  dismiss: 'Cerrar',
  listTools: 'Herramientas de la lista',
  kinds: 'Tipos de puntadas',
  showEveryObject: 'Mostrar todos los objetos',
  all: 'Todos',
  selectEveryObjectShownSo: 'Selecciona todos los objetos a la vista, para que un cambio les llegue a todos',
  sewOrder: 'Orden de bordado',
  selectObjectsListCanvasMove:
    'Selecciona objetos en la lista o en el lienzo para moverlos en el orden de bordado',
}

/**
 * The singular forms of zoomTo and delete show no number, yet count must still be passed, since it
 * chooses the form: 1 gives "Eliminar objeto", 4 gives "Eliminar 4 objetos". The four moves speak
 * of places in the list, whose top is sewn first.
 */
export const objectsPanelMenu = {
  rename: 'Cambiar el nombre',
  zoomTo_one: 'Zoom al objeto',
  zoomTo_other: 'Zoom a {{count}} objetos',
  hideOnCanvas: 'Ocultar en el lienzo',
  showOnCanvas: 'Mostrar en el lienzo',
  moveToTop: 'Mover al principio',
  moveUp: 'Subir',
  moveDown: 'Bajar',
  moveToBottom: 'Mover al final',
  delete_one: 'Eliminar objeto',
  delete_other: 'Eliminar {{count}} objetos',
}

/**
 * Only border takes a value. Its type is put after the colon just as it arrives, so it must
 * already be in Spanish; the other kinds are complete names and need nothing from the caller.
 */
export const stitchKindLabel = {
  border: 'Borde: {{type}}',
  importedStitches: 'Puntadas importadas',
  lettering: 'Letras',
  photoStitches: 'Puntadas de foto',
  satinColumn: 'Columna de satén',
}

/**
 * Each hint ties three views of one move together: the place in sewing order, the row in the list
 * and the depth in the design. What sews later lies on top, so row 1 is at the very back. Moving
 * row 3 earlier makes it row 2 and one step further back. The keys are written out under their
 * Spanish names, RePág and AvPág, and do not follow a placeholder as the undo key does elsewhere.
 */
export const sewOrderButtons = {
  earlier: 'Bordar un puesto antes. Una fila arriba, uno hacia atrás (Ctrl+RePág)',
  first: 'Bordar al principio. Primero de la lista, al fondo del diseño (Ctrl+Mayús+RePág)',
  last: 'Bordar al final. Último de la lista, al frente del diseño (Ctrl+Mayús+AvPág)',
  later: 'Bordar un puesto después. Una fila abajo, uno hacia delante (Ctrl+AvPág)',
}

/**
 * In severalThreads the plural follows the objects, not the threads: size 3 with count 1 reads "3
 * hilos en 1 objeto". The word "hilos" is fixed, so the text suits only a size of two or more. The
 * long hint on the thread chart quotes «Importar una carta…», the wording of importAChart, so the
 * two must be changed together. The text for a chart that is not installed describes the matching
 * rule: a code is kept only if the other chart has it in a similar colour; the remaining threads
 * are matched by colour.
 */
export const coloursTab = {
  colourNote_one: 'color {{v}} · {{count}} objeto; haz clic para seleccionarlo',
  colourNote_other: 'color {{v}} · {{count}} objetos; haz clic para seleccionarlos',
  find: 'Buscar…',
  importAChart: 'Importar una carta…',
  industryThreadChartDesignDigitized:
    'La carta de hilos con la que está digitalizado este diseño. Al cambiarla se asignan de nuevo todos los colores (con un solo «Deshacer» los recuperas). «Importar una carta…» añade una desde un archivo.',
  manageCharts: 'Gestionar cartas…',
  more: 'Más',
  objectsSelected_one: '{{count}} objeto seleccionado. Haz clic en un hilo para aplicarlo',
  objectsSelected_other: '{{count}} objetos seleccionados. Haz clic en un hilo para aplicarlo',
  selectObjectsSewnV: 'Selecciona los objetos bordados con {{v}}',
  selectObjectsThenClickThread: 'Selecciona objetos y haz clic en un hilo para aplicarlo.',
  showOnlyChartLabelThreadsWhose:
    'Muestra solo los hilos de {{chartLabel}} que tengan esto en su código o en su nombre',
  severalThreads_one: '{{size}} hilos en {{count}} objeto. Con un clic pasan a ser uno',
  severalThreads_other: '{{size}} hilos en {{count}} objetos. Con un clic pasan a ser uno',
  threadChart: 'Carta de hilos',
  chartNotInstalled:
    'A este diseño se le asignó «{{chart}}», una carta de hilos que no está instalada en este ordenador. Sus hilos conservan el nombre y el código. Importa la carta para volver a verlos, o usa otra para ellos: un hilo cuyo código exista en ella, con un color parecido, conserva su código; los demás se asignan por color.',
  useAnotherChart: 'Usar otra carta en estos hilos…',
  useAnotherChartTheseThreads: 'Usar otra carta en estos hilos',
}

/**
 * The length goes in without number formatting, so 12000 stays "12000" and is not grouped as
 * "12.000", unlike counts marked with number.
 */
export const chartOptionLabel = {
  labelLength: '{{label}} ({{length}})',
}

/**
 * The endings are feminine to agree with "carta": plural for the two headings, singular for the
 * mark after a single chart's label.
 */
export const chartMenuOptions = {
  builtIn: 'Incluidas',
  imported: 'Importadas',
  notInstalled: '{{label}} (no instalada)',
}

/**
 * These notes are built to be joined. The text for unreadable lines has no full stop, and
 * firstLine opens with a space and a bracket, so that one can follow the other: "3 líneas no se
 * han podido leer como hilos (la primera: línea 12)". Trimming that space would run the words
 * together. The verb changes with the count as well as the noun, "ha" against "han", so both forms
 * need editing when the wording changes.
 */
export const chartImportNote = {
  chartCalledWantedInstalled: 'Ya estaba instalada una carta llamada «{{wanted}}».',
  duplicatesRepeatedCodeLeft_one:
    'Se ha omitido {{count}} código repetido (se conserva el primero de cada uno).',
  duplicatesRepeatedCodeLeft_other:
    'Se han omitido {{count}} códigos repetidos (se conserva el primero de cada uno).',
  fileError: '{{file}}: {{error}}',
  firstLine: ' (la primera: línea {{line}})',
  importedLabelThreads_one: 'Se ha importado «{{label}}». {{count, number}} hilo.',
  importedLabelThreads_other: 'Se ha importado «{{label}}». {{count, number}} hilos.',
  reconnected: 'Los diseños hechos con esta carta vuelven a encontrarla.',
  unreadableLinesCouldNot_one: '{{count}} línea no se ha podido leer como hilo',
  unreadableLinesCouldNot_other: '{{count}} líneas no se han podido leer como hilos',
}

/**
 * The question before removal promises that designs keep their colours, so the code that removes a
 * chart has to hold to that. The hint on removal names the chart by its label, while the message
 * afterwards shows its id.
 */
export const settingsScreen = {
  savedFileFillThenImport: 'Se ha guardado «{{file}}». Rellénalo e impórtalo aquí.',
  templateCouldNotSaved: 'No se ha podido guardar la plantilla. Elige otra carpeta e inténtalo de nuevo.',
  removeChartConfirm:
    '¿Quitar esta carta de este ordenador? Los diseños hechos con ella conservan sus colores.',
  keep: 'Conservar',
  remove: 'Quitar',
  removeLabelComputerAsksFirst: 'Quitar «{{label}}» de este ordenador (antes te pregunta)',
  removedId: 'Se ha quitado «{{id}}».',
  couldNotRemoveChart: 'No se ha podido quitar la carta. Inténtalo de nuevo.',
}

/**
 * Pausing, stopping and closing are kept apart: a paused run can be resumed, stopping also resets
 * the player, and both stopping and closing lead back to the design. Speeds and stitch counts go
 * through number formatting, so in Spanish 12345 stitches read "12.345 puntadas". The speed range
 * needs three values: slowest, fastest and the present speed.
 */
export const stitchPlayerSection = {
  closeStitchPlayer: 'Cerrar el reproductor de puntadas',
  closeStitchPlayerGoBack: 'Cierra el reproductor de puntadas y vuelve al diseño (Esc)',
  colourStitches_one: 'Color {{v}}: {{color}}, {{count, number}} puntada',
  colourStitches_other: 'Color {{v}}: {{color}}, {{count, number}} puntadas',
  dragMoveThroughStitchSequence: 'Arrastra para recorrer la secuencia de puntadas',
  generatingStitches: 'Generando puntadas…',
  noDesignPlay: 'Nada que reproducir',
  pause: 'Pausa',
  playSimulateDesignStitchingCanvas: 'Reproducir: simula en el lienzo cómo se borda el diseño',
  playbackSpeed: 'Velocidad de reproducción',
  speedRange:
    'Velocidad de reproducción: de {{slowest, number}} a {{fastest, number}} puntadas por minuto (ahora {{speed, number}})',
  resume: 'Continuar',
  spm: '{{speed, number}} punt./min',
  stitchPlayer: 'Reproductor de puntadas',
  stopResetsPlayerReturnsDesign: 'Detener. Reinicia el reproductor y vuelve al diseño.',
  stitchesPerMinute: '{{speed, number}} puntadas por minuto',
}

/**
 * An empty selection and a selection with nothing to correct get different answers, as only the
 * first asks the user to act. Label and reason are inserted as they come, so both must be
 * translated beforehand.
 */
export const autoFixPanel = {
  nothingSelectedFix: 'No hay nada seleccionado. Selecciona primero los objetos que quieres corregir.',
  nothingToFix: 'No hay nada que corregir.',
  labelGotNoAnswerOptimizer: '«{{label}}» no ha recibido respuesta. Inténtalo de nuevo.',
  autoFixTools: 'Corrección automática',
  labelReason: '{{label}} · {{reason}}',
}

/**
 * Headings for groups of fixes, named by what the user wants to cure. Here text becomes "Letras",
 * the word used for lettering in the object list, and not "Texto".
 */
export const autoFixGroup = {
  holes: 'Agujeros y huecos',
  cleanup: 'Limpieza',
  straighten: 'Enderezar',
  reshape: 'Remodelar y alisar',
  debulk: 'Exceso de puntadas',
  safety: 'Cuidado de la aguja y el hilo',
  connect: 'Enlaces y orden de bordado',
  fabric: 'Tela',
  text: 'Letras',
}
