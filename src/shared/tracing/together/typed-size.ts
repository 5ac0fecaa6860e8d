// Objects made as large as the user has typed. Areas grow when they are trapped, and lines and columns may not: how far the
// artwork reaches is known only when all of it is planned.
import { boxCentre, boxHeight, boxUnion, boxWidth } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { pointsTransformed, transformScale } from '../../geometry/transform'
import { UNITS_PER_MM } from '../../geometry/units'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import type { TracePlacement } from '../traced/placement'
import { TRAP_GROW_UNITS } from '../traced/trapping'
import { nodesBox } from './farthest-nodes'

/** The trap on either side, and the rounding of the side that wasn't typed. What is farther off lacks a part that isn't sewn. */
const MOST_OFF = 2 * TRAP_GROW_UNITS + 1

export function madeToTypedSize(
  regions: readonly PlannedRegion[],
  { typedSide, targetWidthMm, targetHeightMm }: TracePlacement,
): readonly PlannedRegion[] {
  const box = typedSide && boxUnion(regions.flatMap(({ objects }) => objects.map(nodesBox)))
  if (!box) return regions
  const [side, typedMm] =
    typedSide === 'width' ? [boxWidth(box), targetWidthMm] : [boxHeight(box), targetHeightMm]
  const typed = typedMm * UNITS_PER_MM
  if (side === typed || Math.abs(side - typed) > MOST_OFF) return regions
  const scale = transformScale(typed / side, typed / side, boxCentre(box))
  const scaled = (line: readonly Point[]) => pointsTransformed(line, scale)
  const sized = ({ entry, sewn }: PlannedObject): PlannedObject => {
    const { points, railA, railB, holes } = entry
    return {
      entry: {
        ...entry,
        ...(points && { points: scaled(points) }),
        ...(railA && { railA: scaled(railA) }),
        ...(railB && { railB: scaled(railB) }),
        ...(holes && { holes: holes.map(scaled) }),
      },
      sewn: { ...sewn, outline: scaled(sewn.outline), ...(sewn.holes && { holes: sewn.holes.map(scaled) }) },
    }
  }
  return regions.map(({ objects, whole }) => ({ objects: objects.map(sized), whole: sized(whole) }))
}
