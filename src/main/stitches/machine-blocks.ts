// Sewn objects as the blocks that a machine file is made of. The engine's contract asks for points here.
import type { BlockConnectors, CutTies, LeadIn } from '../../shared/connectors/connector-plan'
import type { PlannedBlocks } from '../../shared/connectors/plan-blocks'
import { pointList } from '../../shared/geometry/flat-points'
import type { BlockLeadIn, BlockTies, ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import { foamStopIndex } from '../../shared/puff/order'
import { threadChartLabel } from '../../shared/threads/charts'
import type { StitchedObject } from './stitched-objects'

export function machineBlocks(
  objects: readonly StitchedObject[],
  { plan, reversed }: PlannedBlocks,
): ExportStitchBlock[] {
  const foamStop = foamStopIndex(objects.map(({ shape }) => shape))
  return objects.map((object, i) => ({
    ...ownStitches(object, reversed[i]),
    ...connectorFields(plan.perBlock[i]),
    ...(i === foamStop && { foam_stop: true }),
  }))
}

function ownStitches({ shape, stitches: sewn }: StitchedObject, isReversed: boolean) {
  const { color, thread, manualStitches, stitchBreaks } = shape
  const { steps } = sewn
  const stitches = pointList(sewn.stitches)
  return {
    stitches: isReversed ? stitches.toReversed() : stitches,
    border_stitches: pointList(sewn.borderStitches),
    color,
    ...(thread && {
      thread: { chart: threadChartLabel(thread.chart), code: thread.code, name: thread.name },
    }),
    ...(manualStitches && { manual: true as const }),
    ...(manualStitches && stitchBreaks?.length && { breaks: stitchBreaks.map((stitch) => ({ ...stitch })) }),
    ...(steps && {
      segments: steps.map(({ from, stopBefore, cutBefore }, i) => ({
        stitches: stitches.slice(from, steps[i + 1]?.from),
        stop_before: stopBefore,
        ...(cutBefore && { cut_before: cutBefore }),
      })),
    }),
  }
}

const ties = ({ tieOff, tieIn }: CutTies): BlockTies => ({ tie_off: [...tieOff], tie_in: [...tieIn] })

const connectorFields = ({ leadIn, tieIn, tieOff, inner, borderCuts }: BlockConnectors) => ({
  lead_in: blockLeadIn(leadIn),
  ...ties({ tieOff, tieIn }),
  ...(inner && {
    inner:
      inner.kind === 'trim'
        ? { kind: inner.kind, ...ties(inner) }
        : { kind: inner.kind, stitches: [...inner.stitches] },
  }),
  ...(borderCuts && { border_cuts: borderCuts.map((cut) => ({ index: cut.index, ...ties(cut) })) }),
})

function blockLeadIn(leadIn: LeadIn): BlockLeadIn {
  if (leadIn.kind === 'travel') return { kind: leadIn.kind, stitches: [...leadIn.stitches] }
  return leadIn.kind === 'trim' ? { kind: leadIn.kind, color_change: leadIn.colorChange } : { ...leadIn }
}
