import type { Point } from '../../shared/geometry/point'
import type { BlockTies, ExportStitchBlock } from '../../shared/machine-files/stitch-block'

/** A block with every needle point elsewhere. */
export function mapBlock(block: ExportStitchBlock, move: (point: Point) => Point): ExportStitchBlock {
  const all = (points: readonly Point[]) => points.map(move)
  const ties = ({ tie_off, tie_in }: BlockTies) => ({ tie_off: all(tie_off), tie_in: all(tie_in) })
  const { stitches, border_stitches, segments, lead_in, inner, border_cuts } = block
  return {
    ...block,
    ...ties(block),
    stitches: all(stitches),
    border_stitches: all(border_stitches),
    lead_in: lead_in.kind === 'travel' ? { ...lead_in, stitches: all(lead_in.stitches) } : lead_in,
    ...(segments && { segments: segments.map((step) => ({ ...step, stitches: all(step.stitches) })) }),
    ...(inner && {
      inner:
        inner.kind === 'travel' ? { ...inner, stitches: all(inner.stitches) } : { ...inner, ...ties(inner) },
    }),
    ...(border_cuts && { border_cuts: border_cuts.map((cut) => ({ ...cut, ...ties(cut) })) }),
  }
}
