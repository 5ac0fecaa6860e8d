import { mappedInTurns } from '../../node/take-turns'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import { coveringShapes, shapeBox } from '../../shared/overlap/covering'
import { stitchKey } from '../../shared/stitches/stitch-key'
import { threadMatcher } from '../document/match-threads'
import { frozenRecord } from '../document/snapshot-store'

/** The design with all that its tab would otherwise have to work out at once. */
export async function readiedDesign(design: DesignDocument): Promise<DesignDocument> {
  const matched = threadMatcher(design)
  const records = await mappedInTurns(design.shapes, (shape) => {
    const record = frozenRecord(matched?.(shape) ?? shape)
    stitchKey(record)
    shapeBox(record)
    return record
  })
  const shapes = Object.freeze(records)
  const { overlapSettings = defaultOverlapSettings() } = design
  await mappedInTurns([...shapes.keys()], (place) =>
    stitchKey(shapes[place], coveringShapes(shapes, place, overlapSettings)),
  )
  return { ...design, shapes }
}
