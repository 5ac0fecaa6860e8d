import type { Channel } from './channel'
import type { MainMessage, PageMessage } from './messages'
import type { Handlers, OperationTable, Pushes } from './operation'
import { createOutbox, type Outbox } from './outbox'
import { decodeMessage } from './wire'

type Answerer = (...values: unknown[]) => unknown

/** The main process's side of the bridge. It outlives the page: a reloaded page connects to the same bridge. */
export interface BridgeServer<T extends OperationTable> {
  /** Serves the page at the other end of the channel, in place of the one before it. */
  connect(channel: Channel): void
  /** The page is gone: nobody listens until the next one connects. */
  disconnect(): void
  push<K extends keyof Pushes<T> & string>(name: K, ...values: Pushes<T>[K]): void
  isHeard(name: keyof Pushes<T> & string): boolean
  /** Told whenever the page begins or ends to listen to a push. */
  onHeardChange(listener: (name: keyof Pushes<T> & string, heard: boolean) => void): void
}

export function serveBridge<T extends OperationTable>(
  handlers: Handlers<T>,
  reportFailure: (name: string, error: unknown) => void,
): BridgeServer<T> {
  const answerers = flatten(handlers as Record<string, unknown>)
  const heard = new Set<string>()
  const heardListeners: ((name: keyof Pushes<T> & string, heard: boolean) => void)[] = []
  let page: Channel | null = null
  let send: Outbox = () => {}

  const setHeard = (name: string, on: boolean) => {
    if (heard.has(name) === on) return
    if (on) heard.add(name)
    else heard.delete(name)
    for (const listener of heardListeners) listener(name as keyof Pushes<T> & string, on)
  }

  async function answer(channel: Channel, { id, name, values }: PageMessage & { kind: 'request' }) {
    const reply = (message: MainMessage) => {
      if (channel === page) send(message)
    }
    try {
      const answerer = answerers.get(name)
      if (!answerer) throw new Error(`There is no operation "${name}".`)
      reply({ kind: 'answer', id, value: await answerer(...values) })
    } catch (error) {
      reportFailure(name, error)
      reply({ kind: 'failure', id, message: error instanceof Error ? error.message : String(error) })
    }
  }

  function tell({ name, values }: PageMessage & { kind: 'notice' }) {
    try {
      answerers.get(name)?.(...values)
    } catch (error) {
      reportFailure(name, error)
    }
  }

  /** Null for what can't be read: thrown into the socket, the error would end every later message too. */
  function read(data: string | Uint8Array): PageMessage | null {
    try {
      return decodeMessage(data) as PageMessage
    } catch (error) {
      reportFailure('a message of the page', error)
      return null
    }
  }

  const disconnect = () => {
    page = null
    for (const name of [...heard]) setHeard(name, false)
  }

  return {
    connect(channel) {
      disconnect()
      page = channel
      send = createOutbox(channel)
      channel.onMessage((data) => {
        if (channel !== page) return
        const message = read(data)
        if (!message) return
        if (message.kind === 'request') void answer(channel, message)
        else if (message.kind === 'notice') tell(message)
        else setHeard(message.name, message.on)
      })
    },
    disconnect,
    push(name, ...values) {
      if (heard.has(name)) send({ kind: 'push', name, values })
    },
    isHeard: (name) => heard.has(name),
    onHeardChange: (listener) => heardListeners.push(listener),
  }
}

function flatten(handlers: Record<string, unknown>, prefix = ''): Map<string, Answerer> {
  const all = new Map<string, Answerer>()
  for (const [key, entry] of Object.entries(handlers)) {
    if (typeof entry === 'function') all.set(prefix + key, entry as Answerer)
    else
      for (const [name, answerer] of flatten(entry as Record<string, unknown>, `${prefix}${key}.`))
        all.set(name, answerer)
  }
  return all
}
