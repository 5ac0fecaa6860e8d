/*
 * Shows the settings of the click tool: what a click makes, how far colours may differ and where
 * the thread comes from. Tolerance and thread are written straight to clickSettings, while the
 * mode is changed by the tool's own swap. Without a guide picture in the design, a hint to import
 * one replaces them all.
 */
import { guidePicture } from '../../../shared/document/guide-image'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { getToolState, goOn } from '../../tool-kit/current-state'
import { Segments, SliderField, Toggle, tipAttributes } from '../../ui'
import styles from './ClickOptions.module.css'
import { changeClickSettings, clickSettings, TOLERANCE_RANGE } from './click-settings'

/** What a click makes of the artwork. */
export function ClickOptions() {
  const { t } = useTranslation()
  const { mode, tolerance, thread } = clickSettings.use()
  const hasPicture = useDesign(guidePicture) !== null
  // Serves preview and commit alike, so the setting already follows while the slider moves. Kept
  // whole: 20.4 would be stored as 20.
  const setTolerance = (value: number) => changeClickSettings({ tolerance: Math.round(value) })
  // Has to stay below the hooks, which React needs in the same order at each render.
  if (!hasPicture)
    return (
      <p className={styles.missing}>
        {t('app.clickObjectTool.importArtworkFirstTRACEIMPORT', {
          TRACE_IMPORT_PATH: t('dockHints.traceImportPath'),
        })}
      </p>
    )
  // A swap takes no mode, it only changes to the other one, so choosing the current mode again
  // must not call it.
  return (
    <div className={styles.options}>
      <Segments
        label={t('app.canvasDock.clickObjectMakes')}
        size="small"
        keepFocus
        options={[
          { value: 'area', label: t('app.canvasDock.areaBlock') },
          { value: 'stroke', label: t('app.canvasDock.strokeSatin') },
        ]}
        value={mode}
        // The hints tell of the mode, so the tool changes it, as for a right click.
        onChange={(chosen) => void (chosen !== mode && goOn(getToolState().swap?.apply()))}
      />
      <div
        className={styles.tolerance}
        {...tipAttributes({ tip: t('app.canvasDock.howDifferentColourMayStill') })}
      >
        {t('app.canvasDock.tolerance')}
        <SliderField
          label={t('app.canvasDock.tolerance')}
          value={tolerance}
          {...TOLERANCE_RANGE}
          step={1}
          decimals={0}
          onPreview={setTolerance}
          onCommit={setTolerance}
        />
      </div>
      <Toggle
        label={t('app.canvasDock.threadArtwork')}
        tip={t('app.canvasDock.eachObjectTakesThreadNearest')}
        checked={thread === 'artwork'}
        onChange={(isOn) => changeClickSettings({ thread: isOn ? 'artwork' : 'strip' })}
      />
    </div>
  )
}
