import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { CORPUS } from '../../shared/preflight/limits'
import { endsAreFree } from '../../shared/sew-path/path-object'
import { compute } from '../compute'
import { CommandBus } from '../document/command-bus'
import { log } from '../log'
import { checkSewnDesign } from '../preflight/check-design'
import { sewDesign } from '../stitches/sewn-design'
import { gatherObjects } from './gather-objects'

interface PathStep {
  /** Without one, the new path is a step of its own. */
  readonly undoGroup?: string
}

/**
 * Where the thread of new artwork is cut often, its objects begin and end where their neighbours lie. Cuts that nothing else could
 * avoid count, too: the checks excuse them, but a machine takes seconds for each. The order stays: a search for a better one saves
 * hardly any more of them, and takes longer than the whole import.
 */
export async function withFewerTrims(bus: CommandBus, { undoGroup }: PathStep = {}): Promise<void> {
  const design = bus.getState()
  const { shapes, connectorSettings = defaultConnectorSettings() } = design
  try {
    const before = await sewDesign(design)
    const trims = before.planned.plan.summary.trimCount
    if (trims <= CORPUS.trimsPerColour.p75 * new Set(shapes.map(({ color }) => color)).size) return
    const { objects } = await gatherObjects(design, (shape) => endsAreFree(shape) && !shape.branch)
    const { ends } = await compute('endsAlong', objects, connectorSettings)
    const payload = { order: shapes.map(({ id }) => id), ends }

    const scratch = new CommandBus()
    scratch.loadDocument(design)
    if (!scratch.dispatch({ type: 'ApplySewPath', payload }).ok) return
    const trial = scratch.getState()
    const after = await sewDesign(trial)
    if (after.planned.plan.summary.trimCount >= trims) return
    const problems = await problemCount(trial, after)
    if (problems && problems > (await problemCount(design, before))) return
    if (bus.getState().shapes === shapes) bus.dispatch({ undoGroup, type: 'ApplySewPath', payload })
  } catch (error) {
    log.warn('[sew-path] No shorter path for the artwork was found:', error)
  }
}

async function problemCount(...sewn: Parameters<typeof checkSewnDesign>): Promise<number> {
  const { findings } = await checkSewnDesign(...sewn)
  return findings.filter(({ severity }) => severity !== 'info').length
}
