// What the repair tools of the stitch engine report.

export const autofix = {
  unknown: 'Something went wrong.',
  wouldSpoil: 'Nothing was changed. After this repair an object could not be sewn as well as before.',
  fixNotAvailable: 'That fix is not available yet ({{tool}}).',
  pointedColumn:
    'This column comes to a point, so it has no single width to hold. Levelling it would round the tip off.',
  alreadyEven: 'These columns are already an even width.',
  selectSatinColumn: 'Select a satin column to level.',
  notAColumn:
    'This satin shape is not a single column. It branches, loops, or is wider than one satin stitch can span, so there is no column width to level.',
  taperedColumn:
    'This column tapers from one end to the other, which reads as a design rather than a fault. Levelling it would straighten the stroke.',
  lettersAreMatched:
    "A letter's strokes are matched to each other rather than levelled. Use Font Weight Matcher for that.",
  levelledColumns_one: 'Levelled {{count}} column: {{detail}}',
  levelledColumns_other: 'Levelled {{count}} columns: {{detail}}',
  selectSameColourPieces: 'Select two or more pieces of the same colour to merge.',
  lettersStaySeparate: 'Letters are meant to be separate. Merging them would join the word into one blob.',
  satinColumnNotFill: 'A satin column has two rails, not an outline. It cannot be merged into a fill.',
  outlineNotFill:
    'That is an outline, not a fill. Its thread is in its border. Use Border Snap to lay it back onto the fill underneath it.',
  mergePiecesCrossed:
    'Those pieces could not be merged. Their outlines cross themselves. Untangle Crossings separates them first.',
  noTwoSameColour:
    'No two of those pieces are the same colour. This tool joins the pieces of ONE colour that the digitizer sliced apart.',
  piecesSewnDifferently:
    'Those pieces have different stitch types. Give them the same one, and they can become one fill.',
  piecesDontTouch:
    "Those pieces don't touch. They are more than {{mm}} mm apart, so they are two shapes, not one.",
  mergedFills_one: 'Merged {{count}} piece into {{fillsText}}',
  mergedFills_other: 'Merged {{count}} pieces into {{fillsText}}',
  columnHasNoAngle:
    "A satin column's stitches run between its two rails, so it has no stitch angle to align. Reshape the rails instead.",
  selectFillOrSatinArea:
    'Select a fill or satin area. Other stitch types take their direction from the shape itself.',
  alreadyAutoDirection: 'That fill already runs in one automatic direction.',
  alreadyOneDirection: 'Those fills already run in one direction ({{deg}}°).',
  noAreaForDirection: 'Those fills have no area to take a direction from.',
  directionSetAuto: 'Stitch direction set to automatic (one uniform angle)',
  fillsAligned_one: '{{count}} fill aligned to {{deg}}°',
  fillsAligned_other: '{{count}} fills aligned to {{deg}}°',
  letteringCounters:
    "Those are grouped as lettering. Sealing a counter would close up the letter. Use Open Letter Loops instead. If they aren't letters, ungroup them and try again.",
  noHolesSelected: 'Nothing selected has any holes in it.',
  smallestHoleWideEnough: 'No holes to seal. The smallest is {{mm}} mm across, wide enough to sew.',
  noHolesUnderMm: 'No holes to seal. None is under {{mm}} mm across.',
  sealedHoles_one: 'Sealed {{count}} hole under {{mm}} mm',
  sealedHoles_other: 'Sealed {{count}} holes under {{mm}} mm',
  selectFillForSeam: 'Select a fill. A seam is the join between a fill and what borders it.',
  crossedNoEdgeToGrow_one:
    'That outline crosses itself, so there is no single edge to grow. Untangle Crossings separates it first.',
  crossedNoEdgeToGrow_other:
    'Those outlines cross themselves, so there is no single edge to grow. Untangle Crossings separates them first.',
  nothingBordersFill: 'Nothing borders that fill within {{mm}} mm. There is no seam to close.',
  grewFills_one: 'Grew {{count}} fill {{mm}} mm under the neighbouring edge',
  grewFills_other: 'Grew {{count}} fills {{mm}} mm under the neighbouring edge',
  selectOutlineToSnap: 'Select an outline. Border Snap lays a line back onto the fill underneath it.',
  alreadyOnFillEdge: "That outline is already on the fill's edge. There is nothing to snap.",
  noFillUnderneath: 'No fill underneath that outline. Nothing within {{mm}} mm follows it.',
  snappedOutlines_one: 'Snapped {{count}} outline onto the fill edge (moved up to {{mm}} mm)',
  snappedOutlines_other: 'Snapped {{count}} outlines onto the fill edge (moved up to {{mm}} mm)',
  noStraysLettering_one:
    'No stray stitches. {{count}} shape of lettering is left as it is, so that dots and commas stay.',
  noStraysLettering_other:
    'No stray stitches. {{count}} shapes of lettering are left as they are, so that dots and commas stay.',
  noStrayStitches:
    'No stray stitches. Nothing is sewn on its own more than {{mm}} mm from the rest of the design.',
  removedStrays: 'Removed {{detail}}',
  outlinesAlreadySimple: 'These outlines are already about as simple as they can be.',
  nothingToSimplify: 'Nothing here has an outline to simplify.',
  simplifiedOutlines_one: 'Simplified {{count}} outline: {{before}} → {{after}} nodes',
  simplifiedOutlines_other: 'Simplified {{count}} outlines: {{before}} → {{after}} nodes',
  linesAlreadySmooth: 'These lines are already straight and smooth.',
  selectLineToIron: 'Select a running-stitch line to iron out.',
  ironedLines_one: 'Ironed {{count}} line: {{detail}}',
  ironedLines_other: 'Ironed {{count}} lines: {{detail}}',
  edgesAlreadySmooth: 'These edges are already smoother than the thread can show.',
  selectShapeToSmooth: 'Select a filled shape to smooth.',
  smoothedEdges_one: 'Smoothed {{count}} edge: {{patches}}, deepest {{mm}} mm',
  smoothedEdges_other: 'Smoothed {{count}} edges: {{patches}}, deepest {{mm}} mm',
  noBulges: 'Nothing here is a bulge. Every wobble is either too small to sew or too deep to be an accident.',
  selectShapeToReshape: 'Select a filled shape to reshape.',
  reshapedShapes_one: 'Reshaped {{count}} shape: smoothed {{bumps}}, largest {{mm}} mm',
  reshapedShapes_other: 'Reshaped {{count}} shapes: smoothed {{bumps}}, largest {{mm}} mm',
  curvesFlowEvenly: 'These curves already flow evenly.',
  selectCurveToEven: 'Select a curved shape, curved line or satin column to even out.',
  evenedCurves_one: 'Evened out {{count}} curve: {{detail}}',
  evenedCurves_other: 'Evened out {{count}} curves: {{detail}}',
  letteringCorners:
    "Those are grouped as lettering, and letter corners are shaped by the text engine. Use the letter tools rather than this one. If they aren't letters, ungroup them and try again.",
  cornersAlreadyCrisp: 'These corners are as crisp as the outline allows.',
  selectCornerToSharpen: 'Select a shape with a corner to sharpen.',
  sharpenedCorners: 'Sharpened {{detail}}',
  alreadyExactShape: 'This is already an exact {{what}}.',
  notCloseToBasicShape: 'This is not close enough to a basic shape to snap.',
  nearestShape: {
    circle: 'This is not close enough to a basic shape to snap (the nearest is a circle, {{mm}} mm off).',
    oval: 'This is not close enough to a basic shape to snap (the nearest is an oval, {{mm}} mm off).',
    square: 'This is not close enough to a basic shape to snap (the nearest is a square, {{mm}} mm off).',
    rectangle:
      'This is not close enough to a basic shape to snap (the nearest is a rectangle, {{mm}} mm off).',
  },
  selectShapeToSnap: 'Select a filled shape to snap to a circle, oval, square or rectangle.',
  snappedToBasicShape_one: 'Snapped {{count}} shape to an exact {{what}} (moved up to {{mm}} mm)',
  snappedToBasicShape_other: 'Snapped {{count}} shapes to an exact {{what}} (moved up to {{mm}} mm)',
  notMirroredPair:
    'These two shapes are not a mirrored pair. Select one shape to make it symmetrical in itself.',
  crossedNoHalves_one:
    'That outline crosses itself, so it has no two halves to match. Untangle Crossings separates it first.',
  crossedNoHalves_other:
    'Those outlines cross themselves, so they have no two halves to match. Untangle Crossings separates them first.',
  alreadySymmetrical: 'This shape is already symmetrical.',
  notSymmetricalEnough:
    'This shape is not symmetrical enough to mirror. There is no axis its two halves nearly match across.',
  selectShapeToMirror: 'Select a filled shape to mirror.',
  mirroredPair: 'Mirrored the first shape onto the second: they matched {{pct}}% and now match exactly',
  mirroredShapes_one: 'Mirrored {{count}} shape: {{detail}}',
  mirroredShapes_other: 'Mirrored {{count}} shapes: {{detail}}',
  followsAngleGuides:
    'This fill follows angle guides, which set its direction. Use Parallel Stitch Aligner to clear them first.',
  edgeAlreadyClean:
    'This edge is already as clean as the stitch angle can make it. If it still looks rough, the boundary itself is jagged and Smooth Jagged Edges is the tool for that.',
  selectToTrimEdge: 'Select a fill or satin area to trim the edge of.',
  trimmedEdges_one: 'Trimmed {{count}} edge: {{detail}}',
  trimmedEdges_other: 'Trimmed {{count}} edges: {{detail}}',
  selectLettering:
    'Select some lettering. If you drew the letters yourself, group them first. That is how this tool knows which shapes make up one word.',
  satinColumnLetters:
    'Those letters are satin columns. Their counters are as open as the strokes leave them. Make the letters larger, or choose a font with thinner strokes.',
  noClosedCounters: 'Those letters have no closed counters to open.',
  countersTooPinched:
    'Those counters cannot be opened without the stroke around them dropping under {{mm}} mm. The letters need to be bigger.',
  countersWideEnough: 'Every counter is already at least {{mm}} mm across. Wide enough to sew.',
  openedCounters_one: 'Opened {{count}} counter to {{width}} mm',
  openedCounters_other: 'Opened {{count}} counters to {{width}} mm',
  filledOutlineLetters:
    'Those letters are filled outlines, not satin columns. Their weight is the shape of the letter, and this tool will not redraw a letterform.',
  selectTwoLetterColumns: 'Select at least two satin columns of lettering to match.',
  faceContrast:
    'Those letters have thick and thin strokes throughout. That is the face, not a fault, and matching them would flatten it.',
  strokesAtFloor:
    "The word's stroke weight is {{mm}} mm, under the {{floor}} mm a satin column holds its thread at, and the strokes already sit at that floor. Matching them would make them too narrow to sew.",
  strokesAlreadyEven: 'Every stroke is already within {{pct}}% of the others. The weight is even.',
  matchedStrokes_one: 'Matched {{count}} stroke to {{mm}} mm (worst was {{was}}% out, now {{now}}%)',
  matchedStrokes_other: 'Matched {{count}} strokes to {{mm}} mm (worst was {{was}}% out, now {{now}}%)',
  fabricKeepsUnderlay_one: '{{count}} shape set up for sheer cloth or leather keeps its light foundation.',
  fabricKeepsUnderlay_other:
    '{{count}} shapes set up for sheer cloth or leather keep their light foundation.',
  alreadyAnchored: 'Every selected fill and satin already has a foundation that fits its width.',
  decorativeKeepFoundation:
    'Decorative stitch types keep the foundation they were given. Select a fill, a satin area or a satin column.',
  selectToAnchor:
    'Select a fill or satin area. A line, an unsewn outline or an imported stitch object has no body to anchor.',
  anchoredShapes_one: 'Anchored {{count}} shape: {{detail}}',
  anchoredShapes_other: 'Anchored {{count}} shapes: {{detail}}',
  columnHasNoGrain:
    "A satin column's stitches run between its two rails, so it has no fill direction to turn. Reshape the rails instead.",
  onlyFillHasGrain:
    'Only a fill or satin area has a grain to turn. Other stitch types take their direction from the shape itself.',
  selectToTurnDirection: 'Select a fill or satin area to turn its stitch direction.',
  directionTurnedAuto: 'Stitch direction turned {{step}}, from automatic ({{from}}) to {{to}}°',
  directionTurned: 'Stitch direction turned {{step}}: {{from}} → {{to}}°',
  directionsTurned: 'Turned {{count}} shapes {{step}}, each from its own angle ({{examples}})',
  selectLineToExtend:
    'Select a line. Edge Extender carries the end of a stitched line to the line or shape edge it stops short of.',
  endsAlreadyTouch: 'Every line end already touches what it meets.',
  noOtherEndStopsShort_one:
    "No line end stops within {{mm}} mm of another line or a shape's edge, and {{count}} already touches what it meets.",
  noOtherEndStopsShort_other:
    "No line end stops within {{mm}} mm of another line or a shape's edge, and {{count}} already touch what they meet.",
  noEndStopsShort: "No line end stops within {{mm}} mm of another line or a shape's edge.",
  closedGaps_one: 'Closed {{count}} gap up to {{mm}} mm: {{detail}}',
  closedGaps_other: 'Closed {{count}} gaps up to {{mm}} mm: {{detail}}',
  selectPointToBlunt: 'Select a filled shape or a satin column. A line has no point to square off.',
  crossedNoPoint:
    'The outline crosses itself, so it has no single point to square off. Untangle Crossings separates it first.',
  noSharpPoint:
    'No needle-sharp point here. Every corner opens to at least {{deg}}° and every column end is at least {{mm}} mm across, which the machine sews as it is.',
  bluntedPoints: 'Blunted {{detail}}',
  liveTextCrossed:
    "That letter's outline crosses itself, but it belongs to live text, which is rebuilt from its font whenever the word is edited. Change the text or its font instead.",
  loopDrawnOnPurpose:
    'The line crosses itself in a loop longer than {{mm}} mm. That is a path drawn that way on purpose, so it is left as it is.',
  selectToUntangle: 'Select a shape or a line. Satin columns and imported stitches are left as they are.',
  nothingCrossed: 'Nothing here crosses itself. Every outline and line is already clean.',
  untangledCrossings: '{{detail}}',
  lineStitchesNotMeasured:
    'These lines cannot be sewn, so there are no stitches to measure. Preflight tells why.',
  fillStitchesNotMeasured:
    'This fill cannot be sewn, so there are no stitches to measure. Preflight tells why.',
  endsAlreadySpaced:
    'These ends are already at least {{mm}} mm apart, the width of a thread, so no two share a hole.',
  endsOnStaggeredRings:
    'These ends already sit on staggered rings round their centre. Nothing is crowding one hole.',
  radialFillHasNoEnds_one:
    'A radial, spiral or ring fill is laid round its centre by the engine itself ({{count}} penetration within {{radius}} mm of it). This tool opens a centre by moving the ends of lines and columns, which a fill does not have.',
  radialFillHasNoEnds_other:
    'A radial, spiral or ring fill is laid round its centre by the engine itself ({{count}} penetrations within {{radius}} mm of it). This tool opens a centre by moving the ends of lines and columns, which a fill does not have.',
  noCrowdedCentre:
    'Fewer than three line ends meet at one point, so nothing is crowding one hole. Select the rays of a starburst.',
  openedCentres_one:
    'Opened {{count}} crowded centre: {{ends}} ends moved apart by up to {{moved}} mm, penetrations within {{radius}} mm of the centre {{before}} → {{after}}',
  openedCentres_other:
    'Opened {{count}} crowded centres: {{ends}} ends moved apart by up to {{moved}} mm, penetrations within {{radius}} mm of the centre {{before}} → {{after}}',
  shapeStitchesNotMeasured:
    'These shapes cannot be sewn, so there are no stitches to measure. Preflight tells why.',
  nothingToOpenKept:
    'Nothing to open up: {{kept}}. A tie goes back and forth on purpose, and thinning one would move the path more than {{mm}} mm.',
  noShortRuns:
    "No stitch runs under {{mm}} mm beyond what professionals sew. Clusters of {{run}}+ short stitches are at or under {{pct}}% of every object's stitches (the worst of 178 professional families).",
  openedShortStitches: 'Opened up short stitches: clustered share {{before}} → {{after}} ({{detail}})',
  selectSatinToUnbunch:
    "Select a satin column or a satin-filled shape. A fill's rows and a line do not pile up on an inner edge.",
  satinStitchesNotMeasured:
    'These satins cannot be sewn, so there are no stitches to measure. Preflight tells why.',
  satinBendsTooTightly:
    'That satin bends too tightly for its width. On the inside of the bend its stitches pile up: make it narrower there, or the bend wider.',
  nothingPilesUp:
    "Nothing piles up. On every selected satin each side's penetrations stay at least {{ratio}} of its own spacing apart (the engine's short stitches already open the tight curves).",
  spacedOutSatins_one:
    'Spaced out {{count}} satin: penetrations piled up on an edge {{before}} → {{after}} ({{detail}})',
  spacedOutSatins_other:
    'Spaced out {{count}} satins: penetrations piled up on an edge {{before}} → {{after}} ({{detail}})',
  selectForMesh:
    'Select what goes on the towel. A fill, a satin, a line or an imported design. Outlines that sew nothing need no mesh.',
  alreadyHasMesh: 'Already has a mesh underneath. A light fill sews before these shapes and covers them.',
  nothingForMesh: 'Nothing selected sews anything a mesh could go under.',
  laidMesh_one:
    "Laid a fleece mesh under {{under}}: rows {{apart}} mm apart at {{deg}}°, reaching {{margin}} mm past the design and sewn before it, in the selection's main colour {{colour}}. Set it to match the towel",
  laidMesh_other:
    "Laid {{count}} fleece meshes under {{under}}: rows {{apart}} mm apart at {{deg}}°, reaching {{margin}} mm past the design and sewn before it, in the selection's main colour {{colour}}. Set it to match the towel",
  alreadyLofted:
    'Already lofted for foam. Every satin selected has a density of at least {{density}}, {{pull}} mm pull compensation, a centre-run underlay and whole stitches.',
  tooWideForFoam_one:
    'Nothing here can take foam: {{count}} satin is wider than the {{mm}} mm that a stitch can span over it.',
  tooWideForFoam_other:
    'Nothing here can take foam: {{count}} satins are wider than the {{mm}} mm that a stitch can span over it.',
  selectSatinForFoam:
    'Select a satin. 3D foam is cut by satin stitches, so fills and lines are left as they are.',
  loftedForFoam:
    'Lofted {{detail}} for 3D foam: denser, {{pull}} mm pull compensation, a centre-run underlay, stitches left whole up to {{cap}} mm',
  selectTouchingShapes: 'Select two or more shapes that touch. A seam is where two colours meet.',
  seamsAlreadyTrapped:
    'Every seam here is already trapped. The shape sewn first already runs {{mm}} mm under the one sewn after it.',
  seamsAlreadyCovered:
    'Every seam here is already covered. A satin border runs along it (or a shape sewn after both lies over it).',
  seamsTrappedOrCovered: 'Every seam here is already trapped or covered by a border.',
  sameColourNoSeam:
    'Those shapes are the same colour, so there is no seam to hide. Merge Split Fills joins them into one fill.',
  crossedNoEdgeToTuck_one:
    'That outline crosses itself, so there is no single edge to tuck under. Untangle Crossings separates it first.',
  crossedNoEdgeToTuck_other:
    'Those outlines cross themselves, so there is no single edge to tuck under. Untangle Crossings separates them first.',
  nothingMeets: 'Nothing here meets anything. No two selected fills share an edge within {{mm}} mm.',
  tuckedShapes_one:
    'Tucked {{count}} shape {{mm}} mm under the colour sewn after it, along {{seam}} mm of seam',
  tuckedShapes_other:
    'Tucked {{count}} shapes {{mm}} mm under the colour sewn after them, along {{seam}} mm of seam',
  selectColumnToJoin:
    "Select a satin column. Satin Join Extender runs a column's end into the object it meets.",
  endsAlreadyJoined: 'Every column end that meets something already runs {{mm}} mm into it.',
  metTooThin: 'What the column meets is too thin to run into. Its end would come out the far side.',
  endsJoinedOrThin:
    'Every column end that meets something already runs into it, or meets something too thin to run into.',
  bothEndsMeetOpenCloth: 'Both ends meet open cloth. A column already grows there by push.',
  endsMeetOpenCloth: 'Every column end meets open cloth. A column already grows there by push.',
  ranColumnEnds_one: 'Ran {{count}} column end {{mm}} mm into what it meets, moved up to {{moved}} mm',
  ranColumnEnds_other: 'Ran {{count}} column ends {{mm}} mm into what they meet, moved up to {{moved}} mm',
  selectFillStroke:
    'Select a fill. Thin Fill to Satin turns a fill that is really a stroke into a satin column.',
  fillCurvesTooFar:
    'That fill curves too far for one satin column to follow. A column read off it would leave its ends uncovered.',
  fillBranches:
    'That fill branches or loops back on itself, so it has no single centreline for a satin column to follow.',
  fillHasHole:
    'That fill has a hole in it. Like an O, it has no single centreline for a satin column to follow.',
  fillHasBorder: 'That fill has a border, which a satin column cannot have. Switch the border off first.',
  fillTooWideForStroke:
    'That fill is {{mm}} mm across. A satin column would sew {{mm}} mm stitches. It is not a stroke.',
  crossedOutline: 'That outline crosses itself. Untangle Crossings separates it first.',
  noStrokeFills:
    'None of those fills is a stroke a satin column could follow (too wide, holed, or branching).',
  turnedFillsToColumns_one: 'Turned {{count}} fill into a satin column along its own centreline',
  turnedFillsToColumns_other: 'Turned {{count}} fills into satin columns along their own centrelines',
  knockdownMeshGrain:
    "That is a knockdown mesh. Its rows cross the design's grain on purpose, to flatten the pile under it.",
  onlyFillFollowsGuide:
    'Only a fill sews along a guide. A satin area, a column or a decorative texture takes its direction another way.',
  selectFillForGrain: 'Select a fill. Follow-the-Shape Grain turns its rows to follow the shape.',
  alreadyFollowsGuide:
    'That fill already follows a guide. Parallel Stitch Aligner puts it back to one straight direction.',
  fillBendsTooTightly:
    'That fill bends too tightly near the {{where}} for its width. Rows following it would fold over each other there.',
  fillIsRing:
    'That fill is a ring. A turning grain runs from one end to the other, and round a ring its two ends would lap over each other. Cut the ring in two first.',
  fillHasNoLength: 'That fill is about as long as it is wide. It has no length for a grain to follow.',
  grainAlreadyStraight:
    "That fill's grain already runs straight along it (its centreline swings through only {{deg}}°). Parallel Stitch Aligner sets one straight direction.",
  noCurvingCentreline:
    'None of those fills has a curving centreline a grain could follow (straight, about as long as wide, a ring, or bending too tightly for its width).',
  grainFollowsShape: 'The grain now follows the shape. It swings through {{deg}}° along {{mm}} mm',
  fillsFollowShapes: '{{count}} fills now follow their shapes (turning {{lo}}-{{hi}}°)',
  stitchesNotMeasuredYet:
    'That fill cannot be sewn, so there are no stitches to compare. Preflight tells why.',
  alreadyApplique: 'That shape is already an appliqué. The Appliqué panel adjusts it.',
  appliqueFillHasHole:
    "That fill has a hole in it. An appliqué's fabric covers the whole outline, so the hole would be under the fabric.",
  tooNarrowForApplique:
    "That fill is too narrow for an appliqué's {{mm}} mm satin edge. The cover would sew across the whole of it.",
  appliqueCostsMore:
    "An appliqué would sew {{after}} stitches against the fill's {{before}} ({{pct}} more). It would cost more than the fill it replaces.",
  appliqueNotWorth:
    "An appliqué would sew {{after}} stitches against the fill's {{before}} ({{pct}} fewer). Not enough to be worth a fabric change.",
  knockdownNotApplique:
    'That is a knockdown mesh. It lies under the design to flatten the pile, not a fill to turn into fabric.',
  selectFillForApplique:
    'Select a fill. Auto-Appliqué turns a big flat fill into a fabric patch edged in satin.',
  turnedIntoApplique_one:
    'Turned {{count}} fill into an appliqué: {{before}} → {{after}} stitches. The machine stops after the placement run so you can lay the fabric',
  turnedIntoApplique_other:
    'Turned {{count}} fills into appliqués: {{before}} → {{after}} stitches. The machine stops after the placement run so you can lay the fabric',

  /** What stands within the others. */
  clauses: {
    withRemark: '{{done}}; {{remark}}',
    both: '{{first}} and {{second}}',
    percent: '{{pct}}%',
    range: '{{least}}-{{most}}',
    left_one: '{{count}} shape left as it was',
    left_other: '{{count}} shapes left as they were',
    leftLettering_one: '{{count}} shape left as it was: it is grouped as lettering',
    leftLettering_other: '{{count}} shapes left as they were: they are grouped as lettering',
    leftLiveText_one: '{{count}} shape left as it was: live text is rebuilt from its font',
    leftLiveText_other: '{{count}} shapes left as they were: live text is rebuilt from its font',
    leftDelicate_one: '{{count}} shape left as it was: sheer cloth and leather want a light foundation',
    leftDelicate_other: '{{count}} shapes left as they were: sheer cloth and leather want a light foundation',
    leftThin_one: '{{count}} left as it was: the stroke around it is too thin',
    leftThin_other: '{{count}} left as they were: the strokes around them are too thin',
    nowSatin_one: '{{count}} letter is satin now: its fill rows would be too short',
    nowSatin_other: '{{count}} letters are satin now: their fill rows would be too short',

    objects_one: '{{count}} object',
    objects_other: '{{count}} objects',
    shapes_one: '{{count}} shape',
    shapes_other: '{{count}} shapes',
    fills_one: '{{count}} fill',
    fills_other: '{{count}} fills',
    satins_one: '{{count}} satin',
    satins_other: '{{count}} satins',
    lines_one: '{{count}} line',
    lines_other: '{{count}} lines',
    stitches_one: '{{count}} stitch',
    stitches_other: '{{count}} stitches',
    corners_one: '{{count}} corner',
    corners_other: '{{count}} corners',
    cornerSettings_one: '{{count}} shape whose corner setting rounded it',
    cornerSettings_other: '{{count}} shapes whose corner settings rounded them',
    sharpPoints_one: '{{count}} sharp point',
    sharpPoints_other: '{{count}} sharp points',
    columnEnds_one: '{{count}} column end',
    columnEnds_other: '{{count}} column ends',
    toFlat: '{{points}} to a flat of {{mm}} mm',
    bumps_one: '{{count}} bump',
    bumps_other: '{{count}} bumps',
    roughPatches_one: '{{count}} rough patch',
    roughPatches_other: '{{count}} rough patches',
    strays: '{{objects}} of {{stitches}} more than {{mm}} mm from the rest',
    strayObjects_one: '{{count}} stray object',
    strayObjects_other: '{{count}} stray objects',
    outlinesUntangled_one: '{{count}} outline untangled',
    outlinesUntangled_other: '{{count}} outlines untangled',
    nowInPieces_one: 'now in {{count}} piece',
    nowInPieces_other: 'now in {{count}} pieces',
    loopsCut_one: '{{count}} small loop cut out of {{lines}}',
    loopsCut_other: '{{count}} small loops cut out of {{lines}}',
    linesCarried_one: '{{count}} line carried to what it stops short of',
    linesCarried_other: '{{count}} lines carried to what they stop short of',
    stretches_one: '{{count}} stretch that strayed up to {{mm}} mm',
    stretches_other: '{{count}} stretches that strayed up to {{mm}} mm',
    movedUpTo: 'moved up to {{mm}} mm',
    halvesMatched: 'the halves matched {{pct}}% and now match exactly',
    levelledWidth: '{{least}}-{{most}} → {{mm}} mm',
    wideAtLeast: '{{mm}} mm wide at least',
    turn: '{{from}} → {{to}}',
    clockwise: '{{deg}}° clockwise',
    stitchAngles: 'stitch angle {{turns}} degrees',
    pullDown: 'pull compensation down to {{mm}} mm on {{shapes}}',
    shortStitches_one: 'short stitches on {{count}} satin',
    shortStitches_other: 'short stitches on {{count}} satins',
    bendsEased_one: 'the bend of {{count}} satin eased',
    bendsEased_other: 'the bends of {{count}} satins eased',
    shortStitchesMeant_one: '{{count}} object with short stitches that hold the thread or follow the shape',
    shortStitchesMeant_other:
      '{{count}} objects with short stitches that hold the thread or follow the shape',
    underlay: {
      center: 'centre run under {{count}}',
      zigzag: 'zigzag under {{count}}',
      edges: 'edge run under {{count}}',
      grid: 'grid under {{count}}',
    },
    sides: { left: 'left', right: 'right', top: 'top', bottom: 'bottom' },
    figures: { circle: 'circle', oval: 'oval', square: 'square', rectangle: 'rectangle' },
  },
}
