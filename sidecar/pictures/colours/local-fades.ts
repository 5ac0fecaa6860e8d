// The same two tones may lie side by side in one place of a picture, and fade into one another in the next. So each border is asked.
import { connectedParts } from '../connected-parts'
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'
import { smoothBorders } from './gradient-bands'
import { NO_COLOUR } from './growing'

/** In pixels, to either side of a border: a soft edge is narrower. */
const BESIDE = 6
/** Of the difference between two flat areas all lies at their border, of that between two places of a gradient no more than this share. */
const FADES = 0.6
/** It may be more between some of them, where compression has left steps. */
const HAS_STEPS = 0.85
/** But by no more levels. Two sides of a thing may fade into a third, and still have an edge between them. */
const STEP = 10
/** Such a border is long for the size of the smaller one, by this share. */
const LONG_BORDER = 0.5
/** An area that has more of its own border with the other one lies on it, as a blush on a cheek does. */
const LIES_ON = 0.6
/** The tones of one surface in uneven light are no more different. */
const UNEVEN_LIGHT = 25
/** In pixels. What is smaller has no tone of its own to compare. */
const SMALLEST = 200
/** Such scraps of its tones belong to a surface that has this share of their border. */
const SCRAP_BORDER = 0.3
/** Compression frays the borders of bands by its blocks, in pixels. */
const SMOOTHED = 8

interface Contact {
  readonly p: number
  readonly q: number
  edges: number
  /** The pixel edges with room enough on both sides, and how much the levels change from there to there, in sum. */
  compared: number
  readonly change: [number, number, number]
}

/** One surface of the picture that fades from tone to tone. */
interface Fade {
  /** The parts of one tone that it has, with scraps that compression has left on their borders. */
  readonly parts: ReadonlySet<number>
  /** The fullest first. */
  readonly tones: readonly number[]
}

/**
 * Gives each surface that fades from one tone into another like it a single one of them. `seen` shows the picture as it was, as large as
 * `labels`.
 */
export function joinLocalFades(seen: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const { parts, fades } = localFades(seen, labels)
  const into = new Map<number, number>()
  for (const fade of fades)
    if (isOneColour(fade, colours)) for (const part of fade.parts) into.set(part, fade.tones[0])
  for (let pixel = 0; into.size > 0 && pixel < labels.length; pixel++)
    labels[pixel] = into.get(parts[pixel]) ?? labels[pixel]
}

/** Those that fade farther have bands: compression frays their borders. */
export function smoothLocalFades(seen: Raster, labels: Uint8Array): void {
  const { parts, fades } = localFades(seen, labels)
  for (const fade of fades) {
    const bands = labels.map((label, pixel) => (fade.parts.has(parts[pixel]) ? label : NO_COLOUR))
    smoothBorders(seen, bands, fade.tones, SMOOTHED)
    for (let pixel = 0; pixel < labels.length; pixel++)
      if (bands[pixel] !== NO_COLOUR) labels[pixel] = bands[pixel]
  }
}

function isOneColour({ tones }: Fade, colours: readonly Channels[]): boolean {
  const labs = tones.map((tone) => channelsToLab(colours[tone]))
  return labs.every((p) => labs.every((q) => colourDistance(p, q) < UNEVEN_LIGHT))
}

function localFades(seen: Raster, labels: Uint8Array): { parts: Int32Array; fades: Fade[] } {
  const { parts, sizes, firsts } = connectedParts(seen.width, labels)
  const toneOf = (part: number) => labels[firsts[part]]
  const { contacts, borders } = partContacts(seen, parts, sizes)
  const means = partMeans(seen, parts, sizes)
  const long = contacts.filter(
    ({ p, q, compared }) =>
      Math.min(sizes[p], sizes[q]) >= SMALLEST &&
      toneOf(p) !== NO_COLOUR &&
      toneOf(q) !== NO_COLOUR &&
      compared > LONG_BORDER * Math.sqrt(Math.min(sizes[p], sizes[q])),
  )
  const fading = long.filter((contact) => shareAtBorder(contact, means) < HAS_STEPS)
  const drawnEdges = long.filter(
    (contact) =>
      shareAtBorder(contact, means) >= HAS_STEPS &&
      means[contact.p].some((level, channel) => Math.abs(level - means[contact.q][channel]) > STEP),
  )
  const isFade = (surface: ReadonlySet<number>) => {
    const within = fading.filter(({ p }) => surface.has(p))
    const compared = within.reduce((sum, contact) => sum + contact.compared, 0)
    const atBorders = within.reduce((sum, one) => sum + one.compared * shareAtBorder(one, means), 0)
    const hasPatch = within.some(({ p, q, edges }) => edges > LIES_ON * Math.min(borders[p], borders[q]))
    const hasEdge = drawnEdges.some(({ p, q }) => surface.has(p) && surface.has(q))
    return atBorders <= FADES * compared && !hasPatch && !hasEdge
  }
  const fades = [...surfacesOf(fading)].filter(isFade).map((surface) => {
    const covered = new Map<number, number>()
    for (const part of surface) covered.set(toneOf(part), (covered.get(toneOf(part)) ?? 0) + sizes[part])
    const scraps = contacts.flatMap(({ p, q, edges }) => {
      const [scrap, beside] = sizes[p] < sizes[q] ? [p, q] : [q, p]
      const isScrap = sizes[scrap] < SMALLEST && covered.has(toneOf(scrap))
      return isScrap && surface.has(beside) && edges > SCRAP_BORDER * borders[scrap] ? scrap : []
    })
    const tones = [...covered].sort((a, b) => b[1] - a[1]).map(([tone]) => tone)
    return { parts: new Set([...surface, ...scraps]), tones }
  })
  return { parts, fades }
}

function shareAtBorder({ p, q, compared, change }: Contact, means: readonly Channels[]): number {
  const way = means[q].map((level, channel) => level - means[p][channel])
  const atBorder = way.reduce((sum, levels, channel) => sum + (levels * change[channel]) / compared, 0)
  return atBorder / way.reduce((sum, levels) => sum + levels ** 2, 0)
}

/** The parts that fade into one another, directly or through others. */
function surfacesOf(fading: readonly Contact[]): Set<Set<number>> {
  const surfaces = new Map<number, Set<number>>()
  for (const { p, q } of fading) {
    const whole = new Set([...(surfaces.get(p) ?? [p]), ...(surfaces.get(q) ?? [q])])
    for (const part of whole) surfaces.set(part, whole)
  }
  return new Set(surfaces.values())
}

function partMeans({ pixels }: Raster, parts: Int32Array, sizes: readonly number[]): Channels[] {
  const sums = new Float64Array(3 * sizes.length)
  for (let pixel = 0; pixel < parts.length; pixel++)
    for (let channel = 0; channel < 3; channel++)
      sums[parts[pixel] * 3 + channel] += pixels[pixel * 4 + channel]
  return sizes.map((size, part) => [
    sums[part * 3] / size,
    sums[part * 3 + 1] / size,
    sums[part * 3 + 2] / size,
  ])
}

/** Where parts meet of which one is large, and how long each part's whole border is, in pixel edges. */
function partContacts({ width, height, pixels }: Raster, parts: Int32Array, sizes: readonly number[]) {
  const contacts = new Map<number, Contact>()
  const borders = new Float64Array(sizes.length)
  const look = (pixel: number, step: number, hasRoom: boolean) => {
    const [one, other] = [parts[pixel], parts[pixel + step]]
    if (one === other) return
    borders[one]++
    borders[other]++
    if (Math.max(sizes[one], sizes[other]) < SMALLEST) return
    const [p, q] = one < other ? [one, other] : [other, one]
    const key = p * sizes.length + q
    const contact = contacts.get(key) ?? { p, q, edges: 0, compared: 0, change: [0, 0, 0] }
    contacts.set(key, contact)
    contact.edges++
    const before = pixel - step * BESIDE
    const after = pixel + step * (BESIDE + 1)
    if (!hasRoom || parts[before] !== one || parts[after] !== other) return
    contact.compared++
    const way = one === p ? 1 : -1
    for (let channel = 0; channel < 3; channel++)
      contact.change[channel] += way * (pixels[after * 4 + channel] - pixels[before * 4 + channel])
  }
  for (let y = 0; y < height; y++) {
    const hasRows = y >= BESIDE && y + BESIDE + 1 < height
    for (let x = 0; x < width; x++) {
      const pixel = y * width + x
      if (x + 1 < width) look(pixel, 1, x >= BESIDE && x + BESIDE + 1 < width)
      if (y + 1 < height) look(pixel, width, hasRows)
    }
  }
  return { contacts: [...contacts.values()], borders }
}
