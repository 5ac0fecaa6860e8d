// One object lies over several others, and each of their requests brings it along. What was worked out for it is remembered
// with its record: the first record stands for all that say the same.
import type { OccluderRecord } from '../../src/shared/overlap/occluder-record'
import { remembered } from '../../src/shared/remembered'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'

/** So many covers are remembered, which is enough: neighbours are sewn soon after each other. */
const MOST_KNOWN = 300
/** Outlines with more nodes are rare, and would take much memory. */
const MOST_NODES = 2000

/** By their text, the first known first. */
const known = new Map<string, OccluderRecord>()

export const withKnownCovers = <Record extends SewnRecord>(shape: Record): Record =>
  shape.occluders?.length ? { ...shape, occluders: shape.occluders.map(firstLike) } : shape

/** Requests that came together share the records of their covers, too. */
const firstLike = remembered((cover: OccluderRecord): OccluderRecord => {
  if (!(cover.points?.length <= MOST_NODES)) return cover
  const text = JSON.stringify(cover)
  const first = known.get(text)
  if (first) return first
  if (known.size >= MOST_KNOWN) known.delete(known.keys().next().value!)
  known.set(text, cover)
  return cover
})
