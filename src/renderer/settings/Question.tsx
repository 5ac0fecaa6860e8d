import { Button, useLayer } from '../ui'

interface QuestionProps {
  text: string
  keep: string
  confirm: string
  onKeep: () => void
  onConfirm: () => void
  className: string
}

/** Asks in place before something is lost. Escape keeps it, and leaves the screen open. */
export function Question({ text, keep, confirm, onKeep, onConfirm, className }: QuestionProps) {
  useLayer({ sharesKeys: true, onEscape: onKeep })
  return (
    <div className={className} role="alert">
      <p>{text}</p>
      <Button onClick={onKeep}>{keep}</Button>
      <Button look="danger" onClick={onConfirm}>
        {confirm}
      </Button>
    </div>
  )
}
