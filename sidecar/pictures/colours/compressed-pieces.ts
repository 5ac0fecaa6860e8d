// Compression mixes hues beside edges, and some such places look like a third colour: purple in a brown outline, orange along a yellow chin.
// A JPEG file tells how it was compressed. So what lies beside a small piece is drawn in its place and compressed again: where that looks
// as much like the picture, the piece is only dirt.
import type { JpegSteps } from '../compression/jpeg-steps'
import type { Raster } from '../picture-file'
import { BLOCK, ComparedPlace, type DrawnAreas } from './compared-place'
import { eachSmallPart } from './dirt/specks'
import { lightAt, lightOf } from './pixels/colour-distance'
import { NO_COLOUR } from './pixels/growing'
import { pixelsBox } from './pixels/pixels-box'
import type { SeenPicture } from './seen-picture'

/** The dirt of a block doesn't leave it. In pixels of the picture. */
const LARGEST = BLOCK ** 2
/**
 * A piece that lies inside a single colour may be a gap in it, through which another colour shows: one that lies so near, in pixels of
 * the picture. So the green of a banknote shows inside its dollar sign.
 */
const NEAR = BLOCK / 2
/** Where the picture looks the same with a piece and without it, to a few hundredths, the fewer colours are right. */
const AS_ALIKE = 1.02
/** Each is compressed anew, some in a millisecond: what has more of them is a photo, and would take seconds. */
const MOST_PIECES = 600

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
  const pieces: Piece[] = []
  eachSmallPart(raster, labels, largest, (own, { pixels }) => pieces.push({ own, pixels }))
  if (pieces.length > MOST_PIECES) return
  for (const piece of pieces.sort((a, b) => a.pixels.length - b.pixels.length)) {
    const beside = coloursBeside(areas, piece)
    const place = new ComparedPlace(picture, steps, areas, piece.pixels)
    const isGiven = showBest(labels, piece, waysOf(areas, piece, beside), AS_ALIKE, place)
    if (!isGiven && beside.length === 1)
      showBest(labels, piece, inOneColour(piece, coloursNear(areas, piece, reach)), 1, place)
  }
}

/** Shows a piece in the way that looks most like the picture, and tells whether that's another one than it was found in. */
function showBest(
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
  const around = pixels.flatMap((pixel) => [pixel - 1, pixel + 1, pixel - raster.width, pixel + raster.width])
  return [...new Set(around.map((pixel) => labels[pixel] ?? NO_COLOUR))].filter(
    (label) => label !== own && label !== NO_COLOUR,
  )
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
