// While a long job or a screen of the window works on a design, the tabs stay as they are, so that its work stays in the
// design that it started in.
import { onHeardChange } from '../bridge'
import { appDialog } from '../dialogs/app-dialog'
import { mainT } from '../localisation'
import { log } from '../log'

const jobs: { what: string }[] = []
let screen: string | null = null
const screenLeftListeners: (() => void)[] = []

/** A job of the main process begins. Answers the function that ends its hold. */
export function holdTabs(what: string): () => void {
  const job = { what }
  jobs.push(job)
  return () => {
    const place = jobs.indexOf(job)
    if (place >= 0) jobs.splice(place, 1)
  }
}

/** What the window's screen that works on the design is called; null when there is none any more. */
export function setScreenHold(what: string | null) {
  screen = what || null
  if (!screen) for (const listener of screenLeftListeners) listener()
}

/** Told when no screen of the window works on the design any more. */
export const onScreenLeft = (listener: () => void) => screenLeftListeners.push(listener)

// A window that went away works on nothing any more.
onHeardChange((name, heard) => {
  if (name === 'onTabsChanged' && !heard) setScreenHold(null)
})

const holder = () => jobs[0]?.what ?? screen

export const areTabsHeld = () => holder() !== null

/** Whoever opens hundreds of files at once is told once for all of them. */
let isTelling = false

/** Whether tabs may be opened, closed and switched now. If not, the user is told what holds them. */
export function tabsFree(): boolean {
  const what = holder()
  if (what === null) return true
  log.info(`[tabs] Refused while ${what} holds the designs`)
  if (isTelling) return false
  isTelling = true
  void appDialog({
    type: 'info',
    title: mainT('dialogs.designsBusyTitle'),
    message: mainT('dialogs.designsBusyMessage', { what }),
    detail: mainT('dialogs.designsBusyDetail'),
  }).finally(() => {
    isTelling = false
  })
  return false
}
