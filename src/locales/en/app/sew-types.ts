// The names of stitch types and patterns. Each sew type needs one here.
import type { CoverType, TackdownType } from '../../../shared/document/settings/applique-attributes'
import type { UnderlayPattern } from '../../../shared/document/settings/sew-attributes'
import type {
  BandLock,
  BorderSewType,
  PATTERNS,
  SewGroup,
  SewType,
} from '../../../shared/document/settings/sew-types'

/**
 * The mixed texts stand in for a single stitch type when the selection has no common one. Shapes
 * and lines have different sets of types, so a choice is asked for only after one kind is selected
 * alone.
 */
export const sewTypeSelector = {
  howObjectStitchedChangingRegenerates:
    'How this object is stitched. Changing it regenerates its stitches (Ctrl+{{key.undo}} undoes it).',
  columnsStaySatin:
    'Satin columns are always sewn as satin. To choose a stitch type for the other objects, select them without the columns.',
  linesSewOtherwise:
    'Shapes and lines have different stitch types. To choose one, select only shapes or only lines.',
  mixedIncludesSatinColumn: 'Mixed - includes a satin column',
  mixedIncludesWord: 'Mixed - with {{word}}',
  mixedRegionLine: 'Mixed - region + line',
  objects_one: '{{count}} object',
  objects_other: '{{count}} objects',
  stitchType: 'Stitch Type',
  theseObjectsHaveDifferentStitch:
    'These objects have different stitch types. Picking one applies it to all of them.',
}

/**
 * Choosing None stops the border but does not discard its settings, and the hint says so because
 * the user could otherwise fear losing them.
 */
export const borderSewTypeSelector = {
  borderType: 'Border Type',
  howBorderStitched: "How this object's border is stitched. None keeps your settings for later",
}

/**
 * The Record type makes the compiler demand a heading for every SewGroup and refuse a key that is
 * not one.
 */
export const sewGroups: Record<SewGroup, string> = {
  basic: 'Basic',
  contour: 'Contour',
  fancy: 'Fancy',
  open: 'Open',
  textured: 'Textured',
}

/**
 * One table for four unions: a type that belongs to several of them has a single name here, so
 * rewording it changes the name for all of them. A new member of any of the unions fails to
 * compile until it is named.
 */
export const sewTypes: Record<SewType | BorderSewType | TackdownType | CoverType, string> = {
  basketWeave: 'Basket Weave',
  blanket: 'Blanket',
  braid: 'Braid',
  brickwork: 'Brickwork',
  candlewicking: 'Candlewicking',
  chain: 'Chain',
  chainFill: 'Chain Fill',
  chevron: 'Chevron',
  concentricCircle: 'Concentric',
  corduroy: 'Corduroy',
  crossStitch: 'Cross Stitch',
  cutting: 'Cutting',
  eStitch: 'E-stitch',
  eStitchFill: 'E-stitch Fill',
  evStitch: 'E/V Stitch',
  fill: 'Fill',
  fishScale: 'Fish Scale',
  gradientFill: 'Gradient Fill',
  herringbone: 'Herringbone',
  honeycomb: 'Honeycomb',
  ladder: 'Ladder',
  longShort: 'Long & Short',
  motifFill: 'Motif Fill',
  motifLine: 'Motif',
  netFill: 'Net Fill',
  notSewn: 'Not sewn',
  pearl: 'Pearl',
  pebble: 'Pebble',
  piping: 'Piping',
  programmableFill: 'Prog. Fill',
  radial: 'Radial',
  ropelock: 'Ropelock',
  running: 'Running',
  satin: 'Satin',
  scallop: 'Scallop',
  simOverlock: 'Sim-Overlock',
  spiral: 'Spiral',
  steil: 'Steil',
  stem: 'Stem',
  stemFill: 'Stem Fill',
  stippling: 'Stippling',
  triple: 'Triple',
  waveFill: 'Wave Fill',
  zigzag: 'Zigzag',
  zigzagNet: 'Zigzag Net',
}

/**
 * Keys keep the spelling of UnderlayPattern, so center stays as it is while the text reads
 * "Centre".
 */
export const underSew: Record<UnderlayPattern, string> = {
  center: 'Centre',
  edges: 'Edges',
  grid: 'Grid',
  zigzag: 'Zigzag',
}

/**
 * The keys come from the entries of the PATTERNS list itself, so a pattern added there needs a
 * name here. PATTERNS is imported as a type only, which loads nothing at run time.
 */
export const fillPatterns: Record<(typeof PATTERNS.fillPatterns)[number], string> = {
  standard: 'Standard',
  brick: 'Brick',
  diamond: 'Diamond',
  houndstooth: 'Houndstooth',
}

/**
 * Shares the key diamond with fillPatterns, but the two names are separate and can be worded
 * differently.
 */
export const motifPatterns: Record<(typeof PATTERNS.motifPatterns)[number], string> = {
  cross: 'Cross',
  diamond: 'Diamond',
  star: 'Star',
  arrow: 'Arrow',
}

/**
 * These are descriptions of what each lock sews, not short names like those in the tables above.
 */
export const fancyBorderLock: Record<BandLock, string> = {
  ropelock: 'A second run round each strand, so that the rope stands out',
  innerLockdownRun: 'A running line along the inner edge that holds the border down',
  innerRail: 'A rail of running stitches along the inner edge',
  bothRails: 'A rail of running stitches along both edges',
}
