// Compression mixes hues beside edges, and some such places look like a third colour: purple in a brown outline, orange along a yellow chin.
// A JPEG file tells how it was compressed. So what lies beside a small piece is drawn in its place and compressed again: where that looks
// as much like the picture, the piece is only dirt.
import type { JpegSteps } from '../compression/jpeg-steps'
import type { Raster } from '../picture-file'
import { BLOCK, ComparedPlace, type DrawnAreas } from './compared-place'
import { eachSmallPart } from './dirt/specks'
import { lightAt, lightOf } from './pixels/colour-distance'
import { NO_COLOUR } from './pixels/growing'
import { borderLength, labelCounts } from './pixels/label-counts'
import { pixelsBox } from './pixels/pixels-box'
import type { SeenPicture } from './steps'

/** In pixels of the picture. */
const LARGEST = (1.25 * BLOCK) ** 2
/** A piece can become part of a colour that has this share of its border, and so many times its pixels in the whole picture. */
const BESIDE = 0.02
const MORE = 2
/**
 * A piece that lies inside a single colour may be a gap in it, through which another colour shows: one that lies so near, in pixels of
 * the picture. So the green of a banknote shows inside its dollar sign.
 */
const NEAR = BLOCK / 2
/** Without the piece, what is drawn may differ from the picture so many times as much as with it. */
const AS_ALIKE = 1.02
/** When less than this share of a colour is left, the rest of it is probably dirt, too, and may make a larger difference. */
const DOUBTFUL = { share: 0.5, asAlike: 1.2 }
/** What has more of them is a photo. */
const MOST_PIECES = 600
/** What lay beside one may be given away next. */
const PASSES = 3

interface Piece {
  readonly own: number
  readonly pixels: readonly number[]
}

export function withoutCompressedPieces({ picture, raster, labels, palette }: SeenPicture): Uint8Array {
  const areas = { raster, labels: labels.slice(), colours: palette.colours }
  if (picture.compression) givePieces(picture.raster, picture.compression, areas)
  return areas.labels
}

/** `picture` is what the file holds, `areas` what was found in it. */
function givePieces(picture: Raster, steps: JpegSteps, areas: DrawnAreas): void {
  const { raster, labels } = areas
  const scale = raster.width / picture.width
  const largest = LARGEST * scale ** 2
  const reach = Math.round(NEAR * scale)
  const found = labelCounts(labels)
  for (let pass = 0; pass < PASSES; pass++) {
    const pieces: Piece[] = []
    eachSmallPart(raster, labels, largest, (own, { pixels }) => pieces.push({ own, pixels }))
    if (pieces.length > MOST_PIECES) return
    const left = labelCounts(labels)
    const given = pieces
      .sort((a, b) => a.pixels.length - b.pixels.length)
      .filter((piece) => {
        const { own, pixels } = piece
        const asAlike = left[own] < DOUBTFUL.share * found[own] ? DOUBTFUL.asAlike : AS_ALIKE
        const beside = coloursBeside(areas, piece)
        const areMore = (way: readonly number[]) => way.every((label) => left[label] > MORE * pixels.length)
        const ways = waysOf(areas, piece, beside).filter(areMore)
        const behind =
          beside.length === 1 ? inOneColour(piece, coloursNear(areas, piece, reach)).filter(areMore) : []
        if (ways.length + behind.length === 0) return false
        const place = new ComparedPlace(picture, steps, areas, pixels)
        return isGiven(labels, piece, ways, asAlike, place) || isGiven(labels, piece, behind, 1, place)
      })
    if (given.length === 0) return
  }
}

/** Shows a piece in the way that looks most like the picture, and tells whether that's another one than it was found in. */
function isGiven(
  labels: Uint8Array,
  { own, pixels }: Piece,
  ways: readonly (readonly number[])[],
  asAlike: number,
  place: ComparedPlace,
): boolean {
  const show = (way: readonly number[]) => {
    pixels.forEach((pixel, i) => {
      labels[pixel] = way[i]
    })
  }
  const asFound = pixels.map(() => own)
  let [best, least]: [readonly number[], number] = [asFound, asAlike * place.difference()]
  for (const way of ways) {
    show(way)
    const difference = place.difference()
    if (difference < least) [best, least] = [way, difference]
  }
  show(best)
  return best !== asFound
}

function coloursBeside({ raster, labels }: DrawnAreas, { own, pixels }: Piece): number[] {
  const edges = new Map<number, number>()
  for (const pixel of pixels) {
    for (const next of [pixel - 1, pixel + 1, pixel - raster.width, pixel + raster.width]) {
      const label = labels[next] ?? NO_COLOUR
      if (label !== own && label !== NO_COLOUR) edges.set(label, (edges.get(label) ?? 0) + 1)
    }
  }
  const border = borderLength(edges)
  return [...edges].flatMap(([label, count]) => (count > BESIDE * border ? label : []))
}

const inOneColour = ({ pixels }: Piece, labels: readonly number[]): number[][] =>
  labels.map((label) => pixels.map(() => label))

/** The colours that the pixels of a piece may have been drawn in: all in one that lies beside it, or each in the one that is as light. */
function waysOf({ raster, colours }: DrawnAreas, piece: Piece, beside: readonly number[]): number[][] {
  const inOne = inOneColour(piece, beside)
  if (beside.length < 2) return inOne
  const asLight = piece.pixels.map((pixel) => {
    const light = lightAt(raster.pixels, pixel * 4)
    const off = (label: number) => Math.abs(lightOf(colours[label]) - light)
    return beside.reduce((best, label) => (off(label) < off(best) ? label : best))
  })
  return [...inOne, asLight]
}

/** What has more pixels than a piece in the rectangle that reaches so far round it. */
function coloursNear({ raster, labels }: DrawnAreas, { own, pixels }: Piece, reach: number): number[] {
  const { width, height } = raster
  const { minX, minY, maxX, maxY } = pixelsBox(pixels, width)
  const [from, to] = [Math.max(0, minX - reach), Math.min(width, maxX + reach + 1)]
  const counts = new Uint32Array(NO_COLOUR + 1)
  for (let y = Math.max(0, minY - reach); y < Math.min(height, maxY + reach + 1); y++)
    for (const label of labels.subarray(y * width + from, y * width + to)) counts[label]++
  return [...counts.keys()].filter(
    (label) => label !== own && label !== NO_COLOUR && counts[label] > pixels.length,
  )
}
