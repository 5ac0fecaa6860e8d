/**
 * Supplies the Spanish wording for choosing stitches: hints and mixed-selection labels, then the
 * names of stitch types, their groups, underlay, patterns and border locks. It is plain data, so
 * the keys are the fixed part and only the values are prose to edit. Text in double braces is
 * filled in by the caller and must keep its exact name. A suffix of _one or _other marks the
 * singular and plural of one message, chosen by count: 1 gives «1 objeto», 3 gives «3 objetos».
 */
export const sewTypeSelector = {
  howObjectStitchedChangingRegenerates:
    'Cómo se borda este objeto. Al cambiarlo se generan de nuevo sus puntadas (se puede deshacer).',
  columnsStaySatin:
    'Las columnas de satén siempre se bordan en satén. Para elegir la puntada de los demás objetos, selecciónalos sin las columnas.',
  linesSewOtherwise:
    'Las formas y las líneas tienen puntadas distintas. Para elegir una, selecciona solo formas o solo líneas.',
  mixedIncludesSatinColumn: 'Varias (hay columnas de satén)',
  mixedIncludesWord: 'Varias (con {{word}})',
  mixedRegionLine: 'Varias (formas y líneas)',
  objects_one: '{{count}} objeto',
  objects_other: '{{count}} objetos',
  stitchType: 'Puntada',
  theseObjectsHaveDifferentStitch:
    'Estos objetos tienen tipos de puntada distintos. El que elijas se aplicará a todos.',
}

/**
 * The hint quotes the choice «Ninguno» as the user reads it, so a new wording for that choice has
 * to be repeated here. It also makes a promise: picking no border keeps the border's settings for
 * later instead of discarding them.
 */
export const borderSewTypeSelector = {
  borderType: 'Borde',
  howBorderStitched:
    'Con qué puntada se hace el borde de este objeto. «Ninguno» conserva tus ajustes para más tarde',
}

/**
 * The one-word headings are feminine plural because they agree with an implied «puntadas»; a new
 * heading should follow suit, or use an invariable phrase such as «Con textura».
 */
export const sewGroups = {
  basic: 'Básicas',
  contour: 'De contorno',
  fancy: 'Decorativas',
  open: 'Abiertas',
  textured: 'Con textura',
}

/**
 * Where a stitch exists both as a line and as a fill, the word «Relleno» is what tells them apart:
 * chain is «Cadeneta» and chainFill «Relleno de cadeneta», stem is «Punto de tallo» and stemFill
 * «Relleno de tallo». Dropping it would leave two choices with nearly the same name. Some values
 * describe the result instead of translating the key, such as «Paralelo al borde» for piping and
 * «Satén de ancho fijo» for steil. The words for running, triple and zigzag recur in the
 * outline-levelling messages of the autofix panel, so change them together.
 */
export const sewTypes = {
  basketWeave: 'Cestería',
  blanket: 'Festón',
  braid: 'Trenza',
  brickwork: 'Ladrillo',
  candlewicking: 'Punto de nudo',
  chain: 'Cadeneta',
  chainFill: 'Relleno de cadeneta',
  chevron: 'Chevrón',
  concentricCircle: 'Concéntrico',
  corduroy: 'Pana',
  crossStitch: 'Punto de cruz',
  cutting: 'Línea de corte',
  eStitch: 'Punto en E',
  eStitchFill: 'Relleno en E',
  evStitch: 'Punto en E/V',
  fill: 'Relleno',
  fishScale: 'Escamas',
  gradientFill: 'Relleno degradado',
  herringbone: 'Espiga',
  honeycomb: 'Panal',
  ladder: 'Escalera',
  longShort: 'Largo y corto',
  motifFill: 'Relleno de motivos',
  motifLine: 'Motivo',
  netFill: 'Relleno de red',
  notSewn: 'Sin bordar',
  pearl: 'Perlas',
  pebble: 'Guijarros',
  piping: 'Paralelo al borde',
  programmableFill: 'Relleno con dibujo',
  radial: 'Radial',
  ropelock: 'Cordón',
  running: 'Pespunte',
  satin: 'Satén',
  scallop: 'Ondas',
  simOverlock: 'Falso overlock',
  spiral: 'Espiral',
  steil: 'Satén de ancho fijo',
  stem: 'Punto de tallo',
  stemFill: 'Relleno de tallo',
  stippling: 'Meandros',
  triple: 'Pespunte triple',
  waveFill: 'Relleno ondulado',
  zigzag: 'Zigzag',
  zigzagNet: 'Red en zigzag',
}

/**
 * The autofix message about «refuerzo en cuadrícula → zigzag» uses the same words as grid and
 * zigzag here; keep them in step so the user recognises the setting.
 */
export const underSew = {
  center: 'Centro',
  edges: 'Bordes',
  grid: 'Cuadrícula',
  zigzag: 'Zigzag',
}

/**
 * «Ladrillo» is also the name of the brickwork stitch type. The entries are separate, so rewording
 * one leaves the other as it was.
 */
export const fillPatterns = {
  standard: 'Estándar',
  brick: 'Ladrillo',
  diamond: 'Rombo',
  houndstooth: 'Pata de gallo',
}

/**
 * «Rombo» repeats the fill pattern of that name; the two strings are independent and can diverge.
 */
export const motifPatterns = {
  cross: 'Cruz',
  diamond: 'Rombo',
  star: 'Estrella',
  arrow: 'Flecha',
}

/**
 * These are descriptions of the effect, not names. innerLockdownRun and innerRail both speak of a
 * running stitch along the inner edge, so «que sujeta el borde» is the part that separates them.
 * bothRails differs from innerRail by putting a line on each edge.
 */
export const fancyBorderLock = {
  ropelock: 'Una segunda pasada alrededor de cada hebra, para que el cordón resalte',
  innerLockdownRun: 'Un pespunte por el borde interior que sujeta el borde',
  innerRail: 'Una línea de pespunte por el borde interior',
  bothRails: 'Una línea de pespunte por cada borde',
}
