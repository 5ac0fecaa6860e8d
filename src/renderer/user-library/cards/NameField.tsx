import { type KeyboardEvent, type SyntheticEvent, useEffect, useRef, useState } from 'react'
import styles from './Cards.module.css'

const stop = (event: SyntheticEvent) => event.stopPropagation()

interface NameFieldProps {
  label: string
  name: string
  /** Null when the name stays. */
  onDone: (name: string | null) => void
}

/** The field in which a file or folder gets another name. Leaving it keeps what was typed, Escape doesn't. */
export function NameField({ label, name, onDone }: NameFieldProps) {
  const [typed, setTyped] = useState(name)
  const field = useRef<HTMLInputElement>(null)
  const isDone = useRef(false)
  useEffect(() => field.current!.select(), [])
  const finish = (typed: string | null) => {
    // Taking the field away makes it lose the focus, too.
    if (isDone.current) return
    isDone.current = true
    onDone(typed?.trim() && typed !== name ? typed : null)
  }
  const pressKey = (event: KeyboardEvent) => {
    event.stopPropagation()
    if (event.key !== 'Enter' && event.key !== 'Escape') return
    event.preventDefault()
    finish(event.key === 'Enter' ? typed : null)
  }
  return (
    <input
      ref={field}
      className={styles.nameField}
      value={typed}
      spellCheck={false}
      // biome-ignore lint/a11y/noAutofocus: the user has just asked to type here
      autoFocus
      aria-label={label}
      onChange={(event) => setTyped(event.target.value)}
      onKeyDown={pressKey}
      onBlur={() => finish(typed)}
      onClick={stop}
      onDoubleClick={stop}
      onPointerDown={stop}
    />
  )
}
