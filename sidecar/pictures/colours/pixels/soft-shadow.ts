// The shadow that a logo casts on its page, and the glow round it, fade into that page. Thread can't: either would be a hard rim in a
// colour of its own, which also closes small letters. So the page is shown in their place.
import { median } from '../../../../src/shared/median'
import { distances, STRAIGHT } from '../../../../src/shared/tracing/lines/pixel-distances'
import type { Picture, Raster } from '../../picture-file'

/** A page has nearly all of the picture's border, to the few levels by which compression changes it. */
const PAGE_SHARE = 0.9
const PAGE = 5
/** From pixel to pixel the narrowest shadows change by no more levels, and an area that was drawn by more at its edge. */
const SOFT_STEP = 14
/** It has one ink. That is seen where it is within so many levels of the page, and then stays the same, to so many. */
const RIM = 60
const OTHER_INK = 10
/** A tenth of it is so many levels from the page. Less is compression, or the palest grey that people fill areas with. */
const DARK = 32
const DARK_SHARE = 0.1
/** It lies between the page and what casts it: either has this share of its border, which is a half but for its ends. */
const LEAST_SIDE = 0.28
/** In pixels. The soft edge of an area is two or three wide, and that of one that was enlarged up to this. */
const WIDTH = 6
/** What is dark within so many pixels of the page has a hard edge there. A shadow has next to none, by this share of its border. */
const HARD = { pixels: 3, share: 0.02 }

/** A shadow lies near what casts it. Of a soft patch that was drawn, as behind a name, a tenth and more lies so far away, in sizes of the picture. */
const FAR = { distance: 0.09, share: 0.1 }
/** What shines round the white tubes of a neon sign is their colour. Its hue makes this share of its difference from the page. */
const HUE = 0.4
/** Such tubes are so white in their middle, so many pixels from their edge, along more than half of it. */
const TUBE = { white: 200, pixels: 3, share: 0.5 }

/** Within letters no page is seen beside it. There only colours count that it has elsewhere, and nothing larger than the inside of an O. */
const LARGEST_POCKET = 0.005
/** What has one shade in more than half of it was drawn, to so many levels. */
const ONE_SHADE = { levels: 2, share: 0.5 }

const [UNKNOWN, ON_PAGE, SEEN, LOOKED_AT] = [0, 1, 2, 3]

/** The picture with bare page round its artwork; one without a shadow as it is. */
export function withoutSoftShadow(picture: Picture): Picture {
  const { raster } = picture
  const page = pageColour(raster)
  if (!page) return picture
  const seen = onPage(raster, page)
  const shadows: number[][] = []
  const { what } = seen
  for (let first = 0; first < what.length; first++) {
    if (what[first] !== UNKNOWN || !besides(seen, first).some((pixel) => what[pixel] === ON_PAGE)) continue
    const rim = softPart(seen, [first], (pixel) => seen.depths[pixel] <= RIM)
    const isInk = inkOf(seen, page, rim)
    const part = softPart(seen, rim.filter(isInk), isInk)
    if (isShadow(seen, part)) shadows.push(part)
  }
  const cleared = withoutDrawnOnes(seen, page, shadows).flat()
  if (!cleared.length) return picture
  const shades = new Set(cleared.map((pixel) => shadeAt(seen, pixel)))
  for (let first = 0; first < what.length; first++) {
    if (what[first] !== UNKNOWN || !shades.has(shadeAt(seen, first))) continue
    const part = softPart(seen, [first], (pixel) => shades.has(shadeAt(seen, pixel)))
    if (part.length <= LARGEST_POCKET * what.length && !hasOneShade(seen, part)) cleared.push(...part)
  }
  const pixels = raster.pixels.slice()
  for (const pixel of cleared) pixels.set(page, pixel * 4)
  return { ...picture, raster: { ...raster, pixels } }
}

type Colour = readonly [red: number, green: number, blue: number, alpha: number]

/** The one colour of nearly all of the picture's border, or clear. */
function pageColour({ width, height, pixels }: Raster): Colour | null {
  const border = [
    ...Array.from({ length: width }, (_, x) => [x, (height - 1) * width + x]).flat(),
    ...Array.from({ length: height }, (_, y) => [y * width, (y + 1) * width - 1]).flat(),
  ]
  const [red, green, blue, alpha] = [0, 1, 2, 3].map((channel) =>
    median(border.map((pixel) => pixels[pixel * 4 + channel])),
  )
  const page: Colour = alpha ? [red, green, blue, alpha] : [0, 0, 0, 0]
  const isPage = (pixel: number) =>
    page.every(
      (level, channel) => (!alpha && channel < 3) || Math.abs(pixels[pixel * 4 + channel] - level) <= PAGE,
    )
  return border.filter(isPage).length >= PAGE_SHARE * border.length ? page : null
}

/** A picture on its page. */
interface Seen {
  readonly width: number
  readonly height: number
  /** What each pixel shows of its colour, and how much it covers. */
  readonly covers: Uint8ClampedArray
  /** How far it is from the page, in levels. */
  readonly depths: Uint8Array
  readonly what: Uint8Array
}

function onPage({ width, height, pixels }: Raster, page: Colour): Seen {
  const covers = pixels.slice()
  const depths = new Uint8Array(width * height)
  const what = new Uint8Array(width * height)
  for (let pixel = 0; pixel < depths.length; pixel++) {
    const at = pixel * 4
    for (let channel = 0; channel < 4; channel++) {
      if (channel < 3) covers[at + channel] = (pixels[at + channel] * pixels[at + 3]) / 255
      depths[pixel] = Math.max(depths[pixel], Math.abs(covers[at + channel] - page[channel]))
    }
    if (depths[pixel] <= PAGE) what[pixel] = ON_PAGE
  }
  return { width, height, covers, depths, what }
}

/** Nearly the same for colours that are nearly the same. */
const shadeAt = ({ covers }: Seen, pixel: number): number =>
  [0, 1, 2, 3].reduce((all, channel) => all * 32 + (covers[pixel * 4 + channel] >> 3), 0)

function besides({ width, height }: Seen, pixel: number): number[] {
  const x = pixel % width
  const found: number[] = []
  if (x > 0) found.push(pixel - 1)
  if (x + 1 < width) found.push(pixel + 1)
  if (pixel >= width) found.push(pixel - width)
  if (pixel < width * (height - 1)) found.push(pixel + width)
  return found
}

/** Whether a pixel shows only more or less of the ink that fades into the page there. */
function inkOf({ covers }: Seen, page: Colour, rim: readonly number[]): (pixel: number) => boolean {
  const off = (pixel: number) => page.map((level, channel) => covers[pixel * 4 + channel] - level)
  const sums = [0, 0, 0, 0]
  for (const pixel of rim) for (const [channel, level] of off(pixel).entries()) sums[channel] += level
  const length = Math.hypot(...sums)
  const way = sums.map((sum) => sum / length)
  return (pixel) => {
    const levels = off(pixel)
    const along = levels.reduce((sum, level, channel) => sum + level * way[channel], 0)
    return Math.hypot(...levels.map((level, channel) => level - along * way[channel])) <= OTHER_INK
  }
}

/** All that is reached from these pixels in soft steps. */
function softPart(seen: Seen, first: readonly number[], isMeant: (pixel: number) => boolean): number[] {
  const { covers, what } = seen
  const part = [...first]
  for (const pixel of first) what[pixel] = SEEN
  for (const pixel of part) {
    for (const next of besides(seen, pixel)) {
      if (what[next] !== UNKNOWN || !isMeant(next)) continue
      const isSoft = [0, 1, 2, 3].every(
        (channel) => Math.abs(covers[next * 4 + channel] - covers[pixel * 4 + channel]) <= SOFT_STEP,
      )
      if (!isSoft) continue
      what[next] = SEEN
      part.push(next)
    }
  }
  return part
}

const around = ({ width, depths }: Seen, pixel: number, far: number): number[] =>
  [-far, far, -far * width, far * width]
    .map((step) => pixel + step)
    .filter((at) => at >= 0 && at < depths.length)

/** As a small letter has that was drawn in a colour of the shadow. */
function hasOneShade({ depths }: Seen, part: readonly number[]): boolean {
  const middle = median(part.map((pixel) => depths[pixel]))
  const alike = part.filter((pixel) => Math.abs(depths[pixel] - middle) <= ONE_SHADE.levels)
  return alike.length > ONE_SHADE.share * part.length
}

function isShadow(seen: Seen, part: readonly number[]): boolean {
  const { depths, what } = seen
  if (part.filter((pixel) => depths[pixel] >= DARK).length < DARK_SHARE * part.length) return false
  for (const pixel of part) what[pixel] = LOOKED_AT
  let [onPage, beside, hard] = [0, 0, 0]
  for (const pixel of part) {
    for (const next of besides(seen, pixel)) {
      if (what[next] === ON_PAGE) onPage++
      else if (what[next] !== LOOKED_AT) beside++
    }
    if (depths[pixel] >= DARK && around(seen, pixel, HARD.pixels).some((at) => what[at] === ON_PAGE)) hard++
  }
  for (const pixel of part) what[pixel] = SEEN
  const isBetween = Math.min(beside, onPage) >= LEAST_SIDE * (beside + onPage)
  return isBetween && part.length >= WIDTH * onPage && hard <= HARD.share * onPage
}

/** Those that nobody would miss. */
function withoutDrawnOnes(seen: Seen, page: Colour, shadows: readonly number[][]): readonly number[][] {
  if (!shadows.length) return shadows
  const { width, height, covers, depths, what } = seen
  const casts = what.map((kind) => Number(kind !== ON_PAGE))
  for (const part of shadows) for (const pixel of part) casts[pixel] = 0
  const far = distances(width, casts, 1)
  const farthest = FAR.distance * Math.max(width, height) * STRAIGHT
  const isWhite = (pixel: number) =>
    depths[pixel] > RIM && [0, 1, 2].every((channel) => covers[pixel * 4 + channel] >= TUBE.white)
  return shadows.filter((part) => {
    if (part.filter((pixel) => far[pixel] > farthest).length > FAR.share * part.length) return false
    if (!hasHue(seen, page, part)) return true
    const within = part.flatMap((pixel) =>
      besides(seen, pixel).flatMap((next) => (casts[next] ? pixel + TUBE.pixels * (next - pixel) : [])),
    )
    return within.filter(isWhite).length <= TUBE.share * within.length
  })
}

function hasHue({ covers }: Seen, page: Colour, part: readonly number[]): boolean {
  const mean = [0, 1, 2, 3].map(
    (channel) => part.reduce((sum, pixel) => sum + covers[pixel * 4 + channel], 0) / part.length,
  )
  const hueOf = ([red, green, blue]: readonly number[]) =>
    Math.max(red, green, blue) - Math.min(red, green, blue)
  return hueOf(mean) - hueOf(page) > HUE * Math.max(...mean.map((level, i) => Math.abs(level - page[i])))
}
