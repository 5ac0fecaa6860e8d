import type { CommandBus } from '../document/command-bus'
import { log } from '../log'
import { checkDesign } from '../preflight/check-design'
import { runSewPathTool } from './run-tool'

interface PathStep {
  /** Without one, the new path is a step of its own. */
  readonly undoGroup?: string
}

/**
 * Where the checks find that the thread of new artwork is cut too often, its objects begin and end where their neighbours lie. Most
 * artwork sews well as it is, and costs no time.
 */
export async function withFewerTrims(bus: CommandBus, { undoGroup }: PathStep = {}): Promise<void> {
  const design = bus.getState()
  try {
    const { findings } = await checkDesign(design)
    if (!findings.some(({ code }) => code === 'excess-trims')) return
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
