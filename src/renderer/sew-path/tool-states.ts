// Whether each tool for the sewing path can be started now, and why not.
import type { SewPathTool } from '../../bridge/sew-path'
import { isBranchable } from '../../shared/document/edits/branchable'
import { shapesNamed } from '../../shared/document/named-shapes'
import type { Shape } from '../../shared/document/shape'
import { colourKey } from '../../shared/threads/colour'
import { t } from '../localisation'

export const SEW_PATH_TOOLS = [
  'smartPath',
  'autoBranch',
  'optimizeColours',
] as const satisfies readonly SewPathTool[]

export const toolName = (tool: SewPathTool): string => t(`sewPath.tools.${tool}`)

/** Why each tool can't be started; null for one that can. */
export function sewPathRefusals(
  shapes: readonly Shape[],
  selection: readonly string[],
  running: SewPathTool | null,
): Record<SewPathTool, string | null> {
  if (running) {
    const working = t('sewPath.states.working', { tool: toolName(running) })
    return { smartPath: working, autoBranch: working, optimizeColours: working }
  }
  const needsTwo = shapes.filter(({ closed }) => closed).length < 2 ? t('sewPath.states.needTwo') : null
  return {
    smartPath: needsTwo,
    autoBranch: branchRefusal(shapes, selection),
    optimizeColours: needsTwo,
  }
}

/** Two of the selected objects, or of all without a selection, have to be of one colour. */
function branchRefusal(shapes: readonly Shape[], selection: readonly string[]): string | null {
  const chosen = shapesNamed(shapes, selection)
  const colours = new Set<string>()
  for (const shape of chosen.length > 0 ? chosen : shapes) {
    if (!isBranchable(shape)) continue
    const key = colourKey(shape.color)
    if (colours.has(key)) return null
    colours.add(key)
  }
  return t(chosen.length > 0 ? 'sewPath.states.selectTwo' : 'sewPath.states.needsTwoColour')
}
