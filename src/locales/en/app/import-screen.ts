// From an image to objects: the import screen, auto-tune, and the check of a rebuilt design.

export const importScreen = {
  savedPath: 'Saved to {{path}}',
  // v: the reason
  exportFailedV: 'The SVG file could not be saved: {{v}}',
  unknownError: 'the reason is not known',
  includeColourDesign: 'Sew this colour again',
  excludeColourLeaveUnsewn: 'Leave this colour unsewn',
  fillRegion: 'Fill',
  outlineRunning: 'Outline (running)',
  ignore: 'Leave unsewn',
  mergeColourIntoAnotherThread: 'Merge this colour into another thread',
  merge: 'Merge…',
  tracedPathsNodesColour: 'Traced paths and nodes of this colour',
  pathsPNodesN: 'Paths {{paths}} · nodes {{nodes}}',
  pageColouredAreasInsideDesign: 'Page-coloured areas inside the design that will be sewn',
  pathsPInside: 'Paths inside: {{paths}}',
  mergedInto: 'merged into',
  // hex: the colour
  sewnAs: 'How {{hex}} is sewn',
  // colours: see coloursDetected
  threadsOfColours_one: '{{count}} thread of {{colours}}.',
  threadsOfColours_other: '{{count}} threads of {{colours}}.',
  coloursDetected_one: '{{count}} detected colour',
  coloursDetected_other: '{{count}} detected colours',
  eyeOrMerge: 'Use the eye to leave a colour unsewn, or ⇢ to merge it into another thread.',
  blendsFolded_one:
    '{{count}} blended edge colour was merged into the areas beside it. Soft edges are not separate threads.',
  blendsFolded_other:
    '{{count}} blended edge colours were merged into the areas beside them. Soft edges are not separate threads.',
  vectorizeImage: 'Vectorize Image',
  exportVector: 'Export Vector…',
  skipVectorizing: 'Skip Vectorizing',
  tracePreviewFailed: 'Trace preview failed: {{reason}}',
  nothingToSew: 'There is nothing to sew in these paths. Bring a colour or a path back, then try again.',
  digitizingTakesAWhile: 'Digitizing. This can take a while',
  picture: 'Picture',
  segments: 'Segments',
  off: 'off',
  width: 'Width',
  height: 'Height',
  fitToHoop: 'Fit to Hoop ({{width}}×{{height}})',
  resetTraceSettings: 'Reset Trace Settings',
  fineLines_one: '{{count}} fine stroke is sewn as a line. It becomes satin at a larger size.',
  fineLines_other: '{{count}} fine strokes are sewn as lines. They become satin at a larger size.',
  partsLeftOut_one: '{{count}} part is too small to sew and is left out. It is ringed under Paths.',
  partsLeftOut_other: '{{count}} parts are too small to sew and are left out. They are ringed under Paths.',
  pathsDropped_one: '{{count}} path dropped by hand.',
  pathsDropped_other: '{{count}} paths dropped by hand.',
  saveTracedPathsAsSVG: 'Save the traced paths as an SVG file',
  donTTraceAnythingPlaces: 'Do not trace anything: the image goes on the canvas for you to draw over',
  createEmbroideryObjectsPathsShown: 'Make objects from the paths as shown',
  digitizing: 'Digitizing…',
  autoDigitize: 'Auto-Digitize',
  digitizeSeveralVariationsImageBackground:
    'Digitize several variations of the image in the background and compare them',
  generating: 'Generating…',
  closeScreenKeepSessionLater: 'Close the screen and keep your work here for later',
  colours: 'Colours',
  maxColours: 'Maximum colours',
  segmenting: 'Finding the colours…',
  reSegment: 'Find Colours Again',
  traceQuality: 'Trace quality',
  sizeAwareTracingAt: 'Size-aware tracing (at {{toFixed}}\u00a0mm)',
  sizeAwareTracingNoSize: 'Size-aware tracing (set a size)',
  measureToleranceMillimetresFinishedDesign: 'Measure every setting in millimetres of the finished design',
  setFinishedSizeBelowFirst: 'Set the finished size below first',
  fitCurvesArtwork: 'Fit curves to the artwork',
  sizeAwareTracingPlacesOwn: 'Size-aware tracing places the nodes its own way',
  placesEditingNodesSoStitched: 'Places as few nodes as the sewn outline needs, so that it is easy to edit',
  setFinishedSizeBelowFirst2: 'Set the finished size below first',
  pathDetail: 'Path detail',
  howFarTracedOutlineMay:
    'How far the traced outline may stray from the artwork. Lower follows it more closely',
  despeckle: 'Despeckle',
  dropsTracedAreasSmallerThan: 'Drops traced areas smaller than this',
  tofixedMm: '{{toFixed}} mm²',
  smallestHole: 'Smallest hole',
  dropsInteriorCutOutsSmaller: 'Fills holes smaller than this',
  sameAsDespeckle: 'same as Despeckle',
  cornerThreshold: 'Corner threshold',
  howSharpTurnMustStay: 'How sharp a turn must be to stay a corner',
  offPlainPolygon: 'off (straight lines only)',
  tofixed: '{{toFixed}}°',
  curveSmoothness: 'Curve smoothness',
  mostCurveMayTurnBetween:
    'The most a curve may turn from one node to the next. Lower is smoother, with more nodes',
  tofixedPerNode: '{{toFixed}}° per node',
  cornerDetailScale: 'Corner detail',
  howFarAlongOutlineCorner:
    'How much of the outline is looked at to find a corner. Higher passes over small notches',
  howCloselyTraceFollowsArtwork: 'How closely the trace follows the artwork. Lower follows it more closely',
  dropsTracedHolesSmallerThan: 'Drops traced areas and holes smaller than this share of the image',
  // toFixed: the share of the image; v: the same area in its pixels
  tofixedVPx: '{{toFixed}}‰ · {{v}} px',
  partsKeptDownVMm: 'Parts down to {{v}} mm² are kept',
  edgeSmoothing: 'Edge smoothing',
  cleansRaggedEdgesSinglePixel: 'Cleans ragged edges and single stray pixels before tracing',
  restoreDefaultTraceSettings: 'Back to the default trace settings',
  finishedSize: 'Finished size',
  // v: the size
  vAspectLocked: '{{v}}, aspect ratio locked',
  aspectLockedArtwork: 'Aspect ratio locked to the artwork',
  fitDesignWidthHeightMm: 'Fit the design into the {{width}} × {{height}} mm hoop',
  traceResult: 'Trace result',
  paths: 'Paths',
  nodes: 'Nodes',
  holes: 'Holes',
  threads: 'Threads',
  colourSegmentsWillTraced: 'The colours as they will be traced',
  theOriginalImage: 'The original image',
  tracedVectorPathsDigitizerWill: 'The traced paths that become objects',
  showEveryTracedNodePoints: 'Show every node of the traced paths',
  zoomOut: 'Zoom out',
  zoomIn: 'Zoom in',
  zoomFitWholeImageWindow: 'Fit the whole image in the window',
  fit: 'Fit',
  zoomActualPixelSize: 'One pixel of the image to one of the screen',
  clickPathDropDragPan: 'Click a path to drop it or bring it back · drag to pan',
  clickSegmentExcludeColourDrag: 'Click a colour to leave it unsewn or bring it back · drag to pan',
  detectedColours: 'Detected colours',
  noColoursDetected: 'No colours found: this picture is transparent.',
  imgwImgHPx: '{{imgW}} × {{imgH}} px',
  waitSegmentationFinish: 'Wait until the colours are found',
  segmentImageFirst: 'Find the colours of the image first',
  waitTracePreviewFinish: 'Wait until the trace preview is done',
  waitCurrentDigitizeFinish: 'Wait until the digitizing is done',
  setFinishedSizeFirst: 'Set the finished size first',
}

/**
 * Two of these texts are opposite outcomes of the fabric choice. With a fabric unlike the page,
 * pageColouredAreasSewn applies: enclosed page-coloured areas are sewn and can be taken out one at
 * a time. With a fabric that matches the page, fabricMatchesPageSoPage applies and the same areas
 * stay bare cloth, so the two must not be shown together. The first sends the user to the Paths
 * view by name, which ties it to importScreen.paths: if that label is reworded, this sentence has
 * to follow. The value slot takes the name of a fabric: "Felt" gives "Canvas fabric (Felt)" in one
 * text and "Felt (canvas)" in the other.
 */
export const importFabricChoice = {
  fabricDesignWillSewnEnclosed:
    'The fabric the design will be sewn on. It decides whether enclosed page-coloured areas are sewn or left to the fabric',
  sameAsPage: 'Same as the page',
  canvasFabricValue: 'Canvas fabric ({{value}})',
  canvas: '{{value}} (canvas)',
  pageColouredAreasSewn:
    "Page-coloured areas inside the design (lettering in a badge, letter counters) are sewn in the page's colour; the page around it stays unsewn. Click one in the Paths view to leave it to the fabric.",
  fabricMatchesPageSoPage: 'This fabric matches the page, so page-coloured areas are left to the fabric.',
}

/**
 * Failures that concern the whole run or the whole design. They have no slot for a reason, unlike
 * importScreen.exportFailedV and tracePreviewFailed, so a reason handed in with them would not
 * appear; what they offer instead is the next step. The first differs from the second in its
 * remedy: when no variation at all came out, the colours have to be found again before a retry,
 * and the wording follows the button text in importScreen.reSegment. If 2 of 6 variations fail,
 * that is no case for this group: autoTunePanel.notDigitized_other reports it with its count,
 * beside the variations that did finish.
 */
export const importSession = {
  noVariationsCouldBuiltImage:
    'No variations could be made from this image. Find its colours again, then retry.',
  autoTuneFailed: 'The versions could not be generated. Try again.',
  couldNotPlaceDesign: 'The design could not be placed on the canvas. Try again.',
}

/**
 * One sentence covers both directions of the click, so the same text suits a path that is still in
 * the design and one that was already dropped, and nothing has to be swapped when its state
 * changes. The click acts on a single path: if a colour was traced into 12 paths, dropping one
 * leaves the other 11 to be sewn. The verb "drop" is shared with importScreen.clickPathDropDragPan
 * and with the count in importScreen.pathsDropped_one and pathsDropped_other; keep the three
 * alike, or the user will not connect the click with the number that it changes.
 */
export const pathsPreview = {
  clickPathDropDesignClick: 'Click a path to drop it from the design; click it again to bring it back',
}

/**
 * The counterpart of pathsPreview for a whole colour: one click here takes out everything of that
 * colour, where a click on a path takes out just that path. The key speaks of a segment but the
 * text says "colour", the word used by the other hints about this click, so a reworded text should
 * keep to it. Leaving a colour out is also something else than merging it, which
 * importScreen.eyeOrMerge offers beside it: a colour left out is not sewn, while a merged one is
 * still sewn, in another thread. As with paths, the sentence names the way back too, and so fits
 * both states.
 */
export const segmentPreview = {
  clickSegmentExcludeDesignClick:
    'Click a colour to leave it out of the design; click it again to bring it back',
}

/** Several versions of one image, side by side. */
export const autoTunePanel = {
  preparingColourPalettes: 'Preparing the colours…',
  digitizingVariationMinTotal: 'Digitizing variation {{min}} of {{total}}…',
  stoppedFilterTotalVariationsFinished: 'Stopped: {{filter}} of {{total}} variations finished',
  filterTotalVariationsDigitized: '{{filter}} of {{total}} variations digitized',
  generateVersions: 'Generate Versions',
  orderedGuideNote: 'Ordered by likeness to the image. Take it as a guide and judge with your own eyes.',
  place: 'Place',
  useTheseSettings: 'Use these settings',
  whatTheyDo: '<0>Place</0> puts it on the canvas; <0>Use these settings</0> loads them here to adjust.',
  noPicture: 'no picture',
  matchesPictureToFixed: 'Matches the image {{toFixed}}%',
  notScored: 'Not compared with the image',
  putDesignCanvasCloseVectorizer: 'Put this design on the canvas and close this screen',
  placing: 'Placing…',
  loadVariationSColoursTrace: "Load this variation's colours and trace settings into the import screen",
  unknownError: 'the reason is not known',
  unsewn: 'Background left unsewn',
  stitched: 'Background stitched',
  // A version is described by its threads and its trace.
  threads_one: '{{count}} thread',
  threads_other: '{{count}} threads',
  standardTrace: 'Standard trace',
  sizeAwareTrace: 'Size-aware trace, corners {{degrees}}°',
  stitches_one: '{{count, number}} stitch',
  stitches_other: '{{count, number}} stitches',
  objects_one: '{{count}} object',
  objects_other: '{{count}} objects',
  moreIssues: '+ {{count}} more',
  sameDesign_one: 'Same design as {{count}} other variation',
  sameDesign_other: 'Same design as {{count}} other variations',
  notDigitized_one: '{{count}} variation could not be digitized:',
  notDigitized_other: '{{count}} variations could not be digitized:',
}

/** A design rebuilt from a stitch file, beside the original. */
export const rebuildFidelityModal = {
  title: 'Rebuild check: {{fileName}}',
  note: "This is a <0>rendition</0>: region shapes, colours, angles and densities are recovered from the stitches, but the original digitizer's underlay and stitch placement are not. It resizes cleanly at any scale. Compare, then keep or discard.",
  fillRegion: 'fill region',
  satinRegion: 'satin region',
  runningRegion: 'running region',
  lowConfidence_one:
    '{{count}} object classified with low confidence; check it (it is named in the Objects panel).',
  lowConfidence_other:
    '{{count}} objects classified with low confidence; check them (they are named in the Objects panel).',
  satinColumn: 'Satin column',
  runningLine: 'Running line',
  original: 'Original',
  rebuild: 'Rebuild',
  generating: 'Generating…',
  overlayOriginalFileSStitches: "Lay the original file's stitches over it",
  discard: 'Discard',
  keepRebuild: 'Keep Rebuild',
}
