// The one command that makes all changes of a repair, so that a single undo takes it back.
import type { Command, CommandPayload, CommandType } from '../document/commands'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { ChangeKind, ChangeOf, RepairChange, RepairedContour } from './change'

interface Step {
  readonly type: CommandType
  readonly payload: unknown
}

const step = <T extends CommandType>(type: T, payload: CommandPayload<T>): Step => ({ type, payload })

/** What changes leave behind for those after them. */
class Progress {
  readonly steps: Step[] = []
  readonly made: string[] = []
  /** The new columns of each group, and an object that joins them. */
  readonly columnGroups = new Map<string, { columns: string[]; with?: string }>()

  constructor(
    public order: string[],
    readonly stamp: number,
  ) {}

  newId(index = 0, prefix = 'autofix-'): string {
    const id = `${prefix}${this.stamp}-${this.steps.length}-${index}`
    this.made.push(id)
    return id
  }

  /** New objects are created last and then take the place of the one they replace. */
  takePlace(oldId: string, newIds: readonly string[]): void {
    const place = this.order.indexOf(oldId)
    if (place < 0) return void this.order.push(...newIds)
    this.order.splice(place, 1, ...newIds)
    this.reorder()
  }

  placeBefore(laterId: string | undefined, id: string): void {
    const place = laterId === undefined ? -1 : this.order.indexOf(laterId)
    if (place < 0) return void this.order.push(id)
    this.order.splice(place, 0, id)
    this.reorder()
  }

  reorder(): void {
    this.steps.push(step('ReorderShapes', { order: [...this.order] }))
  }
}

type Make<K extends ChangeKind> = (change: Omit<ChangeOf<K>, 'kind'>, progress: Progress) => Step | undefined

const contourFields = ({ points, holes }: RepairedContour) => ({ points, ...(holes?.length && { holes }) })

const MAKE: { readonly [K in ChangeKind]: Make<K> } = {
  geometry: (change) => step('ReplaceShapeGeometry', change),
  rails: (change) => step('SetSatinColumnRails', change),
  sew: (change) => step('SetSewAttributes', change),
  border: (change) => step('SetBorderAttributes', change),
  corners: ({ shapeId, corners }) => step('SetCorners', { shapeIds: [shapeId], corners }),
  angleGuides: (change) => step('SetAngleGuides', change),
  translate: (change) => step('TranslateShapes', change),
  removeHole: (change) => step('RemoveHole', change),
  addHole: (change) => step('AddHoleToShape', change),
  deletePoint: (change) => step('DeletePoint', change),
  insertPoint: (change) => step('InsertPoint', change),
  entryExit: (change) => step('SetEntryExit', change),
  closeShape: (change) => step('CloseShape', change),
  connectorSettings: (change) => step('SetConnectorSettings', change),
  stitchLead: (change) => step('SetStitchLead', change),
  breakKind: (change) => step('SetStitchBreakKind', change),
  applique: (change) => step('SetAppliqueAttributes', change),
  color: (change) => step('SetShapeColor', change),

  delete({ shapeId }, progress) {
    progress.order = progress.order.filter((id) => id !== shapeId)
    return step('DeleteShape', { shapeId })
  },

  reorder({ order }, progress) {
    progress.order = [...order]
    return step('ReorderShapes', { order: [...order] })
  },

  merge({ shapeIds, contours }, progress) {
    const newIds = contours.map((_, i) => progress.newId(i))
    const place = progress.order.findIndex((id) => shapeIds.includes(id))
    const before = progress.order.slice(0, Math.max(0, place))
    const others = progress.order.slice(before.length).filter((id) => !shapeIds.includes(id))
    progress.order = place < 0 ? [...others, ...newIds] : [...before, ...newIds, ...others]
    return step('MergeShapes', { shapeIds, newIds, contours: contours.map(contourFields) })
  },

  createRegion({ points, holes, beforeShapeId, knockdown, type = 'straightBlock', ...look }, progress) {
    const id = progress.newId()
    const shape = {
      id,
      type,
      closed: true,
      ...look,
      ...contourFields({ points, holes }),
      ...(knockdown && { knockdown }),
    }
    progress.steps.push(step('CreateShapesWithPoints', { shapes: [shape], provenance: 'user' }))
    progress.placeBefore(beforeShapeId, id)
  },

  split({ shapeId, pieces }, progress) {
    const named = pieces.map((piece, i) => ({ ...piece, id: progress.newId(i) }))
    progress.order = progress.order.flatMap((id) => (id === shapeId ? named.map((piece) => piece.id) : id))
    return step('SliceShapes', { cuts: [{ shapeId, pieces: named }] })
  },

  convertToColumn(change, progress) {
    const {
      shapeId,
      railA,
      railB,
      color = '#224488',
      thread,
      sewAttributes,
      puffAttributes,
      name,
      haltAfter,
      groupId,
      groupWith,
    } = change
    const id = progress.newId(0, 'autofix-col-')
    const paired = railA.length === railB.length && { railsPaired: true }
    progress.steps.push(step('CreateSatinColumn', { id, railA, railB, color, provenance: 'user', ...paired }))
    if (thread) progress.steps.push(step('SetShapeColor', { shapeIds: [id], color, thread }))
    if (sewAttributes) {
      const attributes = { ...defaultSewAttributes('satinColumn'), ...sewAttributes }
      progress.steps.push(step('SetSewAttributes', { shapeId: id, sewAttributes: attributes }))
    }
    if (puffAttributes) progress.steps.push(step('SetPuffAttributes', { shapeIds: [id], puffAttributes }))
    if (name) progress.steps.push(step('SetShapeName', { shapeId: id, name }))
    if (haltAfter) progress.steps.push(step('SetHalt', { shapeIds: [id], haltAfter }))
    progress.steps.push(step('DeleteShape', { shapeId }))
    progress.takePlace(shapeId, [id])
    if (!groupId) return
    const group = progress.columnGroups.get(groupId) ?? { columns: [] }
    group.columns.push(id)
    group.with = groupWith ?? group.with
    progress.columnGroups.set(groupId, group)
  },
}

export interface RepairCommand {
  /** Null when nothing is to change. */
  readonly command: Extract<Command, { type: 'CompositeEdit' }> | null
  /** The ids of new objects. */
  readonly made: readonly string[]
}

/** `order` lists all objects of the design in sewing order; the stamp keeps the ids of new objects apart. */
export function repairCommand(
  changes: readonly RepairChange[],
  label: string,
  order: readonly string[],
  stamp: number,
  more: readonly { readonly type: string; readonly payload: unknown }[] = [],
): RepairCommand {
  const progress = new Progress([...order], stamp)
  for (const { kind, ...change } of changes) {
    // Kinds that a newer engine may know are passed over.
    if (!Object.hasOwn(MAKE, kind)) continue
    const made = (MAKE[kind] as Make<ChangeKind>)(change as never, progress)
    if (made) progress.steps.push(made)
  }
  for (const [groupId, { columns, with: other }] of progress.columnGroups) {
    const shapeIds = other ? [...columns, other] : columns
    if (shapeIds.length > 1) progress.steps.push(step('GroupShapes', { shapeIds, groupId }))
  }
  const commands = [...progress.steps, ...more]
  return {
    command: commands.length ? { type: 'CompositeEdit', payload: { label, commands } } : null,
    made: progress.made,
  }
}
