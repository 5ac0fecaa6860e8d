// The dock of drawing and editing tools, and what the tools say.

export const canvasDock = {
  allTips: 'All tips',
  appliqueToolTip:
    'Appliqué ({{keys}}). Draw the edge of the fabric piece; its placement line, stop, tack-down and cover are made for you',
  areaBlock: 'Area → block',
  basicShapesPickShapeThen: 'Basic Shapes. Pick a shape, then drag on the canvas to place it.',
  basicShapesPlacingLabelClick: 'Basic Shapes. Placing {{label}}; click for the other {{others, number}}',
  clickObjectMakes: 'Click to Object makes',
  cornerRadiusMm: 'Corner radius, mm',
  cornersRadiusMmHeldHalf:
    "The corners' radius, in mm: held to half the shorter side, where the ends become round",
  ctrlClickPlacesNodeExactly:
    'Ctrl+click places a node exactly where you click · Undo takes back a whole click',
  dragDockToolbarAnotherEdge:
    'Drag to dock the toolbar to another edge of the canvas · double-click puts it back on top',
  drawEditTools: 'Draw and edit tools',
  eachObjectTakesThreadNearest:
    'On: each object takes the thread nearest the clicked colour. Off: the Next object thread',
  eitherKey: '{{keys}}, or {{other}}',
  fewerTips: 'Fewer tips',
  griptipArrowKeysPickEdge: '{{gripTip}} (arrow keys pick the edge)',
  hideToolTips: 'Hide tool tips',
  hideToolTipsToolS:
    "Hide the tool tips. A tool's options still show here; turn them back on under View or App Settings › General.",
  howDifferentColourMayStill: 'How different a colour may be and still count as the clicked area (ΔE)',
  needsArtworkTraceTRACEIMPORT: 'Needs artwork to trace. {{TRACE_IMPORT_PATH}}',
  outlineFollowsTracingArtworkS:
    "The outline follows the tracing artwork's edges between your clicks, and each click lands on the nearest edge",
  selectAllTip: 'Select All (Ctrl+{{key.selectAll}}). Select every object on the canvas',
  selectAllTipNothing:
    'Select All (Ctrl+{{key.selectAll}}). Select every object on the canvas (nothing to select yet)',
  showAllToolSTips: "Show all of this tool's tips",
  showOnlyFirstLineTips: 'Show only the first line of tips',
  snapEdgesE: 'Snap to edges (E)',
  strokeSatin: 'Stroke → satin',
  threadArtwork: 'Thread from the artwork',
  tolerance: 'Tolerance',
  // v: the tool's name
  vTipsOptions: '{{v}} tips and options',
  ghostTooSmall:
    'Smaller than {{mm}} mm. Its stitches will sew too densely, or its finest detail will be too thin to hold',
  finish: 'Finish (Enter)',
  tipsHidden: 'Tool tips hidden. View › Show Toolbar Tool Tips brings them back',
}

/**
 * The group names are plain text without placeholders, so they are shown just as written. Some of
 * them lean on tool names kept elsewhere: "Click to Object and Satin Column" joins the words of
 * dockToolName.clickToObject and toolLabel.satinColumn, and the same two names open their lines in
 * dockTips. Nothing links these strings, so a tool renamed in one place keeps its old name in the
 * others until each is edited. A group may also differ from the tool in its wording: the group
 * says "Lettering", while dockToolName and dockTips call the tool "Text".
 */
export const dockFamilies = {
  closedOutlines: 'Closed outlines',
  columns: 'Click to Object and Satin Column',
  lettering: 'Lettering',
  manualPunch: 'Manual punch',
  openLines: 'Open lines',
  selectAndEdit: 'Select and edit',
}

/** One line for each tool, with the key that picks it up. */
export const dockTips = {
  clickObject:
    'Click to Object ({{keys}}). Turns a traced area into a block, or a stroke into a satin column',
  corners: "Corners ({{keys}}). Mark and reshape the selected objects' corners",
  curvedBlock:
    'Closed Curve ({{keys}}). Like Closed Straight Line, but the outline curves through the points. Three tools share the key X: it picks the one you used last',
  curvedLine:
    'Open Curve ({{keys}}). Like Open Straight Line, but the line curves through the points. Three tools share the key X: it picks the one you used last',
  feedPattern:
    'Feed Pattern ({{keys}}). A line of running stitches that always stays open: its ends are never joined',
  freehandLine: 'Sketch Line ({{keys}}). Hold and draw; release for a smooth running-stitch line',
  freehandShape:
    'Sketch Shape ({{keys}}). Hold and draw; release for a smooth closed shape with satin border',
  openLine:
    'Open Straight Line ({{keys}}). Click points along a line; Enter finishes it. While you draw, X switches to curves. Three tools share the key Z: it picks the one you used last',
  punchCurved:
    'Curved Block ({{keys}}). Like Straight Block, with both sides curving through the clicks. Three tools share the key X: it picks the one you used last',
  punchStraight:
    'Straight Block ({{keys}}). Click the two sides in turn; each pair is where the stitches cross. Three tools share the key Z: it picks the one you used last',
  reshape: 'Edit Nodes ({{keys}}). Reshape any shape: drag its nodes, click an edge to add one',
  runningPattern:
    'Running Pattern ({{keys}}). A line of straight segments only, without curves, which can also be closed into a shape',
  satinColumn: 'Satin Column ({{keys}}). Click two rails, A then B; turning satin sews between them',
  select: 'Select ({{keys}}). Click shapes to select them; Shift+click adds, drag moves',
  slice:
    'Slice ({{keys}}). Click to draw a cut, then Enter. It cuts the selected objects; with none selected, all that it crosses',
  stitchDirection:
    'Stitch Direction ({{keys}}). Draw lines A then B across an object to set its stitch direction',
  straightBlock:
    'Closed Straight Line ({{keys}}). Click points round an outline; Enter closes it. Three tools share the key Z: it picks the one you used last',
  textPlace: 'Text ({{keys}}). Click where the word goes and type',
}

/** Tools whose name is not in toolLabel. */
export const dockToolName = {
  clickToObject: 'Click to Object',
  placeAShape: 'Place a shape',
  placePlacing: 'Place {{placing}}',
  text: 'Text',
}

/** The names of the tools, in the context menu too. */
export const toolLabel = {
  angleGuide: 'Angle Guide',
  closedCurve: 'Closed Curve',
  closedStraightLine: 'Closed Straight Line',
  curvedBlock: 'Curved Block',
  drawHole: 'Draw Hole',
  editNodes: 'Edit Nodes',
  feedPattern: 'Feed Pattern',
  measure: 'Measure',
  openCurve: 'Open Curve',
  openStraightLine: 'Open Straight Line',
  runningPattern: 'Running Pattern',
  satinColumn: 'Satin Column',
  select: 'Select',
  sketchLine: 'Sketch Line',
  sketchShape: 'Sketch Shape',
  slice: 'Slice',
  stitchDirection: 'Stitch Direction',
  straightBlock: 'Straight Block',
}

/** Why a tool could do nothing with the selection. */
export const toolState = {
  appliquSewsOwnSequenceSo:
    'An appliqué sews its own sequence, so direction lines would change nothing on it',
  importedStitchObjectKeepsStitches:
    'An imported stitch object keeps its stitches, so it takes no direction lines',
  lineSewnAlongOwnPath:
    'A line is sewn along its own path, so it takes no direction lines. They are for shapes and blocks',
  holeBesideObject: 'Nothing cut. The hole lies beside its object',
  nothingCutLineCrossesNo: 'Nothing cut. The line crosses no object from edge to edge',
  onlyObjectSBorderSewn: "Only this object's border is sewn, so direction lines would change nothing on it",
  satinColumnSStitchesFollow:
    "A satin column's stitches follow its two rails, so it takes no direction lines. They are for shapes and blocks",
}

/** Why an object was not cut. These follow a colon, one after another. */
export const notCut = {
  lettering: 'lettering (ungroup the word first)',
  applique: 'an appliqué object cannot be sliced',
  machineStitches: 'an Edit Stitches object (from a machine file) cannot be sliced',
  unfinished: 'it is not finished (Close Shape first)',
  edgesNotCrossed: 'the line does not cross it from edge to edge',
  railsNotCrossed: 'the line must cross both rails of a column once',
  failed: 'the engine could not cut it',
}

/** What a press of Close Shape will do, or why it will do nothing. */
export const closeShape = {
  finish: 'Close Shape (Shift+Enter): close this shape back to its first point and finish it',
  finishLine: 'Close Shape (Shift+Enter): finish this feed line as drawn',
  finishPunch: 'Close Shape (Shift+Enter): finish the block: its pairs are where the stitches cross',
  finishClicks: 'Close Shape (Shift+Enter): finish what you are drawing',
  closeLine:
    "Close Shape (Shift+Enter): join the line's ends: it becomes a closed shape, the line's stitch as its outline",
  complete_one: 'Close Shape (Shift+Enter): complete the half-drawn object so it sews',
  complete_other: 'Close Shape (Shift+Enter): complete the {{count}} half-drawn objects so they sew',
  closeLines_one:
    'Close Shape (Shift+Enter): close the selected line into a closed shape, its stitch as the outline',
  closeLines_other:
    "Close Shape (Shift+Enter): close the {{count}} selected lines into closed shapes, each line's stitch as its outline",
  select_one:
    'Close Shape (Shift+Enter): {{count}} half-drawn object in this design. Press to select it, again to complete it',
  select_other:
    'Close Shape (Shift+Enter): {{count}} half-drawn objects in this design. Press to select them, again to complete them',
  deleteStubs_one:
    'Close Shape (Shift+Enter): too few points to complete the half-drawn object. Press to delete it; Ctrl+{{key.undo}} brings it back',
  deleteStubs_other:
    'Close Shape (Shift+Enter): too few points to complete the {{count}} half-drawn objects. Press to delete them; Ctrl+{{key.undo}} brings them back',
  needsPairs_one: 'Close Shape (Shift+Enter): needs 2 pairs of clicks ({{count}} more pair)',
  needsPairs_other: 'Close Shape (Shift+Enter): needs 2 pairs of clicks ({{count}} more pairs)',
  needsClicks: 'Close Shape (Shift+Enter): needs 3 clicks ({{count}} more)',
  needsLineClicks:
    'Close Shape (Shift+Enter): needs 3 clicks to close a line ({{count}} more, Enter finishes it open)',
  needsFeedClicks: 'Close Shape (Shift+Enter): needs 2 clicks on a feed line',
  needsMoreClicks: 'Close Shape (Shift+Enter): needs a few more clicks',
  nothing:
    'Close Shape (Shift+Enter): nothing to close. Draw a shape, or select a half-drawn object or an open line',
}

/** What a click on the artwork made. */
export const clickObjectTool = {
  addedAreaSelectedBlock: 'Added the area to the selected block.',
  altClickCutsAreaOut:
    'Alt+click cuts an area out of the selected block. Ctrl+click a block to select it first.',
  clickArtwork: 'Click on the artwork.',
  clickStrokeItself: 'Click on the stroke itself.',
  cutAreaOutBlockCame: 'Cut the area out. The block came apart into {{length}} objects.',
  cutAreaOutSelectedBlock: 'Cut the area out of the selected block.',
  importArtworkFirstTRACEIMPORT: 'Import the artwork first: {{TRACE_IMPORT_PATH}}.',
  largestPart: 'Only the largest part of the area was taken.',
  // holes: the text of withHoles, or empty
  madeBlock:
    'Made a block of {{count}} nodes{{holes}}. Shift+click adds a neighbouring area, Alt+click cuts one out.',
  // columns and joins: the texts after these
  madeFigure: 'Made the figure: {{columns}}, grouped.',
  madeFigureJoined: 'Made the figure: {{columns}} and {{joins}}, grouped.',
  madeWholeStroke: 'Made the figure: {{columns}}.',
  columns_one: '{{count}} satin column',
  columns_other: '{{count}} satin columns',
  joins_one: '{{count}} join',
  joins_other: '{{count}} joins',
  madeJoinAsSmallBlock: 'Made the join as a small block.',
  madeSatinColumnStrokeShift: 'Made a satin column of the stroke. Shift+click makes the whole figure.',
  // v: the reason
  notDoneV: 'Not done: {{v}}',
  notMadeError: 'Not made: {{error}}',
  notStrokeSatinColumnCan: 'Not a stroke a satin column can sew ({{reason}}). Switch to Area for this part.',
  selectedShiftClickAddsArea: 'Selected. Shift+click adds an area to it, Alt+click cuts one out.',
  withHoles_one: ' with {{count}} hole',
  withHoles_other: ' with {{count}} holes',
}

/** Why a click on the artwork made nothing. */
export const clickRefusal = {
  areaAlreadyPartSelectedBlock: 'That area is already part of the selected block.',
  areaDoesNotTouchSelected:
    'That area does not touch the selected block. Click it without Shift to make it a block of its own.',
  areaNotPartSelectedBlock: 'That area is not part of the selected block.',
  areaTooSmallSew: 'That area is too small to sew.',
  noStroke: {
    nothingThere: 'nothing there',
    tooSmall: 'too small to sew',
    tooWide: 'wider than {{mm}} mm',
    noStroke: 'no stroke found',
  },
  notDoneReason: 'Not done: {{reason}}.',
  nothingTraceThere: 'Nothing to trace there.',
  shiftAltWorkBlockCtrl: 'Shift and Alt work on a block. Ctrl+click one to select it.',
  wouldCutWholeBlockAway: 'That would cut the whole block away.',
}

/**
 * The border rule is spelled out in words here, and the 1.5 mm is part of the sentence rather than
 * a placeholder. If the width given to new shapes changes, this text has to be edited by hand or
 * it will state the old one. Two cases have no border to switch: a Straight or Curved Block gets
 * none, and a Run object is already nothing but its outline. "Run" is the word of
 * nextStitches.runLabel, and "Next object" is quoted in canvasDock.eachObjectTakesThreadNearest,
 * so a new wording for either must be carried over to keep the texts in step.
 */
export const dockNextObject = {
  border: 'Border',
  newClosedShapesGet1:
    'New closed shapes get a 1.5 mm satin border (off: only the fill, without a border). A Straight or Curved Block has none.',
  nextObject: 'Next object',
  runObjectOutlineThereNo: 'A Run object is its outline. There is no separate border',
  stitchTypeNewBlocksShapes: 'Stitch type of new blocks and shapes',
}

/** How new objects are sewn. */
export const nextStitches = {
  fillLabel: 'Fill',
  fillTitle: 'Fill. Rows of stitches cover the shape',
  satinLabel: 'Satin',
  satinTitle: 'Satin. Stitches reach from edge to edge',
  runLabel: 'Run',
  runTitle: 'Run. Only the outline sews, as a running stitch',
}

/**
 * Two texts for two states of the same control. While the colour is automatic there is no single
 * thread to name, so the first has no placeholders and explains how to pin one. Once a thread is
 * pinned, the second names it: code 1234 and name Red give "Colour for new objects: 1234 Red.
 * Click to choose another." The caller fills code and name by those exact words, so a translation
 * may move them about but must not rename them. The choices offered in nextThreadPicker use the
 * same terms, "automatic" and "a different colour for each object", and should change together
 * with these.
 */
export const dockNextThread = {
  colourNewObjectsAutomaticDifferent:
    'Colour for new objects: automatic, a different colour for each object. Click to pin one thread instead.',
  colourNewObjectsCodeName: 'Colour for new objects: {{code}} {{name}}. Click to choose another.',
}

/** The thread for new objects. */
export const nextThreadPicker = {
  threadNewObjects: 'Thread for new objects',
  colourNewObjects: 'Colour for new objects',
  eachNewObjectAutomaticallyTakes: 'Each new object takes the next colour on its own',
  automatic: 'Automatic',
  differentColourEachObject: 'A different colour for each object',
  findAThread: 'Find a thread…',
  findThreadCodeName: 'Find a thread by code or name',
  anotherChart: 'Another chart…',
  inThisDesign: 'In this design',
  // v: the thread's code; v2: its name
  chartlabelVV2: '{{chartLabel}} {{v}} {{v2}}',
  codeName: '{{code}} {{name}}',
  chartlabelCodeName: '{{chartLabel}} {{code}} {{name}}',
}

/** Ready-made shapes for a hole. */
export const holePresets = {
  circle: 'Circle',
  oval: 'Oval',
  square: 'Square',
  rectangle: 'Rectangle',
  roundedRect: 'Rounded rectangle',
  triangle: 'Triangle',
  diamond: 'Diamond',
  star: 'Star',
  heart: 'Heart',
}

/** Why a click of the style painter changed nothing. */
export const stylePainter = {
  shapeStyleOnLine: 'A shape style cannot be painted onto a line: they are sewn with different stitch types.',
  lineStyleOnShape: 'A line style cannot be painted onto a shape: they are sewn with different stitch types.',
  laidStitchesTakeNoStyle: 'These stitches are sewn just as they were laid, so they take no style',
  appliqueTakesNoStyle:
    'An appliqué keeps its fabric and its cover. Switch Appliqué off first to paint this style onto it.',
}
