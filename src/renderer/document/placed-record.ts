import type { Shape } from '../../shared/document/shape'

/** The record of the group that all selected objects belong to, where they are part of something that was placed whole. */
export function recordOfSelection<Placed extends { readonly groupId: string }>(
  ids: readonly string[],
  shapes: readonly Shape[],
  records: readonly Placed[] = [],
): Placed | undefined {
  if (!records.length || !ids.length) return undefined
  const selected = new Set(ids)
  const groups = new Set(shapes.flatMap(({ id, groupId }) => (selected.has(id) ? [groupId] : [])))
  const [group] = groups
  return groups.size === 1 ? records.find(({ groupId }) => groupId === group) : undefined
}
