import { CORPUS } from '../../shared/preflight/limits'
import type { CommandBus } from '../document/command-bus'
import { log } from '../log'
import { sewDesign } from '../stitches/sewn-design'
import { runSewPathTool } from './run-tool'

interface PathStep {
  /** Without one, the new path is a step of its own. */
  readonly undoGroup?: string
}

/**
 * Where the thread of new artwork is cut often, its objects begin and end where their neighbours lie. Cuts that nothing else could
 * avoid count, too: the checks excuse them, but a machine takes seconds for each. Most artwork sews well as it is, and costs no time.
 */
export async function withFewerTrims(bus: CommandBus, { undoGroup }: PathStep = {}): Promise<void> {
  const design = bus.getState()
  try {
    const { planned } = await sewDesign(design)
    const colours = new Set(design.shapes.map(({ color }) => color)).size
    if (planned.plan.summary.trimCount <= CORPUS.trimsPerColour.p75 * colours) return
    const { signal } = new AbortController()
    const { payload } = await runSewPathTool('smartPath', {
      design,
      selection: [],
      signal,
      newGroupId: () => '',
    })
    if (payload && bus.getState().shapes === design.shapes)
      bus.dispatch({ undoGroup, type: 'ApplySewPath', payload })
  } catch (error) {
    log.warn('[sew-path] No shorter path for the artwork was found:', error)
  }
}
