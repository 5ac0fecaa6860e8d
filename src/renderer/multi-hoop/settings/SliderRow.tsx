/*
 * Puts a slider into a labelled row and reports values while it moves as well as when it is let
 * go.
 */
import { Row, SliderField } from '../../ui'

interface SliderRowProps {
  label: string
  tip?: string
  value: number
  limits: { readonly min: number; readonly max: number }
  step?: number
  /** Every movement. */
  onChange: (value: number) => void
}

/** A length in millimetres that shows at once. */
export function SliderRow({ label, tip, value, limits, step = 1, onChange }: SliderRowProps) {
  // Preview and commit both end here, so a commit that repeats the value last previewed is
  // dropped.
  const change = (next: number) => next !== value && onChange(next)
  return (
    <Row label={label} unit="mm" tip={tip}>
      <SliderField
        {...limits}
        label={label}
        title={tip}
        value={value}
        step={step}
        decimals={step < 1 ? 1 : 0}
        onPreview={change}
        onCommit={change}
      />
    </Row>
  )
}
