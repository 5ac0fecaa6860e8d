import type { DesignDocument } from '../../shared/document/design-document'
import { buildColourGroups } from '../../shared/document/edits/design-colours'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { CORPUS } from '../../shared/preflight/limits'
import { endsAreFree } from '../../shared/sew-path/path-object'
import { compute } from '../compute'
import { designAfter } from '../document/design-after'
import type { WorkedDesign } from '../document/one-step'
import { log } from '../log'
import { checkDesign, problemsOf } from '../preflight/check-design'
import { type SewnDesign, sewDesign } from '../stitches/sewn-design'
import { gatherObjects } from './gather-objects'
import { runSewPathTool } from './run-tool'

/**
 * Where the thread of new artwork is cut often, its objects begin and end where their neighbours lie. Cuts that nothing else could
 * avoid count, too: the checks excuse them, but a machine takes seconds for each. A search for a better order may take longer than
 * the whole import: only where the checks find too many cuts, it is worth that.
 */
export async function withFewerTrims(bus: WorkedDesign): Promise<void> {
  try {
    const design = bus.getState()
    if (!(await isCutOften(design))) return
    const { findings } = await checkDesign(design)
    const isWorthSearch = findings.some(({ code }) => code === 'excess-trims')
    if (isWorthSearch) await withShorterPath(bus)
    if (await isCutOften(bus.getState())) await withNearEnds(bus)
  } catch (error) {
    log.warn('[sew-path] No shorter path for the artwork was found:', error)
  }
}

const trimsOf = ({ planned }: SewnDesign): number => planned.plan.summary.trimCount

export async function isCutOften(design: DesignDocument): Promise<boolean> {
  const colours = buildColourGroups(design.shapes).length
  return trimsOf(await sewDesign(design)) > CORPUS.trimsPerColour.p75 * colours
}

/** The order stays. */
async function withNearEnds(bus: WorkedDesign): Promise<void> {
  const design = bus.getState()
  const { shapes, connectorSettings = defaultConnectorSettings() } = design
  const { objects } = await gatherObjects(design, (shape) => endsAreFree(shape) && !shape.branch)
  const { ends } = await compute('endsAlong', objects, connectorSettings)
  const payload = { order: shapes.map(({ id }) => id), ends }
  const trial = designAfter(design, { type: 'ApplySewPath', payload })
  if (trimsOf(await sewDesign(trial)) >= trimsOf(await sewDesign(design))) return
  const { length: problems } = await problemsOf(trial)
  if (problems && problems > (await problemsOf(design)).length) return
  if (bus.getState().shapes === shapes) bus.dispatch({ type: 'ApplySewPath', payload })
}

async function withShorterPath(bus: WorkedDesign): Promise<void> {
  const design = bus.getState()
  const { signal } = new AbortController()
  const { payload } = await runSewPathTool('smartPath', {
    design,
    selection: [],
    signal,
    newGroupId: () => '',
  })
  if (payload && bus.getState().shapes === design.shapes) bus.dispatch({ type: 'ApplySewPath', payload })
}
