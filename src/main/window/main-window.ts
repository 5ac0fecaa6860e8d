import type { DesktopWindow } from '../../desktop/desktop'
import { connectPage, disconnectPage } from '../bridge'
import { desktop } from '../desktop'
import { appDialogGone } from '../dialogs/app-dialog'
import { offerRecovery } from '../files/recovery-offer'
import { unsavedPromptGone } from '../files/unsaved-prompt'
import { log } from '../log'
import { designTabs } from '../tabs/open-designs'
import { reportAppEvent } from '../usage-events'
import { openOutside } from './links'
import { reloadLimit } from './page-reloads'

/** A page that never reports ready is shown all the same. */
const SHOWN_AFTER_MS = 10_000

export let mainWindow: DesktopWindow | null = null

const mayReload = reloadLimit()

export interface WindowLife {
  /** Whether the window may close now; asks about unsaved designs. */
  mayClose(): Promise<boolean>
  onClosed(): void
}

/** Opens the window behind its splash and shows it maximised, once, when its page is ready. */
export async function createWindow(life: WindowLife) {
  const created = Date.now()
  let isShown = false
  let isLoaded = false

  const show = async () => {
    if (isShown) return
    isShown = true
    clearTimeout(lateShow)
    await (await opening).show()
    log.info(`[app] Main window shown after ${Date.now() - created} ms`)
  }
  const lateShow = setTimeout(() => {
    log.warn('[app] Window still hidden after 10s — showing it')
    void show()
  }, SHOWN_AFTER_MS)

  const opening = desktop.openWindow({
    title: windowTitle(),
    minWidth: 800,
    minHeight: 500,
    onLink: openOutside,
    onCloseRequest: life.mayClose,
    onClosed() {
      clearTimeout(lateShow)
      isShown = true
      mainWindow = null
      disconnectPage()
      releaseQuestions()
      life.onClosed()
    },
    onPage: connectPage,
    onPageReady() {
      void show()
      if (isLoaded) return
      isLoaded = true
      offerRecovery().catch((error) => log.error('[autosave] Recovery offer failed:', error))
    },
    onPageGone,
    onUnresponsive: releaseQuestions,
  })
  mainWindow = await opening
}

/** The design in front, marked while it has unsaved changes. */
function windowTitle(): string {
  const { title, bus } = designTabs.active
  return `${bus.isDirty() ? '• ' : ''}${title} — Quendle Studio`
}

export const refreshWindowTitle = () => mainWindow?.setTitle(windowTitle())

export const closeWindow = () => mainWindow?.close()

function onPageGone(reason: string, exitCode: number) {
  log.error(`[app] Renderer process gone: ${reason} (exit code ${exitCode})`)
  disconnectPage()
  releaseQuestions()
  if (reason === 'clean-exit') return
  reportAppEvent('app.crash', { reason, exitCode, process: 'renderer' })
  if (mayReload(Date.now())) void mainWindow?.reloadPage()
  else log.error('[app] Renderer died 3 times in a minute — not reloading again')
}

/** Whoever waits for an answer that the page can't give any more is told "cancel". */
function releaseQuestions() {
  appDialogGone()
  unsavedPromptGone()
}
