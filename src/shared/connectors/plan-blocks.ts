import type { ConnectorSettings } from '../document/settings/connector-settings'
import { isPuffShape } from '../puff/eligibility'
import { foamStopIndex } from '../puff/order'
import { borderRuns } from './border-cuts'
import type { ConnectorBlock, ConnectorPlan } from './connector-plan'
import { coverOwner } from './cover-owner'
import { travelCover } from './hidden-ways/travel-cover'
import { letterKeyOf } from './letter-key'
import { planConnectors } from './plan'
import { chooseSewDirections } from './sew-directions'
import {
  innerFields,
  isForcedTrim,
  isReversibleBlock,
  reversedEnds,
  type SewnBlock,
  sewnEnds,
  threadEnds,
} from './sewn-block'
import { locksOnOwnStitch } from './ties'

export interface PlannedBlocks {
  readonly plan: ConnectorPlan
  /** For each block whether its body is sewn from the last stitch to the first. */
  readonly reversed: readonly boolean[]
}

/** Plans the connectors of objects in sewing order from their stitches. */
export function planConnectorsForBlocks(
  blocks: readonly SewnBlock[],
  settings: ConnectorSettings,
): PlannedBlocks {
  const cover = travelCover(
    blocks.map(({ shape, body, bodyBreaks, border, borderBreaks }, i) => ({
      owner: coverOwner(shape, i),
      runs: [...borderRuns(body, bodyBreaks), ...borderRuns(border, borderBreaks)],
    })),
  )
  const reversed = chooseSewDirections(
    blocks.map((block) => {
      const forward = sewnEnds(block)
      return {
        color: block.shape.color,
        forward,
        reverse: isReversibleBlock(block) ? reversedEnds(forward) : null,
        forcedTrim: isForcedTrim(block.shape),
        letter: letterKeyOf(block.shape),
      }
    }),
    settings,
    cover,
  )
  const shapes = blocks.map(({ shape }) => shape)
  const foamStop = foamStopIndex(shapes)
  const connectorBlocks = blocks.map((block, i) => ({
    ...connectorBlock(block, reversed[i]),
    // Nothing can be laid over a thread that still hangs on the needle, and no travel may be sewn through it.
    ...(i === foamStop && { leadKind: 'trim' as const }),
  }))
  return { plan: planConnectors(connectorBlocks, settings, cover), reversed }
}

function connectorBlock(block: SewnBlock, reversed: boolean): ConnectorBlock {
  const { shape } = block
  const letter = letterKeyOf(shape)
  return {
    ...(reversed ? reversedEnds(sewnEnds(block)) : sewnEnds(block)),
    color: shape.color,
    ...(shape.manualStitches && { manual: true, uncutThread: shape.uncutThread }),
    // Behind a halt every thread says where it comes from, also one that was cut and tied in its file.
    ...(shape.afterHalts && !shape.afterHalts.uncutThread?.from && { tiedIn: true }),
    ...(shape.needlePoints && { ownLocks: true }),
    ...(shape.stitchLeadKind && { leadKind: shape.stitchLeadKind }),
    ...(isPuffShape(shape) && { onFoam: true }),
    ...(letter !== undefined && { letter }),
    ...(locksOnOwnStitch(shape) && { lockOnStitch: true }),
    ...threadEnds(block, reversed),
    ...innerFields(block),
  }
}
