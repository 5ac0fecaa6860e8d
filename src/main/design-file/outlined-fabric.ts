// Appliqués that older versions made of outlines have no halt: a cut-line shows where the fabric goes, and the outlines behind it hold
// it there. What sews before them within that edge would lie under the fabric: it is sewn on it.
import { CUT_LINE_ID_PREFIX, ECHO_RING_ID_PREFIX, outlineId } from '../../shared/document/edits/smart-trace'
import { type Shape, sewsSomething } from '../../shared/document/shape'
import { boxContainsBox, boxExpanded, pointsBox } from '../../shared/geometry/box'
import { runsOf } from '../../shared/runs'

/** So far what is sewn on fabric may reach beyond its edge, in document units. */
const BEYOND_EDGE = 10

const isCutLine = ({ id }: Shape): boolean => {
  const made = outlineId(id) ?? ''
  return made.startsWith(CUT_LINE_ID_PREFIX) && !made.startsWith(ECHO_RING_ID_PREFIX)
}

/** The objects of such a design with the halts for fabric. One is enough for all pieces whose place is shown by then. */
export function withFabricHalts(shapes: readonly Shape[]): readonly Shape[] {
  const halted: Shape[] = []
  const runs = runsOf(shapes, (before, next) => isCutLine(before) === isCutLine(next))
  runs.forEach((run, i) => {
    const holds = runs[i + 1]?.[0]
    if (!isCutLine(run[0]) || !holds || !outlineId(holds.id)) {
      halted.push(...run)
      return
    }
    const first = halted.findIndex((shape) => run.some(liesWithin(shape)))
    if (first < 0) {
      halted.push(...run.map((line): Shape => ({ ...line, haltAfter: 'layCutFabric' })))
      return
    }
    const { color, thread } = halted[first]
    const place = (line: Shape): Shape => ({
      ...{ ...line, color, thread },
      ...{ id: `${line.id}-place`, haltAfter: 'layFabric' },
    })
    halted.splice(first, 0, ...run.map(place))
    halted.push(...run.map((line): Shape => ({ ...line, haltAfter: 'cutFabric' })))
  })
  return halted
}

function liesWithin(shape: Shape): (line: Shape) => boolean {
  const box = sewsSomething(shape) ? pointsBox(shape.points) : null
  return ({ points }) => box !== null && boxContainsBox(boxExpanded(pointsBox(points)!, BEYOND_EDGE), box)
}
