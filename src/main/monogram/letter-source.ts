// Letters from the engine, as all lettering has them.
import { callSidecar } from '../engine'
import { buildWord } from '../lettering/build-word'
import type { LetterSource } from './builder'

export const engineLetters: LetterSource = {
  word: (id, settings) => buildWord(id, settings),
  boldLetter: (request) => callSidecar('letterShapes', request),
}
