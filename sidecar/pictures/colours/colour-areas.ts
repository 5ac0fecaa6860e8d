// The areas of one colour in a picture, whatever number of colours is asked for.
import { rgbToHex } from '../../../src/shared/threads/colour'
import { type Picture, type Raster, readPicture } from '../picture-file'
import { rememberRecent } from '../remember-recent'
import { restoredPicture } from '../restored/restored-picture'
import { endAtBorder } from './border-stripes'
import { type ColourPair, colourShapes } from './colour-borders'
import type { Channels } from './colour-distance'
import { coveredColours, faintLines } from './covered-colours'
import { doubledAreas } from './doubled-areas'
import { giveEdgeHairs, giveEdgeRows, giveEdgeScraps } from './edge-hairs'
import { hasExactColours } from './exact-colours'
import { type ColourJoin, colourJoins } from './fewer-colours'
import { giveFringes, givePaleTails } from './fringes'
import { giveRim, giveRimBlends } from './given-rim'
import { blendingPairs, gradientBands, smoothBands, wholeGradients } from './gradient-bands'
import { pictureGrain, withoutGrain } from './grain'
import { greysOnBlack } from './greys-on-black'
import { growColours, NO_COLOUR } from './growing'
import { drawIrises } from './irises'
import { giveLentHues } from './lent-hues'
import { giveLineColours } from './line-colours'
import { closeLineGaps } from './line-gaps'
import { darkPixels, missedColours, showMissed } from './missed-colours'
import { narrowTones } from './narrow-tones'
import { nearTones } from './near-tones'
import { threadColours } from './one-thread'
import { giveTones } from './one-tone'
import { givePageHaze } from './page-haze'
import { findPalette } from './palette'
import { pixelKinds } from './pixel-kinds'
import { plainGreys } from './plain-greys'
import { redrawDetails } from './redrawn-details'
import { clearRoundPlate } from './round-plate'
import { settleColours } from './settled-colours'
import { joinSoftPatches } from './soft-patches'
import { givePageSpecks, giveSpecks, letterColours } from './specks'
import { strayColours } from './stray-colours'
import { giveTingedPieces } from './tinged-pieces'
import { giveWhitePatches } from './white-patches'
import { giveWordInks } from './word-inks'
import { doubled, enlargedDrawing, isRestorable, isSmall, reducedPhoto } from './working-size'

/** On the largest hoop still 3 pixels to the millimetre, and borders are found to a fraction of a pixel. */
const MOST_PIXELS = 1.6e6
const REMEMBERED = 3
/** In a restored picture with fewer pixels small details are partly a guess: how they were seen says more. */
const SMALLEST_RESTORED = 600_000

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

function findAreas(picture: Picture): ColourAreas {
  const isClean = hasExactColours(picture.raster)
  const isExact = isClean && !picture.isJpeg
  const isRestored = !isExact && isRestorable(picture.raster)
  const sized = isRestored ? restored(picture.raster) : reducedPhoto(picture.raster, isExact)
  const grain = isExact ? 0 : pictureGrain(sized)
  const clean = withoutGrain(sized, grain)
  const cleanKinds = pixelKinds(clean, grain)
  const surest = findPalette(clean, cleanKinds, isExact)
  const parted = surest.parted(nearTones(clean, surest.colours, isRestored ? 2 : 1))
  const found = isRestored ? parted.with(narrowTones(clean, parted.colours)) : parted
  // enlarging a picture would blur its colours, but its areas gain by it
  const raster = isRestored ? clean : enlargedDrawing(clean, isExact)
  const kinds = raster === clean ? cleanKinds : pixelKinds(raster, grain)
  let labels = growColours(raster, kinds, found)
  let measured = colourShapes(raster, kinds, labels, found.colours)
  const isEnlarged = isRestored || raster !== clean
  const stray = strayColours(found.colours, measured.shapes, { isEnlarged, isCompressed: !isExact })
  let palette = found.without(stray)
  if (stray.size > 0) {
    labels = growColours(raster, kinds, palette)
    measured = colourShapes(raster, kinds, labels, palette.colours)
  }
  const missed = missedColours(raster, kinds, labels, palette.colours, isExact)
  if (missed.length > 0) {
    palette = palette.with(missed.map(({ channels }) => channels))
    showMissed(raster, kinds, labels, missed, palette)
    measured = colourShapes(raster, kinds, labels, palette.colours)
  }
  if (giveRim(raster, labels) || giveRimBlends(raster, labels, palette.colours, isRestored))
    measured = colourShapes(raster, kinds, labels, palette.colours)
  if (isExact) {
    giveEdgeHairs(raster, labels, palette.colours, isExact)
    giveEdgeScraps(raster, labels, palette.colours)
    measured = colourShapes(raster, kinds, labels, palette.colours)
  }
  let firstCovered = Infinity
  if (!isExact) {
    closeLineGaps(raster, labels, palette.colours)
    giveLineColours(raster, labels, palette.colours)
    giveFringes(raster, labels, palette.colours)
    giveEdgeHairs(raster, labels, palette.colours, isExact)
    giveTingedPieces(raster, labels, palette.colours)
    giveTones(raster, kinds, labels, palette.colours)
    giveSpecks(raster, labels, palette.colours, darkPixels(missed))
    if (isRestored) {
      giveLentHues(raster, labels, palette.colours)
      giveWhitePatches(picture.raster, raster, labels, palette.colours)
    }
    firstCovered = palette.colours.length
    const counts = measured.shapes.map(({ pixels }) => pixels)
    const blending = new Set(blendingPairs(counts, measured.pairs).flatMap(({ p, q }) => [p, q]))
    palette = palette.with(coveredColours(raster, kinds, labels, palette.colours, blending))
    measured = colourShapes(raster, kinds, labels, palette.colours)
  }
  /** What was found on its own ground is no texture of it. */
  const areDrawnApart = (p: number, q: number) => Math.max(p, q) >= firstCovered || palette.areTwoPeaks(p, q)
  // a restored drawing is in its own colours, with no texture or uneven light left in them
  const threads =
    isExact || isRestored
      ? palette.colours.map((_, i) => i)
      : threadColours(palette.colours, measured.shapes, measured.pairs, areDrawnApart)
  const counts = measured.shapes.map(({ pixels }) => pixels)
  const owners = gradientBands(palette.colours, counts, threads, measured.pairs)
  const addColours = (found: readonly Channels[]) => {
    palette = palette.with(found)
    for (const _ of found) owners.push(owners.length)
  }
  const gradients = wholeGradients([...owners.keys()], blendingPairs(counts, measured.pairs))
  addColours(joinSoftPatches(raster, labels, palette.colours, gradients, picture.isJpeg))

  for (let pixel = 0; pixel < labels.length; pixel++)
    if (labels[pixel] !== NO_COLOUR) labels[pixel] = owners[labels[pixel]]
  smoothBands(raster, labels, threads, owners)
  const ground = groundColour(raster, labels)
  if (!isExact) {
    givePaleTails(raster, labels, palette.colours, ground)
    letterColours(raster, labels, palette.colours, ground, measured.shapes)
  }
  const larger =
    isExact || isRestored || raster !== clean || !isSmall(raster, isClean)
      ? { raster, labels }
      : doubledAreas(raster, kinds, labels, palette.colours)
  const seenColours = palette.colours.length
  if (!isExact) {
    const isLarger = larger.raster.width > picture.raster.width
    const seen = isRestored && labels.length < SMALLEST_RESTORED ? doubled(picture.raster) : larger.raster
    addColours(redrawDetails(seen, larger.labels, palette.colours, isLarger))
    giveEdgeRows(larger.raster, larger.labels, palette.colours)
  }
  if (isRestored) {
    addColours(faintLines(raster, kinds, labels, palette.colours))
    giveLentHues(raster, labels, palette.colours)
  }
  addColours(drawIrises(larger.raster, larger.labels, palette.colours, { isRestored, isExact }))
  if (!isExact)
    giveWordInks(larger.raster, larger.labels, palette.colours, { found: seenColours, page: ground })
  endAtBorder(larger.raster, larger.labels, palette.colours.length)
  if (ground !== NO_COLOUR) {
    const enlarged = isExact ? 1 : Math.max(1, larger.raster.width / picture.raster.width)
    givePageHaze(larger.raster, larger.labels, palette.colours, ground, enlarged)
    if (!isExact) givePageSpecks(larger.raster, larger.labels, palette.colours, ground)
  }
  const drawn = isExact ? palette.colours : greysOnBlack(larger.raster, larger.labels, palette.colours)
  /** Two bands of a gradient were parted, and are no light and shade of one thread. */
  const areBands = (p: number, q: number) =>
    owners[p] !== owners[q] && [p, q].some((colour) => owners[colour] !== threads[colour])
  const pairs = measured.pairs.map(({ p, q, edges, compared, change }) => ({
    p: owners[p],
    q: owners[q],
    edges,
    compared,
    change: areBands(p, q) ? compared : change,
  }))
  const joins = colourJoins(drawn, pixelCounts(larger.labels, owners.length), ground, pairs)
  const page = clearRoundPlate(larger.raster, larger.labels)
  const areas = pixelCounts(larger.labels, owners.length)
  const shown = isExact ? drawn : plainGreys(drawn)
  const colours = shown.map((channels, i) => {
    const [r, g, b] = channels
    return { hex: rgbToHex({ r, g, b }), channels, pixels: areas[i] }
  })
  return {
    picture,
    isExact,
    grain,
    ...larger,
    colours,
    page: page === null ? null : shown[page],
    joins,
    pairs,
    blends: stray.size + owners.filter((owner, i) => owner !== i).length,
  }
}

function restored(raster: Raster): Raster {
  const picture = restoredPicture(raster)
  settleColours(picture)
  return picture
}

function pixelCounts(labels: Uint8Array, colours: number): number[] {
  const counts = new Array<number>(colours).fill(0)
  for (const label of labels) if (label !== NO_COLOUR) counts[label]++
  return counts
}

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
