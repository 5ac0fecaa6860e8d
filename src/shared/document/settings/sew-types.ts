// Every way to sew and what it can do: one table for the bodies of regions, one for lines, one for borders, each in the
// order of its menu. The schemas of designs, the menus and all checks of what a type can do are made from them. A new
// type is a row here; the compiler then names what it lacks: the function that sews it, its picture and its name.
import { CLOSED_ROWS_MM, COMMERCIAL_DENSITY, SATIN_AREA_CROSSINGS } from './densities'

/** The headings under which menus gather the types. */
export type SewGroup = 'basic' | 'textured' | 'contour' | 'open' | 'fancy'

/** What `patternId` chooses from. The first of each list is what an object without a pattern sews. */
export const PATTERNS = {
  fillPatterns: ['standard', 'brick', 'diamond', 'houndstooth'],
  motifPatterns: ['cross', 'diamond', 'star', 'arrow'],
} as const

export type PatternFamily = keyof typeof PATTERNS

type BodyTrait =
  /** Holes stay unsewn; every other type sews across them. */
  | 'leavesHoles'
  /** Its edge can be jagged or feathered. */
  | 'takesJags'
  /** Its rows can open up towards one side. */
  | 'opensUp'
  /** Its stitches follow the shape of the object, at no angle of their own. */
  | 'followsShape'
  /** Sewn in sections: such an object is never sewn in reverse. */
  | 'sectioned'
  /** Shows what lies under it: it cuts nothing away from the objects below. */
  | 'seeThrough'
  /** Rows with gaps in which a travel beneath them would show. */
  | 'showsTravels'
  /** Fades towards a side, or is woven like cloth: all parts of a drawing lie the same way. */
  | 'showsItsLie'
  /** A line of figures. */
  | 'figured'

interface BodyRow {
  group?: SewGroup
  /**
   * Satin and rows cover the cloth; the density of rows is their pitch. Between the lines of an open fill the cloth shows,
   * and so would an under-sew: it has none. A band is a satin along a line.
   */
  laid?: 'satin' | 'rows' | 'open' | 'band'
  is?: readonly BodyTrait[]
  patterns?: PatternFamily
}

const REGIONS = {
  notSewn: {},
  satin: { group: 'basic', laid: 'satin', is: ['leavesHoles', 'takesJags', 'opensUp'] },
  fill: { group: 'basic', laid: 'rows', is: ['leavesHoles', 'takesJags', 'opensUp', 'sectioned'] },
  programmableFill: { group: 'basic', laid: 'rows', is: ['opensUp'], patterns: 'fillPatterns' },
  gradientFill: {
    group: 'basic',
    laid: 'rows',
    is: ['leavesHoles', 'takesJags', 'sectioned', 'seeThrough', 'showsItsLie'],
  },
  waveFill: { group: 'textured', laid: 'rows', is: ['leavesHoles', 'takesJags', 'opensUp', 'sectioned'] },
  herringbone: {
    group: 'textured',
    laid: 'rows',
    is: ['leavesHoles', 'takesJags', 'opensUp', 'sectioned', 'showsItsLie'],
  },
  basketWeave: {
    group: 'textured',
    laid: 'rows',
    is: ['leavesHoles', 'opensUp', 'sectioned', 'showsItsLie'],
  },
  corduroy: { group: 'textured', laid: 'rows', is: ['leavesHoles', 'takesJags', 'opensUp', 'sectioned'] },
  longShort: { group: 'textured', laid: 'rows', is: ['leavesHoles', 'takesJags', 'opensUp', 'sectioned'] },
  chainFill: { group: 'textured', laid: 'open', is: ['leavesHoles', 'sectioned', 'seeThrough'] },
  stemFill: { group: 'textured', laid: 'open', is: ['leavesHoles', 'sectioned', 'seeThrough'] },
  eStitchFill: { group: 'textured', laid: 'open', is: ['leavesHoles', 'sectioned', 'seeThrough'] },
  piping: { group: 'contour', laid: 'rows', is: ['followsShape', 'showsTravels'] },
  concentricCircle: { group: 'contour', laid: 'rows', is: ['followsShape'] },
  radial: { group: 'contour', laid: 'rows', is: ['followsShape'] },
  spiral: { group: 'contour', laid: 'rows', is: ['followsShape'] },
  motifFill: { group: 'open', laid: 'open', patterns: 'motifPatterns' },
  crossStitch: { group: 'open', laid: 'open' },
  stippling: { group: 'open', laid: 'open', is: ['followsShape'] },
  netFill: { group: 'open', laid: 'open' },
  zigzagNet: { group: 'open', laid: 'open' },
  honeycomb: { group: 'open', laid: 'open', is: ['leavesHoles', 'seeThrough'] },
  fishScale: { group: 'open', laid: 'open', is: ['leavesHoles', 'seeThrough'] },
  pebble: { group: 'open', laid: 'open', is: ['leavesHoles', 'seeThrough', 'followsShape'] },
  brickwork: { group: 'open', laid: 'open', is: ['leavesHoles', 'seeThrough'] },
} as const satisfies Record<string, BodyRow>

const LINES = {
  running: {},
  triple: {},
  zigzag: {},
  motifLine: { is: ['figured'], patterns: 'motifPatterns' },
  stem: {},
  candlewicking: { is: ['figured'] },
  evStitch: {},
  chain: { is: ['figured'] },
  cutting: {},
  steil: { laid: 'band' },
} as const satisfies Record<string, BodyRow>

interface BorderRow {
  /** Designs may hold a border without a group, but no menu offers it. */
  group?: SewGroup
  /** It lays a band of a width rather than a line. */
  band?: true
  /** What it starts with; absent is that of a running line. */
  density?: number
}

export type BorderCornerStyle = 'rounded' | 'sharp'

interface FancyBorderRow extends BorderRow {
  leastWidthMm: number
  /** Unless the border or the object sets another. */
  corner: BorderCornerStyle
  /** The companion run that it can do without, by its words in the catalogue. */
  lock?: 'ropelock' | 'innerLockdownRun' | 'innerRail' | 'bothRails'
}

/** Borders that stamp a pattern along a band. */
export const FANCY_BORDERS = {
  ropelock: { group: 'fancy', band: true, leastWidthMm: 3, corner: 'sharp', lock: 'ropelock' },
  simOverlock: { group: 'fancy', band: true, leastWidthMm: 2, corner: 'rounded', lock: 'innerLockdownRun' },
  blanket: { group: 'fancy', band: true, leastWidthMm: 2, corner: 'rounded' },
  chevron: { group: 'fancy', band: true, leastWidthMm: 2.5, corner: 'sharp' },
  pearl: { group: 'fancy', band: true, leastWidthMm: 2, corner: 'rounded', lock: 'innerRail' },
  ladder: { group: 'fancy', band: true, leastWidthMm: 2, corner: 'rounded', lock: 'bothRails' },
  scallop: { group: 'fancy', band: true, leastWidthMm: 2.5, corner: 'rounded', lock: 'innerLockdownRun' },
  braid: { group: 'fancy', band: true, leastWidthMm: 3, corner: 'sharp' },
} as const satisfies Record<string, FancyBorderRow>

const BORDERS = {
  running: { group: 'basic' },
  triple: { group: 'basic', density: COMMERCIAL_DENSITY.TRIPLE },
  zigzag: { group: 'basic', band: true },
  satin: { group: 'basic', band: true, density: COMMERCIAL_DENSITY.SATIN_BORDER },
  motifLine: {},
  stem: { group: 'basic' },
  candlewicking: { group: 'basic' },
  evStitch: {},
  chain: { group: 'basic' },
  cutting: { group: 'basic' },
  ...FANCY_BORDERS,
} as const satisfies Record<string, BorderRow>

export type RegionSewType = keyof typeof REGIONS
export type LineSewType = keyof typeof LINES
export type SewType = RegionSewType | LineSewType
export type FancyBorderSewType = keyof typeof FANCY_BORDERS
export type BorderSewType = keyof typeof BORDERS

/** The catalogue names the companion runs of fancy borders by these words. */
export type BandLock = NonNullable<FancyBorderRow['lock']>

const namesOf = <Name extends string>(table: Readonly<Record<Name, unknown>>) => Object.keys(table) as Name[]

export const REGION_SEW_TYPES: readonly RegionSewType[] = namesOf(REGIONS)
export const LINE_SEW_TYPES: readonly LineSewType[] = namesOf(LINES)
export const SEW_TYPES: readonly SewType[] = [...REGION_SEW_TYPES, ...LINE_SEW_TYPES]
export const BORDER_SEW_TYPES: readonly BorderSewType[] = namesOf(BORDERS)

const BODIES: Readonly<Record<SewType, BodyRow>> = { ...REGIONS, ...LINES }
const borders: Readonly<Record<BorderSewType, BorderRow>> = BORDERS

const bodyIs = (trait: BodyTrait) => (type: SewType) => BODIES[type].is?.includes(trait) === true

export const leavesHoles = bodyIs('leavesHoles')
export const takesJags = bodyIs('takesJags')
export const opensUp = bodyIs('opensUp')
export const isSectioned = bodyIs('sectioned')
export const isSeeThrough = bodyIs('seeThrough')
const followsShape = bodyIs('followsShape')
const showsTravels = bodyIs('showsTravels')

export const takesDirection = (type: SewType): boolean => !followsShape(type)
export const isSewnInRows = (type: SewType): boolean => BODIES[type].laid === 'rows'
export const isOpenFill = (type: SewType): boolean => BODIES[type].laid === 'open'
/** Whether one sees of a stitch which way it lies. Figures stand on something, too. */
export const showsItsLie = (type: SewType): boolean => isOpenFill(type) || bodyIs('showsItsLie')(type)
/** Whether the density sets how large figures are, and not how far apart stitches lie. */
export const densitySizesFigures = (type: SewType | BorderSewType): boolean =>
  type in BODIES && (isOpenFill(type as SewType) || bodyIs('figured')(type as SewType))
export const sewsAcrossHoles = (type: SewType): boolean =>
  (isSewnInRows(type) || isOpenFill(type)) && !leavesHoles(type)
/**
 * Whether cloth shows between the rows of an area, and so would an under-sew, or a way from part to part.
 * @param pitchMm 1 / density
 */
export const isLightCover = (type: SewType, pitchMm: number): boolean =>
  BODIES[type].laid === 'satin'
    ? pitchMm / SATIN_AREA_CROSSINGS > CLOSED_ROWS_MM
    : isSewnInRows(type) && pitchMm > CLOSED_ROWS_MM
/** Rows and bands have edges that can be widened against the pull of the thread; patterns of single threads have none. */
export const takesPull = (type: SewType): boolean => BODIES[type].laid !== undefined && !isOpenFill(type)
/** Whether a travel beneath an area of this type stays unseen. */
export const hidesTravels = (type: SewType): boolean =>
  (BODIES[type].laid === 'satin' || isSewnInRows(type)) && !isSeeThrough(type) && !showsTravels(type)
export const patternFamily = (type: SewType): PatternFamily | undefined => BODIES[type].patterns
export const bodyGroup = (type: SewType): SewGroup | undefined => BODIES[type].group

export const borderGroup = (type: BorderSewType): SewGroup | undefined => borders[type].group
export const borderDensity = (type: BorderSewType): number =>
  borders[type].density ?? COMMERCIAL_DENSITY.RUNNING
export const isBandBorder = (type: BorderSewType): boolean => borders[type].band === true
/** What a fancy border has beyond the others; null for any other type. */
export const fancyBorder = (type: BorderSewType): Readonly<FancyBorderRow> | null =>
  Object.hasOwn(FANCY_BORDERS, type) ? FANCY_BORDERS[type as FancyBorderSewType] : null
