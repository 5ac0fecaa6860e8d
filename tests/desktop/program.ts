// A small main program on the desktop alone: a test asks for its functions over the process's own channel, and hears
// what the window reports.
import { fileURLToPath } from 'node:url'
import { serveBridge } from '../../src/bridge/server'
import { createDesktop } from '../../src/desktop/create-desktop'
import type { DesktopWindow } from '../../src/desktop/desktop'

const say = (event: string, ...values: unknown[]) => process.send?.({ event, values })

const desktop = createDesktop({
  version: '1.2.3',
  userDataFolder: process.env.QUENDLE_USER_DATA!,
  pageFolder: process.env.TEST_PAGE_FOLDER!,
  resourcesFolder: fileURLToPath(new URL('../../resources', import.meta.url)),
  windowSize: { width: 1000, height: 700 },
})

let mayClose = false
let window: DesktopWindow

const functions: Record<string, (...values: never[]) => unknown> = {
  ...desktop,
  setMenu: (entries: { label: string; accelerator: string }[]) =>
    desktop.setMenu(entries.map((entry) => ({ ...entry, click: () => say('menu', entry.label) }))),
  setMayClose: (may: boolean) => {
    mayClose = may
  },
}

process.on('message', async ({ id, name, values }: { id: number; name: string; values: never[] }) => {
  try {
    process.send!({ id, answer: await functions[name](...values) })
  } catch (error) {
    process.send!({ id, failure: String(error) })
  }
})
process.on('disconnect', () => process.exit())
process.on('SIGTERM', () => desktop.close().then(() => process.exit()))

const secondStart = () => {
  say('secondStart')
  return true
}
if (!(await desktop.acquireSingleInstance(secondStart))) {
  say('isSecond')
  process.exit()
}

const bridge = serveBridge({}, () => {})
window = await desktop.openWindow({
  title: 'A design',
  minWidth: 400,
  minHeight: 300,
  onLink: (address) => say('link', address),
  onCloseRequest: async () => {
    say('closeRequest')
    return mayClose
  },
  onClosed: () => say('closed'),
  onPage: (channel) => {
    bridge.connect(channel)
    say('page')
  },
  onPageReady: () => {
    say('ready')
    void window.show()
  },
  onPageGone: (reason) => {
    say('gone', reason)
    void window.reloadPage()
  },
  onUnresponsive: () => say('unresponsive'),
})
Object.assign(functions, window)
