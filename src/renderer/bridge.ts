// The window's end of the bridge to the main process.
import type { Channel } from '../bridge/channel'
import { connectBridge } from '../bridge/client'
import { type AppBridge, operations } from '../bridge/operations'
import type { PageDesktop } from '../bridge/page'

declare global {
  interface Window {
    desktop?: PageDesktop
  }
}

/** A page that is opened on its own, as the sheet of controls may be, has nobody to speak to. */
const NOBODY: Channel = { send() {}, onMessage() {} }

/**
 * What has arrived by the time that the window gets to it is taken in together, in its order, and drawn once. The window
 * waits for its turn behind what it has still to draw: told of one change after another, React takes a burst of them for a
 * circle, and gives up.
 */
const takenTogether = (channel: Channel): Channel => ({
  send: (message) => channel.send(message),
  onMessage(listener) {
    let arrived: (string | Uint8Array)[] = []
    const turn = new MessageChannel()
    turn.port1.onmessage = () => {
      const messages = arrived
      arrived = []
      for (const message of messages) {
        try {
          listener(message)
        } catch (error) {
          reportError(error)
        }
      }
    }
    channel.onMessage((message) => {
      arrived.push(message)
      if (arrived.length === 1) turn.port2.postMessage(null)
    })
  },
})

const { desktop } = window

const bridge = connectBridge(operations, desktop ? takenTogether(desktop.channel) : NOBODY)

/** Whatever is asked for by these names may bring another design, a dialog or a question: the next keys are for that. */
const bringing = <T extends object>(group: T, ...names: (keyof T)[]): T => {
  const asking =
    (name: keyof T) =>
    (...values: unknown[]) => {
      const answer = (group[name] as (...values: unknown[]) => unknown)(...values)
      desktop?.holdKeys?.()
      return answer
    }
  return { ...group, ...Object.fromEntries(names.map((name) => [name, asking(name)])) }
}

export const appBridge: AppBridge = bringing(
  { ...bridge, titleBar: bringing(bridge.titleBar, 'click') },
  'newTab',
  'activateTab',
  'closeTab',
  'closeOtherTabs',
  'closeAllTabs',
  'duplicateTab',
  'runAppAction',
  'userLibraryUse',
  'appDialogAnswer',
  'unsavedAnswer',
)

// The main process answers in order: what a key of the menu changed is told before this.
if (desktop) desktop.allHeard = appBridge.getTabs
