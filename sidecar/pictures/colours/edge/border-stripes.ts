// The stripes of a flag may end a pixel or two before their picture does, where others go on. Widened to hold thread, the hair beyond
// them would be a bar of the other colour.
import type { Raster } from '../../picture-file'
import { NO_COLOUR } from '../pixels/growing'
import { pictureSides, RIM, straightContacts } from './straight-contacts'

/** Lets them go on to the picture's border. What is round isn't as far from it everywhere. */
export function endAtBorder(
  size: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  colours: number,
): void {
  if (Math.min(size.width, size.height) <= 4 * RIM) return
  const reached = straightContacts(
    size,
    labels,
    Array.from({ length: colours }, (_, colour) => colour),
  )
  for (const [side, { first, along, into, length }] of pictureSides(size).entries()) {
    const pixelAt = (place: number, depth: number) => first + place * along + depth * into
    const isHair = (place: number, depth: number, colour: number) => {
      const label = labels[pixelAt(place, depth)]
      return label !== colour && label !== NO_COLOUR
    }
    for (let from = RIM, to = from; from < length - RIM; from = to) {
      const colour = labels[pixelAt(from, RIM)]
      while (to < length - RIM && labels[pixelAt(to, RIM)] === colour) to++
      if (colour === NO_COLOUR || !reached[colour].includes(side)) continue
      const hairs: number[] = []
      for (let place = from + RIM; place < to - RIM; place++) {
        let depth = 0
        while (depth < RIM && isHair(place, depth, colour)) depth++
        hairs.push(depth)
      }
      const thinnest = Math.min(...hairs)
      if (!hairs.length || thinnest === 0 || Math.max(...hairs) > thinnest + 1) continue
      const [start, end] = [from === RIM ? 0 : from, to === length - RIM ? length : to]
      for (let place = start; place < end; place++)
        for (let depth = 0; depth < RIM; depth++)
          if (isHair(place, depth, colour)) labels[pixelAt(place, depth)] = colour
    }
  }
}
