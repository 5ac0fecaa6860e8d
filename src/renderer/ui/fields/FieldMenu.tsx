import { useEffect, useState } from 'react'
import { useTranslation } from '../../localisation'
import { Menu } from '../layers/Menu'

type Field = HTMLInputElement | HTMLTextAreaElement

/**
 * What a right click in a text field opens, drawn once by the window's root. The browser's own menu speaks another language, and
 * offers to search the web for what is typed.
 */
export function FieldMenu() {
  const { t } = useTranslation()
  const [open, setOpen] = useState<{ field: Field; x: number; y: number } | null>(null)
  useEffect(() => {
    const show = (event: MouseEvent) => {
      const field = event.target as Field
      if (event.defaultPrevented || !field.matches('input, textarea')) return
      event.preventDefault()
      if (field === document.activeElement) setOpen({ field, x: event.clientX, y: event.clientY })
    }
    window.addEventListener('contextmenu', show)
    return () => window.removeEventListener('contextmenu', show)
  }, [])
  if (!open) return null

  const { field } = open
  const isMarked = field.selectionStart !== field.selectionEnd
  const entry = (name: string, letter: string, isPossible: boolean, onChoose: () => void) => ({
    label: t(`app.canvasArea.${name}`),
    keys: `CmdOrCtrl+${letter}`,
    disabled: !isPossible,
    onChoose,
  })
  // These work in the field that has the focus, and its own undo takes them back.
  const edit = (command: string, text?: string) => document.execCommand(command, false, text)
  const paste = async () => edit('insertText', await navigator.clipboard.readText())
  return (
    <Menu
      keepsFocus
      anchor={open}
      items={[
        entry('cut', 'X', isMarked && !field.readOnly, () => edit('cut')),
        entry('copy', 'C', isMarked, () => edit('copy')),
        entry('paste', 'V', !field.readOnly, paste),
        null,
        entry('selectAll', 'A', field.value !== '', () => field.select()),
      ]}
      onClose={() => setOpen(null)}
    />
  )
}
