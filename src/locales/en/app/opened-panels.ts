// Panels and choosers of the editor that the window loads when they are first opened.

/** Thread charts and frames on the settings screen. */
export const settingsScreen = {
  savedFileFillThenImport: 'Saved {{file}}. Fill it in, then import it here.',
  templateCouldNotSaved: 'The template could not be saved. Choose another folder and try again.',
  removeChartConfirm: 'Remove this chart from this computer? Designs made with it keep their colours.',
  keep: 'Keep',
  remove: 'Remove',
  removeLabelComputerAsksFirst: 'Remove {{label}} from this computer (asks first)',
  removedId: 'Removed {{id}}.',
  couldNotRemoveChart: 'The chart could not be removed. Try again.',
}

/**
 * Each key names a group of fixes and its value is the heading shown for that group. Only the
 * values are wording: a key is what other code looks a heading up by, so it keeps its spelling
 * even where the two differ, as with text, which reads "Lettering". Two headings cover a pair of
 * subjects that must both stay in the wording: safety stands for needle and thread, connect for
 * joining objects and for the order they sew in. No type lists the groups here, so a key left out
 * or misspelt is not reported in this object itself, unlike in the Record tables of sew-types.ts.
 */
export const autoFixGroup = {
  holes: 'Holes & gaps',
  cleanup: 'Clean-up',
  straighten: 'Straighten',
  reshape: 'Reshape & smooth',
  debulk: 'De-bulk',
  safety: 'Needle & thread safety',
  connect: 'Connections & sew order',
  fabric: 'Fabric',
  text: 'Lettering',
}

/**
 * Labels and hints for setting up a new piece of lettering, with the line shown while its words
 * are typed on the canvas. Enter starts a new line there, so finishing needs Ctrl+Enter or a click
 * elsewhere. That shortcut is written out in both doneCtrlEnter and typingOnCanvas, not passed in
 * as a value, so a change to it has to be made in both. The spacing hint speaks of an extra
 * amount: 0 leaves the letters at the font's own spacing. The height hint warns that the em is
 * measured, so a capital sewn from a given height comes out a little shorter than the number
 * typed.
 */
export const newLetteringBlock = {
  font: 'Font',
  height: 'Height',
  letteringSEmHeight: "The lettering's em height. Its capitals sew a little shorter",
  spacing: 'Between letters',
  extraSpaceBetweenLettersTop: "Extra space between the letters, on top of the font's own",
  layout: 'Layout',
  ab: 'A→B',
  horizontalLettersRunLeftRight: 'Horizontal. The letters run from left to right',
  verticalOneLetterPerLine: 'Vertical. One letter below the other',
  sewStyle: 'How the letters are sewn',
  doneCtrlEnter: 'Done (Ctrl+Enter)',
  typingOnCanvas: 'Typing on canvas. Enter: a new line · Ctrl+Enter or a click away: done · Esc: cancel',
}

/**
 * Every sewing style has two texts that share the front of their key: Label is its name, Hint
 * explains the result. Add or drop them as a pair. The front part is an identifier and not the
 * wording, since satinBorder is shown as "Satin area". The hint for satin columns leans on that
 * name: a letter that cannot be split into strokes is sewn as a satin area, so one word can hold
 * both kinds of stitching. If the label "Satin area" is reworded, that hint has to follow, or it
 * points to a style the user cannot find in the list.
 */
export const textSewStyles = {
  fillSatinBorderHint: 'Solid tatami letters with a firm edge trace. Good for large display text',
  fillSatinBorderLabel: 'Fill + Border',
  satinBorderHint: 'Flat satin-filled letter regions. Single stitch angle per letter',
  satinBorderLabel: 'Satin area',
  satinColumnsHint:
    'Real turning satin along each letter stroke. Letters that cannot be decomposed fall back to satin areas.',
  satinColumnsLabel: 'Satin columns (recommended)',
}

/** The shapes a word can be bent into. */
export const textTransform = {
  archDown: 'Arch down',
  archUp: 'Arch up',
  barrel: 'Barrel',
  bowDown: 'Bow down',
  bowUp: 'Bow up',
  bridgeDown: 'Bridge down',
  bridgeUp: 'Bridge up',
  bulge: 'Bulge',
  chevronDown: 'Chevron down',
  chevronUp: 'Chevron up',
  circle: 'Circle',
  circleBottom: 'Circle bottom',
  circleTop: 'Circle top',
  doubleWave: 'Double wave',
  flagDown: 'Flag down',
  flagUp: 'Flag up',
  hourglass: 'Hourglass',
  italicLeft: 'Italic left',
  italicRight: 'Italic right',
  none: 'None',
  pennantLeft: 'Pennant left',
  pennantRight: 'Pennant right',
  perspectiveLeft: 'Perspective left',
  perspectiveRight: 'Perspective right',
  pinch: 'Pinch',
  roofDown: 'Roof down',
  roofUp: 'Roof up',
  slantDown: 'Slant down',
  slantUp: 'Slant up',
  wave: 'Wave',
}

/**
 * Bold and italic each have three texts: the bare name, the hint when the font family has such a
 * face, and the reason when it has none. Switching means taking another face of the same family,
 * which is why a family without one cannot offer it. The font hint takes a nested value: the
 * caller passes an object key with a field undo, so that { undo: 'Z' } gives "Ctrl+Z undoes it".
 * The "Ctrl+" belongs to the text, so the value must be the letter alone. The height hint names
 * millimetres in its wording, with no placeholder for another unit.
 */
export const textQuickControls = {
  bold: 'Bold',
  boldSwitchFamilySBold: "Bold. Switch to this family's bold face",
  fontFamilyHasNoBold: 'This font family has no bold face',
  fontFamilyHasNoItalic: 'This font family has no italic face',
  fontFamilyRegeneratesLetteringUndoable:
    'Font family. Regenerates the lettering (Ctrl+{{key.undo}} undoes it)',
  italic: 'Italic',
  italicSwitchFamilySItalic: "Italic. Switch to this family's italic face",
  letterHeightMmEnterApply: 'Letter height in mm (Enter to apply)',
  textPanel: 'Text panel',
  showLetteringTextPanelWording:
    'Show this lettering in the Text panel. Wording, spacing, sew style, colour, transforms',
}

/** Array, echo outline, basting box, drop shadow, fit to hoop. */
export const uiToolCopy = {
  arrayApply: 'Create Array',
  copiesMeet: 'The selection is {{size}}. At this spacing its copies overlap.',
  arrayBlurb:
    'Repeats the selection. Circular spins copies around a centre (wreaths, mandalas); Grid steps copies across the hoop (patch runs). One undo removes the whole array.',
  arrayTitle: 'Array',
  bastingApply: 'Add Basting Box',
  bastingBlurb:
    'Adds a rectangle of long stitches round the design. It is sewn first and holds the stabilizer or topping in place. Snip it off when the design is finished.',
  bastingTitle: 'Basting Box',
  echoApply: 'Add Echo Rings',
  echoBlurb:
    'Echo quilting in one action: running-stitch rings at increasing distances from the design perimeter, sewn after it in the colour of its outermost object (or the thread pinned for new objects).',
  echoTitle: 'Echo Outline',
  fitHoopApply: 'Fit to Hoop',
  fitHoopBlurb:
    'Scales the design to the largest size that fits the hoop with the margin below, then centres it. Stitch density is preserved (stitches regenerate at the new size).',
  fitHoopImported:
    'Scales the design to the largest size that fits the hoop with the margin below, then centres it. Imported stitches are scaled as they are, so they come to lie closer together or farther apart; all others regenerate at the new size.',
  fitHoopTitle: 'Fit to Hoop',
  shadowApply: 'Add Drop Shadow',
  shadowBlurb:
    'Duplicates, offsets and recolours the selection behind the original in the sew order. Works best on lettering.',
  shadowTitle: 'Drop Shadow',
}

/** Appliqué, border, tack-down and cut-line round the whole design. */
export const smartToolCopy = {
  appliqueApply: 'Make Appliqué',
  appliqueBlurb:
    'Turns the whole design into an appliqué. The machine first sews where the fabric goes, and waits: lay the fabric there and hold it with spray adhesive or tape. The design and the cut-line round its edge are sewn on it. The machine waits again: trim the fabric along the cut-line. Then follow the tack-down and the border.',
  appliqueTitle: 'Make Appliqué',
  borderApply: 'Add Border',
  borderBlurb:
    "Groups the design and adds a satin or zigzag border round it. At distance 0, the middle of the border lies on the design's edge. Round lettering, the distance is set to half the border's width, so that the border lies outside the letters.",
  borderTitle: 'Snap Border',
  cutlineApply: 'Add Cut-Line',
  cutlineBlurb:
    'Groups the design and adds two running-stitch lines round it, for appliqué. The first is sewn before the design and shows where the fabric goes: the machine waits while you lay it. The second is the cut-line, along which you trim the fabric.',
  cutlineTitle: 'Snap Cut-Line',
  tackdownApply: 'Add Tack-down',
  tackdownBlurb:
    'Groups the design and adds a loose tack-down zigzag round it. It is narrow enough to vanish under a satin or zigzag border that you add later at the same distance.',
  tackdownTitle: 'Snap Tack-down',
}

/**
 * Options for an outline traced round the design and sewn as a border, tack-down or cut-line. The
 * value toFixed is the difference between border and tack-down width, passed without its unit
 * because the text adds "mm": given 0.5 it reads "0.5 mm narrower than the border". Background
 * removal has two texts, one for when a fill was found and one for when there is none. The first
 * tells the user that the body is set to "Not sewn", the name that sewTypes gives to notSewn, so
 * the two must be reworded together. Satin and zigzag repeat names from that table as well.
 */
export const smartTracePanel = {
  distance: 'Distance from design',
  borderType: 'Border type',
  borderWidth: 'Border width',
  tackdownWidth: 'Tack-down width',
  cutLineRunningStitchUnder: 'Cut-line (running stitch under the border)',
  mergeSeparatePartsIntoOne: 'Merge separate parts into one outline (bridge any gap)',
  removeBackgroundFillBodyNot: 'Remove background fill (body → Not sewn)',
  removeBackgroundFillNoneDetected: 'Remove background fill. None detected',
  satin: 'Satin',
  smoothing: 'Smoothing',
  tackDownLooseZigzagToFixed: 'Tack-down (loose zigzag, {{toFixed}} mm narrower than the border)',
  tracing: 'Tracing…',
  zigzag: 'Zigzag',
}

/** Raised satin over foam. */
export const puffToolPanel = {
  '3dPuff': '3D Puff',
  blurb:
    'Dense satin over a layer of foam stands up from the cloth. Its needle cuts the foam along every edge, so that the rest tears away.',
  setUp_one: '{{count}} object set up for 3D puff.',
  setUp_other: '{{count}} objects set up for 3D puff.',
  selectSatinsPuffSatinColumns: 'Select the satins to puff: satin columns, satin shapes or satin lettering.',
  // "5 selected: 3 can puff, 1 already set up, 2 cannot." The states are the texts after it, where they apply
  selected: '{{count}} selected: {{states}}.',
  canPuff_one: '{{count}} can puff',
  canPuff_other: '{{count}} can puff',
  warned_one: '{{count}} with a warning',
  warned_other: '{{count}} with warnings',
  isSetUp_one: '{{count}} already set up',
  isSetUp_other: '{{count}} already set up',
  cannotPuff_one: '{{count}} cannot',
  cannotPuff_other: '{{count}} cannot',
  selectSatinNotPuffYet: 'Select a satin that is not puffed yet',
  setSelectedSatinsUp3D: 'Set the selected satins up to sew over foam',
  setUpPuff: 'Set Up Puff',
  setUpPuffCount: 'Set Up Puff ({{count}})',
  selectPuffObject: 'Select a puffed object',
  backOrdinarySatinSewnExactly: 'Back to an ordinary satin, sewn exactly as before',
  removePuff: 'Remove Puff',
  removePuffCount: 'Remove Puff ({{count}})',
  selectEveryPuffObjectDesign: 'Select every puffed object in the design',
  selectPuffLength: 'Select Puff ({{length}})',
  foam: 'Foam',
  mmMmThick: '{{mm}} mm thick',
  foamSColourProductionSheet:
    "The foam's colour, for the production sheet. Choose the one nearest the thread",
  capColumnEnds: 'Cap the column ends',
  shortSatinAcrossEachOpen: 'A short satin across each open end, so that no foam shows there',
  stopLayFoam: 'Stop to lay the foam',
  machineStopsBeforeFirstPuff:
    'The machine stops before the first puffed object, so that you can lay the foam',
  layFoamBeforeStart: 'Nothing sews before the foam: lay it before you start the machine.',
  perforationRun: 'Perforation run',
  runningStitchRoundOutlineSewn:
    'A running stitch round the outline, sewn first: the foam tears away cleanly along it',
  flatAfterFoam_one: '{{count}} flat object sewn after the foam is laid, right through it.',
  flatAfterFoam_other: '{{count}} flat objects sewn after the foam is laid, right through it.',
  moveEveryPuffObjectEnd: 'Move every puffed object to the end of the sew order',
  selectTheseObjects: 'Select these objects',
  // v: the first object's name
  vV2More: '{{v}} + {{v2}} more',
  sewPuffLast: 'Sew puff last',
}

/**
 * Answer to an entry that is not a number. It names no range and no unit, so it does not explain a
 * number that is too large or too small. The resize dialog has a message of its own, because there
 * a percentage is wanted.
 */
export const actionPanel = { enterNumber: 'Enter a number.' }

/**
 * The title depends on what is resized: one object, several, or the whole design. The number of
 * objects is passed as length, not count, so no singular form is picked for it and a single object
 * needs resizeObject, or the title would read "Resize 1 Objects". The result takes one percentage
 * or two: 120 and 80 give "New scale 120% × 80%.", while a single factor gives "New scale 120%."
 * The <0> tags in currentSize mark the part that is rendered as an element of its own, so a
 * translation must keep both tags and the number. Imported stitches need their own density text,
 * since they are not regenerated.
 */
export const resizeDialog = {
  height: 'Height',
  enterPercentage: 'Enter a percentage. To type an exact size, use the button below.',
  resizeObject: 'Resize Object',
  resizeLengthObjects: 'Resize {{length}} Objects',
  resizeDesign: 'Resize Design',
  nothingResizeSelectionEmpty: 'Nothing to resize: the selection is empty.',
  nothingResizeDesignEmpty: 'Nothing to resize: the design is empty.',
  aspectRatioLocked: 'Aspect ratio locked.',
  newScaleRoundRound2: 'New scale {{round}}% × {{round2}}%.',
  newScaleRound: 'New scale {{round}}%.',
  apply: 'Apply',
  currentSize: 'Current size: <0>{{size}}</0>',
  densityOfImported:
    'Imported stitches are scaled as they are, so they come to lie closer together or farther apart; all others regenerate at the new size.',
  densityPreserved: 'Stitch density is preserved (stitches regenerate at the new size).',
}

/** What the New Design dialog offers. */
export const newProjectGroups = {
  createHeading: 'Create',
  blankLabel: 'Blank Design',
  blankBlurb: 'An empty hoop to draw, letter and place shapes in.',
  monogramLabel: 'Monogram',
  monogramBlurb: 'Initials or a name in a ready-made layout.',
  fromFileHeading: 'From a file',
  imageLabel: 'Digitize an Image',
  imageBlurb: 'The colours of an image become objects to sew.',
  photoStitchLabel: 'Photo Stitch',
  photoStitchBlurb: 'A photo sewn in rows of blended threads.',
  traceLabel: 'Image Direct to Canvas',
  traceBlurb: 'Lay an image on the canvas and draw over it by hand.',
  svgLabel: 'SVG Artwork',
  svgBlurb: 'The areas of a vector drawing become objects to sew.',
  stitchFileLabel: 'Stitch File',
  stitchFileBlurb: 'View, edit or rebuild a file made for a machine.',
  templateLabel: 'Template',
  templateBlurb: 'Start from a design you saved to use again.',
}

/** What the Import dialog offers. */
export const importChoices = {
  imageDirectLabel: 'Image Direct to Canvas',
  imageDirectBlurb: 'Lay an image on the canvas and draw over it by hand.',
  photoStitchLabel: 'Photo Stitch',
  photoStitchBlurb: 'A photo sewn in rows of blended threads.',
  svgLabel: 'SVG Artwork',
  svgBlurb: 'The areas of a vector drawing become objects to sew.',
  stitchFileLabel: 'Stitch File',
  stitchFileBlurb: 'View, edit or rebuild a file made for a machine.',
  templateLabel: 'Template',
  templateBlurb: 'Add the objects of a design you saved to use again.',
  monogramLabel: 'Monogram',
  monogramBlurb: 'Initials or a name in a ready-made layout.',
}

/** Size and place of the image on the canvas. */
export const backdropPopover = {
  imageSizePlace: 'Image size and place',
  imageSizePlaceCanvas: 'Image size & place on the canvas',
  leftEdgeBackdropFrameS: "Left edge of the image, from the frame's left edge",
  topEdgeBackdropFrameS: "Top edge of the image, from the frame's top edge",
  widthPlacedImage: 'Width of the image on the canvas',
  heightPlacedImage: 'Height of the image on the canvas',
  wHChangeTogether: 'W and H change together',
  asLargeAsFitsFrame: 'As large as fits in the frame, centred',
  centreFrameSizeUnchanged: 'Centre it in the frame; its size stays',
  centre: 'Centre',
  stopMovingImage: 'Stop moving the image',
  dragImageCanvasNothingElse: 'Drag the image on the canvas; nothing else moves meanwhile',
  doneMoving: 'Done moving',
  moveOnCanvas: 'Move on canvas',
  lockImage: 'Lock image',
  lockPositionSizeUntilUnlocked: "Keeps the image's place and size until you unlock it",
  fitToFrame: 'Fit to frame',
  typeFinishedSize:
    'Type the artwork’s finished width or height: everything drawn over it is then at its real size.',
}

/** What to do with a machine file that was opened. */
export const stitchFileChoiceModal = {
  stitches_one: '{{count, number}} stitch',
  stitches_other: '{{count, number}} stitches',
  colours_one: '{{count}} colour',
  colours_other: '{{count}} colours',
  size: '{{width}}×{{height}} mm',
  escIsView: 'Esc or clicking outside is the same as View Design.',
  bringAsEditableStitchObjects: 'Bring it in as editable stitch objects.',
  editStitches: 'Edit Stitches',
  everyStitchKeptExactlyAs:
    'Every stitch is kept exactly as imported, so an unedited design exports back stitch-for-stitch. Best for recolouring, reordering, deleting objects and small resizes (about ±10%).',
  lookPlayStitchesBack: 'Look at it and play the stitches back.',
  nothingAddedYourDocumentYou:
    'Nothing is added to your design. You can still choose one of the other two afterwards, from the bar at the foot of the canvas.',
  rebuildDesign: 'Rebuild Design',
  reconstructAsNativeShapesReal: 'Reconstruct it as native shapes with real sew attributes.',
  renditionNotCopyYouGet:
    'A rendition, not a copy. You get a fidelity check against the original before you accept it. Best for large resizes and full re-editing: stitches regenerate at any size with the right density.',
  truncated: 'truncated',
  viewDesign: 'View Design',
  whatWouldYouLikeDo: 'What would you like to do with this design?',
  whatWouldYouLikeDo2: 'What would you like to do with it?',
}

/** The size of the selection, typed. */
export const ribbonValuePanel = {
  scaleResize: 'Scale & Resize',
  apply: 'Apply',
  // now and scaled: the sizes before and after
  selectionSize_one: 'The selection ({{count}} object) is {{now}}; {{percent}}% makes it {{scaled}}.',
  selectionSize_other: 'The selection ({{count}} objects) is {{now}}; {{percent}}% makes it {{scaled}}.',
  designSize: 'The design is {{now}}; {{percent}}% makes it {{scaled}}.',
  nothingScaleDesignEmpty: 'Nothing to scale: the design is empty.',
  scaleBlurb:
    'Scales the geometry; sew attributes are left alone, so stitches regenerate at the new size with the same density. Imported stitch objects are the exception: they are scaled as they are, and the ribbon warns past ±10%.',
  scaleTo: 'Scale to',
  resizeExactly: {
    mm: 'Resize to an exact size in millimetres…',
    cm: 'Resize to an exact size in centimetres…',
    in: 'Resize to an exact size in inches…',
  },
}

/** Cutting away what lies under other objects; merging objects of one colour. */
export const overlapToolPanel = {
  overlapTitle: 'Remove Overlap',
  overlapBlurb:
    'Where a later object covers an earlier one, the hidden stitches only make the cloth stiff. Auto-remove leaves them out until you move the objects apart; Remove Overlap Now cuts the area away for good.',
  mergeTitle: 'Merge Shapes',
  mergeBlurb:
    'Makes one shape of those that overlap. It takes the colour, the stitch and the place in the sew order of the one that sews first.',
  onlySomeMerge:
    '{{n}} of the {{all}} selected objects can merge. Satin columns, lines, lettering and appliqués stay as they are.',
  autoRemoveOverlapClipLower: 'Auto-remove overlap: what lies hidden is not sewn',
  partlyCovered_one: '{{count}} selected object partly covered: the covered area is left unsewn.',
  partlyCovered_other: '{{count}} selected objects partly covered: the covered area is left unsewn.',
  selectLowerObjectSomethingElse:
    'Select an object that lies partly under another one to cut it for good. Satin columns and lettering are never cut.',
  autoRemoveOverlapOffEvery: 'Auto-remove overlap is off: every object sews whole, under the others too.',
  selectLowerObjectLaterSewn: 'Select an object that a later-sewn one partly covers',
  cutCoveredAreaOutSelected: 'Cut the covered area out of the selected objects for good',
  removing: 'Removing…',
  removeOverlapNow: 'Remove Overlap Now',
  removeOverlapNowCount: 'Remove Overlap Now ({{count}})',
  autoMergeSameColourOverlapping: 'Auto-merge: a new shape joins the one it overlaps in the same colour',
  selectTwoMoreOverlappingRegion: 'Select two or more overlapping shapes',
  merging: 'Merging…',
  mergeSelectedNow: 'Merge Selected Now',
  mergeSelectedNowCount: 'Merge Selected Now ({{count}})',
}
