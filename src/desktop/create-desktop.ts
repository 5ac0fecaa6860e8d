import path from 'node:path'
import { serveBridge } from '../bridge/server'
import type { Desktop, DesktopOptions, WindowOptions } from './desktop'
import { Dialogs } from './dialogs/dialogs'
import type { HostOperations } from './host-operations'
import { hearPresses } from './key-presses'
import { acceleratorItems, type MenuEntry, menuItemAt, menuSnapshot } from './menu'
import { acquireInstanceLock, type InstanceLock } from './single-instance'
import { moveToBin } from './system/move-to-bin'
import { linkAddress, openFolder, openLink, revealFile } from './system/open-outside'
import { endWindow, type OpenWindow, openWindow, type StartedWindow, startWindow } from './window'

export function createDesktop(options: DesktopOptions): Desktop {
  let lock: InstanceLock | null = null
  let menu: MenuEntry[] = []
  let started: Promise<StartedWindow> | null = null
  let window: OpenWindow | null = null

  const dialogs = new Dialogs(
    options.userDataFolder,
    (dialog) => page.push('onDialog', dialog),
    (isHeld) => page.push('onKeysHeld', isHeld),
  )

  /** The desktop's own line to its script in the page. It outlives every page. */
  const page = serveBridge<HostOperations>(
    {
      ready: () => window?.ready(),
      heard() {},
      here: () => window?.here(),
      leave: (address) => window?.leave(address),
      resized: (width, height) => window?.resized(width, height),
      filePath: (held) => window?.filePath(held) ?? '',
      answerDialog: (id, button) => dialogs.answer(id, button),
      readFolder: (id, folder) => dialogs.filesOf(id).readFolder(folder),
      createFolder: (id, parent, name) => dialogs.filesOf(id).createFolder(parent, name),
      chooseFiles: (id, choice) => dialogs.filesOf(id).choose(choice),
    },
    (operation, error) => options.log?.('error', `[desktop] "${operation}" failed: ${error}`),
  )

  const pressAccelerator = (accelerator: string) =>
    acceleratorItems(menu)
      .find((item) => item.accelerator === accelerator)
      ?.click?.()

  const sendAccelerators = () =>
    page.push('onAccelerators', [...new Set(acceleratorItems(menu).map(({ accelerator }) => accelerator!))])

  // A page that begins to listen is told how things stand.
  page.onHeardChange((name, isHeard) => {
    if (!isHeard) return
    if (name === 'onAccelerators') sendAccelerators()
    else if (name === 'onDialog') page.push('onDialog', dialogs.current)
    else window?.tell(name)
  })

  return {
    async acquireSingleInstance(onSecondStart, files) {
      lock = await acquireInstanceLock(options.userDataFolder, onSecondStart, files)
      return lock !== null
    },

    startWindow() {
      started = startWindow(options)
      // Whoever opens the window is told why it can't be.
      started.catch(() => {})
    },

    async openWindow(wanted: WindowOptions) {
      if (window) throw new Error('The window is already open.')
      const opening = openWindow(started ?? startWindow(options), page, {
        ...wanted,
        onPage: (line) => wanted.onPage(hearPresses(line, pressAccelerator)),
        // A dialog of the desktop is modal: the window stays until it is answered.
        onCloseRequest: async () => !dialogs.current && (await wanted.onCloseRequest()),
        onClosed() {
          window = null
          dialogs.cancelAll()
          wanted.onClosed()
        },
      })
      started = null
      window = opening
      try {
        await opening.opened
      } catch (error) {
        window = null
        throw error
      }
      return opening.functions
    },

    setMenu(entries) {
      menu = entries
      sendAccelerators()
    },
    menuSnapshot: () => menuSnapshot(menu),
    clickMenu: (place, label) => menuItemAt(menu, place, label)?.click?.(),

    ...dialogs.functions,

    async openLink(address) {
      if (!(await window?.visit(linkAddress(address)))) await openLink(address)
    },
    openFolder,
    revealFile,
    moveToBin: (target) => moveToBin(path.resolve(target)),

    async close() {
      await window?.functions.close()
      await started?.then(endWindow, () => {})
      lock?.release()
      lock = null
    },
  }
}
