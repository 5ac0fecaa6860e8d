// New objects: drawn, digitized or read from a machine file. They sew last and lie over everything else.
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { defaultOverlapSettings } from '../../../shared/document/settings/overlap-settings'
import { type CommandHandlers, withShapesAdded } from './handler'
import { emptyShape, satinColumn, shapeFromPoints, stitchBlockShapes } from './new-shape'

export const creationCommands: CommandHandlers<
  | 'CreateShape'
  | 'CreateShapeWithPoints'
  | 'CreateShapesWithPoints'
  | 'CreateSatinColumn'
  | 'CreateApplique'
  | 'ImportStitchBlocks'
  | 'ImportDigitizedShapes'
> = {
  CreateShape: (doc, payload) => withShapesAdded(doc, [emptyShape(payload)]),

  CreateShapeWithPoints: (doc, payload) => withShapesAdded(doc, [shapeFromPoints(payload)]),

  CreateShapesWithPoints: (doc, { shapes, provenance }) =>
    withShapesAdded(
      doc,
      shapes.map((entry) => {
        const { type, points, railA, railB, sewAttributes, stitchLeadKind, name } = entry
        const more = { stitchLeadKind, name }
        if (type !== 'satinColumn')
          return { ...shapeFromPoints({ ...entry, points: points!, provenance }), ...more }
        const column = satinColumn({ ...entry, railA: railA!, railB: railB!, provenance })
        return { ...column, sewAttributes: sewAttributes ?? column.sewAttributes, ...more }
      }),
    ),

  CreateSatinColumn: (doc, payload) => withShapesAdded(doc, [satinColumn(payload)]),

  CreateApplique: (doc, { appliqueAttributes, ...outline }) =>
    withShapesAdded(doc, [
      {
        ...shapeFromPoints({ ...outline, type: 'straightBlock', closed: true }),
        appliqueAttributes: { ...defaultAppliqueAttributes(), ...appliqueAttributes },
      },
    ]),

  ImportStitchBlocks: (doc, { blocks }) => withShapesAdded(doc, stitchBlockShapes(blocks, 'user')),

  ImportDigitizedShapes(doc, { shapes, disableAutoRemoveOverlap }) {
    const added = withShapesAdded(
      doc,
      shapes.map((entry) => ({
        ...shapeFromPoints({ ...entry, provenance: 'auto' }),
        railSplit: entry.railSplit,
        railsPaired: entry.railsPaired,
        stitchLeadKind: entry.stitchLeadKind,
        name: entry.name,
      })),
    )
    if (!disableAutoRemoveOverlap) return added
    const overlapSettings = doc.overlapSettings ?? defaultOverlapSettings()
    return { ...added, overlapSettings: { ...overlapSettings, autoRemoveOverlap: false } }
  },
}
