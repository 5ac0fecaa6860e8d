// Appliqués that older versions made of outlines have no halt: a plain run shows where the fabric goes, and a tack-down along the same
// edge holds it there. What sews before them within that edge would lie under the fabric: it is sewn on it.
import { haveSameMiddle, holdsOutline } from '../../shared/document/edits/fabric-lines'
import { CUT_LINE_ID_PREFIX, ECHO_RING_ID_PREFIX, outlineId } from '../../shared/document/edits/smart-trace'
import type { BorderSewType } from '../../shared/document/settings/sew-types'
import { isBorderObject, type Shape, sewsSomething } from '../../shared/document/shape'

const isSewnAs = (shape: Shape, sewType: BorderSewType): boolean =>
  isBorderObject(shape) && shape.borderAttributes!.sewType === sewType

function isCutLine({ id }: Shape): boolean {
  const made = outlineId(id) ?? ''
  return made.startsWith(CUT_LINE_ID_PREFIX) && !made.startsWith(ECHO_RING_ID_PREFIX)
}

/** The objects of such a design with the halts for fabric. One is enough for all pieces whose place is shown by then. */
export function withFabricHalts(shapes: readonly Shape[]): readonly Shape[] {
  const lines = shapes.filter((line, place) => {
    const bands = shapes.slice(place).filter((other) => isBorderObject(other) && !isSewnAs(other, 'running'))
    const isHeld = (band: Shape) =>
      (isCutLine(line) || isSewnAs(band, 'zigzag')) && haveSameMiddle(band, line)
    return isSewnAs(line, 'running') && bands.some(isHeld)
  })
  if (!lines.length) return shapes
  const isOnFabric = (shape: Shape) =>
    !lines.includes(shape) && sewsSomething(shape) && lines.some((line) => holdsOutline(line, shape.points))
  const first = shapes.findIndex(isOnFabric)
  if (first > shapes.indexOf(lines[0]))
    return shapes.map((shape) => (lines.includes(shape) ? { ...shape, haltAfter: 'layCutFabric' } : shape))
  const { color, thread } = shapes[first]
  const places = lines.map(
    (line): Shape => ({
      ...{ ...line, color, thread },
      ...{ id: line.id.replace('cutline', 'placement'), haltAfter: 'layFabric' },
    }),
  )
  const cut = shapes.map(
    (shape): Shape => (lines.includes(shape) ? { ...shape, haltAfter: 'cutFabric' } : shape),
  )
  return cut.toSpliced(first, 0, ...places)
}
