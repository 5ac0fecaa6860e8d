// One repair from the press of its button to the notice that tells what came of it.
import type { ShapeStitchRuns } from '../../bridge/repairs'
import type { Shape } from '../../shared/document/shape'
import { changedShapeIds } from '../../shared/repairs/change'
import { expandSelection } from '../../shared/repairs/lettering-sets'
import { repairCommand } from '../../shared/repairs/repair-command'
import type { EngineRepairId, RepairToolId } from '../../shared/repairs/tool-ids'
import { runAction } from '../actions/run-action'
import { appBridge } from '../bridge'
import { highlightObjects } from '../canvas/selection/highlight'
import { readDesign, shownTabId } from '../document/open-designs'
import { newStamp } from '../document/shape-ids'
import { selectMade } from '../editing/select'
import { t } from '../localisation'
import { closeNotice, type EditorNotice, showNotice } from '../notices/notices'
import type { OwnRepairAnswer } from './own-repair'
import { REPAIR_TOOLS, type RepairTool } from './repair-tools'
import { text } from './words'

/** What a tool acts on: whole groups and words, or the whole design. */
export function repairTargets(
  { scope }: Pick<RepairTool, 'scope'>,
  selection: readonly string[],
  shapes: readonly Shape[],
): readonly Shape[] {
  const chosen = scope === 'design' ? [] : expandSelection(selection, shapes)
  return scope && !chosen.length ? shapes : chosen
}

export const repairName = (id: RepairToolId): string => text(`tools.${id}.label`)

export async function runRepair(id: RepairToolId): Promise<void> {
  const tool: RepairTool = REPAIR_TOOLS[id]
  const label = repairName(id)
  const tell = (kind: EditorNotice['kind'], text: string) => showNotice({ tool: label, text, kind })
  closeNotice()
  const failure = await runAction(
    'repair',
    async ({ design, selection, tabId, send, isWanted, needUnchanged }) => {
      const { shapes } = design
      const targets = repairTargets(tool, selection, shapes)
      if (!targets.length) return tell('refused', t('app.autoFixPanel.nothingSelectedFix'))
      const shapeIds = targets.map(({ id }) => id)
      let answer: OwnRepairAnswer
      if (tool.answer) {
        const runs = await measuredRuns(tool, targets, shapes, tabId)
        answer = await tool.answer({ targets, design, tabId, runs })
      } else {
        const { measure } = tool
        const engineTool = id as EngineRepairId
        answer = await appBridge.autoFix({ tool: engineTool, shapeIds, ...(measure && { measure }) }, tabId)
      }
      if (!isWanted()) return
      if (!answer.ok) return tell('refused', answer.reason || t('app.autoFixPanel.nothingToFix'))
      const order = shapes.map(({ id }) => id)
      const { command, made } = repairCommand(answer.changes, label, order, newStamp(), answer.steps)
      if (command) {
        needUnchanged(targets)
        await send(command)
        if (made.length) await selectReplacements(selection, made, tabId)
      }
      tell('ok', answer.report)
      // Objects of another design may have the same ids.
      if (tabId === shownTabId())
        highlightObjects([...changedShapeIds(answer.changes), ...(answer.touched ?? []), ...made])
    },
  )
  if (failure) tell('error', failure)
}

/** Objects that took the place of selected ones are selected as those were. */
async function selectReplacements(selection: readonly string[], made: readonly string[], tabId: string) {
  const present = new Set((await readDesign(tabId)).shapes.map(({ id }) => id))
  const stayed = selection.filter((id) => present.has(id))
  if (stayed.length < selection.length) selectMade([...stayed, ...made], tabId)
}

async function measuredRuns(
  { measure }: RepairTool,
  targets: readonly Shape[],
  shapes: readonly Shape[],
  tabId: string,
): Promise<Record<string, ShapeStitchRuns>> {
  if (!measure) return {}
  const measured = measure === 'designStitches' ? shapes.filter(({ closed }) => closed) : targets
  return appBridge.stitchRuns(
    measured.map(({ id }) => id),
    tabId,
  )
}
