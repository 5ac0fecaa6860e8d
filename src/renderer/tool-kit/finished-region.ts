// What becomes of a region once its outline is closed.
import type { Command } from '../../shared/document/commands'
import { haltSections } from '../../shared/document/halts'
import type { Shape } from '../../shared/document/shape'
import { boxesMeet, pointsBox } from '../../shared/geometry/box'
import { isMergeable, mergedSewing } from '../../shared/overlap/mergeable'
import { isPuffShape } from '../../shared/puff/eligibility'
import { fitSatinRegion } from '../../shared/sewing/satin-fit'
import { sameHex } from '../../shared/threads/colour'
import { appBridge } from '../bridge'
import { dispatch } from '../document/edits'
import { readDesign } from '../document/open-designs'
import { getHiddenShapes, getSelection, setSelection } from '../document/selection'
import { nextShapeId } from '../document/shape-ids'

/** A satin's settings go by its width, which shows only now. */
export async function fitDrawnSatin(
  tabId: string,
  shapeId: string,
  send: (command: Command) => Promise<unknown>,
): Promise<void> {
  const shape = (await readDesign(tabId)).shapes.find(({ id }) => id === shapeId)
  if (!shape) return
  const sewAttributes = fitSatinRegion(shape.sewAttributes, shape.type, shape)
  if (sewAttributes === shape.sewAttributes) return
  await send({ type: 'SetSewAttributes', payload: { shapeId, sewAttributes } })
}

const MOST_MERGES = 5

/** Merges a new region with the ones of its colour that it overlaps, where the design asks for that. */
export async function mergeWithNeighbours(tabId: string, shapeId: string): Promise<void> {
  let id: string | null = shapeId
  for (let merges = 0; id && merges < MOST_MERGES; merges++) id = await mergedWithOne(tabId, id)
}

/** The region that two became; null when there is nothing to merge. */
async function mergedWithOne(tabId: string, shapeId: string): Promise<string | null> {
  const { shapes, overlapSettings } = await readDesign(tabId)
  const subject = shapes.find(({ id }) => id === shapeId)
  if (!overlapSettings?.autoMerge || !subject || !mayMerge(subject)) return null
  const box = pointsBox(subject.points)!
  const hidden = getHiddenShapes(tabId)
  // What was sewn before a halt may lie under fabric by now.
  const section = haltSections(shapes).find((some) => some.includes(subject))!
  for (const other of section) {
    if (other === subject || hidden.has(other.id) || !mayMerge(other)) continue
    if (!sameHex(other.color, subject.color) || mergedSewing(other) !== mergedSewing(subject)) continue
    if (!boxesMeet(box, pointsBox(other.points)!)) continue
    const pair = shapes.filter((shape) => shape === subject || shape === other)
    const { components } = await appBridge.mergeShapesOutline(pair)
    if (components.length !== 1) continue

    const shapeIds = pair.map(({ id }) => id)
    const newId = nextShapeId().replace('shape-', `merged-${Date.now()}-`)
    const payload = { shapeIds, newIds: [newId], contours: components }
    const wasSelected = getSelection(tabId).some((id) => shapeIds.includes(id))
    await dispatch({ type: 'MergeShapes', payload }, tabId)
    // One of the two may have been deleted meanwhile: then nothing was merged.
    const isThere = (await readDesign(tabId)).shapes.some(({ id }) => id === newId)
    if (isThere && wasSelected) setSelection([newId], tabId)
    return isThere ? newId : null
  }
  return null
}

/** Raised objects and meshes would become flat and solid, stitches that were led lose their way: nobody asked for that. */
const mayMerge = (shape: Shape): boolean =>
  isMergeable(shape) &&
  !shape.groupId &&
  !shape.knockdown &&
  !isPuffShape(shape) &&
  !shape.directionLines?.length &&
  !shape.angleGuides?.length
