// The eyes of small figures. Thread can't show an iris with its pupil and its light as they were drawn there. So each is what's seen of it from
// afar: a white with one dot, as large as iris and pupil together and in the colour of the iris, cut by the lids as that is. Where there's room
// for it a pupil lies on the dot, and lashes look out beneath the white.
import { boxCentre, boxUnion } from '../../../src/shared/geometry/box'
import { convexHull } from '../../../src/shared/geometry/hull'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineResampled } from '../../../src/shared/geometry/polyline'
import {
  circleRing,
  ringArea,
  ringCentroid,
  ringContains,
  ringLength,
} from '../../../src/shared/geometry/ring'
import { vectorBetween, vectorSum } from '../../../src/shared/geometry/vector'
import { hexToLab, type Lab, labDistance } from '../../../src/shared/threads/colour'
import { type PixelBox, partBoxes } from './part-groups'
import type { FoundParts } from './parts'
import { smallEyesAlike } from './small-eyes-alike'
import { smoothLine } from './smooth-line'

/** The longer side of a white, and its least area. In a larger eye more can be seen. */
const LARGEST_MM = 5
const SMALLEST_MM2 = 0.15
/** A white is this light, and lighter than the skin by so much. */
const WHITE = 82
const LIGHTER = 8
/** What shows the dot in the picture is so dark, and so much darker than the skin, and so is its thread. */
const DARK = 45
const DARKER = 10
/** Skin of any tone, that of yellow faces included, in lightness, red and yellow. And the white of an eye has less of them. */
const SKIN = { darkest: 20, red: [3, 28], leastYellow: 2 } as const
const LEAST_SKIN_MM2 = 12
/** It is so many times as large as the white, and at least so long. The iris round the light in a large eye isn't. */
const LARGER_SKIN = 20
const LEAST_SKIN_MM = 10
const GREYER = 0.6
/** White has no more hue. */
const WHITE_HUE = 5
/** So much of a white's border lies on the skin. The light in an eye lies on its pupil. */
const ON_SKIN = 0.1
/** How far round a white its dot is looked for, in heights of the white: beside it, above and below. */
const BESIDE = 1
const ABOVE = 0.3
const BELOW = 1
/** A lid may have left only a strip of it: for its breadth it counts as at least so high. */
const LEAST_HEIGHT = 0.4
/** The dot's radius. */
const SMALLEST_DOT_MM = 0.45
const LARGEST_DOT_MM = 1.3
const DOT_STEP_MM = 0.1
/** The pupil has less than this share of the lightness of its iris, and that is so many times as broad as the smallest dot. */
const PUPIL = 0.6
const LEAST_IRIS = 1.9
/** A pupil covers no more of an iris. */
const PUPIL_SHARE = 0.7
/** An iris is no lighter, and at least so far from the colour of the skin. */
const LIGHTEST_IRIS = 55
const UNLIKE_SKIN = 10
/** A thread that is so far from the colour of an iris isn't used for it. */
const OTHER_IRIS = 25
/** Nor one with less than this share of its hue. */
const LEAST_HUE = 0.3
/** What a pixel counts for a dot that covers it: one within the white may be an iris that looks like the skin. */
const COUNTS = { dark: 1, other: 0.5, within: 0.3, skin: -0.4, white: -1 }
/** Of a dot, what is dark in the picture. */
const LEAST_DARK = 0.3
/** For the height of one half of a white that an iris cuts in two: what both have in common, and how far they are apart. */
const SAME_HEIGHT = 0.6
const WIDEST_IRIS = 2.2
/** In radii of the dot: crumbs of the white are as near. */
const CRUMBS = 1.8
/** Lashes are farther from the middle of the dot, in its radii, and smaller ones aren't seen. */
const BEYOND_DOT = 1.2
const LEAST_LASH_MM2 = 0.35
/** The white goes on beneath so much of the dot. */
const BENEATH = 0.8
/** Of what lies round an eye, so many times as far from its middle as its edge, so much is skin. */
const ROUND = 1.35
const LEAST_ROUND = 0.5
const PLACES_ROUND = 32
/** The eyes of one face are of nearly one size, and at most so many times their breadth apart. */
const TWIN_SIZE = 1.4
const TWIN_DISTANCE = 4
/** A picture with more is a pattern. */
const MOST = 24

interface Layer {
  readonly ring: readonly Point[]
  readonly hex: string
}

export interface SmallEye {
  /** What looks out beneath the white. */
  readonly lashes: readonly Layer[]
  readonly white: Layer
  /** What lies on it: a dot, and a pupil where that is an iris with room for one. */
  readonly dots: readonly Layer[]
  /** The parts that it stands for, and the one that goes on beneath it. */
  readonly parts: readonly number[]
  readonly skin: number
}

export interface SeenPicture {
  /** The colours that it's shown in, and the threads that sew areas. */
  readonly colours: readonly string[]
  readonly threads: readonly string[]
}

interface SeenColour {
  readonly place: Point
  readonly lab: Lab
}

interface Dot extends Point {
  readonly radius: number
}

export function smallEyes(
  found: FoundParts,
  picture: SeenPicture,
  perMm: number,
  hexOf: (part: number) => string,
): SmallEye[] {
  const finder = new EyeFinder(found, picture, perMm, hexOf)
  const eyes = finder.eyes()
  return eyes.length > MOST ? [] : smallEyesAlike(eyes)
}

class EyeFinder {
  readonly #boxes: readonly PixelBox[]
  readonly #lightness = new Map<number, number>()
  readonly #whites: ReadonlySet<number>
  readonly #taken = new Set<number>()

  constructor(
    private readonly found: FoundParts,
    private readonly picture: SeenPicture,
    private readonly perMm: number,
    private readonly hexOf: (part: number) => string,
  ) {
    this.#boxes = partBoxes(found)
    this.#whites = new Set(
      this.#boxes.flatMap((box, part) => {
        const isSmall =
          part > 0 && found.areas[part] >= SMALLEST_MM2 * perMm ** 2 && lengthOf(box) <= LARGEST_MM * perMm
        return isSmall && this.#lightnessOf(part) >= WHITE ? part : []
      }),
    )
  }

  eyes(): SmallEye[] {
    const largestFirst = [...this.#whites].sort((a, b) => this.found.areas[b] - this.found.areas[a])
    const found = largestFirst.flatMap((white) => {
      const eye = this.#taken.has(white) ? null : this.#eyeOf(white)
      return eye ? { white, eye } : []
    })
    return found.flatMap(({ white, eye }) => {
      const twin = this.#otherTwin(white)
      return twin < 0 ? eye : this.#bothLike(eye, white, twin)
    })
  }

  /** Two eyes are drawn alike: when one is too large for a dot, the other is, too. And a spoiled one looks as its twin does. */
  #bothLike(eye: SmallEye, white: number, twin: number): SmallEye[] {
    const around = this.#boxRound(this.#boxes[twin])
    if (!this.#whites.has(twin) || this.#skinIn(around, twin) !== eye.skin) return []
    const across = vectorBetween(boxCentre(this.#boxes[white]), boxCentre(this.#boxes[twin]))
    const moved = ({ ring, hex }: Layer) => ({ ring: ring.map((place) => vectorSum(place, across)), hex })
    const parts = this.#partsOfEye(new Set([twin]), eye.skin, around)
    for (const part of parts) this.#taken.add(part)
    const { lashes, white: whole, dots, skin } = eye
    return [eye, { lashes: lashes.map(moved), white: moved(whole), dots: dots.map(moved), parts, skin }]
  }

  /** One that was not found to be an eye; -1 without. */
  #otherTwin(white: number): number {
    const own = this.#boxes[white]
    const [wide, tall] = [own.maxX - own.minX, own.maxY - own.minY]
    return this.#boxes.findIndex((box, part) => {
      if (part === 0 || this.#taken.has(part) || this.hexOf(part) !== this.hexOf(white)) return false
      const size = Math.max(lengthOf(box) / lengthOf(own), lengthOf(own) / lengthOf(box))
      const apart = Math.abs(box.minX + box.maxX - own.minX - own.maxX) / 2
      const aside = Math.abs(box.minY + box.maxY - own.minY - own.maxY) / 2
      return size < TWIN_SIZE && aside < tall / 2 && apart > wide && apart < TWIN_DISTANCE * wide
    })
  }

  #lightnessOf(part: number): number {
    const known = this.#lightness.get(part) ?? hexToLab(this.hexOf(part)).L
    this.#lightness.set(part, known)
    return known
  }

  #eyeOf(white: number): SmallEye | null {
    const halves = new Set([white, ...this.#otherHalf(white)])
    const whole = boxUnion([...halves].map((half) => this.#boxes[half]))!
    if (lengthOf(whole) > LARGEST_MM * this.perMm) return null
    const around = this.#boxRound(whole)
    const skin = this.#skinIn(around, white)
    if (skin === null || !this.#isWhiteOn(white, skin) || this.#shareOn(white, skin, around) < ON_SKIN)
      return null
    const isDark = (part: number) =>
      this.#lightnessOf(part) <= Math.min(DARK, this.#lightnessOf(skin) - DARKER)
    const dot = this.#dotOf(halves, skin, around, isDark)
    const seen = dot && this.#coloursOf(dot, around, skin)
    const dotHex = seen && this.#dotThread(seen, skin)
    if (!dot || !dotHex) return null
    const dotRing = this.#seenOf(dot, halves, skin, around)
    const isNear = ({ x, y }: Point) => Math.hypot(x - dot.x, y - dot.y) < CRUMBS * dot.radius
    for (const [part, place] of this.#pixelsIn(around))
      if (this.#whites.has(part) && !this.#taken.has(part) && isNear(place)) halves.add(part)
    const middle = ringCentroid(dotRing)
    const beneathDot = dotRing.map(({ x, y }) => ({
      x: middle.x + BENEATH * (x - middle.x),
      y: middle.y + BENEATH * (y - middle.y),
    }))
    const hull = convexHull([...this.#cornersOf(halves, around), ...beneathDot])
    if (!this.#isOnSkin(hull, skin)) return null
    const replaced = this.#partsOfEye(halves, skin, around)
    for (const part of replaced) this.#taken.add(part)
    const isLash = (part: number) => replaced.includes(part) && isDark(part)
    return {
      lashes: this.#lashesOn(hull, dot, around, skin, isLash),
      white: { ring: smoothRing(hull), hex: this.#whiteThread(white) },
      dots: [{ ring: dotRing, hex: dotHex }, ...this.#pupilOn(dot, dotHex, seen, skin)],
      parts: replaced,
      skin,
    }
  }

  #partsOfEye(whites: ReadonlySet<number>, skin: number, around: PixelBox): number[] {
    const parts = new Set([...this.#pixelsIn(around)].map(([part]) => part))
    const isOther = (part: number) =>
      part > 0 && part !== skin && !this.#whites.has(part) && isIn(this.#boxes[part], around)
    return [...parts].filter((part) => whites.has(part) || isOther(part))
  }

  /** What is dark beyond the white. */
  #lashesOn(
    white: readonly Point[],
    dot: Dot,
    box: PixelBox,
    skin: number,
    isLash: (part: number) => boolean,
  ): Layer[] {
    const middle = ringCentroid(white)
    const isBeside = ({ x, y }: Point) =>
      !ringContains(white, { x, y }) &&
      ringContains(white, {
        x: middle.x + (x - middle.x) / ROUND,
        y: middle.y + (y - middle.y) / ROUND,
      }) &&
      Math.hypot(x - dot.x, y - dot.y) > BEYOND_DOT * dot.radius
    const seen = [...this.#pixelsIn(box)].filter(([part, place]) => isLash(part) && isBeside(place))
    if (seen.length < LEAST_LASH_MM2 * this.perMm ** 2) return []
    const darkest = seen.reduce(
      (most, [part]) => (this.#lightnessOf(part) < this.#lightnessOf(most) ? part : most),
      seen[0][0],
    )
    const hex = this.#darkThread(hexToLab(this.hexOf(darkest)), skin)
    return hex
      ? [{ ring: smoothRing(convexHull(seen.flatMap(([, middle]) => cornersRound(middle)))), hex }]
      : []
  }

  #isWhiteOn(white: number, skin: number): boolean {
    const [pale, ground] = [hexToLab(this.hexOf(white)), hexToLab(this.hexOf(skin))]
    const isSkin =
      ground.L >= SKIN.darkest &&
      ground.a >= SKIN.red[0] &&
      ground.a <= SKIN.red[1] &&
      ground.b >= SKIN.leastYellow
    return (
      isSkin &&
      pale.L >= ground.L + LIGHTER &&
      Math.hypot(pale.a, pale.b) < GREYER * Math.hypot(ground.a, ground.b)
    )
  }

  #isOnSkin(hull: readonly Point[], skin: number): boolean {
    const { width, height, pixels } = this.found
    const middle = ringCentroid(hull)
    const around = polylineResampled([...hull, hull[0]], PLACES_ROUND).map(({ x, y }) => {
      const column = Math.floor(middle.x + ROUND * (x - middle.x))
      const row = Math.floor(middle.y + ROUND * (y - middle.y))
      return column >= 0 && row >= 0 && column < width && row < height ? pixels[row * width + column] : 0
    })
    return around.filter((part) => part === skin).length >= LEAST_ROUND * around.length
  }

  /** Of the border of a part, what it has with another. The blend between both may have a third colour. */
  #shareOn(part: number, other: number, box: PixelBox): number {
    const { width, pixels, areas } = this.found
    const least = SMALLEST_MM2 * this.perMm ** 2
    const beside = [...this.#pixelsIn(box)]
      .filter(([own]) => own === part)
      .flatMap(([, , pixel]) => [pixel - 1, pixel + 1, pixel - width, pixel + width])
      .map((pixel) => pixels[pixel])
      .filter((next) => next !== part && areas[next] >= least)
    return beside.filter((next) => next === other).length / beside.length
  }

  /** What is beyond the iris that cuts a white in two. */
  #otherHalf(white: number): number[] {
    const own = this.#boxes[white]
    const tall = own.maxY - own.minY
    const { width, pixels, areas } = this.found
    return [...this.#whites]
      .filter((other) => {
        const { minX, maxX, minY, maxY } = this.#boxes[other]
        const [from, to] = minX > own.minX ? [own.maxX, minX] : [maxX, own.minX]
        const row = Math.floor((Math.max(minY, own.minY) + Math.min(maxY, own.maxY)) / 2)
        const between = pixels.subarray(row * width + from, row * width + to)
        return (
          other !== white &&
          !this.#taken.has(other) &&
          Math.min(maxY, own.maxY) - Math.max(minY, own.minY) > SAME_HEIGHT * tall &&
          to > from &&
          to - from < WIDEST_IRIS * tall &&
          between.every((part) => areas[part] < LARGER_SKIN * areas[white])
        )
      })
      .slice(0, 1)
  }

  #boxRound({ minX, maxX, minY, maxY }: PixelBox): PixelBox {
    const tall = Math.max(maxY - minY, LEAST_HEIGHT * (maxX - minX))
    return {
      minX: Math.max(0, Math.floor(minX - BESIDE * tall)),
      maxX: Math.min(this.found.width, Math.ceil(maxX + BESIDE * tall)),
      minY: Math.max(0, Math.floor(minY - ABOVE * tall)),
      maxY: Math.min(this.found.height, Math.ceil(maxY + BELOW * tall)),
    }
  }

  *#pixelsIn({ minX, maxX, minY, maxY }: PixelBox): Generator<[part: number, middle: Point, pixel: number]> {
    const { width, pixels } = this.found
    for (let y = minY; y < maxY; y++)
      for (let x = minX; x < maxX; x++)
        yield [pixels[y * width + x], { x: x + 0.5, y: y + 0.5 }, y * width + x]
  }

  /** The large area that has most of the pixels. */
  #skinIn(box: PixelBox, white: number): number | null {
    const counts = new Map<number, number>()
    for (const [part] of this.#pixelsIn(box)) counts.set(part, (counts.get(part) ?? 0) + 1)
    const least = Math.max(LEAST_SKIN_MM2 * this.perMm ** 2, LARGER_SKIN * this.found.areas[white])
    const isLarge = (part: number) =>
      this.found.areas[part] >= least && lengthOf(this.#boxes[part]) >= LEAST_SKIN_MM * this.perMm
    const [most] = [...counts]
      .filter(([part]) => part > 0 && this.found.areas[part] < Infinity && isLarge(part))
      .sort((a, b) => b[1] - a[1])
    return most?.[0] ?? null
  }

  #cornersOf(parts: ReadonlySet<number>, box: PixelBox): Point[] {
    return [...this.#pixelsIn(box)].flatMap(([part, middle]) => (parts.has(part) ? cornersRound(middle) : []))
  }

  /** The circle that covers most of what is dark, and least of the white and the skin. */
  #dotOf(
    halves: ReadonlySet<number>,
    skin: number,
    box: PixelBox,
    isDark: (part: number) => boolean,
  ): Dot | null {
    const hull = convexHull(this.#cornersOf(halves, box))
    const columns = box.maxX - box.minX
    const weights = Float64Array.from(this.#pixelsIn(box), ([part, middle]) => {
      if (this.#whites.has(part)) return COUNTS.white
      const isWithin = ringContains(hull, middle)
      // a nose or a brow beside the eye is dark, too
      const isOfEye = isWithin || isIn(this.#boxes[part], box)
      if (isDark(part) && isOfEye) return COUNTS.dark
      if (isWithin) return COUNTS.within
      return part === skin || !isOfEye ? COUNTS.skin : COUNTS.other
    })
    const scoreOf = ({ x: middle, y: row, radius }: Dot): number => {
      let score = 0
      for (let y = Math.ceil(row - radius - 0.5); y + 0.5 < row + radius; y++) {
        const half = Math.sqrt(radius ** 2 - (y + 0.5 - row) ** 2)
        for (let x = Math.ceil(middle - half - 0.5); x + 0.5 < middle + half; x++)
          score += weights[(y - box.minY) * columns + x - box.minX]
      }
      return score
    }
    let best: Dot | null = null
    let most = 0
    for (let mm = SMALLEST_DOT_MM; mm <= LARGEST_DOT_MM; mm += DOT_STEP_MM) {
      const radius = mm * this.perMm
      for (let y = box.minY + radius; y <= box.maxY - radius; y++) {
        for (let x = box.minX + radius; x <= box.maxX - radius; x++) {
          const score = scoreOf({ x, y, radius })
          if (score <= most) continue
          most = score
          best = { x, y, radius }
        }
      }
    }
    if (!best) return null
    const covered = this.#coveredBy(best, box)
    const isOfDot = (part: number) => isDark(part) || this.#isIrisOn(skin, hexToLab(this.hexOf(part)))
    return covered.filter(([part]) => isOfDot(part)).length >= LEAST_DARK * covered.length ? best : null
  }

  /** What the lids leave of a dot, if thread can show it. */
  #seenOf(dot: Dot, halves: ReadonlySet<number>, skin: number, box: PixelBox): readonly Point[] {
    const white = convexHull(this.#cornersOf(halves, box))
    const seen = this.#coveredBy(dot, box).filter(
      ([part, middle]) => part !== skin || ringContains(white, middle),
    )
    const ring = smoothRing(convexHull(seen.flatMap(([, middle]) => cornersRound(middle))))
    const least = Math.PI * (SMALLEST_DOT_MM * this.perMm) ** 2
    return Math.abs(ringArea(ring)) < least ? circleRing(dot, dot.radius, 24) : ring
  }

  #coveredBy = ({ x, y, radius }: Dot, box: PixelBox) =>
    [...this.#pixelsIn(box)].filter(([, middle]) => Math.hypot(middle.x - x, middle.y - y) <= radius)

  /** The colours found beneath a dot, the darkest first. */
  #coloursOf(dot: Dot, box: PixelBox, skin: number): SeenColour[] {
    return this.#coveredBy(dot, box)
      .filter(([part]) => part !== skin && this.#lightnessOf(part) <= LIGHTEST_IRIS)
      .map(([part, place]) => ({ place, lab: hexToLab(this.hexOf(part)) }))
      .sort((one, other) => one.lab.L - other.lab.L)
  }

  /** A grey iris for a brown one would look blind: then all of it is a pupil. */
  #dotThread(seen: readonly SeenColour[], skin: number): string | undefined {
    if (seen.length === 0) return undefined
    const most = seen[Math.floor(PUPIL_SHARE * seen.length)].lab
    const hex = this.#nearestThread(most, (lab) => this.#isIrisOn(skin, lab))
    if (!hex) return this.#darkThread(seen[0].lab, skin)
    const iris = hexToLab(hex)
    const isGrey = Math.hypot(iris.a, iris.b) < LEAST_HUE * Math.hypot(most.a, most.b)
    return isGrey || labDistance(iris, most) > OTHER_IRIS ? this.#darkThread(seen[0].lab, skin) : hex
  }

  #pupilOn(dot: Dot, iris: string, seen: readonly SeenColour[], skin: number): Layer[] {
    const smallest = SMALLEST_DOT_MM * this.perMm
    const dark = seen.filter(({ lab }) => lab.L < PUPIL * hexToLab(iris).L)
    const hex = dark.length > 0 && this.#darkThread(dark[0].lab, skin)
    if (!hex || hex === iris || dot.radius < LEAST_IRIS * smallest) return []
    const mean = (axis: 'x' | 'y') => dark.reduce((sum, { place }) => sum + place[axis], 0) / dark.length
    const radius = Math.max(smallest, Math.min(dot.radius / LEAST_IRIS, Math.sqrt(dark.length / Math.PI)))
    const middle = { x: (dot.x + mean('x')) / 2, y: (dot.y + mean('y')) / 2 }
    return [{ ring: circleRing(middle, radius, 24), hex }]
  }

  #darkThread(seen: Lab, skin: number): string | undefined {
    const most = Math.min(DARK, this.#lightnessOf(skin) - DARKER)
    return this.#nearestThread(seen, (lab) => lab.L <= most)
  }

  /** On dark skin an iris may be the lighter one of both. */
  #isIrisOn(skin: number, lab: Lab): boolean {
    return lab.L <= LIGHTEST_IRIS && labDistance(lab, hexToLab(this.hexOf(skin))) >= UNLIKE_SKIN
  }

  #nearestThread(seen: Lab, isFit: (thread: Lab) => boolean): string | undefined {
    const distance = (hex: string) => labDistance(hexToLab(hex), seen)
    return this.picture.threads
      .filter((hex) => isFit(hexToLab(hex)))
      .sort((a, b) => distance(a) - distance(b))[0]
  }

  /** Compression lends a small white the hue of the skin. */
  #whiteThread(white: number): string {
    const own = this.hexOf(white)
    const whitest = this.picture.colours.reduce(
      (most, hex) => (hexToLab(hex).L > hexToLab(most).L ? hex : most),
      own,
    )
    const { a, b } = hexToLab(whitest)
    return Math.hypot(a, b) < WHITE_HUE ? whitest : own
  }
}

const cornersRound = ({ x, y }: Point): Point[] =>
  [-0.5, 0.5].flatMap((across) => [-0.5, 0.5].map((down) => ({ x: x + across, y: y + down })))

function smoothRing(ring: readonly Point[]): readonly Point[] {
  const evenly = polylineResampled([...ring, ring[0]], Math.round(ringLength(ring)) + 1).slice(0, -1)
  return smoothLine(evenly, true, 1)
}

const lengthOf = ({ minX, minY, maxX, maxY }: PixelBox): number => Math.max(maxX - minX, maxY - minY)

const isIn = (inner: PixelBox, outer: PixelBox): boolean =>
  inner.minX >= outer.minX && inner.maxX <= outer.maxX && inner.minY >= outer.minY && inner.maxY <= outer.maxY
