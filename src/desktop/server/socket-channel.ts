import { setImmediate as nextTurn } from 'node:timers/promises'
import type { RawData, WebSocket } from 'ws'
import type { Channel } from '../../bridge/channel'
import { wholeTexts } from '../../bridge/parts'

/** The main process's end of a line to the page. What comes before anybody listens is kept. */
export function socketChannel(socket: WebSocket): Channel {
  const early: (string | Uint8Array)[] = []
  let listener: ((message: string | Uint8Array) => void) | null = null
  const joined = wholeTexts()
  socket.on('message', (data: RawData, isBinary) => {
    const message = isBinary ? (data as Buffer) : joined(String(data))
    if (message === null) return
    if (listener) listener(message)
    else early.push(message)
  })
  return {
    async send(message) {
      if (socket.readyState !== socket.OPEN) return
      await new Promise((resolve) => socket.send(message, resolve))
      await nextTurn()
    },
    onMessage(wanted) {
      listener = wanted
      for (const message of early.splice(0)) wanted(message)
    },
  }
}
