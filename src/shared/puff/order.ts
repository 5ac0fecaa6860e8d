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

/**
 * The objects with new flat ones before the foam of what was there; the very same list when they are. All others keep their places:
 * whoever sews a detail on foam means it.
 */
export function newBeforeFoam(before: readonly Shape[], now: readonly Shape[]): readonly Shape[] {
  const old = new Set(before.map(({ id }) => id))
  const isNew = ({ id }: Shape) => !old.has(id)
  const foam = now.findIndex((shape) => !isNew(shape) && isPuffShape(shape))
  const newFoam = now.findIndex((shape) => isNew(shape) && isPuffShape(shape))
  const last = newFoam < 0 ? now.length : newFoam
  const isLate = (shape: Shape, place: number) => place > foam && place < last && isNew(shape)
  if (foam < 0 || !now.some(isLate)) return now
  const others = now.filter((shape, place) => !isLate(shape, place))
  return others.toSpliced(foam, 0, ...now.filter(isLate))
}

export function orderBeforeFoam(before: readonly Shape[], now: readonly Shape[]): string[] | null {
  const ordered = newBeforeFoam(before, now)
  return ordered === now ? null : ordered.map(({ id }) => id)
}

/** The flat objects that would sew through the foam. */
export function flatAfterPuff(shapes: readonly Shape[]): Shape[] {
  const first = shapes.findIndex(isPuffShape)
  if (first < 0) return []
  return shapes.slice(first).filter((shape) => shape.closed && !isPuffShape(shape) && sewsSomething(shape))
}
