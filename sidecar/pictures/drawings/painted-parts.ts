// Whether a paint is a colour of its own, or only lights and darkens what lies below.
import { radians } from '../../../src/shared/geometry/angle'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsDifference } from '../../../src/shared/geometry/regions/region-operations'
import { ringArea, ringLength } from '../../../src/shared/geometry/ring'
import { hexToLab, seenDistance } from '../../../src/shared/threads/colour'
import type { Figure } from './figure'
import {
  bandAreas,
  gradientColour,
  gradientCuts,
  gradientPlace,
  isRepeated,
  placedGradient,
} from './gradients'
import { largeFadeCuts } from './large-fades'
import { type Colour, channelsOf } from './paints'
import type { Change, PaintAt, SeenColours } from './seen-colours'

/** Fainter colours are no threads where they lie on others. */
const THREAD_OPACITY = 0.5
/** What is fainter shows much of what lies below. */
const OPAQUE = 0.95
/** Such a colour is light and shade while it changes less than this. */
const OTHER_COLOUR = 7
/** A flat one with a sharp edge round it on a single ground is a tone that was drawn, such as the second red of a roof. */
const OTHER_TONE = 3.5
/** What is blurred or fades away to nothing is, too, unless it changes a strong colour into one of another hue. */
const STRONG = 20
const OTHER_HUE = radians(50)
/** Such a share of what it covers makes a ground; on white there is only a shadow. */
const ONE_GROUND = 0.9
/** On so much of what it covers it is the same colour: the rest of a cheek may lie on hair and mouth. */
const ONE_COLOUR = 0.7
const PALE = 97
/** Colours that are no more different are called by one name. */
const ALIKE = 16
/** A blur lets through so much of what lies below. */
const SOFT = 0.5
/** A band of a gradient fills so many places. */
const LEAST_BAND = 12

export const isPlainPaint = ({ gradient, opacity }: Colour): boolean => !gradient && opacity >= OPAQUE

/** A clear figure shows what lies below it, but not its fill through its stroke. */
export const hidesItsFill = ({ opacity, stroke }: Figure): boolean =>
  opacity >= THREAD_OPACITY && opacity < OPAQUE && !!stroke && stroke.opacity >= OPAQUE * opacity

const isOtherColour = ({ before, after }: Change): boolean => seenDistance(before, after) > OTHER_COLOUR
const isOtherTone = ({ before, after }: Change): boolean => seenDistance(before, after) > OTHER_TONE

function isOtherHue({ before, after }: Change): boolean {
  const isStrong = [before, after].every(({ a, b }) => Math.hypot(a, b) > STRONG)
  const turn = Math.atan2(after.b, after.a) - Math.atan2(before.b, before.a)
  return isStrong && Math.cos(turn) < Math.cos(OTHER_HUE)
}

/** Something grey has become colourful, such as the white of an eye in the iris. */
function isNewColour({ before, after }: Change): boolean {
  return Math.hypot(before.a, before.b) < STRONG / 2 && Math.hypot(after.a, after.b) > STRONG
}

/** A blurred paint covers most in its middle. On the cloth it stays a shade, as do others on it. */
const inMiddle = (changes: readonly Change[], { hex, opacity }: Colour): readonly Change[] =>
  changes.map((change) =>
    change.below < 0 || opacity < THREAD_OPACITY ? change : { ...change, after: hexToLab(hex) },
  )

const isNewOnMost = (changes: readonly Change[]): boolean =>
  2 * changes.filter(isNewColour).length > changes.length

/** A clear paint is another colour on each that it covers. On a single one it is a shade that was drawn. */
function isOneGround(changes: readonly Change[]): boolean {
  const middle = changes[changes.length >> 1].before
  const alike = changes.filter(({ before }) => seenDistance(before, middle) < OTHER_COLOUR)
  return middle.L < PALE && alike.length >= ONE_GROUND * changes.length
}

/** A red cheek is one on the skin and on the beard. */
function isOneColour(changes: readonly Change[]): boolean {
  const middle = changes[changes.length >> 1].after
  const alike = changes.filter(
    (change) => isOtherColour(change) && seenDistance(change.after, middle) < ALIKE,
  )
  return Math.hypot(middle.a, middle.b) > STRONG && alike.length >= ONE_COLOUR * changes.length
}

/** Details that are seen through a paint lie on so little of it, and each has so many places there. */
const MOST_THROUGH = 0.5
const LEAST_THROUGH = 3
/** A narrower strip in a second tone, in working units, is no more than an edge. */
const NARROWEST_TONE = 5
/** A cheek stays whole on the white of an eye. Grey is light or shadow, and has a tone on each colour, but none on another shade. */
const CONTRAST = 30

interface SeenBelow {
  /** What is still seen in a colour of its own, such as a spark in its ray. */
  readonly details: readonly number[]
  /** What reaches beyond the paint and gives it a second tone, such as hair behind a glass, or the cloth beside that hair. */
  readonly tones: readonly number[]
}

/** The areas below a clear paint that are told from the others through it. */
function seenThrough(changes: readonly Change[], { hex, opacity }: Colour, look: SeenColours): SeenBelow {
  const all = changes.reduce((sum, { places }) => sum + places, 0)
  const byArea = new Map<number, Change[]>()
  for (const change of changes) byArea.set(change.below, [...(byArea.get(change.below) ?? []), change])
  const [ground] = [...byArea.values()].sort((a, b) => b.length - a.length)
  if (!ground) return { details: [], tones: [] }
  const { after } = ground[ground.length >> 1]
  const { a, b } = hexToLab(hex)
  const isColourful = Math.hypot(a, b) > STRONG
  const isOne = isOneColour(changes)
  const isDetail = (number: number) =>
    opacity < THREAD_OPACITY || (look.ownedAt(number)?.places ?? Infinity) < all
  const isSeen = (number: number, own: readonly Change[]) => {
    const isOnShade = look.ownedAt(number)?.painted === null
    const farthest = isOne && (isColourful || isOnShade) ? CONTRAST : OTHER_TONE
    return 2 * own.filter((change) => seenDistance(change.after, after) > farthest).length > own.length
  }
  const placesIn = (own: readonly Change[]) => own.length * own[0].places
  const found = [...byArea].filter(([number, own]) => placesIn(own) >= LEAST_THROUGH && isSeen(number, own))
  const isMostlyBeyond = (number: number, own: readonly Change[]) =>
    2 * placesIn(own) < (look.ownedAt(number)?.places ?? 0)
  const details = found.filter(([number]) => isDetail(number))
  const places = details.reduce((sum, [, own]) => sum + own.length, 0)
  return {
    details: places <= MOST_THROUGH * changes.length ? details.map(([number]) => number) : [],
    tones: found.flatMap(([number, own]) => (isDetail(number) && !isMostlyBeyond(number, own) ? [] : number)),
  }
}

const isBroad = ({ points }: Region): boolean => 2 * ringArea(points) >= NARROWEST_TONE * ringLength(points)

/** A shadow on the cloth ends in a rim that would be sewn nearly white. */
const FAINT = 0.15

const isFaint = (changes: readonly Change[]): boolean =>
  changes.length > 0 && changes.reduce((sum, { opacity }) => sum + opacity, 0) < FAINT * changes.length

interface Part {
  readonly areas: readonly Region[]
  /** It only lights or darkens what lies below. */
  readonly isShade: boolean
  /** A step of a large fade: its pieces are sewn in one colour. */
  readonly isStep: boolean
}

/** What a paint adds to the look of the drawing: a gradient of many colours falls into a part for each. */
export function paintedParts(
  { path, transform, isSoft, layer }: Figure,
  colour: Colour,
  areas: readonly Region[],
  look: SeenColours,
): Part[] {
  const [minX, minY, maxX, maxY] = path.computeTightBounds()
  const gradient = colour.gradient && placedGradient(colour.gradient, { minX, minY, maxX, maxY }, transform)
  const veil = isSoft ? SOFT : 1
  const isShade = (changes: readonly Change[], isOther: (change: Change) => boolean): boolean => {
    if (changes.length === 0) return colour.opacity < THREAD_OPACITY
    const opacity = changes.reduce((sum, change) => sum + change.opacity, 0) / changes.length
    if (opacity >= OPAQUE) return false
    const isFaint = opacity < THREAD_OPACITY * veil
    if (isFaint && (isOther === isOtherHue || !(isOneGround(changes) || isOneColour(changes)))) return true
    return 2 * changes.filter(isOther).length < changes.length
  }
  if (!gradient) {
    const channels = channelsOf(colour.hex)
    const painted = look.paint(areas, () => [channels, colour.opacity * veil], layer)
    const { details, tones } =
      isSoft || colour.opacity >= OPAQUE ? { details: [], tones: [] } : seenThrough(painted, colour, look)
    const changes = details.length ? painted.filter(({ below }) => !details.includes(below)) : painted
    const isTone = changes.length > 0 && isOneGround(changes)
    const isOther = isTone ? isOtherTone : isOtherColour
    const isNew = isSoft && isNewOnMost(inMiddle(changes, colour))
    if (!isNew && isShade(changes, isSoft ? isOtherHue : isOther))
      return [{ areas, isShade: true, isStep: false }]
    const apart = tones.map((number) => look.seenWithin(number, areas).filter(isBroad))
    const inOwnColour = details.flatMap((number) => (number < 0 ? [] : look.seenWithin(number, areas)))
    const others = [...inOwnColour, ...apart.flat()]
    const rest = others.length ? regionsDifference(areas, others) : areas
    return [rest, ...apart].map((part) => ({ areas: part, isShade: false, isStep: false }))
  }
  const paintAt: PaintAt = (place) => {
    const { channels, opacity } = gradientColour(gradient, gradientPlace(gradient, place))
    return [channels, opacity * gradient.opacity * veil]
  }
  const changes = look.paint(areas, paintAt, layer)
  const samples = changes.map((change) => ({
    ...change,
    lab: change.after,
    place: gradientPlace(gradient, change.place),
  }))
  const places = changes[0]?.places ?? 1
  const isOpaque = changes.every(({ opacity }) => opacity >= OPAQUE)
  const isWhole = isRepeated(
    gradient,
    changes.map(({ place }) => place),
  )
  const even = isOpaque && !isWhole ? largeFadeCuts(samples, places, gradient) : []
  const fewest = isWhole ? [] : gradientCuts(samples, LEAST_BAND / places)
  const isStep = even.length > 0 && even.length >= fewest.length
  const cuts = isStep ? even : fewest
  const fades = isSoft || gradient.stops.some(({ opacity }) => opacity === 0)
  const isOther = fades ? isOtherHue : isOtherColour
  const isNew = fades && isNewOnMost(changes)
  return bandAreas(areas, gradient, cuts).map((band, i) => {
    const [from, to] = [cuts[i - 1] ?? 0, cuts[i] ?? Infinity]
    const own = changes.filter((_, k) => samples[k].place >= from && samples[k].place < to)
    const isBandShade = isNew ? isFaint(own) : isShade(own, isOther)
    return { areas: isBandShade && isFaint(own) ? [] : band, isShade: isBandShade, isStep }
  })
}
