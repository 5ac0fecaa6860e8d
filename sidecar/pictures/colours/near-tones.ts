// Two tones of a drawing may differ by less than the dirt of compression does from pixel to pixel: a face and its ears. The mean
// of a whole area tells them apart all the same.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'
import { levelDifference } from './grain'

/** From one side of a quiet pixel to the other the picture changes by no more levels than this. */
const QUIET = 4
/** A blurred border between two tones is as quiet, but leads farther from the full colour of either, in levels. */
const ONE_TONE = 4
/** In pixels. What is smaller has no sure mean. */
const SMALLEST_AREA = 24
/** Of all pixels, what a tone covers at least. */
const LEAST_SHARE = 0.001
/** In a large picture so many pixels are enough: the blocks of a JPEG are no larger there. */
const SURE_PIXELS = 220
const OTHER_TONE = 3.4
/** Where both are seen clearly. */
const CLEAR_TONE = 2.5
const SAME_TONE = 1.5
/** Dirt beside edges is no broader than this, and none of it has this share of what a tone covers at least. */
const HALO_BREADTH = 3
const MAIN_SHARE = 0.25
/** What covers this share of the picture in one colour to the last level was drawn, whatever lies between it and the other tone. */
const LARGE_SHARE = 0.05
const EXACT_SHARE = 0.8
/** So was a smaller area that is broad enough to show it, over several blocks of a JPEG. */
const CLEAR_BREADTH = 8
const CLEAR_SHARE = 0.5
/** Standing apart from its like, a broad one needs no more to be sure, and even less where nothing fades into it. */
const APART = { breadth: 6, exact: 0.35, exactAlone: 0.25 }
/** Strong compression leaves none of a nose in one colour, but nearly all of it this near to its mean, in levels. No gradient is. */
const EVEN = { levels: 5, share: 0.9 }
/** Thin white letters, and the collar of a small figure, would seem to be cloth. */
const STROKE_BREADTH = 2.2
const NEARLY_WHITE = 90
/** Beside a colour no more different than this a tone may be taken for it. */
const LIKE_BESIDE = 10
/** What differs in hue alone is the dirt of compression, unless it does so by this much in areas broader than this. */
const LIGHTER_BY = 0.4
/** Vivid colours look alike by number: the brown edge of a board is no vivid orange. */
const PLAINLY_OTHER = 15
const OTHER_HUE = 8
const LEAST_BREADTH = 3.5
/** The stronger the difference, the less far such dirt reaches: their product is at most this. */
const DIRT_REACH = 85
/** In pixels: a hue that so many have to the last level goes on over several blocks of a JPEG. No dirt does. */
const DRAWN_HUE = 1000
/** In a broad area fewer do: a hue is kept in blocks of 256 pixels. */
const BROAD_HUE = 400
/** Two areas with a border between them come so near each other, in pixels, over so long a stretch. */
const BORDER = 12
/** Their colours differ there by this share of what they do as a whole. */
const DRAWN_EDGE = 0.5
/** There is no line between them: nothing that goes beyond both by more levels. */
const BEYOND = 16
const LEAST_CONTACT = 8
/** A picture that seems to have more is a photo: nobody drew them. */
const MOST_TONES = 40

interface Area {
  readonly colour: Channels
  readonly lab: Lab
  readonly pixels: number
  /** In pixels: of a strip its width, of a disc half of it. */
  readonly breadth: number
  /** The share of its pixels that have one colour to the last level. */
  readonly exact: number
  /** The share that is near to its mean; 0 where it only goes as far as one tone does. */
  readonly even: number
}

interface Tone {
  readonly areas: Set<number>
  readonly area: Area
  pixels: number
}

/**
 * The tones of which a colour is made, the largest first, where there are several, or one shows the colour better. `enlarged` tells how
 * many times the picture was.
 */
export function nearTones(
  raster: Raster,
  colours: readonly Channels[],
  enlarged = 1,
): Map<number, Channels[]> {
  const isOtherTone = otherTones(enlarged ** 2)
  const { areas, areaAt } = quietAreas(raster)
  const labs = colours.map(channelsToLab)
  const members = colours.map((): number[] => [])
  for (const [i, { lab }] of areas.entries()) {
    const distances = labs.map((other) => colourDistance(other, lab))
    members[distances.indexOf(Math.min(...distances))].push(i)
  }
  const found = new Map<number, Channels[]>()
  const contacts = contactsOf(raster, areas, areaAt)
  const least = Math.min(LEAST_SHARE * areaAt.length, SURE_PIXELS)
  const { width } = raster
  const last = areaAt.length - 1
  const corners = [width + 1, 2 * width - 2, last - 2 * width + 2, last - width - 1].map((at) => areaAt[at])
  /** The page round a pale tile with round corners has no more to tell than the tile: small white lines on it would break. */
  const isRoundTile = ({ areas: own }: Tone) => corners.filter((area) => own.has(area)).length > 2
  /** The halos along many edges come to a large sum, too. */
  const isSolid = ({ area }: Tone) => area.breadth > HALO_BREADTH && area.pixels > MAIN_SHARE * least
  const isLarge = ({ area }: Tone) => area.pixels > LARGE_SHARE * areaAt.length && area.exact > EXACT_SHARE
  /** Halos touch the colour that they lie in. A gradient has broad areas, too, but none in one colour. */
  const isApart = ({ area }: Tone, like: Lab, fades: boolean) =>
    (area.breadth > HALO_BREADTH && labDistance(area.lab, like) > PLAINLY_OTHER) ||
    (area.breadth > STROKE_BREADTH && area.breadth < APART.breadth && area.lab.L > NEARLY_WHITE) ||
    (area.breadth > APART.breadth
      ? area.exact > (fades ? APART.exact : APART.exactAlone) || (!fades && area.even > EVEN.share)
      : area.breadth > HALO_BREADTH && area.exact > CLEAR_SHARE)
  /** A tone that lies between two colours would be torn apart by them. */
  const isLikeOther = ({ area }: Tone, other: number) =>
    colourDistance(areas[other].lab, area.lab) < LIKE_BESIDE && isOtherTone(area, areas[other])
  for (const [colour, own] of members.entries()) {
    const tones: Tone[] = []
    const owned = new Set(own)
    for (const i of own.sort((a, b) => areas[b].pixels - areas[a].pixels)) {
      const like = tones
        .filter(({ area }) => !isOtherTone(area, areas[i]))
        .sort((a, b) => labDistance(a.area.lab, areas[i].lab) - labDistance(b.area.lab, areas[i].lab))[0]
      if (like) {
        like.areas.add(i)
        like.pixels += areas[i].pixels
      } else tones.push({ areas: new Set([i]), area: areas[i], pixels: areas[i].pixels })
    }
    const isDrawn = (tone: Tone, larger: readonly Tone[]) => {
      const borders = larger.map((other) => borderOf(tone, (area) => other.areas.has(area), contacts))
      const touchesLarger = borders.some((length) => length >= LEAST_CONTACT)
      const fades = borders.some((length) => length <= -LEAST_CONTACT)
      if (!touchesLarger && (isLarge(tone) || isApart(tone, labs[colour], fades))) return true
      if (!isSolid(tone)) return false
      return (
        !isRoundTile(tone) &&
        (touchesLarger ||
          borderOf(tone, (area) => !owned.has(area) && isLikeOther(tone, area), contacts) >= LEAST_CONTACT)
      )
    }
    const drawn = tones.filter(
      (tone, place) => tone.pixels >= least && (place === 0 || isDrawn(tone, tones.slice(0, place))),
    )
    if (drawn.length === 0) continue
    const all = tones.reduce((sum, { pixels }) => sum + pixels, 0)
    const isSure =
      isSolid(drawn[0]) && (drawn[0].area.exact > CLEAR_SHARE || drawn[0].area.pixels > EVEN.share * all)
    if (drawn.length === 1 && !isSure) continue
    const [first, ...others] = drawn.map(({ area }) => area.colour)
    // a shirt that compression has left in many near colours, beside cuffs that have one
    if (drawn.length === 1 && !isNearest(tones, labs[colour])) others.push(colours[colour])
    const isExact = labDistance(labs[colour], channelsToLab(first)) < SAME_TONE
    found.set(colour, [isExact ? colours[colour] : first, ...others])
  }
  const all = colours.length + [...found.values()].reduce((sum, tones) => sum + tones.length - 1, 0)
  return all > MOST_TONES ? new Map() : found
}

const isNearest = ([first, ...others]: readonly Tone[], lab: Lab): boolean =>
  others.every(({ area }) => labDistance(area.lab, lab) > labDistance(first.area.lab, lab))

const isClearArea = ({ breadth, exact, pixels }: Area): boolean =>
  breadth > CLEAR_BREADTH && exact > CLEAR_SHARE && exact * pixels > DRAWN_HUE

/** `size` is that of a pixel of the picture: in an enlarged one the blocks of a JPEG are larger. */
const otherTones = (size: number) => (p: Area, q: Area) => {
  const distance = labDistance(p.lab, q.lab)
  const breadth = Math.min(p.breadth, q.breadth)
  const isOtherHue =
    (distance > OTHER_HUE && breadth > LEAST_BREADTH && distance * breadth > DIRT_REACH) ||
    Math.min(p.exact * p.pixels, q.exact * q.pixels) >
      size * (breadth > LEAST_BREADTH ? BROAD_HUE : DRAWN_HUE)
  return (
    colourDistance(p.lab, q.lab) > (isClearArea(p) && isClearArea(q) ? CLEAR_TONE : OTHER_TONE) &&
    (isOtherHue || Math.abs(p.lab.L - q.lab.L) > LIGHTER_BY * distance)
  )
}

/** How long it is, in pixels; less than nothing where a tone fades into the other areas. */
function borderOf(
  tone: Tone,
  isOther: (area: number) => boolean,
  contacts: ReadonlyMap<number, ReadonlyMap<number, number>>,
): number {
  let length = 0
  for (const area of tone.areas)
    for (const [beside, count] of contacts.get(area) ?? []) if (isOther(beside)) length += count
  return length
}

/** In levels. */
const ANY = 255
const QUIET_PIXEL = 1
const SEEN = 2

function quietPixels({ width, height, pixels }: Raster): Uint8Array {
  const isQuiet = new Uint8Array(width * height)
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, isQuiet.length)
  const isEven = (pixel: number, step: number): boolean => {
    if (words[pixel - step] === words[pixel + step]) return true
    return levelDifference(pixels, (pixel - step) * 4, (pixel + step) * 4) <= QUIET
  }
  for (let y = 1; y < height - 1; y++) {
    for (let pixel = y * width + 1; pixel < (y + 1) * width - 1; pixel++)
      if (pixels[pixel * 4 + 3] === 255 && isEven(pixel, 1) && isEven(pixel, width))
        isQuiet[pixel] = QUIET_PIXEL
  }
  return isQuiet
}

/** Tells whether many quiet pixels have the same colour to the last level: compression leaves the middle of a drawn area so. */
function fullColours({ pixels }: Raster, isQuiet: Uint8Array): (pixel: number) => boolean {
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, isQuiet.length)
  const counts = new Map<number, number>()
  for (let pixel = 0; pixel < isQuiet.length; ) {
    const first = pixel
    const word = words[first]
    while (pixel < isQuiet.length && isQuiet[pixel] === QUIET_PIXEL && words[pixel] === word) pixel++
    if (pixel > first) counts.set(word, (counts.get(word) ?? 0) + pixel - first)
    else pixel++
  }
  const least = LEAST_SHARE * isQuiet.length
  const full = new Set([...counts].filter(([, count]) => count >= least).map(([word]) => word))
  return (pixel) => full.has(words[pixel])
}

/** Where nothing changes but the dirt of compression; `areaAt` is -1 elsewhere. */
function quietAreas(raster: Raster): { areas: Area[]; areaAt: Int32Array } {
  const { width, pixels } = raster
  const isQuiet = quietPixels(raster)
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, isQuiet.length)
  const areaAt = new Int32Array(isQuiet.length).fill(-1)
  const areas: Area[] = []
  const part = new Int32Array(isQuiet.length)
  const steps = [-1, 1, -width, width]
  const mostInOneColour = (pixels: Int32Array, count: number): number => {
    const counts = new Map<number, number>()
    let most = 0
    for (let i = 0; i < count; ) {
      const from = i
      const word = words[pixels[i]]
      while (i < count && words[pixels[i]] === word) i++
      const found = (counts.get(word) ?? 0) + i - from
      counts.set(word, found)
      most = Math.max(most, found)
    }
    return most
  }
  const evenPixels = (area: Int32Array, [red, green, blue]: Channels): number => {
    let even = 0
    for (const pixel of area) {
      const at = pixel * 4
      const isEven =
        Math.abs(pixels[at] - red) <= EVEN.levels &&
        Math.abs(pixels[at + 1] - green) <= EVEN.levels &&
        Math.abs(pixels[at + 2] - blue) <= EVEN.levels
      if (isEven) even++
    }
    return even
  }
  /** The area round a pixel, as far as it is quiet, and no more than `within` levels from the colour there. */
  const addArea = (first: number, within: number) => {
    let count = 1
    part[0] = first
    isQuiet[first] = SEEN
    let red = 0
    let green = 0
    let blue = 0
    let edges = 0
    for (let i = 0; i < count; i++) {
      const pixel = part[i]
      red += pixels[pixel * 4]
      green += pixels[pixel * 4 + 1]
      blue += pixels[pixel * 4 + 2]
      for (let side = 0; side < 4; side++) {
        const next = pixel + steps[side]
        if (isQuiet[next] === 0) edges++
        if (isQuiet[next] !== QUIET_PIXEL) continue
        if (levelDifference(pixels, first * 4, next * 4) > within) {
          edges++
          continue
        }
        isQuiet[next] = SEEN
        part[count++] = next
      }
    }
    if (count < SMALLEST_AREA) return
    for (let i = 0; i < count; i++) areaAt[part[i]] = areas.length
    const exact = mostInOneColour(part, count)
    const colour: Channels = [Math.round(red / count), Math.round(green / count), Math.round(blue / count)]
    areas.push({
      colour,
      lab: channelsToLab(colour),
      pixels: count,
      breadth: (2 * count) / edges,
      exact: exact / count,
      even: within === ANY ? evenPixels(part.subarray(0, count), colour) / count : 0,
    })
  }
  const isFull = fullColours(raster, isQuiet)
  for (let pixel = 0; pixel < isQuiet.length; pixel++)
    if (isQuiet[pixel] === QUIET_PIXEL && isFull(pixel)) addArea(pixel, ONE_TONE)
  for (let pixel = 0; pixel < isQuiet.length; pixel++) if (isQuiet[pixel] === QUIET_PIXEL) addArea(pixel, ANY)
  return { areas, areaAt }
}

/** For each area those beside it, and over how many pixels there is an edge, less those where one fades into the other. */
function contactsOf(
  { width, pixels }: Raster,
  areas: readonly Area[],
  areaAt: Int32Array,
): Map<number, Map<number, number>> {
  const contacts = new Map<number, Map<number, number>>()
  const add = (p: number, q: number, count: number) => {
    const beside = contacts.get(p) ?? new Map<number, number>()
    beside.set(q, (beside.get(q) ?? 0) + count)
    contacts.set(p, beside)
  }
  const isBetween = (before: number, middle: number, after: number) => {
    for (let channel = 0; channel < 3; channel++) {
      const a = pixels[before * 4 + channel]
      const b = pixels[after * 4 + channel]
      const level = pixels[middle * 4 + channel]
      if (level < Math.min(a, b) - BEYOND || level > Math.max(a, b) + BEYOND) return false
    }
    return true
  }
  /** In a gradient two areas are hardly different where they meet. */
  const isEdge = (before: number, after: number) => {
    const from = areas[areaAt[before]].colour
    const to = areas[areaAt[after]].colour
    let change = 0
    let length = 0
    for (let channel = 0; channel < 3; channel++) {
      const way = to[channel] - from[channel]
      change += way * (pixels[after * 4 + channel] - pixels[before * 4 + channel])
      length += way * way
    }
    return change > DRAWN_EDGE * length
  }
  for (let pixel = 0; pixel + BORDER * width < areaAt.length; pixel++) {
    const own = areaAt[pixel]
    if (own < 0) continue
    for (const step of [1, width]) {
      // only from the last pixel of the area
      if (areaAt[pixel + step] === own) continue
      const reach = step === 1 ? Math.min(BORDER, width - 1 - (pixel % width)) : BORDER
      for (let far = 2; far <= reach; far++) {
        const other = areaAt[pixel + far * step]
        if (other < 0) continue
        const middle = pixel + (far >> 1) * step
        const after = pixel + far * step
        if (other !== own && isBetween(pixel, middle, after)) {
          const count = isEdge(pixel, after) ? 1 : -1
          add(own, other, count)
          add(other, own, count)
        }
        break
      }
    }
  }
  return contacts
}
