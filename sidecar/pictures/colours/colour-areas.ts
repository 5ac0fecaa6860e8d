// The areas of one colour in a picture, whatever number of colours is asked for.
import { mixedDots } from '../../../src/shared/pictures/mixed-dots'
import { rgbToHex } from '../../../src/shared/threads/colour'
import { type Picture, type Raster, readPicture } from '../picture-file'
import { rememberRecent } from '../remember-recent'
import { foundColours } from './colour-map'
import { giveCompressedColours } from './compressed-colours'
import { giveCompressedPieces } from './compressed-pieces'
import { greysOnBlack } from './dirt/greys-on-black'
import { plainGreys } from './dirt/plain-greys'
import { drawDetails } from './drawn-details'
import { clearRoundPlate } from './edge/round-plate'
import { type ColourJoin, colourJoins } from './fewer-colours'
import { joinTones } from './joined-tones'
import { withEvenPaper } from './paper/even-paper'
import type { ColourPair } from './pixels/colour-borders'
import type { Channels } from './pixels/colour-distance'
import { withoutDrawnChecks } from './pixels/drawn-checks'
import { withFullInk, withFullLines } from './pixels/faint-ink'
import { NO_COLOUR } from './pixels/growing'
import { labelCounts } from './pixels/label-counts'
import { withLargePixels } from './pixels/pixel-art'
import { withoutPrintedDots } from './pixels/printed-dots'
import { seenPicture } from './pixels/seen-picture'
import { withSoftGlow } from './pixels/soft-glow'
import { withoutSoftShadow } from './pixels/soft-shadow'
import { withClearEdges } from './pixels/tiny-drawing'

/** On the largest hoop still 3 pixels to the millimetre, and borders are found to a fraction of a pixel. */
const MOST_PIXELS = 1.6e6
const REMEMBERED = 3

export interface ColourAreas {
  readonly picture: Picture
  /** A clean drawing, no photo, scan or JPEG. */
  readonly isExact: boolean
  /** By how many levels neighbouring pixels differ as a rule: in a compressed drawing by none. */
  readonly grain: number
  /** The picture's pixels without their grain; those of a small drawing at twice its size. */
  readonly raster: Raster
  /** Which colour each pixel has; `NO_COLOUR` where the picture is transparent. */
  readonly labels: Uint8Array
  readonly colours: readonly AreaColour[]
  /** What the pixels without a colour show where the picture isn't transparent. */
  readonly page: Channels | null
  readonly joins: readonly ColourJoin[]
  /** What was measured on the borders between colours, those that were given to others included. */
  readonly pairs: readonly ColourPair[]
  /** Colours of soft edges and of uneven light that were given to the areas beside them. */
  readonly blends: number
}

export interface AreaColour {
  readonly hex: string
  readonly channels: Channels
  readonly pixels: number
}

const recent = rememberRecent<Promise<ColourAreas>>(REMEMBERED)

export async function colourAreas(file: string): Promise<ColourAreas> {
  const picture = await readPicture(file, MOST_PIXELS, 'artwork')
  return recent(picture.key, async () => findAreas(picture))
}

/** Old clip art and many GIFs mix their colours of dots. */
function withMixedDots(picture: Picture): Picture {
  const pixels = picture.isJpeg ? null : mixedDots(picture.raster)
  return pixels ? { ...picture, raster: { ...picture.raster, pixels } } : picture
}

/** What is done to a picture before its colours are looked for, where it needs that. */
const STEPS_BEFORE: readonly ((picture: Picture) => Picture)[] = [
  withoutDrawnChecks,
  withoutPrintedDots,
  withEvenPaper,
  withoutSoftShadow,
  withSoftGlow,
  withFullInk,
  withMixedDots,
  withLargePixels,
  withClearEdges,
  withFullLines,
]

function findAreas(file: Picture): ColourAreas {
  const picture = STEPS_BEFORE.reduce((cleared, step) => step(cleared), file)
  const seen = seenPicture(picture)
  const found = foundColours(seen)
  const { palette, owners, areBands } = joinTones(seen, found)
  const ground = groundColour(seen.raster, found.labels)
  const areas = { raster: seen.raster, labels: found.labels, colours: palette.colours }
  const drawn = drawDetails(seen, areas, found.shapes, ground)
  const { raster, labels } = drawn
  if (picture.compression) {
    giveCompressedPieces(picture.raster, picture.compression, drawn)
    giveCompressedColours(picture.raster, picture.compression, drawn)
  }
  const inks = seen.isExact ? drawn.colours : greysOnBlack(raster, labels, drawn.colours)
  const pairs = found.pairs.map(({ p, q, edges, compared, change }) => ({
    p: owners[p],
    q: owners[q],
    edges,
    compared,
    change: areBands(p, q) ? compared : change,
  }))
  const joins = colourJoins(inks, pixelCounts(labels, inks.length), ground, pairs)
  const page = clearRoundPlate(raster, labels)
  const counts = pixelCounts(labels, inks.length)
  const shown = seen.isExact ? inks : plainGreys(inks)
  const colours = shown.map((channels, i) => {
    const [r, g, b] = channels
    return { hex: rgbToHex({ r, g, b }), channels, pixels: counts[i] }
  })
  return {
    picture,
    isExact: seen.isExact,
    grain: seen.grain,
    raster,
    labels,
    colours,
    page: page === null ? null : shown[page],
    joins,
    pairs,
    blends: found.strays + owners.filter((owner, i) => owner !== i).length,
  }
}

const pixelCounts = (labels: Uint8Array, colours: number): number[] =>
  Array.from(labelCounts(labels).subarray(0, colours))

/** The colour that has most of the picture's border. */
function groundColour({ width, height }: Raster, labels: Uint8Array): number {
  const counts = new Uint32Array(NO_COLOUR + 1)
  for (let x = 0; x < width; x++) {
    counts[labels[x]]++
    counts[labels[(height - 1) * width + x]]++
  }
  for (let y = 0; y < height; y++) {
    counts[labels[y * width]]++
    counts[labels[(y + 1) * width - 1]]++
  }
  return counts.indexOf(counts.reduce((most, count) => Math.max(most, count)))
}

/** For each colour the one that stands for it when at most so many are left. */
export function fewerColours({ colours, joins }: ColourAreas, most: number): number[] {
  const into = colours.map((_, i) => i)
  const left = joins.length + 1
  for (const join of joins.slice(0, Math.max(0, left - most))) {
    into.forEach((colour, i) => {
      if (colour === join.from) into[i] = join.into
    })
  }
  return into
}
