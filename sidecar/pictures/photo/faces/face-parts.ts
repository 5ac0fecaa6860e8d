// Where a face's jaw, brows, nose, eyes and lips are. A small learnt network looks at the whole face first, then closer at each eye
// and at the mouth.
import type { Point } from '../../../../src/shared/geometry/point'
import type { PhotoRows } from '../light/photo-rows'
import { LOOK_CELLS, type LookName, look } from './face-parts-looks'
import { seenIn } from './face-parts-seen'
import type { Face } from './faces'

/** Places on the cloth in mm, as seen from the front from left to right. */
export interface FaceParts {
  /** From temple to temple round the chin. */
  readonly jaw: readonly Point[]
  readonly brows: readonly [readonly Point[], readonly Point[]]
  /** Down the ridge, then along below the tip. */
  readonly nose: readonly Point[]
  /** Round each from its left corner over the upper lid. */
  readonly eyes: readonly [readonly Point[], readonly Point[]]
  /** Round their outside from the left corner over the upper lip. */
  readonly lips: readonly Point[]
  /** Round their inside alike. */
  readonly mouth: readonly Point[]
}

/** Where each part lies among all marks. */
const PARTS = {
  jaw: [0, 17],
  brows: [17, 22, 27],
  nose: [27, 36],
  eyes: [36, 42, 48],
  lips: [48, 60],
  mouth: [60, 68],
} as const

interface Part {
  readonly name: LookName
  readonly isMirrored?: true
}
interface CloserPart extends Part {
  /** The marks that a look at it tells, and those in whose middle it lies. */
  readonly tells: readonly number[]
  readonly around: readonly number[]
}
const FACE: Part = { name: 'face' }
/** An eye with its brow, the other one, and the lips with what lies below the nose. */
const CLOSER: readonly CloserPart[] = [
  { name: 'eye', tells: [17, 18, 19, 20, 21, 36, 37, 38, 39, 40, 41], around: range(36, 42) },
  {
    name: 'eye',
    isMirrored: true,
    tells: [26, 25, 24, 23, 22, 45, 44, 43, 42, 47, 46],
    around: range(42, 48),
  },
  { name: 'lips', tells: [...range(31, 36), ...range(48, 68)], around: range(48, 60) },
]

/** Where a face or a part of it lies, how far the face's chin lies below its brows, and how it leans, in radians. */
interface Place extends Point {
  readonly size: number
  readonly lean: number
}

/** A found face is so much higher than from brows to chin, and its middle lies so far above theirs. */
const FOUND = { height: 1.25, above: 0.185 }
/** Sides of the squares that are looked at, in sizes of the face. */
const REACH: Readonly<Record<LookName, number>> = { face: 1.7, eye: 0.58, lips: 0.76 }
/** The mean of several looks counts: from so much farther, and leaning by so much more. */
const LOOKS = [
  [1, 0],
  [1.1, -0.1],
  [0.9, 0.1],
] as const
/** Where there is no face, or one that can't be made out, looks differ by more than this in all, in sizes of the face. */
const MOST_SPREAD = 0.1
/** Without a face, they hardly ever agree so well twice: the second time from where its parts seem to be. */
const CLEAR_SPREAD = 0.078

/** Null when they can't be made out, or there is no face. */
export function faceParts(photo: PhotoRows, face: Face): FaceParts | null {
  const { marks, spread } = madeOut(photo, placeOfFace(face, 0))
  return spread > MOST_SPREAD ? null : parted(marks)
}

/** What may be a face: it lies where its parts seem to be. */
export interface SeemingFace extends Face {
  readonly parts: FaceParts
  /** How far looks at them differ, in sizes of the face: 0 when they are made out clearly. */
  readonly spread: number
}

/** `lean` is in radians. */
export function seemingFace(photo: PhotoRows, face: Face, lean: number): SeemingFace {
  const first = madeOut(photo, placeOfFace(face, lean))
  if (first.spread > MOST_SPREAD) return seemingAt(first)
  const again = madeOut(photo, placeOf(first.marks))
  const spread = (first.spread + again.spread) / 2
  return seemingAt({ ...again, spread: spread > CLEAR_SPREAD ? spread : 0 })
}

const seemingAt = ({ marks, spread }: MadeOut): SeemingFace => ({
  ...faceAt(placeOf(marks)),
  parts: parted(marks),
  spread,
})

interface MadeOut {
  readonly marks: readonly Point[]
  /** How far the looks differ in all. */
  readonly spread: number
}

function madeOut(photo: PhotoRows, from: Place): MadeOut {
  const first = looked(photo, FACE, from, LOOKS)
  const whole = looked(photo, FACE, placeOf(first.marks), LOOKS)
  const place = placeOf(whole.marks)
  const marks = [...whole.marks]
  let spread = first.spread + whole.spread
  for (const part of CLOSER) {
    // Its middle isn't well known at first.
    for (const looks of [LOOKS.slice(0, 1), LOOKS]) {
      const near = looked(photo, part, { ...place, ...middle(part.around.map((i) => marks[i])) }, looks)
      for (const [i, mark] of near.marks.entries()) marks[part.tells[i]] = mark
      spread += near.spread
    }
  }
  return { marks, spread }
}

function placeOfFace({ x, y, height }: Face, lean: number): Place {
  const size = height / FOUND.height
  const down = turned({ x: 0, y: FOUND.above * size }, lean)
  return { x: x + down.x, y: y + down.y, size, lean }
}

function faceAt({ x, y, size, lean }: Place): Face {
  const up = turned({ x: 0, y: -FOUND.above * size }, lean)
  return { x: x + up.x, y: y + up.y, height: size * FOUND.height }
}

function parted(marks: readonly Point[]): FaceParts {
  const part = ([from, to]: readonly [number, number]) => marks.slice(from, to)
  const pair = ([from, between, to]: readonly [number, number, number]) =>
    [marks.slice(from, between), marks.slice(between, to)] as const
  return {
    jaw: part(PARTS.jaw),
    brows: pair(PARTS.brows),
    nose: part(PARTS.nose),
    eyes: pair(PARTS.eyes),
    lips: part(PARTS.lips),
    mouth: part(PARTS.mouth),
  }
}

function placeOf(marks: readonly Point[]): Place {
  const [from, between, to] = PARTS.eyes
  const [one, other] = [middle(marks.slice(from, between)), middle(marks.slice(between, to))]
  const lean = Math.atan2(other.y - one.y, other.x - one.x)
  const upright = marks.map((mark) => turned(mark, -lean))
  const [x, y] = (['x', 'y'] as const).map((axis) => {
    const places = upright.map((mark) => mark[axis])
    return [Math.min(...places), Math.max(...places)]
  })
  return { ...turned({ x: (x[0] + x[1]) / 2, y: (y[0] + y[1]) / 2 }, lean), size: y[1] - y[0], lean }
}

function turned({ x, y }: Point, angle: number): Point {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  return { x: x * cos - y * sin, y: x * sin + y * cos }
}

function middle(places: readonly Point[]): Point {
  return {
    x: places.reduce((sum, { x }) => sum + x, 0) / places.length,
    y: places.reduce((sum, { y }) => sum + y, 0) / places.length,
  }
}

interface Looked {
  readonly marks: readonly Point[]
  /** How far the looks lie from their mean, in sizes of the face. */
  readonly spread: number
}

function looked(
  photo: PhotoRows,
  { name, isMirrored }: Part,
  place: Place,
  from: readonly (readonly [farther: number, leaning: number])[],
): Looked {
  const looks = from.map(([farther, leaning]) => {
    const half = (farther * REACH[name] * place.size) / 2
    const lean = place.lean + leaning
    const onCloth = (u: number, v: number): Point => {
      const { x, y } = turned({ x: (isMirrored ? -u : u) * half, y: v * half }, lean)
      return { x: place.x + x, y: place.y + y }
    }
    const marks = look(name, seenIn(photo, onCloth, LOOK_CELLS[name], (2 * half) / LOOK_CELLS[name]))
    return Array.from({ length: marks.length / 2 }, (_, i) => onCloth(marks[2 * i], marks[2 * i + 1]))
  })
  const marks = looks[0].map((_, i) => middle(looks.map((places) => places[i])))
  const offs = looks.flatMap((places) =>
    places.map(({ x, y }, i) => Math.hypot(x - marks[i].x, y - marks[i].y)),
  )
  return { marks, spread: offs.reduce((sum, off) => sum + off, 0) / offs.length / place.size }
}

function range(from: number, to: number): number[] {
  return Array.from({ length: to - from }, (_, i) => from + i)
}
