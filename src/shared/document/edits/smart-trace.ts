import { boxCentre, boxContains, pointsBox } from '../../geometry/box'
import { laysFabric } from '../halt-record'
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

/** They are no part of the design when it is outlined again, and are merged with nothing. */
export const isSmartTraceShape = ({ id }: Pick<Shape, 'id'>): boolean =>
  outlineId(id)?.startsWith(SMART_SHAPE_ID_PREFIX) === true

/** It holds the cloth while the design is sewn, and is pulled out. */
export const isBastingBox = ({ id }: Pick<Shape, 'id'>): boolean =>
  outlineId(id)?.startsWith(BASTING_BOX_ID_PREFIX) === true

const BORDER_ID_PREFIX = `${SMART_SHAPE_ID_PREFIX}border-`

/** Less the appliqués that are finished: from the line that shows where their fabric lies up to the border that covers its edge. */
export function withoutAppliques(shapes: readonly Shape[]): readonly Shape[] {
  const finished = new Set<Shape>()
  shapes.forEach((border, end) => {
    if (!outlineId(border.id)?.startsWith(BORDER_ID_PREFIX)) return
    const edge = pointsBox(border.points)
    const isWithin = ({ points }: Shape) => {
      const box = pointsBox(points)
      return !!box && !!edge && boxContains(edge, boxCentre(box))
    }
    const start = shapes.slice(0, end).findLastIndex((line) => laysFabric(line.haltAfter) && isWithin(line))
    if (start >= 0) for (const shape of shapes.slice(start, end + 1)) if (isWithin(shape)) finished.add(shape)
  })
  return finished.size ? shapes.filter((shape) => !finished.has(shape)) : shapes
}

/** What is traced when a design is outlined. */
export const traceableShapes = (shapes: readonly Shape[]): Shape[] =>
  shapes.filter((shape) => !isSmartTraceShape(shape) && !isBastingBox(shape) && shape.points.length >= 2)
