import { mappedInTurns } from '../../node/take-turns'
import type { DesignDocument } from '../../shared/document/design-document'
import { stitchKey } from '../../shared/stitches/stitch-key'
import { frozenRecord } from '../document/snapshot-store'

/** The design with all that its tab would otherwise have to work out at once. */
export const readiedDesign = async (design: DesignDocument): Promise<DesignDocument> => ({
  ...design,
  shapes: await mappedInTurns(design.shapes, (shape) => {
    const record = frozenRecord(shape)
    stitchKey(record)
    return record
  }),
})
