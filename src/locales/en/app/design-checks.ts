// The line of facts under the canvas, and Preflight.

export const designInfoBar = {
  aboutDesign: 'About the design',
  changes: 'Changes',
  checkSidecarStatusStatusBar: 'Wait a moment, then try again.',
  checkWhetherDesignWillActually:
    'Check whether this design will actually sew: density, short stitches, trims, hoop fit, coverage',
  checking: 'Checking…',
  colors: 'Colours',
  designChangedWhileResolveWas:
    'The design changed while Resolve was checking, so nothing was changed. Press Resolve again.',
  designHasChangedSinceLast: 'The design has changed since the last check. Press to check it again',
  // v: the unit, "mm"
  designSizeBoundingBoxEvery: 'Design size: the bounding box of every object, width × height in {{v}}',
  estTime: 'Est. time',
  estimatedTime:
    "Estimated sewing time at {{speed, number}} stitches a minute. Click to set your machine's speed",
  estimatedTimeRealWorld:
    "Estimated sewing time at {{speed, number}} stitches a minute, slower at corners and short stitches. Click to set your machine's speed",
  everyNeedlePenetrationMachineWill:
    'Every needle penetration the machine will sew, ties and travel runs included',
  needlePenetrationsOpenedFileJumps: 'Needle penetrations in the opened file (jumps not counted)',
  objects: 'Objects',
  objectsDesignShapesLetteringLines: 'Objects in the design: shapes, lettering and lines',
  openedFileSSizeWidth: "The opened file's size, width × height in {{v}}",
  preflight: 'Preflight',
  preflightCouldNotRunStitch: 'Preflight could not run. The stitch engine did not respond.',
  preflightFoundIssuesDesignOpen:
    'Preflight found issues in this design. Open it to see them, and to Resolve them',
  preflightFoundNoProblemsDesign: 'Preflight found no problems. This design should sew',
  readOpenedFileNotYour: 'Read from the opened file, not from your design',
  resolveCouldNotApplyChanges: 'Resolve could not apply its changes: {{error}}',
  resolveCouldNotCheckChanges: 'Resolve could not check its changes, so nothing was changed: {{error}}',
  selection: 'Selection',
  size: 'Size',
  // v: the unit
  selectionSize_one: 'Size of the current selection ({{count}} object), width × height in {{v}}',
  selectionSize_other: 'Size of the current selection ({{count}} objects), width × height in {{v}}',
  source: 'Source',
  stitches: 'Stitches',
  threadChangesMachineWillStop: 'Thread changes and stops, in sew order',
  stopBeforeStep: 'Before step {{step}} · {{stop}}',
  severalNeedlesSewOn:
    'A machine with several needles sews on when it changes the thread: set a stop there on its panel.',
  threadColours: 'Thread colours in this design',
  threadColoursFirstSix: 'Thread colours in this design (the first six shown)',
  threadColoursOpenedFile: 'Thread colours in the opened file',
  threadTrimsBetweenObjectsSew:
    "Thread trims between objects, in sew order (the exporter's own count). Ties and travel runs are folded into the stitch count.",
  toolArmedCanvas: 'The tool armed on the canvas',
  trims: 'Trims',
}

/**
 * Three shapes for a sewing time, by its length. Below a minute there is only the fixed text, with
 * no value. Then come minutes and seconds: 754 s is 12 min 34 s. From the hour form on, seconds
 * are dropped: 7500 s is 2 h 5 min. totalMins is the whole count of minutes, while mins is what
 * remains beside the hours, so the two are not interchangeable. Values are printed as passed,
 * without padding or rounding, and so should be whole numbers. The first key needs its quotes
 * because a name cannot begin with a digit.
 */
export const formatSewTime = {
  '1Min': '< 1 min',
  totalminsMSecsS: '{{totalMins}} min {{secs}} s',
  hoursHMinsM: '{{hours}} h {{mins}} min',
}

/**
 * Some entries are pieces of others. With a count of 3, changedObjects gives "3 objects", and
 * resolveChangedVCtrlZ turns that into "Resolve changed 3 objects."; theDesign starts in lower
 * case because it fills the same place. "action" has to be a full sentence with its own full stop,
 * since another sentence follows it. The text that uses "length" has no plural forms, so a single
 * object needs selectObjectShowCanvas instead. The undo letter comes in as key.undo, but 0.5 mm,
 * 0.78% and one trim per colour are written into the text and do not follow a change in the check.
 */
export const preflightPanel = {
  selectLengthObjectsProblemShow:
    'Select the {{length}} objects with this problem and show them on the canvas',
  selectObjectShowCanvas: 'Select this object and show it on the canvas',
  actionOneCtrlZUndoes: '{{action}} One Ctrl+{{key.undo}} undoes it.',
  resolve: 'Resolve',
  sewDesignSeveralHoopingsHoop: 'Sew the design in several hoopings of this hoop',
  changeHowDesignLaidOut: 'Change how the design is laid out over its hoopings',
  splitAcrossHoopings: 'Split across Hoopings…',
  multiHoop: 'Multi-Hoop…',
  preflightWillSew: 'Preflight: will it sew?',
  howToFix: 'How to fix',
  fixEveryIssueResolveCan: 'Fix every issue that Resolve can; the rest is left for you',
  resolving: 'Resolving…',
  resolveAll: 'Resolve All',
  close: 'Close',
  generatingStitchesChecking: 'Generating stitches and checking them…',
  resolvingTryingEachFixCopy: 'Resolving: each fix is tried on a copy of the design first…',
  designHasChangedSinceCheck: 'The design has changed since this check.',
  checkAgain: 'Check again',
  noProblems: 'No problems found. This design should sew.',
  // v: the text of changedObjects or theDesign
  resolveChangedVCtrlZ: 'Resolve changed {{v}}. Ctrl+{{key.undo}} undoes it.',
  theDesign: 'the design',
  resolveCouldNotChangeAnything: 'Resolve could not change anything here',
  stitchesPerMmCoverageCorrected: 'Stitches per mm² of stitched area, overlaps counted once',
  professionalDesignsMedian078:
    'Stitches under 0.5 mm. Half of all professional designs have less than 0.78% of them',
  shortStitches: 'Short stitches',
  trimsDesignProfessionalMedianUnder:
    'Trims in this design. Half of all professional designs have less than one per colour',
  colours: 'colours',
  longestSingleStitchDesignClamped:
    'The longest single stitch in the design. The engine splits anything longer than a machine can make',
  longestStitch: 'Longest stitch',
  stitches: 'stitches',
  changedObjects_one: '{{count}} object',
  changedObjects_other: '{{count}} objects',
}
