import path from 'node:path'
import { readWholeFile } from '../../node/read-file'
import { DiskSilent } from '../../node/unless-silent'
import { LARGEST_MACHINE_FILE } from '../../shared/machine-files/read-file'
import { pictureBytes, pictureDataUrl } from '../design-file/embedded-picture'
import { stageFile } from '../disk/staged-files'
import type { DesignTab } from '../tabs/design-tab'

/**
 * A copy of a machine file, so that what the user sees is what becomes part of the design: machines' sticks are pulled out, and
 * their files written anew. Where there can be none, the engine reads the file itself and says what is wrong with it.
 */
export async function ownCopy(filePath: string, known?: string) {
  const check = ({ size }: { size: number }) => {
    if (size > LARGEST_MACHINE_FILE) throw new Error('Too large to be copied.')
  }
  try {
    const content = known ?? pictureDataUrl(filePath, await readWholeFile(filePath, { check }))
    return { content, copyPath: await stageFile(pictureBytes(content), path.extname(filePath)) }
  } catch (error) {
    if (error instanceof DiskSilent) throw error
    return { copyPath: filePath }
  }
}

/** The file from which the engine reads what the user asks for. */
export async function fileSeen({ viewedFile }: DesignTab, filePath: string): Promise<string> {
  const seen = viewedFile?.filePath === filePath && viewedFile.content
  return seen ? (await ownCopy(filePath, seen)).copyPath : filePath
}
