/**
 * Spanish wording for the design toolbar and for the panels and dialogs behind its tools, as
 * constant objects without logic. A tool's text is spread over several of them: its button and
 * tooltip are here, its title, explanation and confirm button in a copy object, and its fields and
 * messages in a panel object. Renaming a tool therefore means changing each place, including
 * sentences that quote it in « », as outsideHoopTip does with «Ajustar al bastidor». Callers fill
 * the {{...}} slots, and {{count}} also chooses between _one and _other.
 */
export const ribbon = {
  label: 'Acciones del diseño',
  nothingSelected: 'No hay nada seleccionado.',
  designEmpty: 'El diseño está vacío.',
  needsTwo: 'Selecciona dos o más objetos, grupos o palabras.',
  needsOneArea: 'Selecciona una forma cerrada.',
  letteringTip: 'Texto. Haz clic donde va la palabra y escribe ({{keys}})',
  monogramTip: 'Monograma. Iniciales o un nombre en una composición ya preparada',
  alignTip: 'Alinea y distribuye los objetos seleccionados',
  array: 'Repetir',
  arrayTip: 'Repetir. Repite la selección en círculo, o en filas y columnas',
  echo: 'Anillos',
  echoTip: 'Anillos. Rodean todo el diseño con líneas de pespunte',
  basting: 'Hilván',
  bastingTip:
    'Recuadro de hilván. Puntadas largas alrededor del diseño, que se bordan primero y sujetan la tela al estabilizador',
  shadow: 'Sombra',
  shadowTip: 'Sombra paralela. Una copia de la selección en otro color, bordada debajo',
  fitHoop: 'Ajustar al bastidor',
  fitHoopTip: 'Ajustar al bastidor. Da al diseño el mayor tamaño que cabe en el bastidor y lo centra',
  applique: 'Aplique',
  appliqueTip: 'Hacer aplique. Línea de corte, fijación y borde alrededor de todo el diseño',
  border: 'Borde',
  borderTip: 'Añadir borde. Un borde de satén o zigzag alrededor de todo el diseño',
  tackdown: 'Fijación',
  tackdownTip: 'Añadir fijación. Un zigzag suelto alrededor de todo el diseño, que sujeta la tela',
  cutline: 'Corte',
  cutlineTip: 'Añadir línea de corte. Un pespunte alrededor de todo el diseño que muestra por dónde cortar',
  convertSatin: 'A satén',
  convertSatinTip:
    'Convertir a columna de satén. La forma seleccionada pasa a ser una columna de satén que la recorre a lo largo',
  merge: 'Fusionar',
  mergeTip: 'Fusionar. Las formas que se solapan pasan a ser una',
  overlap: 'Solapes',
  overlapTip:
    'Quitar solape. Lo que queda oculto bajo otros objetos no se borda. Si quieres, también puedes recortarlo para siempre',
  puff: 'Puff',
  puffTip: 'Puff 3D. Satén bordado sobre espuma para darle relieve',
  stylePainter: 'Copiar estilo',
  stylePainterTip:
    'Copiar estilo. Haz clic en el objeto cuyo bordado te guste, y luego en los que deban quedar igual',
  splitBorder: 'Borde aparte',
  splitBorderTip:
    'Borde aparte. Las formas que coloques llevan su borde como un objeto propio, con su hilo y su sitio en el orden de bordado',
  measure: 'Medir',
  measureTip: 'Medir. Arrastra de un punto a otro ({{keys}})',
  scale: 'Escala',
  scaleTip:
    'El tamaño del diseño. Cambia la escala de la selección o de todo el diseño, o dale un tamaño exacto',
  frameTip: 'El bastidor en el que se borda el diseño. Haz clic para elegir otro',
  rulers: 'Reglas',
  rulersTip: 'Mostrar las reglas del lienzo',
  grid: 'Cuadrícula',
  gridTip: 'Mostrar la cuadrícula',
  snap: 'Imán',
  snapTip:
    'Imán. Al arrastrar, los objetos se ajustan a la cuadrícula y entre sí. Mantén pulsado Alt para colocarlos libremente',
  outsideHoop: 'Fuera del bastidor',
  outsideHoopTip:
    'Una parte del diseño queda fuera del bastidor y ahí no se puede bordar. «Ajustar al bastidor» reduce el diseño; «Dividir en varios bastidores» lo borda por partes',
  stitchesScaled: 'Puntadas {{percent}} %',
  stitchesScaledTip:
    'Se ha cambiado la escala de unas puntadas importadas: son más largas o más cortas que en su archivo en esta medida, y quedan más sueltas o más densas. Cambia el tamaño un 10 % como máximo',
  pickStyle: 'Haz clic en el objeto modelo',
  styleOf: 'Copiando el estilo de: {{name}}',
}

/**
 * Each tool has a Title, a Blurb and an Apply text, and the blurbs state sewing order the tools
 * must keep: basting and the shadow go before the design, the rings after it. Rings take the
 * thread set for new objects, or the outermost object's colour if none is set. fitHoopImported
 * replaces fitHoopBlurb when imported stitches are present, because those are stretched and change
 * density instead of being generated again. copiesMeet warns about spacing smaller than the
 * selection: copies 30 mm wide placed every 20 mm overlap by 10 mm.
 */
export const uiToolCopy = {
  arrayApply: 'Crear repetición',
  copiesMeet: 'La selección mide {{size}}. Con esta separación, las copias quedan unas encima de otras.',
  arrayBlurb:
    'Repite la selección. «Circular» gira copias alrededor de un centro (coronas, mandalas); «Cuadrícula» las reparte por el bastidor (parches en serie). Con un solo «Deshacer» quitas toda la repetición.',
  arrayTitle: 'Repetir',
  bastingApply: 'Añadir recuadro de hilván',
  bastingBlurb:
    'Añade un rectángulo de puntadas largas alrededor del diseño, que se borda primero: sujeta el estabilizador o el film a la tela. Quita el hilván cuando termines.',
  bastingTitle: 'Recuadro de hilván',
  echoApply: 'Añadir anillos',
  echoBlurb:
    'Anillos de pespunte cada vez más lejos del contorno del diseño, como en un acolchado. Se bordan después del diseño, con el hilo que hayas fijado para los nuevos objetos; si no has fijado ninguno, con el color del objeto más exterior.',
  echoTitle: 'Anillos alrededor del diseño',
  fitHoopApply: 'Ajustar al bastidor',
  fitHoopBlurb:
    'Da al diseño el mayor tamaño que cabe en el bastidor, dejando el margen que indiques, y lo centra. La densidad se conserva (las puntadas se generan de nuevo con el nuevo tamaño).',
  fitHoopImported:
    'Da al diseño el mayor tamaño que cabe en el bastidor, dejando el margen que indiques, y lo centra. Las puntadas importadas se escalan tal como son y quedan más juntas o más separadas; todas las demás se generan de nuevo con el nuevo tamaño.',
  fitHoopTitle: 'Ajustar al bastidor',
  shadowApply: 'Añadir sombra paralela',
  shadowBlurb:
    'Duplica la selección y desplaza la copia, que se borda en otro color y antes que el original, por debajo. Queda muy bien con las letras.',
  shadowTitle: 'Sombra paralela',
}

/**
 * Grid spacing runs from edge to same edge, not across the gap: a 20 mm motif repeated every 25 mm
 * leaves 5 mm free. The copies field includes the original while newCopies does not, so 3 rows by
 * 4 columns are 12 positions and 11 new copies; with two objects selected, newShapes would be 22.
 * A full circle shares 360° among all copies, 60° each for six. A smaller angle puts copies on
 * both ends, so six over 180° stand 180 / 5 = 36° apart. Dividing by six there would leave the arc
 * short.
 */
export const uiToolPanel = {
  bastingDeliberatelyLong:
    'Los hilvanes son largos a propósito, para que salgan fácilmente. Lo normal son 4 mm; 5 mm es lo máximo.',
  cancel: 'Cancelar',
  circularWreath: 'Circular (corona)',
  columns: 'Columnas',
  commercialRunningStitch: 'Un pespunte comercial mide de 2,0 a 2,5 mm.',
  copiesIncludingOriginal: 'Copias (con el original)',
  newCopies_one: '{{count}} copia nueva de la selección.',
  newCopies_other: '{{count}} copias nuevas de la selección.',
  newShapes_one: '{{count}} objeto nuevo.',
  newShapes_other: '{{count}} objetos nuevos.',
  distanceBetweenLeftEdges:
    'Distancia entre los bordes izquierdos de copias vecinas, no el hueco entre ellas.',
  distanceBetweenTopEdges:
    'Distancia entre los bordes SUPERIORES de copias vecinas, no el hueco entre ellas.',
  distanceFromDesignEdge: 'Distancia del borde del diseño al anillo más interior.',
  firstRingAt: 'Primer anillo a',
  fitsInside: '{{from}} → {{to}} ({{pct}} %) en un bastidor de {{hoop}}.',
  full360SpacesCopiesEvenly:
    'Con 360° las copias se reparten por igual en toda la vuelta; con un ángulo menor forman un arco, con la primera y la última en los extremos.',
  gridStepRepeat: 'Cuadrícula (filas y columnas)',
  horizontalSpacing: 'Distancia horizontal',
  keepCopiesUprightDoNot: 'Mantener las copias derechas (no giran con el anillo)',
  marginAroundDesign: 'Margen alrededor del diseño',
  marginInsideHoop: 'Margen dentro del bastidor',
  nothingFitDesignEmptyMargin: 'No hay nada que ajustar. El diseño está vacío, o ese margen no deja sitio.',
  offsetDown: 'Hacia abajo',
  offsetRight: 'Hacia la derecha',
  ringSpacing: 'Distancia entre anillos',
  rings: 'Anillos',
  rotateAround: 'Girar alrededor de',
  rows: 'Filas',
  selectObjectSRepeatFirst: 'Selecciona primero lo que quieres repetir.',
  selectObjectsShadowFirst: 'Selecciona primero a qué quieres darle sombra.',
  selectionCentre: 'Centro de la selección',
  shadowColour: 'Color de la sombra',
  shadowCopySThreadColour:
    'El color de hilo de la sombra. Como cualquier otro color, se ajusta a la carta de hilos del diseño.',
  stitchLength: 'Longitud de puntada',
  totalAngle: 'Ángulo total',
  verticalSpacing: 'Distancia vertical',
  working: 'Trabajando…',
  wreathNeedsCentreOutsideMotif:
    'Una corona necesita un centro fuera del motivo (normalmente, el del bastidor). Con el centro de la propia selección, las copias giran en el sitio y forman un rosetón.',
  hoopCentre: 'Centro del bastidor ({{at}})',
}

/**
 * The blurbs give the order of sewing, and the order matters because the operator works during the
 * stops. The appliqué has two: one after the placement line, to lay the fabric, and one after the
 * cut line, to trim it. Tackdown and border follow, so they land on the trimmed edge. The cut-line
 * tool has only the first stop. At distance 0 a border is centred on the outline and half of it
 * covers the design; for letters the suggested distance is half the border width, so a 4 mm border
 * is moved out 2 mm and its inner edge just meets them.
 */
export const smartToolCopy = {
  appliqueApply: 'Hacer aplique',
  appliqueBlurb:
    'Convierte todo el diseño en un aplique. Primero la máquina marca con puntadas el lugar de la tela y espera: coloca la tela y sujétala con adhesivo en spray o cinta. Encima se bordan el diseño y, a su alrededor, la línea de corte. La máquina vuelve a esperar: recorta la tela por esa línea. Después vienen la fijación y el borde.',
  appliqueTitle: 'Hacer aplique',
  borderApply: 'Añadir borde',
  borderBlurb:
    'Agrupa el diseño y añade un borde de satén o zigzag que sigue su contorno. Con distancia 0, el centro del borde queda justo sobre el contorno. Si el diseño son letras, se propone como distancia la mitad del ancho del borde, para que este quede por fuera de ellas.',
  borderTitle: 'Añadir borde',
  cutlineApply: 'Añadir línea de corte',
  cutlineBlurb:
    'Agrupa el diseño y lo borda sobre un trozo de tela. Primero se borda una línea que muestra dónde va esa tela, y la máquina espera a que la coloques. Después del diseño se borda a su alrededor la línea de corte: el pespunte por el que se recorta la tela.',
  cutlineTitle: 'Añadir línea de corte',
  tackdownApply: 'Añadir fijación',
  tackdownBlurb:
    'Agrupa el diseño y añade a lo largo de su contorno un zigzag suelto de fijación. Si después añades un borde de satén o zigzag a la misma distancia, el borde tapa del todo la fijación.',
  tackdownTitle: 'Añadir fijación',
}

/**
 * tackDownLooseZigzagToFixed says how much narrower the tackdown is than the border, which is what
 * lets the border hide it: with a 4 mm border and a difference of 1 mm, the tackdown is 3 mm wide.
 * {{toFixed}} must arrive already formatted, as the string adds only the unit. Removing the
 * background sets that fill to unsewn and does not delete the object. The second background text
 * names the same option and adds that no such fill was detected. Merging joins separate parts into
 * one outline even across gaps.
 */
export const smartTracePanel = {
  distance: 'Distancia al diseño',
  borderType: 'Tipo de borde',
  borderWidth: 'Ancho del borde',
  tackdownWidth: 'Ancho de la fijación',
  cutLineRunningStitchUnder: 'Línea de corte (pespunte debajo del borde)',
  mergeSeparatePartsIntoOne: 'Unir las partes separadas en un solo contorno (aunque haya huecos)',
  removeBackgroundFillBodyNot: 'Quitar el relleno de fondo (relleno → «Sin bordar»)',
  removeBackgroundFillNoneDetected: 'Quitar el relleno de fondo. No se ha detectado ninguno',
  satin: 'Satén',
  smoothing: 'Suavizado',
  tackDownLooseZigzagToFixed: 'Fijación (zigzag suelto, {{toFixed}} mm más estrecho que el borde)',
  tracing: 'Trazando…',
  zigzag: 'Zigzag',
}

/**
 * There are two ways to deal with hidden stitches. The automatic one skips them only while
 * something covers them, so moving the upper object brings them back; «Quitar solape ahora» cuts
 * the shape for good. Only an object covered by one sewn later can be trimmed, and satin columns
 * and letters never are. Merging keeps the colour, stitch and position of whichever shape is sewn
 * first, not the one selected first. onlySomeMerge explains a mixed selection: with five objects
 * of which two are lines, it reads 3 of 5. The Count variants of the buttons add how many objects
 * will change.
 */
export const overlapToolPanel = {
  overlapTitle: 'Quitar solape',
  overlapBlurb:
    'Donde un objeto tapa a otro que se borda antes, las puntadas ocultas solo endurecen la tela. La opción automática no las borda mientras estén tapadas; «Quitar solape ahora» recorta la zona para siempre.',
  mergeTitle: 'Fusionar formas',
  mergeBlurb:
    'Hace una sola forma de las que se solapan. La nueva forma toma el color, la puntada y el sitio en el orden de bordado de la que se borda primero.',
  onlySomeMerge:
    'Se pueden fusionar {{n}} de los {{all}} objetos seleccionados. Las columnas de satén, las líneas, las letras y los apliques se quedan como están.',
  autoRemoveOverlapClipLower: 'Quitar solapes automáticamente: lo que queda oculto no se borda',
  partlyCovered_one: '{{count}} objeto seleccionado está tapado en parte: la zona tapada se deja sin bordar.',
  partlyCovered_other:
    '{{count}} objetos seleccionados están tapados en parte: la zona tapada se deja sin bordar.',
  selectLowerObjectSomethingElse:
    'Selecciona un objeto que quede en parte debajo de otro para recortarlo para siempre. Las columnas de satén y las letras nunca se recortan.',
  autoRemoveOverlapOffEvery:
    'La opción automática está desactivada: todos los objetos se bordan enteros, también debajo de otros.',
  selectLowerObjectLaterSewn: 'Selecciona un objeto tapado en parte por otro que se borda después',
  cutCoveredAreaOutSelected: 'Recorta para siempre la zona tapada de los objetos seleccionados',
  removing: 'Quitando…',
  removeOverlapNow: 'Quitar solape ahora',
  removeOverlapNowCount: 'Quitar solape ahora ({{count}})',
  autoMergeSameColourOverlapping:
    'Fusión automática: una forma nueva se une a la que tape, si es del mismo color',
  selectTwoMoreOverlappingRegion: 'Selecciona dos o más formas que se solapen',
  merging: 'Fusionando…',
  mergeSelectedNow: 'Fusionar la selección',
  mergeSelectedNowCount: 'Fusionar la selección ({{count}})',
}

/**
 * The wording is «nothing worth cutting» rather than «nothing covered», so it stays true when
 * objects overlap by a sliver too small to trim.
 */
export const overlapBake = {
  nothingSubstantialCoveredNoOverlap:
    'No hay nada tapado que merezca la pena recortar, así que no hay solape que quitar.',
}

/**
 * The key 3dPuff is quoted because a name cannot begin with a digit, so code needs brackets or a
 * string path to reach it. The {{states}} slot of selected is filled with the count fragments
 * below it, for example «3 sin problemas, 1 con aviso», which is why they have no capital or full
 * stop; canPuff has the same words in both forms, but each key is still looked up. Foam stays on
 * the fabric once laid, so flat objects sewn later go through it; hence the warning and the button
 * that moves puff last. If puff comes first, the foam goes on before starting.
 */
export const puffToolPanel = {
  '3dPuff': 'Puff 3D',
  blurb:
    'El satén denso sobre una capa de espuma sobresale de la tela. La aguja corta la espuma por todos los bordes, y después arrancas la que sobra.',
  setUp_one: '{{count}} objeto preparado para puff 3D.',
  setUp_other: '{{count}} objetos preparados para puff 3D.',
  selectSatinsPuffSatinColumns:
    'Selecciona los satenes que vayan a llevar puff: columnas de satén, formas de satén o letras de satén.',
  selected: 'Seleccionados: {{count}} ({{states}}).',
  canPuff_one: '{{count}} sin problemas',
  canPuff_other: '{{count}} sin problemas',
  warned_one: '{{count}} con aviso',
  warned_other: '{{count}} con aviso',
  isSetUp_one: '{{count}} ya está preparado',
  isSetUp_other: '{{count}} ya están preparados',
  cannotPuff_one: '{{count}} no lo admite',
  cannotPuff_other: '{{count}} no lo admiten',
  selectSatinNotPuffYet: 'Selecciona un satén que todavía no lleve puff',
  setSelectedSatinsUp3D: 'Prepara los satenes seleccionados para bordarse sobre espuma',
  setUpPuff: 'Preparar puff',
  setUpPuffCount: 'Preparar puff ({{count}})',
  selectPuffObject: 'Selecciona un objeto con puff',
  backOrdinarySatinSewnExactly: 'Vuelve a un satén normal, bordado exactamente como antes',
  removePuff: 'Quitar puff',
  removePuffCount: 'Quitar puff ({{count}})',
  selectEveryPuffObjectDesign: 'Selecciona todos los objetos con puff del diseño',
  selectPuffLength: 'Seleccionar puff ({{length}})',
  foam: 'Espuma',
  mmMmThick: '{{mm}} mm de grosor',
  foamSColourProductionSheet:
    'El color de la espuma, para la hoja de producción. Elige el más parecido al hilo',
  capColumnEnds: 'Cerrar los extremos de las columnas',
  shortSatinAcrossEachOpen: 'Un satén corto atravesado en cada extremo abierto, para que no se vea la espuma',
  stopLayFoam: 'Parada para poner la espuma',
  machineStopsBeforeFirstPuff:
    'La máquina se detiene antes del primer objeto con puff, para que puedas poner la espuma',
  layFoamBeforeStart: 'Nada se borda antes de la espuma: colócala antes de arrancar la máquina.',
  perforationRun: 'Pespunte de perforación',
  runningStitchRoundOutlineSewn:
    'Un pespunte por el contorno, que se borda primero: la espuma se arranca limpiamente por él',
  flatAfterFoam_one: '{{count}} objeto plano se borda después de poner la espuma, a través de ella.',
  flatAfterFoam_other: '{{count}} objetos planos se bordan después de poner la espuma, a través de ella.',
  moveEveryPuffObjectEnd: 'Lleva todos los objetos con puff al final del orden de bordado',
  selectTheseObjects: 'Seleccionar estos objetos',
  vV2More: '{{v}} + {{v2}} más',
  sewPuffLast: 'Bordar el puff al final',
}

/**
 * The four short strings at the end are pieces for the {{values}} slot of the two sentences above
 * them. With density 5 and 0.4 mm of pull, densityAndPull gives «se borda con densidad 5 y 0.4 mm
 * de compensación de tracción, con un refuerzo…», so the pieces must start in lower case, carry no
 * full stop and read naturally after «con». ownValues fills the slot without quoting figures.
 * someSewn is for a selection that is only partly puff, such as 2 of 5.
 */
export const puffStitchNote = {
  sewn: 'Puff 3D: se borda con {{values}}, con un refuerzo por el centro y sin dividir ninguna puntada.',
  someSewn:
    'Puff 3D ({{count}} de {{selected}} seleccionados): se bordan con {{values}}, con un refuerzo por el centro y sin dividir ninguna puntada.',
  density: 'densidad {{density}}',
  pull: '{{pull}} mm de compensación de tracción',
  densityAndPull: 'densidad {{density}} y {{pull}} mm de compensación de tracción',
  ownValues: 'estos valores',
}

/**
 * Prompt for a field that holds no usable number; it names no range or unit, so it fits any
 * numeric field.
 */
export const actionPanel = { enterNumber: 'Escribe un número.' }

/**
 * With proportions locked one percentage describes the change, so newScaleRound is enough;
 * otherwise each axis needs its own: going from 100 × 50 mm to 150 × 50 mm is 150 % × 100 %. The
 * object titles are separate keys because {{length}} does not choose a plural form, so the caller
 * must use resizeObject for a single one. The two density texts are alternatives:
 * densityOfImported is needed as soon as imported stitches are included, since those keep their
 * stitch count and change density. Both repeat the end of the fitHoop blurbs in uiToolCopy and
 * should stay in step with them.
 */
export const resizeDialog = {
  height: 'Altura',
  enterPercentage: 'Escribe un porcentaje. Para dar un tamaño exacto, usa el botón de abajo.',
  resizeObject: 'Cambiar el tamaño del objeto',
  resizeLengthObjects: 'Cambiar el tamaño de {{length}} objetos',
  resizeDesign: 'Cambiar el tamaño del diseño',
  nothingResizeSelectionEmpty: 'No hay nada que cambiar: la selección está vacía.',
  nothingResizeDesignEmpty: 'No hay nada que cambiar: el diseño está vacío.',
  aspectRatioLocked: 'Proporciones bloqueadas.',
  newScaleRoundRound2: 'Nueva escala: {{round}} % × {{round2}} %.',
  newScaleRound: 'Nueva escala: {{round}} %.',
  apply: 'Aplicar',
  currentSize: 'Tamaño actual: <0>{{size}}</0>',
  densityOfImported:
    'Las puntadas importadas se escalan tal como son y quedan más juntas o más separadas; todas las demás se generan de nuevo con el nuevo tamaño.',
  densityPreserved: 'La densidad se conserva (las puntadas se generan de nuevo con el nuevo tamaño).',
}

/**
 * Scaling changes the shapes and leaves the sewing settings alone: at 125 % an 80 mm design
 * becomes 100 mm and gets more stitches at the same density. Imported stitches are stretched
 * instead, so at 112 % a 2.5 mm stitch grows to 2.8 mm; that is past the 10 % limit, and the
 * stitchesScaled notice in ribbon covers it. The limit is stated in both texts and must agree.
 * resizeExactly is a nested group keyed by unit, so the caller picks the entry with mm, cm or in,
 * and another unit would need its own sentence here.
 */
export const ribbonValuePanel = {
  scaleResize: 'Escala y tamaño',
  apply: 'Aplicar',
  // now y scaled: el tamaño de antes y el de después
  selectionSize_one: 'La selección ({{count}} objeto) mide {{now}}; con el {{percent}} % pasa a {{scaled}}.',
  selectionSize_other:
    'La selección ({{count}} objetos) mide {{now}}; con el {{percent}} % pasa a {{scaled}}.',
  designSize: 'El diseño mide {{now}}; con el {{percent}} % pasa a {{scaled}}.',
  nothingScaleDesignEmpty: 'No hay nada a lo que cambiar la escala: el diseño está vacío.',
  scaleBlurb:
    'Cambia el tamaño de las formas; los ajustes de bordado no se tocan, así que las puntadas se generan de nuevo con la misma densidad. Los objetos de puntadas importadas son la excepción: se estiran tal cual, y a partir de ±10 % aparece un aviso arriba.',
  scaleTo: 'Escala',
  resizeExactly: {
    mm: 'Dar un tamaño exacto en milímetros…',
    cm: 'Dar un tamaño exacto en centímetros…',
    in: 'Dar un tamaño exacto en pulgadas…',
  },
}
