// The light on a sheet of paper in a photo, measured in squares: where the sheet lies, and how light and warm it is everywhere.
import { type Box, boxHeight, boxWidth, pointsBox } from '../../../../src/shared/geometry/box'
import { convexHull } from '../../../../src/shared/geometry/hull'
import { ringArea } from '../../../../src/shared/geometry/ring'
import { median } from '../../../../src/shared/median'
import type { Raster } from '../../picture-file'

/** So many squares lie along the longer side: each is small enough to have one light, and mostly larger than a stroke is wide. */
const SQUARES = 56
/** An eighth of a square's pixels may be lighter than its paper, by the levels of their grain. All others may be ink. */
const LIGHTER = 0.12
const GRAIN = 6

/** The light of a lamp makes paper redder than it is blue, and hardly greener than both: by such shares of the lightest channel. */
const MOST_TINGES = [0.3, 0.1]
/**
 * From one square to the next the paper changes no more than so: in light, by this share, and in its tinge. Only a shadow that falls on
 * it from its side may have a harder edge. What else changes faster was drawn.
 */
const SOFT = { light: 0.9, tinge: 0.04 }
const SHADOW = { light: 0.72, tinge: 0.08 }

/** All of it as light as this is a scan. With any of it pure white it's a page that no camera saw, or a thing before a white wall. */
const SCANNED = 235
const PURE_WHITE = 253
/** One that fills the picture has all of its border, but for a finger or a stroke. */
const FILLING = 0.95
/**
 * One that lies on a table has a third of the picture and more, and all of its `hull`, but for the steps of slanted sides. Along one side of
 * the picture the table may be out of sight. Nobody lays the sheet down so that it has all of its `box`, and just as much beside it on all
 * sides: that one has a frame, which was drawn.
 */
const LYING = { all: 0.35, hull: 0.93, box: 0.98, side: 0.2, sides: 1 }
/** A drawn frame is as wide on all sides, to eight pixels of a thousand. */
const SAME_WIDTH = 0.008

export interface PaperLight {
  /** In pixels. */
  readonly side: number
  readonly columns: number
  readonly rows: number
  /** The colour of the paper in each square: red, green and blue. */
  readonly colours: Float32Array
  /** 1 for squares on the sheet: of one that lies on a table without those at its edge, where the table may be seen. */
  readonly isWithin: Uint8Array
}

/** Null where there is no such sheet. */
export function paperLight(raster: Raster): PaperLight | null {
  const squares = squaresOf(raster)
  const { colours } = squares
  const sheet = likeliestSheet(squares)
  const lights = sheet.map((square) => lightnessAt(colours, square * 3))
  if (lights.every((light) => light >= SCANNED) || lights.some((light) => light >= PURE_WHITE)) return null
  const isPaper = marked(squares, sheet)
  const isWithin = fillsPicture(squares, isPaper)
    ? isPaper.slice().fill(1)
    : lyingSheet(raster, squares, isPaper)
  if (!isWithin) return null
  spreadUnderInk(squares, isPaper)
  return { ...squares, isWithin }
}

type Squares = Omit<PaperLight, 'isWithin'>

/** The colour that the lighter pixels of each square have. */
function squaresOf({ width, height, pixels }: Raster): Squares {
  const side = Math.ceil(Math.max(width, height) / SQUARES)
  const [columns, rows] = [Math.ceil(width / side), Math.ceil(height / side)]
  const colours = new Float32Array(columns * rows * 3)
  const counts = new Uint32Array(256)
  for (let square = 0; square < columns * rows; square++) {
    const [left, top] = [(square % columns) * side, Math.floor(square / columns) * side]
    const [right, bottom] = [Math.min(width, left + side), Math.min(height, top + side)]
    counts.fill(0)
    for (let y = top; y < bottom; y++)
      for (let x = left; x < right; x++) counts[lightnessAt(pixels, (y * width + x) * 4)]++
    let light = 255
    const most = LIGHTER * (right - left) * (bottom - top)
    for (let lighter = counts[light]; light > 0 && lighter <= most; lighter += counts[light]) light--

    const sums = [0, 0, 0]
    let alike = 0
    for (let y = top; y < bottom; y++) {
      for (let x = left; x < right; x++) {
        const at = (y * width + x) * 4
        if (Math.abs(lightnessAt(pixels, at) - light) > GRAIN) continue
        alike++
        for (let channel = 0; channel < 3; channel++) sums[channel] += pixels[at + channel]
      }
    }
    colours.set(
      sums.map((sum) => sum / alike),
      square * 3,
    )
  }
  return { side, columns, rows, colours }
}

export const lightnessAt = (colours: ArrayLike<number>, at: number): number =>
  Math.round((colours[at] + 2 * colours[at + 1] + colours[at + 2]) / 4)

export const squaresLightness = ({ columns, rows, colours }: Squares): number[] =>
  Array.from({ length: columns * rows }, (_, square) => lightnessAt(colours, square * 3))

/** The largest area whose light changes softly, or that round it all, if it's lighter. */
function likeliestSheet(squares: Squares): number[] {
  const { colours } = squares
  const lightness = squaresLightness(squares)
  const tinges = lightness.map((_, square) => {
    const [red, green, blue] = colours.subarray(square * 3, square * 3 + 3)
    const most = Math.max(red, green, blue)
    return [(red - blue) / most, (2 * green - red - blue) / (2 * most)]
  })
  const canBePaper = (square: number) => tinges[square].every((share, i) => Math.abs(share) <= MOST_TINGES[i])
  const goesOn = (p: number, q: number, most: typeof SOFT) =>
    canBePaper(q) &&
    Math.min(lightness[p], lightness[q]) >= most.light * Math.max(lightness[p], lightness[q]) &&
    tinges[p].every((share, i) => Math.abs(share - tinges[q][i]) <= most.tinge)
  const seen = new Uint8Array(lightness.length)
  const soft: number[][] = []
  for (let first = 0; first < seen.length; first++)
    if (!seen[first] && canBePaper(first))
      soft.push(spread(squares, [first], seen, (p, q) => goesOn(p, q, SOFT)))
  const lightOf = (sheet: readonly number[]) => median(sheet.map((square) => lightness[square]))
  const [largest = []] = soft.sort((a, b) => b.length - a.length)
  const round = soft.find((sheet) => fillsPicture(squares, marked(squares, sheet))) ?? largest
  const sheet = lightOf(round) > lightOf(largest) ? round : largest
  const isLit = marked(squares, sheet)
  const isBeyond = squaresBeyond(squares, isLit)
  return spread(squares, sheet, isLit, (p, q) => isBeyond[q] === 1 && goesOn(p, q, SHADOW))
}

/** 1 for these squares. */
function marked({ columns, rows }: Squares, sheet: readonly number[]): Uint8Array {
  const isMeant = new Uint8Array(columns * rows)
  for (const square of sheet) isMeant[square] = 1
  return isMeant
}

/** These squares and all that they lead to, each of which is then `seen`. */
function spread(
  squares: Squares,
  from: readonly number[],
  seen: Uint8Array,
  leads: (square: number, beside: number) => boolean,
): number[] {
  const reached = [...from]
  for (const square of from) seen[square] = 1
  for (const square of reached) {
    for (const beside of squaresRound(squares, square)) {
      if (seen[beside] || !leads(square, beside)) continue
      seen[beside] = 1
      reached.push(beside)
    }
  }
  return reached
}

/** 1 for the squares between these and the border of the picture: not for those that they enclose. */
function squaresBeyond(squares: Squares, isMeant: Uint8Array): Uint8Array {
  const isBeyond = new Uint8Array(isMeant.length)
  const first = [...new Set(sidesOf(squares).flat())].filter((square) => !isMeant[square])
  spread(squares, first, isBeyond, (_, beside) => !isMeant[beside])
  return isBeyond
}

/** Those that touch a square, also at its corners. */
export function squaresRound({ columns, rows }: Squares, square: number): number[] {
  const [column, row] = [square % columns, Math.floor(square / columns)]
  return AROUND.flatMap(([right, down]) => {
    const isThere = column + right >= 0 && column + right < columns && row + down >= 0 && row + down < rows
    return isThere ? square + down * columns + right : []
  })
}

const STEPS = [-1, 0, 1]
const AROUND = STEPS.flatMap((down) => STEPS.flatMap((right) => (right || down ? [[right, down]] : [])))

/** The squares along the top, the foot, the left and the right. */
const sidesOf = ({ columns, rows }: Squares): number[][] => [
  Array.from({ length: columns }, (_, column) => column),
  Array.from({ length: columns }, (_, column) => (rows - 1) * columns + column),
  Array.from({ length: rows }, (_, row) => row * columns),
  Array.from({ length: rows }, (_, row) => (row + 1) * columns - 1),
]

const shareOf = (squares: readonly number[], isMeant: Uint8Array): number =>
  squares.reduce((sum, square) => sum + isMeant[square], 0) / squares.length

const fillsPicture = (squares: Squares, isPaper: Uint8Array): boolean =>
  shareOf(sidesOf(squares).flat(), isPaper) >= FILLING

/** The squares within a sheet that lies on something darker; null where it has no straight sides. */
function lyingSheet(raster: Raster, squares: Squares, isPaper: Uint8Array): Uint8Array | null {
  const { columns } = squares
  const isOn = squaresBeyond(squares, isPaper).map((beyond) => 1 - beyond)
  const sheet = [...isOn.keys()].filter((square) => isOn[square])
  const hidden = sidesOf(squares).filter((side) => shareOf(side, isOn) > LYING.side)
  if (sheet.length < LYING.all * isOn.length || hidden.length > LYING.sides) return null
  const lightness = squaresLightness(squares)
  const lightOn = (on: number) => median(lightness.filter((_, square) => isOn[square] === on))
  if (lightOn(0) > lightOn(1)) return null
  const corners = sheet.flatMap((square) => {
    const [x, y] = [square % columns, Math.floor(square / columns)]
    return [0, 1].flatMap((right) => [0, 1].map((down) => ({ x: x + right, y: y + down })))
  })
  if (sheet.length < LYING.hull * Math.abs(ringArea(convexHull(corners)))) return null
  const box = pointsBox(corners)!
  const isUpright = sheet.length > LYING.box * boxWidth(box) * boxHeight(box)
  if (isUpright && hasFrame(raster, squares, box)) return null
  return isOn.map((on, square) => {
    const onToo = squaresRound(squares, square).filter((near) => isOn[near])
    return on && onToo.length === AROUND.length ? 1 : 0
  })
}

/** Whether as much lies beside an upright sheet on all sides. */
function hasFrame({ width, height, pixels }: Raster, { side, columns, colours }: Squares, box: Box): boolean {
  const { minX, minY, maxX, maxY } = box
  /** From the middle of a square near the sheet's edge to that edge, and what is left from there to the border. */
  const beside = (column: number, row: number, right: number, down: number) => {
    const paper = lightnessAt(colours, (row * columns + column) * 3)
    let [x, y] = [column, row].map((square) => Math.floor((square + 0.5) * side))
    let left = right ? (right < 0 ? x : width - 1 - x) : down < 0 ? y : height - 1 - y
    for (; left > 0; left--, x += right, y += down)
      if (Math.abs(lightnessAt(pixels, (y * width + x) * 4) - paper) > (1 - SOFT.light) * paper) break
    return left
  }
  const middleOf = (first: number, end: number, at: (square: number) => number) =>
    median(Array.from({ length: end - first - 2 }, (_, i) => at(first + 1 + i)))
  const widths = [
    middleOf(minY, maxY, (row) => beside(minX + 1, row, -1, 0)),
    middleOf(minY, maxY, (row) => beside(maxX - 2, row, 1, 0)),
    middleOf(minX, maxX, (column) => beside(column, minY + 1, 0, -1)),
    middleOf(minX, maxX, (column) => beside(column, maxY - 2, 0, 1)),
  ]
  return Math.max(...widths) - Math.min(...widths) < SAME_WIDTH * Math.max(width, height)
}

/** Where ink hides the paper, it is as it is round that ink: the nearer, the more. */
function spreadUnderInk({ columns, colours }: Squares, isPaper: Uint8Array): void {
  const seen = [...isPaper.keys()].filter((square) => isPaper[square])
  for (const [square, isSeen] of isPaper.entries()) {
    if (isSeen) continue
    const sums = [0, 0, 0]
    let all = 0
    for (const near of seen) {
      const [right, down] = [
        (near % columns) - (square % columns),
        Math.floor(near / columns) - Math.floor(square / columns),
      ]
      const weight = (right * right + down * down) ** -2
      all += weight
      for (let channel = 0; channel < 3; channel++) sums[channel] += weight * colours[near * 3 + channel]
    }
    colours.set(
      sums.map((sum) => sum / all),
      square * 3,
    )
  }
}
