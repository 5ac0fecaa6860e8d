import { type KeyboardEvent, useEffect, useRef, useState } from 'react'
import { commandSeries } from '../../document/command-series'
import { useTranslation } from '../../localisation'
import { endsTyping } from '../../tabs/tab-name'
import { useLatest } from '../../ui/use-latest'
import type { RowItem } from './list-items'
import styles from './ObjectList.module.css'
import { givenName, usualName } from './row-words'

/** The field in which an object gets its name; leaving it keeps what was typed. Without a name it has its usual one. */
export function RowName({ item, onDone }: { item: RowItem; onDone: () => void }) {
  const { t } = useTranslation()
  const { row } = item
  const before = givenName(row)
  const [name, setName] = useState(before)
  const field = useRef<HTMLInputElement>(null)
  // The design that the row belongs to, whichever comes to the front meanwhile.
  const [{ send }] = useState(commandSeries)
  const keep = useLatest(() => {
    const shapeId = (row.kind === 'text' ? row.named : row.shape).id
    // Blanks alone would leave the row without any name.
    if (name !== before) send({ type: 'SetShapeName', payload: { shapeId, name: name.trim() } })
  })
  useEffect(() => {
    field.current!.select()
    return () => keep.current()
  }, [keep])

  const pressKey = (event: KeyboardEvent<HTMLInputElement>) => {
    event.stopPropagation()
    if (event.key !== 'Enter' && event.key !== 'Escape' && !endsTyping(event)) return
    event.preventDefault()
    event.currentTarget.closest<HTMLElement>('[role="option"]')!.focus()
  }
  return (
    <input
      ref={field}
      className={styles.nameField}
      value={name}
      placeholder={usualName(row)}
      spellCheck={false}
      // biome-ignore lint/a11y/noAutofocus: the user has just asked to type here
      autoFocus
      aria-label={t('app.activeDesignPanel.rename')}
      onChange={(event) => setName(event.target.value)}
      onKeyDown={pressKey}
      onBlur={onDone}
    />
  )
}
