// A shape of the library on the cloth, as the application places it.

import { regionToLetterColumns } from '../../sidecar/pictures/strokes/region-to-letter-columns'
import { shapeFromPoints } from '../../src/main/document/commands/new-shape'
import { type LineDrawing, lineDrawings } from '../../src/renderer/tools/place-shape/line-drawing'
import { type PlacedObject, placedObjects } from '../../src/renderer/tools/place-shape/placed-objects'
import { clickedBox } from '../../src/renderer/tools/place-shape/placement'
import type { LibraryShapeDef } from '../../src/shape-library/model'
import { type DesignDocument, emptyDocument } from '../../src/shared/document/design-document'
import type { PlacedBox } from '../../src/shared/geometry/figures'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { NextObject } from '../../src/shared/sewing/next-object'

const HOOP = { width: 200, height: 200 }
const CENTRE = { x: 1000, y: 1000 }
const CORNER_MM = 3

/** Clicked into the design, or dragged to a size. */
export type Size = 'click' | number

export type Look = Pick<NextObject, 'stitch' | 'border'>

type Outline = Parameters<typeof shapeFromPoints>[0]

const boxOf = (shape: LibraryShapeDef, size: Size): PlacedBox => {
  if (size === 'click') return clickedBox(shape, CENTRE, HOOP)
  const half = (size * UNITS_PER_MM) / 2
  return { centre: CENTRE, halfWidth: half, halfHeight: half }
}

export function placedDesign(shape: LibraryShapeDef, size: Size, look: Look): DesignDocument {
  const choices = { next: look, splitsBorder: false, cornerRadiusMm: CORNER_MM }
  const objects = placedObjects(shape, boxOf(shape, size), choices)
  const drawings = lineDrawings(objects)
  const shapes = objects.map((object, i) =>
    shapeFromPoints({
      ...(structuredClone(sewnAlongLines(object, drawings[i])) as Outline),
      id: `part-${i}`,
      closed: true,
      color: '#b22234',
    }),
  )
  return { ...emptyDocument(), hoopSize: HOOP, shapes }
}

/** A drawing of lines asks the engine for them. */
function sewnAlongLines(object: PlacedObject, drawing: LineDrawing | null): PlacedObject {
  const strokes = drawing && regionToLetterColumns({ points: drawing.points, holes: drawing.holes })
  return { ...object, ...(strokes?.ok && drawing?.sewing(strokes)) }
}
