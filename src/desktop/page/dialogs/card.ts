import { element } from './element'
import { type IconName, icon } from './icons'

export interface CardOptions {
  type: 'info' | 'error' | 'warning' | 'question'
  /** Another sign than the type's own. */
  sign?: IconName
  title: string
  message?: string
  detail?: string
  buttons: string[]
  defaultId: number
  cancelId: number
  /** A text to be typed, with the field's name and first value. */
  field?: { label: string; value: string }
}

export interface CardAnswer {
  button: number
  text: string
}

const SIGNS: Record<CardOptions['type'], IconName> = {
  info: 'info',
  error: 'error',
  warning: 'warning',
  question: 'question',
}

/** A small dialog with a text and buttons. It lies over everything that is open, and the focus returns afterwards. */
export function showCard(
  root: ParentNode,
  options: CardOptions,
): { answer: Promise<CardAnswer>; close(): void } {
  const { type, title, message, detail, buttons, defaultId, cancelId } = options
  const input =
    options.field &&
    element('input', { value: options.field.value, spellcheck: false, 'aria-label': options.field.label })

  const row = buttons.map((label, index) =>
    element(
      'button',
      {
        className: index === defaultId ? 'button primary' : 'button',
        value: String(index),
        // Enter in the field means the first submit button: only the default one is.
        type: index === defaultId ? ('submit' as const) : ('button' as const),
        onclick: () => dialog.close(String(index)),
      },
      label,
    ),
  )
  const dialog = element(
    'dialog',
    { className: 'card', 'aria-label': title || message || '' },
    element(
      'form',
      { method: 'dialog' },
      element(
        'div',
        { className: 'words' },
        element('span', { className: `sign ${type}` }, icon(options.sign ?? SIGNS[type], 20)),
        element(
          'div',
          { className: 'text' },
          title && element('h2', {}, title),
          message && element('p', { className: title ? 'message' : 'message alone' }, message),
          detail && element('p', { className: 'detail' }, detail),
          input && element('span', { className: 'field' }, input),
        ),
      ),
      element('div', { className: 'foot' }, ...row),
    ),
  )

  const answer = new Promise<CardAnswer>((resolve) => {
    dialog.addEventListener('close', () => {
      dialog.remove()
      resolve({ button: Number(dialog.returnValue || cancelId), text: input?.value ?? '' })
    })
  })
  root.append(dialog)
  dialog.showModal()
  if (input) input.select()
  else row[defaultId]?.focus()
  return { answer, close: () => dialog.close(String(cancelId)) }
}
