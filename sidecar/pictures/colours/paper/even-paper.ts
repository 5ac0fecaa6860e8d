// A drawing that was photographed lies in uneven light: its paper is grey, and darker where a hand or the phone casts a shadow. Each
// of these greys would be a thread, and every ink two. So the light is measured on the paper, and taken out of the picture. The table
// that the sheet lies on goes, too.
import type { Picture, Raster } from '../../picture-file'
import { isDrawn } from '../pixels/exact-colours'
import { lightnessAt, type PaperLight, paperLight, squaresLightness, squaresRound } from './paper-light'
import { type Ink, ruledLines } from './ruled-lines'

/** Pens leave little between ink and paper, and nothing lighter than it. What else a camera sees is full of both. */
const LIGHTER = 1.12
const BARE = 0.88
const DARK = 0.5
const GREY = 0.2
const MOST_OTHERS = 0.015
const LEAST_INK = 0.01
/** A stroke is no wider than this share of the picture's longer side. */
const STROKE = 0.02

/** Every so many pixels are looked at to tell a drawing. */
const STEP = 3
const [PAPER, INK, SHADE, OTHER] = [1, 2, 3, 4]

/** A pixel is bare paper where each channel has so much of the paper's light, and ink where one has less than that. */
const PAPER_SHARE = 0.94
const INK_SHARE = 0.8
/** The inks are as they look in full light, which so many squares have. */
const FULL_LIGHT = 0.1
/** Strong compression leaves a photo as plain as a drawing. But in that the ground is as light everywhere, and on paper it differs by so much. */
const UNEVEN = 0.04
/** The pale ground of a patch is as uneven, but ends at its rim. Such a sheet has this share of the picture's border. */
const LEAST_BORDER = 0.5

/** The photographed drawing as on white paper in even light; any other picture as it is. */
export function withEvenPaper(picture: Picture): Picture {
  const { raster } = picture
  const paper = picture.isJpeg ? paperLight(raster) : null
  if (!paper || (isDrawn(raster) && !(isUneven(paper) && reachesBorder(paper))) || !isDrawnOn(paper, raster))
    return picture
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

function isUneven(paper: PaperLight): boolean {
  const [light, dark] = [FULL_LIGHT, 1 - FULL_LIGHT].map((lighter) =>
    lightnessAt(paperColour(paper, lighter), 0),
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

function isDrawnOn(paper: PaperLight, raster: Raster): boolean {
  const columns = Math.ceil(raster.width / STEP)
  const seen = new Uint8Array(columns * Math.ceil(raster.height / STEP))
  eachShare(paper, raster, STEP, (at, [red, green, blue]) => {
    const light = (red + 2 * green + blue) / 4
    const isGrey = Math.max(red, green, blue) - Math.min(red, green, blue) < GREY
    const pixel = at / 4
    const place = Math.floor(pixel / raster.width / STEP) * columns + (pixel % raster.width) / STEP
    if (light > LIGHTER) seen[place] = OTHER
    else if (isGrey && light > BARE) seen[place] = PAPER
    else seen[place] = isGrey && light > DARK ? SHADE : INK
  })
  const lightness = (place: number) => {
    const row = Math.floor(place / columns)
    return lightnessAt(raster.pixels, (row * raster.width + place - row * columns) * STEP * 4)
  }
  // a pencil is grey, too, but lighter paper shows on both sides of its strokes
  const widest = (STROKE * Math.max(raster.width, raster.height)) / STEP
  const isStroke = (place: number) =>
    [1, columns, columns + 1, columns - 1].some((step) => {
      let [from, to] = [place, place]
      while (seen[from] !== PAPER && (to - from) / step <= widest) from -= step
      while (seen[to] !== PAPER && (to - from) / step <= widest) to += step
      const isBetween = (to - from) / step <= widest
      return isBetween && lightness(place) < Math.min(lightness(from), lightness(to))
    })
  let [all, ink, others] = [0, 0, 0]
  for (const [place, what] of seen.entries()) {
    if (what === 0) continue
    all++
    if (what === OTHER || (what === SHADE && !isStroke(place))) others++
    else if (what !== PAPER) ink++
  }
  return others <= MOST_OTHERS * all && ink >= LEAST_INK * all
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
