// What the desktop and its script in the page say to each other: a small bridge of its own beside the application's.
import { notice, push, request } from '../bridge/operation'
import type { DialogRequest, FileChoice, FileChoiceAnswer, FolderAnswer } from './dialogs/dialog-records'

export const hostOperations = {
  /** The page has loaded and painted. */
  ready: notice<() => void>(),
  /** Answers once the main process has heard all that was said before. */
  heard: request<() => void>(),
  /** Answers `onAreYouThere`. */
  here: notice<() => void>(),
  /** The user asked for an address outside the application. */
  leave: notice<(address: string) => void>(),
  resized: notice<(width: number, height: number) => void>(),
  /** The path of the file that the page holds out under a number. */
  filePath: request<(held: number) => string>(),

  /** The place of the chosen button, or -1 for a dialog that was closed. */
  answerDialog: notice<(id: number, button: number) => void>(),
  // These work only while the file dialog of that id is open, and only for what it is open for.
  readFolder: request<(id: number, folder: string) => FolderAnswer>(),
  createFolder: request<(id: number, parent: string, name: string) => FolderAnswer>(),
  chooseFiles: request<(id: number, choice: FileChoice) => FileChoiceAnswer>(),

  onShow: push<() => void>(),
  onTitle: push<(title: string) => void>(),
  onZoom: push<(factor: number) => void>(),
  onFrameColour: push<(colour: string) => void>(),
  onAccelerators: push<(accelerators: string[]) => void>(),
  /** Opens an address in the browser that shows the page. */
  onVisit: push<(address: string) => void>(),
  onAreYouThere: push<() => void>(),
  /** The dialog to draw now, or null when there is none any more. */
  onDialog: push<(dialog: DialogRequest | null) => void>(),
  /** Whether another design, a question or a dialog is on its way: then no key is for what is shown. */
  onKeysHeld: push<(isHeld: boolean) => void>(),
}

export type HostOperations = typeof hostOperations
