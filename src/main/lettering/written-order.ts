import bidiFactory from 'bidi-js'

const bidi = bidiFactory()
const letters = new Intl.Segmenter()

/**
 * The line as its letters stand from left to right: those of Hebrew and Arabic are written the other way round, and brackets
 * among them are turned. Accents stay behind their letter.
 */
export function inWrittenOrder(line: string): string {
  const levels = bidi.getEmbeddingLevels(line)
  const turned = bidi.getMirroredCharactersMap(line, levels.levels)
  const byPlace = new Map(
    [...letters.segment(line)].map(({ index, segment }) => [index, turned.get(index) ?? segment]),
  )
  return bidi
    .getReorderedIndices(line, levels)
    .map((place) => byPlace.get(place) ?? '')
    .join('')
}
