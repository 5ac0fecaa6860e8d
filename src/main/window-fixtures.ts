// A main process for tests: a desktop that answers as it is told, and a window that does nothing by itself.
import { vi } from 'vitest'
import type { Channel } from '../bridge/channel'
import { connectBridge } from '../bridge/client'
import type { AppDialogRequest, UnsavedChoice } from '../bridge/dialogs'
import { operations } from '../bridge/operations'
import type { Desktop } from '../desktop/desktop'
import { sampleShape } from '../shared/document/design-fixtures'
import type { Shape } from '../shared/document/shape'
import { answerWindow, connectPage } from './bridge'
import { bridgeHandlers } from './bridge-handlers'
import { startDesktop } from './desktop'
import type { DesignTab } from './tabs/design-tab'
import { designTabs } from './tabs/open-designs'
import { removeTabs } from './tabs/tab-operations'

/** Starts with one untouched design. What the user would choose is set on `desktop`, `press` and `keep`. */
export function openTestWindow() {
  const desktop = {
    chooseFile: vi.fn(async (): Promise<string | null> => null),
    chooseFolder: vi.fn(async (): Promise<string | null> => null),
    chooseSavePath: vi.fn(async (): Promise<string | null> => null),
    holdKeys() {},
  }
  startDesktop({} as never, () => desktop as unknown as Desktop)
  answerWindow(bridgeHandlers)

  const listeners: ((message: string | Uint8Array) => void)[] = []
  const end = (own: number): Channel => ({
    send: (message) => listeners[1 - own](message),
    onMessage: (listener) => {
      listeners[own] = listener
    },
  })
  connectPage(end(0))
  const page = connectBridge(operations, end(1))

  const shown: AppDialogRequest[] = []
  /** Which button of a message box is pressed. */
  const press = vi.fn((_dialog: AppDialogRequest): number => 0)
  page.onAppDialog((dialog) => {
    shown.push(dialog)
    page.appDialogAnswer(dialog.requestId, press(dialog))
  })
  /** What becomes of an unsaved design. */
  const keep = vi.fn((_title: string): UnsavedChoice => 'cancel')
  page.onUnsavedPrompt(({ requestId, title }) => page.unsavedAnswer(requestId, keep(title)))

  removeTabs(designTabs.all().slice())
  return { page, desktop, shown, press, keep }
}

export function draw({ bus }: DesignTab, more: Partial<Shape> = {}) {
  const { id, type, color, points } = sampleShape(more)
  bus.dispatch({ type: 'CreateShapeWithPoints', payload: { id, type, color, points, closed: true } })
}

export const titles = () => designTabs.all().map(({ title }) => title)
