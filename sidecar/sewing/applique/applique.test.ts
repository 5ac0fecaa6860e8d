/*
 * Sews sample outlines as appliqués and measures where the needle comes down, so that rules about
 * place and order are held instead of fixed lists of stitches. Some tests look at the body alone,
 * others at the full answer, whose steps carry the stops and cuts and which may be followed by a
 * border. Distances are in document units.
 */
import { describe, expect, it } from 'vitest'
import { qualityFaults, sewingQuality } from '../../../bench/sewing/quality'
import { sampleApplique, sampleBorder } from '../../../bench/sewing/sample-shapes'
import { sampleOutlines } from '../../../bench/sewing/samples'
import { turnAngle } from '../../../src/shared/geometry/angle'
import { pointDistance } from '../../../src/shared/geometry/point'
import { layBlocks } from '../../../src/shared/machine-files/lay-blocks'
import { lead } from '../../../src/shared/machine-files/machine-design'
import { ringPoints } from '../flat-region'
import { fullestHole } from '../fullest-hole'
import { generateStitches } from '../generate-stitches'
import { sewObject } from '../sew-object'

/** Where an outline crosses itself or is narrower than its cover, the cover lies on itself. */
const { bar, crossed, ...outlines } = sampleOutlines

describe('an appliqué', () => {
  it.each(['satin', 'eStitch'] as const)('is sewn cleanly under a cover of %s', (coverType) => {
    for (const [name, outline] of Object.entries(outlines)) {
      const shape = sampleApplique(outline, { coverType })
      expect(qualityFaults(shape, sewingQuality(shape, sewObject(shape))), name).toEqual([])
    }
  })

  it('shows no thread beside the edge under an E-stitch', () => {
    // The teeth reach inwards from a line on the edge, and under this cover the tack-down is a run
    // whatever type is set, so the limit holds for all three steps.
    const { body } = sewObject(sampleApplique(outlines.circle, { coverType: 'eStitch' }))
    const fromMiddle = ringPoints(body).map((place) => pointDistance(place, { x: 150, y: 150 }))
    expect(Math.max(...fromMiddle)).toBeLessThan(152)
  })

  it('keeps the teeth of an E-stitch on their own half of a narrow part', () => {
    const { body } = sewObject(sampleApplique(bar, { coverType: 'eStitch', coverWidthMm: 3 }))
    // Near the short ends, teeth come in along the bar and would blur the measure.
    const betweenEnds = ringPoints(body).filter(({ x }) => x > 20 && x < 280)
    // Depth below the nearer long edge, negative outside: y = 137 gives 7, y = 152 gives -2. The
    // middle, y = 140, gives 10, the largest value possible.
    const within = betweenEnds.map(({ y }) => Math.min(y - 130, 150 - y))
    expect(Math.min(...within)).toBeGreaterThan(-1)
    expect(Math.max(...within)).toBeGreaterThan(5)
    expect(Math.max(...within)).toBeLessThan(9.5)
  })

  it('is answered in steps with the stops that it asks for', () => {
    const stops = (trimStop: boolean, emitStop: boolean) => {
      const answer = generateStitches({ shape: sampleApplique(outlines.leaf, { trimStop, emitStop }) })
      // The steps must split the stitches without losing, repeating or reordering one.
      expect(answer.applique_sequence!.flatMap(({ stitches }) => stitches)).toEqual(answer.stitches)
      return answer.applique_sequence!.map(({ stopBefore }) => stopBefore)
    }
    // One contour gives three steps: placement, tack-down, cover. One setting stops before the
    // second, the other before the third.
    expect(stops(false, true)).toEqual([false, true, false])
    expect(stops(true, false)).toEqual([false, false, true])
  })

  it('holds the thread on both sides of a stop, where it may be cut, and spares the cloth at the seam', () => {
    const { appliqueAttributes } = sampleApplique(outlines.circle, { trimStop: true })
    const { stitches, border_stitches, applique_sequence } = generateStitches({
      shape: { ...sampleBorder(outlines.circle, 'running'), appliqueAttributes },
    })
    const [placement, tackDown, cover] = applique_sequence!.map(({ stitches }) => stitches)
    const seam = cover.at(-1)!
    // Reversed, a thread is read from its end, so each of the four begins where it is held.
    for (const thread of [placement.toReversed(), tackDown.toReversed(), tackDown, cover]) {
      // Looks at the second to fifth needle only. Here `i` counts from the slice, so `thread[i]`
      // is the needle before `at` and `thread[i + 2]` the one after. Squaring drops the sign:
      // turns of 170 and -170 degrees both count as going back.
      const turns = thread
        .slice(1, 5)
        .filter((at, i) => turnAngle(thread[i], at, thread[i + 2]) ** 2 > 150 ** 2)
      expect(turns.length).toBeGreaterThan(0)
      expect(pointDistance(thread[0], seam)).toBeLessThan(25)
    }
    // All steps meet at the seam, so needles within 1 unit of it are counted over the body and the
    // border together.
    const inSeam = [...stitches, ...border_stitches!].filter((at) => pointDistance(at, seam) < 1)
    expect(inSeam.length).toBeLessThan(10)
  })

  it('covers the edges of holes when these are traced', () => {
    const farthest = (traceHoles: boolean) => {
      const sewn = generateStitches({ shape: sampleApplique(outlines.holes, { traceHoles }) })
      const steps = sewn.applique_sequence!
      // A step that goes on at the contour where the last one ended has no cut before it. With one
      // hole traced, steps 2, 4 and 6 are cut, so the last uncut one, step 5, begins the cover.
      const cover = steps
        .slice(steps.findLastIndex(({ cutBefore }) => !cutBefore))
        .flatMap(({ stitches }) => stitches)
      // For each corner of a hole, the way to the nearest needle of the cover; the largest of
      // these tells of the worst corner.
      const away = outlines.holes
        .holes!.flat()
        .map((node) => Math.min(...cover.map((at) => pointDistance(node, at))))
      return Math.max(...away)
    }
    expect(farthest(true)).toBeLessThan(15)
    expect(farthest(false)).toBeGreaterThan(100)
  })

  it('is cut between the contours that it traces, and stops once for all of them', () => {
    const { stitches, applique_sequence } = generateStitches({
      shape: sampleApplique(outlines.ring, { emitStop: true, trimStop: true }),
    })
    const segments = applique_sequence!.map(({ stopBefore, cutBefore, ...step }) => ({
      ...step,
      stop_before: stopBefore,
      cut_before: cutBefore,
    }))
    const noTies = { tie_in: [], tie_off: [], lead_in: { kind: 'none' } as const }
    const block = { stitches, border_stitches: [], segments, color: '#b22234', ...noTies }
    const { count, x, y, leads } = layBlocks([block], { x: 150, y: 150 })
    const { trim, stop } = lead
    // Two contours in three steps make six segments. Changing contour trims before the 2nd, 4th
    // and 6th; the stops fall before the 3rd and 5th, where the tack-down and the cover begin.
    expect([...leads].filter((how) => how !== lead.sewn)).toEqual([trim, stop, trim, stop, trim])
    for (let i = 1; i < count; i++) {
      // No thread runs across the fabric.
      if (leads[i] !== trim) expect(Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1])).toBeLessThan(30)
    }
  })

  it('ends where its border begins, whatever its sew type', () => {
    const shape = {
      ...sampleBorder(outlines.ring, 'satin'),
      ...{ appliqueAttributes: sampleApplique(outlines.ring).appliqueAttributes },
    }
    shape.sewAttributes = { ...shape.sewAttributes, sewType: 'notSewn' }
    const { stitches, border_stitches, applique_sequence } = generateStitches({ shape })
    expect(applique_sequence).toHaveLength(6)
    // The outline is sewn last in the cover, so the border can go on from the same point without a
    // jump.
    expect(border_stitches![0]).toEqual(stitches.at(-1))
  })

  it('is cut before a border that begins at a hole: no thread runs across the fabric', () => {
    const shape = sampleBorder(outlines.ring, 'satin')
    const { stitches, border_stitches } = generateStitches({
      shape: {
        ...shape,
        borderAttributes: { ...shape.borderAttributes!, holeBorders: true },
        appliqueAttributes: sampleApplique(outlines.ring).appliqueAttributes,
      },
    })
    expect(pointDistance(stitches.at(-1)!, stitches.at(-2)!)).toBeLessThan(30)
    // The gap has to lie between the two lists: a long last stitch in the body would mean that the
    // thread had run to the hole.
    expect(pointDistance(stitches.at(-1)!, border_stitches![0])).toBeGreaterThan(30)
  })

  it.each(['satin', 'eStitch'] as const)(
    'wears out no cloth between small holes that are traced: %s',
    (coverType) => {
      const square = (x: number, y: number, side: number) => [
        { x, y },
        { x: x + side, y },
        { x: x + side, y: y + side },
        { x, y: y + side },
      ]
      // Twelve squares with sides of 8, only 4 apart, so covers round neighbouring holes would
      // overlap.
      const keys = [5, 17, 29, 41].flatMap((x) => [5, 17, 29].map((y) => square(x, y, 8)))
      const { body } = sewObject(sampleApplique({ points: square(0, 0, 55), holes: keys }, { coverType }))
      expect(fullestHole(body)).toBeLessThan(7)
    },
  )
})
