// A drawing that was photographed lies in uneven light: its paper is grey, and darker where a hand or the phone casts a shadow. Each
// of these greys would be a thread, and every ink two. So the light is measured on the paper, and taken out of the picture.
import type { Picture, Raster } from '../../picture-file'
import { isDrawn } from './exact-colours'

/** The paper is looked at in so many squares along the longer side. */
const SQUARES = 56
/** So many pixels of a square may be lighter than its paper, by their grain. All others may be ink. */
const LIGHTER = 0.12
const GRAIN = 6

/** The light of a lamp makes paper redder than it is blue, and hardly greener than both: by such shares of the lightest channel. */
const MOST_TINGES = [0.3, 0.1]
const DARKEST = 30
/** The shadow on it is soft: from one square to the next it's no darker than so, and as much tinged. What changes faster was drawn. */
const SOFT_STEP = 0.72
const SAME_TINGE = 0.08

/** All of it as light as this is a scan. With any of it pure white it's a page that no camera saw, or a thing before a white wall. */
const SCANNED = 235
const PURE_WHITE = 253
/** The sheet fills the picture: so much of all squares, and of those along its border. */
const LEAST_PAPER = 0.75
const LEAST_BORDER = 0.95
/** Pens leave little between ink and paper. What else a camera sees is full of such greys. */
const BARE = 0.88
const DARK = 0.5
const GREY = 0.2
const MOST_GREYS = 0.015
const LEAST_INK = 0.01

/** A pixel is bare paper where each channel has so much of the paper's light, and ink where one has less than that. */
const PAPER_SHARE = 0.94
const INK_SHARE = 0.8
/** The inks are as they look in full light, which so many squares have. */
const FULL_LIGHT = 0.1

/** The colour of the paper all over the picture, in squares of `side` pixels: red, green and blue of each. */
interface Paper {
  readonly side: number
  readonly columns: number
  readonly rows: number
  readonly colours: Float32Array
}

/** The photographed drawing as on white paper in even light; any other picture as it is. */
export function withEvenPaper(picture: Picture): Picture {
  const { raster } = picture
  const paper = picture.isJpeg && !isDrawn(raster) ? paperOf(raster) : null
  if (!paper || !isDrawnOn(paper, raster)) return picture
  const pixels = raster.pixels.slice()
  const light = fullLight(paper)
  eachShare(paper, raster, 1, (at, shares, shadow) => {
    const least = Math.min(shares[0], shares[1], shares[2]) / shadow
    const bare = Math.min(1, Math.max(0, (least - INK_SHARE) / (PAPER_SHARE - INK_SHARE)))
    for (let channel = 0; channel < 3; channel++)
      pixels[at + channel] = (1 - bare) * shares[channel] * light[channel] + bare * 255
  })
  // Its pixels are no longer those that were compressed.
  return { ...picture, raster: { ...raster, pixels }, compression: null }
}

/** The colour of the paper outside all shadows. */
function fullLight({ colours }: Paper): Float32Array {
  const firsts = Array.from({ length: colours.length / 3 }, (_, square) => square * 3)
  const lightest = firsts.toSorted((p, q) => lightnessAt(colours, q) - lightnessAt(colours, p))
  const first = lightest[Math.floor(FULL_LIGHT * firsts.length)]
  return colours.subarray(first, first + 3)
}

/** Null where no sheet of paper fills the picture. */
function paperOf(raster: Raster): Paper | null {
  const squares = squaresOf(raster)
  const { columns, rows } = squares
  const sheet = largestSheet(squares)
  const isPaper = new Uint8Array(columns * rows)
  for (const square of sheet) isPaper[square] = 1
  let border = 0
  for (let column = 0; column < columns; column++)
    border += isPaper[column] + isPaper[(rows - 1) * columns + column]
  for (let row = 0; row < rows; row++) border += isPaper[row * columns] + isPaper[(row + 1) * columns - 1]
  const lights = sheet.map((square) => lightnessAt(squares.colours, square * 3))
  if (lights.every((light) => light >= SCANNED) || lights.some((light) => light >= PURE_WHITE)) return null
  if (sheet.length < LEAST_PAPER * isPaper.length || border < LEAST_BORDER * 2 * (columns + rows)) return null
  spreadUnderInk(squares, isPaper)
  return squares
}

/** The colour that the lighter pixels of each square have. */
function squaresOf({ width, height, pixels }: Raster): Paper {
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

const lightnessAt = (colours: ArrayLike<number>, at: number): number =>
  Math.round((colours[at] + 2 * colours[at + 1] + colours[at + 2]) / 4)

/** The squares beside one another whose light changes softly. */
function largestSheet({ columns, rows, colours }: Paper): number[] {
  const lightness = Array.from({ length: columns * rows }, (_, square) => lightnessAt(colours, square * 3))
  const tinge = (square: number) => {
    const [red, green, blue] = colours.subarray(square * 3, square * 3 + 3)
    const most = Math.max(red, green, blue)
    return [(red - blue) / most, (2 * green - red - blue) / (2 * most)]
  }
  const tinges = lightness.map((_, square) => tinge(square))
  const canBePaper = (square: number) =>
    lightness[square] >= DARKEST && tinges[square].every((share, i) => Math.abs(share) <= MOST_TINGES[i])
  const isSoft = (p: number, q: number) =>
    Math.min(lightness[p], lightness[q]) >= SOFT_STEP * Math.max(lightness[p], lightness[q]) &&
    tinges[p].every((share, i) => Math.abs(share - tinges[q][i]) <= SAME_TINGE)
  const seen = new Uint8Array(lightness.length)
  let largest: number[] = []
  for (let first = 0; first < seen.length; first++) {
    if (seen[first] || !canBePaper(first)) continue
    seen[first] = 1
    const sheet = [first]
    for (const square of sheet) {
      for (const beside of squaresBeside(square, columns, rows)) {
        if (seen[beside] || !canBePaper(beside) || !isSoft(square, beside)) continue
        seen[beside] = 1
        sheet.push(beside)
      }
    }
    if (sheet.length > largest.length) largest = sheet
  }
  return largest
}

function squaresBeside(square: number, columns: number, rows: number): number[] {
  const column = square % columns
  return [
    ...(column > 0 ? [square - 1] : []),
    ...(column < columns - 1 ? [square + 1] : []),
    ...(square >= columns ? [square - columns] : []),
    ...(square < columns * (rows - 1) ? [square + columns] : []),
  ]
}

/** Where ink hides the paper, it goes on as it is round it. */
function spreadUnderInk({ columns, rows, colours }: Paper, isKnown: Uint8Array): void {
  for (let isDone = false; !isDone; ) {
    const found = new Map<number, number[]>()
    for (let square = 0; square < isKnown.length; square++) {
      if (isKnown[square]) continue
      const known = squaresBeside(square, columns, rows).filter((beside) => isKnown[beside])
      const mean = (channel: number) =>
        known.reduce((sum, beside) => sum + colours[beside * 3 + channel], 0) / known.length
      if (known.length) found.set(square, [0, 1, 2].map(mean))
    }
    for (const [square, colour] of found) {
      colours.set(colour, square * 3)
      isKnown[square] = 1
    }
    isDone = found.size === 0
  }
}

function isDrawnOn(paper: Paper, raster: Raster): boolean {
  let [seen, ink, greys] = [0, 0, 0]
  eachShare(paper, raster, 3, (_, [red, green, blue]) => {
    const light = (red + 2 * green + blue) / 4
    const colour = Math.max(red, green, blue) - Math.min(red, green, blue)
    seen++
    if (light > BARE && colour < GREY) return
    if (light > DARK && colour < GREY) greys++
    else ink++
  })
  return greys <= MOST_GREYS * seen && ink >= LEAST_INK * seen
}

/**
 * Tells for every so many pixels how much of their paper's light each channel has. Where the edge of a shadow is near, so does how
 * much of it the paper has in that shadow: whatever is as light may be paper, too.
 */
function eachShare(
  { side, columns, rows, colours }: Paper,
  { width, height, pixels }: Raster,
  step: number,
  tell: (at: number, shares: Float32Array, shadow: number) => void,
): void {
  const shares = new Float32Array(3)
  const lightness = Array.from({ length: columns * rows }, (_, square) => lightnessAt(colours, square * 3))
  const darkest = lightness.map((own, square) => {
    const beside = squaresBeside(square, columns, rows)
    const around = new Set(beside.flatMap((near) => [near, ...squaresBeside(near, columns, rows)]))
    return [...around].reduce((least, near) => Math.min(least, lightness[near]), own)
  })
  // Between the middles of four squares the light changes evenly.
  const between = (place: number, squares: number) => {
    const square = Math.min(squares - 1, Math.max(0, (place + 0.5) / side - 0.5))
    const first = Math.max(0, Math.min(squares - 2, Math.floor(square)))
    return [first, Math.min(squares - 1, first + 1), square - first]
  }
  const across = Array.from({ length: width }, (_, x) => between(x, columns))
  for (let y = 0; y < height; y += step) {
    const [upper, lower, down] = between(y, rows)
    for (let x = 0; x < width; x += step) {
      const [left, right, along] = across[x]
      const at = (y * width + x) * 4
      let light = 0
      for (let channel = 0; channel < 3; channel++) {
        const colour = (row: number, column: number) => colours[(row * columns + column) * 3 + channel]
        const above = colour(upper, left) * (1 - along) + colour(upper, right) * along
        const below = colour(lower, left) * (1 - along) + colour(lower, right) * along
        const paper = above * (1 - down) + below * down
        shares[channel] = pixels[at + channel] / paper
        light += paper * (channel === 1 ? 1 / 2 : 1 / 4)
      }
      const square = Math.floor(y / side) * columns + Math.floor(x / side)
      tell(at, shares, Math.min(1, darkest[square] / light))
    }
  }
}
