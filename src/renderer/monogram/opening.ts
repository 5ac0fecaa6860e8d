// The ways back into the screen for a monogram that was placed.
import type { MonogramRecord } from '../../shared/document/placed-records'
import type { Shape } from '../../shared/document/shape'
import { getDesign } from '../document/open-designs'
import { openScreen } from '../open-screens'

/** The monogram whose objects are all that is selected, or some of them. */
export function monogramForSelection(
  ids: readonly string[],
  {
    shapes,
    monograms,
  }: { readonly shapes: readonly Shape[]; readonly monograms?: readonly MonogramRecord[] },
): MonogramRecord | undefined {
  if (!monograms?.length || !ids.length) return undefined
  const selected = new Set(ids)
  const groups = new Set(shapes.flatMap(({ id, groupId }) => (selected.has(id) ? [groupId] : [])))
  const [group] = groups
  return groups.size === 1 ? monograms.find(({ groupId }) => groupId === group) : undefined
}

export function editMonogram(groupId: string): void {
  const edit = getDesign().monograms?.find((record) => record.groupId === groupId)
  if (edit) openScreen('monogram', { edit })
}
