// What the compute thread works out of stitched objects.
import { type PlannedBlocks, planConnectorsForBlocks } from '../connectors/plan-blocks'
import type { SewnBlock } from '../connectors/sewn-block'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import type { FlatPoints } from '../geometry/flat-points'
import { type DesignFigures, designFigures } from '../machine-files/figures'
import { type LaidDesign, layBlocks, OutsideEveryHoop } from '../machine-files/lay-blocks'
import { FARTHEST } from '../machine-files/needle-points'
import type { ExportStitchBlock } from '../machine-files/stitch-block'
import { isPuffShape } from '../puff/eligibility'
import { flatBlocks } from './machine-blocks'
import type { StitchedObject } from './stitched-object'

export interface SewnTogether {
  readonly planned: PlannedBlocks
  /** Every needle point as the machine is to sew it, and the figures of that; null when no machine can sew the design. */
  readonly laid: LaidDesign | null
  readonly figures: DesignFigures | null
}

export function sewnTogether(objects: readonly StitchedObject[], settings: ConnectorSettings): SewnTogether {
  const planned = planConnectorsForBlocks(objects.map(sewnBlock), settings)
  const laid = laidDesign(flatBlocks(objects, planned))
  if (!laid) return { planned, laid, figures: null }
  const puff = objects.findIndex(({ shape }) => isPuffShape(shape))
  const figures = { ...designFigures(laid), ...(puff >= 0 && { puffFrom: laid.starts[puff] }) }
  return { planned, laid, figures }
}

/** Places are counted from the corner of the hoop here, not from its centre. */
const ACROSS_HOOP = 2 * FARTHEST

function laidDesign(blocks: readonly ExportStitchBlock<FlatPoints>[]): LaidDesign | null {
  try {
    return layBlocks(blocks, { x: 0, y: 0 }, ACROSS_HOOP)
  } catch (error) {
    if (error instanceof OutsideEveryHoop) return null
    throw error
  }
}

/** An object as the connector planner takes it. */
export const sewnBlock = ({ shape, stitches }: StitchedObject): SewnBlock => ({
  shape,
  body: stitches.stitches,
  bodyBreaks: stitches.runBreaks,
  border: stitches.borderStitches,
  borderBreaks: stitches.borderBreaks,
})
