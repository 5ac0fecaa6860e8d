// Whether a tone beside a larger one of nearly its colour was drawn, or is a halo, a gradient or other dirt.
import { colourDistance } from '../pixels/colour-distance'
import type { Area } from '../pixels/quiet-areas'
import type { AreaContacts } from './area-contacts'

/** Dirt beside edges is no broader than this, and the more it differs from its ground, the narrower: the product of both is at most this. */
const HALO_BREADTH = 3
const DIRT_REACH = 15
/** Strong compression leaves none of a nose in one colour, but nearly all of it near to its mean. No gradient is. */
const EVEN_SHARE = 0.9
/** Weaker compression leaves so much of an area in one colour. */
const EXACT_SHARE = 0.25
/** In pixels: the least border that tells something. */
const LEAST_CONTACT = 8

/** Quiet areas of one tone. */
export interface Tone {
  readonly areas: Set<number>
  /** The largest of them. */
  readonly area: Area
  pixels: number
}

/** `larger` are those of the same colour. */
export function isDrawn(tone: Tone, larger: readonly Tone[], contacts: AreaContacts): boolean {
  const { even, exact, lab } = tone.area
  if (!isSolid(tone, Math.min(...larger.map(({ area }) => colourDistance(area.lab, lab))))) return false
  const borders = larger.map((other) => borderLength(tone, other, contacts))
  if (borders.some((length) => length >= LEAST_CONTACT)) return true
  const fades = borders.some((length) => length <= -LEAST_CONTACT)
  return !fades && (even > EVEN_SHARE || exact > EXACT_SHARE)
}

/** `difference` is that from the likest larger tone. */
export const isSolid = ({ area: { breadth } }: Tone, difference = 0): boolean =>
  breadth > HALO_BREADTH || breadth * difference > DIRT_REACH

/** In pixels; less than nothing where one fades into the other. */
function borderLength(tone: Tone, other: Tone, contacts: AreaContacts): number {
  let length = 0
  for (const area of tone.areas)
    for (const [beside, count] of contacts.get(area) ?? []) if (other.areas.has(beside)) length += count
  return length
}
