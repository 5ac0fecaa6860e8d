/*
 * Offers the steps of the interface's size and applies a choice at once, keeping the chosen
 * control in view while the page changes its height around it.
 */
import { useTranslation } from '../localisation'
import { onceLaidOut, Row, Segments } from '../ui'
import styles from './AppearanceSettings.module.css'
import { setUiZoom, UI_ZOOM_DEFAULT, UI_ZOOM_STEPS, uiZoomLabel, useUiZoom } from './ui-zoom'

/** All that stands above grows or shrinks, too, and would push the choice out of sight. */
function chooseZoom(zoom: number): void {
  // Remembered before the zoom changes; the element with the focus is taken to be the choice just
  // made.
  const choice = document.activeElement!
  setUiZoom(zoom)
  // Scrolling has to wait for the new layout, since positions measured earlier would still be
  // those of the old size.
  onceLaidOut(choice, () => choice.scrollIntoView({ block: 'nearest' }))
}

/** The choice of the interface's size. */
export function InterfaceScaleSection() {
  const { t } = useTranslation()
  return (
    <>
      <h3>{t('settings.appearance.interfaceSize')}</h3>
      <Row label={t('settings.appearance.scale')}>
        <Segments
          label={t('settings.appearance.interfaceScale')}
          options={UI_ZOOM_STEPS.map((zoom) => ({
            value: zoom,
            label: uiZoomLabel(zoom),
            tip:
              zoom === UI_ZOOM_DEFAULT
                ? t('settings.appearance.zoomStandard')
                : t('settings.appearance.zoomTo', { zoom: uiZoomLabel(zoom) }),
          }))}
          value={useUiZoom()}
          onChange={chooseZoom}
        />
      </Row>
      <p className={styles.hint}>{t('settings.appearance.interfaceSizeHint')}</p>
    </>
  )
}
