// A nose is hardly darker than its face. Where it touches an eye, it's drawn anew with that, and would be gone.
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'
import { eachSmallPart } from './specks'

/** In pixels. */
const SIZES = { smallest: 60, largest: 3500 }
const FAINT = 18
/** Of its border, what lies on the face. For its size, the border is shorter than that of a line. */
const ON_FACE = 0.8
const BORDER = 5.8
/** With less of its pixels it is gone. */
const LEFT = 0.2
/** In pixels: so near to an eye lies the soft edge of that. */
const EYE_EDGE = 3

/** Finds them in `labels`, and answers how to give them back there once they are gone. */
export function keptNoses(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): () => void {
  const labs = colours.map(channelsToLab)
  const noses: { readonly own: number; readonly face: number; readonly pixels: readonly number[] }[] = []
  eachSmallPart(raster, labels, SIZES.largest, (own, { pixels, edges }) => {
    const [[face, most]] = [...edges].sort((a, b) => b[1] - a[1])
    const border = [...edges.values()].reduce((sum, count) => sum + count, 0)
    const isCompact = pixels.length >= SIZES.smallest && border < BORDER * Math.sqrt(pixels.length)
    const isShade = labs[own].L < labs[face].L && colourDistance(labs[own], labs[face]) < FAINT
    if (isCompact && isShade && most > ON_FACE * border) noses.push({ own, face, pixels })
  })
  const steps = [-1, 0, 1].flatMap((y) => [-1, 0, 1].map((x) => EYE_EDGE * (y * raster.width + x)))
  return () => {
    for (const { own, face, pixels } of noses) {
      const onFace = pixels.filter((pixel) => labels[pixel] === face)
      if (onFace.length <= (1 - LEFT) * pixels.length) continue
      const isOnFace = (pixel: number) =>
        steps.every((step) => labels[pixel + step] === face || labels[pixel + step] === own)
      for (const pixel of onFace.filter(isOnFace)) labels[pixel] = own
    }
  }
}
