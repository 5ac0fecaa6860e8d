// A nose is hardly darker than its face. Where it touches an eye, it's drawn anew with that, and would be gone. A faint brow would fall
// apart into dark specks.
import type { Raster } from '../../picture-file'
import { eachSmallPart } from '../dirt/specks'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { borderLength } from '../pixels/label-counts'

/** In pixels. */
const SIZES = { smallest: 60, largest: 3500 }
const FAINT = 18
/** Of its border, what lies on the face. For its size, the border is shorter than that of a line. */
const ON_FACE = 0.8
const BORDER = 5.8
/** With less of its pixels it is gone. */
const LEFT = 0.2
/** In pixels: what is smaller is no part of a brow, but a speck in its place. */
const SPECKS = 20
/** In pixels: so near to an eye lies the soft edge of that. */
const EYE_EDGE = 3

interface Shade {
  readonly own: number
  readonly face: number
  readonly pixels: readonly number[]
  /** As a nose is, and no line. */
  readonly isCompact: boolean
}

/** Finds them in `labels`, and answers how to give them back there once they are gone. */
export function keptShades(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): () => void {
  const labs = colours.map(channelsToLab)
  const found: Shade[] = []
  eachSmallPart(raster, labels, SIZES.largest, (own, { pixels, edges }) => {
    const [[face, most]] = [...edges].sort((a, b) => b[1] - a[1])
    const border = borderLength(edges)
    const isShade = labs[own].L < labs[face].L && colourDistance(labs[own], labs[face]) < FAINT
    if (pixels.length < SIZES.smallest || !isShade || most < ON_FACE * border) return
    const isCompact = border < BORDER * Math.sqrt(pixels.length)
    found.push({ own, face, pixels, isCompact })
  })
  const steps = [-1, 0, 1].flatMap((y) => [-1, 0, 1].map((x) => EYE_EDGE * (y * raster.width + x)))
  return () => {
    for (const { own, face, pixels, isCompact } of found) {
      const specks = pixels.filter((pixel) => labels[pixel] !== face && labels[pixel] !== own)
      if (specks.length > 0 && specks.length < SPECKS) for (const pixel of pixels) labels[pixel] = own
      if (!isCompact) continue
      const onFace = pixels.filter((pixel) => labels[pixel] === face)
      if (onFace.length <= (1 - LEFT) * pixels.length) continue
      const isOnFace = (pixel: number) =>
        steps.every((step) => labels[pixel + step] === face || labels[pixel + step] === own)
      for (const pixel of onFace.filter(isOnFace)) labels[pixel] = own
    }
  }
}
