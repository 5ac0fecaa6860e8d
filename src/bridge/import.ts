import { request } from './operation'
import type { ChosenPicture } from './pictures'

/** The names of the files that are not opened stand in `ignored`; `error` tells what could be done about them. */
export type DropAnswer =
  { handled: true; name: string; ignored: string[] } | { handled: false; ignored: string[]; error?: string }

/** What a picture is chosen for. */
export type PictureUse = 'digitize' | 'photoStitch'

export const importOperations = {
  /** For the screen that waits for it. Null when it can't be shown: the user has been told why. */
  readChosenPicture: request<(imagePath: string, use: PictureUse) => ChosenPicture | null>(),
  /** Before the first object is made of a picture: to this the design can be brought back. */
  beginArtwork: request<(tabId: string) => void>(),
  /** Takes back all that was made since. */
  takeBackArtwork: request<(tabId: string) => void>(),
  /** Opens the first file that can be used, and answers before it is open. */
  dropFiles: request<(filePaths: string[]) => DropAnswer>(),
}
