import type { PageServer } from '../server/page-server'
import type { PageScreen, ScreenEvents } from './page-screen'

/** A tab that is loaded again comes back within this time. */
const BACK_WITHIN_MS = 3000

/**
 * Where there is no display, any browser on the machine can show the page. The address that is printed works once;
 * after that, only that browser holds the key.
 */
export function offerAddress(server: PageServer, events: ScreenEvents, isShown: () => boolean): PageScreen {
  const offer = (reason: string) => {
    const address = server.offeredAddress()
    console.log(`${reason}\nOpen this address in a browser on this machine. It works once.\n\n  ${address}\n`)
  }
  offer('There is no display to open a window on.')
  let isClosed = false
  return {
    isOwnWindow: false,
    maximise: async () => {},
    focus: async () => offer('Quendle Studio is running.'),
    growTo: async () => {},
    reload: async () => {},
    filePath: async () => '',
    pageLeft() {
      if (isClosed) return
      events.onGone('clean-exit', 0)
      setTimeout(() => {
        if (!isClosed && !isShown())
          offer('The browser has closed the page. Quendle Studio is still running.')
      }, BACK_WITHIN_MS).unref()
    },
    async close() {
      isClosed = true
      events.onClosed()
    },
  }
}
