import type { Shape } from '../../shared/document/shape'
import { t } from '../localisation'
import type { RepairTool } from './repair-tools'
import { repairTargets } from './run-repair'

export interface RepairSituation {
  readonly shapes: readonly Shape[]
  readonly selection: readonly string[]
  readonly isViewingFile: boolean
  readonly isBusy: boolean
}

/** Why a tool can't be used now; null when it can. */
export function repairRefusal(tool: RepairTool, situation: RepairSituation): string | null {
  const { shapes, selection, isViewingFile, isBusy } = situation
  const why = (key: string) => t(`autofixPanel.tip.${key}`)
  if (isViewingFile) return why('disabledStitchFile')
  if (isBusy) return why('disabledBusy')
  if (!shapes.length) return why('disabledEmpty')
  const ids = new Set(shapes.map(({ id }) => id))
  const chosen = selection.filter((id) => ids.has(id))
  if (!tool.scope && !chosen.length) return why('disabledSelect')
  if (tool.suits(repairTargets(tool, chosen, shapes), shapes)) return null
  return why(!chosen.length || tool.scope === 'design' ? 'disabledDesign' : 'disabledSelection')
}
