// Narrow stripes and small parts of a restored picture have hardly a pixel without some dirt of compression. One whose tone lies between
// two others would fall apart into them. Evened out, it shows its own.
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance, hueOffset } from '../pixels/colour-distance'
import { evened } from '../pixels/grain'
import { type Area, quietAreas } from '../pixels/quiet-areas'

/** What looks no more different from a colour is that colour. */
const OTHER_TONE = 6
/** Strong compression lends pieces of a dark outline a hue, but no light: olive ones in a grey one. In levels, as a JPEG keeps hues. */
const DARK = 45
const AS_LIGHT = 2
const LENT_HUE = 8
/** All places of one tone are as like as this. */
const ONE_TONE = 3
/** In pixels: soft edges and halos are no broader. */
const EDGE_BREADTH = 3
/** No gradient has so much of an area in one colour. */
const EVEN_SHARE = 0.9
/** In the whole picture. */
const LEAST_PIXELS = 250

/** The tones that are like none of the colours. */
export function narrowTones(raster: Raster, colours: readonly Channels[]): Channels[] {
  const labs = colours.map(channelsToLab)
  const isLikeNone = ({ lab, colour }: Area) =>
    labs.every(
      (other, i) =>
        colourDistance(other, lab) > OTHER_TONE &&
        (lab.L > DARK || Math.abs(other.L - lab.L) > AS_LIGHT || hueOffset(colours[i], colour) > LENT_HUE),
    )
  const isOther = (area: Area) =>
    area.breadth > EDGE_BREADTH && (area.even === 0 || area.even > EVEN_SHARE) && isLikeNone(area)
  const tones: { readonly area: Area; pixels: number }[] = []
  for (const area of quietAreas(evened(raster))
    .areas.filter(isOther)
    .sort((p, q) => q.pixels - p.pixels)) {
    const tone = tones.find((other) => colourDistance(other.area.lab, area.lab) < ONE_TONE)
    if (tone) tone.pixels += area.pixels
    else tones.push({ area, pixels: area.pixels })
  }
  return tones.filter(({ pixels }) => pixels >= LEAST_PIXELS).map(({ area }) => area.colour)
}
