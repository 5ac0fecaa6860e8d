// Programs show clear places as grey squares, like a chessboard. Many a logo from the web was saved together with them, or is a picture
// of the screen: each square would be sewn. So the ground is made plain again.
import { median } from '../../../../src/shared/median'
import type { Picture, Raster } from '../../picture-file'
import { lightnessAt } from '../paper/paper-light'

/** The greys have no hue, but for what compression adds. Programs choose them near to each other, as white and #cccccc: what differs by more was drawn. */
const GREY = 10
const MOST_APART = 80
/** In pixels. Smaller ones are the dots of old clip art, which mix a grey. */
const SMALLEST_SQUARE = 3
/** Along the top and the left of the picture there are at least so many: fewer may be a flag. */
const FEWEST_SQUARES = 8
/**
 * At least this share of the picture's border shows the squares. A pixel does if its grey is off by no more than this share of the
 * difference between the two greys.
 */
const ALONG_BORDER = 0.9
const NEAR = 0.45
/**
 * A square belongs to the ground if the four beside it show at least this share of their greys. On a white part of the artwork the light
 * squares seem to be there, but not the darker ones beside them.
 */
const SEEN_BESIDE = 0.3

interface Checks {
  readonly side: number
  /** Where a square begins, across and down. */
  readonly from: readonly [number, number]
  /** The greys of the first square and of those beside it. */
  readonly greys: readonly [number, number]
}

/** The artwork on a clear ground, or on white if it's a JPEG; a picture without such squares as it is. */
export function withoutDrawnChecks(picture: Picture): Picture {
  const { raster } = picture
  const checks = checksOf(raster)
  if (!checks) return picture
  const { width, height } = raster
  const columns = Math.ceil(width / checks.side) + 1
  const squareAt = (pixel: number) => {
    const [column, row] = squareOf(checks, pixel % width, Math.floor(pixel / width))
    return (row + 1) * (columns + 2) + column + 1
  }
  const squares = (columns + 2) * (Math.ceil(height / checks.side) + 4)
  const [all, shown] = [new Uint32Array(squares), new Uint32Array(squares)]
  const isShown = new Uint8Array(width * height)
  for (let pixel = 0; pixel < isShown.length; pixel++) {
    const square = squareAt(pixel)
    all[square]++
    if (!showsCheck(raster, checks, pixel)) continue
    isShown[pixel] = 1
    shown[square]++
  }
  const isGround = shown.map((_, square) => {
    const beside = [square - 1, square + 1, square - columns - 2, square + columns + 2]
    const sumOf = (counts: Uint32Array) => beside.reduce((sum, near) => sum + (counts[near] ?? 0), 0)
    return sumOf(shown) > SEEN_BESIDE * sumOf(all) ? 1 : 0
  })
  const isCleared = isShown.map((shows, pixel) => shows && isGround[squareAt(pixel)])
  // with nothing on them, the squares are what was drawn
  if (isCleared.every((cleared) => cleared)) return picture
  // on a clear ground the dirt of compression would stand out
  const ground = picture.isJpeg ? 255 : 0
  const pixels = raster.pixels.slice()
  for (let pixel = 0; pixel < isCleared.length; pixel++)
    if (isCleared[pixel]) pixels.fill(ground, pixel * 4, pixel * 4 + 4)
  return { ...picture, raster: { ...raster, pixels }, compression: null }
}

const squareOf = ({ side, from }: Checks, x: number, y: number): [number, number] => [
  Math.floor((x + 0.5 - from[0]) / side),
  Math.floor((y + 0.5 - from[1]) / side),
]

function showsCheck({ width, pixels }: Raster, checks: Checks, pixel: number): boolean {
  const [column, row] = squareOf(checks, pixel % width, Math.floor(pixel / width))
  const { greys } = checks
  const off = Math.abs(lightnessAt(pixels, pixel * 4) - greys[(column + row) & 1])
  return isGrey(pixels, pixel) && off <= NEAR * Math.abs(greys[0] - greys[1])
}

function isGrey(pixels: Uint8ClampedArray, pixel: number): boolean {
  const [red, green, blue, alpha] = pixels.subarray(pixel * 4, pixel * 4 + 4)
  return alpha === 255 && Math.max(red, green, blue) - Math.min(red, green, blue) <= GREY
}

function checksOf(raster: Raster): Checks | null {
  const { width, height, pixels } = raster
  const top = Array.from({ length: width }, (_, x) => x)
  const left = Array.from({ length: height }, (_, y) => y * width)
  const levels = [...top, ...left].map((pixel) => lightnessAt(pixels, pixel * 4)).sort((a, b) => a - b)
  const [dark, light] = [levels[levels.length >> 2], levels[(levels.length * 3) >> 2]]
  if (light - dark > MOST_APART) return null
  const isLight = (pixel: number) => lightnessAt(pixels, pixel * 4) > (dark + light) / 2
  const across = evenSteps(top.map(isLight))
  const down = evenSteps(left.map(isLight))
  if (!across || !down || Math.abs(across.side - down.side) > 0.1 * down.side) return null
  const first = squareOf({ side: across.side, from: [across.from, down.from], greys: [0, 0] }, 0, 0)
  const isFirstLight = isLight(0) === ((first[0] + first[1]) % 2 === 0)
  const checks: Checks = {
    side: (across.side + down.side) / 2,
    from: [across.from, down.from],
    greys: isFirstLight ? [light, dark] : [dark, light],
  }
  const border = [
    ...top.flatMap((x) => [x, (height - 1) * width + x]),
    ...left.flatMap((pixel) => [pixel, pixel + width - 1]),
  ]
  const shown = border.filter((pixel) => showsCheck(raster, checks, pixel))
  return shown.length >= ALONG_BORDER * border.length ? checks : null
}

/** How far apart the places are at which a row changes, and where the first of them is; null where they aren't even. */
function evenSteps(row: readonly boolean[]): { readonly side: number; readonly from: number } | null {
  const places = row.flatMap((own, i) => (i > 0 && own !== row[i - 1] ? i : []))
  if (places.length < FEWEST_SQUARES) return null
  const [from, last] = [places[0], places[places.length - 1]]
  const usual = median(places.slice(1).map((place, i) => place - places[i]))
  const side = (last - from) / Math.round((last - from) / usual)
  return side >= SMALLEST_SQUARE ? { side, from } : null
}
