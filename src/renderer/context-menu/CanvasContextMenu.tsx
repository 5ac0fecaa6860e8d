/*
 * Draws the menu for the current right-click request, and nothing while there is none. The open
 * menu gathers the design, the selection and the running actions into one Situation. From that and
 * the clicked node it picks one of three lists of entries: for a node, for a selection or for
 * neither.
 */
import { useStore } from 'zustand'
import { useClippable } from '../actions/overlap/clippable'
import { useOverlapSettings } from '../actions/overlap/OverlapSwitch'
import { useIsRunning } from '../actions/run-action'
import { canvasMenu, closeCanvasMenu, type MenuRequest } from '../canvas/pointer/right-click'
import { useDesign } from '../document/open-designs'
import { useHiddenShapes, useSelection } from '../document/selection'
import { useCanPaste } from '../editing/clipboard'
import { useTranslation } from '../localisation'
import { useTool } from '../tool-kit/armed-tool'
import { currentCloseShape } from '../tools/close-shape/close-shape'
import { Menu, type MenuEntry } from '../ui'
import { emptyMenu } from './empty-menu'
import { nodeMenu } from './node-menu'
import { selectionMenu } from './selection-menu'
import type { Situation } from './situation'

/** The menu that a right click on the canvas opens. */
export function CanvasContextMenu() {
  const { request } = useStore(canvasMenu)
  // The position is the key, so a right click elsewhere mounts a fresh menu instead of reusing the
  // state of the open one.
  return request && <OpenMenu key={`${request.x} ${request.y}`} request={request} />
}

function OpenMenu({ request }: { request: MenuRequest }) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  // The hooks run while this object is built. React needs them in the same order on each render,
  // so none may go behind a condition.
  const situation: Situation = {
    shapes,
    textObjects: useDesign((design) => design.textObjects),
    monograms: useDesign((design) => design.monograms),
    photoStitches: useDesign((design) => design.photoStitches),
    selection: useSelection(),
    hidden: useHiddenShapes(),
    tool: useTool(),
    canPaste: useCanPaste(),
    closeShape: currentCloseShape(),
    overlapSettings: useOverlapSettings(),
    clippable: useClippable(),
    isCombining: useIsRunning('combine'),
    isConverting: useIsRunning('convert'),
  }
  return (
    <Menu
      anchor={{ x: request.x, y: request.y }}
      label={t('canvas.drawing')}
      items={entriesOf(situation, request)}
      onClose={closeCanvasMenu}
    />
  )
}

function entriesOf(situation: Situation, { node }: MenuRequest): MenuEntry[] {
  const [first, ...others] = situation.selection
  const single = others.length ? undefined : situation.shapes.find(({ id }) => id === first)
  // Node 0 is a real node, hence the test against null. With 'a' and 'b' selected `single` is
  // undefined, and the menu of the selection opens even if a node was hit.
  if (node !== null && single) return nodeMenu(single, node)
  return first ? selectionMenu(situation) : emptyMenu(situation)
}
