// What the keys and the mouse do, as the settings list it. Keys joined by " + " are pressed together and shown apart.
import { CTRL_KEYS } from '../../shared/ctrl-keys'
import type { ToolId } from '../tool-kit/tool-id'
import { TOOLS } from '../tools/tool-table'
import { BEND_KEYS } from '../tools/written-keys'
import { MOD } from '../ui'

/**
 * One row of the list. The type lets both `keys` and `keyText` be left out, but `shortcuts` below
 * fills exactly one of them, so a reader can tell by which one is set whether to translate.
 */
interface Shortcut {
  /** As they stand on the keyboard; or under `keyText` the key of a text. */
  readonly keys?: string
  readonly keyText?: string
  /** The key of a text. */
  readonly what: string
}

/**
 * A row as it is written in the table: `MOD` stands for the platform's modifier key, and the
 * prefix `text:` marks the key of a text in place of keys.
 */
type Row = readonly [keys: string, what: string]

/**
 * Turns the short rows into what the settings read, in the same order. 'text:redoOr' loses its
 * first five characters and becomes the `keyText` 'redoOr'; 'MOD+Shift+' with a letter keeps
 * everything but the first `MOD`, which gives way to the constant. A row with the prefix never
 * gets that replacement, so `MOD` can't be used in one.
 */
const shortcuts = (rows: readonly Row[]): Shortcut[] =>
  rows.map(([keys, what]) =>
    keys.startsWith('text:') ? { keyText: keys.slice(5), what } : { keys: keys.replace('MOD', MOD), what },
  )

/**
 * One row for each key of a tool, all with the same `what`: two keys give two rows, and a tool
 * without `keys` gives none, so it drops out of the list without an error.
 */
const keysOf = (tool: ToolId, what: string): Row[] => (TOOLS[tool].keys ?? []).map((key) => [key, what])

/**
 * The table only describes keys and binds none. Those from `CTRL_KEYS`, `BEND_KEYS` and `TOOLS`
 * follow their source, but ones written out here, such as 'F1' or 'E', have to be changed by hand
 * along with their handler. It is built once, when the module loads, so it holds keys of texts and
 * no translated words. Neither `what` nor the keys are unique: 'pan' stands twice in one group,
 * and 'text:arrows' in three groups.
 */
export const SHORTCUT_GROUPS: readonly { readonly name: string; readonly shortcuts: readonly Shortcut[] }[] =
  [
    {
      name: 'filesEditing',
      shortcuts: shortcuts([
        [`MOD+${CTRL_KEYS.new}`, 'blankDesign'],
        [`MOD+Shift+${CTRL_KEYS.new}`, 'newDesignChooser'],
        [`MOD+${CTRL_KEYS.open}`, 'openDesign'],
        [`MOD+${CTRL_KEYS.save}`, 'save'],
        [`MOD+Shift+${CTRL_KEYS.save}`, 'saveAs'],
        [`MOD+${CTRL_KEYS.import}`, 'import'],
        [`MOD+${CTRL_KEYS.export}`, 'exportAs'],
        [`MOD+${CTRL_KEYS.close}`, 'closeDesign'],
        [`MOD+Shift+${CTRL_KEYS.close}`, 'closeAllDesigns'],
        [`MOD+${CTRL_KEYS.settings}`, 'settings'],
        [`MOD+${CTRL_KEYS.undo}`, 'undo'],
        ['text:redoOr', 'redo'],
        [`MOD+${CTRL_KEYS.cut}`, 'cut'],
        [`MOD+${CTRL_KEYS.copy}`, 'copy'],
        [`MOD+${CTRL_KEYS.paste}`, 'paste'],
        [`MOD+${CTRL_KEYS.duplicate}`, 'duplicate'],
        [`MOD+${CTRL_KEYS.selectAll}`, 'selectAll'],
        [`MOD+${CTRL_KEYS.group}`, 'group'],
        [`MOD+Shift+${CTRL_KEYS.group}`, 'ungroup'],
        ['Delete', 'deleteSelection'],
      ]),
    },
    {
      name: 'viewDesigns',
      shortcuts: shortcuts([
        [`MOD+${CTRL_KEYS.fitToView}`, 'fitView'],
        [`MOD+${CTRL_KEYS.zoomIn}`, 'zoomIn'],
        [`MOD+${CTRL_KEYS.zoomOut}`, 'zoomOut'],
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
