// Appliqués that older versions made of outlines have no halt: a plain run shows where the fabric goes, and a tack-down along the same
// edge holds it there. What sews before them within that edge would lie under the fabric: it is sewn on it.
import { coversEdge, haveSameMiddle, holdsOutline } from '../../shared/document/edits/fabric-lines'
import { isCutLine } from '../../shared/document/edits/smart-trace'
import type { BorderSewType } from '../../shared/document/settings/sew-types'
import { isBorderObject, type Shape, sewsSomething } from '../../shared/document/shape'

const isSewnAs = (shape: Shape, sewType: BorderSewType): boolean =>
  isBorderObject(shape) && shape.borderAttributes!.sewType === sewType

/** A zigzag elsewhere round the same middle is another ring of the design. */
const isZigzagAlong = (band: Shape, line: Shape): boolean =>
  isSewnAs(band, 'zigzag') && coversEdge(band, line) && holdsOutline(line, band.points)

/** The objects of such a design with the halts for fabric. One is enough for all pieces whose place is shown by then. */
export function withFabricHalts(shapes: readonly Shape[]): readonly Shape[] {
  const lines = shapes.filter((line, place) => {
    const bands = shapes.slice(place).filter((other) => isBorderObject(other) && !isSewnAs(other, 'running'))
    const isHeld = (band: Shape) => (isCutLine(line) ? haveSameMiddle(band, line) : isZigzagAlong(band, line))
    return isSewnAs(line, 'running') && bands.some(isHeld)
  })
  if (!lines.length) return shapes
  const isOnFabric = (shape: Shape) =>
    sewsSomething(shape) && lines.some((line) => holdsOutline(line, shape.points))
  const first = shapes.findIndex(isOnFabric)
  if (shapes[first] === lines[0])
    return shapes.map((shape) => (lines.includes(shape) ? { ...shape, haltAfter: 'layCutFabric' } : shape))
  const { color, thread } = shapes[first]
  const places = lines.map(
    (line): Shape => ({
      ...line,
      color,
      thread,
      id: line.id.replace('cutline', 'placement'),
      haltAfter: 'layFabric',
    }),
  )
  const cut = shapes.map(
    (shape): Shape => (lines.includes(shape) ? { ...shape, haltAfter: 'cutFabric' } : shape),
  )
  return cut.toSpliced(first, 0, ...places)
}
