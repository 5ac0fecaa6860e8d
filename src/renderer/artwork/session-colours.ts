// What an import keeps of the user's choices for colours when its colours are found anew, and what new ones begin with.
import { backgroundColour, sheenGroups } from '../../shared/tracing/traced/colour-roles'
import type { ColorStyles } from '../../shared/tracing/traced/colour-styles'
import type { SegmentedColor } from '../../shared/tracing/traced/traced-picture'
import type { Merges } from './trace-roles'

type Colors = readonly SegmentedColor[]

/** A colour keeps its style; of the new ones the page is left unsewn. */
export function seedColorStyles(colors: Colors, current: ColorStyles): ColorStyles {
  const page = backgroundColour(colors)
  return Object.fromEntries(
    colors.map(({ hex }) => [hex, current[hex] ?? (hex === page ? 'ignore' : 'fill')]),
  )
}

/** Shades of one thread are merged. */
export const seedMerges = (colors: Colors): Merges =>
  Object.fromEntries([...sheenGroups(colors)].filter(([hex, group]) => hex !== group))

/** A colour that was there before stays merged or alone, as the user left it; a merge with one that has gone goes too. */
export function keptMerges(colors: Colors, before: Colors, merges: Merges): Merges {
  const now = new Set(colors.map(({ hex }) => hex))
  const known = new Set(before.map(({ hex }) => hex))
  const seeded = Object.entries(seedMerges(colors)).filter(([hex]) => !known.has(hex))
  const kept = Object.entries(merges).filter(([hex, target]) => now.has(hex) && now.has(target))
  let all: Merges = Object.fromEntries(seeded)
  for (const [hex, target] of kept) all = withMerge(all, hex, target)
  return all
}

/** The colour merged into another, or alone again without a target. What would run in a circle changes nothing. */
export function withMerge(merges: Merges, hex: string, target: string | null): Merges {
  const { [hex]: _, ...others } = merges
  if (!target || target === hex) return others
  return closesCycle(merges, hex, target) ? merges : { ...others, [hex]: target }
}

const closesCycle = (merges: Merges, hex: string, target: string): boolean =>
  mergeTarget(merges, target, hex) === hex

/** The colour whose thread a colour is sewn with in the end, or the one at which to stop. */
export function mergeTarget(merges: Merges, hex: string, stopAt?: string): string {
  const passed = new Set<string>()
  let at = hex
  while (at !== stopAt && merges[at] && !passed.has(at)) {
    passed.add(at)
    at = merges[at]
  }
  return at
}
