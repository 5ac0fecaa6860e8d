// Where a thin line is a little paler, as at a bend, it may look like a third colour that lies between its own and the ground's. Given to
// the ground, such a piece would break the line.
import type { Raster } from '../../picture-file'
import { areaPixels } from '../dirt/fringes'
import { eachSmallPart } from '../dirt/specks'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'

/** In pixels. A line holds no square of that side. */
const LARGEST_GAP = 40
const LINE_WIDTH = 5
/** Longer pieces are as thin as the line. It touches both their ends, and has less of their border than this share of the ground's. */
const LONGEST_PIECE = 400
const MOST_BESIDE = 0.5
const END = 0.25
/** It has so much of the line's colour, and lies no farther beside the way to it from the ground's, in levels. */
const LEAST_SHARE = 0.25
const BETWEEN_OFF = 24
/** Only a faint line looks so. Between the white and the black of an eye lies its iris. */
const FAINT = 25

/** Gives such pieces to the lines that they belong to. */
export function closeLineGaps(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const { width } = raster
  const labs = colours.map(channelsToLab)
  const isArea = areaPixels(raster, labels, LINE_WIDTH)
  eachSmallPart(raster, labels, LONGEST_PIECE, (own, { pixels, edges }) => {
    const isLong = pixels.length > LARGEST_GAP
    if (isLong && pixels.some((pixel) => isArea[pixel])) return
    const touching = (label: number, area: 0 | 1, step: number) =>
      pixels.filter((pixel) => labels[pixel + step] === label && isArea[pixel + step] === area)
    /** The line goes on at both ends. What lies round a pupil has it between them. */
    const isWithin = (line: number) =>
      [1, width].some((step) => {
        const place = (pixel: number) => (step === 1 ? pixel % width : Math.floor(pixel / width))
        const [before, after] = [-step, step].map((way) => touching(line, 0, way).map(place))
        return before.length > 0 && after.length > 0 && Math.max(...before) <= Math.min(...after)
      })
    const liesOn = (ground: number) =>
      [1, -1, width, -width].some((step) => touching(ground, 1, step).length > 0)
    const isBetween = (ground: number, line: number) => {
      if (colourDistance(labs[ground], labs[line]) > FAINT) return false
      const { share, off } = colourBetween(colours[ground], colours[line], colours[own])
      return share > LEAST_SHARE && share < 1 && off < BETWEEN_OFF
    }
    // an eye has more colours
    const [one, other, more] = edges.keys()
    if (other === undefined || more !== undefined) return
    const touchesEnds = (line: number) =>
      [1, width].some((step) => {
        const place = (pixel: number) => (step === 1 ? pixel % width : Math.floor(pixel / width))
        const places = pixels.map(place)
        const touched = [-1, 1, -width, width].flatMap((way) => touching(line, 0, way).map(place))
        const [from, to] = [Math.min(...places), Math.max(...places)]
        const end = END * (to - from)
        return Math.min(...touched) < from + end && Math.max(...touched) > to - end
      })
    const goesOn = (line: number, ground: number) =>
      isLong ? edges.get(line)! < MOST_BESIDE * edges.get(ground)! && touchesEnds(line) : isWithin(line)
    const isLine = (line: number, ground: number) =>
      isBetween(ground, line) && goesOn(line, ground) && liesOn(ground)
    const line = isLine(one, other) ? one : isLine(other, one) ? other : null
    if (line !== null) for (const pixel of pixels) labels[pixel] = line
  })
}
