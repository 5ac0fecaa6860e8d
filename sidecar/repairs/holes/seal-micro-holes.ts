import type { Shape } from '../../../src/shared/document/shape'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnHoles } from '../../../src/shared/outlines/shape-outline'
import { inLetteringSet } from '../../../src/shared/repairs/lettering-sets'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'

/** Thread closes a smaller hole by itself, and leaves a dent. */
const SMALLEST_MM = 1

/** How wide each hole is at its widest place. */
const holeWidths = (shape: Shape) =>
  sewnHoles(shape).map((hole) => (2 * inscribedRadius(hole, [], 0.1)) / UNITS_PER_MM)

/** Pinholes are filled in. Those of letters are what makes them readable. */
export const sealMicroHoles: Repair = ({ targets }) => {
  const holed = targets.filter(({ holes }) => holes?.length)
  if (!holed.length) return refused(say('noHolesSelected'))
  const own = holed.filter((shape) => !inLetteringSet(shape))
  if (!own.length) return refused(say('letteringCounters'))
  const widths = own.map(holeWidths)
  const changes = own.flatMap(({ id }, i) =>
    widths[i]
      .flatMap((width, holeIndex) =>
        width < SMALLEST_MM ? { kind: 'removeHole' as const, shapeId: id, holeIndex } : [],
      )
      .reverse(),
  )
  const mm = told(SMALLEST_MM)
  if (!changes.length) {
    return refused(say('smallestHoleWideEnough', { mm: told(Math.min(...widths.flat())) }))
  }
  const left = holed.length - own.length
  const remark = left ? say('clauses.leftLettering', { count: left }) : null
  return applied(changes, say('sealedHoles', { count: changes.length, mm }), remark)
}
