// Where a face's jaw, brows, nose, eyes and lips are. A small learnt network looks at the whole face first, then closer at each eye
// and at the mouth.
import type { Point } from '../../../src/shared/geometry/point'
import { LOOK_CELLS, type LookName, look, type Planes } from './face-parts-looks'
import type { Face } from './faces'
import type { PhotoRows } from './photo-rows'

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
const range = (from: number, to: number) => Array.from({ length: to - from }, (_, i) => from + i)
/** What the closer looks tell: a brow and the eye below it, what lies below the nose, and the lips. */
const EYE_MARKS = [...range(17, 22), ...range(36, 42)]
const LIPS_MARKS = [...range(31, 36), ...range(48, 68)]
/** Which mark is which in a mirror. */
// biome-ignore format: as the parts of a face
const MIRRORED = [
  16, 15, 14, 13, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0,
  26, 25, 24, 23, 22, 21, 20, 19, 18, 17,
  27, 28, 29, 30, 35, 34, 33, 32, 31,
  45, 44, 43, 42, 47, 46, 39, 38, 37, 36, 41, 40,
  54, 53, 52, 51, 50, 49, 48, 59, 58, 57, 56, 55,
  64, 63, 62, 61, 60, 67, 66, 65,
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
/** The mean of several looks counts: from so much nearer, and leaning by so much more. */
const LOOKS = [
  [1, 0],
  [0.94, 0.05],
  [1.06, -0.05],
] as const

/** Where there is no face, or one that can't be made out, looks differ by more than this, in sizes of the face. */
const MOST_SPREAD = 0.037

/** Null when they can't be made out, or there is no face. */
export function faceParts(photo: PhotoRows, face: Face): FaceParts | null {
  const size = face.height / FOUND.height
  const first = looked(photo, 'face', { x: face.x, y: face.y + FOUND.above * size, size, lean: 0 })
  const whole = looked(photo, 'face', placeOf(first.marks))
  if (first.spread + whole.spread > MOST_SPREAD) return null
  const place = placeOf(whole.marks)
  const near = (name: LookName, [from, to]: readonly [number, number], isMirrored = false) =>
    looked(photo, name, { ...place, ...middle(whole.marks.slice(from, to)) }, isMirrored)
  const [start, between, end] = PARTS.eyes
  const one = near('eye', [start, between])
  const other = near('eye', [between, end], true)
  const lips = near('lips', PARTS.lips)
  const marks = [...whole.marks]
  for (const [i, mark] of EYE_MARKS.entries()) {
    marks[mark] = one.marks[i]
    marks[MIRRORED[mark]] = other.marks[i]
  }
  for (const [i, mark] of LIPS_MARKS.entries()) marks[mark] = lips.marks[i]
  return parted(marks)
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

/** A right eye is looked at in a mirror. */
function looked(photo: PhotoRows, name: LookName, place: Place, isMirrored = false): Looked {
  const looks = LOOKS.map(([scale, leaning]) => {
    const half = (scale * REACH[name] * place.size) / 2
    const lean = place.lean + leaning
    const onCloth = (u: number, v: number): Point => {
      const { x, y } = turned({ x: (isMirrored ? -u : u) * half, y: v * half }, lean)
      return { x: place.x + x, y: place.y + y }
    }
    const marks = look(name, planesOf(photo, onCloth, LOOK_CELLS[name], (2 * half) / LOOK_CELLS[name]))
    return Array.from({ length: marks.length / 2 }, (_, i) => onCloth(marks[2 * i], marks[2 * i + 1]))
  })
  const marks = looks[0].map((_, i) => middle(looks.map((places) => places[i])))
  const offs = looks.flatMap((places) =>
    places.map(({ x, y }, i) => Math.hypot(x - marks[i].x, y - marks[i].y)),
  )
  return { marks, spread: offs.reduce((sum, off) => sum + off, 0) / offs.length / place.size }
}

/** What adds to the differences that count, so that plain places stay plain. */
const NOISE = 0.03
/** Of a cell that is looked at, at most so many places along each side are. */
const MOST_PLACES = 4

/** Beside the mean and in shares of how the light differs. */
function planesOf(
  photo: PhotoRows,
  onCloth: (u: number, v: number) => Point,
  cells: number,
  cellMm: number,
): Planes {
  const count = cells ** 2
  const light = new Float32Array(count)
  const red = new Float32Array(count)
  const places = Math.max(1, Math.min(MOST_PLACES, Math.round(cellMm / photo.rowMm)))
  const colour = new Float32Array(3)
  for (let cell = 0; cell < count; cell++) {
    colour.fill(0)
    for (let i = 0; i < places ** 2; i++) {
      const u = (cell % cells) + ((i % places) + 0.5) / places
      const v = Math.floor(cell / cells) + (Math.floor(i / places) + 0.5) / places
      addLight(photo, onCloth((2 * u) / cells - 1, (2 * v) / cells - 1), colour)
    }
    for (let i = 0; i < 3; i++) colour[i] = Math.sqrt(colour[i]) / places
    light[cell] = (colour[0] + 2 * colour[1] + colour[2]) / 4
    red[cell] = 2 * (colour[0] - colour[1])
  }
  const mean = (values: Float32Array) => values.reduce((sum, value) => sum + value, 0) / count
  const [usual, usualRed] = [mean(light), mean(red)]
  const spread = Math.sqrt(light.reduce((sum, value) => sum + (value - usual) ** 2, 0) / count) + NOISE
  const planes = new Float32Array(2 * count)
  planes.set(light.map((value) => (value - usual) / spread))
  planes.set(
    red.map((value) => (value - usualRed) / spread),
    count,
  )
  return planes
}

/** Beyond the photo it goes on as at its edge. */
function addLight(photo: PhotoRows, at: Point, sum: Float32Array): void {
  const { rows, columns, inside, light } = photo
  const place = photo.inRows(at.x, at.y)
  const column = Math.max(0, Math.min(columns - 1.001, place.x / photo.cellMm - 0.5))
  const row = Math.max(0, Math.min(rows - 1.001, place.y / photo.rowMm - 0.5))
  const [left, top] = [Math.floor(column), Math.floor(row)]
  for (let i = 0; i < 4; i++) {
    const [right, down] = [i % 2, i >> 1]
    const share = (right ? column - left : 1 - column + left) * (down ? row - top : 1 - row + top)
    const cell = (top + down) * columns + left + right
    for (let k = 0; k < 3; k++) sum[k] += share * (inside[cell] ? light[cell * 3 + k] : 1)
  }
}
