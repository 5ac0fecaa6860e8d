import { expect, it, vi } from 'vitest'
import { openBrowserWindow } from './browser-window'
import type { BrowserEvent } from './debugging-pipe'
import type { Browser } from './launch-browser'

/** A browser whose window has this state, and that refuses to maximise any but a normal one. */
function browserWith(windowState: string): Browser {
  let tell = (_event: BrowserEvent) => {}
  const answers: Record<string, () => unknown> = {
    'Target.setAutoAttach': () =>
      tell({
        method: 'Target.attachedToTarget',
        params: { sessionId: 's', targetInfo: { targetId: 't', url: '' } },
      }),
    'Browser.getWindowForTarget': () => ({ windowId: 1, bounds: { width: 800, height: 600, windowState } }),
    'Browser.setWindowBounds'() {
      if (windowState !== 'normal') throw new Error('To maximize it, restore it to normal state first.')
    },
  }
  return {
    send: vi.fn(async (method: string) => answers[method]?.() ?? {}),
    onEvent(listener) {
      tell = listener
    },
    ended: new Promise(() => {}),
    close: async () => {},
    complaints: () => '',
  }
}

it.each([
  ['normal', 1],
  ['minimized', 0],
  ['fullscreen', 0],
])('leaves a window as its user wants it, who was quicker: %s', async (state, changes) => {
  const browser = browserWith(state)
  const start = { browser, address: '', launch: () => browser, launchWithoutSandbox: () => browser }
  const events = { onCloseRequest() {}, onClosed() {}, onGone() {}, onLink() {} }
  await (await openBrowserWindow(start, events)).maximise()
  const asked = vi.mocked(browser.send).mock.calls.filter(([method]) => method === 'Browser.setWindowBounds')
  expect(asked).toHaveLength(changes)
})
