/*
 * Offers to group and to ungroup the selection. Both entries stay in the menu, and their hint is
 * the shortcut or else the reason why they are disabled.
 */
import { ctrlKey, ctrlShiftKey } from '../../shared/ctrl-keys'
import { t } from '../localisation'
import { groupSelection, ungroupSelection } from '../tools/group/group-selection'
import { type MenuItem, shortcutLabel } from '../ui'
import type { Situation } from './situation'

export function groupEntries({ shapes, selection }: Pick<Situation, 'shapes' | 'selection'>): MenuItem[] {
  const isSeveral = selection.length >= 2
  // One selected member is enough, and belonging to a word counts as much as belonging to a group.
  const isGrouped = shapes.some(
    ({ id, groupId, textGroupId }) => (groupId || textGroupId) && selection.includes(id),
  )
  return [
    {
      label: t('app.canvasArea.group'),
      hint: isSeveral ? shortcutLabel(ctrlKey('group')) : t('app.canvasArea.needs2'),
      disabled: !isSeveral,
      onChoose: groupSelection,
    },
    {
      label: t('app.canvasArea.ungroup'),
      hint: isGrouped ? shortcutLabel(ctrlShiftKey('group')) : t('app.canvasArea.notGrouped'),
      disabled: !isGrouped,
      onChoose: ungroupSelection,
    },
  ]
}
