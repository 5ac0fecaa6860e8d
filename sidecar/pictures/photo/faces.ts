// Where a photo shows faces: squares whose edges run as in a face, agreed on by many of much the same place and size, and
// that show more skin than what lies round them. Faces from the side and very small ones aren't found.
import { angleVector } from '../../../src/shared/geometry/angle'
import type { Point } from '../../../src/shared/geometry/point'
import type { Lab } from '../../../src/shared/threads/colour'
import { between, skinLikeness } from './face-colours'
import { type FaceSquare, faceSquares, type Lightness } from './face-edges'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

export interface Face {
  /** Of its middle, in millimetres on the cloth. */
  readonly x: number
  readonly y: number
  /** From the hair to the chin. */
  readonly height: number
}

const WIDTH = 0.75
/** From the middle of a face, where its edge is 1: up to the first it counts in full, from the second on not at all. */
const EDGE = [0.9, 1.25]

/** How much of each cell is face. */
export function faceCells(photo: PhotoRows, faces: readonly Face[]): Float32Array {
  const { rows, columns, rowMm, cellMm, inside, onCloth } = photo
  const shares = new Float32Array(rows * columns)
  for (let cell = 0; cell < shares.length; cell++) {
    if (!inside[cell]) continue
    const place = onCloth((cell % columns) * cellMm, Math.floor(cell / columns) * rowMm)
    for (const { x, y, height } of faces) {
      const off = Math.hypot((place.x - x) / WIDTH, place.y - y) / (height / 2)
      shares[cell] = Math.max(shares[cell], between(off, EDGE[1], EDGE[0]))
    }
  }
  return shares
}

/** How far below the middle of a face its mouth is looked for, and how high that place is, in heights of the face: heads lean. */
const MOUTH = { below: 0.25, height: 0.4 }

/** How much of each cell may be a mouth. */
export function mouthCells(photo: PhotoRows, faces: readonly Face[]): Float32Array {
  const { below, height: share } = MOUTH
  return faceCells(
    photo,
    faces.map(({ x, y, height }) => ({ x, y: y + below * height, height: share * height })),
  )
}

/** The photo is looked at with so many pixels along its longer side. */
const PIXELS = 160
/** From the middle of the forehead to the chin, as shares of the longer and the shorter side. */
const SMALLEST = 0.16
const LARGEST = 1.1
/** A face is as much higher than that. */
const HEIGHT = 1.12
/** Squares less likely than this have no say. */
const LEAST_LIKENESS = -1.2
/** Squares agree when their places differ by less than this share of their size, and their sizes by less than this factor. */
const SAME_PLACE = 0.16
const SAME_SIZE = 1.4
const MOST_SQUARES = 200
/** What skin says beside the agreement of squares, and what both come to, at least: a painted dog stays just below. */
const SKIN_SAYS = 0.5
const LEAST_SCORE = 1.78
/** How much of a face is skin, or so pale that it may be. */
const LEAST_SKIN = 0.3
/** Colourfulness: up to the first any colour may be skin, from the second on only that of skin. */
const PALE = [8, 12]
/** In coloured light, skin may have the colour of the whole photo. So near to it is the same: cosines between the hues. */
const LIT = [0.3, 0.6]

/** Heads lean: photos are looked at upright and turned by so many degrees. The more, the likelier it's something else. */
const TILTS = [0, -10, 10, -20, 20, -30, 30]
const TILT_PRICE = 0.03

export function foundFaces(photo: PhotoRows): Face[] {
  const scored = TILTS.flatMap((tilt) => facesAt(photo, tilt)).sort((a, b) => b.score - a.score)
  const faces: typeof scored = []
  for (const face of scored) {
    const isNew = faces.every(
      ({ x, y, height }) => Math.hypot(face.x - x, face.y - y) > (0.6 * (face.height + height)) / HEIGHT,
    )
    if (isNew) faces.push(face)
  }
  return faces
}

function facesAt(photo: PhotoRows, tilt: number): (Face & { readonly score: number })[] {
  const small = smallPhoto(photo, tilt)
  const { width, height, pixelMm } = small
  const squares = faceSquares(small, SMALLEST * PIXELS, LARGEST * Math.min(width, height), LEAST_LIKENESS)
  const skin = shares(small, small.skin)
  const pale = shares(small, small.pale)
  return agreed(squares)
    .map((square) => ({
      ...small.onCloth(square.x, square.y),
      height: HEIGHT * square.size * pixelMm,
      score: Math.log(square.votes) + SKIN_SAYS * skinScore(square, skin, pale) - TILT_PRICE * Math.abs(tilt),
    }))
    .filter(({ score }) => score >= LEAST_SCORE)
}

interface Agreed {
  readonly x: number
  readonly y: number
  readonly size: number
  readonly votes: number
}

/** The likeliest squares, each moved to the middle of those that agree with it. */
function agreed(squares: readonly FaceSquare[]): Agreed[] {
  const voting = squares.map((square) => ({
    ...square,
    scale: Math.log(square.size),
    vote: (square.likeness - LEAST_LIKENESS) ** 1.5,
  }))
  return voting
    .toSorted((a, b) => b.vote - a.vote)
    .slice(0, MOST_SQUARES)
    .map((own) => {
      let [votes, x, y, scale] = [0, 0, 0, 0]
      for (const other of voting) {
        const off =
          Math.hypot(other.x - own.x, other.y - own.y) ** 2 / (SAME_PLACE * own.size) ** 2 +
          ((other.scale - own.scale) / Math.log(SAME_SIZE)) ** 2
        if (off > 16) continue
        const vote = other.vote * Math.exp(-off / 2)
        votes += vote
        x += vote * other.x
        y += vote * other.y
        scale += vote * other.scale
      }
      return { votes, x: x / votes, y: y / votes, size: Math.exp(scale / votes) }
    })
}

type SkinShare = (left: number, top: number, right: number, bottom: number) => number

/** How much more skin a face shows than what lies beside and above it. */
function skinScore({ x, y, size }: Agreed, skin: SkinShare, pale: SkinShare): number {
  const part = (left: number, top: number, right: number, bottom: number) =>
    [x + left * size, y + top * size, x + right * size, y + bottom * size] as const
  const share = (...sides: Parameters<typeof part>) => skin(...part(...sides))
  const own = share(-0.32, -0.35, 0.32, 0.35)
  if (own + pale(...part(-0.32, -0.35, 0.32, 0.35)) < LEAST_SKIN) return -Infinity
  return (
    own - (share(-0.9, -0.5, -0.58, 0.3) + share(0.58, -0.5, 0.9, 0.3) + share(-0.35, -1.1, 0.35, -0.75)) / 3
  )
}

interface SmallPhoto extends Lightness {
  readonly pixelMm: number
  /** The place in the photo of a pixel. */
  readonly onCloth: (x: number, y: number) => Point
  readonly skin: Float32Array
  /** Where there is hardly any colour, or that of the light: what is seen there may be skin or not. */
  readonly pale: Float32Array
}

/** Each pixel is the mean of so many places along both sides. */
const PLACES = 2

/** Turned by `tilt` from upright, however the rows lie. */
function smallPhoto(
  { rows, columns, rowMm, cellMm, inside, light: cells, onCloth, inRows }: PhotoRows,
  tilt: number,
): SmallPhoto {
  const middle = onCloth((columns * cellMm) / 2, (rows * rowMm) / 2)
  const pixelMm = (2 * Math.max(middle.x, middle.y)) / PIXELS
  const width = Math.max(2, Math.round((2 * middle.x) / pixelMm))
  const height = Math.max(2, Math.round((2 * middle.y) / pixelMm))
  const { x: cos, y: sin } = angleVector(tilt)
  const turned = (x: number, y: number): Point => {
    const [right, down] = [x * pixelMm - middle.x, y * pixelMm - middle.y]
    return { x: middle.x + right * cos - down * sin, y: middle.y + right * sin + down * cos }
  }
  const values = new Float32Array(width * height)
  const skin = new Float32Array(width * height)
  const colours: Lab[] = []
  const mixed = new Float32Array(3)
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0; x < width; x++, pixel++) {
      mixed.fill(0)
      for (let i = 0; i < PLACES ** 2; i++) {
        const at = turned(x + ((i % PLACES) + 0.5) / PLACES, y + (Math.floor(i / PLACES) + 0.5) / PLACES)
        const place = inRows(at.x, at.y)
        const row = Math.max(0, Math.min(rows - 1, Math.floor(place.y / rowMm)))
        const column = Math.max(0, Math.min(columns - 1, Math.floor(place.x / cellMm)))
        const cell = row * columns + column
        for (let k = 0; k < 3; k++) mixed[k] += (inside[cell] ? cells[cell * 3 + k] : 1) / PLACES ** 2
      }
      const lab = labOfLight(mixed[0], mixed[1], mixed[2])
      values[pixel] = (lab.L + 16) / 116
      skin[pixel] = skinLikeness(lab)
      colours.push(lab)
    }
  }
  const light = colours.reduce((sum, { a, b }) => ({ a: sum.a + a, b: sum.b + b }), { a: 0, b: 0 })
  const pale = Float32Array.from(colours, ({ a, b }, pixel) => {
    const colourful = Math.hypot(a, b)
    const alike = (a * light.a + b * light.b) / (colourful * Math.hypot(light.a, light.b) || 1)
    const unknown = Math.max(between(colourful, PALE[1], PALE[0]), between(alike, LIT[0], LIT[1]))
    return (1 - skin[pixel]) * unknown
  })
  return { width, height, pixelMm, onCloth: turned, values, skin, pale }
}

/** Answers the share of skin in any box at once. Outside the photo there is none. */
function shares({ width, height }: SmallPhoto, skin: Float32Array): SkinShare {
  const line = width + 1
  const total = new Float64Array(line * (height + 1))
  for (let y = 0; y < height; y++) {
    for (let x = 0, sum = 0; x < width; x++) {
      sum += skin[y * width + x]
      total[(y + 1) * line + x + 1] = total[y * line + x + 1] + sum
    }
  }
  const within = (value: number, most: number) => Math.max(0, Math.min(most, Math.round(value)))
  return (left, top, right, bottom) => {
    const [x0, x1] = [within(left, width), within(right, width)]
    const [y0, y1] = [within(top, height) * line, within(bottom, height) * line]
    return (
      (total[y1 + x1] - total[y0 + x1] - total[y1 + x0] + total[y0 + x0]) / ((right - left) * (bottom - top))
    )
  }
}
