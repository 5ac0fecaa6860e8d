import { isBorderObject, type Shape } from '../shape'

/** An area and its border that are sewn as two objects; null when the members of a group are anything else. */
export function splitPairFromMembers(members: readonly Shape[]): { fill: Shape; border: Shape } | null {
  if (members.length !== 2) return null
  const [first, second] = members
  if (isBorderObject(first) === isBorderObject(second)) return null
  return isBorderObject(first) ? { fill: second, border: first } : { fill: first, border: second }
}
