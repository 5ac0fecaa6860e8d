// Whether a tone beside a larger one of nearly its colour was drawn, or is a halo, a gradient or other dirt.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { colourDistance } from '../pixels/colour-distance'
import type { Area, QuietAreas } from '../pixels/quiet-areas'
import { type AreaContacts, areaContacts } from './area-contacts'
import { type AreOtherTones, CLEAR_SHARE } from './other-tones'

/** Dirt beside edges is no broader than this, and none of it has this share of what a tone covers at least. */
const HALO_BREADTH = 3
const MAIN_SHARE = 0.25
/** The more it differs from its ground, the narrower it is: the product of both is at most this. */
const DIRT_REACH = 15
/** What covers this share of the picture in one colour to the last level was drawn, whatever lies between it and the other tone. */
const LARGE_SHARE = 0.05
const EXACT_SHARE = 0.8
/** Standing apart from its like, a broad one needs no more to be sure, and even less where nothing fades into it. */
const APART = { breadth: 6, exact: 0.35, exactAlone: 0.25 }
/** Strong compression leaves none of a nose in one colour, but nearly all of it near to its mean. No gradient is. */
const EVEN_SHARE = 0.9
/** Thin white letters, and the collar of a small figure, would seem to be cloth. */
const STROKE_BREADTH = 2.2
const NEARLY_WHITE = 90
/** Beside a colour no more different than this a tone may be taken for it. */
const LIKE_BESIDE = 10
/** Vivid colours look alike by number: the brown edge of a board is no vivid orange. */
const PLAINLY_OTHER = 15
/** In pixels: the least border that tells something. */
const LEAST_CONTACT = 8

/** Quiet areas of one tone. */
export interface Tone {
  readonly areas: Set<number>
  /** The largest of them. */
  readonly area: Area
  pixels: number
}

export class DrawnTones {
  readonly #contacts: AreaContacts
  /** The areas in the four corners of the picture. */
  readonly #corners: readonly number[]

  /** `least` is what a tone covers at least, in pixels. */
  constructor(
    raster: Raster,
    private readonly quiet: QuietAreas,
    private readonly least: number,
    private readonly areOtherTones: AreOtherTones,
  ) {
    const { areas, areaAt } = quiet
    this.#contacts = areaContacts(raster, areas, areaAt)
    const { width } = raster
    const last = areaAt.length - 1
    this.#corners = [width + 1, 2 * width - 2, last - 2 * width + 2, last - width - 1].map((at) => areaAt[at])
  }

  /** `larger` are those of the same colour, and `own` all areas of that. */
  isDrawn(tone: Tone, larger: readonly Tone[], colour: Lab, own: ReadonlySet<number>): boolean {
    if (!this.#hasMainArea(tone)) return false
    const borders = larger.map((other) => borderOf(tone, (area) => other.areas.has(area), this.#contacts))
    const touchesLarger = borders.some((length) => length >= LEAST_CONTACT)
    const fades = borders.some((length) => length <= -LEAST_CONTACT)
    const differences = larger.map((other) => colourDistance(other.area.lab, tone.area.lab))
    const isSolid = this.isSolid(tone, Math.min(...differences))
    const isEven = isSolid && !fades && tone.area.even > EVEN_SHARE
    if (!touchesLarger && (isEven || this.#isLarge(tone) || isApart(tone, colour, fades))) return true
    if (!isSolid || this.#isRoundTile(tone)) return false
    const isTorn = (area: number) => !own.has(area) && this.#isLikeOther(tone, area)
    return touchesLarger || borderOf(tone, isTorn, this.#contacts) >= LEAST_CONTACT
  }

  /** `difference` is that from the likest larger tone. */
  isSolid(tone: Tone, difference = 0): boolean {
    const { breadth } = tone.area
    const isHalo = breadth <= HALO_BREADTH && breadth * difference <= DIRT_REACH
    return !isHalo && this.#hasMainArea(tone)
  }

  /** The halos along many edges come to a large sum, too. */
  #hasMainArea({ area }: Tone): boolean {
    return area.pixels > MAIN_SHARE * this.least
  }

  #isLarge({ area }: Tone): boolean {
    return area.pixels > LARGE_SHARE * this.quiet.areaAt.length && area.exact > EXACT_SHARE
  }

  /** The page round a pale tile with round corners has no more to tell than the tile: small white lines on it would break. */
  #isRoundTile({ areas }: Tone): boolean {
    return this.#corners.filter((area) => areas.has(area)).length > 2
  }

  /** A tone that lies between two colours would be torn apart by them. */
  #isLikeOther({ area }: Tone, beside: number): boolean {
    const other = this.quiet.areas[beside]
    return colourDistance(other.lab, area.lab) < LIKE_BESIDE && this.areOtherTones(area, other)
  }
}

/** Halos touch the colour that they lie in. A gradient has broad areas, too, but none in one colour. */
function isApart({ area }: Tone, colour: Lab, fades: boolean): boolean {
  const { breadth, exact, lab } = area
  if (breadth > HALO_BREADTH && labDistance(lab, colour) > PLAINLY_OTHER) return true
  if (breadth > STROKE_BREADTH && breadth < APART.breadth && lab.L > NEARLY_WHITE) return true
  if (breadth <= APART.breadth) return breadth > HALO_BREADTH && exact > CLEAR_SHARE
  return fades ? exact > APART.exact : exact > APART.exactAlone
}

/** How long it is, in pixels; less than nothing where a tone fades into the other areas. */
function borderOf(tone: Tone, isOther: (area: number) => boolean, contacts: AreaContacts): number {
  let length = 0
  for (const area of tone.areas)
    for (const [beside, count] of contacts.get(area) ?? []) if (isOther(beside)) length += count
  return length
}
