import bidiFactory from 'bidi-js'

const bidi = bidiFactory()
const letters = new Intl.Segmenter()

/** Each letter with its accents. */
export const writtenLetters = (text: string): string[] =>
  Array.from(letters.segment(text), ({ segment }) => segment)

/**
 * The line as its letters stand from left to right: those of Hebrew and Arabic are written the other way round, and brackets
 * among them are turned. `partsOf` cuts it into what stays as it is, each letter unless told.
 */
export function inWrittenOrder(line: string, partsOf = writtenLetters): string {
  const levels = bidi.getEmbeddingLevels(line)
  const turned = bidi.getMirroredCharactersMap(line, levels.levels)
  const byPlace = new Map<number, string>()
  let place = 0
  for (const part of partsOf(line)) {
    byPlace.set(place, turned.get(place) ?? part)
    place += part.length
  }
  return bidi
    .getReorderedIndices(line, levels)
    .map((place) => byPlace.get(place) ?? '')
    .join('')
}
