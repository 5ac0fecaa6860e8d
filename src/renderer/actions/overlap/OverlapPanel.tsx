import { useEffect } from 'react'
import { useTranslation } from '../../localisation'
import { getViewMode, setViewMode } from '../../view/view-mode'
import { ActionPanel, ApplyRow, type PanelProps, Summary } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import { useClippable } from './clippable'
import { OverlapSwitch, useOverlapSettings } from './OverlapSwitch'
import { removeOverlap } from './remove-overlap'

export function OverlapPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const { autoRemoveOverlap } = useOverlapSettings()
  const clippableCount = useClippable().length

  // What is left unsewn can be seen only where stitches are.
  useEffect(() => {
    const mode = getViewMode()
    if (mode === 'solid' || mode === 'wireframe') setViewMode('stitch')
  }, [])

  const state = () => {
    if (!autoRemoveOverlap) return t('app.overlapToolPanel.autoRemoveOverlapOffEvery')
    if (!clippableCount) return t('app.overlapToolPanel.selectLowerObjectSomethingElse')
    return t('app.overlapToolPanel.partlyCovered', { count: clippableCount })
  }
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.overlapToolPanel.overlapTitle')}
      blurb={t('app.overlapToolPanel.overlapBlurb')}
    >
      <OverlapSwitch
        setting="autoRemoveOverlap"
        label={t('app.overlapToolPanel.autoRemoveOverlapClipLower')}
      />
      <Summary>{state()}</Summary>
      <ApplyRow
        label={
          clippableCount
            ? t('app.overlapToolPanel.removeOverlapNowCount', { count: clippableCount })
            : t('app.overlapToolPanel.removeOverlapNow')
        }
        busyLabel={t('app.overlapToolPanel.removing')}
        isBusy={useIsRunning('combine')}
        disabled={!clippableCount || !autoRemoveOverlap}
        tip={
          clippableCount
            ? t('app.overlapToolPanel.cutCoveredAreaOutSelected')
            : t('app.overlapToolPanel.selectLowerObjectLaterSewn')
        }
        run={removeOverlap}
        onClose={onClose}
      />
    </ActionPanel>
  )
}
