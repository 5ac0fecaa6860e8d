// Which objects a cut is for, and why others can't be cut.
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { cutTakes, type SliceOutline, sliceOutline } from '../../../shared/outlines/slicing/cut'
import type { SliceRefusal } from '../../../shared/outlines/slicing/slice-shapes'
import { t } from '../../localisation'

type Reason = SliceRefusal | 'lettering' | 'applique' | 'machineStitches'

export interface NotCut {
  readonly id: string
  readonly why: Reason
}

interface SliceTargets {
  readonly ids: readonly string[]
  readonly refused: readonly NotCut[]
}

function refusal(shape: Shape): Reason | null {
  if (shape.textGroupId) return 'lettering'
  if (shape.appliqueAttributes) return 'applique'
  if (shape.manualStitches) return 'machineStitches'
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
    const why = refusal(shape) ?? (outline ? null : 'unfinished')
    if (why) refused.push({ id, why })
    else ids.push(id)
  }
  return { ids, refused }
}

/** "Not cut: …", with equal reasons counted; null when everything was cut. */
export function sliceNote(refused: readonly NotCut[]): string | null {
  if (!refused.length) return null
  const counts = new Map<Reason, number>()
  for (const { why } of refused) counts.set(why, (counts.get(why) ?? 0) + 1)
  const items = [...counts].map(([reason, count]) => {
    const why = t(`app.notCut.${reason}`)
    return count > 1 ? t('dockHints.sliceObjectsWhy', { count, why }) : why
  })
  return t('dockHints.sliceNotCut', { items: items.join(' · ') })
}
