// Strong compression strews specks beside edges, in the colour of another area that happens to lie between the two there.
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from './colour-distance'
import { NO_COLOUR } from './growing'

/** In pixels. */
const LARGEST_SPECK = 24
/** What stands out more than this was drawn, however small it is. */
const FAINT = 22
const BETWEEN_OFF = 40

/** Gives them to the areas round them. */
export function giveSpecks({ width }: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const labs = colours.map(channelsToLab)
  const isDirt = (own: number, beside: readonly number[]): boolean =>
    beside.some(
      (one, i) =>
        colourDistance(labs[own], labs[one]) < FAINT ||
        beside.slice(i + 1).some((other) => {
          const { share, off } = colourBetween(colours[one], colours[other], colours[own])
          return share > 0 && share < 1 && off < BETWEEN_OFF
        }),
    )
  const seen = new Uint8Array(labels.length)
  for (let first = width + 1; first < labels.length - width; first++) {
    const own = labels[first]
    const isFirst = labels[first - 1] !== own && labels[first - width] !== own
    if (!isFirst || seen[first] || own === NO_COLOUR) continue
    const part = [first]
    const edges = new Map<number, number>()
    seen[first] = 1
    for (let i = 0; i < part.length && part.length <= LARGEST_SPECK; i++) {
      for (const next of [part[i] - 1, part[i] + 1, part[i] - width, part[i] + width]) {
        if (next < 0 || next >= labels.length) continue
        if (labels[next] !== own) edges.set(labels[next], (edges.get(labels[next]) ?? 0) + 1)
        else if (!seen[next]) {
          seen[next] = 1
          part.push(next)
        }
      }
    }
    if (part.length > LARGEST_SPECK || edges.has(NO_COLOUR)) continue
    const beside = [...edges].sort((a, b) => b[1] - a[1]).map(([label]) => label)
    if (isDirt(own, beside)) for (const pixel of part) labels[pixel] = beside[0]
  }
}
