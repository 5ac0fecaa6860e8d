import type { RawData, WebSocket } from 'ws'
import type { Channel } from '../../bridge/channel'

/** The main process's end of a line to the page. What comes before anybody listens is kept. */
export function socketChannel(socket: WebSocket): Channel {
  const early: (string | Uint8Array)[] = []
  let listener: ((message: string | Uint8Array) => void) | null = null
  socket.on('message', (data: RawData, isBinary) => {
    const message = isBinary ? (data as Buffer) : String(data)
    if (listener) listener(message)
    else early.push(message)
  })
  return {
    send(message) {
      if (socket.readyState === socket.OPEN) socket.send(message)
    },
    onMessage(wanted) {
      listener = wanted
      for (const message of early.splice(0)) wanted(message)
    },
  }
}
