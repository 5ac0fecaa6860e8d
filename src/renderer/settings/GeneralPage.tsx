/*
 * Builds the page of general settings, with a second card for the machine. Choices and switches
 * hand their value directly to a setter, so they apply without a step of saving. The two numbers
 * go through `NumberPreference`, which holds a value back while its slider is dragged. The unit
 * has a store of its own and is the one setting here that doesn't use `usePreference`.
 */
import { useState } from 'react'
import { LANGUAGE_NAMES, type LanguageId } from '../../shared/localisation'
import {
  MACHINE_SPM_MAX,
  MACHINE_SPM_MIN,
  NUDGE_STEPS_MM,
  UNDO_STEPS_MAX,
  UNDO_STEPS_MIN,
} from '../../shared/preferences/preferences'
import { useTranslation } from '../localisation'
import { Segments, Select, SliderField } from '../ui'
import { numberText } from '../ui/fields/number-text'
import { UNIT_SYSTEMS } from '../units/lengths'
import { setUnitSystem, useUnitSystem } from '../units/unit-system'
import { Setting, SettingsCard, SwitchSetting } from './Setting'
import { usePreference } from './use-preference'

/**
 * `Object.entries` types its keys as plain strings, hence the cast back to `LanguageId`. The names
 * are not translated, so the list can be built once and reads the same in each language.
 */
const LANGUAGES = Object.entries(LANGUAGE_NAMES).map(([id, label]) => ({ value: id as LanguageId, label }))

export function GeneralPage() {
  const { t } = useTranslation()
  const [toolTips, setToolTips] = usePreference('toolTips')
  // Kept in millimetres, and labelled so whatever unit the user has chosen. The value has to equal
  // one of `NUDGE_STEPS_MM` for a segment to be shown as chosen.
  const [nudgeMm, setNudgeMm] = usePreference('nudgeMm')
  const [restoreSession, setRestoreSession] = usePreference('restoreSession')
  const [telemetryEnabled, setTelemetryEnabled] = usePreference('telemetryEnabled')
  const [language, setLanguage] = usePreference('language')
  const unit = useUnitSystem()
  return (
    <>
      <SettingsCard>
        <Setting label={t('settings.units.label')}>
          <Segments
            label={t('settings.units.label')}
            options={UNIT_SYSTEMS.map((value) => ({ value, label: t(`settings.units.${value}`) }))}
            value={unit}
            onChange={setUnitSystem}
          />
        </Setting>
        <Setting label={t('settings.language.label')} hint={t('settings.language.hint')}>
          <Select
            label={t('settings.language.label')}
            options={LANGUAGES}
            value={language}
            onChange={setLanguage}
          />
        </Setting>
        <Setting
          label={t('settings.general.undoSteps')}
          hint={t('settings.general.undoStepsHint')}
          controlWidth={260}
        >
          <NumberPreference
            name="undoSteps"
            label={t('settings.general.undoSteps')}
            min={UNDO_STEPS_MIN}
            max={UNDO_STEPS_MAX}
            step={10}
          />
        </Setting>
        <Setting label={t('settings.general.nudge')} hint={t('settings.general.nudgeHint')}>
          <Segments
            label={t('settings.general.nudge')}
            options={NUDGE_STEPS_MM.map((value) => ({ value, label: `${numberText(value, 2)} mm` }))}
            value={nudgeMm}
            onChange={setNudgeMm}
          />
        </Setting>
        <SwitchSetting label={t('settings.general.toolTips')} isOn={toolTips} onChange={setToolTips} />
        <SwitchSetting
          label={t('settings.general.restoreSession')}
          isOn={restoreSession}
          onChange={setRestoreSession}
        />
        <SwitchSetting
          label={t('settings.general.usageEvents')}
          hint={t('settings.general.usageEventsHint')}
          isOn={telemetryEnabled}
          onChange={setTelemetryEnabled}
        />
      </SettingsCard>
      <MachineSettings />
    </>
  )
}

/**
 * The speed is asked in stitches per minute while the row is labelled more broadly, so the field
 * shows its own label as well.
 */
function MachineSettings() {
  const { t } = useTranslation()
  // The two values are the literals `single` and `multi` in the options below; the texts beside
  // them are free to change, the values are what is stored.
  const [machineType, setMachineType] = usePreference('machineType')
  const [machineVariance, setMachineVariance] = usePreference('machineVariance')
  return (
    <SettingsCard title={t('settings.machine.title')}>
      <Setting label={t('settings.machine.speed')} hint={t('settings.machine.hint')} controlWidth={380}>
        <NumberPreference
          name="machineSpm"
          label={t('settings.machine.stitchesPerMinute')}
          min={MACHINE_SPM_MIN}
          max={MACHINE_SPM_MAX}
          step={10}
          showsLabel
        />
      </Setting>
      <Setting label={t('settings.machine.needles')}>
        <Segments
          label={t('settings.machine.needles')}
          options={[
            { value: 'single', label: t('settings.machine.single') },
            { value: 'multi', label: t('settings.machine.multi') },
          ]}
          value={machineType}
          onChange={setMachineType}
        />
      </Setting>
      <SwitchSetting
        label={t('settings.machine.realWorldPace')}
        hint={t('settings.machine.realWorldPaceHint')}
        isOn={machineVariance}
        onChange={setMachineVariance}
      />
    </SettingsCard>
  )
}

/**
 * `min`, `max` and `step` pass through to the slider untouched, so the caller sets the range that
 * can be chosen.
 */
interface NumberPreferenceProps {
  /**
   * Only preferences that hold a number belong here, because the value goes straight into the
   * slider.
   */
  name: 'undoSteps' | 'machineSpm'
  label: string
  min: number
  max: number
  step: number
  /**
   * Shows the label after the field too. The slider is given `label` in either case.
   */
  showsLabel?: boolean
}

/** Stored when the slider is let go; until then the field shows where it stands. */
function NumberPreference({ name, label, showsLabel, ...range }: NumberPreferenceProps) {
  // Changes only on release, so whatever follows this preference isn't updated for each step of a
  // drag.
  const [value, setValue] = usePreference(name)
  // Null while nothing is being dragged. With 50 stored and the slider drawn to 80, the field
  // shows 80 while the preference is still 50; letting go stores 80. The fallback is `??`, so that
  // a preview of 0 would count as a value.
  const [preview, setPreview] = useState<number | null>(null)
  return (
    <SliderField
      {...range}
      label={label}
      decimals={0}
      value={preview ?? value}
      onPreview={setPreview}
      onCommit={(next) => {
        // Gives the field back to the stored value. A preview left standing would go on hiding it,
        // along with any change made elsewhere.
        setPreview(null)
        setValue(next)
      }}
      after={showsLabel && label}
    />
  )
}
