// Which part of the design a thumbnail shows.
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import { BoxGrid } from '../../../shared/geometry/box-grid'
import { remembered } from '../../../shared/remembered'
import { shapeBoxes, shapesBox } from '../../stage/objects/boxes'

/** A square in document units. */
export interface ShownSquare {
  readonly left: number
  readonly top: number
  readonly side: number
}

const MARGIN_SHARE = 0.06
/** What is smaller in the picture can't be told from a speck: then the picture shows only what lies round it. */
const LEAST_SHARE = 1 / 4

const longerSide = (box: Box) => Math.max(1, boxWidth(box), boxHeight(box))

/** The whole design, in the middle; null when there is nothing to see. */
export const wholeSquare = remembered((shapes: readonly Shape[]): ShownSquare | null => {
  const box = shapesBox(shapes)
  if (!box) return null
  const side = longerSide(box) * (1 + 2 * MARGIN_SHARE)
  const { x, y } = boxCentre(box)
  return { left: x - side / 2, top: y - side / 2, side }
})

export function squareOf(drawn: readonly Shape[], whole: ShownSquare): ShownSquare {
  const box = shapesBox(drawn)
  const side = box ? longerSide(box) / LEAST_SHARE : whole.side
  if (!box || side >= whole.side) return whole
  const { x, y } = boxCentre(box)
  const within = (from: number, least: number) => Math.min(Math.max(from, least), least + whole.side - side)
  return { left: within(x - side / 2, whole.left), top: within(y - side / 2, whole.top), side }
}

const grid = remembered((shapes: readonly Shape[]) => BoxGrid.of(shapeBoxes(shapes)))

export const shapesIn = (shapes: readonly Shape[], { left, top, side }: ShownSquare): readonly Shape[] =>
  grid(shapes)
    .meeting({ minX: left, minY: top, maxX: left + side, maxY: top + side })
    .map((place) => shapes[place])
