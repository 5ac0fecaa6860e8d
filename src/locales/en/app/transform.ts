// Position, size and angle of the selection.

export const transformPanel = {
  apply: 'Apply',
  degreesRotateSelectionClockwiseAbout:
    'Degrees to rotate the selection clockwise about its own centre. Applied once.',
  heightSelectionScalesTopEdge:
    'Height of the selection (scales from the top edge; stitch density is preserved on regeneration)',
  leftEdgeSelectionMeasuredHoop: "Left edge of the selection, measured from the hoop's top-left corner",
  lengthObjectsBoxWholeSelection:
    '{{length}} objects. The box is the whole selection; they move and scale together.',
  positionObjectSBoundingBox: "Position is the object's bounding box, measured from the hoop's top-left.",
  resizing: 'Resizing on the canvas. {{percent}}% of the size it had.',
  resizingFreely: 'Resizing on the canvas. {{across}}% × {{down}}% of the size it had.',
  rotateSelectionManyDegreesAbout:
    'Rotate the selection by this many degrees about its own centre (Ctrl+{{key.undo}} undoes it)',
  // v: the angle
  rotatingCanvasV: 'Rotating on the canvas. {{v}}.',
  rotation: 'Rotation',
  selectionSAngleDegreesClockwise:
    "The selection's angle in degrees, clockwise. 0 is level: type 0 and Apply to straighten it.",
  setSelectionSAngleValue: "Set the selection's angle to this value (Ctrl+{{key.undo}} undoes it)",
  topEdgeSelectionMeasuredHoop: "Top edge of the selection, measured from the hoop's top-left corner",
  widthSelectionScalesLeftEdge:
    'Width of the selection (scales from the left edge; stitch density is preserved on regeneration)',
}

/** The same fields while nothing is selected. */
export const transformPanelInactive = {
  apply: 'Apply',
  heightSelection: 'Height of the selection',
  leftEdgeSelection: 'Left edge of the selection',
  lockAspectRatio: 'Lock aspect ratio',
  // before the fields of width and height, here and wherever an object or image is placed
  widthLetter: 'W',
  heightLetter: 'H',
  rotateBy: 'Rotate by',
  topEdgeSelection: 'Top edge of the selection',
  wHScaleTogether: 'W and H scale together',
  widthSelection: 'Width of the selection',
  selectObject: 'Select an object to set its position, size and rotation here.',
}

/**
 * None of these texts has a placeholder for the size, so the figures have to come from whatever
 * shows the row. The two lower-case texts are fragments, not sentences, and read as a continuation
 * of a label. The long text tells why the sewn size may differ from W and H: stitches can reach
 * past the edges of the box that those two fields set.
 */
export const sewnSizeRow = {
  afterTheDrop: 'after the drop',
  measuring: 'measuring…',
  sewn: 'Sewn',
  sizeStitchesWillSewAs:
    'The size the stitches will sew, as the machine file measures it (edges can reach past W and H)',
}

/**
 * The title text adds a full stop after the title, so a title must come without one: Density
 * becomes “Density. Type a value; Enter applies”. With no title, the shorter text stands alone,
 * since an empty title would leave a stray stop at the front. The text for differing values warns
 * of an overwrite: if three objects hold 2, 3 and 5 and the user sets 4, all three end up at 4.
 */
export const sliderField = {
  labelValue: '{{label}} value',
  titleTypeValueEnterApplies: '{{title}}. Type a value; Enter applies',
  typeValueEnterApplies: 'Type a value; Enter applies it',
  valuesDiffer: 'The selected objects have different values. One that you set applies to all of them.',
}
