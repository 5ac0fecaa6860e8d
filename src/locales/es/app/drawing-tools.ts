/**
 * Spanish wording for drawing, cutting, closing and click-tracing embroidery objects, held as
 * plain string tables with no logic. A caller picks a key and fills the double-brace slots by
 * name, so keys and slot names must stay as the callers use them while the Spanish around them can
 * change. Pairs ending in _one and _other follow the i18next plural convention: in Spanish a count
 * of 1 takes _one, while 0 or 2 takes _other. Several entries are fragments meant to be set inside
 * another entry, so their capitals, spaces and final stops matter.
 */
export const canvasDock = {
  allTips: 'Más',
  appliqueToolTip:
    'Aplique ({{keys}}). Dibuja el contorno de la tela; la colocación, la parada, la fijación y la cobertura se añaden solas',
  areaBlock: 'Zona → forma',
  basicShapesPickShapeThen: 'Formas básicas. Elige una forma y arrastra en el lienzo para colocarla.',
  basicShapesPlacingLabelClick:
    'Formas básicas. Colocando: {{label}}; haz clic para ver las otras {{others, number}}',
  clickObjectMakes: '«Calcar con un clic» crea',
  cornerRadiusMm: 'Radio de las esquinas, mm',
  cornersRadiusMmHeldHalf:
    'El radio de las esquinas, en mm: como máximo la mitad del lado más corto, donde los extremos quedan redondos',
  ctrlClickPlacesNodeExactly:
    'Ctrl+clic pone un nodo justo donde haces clic · «Deshacer» quita un clic entero',
  dragDockToolbarAnotherEdge:
    'Arrastra la barra de herramientas a otro borde del lienzo · con un doble clic vuelve arriba',
  drawEditTools: 'Herramientas para dibujar y editar',
  eachObjectTakesThreadNearest:
    'Activado: cada objeto toma el hilo más parecido al color en el que haces clic. Desactivado: el hilo de «Siguiente objeto»',
  eitherKey: '{{keys}} o {{other}}',
  fewerTips: 'Menos',
  griptipArrowKeysPickEdge: '{{gripTip}} (las flechas eligen el borde)',
  hideToolTips: 'Ocultar sugerencias',
  hideToolTipsToolS:
    'Oculta las sugerencias. Las opciones de la herramienta se siguen viendo aquí; puedes recuperarlas en «Ver» o en «Ajustes de la aplicación» › «General».',
  howDifferentColourMayStill:
    'Cuánto puede diferir un color y seguir contando como la zona en la que haces clic (ΔE)',
  needsArtworkTraceTRACEIMPORT: 'Necesita un dibujo que calcar. {{TRACE_IMPORT_PATH}}',
  outlineFollowsTracingArtworkS:
    'El contorno sigue los bordes del dibujo que calcas entre un clic y otro, y cada clic cae en el borde más cercano',
  selectAllTip: 'Seleccionar todo (Ctrl+{{key.selectAll}}). Selecciona todos los objetos del lienzo',
  selectAllTipNothing:
    'Seleccionar todo (Ctrl+{{key.selectAll}}). Selecciona todos los objetos del lienzo (aún no hay nada que seleccionar)',
  showAllToolSTips: 'Mostrar todas las sugerencias de esta herramienta',
  showOnlyFirstLineTips: 'Mostrar solo la primera línea de sugerencias',
  snapEdgesE: 'Seguir el dibujo (E)',
  strokeSatin: 'Trazo → satén',
  threadArtwork: 'Hilo según el dibujo',
  tolerance: 'Tolerancia',
  vTipsOptions: '{{v}}: sugerencias y opciones',
  ghostTooSmall:
    'Menos de {{mm}} mm. Las puntadas quedarán demasiado densas, o el detalle más fino será demasiado delgado para aguantar',
  finish: 'Terminar (Intro)',
  tipsHidden: 'Sugerencias ocultas. Vuelven con «Ver» › «Mostrar sugerencias de la barra de herramientas»',
}

/**
 * Headings for groups of tools, so they name a kind of result rather than one tool. The columns
 * heading joins click tracing with the satin column because click tracing can also produce satin
 * columns.
 */
export const dockFamilies = {
  closedOutlines: 'Contornos cerrados',
  columns: 'Calcar con un clic y columna de satén',
  lettering: 'Letras',
  manualPunch: 'Franjas de dos lados',
  openLines: 'Líneas abiertas',
  selectAndEdit: 'Seleccionar y editar',
}

/**
 * The tips open with the tool's name and its shortcut in {{keys}}, then say how to use it. Two
 * shortcuts are shared and recall the last tool used: Z covers straightBlock, openLine and
 * punchStraight, X covers curvedBlock, curvedLine and punchCurved. That sentence is repeated in
 * all six, so a change to the sharing has to be made six times. Click order differs between
 * similar tools: punchStraight alternates sides, while satinColumn takes one whole side and then
 * the other.
 */
export const dockTips = {
  clickObject:
    'Calcar con un clic ({{keys}}). Haz clic en una parte del dibujo para convertirla en un objeto. En las opciones eliges si es una forma o una columna de satén',
  corners: 'Esquinas ({{keys}}). Marca las esquinas de los objetos seleccionados y cambia su forma',
  curvedBlock:
    'Forma curva ({{keys}}). Como el polígono, pero el contorno une los puntos con curvas. Forma, línea y franja comparten la tecla X, que activa la herramienta que usaste por última vez',
  curvedLine:
    'Línea curva ({{keys}}). Como la línea recta, pero une los puntos con curvas. Forma, línea y franja comparten la tecla X, que activa la herramienta que usaste por última vez',
  feedPattern: 'Línea siempre abierta ({{keys}}). Como «Pespunte», pero sus extremos nunca se unen',
  freehandLine:
    'Línea a mano alzada ({{keys}}). Mantén pulsado y dibuja; al soltar sale una línea suave de pespunte',
  freehandShape:
    'Forma a mano alzada ({{keys}}). Mantén pulsado y dibuja; al soltar sale una forma cerrada y suave con borde de satén',
  openLine:
    'Línea recta ({{keys}}). Haz clic en los puntos de una línea; mientras dibujas, X cambia a curvas. Intro la termina. Polígono, línea y franja comparten la tecla Z, que activa la herramienta que usaste por última vez',
  punchCurved:
    'Franja de lados curvos ({{keys}}). Como la de lados rectos, pero los dos lados son curvas que pasan por los clics. Forma, línea y franja comparten la tecla X, que activa la herramienta que usaste por última vez',
  punchStraight:
    'Franja de lados rectos ({{keys}}). Haz clic en un lado y en el otro por turnos; las puntadas van de un lado al otro. Polígono, línea y franja comparten la tecla Z, que activa la herramienta que usaste por última vez',
  reshape:
    'Editar nodos ({{keys}}). Cambia cualquier forma: arrastra sus nodos, o haz clic en su borde para añadir un nodo',
  runningPattern:
    'Pespunte ({{keys}}). Una línea de pespunte con todos los tramos rectos, que se puede cerrar en una forma',
  satinColumn:
    'Columna de satén ({{keys}}). Marca con clics un lado y luego el otro; las puntadas van de un lado al otro y giran con ellos',
  select:
    'Seleccionar ({{keys}}). Haz clic en un objeto para seleccionarlo; Mayús+clic añade otro. Arrástralo para moverlo',
  slice:
    'Cuchilla ({{keys}}). Marca un corte con clics y pulsa Intro. Corta los objetos seleccionados; si no hay ninguno, todos los que cruza la línea',
  stitchDirection:
    'Dirección de puntada ({{keys}}). Traza una línea a través de un objeto, y sus puntadas seguirán esa dirección',
  straightBlock:
    'Polígono ({{keys}}). Haz clic en los puntos de su contorno; Intro lo cierra. Polígono, línea y franja comparten la tecla Z, que activa la herramienta que usaste por última vez',
  textPlace: 'Texto ({{keys}}). Haz clic donde va la palabra y escribe',
}

/**
 * Short names without shortcuts. placePlacing is for when a shape is already chosen: with placing
 * set to «Estrella» it reads «Colocar: Estrella», and placeAShape needs no choice.
 */
export const dockToolName = {
  clickToObject: 'Calcar con un clic',
  placeAShape: 'Colocar una forma',
  placePlacing: 'Colocar: {{placing}}',
  text: 'Texto',
}

/**
 * The keys here do not line up with those of dockTips, so text must not be copied across by key.
 * In this table straightBlock and curvedBlock are the two-sided strips («Franja…»), while in
 * dockTips the same two keys describe the polygon and the curved shape. Here those two are
 * closedStraightLine and closedCurve.
 */
export const toolLabel = {
  angleGuide: 'Curva guía',
  closedCurve: 'Forma curva',
  closedStraightLine: 'Polígono',
  curvedBlock: 'Franja de lados curvos',
  drawHole: 'Dibujar agujero',
  editNodes: 'Editar nodos',
  feedPattern: 'Línea siempre abierta',
  measure: 'Medir',
  openCurve: 'Línea curva',
  openStraightLine: 'Línea recta',
  runningPattern: 'Pespunte',
  satinColumn: 'Columna de satén',
  select: 'Seleccionar',
  sketchLine: 'Línea a mano alzada',
  sketchShape: 'Forma a mano alzada',
  slice: 'Cuchilla',
  stitchDirection: 'Dirección de puntada',
  straightBlock: 'Franja de lados rectos',
}

/**
 * Reasons why a tool had no effect. Five explain why an object takes no direction lines: its
 * stitches already follow a path, two sides, a border, an appliqué sequence or an imported file.
 * The other two report a cut that changed nothing, because the hole or line missed the object.
 */
export const toolState = {
  appliquSewsOwnSequenceSo:
    'Un aplique borda su propia secuencia, así que las líneas de dirección no cambiarían nada en él',
  importedStitchObjectKeepsStitches:
    'Un objeto de puntadas importadas conserva sus puntadas, así que no admite líneas de dirección',
  lineSewnAlongOwnPath:
    'Una línea se borda a lo largo de su recorrido, así que no admite líneas de dirección. Son para formas y franjas',
  holeBesideObject: 'No se ha cortado nada. El agujero está fuera de su objeto',
  nothingCutLineCrossesNo: 'No se ha cortado nada. La línea no cruza ningún objeto de borde a borde',
  onlyObjectSBorderSewn:
    'Este objeto solo lleva borde, así que las líneas de dirección no cambiarían nada en él',
  satinColumnSStitchesFollow:
    'Las puntadas de una columna de satén siguen sus dos lados, así que no admite líneas de dirección. Son para formas y franjas',
}

/**
 * Reasons for one object not being cut, written as lower-case fragments without a final stop so
 * they can follow other text; failed has a capital because it opens with the application's name. A
 * column needs its two sides crossed once each, a stricter test than going from edge to edge. The
 * hint in unfinished quotes the command worded in closeShape.
 */
export const notCut = {
  lettering: 'letras (desagrupa primero la palabra)',
  applique: 'un aplique no se puede cortar',
  machineStitches: 'un objeto de puntadas (de un archivo de máquina) no se puede cortar',
  unfinished: 'no está terminado (usa antes «Cerrar forma»)',
  edgesNotCrossed: 'la línea no lo cruza de borde a borde',
  railsNotCrossed: 'la línea tiene que cruzar una vez los dos lados de una columna',
  failed: 'Quendle Studio no ha podido cortarlo',
}

/**
 * One command, worded for the state it meets, so the shared opening must stay identical
 * throughout. Half-drawn objects go in two steps: the first press selects them, the next completes
 * them, or deletes them if they have too few points. In the needs… texts the count is what is
 * still missing, not what has been placed. A strip needs 2 pairs: with one pair done,
 * needsPairs_one gives «falta 1 par»; with none, needsPairs_other gives «faltan 2 pares».
 * needsClicks has no plural pair because «2 más» and «1 más» read alike.
 */
export const closeShape = {
  finish: 'Cerrar forma (Mayús+Intro): cierra esta forma en su primer punto y la termina',
  finishLine: 'Cerrar forma (Mayús+Intro): termina esta línea tal como está dibujada',
  finishPunch: 'Cerrar forma (Mayús+Intro): termina la franja: las puntadas unen los dos clics de cada par',
  finishClicks: 'Cerrar forma (Mayús+Intro): termina lo que estás dibujando',
  closeLine:
    'Cerrar forma (Mayús+Intro): une los extremos de la línea: pasa a ser una forma cerrada, con la puntada de la línea como contorno',
  complete_one: 'Cerrar forma (Mayús+Intro): completa el objeto a medio dibujar para que se pueda bordar',
  complete_other:
    'Cerrar forma (Mayús+Intro): completa los {{count}} objetos a medio dibujar para que se puedan bordar',
  closeLines_one:
    'Cerrar forma (Mayús+Intro): convierte la línea seleccionada en una forma cerrada, con su puntada como contorno',
  closeLines_other:
    'Cerrar forma (Mayús+Intro): convierte las {{count}} líneas seleccionadas en formas cerradas, con la puntada de cada una como contorno',
  select_one:
    'Cerrar forma (Mayús+Intro): hay {{count}} objeto a medio dibujar en este diseño. Pulsa para seleccionarlo, y otra vez para completarlo',
  select_other:
    'Cerrar forma (Mayús+Intro): hay {{count}} objetos a medio dibujar en este diseño. Pulsa para seleccionarlos, y otra vez para completarlos',
  deleteStubs_one:
    'Cerrar forma (Mayús+Intro): faltan puntos para completar el objeto a medio dibujar. Pulsa para eliminarlo; Ctrl+{{key.undo}} lo recupera',
  deleteStubs_other:
    'Cerrar forma (Mayús+Intro): faltan puntos para completar los {{count}} objetos a medio dibujar. Pulsa para eliminarlos; Ctrl+{{key.undo}} los recupera',
  needsPairs_one: 'Cerrar forma (Mayús+Intro): se necesitan 2 pares de clics (falta {{count}} par)',
  needsPairs_other: 'Cerrar forma (Mayús+Intro): se necesitan 2 pares de clics (faltan {{count}} pares)',
  needsClicks: 'Cerrar forma (Mayús+Intro): se necesitan 3 clics ({{count}} más)',
  needsLineClicks:
    'Cerrar forma (Mayús+Intro): se necesitan 3 clics para cerrar una línea ({{count}} más; Intro la termina abierta)',
  needsFeedClicks: 'Cerrar forma (Mayús+Intro): una línea necesita 2 clics',
  needsMoreClicks: 'Cerrar forma (Mayús+Intro): faltan algunos clics',
  nothing:
    'Cerrar forma (Mayús+Intro): no hay nada que cerrar. Dibuja una forma, o selecciona un objeto a medio dibujar o una línea abierta',
}

/**
 * Results of a click on the artwork, some built from smaller entries. withHoles starts with a
 * space because madeBlock puts {{holes}} straight after «nodos»: 8 nodes and 2 holes give «Forma
 * de 8 nodos con 2 agujeros.», and an empty slot leaves no stray space before the stop. columns
 * and joins are counted separately since one {{count}} cannot serve two nouns: 3 and 1 give «3
 * columnas de satén y 1 unión, en un grupo.»
 */
export const clickObjectTool = {
  addedAreaSelectedBlock: 'La zona se ha añadido a la forma seleccionada.',
  altClickCutsAreaOut:
    'Alt+clic recorta una zona de la forma seleccionada. Selecciona antes una con Ctrl+clic.',
  clickArtwork: 'Haz clic en el dibujo.',
  clickStrokeItself: 'Haz clic en el propio trazo.',
  cutAreaOutBlockCame: 'Se ha recortado la zona. La forma se ha separado en {{length}} objetos.',
  cutAreaOutSelectedBlock: 'La zona se ha recortado de la forma seleccionada.',
  importArtworkFirstTRACEIMPORT: 'Importa primero el dibujo: {{TRACE_IMPORT_PATH}}.',
  largestPart: 'Solo se ha tomado la parte más grande de la zona.',
  // holes: el texto de withHoles, o nada
  madeBlock: 'Forma de {{count}} nodos{{holes}}. Mayús+clic añade una zona, Alt+clic la recorta.',
  // columns y joins: los textos que siguen
  madeFigure: 'Se ha creado la figura: {{columns}}, en un grupo.',
  madeFigureJoined: 'Se ha creado la figura: {{columns}} y {{joins}}, en un grupo.',
  madeWholeStroke: 'Se ha creado la figura: {{columns}}.',
  columns_one: '{{count}} columna de satén',
  columns_other: '{{count}} columnas de satén',
  joins_one: '{{count}} unión',
  joins_other: '{{count}} uniones',
  madeJoinAsSmallBlock: 'La unión se ha creado como una forma pequeña.',
  madeSatinColumnStrokeShift: 'Columna de satén creada. Mayús+clic crea la figura entera.',
  notDoneV: 'No se ha hecho: {{v}}',
  notMadeError: 'No se ha creado: {{error}}',
  notStrokeSatinColumnCan:
    'Una columna de satén no puede bordar ese trazo ({{reason}}). Usa «Zona» para esta parte.',
  selectedShiftClickAddsArea: 'Seleccionado. Mayús+clic le añade una zona, Alt+clic la recorta.',
  withHoles_one: ' con {{count}} agujero',
  withHoles_other: ' con {{count}} agujeros',
}

/**
 * Reasons a click was turned down. Most are full sentences, but the nested noStroke group holds
 * lower-case fragments without a stop, the form that the brackets in
 * clickObjectTool.notStrokeSatinColumnCan need, as in «(más ancho que 12 mm)». notDoneReason adds
 * its own full stop, so its {{reason}} should not end in one.
 */
export const clickRefusal = {
  areaAlreadyPartSelectedBlock: 'Esa zona ya es parte de la forma seleccionada.',
  areaDoesNotTouchSelected:
    'Esa zona no toca la forma seleccionada. Haz clic sin Mayús para hacer otra forma.',
  areaNotPartSelectedBlock: 'Esa zona no es parte de la forma seleccionada.',
  areaTooSmallSew: 'Esa zona es demasiado pequeña para bordarla.',
  noStroke: {
    nothingThere: 'ahí no hay nada',
    tooSmall: 'demasiado pequeño para bordarlo',
    tooWide: 'más ancho que {{mm}} mm',
    noStroke: 'no se ha encontrado ningún trazo',
  },
  notDoneReason: 'No se ha hecho: {{reason}}.',
  nothingTraceThere: 'Ahí no hay nada que calcar.',
  shiftAltWorkBlockCtrl: 'Mayús y Alt actúan sobre una forma. Selecciona una con Ctrl+clic.',
  wouldCutWholeBlockAway: 'Así se recortaría la forma entera.',
}

/**
 * The 1,5 mm border width is literal text, not a slot, so it must be edited by hand if the default
 * border changes. Running-stitch objects are refused a border because the outline is already the
 * whole object.
 */
export const dockNextObject = {
  border: 'Borde',
  newClosedShapesGet1:
    'Las nuevas formas cerradas llevan un borde de satén de 1,5 mm. Desactivado: solo el relleno, sin borde. Las franjas de dos lados nunca llevan borde.',
  nextObject: 'Siguiente objeto',
  runObjectOutlineThereNo: 'Un objeto de pespunte es su contorno. No tiene un borde aparte',
  stitchTypeNewBlocksShapes: 'Tipo de puntada de las nuevas formas y franjas',
}

/**
 * Paired by prefix: the Label is the short name, and the Title repeats it before the explanation,
 * so both change together.
 */
export const nextStitches = {
  fillLabel: 'Relleno',
  fillTitle: 'Relleno. Filas de puntadas cubren la forma',
  satinLabel: 'Satén',
  satinTitle: 'Satén. Las puntadas van de borde a borde',
  runLabel: 'Pespunte',
  runTitle: 'Pespunte. Solo se borda el contorno',
}

/**
 * One text for automatic colours and one for a fixed thread; with code 12 and name Rojo the second
 * reads «12 Rojo».
 */
export const dockNextThread = {
  colourNewObjectsAutomaticDifferent:
    'Color de los nuevos objetos: automático, uno distinto para cada objeto. Haz clic para fijar un hilo.',
  colourNewObjectsCodeName: 'Color de los nuevos objetos: {{code}} {{name}}. Haz clic para elegir otro.',
}

/**
 * The last three entries hold little but slots, which keeps word order and spacing under the
 * translation's control. chartlabelVV2 and chartlabelCodeName have the same shape but different
 * slot names, so they cannot be swapped.
 */
export const nextThreadPicker = {
  threadNewObjects: 'Hilo de los nuevos objetos',
  colourNewObjects: 'Color de los nuevos objetos',
  eachNewObjectAutomaticallyTakes: 'Cada objeto nuevo toma por sí solo el siguiente color',
  automatic: 'Automático',
  differentColourEachObject: 'Un color distinto para cada objeto',
  findAThread: 'Busca un hilo…',
  findThreadCodeName: 'Buscar un hilo por código o nombre',
  anotherChart: 'Otra carta…',
  inThisDesign: 'En este diseño',
  chartlabelVV2: '{{chartLabel}} {{v}} {{v2}}',
  codeName: '{{code}} {{name}}',
  chartlabelCodeName: '{{chartLabel}} {{code}} {{name}}',
}

/**
 * Bare nouns with no article, so they can stand alone or after a label.
 */
export const holePresets = {
  circle: 'Círculo',
  oval: 'Óvalo',
  square: 'Cuadrado',
  rectangle: 'Rectángulo',
  roundedRect: 'Rectángulo redondeado',
  triangle: 'Triángulo',
  diamond: 'Rombo',
  star: 'Estrella',
  heart: 'Corazón',
}
