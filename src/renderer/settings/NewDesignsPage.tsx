/*
 * Sets what a new design starts with: its frame and its thread chart. Both are preferences written
 * as soon as the user chooses. The lists to choose from are read through hooks, so the page
 * follows charts and frames that are added or removed while it is open.
 */
import { useState } from 'react'
import { frameSizeMm } from '../../shared/document/hoop-size'
import { DEFAULT_PREFERENCES } from '../../shared/preferences/preferences'
import { FramePicker } from '../frames/FramePicker'
import { frameName } from '../frames/frame-texts'
import { frameLibrary } from '../frames/stored-frames'
import { useTranslation } from '../localisation'
import { useThreadCharts } from '../threads/thread-charts'
import { Button, Select } from '../ui'
import { Setting, SettingsCard } from './Setting'
import { usePreference } from './use-preference'

export function NewDesignsPage() {
  const { t } = useTranslation()
  const charts = useThreadCharts()
  const [chartId, setChartId] = usePreference('newDesignThreadChart')
  // A chart that was removed is taken by no design any more.
  const isInstalled = charts.some(({ id }) => id === chartId)
  // With a stored chart that is no longer installed, the select shows the default one. This is for
  // display only: the preference keeps the old id until the user chooses.
  return (
    <SettingsCard>
      <FrameSetting />
      <Setting label={t('settings.newDesigns.threadChart')}>
        <Select
          label={t('settings.newDesigns.threadChart')}
          options={charts.map(({ id, label }) => ({ value: id, label }))}
          value={isInstalled ? chartId : DEFAULT_PREFERENCES.newDesignThreadChart}
          onChange={setChartId}
        />
      </Setting>
    </SettingsCard>
  )
}

function FrameSetting() {
  const { t } = useTranslation()
  const [frame, setFrame] = usePreference('newDesignFrame')
  const name = frameName(frameLibrary.use(), frame)
  // Written beside the button only when the name doesn't contain it, so a frame named by its size
  // isn't given twice.
  const size = frameSizeMm(frame)
  // Holds the element and not a flag: it says that the picker is open and is also its anchor. A
  // second press sets null and closes it. Choosing a frame stores it but doesn't clear this, so
  // closing is left to `onClose`.
  const [button, setButton] = useState<Element | null>(null)
  return (
    <Setting isGroup label={t('settings.newDesigns.frame')} hint={t('settings.newDesigns.frameHint')}>
      {!name.includes(size) && <span>{size}</span>}
      <Button
        icon="hoop"
        opens
        aria-haspopup="dialog"
        aria-expanded={!!button}
        onClick={({ currentTarget }) => setButton(button ? null : currentTarget)}
      >
        {name}
      </Button>
      {button && (
        <FramePicker anchor={button} hoop={frame} onChoose={setFrame} onClose={() => setButton(null)} />
      )}
    </Setting>
  )
}
