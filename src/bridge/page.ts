import type { Channel } from './channel'

/** What stands on `window.desktop` before the page's own code runs. */
export interface PageDesktop {
  /** The page's end of the bridge. */
  channel: Channel
  /** The operating system by its short name: "linux", "win32", "darwin". */
  platform: string
  /** Paths of files that the user dropped or picked (`File` objects), in their order; "" for one without a path. */
  filePaths(files: Iterable<unknown>): Promise<string[]>
  /**
   * Something was asked for that has keys of its own: until it is there, keys wait for it. Unless told, it is another design, a
   * dialog or a question of the main process.
   */
  holdKeys?: (isThere?: Promise<unknown>) => void
  /** Set by the page: resolves when it knows what came of all that the main process was told before. */
  allHeard?: () => Promise<unknown>
  /** The page asks a question now: what was pressed before it could be read is no answer, nor for what lies below. */
  forgetKeys?: () => void
  /** What the user goes on with is there, but a dialog may lie over it and keep the focus until it closes. */
  focusAfterDialog?: (element: unknown) => void
  /** Set by the page: what has every key over the editor, such as a dialog. The menu then has none. */
  keyOwner?: () => unknown
  /** Set by the page: which design is in front. */
  shownDesign?: () => unknown
}
