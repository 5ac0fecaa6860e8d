// Colours that are sewn with one thread: the light and dark strokes of a texture, and one surface in uneven light.
import type { ColourPair, ColourShape } from '../pixels/colour-borders'
import { type Channels, channelsToLab, colourDistance, fades } from '../pixels/colour-distance'

/** Light and dark strokes of one texture are no more than six pixels wide, twice this, and hardly different. */
const STROKE_WIDTH = 3
const ONE_TEXTURE = 14
/** And they lie beside each other, by this share of their border. What is narrower than two pixels is but the halo of an edge. */
const ONE_PLACE = 0.15
const HALO_WIDTH = 1
/** Those of more than three pixels are one with a border many times as long as the side of a square that is as large: a shade has a short one. */
const THIN_STROKE = 1.5
const INTERWOVEN = 13
/** Broader areas are no texture: so much is another colour. */
const OTHER_AREA = 6
/** The fuller colour of a texture covers at least this share of what the paler one does: the halo of a page doesn't colour it. */
const FULL_SHARE = 0.15

/** Colours of one surface in uneven light are no more different than this. */
const UNEVEN_LIGHT = 25
/** Within a few pixels a real border changes by all of the colours' difference, and a gradient by a little of it. */
export const REAL_BORDER = 0.5
/** It is measured where two areas touch along a border as long as the side of a square that is as large as the smaller one. */
export const LONG_BORDER = 1

/** For each colour the one that it is sewn with: itself, when it is a thread of its own. */
export function threadColours(
  colours: readonly Channels[],
  shapes: readonly ColourShape[],
  pairs: readonly ColourPair[],
  areApart: (p: number, q: number) => boolean,
): number[] {
  const labs = colours.map(channelsToLab)
  const difference = (p: number, q: number) => colourDistance(labs[p], labs[q])
  const pixels = shapes.map((shape) => shape.pixels)
  const into = colours.map((_, i) => i)
  const owner = (colour: number): number => (into[colour] === colour ? colour : owner(into[colour]))
  const give = (colour: number, to: number) => {
    const [giver, taker] = [owner(colour), owner(to)]
    if (taker === giver) return
    into[giver] = taker
    pixels[taker] += pixels[giver]
  }

  const leastApart = (p: number, q: number) =>
    Math.min(shapes[p].width, shapes[q].width) < STROKE_WIDTH ? ONE_TEXTURE : OTHER_AREA
  /** Where the two touch for long, and change into one another at once. */
  const drawnApart = new Set(
    pairs
      .filter(
        ({ p, q, compared, change }) =>
          compared > LONG_BORDER * Math.sqrt(Math.min(pixels[p], pixels[q])) &&
          change >= REAL_BORDER * compared &&
          difference(p, q) > leastApart(p, q),
      )
      .map(({ p, q }) => p * colours.length + q),
  )
  const areDrawnApart = (p: number, q: number) =>
    drawnApart.has(Math.min(p, q) * colours.length + Math.max(p, q)) || areApart(p, q)

  /**
   * A whole gradient is not one colour, though each step of it is small. Nor are two areas with a halo of compression between
   * them that is like both.
   */
  const areAlike = (p: number, q: number, within: number) =>
    into.every(
      (_, a) =>
        owner(a) !== owner(p) ||
        into.every((_, b) => owner(b) !== owner(q) || (difference(a, b) < within && !areDrawnApart(a, b))),
    )

  const isBeside = (i: number, other: number) => {
    const { beside, width } = shapes[i]
    if (width < HALO_WIDTH) return true
    const edges = beside.reduce((sum, side) => sum + side.edges, 0)
    const shared = beside.reduce(
      (sum, side) => sum + (owner(side.colour) === owner(other) ? side.edges : 0),
      0,
    )
    return shared >= ONE_PLACE * edges
  }
  const areInterwoven = (i: number, other: number) => {
    if (Math.min(shapes[i].width, shapes[other].width) < THIN_STROKE) return true
    const edges = shapes[i].beside.find(({ colour }) => colour === other)?.edges ?? 0
    return edges > INTERWOVEN * Math.sqrt(Math.min(shapes[i].pixels, shapes[other].pixels))
  }
  /** The fuller of two colours stays: the one that is further from the ground round them. */
  const joinTexture = (i: number) => {
    const [like] = colours
      .map((_, other) => other)
      .filter(
        (other) =>
          owner(other) !== owner(i) &&
          pixels[other] > 0 &&
          difference(i, other) < ONE_TEXTURE &&
          isBeside(i, other) &&
          areInterwoven(i, other) &&
          areAlike(i, other, ONE_TEXTURE),
      )
      .sort((a, b) => difference(i, a) - difference(i, b))
    if (like === undefined) return
    const ground = shapes[i].beside.find(({ colour }) => owner(colour) !== owner(like))?.colour
    const isPaler = (pale: number, full: number) => {
      if (ground === undefined || pixels[owner(full)] < FULL_SHARE * pixels[owner(pale)]) return false
      return fades(colours[pale], colours[ground], colours[full])
    }
    if (isPaler(like, i) || (!isPaler(i, like) && pixels[i] > pixels[owner(like)])) give(like, i)
    else give(i, like)
  }
  shapes.forEach(({ pixels, width }, i) => {
    if (pixels > 0 && width < STROKE_WIDTH && owner(i) === i) joinTexture(i)
  })

  const uneven = pairs
    .filter(({ p, q, compared }) => compared > 0 && difference(p, q) < UNEVEN_LIGHT)
    .map((pair) => ({ ...pair, share: pair.change / pair.compared }))
    .filter(({ share }) => share < REAL_BORDER)
    .sort((a, b) => a.share - b.share)
  for (const { p, q, compared } of uneven) {
    const [larger, smaller] = pixels[owner(p)] >= pixels[owner(q)] ? [p, q] : [q, p]
    if (compared <= LONG_BORDER * Math.sqrt(pixels[owner(smaller)])) continue
    if (areAlike(p, q, UNEVEN_LIGHT)) give(smaller, larger)
  }
  return colours.map((_, colour) => owner(colour))
}
