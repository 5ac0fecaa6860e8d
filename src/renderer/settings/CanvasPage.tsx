/*
 * Builds the settings page for the canvas: fabric colour, view at the start, grid spacing and the
 * switches for what is shown. Most controls pass a choice straight to a preference setter, so
 * there is no step of saving. The view toggles go through the view's own store instead, which the
 * ribbon's buttons use too.
 */
import { GRID_UNIT_MM, gridSizeMm } from '../../shared/preferences/grid-size'
import { START_VIEW_MODES } from '../../shared/preferences/preferences'
import { useTranslation } from '../localisation'
import { Segments } from '../ui'
import { numberText } from '../ui/fields/number-text'
import { UNIT_SUFFIX, type UnitSystem } from '../units/lengths'
import { useUnitSystem } from '../units/unit-system'
import { setViewToggle, useViewToggles, VIEW_TOGGLES } from '../view/view-toggles'
import { FabricColour } from './FabricColour'
import { Setting, SettingsCard, SwitchSetting } from './Setting'
import { usePreference } from './use-preference'

/**
 * Each list is in the unit of its key, not in millimetres: 0.5 under `cm` means 5 mm.
 */
const GRID_PRESETS: Readonly<Record<UnitSystem, readonly number[]>> = {
  mm: [5, 10, 20, 25, 50],
  cm: [0.5, 1, 2, 5],
  in: [0.25, 0.5, 1, 2],
}

export function CanvasPage() {
  const { t } = useTranslation()
  const [startView, setStartView] = usePreference('startView')
  const [showEntryExit, setShowEntryExit] = usePreference('showEntryExit')
  // One switch is drawn for each entry of `VIEW_TOGGLES`, so a new toggle appears here by itself
  // but needs a text under `settings.canvas`.
  const toggles = useViewToggles()
  return (
    <>
      <SettingsCard>
        <FabricColour />
        <Setting label={t('settings.canvas.startView')}>
          <Segments
            label={t('settings.canvas.startView')}
            options={START_VIEW_MODES.map((value) => ({ value, label: t(`menu.viewMenu.${value}`) }))}
            value={startView}
            onChange={setStartView}
          />
        </Setting>
        <GridSpacing />
      </SettingsCard>
      <SettingsCard>
        {VIEW_TOGGLES.map((toggle) => (
          <SwitchSetting
            key={toggle}
            label={t(`settings.canvas.${toggle}`)}
            isOn={toggles[toggle]}
            onChange={(on) => setViewToggle(toggle, on)}
          />
        ))}
        <SwitchSetting
          label={t('settings.canvas.entryExit')}
          isOn={showEntryExit}
          onChange={setShowEntryExit}
        />
      </SettingsCard>
    </>
  )
}

/** The usual spacings of the user's unit. One of another unit stays until the user chooses anew. */
function GridSpacing() {
  const { t } = useTranslation()
  const [gridSize, setGridSize] = usePreference('gridSize')
  const unit = useUnitSystem()
  // The spacing is stored with its unit, so it is converted before it is compared. A stored 10 mm
  // is 1 in centimetres and picks that preset; in inches it is about 0.394, matches none, and no
  // segment is chosen. The division can leave rounding errors, which is why the presets are
  // compared within 1e-6 and not for equality.
  const inUnit = gridSizeMm(gridSize) / GRID_UNIT_MM[unit]
  const presets = GRID_PRESETS[unit]
  return (
    <Setting label={t('settings.canvas.gridSize')}>
      <Segments
        label={t('settings.canvas.gridSize')}
        options={presets.map((value) => ({ value, label: `${numberText(value, 2)} ${UNIT_SUFFIX[unit]}` }))}
        value={presets.find((preset) => Math.abs(preset - inUnit) < 1e-6) ?? null}
        onChange={(value) => setGridSize({ value, unit })}
      />
    </Setting>
  )
}
