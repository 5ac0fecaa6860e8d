// What an object can be sewn as: one table for the bodies of regions, one for lines, one for borders, each in the order
// of its menu. The menus, the stitch pictures beside their names and the checks of what a type can do are made from
// them; a new sew type is a row here.
import type { BorderSewType } from '../document/border-attributes'
import {
  type LineSewType,
  type RegionSewType,
  ROW_PITCH_REGION_TYPES,
  type SewType,
} from '../document/sew-types'
import { sharedT } from '../localisation'

/** The headings under which menus gather the types. */
export type SewGroup = 'basic' | 'textured' | 'contour' | 'open' | 'fancy'

interface RegionRow {
  group?: SewGroup
  /** Holes stay unsewn; every other type sews across them. */
  leavesHoles?: true
  /** Its edge can be jagged or feathered. */
  takesJags?: true
  /** Its rows can open up towards one side. */
  opensUp?: true
  /** Its stitches follow the shape of the object, at no angle of their own. */
  followsShape?: true
  /** The patterns that it offers. */
  patterns?: 'fillPatterns' | 'motifPatterns'
}

export const REGION_TYPES: Readonly<Record<RegionSewType, RegionRow>> = {
  notSewn: {},
  satin: { group: 'basic', leavesHoles: true, takesJags: true, opensUp: true },
  fill: { group: 'basic', leavesHoles: true, takesJags: true, opensUp: true },
  programmableFill: { group: 'basic', opensUp: true, patterns: 'fillPatterns' },
  gradientFill: { group: 'basic', leavesHoles: true, takesJags: true },
  waveFill: { group: 'textured', leavesHoles: true, takesJags: true, opensUp: true },
  herringbone: { group: 'textured', leavesHoles: true, takesJags: true, opensUp: true },
  basketWeave: { group: 'textured', leavesHoles: true, opensUp: true },
  corduroy: { group: 'textured', leavesHoles: true, takesJags: true, opensUp: true },
  longShort: { group: 'textured', leavesHoles: true, takesJags: true, opensUp: true },
  chainFill: { group: 'textured', leavesHoles: true },
  stemFill: { group: 'textured', leavesHoles: true },
  eStitchFill: { group: 'textured', leavesHoles: true },
  piping: { group: 'contour', followsShape: true },
  concentricCircle: { group: 'contour', followsShape: true },
  radial: { group: 'contour', followsShape: true },
  spiral: { group: 'contour', followsShape: true },
  motifFill: { group: 'open', patterns: 'motifPatterns' },
  crossStitch: { group: 'open' },
  stippling: { group: 'open', followsShape: true },
  netFill: { group: 'open' },
  zigzagNet: { group: 'open' },
  honeycomb: { group: 'open', leavesHoles: true },
  fishScale: { group: 'open', leavesHoles: true },
  pebble: { group: 'open', leavesHoles: true, followsShape: true },
  brickwork: { group: 'open', leavesHoles: true },
}

type LineRow = Pick<RegionRow, 'group' | 'patterns'>

export const LINE_TYPES: Readonly<Record<LineSewType, LineRow>> = {
  running: {},
  triple: {},
  zigzag: {},
  motifLine: { patterns: 'motifPatterns' },
  stem: {},
  candlewicking: {},
  evStitch: {},
  chain: {},
  cutting: {},
  steil: {},
}

/** Designs may hold two more border types, which no menu offers. */
export type OfferedBorderType = Exclude<BorderSewType, 'motifLine' | 'evStitch'>

export const BORDER_TYPES: Readonly<Record<OfferedBorderType, { group: SewGroup }>> = {
  running: { group: 'basic' },
  triple: { group: 'basic' },
  zigzag: { group: 'basic' },
  satin: { group: 'basic' },
  stem: { group: 'basic' },
  candlewicking: { group: 'basic' },
  chain: { group: 'basic' },
  cutting: { group: 'basic' },
  ropelock: { group: 'fancy' },
  simOverlock: { group: 'fancy' },
  blanket: { group: 'fancy' },
  chevron: { group: 'fancy' },
  pearl: { group: 'fancy' },
  ladder: { group: 'fancy' },
  scallop: { group: 'fancy' },
  braid: { group: 'fancy' },
}

/** The first of each list is what an object without a pattern sews. */
export const PATTERNS = {
  fillPatterns: ['standard', 'brick', 'diamond', 'houndstooth'],
  motifPatterns: ['cross', 'diamond', 'star', 'arrow'],
} as const

export type PatternFamily = keyof typeof PATTERNS

const BODY_TYPES: Readonly<Record<SewType, RegionRow>> = { ...REGION_TYPES, ...LINE_TYPES }

export const leavesHoles = (type: SewType): boolean => BODY_TYPES[type].leavesHoles === true
export const takesJags = (type: SewType): boolean => BODY_TYPES[type].takesJags === true
export const opensUp = (type: SewType): boolean => BODY_TYPES[type].opensUp === true
export const takesDirection = (type: SewType): boolean => !BODY_TYPES[type].followsShape
/** Rows and bands have edges that can be widened against the pull of the thread; patterns of single threads have none. */
export const takesPull = (type: SewType): boolean =>
  type === 'satin' || type === 'steil' || ROW_PITCH_REGION_TYPES.includes(type)
export const patternFamily = (type: SewType): PatternFamily | undefined => BODY_TYPES[type].patterns

/** A body's or a line's type in the user's language. */
export const sewTypeLabelOf = (type: string): string =>
  (Object.hasOwn(BODY_TYPES, type) && sharedT(`app.sewTypes.${type}`)) || type
