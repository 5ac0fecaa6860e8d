// Which objects a cut is for, and why others can't be cut. The reasons are shown as they stand.
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { cutTakes, type SliceOutline, sliceOutline } from '../../../shared/geometry/slicing/cut'
import { t } from '../../localisation'

export interface NotCut {
  readonly id: string
  readonly why: string
}

interface SliceTargets {
  readonly ids: readonly string[]
  readonly refused: readonly NotCut[]
}

function refusal(shape: Shape): string | null {
  if (shape.textGroupId) return 'lettering (ungroup the word first)'
  if (shape.appliqueAttributes) return 'an appliqué object cannot be sliced'
  if (shape.manualStitches) return 'an Edit Stitches object (from a machine file) cannot be sliced'
  return null
}

/** The selected objects, or without a selection every one that the cut goes through. `outlines` may be kept ready. */
export function sliceTargets(
  shapes: readonly Shape[],
  cut: readonly Point[],
  selection: readonly string[],
  outlines?: ReadonlyMap<string, SliceOutline | null>,
): SliceTargets {
  const ids: string[] = []
  const refused: NotCut[] = []
  const selected = new Set(selection)
  for (const shape of shapes) {
    const { id } = shape
    if (selected.size && !selected.has(id)) continue
    const outline = outlines?.has(id) ? outlines.get(id)! : sliceOutline(shape)
    if (!selected.size && !(outline && cutTakes(outline, cut))) continue
    const why = refusal(shape) ?? (outline ? null : 'it is not finished (Close Shape first)')
    if (why) refused.push({ id, why })
    else ids.push(id)
  }
  return { ids, refused }
}

/** "Not cut: …", with equal reasons counted; null when everything was cut. */
export function sliceNote(refused: readonly NotCut[]): string | null {
  if (!refused.length) return null
  const counts = new Map<string, number>()
  for (const { why } of refused) counts.set(why, (counts.get(why) ?? 0) + 1)
  const items = [...counts].map(([why, count]) =>
    count > 1 ? t('dockHints.sliceObjectsWhy', { count, why }) : why,
  )
  return t('dockHints.sliceNotCut', { items: items.join(' · ') })
}
