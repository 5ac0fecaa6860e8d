// What is left of an area in a corner of a highlight, as beside a fingertip, would be a tuft of thread in hardly another shade.
import { hexToLab } from '../../../../src/shared/threads/colour'
import { eachSmallPart } from '../../colours/dirt/specks'
import { colourDistance } from '../../colours/pixels/colour-distance'
import { borderLength } from '../../colours/pixels/label-counts'
import { type PixelThreads, UNSEWN } from './pixel-threads'

const LARGEST_MM2 = 1.6
const ALIKE = 8
/** Of its border, what it shares with the area that takes it. A nose or a freckle lies on that alone, and was drawn. */
const SHARED = { least: 0.25, most: 0.75 }

/** Gives such scraps to the areas that they are like, and tells whether there were any. */
export function giveCornerShades({ width, pixels, threads }: PixelThreads, perMm: number): boolean {
  const labs = threads.map(({ hex }) => hexToLab(hex))
  let areGiven = false
  eachSmallPart({ width }, pixels, LARGEST_MM2 * perMm ** 2, (own, { pixels: scrap, edges }) => {
    if (own === UNSEWN) return
    const border = borderLength(edges)
    const like = [...edges].find(
      ([thread, count]) =>
        thread !== UNSEWN &&
        count > SHARED.least * border &&
        count < SHARED.most * border &&
        colourDistance(labs[thread - 1], labs[own - 1]) < ALIKE,
    )
    if (!like) return
    for (const pixel of scrap) pixels[pixel] = like[0]
    areGiven = true
  })
  return areGiven
}
