// Compression lends a narrow piece of an area the hue that its surroundings lack: a brown bar between blue windows looks orange.
import type { Raster } from '../../picture-file'
import type { Channels } from '../pixels/colour-distance'
import { borderLength } from '../pixels/label-counts'
import { eachSmallPart } from './specks'

/** In pixels. */
const SMALLEST = 30
const LARGEST = 300
/** It was drawn in a colour beside it that is nearer to what it shows by this share, and has so much of its border. */
const MUCH_NEARER = 0.6
const TOUCHES = 0.08
/** Colours that differ by less, in levels, are no scrap beside each other. */
const OTHER_COLOUR = 36

/** Gives such pieces back to their areas. */
export function giveTingedPieces(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  eachSmallPart(raster, labels, LARGEST, (own, { pixels, edges }) => {
    if (pixels.length < SMALLEST) return
    // at the side of the picture it has another row's end for a neighbour
    if (pixels.some((pixel) => (pixel + 1) % raster.width < 2)) return
    const mean = [0, 1, 2].map(
      (channel) => pixels.reduce((sum, pixel) => sum + raster.pixels[pixel * 4 + channel], 0) / pixels.length,
    )
    const distance = (label: number) =>
      Math.hypot(...mean.map((level, channel) => level - colours[label][channel]))
    const border = borderLength(edges)
    const [nearest] = [...edges]
      .flatMap(([label, count]) => (count > TOUCHES * border ? label : []))
      .sort((a, b) => distance(a) - distance(b))
    if (nearest === undefined || distance(nearest) >= MUCH_NEARER * distance(own)) return
    if (colours[own].some((level, channel) => Math.abs(level - colours[nearest][channel]) > OTHER_COLOUR))
      for (const pixel of pixels) labels[pixel] = nearest
  })
}
