// A drawing that was photographed lies in uneven light: its paper is grey, and darker where a hand or the phone casts a shadow. Each
// of these greys would be a thread, and every ink two. So the light is measured on the paper, and taken out of the picture. The table
// that the sheet lies on goes, too.
import type { Picture, Raster } from '../../picture-file'
import { isDrawn } from '../pixels/exact-colours'
import { lightnessAt, type PaperLight, paperLight, squaresLightness, squaresRound } from './paper-light'
import { type Ink, ruledLines } from './ruled-lines'

/** Nothing drawn is lighter than its paper, but for the grain of a photo. What else a camera sees before a plain ground shines. */
const LIGHTER = 1.12
const MOST_LIGHTER = 0.015
/** Every so many pixels are looked at to tell: a ninth of them takes a ninth of the time. */
const STEP = 3

/** A pixel is bare paper where each channel has so much of the paper's light, but for grain, and all ink where one has less than that. */
const PAPER_SHARE = 0.94
const INK_SHARE = 0.8
/** The inks are as they look in full light. The lightest squares of all may shine, and so many have it. */
const FULL_LIGHT = 0.1
/** Strong compression leaves a photo as plain as a drawing. But in that the ground is as light everywhere, and on paper it differs by so much. */
const UNEVEN = 0.04
/** The pale ground of a patch is as uneven, but ends at its rim. Such a sheet has this share of the picture's border. */
const LEAST_BORDER = 0.5

/** The photographed drawing as on white paper in even light; any other picture as it is. */
export function withEvenPaper(picture: Picture): Picture {
  const { raster } = picture
  const paper = picture.isJpeg ? paperLight(raster) : null
  if (!paper || !isPhotographed(paper, raster) || !isLightest(paper, raster)) return picture
  const pixels = new Uint8ClampedArray(raster.pixels.length).fill(255)
  const light = paperColour(paper, FULL_LIGHT)
  const lines = ruledLines(inkOn(paper, raster))
  eachShare(paper, raster, 1, (at, shares, shadow) => {
    if (lines?.[at / 4]) return
    const least = Math.min(shares[0], shares[1], shares[2]) / shadow
    const bare = Math.min(1, Math.max(0, (least - INK_SHARE) / (PAPER_SHARE - INK_SHARE)))
    for (let channel = 0; channel < 3; channel++)
      pixels[at + channel] = (1 - bare) * shares[channel] * light[channel] + bare * 255
  })
  // Its pixels are no longer those that were compressed.
  return { ...picture, raster: { ...raster, pixels }, compression: null }
}

function inkOn(paper: PaperLight, raster: Raster): Ink {
  const { width, height } = raster
  const [levels, sheet] = [new Uint8Array(width * height), new Uint8Array(width * height)]
  eachShare(paper, raster, 1, (at, shares, shadow) => {
    sheet[at / 4] = 1
    levels[at / 4] = 255 * Math.max(0, 1 - Math.min(shares[0], shares[1], shares[2]) / shadow)
  })
  return { width, height, levels, sheet }
}

/** The colour of the paper where only this share of it is lighter. */
function paperColour({ colours, isWithin }: PaperLight, lighter: number): Float32Array {
  const firsts = [...isWithin.keys()].flatMap((square) => (isWithin[square] ? square * 3 : []))
  const lightest = firsts.toSorted((p, q) => lightnessAt(colours, q) - lightnessAt(colours, p))
  const first = lightest[Math.floor(lighter * (firsts.length - 1))]
  return colours.subarray(first, first + 3)
}

/** A scan fills its picture with even light. */
const isPhotographed = (paper: PaperLight, raster: Raster): boolean =>
  isDrawn(raster) ? isUneven(paper) && reachesBorder(paper) : isUneven(paper) || paper.isWithin.includes(0)

/** Round the drawing: a large one may be as soft as paper. */
function isUneven(paper: PaperLight): boolean {
  const { isWithin } = paper
  const lightness = squaresLightness(paper)
  const isRim = (square: number) =>
    isWithin[square] && squaresRound(paper, square).filter((near) => isWithin[near]).length < 8
  const lights = lightness.filter((_, square) => isRim(square)).sort((a, b) => b - a)
  const [light, dark] = [FULL_LIGHT, 1 - FULL_LIGHT].map(
    (lighter) => lights[Math.floor(lighter * (lights.length - 1))],
  )
  return light - dark > UNEVEN * light
}

function reachesBorder({ columns, rows, isWithin }: PaperLight): boolean {
  const border = [...isWithin.keys()].filter((square) => {
    const [column, row] = [square % columns, Math.floor(square / columns)]
    return column === 0 || row === 0 || column === columns - 1 || row === rows - 1
  })
  return border.filter((square) => isWithin[square]).length >= LEAST_BORDER * border.length
}

function isLightest(paper: PaperLight, raster: Raster): boolean {
  let [all, lighter] = [0, 0]
  eachShare(paper, raster, STEP, (_, [red, green, blue]) => {
    all++
    if ((red + 2 * green + blue) / 4 > LIGHTER) lighter++
  })
  return lighter <= MOST_LIGHTER * all
}

/**
 * Tells for every so many pixels on the paper how much of its light each channel has. Where the edge of a shadow is near, so does how
 * much of it the paper has in that shadow: whatever is as light may be paper, too.
 */
function eachShare(
  paper: PaperLight,
  { width, height, pixels }: Raster,
  step: number,
  tell: (at: number, shares: Float32Array, shadow: number) => void,
): void {
  const { side, columns, rows, colours, isWithin } = paper
  const shares = new Float32Array(3)
  const lightness = squaresLightness(paper)
  const darkest = lightness.map((own, square) =>
    squaresRound(paper, square).reduce((least, near) => Math.min(least, lightness[near]), own),
  )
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
      const square = Math.floor(y / side) * columns + Math.floor(x / side)
      if (!isWithin[square]) continue
      const [left, right, along] = across[x]
      const at = (y * width + x) * 4
      let light = 0
      for (let channel = 0; channel < 3; channel++) {
        const colour = (row: number, column: number) => colours[(row * columns + column) * 3 + channel]
        const above = colour(upper, left) * (1 - along) + colour(upper, right) * along
        const below = colour(lower, left) * (1 - along) + colour(lower, right) * along
        const bare = above * (1 - down) + below * down
        shares[channel] = pixels[at + channel] / bare
        light += bare * (channel === 1 ? 1 / 2 : 1 / 4)
      }
      tell(at, shares, Math.min(1, darkest[square] / light))
    }
  }
}
