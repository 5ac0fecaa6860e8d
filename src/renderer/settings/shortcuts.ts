// What the keys and the mouse do, as the settings list it. Keys joined by " + " are pressed together and shown apart.
import type { ToolId } from '../tool-kit/tool-id'
import { TOOLS } from '../tools/tool-table'
import { BEND_KEYS } from '../tools/written-keys'
import { MOD } from '../ui'

interface Shortcut {
  /** As they stand on the keyboard; or under `keyText` the key of a text. */
  readonly keys?: string
  readonly keyText?: string
  /** The key of a text. */
  readonly what: string
}

type Row = readonly [keys: string, what: string]

const shortcuts = (rows: readonly Row[]): Shortcut[] =>
  rows.map(([keys, what]) =>
    keys.startsWith('text:') ? { keyText: keys.slice(5), what } : { keys: keys.replace('MOD', MOD), what },
  )

const keysOf = (tool: ToolId, what: string): Row[] => (TOOLS[tool].keys ?? []).map((key) => [key, what])

export const SHORTCUT_GROUPS: readonly { readonly name: string; readonly shortcuts: readonly Shortcut[] }[] =
  [
    {
      name: 'filesEditing',
      shortcuts: shortcuts([
        ['MOD+N', 'blankDesign'],
        ['MOD+Shift+N', 'newDesignChooser'],
        ['MOD+O', 'openDesign'],
        ['MOD+S', 'save'],
        ['MOD+Shift+S', 'saveAs'],
        ['MOD+I', 'import'],
        ['MOD+E', 'exportAs'],
        ['MOD+W', 'closeDesign'],
        ['MOD+Shift+W', 'closeAllDesigns'],
        ['MOD+,', 'settings'],
        ['MOD+Z', 'undo'],
        ['text:redoOr', 'redo'],
        ['MOD+X', 'cut'],
        ['MOD+C', 'copy'],
        ['MOD+V', 'paste'],
        ['MOD+D', 'duplicate'],
        ['MOD+A', 'selectAll'],
        ['MOD+G', 'group'],
        ['MOD+Shift+G', 'ungroup'],
        ['Delete', 'deleteSelection'],
      ]),
    },
    {
      name: 'viewDesigns',
      shortcuts: shortcuts([
        ['MOD+0', 'fitView'],
        ['MOD+=', 'zoomIn'],
        ['MOD+-', 'zoomOut'],
        ['Ctrl+Tab', 'nextDesign'],
        ['Ctrl+Shift+Tab', 'prevDesign'],
        ['text:mouseWheel', 'zoomCursor'],
        ['text:spaceDrag', 'pan'],
        ['text:middleDrag', 'pan'],
        ['text:arrows', 'panOrNudge'],
        ['text:shiftArrows', 'nudgeTen'],
        ['text:altDrag', 'moveNoSnap'],
        ['text:altClick', 'altClickSelect'],
        ['F1', 'openGuide'],
      ]),
    },
    {
      name: 'tools',
      shortcuts: shortcuts([
        ...keysOf('select', 'toolSelect'),
        ...keysOf('reshape', 'toolEditNodes'),
        ...keysOf('measure', 'toolMeasure'),
        ...keysOf('textPlace', 'toolText'),
        ...keysOf('clickObject', 'toolClickObject'),
        [BEND_KEYS.straight, 'toolStraight'],
        [BEND_KEYS.curved, 'toolCurved'],
        ...keysOf('runningPattern', 'toolRunning'),
        ...keysOf('feedPattern', 'toolFeed'),
        ...keysOf('satinColumn', 'toolSatin'),
        ...keysOf('curvedLine', 'toolOpenCurve'),
        ...keysOf('freehandShape', 'toolSketchShape'),
        ...keysOf('freehandLine', 'toolSketchLine'),
        ...keysOf('stitchDirection', 'toolStitchDir'),
        ...keysOf('slice', 'toolSlice'),
        ...keysOf('corners', 'toolCorners'),
        ...keysOf('applique', 'toolApplique'),
      ]),
    },
    {
      name: 'drawing',
      shortcuts: shortcuts([
        ['Enter', 'finishShape'],
        ['Shift+Enter', 'closeShapeDrawn'],
        ['Backspace', 'takeBackClick'],
        ['text:shiftDrag', 'stretchPreset'],
        ['E', 'snapEdges'],
        ['Esc', 'cancelDeselect'],
      ]),
    },
    {
      name: 'canvasKeys',
      shortcuts: shortcuts([
        ['text:arrows', 'movePointer'],
        ['text:shiftArrows', 'movePointerFar'],
        ['Space', 'click'],
        ['text:spaceHeld', 'dragWithKeys'],
        ['text:menuKey', 'rightClick'],
        ['text:altArrows', 'nudgeAnywhere'],
      ]),
    },
    {
      name: 'objectsList',
      shortcuts: shortcuts([
        ['text:arrows', 'moveRows'],
        ['Enter', 'selectRow'],
        ['Space', 'addRemoveRow'],
        ['F2', 'renameRow'],
        ['text:menuKey', 'rowMenu'],
        ['text:pgUpDown', 'sewEarlierLater'],
        ['text:pgUpDownShift', 'sewFirstLast'],
      ]),
    },
  ]
