import type { Channel } from './channel'

/** What stands on `window.desktop` before the page's own code runs. */
export interface PageDesktop {
  /** The page's end of the bridge. */
  channel: Channel
  /** The operating system by its short name: "linux", "win32", "darwin". */
  platform: string
  /** Paths of files that the user dropped or picked (`File` objects), in their order; "" for one without a path. */
  filePaths(files: Iterable<unknown>): Promise<string[]>
  /** Keys that are pressed before `ready` settles are given to the page after it: they are meant for what comes. */
  holdKeys?: (ready: Promise<unknown>) => void
  /** Set by the page: resolves when it knows what came of all that the main process was told before. */
  allHeard?: () => Promise<unknown>
  /** Set by the page: true while something over the editor, such as a dialog, has every key. The menu then has none. */
  hasEveryKey?: () => boolean
}
