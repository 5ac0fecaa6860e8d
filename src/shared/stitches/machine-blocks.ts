// Sewn objects as the blocks that a machine file is made of.
import type { BlockConnectors, CutTies, LeadIn } from '../connectors/connector-plan'
import type { PlannedBlocks } from '../connectors/plan-blocks'
import { type FlatPoints, flatPointsReversed, pointList } from '../geometry/flat-points'
import type { BlockLeadIn, BlockTies, ExportStitchBlock } from '../machine-files/stitch-block'
import { foamStopIndex } from '../puff/order'
import { writtenChartLabel } from '../threads/charts'
import type { StitchedObject } from './stitched-object'

/** As the engine's contract asks for them: with points. */
export const machineBlocks = (
  objects: readonly StitchedObject[],
  planned: PlannedBlocks,
): ExportStitchBlock[] => blocksWith(pointList, objects, planned)

/** The same for our own use: a million points would take longer to make than all the rest. */
export const flatBlocks = (
  objects: readonly StitchedObject[],
  planned: PlannedBlocks,
): ExportStitchBlock<FlatPoints>[] => blocksWith((needles) => needles, objects, planned)

function blocksWith<Needles>(
  written: (needles: FlatPoints) => Needles,
  objects: readonly StitchedObject[],
  { plan, reversed }: PlannedBlocks,
): ExportStitchBlock<Needles>[] {
  const shapes = objects.map(({ shape }) => shape)
  const foamStop = foamStopIndex(shapes)
  return objects.map((object, i) => ({
    ...ownStitches(written, object, reversed[i]),
    ...connectorFields(plan.perBlock[i]),
    ...(i === foamStop && { foam_stop: true }),
  }))
}

function ownStitches<Needles>(
  written: (needles: FlatPoints) => Needles,
  { shape, stitches: sewn }: StitchedObject,
  isReversed: boolean,
) {
  const { color, thread, manualStitches, stitchBreaks, afterHalts } = shape
  const { stitches, borderStitches, steps } = sewn
  return {
    stitches: written(isReversed ? flatPointsReversed(stitches) : stitches),
    border_stitches: written(borderStitches),
    color,
    ...(thread && {
      thread: { chart: writtenChartLabel(thread.chart), code: thread.code, name: thread.name },
    }),
    ...(afterHalts && { tasks: afterHalts.halts.map(({ halt }) => halt) }),
    ...(manualStitches && { manual: true as const }),
    ...(manualStitches && stitchBreaks?.length && { breaks: stitchBreaks.map((stitch) => ({ ...stitch })) }),
    ...(steps && {
      segments: steps.map(({ from, stopBefore, cutBefore }, i) => ({
        stitches: written(stitches.subarray(from * 2, steps[i + 1] && steps[i + 1].from * 2)),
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
  if (leadIn.kind !== 'trim') return { ...leadIn }
  const { kind, colorChange, stop } = leadIn
  return { kind, color_change: colorChange, ...(stop && { stop }) }
}
