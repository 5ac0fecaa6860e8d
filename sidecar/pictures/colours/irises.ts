// Compression keeps hues at half the size, so the iris of a small eye shares its own with the pupil and the white: it looks grey, or like the
// skin. Here it gets its colour back, as far as eyes of its size have lost it. The one iris of a face in profile is often too small a part of
// the picture to be a colour of its own, however clean that is.
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'
import { colourAt, hueAlong, hueOf, isWhite, lightOf, meanColour, PUPIL, WHITE } from './eye-colours'
import type { Eye } from './eye-rays'
import { shareTwins } from './eye-twins'
import { areTwins, findEyes } from './found-eyes'
import { NO_COLOUR } from './growing'

/** What is left of the light and the hue of an iris of so many pixels in a restored picture, measured with some hundred drawn faces. */
const LEFT = [
  { pixels: 40, light: 0.6, hue: 0.52 },
  { pixels: 150, light: 0.8, hue: 0.57 },
  { pixels: 350, light: 0.84, hue: 0.72 },
  { pixels: 650, light: 0.93, hue: 0.87 },
  { pixels: 1200, light: 1, hue: 1 },
] as const
/** That of most. A warm iris is as near to it as its own hue is lost. */
const BROWN: Channels = [125, 69, 51]
const WARM = 0.7
/** It reaches at least so far towards the white, even where it is hardly darker than its iris. */
const PUPIL_SIZE = 0.4
/** So far from its middle towards the white an eye has only the light in its pupil. */
const LIGHT_PLACE = 0.7
/** The white of an eye, in levels of light. */
const EYE_WHITE = 240
/** What is left of the hue of the smallest compressed irises may be less, in levels: nobody can tell what colour they had. */
const LEAST_HUE = 45
/** A colour that the picture has already is taken when it is so near. */
const KNOWN_COLOUR = 5
/** That of the irises themselves needs only this share of the hue, and may be farther away. */
const NEARLY = 0.7
const MOST_OFF = 10
/** How far the skin is from the middle of an eye, for the side of a square as large as its iris. */
const SKIN_REACH = 1.3
/** Of what seems to be the white of an eye, what has a white colour. Or else it has only this share of the skin's hue. */
const DRAWN_WHITE = 0.3
const WHITER = 0.75
/** The skin has run into a thin white: of its hue that has this share at most, and so many levels. */
const HARDLY_SKIN = 0.85
const TINGED_WHITE = 50
/** In levels. */
const FULL_WHITE = 248
/** How far the white of an eye reaches from its middle at most, for the side of a square as large as its iris. */
const WHITE_REACH = 1.5
/** What is so light, in levels, and no larger for an eye and its iris, is a crumb of its white. */
const PALE = 200
const CRUMB = 0.15
/** Of what lies round a pixel of a thin white, so much is white or iris. */
const THIN_WHITE = 0.4
/** In pixels, between the middles of one pupil. */
const SAME_PLACE = 4
/** How far two eyes are alike: beyond, one white is longer, and a nose begins. */
const SHARED = 0.9
/** And where it's hardly white. */
const NEAR_WHITE = 1.1
/** What is left of a colour beside irises, for what they had of it. */
const MOST_REST = 3

interface SeenAs {
  readonly isRestored: boolean
  /** A clean drawing. */
  readonly isExact: boolean
}

/** Draws irises in `labels`, and answers the colours that the given ones lacked: their numbers come after those. */
export function drawIrises(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  { isRestored, isExact }: SeenAs,
): Channels[] {
  const added: Channels[] = []
  const groups = () => findEyes(raster, (eye) => hasWhite(labels, colours, eye) || isWhiter(raster, eye))
  const apart = isRestored ? { ...raster, pixels: raster.pixels.slice() } : raster
  const seenApart = groups()
  if (isRestored) for (const eyes of seenApart) shareGroup(raster, eyes)
  for (const found of isRestored ? groups() : seenApart) {
    // two irises are seen in a large compressed picture, and what is white round them is blurred
    const eyes = isRestored || isExact ? found : found.filter(({ isInProfile }) => isInProfile)
    if (eyes.length === 0) continue
    const full = isRestored
      ? fullColour(apart, asSeenApart(eyes, seenApart.flat()))
      : rounded(meanColour(eyes.map(({ colour }) => colour)))
    const known = knownColour(raster, labels, colours, eyes, full)
    const dark = pupilLabel(labels, colours, eyes)
    if (dark === NO_COLOUR || (known < 0 && hueOf(full) < LEAST_HUE)) continue
    const iris = known < 0 ? colours.length + added.length : known
    if (known < 0) added.push(full)
    const before = labels.slice()
    const white = giveWhite(raster, labels, colours, eyes)
    const pales = eyes.map((eye) => drawEye(raster, labels, eye, { iris, dark, white }))
    giveRest(raster, labels, before, eyes, iris, [dark, ...pales])
  }
  return added
}

/** Dark skin may have taken the place of a small pupil. */
function pupilLabel(labels: Uint8Array, colours: readonly Channels[], eyes: readonly Eye[]): number {
  const most = mostOf(
    labels,
    eyes.flatMap(({ pupil }) => pupil.pixels),
  )
  if (most >= colours.length || lightOf(colours[most]) < PUPIL) return most
  const darkest = colours.reduce(
    (least, colour, i) => (lightOf(colour) < lightOf(colours[least]) ? i : least),
    most,
  )
  return lightOf(colours[darkest]) < PUPIL ? darkest : most
}

/** What two eyes share is duller than what each shows. */
const asSeenApart = (eyes: readonly Eye[], apart: readonly Eye[]): Eye[] =>
  eyes.map(
    (eye) =>
      apart.find(({ pupil: { x, y } }) => Math.hypot(x - eye.pupil.x, y - eye.pupil.y) < SAME_PLACE) ?? eye,
  )

function shareGroup(raster: Raster, eyes: readonly Eye[]): void {
  const near = (eye: Eye) => {
    const { x, y } = eye.pupil
    const far = SHARED * Math.sqrt(eye.pixels.length)
    return [...pixelsNear(eye, raster.width)].filter(
      (pixel) => Math.hypot((pixel % raster.width) - x, Math.floor(pixel / raster.width) - y) < far,
    )
  }
  for (const [i, eye] of eyes.entries()) {
    const twin = eyes.slice(i + 1).find((other) => areTwins(eye, other))
    if (twin) shareTwins(raster, near(eye), near(twin))
  }
}

const hasWhite = (labels: Uint8Array, colours: readonly Channels[], { white }: Eye): boolean =>
  white.filter((pixel) => labels[pixel] !== NO_COLOUR && isWhite(colours[labels[pixel]])).length >
  DRAWN_WHITE * white.length

/** Pale skin looks white, too. */
const isWhiter = (raster: Raster, eye: Eye): boolean =>
  hueOf(meanColour(eye.white.map((pixel) => colourAt(raster, pixel)))) < WHITER * skinHue(raster, eye)

function skinHue(raster: Raster, eye: Eye): number {
  const around = placesRound(eye, raster.width).map((pixel) => colourAt(raster, pixel))
  return hueOf(around.reduce((palest, colour) => (lightOf(colour) > lightOf(palest) ? colour : palest)))
}

const rounded = ([red, green, blue]: Channels): Channels => [
  Math.round(red),
  Math.round(green),
  Math.round(blue),
]

/** The colour that irises had before the picture was compressed. */
function fullColour(raster: Raster, eyes: readonly Eye[]): Channels {
  const whole = eyes.filter(({ isWhole }) => isWhole)
  const full = meanColour(
    (whole.length > 0 ? whole : eyes).map(({ colour, pixels }) => {
      const size = pixels.filter((pixel) => {
        const seen = colourAt(raster, pixel)
        return lightOf(seen) > PUPIL && !isWhite(seen)
      }).length
      const above = LEFT.findIndex((known) => known.pixels > size)
      const next = above < 0 ? LEFT.length - 1 : Math.max(1, above)
      const [from, to] = [LEFT[next - 1], LEFT[next]]
      const way = Math.max(0, Math.min(1, (size - from.pixels) / (to.pixels - from.pixels)))
      const light = lightOf(colour)
      const fullLight = light / (from.light + way * (to.light - from.light))
      const hue = from.hue + way * (to.hue - from.hue)
      const isWarm = hueAlong(colour, BROWN) > WARM * hueOf(colour)
      const lost = isWarm ? Math.min(1, (1 - hue) / (1 - LEFT[0].hue)) : 0
      const level = (i: 0 | 1 | 2) => {
        const own = Math.max(0, Math.min(255, fullLight + (colour[i] - light) / hue))
        return own + lost * (BROWN[i] - own)
      }
      return [level(0), level(1), level(2)] as const
    }),
  )
  return rounded(full)
}

/** The one that irises have already, if it isn't that of the skin, or another that looks the same; -1 without. */
function knownColour(
  { width }: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  eyes: readonly Eye[],
  full: Channels,
): number {
  const irises = eyes.flatMap(({ iris }) => iris)
  const own = mostOf(labels, irises)
  const isOwn = 2 * irises.filter((pixel) => labels[pixel] === own).length > irises.length
  const skin = mostOf(
    labels,
    eyes.flatMap((eye) => placesRound(eye, width)),
  )
  const lab = channelsToLab(full)
  const isLike = (label: number) =>
    hueOf(colours[label]) > NEARLY * hueOf(full) &&
    colourDistance(channelsToLab(colours[label]), lab) < MOST_OFF
  if (isOwn && own !== skin && own < colours.length && isLike(own)) return own
  return colours.findIndex(
    (other, i) => !(isOwn && i === own) && colourDistance(channelsToLab(other), lab) < KNOWN_COLOUR,
  )
}

/** Beyond the white of an eye. */
function placesRound({ pupil, pixels }: Eye, width: number): number[] {
  const far = SKIN_REACH * Math.sqrt(pixels.length)
  return [-1, -0.5, 0.5, 1].flatMap((across) =>
    [-1, 1].map((down) => Math.round(pupil.y + down * far) * width + Math.round(pupil.x + across * far)),
  )
}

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
  const pale = drawn.white < 0 ? mostOf(labels, white) : drawn.white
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

/** The white of an eye that took on the hue of the skin is as white as anything in the picture. Answers that white; -1 without. */
function giveWhite(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  eyes: readonly Eye[],
): number {
  const whitest = colours.findIndex((colour) => Math.min(...colour) >= FULL_WHITE)
  if (whitest < 0) return -1
  for (const eye of eyes) for (const pixel of whiteRound(raster, eye)) labels[pixel] = whitest
  const tinged = new Set(
    eyes
      .flatMap(({ white }) => white.map((pixel) => labels[pixel]))
      .filter((label) => label < colours.length && isWhite(colours[label])),
  )
  for (const eye of eyes) {
    for (const pixel of pixelsNear(eye, raster.width)) if (tinged.has(labels[pixel])) labels[pixel] = whitest
    const isPale = (label: number) =>
      label < colours.length && label !== whitest && lightOf(colours[label]) > PALE
    for (const piece of piecesBeside(raster, labels, eye, isPale))
      if (piece.size < CRUMB * eye.pixels.length) for (const pixel of piece) labels[pixel] = whitest
  }
  return whitest
}

/** What is whiter than the skin beside an iris. */
function whiteRound(raster: Raster, eye: Eye): number[] {
  const { width } = raster
  const { x, y } = eye.pupil
  const most = Math.min(TINGED_WHITE, HARDLY_SKIN * skinHue(raster, eye))
  const far = NEAR_WHITE * Math.sqrt(eye.pixels.length)
  const seen = new Set<number>()
  for (const pixel of pixelsNear(eye, width)) {
    const colour = colourAt(raster, pixel)
    const isNear = Math.hypot((pixel % width) - x, Math.floor(pixel / width) - y) < far
    if (isNear && lightOf(colour) > WHITE && hueOf(colour) < most) seen.add(pixel)
  }
  const inner = new Set(eye.pixels)
  const around = [-2, -1, 0, 1, 2].flatMap((row) => [-2, -1, 0, 1, 2].map((column) => row * width + column))
  const shareOf = (pixel: number, isCounted: (near: number) => boolean) =>
    around.filter((step) => isCounted(pixel + step)).length / around.length
  return [...pixelsNear(eye, width)].filter((pixel) => {
    if (inner.has(pixel)) return false
    if (shareOf(pixel, (near) => seen.has(near)) > 0.5) return true
    // beside the nose it's only a thin edge round the iris
    return seen.has(pixel) && shareOf(pixel, (near) => seen.has(near) || inner.has(near)) > THIN_WHITE
  })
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
  const left = countsOf(labels)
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

/** The pieces of some colours that lie wholly beside an eye. */
function* piecesBeside(
  { width }: Raster,
  labels: Uint8Array,
  eye: Eye,
  isWanted: (label: number) => boolean,
): Generator<ReadonlySet<number>> {
  const near = new Set(pixelsNear(eye, width))
  const seen = new Set<number>()
  for (const first of near) {
    const label = labels[first]
    if (seen.has(first) || !isWanted(label)) continue
    const piece = new Set([first])
    for (const pixel of piece)
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width])
        if (near.has(pixel) && labels[next] === label) piece.add(next)
    for (const pixel of piece) seen.add(pixel)
    if ([...piece].every((pixel) => near.has(pixel))) yield piece
  }
}

/** As far as the white may reach. */
function* pixelsNear({ pupil, pixels }: Eye, width: number): Generator<number> {
  const reach = Math.ceil(WHITE_REACH * Math.sqrt(pixels.length))
  const [x, y] = [Math.round(pupil.x), Math.round(pupil.y)]
  for (let row = Math.max(0, y - reach); row <= y + reach; row++)
    for (let column = Math.max(0, x - reach); column <= Math.min(width - 1, x + reach); column++)
      yield row * width + column
}

function countsOf(labels: Uint8Array): Uint32Array {
  const counts = new Uint32Array(NO_COLOUR + 1)
  for (const label of labels) counts[label]++
  return counts
}

function mostOf(labels: Uint8Array, pixels: readonly number[]): number {
  const counts = new Map<number, number>()
  for (const pixel of pixels) counts.set(labels[pixel], (counts.get(labels[pixel]) ?? 0) + 1)
  return [...counts].sort((a, b) => b[1] - a[1])[0][0]
}
