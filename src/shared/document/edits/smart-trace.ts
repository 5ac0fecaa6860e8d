import type { Shape } from '../shape'

/** Begins the ids of the outlines that were laid round a whole design, such as cut-lines and echo rings. */
export const SMART_SHAPE_ID_PREFIX = 'smart-'
export const CUT_LINE_ID_PREFIX = `${SMART_SHAPE_ID_PREFIX}cutline-`
export const ECHO_RING_ID_PREFIX = `${CUT_LINE_ID_PREFIX}echo-`
export const BASTING_BOX_ID_PREFIX = 'baste-'
/** Begins the id of a group of what was outlined together, and its outlines. */
export const TRACED_GROUP_ID_PREFIX = 'smartgrp-'

/** The id that an outline was made with, which its copies still tell. */
export const outlineId = (id: string): string | undefined =>
  /^(?:dup-\d+-\d+-)?((?:smart|baste)-.+)/.exec(id)?.[1]

/** The contours of one outline have the same, and so do those of its copy. */
export const outlineKey = (id: string): string | undefined =>
  outlineId(id) && id.replace(/^(dup-\d+)-\d+|-\d+$/g, '$1')

/** They are no part of the design when it is outlined again, and are merged with nothing. */
export const isSmartTraceShape = ({ id }: Pick<Shape, 'id'>): boolean =>
  outlineId(id)?.startsWith(SMART_SHAPE_ID_PREFIX) === true

/** Along it fabric is cut. Echo rings are made as it is. */
export const isCutLine = ({ id }: Pick<Shape, 'id'>): boolean => {
  const made = outlineId(id) ?? ''
  return made.startsWith(CUT_LINE_ID_PREFIX) && !made.startsWith(ECHO_RING_ID_PREFIX)
}

/** It holds the cloth while the design is sewn, and is pulled out. */
export const isBastingBox = ({ id }: Pick<Shape, 'id'>): boolean =>
  outlineId(id)?.startsWith(BASTING_BOX_ID_PREFIX) === true

/** What is traced when a design is outlined. */
export const traceableShapes = (shapes: readonly Shape[]): Shape[] =>
  shapes.filter((shape) => !isSmartTraceShape(shape) && !isBastingBox(shape) && shape.points.length >= 2)
