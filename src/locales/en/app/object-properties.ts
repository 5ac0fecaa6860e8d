// How the selected objects are sewn.

export const sewAttributePanel = {
  add2ndRail: 'Add 2nd rail',
  addMoveRemoveObjectS: "Add, move or remove this object's direction lines on the canvas ({{keys}})",
  appliqu: 'Appliqué',
  appliqueSwitch: 'Fabric instead of a fill',
  appliquFabricSColourRealistic:
    "The appliqué fabric's colour in the Realistic view (display only: it is not sewn)",
  appliquSequenceOverridesRegionFill: 'The appliqué sequence overrides the Fill Type above.',
  auto: 'Auto',
  auto2: '(auto)',
  blendIntoSecondColourCopy:
    'Blend into a second colour: a copy laid over this one with the gradient reversed, so one colour fades out as the other fades in. The copy is selected; set its colour.',
  bodyNotSewn: 'Not sewn. Choose a Fill Type above to sew it.',
  borderColour: 'Border Colour',
  borderCorners: 'Border corners',
  borderObject: 'Border object',
  borderOutline: 'Border / Outline',
  borderPullComp: 'Border pull comp',
  borderStitchType: 'Border stitch type',
  borderThickness: 'Border thickness',
  chosenPathToolsAutoPath:
    'Chosen by Auto-Path or Auto-Branch. If you set the start or the end here yourself, these tools leave it as you set it.',
  chosenWithLettering:
    'Chosen with the lettering, so that the thread is cut as rarely as possible. If you set the start or the end here yourself, it stays until you edit the text.',
  clickPointsCanvasDrawInterior:
    'Click points on the canvas to draw an interior cut-out; Enter to finish, Esc to cancel',
  cover: 'Cover',
  coverWidth: 'Cover width',
  densityGradientSEndBottom: "The density at the gradient's end: the bottom edge when the rows run across.",
  densityGradientSStartTop:
    "The density at the gradient's start: the top edge when the rows run across. The Direction turns it.",
  direction: 'Direction',
  drawDirectionLinesAcrossObject:
    'Draw direction lines across the object (A → B); two or more turn the stitches ({{keys}})',
  drawDirectionalGuideFillAngle: 'Draw a directional guide the fill angle will follow',
  drawGuide: 'Draw guide',
  end: 'End',
  entry: 'Entry',
  entryExit: 'Entry / Exit',
  exit: 'Exit',
  fabric: 'Fabric',
  featheredEdge: 'Feathered Edge',
  featheredEdgeTip: 'Rows end up to 1 mm short of the edge, which then looks soft',
  fillColour: 'Fill Colour',
  fillTypeLaysNoUnder:
    'This fill type lays no underlay: the cloth shows between its lines, and so would the underlay',
  lightAreaLaysNoUnder:
    'Rows this far apart lay no underlay: the cloth shows between them, and so would the underlay',
  followShapeFill: 'Follow-Shape Fill',
  gradation: 'Gradation',
  gradient: 'Gradient',
  gradientEnd: 'Gradient end',
  gradientStart: 'Gradient start',
  holes: 'Holes',
  holes_one: '{{count}} hole',
  holes_other: '{{count}} holes',
  labelHoleDragCanvasSize:
    '{{label}} hole. Drag on the canvas to size it; Shift stretches it freely, Esc cancels',
  directionLines_one: '{{count}} direction line · one angle',
  directionLines_other: '{{count}} direction lines',
  directionLinesTurning: '{{count}} direction lines · turning',
  linesTurnSatinFillStitch: "Lines turn satin and fill; this stitch takes the first line's angle.",
  lockRun: 'Lock run',
  longestSingleStitchAllowedLonger: 'Longest single stitch allowed; longer ones are split. 0 disables',
  machineStopAfterPlacementOperator: 'Machine stop after placement (operator lays fabric)',
  makeColourBlend: 'Make colour blend',
  maxStitch: 'Max stitch',
  nameCode: '{{name}} {{code}}',
  nextVertex: 'Next node',
  nodeNumber: 'Node {{number}}',
  none: 'None',
  notSewnChooseBorderType: 'No border. Choose a Border Type above to add one.',
  notUsedLines: 'Not used by lines',
  notUsedSatinColumns: 'Not used by satin columns',
  objectSThreadColour: "This object's thread colour",
  notFollowingOrdinary: 'Follow-Shape Fill: Off (ordinary region fill)',
  notFollowingDirection: 'Follow-Shape Fill: Off (uses the direction above)',
  onlyRowsWidened: 'Only rows and bands are widened against the pull of the thread',
  pattern: 'Pattern',
  previousVertex: 'Previous node',
  pullComp: 'Pull Comp',
  removeAllGuidesRestoreSingle: 'Remove all guides and restore a single-angle fill',
  removeAppliquRevertOrdinaryRegion: 'Remove appliqué and revert to an ordinary region',
  removeEveryDirectionLineObject: 'Remove every direction line: the object sews at its Direction angle again',
  removeMostRecentlyAddedHole: 'Remove the most recently added hole',
  resetEntryFirstVertex: 'Reset entry to first node',
  resetExitLastVertex: 'Reset exit to last node',
  rounded: 'Rounded',
  roundedBandCurvesThroughCorners:
    'Rounded: the band curves through corners. Sharp: every corner a pointed mitre',
  edgeSewnByCover: "Sewn by the appliqué's cover",
  satinColumnSewnAsBorder: 'A satin column is sewn as a border itself',
  sewnInOwnOrder: 'These stitches are sewn in their own order, from the first to the last.',
  setClosedObjectsLineSews: 'Set on closed objects. A line sews from its first point to its last',
  setSewTypeFillSee: 'Set Fill Type to “Fill” to see the turning effect.',
  sewingPath: 'Sewing path',
  shape: 'Shape',
  sharp: 'Sharp',
  shortStitches: 'Short stitches',
  shortensAlternateStitchesInnerEdge:
    'Shortens alternate stitches on the inner edge of tight satin curves, where they bunch',
  start: 'Start',
  steilSWidthSatinWide: "The Steil's width: a satin this wide the whole way along the line",
  steilWidth: 'Steil width',
  stitchType: 'Stitch Type',
  stitchLength: 'Stitch length',
  stitchTypeSewsAcrossHoles:
    'This stitch type sews across holes; Satin, Fill and the Textured types leave them unsewn.',
  stitchesFollowShape: 'These stitches follow the shape of the object, at no angle of their own',
  stitching: 'Stitching',
  stopTrimAfterTackDown: 'Stop to trim after the tack-down (before the cover)',
  swapStartEndGradientRuns: 'Swap the start and the end: the gradient runs the other way',
  switchUnderSewChoosePattern: 'Switch the underlay on to choose its pattern',
  tackdown: 'Tack-down',
  theseLinesCrossSoSews: "These lines cross, so it sews one angle: the first line's. Move them apart.",
  theseLinesDoNotMake:
    "These lines do not make one column through the shape, so it sews one angle: the first line's. Lay each across the shape, edge to edge, in order along it, or each from the outside edge to the same hole, in order round it.",
  theseLinesDoNotMake2:
    "These lines do not make one column through the shape, so it sews one angle: the first line's. Lay each across the shape once, edge to edge, in order along it.",
  theseLinesRunDifferentHoles:
    "These lines run to different holes, so it sews one angle: the first line's. Lay them across the object, or each from its edge to the same hole.",
  thickness: 'Thickness',
  thread: 'Thread',
  turnRegionIntoAppliquObject: 'Turn this region into an appliqué object (placement, stop, tack-down, cover)',
  turningGuides_one: 'Turning · {{count}} guide',
  turningGuides_other: 'Turning · {{count}} guides',
  underSewPattern: 'Underlay pattern',
  underlay: 'Underlay',
  width: 'Width',
  lines: 'Lines',
  selectObject:
    'Select an object to edit it here. Direction, underlay, holes, appliqué and border settings appear in this section too, for the objects they apply to.',
  threadEntersLeaves: 'Where the thread enters and leaves this object. Travels and ties follow from it.',
  // The steps of an appliqué, shown in a row with arrows between them
  placementStep: 'placement',
  stopStep: 'stop',
  tackdownStep: 'tack-down',
  coverStep: 'cover',
  unlimited: 'off',
}

/** The same for several objects at once. */
export const multiSewAttributePanel = {
  thread: 'Thread',
  colour: 'Colour',
  recolourEverySelectedObject: 'Recolour every selected object',
  patternEverySelectedObjectPicking: 'The pattern of every selected object. Picking one sets them all',
  turnUnderSewEverySelected: 'Turn underlay on for every selected object',
  allOn: 'On',
  turnUnderSewOFFEvery: 'Turn underlay off for every selected object',
  allOff: 'Off',
  cutSmallerSelectedShapeOut: 'Cut the smaller selected shape out of the larger one, as a hole',
  notAllTakeBorder: 'Satin columns, satin letters and lines have no border',
  shownWhenEverySelectedObject: 'Shown when every selected object has a border',
  howEverySelectedObjectS: 'How the border of every selected object is stitched. Picking one sets them all',
  copySewAttributes: 'Copy sew attributes',
  copyFrom: 'Copy from',
  alsoCopyBorder: 'Also copy the border',
  applyShapeSSewAttributes: "Give the other selected objects this shape's sew attributes",
  lengthShapesSelected: '<0>{{length}}</0> shapes selected. Edits apply to all',
  punchInnerAsHole: '⊙ Punch inner as hole',
  applyToOthers: 'Apply to Others',
  nameSewType: '{{name}} ({{sewType}})',
}

/**
 * Here the fill and the border are two objects linked to each other, unlike the case in
 * sewAttributePanel, where a border is a setting of one object. The label says so because the two
 * are otherwise easy to confuse on the canvas. The number is written into the text and there are
 * no plural forms, since a pair is two by definition; a group of three would need another text. It
 * is also apart from multiSewAttributePanel, whose texts speak of any number of selected shapes
 * and of edits that apply to all of them.
 */
export const splitPairAttributePanel = {
  fillBorderTwoLinkedObjects: 'Fill + border: two linked objects',
}

/**
 * Density and distance are two views of one value: rows per mm and mm per row, so one is 1 divided
 * by the other. A density of 2.5 goes with 0.4 mm and reads "2.5 stitches (or fill rows) per mm.
 * 0.4 mm apart"; at 5 the distance shrinks to 0.2 mm. The text does not calculate, so both numbers
 * must come in already matched and rounded. Neither sentence with a distance ends in a full stop,
 * and that matters: densityBandTitle inserts one of them as its base and adds the full stop itself
 * before the warning. One added here would be doubled there.
 */
export const densityHint = {
  density: 'Density',
  // mm: the distance between two stitches
  apart: '{{mm}} mm apart',
  // v: the density; v2: the distance between the rows
  vStitchesFillRowsPer: '{{v}} stitches (or fill rows) per mm. {{v2}} mm apart',
}

/** The density field warns when hardly any professional design is as dense. */
export const densityBandTitle = {
  // base: a text of densityHint
  baseDenserThan95Professionally:
    '{{base}}. Denser than 95% of professionally digitized designs. This perforates light fabric and breaks thread.',
  baseHeavierThan75Professionally:
    '{{base}}. Heavier than 75% of professionally digitized designs. Fine on a stable fabric with the right stabilizer; risky on anything light.',
}

/**
 * Two wordings, because a border's density means different things for different stitches. Where
 * the border is sewn along its line, the number governs how closely stitches follow one another,
 * and vV2MmStitchAlong gives that step. Where the thread crosses a band, bandCrossings counts
 * crossings per mm instead. Take care with v2: here it is a stitch length, while in densityHint
 * the same slot holds the distance between rows, so values prepared for one group are wrong in the
 * other. Both texts warn about the unit, since the same number typed for a fill and for a border
 * does not give the same cover.
 */
export const borderDensityHint = {
  borderDensity: 'Border density',
  // v: the density; v2: the stitch length
  vV2MmStitchAlong:
    "{{v}}: a stitch every {{v2}} mm along the border. Not the same unit as the fill's density.",
  // Of satin, and of satin and zigzag borders. v: the density; apart: the distance of their ends on each edge
  bandCrossings:
    "{{v}} sews {{crossings}} crossings per mm, {{apart}} mm apart on each edge. Not the same unit as the fill's density: satin is laid denser than a fill, so the value typed here sews {{times}} times as dense.",
}

/**
 * The texts about Auto come in pairs for a border and for a satin column. Those with a mm slot
 * state the radius it comes to: at a width of 4 mm, half is 2 mm and 1.5 times that is 3 mm. The
 * "backTo" pair gives the rule without a number. If a short side allows less than the radius asked
 * for, heldTo names what is really sewn, say 2 mm instead of 3. The texts on picked corners take
 * "length", which selects no plural form, so they suit two corners or more; one corner has
 * cornerHasOwnSetting or cornerSewsObjectSSetting.
 */
export const cornersControl = {
  autoFollowsSatinZigzagBorder:
    'Auto follows the width of a satin or zigzag border, and nothing selected has one',
  autoNeedsBorders:
    'Auto follows the width of a satin column, or of a satin or zigzag border: not everything selected has one',
  // mm: the radius that it comes to
  autoOfBorder:
    "Auto: the border's own look, 1.5 × half its width ({{mm}} mm here); sharp points keep their point. Click to set the radius in mm",
  autoOfColumn:
    "Auto: the column's own look, 1.5 × half its width ({{mm}} mm here); sharp points keep their point. Click to set the radius in mm",
  backToBorder: "Auto: the border's own look, 1.5 × half its width; sharp points keep their point",
  backToColumn: "Auto: the column's own look, 1.5 × half its width; sharp points keep their point",
  cornerHasOwnSetting: 'This corner has its own setting.',
  cornerRadius: 'Corner radius',
  cornerRadiusOutlineBorderFollows:
    'The corner radius the outline (or its border) follows, limited by what each corner allows',
  cornerSewsObjectSSetting: "This corner sews the object's setting: a change gives it its own.",
  cornerShape: 'Corner shape',
  cornerStyle: 'Corner style',
  corners: 'Corners',
  cornersOfShape: 'Shape corners',
  givePickedCornersBackObject: "Give the picked corners back the object's own corner setting",
  howSatinZigzagBandBorder: 'How a satin or zigzag band (a border or satin column) turns each corner',
  lengthCornersPickedChangeGives: '{{length}} corners picked: a change gives them their own setting.',
  lengthCornersPickedTheirOwn: '{{length}} corners picked, with their own settings.',
  pickedCornersDifferChangeSets: 'The picked corners differ: a change sets them all.',
  radius: 'Radius',
  selectedObjectsCornersDifferChange: "The selected objects' corners differ: a change sets them all.",
  sharpCornerHasNoRadius: 'A Sharp corner has no radius: choose Round or Bevel',
  style: 'Style',
  heldTo: "Held to {{mm}} mm where a corner's sides are too short for more.",
  useObjectS: "Use the object's",
}

/**
 * These shapes change the outline itself, so the fill and the border follow them; cornerStyles
 * below leaves the outline alone and says how the stitches of a band get round it. Round and Bevel
 * share one radius: at a right angle with 3 mm, the curve meets the sides 3 mm from the corner,
 * and the bevel joins the same two points with a straight cut of about 4.2 mm. Sharp has no
 * radius, and cornersControl.sharpCornerHasNoRadius then names Round and Bevel as the way out.
 * Each tip repeats its label as its first word, so a label that is renamed has to change in these
 * places too.
 */
export const cornerShapes = {
  bevel: 'Bevel',
  bevelTip: 'Bevel. The corner is cut straight across, where Round would meet the sides',
  round: 'Round',
  roundTip: 'Round. The corner is rounded to the radius below; the fill and its border both follow the curve',
  sharp: 'Sharp',
  sharpTip: 'Sharp. The corner as drawn: the stitches turn into its point',
}

/** How a satin or zigzag band turns a corner. */
export const cornerStyles = {
  auto: 'Auto',
  autoTip: 'Auto. Each corner by its angle: one wider than 110° turns, a sharper one is mitred',
  autoTurn: 'Auto-turn',
  autoTurnTip: 'Auto-turn. The stitches pivot round the inside of the corner',
  lapped: 'Lapped',
  lappedTip: 'Lapped. Both sides sew the whole corner, each square to itself: the second laps over the first',
  mitred: 'Mitred',
  mitredTip:
    "Mitred. Each side stays square to itself up to the corner's diagonal, where the two meet like a picture frame",
  open: 'Open',
  openTip: 'Open corner. The first side stops square against the second, which sews on through the corner',
}

/**
 * Off and Both are the same for every kind of object and stand here; the choices for a single side
 * come from jagSideWords, since their names depend on whether a line, a fill or a border is being
 * set. The depth is that of the longest stitches, not of all: at 2 mm some reach 2 mm past the
 * edge and others less, which is what makes it look ragged. This is the opposite of
 * sewAttributePanel.featheredEdge, where rows stop short of the edge, so the two tips must not be
 * swapped. jaggedEdge and rowLabel differ in their capitals alone, and are separate keys for that
 * reason.
 */
export const jaggedEdgeControl = {
  off: 'Off',
  aCleanEdge: 'A clean edge',
  both: 'Both',
  bothSidesJagged: 'Both sides jagged',
  jaggedEdgeFeatherEdgeStitches:
    'Stitches reach past the edge, some further than others: for fur, feathers or grass',
  jaggedEdge: 'Jagged edge',
  rowLabel: 'Jagged Edge',
  howFarJaggedSideS: 'How far the longest stitches reach past the edge',
  jagDepth: 'Jag depth',
}

/** The two sides that can be jagged, named by where they lie. */
export const jagSideWords = {
  lineOne: 'Left',
  lineTwo: 'Right',
  lineTipOne: 'The left side of the line, in the direction it sews',
  lineTipTwo: 'The right side of the line, in the direction it sews',
  upper: 'Top',
  lower: 'Bottom',
  regionOne: 'Row starts',
  regionTwo: 'Row ends',
  regionTipOne: 'The side where the rows start: the left one while they run level',
  regionTipTwo: 'The side where the rows end: the right one while they run level',
  borderOne: 'Outside',
  borderTwo: 'Inside',
  borderTipOne: "The border's outer edge",
  borderTipTwo: "The border's inner edge",
}

/**
 * Two texts explain why a preset would do nothing, and they are not interchangeable:
 * selectFillSatinColumn asks for another selection, while notForAppliques says that an appliqué
 * does not respond to presets. Settings that match no preset are no error: customSettings names
 * that state and theseSettingsMatchNoFabric explains it. The latter promises that one Undo takes
 * everything back, as fabricPresetsInfo.picking does too, so density, pull compensation, underlay
 * and stitch lengths have to change as a single step for both to stay true. labelAdvice joins two
 * finished texts: "Sheer" and "use a light thread" become "Sheer: use a light thread".
 */
export const fabricPresetSelector = {
  customSettings: 'Custom settings',
  fabricPresets: 'Fabric Presets',
  fabricPresetsSetDensityPull:
    'Fabric presets set the density, pull compensation, underlay and stitch lengths of fills, satins and columns. Select one',
  labelAdvice: '{{label}}: {{advice}}',
  notForAppliques: 'No effect on appliqués',
  selectFillSatinColumn: 'Select a fill, satin or column',
  theseSettingsMatchNoFabric:
    'These settings match no fabric preset. Pick one to set density, pull compensation, underlay and stitch lengths for the selection (one Undo takes it all back).',
}

/**
 * These texts describe rules that the presets carry out, exceptions included, so a changed preset
 * can make them untrue: Sheer is named as the one that lowers the density of satin columns, and
 * Leather as the one that lengthens short running stitches. Underlay has two rules. A fill whose
 * underlay was off gets the preset's pattern and is switched on; a satin column whose underlay was
 * off gets the pattern but stays off. The <0> tags mark the words that the screen wraps in an
 * element of its own; the number points to that element, so a translation may move the pair but
 * must keep it whole.
 */
export const fabricPresetsInfo = {
  fabricGuide: 'Fabric guide ↗',
  fillsColumns: 'fills / columns',
  densitySet:
    '<0>Density</0>: changes in fills and satin areas. In satin columns, Sheer lowers it; the other fabrics leave it as it is',
  preset: 'Preset',
  pull: 'Pull',
  pullSet: '<0>Pull compensation</0>',
  stitchLengths: 'Stitch lengths',
  stitchLengthsSet: '<0>Stitch lengths</0>: a fill’s stitch length, and where a satin’s long stitches split',
  underlaySet:
    '<0>Underlay pattern</0>: as in the table. Fills and satin areas also have their underlay switched on; that of a satin column stays on or off, as it was',
  whatFabricPresetSets: 'What a fabric preset sets',
  picking:
    'Picking a fabric changes these values on the selected fills, satin areas and satin columns (one Undo takes it all back):',
  leftAsTheyAre:
    'Left as they are: borders, textures, appliqués and imported stitches, and lines (except that Leather lengthens short running stitches). What to use under and over the fabric is shown below the menu once you have picked one.',
}

/** Ties where an object starts and ends, travels between objects. */
export const connectorSettingsPanel = {
  alwaysTrim: 'always trim',
  bridgeShortGapsInsteadTrimming: 'Bridge short gaps instead of trimming',
  lockStitchesWhereEachObject: 'Lock stitches where each object starts',
  lockStitchesWhereEachObject2: 'Lock stitches where each object ends',
  stitches_one: 'stitch',
  stitches_other: 'stitches',
  tieIn: 'Tie-in',
  tieOff: 'Tie-off',
  tieSize: 'Tie size',
  tieTieOffLocksTravel:
    'Tie-in/tie-off locks and travel-vs-trim behaviour, applied when the design is exported',
  ties: 'Ties',
  tiesOff: 'ties off',
  tiesOn: 'ties on',
  tiesTravels: 'Ties & Travels',
  tiesTravelsSummary: '{{ties}} · {{trim}}',
  travelRuns: 'Travel runs',
  travels: 'Travels',
  trimOver: 'Trim over',
  trimTravelThresholdMmMm: 'trim >{{travelThresholdMm}} mm',
  gapsTravel:
    'In gaps up to this length, the thread stays whole if at most one connecting stitch shows. Otherwise, and in longer gaps, the machine cuts it. Ties and travels are added at export.',
}
