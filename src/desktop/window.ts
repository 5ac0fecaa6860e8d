import type { Channel } from '../bridge/channel'
import type { BridgeServer } from '../bridge/server'
import type { BrowserStart } from './browser/browser-window'
import { WindowGone } from './browser/debugging-pipe'
import { openScreen, startBrowser } from './browser/open-screen'
import type { PageScreen, ScreenEvents } from './browser/page-screen'
import type { DesktopOptions, DesktopWindow, WindowOptions } from './desktop'
import type { HostOperations } from './host-operations'
import { type PageLine, type PageServer, startPageServer } from './server/page-server'

/** What a window takes longest for: the server of its page, and a browser that is on its way there. */
export interface StartedWindow {
  server: PageServer
  start: BrowserStart | null
}

export async function startWindow(options: DesktopOptions): Promise<StartedWindow> {
  const server = await startPageServer(options)
  try {
    return { server, start: startBrowser(server, options) }
  } catch (error) {
    server.close()
    throw error
  }
}

/** For a window that nobody has opened. */
export async function endWindow({ server, start }: StartedWindow) {
  await start?.browser.close()
  server.close()
}

/** The open window: what the main process does with it, and what the desktop's script in the page reports. */
export interface OpenWindow {
  /** Rejects when no window can be opened. */
  opened: Promise<void>
  functions: DesktopWindow
  ready(): void
  here(): void
  leave(address: string): void
  resized(width: number, height: number): void
  filePath(held: number): Promise<string>
  /** Has the page's browser open an address, where that is another one than the system's. False where it is not. */
  visit(address: string): Promise<boolean>
  /** Says again how things stand, to a page that is new. */
  tell(about: string): void
}

/** A page is asked this often whether it is there, and may leave so many questions open. */
const ASKED_EVERY_MS = 10_000
const MOST_OPEN_QUESTIONS = 3

export function openWindow(
  started: Promise<StartedWindow>,
  page: BridgeServer<HostOperations>,
  options: WindowOptions,
): OpenWindow {
  let hasSplash = true
  let isAsked = false
  let openQuestions = 0
  let title = options.title
  let frameColour = ''

  let pageLine: Channel | null = null
  const connect = ({ name, channel, closed }: PageLine) => {
    if (name === 'bridge') return options.onPage(channel)
    openQuestions = 0
    pageLine = channel
    page.connect(channel)
    void closed.then(() => {
      if (channel !== pageLine) return
      pageLine = null
      page.disconnect()
      void onScreen(async (shown) => shown.pageLeft())
    })
  }

  const events: ScreenEvents = {
    async onCloseRequest() {
      if (isAsked) return
      isAsked = true
      try {
        if (await options.onCloseRequest()) await (await screen).close()
      } finally {
        isAsked = false
      }
    },
    onClosed() {
      clearInterval(questions)
      options.onClosed()
    },
    onGone: options.onPageGone,
    onLink: options.onLink,
  }

  const questions = setInterval(() => {
    if (!page.isHeard('onAreYouThere')) return
    if (openQuestions++ === MOST_OPEN_QUESTIONS) options.onUnresponsive()
    page.push('onAreYouThere')
  }, ASKED_EVERY_MS)
  questions.unref()

  async function open(): Promise<PageScreen> {
    const { server, start } = await started
    server.onLine(connect)
    const ownEvents: ScreenEvents = {
      ...events,
      onClosed() {
        server.close()
        events.onClosed()
      },
    }
    try {
      return await openScreen(server, start, ownEvents, () => pageLine !== null)
    } catch (error) {
      server.close()
      throw error
    }
  }

  let isOpen = false
  const screen = open()
  screen.then(
    () => {
      isOpen = true
    },
    () => clearInterval(questions),
  )
  /** A window that closes meanwhile has nothing more to do. */
  const onScreen = async (act: (screen: PageScreen) => Promise<void>) => {
    const shown = await screen
    await act(shown).catch((error) => {
      if (!(error instanceof WindowGone)) throw error
    })
  }

  /** Under the splash, while the page loads: it is laid out once, in the size that it will have. */
  const maximised = onScreen((shown) => shown.maximise())
  maximised.catch(() => {})

  return {
    opened: onScreen(async () => {}),
    functions: {
      async show() {
        hasSplash = false
        ;(await started).server.endSplash()
        await maximised
        page.push('onShow')
      },
      focus: () => onScreen((shown) => shown.focus()),
      setTitle(text) {
        title = text
        page.push('onTitle', title)
      },
      setZoom: (factor) => page.push('onZoom', factor),
      setFrameColours(background) {
        frameColour = background
        page.push('onFrameColour', background)
      },
      reloadPage: () => onScreen((shown) => shown.reload()),
      async close() {
        // A browser that is still on its way may never arrive.
        if (!isOpen) await (await started).start?.browser.close()
        else await onScreen((shown) => shown.close())
      },
    },
    ready: options.onPageReady,
    here() {
      openQuestions = 0
    },
    leave: options.onLink,
    resized(width, height) {
      if (width >= options.minWidth && height >= options.minHeight) return
      void onScreen((shown) => shown.growTo(options.minWidth, options.minHeight))
    },
    async visit(address) {
      const { isOwnWindow } = await screen
      if (!isOwnWindow) page.push('onVisit', address)
      return !isOwnWindow
    },
    filePath: async (held) => (await screen).filePath(held),
    tell(about) {
      if (about === 'onTitle') page.push('onTitle', title)
      if (about === 'onFrameColour' && frameColour) page.push('onFrameColour', frameColour)
      if (about === 'onShow' && !hasSplash) page.push('onShow')
    },
  }
}
