// The fabric of an appliqué would bury what lies within its edge. Nobody draws that round a motif to lose it.
import { isSameWord } from '../../shared/document/edits/design-rows'
import { type Shape, sewsSomething } from '../../shared/document/shape'
import { ringContains } from '../../shared/geometry/ring'
import { sewnOutline } from '../../shared/outlines/shape-outline'

/** The objects with an appliqué before the first that lies on it. */
export function underItsMotif(shapes: readonly Shape[], id: string): readonly Shape[] {
  const place = shapes.findIndex((shape) => shape.id === id)
  const applique = shapes[place]
  const edge = sewnOutline(applique)
  const liesOnIt = ({ points }: Shape) =>
    points.length > 0 && points.every((point) => ringContains(edge, point))
  let first = shapes.findIndex((shape) => sewsSomething(shape) && liesOnIt(shape))
  // A letter may reach beyond the edge, but a word is sewn whole.
  while (first > 0 && isSameWord(shapes[first - 1], shapes[first])) first--
  return first < 0 || first > place ? shapes : shapes.toSpliced(place, 1).toSpliced(first, 0, applique)
}
