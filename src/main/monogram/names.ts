// The name that some monograms carry, in the place that their template gives it.
import { nameText as partName } from '../../shared/document/names'
import { degrees, radians } from '../../shared/geometry/angle'
import { type Box, boxCentre, boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { vectorLength, vectorSum } from '../../shared/geometry/vector'
import { frameOutline } from '../../shared/monogram/frames/frame-shapes'
import { coverWidthMm } from '../../shared/monogram/sizes'
import type { BuiltWord } from '../lettering/build-word'
import type { MonogramBuilder, MonogramPart } from './builder'
import { ARC_TRACKING, type NameFit, nameFit, sewnName } from './fitted-name'
import type { MonogramFrame } from './frame'
import { wordCentredOn } from './word'

/** What the name is laid against. */
export interface NameSurroundings {
  readonly frame: MonogramFrame | null
  /** Round the letters. */
  readonly letters: Box | null
  /** Between the bars of a letter that is cut open. */
  readonly band: Box | null
}

/**
 * The two are independent: a banner or plate is still returned as ground when its name can't be
 * sewn.
 */
export interface LaidOutName {
  readonly name: BuiltWord | null
  /** What the name stands on. */
  readonly ground?: MonogramPart
}

/**
 * To be called only for a monogram that has a name, since its mode is read without a check.
 */
export async function monogramName(
  builder: MonogramBuilder,
  { frame, letters, band }: NameSurroundings,
): Promise<LaidOutName> {
  switch (builder.monogram.name!.mode) {
    case 'arcTop':
      // Without a frame there is no arc to follow, so the name goes across the letters instead.
      return { name: frame ? await overFrame(builder, frame) : await across(builder, letters) }
    case 'across':
      return { name: await across(builder, letters) }
    case 'band':
      // No band means no name, and no note is made of it here.
      return { name: band && (await inBand(builder, band)) }
    case 'banner':
      return onBanner(builder, letters)
    case 'plate':
      return onPlate(builder)
  }
}

async function straightName(
  builder: MonogramBuilder,
  centre: Point,
  inkH: number,
  maxW: number,
): Promise<BuiltWord | null> {
  // The fit settles the size before anything is sewn for good. A null from either step is passed
  // on, and the user has been told by then.
  const fit = await nameFit(builder, { inkH, maxW })
  const name = fit && (await sewnName(builder, fit))
  return name && wordCentredOn(name, centre)
}

/** In the place of letters that there are none of. */
const NO_LETTERS: Box = { minX: -40, minY: -40, maxX: 40, maxY: 40 }

/** Over the lower middle of the letter. */
function across(builder: MonogramBuilder, letters: Box | null) {
  const { name, box } = builder.monogram
  const height = boxHeight(letters ?? NO_LETTERS)
  const { x, y } = boxCentre(letters ?? NO_LETTERS)
  // For letters 80 mm high the name is centred 4.8 mm below their middle, as y grows downwards.
  // Its width is bound by the box, not by the letters, so it may stick out on both sides of them.
  return straightName(builder, { x, y: y + 0.06 * height }, name!.scale * height, 0.96 * box.w)
}

const inBand = (builder: MonogramBuilder, band: Box) =>
  straightName(builder, boxCentre(band), 0.86 * boxHeight(band), 0.94 * boxWidth(band))

/** Centred over the top of a circle. */
const nameOnArc = (
  builder: MonogramBuilder,
  fit: NameFit,
  centre: Point,
  radius: number,
  halfSpanDeg = degrees(fit.inkW / radius) / 2,
) =>
  sewnName(builder, fit, {
    centerX: centre.x,
    centerY: centre.y,
    radiusMm: radius,
    startDeg: -halfSpanDeg,
    endDeg: halfSpanDeg,
    side: 'outside',
  })

const OVER_FRAME_MM = 3.5
const BELOW_DESCENDERS_MM = 1.5
const WIDEST_HALF_SPAN_DEG = 80

async function overFrame(builder: MonogramBuilder, frame: MonogramFrame): Promise<BuiltWord | null> {
  const { h, coverMm, outline } = frame
  // The radius that a frame as wide as it is high would need. It gives the name its greatest width
  // before the real radius is known: h 100 and a cover of 4 make 55.5 mm, and so at most about 139
  // mm of name, which is 144 degrees of that circle.
  const least = h / 2 + coverMm / 2 + OVER_FRAME_MM
  const fit = await nameFit(builder, {
    inkH: builder.monogram.name!.scale * h,
    maxW: Math.PI * least * 0.8,
    tracking: ARC_TRACKING,
  })
  if (!fit) return null
  // The limit matters for a name that stays longer than its place even at the least size.
  const halfSpan = (radius: number) => Math.min(WIDEST_HALF_SPAN_DEG, degrees(fit.inkW / radius) / 2)
  // The reach is taken with the angle at the least radius, because the final radius depends on it.
  // Only what lies under the name counts, so a corner further out to the side doesn't lift it.
  const reach = reachAbove(outline.ring, halfSpan(least))
  // The radius is that of the baseline, and descenders hang inwards from it: a descent of 1 mm
  // leaves the gap at 3.5, one of 4 mm widens it to 5.5.
  const radius = reach + coverMm / 2 + Math.max(OVER_FRAME_MM, fit.descent + BELOW_DESCENDERS_MM)
  return nameOnArc(builder, fit, { x: 0, y: 0 }, radius, halfSpan(radius))
}

/** How far a ring goes out from the origin, within an angle to either side of straight up. */
const reachAbove = (ring: readonly Point[], halfSpanDeg: number): number =>
  ring
    .filter(({ x, y }) => Math.abs(Math.atan2(x, -y)) <= radians(halfSpanDeg))
    .reduce((reach, point) => Math.max(reach, vectorLength(point)), 0)

const NO_LETTERS_OVER_BANNER: Box = { minX: -30, minY: -40, maxX: 30, maxY: 20 }

/** A ribbon over the foot of the letter. */
async function onBanner(builder: MonogramBuilder, around: Box | null): Promise<LaidOutName> {
  const { box, name, colors } = builder.monogram
  const letters = around ?? NO_LETTERS_OVER_BANNER
  // Between 0.9 and 1 times the width of the box: in a box of 100 mm, letters 30 wide give 90, and
  // letters 60 wide would give 102 and are held to 100.
  const w = Math.min(box.w, Math.max(1.7 * boxWidth(letters), 0.9 * box.w))
  const h = 0.26 * boxHeight(letters)
  const { ring, arc } = frameOutline('banner', w, h)
  const { centre, radius, halfSpanDeg } = arc!
  // Moves the ribbon so that its top lies 15% of the letters' height above their foot. Without
  // letters that is at y = 11. The arc of the name must be moved by the same amount.
  const place = {
    x: boxCentre(letters).x,
    y: letters.maxY - 0.15 * boxHeight(letters) - pointsBox(ring)!.minY,
  }
  const ground: MonogramPart = {
    ring: ring.map((point) => vectorSum(point, place)),
    color: colors.frame,
    kind: 'banner',
    bandMm: 1.6,
    name: partName('monogramBanner'),
  }
  // The width is the chord of the ribbon's arc, less 4 degrees at either end, and 0.86 of that.
  const fit = await nameFit(builder, {
    inkH: name!.scale * h,
    maxW: 2 * radius * Math.sin(radians(halfSpanDeg - 4)) * 0.86,
    tracking: ARC_TRACKING,
  })
  // the middle of the ink runs along the middle of the ribbon
  const baseline = fit && radius - (fit.ascent - fit.descent) / 2
  // With an ascent of 8 and a descent of 2 the baseline lies 3 mm inside the ribbon's radius, so
  // the ink reaches 5 mm to either side of it.
  return { ground, name: fit && (await nameOnArc(builder, fit, vectorSum(centre, place), baseline!)) }
}

/**
 * The plate goes by the box alone and stays round the origin, so the letters have no say in it.
 */
async function onPlate(builder: MonogramBuilder): Promise<LaidOutName> {
  const { box, name, colors } = builder.monogram
  const w = box.w
  const h = w / 2.6
  const coverMm = coverWidthMm(h * 1.6)
  const ground: MonogramPart = {
    ring: frameOutline('roundRect', w, h).ring,
    color: colors.frame,
    kind: 'plate',
    bandMm: coverMm,
    name: partName('monogramPlate'),
  }
  const middle = { x: 0, y: 0 }
  // The cover and 12% of the height are kept free at either end: a plate of 130 by 50 mm leaves
  // 118 mm less twice the cover.
  return { ground, name: await straightName(builder, middle, name!.scale * h, w - 2 * (coverMm + 0.12 * h)) }
}
