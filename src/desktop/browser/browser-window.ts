import { type BrowserEvent, WindowGone } from './debugging-pipe'
import { type Browser, type BrowserOptions, launchBrowser } from './launch-browser'
import type { PageScreen, ScreenEvents } from './page-screen'

// The application's window: a browser without any of a browser's controls, led over its debugging pipe.

export interface BrowserWindowOptions extends Omit<BrowserOptions, 'onEvent' | 'onExit'> {
  cookie: { name: string; value: string }
}

/** Where the page's script keeps files while their paths are asked for. */
const HELD_FILES = "window[Symbol.for('quendle.heldFiles')]"

/** Without it the window would be white until the application is there. A window that nobody sees paints nothing. */
const PAINTED = `new Promise((resolve) => {
  requestAnimationFrame(() => requestAnimationFrame(resolve))
  setTimeout(resolve, 300)
})`

export async function openBrowserWindow(
  options: BrowserWindowOptions,
  events: ScreenEvents,
): Promise<PageScreen> {
  let browser: Browser
  let page: { sessionId: string; targetId: string } | null = null
  let isClosing = false
  let isReloading = false
  let relaunch: Promise<void> | null = null

  const ask = (method: string, params?: Record<string, unknown>) =>
    page ? browser.send(method, params, page.sessionId) : Promise.reject(new WindowGone())

  /** Resolves when the application's page is on its way. */
  const launch = () =>
    new Promise<void>((resolve, reject) => {
      let isOpen = false
      const own = launchBrowser({
        ...options,
        onEvent(event) {
          if (event.method !== 'Target.attachedToTarget' || page) return onEvent(event)
          showPage(event).then(() => {
            isOpen = true
            resolve()
          }, failUnlessGone)
        },
        onExit(exitCode, signal) {
          page = null
          if (isOpen) onExit(exitCode, signal)
          else reject(new Error(`The window could not be opened. ${own.complaints()}`))
        },
      })
      browser = own
      // A browser that ends while it starts says more about that when it has ended.
      const failUnlessGone = (error: Error) => {
        if (!(error instanceof WindowGone)) reject(error)
      }
      const filter = [{ type: 'page' }]
      own.send('Target.setDiscoverTargets', { discover: true, filter }).catch(failUnlessGone)
      own
        .send('Target.setAutoAttach', {
          autoAttach: true,
          waitForDebuggerOnStart: false,
          flatten: true,
          filter,
        })
        .catch(failUnlessGone)
    })

  /** The splash is there. Once it is painted, the same address answers with the application, which has the key. */
  async function showPage({ params }: BrowserEvent) {
    page = { sessionId: params.sessionId, targetId: params.targetInfo.targetId }
    await Promise.all([
      ask('Page.enable'),
      ask('Network.setCookie', {
        ...options.cookie,
        url: options.address,
        httpOnly: true,
        sameSite: 'Strict',
      }),
      ask('Runtime.evaluate', { expression: PAINTED, awaitPromise: true }).catch(() => {}),
    ])
    await ask('Page.navigate', { url: options.address })
  }

  function onEvent({ method, params, sessionId }: BrowserEvent) {
    if (method === 'Target.attachedToTarget') {
      // The page's script keeps it from opening windows. Should one open all the same, it closes at once; only a
      // developer's tools may stay.
      if (params.targetInfo.url.startsWith('devtools:')) return
      browser.send('Target.closeTarget', { targetId: params.targetInfo.targetId }).catch(() => {})
    } else if (method === 'Target.targetCrashed' && params.targetId === page?.targetId) {
      events.onGone(params.status, params.errorCode)
    } else if (method === 'Target.detachedFromTarget' && params.sessionId === page?.sessionId) {
      void close()
    } else if (sessionId !== page?.sessionId) {
      return
    } else if (method === 'Page.windowOpen') {
      events.onLink(params.url)
    } else if (method === 'Page.loadEventFired') {
      // Browsers only hold a page for which the user has done something. This one is always worth a question.
      ask('Runtime.evaluate', { expression: '0', userGesture: true }).catch(() => {})
    } else if (method === 'Page.javascriptDialogOpening' && params.type === 'beforeunload') {
      ask('Page.handleJavaScriptDialog', { accept: isReloading }).catch(() => {})
      if (!isReloading) events.onCloseRequest()
    }
  }

  /** The browser ended: it was told to, its user ended it, or it died and may be brought back. */
  function onExit(exitCode: number | null, signal: string | null) {
    if (!isClosing && exitCode !== 0) events.onGone(signal ? 'killed' : 'crashed', exitCode ?? 0)
    // A window that is wanted back has begun to open by then.
    setImmediate(() => {
      if (!relaunch) events.onClosed()
    })
  }

  async function close() {
    isClosing = true
    await relaunch
    await browser.close()
  }

  await launch()

  const changeBounds = async (change: (bounds: Bounds) => Partial<Bounds> | null) => {
    if (!page) return
    const { windowId, bounds } = await browser.send('Browser.getWindowForTarget', { targetId: page.targetId })
    const wanted = change(bounds)
    if (wanted) await browser.send('Browser.setWindowBounds', { windowId, bounds: wanted })
  }

  return {
    isOwnWindow: true,
    maximise: () => changeBounds(() => ({ windowState: 'maximized' })),
    async focus() {
      await changeBounds(({ windowState }) =>
        windowState === 'minimized' ? { windowState: 'normal' } : null,
      )
      await ask('Page.bringToFront')
    },
    growTo: (width, height) =>
      changeBounds((now) => {
        if (now.windowState !== 'normal' || (now.width >= width && now.height >= height)) return null
        return { width: Math.max(now.width, width), height: Math.max(now.height, height) }
      }),
    async reload() {
      if (!page) {
        relaunch = launch()
          .catch(events.onClosed)
          .finally(() => {
            relaunch = null
          })
        return relaunch
      }
      isReloading = true
      try {
        await ask('Page.navigate', { url: options.address })
      } finally {
        isReloading = false
      }
    },
    async filePath(held) {
      const { result } = await ask('Runtime.evaluate', { expression: `${HELD_FILES}.get(${Number(held)})` })
      if (!result.objectId) return ''
      const { path } = await ask('DOM.getFileInfo', { objectId: result.objectId })
      await ask('Runtime.releaseObject', { objectId: result.objectId })
      return path
    },
    // The browser itself tells what became of the page.
    pageLeft() {},
    close,
  }
}

interface Bounds {
  width: number
  height: number
  windowState: 'normal' | 'minimized' | 'maximized' | 'fullscreen'
}
