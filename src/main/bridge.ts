// The main process's end of the bridge, for whatever has something to tell the window. It is there from the start to
// the end of the process; pages come and go.
import type { Channel } from '../bridge/channel'
import type { Handlers, Pushes } from '../bridge/operation'
import type { Operations } from '../bridge/operations'
import { type BridgeServer, serveBridge } from '../bridge/server'
import { log } from './log'

type PushName = keyof Pushes<Operations> & string

let server: BridgeServer<Operations> | null = null
const heardListeners = new Set<(name: PushName, heard: boolean) => void>()

export function answerWindow(handlers: Handlers<Operations>) {
  server = serveBridge<Operations>(handlers, (name, error) => log.warn(`[app] ${name} failed:`, error))
  server.onHeardChange((name, heard) => {
    for (const listener of [...heardListeners]) listener(name, heard)
  })
}

export const connectPage = (channel: Channel) => server?.connect(channel)
export const disconnectPage = () => server?.disconnect()

export function pushToWindow<Name extends PushName>(name: Name, ...values: Pushes<Operations>[Name]) {
  server?.push(name, ...values)
}

/** Whether the window listens: a dialog that nobody draws would wait for ever. */
export const windowHears = (name: PushName) => server?.isHeard(name) ?? false

/** Told when the window begins or ends to listen to a push. Answers the function that ends the telling. */
export function onHeardChange(listener: (name: PushName, heard: boolean) => void) {
  heardListeners.add(listener)
  return () => heardListeners.delete(listener)
}
