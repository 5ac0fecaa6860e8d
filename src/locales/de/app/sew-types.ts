/**
 * Supplies the German names of stitch types, their groups, underlays and patterns, along with the
 * hints of the selectors that offer them. The name tables give one label per key, while the
 * selector texts explain what a choice does to a selection. Satin columns stay satin, and shapes
 * and lines have separate types, so a mixed selection has to be narrowed before one type can be
 * set.
 */
export const sewTypeSelector = {
  howObjectStitchedChangingRegenerates:
    'Wie dieses Objekt gestickt wird. Eine Änderung erzeugt seine Stiche neu (lässt sich rückgängig machen).',
  columnsStaySatin:
    'Satinstreifen werden immer in Satin gestickt. Um die Stichart der übrigen Objekte festzulegen, wählen Sie diese ohne die Satinstreifen aus.',
  linesSewOtherwise:
    'Formen und Linien haben verschiedene Sticharten. Wählen Sie nur Formen oder nur Linien aus, um eine festzulegen.',
  mixedIncludesSatinColumn: 'Gemischt, mit Satin',
  mixedIncludesWord: 'Gemischt, mit {{word}}',
  mixedRegionLine: 'Fläche + Linie',
  objects_one: '{{count}} Objekt',
  objects_other: '{{count}} Objekte',
  stitchType: 'Stichart',
  theseObjectsHaveDifferentStitch:
    'Diese Objekte haben verschiedene Sticharten. Wenn Sie eine wählen, gilt sie für alle.',
}

/**
 * „Keine“ turns the border off without discarding its settings, which the hint says so that users
 * need not fear losing them.
 */
export const borderSewTypeSelector = {
  borderType: 'Randart',
  howBorderStitched:
    'Wie der Rand dieses Objekts gestickt wird. Bei „Keine“ bleiben Ihre Einstellungen für später erhalten',
}

/**
 * Headings that sort the types by character; they are adjectives, not type names.
 */
export const sewGroups = {
  basic: 'Einfach',
  contour: 'Konturfolgend',
  fancy: 'Dekorativ',
  open: 'Offen',
  textured: 'Strukturiert',
}

/**
 * Several techniques exist both as a line and as a fill, such as chain and chainFill or stem and
 * stemFill, so the labels must keep the two apart.
 */
export const sewTypes = {
  basketWeave: 'Korbgeflecht',
  blanket: 'Festonstich',
  braid: 'Flechtzopf',
  brickwork: 'Mauerwerk',
  candlewicking: 'Knötchenstich',
  chain: 'Kettenstich',
  chainFill: 'Kettenfüllung',
  chevron: 'Chevron',
  concentricCircle: 'Konzentrisch',
  corduroy: 'Cord',
  crossStitch: 'Kreuzstich',
  cutting: 'Schnittlinie',
  eStitch: 'E-Stich',
  eStitchFill: 'E-Stich-Füllung',
  evStitch: 'E/V-Stich',
  fill: 'Füllung',
  fishScale: 'Fischschuppen',
  gradientFill: 'Verlaufsfüllung',
  herringbone: 'Fischgrat',
  honeycomb: 'Waben',
  ladder: 'Leiter',
  longShort: 'Lang & Kurz',
  motifFill: 'Motivfüllung',
  motifLine: 'Motiv',
  netFill: 'Netzfüllung',
  notSewn: 'Nicht gestickt',
  pearl: 'Perlen',
  pebble: 'Kiesel',
  piping: 'Konturlinien',
  programmableFill: 'Musterfüllung',
  radial: 'Radial',
  ropelock: 'Kordel',
  running: 'Laufstich',
  satin: 'Satin',
  scallop: 'Bogenkante',
  simOverlock: 'Overlock-Optik',
  spiral: 'Spirale',
  steil: 'Satinlinie',
  stem: 'Stielstich',
  stemFill: 'Stielstichfüllung',
  stippling: 'Mäander',
  triple: 'Dreifachstich',
  waveFill: 'Wellenfüllung',
  zigzag: 'Zickzack',
  zigzagNet: 'Zickzacknetz',
}

/**
 * Underlay names. Some words recur in other tables, but each has its own key and can be reworded
 * alone.
 */
export const underSew = {
  center: 'Mitte',
  edges: 'Kanten',
  grid: 'Raster',
  zigzag: 'Zickzack',
}

/**
 * „Ziegel“ differs from „Mauerwerk“ in sewTypes, which keeps the pattern distinct from the stitch
 * type.
 */
export const fillPatterns = {
  standard: 'Standard',
  brick: 'Ziegel',
  diamond: 'Raute',
  houndstooth: 'Hahnentritt',
}

/**
 * Names of the single figures that a motif repeats.
 */
export const motifPatterns = {
  cross: 'Kreuz',
  diamond: 'Raute',
  star: 'Stern',
  arrow: 'Pfeil',
}

/**
 * Describes what an extra securing run adds; innerRail and bothRails differ in whether one edge or
 * two get a line.
 */
export const fancyBorderLock = {
  ropelock: 'Ein zweiter Lauf um jeden Strang, damit die Kordel hervortritt',
  innerLockdownRun: 'Eine Laufstichlinie an der Innenkante, die den Rand festhält',
  innerRail: 'Eine Linie aus Laufstichen an der Innenkante',
  bothRails: 'Eine Linie aus Laufstichen an beiden Kanten',
}
