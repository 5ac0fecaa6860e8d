import { type ReactNode, useState } from 'react'
import { type Translate, useTranslation } from '../localisation'
import { getPreferences, setPreferences } from '../preferences/preferences'
import { setTheme, useAppearance } from '../theme/appearance-store'
import { ThemePreview } from '../theme/ThemePreview'
import { baseOf, type ThemeId } from '../theme/themes'
import { Button, classes, RadioCards } from '../ui'
import { formatSize, UNIT_SYSTEMS } from '../units/lengths'
import { setUnitSystem, useUnitSystem } from '../units/unit-system'
import { MACHINES, machineOfFormats, preferencesOfMachine, UNSURE } from './machines'
import { OnboardingDialog } from './OnboardingDialog'
import styles from './SetupFlow.module.css'
import { UnitPicture } from './UnitPicture'

const LOOKS: readonly ThemeId[] = ['linen', 'graphite']

const STEPS: readonly { id: string; choices: (props: { t: Translate }) => ReactNode }[] = [
  { id: 'units', choices: Units },
  { id: 'look', choices: Look },
  { id: 'machine', choices: MachineChoice },
]

/** Asks a new user for units, look and machine. Every choice holds from the moment it is made. */
export function SetupFlow({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const [step, setStep] = useState(0)
  const { id, choices: Choices } = STEPS[step]
  const isLast = step === STEPS.length - 1
  return (
    <OnboardingDialog
      lead={
        <>
          {t('onboarding.setup.stepLabel', { step: step + 1, total: STEPS.length })}
          <span className={styles.progress} aria-hidden="true">
            {STEPS.map((one, place) => (
              <i key={one.id} className={classes(place <= step && styles.lit)} />
            ))}
          </span>
        </>
      }
      title={t(`onboarding.setup.${id}.title`)}
      text={t(`onboarding.setup.${id}.text`)}
      onEscape={onClose}
      aside={
        <Button look="quiet" size="large" onClick={onClose}>
          {t('onboarding.setup.skip')}
        </Button>
      }
      actions={
        <>
          {step > 0 && (
            <Button size="large" onClick={() => setStep(step - 1)}>
              {t('onboarding.setup.back')}
            </Button>
          )}
          <Button
            look="primary"
            size="large"
            data-first-focus
            // The second click of a double click would answer a question that nobody has read.
            onClick={({ detail }) => detail < 2 && (isLast ? onClose() : setStep(step + 1))}
          >
            {t(isLast ? 'onboarding.setup.finish' : 'onboarding.setup.continue')}
          </Button>
        </>
      }
    >
      <div className={styles.choices}>
        <Choices t={t} />
      </div>
    </OnboardingDialog>
  )
}

function Units({ t }: { t: Translate }) {
  return (
    <RadioCards
      fills
      label={t('onboarding.setup.units.ariaLabel')}
      columns={3}
      value={useUnitSystem()}
      onChange={setUnitSystem}
      options={UNIT_SYSTEMS.map((unit) => ({
        value: unit,
        title: t(`settings.units.${unit}`),
        picture: <UnitPicture unit={unit} />,
        // The size keeps to one line.
        detail: t('onboarding.setup.units.example', {
          size: formatSize(100, 100, unit).replaceAll(' ', '\u00a0'),
        }),
      }))}
    />
  )
}

function Look({ t }: { t: Translate }) {
  const { theme } = useAppearance()
  return (
    <RadioCards
      fills
      label={t('onboarding.setup.look.ariaLabel')}
      columns={2}
      value={LOOKS.find((look) => baseOf(look) === baseOf(theme)) ?? null}
      onChange={setTheme}
      options={LOOKS.map((look) => ({
        value: look,
        title: t(`onboarding.setup.look.${look}.name`),
        detail: t(`onboarding.setup.look.${look}.text`),
        picture: <ThemePreview id={look} />,
      }))}
    />
  )
}

function MachineChoice({ t }: { t: Translate }) {
  const [machine, setMachine] = useState(() => machineOfFormats(getPreferences().exportFormats))
  const choose = (id: string) => {
    setMachine(id)
    setPreferences(preferencesOfMachine(id)).catch((error) =>
      console.error('[prefs] The machine could not be kept:', error),
    )
  }
  return (
    <RadioCards
      fills
      label={t('onboarding.setup.machine.ariaLabel')}
      columns={2}
      value={machine}
      onChange={choose}
      options={[
        ...MACHINES.map(({ id, name, detail }) => ({ value: id, title: name, badge: detail })),
        {
          value: UNSURE,
          title: t('onboarding.setup.machine.unsure'),
          badge: t('onboarding.setup.machine.unsureDetail'),
        },
      ]}
    />
  )
}
