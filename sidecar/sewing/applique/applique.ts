// An appliqué in place of a body: a run that shows where the fabric goes, a tack-down that holds it, and a cover over its
// raw edge. Each goes round the outline, and round the holes when these are cut out of the fabric.
import type { AppliqueAttributes } from '../../../src/shared/document/settings/applique-attributes'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineAt, polylineNearest } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import type { Line, LineFamily } from '../body'
import { sewZigzagBorder } from '../borders/zigzag'
import { sewBandBorder } from '../columns/sew-band'
import { type Contour, hasRoomRound, lineFrom, seamNear, wayAlong } from '../contour'
import { fullestHole } from '../fullest-hole'
import { usualRoom } from '../lines/line-room'
import { sewPattern } from '../lines/repeats'
import { runningPoints, sewRunning } from '../lines/running'
import { ContourIndex } from '../patterns/contour-index'
import { HIDDEN_STITCH } from '../run-stitches'
import type { Pins, SewnStep } from '../sewn-object'
import { spareHoles, WORN } from '../spared-holes'
import { SHORTEST_STITCH, type Thread } from '../thread'

/** The tack-down is so much narrower than the cover, and never narrower than the least, in document units. */
const TACK_DOWN_INSIDE = 10
const NARROWEST_TACK_DOWN = 6
/** From one tooth of an E-stitch to the next, at a density of 1. */
const TEETH_APART = 32
/** A tooth takes this share of the way to the middle of a narrow part, which is looked for in so many steps. */
const SHARE_TO_MIDDLE = 0.8
const STEPS_TO_MIDDLE = 16
/** No tooth is longer than so many times the room that is usual on its line. */
const TOOTH_IN_ROOM = 2
/** Teeth lean a little in bends: their own edge may be nearer than they are long, down to this share. */
const LEANING = 0.75
/**
 * The thread is held by stitches of at least these lengths: in each of the three steps elsewhere, to spare the cloth. Those of
 * the cover are seen.
 */
const HOLDS = [20, 16, 12] as const

interface Edges {
  outlines: readonly Contour[]
  holes: readonly Contour[]
}

/** Sews the steps one after another and answers where each begins. It ends on the outline. */
export function sewApplique(
  applique: AppliqueAttributes,
  { outlines, holes }: Edges,
  thread: Thread,
  pins: Pins,
): SewnStep[] {
  const sewn = (traced: readonly Contour[]) => {
    const branch = thread.branch()
    const steps = sewSteps(applique, { outlines, holes: traced }, branch, pins)
    const needles = branch.needles().slice()
    spareHoles(
      needles,
      branch.longest,
      steps.map(({ from }) => from),
    )
    return { traced, steps, thread: branch, worn: fullestHole(needles, WORN) }
  }
  let best = sewn(applique.traceHoles ? holes.filter(hasRoomRound) : [])
  if (best.worn && best.traced.length > 0) {
    // Small holes side by side wear out the cloth, and the cover closes them anyway.
    const reach = (applique.coverWidthMm * UNITS_PER_MM) / 2
    const open = sewn(best.traced.filter(({ points }) => inscribedRadius(points, [], 1, reach) > reach))
    if (open.worn < best.worn) best = open
  }
  thread.become(best.thread)
  return best.steps
}

function sewSteps(
  applique: AppliqueAttributes,
  { outlines, holes }: Edges,
  thread: Thread,
  { entry, exit }: Pins,
): SewnStep[] {
  const pin = exit ?? entry ?? outlines[0].points[0]
  const toPin = ({ points }: Contour) => polylineNearest(points, pin, true)!.distance
  const outline = outlines.reduce((nearest, one) => (toPin(one) < toPin(nearest) ? one : nearest))
  const traced = [...outlines.filter((one) => one !== outline), ...holes]
  const [place, tackDown, cover] = stepsOf(applique, [outline, ...traced])
  const clear = cover.width * 1.5
  const start = exit ?? seamNear(outline, entry ?? outline.points[0], clear)
  const outwards = fromHoleToHole(outline, start, traced, clear)
  const inwards = outwards.toReversed()
  const steps: SewnStep[] = []
  let at: TracedContour | null = null
  const sewEach = (step: Step, contours: readonly TracedContour[], hold: number, stopBefore = false) =>
    contours.forEach((one, i) => {
      const stop = i === 0 && stopBefore
      // A thread from one contour to the next would show on the fabric.
      if (at && at !== one) steps.push({ from: cutTo(thread, one, hold), stop, cut: true })
      else if (i === 0) steps.push({ from: at ? nextStep(thread, stop, hold) : 0, stop })
      sewAlong(step, one, thread)
      at = one
    })

  const way = entry ? wayAlong(outline, entry, start) : []
  if (way.length > 1) for (const { x, y } of runningPoints(way, false, HIDDEN_STITCH)) thread.to(x, y)
  sewEach(place, entry ? inwards : outwards, HOLDS[0])
  sewEach(tackDown, entry ? outwards : inwards, HOLDS[1], applique.emitStop)
  sewEach(cover, outwards, HOLDS[2], applique.trimStop)
  return steps
}

interface TracedContour {
  contour: Contour
  /** Where sewing it begins and ends. */
  seam: Point
}

/** The contours in the order in which they are sewn, each hole near the next and the outline last. */
function fromHoleToHole(
  outline: Contour,
  start: Point,
  holes: readonly Contour[],
  clear: number,
): TracedContour[] {
  const left = new Set(holes)
  const traced: TracedContour[] = [{ contour: outline, seam: start }]
  while (left.size > 0) {
    const [{ seam }] = traced
    const distance = ({ points }: Contour) => polylineNearest(points, seam, true)!.distance
    const contour = [...left].reduce((nearest, one) => (distance(one) < distance(nearest) ? one : nearest))
    left.delete(contour)
    traced.unshift({ contour, seam: seamNear(contour, seam, clear) })
  }
  return traced
}

function sewAlong({ sew, ...settings }: Step, { contour, seam }: TracedContour, thread: Thread): void {
  sew({ ...lineFrom(contour, seam), settings: { ...settings, ...PLAIN }, thread })
  thread.to(seam.x, seam.y)
}

/**
 * Ends a step and answers where the next one begins. At a stop the hoop may leave the machine, and the thread is cut: on
 * both sides it is held by stitches there and back along its own line, which the cover hides.
 */
function nextStep(thread: Thread, isStop: boolean, hold: number): number {
  if (!isStop) return thread.settle()
  const seam = { x: thread.x, y: thread.y }
  const held = holdEnd(thread, hold)
  const next = thread.settle()
  if (held) {
    thread.to(held.x, held.y)
    holdNew(thread, seam)
  }
  return next
}

/** Cuts the thread, held in the same way, and answers where the next step begins on another contour. */
function cutTo(thread: Thread, { contour, seam }: TracedContour, hold: number): number {
  holdEnd(thread, hold)
  const next = thread.settle()
  const line = lineFrom(contour, seam).points
  const { x, y } = polylineAt([...line, line[0]], hold)
  thread.jumpTo(x, y)
  holdNew(thread, seam)
  return next
}

/**
 * Each step begins and ends at the seam, and the cloth would give way where the needle comes down again and again. So a
 * thread that ends is held beside it, by a stitch back along its way and half of one on. Answers where it turned.
 */
function holdEnd(thread: Thread, hold: number): Point | null {
  const { x, y } = thread
  const needles = thread.needles()
  for (let i = needles.length - 2; i >= 0; i -= 2) {
    const before = { x: needles[i], y: needles[i + 1] }
    const distance = pointDistance(before, { x, y })
    if (distance < hold) continue
    const held = pointBetween({ x, y }, before, hold / distance)
    thread.to(held.x, held.y)
    thread.to((held.x + x) / 2, (held.y + y) / 2)
    return held
  }
  return null
}

/** A new thread is held on its way to the seam. */
function holdNew(thread: Thread, seam: Point): void {
  const { x, y } = thread
  thread.to((x + seam.x) / 2, (y + seam.y) / 2)
  thread.to(x, y)
  thread.to(seam.x, seam.y)
}

const PLAIN = { pull: 0, underSew: null, patternId: null, jagged: null, lock: null }

interface Step extends Pick<Line['settings'], 'density' | 'pitch' | 'width'> {
  sew: LineFamily
}

function stepsOf(
  applique: AppliqueAttributes,
  edges: readonly Contour[],
): [place: Step, tackDown: Step, cover: Step] {
  const { placementDensity, tackdownType, tackdownDensity, coverType, coverDensity } = applique
  const run = (density: number): Step => ({
    sew: sewRunning,
    density,
    pitch: Math.max(SHORTEST_STITCH, UNITS_PER_MM / density),
    width: 0,
  })
  const band = (sew: LineFamily, density: number, width: number): Step => ({
    sew,
    density,
    pitch: UNITS_PER_MM / density,
    width,
  })
  const width = applique.coverWidthMm * UNITS_PER_MM
  const placement = run(placementDensity)
  if (coverType === 'eStitch') {
    // A zigzag would show on both sides of the line on the edge, which hides only a run.
    const tackDown = tackdownType === 'running' ? run(tackdownDensity) : placement
    return [placement, tackDown, band(eStitchWithin(edges), coverDensity, width)]
  }
  const tackDown =
    tackdownType === 'running'
      ? run(tackdownDensity)
      : band(sewZigzagBorder, tackdownDensity, Math.max(NARROWEST_TACK_DOWN, width - TACK_DOWN_INSIDE))
  return [placement, tackDown, band(sewBandBorder, coverDensity, width)]
}

/** A line on the edge of the fabric with teeth that reach into it, but not to the teeth of an edge across. */
function eStitchWithin(edges: readonly Contour[]): LineFamily {
  const index = new ContourIndex(edges.map(({ points }) => points))
  const reached = (from: Point, place: Point): Point => {
    const wanted = pointDistance(from, place) / SHARE_TO_MIDDLE
    const isClear = (share: number) =>
      !index.isNear(pointBetween(from, place, share / SHARE_TO_MIDDLE), LEANING * share * wanted)
    // Together these see the whole way.
    if (isClear(1) && isClear(1 / 4)) return place
    let share = 0
    for (let step = 1; step <= STEPS_TO_MIDDLE && isClear(step / STEPS_TO_MIDDLE); step++) {
      share = step / STEPS_TO_MIDDLE
    }
    return pointBetween(from, place, share)
  }
  return (line) => {
    const { density } = line.settings
    // Among small details a few long teeth would look like mistakes.
    const room = usualRoom(line.points, line.settings.width)
    const width = Math.min(line.settings.width, room * TOOTH_IN_ROOM)
    sewPattern(line, {
      reach: width,
      reached,
      drawings: [
        {
          length: Math.max(SHORTEST_STITCH, TEETH_APART / density),
          needles: () => [
            [0, 0],
            [0.5, 0],
            [0.5, width],
            [0.5, 0],
          ],
        },
      ],
    })
  }
}
