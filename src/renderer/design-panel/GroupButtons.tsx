/*
 * Offers grouping and ungrouping for the selected objects. Selection and shapes decide which
 * button is enabled, and a disabled button's label says what to select first.
 */
import { shapesNamed } from '../../shared/document/named-shapes'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { groupSelection, ungroupSelection } from '../tools/group/group-selection'
import { IconButton } from '../ui'

export function GroupButtons() {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.activeDesignPanel.${key}`)
  const selection = useSelection()
  // One selected object with either kind of group id is enough to allow ungrouping, even if the
  // others have none.
  const isGrouped = useDesign(({ shapes }) =>
    shapesNamed(shapes, selection).some(({ groupId, textGroupId }) => groupId || textGroupId),
  )
  // Counts the selected ids, so two objects of the same group also enable grouping.
  const isSeveral = selection.length >= 2
  return (
    <>
      <IconButton
        icon="group"
        size="small"
        keepFocus
        label={text(isSeveral ? 'groupSelectionGroupedObjectsSelect' : 'groupSelectTwoMoreObjects')}
        disabled={!isSeveral}
        onClick={groupSelection}
      />
      <IconButton
        icon="ungroup"
        size="small"
        keepFocus
        label={text(isGrouped ? 'ungroupDissolveSelectionSGroup' : 'ungroupSelectGroupedObjectWord')}
        disabled={!isGrouped}
        onClick={ungroupSelection}
      />
    </>
  )
}
