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
import { isTextField } from './keys'
import { openLine } from './line'
import { holdWindow, stayHere } from './stay'

declare global {
  interface Window {
    desktop?: PageDesktop
  }
}

const { platform = 'linux', ownWindow } = document.currentScript!.dataset
const isOwnWindow = ownWindow !== undefined

const line = openLine('/desktop', isOwnWindow)
const host = connectBridge(hostOperations, line)

const pageLine = openLine('/bridge', isOwnWindow)
const isMac = platform === 'darwin'
const keyOwner = () => window.desktop?.keyOwner?.()
const heldKeys = new HeldKeys(keyOwner, () => window.desktop?.shownDesign?.())
window.desktop = {
  channel: pageLine,
  platform,
  filePaths: (files) => filePaths(files, host.filePath),
  holdKeys: (part) => (part ? heldKeys.untilFocused(part) : heldKeys.until(allHeard())),
  forgetKeys: () => void heldKeys.handOver(),
  focusAfterDialog: (element) => dialogs.focusAfterwards(element as HTMLElement),
}

/** Resolves when both lines have brought what came of all that the main process was told before. */
async function allHeard() {
  await window.desktop?.allHeard?.()
  await host.heard()
}

let letGo = () => {}
host.onKeysHeld((isHeld) => {
  if (isHeld) heldKeys.until(new Promise<void>((resolve) => (letGo = resolve)))
  else allHeard().then(letGo, letGo)
})

const dialogs = new DialogLayer(host, () => heldKeys.handOver())
const accelerators = new Accelerators(
  isMac,
  (accelerator) => {
    sendPress(pageLine, accelerator)
    heldKeys.until(allHeard())
  },
  (field) => heldKeys.leaveField(field),
)
host.onAccelerators((all) => {
  accelerators.accelerators = all
})

const takeKey = (event: KeyboardEvent) =>
  dialogs.takeKey(event) || heldKeys.take(event) || (!keyOwner() && accelerators.take(event))

// The first listener of all: signs that are put together from several keys, as in Japanese, have theirs, with the Enter and
// the Escape that end them. Else an open dialog has every key, then what is on its way, then the menu has its own, then the
// page. The last one of all, put behind the others anew for each key, keeps the rest from the browser.
const silence = (event: KeyboardEvent) => accelerators.silenceBrowser(event)
window.addEventListener(
  'keydown',
  (event) => {
    if (event.isComposing || takeKey(event)) event.stopImmediatePropagation()
    heldKeys.lastInput = performance.now()
    if (!isOwnWindow) return
    window.removeEventListener('keydown', silence)
    window.addEventListener('keydown', silence)
  },
  { capture: true },
)
window.addEventListener('keyup', (event) => heldKeys.take(event) && event.stopImmediatePropagation(), true)
for (const type of ['pointerdown', 'pointermove', 'pointerup', 'pointercancel', 'click', 'dblclick'] as const)
  window.addEventListener(
    type,
    (event) => {
      if (!dialogs.isOpen && heldKeys.takePointer(event as PointerEvent)) event.stopImmediatePropagation()
      if (type === 'pointerdown') heldKeys.lastInput = performance.now()
    },
    true,
  )

if (isOwnWindow) {
  holdWindow()
  window.addEventListener('resize', reportSize)
}

// Turning the wheel with Ctrl, or pinching, belongs to the page; the window keeps its size. Dialogs stop the wheel on its way
// out, so it is heard on its way in.
const keepSize = (event: WheelEvent) => event.ctrlKey && event.preventDefault()
window.addEventListener('wheel', keepSize, { capture: true, passive: false })
document.documentElement.style.touchAction = 'pan-x pan-y'

// The page has a menu of its own for its fields.
window.addEventListener('contextmenu', (event) => {
  if (dialogs.isOpen || !isTextField(event.target)) event.preventDefault()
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

// A page that loads its texts first draws itself a little later: as long as there is nothing but the splash, it stays.
const isDrawn = () =>
  [...(document.body?.children ?? [])].some(({ id, childNodes }) => id !== 'splash' && childNodes.length > 0)
const { port1, port2 } = new MessageChannel()
const painted = new Promise((resolve) => {
  // What is told in a frame is heard when that has been painted.
  port1.onmessage = resolve
  const frame = () => (isDrawn() ? port2.postMessage(null) : requestAnimationFrame(frame))
  requestAnimationFrame(frame)
})
// A window that nobody sees paints no frames.
const hidden = new Promise((resolve) => window.addEventListener('load', () => setTimeout(resolve, 250)))
Promise.race([painted, hidden]).then(host.ready)

let reporting = 0
function reportSize() {
  clearTimeout(reporting)
  reporting = window.setTimeout(() => host.resized(outerWidth, outerHeight), 300)
}
