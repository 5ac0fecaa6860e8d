// The eyes of small figures. Thread can't show an iris with its pupil and its light as they were drawn there. So each is what's seen of it from
// afar: a white with one dot, as large as iris and pupil together and in the colour of the iris, cut by the lids as that is. Where there's room
// for it a pupil lies on the dot, and lashes look out beneath the white.
import { boxCentre, boxContainsBox, boxHeight, boxWidth } from '../../../../src/shared/geometry/box'
import { pointBetween, pointDistance } from '../../../../src/shared/geometry/point'
import { ringCentroid, ringContains } from '../../../../src/shared/geometry/ring'
import { vectorBetween, vectorSum } from '../../../../src/shared/geometry/vector'
import type { PixelBox } from '../parts/part-groups'
import type { FoundParts } from '../parts/parts'
import { coveredBy, dotBetweenLids, eyeDot } from './small-eye-dot'
import { eyeLashes } from './small-eye-lashes'
import { type Layer, pixelsHull, type SmallEye, smoothRing } from './small-eye-layers'
import { EyeParts, longerSide, type PartPixel } from './small-eye-parts'
import { eyePupil } from './small-eye-pupil'
import { dotThread, whiteThread } from './small-eye-threads'
import { boxRound, eyeWhite, skinIn } from './small-eye-white'

/** An iris is no lighter. */
const LIGHTEST_IRIS = 55
/** Crumbs of the white are as near to the middle of the dot, in its radii. */
const CRUMBS = 1.8
/** The white goes on beneath so much of the dot. */
const BENEATH = 0.8
/** The eyes of one face are of nearly one size, and at most so many times their breadth apart. */
const TWIN_SIZE = 1.4
const TWIN_DISTANCE = 4
/** A picture with more is a pattern. */
const MOST = 24

export interface SeenThreads {
  /** The colours that it's shown in, and the threads that sew areas. */
  readonly colours: readonly string[]
  readonly threads: readonly string[]
}

export function smallEyes(
  found: FoundParts,
  picture: SeenThreads,
  perMm: number,
  hexOf: (part: number) => string,
): SmallEye[] {
  const parts = new EyeParts(found, perMm, hexOf)
  const largestFirst = [...parts.whites].sort((a, b) => found.areas[b] - found.areas[a])
  const seen = largestFirst.flatMap((white) => {
    const eye = parts.taken.has(white) ? null : eyeOf(parts, white, picture)
    return eye ? { white, eye } : []
  })
  const eyes = seen.flatMap(({ white, eye }) => [eye, ...missedTwin(parts, white, eye)])
  return eyes.length > MOST ? [] : eyes
}

function eyeOf(parts: EyeParts, part: number, { colours, threads }: SeenThreads): SmallEye | null {
  const white = eyeWhite(parts, part)
  const dot = white && eyeDot(parts, white)
  if (!dot) return null
  const skin = parts.labOf(white.skin)
  const lightness = (part: number) => parts.labOf(part).L
  const iris = coveredBy(dot, white.pixels)
    .filter(({ part }) => part !== white.skin && lightness(part) <= LIGHTEST_IRIS)
    .sort((one, other) => lightness(one.part) - lightness(other.part))
  if (iris.length === 0) return null
  const hex = dotThread(
    threads,
    iris.map(({ part }) => parts.labOf(part)),
    skin,
  )
  if (!hex) return null
  const dotRing = dotBetweenLids(dot, white)
  const crumbs = white.pixels.filter(
    ({ part, middle }) => parts.isFreeWhite(part) && pointDistance(middle, dot) < CRUMBS * dot.radius,
  )
  const whites = new Set([...white.parts, ...crumbs.map(({ part }) => part)])
  const middle = ringCentroid(dotRing)
  const hull = pixelsHull(
    white.pixels.filter(({ part }) => whites.has(part)),
    dotRing.map((place) => pointBetween(middle, place, BENEATH)),
  )
  const within = white.pixels.filter(({ middle }) => ringContains(hull, middle))
  const isPale = (part: number) => !whites.has(part) && part !== white.skin && lightness(part) > LIGHTEST_IRIS
  // a keyhole in its plate
  if (count(within, isPale) > count(within, (part) => whites.has(part))) return null
  const own = takenParts(parts, whites, white.around)
  return {
    lashes: eyeLashes(parts, white, hull, dot, own, threads),
    white: { ring: smoothRing(hull), hex: whiteThread(colours, parts.hexOf(part)) },
    dots: [{ ring: dotRing, hex }, ...eyePupil(parts, dot, hex, iris, skin, threads)],
    parts: own,
    skin: white.skin,
  }
}

const count = (pixels: readonly PartPixel[], isCounted: (part: number) => boolean): number =>
  pixels.filter(({ part }) => isCounted(part)).length

/** Its whites, and all else that lies wholly beside them. */
function takenParts(parts: EyeParts, whites: ReadonlySet<number>, around: PixelBox): readonly number[] {
  const near = new Set(parts.pixelsIn(around).map(({ part }) => part))
  const own = [...near].filter((part) => whites.has(part) || boxContainsBox(around, parts.boxes[part]))
  for (const part of own) parts.taken.add(part)
  return own
}

/** Two eyes are drawn alike: when one is too large for a dot, the other is, too. And a spoiled one looks as its twin does. */
function missedTwin(parts: EyeParts, white: number, eye: SmallEye): SmallEye[] {
  const own = parts.boxes[white]
  const twin = [...parts.whites].find((part) => {
    if (parts.taken.has(part) || parts.hexOf(part) !== parts.hexOf(white)) return false
    const box = parts.boxes[part]
    const size = longerSide(box) / longerSide(own)
    const across = vectorBetween(boxCentre(own), boxCentre(box))
    return (
      Math.max(size, 1 / size) < TWIN_SIZE &&
      Math.abs(across.y) < boxHeight(own) / 2 &&
      Math.abs(across.x) < TWIN_DISTANCE * boxWidth(own)
    )
  })
  if (twin === undefined) return []
  const around = boxRound(parts, parts.boxes[twin])
  if (skinIn(parts, around, twin) !== eye.skin) return []
  const across = vectorBetween(boxCentre(own), boxCentre(parts.boxes[twin]))
  const moved = ({ ring, hex }: Layer) => ({ ring: ring.map((place) => vectorSum(place, across)), hex })
  return [
    {
      lashes: eye.lashes.map(moved),
      white: moved(eye.white),
      dots: eye.dots.map(moved),
      parts: takenParts(parts, new Set([twin]), around),
      skin: eye.skin,
    },
  ]
}
