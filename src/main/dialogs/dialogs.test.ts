import { beforeEach, expect, it, vi } from 'vitest'
import type { Channel } from '../../bridge/channel'
import { connectBridge } from '../../bridge/client'
import type { AppDialogRequest, UnsavedPromptRequest } from '../../bridge/dialogs'
import { operations } from '../../bridge/operations'
import type { Desktop } from '../../desktop/desktop'
import { answerWindow, connectPage, disconnectPage } from '../bridge'
import { bridgeHandlers } from '../bridge-handlers'
import { startDesktop } from '../desktop'
import { saveTab } from '../files/save'
import { confirmDiscardChanges, settledDesigns } from '../files/unsaved-prompt'
import type { DesignTab } from '../tabs/open-designs'
import { appDialog, whenAppDialogReady } from './app-dialog'

vi.mock('../files/save', () => ({ saveTab: vi.fn() }))

const messageBox = vi.fn()

/** A page as the window's: it answers nothing by itself. */
function openPage() {
  const listeners: ((message: string | Uint8Array) => void)[] = []
  const end = (own: number): Channel => ({
    send: (message) => listeners[1 - own](message),
    onMessage: (listener) => {
      listeners[own] = listener
    },
  })
  connectPage(end(0))
  return connectBridge(operations, end(1))
}

const design = (title: string, isDirty = true) =>
  ({ id: title, title, bus: { isDirty: () => isDirty, getState: () => title as unknown } }) as DesignTab

beforeEach(() => {
  messageBox.mockReset().mockResolvedValue({ response: 0 })
  startDesktop({} as never, () => ({ messageBox, holdKeys() {} }) as unknown as Desktop)
  answerWindow(bridgeHandlers)
})

it('shows dialogs one after another in the window, with what callers left out', async () => {
  const shown: AppDialogRequest[] = []
  const page = openPage()
  page.onAppDialog((dialog) => shown.push(dialog))
  const first = appDialog({ type: 'none', title: 'Nothing to Add' })
  const second = appDialog({
    type: 'question',
    message: 'Recover?',
    buttons: ['Recover', 'Discard', 'Not now'],
  })
  await vi.waitFor(() => expect(shown).toHaveLength(1))
  expect(shown[0]).toMatchObject({ kind: 'info', message: '', buttons: ['OK'], defaultId: 0, cancelId: 0 })
  page.appDialogAnswer('d999', 2)
  page.appDialogAnswer(shown[0].requestId, 0)
  await vi.waitFor(() => expect(shown).toHaveLength(2))
  page.appDialogAnswer(shown[1].requestId, 1)
  expect([await first, await second]).toEqual([{ response: 0 }, { response: 1 }])
  expect(messageBox).not.toHaveBeenCalled()
})

it('answers the cancel button when the page goes, and asks the desktop until the next one listens', async () => {
  const stop = openPage().onAppDialog(() => disconnectPage())
  expect(await appDialog({ buttons: ['Recover', 'Discard', 'Not now'] })).toEqual({ response: 2 })
  stop()
  await appDialog({ title: 'Open Failed', thumb: 'data:,' })
  expect(messageBox.mock.calls).toEqual([[{ title: 'Open Failed', message: '' }]])
  const ready = whenAppDialogReady(1_000_000)
  openPage().onAppDialog(() => {})
  await ready
})

it('lets a design go when it is saved or given up, and never asks two questions at once', async () => {
  const asked: UnsavedPromptRequest[] = []
  const page = openPage()
  page.onUnsavedPrompt((request) => asked.push(request))
  const open = [design('Rose'), design('Leaf', false), design('Oak'), design('Elm')]
  const settled = settledDesigns(() => open, 'quitting')
  await vi.waitFor(() => expect(asked).toMatchObject([{ title: 'Rose', doing: 'quitting' }]))
  expect(await confirmDiscardChanges(design('Fern'), 'closingIt')).toBe(false)
  page.unsavedAnswer(asked[0].requestId, 'discard')
  await vi.waitFor(() => expect(asked).toHaveLength(2))
  vi.mocked(saveTab).mockResolvedValueOnce(false)
  page.unsavedAnswer(asked[1].requestId, 'save')
  expect(await settled).toEqual(open.slice(0, 2))
  expect(asked.map(({ title }) => title)).toEqual(['Rose', 'Oak'])
  expect(messageBox).not.toHaveBeenCalled()
})

it.each([
  [0, true, true],
  [0, false, false],
  [1, false, true],
  [2, true, false],
])(
  'without a page, button %i of the message box (saved: %s) lets the design go: %s',
  async (response, saved, goes) => {
    const rose = design('Rose')
    vi.mocked(saveTab).mockImplementationOnce(async () => {
      vi.spyOn(rose.bus, 'isDirty').mockReturnValue(!saved)
      return saved
    })
    messageBox.mockResolvedValue({ response })
    expect(await confirmDiscardChanges(rose, 'closingIt')).toBe(goes)
    expect(messageBox.mock.calls[0][0].message).toBe('Save changes to “Rose” before closing it?')
  },
)
