import { useState } from 'react'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { ColourField, Row } from '../../ui'
import { ActionPanel, ApplyRow, NumberRow, type PanelProps, Summary } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import { addDropShadow, DEFAULT_SHADOW, type ShadowSettings } from './add-drop-shadow'

export function ShadowPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const hasSelection = useSelection().length > 0
  const [settings, setSettings] = useState(DEFAULT_SHADOW)
  const set = (change: Partial<ShadowSettings>) => setSettings({ ...settings, ...change })
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.uiToolCopy.shadowTitle')}
      blurb={t('app.uiToolCopy.shadowBlurb')}
    >
      <NumberRow
        label={t('app.uiToolPanel.offsetRight')}
        unit="mm"
        value={settings.offsetXMm}
        range={[-10, 10, 0.1]}
        onChange={(offsetXMm) => set({ offsetXMm })}
      />
      <NumberRow
        label={t('app.uiToolPanel.offsetDown')}
        unit="mm"
        value={settings.offsetYMm}
        range={[-10, 10, 0.1]}
        onChange={(offsetYMm) => set({ offsetYMm })}
      />
      <Row label={t('app.uiToolPanel.shadowColour')} tip={t('app.uiToolPanel.shadowCopySThreadColour')}>
        <ColourField
          label={t('app.uiToolPanel.shadowColour')}
          value={settings.color}
          onCommit={(color) => set({ color })}
        />
      </Row>
      {!hasSelection && <Summary>{t('app.uiToolPanel.selectObjectsShadowFirst')}</Summary>}
      <ApplyRow
        cancels
        label={t('app.uiToolCopy.shadowApply')}
        busyLabel={t('app.uiToolPanel.working')}
        isBusy={useIsRunning('layout')}
        disabled={!hasSelection}
        run={() => addDropShadow(settings)}
        onClose={onClose}
      />
    </ActionPanel>
  )
}
