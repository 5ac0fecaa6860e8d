// The message boxes of the application, those of the main process and the window's own, one at a time. While nobody
// draws them here, the main process has the desktop draw its own.
import { createStore } from 'zustand/vanilla'
import type { AppDialogRequest } from '../../bridge/dialogs'
import { appBridge } from '../bridge'
import { t } from '../localisation'

/** What the caller leaves out: one button "OK", the first as default, the last as cancel. */
interface AppDialogOptions
  extends Partial<Omit<AppDialogRequest, 'requestId' | 'title' | 'message'>>,
    Pick<AppDialogRequest, 'title' | 'message'> {}

interface OwnDialog {
  readonly request: AppDialogRequest
  readonly answer: (button: number) => void
}

interface AppDialogs {
  /** The main process waits for each answer before it asks again. Its dialogs go before the window's. */
  readonly ofMain: AppDialogRequest | null
  readonly own: readonly OwnDialog[]
}

const store = createStore<AppDialogs>(() => ({ ofMain: null, own: [] }))
export const appDialogs = store

export const shownAppDialog = ({ ofMain, own }: AppDialogs): AppDialogRequest | null =>
  ofMain ?? own[0]?.request ?? null

let isDrawn = false
let lastNumber = 0

/** Answers the number of the chosen button. */
export function askAppDialog({ title, message, ...options }: AppDialogOptions): Promise<number> {
  const buttons = options.buttons?.length ? options.buttons : [t('dialogs.ok')]
  const cancelId = options.cancelId ?? buttons.length - 1
  if (!isDrawn) return Promise.resolve(cancelId)
  const request: AppDialogRequest = {
    kind: 'question',
    defaultId: 0,
    thumb: null,
    ...options,
    requestId: `local${++lastNumber}`,
    title,
    message,
    buttons,
    cancelId,
  }
  return new Promise((answer) => store.setState(({ own }) => ({ own: [...own, { request, answer }] })))
}

export function answerAppDialog({ requestId }: AppDialogRequest, button: number): void {
  const { ofMain, own } = store.getState()
  if (ofMain?.requestId === requestId) {
    store.setState({ ofMain: null })
    appBridge.appDialogAnswer(requestId, button)
    return
  }
  store.setState({ own: own.filter(({ request }) => request.requestId !== requestId) })
  own.find(({ request }) => request.requestId === requestId)?.answer(button)
}

/** Called by what draws the dialogs, for as long as it does. */
export function drawAppDialogs(): () => void {
  isDrawn = true
  const stop = appBridge.onAppDialog((ofMain) => store.setState({ ofMain }))
  return () => {
    isDrawn = false
    stop()
  }
}
