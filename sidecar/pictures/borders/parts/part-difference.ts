import type { Lab } from '../../../../src/shared/threads/colour'
import type { ColourAreas } from '../../colours/colour-areas'
import { channelsToLab, colourDistance } from '../../colours/pixels/colour-distance'
import { firstPixels, type Parts } from './parts'

/** How different two parts look in the picture; infinitely so where one of them is beyond it. */
export type PartDifference = (part: number, other: number) => number

/** The colour of each part in the picture; null beyond it. */
export type PartLabs = readonly (Lab | null)[]

export const partLabs = ({ labels, colours, page }: ColourAreas, parts: Parts): PartLabs =>
  Array.from(firstPixels(parts), (pixel, part) => {
    const channels = parts.pixels[pixel] === part ? (colours[labels[pixel]]?.channels ?? page) : null
    return channels && channelsToLab(channels)
  })

export function partDifference(labs: PartLabs): PartDifference {
  return (part, other) => {
    const [one, two] = [labs[part], labs[other]]
    return one && two ? colourDistance(one, two) : Infinity
  }
}
