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

export const appBridge: AppBridge = connectBridge(operations, window.desktop?.channel ?? NOBODY)
