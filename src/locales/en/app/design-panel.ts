// The design panel: objects, colours, stitch player and auto-fix tools.

/** The objects in the order they sew. */
export const activeDesignPanel = {
  // What is said of a row, as items with " · " between them
  partPartParts: 'Part {{part}} of {{parts}}',
  unfinished: 'Unfinished',
  machineWaits: 'The machine waits for you',
  takeOffStop: 'Take off this stop',
  lettering: 'Lettering',
  // The same for its tooltip
  madeAutoDigitize: 'digitized from an image',
  madeAIAssistant: 'made by the AI assistant',
  oneGroupTotalRowsClickGroup:
    "one of a group of {{totalRows}}; click the group's heading to select them all",
  partPartPartsSewingOrder:
    'part {{part}} of {{parts}}: its {{parts}} parts sew at different places in the sew order',
  halfDrawnNotSewnExported: 'half-drawn: not sewn or exported until you finish it',
  // v: the object's name; v2: its row
  vSewTypeRowV2Length: '{{v}}, {{sewType}}, row {{v2}} of {{length}}',
  hiddenRow: '{{v}}, {{sewType}}, row {{v2}} of {{length}}, hidden on the canvas',
  dragChangeSewOrder: 'Drag to change the sew order',
  // v: the thread or colour
  changeObjectColour: "{{v}}. Click to change this object's colour",
  changeTextColour: "{{v}}. Click to change this text's colour",
  colourWheelAlsoTakesHex: 'The colour wheel also takes a hex code.',
  positionSewOrder: 'Position in the sew order',
  showOnCanvas: 'Show on the canvas',
  hideCanvasViewOnlyStill: 'Hide on the canvas (view only: it still sews)',
  branchHeading_one: 'Branch, {{count}} object',
  branchHeading_other: 'Branch, {{count}} objects',
  groupHeading_one: 'Group, {{count}} object',
  groupHeading_other: 'Group, {{count}} objects',
  namedHeading_one: '{{name}}, {{count}} object',
  namedHeading_other: '{{name}}, {{count}} objects',
  monogramHeading_one: 'Monogram, {{count}} object',
  monogramHeading_other: 'Monogram, {{count}} objects',
  photoStitchHeading_one: 'Photo Stitch, {{count}} object',
  photoStitchHeading_other: 'Photo Stitch, {{count}} objects',
  branchSelectAll_one: 'Branch heading, selects its {{count}} object',
  branchSelectAll_other: 'Branch heading, selects all {{count}} objects',
  groupSelectAll_one: 'Group heading, selects its {{count}} object',
  groupSelectAll_other: 'Group heading, selects all {{count}} objects',
  // The tooltip of a heading, sentence by sentence. That of a part is partPartPartsSewingOrder
  branchMade_one: 'Branch of {{count}} object, joined by Auto-Branch to sew without trims.',
  branchMade_other: 'Branch of {{count}} objects, joined by Auto-Branch to sew without trims.',
  groupMade_one: 'Group of {{count}} object.',
  groupMade_other: 'Group of {{count}} objects.',
  clickSelectBranch: 'Click to select the whole branch; Ctrl+click adds it to the selection',
  clickSelectGroup: 'Click to select the whole group; Ctrl+click adds it to the selection',
  photoStitch: 'Photo Stitch',
  editPhotoStitchReopensScreen:
    'Edit the photo stitch. Opens its screen with the photo and settings it was made with',
  editMonogramReopensScreenOriginal:
    'Edit the monogram. Opens its screen with the letters and settings it was made with',
  noObjectsYet: 'No objects yet',
  howToBegin:
    'Draw a shape or import an image. Everything in the design is listed here, in the order it sews.',
  howToSelect: 'How to select rows',
  selectingRows:
    '{{ctrl}}+click adds or removes one, Shift+click a range. Selected objects recolour and move together. Enter selects, Space adds, ↑↓ moves through the list.',
  border: 'Border',
  rename: 'Name',
  // The first part of a group that a filter leaves
  shownOfRows: '{{shown}} of {{rows}} shown',
  countObjects_one: '{{count, number}} object',
  countObjects_other: '{{count, number}} objects',
  selectedOf: '{{selected, number}} of {{count, number}}',
  selectAllShown_one: 'Select {{count}}',
  selectAllShown_other: 'Select all {{count}}',
  // Where dragged objects would land
  sewsFirst: 'Sews first',
  sewsLast: 'Sews last',
  sewsAfter: 'Sews after row {{row}}, {{name}}',
  objectsOrderTheySew: 'Objects in the order they sew',
  groupSelectionGroupedObjectsSelect:
    'Group the selection. Grouped objects are selected and moved together (Ctrl+{{key.group}})',
  groupSelectTwoMoreObjects: 'Group. Select two or more objects first',
  ungroupDissolveSelectionSGroup: "Ungroup. Dissolves the selection's group (Ctrl+Shift+{{key.group}})",
  ungroupSelectGroupedObjectWord: 'Ungroup. Select a grouped object or a word first',
  showingToLowerCaseOnlyClickAgain: 'Showing {{toLowerCase}} only. Click again to show everything',
  showOnlySewnAs_one:
    'Show only the {{count}} object sewn as {{toLowerCase}}. The rest is hidden on the canvas until you show everything again',
  showOnlySewnAs_other:
    'Show only the {{count}} objects sewn as {{toLowerCase}}. The rest is hidden on the canvas until you show everything again',
  expandPanel: 'Expand the panel',
  collapsePanel: 'Collapse the panel',
  objects: 'Objects',
  colours: 'Colours',
  text: 'Text',
  objectsSelected_one: '{{selected}} of {{count}} object selected',
  objectsSelected_other: '{{selected}} of {{count}} objects selected',
  activeDesign: 'Active Design',
  // v: the tool's name
  vReason: '{{v}}. {{reason}}',
  vWorkingOutEveryObject: '{{v}} is working out how every object is sewn…',
  dismiss: 'Dismiss',
  listTools: 'Tools for the list',
  kinds: 'Kinds of stitches',
  showEveryObject: 'Show every object',
  all: 'All',
  selectEveryObjectShownSo: 'Select every object shown, so that one change reaches them all',
  sewOrder: 'Sew order',
  selectObjectsListCanvasMove: 'Select objects in the list or on the canvas to move them in the sew order',
}

/** The menu of the rows. */
export const objectsPanelMenu = {
  rename: 'Rename',
  zoomTo_one: 'Zoom to Object',
  zoomTo_other: 'Zoom to {{count}} Objects',
  hideOnCanvas: 'Hide on Canvas',
  showOnCanvas: 'Show on Canvas',
  moveToTop: 'Move to Top',
  moveUp: 'Move Up',
  moveDown: 'Move Down',
  moveToBottom: 'Move to Bottom',
  delete_one: 'Delete Object',
  delete_other: 'Delete {{count}} Objects',
}

/**
 * Only border is built from a value: type "Satin" gives "Satin border". The type opens the label,
 * so it has to arrive with its capital letter. The other entries are complete and replace the name
 * of a stitch type instead of adding to it.
 */
export const stitchKindLabel = {
  // type: how it is sewn, such as "Satin"
  border: '{{type}} border',
  importedStitches: 'Imported stitches',
  lettering: 'Lettering',
  photoStitches: 'Photo stitches',
  satinColumn: 'Satin column',
}

/**
 * Each text names the same move three ways: in time, in the list and in depth. They agree because
 * what sews later lies on top of what sewed before, so the top row is the back of the design. From
 * row 3 of 5, "earlier" leads to row 2, "later" to row 4, "first" to row 1 and "last" to row 5.
 * The shortcuts are written out here, not passed in, so a change to the key handling has to be
 * repeated in these texts.
 */
export const sewOrderButtons = {
  earlier: 'Sew one earlier. Up one row, back one (Ctrl+PgUp)',
  first: 'Sew first. To the top of the list, the back of the design (Ctrl+Shift+PgUp)',
  last: 'Sew last. To the bottom of the list, the front of the design (Ctrl+Shift+PgDn)',
  later: 'Sew one later. Down one row, forward one (Ctrl+PgDn)',
}

/**
 * In severalThreads the plural follows the objects, not the threads: size 3 with count 1 reads "3
 * threads in 1 object", and count 2 makes it "2 objects". Passing the number of threads as count
 * would pick the wrong ending. The text is worded for two or more threads, as a click merges them.
 * With nothing selected, selectObjectsThenClickThread is the one that fits, since objectsSelected
 * would say "0 objects selected". The tooltip of the chart quotes "Import a chart…", so it has to
 * change along with importAChart.
 */
export const coloursTab = {
  // v: its number
  colourNote_one: 'colour {{v}} · {{count}} object; click to select it',
  colourNote_other: 'colour {{v}} · {{count}} objects; click to select them',
  find: 'Find…',
  importAChart: 'Import a chart…',
  industryThreadChartDesignDigitized:
    'The industry thread chart this design is digitized against. Changing it matches every colour anew (one Undo takes it all back). "Import a chart…" adds a chart from a file.',
  manageCharts: 'Manage charts…',
  more: 'More',
  objectsSelected_one: '{{count}} object selected. Click a thread to apply it',
  objectsSelected_other: '{{count}} objects selected. Click a thread to apply it',
  // v: the thread, or the colour when it has none
  selectObjectsSewnV: 'Select the objects sewn in {{v}}',
  selectObjectsThenClickThread: 'Select objects, then click a thread to apply it.',
  showOnlyChartLabelThreadsWhose: 'Show only the {{chartLabel}} threads whose code or name contains this',
  // size: how many threads
  severalThreads_one: '{{size}} threads in {{count}} object. A click makes them one',
  severalThreads_other: '{{size}} threads in {{count}} objects. A click makes them one',
  threadChart: 'Thread chart',
  chartNotInstalled:
    'This design was matched to “{{chart}}”, a thread chart that is not installed on this computer. Its threads keep their names and codes. Import the chart to see them again, or use another chart for them: a thread whose code it has, in a close colour, keeps its code; the rest are matched by colour.',
  useAnotherChart: 'Use another chart for these threads…',
  useAnotherChartTheseThreads: 'Use another chart for these threads',
}

/**
 * Puts a number in brackets after a chart's name, so a label "Rayon" with length 400 reads "Rayon
 * (400)". The number has no "number" form, so 1200 stays "1200" without a separator.
 */
export const chartOptionLabel = {
  labelLength: '{{label}} ({{length}})',
}

/**
 * builtIn and imported stand alone and say where a chart comes from. notInstalled wraps the
 * chart's own label instead, so a chart that this computer lacks can still be named: "Rayon"
 * becomes "Rayon (not installed)".
 */
export const chartMenuOptions = {
  builtIn: 'Built in',
  imported: 'Imported',
  notInstalled: '{{label}} (not installed)',
}

/** What came of importing a thread chart. */
export const chartImportNote = {
  chartCalledWantedInstalled: 'A chart called “{{wanted}}” was already installed.',
  duplicatesRepeatedCodeLeft_one: '{{count}} repeated code was left out (the first of each kept).',
  duplicatesRepeatedCodeLeft_other: '{{count}} repeated codes were left out (the first of each kept).',
  fileError: '{{file}}: {{error}}',
  firstLine: ' (the first: line {{line}})',
  importedLabelThreads_one: 'Imported “{{label}}”. {{count, number}} thread.',
  importedLabelThreads_other: 'Imported “{{label}}”. {{count, number}} threads.',
  reconnected: 'Designs made with this chart find it again.',
  unreadableLinesCouldNot_one: '{{count}} line could not be read as a thread',
  unreadableLinesCouldNot_other: '{{count}} lines could not be read as a thread',
}

/**
 * In colourStitches, count does two jobs: it picks the plural and is printed with grouped digits.
 * It therefore has to be passed as a plain number: 1 gives "1 stitch" and 1500 gives "1,500
 * stitches". A string formatted beforehand could not do both. v is the colour's place and "color"
 * its name. The speed appears short in spm and in full in stitchesPerMinute, so 800 reads "800
 * spm" or "800 stitches per minute". speedRange needs all three speeds, with the current one last.
 * Play and resume are separate texts, so a paused run can be told from a fresh one.
 */
export const stitchPlayerSection = {
  closeStitchPlayer: 'Close the stitch player',
  closeStitchPlayerGoBack: 'Close the stitch player and go back to the design (Esc)',
  // v: its number
  colourStitches_one: 'Colour {{v}}: {{color}}, {{count, number}} stitch',
  colourStitches_other: 'Colour {{v}}: {{color}}, {{count, number}} stitches',
  dragMoveThroughStitchSequence: 'Drag to move through the stitch sequence',
  generatingStitches: 'Generating stitches…',
  noDesignPlay: 'No design to play',
  pause: 'Pause',
  playSimulateDesignStitchingCanvas: 'Play: simulate the design stitching on the canvas',
  playbackSpeed: 'Playback speed',
  speedRange:
    'Playback speed: {{slowest, number}} to {{fastest, number}} stitches per minute ({{speed, number}} now)',
  resume: 'Resume',
  // stitches per minute
  spm: '{{speed, number}} spm',
  stitchPlayer: 'Stitch Player',
  stopResetsPlayerReturnsDesign: 'Stop. Resets the player and returns to the design.',
  stitchesPerMinute: '{{speed, number}} stitches per minute',
}

/**
 * nothingSelectedFix is for an empty selection and tells the user what to do first, while
 * nothingToFix means that there was no work to do. In the other two texts "label" is the name of
 * the tool. labelReason joins it to a finished reason with the same dot as the other status lines,
 * so "Trim" with "Nothing to fix." reads "Trim · Nothing to fix." The text for a missing answer
 * takes no reason, because none came back, and only suggests another try.
 */
export const autoFixPanel = {
  nothingSelectedFix: 'Nothing is selected. Select the objects to fix first.',
  nothingToFix: 'Nothing to fix.',
  labelGotNoAnswerOptimizer: '{{label}} got no answer. Try again.',
  autoFixTools: 'Auto-Fix Tools',
  labelReason: '{{label}} · {{reason}}',
}
