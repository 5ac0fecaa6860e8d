// The kinds of design object: regions (closed areas and satin columns) and lines.

const REGION_SHAPE_TYPES = ['straightBlock', 'curvedBlock', 'satinColumn'] as const
const LINE_SHAPE_TYPES = ['runningPattern', 'feedPattern'] as const
export const SHAPE_TYPES = [...REGION_SHAPE_TYPES, ...LINE_SHAPE_TYPES] as const

export type RegionShapeType = (typeof REGION_SHAPE_TYPES)[number]
export type LineShapeType = (typeof LINE_SHAPE_TYPES)[number]
export type ShapeType = RegionShapeType | LineShapeType

export const isRegionShape = (type: string): type is RegionShapeType =>
  (REGION_SHAPE_TYPES as readonly string[]).includes(type)

/** A closed outline that takes holes, an appliqué and stitch-direction lines: a region that is no satin column. */
export const isBlockType = (type: string): type is 'straightBlock' | 'curvedBlock' =>
  type === 'straightBlock' || type === 'curvedBlock'
