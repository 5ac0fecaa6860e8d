import { useEffect, useRef, useState } from 'react'
import styles from './ColourField.module.css'
import { type TipProps, tipAttributes } from './tip'
import { useLatest } from './use-latest'

interface ColourFieldProps extends TipProps {
  label: string
  /** "#rrggbb" */
  value: string
  /** Once, when the choice is made: it can be one command. */
  onCommit: (color: string) => void
}

/** Any colour, chosen in the system's own picker. */
export function ColourField({ label, value, onCommit, ...tip }: ColourFieldProps) {
  const input = useRef<HTMLInputElement>(null)
  const [picked, setPicked] = useState<string | null>(null)
  const latest = useLatest(onCommit)
  useEffect(() => {
    const field = input.current!
    // React tells of every movement in the picker; the browser's own event comes when it closes.
    const choose = () => {
      setPicked(null)
      latest.current(field.value)
    }
    field.addEventListener('change', choose)
    return () => field.removeEventListener('change', choose)
  }, [latest])
  return (
    <span className={styles.field} {...tipAttributes(tip)}>
      <input
        ref={input}
        type="color"
        aria-label={label}
        value={picked ?? value}
        onChange={(event) => setPicked(event.target.value)}
      />
    </span>
  )
}
