import { type KeyboardEvent, type SyntheticEvent, useEffect, useRef, useState } from 'react'
import { DESIGN_NAME_MAX_CHARS } from '../../shared/document/design-name'
import { useTranslation } from '../localisation'
import styles from './DesignTabStrip.module.css'
import { endsTyping, renameOutcome } from './tab-name'

interface TabNameEditorProps {
  start: string
  /** Called once, with null when the name stays. */
  onDone: (name: string | null) => void
}

/** The field in a tab in which a design is named. */
export function TabNameEditor({ start, onDone }: TabNameEditorProps) {
  const { t } = useTranslation()
  const [text, setText] = useState(start)
  const field = useRef<HTMLInputElement>(null)
  const isDone = useRef(false)

  const end = (name: string | null) => {
    if (isDone.current) return
    isDone.current = true
    onDone(name)
  }
  const commit = () => end(renameOutcome(start, field.current!.value))
  const latestCommit = useRef(commit)
  latestCommit.current = commit

  useEffect(() => {
    field.current!.select()
    // Before anything else hears of the press, so that it meets the design under its new name.
    const press = ({ target }: Event) => target !== field.current && latestCommit.current()
    window.addEventListener('pointerdown', press, true)
    return () => window.removeEventListener('pointerdown', press, true)
  }, [])

  const pressKey = (event: KeyboardEvent) => {
    event.stopPropagation()
    if (event.key === 'Enter' || event.key === 'Escape') {
      event.preventDefault()
      if (event.key === 'Enter') commit()
      else end(null)
    } else if (endsTyping(event)) {
      // What the menu leaves over would be the browser's, such as loading the page anew.
      event.preventDefault()
      commit()
    } else if (/^F\d+$/.test(event.key)) event.preventDefault()
  }
  const keep = (event: SyntheticEvent) => event.stopPropagation()
  return (
    <input
      ref={field}
      className={styles.name}
      value={text}
      maxLength={DESIGN_NAME_MAX_CHARS}
      spellCheck={false}
      // biome-ignore lint/a11y/noAutofocus: the user has just asked to type here
      autoFocus
      aria-label={t('designTabs.renameLabel')}
      onChange={(event) => setText(event.target.value)}
      onKeyDown={pressKey}
      onBlur={commit}
      onPointerDown={keep}
      onMouseDown={keep}
      onDoubleClick={keep}
      onContextMenu={(event) => {
        event.preventDefault()
        event.stopPropagation()
      }}
    />
  )
}
