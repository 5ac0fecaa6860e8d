// The sew types as designs store them, by family, and the lists that more than one process tests against.

export const REGION_SEW_TYPES = [
  'satin',
  'fill',
  'programmableFill',
  'piping',
  'motifFill',
  'crossStitch',
  'concentricCircle',
  'radial',
  'spiral',
  'stippling',
  'netFill',
  'zigzagNet',
  'notSewn',
  'gradientFill',
  'waveFill',
  'herringbone',
  'corduroy',
  'longShort',
  'basketWeave',
  'chainFill',
  'stemFill',
  'eStitchFill',
  'honeycomb',
  'fishScale',
  'pebble',
  'brickwork',
] as const

export const LINE_SEW_TYPES = [
  'running',
  'triple',
  'zigzag',
  'motifLine',
  'stem',
  'candlewicking',
  'evStitch',
  'chain',
  'cutting',
  'steil',
] as const

export const SEW_TYPES = [...REGION_SEW_TYPES, ...LINE_SEW_TYPES] as const

export type RegionSewType = (typeof REGION_SEW_TYPES)[number]
export type LineSewType = (typeof LINE_SEW_TYPES)[number]
export type SewType = RegionSewType | LineSewType

/** Fills that show what lies under them: they cut nothing away from the objects below. */
export const SEE_THROUGH_SEW_TYPES: readonly SewType[] = [
  'gradientFill',
  'chainFill',
  'stemFill',
  'eStitchFill',
  'honeycomb',
  'fishScale',
  'pebble',
  'brickwork',
]

/** Fills sewn in sections: such an object is never sewn in reverse. */
export const SECTIONED_SEW_TYPES: readonly SewType[] = [
  'fill',
  'gradientFill',
  'waveFill',
  'herringbone',
  'corduroy',
  'longShort',
  'basketWeave',
  'chainFill',
  'stemFill',
  'eStitchFill',
]

/** Fills without an under-sew: the cloth shows between their lines, and so would the under-sew. */
export const OPEN_FILL_SEW_TYPES: readonly SewType[] = [
  'motifFill',
  'honeycomb',
  'fishScale',
  'pebble',
  'brickwork',
  'chainFill',
  'stemFill',
  'eStitchFill',
  'stippling',
  'netFill',
  'zigzagNet',
  'crossStitch',
]

/** Region sew types sewn in rows, whose density is a row pitch. */
export const ROW_PITCH_REGION_TYPES: readonly SewType[] = [
  'fill',
  'programmableFill',
  'concentricCircle',
  'piping',
  'radial',
  'spiral',
  'gradientFill',
  'waveFill',
  'herringbone',
  'corduroy',
  'longShort',
  'basketWeave',
]
