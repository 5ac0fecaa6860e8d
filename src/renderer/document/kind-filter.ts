// While the user looks at the objects that are sewn in one way, the list and the canvas leave out all others.
import type { Shape } from '../../shared/document/shape'
import { hasKind, type StitchKind } from '../../shared/sewing/stitch-kinds'
import { perDesign, usePerDesign } from './per-design'

/** Ends when no object is sewn that way any more, and when one comes that would not be seen. */
const filter = perDesign<StitchKind | null>(null, (kind, { shapes }, before) => {
  if (!kind) return null
  const known = new Set((before?.shapes ?? shapes).map(({ id }) => id))
  const isSeen = (shape: Shape) => known.has(shape.id) || hasKind(shape, kind)
  return shapes.some((shape) => hasKind(shape, kind)) && shapes.every(isSeen) ? kind : null
})

export const { get: getKindFilter, set: setKindFilter } = filter
export const useKindFilter = (): StitchKind | null => usePerDesign(filter)
