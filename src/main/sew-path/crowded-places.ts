import type { CommandPayload } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import type { FindingCode } from '../../shared/preflight/checks'
import type { PreflightFinding } from '../../shared/preflight/findings'
import { sewnApart } from '../../shared/tracing/together/sewn-apart'
import { designAfter } from '../document/design-after'
import type { WorkedDesign } from '../document/one-step'
import { mainT } from '../localisation'
import { log } from '../log'
import { problemsOf } from '../preflight/check-design'

const MENDED: readonly FindingCode[] = ['clustered-needle-holes', 'density-overload']
/** The checks name only the worst place: when it is mended, the next one shows. */
const MOST_MENDS = 12
/** In document units: what the checks name so near to an earlier place is the same one. */
const SAME_PLACE = 20

/** The artwork with some of its places mended. */
interface Trial {
  readonly design: DesignDocument
  readonly problems: readonly PreflightFinding[]
  readonly commands: CommandPayload<'CompositeEdit'>['commands']
}

/**
 * In new artwork of many small parts the needle may go through one hole again and again, or thread may lie too thick somewhere.
 * Such places are mended until the checks find none; where they still do, the artwork stays as it was made.
 */
export async function withoutCrowdedPlaces(bus: WorkedDesign): Promise<void> {
  const design = bus.getState()
  const isChanged = () => bus.getState().shapes !== design.shapes
  try {
    let best: Trial = { design, problems: await problemsOf(design), commands: [] }
    for (const code of MENDED) {
      best = await mended(best, code, isChanged)
      best = await mended(best, code, isChanged, true)
    }
    if (!best.commands.length || isChanged()) return
    const label = mainT('preflight.resolve.label', { count: 1 })
    bus.dispatch({ type: 'CompositeEdit', payload: { label, commands: best.commands } })
  } catch (error) {
    log.warn('[sew-path] Crowded places of the artwork could not be mended:', error)
  }
}

/**
 * The same trial when something would be left or new, or when nobody needs it any more. One that is careful takes back each step
 * that brings another problem, such as a satin that has become too narrow.
 */
async function mended(
  before: Trial,
  code: FindingCode,
  isOutdated: () => boolean,
  isCareful = false,
): Promise<Trial> {
  const bringsProblem = ({ problems }: Trial) =>
    problems.some((problem) => before.problems.every(({ code }) => code !== problem.code))
  const tries = new Map<string, number>()
  let trial = before
  for (let mend = 0; mend <= MOST_MENDS && !isOutdated(); mend++) {
    const worst = trial.problems.find((problem) => problem.code === code)
    if (!worst) return bringsProblem(trial) ? before : trial
    const { x, y } = worst.place ?? { x: 0, y: 0 }
    const place = `${Math.round(x / SAME_PLACE)} ${Math.round(y / SAME_PLACE)}`
    const earlier = tries.get(place) ?? 0
    tries.set(place, earlier + 1)
    const commands = sewnApart(worst, trial.design.shapes, earlier)
    if (!commands.length) continue
    const design = designAfter(trial.design, { type: 'CompositeEdit', payload: { label: code, commands } })
    const next = { design, problems: await problemsOf(design), commands: [...trial.commands, ...commands] }
    if (!isCareful || !bringsProblem(next)) trial = next
  }
  return before
}
