import type { PreflightPreview, PreflightTrial, ShapeStitchRuns } from '../../bridge/preflight'
import type { DesignDocument } from '../../shared/document/design-document'
import { CommandBus } from '../document/command-bus'
import { type SewnDesign, sewDesign } from '../stitches/sewn-design'
import { checkSewnDesign } from './check-design'

/** Tries a command on a copy of a design and checks what comes of it. The design itself stays as it is. */
export async function previewDesignPreflight(
  design: DesignDocument,
  { command, wantRuns }: PreflightTrial,
): Promise<PreflightPreview> {
  const copy = new CommandBus()
  copy.loadDocument(design)
  if (command) {
    const answer = copy.dispatch(command)
    if (!answer.ok) return { ok: false, error: answer.error }
  }
  const tried = copy.getState()
  const sewn = await sewDesign(tried)
  const result = await checkSewnDesign(tried, sewn)
  return { ok: true, result, shapes: tried.shapes, ...(wantRuns === true && { runs: stitchRuns(sewn) }) }
}

const stitchRuns = ({ objects }: SewnDesign): Record<string, ShapeStitchRuns> =>
  Object.fromEntries(
    objects.map(({ shape, stitches: { stitches, borderStitches, borderBreaks, underlayCount } }) => [
      shape.id,
      { body: stitches, border: borderStitches, ...(borderBreaks && { borderBreaks }), underlayCount },
    ]),
  )
