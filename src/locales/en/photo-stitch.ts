// A photograph sewn in rows of thread.

export const photoStitch = {
  borderName: 'Photo stitch border',
  cropHint: 'Drag across the photo to crop it; double-click for the whole photo.',
  zoomHint: '{{scale}} px/mm · drawn in {{ms}} ms · scroll to zoom, drag to pan, double-click to fit',
  threadTitle: '{{code}} {{name}}. Click to choose another thread',
  lockedTitle: 'Kept: Auto-pick leaves this thread in. Click to let it go.',
  unlockedTitle: 'Keep this thread when the threads are picked again',
  stitching: 'Stitching…',
  // s: the seconds the stitching took, one decimal
  ready: 'Ready · {{s}} s',
  cancelEditTitle: 'Close, leaving the photo stitch as it was (Esc)',
  cancelTitle: 'Close without adding anything (Esc)',
  createEditTitle: 'Put this in place of the photo stitch, where it sews (one undo brings the old one back)',
  createNewTitle: 'Put this photo stitch into the new design',
  createTitle: 'Add this photo stitch to the design on the canvas',
  stitchingPhoto: 'Stitching the photo…',
  autoPickAllTitle: 'Re-pick all threads from the photo',
  fitHoopTitle: 'The largest size the hoop holds, with a margin',
  // w and h: the hoop's size in mm
  largerThanHoop: 'Larger than the hoop ({{w}} × {{h}} mm). Fit hoop sizes it to fit.',
  edgeFeatheredTitle: 'Rows stop short of the outline by different amounts',
  borderThreadTitle: 'The darkest sews last, so a border adds no colour change',
  darkest: 'Darkest ({{name}})',
  noBorderTransparent: 'A photo shaped by its own transparency has no border.',
  autoLevelsTitle: "Stretch the photo's darkest and lightest to the full range (gently)",
  chartSwitchNote:
    "Create Design will switch this design to this chart, and its other objects' threads with it.",
  threadsTitle: 'How many thread colours the photo sews in',
  customFabric: 'Custom ({{fabric}})',
  fabricShowsTitle: 'Leave light areas unsewn where the fabric matches (fewer stitches, no underlay)',
  detailTitle: 'Lower: smoother, fewer trims. Higher: finer detail, more trims',
  rowSpacingTitle: '0.40 mm: neighbouring threads side by side',
  underlayTitle: 'An edge run and light lattice under the rows (none where fabric shows)',
  stitchWord_one: 'stitch',
  stitchWord_other: 'stitches',
  threadWord_one: 'thread',
  threadWord_other: 'threads',
  trimsTitle: 'Thread cuts within a colour (a colour change counts as a cut)',
  sewTimeTitle: 'Estimated sewing time at {{spm}} spm{{realWorld}}. Set under Settings › General',
  // n: 3.74, the density above which a design is heavier than three quarters of professionally digitized
  // production designs
  densityTitle: 'Stitches per mm². Above {{n}} is denser than most professional work.',
  minStitchTitle: 'No stitch is under 0.5 mm',
  time: {
    // m: the minutes of an estimated sewing time under an hour
    min: '{{m}} min',
    // h: the whole hours; m: the minutes past the hour
    hours: '{{h}} h {{m}} min',
  },
  tabs: {
    photo: 'Photo',
    stitches: 'Stitches',
    map: 'Thread map',
  },
  styles: {
    colour: 'Colour',
    colourBlurb: 'Threads blended row by row',
    mono: 'Mono',
    monoBlurb: 'One thread, lines that widen in the dark',
  },
  sections: {
    sizeShape: 'Size & shape',
    photo: 'Photo',
    threadsFabric: 'Threads & fabric',
    stitching: 'Stitching',
  },
  shapes: {
    rectangle: 'Rectangle',
    rounded: 'Rounded',
    oval: 'Oval',
    circle: 'Circle',
  },
  borders: {
    none: 'No border',
    running: 'Running',
    satin: 'Satin',
  },
  light: {
    sparse: 'Few lines',
    sparseTitle: 'Light areas keep a thin running line on every third row: light whites, a few trims',
    line: 'Thin line',
    lineTitle: 'Light areas keep a thin running line on every row: greyer whites, one run, no trims',
    none: 'Nothing',
    noneTitle: 'Light areas are left bare: whiter whites, some trims',
  },
}
