import type { DesignDocument } from '../../shared/document/design-document'
import { pointsOutside } from '../../shared/multi-hoop/hooping-part'
import type { PreflightResult } from '../../shared/preflight/findings'
import type { CheckedDesign } from '../../shared/preflight/run-preflight'
import { log } from '../log'
import { buildHoopingPlan } from '../multi-hoop/hooping-plan'
import { sewDesign } from '../stitches/sewn-design'
import { checkSewnDesign } from './check-design'

/** The checks of a design, and of what each of its hoopings would sew. */
export async function checkWithHoopings(design: DesignDocument): Promise<PreflightResult> {
  const [sewn, parts] = await Promise.all([sewDesign(design), hoopingParts(design)])
  return checkSewnDesign(design, sewn, parts)
}

export async function hoopingParts(design: DesignDocument): Promise<CheckedDesign['hoopingParts']> {
  const layout = design.multiHoop
  if (!layout) return undefined
  try {
    const { parts } = await buildHoopingPlan(design)
    return parts.map((part) => ({ number: part.number, outside: pointsOutside(part, layout) }))
  } catch (error) {
    // The other checks are worth as much without it, and the export tells why there are no hoopings.
    log.error('[preflight] The hoopings could not be checked:', error)
  }
}
