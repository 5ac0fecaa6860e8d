import type { ColourAreas } from '../colours/colour-areas'
import { channelsToLab, colourDistance } from '../colours/colour-distance'
import { firstPixels, type Parts } from './parts'

/** How different two parts look in the picture; infinitely so where one of them is beyond it. */
export type PartDifference = (part: number, other: number) => number

export function partDifference({ labels, colours, page }: ColourAreas, parts: Parts): PartDifference {
  const labs = Array.from(firstPixels(parts), (pixel, part) => {
    const channels = parts.pixels[pixel] === part ? (colours[labels[pixel]]?.channels ?? page) : null
    return channels && channelsToLab(channels)
  })
  return (part, other) => {
    const [one, two] = [labs[part], labs[other]]
    return one && two ? colourDistance(one, two) : Infinity
  }
}
