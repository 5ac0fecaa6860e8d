// The foam is laid after everything flat has sewn and before the first puff object.
import { type Shape, sewsSomething } from '../document/shape'
import { isPuffShape } from './eligibility'

/**
 * The finished object before which the machine stops for the foam, -1 for no stop: the first puff object decides, and
 * foam that nothing sews before is laid before the start.
 */
export function foamStopIndex(closedShapes: readonly Shape[], isSewnBefore = false): number {
  const first = closedShapes.findIndex(isPuffShape)
  if (first < 0 || closedShapes[first].puffAttributes?.foamStop === false) return -1
  return isSewnBefore || closedShapes.slice(0, first).some(sewsSomething) ? first : -1
}

/** The objects with all puff behind everything else; the very same list when it stands there already. */
export function puffLast(shapes: readonly Shape[]): readonly Shape[] {
  const first = shapes.findIndex(isPuffShape)
  if (first < 0 || shapes.slice(first).every(isPuffShape)) return shapes
  return [...shapes.filter((shape) => !isPuffShape(shape)), ...shapes.filter(isPuffShape)]
}

export function sewPuffLastOrder(shapes: readonly Shape[]): string[] | null {
  const ordered = puffLast(shapes)
  return ordered === shapes ? null : ordered.map(({ id }) => id)
}

/** The objects with some flat ones before the first foam from a place on; the very same list when they are. */
export function flatBeforeFoam(
  shapes: readonly Shape[],
  ids: ReadonlySet<string>,
  from: number,
): readonly Shape[] {
  const foam = shapes.findIndex((shape, place) => place >= from && isPuffShape(shape))
  const isLate = (shape: Shape, place: number) => place > foam && ids.has(shape.id) && !isPuffShape(shape)
  if (foam < 0 || !shapes.some(isLate)) return shapes
  const others = shapes.filter((shape, place) => !isLate(shape, place))
  return others.toSpliced(foam, 0, ...shapes.filter(isLate))
}

/** Those copies whose originals lie on foam. */
export function copiesOnFoam(
  shapes: readonly Shape[],
  originals: readonly string[],
  copies: readonly string[],
): string[] {
  const onFoam = new Set(flatAfterPuff(shapes).map(({ id }) => id))
  return copies.filter((_, i) => onFoam.has(originals[i]))
}

/** The flat objects that would sew through the foam. */
export function flatAfterPuff(shapes: readonly Shape[]): Shape[] {
  const first = shapes.findIndex(isPuffShape)
  if (first < 0) return []
  return shapes.slice(first).filter((shape) => shape.closed && !isPuffShape(shape) && sewsSomething(shape))
}
