import { useState } from 'react'
import { useTranslation } from '../../localisation'
import { ActionPanel, ApplyRow, LengthRow, NumberRow, type PanelProps } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import { addEchoRings, DEFAULT_ECHO, type EchoSettings } from './add-echo-rings'

export function EchoPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const [settings, setSettings] = useState(DEFAULT_ECHO)
  const set = (change: Partial<EchoSettings>) => setSettings({ ...settings, ...change })
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.uiToolCopy.echoTitle')}
      blurb={t('app.uiToolCopy.echoBlurb')}
    >
      <NumberRow
        label={t('app.uiToolPanel.rings')}
        value={settings.rings}
        range={[1, 12, 1]}
        onChange={(rings) => set({ rings })}
      />
      <LengthRow
        label={t('app.uiToolPanel.firstRingAt')}
        tip={t('app.uiToolPanel.distanceFromDesignEdge')}
        value={settings.startMm}
        range={[0.5, 50, 0.5]}
        onChange={(startMm) => set({ startMm })}
      />
      <LengthRow
        label={t('app.uiToolPanel.ringSpacing')}
        value={settings.spacingMm}
        range={[0.5, 25, 0.5]}
        onChange={(spacingMm) => set({ spacingMm })}
      />
      <NumberRow
        label={t('app.uiToolPanel.stitchLength')}
        unit="mm"
        tip={t('app.uiToolPanel.commercialRunningStitch')}
        value={settings.stitchMm}
        range={[1, 5, 0.1]}
        onChange={(stitchMm) => set({ stitchMm })}
      />
      <ApplyRow
        cancels
        label={t('app.uiToolCopy.echoApply')}
        busyLabel={t('app.uiToolPanel.working')}
        isBusy={useIsRunning('layout')}
        run={() => addEchoRings(settings)}
        onClose={onClose}
      />
    </ActionPanel>
  )
}
