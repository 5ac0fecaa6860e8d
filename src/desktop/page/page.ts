// Runs in the window before the page's own code: opens the lines to the main process and makes a desktop window of
// what is a browser's page.
import { connectBridge } from '../../bridge/client'
import type { PageDesktop } from '../../bridge/page'
import { hostOperations } from '../host-operations'
import { sendPress } from '../key-presses'
import { Accelerators } from './accelerators'
import { DialogLayer } from './dialogs/dialog-layer'
import { filePaths } from './held-files'
import { HeldKeys } from './held-keys'
import { openLine } from './line'
import { holdWindow, stayHere } from './stay'

declare global {
  interface Window {
    desktop?: PageDesktop
  }
}

const { platform = 'linux', ownWindow } = document.currentScript!.dataset
const isOwnWindow = ownWindow !== undefined

const line = openLine('/desktop')
const host = connectBridge(hostOperations, line)

const pageLine = openLine('/bridge')
const heldKeys = new HeldKeys(platform === 'darwin')
window.desktop = {
  channel: pageLine,
  platform,
  filePaths: (files) => filePaths(files, host.filePath),
  holdKeys: (ready) => heldKeys.until(ready),
}

const menuHasKeys = () => !window.desktop?.hasEveryKey?.()
const dialogs = new DialogLayer(host, () => !menuHasKeys())
const accelerators = new Accelerators(platform === 'darwin', (accelerator) => {
  sendPress(pageLine, accelerator)
  const heard = window.desktop?.allHeard?.()
  if (heard) heldKeys.until(heard)
})
host.onAccelerators((all) => {
  accelerators.accelerators = all
})

const takeKey = (event: KeyboardEvent) =>
  dialogs.takeKey(event) || (menuHasKeys() && accelerators.take(event))

// The first listener of all: an open dialog has every key, then the menu has its own, then the page. None overtakes those
// that are held. The last one of all, put behind the others anew for each key, keeps the rest from the browser.
const silence = (event: KeyboardEvent) => accelerators.silenceBrowser(event)
window.addEventListener(
  'keydown',
  (event) => {
    if ((heldKeys.isNext(event) && takeKey(event)) || heldKeys.take(event)) event.stopImmediatePropagation()
    if (!isOwnWindow) return
    window.removeEventListener('keydown', silence)
    window.addEventListener('keydown', silence)
  },
  { capture: true },
)
window.addEventListener('keyup', (event) => heldKeys.take(event) && event.stopImmediatePropagation(), true)

if (isOwnWindow) {
  holdWindow()
  window.addEventListener('resize', reportSize)
}

// Turning the wheel with Ctrl, or pinching, belongs to the page; the window keeps its size.
window.addEventListener('wheel', (event) => event.ctrlKey && event.preventDefault(), { passive: false })

window.addEventListener('contextmenu', (event) => {
  const target = event.composedPath()[0]
  if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement)) event.preventDefault()
})

const openWindow = window.open.bind(window)
host.onVisit((address) => void openWindow(address, '_blank', 'noopener'))
stayHere(host.leave)

host.onAreYouThere(host.here)
host.onZoom((factor) => {
  document.documentElement.style.zoom = String(factor)
})
host.onTitle((title) => {
  document.title = title
})
host.onFrameColour((colour) => {
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', colour)
})

host.onShow(() => {
  const splash = document.getElementById('splash')
  if (!splash) return
  // Its fonts stay declared: without them the whole page would be laid out anew.
  splash.animate({ opacity: [1, 0] }, { duration: 160, easing: 'ease-out' }).finished.finally(() => {
    splash.remove()
  })
})

// A page that loads its texts first draws itself a little later: as long as there is nothing but the splash, it stays. A
// window that nobody sees paints no frames.
window.addEventListener('load', () => {
  const isDrawn = () =>
    [...document.body.children].some(({ id, childNodes }) => id !== 'splash' && childNodes.length > 0)
  const { port1, port2 } = new MessageChannel()
  const painted = new Promise((resolve) => {
    // What is told in a frame is heard when that has been painted.
    port1.onmessage = resolve
    const frame = () => (isDrawn() ? port2.postMessage(null) : requestAnimationFrame(frame))
    requestAnimationFrame(frame)
  })
  const hidden = new Promise((resolve) => setTimeout(resolve, 250))
  Promise.race([painted, hidden]).then(host.ready)
})

let reporting = 0
function reportSize() {
  clearTimeout(reporting)
  reporting = window.setTimeout(() => host.resized(outerWidth, outerHeight), 300)
}
