// An appliqué in place of a body: a run that shows where the fabric goes, a tack-down that holds it, and a cover over its
// raw edge. Each goes round the outline, and round the holes when these are cut out of the fabric.
import type { AppliqueAttributes } from '../../../src/shared/document/applique-attributes'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineAt } from '../../../src/shared/geometry/polyline'
import type { Line, LineFamily } from '../body'
import { sewZigzagBorder } from '../borders/zigzag'
import { sewBandBorder } from '../columns/sew-band'
import { type Contour, lineFrom, seamNear, wayAlong } from '../contour'
import { sewPattern } from '../lines/repeats'
import { runningPoints, sewRunning } from '../lines/running'
import type { Pins, SewnStep } from '../sewn-object'
import { SHORTEST_STITCH, type Thread } from '../thread'
import { contoursInTurn, type TracedContour } from './contours-in-turn'

/** The tack-down is so much narrower than the cover, and never narrower than the least, in document units. */
const TACK_DOWN_INSIDE = 10
const NARROWEST_TACK_DOWN = 6
/** From one tooth of an E-stitch to the next, at a density of 1. */
const TEETH_APART = 32
/** Stitches of the ways between the contours. */
const WAY_STITCH = 25
/** The thread is held by stitches of at least this length. */
const HOLD = 10

/** Sews the steps one after another and answers where each begins. It ends on the outline. */
export function sewApplique(
  applique: AppliqueAttributes,
  outline: Contour,
  holes: readonly Contour[],
  thread: Thread,
  { entry, exit }: Pins,
): SewnStep[] {
  const run = (way: Line['points']) => {
    if (way.length < 2) return
    for (const { x, y } of runningPoints(way, false, WAY_STITCH)) thread.to(x, y)
  }
  const [place, tackDown, cover] = stepsOf(applique)
  const clear = cover.width * 1.5
  const start = exit ?? seamNear(outline, entry ?? outline.points[0], clear)
  const traced = contoursInTurn(outline, start, applique.traceHoles ? holes : [], clear)
  const sew = ({ sew, ...settings }: Step, { contour, seam }: TracedContour) => {
    sew({ ...lineFrom(contour, seam), settings: { ...settings, ...PLAIN }, thread })
    thread.to(seam.x, seam.y)
  }
  const back = traced.toReversed()

  if (entry) run(wayAlong(outline, entry, start))
  const steps: SewnStep[] = [{ from: 0, stop: false }]
  // The ways between the contours lie under the fabric. Once it is there, they would show on it.
  for (const one of traced) {
    run(one.way)
    sew(place, one)
  }
  for (const { way } of back) run(way.toReversed())
  steps.push({ from: nextStep(thread, applique.emitStop), stop: applique.emitStop })
  const sewEach = (step: Step, contours: readonly TracedContour[]) =>
    contours.forEach((one, i) => {
      if (i > 0) steps.push({ from: cutTo(thread, one), stop: false, cut: true })
      sew(step, one)
    })
  sewEach(tackDown, traced)
  const trimStop = applique.trimStop === true
  steps.push({ from: nextStep(thread, trimStop), stop: trimStop })
  sewEach(cover, back)
  return steps
}

/**
 * Ends a step and answers where the next one begins. At a stop the hoop may leave the machine, and the thread is cut: on
 * both sides it is held by stitches there and back along its own line, which the cover hides.
 */
function nextStep(thread: Thread, isStop: boolean): number {
  const held = isStop ? placeBefore(thread) : null
  if (held) thereAndBack(thread, held)
  const next = thread.settle()
  if (held) thereAndBack(thread, held, 2)
  return next
}

/** Cuts the thread, held in the same way, and answers where the next step begins on another contour. */
function cutTo(thread: Thread, { contour, seam }: TracedContour): number {
  const held = placeBefore(thread)
  if (held) thereAndBack(thread, held)
  const next = thread.settle()
  thread.jumpTo(seam.x, seam.y)
  const line = lineFrom(contour, seam).points
  thereAndBack(thread, polylineAt([...line, line[0]], HOLD), 2)
  return next
}

/** The last needle point that is far enough from where the thread is. */
function placeBefore(thread: Thread): Point | null {
  const needles = thread.needles()
  for (let i = needles.length - 2; i >= 0; i -= 2) {
    const [x, y] = [needles[i], needles[i + 1]]
    if (Math.hypot(x - thread.x, y - thread.y) >= HOLD) return { x, y }
  }
  return null
}

function thereAndBack(thread: Thread, place: Point, times = 1): void {
  const { x, y } = thread
  for (let time = 0; time < times; time++) {
    thread.to(place.x, place.y)
    thread.to(x, y)
  }
}

const PLAIN = { pull: 0, underSew: null, patternId: null, jagged: null, lock: null }

interface Step extends Pick<Line['settings'], 'density' | 'pitch' | 'width'> {
  sew: LineFamily
}

function stepsOf(applique: AppliqueAttributes): [place: Step, tackDown: Step, cover: Step] {
  const { placementDensity, tackdownType, tackdownDensity, coverType, coverDensity } = applique
  const run = (density: number): Step => ({
    sew: sewRunning,
    density,
    pitch: Math.max(SHORTEST_STITCH, 10 / density),
    width: 0,
  })
  const band = (sew: LineFamily, density: number, width: number): Step => ({
    sew,
    density,
    pitch: 10 / density,
    width,
  })
  const width = applique.coverWidthMm * 10
  return [
    run(placementDensity),
    tackdownType === 'running'
      ? run(tackdownDensity)
      : band(sewZigzagBorder, tackdownDensity, Math.max(NARROWEST_TACK_DOWN, width - TACK_DOWN_INSIDE)),
    band(coverType === 'satin' ? sewBandBorder : sewEStitch, coverDensity, width),
  ]
}

/** A line on the edge of the fabric with teeth that reach into it. */
function sewEStitch(line: Line): void {
  const { width, density } = line.settings
  sewPattern(line, {
    reach: width,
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
