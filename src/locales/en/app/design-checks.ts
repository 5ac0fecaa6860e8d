// The line of facts under the canvas, and Preflight.

export const designInfoBar = {
  changes: 'Changes',
  checkSidecarStatusStatusBar: 'Check the sidecar status in the status bar, then try again.',
  checkWhetherDesignWillActually:
    'Check whether this design will actually sew: density, short stitches, trims, hoop fit, coverage',
  checking: 'Checking…',
  colors: 'Colors',
  countedOnceEveryObjectHas: 'Counted once every object has its stitches (switch to the Stitch view)',
  designChangedWhileResolveWas:
    'The design changed while Resolve was checking, so nothing was changed. Press Resolve again.',
  designHasChangedSinceLast: 'The design has changed since the last check. Press to check it again',
  // v: the name of the user's unit of length in lower case
  designSizeBoundingBoxEvery: 'Design size: the bounding box of every object, width × height in {{v}}',
  estTime: 'Est. time',
  // toLocaleString: the machine's speed in stitches per minute, with digit grouping; v: the realWorldPace
  // text when the time is figured at a real-world pace, else empty
  estimatedSewingTimeToLocaleStringSpm:
    "Estimated sewing time at {{toLocaleString}} spm{{v}}. Click to set your machine's speed",
  everyNeedlePenetrationMachineWill:
    'Every needle penetration the machine will sew, ties and travel runs included',
  firstSixShown: ' (the first six shown)',
  needlePenetrationsOpenedFileJumps: 'Needle penetrations in the opened file (jumps not counted)',
  objects: 'Objects',
  objectsDesignShapesLetteringLines: 'Objects in the design: shapes, lettering and lines',
  // v: the name of the user's unit of length in lower case
  openedFileSSizeWidth: "The opened file's size, width × height in {{v}}",
  preflight: 'Preflight',
  preflightCouldNotRunStitch: 'Preflight could not run. The stitch engine did not respond.',
  preflightFoundIssuesDesignOpen:
    'Preflight found issues in this design. Open it to see them, and to Resolve them',
  preflightFoundNoProblemsDesign: 'Preflight found no problems. This design should sew',
  readOpenedFileNotYour: 'Read from the opened file, not your document',
  realWorldPace: ', real-world pace',
  resolveCouldNotApplyChanges: 'Resolve could not apply its changes: {{error}}',
  resolveCouldNotCheckChanges: 'Resolve could not check its changes, so nothing was changed: {{error}}',
  resolveFailedStitchEngineRunning: 'Resolve failed. Is the stitch engine running?',
  selection: 'Selection',
  size: 'Size',
  // v: the objects selected; v2: "s" unless one; v3: the name of the user's unit of length in lower case
  sizeCurrentSelectionVObject: 'Size of the current selection ({{v}} object{{v2}}), width × height in {{v3}}',
  source: 'Source',
  stitches: 'Stitches',
  threadChangesMachineWillStop: 'Thread changes the machine will stop for, in sew order',
  // v: the firstSixShown text when the design has more than six colours, else empty
  threadColoursDesignV: 'Thread colours in this design{{v}}',
  threadColoursOpenedFile: 'Thread colours in the opened file',
  threadTrimsBetweenObjectsSew:
    "Thread trims between objects, in sew order (the exporter's own count). Ties and travel runs are folded into the stitch count.",
  timedOnceEveryObjectHas:
    "Timed once every object has its stitches (switch to the Stitch view). Click to set your machine's speed",
  toolArmedCanvas: 'The tool armed on the canvas',
  trims: 'Trims',
}
