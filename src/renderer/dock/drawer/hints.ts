// What the tool in hand asks for next, and the keys that it understands. The first line is the prompt of the status bar.
import type { Shape } from '../../../shared/document/shape'
import { t } from '../../localisation'
import type { Draft, ToolId } from '../../tools'
import { TOOLS, twinOf } from '../../tools/tool-table'

interface HintSituation {
  readonly tool: ToolId | null
  readonly draft: Draft | null
  /** Why the last click did nothing, or what came of the last work: goes before everything else. */
  readonly note: string | null
  /** How many objects are selected. */
  readonly selected: number
  /** The object that the draft is about. */
  readonly shape: Shape | null
  /** Tells what a right click goes over to. */
  readonly swap: string | null
}

type Line = string | false | null

const hint = (key: string, values?: Record<string, string | number>) => t(`dockHints.${key}`, values)

const FIXED: Partial<Record<ToolId, readonly string[]>> = {
  applique: ['appliqueBoundary', 'appliqueEnter', 'appliqueEsc'],
  measure: ['measureDrag', 'measureLine'],
}

const SELECT_HINTS = [
  ...['selClickShape', 'selMarquee', 'selDragMove', 'selArrows', 'selCtrlEdge', 'selDel', 'selHandleRotate'],
  ...['selCtrlD', 'selCtrlG', 'selPgUp'],
]

export const dockHints = (situation: HintSituation): string[] =>
  linesFor(situation).filter((line): line is string => !!line)

function linesFor(situation: HintSituation): Line[] {
  const { tool, draft, note, selected, shape, swap } = situation
  if (!tool) return []
  if (TOOLS[tool].draws) {
    const isDrawing = draft?.kind === 'outline'
    return [
      hint(isDrawing ? 'clickAddPoints' : 'clickCanvasStart'),
      isDrawing && twinOf(tool) !== null && hint('zxMidShape'),
      swap,
      hint('altClickSelect'),
    ]
  }
  switch (tool) {
    case 'select':
      return selected ? [] : SELECT_HINTS.map((key) => hint(key))
    case 'presetShape':
      return [
        draft?.kind === 'presetShape'
          ? hint('dragToSizePlace', { placing: draft.shape.label })
          : hint('dragToSizePlaceShape'),
        hint('warpFreely'),
        hint('smallestClean'),
        hint('escCancel'),
      ]
    case 'stitchDirection': {
      if (draft?.kind !== 'stitchDirection' || !draft.shapeId)
        return [note, hint('dirClickFillSatin'), hint('escLeave')]
      if (draft.lineStart) return [hint('dirClickB'), hint('escDropLine')]
      return [
        note,
        hint(shape?.directionLines?.length ? 'dirClickABMore' : 'dirClickAB'),
        !!shape?.angleGuides?.length && hint('guidesGiveWay'),
        hint('dragEndMove'),
        hint('altClickLines'),
      ]
    }
    case 'reshape':
      return [
        selected !== 1 && hint('reshapeNodes'),
        ...['reshapeDragAdd', 'reshapeDelete', 'reshapeDouble'].map((key) => hint(key)),
      ]
    case 'corners':
      return selected
        ? [
            hint(selected === 1 ? 'cornersIts' : 'cornersTheir'),
            ...['cornerClickOwn', 'cornerDragRadius', 'cornerClickAnother'].map((key) => hint(key)),
          ]
        : [hint('cornerClickObject'), hint('cornerShapeRadius')]
    case 'slice':
      return [
        note,
        hint(draft?.kind === 'slice' && draft.cut.length ? 'sliceBendCut' : 'sliceStartBend'),
        selected ? hint('sliceCutsCount', { count: selected }) : hint('sliceCutsAll'),
        hint('shiftSteps'),
      ]
    case 'punchStraight':
    case 'punchCurved':
      return [note, hint(punchStep(draft?.kind === 'punch' ? draft.clicks.length : 0)), hint('punchZX'), swap]
    case 'freehandShape':
    case 'freehandLine':
      return [
        hint(tool === 'freehandShape' ? 'pressHoldShape' : 'pressHoldLine'),
        swap,
        hint('sketchSmoothed'),
        hint('drawAgainEsc'),
      ]
    case 'satinColumn': {
      const column = draft?.kind === 'satinColumn' ? draft : null
      return [
        hint(column?.railA.length ? 'satinRailB' : 'satinRailA'),
        hint(column?.curve ? 'satinCurved' : 'satinStraight'),
        swap,
        hint('escDiscardRail'),
        hint('railsNotCross'),
      ]
    }
    case 'hole':
      if (draft?.kind === 'hole' && draft.preset) {
        const label = t(`app.holePresets.${draft.preset}`)
        return [t('app.sewAttributePanel.labelHoleDragCanvasSize', { label })]
      }
      return [hint('holeInside'), hint('holeEnter'), hint('holeEscSatinFill')]
    case 'angleGuide':
      return [
        hint('guideLay'),
        !!shape?.directionLines?.length && hint('guidesLinesGiveWay'),
        hint('guideEnter'),
        hint('guideEscFill'),
      ]
  }
  return (FIXED[tool] ?? []).map((key) => hint(key))
}

function punchStep(clicks: number): string {
  if (clicks === 0) return 'punchStartSide'
  if (clicks % 2) return 'punchOtherSide'
  return clicks === 2 ? 'punchNextAgain' : 'punchNextFinish'
}
