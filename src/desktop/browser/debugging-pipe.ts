import type { Readable, Writable } from 'node:stream'

// The browser's debugging protocol over two pipes: JSON messages that end in a zero byte. Commands are answered by
// their id; events have none. Nobody else can speak on these pipes, so no port and no secret is needed.

type Fields = Record<string, unknown>

export interface BrowserEvent {
  method: string
  // biome-ignore lint/suspicious/noExplicitAny: every event has fields of its own
  params: any
  /** The page that it comes from; none for the browser's own events. */
  sessionId?: string
}

export interface DebuggingPipe {
  // biome-ignore lint/suspicious/noExplicitAny: every command has an answer of its own
  send(method: string, params?: Fields, sessionId?: string): Promise<any>
}

/** Why a command failed that a closed window can't follow any more. */
export class WindowGone extends Error {
  override message = 'The window is gone.'
}

export function connectPipe(
  toBrowser: Writable,
  fromBrowser: Readable,
  onEvent: (event: BrowserEvent) => void,
): DebuggingPipe {
  const waiting = new Map<number, { resolve: (result: unknown) => void; reject: (error: Error) => void }>()
  let lastId = 0
  let isOpen = true

  const end = () => {
    isOpen = false
    for (const { reject } of waiting.values()) reject(new WindowGone())
    waiting.clear()
  }

  const receive = (text: string) => {
    const message = JSON.parse(text)
    const call = waiting.get(message.id)
    if (!call) {
      if (message.method) onEvent(message)
      return
    }
    waiting.delete(message.id)
    if (message.error) call.reject(new Error(message.error.message))
    else call.resolve(message.result)
  }

  let unread = ''
  fromBrowser.setEncoding('utf8')
  fromBrowser.on('data', (chunk: string) => {
    const messages = (unread + chunk).split('\0')
    unread = messages.pop()!
    messages.forEach(receive)
  })
  // A browser that is killed resets its pipes.
  fromBrowser.on('close', end).on('error', end)
  toBrowser.on('error', end)

  return {
    send(method, params = {}, sessionId) {
      if (!isOpen) return Promise.reject(new WindowGone())
      const id = ++lastId
      return new Promise((resolve, reject) => {
        waiting.set(id, { resolve, reject })
        toBrowser.write(`${JSON.stringify({ id, method, params, sessionId })}\0`)
      })
    },
  }
}
