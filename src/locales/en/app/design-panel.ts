// The design panel: objects, colours, stitch player and auto-fix tools.

export const stitchKindLabel = {
  importedStitches: 'Imported stitches',
  lettering: 'Lettering',
  photoStitches: 'Photo stitches',
  satinColumn: 'Satin column',
}

export const sewOrderButtons = {
  earlier: 'Sew one earlier. Up one row, back one (Ctrl+PgUp)',
  first: 'Sew first. To the top of the list, the back of the design (Ctrl+Shift+PgUp)',
  last: 'Sew last. To the bottom of the list, the front of the design (Ctrl+Shift+PgDn)',
  later: 'Sew one later. Down one row, forward one (Ctrl+PgDn)',
}

export const coloursTab = {
  // v: "it" for one object, else "them"; follows colourVLengthObjectV2
  clickSelectV: ' click to select {{v}}',
  // v: the colour's number, from 1; length: its objects; v2: "s" unless one
  colourVLengthObjectV2: 'colour {{v}} · {{length}} object{{v2}};',
  find: 'Find…',
  importAChart: 'Import a chart…',
  industryThreadChartDesignDigitized:
    'The industry thread chart this design is digitized against. Changing it re-matches every colour (one undo step). "Import a chart…" adds a chart from a file.',
  manageCharts: 'Manage charts…',
  more: 'More',
  objectsSelectedClickThreadApply: '{{objects}} selected. Click a thread to apply it',
  // v: the thread's code and name as the nextThreadPicker text codeName gives them, or the colour's value
  // when the colour has no thread
  selectObjectsSewnV: 'Select the objects sewn in {{v}}',
  selectObjectsThenClickThread: 'Select objects, then click a thread to apply it.',
  showOnlyChartLabelThreadsWhose: 'Show only the {{chartLabel}} threads whose code or name contains this',
  sizeThreadsObjectsClickMakes: '{{size}} threads in {{objects}}. A click makes them one',
  threadChart: 'Thread chart',
  useAnotherChartTheseThreads: 'Use another chart for these threads',
}

export const chartOptionLabel = {
  labelLength: '{{label}} ({{length}})',
}

export const chartMenuOptions = {
  builtIn: 'Built in',
  imported: 'Imported',
}

/** What came of importing a thread chart. */
export const chartImportNote = {
  chartCalledWantedInstalled: 'A chart called “{{wanted}}” was already installed.',
  duplicatesRepeatedCodeLeft_one: '{{count}} repeated code was left out (the first of each kept).',
  duplicatesRepeatedCodeLeft_other: '{{count}} repeated codes were left out (the first of each kept).',
  fileError: '{{file}}: {{error}}',
  // the first: line {{line}})" (line: the number of the first unreadable line; follows
  // unreadableLinesCouldNot, and a full stop follows it
  firstLine: ' (the first: line {{line}})',
  importedLabelThreads: 'Imported “{{label}}”. {{count}} threads.',
  reconnected: 'Designs made with this chart find it again.',
  unreadableLinesCouldNot_one: '{{count}} line could not be read as a thread',
  unreadableLinesCouldNot_other: '{{count}} lines could not be read as a thread',
}

export const stitchPlayerSection = {
  closeStitchPlayer: 'Close the stitch player',
  closeStitchPlayerGoBack: 'Close the stitch player and go back to the design (Esc)',
  // v: the colour block's number, from 1; color: its colour; toLocaleString: its stitches, with digit
  // grouping
  colourVColorToLocaleStringStitches: 'Colour {{v}}: {{color}}, {{toLocaleString}} stitches',
  dragMoveThroughStitchSequence: 'Drag to move through the stitch sequence',
  generatingStitches: 'Generating stitches…',
  // length: the colour blocks; v: "s" unless one
  lengthColourBlockV: '{{length}} colour block{{v}}',
  noDesignPlay: 'No design to play',
  playSimulateDesignStitchingCanvas: 'Play: simulate the design stitching on the canvas',
  playbackSpeed: 'Playback speed',
  // toLocaleString: the lowest speed; toLocaleString2: the highest speed, 60,000; toLocaleString3: the
  // current speed; all with digit grouping
  playbackSpeedToLocaleStringToLocaleString2Stitch:
    'Playback speed: {{toLocaleString}} to {{toLocaleString2}} stitches per minute ({{toLocaleString3}} now)',
  stitchPlayer: 'Stitch Player',
  stopResetsPlayerReturnsDesign: 'Stop. Resets the player and returns to the design.',
  // toLocaleString: the current speed, with digit grouping
  tolocalestringStitchesPerMinute: '{{toLocaleString}} stitches per minute',
}

export const autoFixGroup = {
  holes: 'Holes & gaps',
  cleanup: 'Clean-up',
  straighten: 'Straighten',
  reshape: 'Reshape & smooth',
  debulk: 'De-bulk',
  safety: 'Needle & thread safety',
  connect: 'Connections & sew order',
  fabric: 'Fabric',
  text: 'Lettering',
}
