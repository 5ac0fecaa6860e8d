// Pictures as files of our own, for the engine. They go with the window's screen that worked with them.
import { rmSync } from 'node:fs'
import { photoType, pictureBytes } from '../design-file/embedded-picture'
import { stageFile } from '../disk/staged-files'
import { onScreenLeft } from '../tabs/tab-holds'

const atWork = new Set<string>()

export async function stagePicture(content: Uint8Array, extension: string): Promise<string> {
  const file = await stageFile(content, extension)
  atWork.add(file)
  return file
}

/** A photo of a design. */
export const stagePhoto = (image: string): Promise<string> =>
  stagePicture(pictureBytes(image), `.${photoType(image)}`)

onScreenLeft(() => {
  for (const file of atWork) {
    try {
      rmSync(file, { force: true })
      atWork.delete(file)
    } catch {
      // Windows keeps a file that the engine still reads. It goes with the next one.
    }
  }
})
