// Colours that are sewn with one thread: the light and dark strokes of a texture, and one surface in uneven light.
import type { ColourPair, ColourShape } from '../pixels/colour-borders'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'

/** Light and dark strokes of one texture are no wider than this, twice, in pixels, and hardly different. */
const STROKE_WIDTH = 3
const ONE_TEXTURE = 14
/** And they lie beside each other, by this share of their border. What is thinner is but the halo of an edge. */
const ONE_PLACE = 0.15
const HALO_WIDTH = 1
/** Broader strokes are a texture when their border is this long for their size: a drawn shade has a short one. */
const THIN_STROKE = 1.5
const INTERWOVEN = 13
/** Strokes of a drawing lie on a ground with this share of flat pixels, and differ from it by so much, and at once. */
const FLAT_GROUND = 0.75
const OTHER_STROKE = 6
const COMPARED_SHARE = 0.5
const SHARP_BORDER = 0.8
/** The fuller colour of a texture covers at least this share of what the paler one does. */
const FULL_SHARE = 0.15
const BETWEEN_OFF = 26

/** Colours of one surface in uneven light are no more different than this. */
const UNEVEN_LIGHT = 25
/** A real border changes at least this share of the colours' difference within a few pixels. */
const REAL_BORDER = 0.5
/** Compression lends parts of an iris other hues, but leaves their light. They are less flat than what was drawn, and part less sharply. */
const TINGE = { light: 2, border: 0.7 }
/** It is measured where two areas touch along a border that is long for their size, by this share. */
const BORDER_SHARE = 0.5
/** By this one when they are to become one. */
const LONG_BORDER = 1
/** A colour links others to one surface when it has this share of the smaller one: a gradient's step does, a halo doesn't. */
const LEAST_LINK = 0.1

/** For each colour the one that it is sewn with: itself, when it is a thread of its own. */
export function threadColours(
  colours: readonly Channels[],
  shapes: readonly ColourShape[],
  pairs: readonly ColourPair[],
  areTwoPeaks: (p: number, q: number) => boolean,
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

  /** Strokes on a flat ground were drawn there, when they are broad enough to compare them with it nearly everywhere. */
  const isDrawnOn = (p: number, q: number, compared: number, change: number) => {
    const [stroke, ground] = shapes[p].width < shapes[q].width ? [p, q] : [q, p]
    const edges = shapes[stroke].pixels / shapes[stroke].width
    return (
      shapes[ground].flat > FLAT_GROUND &&
      difference(p, q) > OTHER_STROKE &&
      compared > COMPARED_SHARE * edges &&
      change > SHARP_BORDER * compared
    )
  }

  const areTinges = (p: number, q: number) =>
    Math.abs(labs[p].L - labs[q].L) < TINGE.light &&
    difference(p, q) < ONE_TEXTURE &&
    Math.max(shapes[p].flat, shapes[q].flat) < FLAT_GROUND
  const leastApart = (p: number, q: number) =>
    areTinges(p, q) || Math.min(shapes[p].width, shapes[q].width) < STROKE_WIDTH ? ONE_TEXTURE : OTHER_STROKE
  /** Where the two touch for long, and change into one another at once. */
  const drawnApart = new Set(
    pairs
      .filter(
        ({ p, q, compared, change }) =>
          compared > BORDER_SHARE * Math.sqrt(Math.min(pixels[p], pixels[q])) &&
          change >= REAL_BORDER * compared &&
          (difference(p, q) > leastApart(p, q) || isDrawnOn(p, q, compared, change)),
      )
      .map(({ p, q }) => p * colours.length + q),
  )
  const areDrawnApart = (p: number, q: number) =>
    drawnApart.has(Math.min(p, q) * colours.length + Math.max(p, q)) || areTwoPeaks(p, q)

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

  const areInterwoven = (i: number, other: number) => {
    if (Math.min(shapes[i].width, shapes[other].width) < THIN_STROKE) return true
    const edges = shapes[i].beside.find(({ colour }) => colour === other)?.edges ?? 0
    return edges > INTERWOVEN * Math.sqrt(Math.min(shapes[i].pixels, shapes[other].pixels))
  }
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
  /** What stays apart from a colour that it is nearer to has no strokes in common with another. */
  const isToneOfNearer = (i: number, like: number) =>
    colours.some(
      (_, other) => other !== i && areTwoPeaks(i, other) && difference(i, other) < difference(i, like),
    )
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
    if (like === undefined || isToneOfNearer(i, like) || isToneOfNearer(like, i)) return
    const ground = shapes[i].beside.find(({ colour }) => owner(colour) !== owner(like))?.colour
    const fades = (pale: number, full: number) => {
      if (ground === undefined || pixels[owner(full)] < FULL_SHARE * pixels[owner(pale)]) return false
      const { share, off } = colourBetween(colours[ground], colours[full], colours[pale])
      return share < 0.95 && off < BETWEEN_OFF
    }
    if (fades(like, i) || (!fades(i, like) && pixels[i] > pixels[owner(like)])) give(like, i)
    else give(i, like)
  }
  shapes.forEach(({ pixels, width }, i) => {
    if (pixels > 0 && width < STROKE_WIDTH && owner(i) === i) joinTexture(i)
  })

  const uneven = pairs
    .filter(({ p, q, compared }) => compared > 0 && difference(p, q) < UNEVEN_LIGHT)
    .map((pair) => ({ ...pair, share: pair.change / pair.compared }))
    .filter(({ p, q, share }) => share < (areTinges(p, q) ? TINGE.border : REAL_BORDER))
    .sort((a, b) => a.share - b.share)
  for (const { p, q, compared } of uneven) {
    const [larger, smaller] = pixels[owner(p)] >= pixels[owner(q)] ? [p, q] : [q, p]
    if (compared <= LONG_BORDER * Math.sqrt(pixels[owner(smaller)])) continue
    const least = LEAST_LINK * pixels[owner(smaller)]
    if (shapes[p].pixels < least || shapes[q].pixels < least) continue
    // Light fades through all that lies between.
    const isOneSurface = !into.some(
      (_, a) => owner(a) === owner(p) && into.some((_, b) => owner(b) === owner(q) && areTwoPeaks(a, b)),
    )
    if (isOneSurface && areAlike(p, q, UNEVEN_LIGHT)) give(smaller, larger)
  }
  return colours.map((_, colour) => owner(colour))
}
