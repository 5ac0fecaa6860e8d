import type { Channel } from '../../bridge/channel'

/** Opens a line to the main process. What is said before it stands is sent as soon as it does. */
export function openLine(path: string): Channel & { onClose(listener: () => void): void } {
  const socket = new WebSocket(`ws://${location.host}${path}`)
  socket.binaryType = 'arraybuffer'
  const early: (string | Uint8Array)[] = []
  const send = (message: string | Uint8Array) => socket.send(message as string | Uint8Array<ArrayBuffer>)
  socket.addEventListener('open', () => {
    for (const message of early.splice(0)) send(message)
  })
  return {
    send(message) {
      if (socket.readyState === WebSocket.CONNECTING) early.push(message)
      else if (socket.readyState === WebSocket.OPEN) send(message)
    },
    onMessage(listener) {
      socket.addEventListener('message', ({ data }) =>
        listener(typeof data === 'string' ? data : new Uint8Array(data)),
      )
    },
    onClose: (listener) => socket.addEventListener('close', listener),
  }
}
