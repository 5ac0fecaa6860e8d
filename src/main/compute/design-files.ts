// Large design files are read and packed on a thread. What it is handed is the design of that moment: its records never change.
import type { DesignFileWork } from '../design-file/design-file'
import { mainLanguage } from '../localisation'
import { designFiles } from '.'
import { handOver } from './hand-over'

const givenAway = (file: Buffer) =>
  handOver(new Uint8Array(file.buffer, file.byteOffset, file.length), [file.buffer])

export const designFilesThread: DesignFileWork = {
  packMarked: ({ shapes, ...others }) => designFiles('packFile', shapes, others),
  async readDesign(file, pictures) {
    const { shapes, others, ...loaded } = await designFiles(
      'readFile',
      mainLanguage(),
      givenAway(file),
      pictures && givenAway(pictures),
    )
    return { ...loaded, design: { ...others, shapes } }
  },
  factsOf: (file) => designFiles('factsOfFile', givenAway(file)),
  thumbnailOf: (file) => designFiles('thumbnailOfFile', givenAway(file)),
}
