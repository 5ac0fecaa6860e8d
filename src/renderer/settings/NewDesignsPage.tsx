import { HOOP_SHAPES } from '../../shared/document/hoop-size'
import { FRAME_SIDE_MAX_MM, FRAME_SIDE_MIN_MM } from '../../shared/preferences/new-design-frame'
import { useTranslation } from '../localisation'
import { useThreadCharts } from '../threads/thread-charts'
import { LengthField, Segments, Select } from '../ui'
import { Setting, SettingsCard } from './Setting'
import { usePreference } from './use-preference'

export function NewDesignsPage() {
  const { t } = useTranslation()
  const charts = useThreadCharts()
  const [chartId, setChartId] = usePreference('newDesignThreadChart')
  return (
    <SettingsCard>
      <FrameSetting />
      <Setting label={t('settings.newDesigns.threadChart')}>
        <Select
          label={t('settings.newDesigns.threadChart')}
          options={charts.map(({ id, label }) => ({ value: id, label }))}
          value={chartId}
          onChange={setChartId}
        />
      </Setting>
    </SettingsCard>
  )
}

/** A frame that is changed here is no longer the one that its name says. */
function FrameSetting() {
  const { t } = useTranslation()
  const [frame, setFrame] = usePreference('newDesignFrame')
  const { width, height, shape = 'rect' } = frame
  const side = { minMm: FRAME_SIDE_MIN_MM, maxMm: FRAME_SIDE_MAX_MM, showLabel: true }
  const isCircle = shape === 'circle'
  return (
    <>
      <Setting
        label={t('settings.newDesigns.frame')}
        hint={t('settings.newDesigns.frameHint')}
        controlWidth={300}
      >
        <LengthField
          {...side}
          label={t('settings.newDesigns.width')}
          valueMm={width}
          onCommit={(mm) => setFrame({ width: mm, height: isCircle ? mm : height, shape })}
        />
        <LengthField
          {...side}
          label={t('settings.newDesigns.height')}
          valueMm={height}
          onCommit={(mm) => setFrame({ width: isCircle ? mm : width, height: mm, shape })}
        />
      </Setting>
      <Setting label={t('settings.newDesigns.shape')}>
        <Segments
          label={t('settings.newDesigns.shape')}
          options={HOOP_SHAPES.map((value) => ({
            value,
            label: t(`settings.newDesigns.shapes.${value}`),
          }))}
          value={shape}
          onChange={(next) => setFrame({ width, height: next === 'circle' ? width : height, shape: next })}
        />
      </Setting>
    </>
  )
}
