// Icons and logos of so few pixels that most of them lie on soft edges. What each pixel is a mixture of tells where the edges run, so
// the drawing is given back in a size in which its areas have room.
import type { Picture, Raster } from '../../picture-file'
import { isPixelArt } from './pixel-art'

/** Icons are drawn up to this size, pixel by pixel. */
const LARGEST_SIDE = 64
/** In this size their thinnest lines are three pixels wide, and have a middle. */
const ROOMY_SIDE = 200
/** Neighbours in one colour differ by no more levels. */
const ALIKE = 12
/** What this share of the picture has to the last level was drawn, even off-white on white. */
const DRAWN_SHARE = 0.02
/** Rounding changes a colour by so many levels. */
const SAME = 1
/** Of a flat drawing no more than this share has its colour only nearly. */
const MOST_UNEVEN = 0.3
/** The steps of a soft edge add up to what lies across it, or to little more. */
const DETOUR = 1.15
/** A colour has at least so many pixels of its own, as the eyes of the smallest icons do, and in the largest four: others are soft corners. */
const FEWEST = 2
const LEAST_SHARE = 0.001
/** So far away, in pixels, a soft edge mostly shows the colours of its sides. */
const REACH = 2
/** What is further off their mixtures, in levels, is a thin line in a colour from elsewhere. */
const WELL_MIXED = 24

/** Red, green and blue as far as they cover, and how much that is: so what is clear mixes like any colour. */
type Cover = readonly [red: number, green: number, blue: number, alpha: number]

/** What each pixel has of one colour. */
type Shares = Float32Array

/** A tiny drawing with soft edges in a larger size and with clear ones; any other picture as it is. */
export function withClearEdges(picture: Picture): Picture {
  const { raster, isJpeg, width, height } = picture
  const side = Math.max(width, height)
  if (isJpeg || side > LARGEST_SIDE || isPixelArt(raster)) return picture
  const covers = coversOf(raster)
  const own = ownColours(raster, covers)
  const colours = [...new Set(own)].filter((colour) => colour !== null)
  if (colours.length < 2 || !isFlat(covers, own)) return picture
  const shares = colourShares(raster, covers, own, colours).map((share) => withFullLines(raster, share))
  return { ...picture, raster: enlarged(raster, colours, shares, Math.ceil(ROOMY_SIDE / side)) }
}

const coversOf = ({ pixels }: Raster): Cover[] =>
  Array.from({ length: pixels.length / 4 }, (_, pixel) => {
    const [red, green, blue, alpha] = pixels.subarray(pixel * 4, pixel * 4 + 4)
    return [(red * alpha) / 255, (green * alpha) / 255, (blue * alpha) / 255, alpha]
  })

const difference = (one: Cover, other: Cover): number =>
  Math.max(...one.map((level, channel) => Math.abs(level - other[channel])))

const WAYS = [
  [1, 0],
  [0, 1],
  [1, 1],
  [1, -1],
] as const

/** The pixel so many steps away; the picture goes on beyond its border. */
function pixelAt({ width, height }: Raster, pixel: number, [right, down]: readonly number[], steps: number) {
  const x = (pixel % width) + steps * right
  const y = Math.floor(pixel / width) + steps * down
  return Math.max(0, Math.min(height - 1, y)) * width + Math.max(0, Math.min(width - 1, x))
}

/** The drawn colour of each pixel that shows one; null on soft edges. */
function ownColours(raster: Raster, covers: readonly Cover[]): (Cover | null)[] {
  const isBlend = (cover: Cover, pixel: number) =>
    WAYS.some((way) =>
      liesBetween(covers[pixelAt(raster, pixel, way, -1)], cover, covers[pixelAt(raster, pixel, way, 1)]),
    )
  const same = new Map<string, number[]>()
  covers.forEach((cover, pixel) => {
    if (isBlend(cover, pixel)) return
    const key = cover.join()
    same.set(key, [...(same.get(key) ?? []), pixel])
  })
  const found: { readonly cover: Cover; readonly pixels: number[] }[] = []
  for (const pixels of [...same.values()].sort((a, b) => b.length - a.length)) {
    const cover = covers[pixels[0]]
    const within = pixels.length >= DRAWN_SHARE * covers.length ? SAME : ALIKE
    const alike = found.find((colour) => difference(colour.cover, cover) <= within)
    if (alike) alike.pixels.push(...pixels)
    else found.push({ cover, pixels })
  }
  const own = new Array<Cover | null>(covers.length).fill(null)
  for (const { cover, pixels } of found) {
    if (pixels.length < Math.max(FEWEST, LEAST_SHARE * covers.length)) continue
    for (const pixel of pixels) own[pixel] = cover
  }
  return withoutMixtures(own, raster.width)
}

/** Whether areas have one colour to the last level. Those of gradients, photos and what was a JPEG only nearly do. */
function isFlat(covers: readonly Cover[], own: readonly (Cover | null)[]): boolean {
  let [drawn, uneven] = [0, 0]
  covers.forEach((cover, pixel) => {
    if (difference(cover, covers[0]) <= SAME) return
    drawn++
    const colour = own[pixel]
    if (colour && difference(cover, colour) > SAME) uneven++
  })
  return uneven <= MOST_UNEVEN * drawn
}

function liesBetween(before: Cover, own: Cover, after: Cover): boolean {
  const [one, other] = [difference(before, own), difference(own, after)]
  return one > ALIKE && other > ALIKE && one + other <= DETOUR * difference(before, after)
}

/** The middles of thin lines show only a part of their colour: what is nowhere two pixels wide and lies between two others wasn't drawn. */
function withoutMixtures(own: readonly (Cover | null)[], width: number): (Cover | null)[] {
  const broad = new Set(
    own.filter((colour, i) => [1, width, width + 1].every((step) => own[i + step] === colour)),
  )
  const drawn = new Set(own.filter((colour) => colour !== null))
  for (const colour of [...drawn].reverse()) {
    if (broad.has(colour)) continue
    drawn.delete(colour)
    if (bestMixture([...drawn], colour).off > ALIKE) drawn.add(colour)
  }
  return own.map((colour) => (colour && drawn.has(colour) ? colour : null))
}

interface Mixture {
  readonly p: Cover
  readonly q: Cover
  /** How much of it is the second colour. */
  readonly share: number
  /** How far it is from what is seen, in levels. */
  readonly off: number
}

function bestMixture(colours: readonly Cover[], seen: Cover): Mixture {
  let best: Mixture = { p: seen, q: seen, share: 0, off: Infinity }
  colours.forEach((p, i) => {
    for (const q of colours.slice(i)) {
      const found = mixture(p, q, seen)
      if (found.off < best.off) best = found
    }
  })
  return best
}

function mixture(p: Cover, q: Cover, seen: Cover): Mixture {
  const along = p.map((level, i) => q[i] - level)
  const length = along.reduce((sum, step) => sum + step * step, 0)
  const way = along.reduce((sum, step, i) => sum + step * (seen[i] - p[i]), 0)
  const share = length > 0 ? Math.max(0, Math.min(1, way / length)) : 0
  return { p, q, share, off: Math.hypot(...along.map((step, i) => p[i] + share * step - seen[i])) }
}

function colourShares(
  raster: Raster,
  covers: readonly Cover[],
  own: readonly (Cover | null)[],
  colours: readonly Cover[],
): Shares[] {
  const shares = new Map(colours.map((colour) => [colour, new Float32Array(covers.length)]))
  const give = (colour: Cover, pixel: number, share: number) => {
    const all = shares.get(colour)
    if (all) all[pixel] += share
  }
  const mixtureAt = (cover: Cover, pixel: number) => {
    const colour = own[pixel]
    if (colour) return { p: colour, q: colour, share: 0 }
    const beside = bestMixture(coloursNear(raster, own, pixel), cover)
    return beside.off <= WELL_MIXED ? beside : bestMixture(colours, cover)
  }
  covers.forEach((cover, pixel) => {
    const { p, q, share } = mixtureAt(cover, pixel)
    give(p, pixel, 1 - share)
    give(q, pixel, share)
  })
  return [...shares.values()]
}

function coloursNear(raster: Raster, own: readonly (Cover | null)[], pixel: number): Cover[] {
  const near = new Set<Cover | null>()
  for (let down = -REACH; down <= REACH; down++)
    for (let right = -REACH; right <= REACH; right++) near.add(own[pixelAt(raster, pixel, [right, down], 1)])
  return [...near].filter((colour) => colour !== null)
}

/** How far the sides of a thin line are from a pixel of it. */
const LINE_SIDES = [
  [1, 1],
  [1, 2],
  [2, 1],
] as const

/** A thin line has only a part of its pixels. It gets more of them, or smooth edges would close over it. */
const withFullLines = (raster: Raster, shares: Shares): Shares =>
  shares.map((share, pixel) => {
    if (share === 0 || share === 1) return share
    const side = (way: readonly number[], steps: number) => shares[pixelAt(raster, pixel, way, steps)]
    const beyond = WAYS.flatMap((way) =>
      LINE_SIDES.map(([before, after]) => share - Math.max(side(way, -before), side(way, after))),
    )
    return Math.min(1, share + Math.max(0, ...beyond))
  })

/** Each of the new pixels has the colour that has most of its place. */
function enlarged(
  { width, height }: Raster,
  colours: readonly Cover[],
  shares: readonly Shares[],
  times: number,
): Raster {
  const large = { width: width * times, height: height * times }
  const pixels = new Uint8ClampedArray(4 * large.width * large.height)
  const most = new Float32Array(large.width * large.height)
  const columns = smoothWeights(width, times)
  const rows = smoothWeights(height, times)
  colours.forEach((colour, i) => {
    const shown = shownColour(colour)
    for (let y = 0, pixel = 0; y < large.height; y++) {
      const row = Array.from({ length: width }, (_, x) =>
        rows[y].reduce((sum, [from, weight]) => sum + weight * shares[i][from * width + x], 0),
      )
      for (let x = 0; x < large.width; x++, pixel++) {
        const share = columns[x].reduce((sum, [from, weight]) => sum + weight * row[from], 0)
        if (share <= most[pixel]) continue
        most[pixel] = share
        pixels.set(shown, pixel * 4)
      }
    }
  })
  return { ...large, pixels }
}

const shownColour = ([red, green, blue, alpha]: Cover): readonly number[] =>
  alpha < 128 ? [0, 0, 0, 0] : [...[red, green, blue].map((level) => (level * 255) / alpha), 255]

/** What each of the new pixels in a row has of the old ones. A curve through them all would make waves along slanted edges. */
function smoothWeights(length: number, times: number): (readonly [from: number, weight: number])[][] {
  return Array.from({ length: length * times }, (_, i) => {
    const place = (i + 0.5) / times - 0.5
    const first = Math.floor(place)
    const t = place - first
    const weights = [(1 - t) ** 3, 4 - 6 * t ** 2 + 3 * t ** 3, 1 + 3 * t + 3 * t ** 2 - 3 * t ** 3, t ** 3]
    return weights.map((weight, k) => [Math.max(0, Math.min(length - 1, first - 1 + k)), weight / 6] as const)
  })
}
