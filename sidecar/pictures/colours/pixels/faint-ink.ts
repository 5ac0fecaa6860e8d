// On a clear ground, a pixel that is mostly clear has no colour. So a drawing at low opacity would have none at all. On a white
// ground it is seen.
import type { Picture, Raster } from '../../picture-file'

/** Of 255 levels. What covers less of its pixel is hardly seen on white. */
const LEAST_SEEN = 10
/** What covers half of its pixel keeps its colour in any case. */
const MOSTLY = 128
/** Of the drawing so much is as full as its ink: a speck or two tell nothing. */
const FULL_SHARE = 0.001
/** An area that was filled has one opacity to the last level, and a shadow each a little: so much of the drawing is an area. */
const FLAT_SHARE = 0.01
/** A grey fill of less than this share of the fullest ink is a shadow. */
const LEAST_SHADE = 0.25
/**
 * One with a hue, such as a pale cheek, is none: its channels differ by so much, and its ink isn't dark, as that of a bluish shadow is.
 * It's hardly seen at less than this level, though.
 */
const HUE = 40
const DARK = 128
const LEAST_TINT = 20

/**
 * The drawing with inks that cover their ground: the fullest in its own colour, fainter ones as pale beside it as on white paper. Any
 * other picture as it is.
 */
export function withFullInk(picture: Picture): Picture {
  const { raster } = picture
  const counts = new Uint32Array(256)
  for (let at = 3; at < raster.pixels.length; at += 4) counts[raster.pixels[at]]++
  const seen = counts.subarray(LEAST_SEEN).reduce((sum, count) => sum + count, 0)
  let full = 255
  for (let fuller = counts[full]; full > LEAST_SEEN && fuller <= FULL_SHARE * seen; fuller += counts[full])
    full--
  const flat = flatLevels(raster)
  const tintOf = (levels: Uint32Array, least: number) => {
    const isTint = (count: number, alpha: number) => alpha >= least && count > FLAT_SHARE * seen
    return levels.findIndex(isTint)
  }
  const found = [tintOf(flat.greys, LEAST_SHADE * full), tintOf(flat.hues, LEAST_TINT)]
  if (seen === 0 || (full >= MOSTLY && found.every((tint) => tint < 0 || tint === 255))) return picture
  const [shade, tint] = found.map((level) => (level < 0 ? full : Math.min(level, full)))
  const pixels = raster.pixels.slice()
  for (let at = 0; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3]
    const least = hasHue(pixels, at) ? tint : shade
    const ink = Math.min(1, Math.max(alpha, least) / full)
    for (let channel = at; channel < at + 3; channel++) pixels[channel] = 255 - ink * (255 - pixels[channel])
    pixels[at + 3] = (alpha * 255) / least
  }
  return { ...picture, raster: { ...raster, pixels } }
}

/** How many pixels lie within areas of each opacity, those with a hue apart. */
function flatLevels({ width, pixels }: Raster): { readonly greys: Uint32Array; readonly hues: Uint32Array } {
  const [greys, hues] = [new Uint32Array(256), new Uint32Array(256)]
  for (let at = (width + 1) * 4; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3]
    if (alpha < LEAST_SEEN || alpha !== pixels[at - 1] || alpha !== pixels[at + 3 - width * 4]) continue
    if (hasHue(pixels, at)) hues[alpha]++
    else greys[alpha]++
  }
  return { greys, hues }
}

function hasHue(pixels: Uint8ClampedArray, at: number): boolean {
  const [red, green, blue] = [pixels[at], pixels[at + 1], pixels[at + 2]]
  const most = Math.max(red, green, blue)
  return most >= DARK && most - Math.min(red, green, blue) >= HUE
}
