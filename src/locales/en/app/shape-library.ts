// Design Elements: the library of ready-made shapes.

export const shapeLibraryButton = {
  design: 'Design',
  designElementsBrowseSearchLIBRARY:
    'Design Elements. Browse and search the {{LIBRARY_SHAPE_COUNT}}-shape library.',
  designElementsPickOneLIBRARY:
    'Design Elements. Pick one of {{LIBRARY_SHAPE_COUNT}} shapes, then drag on the canvas to place it.',
  elements: 'Elements',
}

/**
 * The count in elements goes through the number format, so 1200 reads as 1,200 in English, while
 * showAll inserts its count as it is. Names inside the braces must stay as the caller passes them;
 * only the words around them are free to change.
 */
export const shapeLibraryPopover = {
  closeDesignElementsLibraryEsc: 'Close the Design Elements library (Esc)',
  collapseAllGroups: 'Collapse all groups',
  collapseEveryGroupSection: 'Collapse every group and section',
  designElements: 'Design Elements',
  dockBackUnderButton: 'Dock it back under the button',
  dockTrayBackUnderRibbon: 'Dock the tray back under the ribbon button',
  dragMoveTray: 'Drag to move the tray',
  expandAllGroups: 'Expand all groups',
  expandEveryGroupSection: 'Expand every group and section',
  filterDesignElements: 'Filter the design elements',
  elements: '{{count, number}} elements',
  hitsLIBRARYSHAPECOUNTMatch: '{{hits}} of {{LIBRARY_SHAPE_COUNT}} match “{{shapeFilter}}”',
  noMatch: 'No design element matches “{{shapeFilter}}”.',
  pickElementThenDragCanvas:
    'Pick an element, then drag on the canvas to size and place it · Shift = stretch freely · Esc = cancel',
  popLibraryOutIntoFloating: 'Pop the library out into a floating tray',
  popOutFloatingTrayStays: 'Pop out: a floating tray that stays open while you place each element',
  search: 'Search…',
  showAll: 'Show all {{count}}',
  trayStaysOpenBetweenPicks:
    'The tray stays open between picks. Place each element · drag the head to move it · Esc closes it',
}

/**
 * The Shift hint is worded as in pickElementThenDragCanvas above, so a change to what Shift does
 * has to reach both texts.
 */
export const basicShapesFlyout = {
  basicShapes: 'Basic Shapes',
  openDesignElements: 'Open Design Elements for more shapes',
  pickOneThenDragCanvas: 'Pick one, then drag on the canvas',
  shiftPlainClick: 'Shift = stretch freely · plain click = smallest clean size',
}

/**
 * The two texts chain: the first result can go in as base of the second. With the label Star and
 * 12.0 this gives “Star. Sews as a running stitch. Smallest clean size 12.0 mm”. The second text
 * brings its own full stop after base, so a label or first text that ended in one would show two.
 */
export const libraryShapeTip = {
  labelSewsAsRunningStitch: '{{label}}. Sews as a running stitch',
  // base: the shape's label, or the text above
  baseSmallestCleanSizeToFixed: '{{base}}. Smallest clean size {{toFixed}} mm',
}
