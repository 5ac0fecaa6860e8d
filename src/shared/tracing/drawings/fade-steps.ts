// A soft cheek may be drawn in many discs, each a little smaller and a little redder than the one beneath. In thread they would be
// hard rings: a few broad patches look softer.
import { boxContainsBox, boxExpanded, boxesMeet, boxWidth, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { polylineNearest } from '../../geometry/polyline'
import { ringContains } from '../../geometry/ring'
import { type DrawnDetail, looksAlike } from './fine-detail'

/** Fewer steps were drawn to be seen. */
const FEWEST = 8
// Lengths are document units.
const BROADEST_STEP = 25
/** A narrower fade has no room for a second patch on the first. */
const NARROW = 60
/** So far a step may lie beside the one beneath it. */
const ASIDE = 1
/** So far the lowest may reach out beyond its ground, as a cheek that the hair cuts off. */
const BEYOND = 10

export function withoutFadeSteps<Detail extends DrawnDetail>(details: readonly Detail[]): Detail[] {
  const runs: Detail[][] = []
  details.forEach((detail, i) => {
    if (i && isNextStep(details[i - 1], detail)) runs.at(-1)!.push(detail)
    else runs.push([detail])
  })
  return runs.flatMap((steps, at) => {
    if (steps.length < FEWEST) return steps
    const [lowest, ...patches] = patchesOf(steps)
    return isSeenOn(lowest, runs.slice(0, at).flat()) ? [lowest, ...patches] : patches
  })
}

/** Whether it differs from the one area that it lies on, or hides anything else. */
function isSeenOn(step: DrawnDetail, below: readonly DrawnDetail[]): boolean {
  const ground = below.findLast((other) => boxesMeet(boxOf(other), boxOf(step)))?.shape
  return (
    ground?.role !== 'fill' ||
    !!ground.holes?.length ||
    !looksAlike(ground.hex, step.shape.hex) ||
    !step.shape.points.every((point) => isWithin(ground.points, point))
  )
}

const isWithin = (ring: readonly Point[], point: Point): boolean =>
  ringContains(ring, point) || polylineNearest(ring, point, true)!.distance <= BEYOND

const boxOf = ({ shape }: DrawnDetail) => pointsBox(shape.points)!

function isNextStep(below: DrawnDetail, above: DrawnDetail): boolean {
  if (below.shape.role !== 'fill' || above.shape.role !== 'fill') return false
  if (below.shape.holes?.length || above.shape.holes?.length) return false
  const [outer, inner] = [boxOf(below), boxOf(above)]
  return (
    boxContainsBox(boxExpanded(outer, ASIDE), inner) &&
    boxWidth(outer) - boxWidth(inner) <= 2 * BROADEST_STEP &&
    looksAlike(below.shape.hex, above.shape.hex)
  )
}

/** How far up the steps each patch begins. */
const ONE_PATCH = [0, 1 / 3]
const TWO_PATCHES = [0, 1 / 3, 2 / 3]

/** The lowest is as it was drawn, each other in the middle colour of its steps. */
function patchesOf<Detail extends DrawnDetail>(steps: readonly Detail[]): Detail[] {
  const width = boxWidth(boxOf(steps[0])) - boxWidth(boxOf(steps.at(-1)!))
  const starts = width < 2 * NARROW ? ONE_PATCH : TWO_PATCHES
  const stepAt = (share: number) => steps[Math.floor(share * steps.length)]
  return starts.map((start, patch) => {
    const step = stepAt(start)
    const end = starts[patch + 1] ?? 1
    return patch ? { ...step, shape: { ...step.shape, hex: stepAt((start + end) / 2).shape.hex } } : step
  })
}
