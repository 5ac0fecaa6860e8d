// New objects: drawn, digitized or read from a machine file. They sew last and lie over everything else.
import type { HaltTask } from '../../../shared/document/halt-record'
import { withHaltsKept } from '../../../shared/document/halts'
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { defaultOverlapSettings } from '../../../shared/document/settings/overlap-settings'
import type { Shape } from '../../../shared/document/shape'
import { underItsMotif } from '../under-motif'
import { type CommandHandlers, withShapesAdded } from './handler'
import { emptyShape, satinColumn, shapeFromPoints, stitchBlockShapes } from './new-shape'

/** Objects of a file that tells before which of them the machine waits. */
const withTheirHalts = (shapes: readonly Shape[], entries: readonly { readonly halt?: HaltTask }[]) =>
  withHaltsKept(
    shapes.map((shape, i) => (entries[i].halt ? { ...shape, stitchLeadKind: undefined } : shape)),
    (place) => [entries[place].halt ?? []].flat(),
  )

/**
 * The handlers hand their new objects to withShapesAdded, which puts them behind the existing ones
 * and then lets foam keep its place. None of them changes the design it was given.
 */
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

  // All entries go in with one call, so they keep their order in the list, and the one provenance
  // holds for each of them.
  CreateShapesWithPoints: (doc, { shapes, provenance }) =>
    withShapesAdded(
      doc,
      shapes.map((entry) => {
        const { type, points, railA, railB, sewAttributes, stitchLeadKind, name } = entry
        // Spread last below, so these two come from the entry alone: an entry without a name
        // leaves name undefined, whatever the builder had set.
        const more = { stitchLeadKind, name }
        // The type decides which geometry is read: rails for a satin column, points for everything
        // else. The assertions rely on the entry having the geometry that goes with its type.
        if (type !== 'satinColumn')
          return { ...shapeFromPoints({ ...entry, points: points!, provenance }), ...more }
        const column = satinColumn({ ...entry, railA: railA!, railB: railB!, provenance })
        // Given sewing attributes replace those of the column as a whole, they are not merged into
        // them.
        return { ...column, sewAttributes: sewAttributes ?? column.sewAttributes, ...more }
      }),
    ),

  CreateSatinColumn: (doc, payload) => withShapesAdded(doc, [satinColumn(payload)]),

  CreateApplique(doc, { appliqueAttributes, ...outline }) {
    // Type and closed stand after the spread, so the payload can't change them. Given attributes
    // are laid over the defaults one by one.
    const added = withShapesAdded(doc, [
      {
        ...shapeFromPoints({ ...outline, type: 'straightBlock', closed: true }),
        appliqueAttributes: { ...defaultAppliqueAttributes(), ...appliqueAttributes },
      },
    ])
    // This has to follow the adding, as it works on the list that already has the new object in
    // it, found by its id.
    return { ...added, shapes: underItsMotif(added.shapes, outline.id) }
  },

  // Halts are matched by index, so there must be one shape per block, in the order of the blocks.
  ImportStitchBlocks: (doc, { blocks }) =>
    withShapesAdded(doc, withTheirHalts(stitchBlockShapes(blocks, 'user'), blocks)),

  ImportDigitizedShapes(doc, { shapes, disableAutoRemoveOverlap }) {
    // One shape per entry in the same order, which the matching of halts by index below needs.
    const made = shapes.map((entry) => ({
      ...shapeFromPoints({ ...entry, provenance: 'auto' }),
      railSplit: entry.railSplit,
      railsPaired: entry.railsPaired,
      name: entry.name,
    }))
    const added = withShapesAdded(doc, withTheirHalts(made, shapes))
    if (!disableAutoRemoveOverlap) return added
    // Without the flag the settings stay as they were, even undefined. With it a full set is
    // stored, in which only the overlap removal is switched off.
    const overlapSettings = doc.overlapSettings ?? defaultOverlapSettings()
    return { ...added, overlapSettings: { ...overlapSettings, autoRemoveOverlap: false } }
  },
}
