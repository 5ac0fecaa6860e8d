import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { isMergeable } from '../../../shared/overlap/mergeable'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { OverlapSwitch } from '../overlap/OverlapSwitch'
import { ActionPanel, ApplyRow, type PanelProps, Summary } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import { mergeSelected } from './combine'

export function MergePanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const selection = useSelection()
  const mergeableCount = useDesign(({ shapes }) => shapesNamed(shapes, selection).filter(isMergeable).length)
  const all = useDesign(({ shapes }) => objectCount(shapes, selection))
  const canMerge = mergeableCount >= 2
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.overlapToolPanel.mergeTitle')}
      blurb={t('app.overlapToolPanel.mergeBlurb')}
    >
      <OverlapSwitch setting="autoMerge" label={t('app.overlapToolPanel.autoMergeSameColourOverlapping')} />
      {canMerge && mergeableCount < all && (
        <Summary>{t('app.overlapToolPanel.onlySomeMerge', { n: mergeableCount, all })}</Summary>
      )}
      <ApplyRow
        label={
          canMerge
            ? t('app.overlapToolPanel.mergeSelectedNowCount', { count: mergeableCount })
            : t('app.overlapToolPanel.mergeSelectedNow')
        }
        busyLabel={t('app.overlapToolPanel.merging')}
        isBusy={useIsRunning('combine')}
        disabled={!canMerge}
        tip={canMerge ? undefined : t('app.overlapToolPanel.selectTwoMoreOverlappingRegion')}
        run={mergeSelected}
        onClose={onClose}
      />
    </ActionPanel>
  )
}
