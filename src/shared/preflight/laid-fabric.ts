// Fabric of an appliqué is laid on the line that shows its place and cut back along another, round the same middle. Nobody can be kept
// from deleting one of the two, or its halt.
import { outlineId, SMART_SHAPE_ID_PREFIX } from '../document/edits/smart-trace'
import { laysFabric } from '../document/halt-record'
import { type Shape, sewsSomething } from '../document/shape'
import { boxCentre, pointsBox } from '../geometry/box'
import { pointDistance } from '../geometry/point'

/** So far apart, in document units, the middles of two lines round one piece of fabric may lie. */
const SAME_MIDDLE = 20

const TACK_DOWN = `${SMART_SHAPE_ID_PREFIX}tackdown-`

const isLaid = ({ haltAfter }: Shape) => laysFabric(haltAfter)
const isCut = ({ haltAfter }: Shape) => haltAfter === 'cutFabric'
const isHeld = ({ id }: Shape) => outlineId(id)?.startsWith(TACK_DOWN) === true

/** What cuts or holds fabric that is never laid, and what places fabric that is never cut back. */
export function fabricFaults(design: readonly Shape[]): { notLaid: Shape[]; notCut: Shape[] } {
  const shapes = design.filter((shape) => shape.closed && sewsSomething(shape))
  return {
    notLaid: shapes.filter(
      (shape, place) =>
        (isCut(shape) || isHeld(shape)) && !shapes.slice(0, place).some(isRound(shape, isLaid)),
    ),
    notCut: shapes.filter(
      (shape, place) =>
        shape.haltAfter === 'layFabric' && !shapes.slice(place + 1).some(isRound(shape, isCut)),
    ),
  }
}

const middleOf = ({ points }: Shape) => boxCentre(pointsBox(points)!)

const isRound = (shape: Shape, isMeant: (other: Shape) => boolean) => (other: Shape) =>
  isMeant(other) && pointDistance(middleOf(other), middleOf(shape)) < SAME_MIDDLE
