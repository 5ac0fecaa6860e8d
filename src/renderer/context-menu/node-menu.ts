/*
 * Builds the menu for one node of an object: make it a corner or smooth, start or end the sewing
 * there, or delete it. Whatever blocks an entry is worked out first and becomes its hint. Changes
 * are addressed by shape id and node index, so the index must belong to the shape that is passed
 * in.
 */
import type { CommandPayload } from '../../shared/document/commands'
import type { Shape } from '../../shared/document/shape'
import { nodeKind } from '../../shared/outlines/corners/node-kind'
import { isSewnAsLaid } from '../../shared/sewing/body-kind'
import { edit } from '../document/edits'
import { t } from '../localisation'
import { canDeleteNode, deleteNode, toggleNodeCorner } from '../tools/edit-nodes/change-nodes'
import type { MenuEntry } from '../ui'
import { keyWords } from '../ui/keys'

/** For a node of the one selected object, while its nodes are edited. */
export function nodeMenu(shape: Shape, node: number): MenuEntry[] {
  const kind = nodeKind(shape, node)
  const change = (name: 'makeCorner' | 'makeSmooth', blocked: string | null | undefined): MenuEntry => ({
    label: t(`app.canvasArea.${name}`),
    hint: kind ? (blocked ?? t('app.canvasArea.doubleClick')) : t('app.canvasArea.objectHasNoCornerSmooth'),
    disabled: !kind || !!blocked,
    // Both entries run the same toggle. It is the blocked reason that keeps Make Corner from
    // turning a corner smooth.
    onChoose: () => toggleNodeCorner(shape.id, node),
  })
  const isDeletable = canDeleteNode(shape)
  // Without a closed outline of two points or more, or when the stitches are sewn as laid, the
  // entries for the ends are left out together with their divider.
  const hasEnds = shape.closed && shape.points.length >= 2 && !isSewnAsLaid(shape)
  return [
    change('makeCorner', kind?.cornerBlocked),
    change('makeSmooth', kind?.smoothBlocked),
    ...(hasEnds ? endEntries(shape, node) : []),
    null,
    {
      label: t('app.canvasArea.deleteNode'),
      hint: isDeletable ? keyWords('Del') : t('app.canvasArea.tooFewNodes'),
      danger: true,
      disabled: !isDeletable,
      onChoose: () => deleteNode(shape.id, node),
    },
  ]
}

/** Where sewing the object begins and ends. */
function endEntries(
  { id: shapeId, points, entryPointIndex, exitPointIndex }: Shape,
  node: number,
): MenuEntry[] {
  // Returns the handler for one end. The payload names just that end and leaves the other out.
  const set = (ends: Omit<CommandPayload<'SetEntryExit'>, 'shapeId'>) => () =>
    void edit({ type: 'SetEntryExit', payload: { shapeId, ...ends } })
  // Unset ends count as the first and the last node: 0 and 3 for four points. `??` keeps an exit
  // that is set to 0.
  const isEntry = node === (entryPointIndex ?? 0)
  const isExit = node === (exitPointIndex ?? points.length - 1)
  return [
    null,
    {
      label: t('app.canvasArea.startHere'),
      hint: t(isEntry ? 'app.canvasArea.startsHere' : 'app.canvasArea.entryPoint'),
      disabled: isEntry,
      onChoose: set({ entryPointIndex: node }),
    },
    {
      label: t('app.canvasArea.endHere'),
      hint: t(isExit ? 'app.canvasArea.endsHere' : 'app.canvasArea.exitPoint'),
      disabled: isExit,
      onChoose: set({ exitPointIndex: node }),
    },
  ]
}
