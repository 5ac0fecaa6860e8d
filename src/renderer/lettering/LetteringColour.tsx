/*
 * Shows a thread colour as a bobbin and its code in capitals, together with the browser's own
 * colour input. It keeps no colour itself: each change goes to the caller, whose new value then
 * redraws all three.
 */
import { useTranslation } from '../localisation'
import { ThreadBobbin } from '../threads/ThreadBobbin'
import { tipAttributes } from '../ui'
import styles from './Lettering.module.css'

interface LetteringColourProps {
  color: string
  /** Every movement in the colour picker. */
  onChange: (color: string) => void
}

export function LetteringColour({ color, onChange }: LetteringColourProps) {
  const { t } = useTranslation()
  const label = t('app.textColourCone.threadColour')
  return (
    <span className={styles.colour} {...tipAttributes({ tip: label })}>
      <ThreadBobbin color={color} size={15} />
      {color.toUpperCase()}
      <input
        type="color"
        aria-label={label}
        value={color}
        onChange={(event) => onChange(event.target.value)}
      />
    </span>
  )
}
