// Compression keeps hues at half the size, so the iris of a small eye shares its own with the pupil and the white: it looks grey, or like the
// skin. Here it gets its colour back, as far as eyes of its size have lost it. The one iris of a face in profile is often too small a part of
// the picture to be a colour of its own, however clean that is.
import type { Raster } from '../../picture-file'
import { type Channels, lightOf } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { commonestLabel, labelCounts } from '../pixels/label-counts'
import type { SeenPicture } from '../steps'
import { colourAt, hueOf, isWhite, meanColour } from './eye-colours'
import { darkestColour, type Eye } from './eye-rays'
import { piecesBeside, pixelsWithin } from './eye-surroundings'
import { shareTwins } from './eye-twins'
import { giveWhite, hasWhite } from './eye-whites'
import { areTwins, findEyes } from './found-eyes'
import { fullColour, knownColour, likestColour } from './iris-colour'

/** A pupil reaches at least so far towards the white, even where it is hardly darker than its iris. */
const PUPIL_SIZE = 0.4
/** So far from its middle towards the white an eye has only the light in its pupil. */
const LIGHT_PLACE = 0.7
/** The white of an eye, in levels of light. */
const EYE_WHITE = 240
/** Of an iris with less hue, in levels, nobody can tell what colour it had. */
const LEAST_HUE = 45
/** A pupil is black to whoever looks in a colour that is no farther from its own. */
const DARK_ENOUGH = 9
/** In pixels, between the middles of one pupil. */
const SAME_PLACE = 4
/** How far two eyes are alike, for the side of a square as large as the iris: beyond, one white is longer, and a nose begins. */
const SHARED = 0.9
/** What is left of a colour beside irises, for what they had of it. */
const MOST_REST = 3

/** Draws irises, and answers the colours that the given ones lacked: their numbers come after those. */
export function withIrises(seen: SeenPicture): { labels: Uint8Array; added: readonly Channels[] } {
  const { isRestored, isExact } = seen
  const { colours } = seen.palette
  const raster = isRestored ? { ...seen.raster, pixels: seen.raster.pixels.slice() } : seen.raster
  const labels = seen.labels.slice()
  const added: Channels[] = []
  const groups = () => findEyes(raster, (eye) => hasWhite(raster, labels, colours, eye))
  const seenApart = groups()
  if (isRestored) for (const eyes of seenApart) shareGroup(raster, eyes)
  for (const found of isRestored ? groups() : seenApart) {
    // two irises are seen in a large compressed picture, and what is white round them is blurred
    const eyes = isRestored || isExact ? found : found.filter(({ isInProfile }) => isInProfile)
    if (eyes.length === 0) continue
    const full = rounded(
      isRestored
        ? fullColour(seen.raster, asSeenApart(eyes, seenApart.flat()))
        : meanColour(eyes.map(({ colour }) => colour)),
    )
    const known = knownColour(labels, colours, eyes, full)
    if (known < 0 && hueOf(full) < LEAST_HUE) continue
    const labelOf = (colour: Channels, label: number) =>
      label < 0 ? colours.length + added.push(colour) - 1 : label
    const iris = labelOf(full, known)
    const black = rounded(pupilColour(raster, eyes))
    const dark = labelOf(black, likestColour(colours, black, DARK_ENOUGH))
    const before = labels.slice()
    const white = giveWhite(raster, labels, colours, eyes)
    const pales = eyes.map((eye) => drawEye(raster, labels, eye, { iris, dark, white }))
    giveRest(raster, labels, before, eyes, iris, [dark, ...pales])
  }
  return { labels, added }
}

const pupilColour = (raster: Raster, eyes: readonly Eye[]): Channels =>
  meanColour(eyes.map(({ pupil }) => darkestColour(raster, pupil)))

/** What two eyes share is duller than what each shows. */
const asSeenApart = (eyes: readonly Eye[], apart: readonly Eye[]): Eye[] =>
  eyes.map(
    (eye) =>
      apart.find(({ pupil: { x, y } }) => Math.hypot(x - eye.pupil.x, y - eye.pupil.y) < SAME_PLACE) ?? eye,
  )

function shareGroup(raster: Raster, eyes: readonly Eye[]): void {
  const near = (eye: Eye) => pixelsWithin(eye, raster.width, SHARED)
  for (const [i, eye] of eyes.entries()) {
    const twin = eyes.slice(i + 1).find((other) => areTwins(eye, other))
    if (twin) shareTwins(raster, near(eye), near(twin))
  }
}

const rounded = ([red, green, blue]: Channels): Channels => [
  Math.round(red),
  Math.round(green),
  Math.round(blue),
]

interface EyeLabels {
  readonly iris: number
  readonly dark: number
  /** -1 where the picture has no full white. */
  readonly white: number
}

/** Answers the colour of its white. */
function drawEye(
  raster: Raster,
  labels: Uint8Array,
  { pixels, ways, white, colour }: Eye,
  drawn: EyeLabels,
): number {
  const lights = pixels.map((pixel) => lightOf(colourAt(raster, pixel)))
  const darkest = Math.min(...lights)
  const light = lightOf(colour)
  const pale = drawn.white < 0 ? commonestLabel(labels, white) : drawn.white
  pixels.forEach((pixel, i) => {
    if (labels[pixel] === NO_COLOUR) return
    const isPale = 2 * lights[i] > light + EYE_WHITE
    const isPupil = 2 * lights[i] < darkest + light || (ways[i] < PUPIL_SIZE && lights[i] < light)
    // what is only pale may be skin, but not in the middle
    if (!isPale) labels[pixel] = isPupil ? drawn.dark : drawn.iris
    else if (ways[i] < LIGHT_PLACE || isWhite(colourAt(raster, pixel))) labels[pixel] = pale
  })
  return pale
}

/** Gives an iris what had another colour for eyes alone. A mouth keeps its own, and so does a nose that is only partly beside an eye. */
function giveRest(
  raster: Raster,
  labels: Uint8Array,
  before: Uint8Array,
  eyes: readonly Eye[],
  iris: number,
  others: readonly number[],
): void {
  const left = labelCounts(labels)
  const given = new Uint32Array(left.length)
  for (const { pixels } of eyes)
    for (const pixel of pixels) if (labels[pixel] === iris) given[before[pixel]]++
  const isRest = left.map((count, label) =>
    label !== iris && !others.includes(label) && count < MOST_REST * given[label] ? 1 : 0,
  )
  for (const eye of eyes)
    for (const piece of piecesBeside(raster, labels, eye, (label) => isRest[label] === 1))
      for (const pixel of piece) labels[pixel] = iris
}
