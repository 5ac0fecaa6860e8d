import type { AppDialogRequest } from '../../bridge/dialogs'
import type { MessageBoxOptions } from '../../desktop/desktop'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { desktop } from '../desktop'
import { mainT } from '../localisation'
import { log } from '../log'
import { windowQuestions } from './questions'

interface AppDialogOptions extends Partial<MessageBoxOptions> {
  /** A picture as a data URL, shown where the window draws the dialog. */
  thumb?: string
}

/** The number of the answer when the window went away without one. */
const NO_ANSWER = -1

const questions = windowQuestions<number>('d')
let lastDialog: Promise<unknown> = Promise.resolve()

/**
 * Shows a message box and answers the number of the chosen button. The window draws it in the application's own
 * style; while it can't, the desktop does. Dialogs are shown one at a time, in the order they were asked for.
 */
export function appDialog(options: AppDialogOptions): Promise<{ response: number }> {
  const dialog = lastDialog.then(() => show(options))
  lastDialog = dialog.catch(() => {})
  return dialog
}

async function show({ thumb, ...options }: AppDialogOptions): Promise<{ response: number }> {
  if (!windowHears('onAppDialog')) return desktop.messageBox({ message: '', ...options })
  const { type, title = '', message = '', detail, defaultId = 0 } = options
  const buttons = options.buttons?.length ? options.buttons : [mainT('dialogs.ok')]
  const cancelId = options.cancelId ?? buttons.length - 1
  const kind: AppDialogRequest['kind'] = !type || type === 'none' ? 'info' : type
  const button = await questions.ask((requestId) =>
    pushToWindow('onAppDialog', {
      requestId,
      kind,
      title,
      message,
      detail,
      buttons,
      defaultId,
      cancelId,
      thumb: thumb ?? null,
    }),
  )
  const answer = button === NO_ANSWER ? 'cancel (renderer gone)' : `"${buttons[button]}"`
  log.info(`[dialog] ${title}: answered ${answer}`)
  return { response: button === NO_ANSWER ? cancelId : button }
}

export const answerAppDialog = questions.answer

/** The window can't answer any more: whoever waits is told the cancel button. */
export const appDialogGone = () => questions.answerAll(NO_ANSWER)

onHeardChange((name, heard) => {
  if (name === 'onAppDialog' && !heard) appDialogGone()
})

/** A window that can't draw dialogs by then is not waited for any longer. */
const WAIT_FOR_WINDOW_MS = 12_000

/** Settles when the window can draw dialogs, or after the time has passed. */
export function whenAppDialogReady(ms = WAIT_FOR_WINDOW_MS): Promise<void> {
  if (windowHears('onAppDialog')) return Promise.resolve()
  return new Promise((resolve) => {
    const done = () => {
      clearTimeout(timer)
      stopListening()
      resolve()
    }
    const timer = setTimeout(done, ms)
    const stopListening = onHeardChange((name, heard) => {
      if (name === 'onAppDialog' && heard) done()
    })
  })
}
