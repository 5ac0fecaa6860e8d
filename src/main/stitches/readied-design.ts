import { mappedInTurns } from '../../node/take-turns'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import { coveringShapes } from '../../shared/overlap/covering'
import { shapeBox } from '../../shared/overlap/shape-box'
import { stitchKey } from '../../shared/stitches/stitch-key'
import { threadMatcher } from '../document/match-threads'
import { frozenRecord } from '../document/snapshot-store'

/**
 * The design with all that its tab would otherwise have to work out at once. Somebody may be told each object as it will
 * be sewn, with what lies over it.
 */
export async function readiedDesign(
  design: DesignDocument,
  tell?: (shape: Shape, covering: readonly Shape[]) => void,
): Promise<DesignDocument> {
  const matched = threadMatcher(design)
  const records = await mappedInTurns(design.shapes, (shape) => {
    const record = frozenRecord(matched?.(shape) ?? shape)
    stitchKey(record)
    shapeBox(record)
    return record
  })
  const shapes = Object.freeze(records)
  const { overlapSettings = defaultOverlapSettings() } = design
  await mappedInTurns([...shapes.keys()], (place) => {
    const covering = coveringShapes(shapes, place, overlapSettings)
    stitchKey(shapes[place], covering)
    tell?.(shapes[place], covering)
  })
  return { ...design, shapes }
}
