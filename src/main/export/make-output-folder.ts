import { makeFolder } from '../../node/make-folder'
import { unlessSilent } from '../../node/unless-silent'
import { sidecarErrorText } from '../engine'
import { mainT } from '../localisation'

/** Before a long run begins: it would fail at every file without its folder. The error is for the user. */
export async function makeOutputFolder(folder: string): Promise<void> {
  try {
    await unlessSilent(folder, () => makeFolder(folder))
  } catch (error) {
    throw new Error(mainT('convert.folderNotMade', { reason: sidecarErrorText(error) }))
  }
}
