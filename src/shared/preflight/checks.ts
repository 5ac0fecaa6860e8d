// Every check, by the code of what it finds. A new check is a line here; the compiler then names what it lacks: the function
// that looks for it, and its words in every language.

/**
 * Where the function of a check stands, and the names of its sentences under `preflight.msg` and `preflight.rem`. The remedy
 * has the name of the message unless told otherwise.
 */
interface Check<Of extends string, Message extends string, Remedy extends string = Message> {
  of: Of
  message: Message
  remedy: Remedy
}

interface Checks {
  'stitch-generation-failed': Check<'design', 'stitchFailed'>
  'long-stitch': Check<'stitches', 'longStitch', 'longStitch' | 'longStitchImported'>
  'coincident-stitches': Check<
    'stitches',
    'coincidentStitches',
    'coincidentStitches' | 'coincidentStitchesImported'
  >
  'short-stitch-clusters': Check<'stitches', 'shortStitchClusters'>
  'short-stitches': Check<'stitches', 'shortStitches'>
  'density-overload': Check<
    'body' | 'stitches',
    'densityOverload' | 'threadPile' | 'tooDense',
    'densityOverload' | 'densityOverloadImported' | 'threadPile' | 'threadPileCrossing' | 'tooDense'
  >
  'sewn-twice': Check<'stitches', 'sewnTwice'>
  'excess-trims': Check<'stitches', 'excessTrims', 'excessTrims' | 'excessTrimsNoTravel'>
  'unclosed-region': Check<'outline', 'unclosedRegion'>
  'unclosed-line': Check<'outline', 'unclosedLine'>
  'degenerate-region': Check<'outline', 'degenerateRegion', 'degenerateRegion' | 'letteringTooSmall'>
  'clustered-needle-holes': Check<'body' | 'stitches', 'clusteredHoles' | 'wornHole'>
  'fill-cannot-cover': Check<'body', 'fillCannotCoverColumn' | 'fillCannotCoverRegion', 'fillCannotCover'>
  'lettering-too-dense': Check<'body', 'letteringTooDense'>
  'fill-rows-too-short': Check<'body', 'fillRowsTooShort'>
  'satin-split': Check<'body', 'satinSplit'>
  'long-satin': Check<'body', 'longSatin'>
  'satin-too-narrow': Check<
    'body',
    'satinTooNarrowColumn' | 'satinTooNarrowRegion',
    'satinTooNarrow' | 'letteringTooSmall'
  >
  'flat-after-puff': Check<'design', 'flatAfterPuff'>
  'applique-incomplete': Check<
    'design',
    'fabricNotLaid' | 'fabricNotCut' | 'sewnUnderFabric',
    'appliqueIncomplete' | 'sewnUnderFabric'
  >
  'outgrown-outline': Check<'design', 'outgrownOutline'>
  'stitches-scaled': Check<'design', 'stitchesScaled'>
  'pattern-left-out': Check<'design', 'patternLeftOut'>
  'puff-open-ends': Check<'body', 'puffOpenEnds'>
  'lettering-letters-touch': Check<'lettering', 'lettersTouch'>
  'hidden-sewn': Check<'window', 'hiddenSewn'>
  'wording-refused': Check<'window', 'refusedWording' | 'newWording', 'refusedWording'>
  'lettering-too-small': Check<'lettering', 'smallLettering'>
  'lettering-incomplete': Check<'lettering', 'missingLetters'>
  'out-of-hoop': Check<
    'design',
    'outOfHoop' | 'outOfHoopMulti',
    'outOfHoop' | 'besideHoop' | 'outOfHoopMulti'
  >
  'hooping-out-of-field': Check<'design', 'hoopingOutOfField'>
}

export type FindingCode = keyof Checks
export type MessageOf<Code extends FindingCode = FindingCode> = Checks[Code]['message']
export type RemedyOf<Code extends FindingCode = FindingCode> = Checks[Code]['remedy']

/** The checks whose functions stand together. */
export type ChecksOf<Of extends string> = {
  [Code in FindingCode]: Extract<Checks[Code]['of'], Of> extends never ? never : Code
}[FindingCode]
