import type { Shape } from '../shape'

/** Begins the ids of the outlines that were laid round a whole design, such as cut-lines and echo rings. */
export const SMART_SHAPE_ID_PREFIX = 'smart-'
export const ECHO_RING_ID_PREFIX = `${SMART_SHAPE_ID_PREFIX}cutline-echo-`
export const BASTING_BOX_ID_PREFIX = 'baste-'

/** They are no part of the design when it is outlined again, and are merged with nothing. */
export const isSmartTraceShape = ({ id }: Pick<Shape, 'id'>): boolean => id.startsWith(SMART_SHAPE_ID_PREFIX)

/** What is traced when a design is outlined. */
export const traceableShapes = (shapes: readonly Shape[]): Shape[] =>
  shapes.filter((shape) => !isSmartTraceShape(shape) && shape.points.length >= 2)
