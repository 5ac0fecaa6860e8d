import { plainLetters } from '../../../shared/localisation/plain-letters'

/**
 * The option that typed letters lead to: the next whose label begins with them. Letters typed in a row look on from the
 * option that they have found; a fresh one goes past it. Without a match the option stays.
 */
export function typeAheadIndex(
  labels: readonly string[],
  typed: string,
  active: number,
  isFresh: boolean,
): number {
  const letters = plainLetters(typed)
  const start = isFresh ? active + 1 : Math.max(active, 0)
  for (let i = 0; i < labels.length; i++) {
    const index = (start + i) % labels.length
    if (plainLetters(labels[index]).startsWith(letters)) return index
  }
  return active
}
