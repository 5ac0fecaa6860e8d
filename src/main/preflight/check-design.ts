/*
 * Checks a design for problems before it is sewn. The design is turned into stitches, the checks
 * run on these together with the design's own settings, and each finding then gets its names.
 * Whoever already has the stitches can start at `checkSewnDesign` and save the sewing.
 */
import { mappedInTurns } from '../../node/take-turns'
import type { DesignDocument } from '../../shared/document/design-document'
import { findingNamer } from '../../shared/preflight/finding-texts'
import type { PreflightFinding, PreflightResult } from '../../shared/preflight/findings'
import type { CheckedDesign } from '../../shared/preflight/run-preflight'
import { compute } from '../compute'
import { type SewnDesign, sewDesign } from '../stitches/sewn-design'
import type { ObjectWishes } from '../stitches/stitched-objects'

/** What would go wrong with a design on the machine or on the cloth. Any design record will do, also one in no tab. */
export async function checkDesign(
  design: DesignDocument,
  wishes: ObjectWishes = {},
): Promise<PreflightResult> {
  return checkSewnDesign(design, await sewDesign(design, wishes))
}

/** What the checks find but for advice. */
export async function problemsOf(design: DesignDocument): Promise<readonly PreflightFinding[]> {
  // Sewn without wishes, so the design is judged as it stands.
  const { findings } = await checkDesign(design)
  return findings.filter(({ severity }) => severity !== 'info')
}

export async function checkSewnDesign(
  design: DesignDocument,
  sewn: SewnDesign,
  hoopingParts?: CheckedDesign['hoopingParts'],
): Promise<PreflightResult> {
  const { shapes, hoopSize, multiHoop, textObjects, connectorSettings, overlapSettings } = design
  const { objects, failed, laid, planned } = sewn
  // A plan may come without `bareTrims`, which then counts as none.
  const { trimCount: trims, bareTrims = 0 } = planned.plan.summary
  const { findings, metrics } = await compute(
    'runPreflight',
    { shapes, hoopSize, multiHoop, textObjects, connectorSettings, overlapSettings, hoopingParts },
    { objects, failed, laid, trims, bareTrims },
  )
  // Naming needs the shapes and text objects, so it follows once the findings are back. The
  // metrics pass through unchanged.
  return { findings: await mappedInTurns(findings, findingNamer(shapes, textObjects)), metrics }
}
