// The window itself: its messages, the tool panel, and the dialogs that start a design.

/** Messages of the window as a whole, its tab menu, and what screens are called inside messages. */
export const app = {
  learningGuides: 'Learning guides',
  openTitleGuideYourBrowser: 'Open the guide “{{title}}” in your browser?',
  openLearningGuidesYourBrowser: 'Open the learning guides in your browser?',
  pageOpensQuendlestudioComApp: 'The page opens on the Quendle Studio website. The app stays open.',
  openGuide: 'Open Guide',
  stayHere: 'Stay Here',
  noFontCouldFoundSew: 'No font could be found to sew this word. Choose one in the Text panel.',
  // v: the reason
  wordCouldNotSewnV: 'The word could not be sewn: {{v}}',
  // toFixed: the size it got; v: the smallest that sews cleanly
  placedToFixedMmSmallestClean:
    'Placed at {{toFixed}} mm. Its smallest clean size is {{v}} mm, so it may not sew cleanly.',
  placedToFixedMm: 'Placed at {{toFixed}} mm, its smallest clean size.',
  pickedSourceObjectGonePick: 'The object you took the style from is gone. Pick another one.',
  paintStyle: 'Paint style',
  hoopCouldNotSet: 'The hoop could not be changed. Try again.',
  monogramCouldNotPutInto: 'The monogram could not be put into the design. Try again.',
  noFontCouldFoundLettering: 'No font could be found for this lettering. Choose one in the Text panel.',
  // v: the reason
  letteringCouldNotFollowLine: 'The lettering could not follow the line: {{v}}',
  solid: 'Solid',
  solidPreviewColourRegionsAs: 'Solid: the colour regions as they are drawn',
  stitch: 'Stitch',
  stitchPreviewEveryStitchUnderlay: 'Stitch: every stitch, underlay included',
  realistic: 'Realistic',
  realisticPreviewThreadRenderingFabric: 'Realistic: thread on fabric',
  capturingLabelView: 'Capturing the {{label}} view…',
  stitchGenerationTimedOutTry:
    'The stitches took too long. Wait until the design has its stitches, then try again.',
  buildingPDF: 'Building the PDF…',
  untitledDesign: 'Untitled design',
  widthHeightMm: '{{width}} × {{height}} mm',
  saving: 'Saving…',
  pdfExportFailed: 'The PDF could not be written. Choose another folder and try again.',
  canvasNotReady: 'The canvas is not ready yet. Try again in a moment.',
  stitchGenerationTimedOut:
    'The stitches took too long, so no picture was taken. Wait until the design has its stitches, then try again.',
  canvasCaptureFailed: 'The picture of the canvas could not be taken. Try again.',
  pngWriteFailed: 'The PNG picture could not be written. Choose another folder and try again.',
  closeOthers: 'Close Others',
  closeAll: 'Close All',
  rename: 'Rename',
  duplicateNewTab: 'Duplicate to New Tab',
  mergeDesignsIntoOne: 'Merge Designs…',
  blankDesign: 'Blank Design',
  layoutCouldNotPutInto: 'The hooping layout could not be put into the design. Try again.',
  // v: "4 hoopings of 130 × 180 mm"
  sewnVFrameNowArea: 'Sewn in {{v}}. The frame is now the area they cover.',
  laidOutVDigitizeInto: 'Laid out in {{v}}. Draw the design into them.',
  layoutCouldNotTakenOff: 'The hooping layout could not be removed. Try again.',
  sewnOneHoopAgainFrame: 'Sewn in one hoop again, with the frame it had before.',
  editStitchesFailed: 'The stitches could not be opened for editing.',
  rebuildDesignFailed: 'The design could not be rebuilt from this file.',
  notDone: 'Not done',
  canvas: 'Canvas',
  lettering: 'Lettering',
  placement: 'Placement',
  resizedSmall: 'Resized small',
  // v: the tool's name
  vCouldNotRunError: '{{v}} could not run: {{error}}',
  theImportScreen: 'the import screen',
  exportDesignScreen: 'the Export Design screen',
  exportAsSetScreen: 'the Export As Set screen',
  designInfoPDFScreen: 'the Design Info PDF screen',
  rebuildDesignSCheck: 'the check of the rebuilt design',
  embroideryFileSQuestion: 'the question about the embroidery file',
  theUngroupQuestion: 'the question about ungrouping',
  multiHoopScreen: 'the Multi-Hoop screen',
  theMonogramScreen: 'the Monogram screen',
  photoStitchScreen: 'the Photo Stitch screen',
}

/** A screen or panel whose code comes when it is opened. */
export const undrawn = {
  window: 'Quendle Studio could not draw its window',
  designsSafe: 'Your designs are safe, with every change you made. Reload the window to carry on with them.',
  canvas:
    'The canvas failed to render ({{cause}}). It will recover on your next edit. Or press Ctrl+{{key.undo}}.',
}

export const loadedLater = {
  loading: 'Loading…',
  couldNotLoad: 'This could not be loaded',
  designsAreSafe:
    'Your designs are safe. Try again; if that doesn’t help, reload the window to carry on with them.',
  tryAgain: 'Try Again',
  reloadWindow: 'Reload the Window',
}

/** What the window says when the stitch engine has stopped. */
export const engineNotice = {
  stopped: 'The stitch engine has stopped.',
  designsSafe: 'Your designs are safe, but no new stitches are made until it runs again.',
  restart: 'Restart the Engine',
  restarting: 'Restarting…',
}

export const lateEditNotice = {
  title: 'An edit is still being made.',
  goOn: 'Whatever you do now is carried out after it.',
}

/** While a large design file is read, or a slow disk. */
export const openingNotice = {
  title: 'Opening “{{file}}”…',
  ordering: 'Putting “{{file}}” in sewing order…',
}

/** Why the application can't keep something: the reason is a whole sentence. */
export const unwrittenNotice = {
  recoveryCopies: 'Unsaved work is not protected.',
  recoveryCopiesReason: '{{reason}} No recovery copies can be written: save your designs yourself.',
  settings: 'Your settings can’t be kept.',
  settingsReason: '{{reason}} They last until you close the application.',
}

/** The dialogs that offer a choice of ways to go on. */
export const newProjectModal = {
  newDesign: 'New Design',
  startNewDesignNewTab: 'Start a new design in a new tab.',
}

export const importChooserModal = {
  import: 'Import',
  addCurrentDesign: 'Add to the current design.',
}

/** Over the canvas while a machine file is looked at. */
export const stitchFileBar = {
  viewing: 'Viewing {{fileName}}',
  standInColours: 'The file holds no thread colours; these only tell the threads apart.',
}

/** The headings of the tool panel beside the canvas. */
export const toolPanel = {
  fillType: 'Fill Type',
  noSelection: 'No selection',
  noSelection2: 'no selection',
  properties: 'Properties',
  wholeDesign: 'File and library',
  shapeAttributes: 'Shape Attributes',
  transform: 'Transform',
  nSelected: '{{n}} selected',
  nObjects: '{{n}} objects',
}

export const toolPanelFileRow = {
  designNotes: 'Design Notes',
  designNotesSavedQndl: 'Design Notes (saved in the .qndl)',
  exportAsOneEmbroideryFile: 'Export As…: one embroidery file (Ctrl+{{key.export}})',
  exportDesignInfoPDFPrintable: 'Export Design Info PDF: a printable spec sheet',
  exportDesignQndlSeveralFormats: 'Export Design…: .qndl + several formats at once',
  exportPNGCanvasScreenshot: 'Export PNG: a canvas screenshot',
  saveAsCtrlShiftS: 'Save As… (Ctrl+Shift+{{key.save}})',
  saveCtrlS: 'Save (Ctrl+{{key.save}})',
  // v: the light or the dark theme
  switchVAllThemesApp: 'Switch to {{v}} (all themes: App Settings › Appearance)',
}

export const toolPanelLibraryRow = {
  convert: 'Convert',
  import: 'Import',
  library: 'Library',
}

/** How to zoom and pan, with a mouse or a trackpad. */
export const statusBar = {
  cornerKeepsProportions: 'Hold Shift to keep the proportions',
  scrollZoomSpaceDragMiddle: 'Scroll to zoom · Space-drag or middle-drag to pan',
  twoFingerScrollPanPinch: 'Two-finger scroll to pan · pinch to zoom · space-drag also pans',
}

/** File sizes. */
export const formatBytes = {
  vB: '{{v}} B',
  vKB: '{{v}} KB',
  vMB: '{{v}} MB',
}
