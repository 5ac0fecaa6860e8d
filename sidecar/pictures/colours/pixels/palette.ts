// The colours of a picture, learned from its flat pixels: the fullest spot in colour space takes all that looks like it,
// then the next.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'
import { CLEAR, EXTREME, FLAT } from './pixel-kinds'

/** Colours are counted in cells of 8 levels a channel. */
const CELL_BITS = 5
const CELLS = 1 << (3 * CELL_BITS)
/** What seems to have more is a photo. */
const MOST_COLOURS = 40
/** What looks this much like the fullest spot belongs to it. 18 loses colours; 6 finds no more than 13 does. */
const ONE_COLOUR = 9
/** In drawings without any dirt even cream on white is a colour. */
const ONE_EXACT_COLOUR = 4
/** There off-white is one on white, from #eeeeee on. In other tones nobody sees so little, and each more colour costs another one its thread. */
const ONE_EXACT_WHITE = 2.5
const NEARLY_WHITE = 94
/** The middle of a thin line shows a mixture: three of them count for a flat pixel. */
const EXTREME_WEIGHT = 0.3
/** The fewest flat pixels that make a colour: the smallest dot that can be sewn has as many. */
const FEWEST_PIXELS = 9
/**
 * In a compressed picture dirt has as many, but looks like a fuller colour. The more one differs from those, the fewer it needs: pixels
 * times the square of that. One is enough for red on white, pink needs ten, and what is nearly white hundreds.
 */
const LEAST_SEEN = 4500
/** A photo full of detail has fewer flat pixels, and a drawing many times as many. */
const LEAST_COUNTED = 0.02
const UNKNOWN = 255
/** A cell is 8 levels wide, and doesn't tell surely which of two colours is nearer when they differ by no more. */
const CELL_DISTANCE = 5
/** Two colours that look alike are two when hardly a pixel has what lies between them, as on a pale blue star on white. */
const VALLEY = 0.05
/** Each fills this share of the picture: less may be the bright or dark end of one surface. */
const LARGE_PEAK = 0.1

export interface Palette {
  readonly colours: readonly Channels[]
  /** Which colour a pixel looks like most; `at` is where its channels begin. */
  nearest(pixels: Uint8ClampedArray, at: number): number
  /** Whether the picture has much of both colours, and hardly a pixel between them, or they were found as two tones side by side. */
  areApart(p: number, q: number): boolean
  without(colours: ReadonlySet<number>): Palette
  /** With several colours in place of some. */
  parted(tones: ReadonlyMap<number, readonly Channels[]>): Palette
}

/** Before any colour is found. */
export const NO_PALETTE = paletteOf([], new Map())

const colourCell = (pixels: Uint8ClampedArray, at: number): number =>
  ((pixels[at] >> 3) << 10) | ((pixels[at + 1] >> 3) << 5) | (pixels[at + 2] >> 3)

interface Cell {
  cell: number
  weight: number
  colour: Channels
  lab: Lab
}

interface Spot {
  colour: Channels
  lab: Lab
  weight: number
}

/** `isExact`: the picture has few colours, each the same to the last level. */
export function findPalette(raster: Raster, kinds: Uint8Array, isExact: boolean): Palette {
  const cells = countedCells(raster, kinds)
  const spots = fullestSpots(cells, isExact)
  return paletteOf(
    exactColours(spots, raster.pixels, kinds),
    new Map(cells.map((cell) => [cell.cell, cell.weight])),
  )
}

function paletteOf(
  colours: readonly Channels[],
  weights: ReadonlyMap<number, number>,
  tones: readonly (readonly Channels[])[] = [],
): Palette {
  const all = [...weights.values()].reduce((sum, weight) => sum + weight, 0)
  return {
    colours,
    nearest: nearestOf(colours),
    areApart: (p, q) => {
      if (tones.some((group) => group.includes(colours[p]) && group.includes(colours[q]))) return true
      const [one, other] = [colours[p], colours[q]].map((colour) => weights.get(cellOf(colour)) ?? 0)
      const least = Math.min(one, other)
      return least >= LARGE_PEAK * all && isValley(colours[p], colours[q], least, weights)
    },
    without: (left) =>
      paletteOf(
        colours.filter((_, i) => !left.has(i)),
        weights,
        tones,
      ),
    parted: (parts) =>
      paletteOf(
        colours.flatMap((colour, i) => parts.get(i) ?? [colour]),
        weights,
        [...parts.values()],
      ),
  }
}

const cellOf = (colour: Channels): number => colourCell(Uint8ClampedArray.from(colour), 0)

/** Whether next to nothing lies half-way between two full colours. */
function isValley(p: Channels, q: Channels, least: number, weights: ReadonlyMap<number, number>): boolean {
  const between = cellOf([(p[0] + q[0]) / 2, (p[1] + q[1]) / 2, (p[2] + q[2]) / 2])
  if (between === cellOf(p) || between === cellOf(q)) return false
  return (weights.get(between) ?? 0) < VALLEY * least
}

/** Pixels that show their own colour. Where hardly any do, as in a photo full of detail, all of them count. */
function countedCells(raster: Raster, kinds: Uint8Array): Cell[] {
  const solid = kinds.reduce((sum, kind) => sum + (kind === CLEAR ? 0 : 1), 0)
  const cells = cellsWith(raster, kinds, false)
  const counted = cells.reduce((sum, { weight }) => sum + weight, 0)
  return counted < LEAST_COUNTED * solid ? cellsWith(raster, kinds, true) : cells
}

function cellsWith({ pixels }: Raster, kinds: Uint8Array, all: boolean): Cell[] {
  const weights = new Float64Array(CELLS)
  const sums = new Float64Array(CELLS * 3)
  for (let pixel = 0; pixel < kinds.length; pixel++) {
    const kind = kinds[pixel]
    if (kind === CLEAR) continue
    if (!all && kind !== FLAT && kind !== EXTREME) continue
    const weight = kind === EXTREME ? EXTREME_WEIGHT : 1
    const at = pixel * 4
    const cell = colourCell(pixels, at)
    weights[cell] += weight
    sums[cell * 3] += weight * pixels[at]
    sums[cell * 3 + 1] += weight * pixels[at + 1]
    sums[cell * 3 + 2] += weight * pixels[at + 2]
  }
  const cells: Cell[] = []
  for (let cell = 0; cell < CELLS; cell++) {
    const weight = weights[cell]
    if (weight === 0) continue
    const colour: Channels = [
      sums[cell * 3] / weight,
      sums[cell * 3 + 1] / weight,
      sums[cell * 3 + 2] / weight,
    ]
    cells.push({ cell, weight, colour, lab: channelsToLab(colour) })
  }
  return cells
}

function fullestSpots(cells: readonly Cell[], isExact: boolean): Spot[] {
  const spots: Spot[] = []
  let open = cells
  while (open.length > 0 && spots.length < MOST_COLOURS) {
    const centre = fullest(open)
    const oneExact = centre.lab.L > NEARLY_WHITE ? ONE_EXACT_WHITE : ONE_EXACT_COLOUR
    const oneColour = isExact ? oneExact : ONE_COLOUR
    let weight = 0
    open = open.filter((cell) => {
      if (cell !== centre.cell && colourDistance(cell.lab, centre.lab) > oneColour) return true
      weight += cell.weight
      return false
    })
    const standsOut = Math.min(...spots.map(({ lab }) => colourDistance(lab, centre.lab)))
    const isColour = isExact ? weight >= FEWEST_PIXELS : weight * standsOut ** 2 >= LEAST_SEEN
    if (isColour || spots.length === 0) spots.push({ colour: centre.colour, lab: centre.lab, weight })
    else if (centre.weight * 8 < FEWEST_PIXELS) break
  }
  return spots.sort((a, b) => b.weight - a.weight)
}

/** The mean of the fullest cell and those that touch it: a colour may lie on the edge of a cell. */
function fullest(cells: readonly Cell[]): Spot & { cell: Cell } {
  const top = cells.reduce((best, cell) => (cell.weight > best.weight ? cell : best))
  const near = cells.filter(({ colour }) =>
    colour.every((level, channel) => Math.abs(level - top.colour[channel]) <= 6),
  )
  const weight = near.reduce((sum, cell) => sum + cell.weight, 0)
  const mean = (channel: number) =>
    near.reduce((sum, cell) => sum + cell.colour[channel] * cell.weight, 0) / weight
  const colour: Channels = [mean(0), mean(1), mean(2)]
  return { colour, lab: channelsToLab(colour), weight, cell: top }
}

/** Worked out for a cell when it is first asked for: pictures use few of them. Where another colour is nearly as near, each pixel is asked. */
function nearestOf(colours: readonly Channels[]): Palette['nearest'] {
  const labs = colours.map(channelsToLab)
  const known = new Uint8Array(CELLS).fill(UNKNOWN)
  const rivals = new Uint8Array(CELLS)
  const look = (cell: number) => {
    const lab = channelsToLab(
      [cell >> 10, (cell >> 5) & 31, cell & 31].map((level) => (level << 3) + 4) as [number, number, number],
    )
    const distances = labs.map((other) => colourDistance(other, lab))
    const [nearest, second = nearest] = [...labs.keys()].sort((i, j) => distances[i] - distances[j])
    known[cell] = nearest
    rivals[cell] = distances[second] > distances[nearest] + CELL_DISTANCE ? nearest : second
  }
  return (pixels, at) => {
    const cell = colourCell(pixels, at)
    if (known[cell] === UNKNOWN) look(cell)
    const [nearest, rival] = [known[cell], rivals[cell]]
    if (nearest === rival) return nearest
    const lab = channelsToLab([pixels[at], pixels[at + 1], pixels[at + 2]])
    return colourDistance(labs[rival], lab) < colourDistance(labs[nearest], lab) ? rival : nearest
  }
}

/** The colour that most pixels of a spot have to the last level; without such a majority the mean of the spot. */
function exactColours(spots: readonly Spot[], pixels: Uint8ClampedArray, kinds: Uint8Array): Channels[] {
  const nearest = nearestOf(spots.map(({ colour }) => colour))
  const leading = new Int32Array(spots.length).fill(-1)
  const lead = new Int32Array(spots.length)
  const votes = (count: (spot: number, value: number) => void) => {
    for (let pixel = 0; pixel < kinds.length; pixel++) {
      if (kinds[pixel] !== FLAT && kinds[pixel] !== EXTREME) continue
      const at = pixel * 4
      count(nearest(pixels, at), (pixels[at] << 16) | (pixels[at + 1] << 8) | pixels[at + 2])
    }
  }
  votes((spot, value) => {
    if (lead[spot] === 0) leading[spot] = value
    lead[spot] += leading[spot] === value ? 1 : -1
  })
  const agreeing = new Uint32Array(spots.length)
  const all = new Uint32Array(spots.length)
  votes((spot, value) => {
    all[spot]++
    if (leading[spot] === value) agreeing[spot]++
  })
  return spots.map(({ colour }, i) => {
    const value = leading[i]
    if (agreeing[i] * 2 > all[i]) return [value >> 16, (value >> 8) & 255, value & 255]
    return [Math.round(colour[0]), Math.round(colour[1]), Math.round(colour[2])]
  })
}
