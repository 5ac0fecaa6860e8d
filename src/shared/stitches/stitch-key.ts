// The texts that tell whether an object's stitches still hold. They are made of the very records that the engine is sent,
// so that nothing can change the stitches and not the key. Recolouring or renaming an object changes neither.
import type { Shape } from '../document/shape'
import { isHidden } from '../overlap/hidden'
import { occluderRecord } from '../overlap/occluder-record'
import { remembered } from '../remembered'
import { Digest } from './digest'
import { geomDigest } from './geometry-digest'
import { sewnRecord } from './sewn-record'

/** Stands for what `sewnRecord` answers. Unchanged objects cost nothing: their part is remembered. */
export function stitchKey(shape: Shape, covering: readonly Shape[] = []): string {
  if (!covering.length) return ownKey(shape)
  const known = lastKey(covering)
  if (known.shape !== shape) Object.assign(known, { shape, key: keyUnder(shape, covering) })
  return known.key
}

/** A list of covers belongs to one object. */
const lastKey = remembered((_: readonly Shape[]) => ({ shape: null as Shape | null, key: '' }))

/** Covers hide the same in whichever order they are sewn themselves. */
const keyUnder = (shape: Shape, covering: readonly Shape[]): string =>
  isHidden(shape, covering) ? HIDDEN : [ownKey(shape), ...covering.map(coverKey).sort()].join('')

/** Of all objects that sew nothing, wherever they lie. */
const HIDDEN = 'hidden'

/** Where the stitches lie: stale ones may be drawn for as long as this stays the same. */
export const stitchGeomKey = (shape: Shape): string => `${geomDigest(shape)}|${shape.railSplit ?? ''}`

const ownKey = remembered((shape: Shape) => keyOf(shape, sewnRecord(shape)))
/** Of an object that covers others, only where it lies and how its corners run. */
const coverKey = remembered((shape: Shape) => `/${keyOf(shape, occluderRecord(shape))}`)

/** Outlines can be long: they are summed up as numbers, the rest as text. */
function keyOf(shape: Shape, sent: Partial<Pick<Shape, 'points' | 'holes'>>): string {
  const { points, holes, ...rest } = sent
  const digest = new Digest()
  digest.mixText(JSON.stringify(rest))
  return `${geomDigest(shape)}.${digest.text}`
}
