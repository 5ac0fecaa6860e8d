// What the thread for large design files does. Objects are told apart from the rest of a design: long lists go in pieces.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import type { LanguageId } from '../../shared/localisation'
import { factsOf, packMarked, readDesign, thumbnailOf } from '../design-file/design-file'
import { setMainLanguage } from '../localisation'
import { handOver } from './hand-over'

type WithoutShapes = Omit<DesignDocument, 'shapes'>

const bufferOf = ({ buffer, byteOffset, byteLength }: Uint8Array) =>
  Buffer.from(buffer, byteOffset, byteLength)

export const designFileFunctions = {
  async packFile(shapes: readonly Shape[], others: WithoutShapes) {
    const packed = await packMarked({ ...others, shapes })
    return handOver(packed, [packed.file.buffer])
  },

  /** What went wrong is said in the user's language. */
  async readFile(language: LanguageId, file: Uint8Array, pictures: Uint8Array | null) {
    await setMainLanguage(language)
    const { design, ...loaded } = await readDesign(bufferOf(file), pictures && bufferOf(pictures))
    const { shapes, ...others } = design
    return { ...loaded, shapes, others }
  },

  factsOfFile: (file: Uint8Array) => factsOf(bufferOf(file)),
  thumbnailOfFile: (file: Uint8Array) => thumbnailOf(bufferOf(file)),
}
