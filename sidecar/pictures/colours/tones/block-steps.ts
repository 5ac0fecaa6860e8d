// Strong compression leaves a gradient in steps, each in one colour like a drawn stripe. But they end where the blocks of the JPEG do.
import type { Picture, Raster } from '../../picture-file'
import { levelDifference } from '../pixels/grain'
import type { Area, QuietAreas } from '../pixels/quiet-areas'

/** In pixels of the file, where each has a hue of its own. */
const BLOCK = 8
/** A slope that a file kept would be no step. So none is higher than this share of the file's own step for the first wave of hue. */
const HIGHEST = 0.6
/** Where the step is, two areas differ by this share of what they do as a whole. */
const WHOLE = 0.5
/** What lies between two others leads to them in opposite ways, but for this share. */
const BETWEEN = 0.5
/** In pixels: where both areas are quiet again. */
const BESIDE = 3

export interface JpegBlocks {
  /** In pixels of the raster that is looked at. */
  readonly side: number
  /** In levels, of a step between two of them. */
  readonly highest: number
}

/** What an area has beside it where blocks end. */
interface Beside {
  /** Pixels of the border. */
  border: number
  /** The ways to the colours there, added up: what lies on both sides cancels out. */
  readonly way: [red: number, green: number, blue: number]
  /** How long all of them are. */
  length: number
}

/** Null where the file doesn't tell. */
export function jpegBlocks({ compression, raster }: Picture, { width }: Raster): JpegBlocks | null {
  if (!compression) return null
  const { hue, hueSide } = compression
  return { side: (BLOCK * hueSide * width) / raster.width, highest: HIGHEST * hue[1] }
}

/**
 * The areas that are such steps: no broader than two blocks, and between two others. The middle of a blush is none, although it ends with its
 * blocks, too.
 */
export function blockSteps(
  { width, height, pixels }: Raster,
  { areas, areaAt }: QuietAreas,
  { side, highest }: JpegBlocks,
): ReadonlySet<Area> {
  const found = new Map<Area, Beside>()
  const add = (area: Area, other: Area) => {
    const beside = found.get(area) ?? { border: 0, way: [0, 0, 0], length: 0 }
    const way = other.colour.map((level, channel) => level - area.colour[channel])
    beside.border++
    beside.length += Math.hypot(...way)
    way.forEach((levels, channel) => {
      beside.way[channel] += levels
    })
    found.set(area, beside)
  }
  const look = (before: number, after: number) => {
    if (areaAt[before] < 0 || areaAt[after] < 0 || areaAt[before] === areaAt[after]) return
    const [one, other] = [areas[areaAt[before]], areas[areaAt[after]]]
    const step = levelDifference(pixels, before * 4, after * 4)
    const whole = Math.max(...one.colour.map((level, channel) => Math.abs(level - other.colour[channel])))
    if (step > highest || step < WHOLE * whole) return
    add(one, other)
    add(other, one)
  }
  for (let border = side; border < height - BESIDE; border += side) {
    const row = Math.round(border)
    for (let x = 0; x < width; x++) look((row - BESIDE) * width + x, (row + BESIDE - 1) * width + x)
  }
  for (let border = side; border < width - BESIDE; border += side) {
    const column = Math.round(border)
    for (let y = 0; y < height; y++) look(y * width + column - BESIDE, y * width + column + BESIDE - 1)
  }
  const isStep = ([area, { border, way, length }]: [Area, Beside]) =>
    area.pixels < side * border && Math.hypot(...way) < BETWEEN * length
  return new Set([...found].filter(isStep).map(([area]) => area))
}
