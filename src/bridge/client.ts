import type { Channel } from './channel'
import type { ListPlace, MainMessage, MainPiece, PageMessage } from './messages'
import { isOperation, type Operation, type OperationTable, type PageSide } from './operation'
import { decodeMessage, encodeMessage } from './wire'

type Listener = (...values: unknown[]) => void

/** The page's side of the bridge: an object with a function for every operation of the table. */
export function connectBridge<T extends OperationTable>(table: T, channel: Channel): PageSide<T> {
  const waiting = new Map<number, { resolve: (value: unknown) => void; reject: (error: Error) => void }>()
  const listeners = new Map<string, Set<Listener>>()
  let lastId = 0

  const send = (message: PageMessage) => channel.send(encodeMessage(message))

  const request = (name: string, values: unknown[]) =>
    new Promise((resolve, reject) => {
      const id = ++lastId
      waiting.set(id, { resolve, reject })
      send({ kind: 'request', id, name, values })
    })

  // The main process is told who listens, so that it knows, for example, whether the page can draw a dialog.
  const subscribe = (name: string, listener: Listener) => {
    const all = listeners.get(name) ?? new Set<Listener>()
    listeners.set(name, all)
    const own: Listener = (...values) => listener(...values)
    all.add(own)
    if (all.size === 1) send({ kind: 'listening', name, on: true })
    return () => {
      if (all.delete(own) && all.size === 0) send({ kind: 'listening', name, on: false })
    }
  }

  let pieces: unknown[] = []
  channel.onMessage((data) => {
    const message = decodeMessage(data) as (MainMessage & { listAt?: ListPlace }) | MainPiece
    if (message.kind === 'piece') {
      for (const item of message.items) pieces.push(item)
      return
    }
    if (message.listAt) {
      putAt(message, message.listAt, pieces)
      pieces = []
    }
    if (message.kind === 'push') {
      for (const listener of [...(listeners.get(message.name) ?? [])]) listener(...message.values)
      return
    }
    const call = waiting.get(message.id)
    waiting.delete(message.id)
    if (message.kind === 'answer') call?.resolve(message.value)
    else call?.reject(new Error(message.message))
  })

  const member = (operation: Operation, name: string) => {
    if (operation.kind === 'request') return (...values: unknown[]) => request(name, values)
    if (operation.kind === 'notice') return (...values: unknown[]) => send({ kind: 'notice', name, values })
    return (listener: Listener) => subscribe(name, listener)
  }
  const group = (entries: OperationTable, prefix: string): unknown =>
    Object.fromEntries(
      Object.entries(entries).map(([key, entry]) => [
        key,
        isOperation(entry) ? member(entry, prefix + key) : group(entry, `${prefix}${key}.`),
      ]),
    )
  return group(table, '') as PageSide<T>
}

function putAt(message: object, [field, ...inside]: ListPlace, list: unknown[]): void {
  const holder = message as Record<string, unknown>
  if (inside.length) putAt(holder[field] as object, inside, list)
  else holder[field] = list
}
