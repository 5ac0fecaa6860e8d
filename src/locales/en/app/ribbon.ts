// The tools of the ribbon that work on a whole selection or design.

/** The buttons of the ribbon: their names, what they do, and what they need. */
export const ribbon = {
  label: 'Design actions',
  nothingSelected: 'Nothing is selected.',
  designEmpty: 'The design is empty.',
  needsTwo: 'Select two or more objects, groups or words.',
  needsOneArea: 'Select one closed shape.',
  letteringTip: 'Lettering. Click where the word goes and type ({{keys}})',
  monogramTip: 'Monogram. Initials or a name in a ready-made layout',
  alignTip: 'Align and distribute the selected objects',
  array: 'Array',
  arrayTip: 'Array. Repeats the selection in a circle, or in rows and columns',
  echo: 'Echo',
  echoTip: 'Echo outline. Running-stitch rings round the whole design',
  basting: 'Basting',
  bastingTip:
    'Basting box. Long stitches round the design, sewn first, that hold the fabric on its stabilizer',
  shadow: 'Shadow',
  shadowTip: 'Drop shadow. A copy of the selection in another colour, sewn under it',
  fitHoop: 'Fit',
  fitHoopTip: 'Fit to hoop. The design as large as the hoop allows, in its middle',
  applique: 'Appliqué',
  appliqueTip: 'Make appliqué. Cut-line, tack-down and border round the whole design',
  border: 'Border',
  borderTip: 'Snap border. A satin or zigzag border round the whole design',
  tackdown: 'Tack-down',
  tackdownTip: 'Snap tack-down. A loose zigzag round the whole design that holds the fabric',
  cutline: 'Cut-line',
  cutlineTip: 'Snap cut-line. A running stitch round the whole design that shows where to cut',
  convertSatin: 'To Satin',
  convertSatinTip: 'Convert to satin column. The selected shape becomes one column of satin along its length',
  merge: 'Merge',
  mergeTip: 'Merge. Overlapping shapes become one',
  overlap: 'Overlap',
  overlapTip:
    'Remove overlap. What lies hidden under other objects is not sewn. If you like, you can also cut it away for good',
  puff: 'Puff',
  puffTip: '3D puff. Satin sewn over foam for a raised look',
  stylePainter: 'Paint Style',
  stylePainterTip:
    'Style painter. Click the object whose sewing you like, then the ones that should look like it',
  splitBorder: 'Split Border',
  splitBorderTip:
    'Split border. Shapes that you place get their border as an object of its own, with its own thread and place in the sew order',
  measure: 'Measure',
  measureTip: 'Measure. Drag from one point to another ({{keys}})',
  scale: 'Scale',
  scaleTip: 'The size of the design. Scale the selection or the whole design, or give it an exact size',
  frameTip: 'The hoop that the design is sewn in. Choose another',
  rulers: 'Rulers',
  rulersTip: 'Show the rulers along the canvas',
  grid: 'Grid',
  gridTip: 'Show the grid',
  snap: 'Snap',
  snapTip: 'Dragged objects snap to the grid and to each other. Hold Alt to place them freely',
  outsideHoop: 'Outside the hoop',
  outsideHoopTip:
    'A part of the design lies outside the hoop and cannot be sewn there. “Fit” makes the design smaller, Multi-Hoop sews it in several hoopings',
  // percent: with its sign
  stitchesScaled: 'Stitches {{percent}}%',
  stitchesScaledTip:
    'Imported stitches were scaled: they are this much longer or shorter than in their file, and sew looser or denser. Change the size by 10% at most',
  pickStyle: 'Click the object to copy from',
  // name: an object, as the objects list names it
  styleOf: 'Painting the style of {{name}}',
}

/**
 * Labels, hints and messages inside the panels whose titles and descriptions are in uiToolCopy.
 * The number of copies counts the original, so 6 typed means 5 new ones. Grid spacing runs from
 * edge to same edge: a motif 30 mm wide at a spacing of 35 leaves a gap of 5, and at 20 its copies
 * overlap by 10, the case that copiesMeet reports. Four copies over a full 360° stand 90° apart,
 * but over 180° they stand 60° apart, because the first and last take the ends of the arc. The
 * sizes in fitsInside must arrive with their units, as the text adds none.
 */
export const uiToolPanel = {
  bastingDeliberatelyLong:
    'Basting is deliberately long so it pulls out easily. 4 mm is typical, 5 mm the longest.',
  cancel: 'Cancel',
  circularWreath: 'Circular (wreath)',
  columns: 'Columns',
  commercialRunningStitch: 'A commercial running stitch is 2.0-2.5 mm.',
  copiesIncludingOriginal: 'Copies (including the original)',
  newCopies_one: '{{count}} new copy of the selection.',
  newCopies_other: '{{count}} new copies of the selection.',
  newShapes_one: '{{count}} new object.',
  newShapes_other: '{{count}} new objects.',
  distanceBetweenLeftEdges:
    'Distance between the left edges of neighbouring copies, not the gap between them.',
  distanceBetweenTopEdges: 'Distance between the TOP edges of neighbouring copies, not the gap between them.',
  distanceFromDesignEdge: 'Distance from the design edge to the innermost ring.',
  firstRingAt: 'First ring at',
  fitsInside: '{{from}} → {{to}} ({{pct}}%) inside a {{hoop}} hoop.',
  full360SpacesCopiesEvenly:
    'A full 360° spaces the copies evenly all the way round; a smaller angle lays them along an arc, first and last copy at the ends.',
  gridStepRepeat: 'Grid (step & repeat)',
  horizontalSpacing: 'Horizontal spacing',
  keepCopiesUprightDoNot: 'Keep copies upright (do not turn with the ring)',
  marginAroundDesign: 'Margin around the design',
  marginInsideHoop: 'Margin inside the hoop',
  nothingFitDesignEmptyMargin: 'Nothing to fit. The design is empty, or that margin leaves no room.',
  offsetDown: 'Offset down',
  offsetRight: 'Offset right',
  ringSpacing: 'Ring spacing',
  rings: 'Rings',
  rotateAround: 'Rotate around',
  rows: 'Rows',
  selectObjectSRepeatFirst: 'Select the object(s) to repeat first.',
  selectObjectsShadowFirst: 'Select the object(s) to shadow first.',
  selectionCentre: 'Selection centre',
  shadowColour: 'Shadow colour',
  shadowCopySThreadColour:
    "The shadow copy's thread colour. It is snapped to the design's thread chart like any other colour.",
  stitchLength: 'Stitch length',
  totalAngle: 'Total angle',
  verticalSpacing: 'Vertical spacing',
  working: 'Working…',
  wreathNeedsCentreOutsideMotif:
    "A wreath needs a centre outside the motif (usually the hoop centre). Choosing the selection's own centre spins the copies in place, making a rosette.",
  hoopCentre: 'Hoop centre ({{at}})',
}

/**
 * Answer when Remove Overlap finds nothing to cut. The wording speaks of nothing worth cutting,
 * not of nothing covered, so that it also holds where objects overlap by a sliver too small to
 * matter. Keep that difference in a translation.
 */
export const overlapBake = {
  nothingSubstantialCoveredNoOverlap: 'Nothing worth cutting is covered, so there is no overlap to remove.',
}

/**
 * A sentence built in two steps: first a fragment for the values, then the frame round it. With
 * density 0.2 and pull 0.3 the fragment reads "density 0.2 and 0.3 mm pull compensation", and
 * someSewn for 2 of 5 objects puts it after "3D puff (2 of 5 selected): sewn at". The fragments
 * therefore start in lower case and have no full stop. A translation must let each of them follow
 * the words before {{values}} in both frames. The count in someSewn only fills in a number: the
 * key has no _one and _other forms, so the sentence has to read well for any count.
 */
export const puffStitchNote = {
  // values: one of the texts after the next two
  sewn: '3D puff: sewn at {{values}}, over a centre-run underlay, with every stitch left whole.',
  someSewn:
    '3D puff ({{count}} of {{selected}} selected): sewn at {{values}}, over a centre-run underlay, with every stitch left whole.',
  density: 'density {{density}}',
  pull: '{{pull}} mm pull compensation',
  densityAndPull: 'density {{density}} and {{pull}} mm pull compensation',
  ownValues: 'these values',
}
