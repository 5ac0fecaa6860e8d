// The window itself: its messages, the tool panel, and the dialogs that start a design.

/** The dialogs that offer a choice of ways to go on. */
export const chooserModal = {
  closeEsc: 'Close (Esc)',
}

/** What to do with a machine file that was opened. */
export const stitchFileChoiceModal = {
  bringAsEditableStitchObjects: 'Bring it in as editable stitch objects.',
  editStitches: 'Edit Stitches',
  everyStitchKeptExactlyAs:
    'Every stitch is kept exactly as imported, so an unedited design exports back stitch-for-stitch. Best for recolouring, reordering, deleting objects and small resizes (about ±10%).',
  lookPlayStitchesBack: 'Look at it and play the stitches back.',
  nothingAddedYourDocumentYou:
    'Nothing is added to your document. You can still choose one of the other two afterwards, from the chip on the toolbar.',
  rebuildDesign: 'Rebuild Design',
  reconstructAsNativeShapesReal: 'Reconstruct it as native shapes with real sew attributes.',
  renditionNotCopyYouGet:
    'A rendition, not a copy. You get a fidelity check against the original before you accept it. Best for large resizes and full re-editing: stitches regenerate at any size with the right density.',
  truncated: '· truncated',
  viewDesign: 'View Design',
  whatWouldYouLikeDo: 'What would you like to do with this design?',
  whatWouldYouLikeDo2: 'What would you like to do with it?',
}

/** The headings of the tool panel beside the canvas. */
export const toolPanel = {
  aboutQuendleStudio: 'About Quendle Studio',
  fillType: 'Fill Type',
  noSelection: 'No selection',
  noSelection2: 'no selection',
  properties: 'Properties',
  shapeAttributes: 'Shape Attributes',
  transform: 'Transform',
}

export const toolPanelFileRow = {
  designNotes: 'Design Notes',
  designNotesSavedQndl: 'Design Notes (saved in the .qndl)',
  exportAsOneEmbroideryFile: 'Export As…: one embroidery file (Ctrl+E)',
  exportDesignInfoPDFPrintable: 'Export Design Info PDF: a printable spec sheet',
  exportDesignQndlSeveralFormats: 'Export Design…: .qndl + several formats at once',
  exportPNGCanvasScreenshot: 'Export PNG: a canvas screenshot',
  saveAsCtrlShiftS: 'Save As… (Ctrl+Shift+S)',
  saveCtrlS: 'Save (Ctrl+S)',
  switchThemeInfoAllThemesApp: 'Switch to {{themeInfo}} (all themes: App Settings › Appearance)',
  // v: the name of the light or the dark theme that the button switches to
  switchVAllThemesApp: 'Switch to {{v}} (all themes: App Settings › Appearance)',
}

export const toolPanelLibraryRow = {
  convert: 'Convert',
  import: 'Import',
  library: 'Library',
}

/** How to zoom and pan, with a mouse or a trackpad. */
export const statusBar = {
  scrollZoomSpaceDragMiddle: 'Scroll to zoom · Space-drag, middle-drag, or arrow keys to pan',
  twoFingerScrollPanPinch: 'Two-finger scroll to pan · pinch to zoom · space-drag or arrow keys also pan',
}
