/**
 * Spanish wording for lettering from first typing to final break-up. A new text is typed on the
 * canvas, then its wording, font, size, spacing, arc, line or preset shape are changed in the text
 * panel, and those changes make the letters again from the settings. Ungrouping ends that: the
 * letters become plain shapes and the panel can no longer edit them as text. The size shown is the
 * font size, which is larger than the height of the sewn capitals, and several hints exist to keep
 * the two apart.
 */
export const newLetteringBlock = {
  font: 'Fuente',
  height: 'Tamaño de fuente',
  letteringSEmHeight: 'Las mayúsculas se bordan un poco más bajas',
  spacing: 'Entre letras',
  extraSpaceBetweenLettersTop: 'Espacio extra entre las letras, además del propio de la fuente',
  layout: 'Disposición',
  ab: 'A→B',
  horizontalLettersRunLeftRight: 'Horizontal. Las letras van de izquierda a derecha',
  verticalOneLetterPerLine: 'Vertical. Una letra debajo de otra',
  sewStyle: 'Cómo se bordan las letras',
  doneCtrlEnter: 'Terminar (Ctrl+Intro)',
  typingOnCanvas:
    'Escribiendo en el lienzo. Intro: nueva línea · Ctrl+Intro o un clic fuera: terminar · Esc: cancelar',
}

/**
 * Making letters again discards corrections done to their shapes, which is why
 * rebuiltLettersLoseFixes tells the user to leave those tools until last. Arc, line and preset
 * transformation compete for the same letters, so the presets rest while text sits on an arc or a
 * line. Angles run clockwise from 12 o'clock: 90 is at 3 o'clock and 180 at the bottom.
 * missingChars is counted by characters, because «No se borda» and «lo tenga» must agree with how
 * many are missing. The 0,2 mm and −0,6 mm in lettersTouch are literal, as is the 4 mm minimum.
 */
export const textTab = {
  transform: 'Transformar',
  abc: 'ABC',
  newLettering: '+ Nuevo texto ({{keys}})',
  clickWhereYouWant: 'Haz clic en el lienzo donde quieras la palabra y escribe. Sus ajustes aparecen aquí.',
  letteringWasUngrouped:
    'Las letras de este diseño se <strong>desagruparon</strong>, así que ahora son formas sueltas y no se pueden editar como texto.',
  ctrlZRestores:
    'Ctrl+{{key.undo}} las recupera si no has hecho más cambios después de desagruparlas. Si no, añade de nuevo la palabra más abajo.',
  selectOneOfSeveral:
    'Este diseño tiene {{count}} textos. Selecciona uno en el lienzo, o elige su ficha arriba, para editarlo aquí.',
  rebuiltLettersLoseFixes:
    'Si cambias el texto, la fuente, el tamaño o la transformación, las letras se hacen de nuevo y pierden lo que les corrigieron «Afilar esquinas», «Abrir huecos de letras», «Alinear letras» e «Igualar grosor». Deja para el final esas herramientas, que están en «Corrección automática».',
  missingChars_one: '{{fontFamily}} no tiene {{chars}}. No se borda. Elige una fuente que lo tenga.',
  missingChars_other: '{{fontFamily}} no tiene {{chars}}. No se bordan. Elige una fuente que los tenga.',
  heightIsEm: 'Fuente de {{height}} mm · mayúsculas de {{capitals}} mm de alto.',
  lettersTouch:
    'Con {{spacing}} mm, el hilo de las letras vecinas se toca o se solapa: normalmente quedan 0,2 mm de tela entre ellas, y −0,6 mm cierra ese hueco.',
  fittedBetweenAngles:
    'El texto se ajusta entre los dos ángulos: el espacio entre letras se abre o se cierra para llenar el arco. Mientras está en un arco, la transformación predefinida no actúa.',
  longerThanArc:
    'Con este tamaño y este ancho, el texto es {{degrees}}° más largo que el arco y sobresale por los dos lados. Las letras no pueden juntarse más. Abre el arco, o reduce el tamaño de fuente o el ancho.',
  reverseLine: 'Invertir la línea',
  takeOffLine: 'Quitar de la línea',
  lineIsGuide:
    'El texto sigue la línea, que se conserva como guía y no se borda: selecciona el texto y arrastra los nodos de la línea en el lienzo para cambiar su forma.',
  longerThanLine:
    'El texto es {{mm}} mm más largo que la línea y sobresale por el final. Alarga la línea, o reduce el tamaño de fuente o el espaciado.',
  pairOfLetters: '{{first}} y {{second}}',
  bendBringsTogether:
    'La curvatura junta demasiado las letras: se tocan {{pairs}}. Baja la intensidad, abre el espacio entre letras o estrecha el ancho.',
  putBack: 'Recuperar',
  addedEveryWordSpaceTop:
    'Se añade en cada espacio entre palabras, además del propio espacio y del espaciado entre letras.',
  alignLines: {
    left: 'Alinear las líneas a la izquierda',
    center: 'Centrar las líneas',
    right: 'Alinear las líneas a la derecha',
  },
  arc: 'Arco',
  baselineSpacingBetweenLinesLetter: 'Distancia entre líneas base, en % de la altura de las letras',
  below: 'Debajo',
  below4mmStitchableMinimumMay: 'Por debajo del mínimo de unos 4 mm. Puede que no quede limpio.',
  capitals: 'Mayúsculas',
  centre: 'Centro',
  centreLettersBaseline: 'Del centro a la línea base de las letras.',
  centreX: 'Centro X',
  centreY: 'Centro Y',
  centred: 'Centrado',
  changesApplyAsYouMake: 'Los cambios se aplican al momento. Ctrl+{{key.undo}} los deshace uno a uno.',
  circleSCentreFrameS: 'El centro del círculo, desde el borde izquierdo del bastidor.',
  circleSCentreFrameS2: 'El centro del círculo, desde el borde superior del bastidor.',
  end: 'Final',
  fitWordingBetweenTwoAngles: 'Ajusta el texto entre dos ángulos de un círculo',
  fontfamilyAsSaved: '{{fontFamily}} (como se guardó)',
  heightFontSCapitalsSew:
    'La altura a la que se bordan las mayúsculas con este tamaño de fuente. Escribe una para calcular el tamaño a partir de ella.',
  insideLettersHangInsideCircle:
    'Dentro. Las letras cuelgan por dentro del círculo y se leen de izquierda a derecha por abajo',
  intensity: 'Intensidad',
  letterWidthAsFontS:
    'Ancho de las letras, en % del propio de la fuente (por debajo de 100, más estrechas; por encima, más anchas)',
  letteringCouldNotRebuiltV: 'No se han podido rehacer las letras: {{v}}',
  letteringSEmHeightCapitals: 'Las mayúsculas son más bajas: consulta «Mayúsculas».',
  letters: 'Letras',
  lettersHangBelowLine: 'Las letras cuelgan por debajo de la línea',
  lettersStandLine: 'Las letras se apoyan en la línea',
  line: 'Línea',
  lineSpacing: 'Entre líneas',
  lineRunsThroughMiddleLetters: 'La línea pasa por el medio de las letras',
  nameNotInstalled: '{{name}} (no instalada)',
  noLetteringDesignYet: 'Este diseño todavía no tiene letras.',
  noWording: '(texto)',
  notVerticalLettering: 'No es posible con letras en vertical',
  offWhileLetteringArc: 'No actúa mientras las letras están en un arco',
  offWhileLetteringLine: 'No actúa mientras las letras están en una línea',
  outsideLettersStandCircleRead:
    'Fuera. Las letras se apoyan en el círculo y se leen hacia la derecha (la parte de arriba de un escudo)',
  radius: 'Radio',
  readComputerSFontsAgain:
    'Lee otra vez las fuentes de este ordenador (si has instalado alguna con la aplicación abierta)',
  refreshFonts: 'Actualizar fuentes',
  refreshing: 'Actualizando…',
  reverseLetteringAlongLineMoves: 'Invierte las letras a lo largo de la línea (pasan al otro lado)',
  rotate: 'Girar',
  rotationWholeLetteringClockwise: 'Giro de todo el texto, hacia la derecha.',
  setArcRadiusAngles: 'Poner en un arco, con radio y ángulos',
  setArcSits: 'Lo determina el arco en el que está',
  setLineSits: 'Lo determina la línea en la que está',
  showLetteringSOwnSettings: 'Muestra de nuevo los ajustes propios del texto',
  side: 'Lado',
  sizeSpacing: 'Tamaño y espaciado',
  start: 'Inicio',
  starts: 'Empieza',
  takeLetteringOffLineStraight:
    'Quita las letras de la línea y las deja rectas donde esta empieza (Ctrl+{{key.undo}} lo deshace)',
  textEnterNewLine: 'Texto (Intro para otra línea)',
  typeWordingLetteringNeedsLeast: 'Escribe el texto: se necesita al menos un carácter.',
  updatingTheLettering: 'Actualizando las letras…',
  whereWordingEndsDegreesClockwise: 'Dónde acaba el texto, en grados hacia la derecha desde las 12.',
  whereWordingStartsDegreesClockwise: 'Dónde empieza el texto, en grados hacia la derecha desde las 12.',
  width: 'Ancho',
  word: 'Entre palabras',
  wording: 'Texto',
  wordingCentredLine: 'El texto queda centrado en la línea',
  wordingEndsEndLine: 'El texto acaba al final de la línea',
  wordingStartsStartLine: 'El texto empieza al inicio de la línea',
}

/**
 * Paired by prefix into a Label for the choice and a Hint that explains it. Go by the text rather
 * than the key: satinBorder describes letters filled flat with satin at one angle per letter, not
 * an outline. With satinColumns the stitches turn along the strokes, and letters that cannot be
 * divided into columns fall back to satin from edge to edge, so one word may mix both.
 */
export const textSewStyles = {
  fillSatinBorderHint: 'Letras rellenas con un contorno firme. Va bien para textos grandes',
  fillSatinBorderLabel: 'Relleno + borde',
  satinBorderHint: 'Letras planas rellenas de satén. Un solo ángulo de puntada por letra',
  satinBorderLabel: 'Zona de satén',
  satinColumnsHint:
    'Satén que gira siguiendo cada trazo de las letras. Las que no se pueden dividir en columnas llevan satén de borde a borde.',
  satinColumnsLabel: 'Columnas de satén (ideal)',
}

/**
 * Names of the preset shapes a text can be bent into. Arco, Comba, Puente and Tejado are separate
 * presets, so their words must stay distinct even though they look close in meaning. «Ninguna» is
 * feminine to agree with «transformación». The keys are in alphabetical order, which puts none in
 * the middle, so this order says nothing about how a list should be shown.
 */
export const textTransform = {
  archDown: 'Arco abajo',
  archUp: 'Arco arriba',
  barrel: 'Barril',
  bowDown: 'Comba abajo',
  bowUp: 'Comba arriba',
  bridgeDown: 'Puente abajo',
  bridgeUp: 'Puente arriba',
  bulge: 'Abombado',
  chevronDown: 'Chevrón abajo',
  chevronUp: 'Chevrón arriba',
  circle: 'Círculo',
  circleBottom: 'Círculo, abajo',
  circleTop: 'Círculo, arriba',
  doubleWave: 'Onda doble',
  flagDown: 'Bandera abajo',
  flagUp: 'Bandera arriba',
  hourglass: 'Reloj de arena',
  italicLeft: 'Cursiva a la izquierda',
  italicRight: 'Cursiva a la derecha',
  none: 'Ninguna',
  pennantLeft: 'Banderín a la izquierda',
  pennantRight: 'Banderín a la derecha',
  perspectiveLeft: 'Perspectiva izquierda',
  perspectiveRight: 'Perspectiva derecha',
  pinch: 'Pellizco',
  roofDown: 'Tejado abajo',
  roofUp: 'Tejado arriba',
  slantDown: 'Inclinado abajo',
  slantUp: 'Inclinado arriba',
  wave: 'Onda',
}

/**
 * Bold and italic switch to another style of the same family, so a family lacking that style gets
 * an explanation instead. Changing the family makes the letters again, with the loss of shape
 * corrections described in textTab. The height waits for Intro, so a half-typed number such as the
 * 1 of 12 is not applied.
 */
export const textQuickControls = {
  bold: 'Negrita',
  boldSwitchFamilySBold: 'Negrita. Cambia al estilo en negrita de esta familia',
  fontFamilyHasNoBold: 'Esta familia no tiene negrita',
  fontFamilyHasNoItalic: 'Esta familia no tiene cursiva',
  fontFamilyRegeneratesLetteringUndoable:
    'Familia tipográfica. Vuelve a generar las letras (se puede deshacer)',
  italic: 'Cursiva',
  italicSwitchFamilySItalic: 'Cursiva. Cambia al estilo en cursiva de esta familia',
  letterHeightMmEnterApply: 'Altura de las letras en mm (Intro para aplicar)',
  textPanel: 'Texto',
  showLetteringTextPanelWording:
    'Muestra estas letras en el panel «Texto»: texto, espaciado, bordado, color, transformaciones',
}

/**
 * Kept in its own group with a single label for the thread colour of a text.
 */
export const textColourCone = {
  threadColour: 'Color del hilo',
}

/**
 * {{v}} carries the cause and ends the sentence, so no full stop is added after it.
 */
export const textTool = {
  fontListCouldNotRead: 'No se ha podido leer la lista de fuentes: {{v}}',
}

/**
 * Asks before a step that takes away text editing. lengthWordsMap has the form {{what}} needs: 3
 * words give «Esto convierte 3 palabras (…) en simples formas de letras.» It has no singular, so
 * it suits two words or more. Recolouring or moving one letter is offered through Alt+clic because
 * it does not need ungrouping. The <strong> tags are markup and must stay balanced.
 */
export const letteringUngroupConfirm = {
  lengthWordsMap: '{{length}} palabras ({{map}})',
  ungroupLettering: '¿Desagrupar las letras?',
  turnsWhatPlainLetterShapes: 'Esto convierte {{what}} en simples formas de letras.',
  textPanelNoLongerEdit: 'Después, el panel «Texto» ya no podrá cambiar el texto, la fuente ni el espaciado.',
  recolourMoveSingleLetter:
    'Para cambiar el color de una sola letra o moverla no hace falta desagrupar: haz <strong>Alt+clic</strong> en la letra.',
  ctrlZUndoesUngroup: 'Ctrl+{{key.undo}} vuelve a agruparlas.',
  ungroupAnyway: 'Desagrupar de todos modos',
  keepItEditable: 'Dejarlas editables',
}
