// What is too small to be found pixel by pixel: eyes, faint lines, letters, and what lies at the picture's border.
import type { Raster } from '../picture-file'
import { faintLines } from './covered-colours'
import { redrawDetails } from './details/redrawn-details'
import { giveEdgeRows } from './dirt/edge-hairs'
import { givePaleTails } from './dirt/fringes'
import { giveLentHues } from './dirt/lent-hues'
import { givePageHaze } from './dirt/page-haze'
import { givePageSpecks, letterColours } from './dirt/specks'
import { doubledAreas } from './doubled-areas'
import { endAtBorder } from './edge/border-stripes'
import { drawIrises } from './eyes/irises'
import { giveWordInks } from './lines/word-inks'
import type { ColourShape } from './pixels/colour-borders'
import type { Channels } from './pixels/colour-distance'
import { NO_COLOUR } from './pixels/growing'
import type { SeenPicture } from './pixels/seen-picture'
import { doubled, isSmall } from './pixels/working-size'

/** In a restored picture with fewer pixels small details are partly a guess: how they were seen says more. */
const SMALLEST_RESTORED = 600_000

/** A picture's pixels and which colour each has: at twice its size where details need it. */
export interface DrawnAreas {
  readonly raster: Raster
  readonly labels: Uint8Array
  readonly colours: readonly Channels[]
}

/** `ground` is the colour round the drawing. */
export function drawDetails(
  seen: SeenPicture,
  areas: DrawnAreas,
  shapes: readonly ColourShape[],
  ground: number,
): DrawnAreas {
  const { isExact, isRestored } = seen
  if (!isExact) {
    givePaleTails(areas.raster, areas.labels, areas.colours, ground)
    letterColours(areas.raster, areas.labels, areas.colours, ground, shapes)
  }
  const { raster, labels } = isLargeEnough(seen)
    ? areas
    : doubledAreas(areas.raster, seen.kinds, areas.labels, areas.colours)
  let colours = areas.colours
  if (!isExact) {
    const isLarger = raster.width > seen.picture.raster.width
    const looked = isRestored && labels.length < SMALLEST_RESTORED ? doubled(seen.picture.raster) : raster
    colours = [...colours, ...redrawDetails(looked, labels, colours, isLarger)]
    giveEdgeRows(raster, labels, colours)
  }
  if (isRestored) {
    colours = [...colours, ...faintLines(raster, seen.kinds, labels, colours)]
    giveLentHues(raster, labels, colours)
  }
  colours = [...colours, ...drawIrises(raster, labels, colours, { isRestored, isExact })]
  if (!isExact) giveWordInks(raster, labels, colours, { found: areas.colours.length, page: ground })
  endAtBorder(raster, labels, colours.length)
  if (ground !== NO_COLOUR) {
    const enlarged = isExact ? 1 : Math.max(1, raster.width / seen.picture.raster.width)
    givePageHaze(raster, labels, colours, ground, enlarged)
    if (!isExact) givePageSpecks(raster, labels, colours, ground)
  }
  return { raster, labels, colours }
}

const isLargeEnough = ({ raster, clean, isClean, isExact, isRestored }: SeenPicture) =>
  isExact || isRestored || raster !== clean || !isSmall(raster, isClean)
