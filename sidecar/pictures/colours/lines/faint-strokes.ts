// A thin stroke that is only a little darker than its ground, such as a closed eyelid, looks like the dirt of compression from pixel
// to pixel. But dirt lies beside edges, and fades away from them: a stroke lies on its ground alone, and is dark in its middle.
import { labDistance } from '../../../../src/shared/threads/colour'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import type { SeenPixels } from '../pixels/seen-pixels'

export interface Faintness {
  /** In levels, which are compared faster: what differs by no more from its ground is like it. */
  readonly alike: number
  /** How far the stroke is from the colour of the ground, and how far its middle, of which it has at least a share. */
  readonly unlike: number
  readonly middle: number
  /** In pixels. */
  readonly shortest: number
}

const LEAST_MIDDLE = 0.35
/** What differs in hue alone is the dirt of compression. */
const LIGHTER_BY = 0.4
/** On white so little is the hue of what lies beside it, and nobody would see it. */
const NEARLY_WHITE = 95
/** In pixels. */
const SMALLEST = 40
const LARGEST = 1200
const THINNEST = 2.5
const THICKEST = 12
/** So near to another area, in pixels, is only the soft edge of that. A stroke begins there, and dirt lies along it: it has this share. */
const SOFT_EDGE = 2
const ALONG_EDGE = 0.2

const OPEN = 1
const EDGE = 2

export interface Detail {
  readonly channels: Channels
  /** Those that show its colour surely, and the area that they lie in. */
  readonly pixels: readonly number[]
  readonly area: readonly number[]
}

/** On colours that blend into others nothing so faint is told from them: they are `leftOut`. */
export function faintStrokes(
  seen: SeenPixels,
  { alike, unlike, middle: full, shortest }: Faintness,
  leftOut: ReadonlySet<number> = new Set(),
): Detail[] {
  const { labels, labs, colours } = seen
  const { width, pixels: levels } = seen.raster
  const isOpen = new Uint8Array(labels.length)
  const isAtEdge = (pixel: number) => {
    const own = labels[pixel]
    for (let row = pixel - SOFT_EDGE * width; row <= pixel + SOFT_EDGE * width; row += width)
      for (let other = row - SOFT_EDGE; other <= row + SOFT_EDGE; other++)
        if (labels[other] !== own) return true
    return false
  }
  const off = (pixel: number) => colourDistance(seen.look(pixel).lab, labs[labels[pixel]])
  for (let pixel = 0; pixel < labels.length; pixel++) {
    if (labels[pixel] === NO_COLOUR || leftOut.has(labels[pixel])) continue
    const [red, green, blue] = colours[labels[pixel]]
    const at = pixel * 4
    const isAlike =
      Math.abs(levels[at] - red) <= alike &&
      Math.abs(levels[at + 1] - green) <= alike &&
      Math.abs(levels[at + 2] - blue) <= alike
    if (!isAlike && off(pixel) > unlike) isOpen[pixel] = isAtEdge(pixel) ? EDGE : OPEN
  }
  const strokes: Detail[] = []
  for (let first = isOpen.indexOf(OPEN); first >= 0; first = isOpen.indexOf(OPEN, first + 1)) {
    const area = [first]
    isOpen[first] = 0
    let atEdge = 0
    for (const pixel of area) {
      let isBeside = false
      for (const row of [pixel - width, pixel, pixel + width]) {
        for (let next = row - 1; next <= row + 1; next++) {
          if (isOpen[next] === EDGE) isBeside = true
          if (isOpen[next] !== OPEN || labels[next] !== labels[first]) continue
          isOpen[next] = 0
          area.push(next)
        }
      }
      if (isBeside) atEdge++
    }
    if (area.length < SMALLEST || area.length > LARGEST || atEdge > ALONG_EDGE * area.length) continue
    const middle = area.filter((pixel) => off(pixel) > full)
    const columns = area.map((pixel) => pixel % width)
    const length = Math.max(
      Math.max(...columns) - Math.min(...columns),
      Math.floor(Math.max(...area) / width) - Math.floor(Math.min(...area) / width),
    )
    if (length < shortest || area.length < THINNEST * length || area.length > THICKEST * length) continue
    if (middle.length < LEAST_MIDDLE * area.length) continue
    const channels = seen.mean(middle)
    const ground = labs[labels[first]]
    const lab = channelsToLab(channels)
    // dirt is lighter here and darker there
    const isOneColour = colourDistance(lab, ground) > full && lab.L < NEARLY_WHITE
    if (isOneColour && Math.abs(lab.L - ground.L) > LIGHTER_BY * labDistance(lab, ground))
      strokes.push({ channels, pixels: middle, area })
  }
  return strokes
}
