import path from 'node:path'
import { PAGE_HOST, type PageServer } from '../server/page-server'
import { offerAddress } from './address-screen'
import { openBrowserWindow } from './browser-window'
import { findBrowser } from './find-browser'
import type { PageScreen, ScreenEvents } from './page-screen'

export interface ScreenOptions {
  userDataFolder: string
  width: number
  height: number
  /** Whether a page is connected. */
  isShown(): boolean
}

/**
 * Opens the application's own window; where there is no display, offers the page's address instead. With the
 * environment variable QUENDLE_HEADLESS, as in tests, the window is there but on no screen.
 */
export async function openScreen(
  server: PageServer,
  { userDataFolder, width, height, isShown }: ScreenOptions,
  events: ScreenEvents,
): Promise<PageScreen> {
  const headless = Boolean(process.env.QUENDLE_HEADLESS)
  if (!headless && !hasDisplay()) return offerAddress(server, events, isShown)
  const program = findBrowser()
  const open = (hasSandbox: boolean) =>
    openBrowserWindow(
      {
        program,
        address: `http://${PAGE_HOST}/`,
        port: server.port,
        cookie: server.cookie,
        profileFolder: path.join(userDataFolder, 'window'),
        width,
        height,
        headless,
        hasSandbox,
      },
      events,
    )
  try {
    return await open(process.getuid?.() !== 0).catch((error) => {
      // Many containers have none, whoever runs in them. The window shows nothing but the application's own page.
      if (/no usable sandbox/i.test(String(error))) return open(false)
      throw error
    })
  } catch (error) {
    // A display can be named that nobody can reach.
    if (/\bX server\b|open display|platform failed to initialize/i.test(String(error))) {
      return offerAddress(server, events, isShown)
    }
    throw error
  }
}

const hasDisplay = () =>
  process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)
