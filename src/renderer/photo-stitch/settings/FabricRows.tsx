/*
 * Offers the thread chart, the cloth and the settings that depend on how the two work together.
 * The colour style gets a thread count and a choice whether the cloth shows; other styles choose
 * how light areas are treated instead. Values come from the choices and leave through onChange,
 * with the chart, the settings and the cloth each taking their own way into the new choices.
 */
import { PHOTO_LIGHTS, type PhotoStitchSettings } from '../../../shared/photo-stitch/settings'
import { FABRIC_COLORS } from '../../../shared/preferences/fabric-colours'
import { sameHex } from '../../../shared/threads/colour'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { useDesignChartId, useThreadCharts } from '../../threads/thread-charts'
import { Checkbox, ColourSpot, Row, Segments, Select } from '../../ui'
import { withChart, withSettings } from '../choices'
import type { PhotoSettingsProps } from './PhotoSettings'
import styles from './PhotoSettings.module.css'
import { SettingSlider } from './SettingSlider'

/** The threads to choose from, and the cloth that they lie on. */
export function FabricRows({ choices, onChange }: PhotoSettingsProps) {
  const { t } = useTranslation()
  const charts = useThreadCharts()
  const designChartId = useDesignChartId()
  // The note about switching charts appears only when the design already has objects and uses
  // another chart. An empty design gets no note.
  const hasObjects = useDesign(({ shapes }) => shapes.length > 0)
  const { settings, chartId, fabric } = choices
  const change = (changes: Partial<PhotoStitchSettings>) => onChange(withSettings(choices, changes))
  const fabrics = FABRIC_COLORS.map(({ value, label }) => ({ value, label: t(label) }))
  // Compared as colours rather than as text. The Select below is then given the list's own
  // spelling, so that its value equals one of its options.
  const known = fabrics.find(({ value }) => sameHex(value, fabric))
  // A cloth from outside the list gets an option of its own, placed first. Without it the Select
  // would hold a value that none of its options has.
  const custom = { value: fabric, label: t('photoStitch.customFabric', { fabric }) }
  // A new chart goes through withChart and not through change, because chartId sits beside the
  // settings and not within them. The fabric does too, and is simply spread over the choices.
  // Hiding the thread count or the cloth checkbox in another style does not reset them here.
  return (
    <>
      <Row label={t('photoStitch.threadChart')}>
        <Select
          wide
          label={t('photoStitch.threadChart')}
          options={charts.map(({ id, label }) => ({ value: id, label }))}
          value={chartId}
          onChange={(chartId) => onChange(withChart(choices, chartId))}
        />
      </Row>
      {chartId !== designChartId && hasObjects && (
        <p className={styles.note}>{t('photoStitch.chartSwitchNote')}</p>
      )}
      {settings.style === 'colour' && (
        <SettingSlider setting="threadCount" settings={settings} onChange={change} />
      )}
      <Row label={t('photoStitch.fabric')}>
        <Select
          wide
          label={t('photoStitch.fabric')}
          options={(known ? fabrics : [custom, ...fabrics]).map((option) => ({
            ...option,
            picture: <ColourSpot hex={option.value} />,
          }))}
          value={known?.value ?? fabric}
          onChange={(fabric) => onChange({ ...choices, fabric })}
        />
      </Row>
      {settings.style === 'colour' ? (
        <Checkbox
          label={t('photoStitch.fabricShows')}
          tip={t('photoStitch.fabricShowsTitle')}
          checked={settings.fabricShows}
          onChange={(fabricShows) => change({ fabricShows })}
        />
      ) : (
        <Row stacked label={t('photoStitch.lightAreas')}>
          <Segments
            wide
            label={t('photoStitch.lightAreas')}
            options={PHOTO_LIGHTS.map((value) => ({
              value,
              label: t(`photoStitch.light.${value}`),
              tip: t(`photoStitch.light.${value}Title`),
            }))}
            value={settings.light}
            onChange={(light) => change({ light })}
          />
        </Row>
      )}
    </>
  )
}
