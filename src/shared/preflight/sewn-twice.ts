// Objects that lie on others just like them: what was pasted and forgotten, or a word that was typed once more.
import { sameRecord } from '../document/edits/same-record'
import { isBandBorder } from '../document/settings/sew-types'
import { isBorderObject, type Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import { type Point, pointDistance } from '../geometry/point'
import { lead } from '../machine-files/machine-design'
import { sewnRecord } from '../stitches/sewn-record'
import { THREAD_WIDTH_BODY } from '../threads/thread-width'
import type { CheckedStitches } from './sewn-stitches'

/** The objects that sew just what one after them sews, by their places in the list. Of each, the last one is seen. */
export function copiesUnderOthers(objects: readonly { readonly shape: Shape }[]): number[] {
  const alike = new Map<string, Shape[]>()
  const copies: number[] = []
  for (const [i, { shape }] of [...objects.entries()].reverse()) {
    if (!isSewnOnce(shape)) continue
    const { type, points } = shape
    const keys = squaresRound(points[0]).map((square) => `${square} ${type} ${points.length}`)
    const isCopyOf = (other: Shape) => liesOn(shape, other) && isSewnLike(shape, other)
    if (keys.some((key) => alike.get(key)?.some(isCopyOf))) copies.push(i)
    else alike.set(keys[0], [...(alike.get(keys[0]) ?? []), shape])
  }
  return copies.reverse()
}

/** The square of cloth that a point lies in, and then those round it: nothing farther away lies less than a thread apart. */
function squaresRound({ x, y }: Point = { x: 0, y: 0 }): string[] {
  const [column, row] = [Math.floor(x / THREAD_WIDTH_BODY), Math.floor(y / THREAD_WIDTH_BODY)]
  return ROUND.map(([right, down]) => `${column + right} ${row + down}`)
}

const ROUND = [0, 1, -1].flatMap((down) => [0, 1, -1].map((right) => [right, down]))

/** A line is often sewn twice, to make it stronger or to show a place, but no letter and no photo is. */
const isSewnOnce = (shape: Shape): boolean =>
  (isRegionShape(shape.type) && !isOutlineLine(shape)) || wholeOf(shape) !== undefined

const isOutlineLine = (shape: Shape): boolean =>
  isBorderObject(shape) && !isBandBorder(shape.borderAttributes!.sewType)

/** What two objects may differ in that look the same: a word is no other one for being typed again. */
const UNSEEN = { points: null, holes: null, textGroupId: null, entryPointIndex: null, exitPointIndex: null }

const isSewnLike = (shape: Shape, other: Shape): boolean =>
  sameRecord({ ...sewnRecord(shape), ...UNSEEN }, { ...sewnRecord(other), ...UNSEEN })

/** The word or the photo that an object is a part of. */
export const wholeOf = ({ textGroupId, manualStitches, groupId }: Shape): string | undefined =>
  textGroupId ?? (manualStitches ? groupId : undefined)

/** Nobody sees two objects that lie less than a thread apart. */
function liesOn(shape: Shape, other: Shape): boolean {
  const whole = wholeOf(shape)
  if (whole !== undefined && whole === wholeOf(other)) return false
  const rings = [shape.points, ...(shape.holes ?? [])]
  const others = [other.points, ...(other.holes ?? [])]
  return rings.length === others.length && rings.every((ring, i) => isNear(ring, others[i]))
}

const isNear = (ring: readonly Point[], other: readonly Point[]): boolean =>
  ring.length === other.length && ring.every((point, i) => pointDistance(point, other[i]) < THREAD_WIDTH_BODY)

type Laid = NonNullable<CheckedStitches['laid']>

/** The stitches as they would be without some of the objects, which stay in the list with none. */
export function laidWithout(laid: Laid, blocks: readonly number[]): Laid {
  if (!blocks.length) return laid
  const left = new Set(blocks)
  const kept: number[] = []
  const starts = laid.starts.map((from, block) => {
    const start = kept.length
    if (!left.has(block)) for (let i = from; i < (laid.starts[block + 1] ?? laid.count); i++) kept.push(i)
    return start
  })
  return {
    ...laid,
    count: kept.length,
    x: Int32Array.from(kept, (i) => laid.x[i]),
    y: Int32Array.from(kept, (i) => laid.y[i]),
    leads: Uint8Array.from(kept, (i, at) => (at && kept[at - 1] !== i - 1 ? lead.jump : laid.leads[i])),
    starts,
  }
}
