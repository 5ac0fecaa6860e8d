// Where a photo shows faces: squares whose edges run as in a face, agreed on by many of much the same place and size, and
// that show more skin than what lies round them. Few faces right from the side are found, and no very small ones.

import { remembered } from '../../../../src/shared/remembered'
import type { PhotoRows } from '../light/photo-rows'
import { between } from './face-colours'
import { eachLikelySquare, type FaceSquare } from './face-edges'
import { faceLikeness } from './face-likeness'
import { PIXELS, type SkinShare, shares, smallPhoto } from './small-photo'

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

/** From the middle of the forehead to the chin, as shares of the longer and the shorter side. */
const SMALLEST = 0.16
const LARGEST = 1.1
/** A face is as much higher than that. */
const HEIGHT = 1.12
/** Squares agree when their places differ by less than this share of their size, and their sizes by less than this factor. */
const SAME_PLACE = 0.16
const SAME_SIZE = 1.4
const MOST_SQUARES = 200
/** What skin says beside the agreement of squares. */
const SKIN_SAYS = 0.5
/**
 * Squares are judged twice, and either finds faces that the other misses. Less likely ones have no say; the second figure is what
 * their agreement and skin come to, at least: a painted dog stays just below at a glance, white tendrils in a closer look.
 */
const GLANCE = { leastLikeness: -1.2, leastScore: 1.78 }
const CLOSER_LOOK = { leastLikeness: 0, leastScore: 3.3 }
/** How much of a face is skin, or so pale that it may be. */
const LEAST_SKIN = 0.3
/** Heads lean: photos are looked at upright and turned by so many degrees. The more, the likelier it's something else. */
const TILTS = [0, -10, 10, -20, 20, -30, 30]
const TILT_PRICE = 0.03
/** What scores less is no face. */
const LEAST_SCORE = -1.6
/** Of two whose places differ by less than this share of their height, and their heights by less than this factor, one is enough. */
const MUCH_THE_SAME = { place: 0.25, height: 1.35 }

export interface LikelyFace extends Face {
  /** From 0 on it is sure. */
  readonly score: number
  /** In radians. */
  readonly lean: number
}

/** The likeliest first. Several may lie over one another, larger and smaller. */
export const likelyFaces = remembered((photo: PhotoRows): readonly LikelyFace[] => {
  const scored = TILTS.flatMap((tilt) => facesAt(photo, tilt)).sort((a, b) => b.score - a.score)
  const faces: typeof scored = []
  for (const face of scored) if (!faces.some((other) => isMuchTheSame(face, other))) faces.push(face)
  return faces
})

function isMuchTheSame(one: Face, other: Face): boolean {
  const off = Math.hypot(one.x - other.x, one.y - other.y) / Math.min(one.height, other.height)
  const larger = Math.max(one.height / other.height, other.height / one.height)
  return off < MUCH_THE_SAME.place && larger < MUCH_THE_SAME.height
}

function facesAt(photo: PhotoRows, tilt: number): LikelyFace[] {
  const small = smallPhoto(photo, tilt)
  const { width, height, pixelMm } = small
  const glanced: FaceSquare[] = []
  const looked: FaceSquare[] = []
  eachLikelySquare(small, SMALLEST * PIXELS, LARGEST * Math.min(width, height), (square, edges) => {
    if (square.likeness >= GLANCE.leastLikeness) glanced.push(square)
    const likeness = faceLikeness(edges)
    if (likeness >= CLOSER_LOOK.leastLikeness) looked.push({ ...square, likeness })
  })
  const skin = shares(small, small.skin)
  const pale = shares(small, small.pale)
  const faces = (squares: readonly FaceSquare[], { leastLikeness, leastScore }: typeof GLANCE) =>
    agreed(squares, leastLikeness).map((square) => ({
      ...small.onCloth(square.x, square.y),
      height: HEIGHT * square.size * pixelMm,
      lean: (tilt * Math.PI) / 180,
      score:
        Math.log(square.votes) +
        SKIN_SAYS * skinScore(square, skin, pale) -
        TILT_PRICE * Math.abs(tilt) -
        leastScore,
    }))
  return [...faces(glanced, GLANCE), ...faces(looked, CLOSER_LOOK)].filter(
    ({ score }) => score >= LEAST_SCORE,
  )
}

interface Agreed {
  readonly x: number
  readonly y: number
  readonly size: number
  readonly votes: number
}

/** The likeliest squares, each moved to the middle of those that agree with it. */
function agreed(squares: readonly FaceSquare[], leastLikeness: number): Agreed[] {
  const voting = squares.map((square) => ({
    ...square,
    scale: Math.log(square.size),
    vote: (square.likeness - leastLikeness) ** 1.5,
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
