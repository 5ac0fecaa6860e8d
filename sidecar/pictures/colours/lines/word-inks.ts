// Compression shades small letters, so that some seem to have another ink, or fall apart into two. A word was written in one.
import type { Raster } from '../../picture-file'
import { marksAmong, wordsAmong } from '../../words'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { labelCounts } from '../pixels/label-counts'
import { type Ink, inksOnGround } from './inks-on-ground'

/** In pixels. Broader strokes show their own colour. */
const BROADEST_STROKE = 12
/** What has more is the ground that words stand on. */
const LARGEST_LETTER = 12_000
/** Shades of one ink are no more different. A letter as a whole may have been given a colour of its own, unless it is like the others. */
const ONE_INK = { pieces: 28, letters: 12 }
const MOST_OF_LETTER = 0.6

/**
 * Gives the letters of each word the colour that most of it has. The first `found` colours were seen in areas, the others made up for
 * details: of two that are alike the one that was seen is true.
 */
export function giveWordInks(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  { found, page }: { readonly found: number; readonly page: number },
): void {
  const labs = colours.map(channelsToLab)
  const counts = labelCounts(labels)
  const trueInk = (ink: number): number => {
    if (ink < found) return ink
    const distances = labs
      .slice(0, found)
      .map((lab, i) => (i === page || counts[i] === 0 ? Infinity : colourDistance(lab, labs[ink])))
    const least = Math.min(...distances)
    return least < ONE_INK.letters ? distances.indexOf(least) : ink
  }
  const inks = inksOnGround(raster, labels, LARGEST_LETTER)
  const marksOf = marksAmong(inks)
  const areOnOneGround = (one: Ink, other: Ink) => one.ground === other.ground
  const letters = inks.filter(({ stroke }) => stroke < BROADEST_STROKE)
  for (const word of wordsAmong(letters, areOnOneGround)) {
    const shares = sharesOf(labels, word)
    const most = shares.indexOf(Math.max(...shares))
    // what is left unsewn is cut out of its ground
    if (most === page) continue
    const ink = trueInk(most)
    const marks = marksOf(word, areOnOneGround)
    for (const part of [...word, ...marks]) {
      const { pixels } = part
      const isShade = sharesOf(labels, [part]).map((count, label) => {
        if (count === 0) return false
        const isWholeLetter = count > MOST_OF_LETTER * pixels.length && !marks.has(part)
        const apart = isWholeLetter ? ONE_INK.letters : ONE_INK.pieces
        return colourDistance(labs[label], labs[ink]) < apart
      })
      for (const pixel of pixels) if (isShade[labels[pixel]]) labels[pixel] = ink
    }
  }
}

/** By label, in pixels; those without a colour count for nothing. */
function sharesOf(labels: Uint8Array, inks: readonly Pick<Ink, 'pixels'>[]): number[] {
  const counts = new Array<number>(NO_COLOUR + 1).fill(0)
  for (const { pixels } of inks) for (const pixel of pixels) counts[labels[pixel]]++
  counts[NO_COLOUR] = 0
  return counts
}
