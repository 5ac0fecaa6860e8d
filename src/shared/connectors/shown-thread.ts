import { borderRuns } from './border-cuts'
import { coverOwner } from './cover-owner'
import { travelCover } from './hidden-ways/travel-cover'
import type { PlannedBlocks } from './plan-blocks'
import { reversedEnds, type SewnBlock, sewnEnds } from './sewn-block'

/** How much cloth the thread crosses in sight on its way from object to object, in document units. */
export function shownThread(blocks: readonly SewnBlock[], { plan, reversed }: PlannedBlocks): number {
  const runs = blocks.map(({ shape, body, bodyBreaks, border, borderBreaks }, i) => ({
    owner: coverOwner(shape, i),
    runs: [...borderRuns(body, bodyBreaks), ...borderRuns(border, borderBreaks)],
  }))
  const cover = travelCover(runs)
  const ends = blocks.map((block, i) => (reversed[i] ? reversedEnds(sewnEnds(block)) : sewnEnds(block)))
  return plan.perBlock.reduce((sum, { leadIn }, i) => {
    if (leadIn.kind !== 'travel') return sum
    const way = [...leadIn.stitches, ends[i].entry]
    return sum + cover.bareLength(ends[i - 1].exit, way, i - 1, blocks[i].shape.color)
  }, 0)
}
