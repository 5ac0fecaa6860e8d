// Eyes as an illustrator draws them, before their lines are looked for: the iris dark, and a light place on either side of it.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { closed, distanceFrom } from './face-areas'
import { between } from './face-colours'
import type { FaceParts } from './face-parts'
import { type FaceView, faceView, mean, paintOver } from './face-view'
import type { LightField } from './resampled'
import type { KnownFace } from './retouched'

/** An eye that is open, on the cloth in millimetres. */
export interface OpenEye {
  /** Round it from its left corner over the upper lid. */
  readonly ring: readonly Point[]
  readonly brow: readonly Point[]
  readonly iris: Point
  readonly radius: number
  /** Of its face, from the eyes to the mouth. */
  readonly size: number
}

export interface DrawnEyes {
  readonly photo: LightField
  /** Those of each face, the clearest first. */
  readonly eyes: readonly (readonly OpenEye[])[]
}

export function drawnEyes(photo: LightField, pixelMm: number, faces: readonly KnownFace[]): DrawnEyes {
  if (!faces.some(({ parts }) => parts)) return { photo, eyes: [] }
  const light = Float32Array.from(photo.light)
  const eyes = faces.flatMap(({ parts }) => {
    if (!parts) return []
    const view = faceView({ ...photo, light }, pixelMm, parts)
    const open = foundEyes(view, parts)
    for (const eye of open) paintEye(view, eye)
    paintOver(light, view)
    const place = ({ x, y }: Point) => ({
      x: (x + view.left + 0.5) * pixelMm,
      y: (y + view.top + 0.5) * pixelMm,
    })
    return [
      open
        .filter(({ sure }) => sure > SURE)
        .map(({ ring, brow, iris }) => ({
          ring: ring.map(place),
          brow,
          iris: place(iris),
          radius: iris.radius * pixelMm,
          size: view.reach(1) * pixelMm,
        })),
    ]
  })
  return { photo: { ...photo, light }, eyes }
}

/** The radius of an iris, in sizes of a face, and where it may lie: in widths of the eye along it and across. */
const IRISES = [0.075, 0.085, 0.095]
const ALONG = [-0.3, -0.25, -0.2, -0.15, -0.1, -0.05, 0, 0.05, 0.1, 0.15, 0.2, 0.25, 0.3]
const ACROSS = [-0.12, -0.08, -0.04, 0, 0.04, 0.08, 0.12]
/** It is told from what lies round it up to so many radii. */
const BESIDE = 1.8
/** So many steps darker than that is one that may be there, and one that surely is: alone, and beside a clear one. */
const SEEN = [6, 12]
const SEEN_BESIDE = [3, 6]
const SURE = 0.5
/** How softly an eye ends at its lids, in sizes of a face. */
const LIDS = 0.02

interface Iris extends Point {
  readonly radius: number
  /** How much darker it is than what lies beside it, and how light it is. */
  readonly darker: number
  readonly L: number
}

/** In pixels of the view, but its brow lies on the cloth. */
interface FoundEye {
  readonly ring: readonly Point[]
  readonly brow: readonly Point[]
  readonly pixels: readonly EyePixel[]
  readonly iris: Iris
  readonly sure: number
}

interface EyePixel extends Point {
  readonly at: number
  readonly share: number
}

function foundEyes(view: FaceView, { eyes, brows }: FaceParts): FoundEye[] {
  const found = eyes
    .flatMap((onCloth, side) => {
      const ring = onCloth.map(view.toView)
      const pixels = pixelsWithin(view, ring)
      const iris = darkestDisc(view, ring, pixels)
      return iris ? [{ ring, brow: brows[side], pixels, iris }] : []
    })
    .sort((one, other) => other.iris.darker - one.iris.darker)
  const [none, all] = found[0]?.iris.darker > SEEN[1] ? SEEN_BESIDE : SEEN
  return found.map((eye) => ({ ...eye, sure: between(eye.iris.darker, none, all) }))
}

function pixelsWithin({ width, height, reach }: FaceView, ring: readonly Point[]): EyePixel[] {
  const soft = LIDS * reach(1)
  const lids = closed(ring)
  const range = (values: readonly number[], count: number): [first: number, last: number] => [
    Math.max(0, Math.floor(Math.min(...values) - soft)),
    Math.min(count - 1, Math.ceil(Math.max(...values) + soft)),
  ]
  const [left, right] = range(
    ring.map(({ x }) => x),
    width,
  )
  const [top, bottom] = range(
    ring.map(({ y }) => y),
    height,
  )
  const pixels: EyePixel[] = []
  for (let y = top; y <= bottom; y++) {
    for (let x = left; x <= right; x++) {
      const share = between(distanceFrom(lids, { x, y }), soft, 0)
      if (share > 0) pixels.push({ x, y, at: y * width + x, share })
    }
  }
  return pixels
}

function darkestDisc(
  { L, reach }: FaceView,
  ring: readonly Point[],
  pixels: readonly EyePixel[],
): Iris | null {
  const [left, right] = [ring[0], ring[3]]
  const middle = pointMiddle(left, right)
  const [dx, dy] = [right.x - left.x, right.y - left.y]
  const tone = (within: readonly EyePixel[]) => {
    const all = within.reduce((sum, { share }) => sum + share, 0)
    return within.reduce((sum, { share, at }) => sum + share * L[at], 0) / all
  }
  let best: Iris | null = null
  for (const radius of IRISES.map((share) => share * reach(1))) {
    for (const along of ALONG) {
      for (const across of ACROSS) {
        const place = { x: middle.x + along * dx - across * dy, y: middle.y + along * dy + across * dx }
        const near = pixels.filter((pixel) => pointDistance(pixel, place) <= BESIDE * radius)
        const own = tone(near.filter((pixel) => pointDistance(pixel, place) <= radius))
        const darker = tone(near.filter((pixel) => pointDistance(pixel, place) > radius)) - own
        // Where there is nothing within it or beside it, it isn't a number.
        if (darker > (best?.darker ?? -Infinity)) best = { ...place, radius, darker, L: own }
      }
    }
  }
  return best
}

/** How far round an iris skin is looked at, in sizes of a face, and how many steps lighter the white of an eye becomes. */
const SKIN = 0.35
const LIGHTER = 10
const LIGHTEST = 96
/** How far it goes there, and loses its colour. */
const WHITER = 0.75
const GREYER = 0.6
/** It begins at so many radii of the iris, and where it is so much lighter on the way from that to the lightest. */
const EDGE = [1, 1.15]
const WHITE = [0.25, 0.65]
/** So much of an iris' lightness goes, unless it is a light one. What is nearly as light as the white, or lighter, is a catch of light. */
const DARKER = 0.3
const LIGHT_IRIS = [33, 25]
const CATCH = [-5, 10]
const BRIGHT_SHARE = 0.75

function paintEye(view: FaceView, { pixels, iris, sure }: FoundEye): void {
  const { L, a, b } = view
  const whiteL = Math.min(LIGHTEST, skinBeside(view, iris) + LIGHTER)
  const beside = pixels.filter((pixel) => pointDistance(pixel, iris) > iris.radius).map(({ at }) => L[at])
  const bright = beside.sort((one, other) => one - other)[Math.floor(BRIGHT_SHARE * beside.length)] ?? iris.L
  const darker = DARKER * between(iris.L, LIGHT_IRIS[0], LIGHT_IRIS[1])
  for (const { at, share, ...place } of pixels) {
    const outside = between(pointDistance(place, iris) / iris.radius, EDGE[0], EDGE[1])
    const isBright = between((L[at] - iris.L) / Math.max(1, bright - iris.L), WHITE[0], WHITE[1])
    const white = sure * share * outside * isBright
    const dark = sure * share * (1 - outside) * between(L[at] - bright, CATCH[1], CATCH[0])
    L[at] += WHITER * white * Math.max(0, whiteL - L[at]) - darker * dark * L[at]
    a[at] *= 1 - GREYER * white
    b[at] *= 1 - GREYER * white
  }
}

/** How light it is near an iris. */
function skinBeside({ L, skin, face, width, reach }: FaceView, iris: Iris): number {
  const near = skin.map((share, at) => {
    const off = Math.hypot((at % width) - iris.x, Math.floor(at / width) - iris.y)
    return off <= reach(SKIN) ? share * face[at] : 0
  })
  return mean(L, near)
}
