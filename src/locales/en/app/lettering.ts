// Lettering.

export const textTab = {
  transform: 'Transform',
  abc: 'ABC',
  newLettering: '+ New lettering ({{keys}})',
  clickWhereYouWant: 'Click where you want the word on the canvas, then type. Its settings appear here.',
  letteringWasUngrouped:
    "This design's lettering was <strong>ungrouped</strong>, so it is now plain letter shapes and cannot be edited as text.",
  ctrlZRestores:
    'Ctrl+{{key.undo}} restores it if you have not edited past the ungroup. Otherwise add the word again below.',
  selectOneOfSeveral:
    'This design has {{count}} pieces of lettering. Select one on the canvas, or pick its chip above, to edit it here.',
  rebuiltLettersLoseFixes:
    'Corner Sharpener, Open Letter Loops, Text Baseline Snap and Font Weight Matcher (Auto-Fix Tools) correct the finished letters. If you change the wording, font, height or transform, the letters are made anew and these corrections are lost: run those tools last.',
  // chars: the characters with blanks between them
  missingChars_one: '{{fontFamily}} has no {{chars}}. It is not sewn. Pick a font that has it.',
  missingChars_other: '{{fontFamily}} has no {{chars}}. They are not sewn. Pick a font that has them.',
  heightIsEm: "{{height}} mm · capitals {{capitals}} mm. The Height is the font's em, not its letters.",
  lettersTouch:
    'At {{spacing}} mm the thread of neighbouring letters touches or overlaps: normally 0.2 mm of cloth stays between them, and −0.6 mm closes that gap.',
  fittedBetweenAngles:
    'The wording is fitted between the two angles: the space between the letters opens or closes to fill the span. The preset Transform is off while it is on an arc.',
  longerThanArc:
    "At this height and width the wording is {{degrees}}° longer than the span and runs past both ends. Its letters can't sit any closer. Widen the span, or lower the height or width.",
  reverseLine: 'Reverse the line',
  takeOffLine: 'Take off the line',
  lineIsGuide:
    "The wording follows the line, which is kept as a guide that does not sew: select the lettering and drag the line's nodes on the canvas to reshape it.",
  longerThanLine:
    'The wording is {{mm}} mm longer than the line and runs on past its end. Lengthen the line, or lower the height or spacing.',
  // pair: two letters; pairs: "K and E, E and R"
  pairOfLetters: '{{first}} and {{second}}',
  bendBringsTogether:
    'The bend pushes letters into each other: {{pairs}} touch. Lower the Intensity, open the letter spacing, or narrow the width.',
  putBack: 'Put back',
  addedEveryWordSpaceTop: 'Added at every word space, on top of the space itself and the letter spacing.',
  alignLines: {
    left: 'Align lines left',
    center: 'Centre the lines',
    right: 'Align lines right',
  },
  arc: 'Arc',
  baselineSpacingBetweenLinesLetter: 'Baseline spacing between lines, % of letter height',
  below: 'Below',
  below4mmStitchableMinimumMay: 'Below the ~4 mm stitchable minimum. It may not sew cleanly.',
  capitals: 'Capitals',
  centre: 'Centre',
  centreLettersBaseline: "From the centre to the letters' baseline.",
  centreX: 'Centre X',
  centreY: 'Centre Y',
  centred: 'Centred',
  changesApplyAsYouMake: 'Changes apply as you make them. Ctrl+{{key.undo}} undoes each.',
  circleSCentreFrameS: "The circle's centre, from the frame's left edge.",
  circleSCentreFrameS2: "The circle's centre, from the frame's top edge.",
  end: 'End',
  fitWordingBetweenTwoAngles: 'Fit the wording between two angles on a circle',
  fontfamilyAsSaved: '{{fontFamily}} (as saved)',
  heightFontSCapitalsSew:
    "The height this font's capitals sew at this Height. Type a capital height to set the Height from it.",
  insideLettersHangInsideCircle:
    'Inside. The letters hang inside the circle and read left to right along the bottom',
  intensity: 'Intensity',
  letterWidthAsFontS: "Letter width as a % of the font's own (condensed below 100, expanded above)",
  // v: the reason
  letteringCouldNotRebuiltV: 'The lettering could not be rebuilt: {{v}}',
  letteringSEmHeightCapitals: "The lettering's em height. Its capitals are shorter: see Capitals.",
  letters: 'Letters',
  lettersHangBelowLine: 'The letters hang below the line',
  lettersStandLine: 'The letters stand on the line',
  line: 'Line',
  lineSpacing: 'Between lines',
  lineRunsThroughMiddleLetters: 'The line runs through the middle of the letters',
  nameNotInstalled: '{{name}} (not installed)',
  noLetteringDesignYet: 'No lettering in this design yet.',
  noWording: '(text)',
  notVerticalLettering: 'Not for vertical lettering',
  offWhileLetteringArc: 'Off while the lettering is on an arc',
  offWhileLetteringLine: 'Off while the lettering is on a line',
  outsideLettersStandCircleRead:
    'Outside. The letters stand on the circle and read clockwise (the top of a badge)',
  radius: 'Radius',
  readComputerSFontsAgain: "Read this computer's fonts again (for a font installed while the app is open)",
  refreshFonts: 'Refresh fonts',
  refreshing: 'Refreshing…',
  reverseLetteringAlongLineMoves: "Reverse the lettering along the line (it moves to the line's other side)",
  rotate: 'Rotate',
  rotationWholeLetteringClockwise: 'Rotation of the whole lettering, clockwise.',
  setArcRadiusAngles: 'Set on an arc by radius and angles',
  setArcSits: 'Set by the arc it sits on',
  setLineSits: 'Set by the line it sits on',
  showLetteringSOwnSettings: "Show the lettering's own settings again",
  side: 'Side',
  sizeSpacing: 'Size & spacing',
  start: 'Start',
  starts: 'Starts',
  takeLetteringOffLineStraight:
    "Take the lettering off the line, straight at the line's start (Ctrl+{{key.undo}} undoes)",
  textEnterNewLine: 'Text (Enter for a new line)',
  typeWordingLetteringNeedsLeast: 'Type the wording: lettering needs at least one character.',
  updatingTheLettering: 'Updating the lettering…',
  whereWordingEndsDegreesClockwise: "Where the wording ends, in degrees clockwise from 12 o'clock.",
  whereWordingStartsDegreesClockwise: "Where the wording starts, in degrees clockwise from 12 o'clock.",
  width: 'Width',
  word: 'Between words',
  wording: 'Wording',
  wordingCentredLine: 'The wording is centred on the line',
  wordingEndsEndLine: 'The wording ends at the end of the line',
  wordingStartsStartLine: 'The wording starts at the start of the line',
}

/**
 * A group of one text still needs an export name of its own, because the name is part of the path
 * by which the text is found: textColourCone.threadColour. The name must also be unique among the
 * modules that index.ts passes on with "export *". If two of them export the same name, TypeScript
 * reports the clash, and by the rules of JavaScript modules neither one is passed on under that
 * name. The key inside the braces has no such limit and may occur in other groups as well, as
 * "width" does in textTab and in sewAttributePanel.
 */
export const textColourCone = {
  threadColour: 'Thread colour',
}

/**
 * The reason is placed after the colon and ends the sentence, with no full stop added behind it.
 * It should therefore read as the tail of a sentence: "access denied" gives "The font list could
 * not be read: access denied". An empty reason would leave the colon hanging. This group has no
 * phrase of its own for an unknown reason, such as importScreen.unknownError, so some wording has
 * to come in with v. The text is about the list as a whole; a single font that is absent has its
 * own text in textTab.nameNotInstalled.
 */
export const textTool = {
  // v: the reason
  fontListCouldNotRead: 'The font list could not be read: {{v}}',
}

/**
 * The question is put together in two steps. For several words, lengthWordsMap is filled first and
 * its result goes into turnsWhatPlainLetterShapes as "what": the words Happy and Birthday give '2
 * words ("Happy", "Birthday")', and then 'This turns 2 words ("Happy", "Birthday") into plain
 * letter shapes.' A single word skips the first step, which is why that text has no singular form
 * and takes "length", not the "count" that picks plurals. The strong tags must stay paired and be
 * rendered as markup, or they show up as characters. After ungrouping,
 * textTab.letteringWasUngrouped and ctrlZRestores take up the same promise about Undo.
 */
export const letteringUngroupConfirm = {
  // map: the words, each in quotation marks
  lengthWordsMap: '{{length}} words ({{map}})',
  ungroupLettering: 'Ungroup the lettering?',
  // what: the word in quotation marks, or the text above
  turnsWhatPlainLetterShapes: 'This turns {{what}} into plain letter shapes.',
  textPanelNoLongerEdit: 'The Text panel can then no longer change the wording, the font or the spacing.',
  recolourMoveSingleLetter:
    'To recolour or move a single letter you need not ungroup: <strong>Alt+click</strong> the letter.',
  ctrlZUndoesUngroup: 'Ctrl+{{key.undo}} undoes the ungroup.',
  ungroupAnyway: 'Ungroup Anyway',
  keepItEditable: 'Keep It Editable',
}
