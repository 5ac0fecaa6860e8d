import type { CommandPayload } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import type { FindingCode } from '../../shared/preflight/checks'
import type { PreflightFinding } from '../../shared/preflight/findings'
import { sewnApart } from '../../shared/tracing/sewn-apart'
import { CommandBus } from '../document/command-bus'
import { mainT } from '../localisation'
import { log } from '../log'
import { checkDesign } from '../preflight/check-design'

const MENDED: readonly FindingCode[] = ['clustered-needle-holes', 'density-overload']
/** The checks name only the worst place: when it is mended, the next one shows. */
const MOST_MENDS = 12
/** In document units: what the checks name so near to an earlier place is the same one. */
const SAME_PLACE = 20

type Step = CommandPayload<'CompositeEdit'>['commands'][number]

/**
 * In new artwork of many small parts the needle may go through one hole again and again, or thread may lie too thick somewhere.
 * Such places are mended until the checks find none; where they still do, the artwork stays as it was made.
 */
export async function withoutCrowdedPlaces(
  bus: CommandBus,
  { undoGroup }: { readonly undoGroup?: string } = {},
): Promise<void> {
  try {
    let problems = await problemsOf(bus.getState())
    for (const code of MENDED) {
      const design = bus.getState()
      const mended = await mendedPlaces(design, problems, code)
      if (!mended || bus.getState().shapes !== design.shapes) continue
      const label = mainT('preflight.resolve.label', { count: 1 })
      bus.dispatch({ type: 'CompositeEdit', payload: { label, commands: mended.steps }, undoGroup })
      problems = mended.problems
    }
  } catch (error) {
    log.warn('[sew-path] Crowded places of the artwork could not be mended:', error)
  }
}

/** Null when there is nothing to mend, or something would be left or new. */
async function mendedPlaces(design: DesignDocument, before: readonly PreflightFinding[], code: FindingCode) {
  const scratch = new CommandBus()
  scratch.loadDocument(design)
  const steps: Step[] = []
  const tried = new Map<string, number>()
  let problems = before
  for (let mend = 0; mend <= MOST_MENDS; mend++) {
    const worst = problems.find((problem) => problem.code === code)
    if (!worst) {
      const isNew = problems.some((problem) => before.every((other) => other.code !== problem.code))
      return steps.length && !isNew ? { steps, problems } : null
    }
    const { x, y } = worst.place ?? { x: 0, y: 0 }
    const place = `${Math.round(x / SAME_PLACE)} ${Math.round(y / SAME_PLACE)}`
    const trial = tried.get(place) ?? 0
    tried.set(place, trial + 1)
    const commands = sewnApart(worst, scratch.getState().shapes, trial)
    if (!commands.length) continue
    const { ok } = scratch.dispatch({ type: 'CompositeEdit', payload: { label: code, commands } })
    if (!ok) return null
    steps.push(...commands)
    problems = await problemsOf(scratch.getState())
  }
  return null
}

async function problemsOf(design: DesignDocument): Promise<readonly PreflightFinding[]> {
  const { findings } = await checkDesign(design)
  return findings.filter(({ severity }) => severity !== 'info')
}
