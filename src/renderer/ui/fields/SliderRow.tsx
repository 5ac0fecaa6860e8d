/*
 * Puts a SliderField in a labelled row and merges its preview and commit into one onChange.
 */
import { Row } from '../Group'
import { SliderField } from './SliderField'

interface SliderRowProps {
  label: string
  unit?: string
  tip?: string
  value: number
  limits: { readonly min: number; readonly max: number }
  step?: number
  /** Every movement. */
  onChange: (value: number) => void
}

/** A number that shows at once, in a row of a panel. */
export function SliderRow({ label, unit, tip, value, limits, step = 1, onChange }: SliderRowProps) {
  // A commit often repeats the last preview; once value has followed, the repeat is dropped here.
  const change = (next: number) => next !== value && onChange(next)
  // Decimals come from the step: 0.1 gives 1, 5 gives 0.
  return (
    <Row label={label} unit={unit} tip={tip}>
      <SliderField
        min={limits.min}
        max={limits.max}
        label={label}
        title={tip}
        value={value}
        step={step}
        decimals={Math.max(0, Math.ceil(-Math.log10(step)))}
        onPreview={change}
        onCommit={change}
      />
    </Row>
  )
}
