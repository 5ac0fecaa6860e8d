// What the repairs that the window works out have in common to say.
import type { Shape } from '../../shared/document/shape'
import { isRegionShape } from '../../shared/document/shape-types'
import { type TextValues, valueText, withDecimals } from '../../shared/localisation'
import type { bodyKind } from '../../shared/sewing/body-kind'
import { t } from '../localisation'

export type BodyKind = NonNullable<ReturnType<typeof bodyKind>>
export const BODY_KINDS: readonly BodyKind[] = ['fill', 'satin', 'column']

export const text = (key: string, values: TextValues = {}): string => t(`autofixPanel.${key}`, values)

/** Whole sentences one after another; empty ones are left out. */
export const sentences = (...all: readonly string[]): string => all.filter(Boolean).join(' ')

export const roundDensity = (density: number): number => Math.round(density * 100 + 1e-9) / 100
/** Densities nearer to each other are the same. */
export const DENSITY_EPS = 0.005

/** "4.5", or "4.5–5" of several; with a number of decimals "4.5–5.0". */
export function rangeText(values: readonly number[], decimals?: number): string {
  const [least, most] = [Math.min(...values), Math.max(...values)]
  const written = (value: number) =>
    valueText(decimals === undefined ? roundDensity(value) : withDecimals(value, decimals))
  return least === most ? written(least) : `${written(least)}–${written(most)}`
}

export interface DensityMove {
  readonly kind: BodyKind
  readonly from: number
  readonly to: number
}

/** "2 fills 4.5–5 → 3.15 st/mm", one text for each kind and new density. */
export const densityMoveTexts = (moves: readonly DensityMove[]): string[] =>
  BODY_KINDS.flatMap((kind) => {
    const ofKind = moves.filter((move) => move.kind === kind)
    return [...new Set(ofKind.map(({ to }) => to))].map((to) => {
      const alike = ofKind.filter((move) => move.to === to)
      const count = alike.length
      return text('densityMove', {
        count,
        what: text(`kinds.${kind}`, { count }),
        from: rangeText(alike.map(({ from }) => from)),
        to: roundDensity(to),
      })
    })
  })

/** Tells of the objects that a repair is not for. */
export function untouchedNote(left: readonly Shape[]): string {
  const others = left.filter(({ type, manualStitches }) => manualStitches || isRegionShape(type)).length
  const lines = left.length - others
  const [a, b] = [text('n.line', { count: lines }), text('n.otherObject', { count: others })]
  if (lines && others) return text('untouchedBoth', { a, b })
  return lines || others ? text('untouched', { count: lines + others, what: lines ? a : b }) : ''
}
