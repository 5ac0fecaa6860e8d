/** One end of the line between the main process and the page: whole messages, in order. */
export interface Channel {
  send(message: string | Uint8Array): void
  onMessage(listener: (message: string | Uint8Array) => void): void
}
