import { PAGE_HOST, type PageServer } from '../server/page-server'
import type { PageScreen, ScreenEvents } from './page-screen'

/**
 * Where there is no display, any browser on the machine can show the page. The address that is printed works once;
 * after that, only that browser holds the key.
 */
export function offerAddress(server: PageServer, reason: string, events: ScreenEvents): PageScreen {
  const offer = (why: string) => {
    const address = `http://${PAGE_HOST}:${server.port}/?ticket=${server.issueTicket()}`
    console.log(`${why}\nOpen this address in a browser on this machine. It works once.\n\n  ${address}\n`)
  }
  offer(reason)
  return {
    maximise: async () => {},
    focus: async () => offer('Quendle Studio is running.'),
    growTo: async () => {},
    reload: async () => {},
    filePath: async () => '',
    close: async () => events.onClosed(),
  }
}
