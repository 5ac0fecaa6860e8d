import { useState } from 'react'
import { useTranslation } from '../../localisation'
import { ActionPanel, ApplyRow, LengthRow, NumberRow, type PanelProps } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import { addBastingBox } from './add-basting-box'

export function BastingPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const [marginMm, setMargin] = useState(10)
  const [stitchMm, setStitch] = useState(4)
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.uiToolCopy.bastingTitle')}
      blurb={t('app.uiToolCopy.bastingBlurb')}
    >
      <LengthRow
        label={t('app.uiToolPanel.marginAroundDesign')}
        value={marginMm}
        range={[0, 60, 1]}
        onChange={setMargin}
      />
      <NumberRow
        label={t('app.uiToolPanel.stitchLength')}
        unit="mm"
        tip={t('app.uiToolPanel.bastingDeliberatelyLong')}
        value={stitchMm}
        range={[2, 5, 0.5]}
        onChange={setStitch}
      />
      <ApplyRow
        cancels
        label={t('app.uiToolCopy.bastingApply')}
        busyLabel={t('app.uiToolPanel.working')}
        isBusy={useIsRunning('layout')}
        run={() => addBastingBox(marginMm, stitchMm)}
        onClose={onClose}
      />
    </ActionPanel>
  )
}
