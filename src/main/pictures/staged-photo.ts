import { photoType, pictureBytes } from '../design-file/embedded-picture'
import { stageFile } from '../disk/staged-files'

/** A photo of a design as a file, for the engine. */
export const stagePhoto = (image: string): Promise<string> =>
  stageFile(pictureBytes(image), `.${photoType(image)}`)
