/*
 * Offers the view modes as one choice and the rulers, grid and snap as switches that don't depend
 * on each other. The buttons hold no state: they show what the view hooks tell and pass each press
 * to the matching setter.
 */
import type { IconName } from '../icons'
import { useTranslation } from '../localisation'
import { IconButton, Segments } from '../ui'
import { setViewMode, useViewMode, type ViewMode } from '../view/view-mode'
import { setViewToggle, useViewToggles, type ViewToggle } from '../view/view-toggles'
import styles from './Ribbon.module.css'

/**
 * The order is that of the segments. `mode` also builds the text keys: `solid` needs
 * `app.viewModes.solidLabel` and `app.viewModes.solidTip`.
 */
const MODES: readonly { mode: ViewMode; icon: IconName }[] = [
  { mode: 'solid', icon: 'viewSolid' },
  { mode: 'stitch', icon: 'viewStitch' },
  { mode: 'realistic', icon: 'viewRealistic' },
  { mode: 'wireframe', icon: 'viewWireframe' },
]

/**
 * `toggle` looks up the state in `shown` and ends the text keys, as in `app.ribbon.gridTip`.
 */
const TOGGLES: readonly { toggle: ViewToggle; icon: IconName }[] = [
  { toggle: 'rulers', icon: 'rulers' },
  { toggle: 'grid', icon: 'grid' },
  { toggle: 'snap', icon: 'magnet' },
]

/** How the canvas draws the design, and what it shows besides. */
export function ViewButtons() {
  const { t } = useTranslation()
  // A press sets the opposite of what was read here, so the switch goes by the state the user
  // sees.
  const shown = useViewToggles()
  return (
    <>
      <div className={styles.views}>
        <Segments
          keepFocus
          label={t('app.viewModeSwitch.viewMode')}
          options={MODES.map(({ mode, icon }) => ({
            value: mode,
            icon,
            label: t(`app.viewModes.${mode}Label`),
            tip: t(`app.viewModes.${mode}Tip`),
          }))}
          value={useViewMode()}
          onChange={setViewMode}
        />
      </div>
      <div className={styles.toggles}>
        {TOGGLES.map(({ toggle, icon }) => (
          <IconButton
            key={toggle}
            keepFocus
            icon={icon}
            label={t(`app.ribbon.${toggle}`)}
            tip={t(`app.ribbon.${toggle}Tip`)}
            pressed={shown[toggle]}
            onClick={() => setViewToggle(toggle, !shown[toggle])}
          />
        ))}
      </div>
    </>
  )
}
