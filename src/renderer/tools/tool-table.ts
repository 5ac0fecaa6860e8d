// Every tool of the canvas. The dock, the keys, the hints, the menus and the names of the tools are made from this table.
// A new tool is a folder, and a row here that tells what of the folder it is.
import type { Tool } from '../tool-kit/tool'
import type { ToolId } from '../tool-kit/tool-id'
import { guideHints } from './angle-guide/hints'
import { GuideMarks } from './angle-guide/marks'
import { drawingBoundary } from './applique/drawing-boundary'
import { appliqueHints } from './applique/hints'
import { BoundaryMarks } from './applique/marks'
import { ClickPreviewMarks } from './click-object/ClickPreviewMarks'
import { clickingArtwork } from './click-object/clicking'
import { clickHints } from './click-object/hints'
import { CornerMarks } from './corners/CornerMarks'
import { cornerHints } from './corners/hints'
import { pickingCorners } from './corners/picking-corners'
import { GhostOutlines } from './drag-out/GhostOutlines'
import { toggleEdgeSnap } from './edge-snap/aids'
import { EditNodesMarks } from './edit-nodes/EditNodesMarks'
import { editingNodes } from './edit-nodes/editing-nodes'
import { editNodesHints } from './edit-nodes/hints'
import { HoleMarks } from './hole/HoleMarks'
import { holeHints } from './hole/hints'
import { measureHints } from './measure/hints'
import { MeasureLabel } from './measure/MeasureLabel'
import { MeasureLine } from './measure/MeasureLine'
import { measuring } from './measure/measuring'
import { outlineHints } from './outline/hints'
import { OutlineMarks, RegionMarks } from './outline/marks'
import { starting } from './outline/starting'
import { placingHints } from './place-shape/hints'
import { punchHints } from './punch/hints'
import { PunchMarks } from './punch/marks'
import { placingPairs } from './punch/placing-pairs'
import { columnHints } from './satin-column/hints'
import { ColumnMarks } from './satin-column/marks'
import { placingRailA } from './satin-column/placing-rails'
import { selectHints } from './select/hints'
import { SelectMarks } from './select/SelectMarks'
import { selecting } from './select/selecting'
import { sketchLineHints, sketchShapeHints } from './sketch/hints'
import { SketchStroke } from './sketch/SketchStroke'
import { sketching } from './sketch/sketching'
import { sliceHints } from './slice/hints'
import { CutMarks } from './slice/marks'
import { placingCut } from './slice/placing-cut'
import { directionHints } from './stitch-direction/hints'
import { takingUpDirection } from './stitch-direction/laying-lines'
import { DirectionMarks } from './stitch-direction/marks'
import { painting } from './style-painter/painting'
import { placingText } from './text-place/placing-text'
import { TypedTextField } from './text-place/TypedTextField'

export const TOOLS: Readonly<Record<ToolId, Tool>> = {
  select: {
    name: 'app.toolLabel.select',
    tip: 'app.dockTips.select',
    icon: 'select',
    dock: 'selectAndEdit',
    keys: ['S'],
    holds: true,
    guide: 'the-workspace',
    start: () => selecting,
    hints: selectHints,
    Marks: SelectMarks,
    cursor: 'default',
    usesAlt: true,
    dragsObjects: true,
    usesSelection: true,
    properties: 'several',
    staysAcrossDesigns: true,
  },
  reshape: {
    name: 'app.toolLabel.editNodes',
    tip: 'app.dockTips.reshape',
    icon: 'editNodes',
    dock: 'selectAndEdit',
    keys: ['N'],
    guide: 'manual-digitizing',
    start: () => editingNodes,
    hints: editNodesHints,
    Marks: EditNodesMarks,
    usesAlt: true,
    dragsObjects: true,
    usesSelection: true,
    properties: 'one',
    staysAcrossDesigns: true,
  },
  slice: {
    name: 'app.toolLabel.slice',
    tip: 'app.dockTips.slice',
    icon: 'slice',
    dock: 'selectAndEdit',
    keys: ['K'],
    keyHolds: true,
    guide: 'manual-digitizing',
    start: () => placingCut([]),
    hints: sliceHints,
    Marks: CutMarks,
    gathers: true,
    usesSelection: true,
    properties: 'one',
  },
  stitchDirection: {
    name: 'app.toolLabel.stitchDirection',
    tip: 'app.dockTips.stitchDirection',
    icon: 'stitchDirection',
    dock: 'selectAndEdit',
    keys: ['L'],
    keyHolds: true,
    guide: 'manual-digitizing',
    start: takingUpDirection,
    hints: directionHints,
    Marks: DirectionMarks,
    usesAlt: true,
    usesSelection: true,
    properties: 'one',
  },
  corners: {
    name: 'app.cornersControl.corners',
    tip: 'app.dockTips.corners',
    icon: 'corners',
    dock: 'selectAndEdit',
    keys: ['R'],
    keyHolds: true,
    guide: 'manual-digitizing',
    start: () => pickingCorners(),
    hints: cornerHints,
    Marks: CornerMarks,
    usesSelection: true,
    properties: 'several',
    opens: 'corners',
  },
  straightBlock: {
    name: 'app.toolLabel.closedStraightLine',
    tip: 'app.dockTips.straightBlock',
    icon: 'straightBlock',
    dock: 'closedOutlines',
    twin: 'curvedBlock',
    bend: 'straight',
    guide: 'manual-digitizing',
    start: () => starting({ type: 'straightBlock', isCurved: false }),
    hints: outlineHints,
    Marks: RegionMarks,
    letters: { E: toggleEdgeSnap },
    staysAcrossDesigns: true,
  },
  curvedBlock: {
    name: 'app.toolLabel.closedCurve',
    tip: 'app.dockTips.curvedBlock',
    icon: 'curvedBlock',
    dock: 'closedOutlines',
    twin: 'straightBlock',
    bend: 'curved',
    guide: 'manual-digitizing',
    start: () => starting({ type: 'curvedBlock', isCurved: true }),
    hints: outlineHints,
    Marks: RegionMarks,
    letters: { E: toggleEdgeSnap },
    staysAcrossDesigns: true,
  },
  freehandShape: {
    name: 'app.toolLabel.sketchShape',
    tip: 'app.dockTips.freehandShape',
    icon: 'sketchShape',
    dock: 'closedOutlines',
    keys: ['D'],
    twin: 'freehandLine',
    guide: 'manual-digitizing',
    start: () => sketching(true),
    hints: sketchShapeHints,
    Marks: SketchStroke,
    staysAcrossDesigns: true,
  },
  openLine: {
    name: 'app.toolLabel.openStraightLine',
    tip: 'app.dockTips.openLine',
    icon: 'openStraightLine',
    dock: 'openLines',
    twin: 'curvedLine',
    bend: 'straight',
    guide: 'manual-digitizing',
    start: () => starting({ type: 'runningPattern', isCurved: false }),
    hints: outlineHints,
    Marks: OutlineMarks,
  },
  curvedLine: {
    name: 'app.toolLabel.openCurve',
    tip: 'app.dockTips.curvedLine',
    icon: 'curvedLine',
    dock: 'openLines',
    keys: ['U'],
    twin: 'openLine',
    bend: 'curved',
    guide: 'manual-digitizing',
    start: () => starting({ type: 'runningPattern', isCurved: true }),
    hints: outlineHints,
    Marks: OutlineMarks,
    staysAcrossDesigns: true,
  },
  freehandLine: {
    name: 'app.toolLabel.sketchLine',
    tip: 'app.dockTips.freehandLine',
    icon: 'sketchLine',
    dock: 'openLines',
    keys: ['P'],
    twin: 'freehandShape',
    guide: 'manual-digitizing',
    start: () => sketching(false),
    hints: sketchLineHints,
    Marks: SketchStroke,
    staysAcrossDesigns: true,
  },
  punchStraight: {
    name: 'app.toolLabel.straightBlock',
    tip: 'app.dockTips.punchStraight',
    icon: 'punchStraightBlock',
    dock: 'manualPunch',
    twin: 'punchCurved',
    bend: 'straight',
    guide: 'manual-digitizing',
    start: () => placingPairs([], false),
    hints: punchHints,
    Marks: PunchMarks,
    gathers: true,
  },
  punchCurved: {
    name: 'app.toolLabel.curvedBlock',
    tip: 'app.dockTips.punchCurved',
    icon: 'punchCurvedBlock',
    dock: 'manualPunch',
    twin: 'punchStraight',
    bend: 'curved',
    guide: 'manual-digitizing',
    start: () => placingPairs([], true),
    hints: punchHints,
    Marks: PunchMarks,
    gathers: true,
  },
  runningPattern: {
    name: 'app.toolLabel.runningPattern',
    tip: 'app.dockTips.runningPattern',
    icon: 'runningPattern',
    dock: 'manualPunch',
    keys: ['V'],
    guide: 'manual-digitizing',
    start: () => starting({ type: 'runningPattern', isCurved: false }),
    hints: outlineHints,
    Marks: OutlineMarks,
    staysAcrossDesigns: true,
  },
  feedPattern: {
    name: 'app.toolLabel.feedPattern',
    tip: 'app.dockTips.feedPattern',
    icon: 'feedPattern',
    dock: 'manualPunch',
    keys: ['B'],
    guide: 'manual-digitizing',
    start: () => starting({ type: 'feedPattern', isCurved: false }),
    hints: outlineHints,
    Marks: OutlineMarks,
    staysAcrossDesigns: true,
  },
  clickObject: {
    name: 'app.dockToolName.clickToObject',
    tip: 'app.dockTips.clickObject',
    icon: 'clickObject',
    dock: 'columns',
    keys: ['W'],
    guide: 'auto-digitize-image',
    start: () => clickingArtwork(),
    hints: clickHints,
    Marks: ClickPreviewMarks,
    usesAlt: true,
    staysAcrossDesigns: true,
  },
  satinColumn: {
    name: 'app.toolLabel.satinColumn',
    tip: 'app.dockTips.satinColumn',
    icon: 'satinColumnTool',
    dock: 'columns',
    keys: ['C'],
    guide: 'manual-digitizing',
    start: () => placingRailA([], false),
    hints: columnHints,
    Marks: ColumnMarks,
    gathers: true,
    staysAcrossDesigns: true,
  },
  textPlace: {
    name: 'app.dockToolName.text',
    tip: 'app.dockTips.textPlace',
    icon: 'textPlace',
    dock: 'lettering',
    keys: ['T'],
    holds: true,
    guide: 'lettering-and-fonts',
    start: () => placingText,
    Overlay: TypedTextField,
    cursor: 'text',
    properties: 'several',
    staysAcrossDesigns: true,
  },
  applique: {
    name: 'app.sewAttributePanel.appliqu',
    tip: 'app.canvasDock.appliqueToolTip',
    icon: 'applique',
    keys: ['A'],
    guide: 'applique',
    start: drawingBoundary,
    hints: appliqueHints,
    Marks: BoundaryMarks,
    gathers: true,
    staysAcrossDesigns: true,
  },
  hole: {
    name: 'app.toolLabel.drawHole',
    guide: 'manual-digitizing',
    hints: holeHints,
    Marks: HoleMarks,
    gathers: true,
    usesSelection: true,
    properties: 'one',
  },
  angleGuide: {
    name: 'app.toolLabel.angleGuide',
    guide: 'manual-digitizing',
    hints: guideHints,
    Marks: GuideMarks,
    gathers: true,
    usesSelection: true,
    properties: 'one',
  },
  presetShape: {
    name: 'app.dockToolName.placeAShape',
    guide: 'shape-library',
    hints: placingHints,
    Marks: GhostOutlines,
  },
  stylePainter: {
    name: '',
    icon: 'stylePainter',
    isInRibbon: true,
    guide: 'manual-digitizing',
    start: () => painting,
    usesSelection: true,
  },
  measure: {
    name: 'app.toolLabel.measure',
    icon: 'measure',
    isInRibbon: true,
    keys: ['M'],
    guide: 'the-workspace',
    start: () => measuring,
    hints: measureHints,
    Marks: MeasureLine,
    Overlay: MeasureLabel,
    staysAcrossDesigns: true,
  },
}

export const TOOL_IDS = Object.keys(TOOLS) as ToolId[]
