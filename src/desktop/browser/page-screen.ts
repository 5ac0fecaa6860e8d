/** Where the page can be seen: the application's own window, or any browser that opened its address. */
export interface PageScreen {
  /** False for a browser that the user also uses for other things. */
  isOwnWindow: boolean
  maximise(): Promise<void>
  /** Brings it to the front, restored when it was minimised. */
  focus(): Promise<void>
  /** Makes the window at least this large. */
  growTo(width: number, height: number): Promise<void>
  reload(): Promise<void>
  /** The path of the file that the page holds out under this number; "" when it can't be known. */
  filePath(held: number): Promise<string>
  /** The page has hung up, because it loads again or is gone. */
  pageLeft(): void
  close(): Promise<void>
}

export interface ScreenEvents {
  /** The user asks to close the window. It stays open until `close` is called. */
  onCloseRequest(): void
  onClosed(): void
  /** The page died, alone or with its window. Calling `reload` before this returns brings it back. */
  onGone(reason: string, exitCode: number): void
  /** The page tried to open a window. */
  onLink(address: string): void
}
