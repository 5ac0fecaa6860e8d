import { DIRECTION_MAX, storedDirection } from '../../../shared/document/settings/angles'
import { useTranslation } from '../../localisation'
import { AutoButton } from './AutoButton'
import { Measure } from './Measure'

interface DirectionFieldProps {
  /** Null is automatic. */
  value: number | null
  /** Several objects with different directions. */
  blank?: boolean
  onPreview: (direction: number) => void
  onChange: (direction: number | null) => void
  /** Why no direction can be set. */
  refusal?: string
  /** The direction to begin with when it is no longer automatic. */
  start: () => number
}

/** The angle of the stitches. The last degree of the turn is stored as the nearer of its ends. */
export function DirectionField({ value, blank, refusal, onPreview, onChange, start }: DirectionFieldProps) {
  const { t } = useTranslation()
  const isAuto = (value === null && !blank) || refusal !== undefined
  return (
    <Measure
      label={t('app.sewAttributePanel.direction')}
      of="°"
      value={value ?? 0}
      min={0}
      max={DIRECTION_MAX}
      step={1}
      decimals={1}
      wrapAt={360}
      title={refusal}
      disabled={isAuto}
      blank={blank || isAuto}
      onPreview={onPreview}
      onCommit={(direction) => onChange(storedDirection(direction))}
      unit={
        <AutoButton
          isOn={isAuto}
          disabled={refusal !== undefined}
          onChange={(on) => onChange(on ? null : start())}
        />
      }
    />
  )
}
