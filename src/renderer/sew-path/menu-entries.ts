/*
 * Builds the menu's entries from a snapshot of the run; unlike the buttons, they don't follow it
 * afterwards.
 */
import type { Shape } from '../../shared/document/shape'
import { t } from '../localisation'
import type { MenuItem } from '../ui'
import { runningSewPathTool, runSewPathTool } from './run-tool'
import { SEW_PATH_TOOLS, sewPathRefusals, toolName } from './tool-states'

/**
 * The first hint is for a tool that can start, the second for a refused one: `autoBranch` goes
 * from 'selection' to 'twoOfColour'. While a tool runs, neither is used.
 */
const HINTS = {
  smartPath: ['fewestTrims', 'twoObjects'],
  autoBranch: ['selection', 'twoOfColour'],
  optimizeColours: ['wholeDesign', 'twoObjects'],
} as const

/** The tools in a menu, each with what it works on or what it lacks. */
export function sewPathEntries(shapes: readonly Shape[], selection: readonly string[]): MenuItem[] {
  const running = runningSewPathTool()
  const refusals = sewPathRefusals(shapes, selection, running)
  return SEW_PATH_TOOLS.map((tool) => {
    const disabled = refusals[tool] !== null
    return {
      label: toolName(tool),
      hint: running ? t('app.canvasArea.working') : t(`sewPath.hints.${HINTS[tool][disabled ? 1 : 0]}`),
      disabled,
      onChoose: () => void runSewPathTool(tool),
    }
  })
}
