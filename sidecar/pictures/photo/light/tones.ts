// The usual colours of some places, and how far a colour is from all of them.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { PhotoPlace } from './photo-places'

export type Tones = readonly Lab[]

/** From the darkest places to the lightest. */
export function tonesOf(places: readonly PhotoPlace[], count: number): Tones {
  const labs = places.map(({ lab }) => lab).sort((one, other) => one.L - other.L)
  return Array.from({ length: Math.min(count, labs.length) }, (_, i) => {
    const part = labs.slice(
      Math.floor((i * labs.length) / count),
      Math.max(1, Math.floor(((i + 1) * labs.length) / count)),
    )
    return meanOfLabs(part)
  }).filter(({ L }) => Number.isFinite(L))
}

/** Steps of colour to the nearest tone; lightness may count for less. */
export const strangeness = (tones: Tones, { L, a, b }: Lab, lightnessShare = 1) =>
  tones.reduce(
    (least, tone) => Math.min(least, Math.hypot(lightnessShare * (tone.L - L), tone.a - a, tone.b - b)),
    Infinity,
  )

function meanOfLabs(labs: readonly Lab[]): Lab {
  const mean = (channel: keyof Lab) => labs.reduce((sum, lab) => sum + lab[channel], 0) / labs.length
  return { L: mean('L'), a: mean('a'), b: mean('b') }
}
