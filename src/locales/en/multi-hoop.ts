// A design sewn in several hoopings.

export const multiHoop = {
  rehoopRound: '{{name}} · {{size}}, the largest rectangle inside',
  // name: the frame's name; count: its positions; w and h: one position's field in mm
  mpLabel_one: '{{name}} · {{count}} position of {{w}} × {{h}} mm',
  mpLabel_other: '{{name}} · {{count}} positions of {{w}} × {{h}} mm',
  fewer: 'Fewer {{label}}',
  more: 'More {{label}}',
  zoomHint: '{{scale}} px/mm · scroll to zoom, drag to pan{{dragJoin}}, double-click to fit',
  calibrateNote:
    "On the sew-out made with the spacing as it is now, measure how far each position's crosses lie from the crosses of the position before it: to the right and down, in mm (left and up are negative). Where its two crosses miss by different amounts, enter the average.",
  // n: the position's number; the calibration asks from position 2 on
  positionN: 'Position {{n}}',
  // n: the position's number
  positionRight: 'Position {{n}}: mm to the right',
  positionDown: 'Position {{n}}: mm down',
  missLimit: 'Each miss is a number of mm, at most 50 either way.',
  saveCalTitle: 'Keep these with the frame; every future layout with it uses them.',
  clearCalTitle: "Forget the frame's calibration: its positions go back to where the frame's size puts them",
  rotatingCheck: 'Turned round for the second position',
  rotatingCheckTitle: 'A rotating hoop: the second position sews with the frame turned 180°.',
  saveOwnTitle: 'Save to My frames and lay the design out with it',
  // w and h: the hoop's size in mm; overlap: the smallest overlap in mm
  noRoomOverlap: 'The {{w}} × {{h}} mm hoop leaves no room for a {{overlap}} mm overlap.',
  couldNotStitch: '{{name}} could not be stitched, and is in no hooping.',
  outsideStitches_one: "Hooping {{hooping}} would sew {{count}} stitch outside the hoop's field.",
  outsideStitches_other: "Hooping {{hooping}} would sew {{count}} stitches outside the hoop's field.",
  // w and h: the design's size in mm
  designSize: '{{w}} × {{h}} mm design',
  reading: 'Reading the design…',
  splitting: 'Splitting…',
  // s: the seconds the split took, one decimal
  ready: 'Ready · {{s}} s',
  removeTitle: 'Sew the design in one hoop again. The layout is removed and the previous frame restored.',
  cancelTitle: 'Close without changes (Esc)',
  applyTitle: 'Put this layout into the design; the design itself is never cut',
  tabAllTitle: 'The whole design with every hooping, join and mark',
  // n: the hooping's number
  hoopingTabTitle: 'Hooping {{n}}: what the machine sews, including marks and basting',
  splittingDesign: 'Splitting the design…',
  // n: the hooping's number; count: its thread steps; names: the steps' names joined by a comma and a blank
  partTitle_one: 'Hooping {{n}}: {{count}} thread step. {{names}}',
  partTitle_other: 'Hooping {{n}}: {{count}} thread steps. {{names}}',
  colourCount_one: '{{count}} colour',
  colourCount_other: '{{count}} colours',
  emptyPartsDigitize: 'Nothing to sew yet: the hoopings are where you will digitize.',
  emptyParts: 'No hooping sews anything.',
  fitsOne: 'The design fits one hooping of this hoop: there is nothing to split.',
  calibrationSewOutNote:
    'This design is the calibration sew-out for {{name}}: export it one file per position, sew it on scrap fabric, then enter what it measured under Calibrate.',
  positionsDesc_one: '{{count}} position, {{step}} mm apart, {{direction}}{{rotating}}.',
  positionsDesc_other: '{{count}} positions, {{step}} mm apart, {{direction}}{{rotating}}.',
  rotatingClause: ', the second sewn with the frame turned round',
  calibratedOn: 'Calibrated on {{date}}: each position where its sew-out measured it.',
  spacingInferred:
    'The makers publish no spacing between positions: this one assumes the outer positions sit flush with the frame. A calibration sew-out checks it.',
  notCalibrated: 'Not calibrated: a calibration sew-out checks the spacing.',
  staleCal: "The design was laid out before the frame's latest calibration.",
  calibrationSewOutTitle: 'Opens a numbered-cross calibration design in its own tab, to sew on scrap',
  calibrationSewOut: 'Calibration sew-out…',
  calibrateTitle: 'Enter what the calibration sew-out measured; layouts with this frame use it',
  calibrate: 'Calibrate…',
  ownFrameTitle:
    "A multi-position frame of your own: one position's field, how many positions, how far apart. Saved to My frames.",
  ownFrame: 'Your own frame…',
  fewestTitle: 'The fewest hoopings that cover the design; hoop tried both ways, empty cells dropped',
  turnHoopTitle: 'Hoop turned 90°, long side across the design; part files are turned back',
  overlapTitle: 'The overlap neighbouring hoopings share, for joins and marks; widens when the count allows',
  marginTitle: "Kept clear inside each hoop's edge: nothing is sewn closer to it",
  marginTitlePos: "Kept clear inside each position's edge: nothing is sewn closer to it",
  orderTitle: 'The order the hoopings are sewn in, and numbered in',
  positionsNote: "The positions are the frame's own; the design is centred in the frame.",
  routeJoinsTitle: 'Each join routes through gaps and thin stitching. Off: straight where placed',
  pieceOverlapTitle:
    'Where an object is cut, the first-sewn piece runs this far past the join, under the later piece.',
  dragJoinNote: 'Drag a join on the All tab to move it.',
  regMarksTitle: 'Two crosses per join, sewn so alignment can be checked and pulled out',
  noMarks: 'No marks: the fabric stays in the hoop.',
  bastingTitle:
    "A loose box sewn first around each hooping's field: it holds the fabric and keeps the part placed on a centring machine",
  hoopingsSew_one: 'hooping sews',
  hoopingsSew_other: 'hoopings sew',
  stitchWord_one: 'stitch',
  stitchWord_other: 'stitches',
  wholeTitle: 'Objects sewn whole in one hooping',
  cutTitle: 'Objects cut along a join; each piece is sewn again with its own underlay',
  cutBetweenStitchesTitle: 'Stitch objects are cut between stitches, leaving no new needle holes',
  marks_one: 'mark',
  marks_other: 'marks',
  sewTimeTitle: 'Estimated sewing time at {{spm}} spm{{realWorld}}. Set under Settings › General',
  frameName: 'Multi-Hoop: {{summary}}',
  group: {
    thisDesign: 'This design',
    myFrames: 'My frames',
  },
  own: {
    width: 'Width',
    widthTitle: 'The field ONE position sews, across (mm)',
    height: 'Height',
    heightTitle: 'The field one position sews, top to bottom (mm)',
    positions: 'Positions',
    positionsTitle: 'How many positions the frame has',
    step: 'Step',
    stepTitle: 'How far the frame moves from one position to the next (mm)',
  },
  sections: {
    hoop: 'Hoop',
    layout: 'Layout',
    joins: 'Joins',
    marks: 'Marks',
  },
  kind: {
    rehoop: 'Re-hoop the fabric',
    rehoopBlurb: 'The fabric is taken out and hooped again for each part',
    multi: 'Multi-position hoop',
    multiBlurb: 'The fabric stays in the hoop; the hoop moves to its next position',
  },
  direction: {
    vertical: 'top to bottom',
    horizontal: 'left to right',
  },
  summary: {
    // w and h: the hoop's size in mm
    size: '{{w}} × {{h}} mm',
    positions: '{{count}} positions of {{size}}',
    positions_one: '{{count}} position of {{size}}',
    positions_other: '{{count}} positions of {{size}}',
    hoopings: '{{count}} hoopings of {{size}}',
    hoopings_one: '{{count}} hooping of {{size}}',
    hoopings_other: '{{count}} hoopings of {{size}}',
  },
  orders: {
    rows: {
      label: 'Row by row',
      title: 'Left to right, then the next row down',
    },
    columns: {
      label: 'Column by column',
      title: 'Top to bottom, then the next column across',
    },
    centre: {
      label: 'From the centre out',
      title: 'The middle first, then outwards: the fabric is held flattest where it starts',
    },
  },
  problem: {
    anObject: 'An object',
    // a and b: the numbers of the two hoopings the join lies between, the smaller first
    join: 'the {{a}}-{{b}} join',
    joinsBetween: 'the joins between hoopings {{list}}',
    aJoin: 'a join',
    outsideHooping: '{{name}} reaches outside the field of hooping {{hooping}}.',
    // name: the object's name with a capital first letter, or the problem.anObject text; join: the
    // problem.join text for two hoopings, problem.joinsBetween for more, else problem.aJoin
    tooBig:
      '{{name}} crosses {{join}} and fits no one hooping. Lettering and appliqué are never cut: make it smaller, or move the join.',
    // name: the object's name with a capital first letter, or the problem.anObject text; join: as in
    // problem.tooBig
    layering:
      '{{name}} crosses {{join}}. Kept whole, it would be sewn out of order with what it overlaps, and lettering and appliqué are never cut: move the join.',
    noRoom:
      'Hooping {{hooping}} has room for one registration mark only: its overlap is full of thread. A wider overlap makes room.',
    leftOut:
      '{{name}} belongs to a position of the frame that this layout leaves out: choose the frame again to lay out every position it needs.',
  },
}
