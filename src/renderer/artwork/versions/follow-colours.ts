// What the user has chosen for the colours of a picture, carried over to the colours that it has when it is divided into more
// or fewer of them.
import { hexToLab, labDistance } from '../../../shared/threads/colour'
import type { ColorStyles } from '../../../shared/tracing/traced/colour-styles'
import type { SegmentedColor } from '../../../shared/tracing/traced/traced-picture'
import type { Merges } from '../trace-roles'

type Colors = readonly SegmentedColor[]

/** From a colour to the one of the user's that it takes the place of. */
export type Followed = ReadonlyMap<string, string>

/** Colours that lie further apart are others. */
const FOLLOW_COLOUR_DELTA_E = 10

const distance = (a: string, b: string) => labDistance(hexToLab(a), hexToLab(b))

function nearest(hex: string, others: readonly string[]): string | undefined {
  return others.toSorted((a, b) => distance(hex, a) - distance(hex, b))[0]
}

export function followColours(own: Colors, other: Colors): Followed {
  const owns = own.map(({ hex }) => hex)
  return new Map(
    other.flatMap(({ hex }) => {
      const followed = nearest(hex, owns)
      return followed && distance(hex, followed) <= FOLLOW_COLOUR_DELTA_E ? [[hex, followed]] : []
    }),
  )
}

export function followedStyles(styles: ColorStyles, follow: Followed): ColorStyles {
  const followed = [...follow].flatMap(([hex, own]) => (styles[own] ? [[hex, styles[own]]] : []))
  return { ...Object.fromEntries(followed), ...styles }
}

export function followedMerges(merges: Merges, follow: Followed): Merges {
  const followersOf = (own: string) => [...follow].flatMap(([hex, followed]) => (followed === own ? hex : []))
  const carried: Record<string, string> = {}
  for (const [source, target] of Object.entries(merges)) {
    const into = nearest(target, followersOf(target))
    if (!into) continue
    for (const hex of followersOf(source)) if (hex !== into) carried[hex] = into
  }
  // A colour that is merged itself takes no other.
  for (const [hex, target] of Object.entries(carried)) if (carried[target]) delete carried[hex]
  return carried
}
