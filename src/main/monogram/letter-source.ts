// Letters from the engine, as all lettering has them.
import { callSidecar } from '../engine-client'
import { buildWord } from '../lettering/build-word'
import type { BoldLetter, LetterSource } from './builder'

export const engineLetters: LetterSource = {
  word: (id, settings) => buildWord(id, settings),
  boldLetter: ({ font, char, heightMm, strokeMm, minGapMm, band }) =>
    callSidecar<BoldLetter>('letterShapes', {
      font_path: font.path,
      face_index: font.faceIndex,
      char,
      height_mm: heightMm,
      stroke_mm: strokeMm,
      min_gap_mm: minGapMm,
      band,
    }),
}
