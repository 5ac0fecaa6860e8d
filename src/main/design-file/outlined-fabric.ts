// Appliqués that older versions made of outlines have no halt: a plain run shows where the fabric goes, and a band along the same
// edge holds it there. What sews before them within that edge would lie under the fabric: it is sewn on it.
import { SMART_SHAPE_ID_PREFIX } from '../../shared/document/edits/smart-trace'
import type { HaltTask } from '../../shared/document/halt-record'
import { haltEntry } from '../../shared/document/halts'
import { isBandBorder } from '../../shared/document/settings/sew-types'
import { isAppliqueShape, isBorderObject, type Shape, sewsSomething } from '../../shared/document/shape'
import { type Box, boxContainsBox, boxExpanded, pointsBox } from '../../shared/geometry/box'

/** The edges of what follows one line lie this near to each other, in document units. */
const SAME_EDGE = 10

const SIDES = ['minX', 'minY', 'maxX', 'maxY'] as const

/** The objects of such a design with the halts for fabric. One is enough for all pieces whose place is shown by then. */
export function withFabricHalts(shapes: readonly Shape[]): readonly Shape[] {
  const halted: Shape[] = []
  let lines: Shape[] = []
  for (const shape of shapes) {
    const sewType = isBorderObject(shape) && !isAppliqueShape(shape) && shape.borderAttributes!.sewType
    if (sewType === 'running') lines.push(shape)
    else if (sewType && isBandBorder(sewType) && lines.some((line) => isSameEdge(line, shape))) {
      const { id, groupId } = shape
      // Outlines that are laid round the design later know them by these ids.
      const entry = (halt: HaltTask) =>
        haltEntry({ id: `${SMART_SHAPE_ID_PREFIX}${halt}-${id}`, halt, groupId })
      const lay = entry('layFabric')
      const first = halted.findIndex((other) => !lines.includes(other) && lines.some(liesWithin(other)))
      if (first < 0) halted.push(lay)
      else {
        const { color, thread } = halted[first]
        const places = lines.map((line) => ({ ...line, id: `${line.id}-place`, color, thread }))
        halted.splice(first, 0, ...places, lay)
        halted.push(entry('cutFabric'))
      }
      lines = []
    }
    halted.push(shape)
  }
  return halted
}

function isSameEdge(line: Shape, band: Shape): boolean {
  const [one, other] = [line, band].map(({ points }) => pointsBox(points))
  return !!one && !!other && SIDES.every((side) => Math.abs(one[side] - other[side]) <= SAME_EDGE)
}

function liesWithin(shape: Shape): (line: Shape) => boolean {
  const box = sewsSomething(shape) ? pointsBox(shape.points) : null
  return ({ points }) => box !== null && boxContainsBox(boxExpanded(pointsBox(points) as Box, SAME_EDGE), box)
}
