/** Pixels of the drawing for each unit. */
const UNITS: Record<string, number> = {
  px: 1,
  mm: 96 / 25.4,
  cm: 96 / 2.54,
  in: 96,
  pt: 96 / 72,
  pc: 16,
  em: 16,
  ex: 8,
}

/** Nobody draws farther away, and what is worked out from a larger number may be none. */
const FARTHEST = 1e9
const numberOf = (text: string): number => Math.min(FARTHEST, Math.max(-FARTHEST, Number(text)))

/** A length as a drawing writes it; null for anything else. `whole` is what percentages are shares of. */
export function lengthOf(text: string | undefined, whole: number): number | null {
  const [, number, unit] =
    /^([-+]?(?:\d+(?:\.\d*)?|\.\d+)(?:e[-+]?\d+)?)\s*([a-z]*|%)$/i.exec(text?.trim() ?? '') ?? []
  if (number === undefined) return null
  const value = numberOf(number)
  if (unit === '%') return (value * whole) / 100
  return value * (UNITS[unit.toLowerCase()] ?? 1)
}

export const numbersOf = (text: string | undefined): number[] =>
  (text?.match(/[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/gi) ?? []).map(numberOf)

/** A share as a drawing writes it, like 0.5 or 50%, from 0 to 1; the whole for anything else. */
export function shareOf(text: string): number {
  const share = lengthOf(text, 1) ?? 1
  return Math.min(1, Math.max(0, share))
}
