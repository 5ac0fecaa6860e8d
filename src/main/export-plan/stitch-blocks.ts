// Objects with their stitches and connectors as the blocks that a machine file is made of.
import type { BlockConnectors, CutTies, LeadIn } from '../../shared/connectors/connector-plan'
import type { PlannedBlocks } from '../../shared/connectors/plan-blocks'
import type { SewnBlock } from '../../shared/connectors/sewn-block'
import { flatPoints } from '../../shared/geometry/flat-points'
import type { Point } from '../../shared/geometry/point'
import type { BlockLeadIn, BlockTies, ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import { foamStopIndex } from '../../shared/puff/order'
import { threadChartLabel } from '../../shared/threads/charts'
import type { GeneratedShape } from './generate-stitches'

/** An object as the connector planner takes it. */
export const sewnBlock = ({ shape, result }: GeneratedShape): SewnBlock => ({
  shape,
  body: flatPoints(result.stitches),
  bodyBreaks: result.run_breaks,
  border: flatPoints(result.border_stitches ?? []),
  borderBreaks: result.border_breaks,
})

export function stitchBlocks(
  generated: readonly GeneratedShape[],
  { plan, reversed }: PlannedBlocks,
): ExportStitchBlock[] {
  const foamStop = foamStopIndex(generated.map(({ shape }) => shape))
  return generated.map((object, i) => ({
    ...ownStitches(object, reversed[i]),
    ...connectorFields(plan.perBlock[i]),
    ...(i === foamStop && { foam_stop: true }),
  }))
}

function ownStitches({ shape, result }: GeneratedShape, isReversed: boolean) {
  const { color, thread, manualStitches, stitchBreaks } = shape
  const { stitches, border_stitches = [], applique_sequence } = result
  return {
    stitches: isReversed ? stitches.toReversed() : [...stitches],
    border_stitches: [...border_stitches],
    color,
    ...(thread && {
      thread: { chart: threadChartLabel(thread.chart), code: thread.code, name: thread.name },
    }),
    ...(manualStitches && { manual: true as const }),
    ...(manualStitches && stitchBreaks?.length && { breaks: stitchBreaks.map((stitch) => ({ ...stitch })) }),
    ...(applique_sequence?.length && {
      segments: applique_sequence.map((step) => ({
        stitches: [...step.stitches],
        stop_before: step.stopBefore,
        ...(step.cutBefore && { cut_before: step.cutBefore }),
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

/** The needle points and cuts that lie between a block's body and border, and inside its border. */
export function innerJoinParts({ inner, border_cuts = [] }: ExportStitchBlock): {
  stitches: Point[]
  trims: number
} {
  const cuts = [...(inner?.kind === 'trim' ? [inner] : []), ...border_cuts]
  return {
    stitches: [
      ...(inner?.kind === 'travel' ? inner.stitches : []),
      ...cuts.flatMap((cut) => [...cut.tie_off, ...cut.tie_in]),
    ],
    trims: cuts.length,
  }
}
