/** One end of the line between the main process and the page: whole messages, in order. */
export interface Channel {
  /** Whoever has much to say may wait until this much is on its way. */
  send(message: string | Uint8Array): void | Promise<void>
  onMessage(listener: (message: string | Uint8Array) => void): void
}
