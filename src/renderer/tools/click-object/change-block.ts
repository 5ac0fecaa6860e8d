// Shift+click adds an area to the selected block, Alt+click cuts one out of it.
import type { Command } from '../../../shared/document/commands'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { appBridge } from '../../bridge'
import { nextShapeId } from '../../document/shape-ids'
import { t } from '../../localisation'
import type { ClickedArea, ToldOutcome } from './clicked-area'
import { blockPayload, makeBlock, trapped } from './make-block'
import { clickRefusal } from './refusal'

/** The one selected object, when an area can be added to it or cut out of it. */
function selectedBlock({ design, selection }: ClickedArea): Shape | null {
  // Null unless exactly one object is selected. An open shape, a letter of a word, one with manual
  // stitches and an appliqué don't count either.
  const shape = selection.length === 1 ? design.shapes.find(({ id }) => id === selection[0]) : undefined
  const isBlock =
    shape &&
    isBlockType(shape.type) &&
    shape.closed &&
    !shape.textGroupId &&
    !shape.manualStitches &&
    !isAppliqueShape(shape)
  return isBlock ? shape : null
}

/** Without a block to add to, it makes one. */
export function addToBlock(area: ClickedArea): ToldOutcome {
  const block = selectedBlock(area)
  return block ? changeBlock(area, block, 'add') : makeBlock(area)
}

/**
 * Without a block to cut from, nothing is sent and the user is told how to select one.
 */
export async function cutFromBlock(area: ClickedArea): ToldOutcome {
  const block = selectedBlock(area)
  return block ? changeBlock(area, block, 'subtract') : t('app.clickObjectTool.altClickCutsAreaOut')
}

/**
 * Traces the clicked mask, joins it to the block or cuts it out, and turns the pieces into one
 * list of commands. The first piece becomes the block's new geometry under its old id; each other
 * piece becomes a shape of its own with the block's colour and attributes.
 */
async function changeBlock(area: ClickedArea, block: Shape, op: 'add' | 'subtract'): ToldOutcome {
  const { mask, placement, change, select } = area
  const traced = await appBridge.traceClickMask({ mask, placement })
  if (!traced.ok) return clickRefusal(traced.reason)
  // Only an added area goes through trapped; a cut takes the outline just as it was traced.
  const region = op === 'add' ? trapped(traced) : traced
  const changed = await appBridge.clickRegionBoolean({ op, shape: block, region })
  if (!changed.ok) return clickRefusal(changed.reason)

  const [first, ...others] = changed.pieces
  // A piece without holes sends an empty list, not a missing field.
  const { closed: _, holes = [], ...outline } = blockPayload(first)
  const commands: Command[] = [
    { type: 'ReplaceShapeGeometry', payload: { shapeId: block.id, ...outline, holes } },
  ]
  // Chosen before anything is sent, because later commands and the selection name the new shapes.
  const ids = others.map(nextShapeId)
  const { color, thread, sewAttributes, borderAttributes, puffAttributes } = block
  if (others.length) {
    const shapes = others.map((piece, i) => ({
      ...blockPayload(piece),
      id: ids[i],
      color,
      sewAttributes,
      borderAttributes,
    }))
    commands.push({ type: 'CreateShapesWithPoints', payload: { shapes } })
    // Thread and puff have commands of their own, which must follow the one that creates the
    // shapes they name.
    if (thread) commands.push({ type: 'SetShapeColor', payload: { shapeIds: ids, color, thread } })
    if (puffAttributes)
      commands.push({ type: 'SetPuffAttributes', payload: { shapeIds: ids, puffAttributes } })
  }
  // All the commands go as one edit. If it is refused, the selection stays as it was.
  const answer = await change(commands)
  if (!answer.ok) return t('app.clickObjectTool.notDoneV', { v: answer.error })
  select([block.id, ...ids])
  if (op === 'add') return t('app.clickObjectTool.addedAreaSelectedBlock')
  // The number told includes the block itself: 2 pieces are the block and one new shape.
  return others.length
    ? t('app.clickObjectTool.cutAreaOutBlockCame', { length: changed.pieces.length })
    : t('app.clickObjectTool.cutAreaOutSelectedBlock')
}
