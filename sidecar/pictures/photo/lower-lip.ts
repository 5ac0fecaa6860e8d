// Light on one half of a lower lip makes it as pale as skin, and a mouth with half a lip is crooked: the other half tells how far it
// goes.
import type { FaceParts } from './face-parts'
import { mouthFrame } from './mouth-frame'
import type { PhotoRows } from './photo-rows'

/** Light has taken a half that has less than such a share of the other one. */
const TAKEN = 0.7

/** Which of the `free` cells belong to a lower lip that is known by one half; none when both are known. */
export function lostLip(
  { columns, cellMm, rowMm, onCloth }: PhotoRows,
  lips: readonly number[],
  free: readonly number[],
  { mouth }: FaceParts,
): number[] {
  const { width, inside, lower } = mouthFrame(mouth)
  const placeOf = (cell: number) => {
    const onLip = onCloth(((cell % columns) + 0.5) * cellMm, (Math.floor(cell / columns) + 0.5) * rowMm)
    const { x, y } = inside(onLip)
    return { side: x - width / 2, depth: Math.floor((y - lower(x)) / rowMm) }
  }
  const known = lips.map(placeOf).filter(({ depth }) => depth >= 0)
  const left = known.filter(({ side }) => side < 0).length
  const right = known.length - left
  if (Math.min(left, right) >= TAKEN * Math.max(left, right)) return []
  const reach = new Map<number, number>()
  for (const { side, depth } of known) reach.set(depth, Math.max(reach.get(depth) ?? 0, Math.abs(side)))
  return free.filter((cell) => {
    const { side, depth } = placeOf(cell)
    return Math.abs(side) <= (reach.get(depth) ?? 0)
  })
}
