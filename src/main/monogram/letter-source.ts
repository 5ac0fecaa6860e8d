// Letters from the engine, as all lettering has them.
import { callSidecar } from '../engine'
import { buildWord } from '../lettering/build-word'
import type { BoldLetter, BoldLetterRequest, LetterSource } from './builder'

export const engineLetters: LetterSource = {
  word: (id, settings) => buildWord(id, settings),
  boldLetter: (request) => callSidecar<BoldLetter>('letterShapes', boldLetterParams(request)),
}

/** In the engine's own names. */
export const boldLetterParams = ({ font, char, heightMm, strokeMm, minGapMm, band }: BoldLetterRequest) => ({
  font_path: font.path,
  face_index: font.faceIndex,
  char,
  height_mm: heightMm,
  stroke_mm: strokeMm,
  min_gap_mm: minGapMm,
  band,
})
