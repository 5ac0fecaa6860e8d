// The areas of one colour in a picture, whatever number of colours is asked for.
import { rgbToHex } from '../../../src/shared/threads/colour'
import { type Picture, type Raster, readPicture } from '../picture-file'
import { rememberRecent } from '../remember-recent'
import type { Channels } from './colour-distance'
import { type ColourJoin, colourJoins } from './fewer-colours'
import { pictureGrain, withoutGrain } from './grain'
import { growColours, NO_COLOUR } from './growing'
import { truePalette } from './neighbours'
import { findPalette } from './palette'
import { pixelKinds } from './pixel-kinds'

/** On the largest hoop still 4 pixels to the millimetre, and borders are found to a fraction of a pixel. */
const MOST_PIXELS = 2.5e6
const REMEMBERED = 3

export interface ColourAreas {
  readonly picture: Picture
  /** The picture's pixels without their grain. */
  readonly raster: Raster
  /** Which colour each pixel has; `NO_COLOUR` where the picture is transparent. */
  readonly labels: Uint8Array
  readonly colours: readonly AreaColour[]
  readonly joins: readonly ColourJoin[]
  readonly blends: number
}

export interface AreaColour {
  readonly hex: string
  readonly channels: Channels
  readonly pixels: number
}

const recent = rememberRecent<Promise<ColourAreas>>(REMEMBERED)

export async function colourAreas(file: string): Promise<ColourAreas> {
  const picture = await readPicture(file, MOST_PIXELS)
  return recent(picture.key, async () => findAreas(picture))
}

function findAreas(picture: Picture): ColourAreas {
  const grain = pictureGrain(picture.raster)
  const raster = withoutGrain(picture.raster, grain)
  const kinds = pixelKinds(raster, grain)
  const palette = findPalette(raster, kinds)
  const labels = growColours(raster, kinds, palette)
  const owners = truePalette(raster, kinds, labels, palette.colours)
  const areas = new Array<number>(palette.colours.length).fill(0)
  for (let pixel = 0; pixel < labels.length; pixel++) {
    if (labels[pixel] === NO_COLOUR) continue
    labels[pixel] = owners[labels[pixel]]
    areas[labels[pixel]]++
  }
  const colours = palette.colours.map((channels, i) => {
    const [r, g, b] = channels
    return { hex: rgbToHex({ r, g, b }), channels, pixels: areas[i] }
  })
  return {
    picture,
    raster,
    labels,
    colours,
    joins: colourJoins(palette.colours, areas),
    blends: palette.blends,
  }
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
