/*
 * Adds up what a sewn design costs in colour changes, trims, jumps and travels. The entry and exit
 * of each object are worked out first, swapped where the plan reverses it, and the joins between
 * neighbours are then measured from one exit to the next entry.
 */
import type { SewPathFigures } from '../../bridge/sew-path'
import { pathUnits } from '../../shared/connectors/path-units'
import { reversedEnds, sewnEnds } from '../../shared/connectors/sewn-block'
import { pointDistance } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { colourChangeCount } from '../../shared/sewing-order/colour-runs'
import { sewnBlock } from '../../shared/stitches/sewn-together'
import type { SewnDesign } from '../stitches/sewn-design'

/** How a design sews, by its real stitches and joins. */
export function pathFigures({ objects, planned: { plan, reversed }, figures }: SewnDesign): SewPathFigures {
  const ends = objects.map((object, i) => {
    const forward = sewnEnds(sewnBlock(object))
    return reversed[i] ? reversedEnds(forward) : forward
  })
  let jump = 0
  let travel = 0
  plan.perBlock.forEach(({ leadIn, inner }, i) => {
    // A cut inside an object counts as a jump from the last point of one array to the first of the
    // other; both hold x and y in turn.
    if (inner?.kind === 'trim') {
      const { stitches, borderStitches } = objects[i].stitches
      jump += Math.hypot(
        borderStitches[0] - stitches[stitches.length - 2],
        borderStitches[1] - stitches[stitches.length - 1],
      )
    }
    // Nothing leads to the first object, but a cut inside it has been counted by now.
    if (i === 0) return
    const { exit } = ends[i - 1]
    const { entry } = ends[i]
    if (leadIn.kind === 'travel') travel += pathUnits(exit, [...leadIn.stitches, entry])
    else if (leadIn.kind !== 'continue') jump += pointDistance(exit, entry)
  })
  return {
    colourChanges: figures?.colourChanges ?? colourChangeCount(objects.map(({ shape }) => shape)),
    trims: figures?.trims ?? plan.summary.trimCount,
    jumpMm: jump / UNITS_PER_MM,
    travelMm: travel / UNITS_PER_MM,
    stitches: figures?.stitches ?? 0,
  }
}
