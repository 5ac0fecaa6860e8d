import type { Channel } from './channel'

/** What stands on `window.desktop` before the page's own code runs. */
export interface PageDesktop {
  /** The page's end of the bridge. */
  channel: Channel
  /** The operating system by its short name: "linux", "win32", "darwin". */
  platform: string
  /** Paths of files that the user dropped or picked (`File` objects), in their order; "" for one without a path. */
  filePaths(files: Iterable<unknown>): Promise<string[]>
  /** Set by the page: true while something over the editor, such as a dialog, has every key. The menu then has none. */
  hasEveryKey?: () => boolean
}
