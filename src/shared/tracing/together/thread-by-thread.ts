import type { TracedRegion } from '../traced/traced-picture'

/**
 * The areas of a photo lie side by side, and none was painted over another: all of one thread come together, so that each is threaded
 * once. What there is most of comes first, and the small details lie on top. Other artwork keeps its order.
 */
export function threadByThread(
  shapes: readonly TracedRegion[],
  threads: ReadonlyMap<string, string>,
): readonly TracedRegion[] {
  if (!shapes.some(({ of_photo }) => of_photo)) return shapes
  const threadOf = ({ hex }: TracedRegion) => threads.get(hex) ?? hex
  const areas = new Map<string, number>()
  for (const shape of shapes)
    areas.set(threadOf(shape), (areas.get(threadOf(shape)) ?? 0) + (shape.area ?? 0))
  const ranks = [...areas.keys()].sort((a, b) => areas.get(b)! - areas.get(a)!)
  return shapes.toSorted(
    (a, b) => ranks.indexOf(threadOf(a)) - ranks.indexOf(threadOf(b)) || (b.area ?? 0) - (a.area ?? 0),
  )
}
