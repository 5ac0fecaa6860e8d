/**
 * Gives French names to stitch types, their groups, underlay, fill patterns and motifs, and words
 * the selectors that offer them. The keys stand for the choices and the strings are what the user
 * reads, so a name can be reworded without touching a key. When the selected objects differ, the
 * mixed labels replace a single name, and the longer hints explain why a choice may need a
 * narrower selection.
 */
export const sewTypeSelector = {
  howObjectStitchedChangingRegenerates:
    'Comment cet objet est brodé. En changer recrée ses points (peut être annulé).',
  columnsStaySatin:
    'Les colonnes de satin sont toujours brodées en satin. Pour choisir le point des autres objets, sélectionnez-les sans les colonnes.',
  linesSewOtherwise:
    'Les formes et les lignes ont des points différents. Pour en choisir un, ne sélectionnez que des formes ou que des lignes.',
  mixedIncludesSatinColumn: 'Divers, dont satin',
  mixedIncludesWord: 'Divers, dont {{word}}',
  mixedRegionLine: 'Divers, dont ligne',
  objects_one: '{{count}} objet',
  objects_other: '{{count}} objets',
  stitchType: 'Point',
  theseObjectsHaveDifferentStitch:
    "Ces objets ont des types de point différents. Celui que vous choisissez s'applique à tous.",
}

/**
 * Choosing "Aucune" is described as keeping the border settings, so the text promises that turning
 * a border off loses nothing.
 */
export const borderSewTypeSelector = {
  borderType: 'Bordure',
  howBorderStitched:
    'Comment la bordure de cet objet est brodée. « Aucune » garde vos réglages pour plus tard',
}

/**
 * Headings are masculine plural or neutral phrases, so that they agree with "points".
 */
export const sewGroups = {
  basic: 'De base',
  contour: 'Suivant la forme',
  fancy: 'Décoratifs',
  open: 'Ajourés',
  textured: 'Texturés',
}

/**
 * Where a stitch exists both as a line and as a fill, the plural marks the fill: "Chaînette" is
 * the line and "Chaînettes" the fill. Losing that final s would make two choices look alike.
 */
export const sewTypes = {
  basketWeave: 'Vannerie',
  blanket: 'Point de languette',
  braid: 'Tresse',
  brickwork: 'Briques',
  candlewicking: 'Point noué',
  chain: 'Chaînette',
  chainFill: 'Chaînettes',
  chevron: 'Chevron',
  concentricCircle: 'Concentrique',
  corduroy: 'Côtelé',
  crossStitch: 'Point de croix',
  cutting: 'Ligne de coupe',
  eStitch: 'Point en E',
  eStitchFill: 'Points en E',
  evStitch: 'Point en E/V',
  fill: 'Tatami',
  fishScale: 'Écailles',
  gradientFill: 'Dégradé',
  herringbone: 'Arête de poisson',
  honeycomb: "Nid d'abeille",
  ladder: 'Échelle',
  longShort: 'Passé empiétant',
  motifFill: 'Motifs',
  motifLine: 'Motif',
  netFill: 'Filet',
  notSewn: 'Non brodé',
  pearl: 'Perles',
  pebble: 'Galets',
  piping: 'Parallèle au bord',
  programmableFill: 'Tatami à motif',
  radial: 'Rayonnant',
  ropelock: 'Cordon',
  running: 'Point droit',
  satin: 'Satin',
  scallop: 'Festons',
  simOverlock: 'Faux surjet',
  spiral: 'Spirale',
  steil: 'Ligne de satin',
  stem: 'Point de tige',
  stemFill: 'Points de tige',
  stippling: 'Vermicelles',
  triple: 'Point triple',
  waveFill: 'Vagues',
  zigzag: 'Zigzag',
  zigzagNet: 'Filet en zigzag',
}

export const underSew = {
  center: 'Centre',
  edges: 'Bords',
  grid: 'Grille',
  zigzag: 'Zigzag',
}

export const fillPatterns = {
  standard: 'Standard',
  brick: 'Brique',
  diamond: 'Losange',
  houndstooth: 'Pied-de-poule',
}

export const motifPatterns = {
  cross: 'Croix',
  diamond: 'Losange',
  star: 'Étoile',
  arrow: 'Flèche',
}

/**
 * Explains what the extra pass adds to a decorative border; the last two differ in covering the
 * inner edge or both edges.
 */
export const fancyBorderLock = {
  ropelock: 'Un second passage autour de chaque brin, pour que le cordon ressorte',
  innerLockdownRun: 'Un point droit le long du bord intérieur, qui maintient la bordure',
  innerRail: 'Une ligne de points droits le long du bord intérieur',
  bothRails: 'Une ligne de points droits le long de chacun des deux bords',
}
