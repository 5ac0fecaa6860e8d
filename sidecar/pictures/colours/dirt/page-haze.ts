// Compression leaves a faint haze on the page, and a soft shadow fades into it. Sewn, either would be a white lump beside a white page.
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { areaPixels } from './fringes'

/** A darker shadow is seen, and sewn. */
const PALE = 10
/** Nobody sees a strip or a crumb that is no farther from the page, if it is narrower than the blocks of compression, in pixels. */
const LIKE_PAGE = 6
const BLOCK = 8
/** The page has this share of its border. */
const ON_PAGE = 0.35
/** Haze along an edge may hang on an area of its colour. It holds no square of so many pixels. */
const STRIP = 5
/** An edge that was drawn changes by this share of what lies between its colours from so many pixels within to as many beyond. */
const DRAWN_CHANGE = 0.5
const BESIDE = 4
/** So much of what was drawn has its own colour, as near as this share of the way to the page. */
const DRAWN_AREA = 0.5
const OWN_COLOUR = 0.2

/** Gives the page what is no more than that. `enlarged` tells how many times the picture was. */
export function givePageHaze(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  page: number,
  enlarged = 1,
): void {
  const ground = channelsToLab(colours[page])
  const distances = colours.map((colour) => colourDistance(channelsToLab(colour), ground))
  const isPale = distances.map((distance, label) => label !== page && distance < PALE)
  if (!isPale.includes(true)) return
  const isBroad = areaPixels(raster, labels, Math.round(STRIP * enlarged))
  for (const { own, pixels, border, onPage } of paleParts(raster, labels, isPale, page, isBroad)) {
    const besideOther = border - onPage.length
    if (distances[own] < LIKE_PAGE && Math.min(onPage.length, besideOther) > ON_PAGE * border)
      for (const pixel of pixels) labels[pixel] = page
  }
  for (const { own, pixels, border, onPage } of paleParts(raster, labels, isPale, page)) {
    if (onPage.length < ON_PAGE * border || isEven(raster, pixels, colours[page], colours[own])) continue
    const isFaint = distances[own] < LIKE_PAGE && 2 * pixels.length < BLOCK * enlarged * border
    if (isFaint || isSoftOnPage(raster, onPage, colours[page], colours[own]))
      for (const pixel of pixels) labels[pixel] = page
  }
}

interface PageEdge {
  /** The last pixel of the part. */
  readonly pixel: number
  /** To the next one on the page. */
  readonly step: number
}

/** Without what is `apart`, if that is told. */
function* paleParts(
  raster: Raster,
  labels: Uint8Array,
  isPale: readonly boolean[],
  page: number,
  apart?: Uint8Array,
) {
  const seen = apart?.slice() ?? new Uint8Array(labels.length)
  for (let first = 0; first < labels.length; first++)
    if (!seen[first] && labels[first] !== NO_COLOUR && isPale[labels[first]])
      yield palePart(raster, labels, seen, first, page)
}

function palePart({ width }: Raster, labels: Uint8Array, seen: Uint8Array, first: number, page: number) {
  const own = labels[first]
  const pixels = [first]
  const onPage: PageEdge[] = []
  let border = 0
  seen[first] = 1
  for (const pixel of pixels) {
    const x = pixel % width
    for (const step of [x > 0 ? -1 : 0, x + 1 < width ? 1 : 0, -width, width]) {
      const next = pixel + step
      if (step === 0 || next < 0 || next >= labels.length) continue
      if (labels[next] !== own) {
        border++
        if (labels[next] === page) onPage.push({ pixel, step })
      } else if (!seen[next]) {
        seen[next] = 1
        pixels.push(next)
      }
    }
  }
  return { own, pixels, border, onPage }
}

/** How far the pixel's colour is from the page's on the way to the own one. */
function shareAt({ pixels }: Raster, pixel: number, page: Channels, own: Channels): number {
  const [red, green, blue] = pixels.subarray(pixel * 4, pixel * 4 + 3)
  return colourBetween(page, own, [red, green, blue]).share
}

/** Haze and shadows change from place to place, what was drawn doesn't. */
function isEven(raster: Raster, part: readonly number[], page: Channels, own: Channels): boolean {
  const even = part.filter((pixel) => Math.abs(shareAt(raster, pixel, page, own) - 1) < OWN_COLOUR)
  return even.length > DRAWN_AREA * part.length
}

/** Whether hardly anything changes where the page begins. */
function isSoftOnPage(raster: Raster, edges: readonly PageEdge[], page: Channels, own: Channels): boolean {
  const all = raster.width * raster.height
  const isSoft = ({ pixel, step }: PageEdge) => {
    const [within, beyond] = [pixel - (BESIDE - 1) * step, pixel + BESIDE * step]
    if (Math.min(within, beyond) < 0 || Math.max(within, beyond) >= all) return false
    return shareAt(raster, within, page, own) - shareAt(raster, beyond, page, own) < DRAWN_CHANGE
  }
  return 2 * edges.filter(isSoft).length > edges.length
}
