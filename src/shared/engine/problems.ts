// What can go wrong in the stitch engine and with files, each as a sentence for the user. The engine's errors carry the
// names with their values, and the main process words them in the user's language: this is their English catalogue.

export const problems = {
  // with an object
  tooThin: 'This object is too thin to sew.',
  tooSmallForBand: 'This object is too small for a band this wide.',
  pointWithoutPlace: 'This object has a point without a place. Draw it again.',
  tooLargeToSew: 'This object is too large to sew: it is more than 2 m long.',

  // with a machine file that is read
  formatUnknown: '"{{extension}}" is no machine file format.',
  formatMissing: 'The name of the file has no extension, so its format is not known.',
  formatNotRead: "{{format}} files can't be read.",
  notThisFormat: 'This is no {{format}} file.',
  noStitchesInFile: 'This file holds no stitches.',
  noStitchFile: 'This file is damaged, or it is no stitch file of this kind.',
  fileCutShort: 'This file is damaged or cut short.',
  stitchesDamaged: 'The stitches in this file are damaged.',
  fileTooLarge: 'This file is too large for a stitch file.',
  moreStitchesThanRead: 'This file has more than {{most, number}} stitches.',
  moreStitchesThanAnyDesign: 'This file claims to hold more stitches than any design has.',

  // with a machine file that is written
  formatNotWritten: "{{format}} files can't be written.",
  formatNotWrittenUse: "{{format}} files can't be written. For the same machines, choose {{instead}}.",
  designEmpty: 'This design has no stitches.',
  outsideEveryHoop: 'A stitch of this design lies outside every hoop.',
  tooManyStitches:
    'This design has {{has, number}} stitches and moves; a {{format}} file holds at most {{most, number}}.',
  tooManyColourBlocks:
    'This design has {{has, number}} colour blocks; a {{format}} file holds at most {{most, number}}.',
  tooManyThreadColours:
    'This design has {{has, number}} thread colours; a {{format}} file holds at most {{most, number}}.',
  cameOutCounted: 'The file came out with {{read, number}} stitches in place of {{written, number}}.',
  cameOutMoved: 'The file came out with stitches in other places.',
  cameOutChanged: 'The file came out with other cuts or thread changes.',

  // with a font
  fontMissing: 'The font file is no longer there.',
  fontDamaged: 'The font file is damaged, or it is no font.',
  fontWithoutFace: 'The font file has no such face.',
  fontWithoutOutlines: 'This font has no outlines to sew: its letters are pictures.',
  embroideryFontUnknown: 'This version has no such embroidery font.',

  // with a picture
  pictureTooLarge:
    'This picture has {{width, number}} × {{height, number}} pixels. At most {{most, number}} million can be read: make it smaller first.',
  pictureFileTooLarge: 'This file is too large for a picture: it has more than {{most, number}} MB.',
  pictureEmpty: 'This picture shows nothing but its background.',
  photoEmpty: 'There is nothing to sew in this part of the photo.',
  chartEmpty: 'This thread chart has no threads.',
  pictureDamaged: 'This is no picture that can be read, or it is damaged.',

  outlinesTangled: 'Outlines cross each other too often to be sewn. Simplify them first.',

  // with a drawing; some of it is read all the same
  drawingDamaged: 'This is no SVG drawing, or it is damaged.',
  drawingTooDetailed:
    'This drawing is too detailed to sew. Simplify it in the program that it was drawn with.',
  drawingText: 'Text was left out. Turn it into outlines in the program that the file was drawn with.',
  drawingPictures: 'Pictures inside the drawing were left out.',
  drawingPatterns: 'Areas filled with a pattern were left out.',
  drawingGradients: 'Gradients became plain colours.',
  drawingEffects: 'Effects such as shadows and blurs were left out.',
  drawingOtherFiles: 'Parts that lie in other files were left out.',

  // with what a format can hold; the file is written all the same
  experimentalFormat: '{{format}} files are experimental: some machines may not take them.',
  otherColoursShown:
    'The machine will show other thread colours after the first. The stitches are not affected.',
  // threads: each with the name of the colour that is shown for it
  nearestColoursShown:
    '{{format}} files know {{colours, number}} colours. The machine will show others for these threads: {{threads}}. Thread it as the design says.',
  largerThanHoops:
    'The design is larger than the largest hoop of {{format}} files, {{width}} × {{height}} mm.',
  noThreadColours: '{{format}} files hold no thread colours.',
  noThreadNames: '{{format}} files hold no thread names.',
  noCuts: '{{format}} files have no cuts: trim the threads between the parts by hand.',
  stopBecomesChange: '{{format}} files have no stops: the machine gets a change to the same thread instead.',
  stopsBecomeChanges:
    '{{format}} files have no stops: the machine gets {{stops}} changes to the same thread instead.',

  // with any file
  fileMissing: 'The file or its folder is not there any more.',
  fileDenied: 'The file is write-protected, or you have no permission for it or its folder.',
  fileIsFolder: 'There is a folder with that name.',
  fileBusy: 'Another program is using the file.',
  fileNameTooLong: 'The name is too long.',
  diskFull: 'The disk is full.',
  diskFailed: 'The disk failed.',
  diskSilent: "The disk doesn't answer. It may be asleep, or no longer connected.",

  // with a request
  tookTooLong: 'This took too long and was stopped.',
  outOfMemory: 'This needs more memory than there is.',
  superseded: 'Superseded by a newer request.',
  requestUnreadable: 'The request can’t be read.',
  methodUnknown: 'The engine has no method "{{method}}".',
  parameterMissing: 'The parameter "{{name}}" is missing.',
  parameterNotNumber: 'The parameter "{{name}}" must be a number.',
  parameterNotPositive: 'The parameter "{{name}}" must be above 0.',
  parameterNotText: 'The parameter "{{name}}" must be a text.',
  parameterNotList: 'The parameter "{{name}}" must be a list.',
  parameterNotRecord: 'The parameter "{{name}}" must be a record.',
  internal: 'Internal error: {{reason}}',
} as const

export type ProblemName = keyof typeof problems

type Placeholders<Text extends string> = Text extends `${string}{{${infer Placeholder}}}${infer Rest}`
  ? (Placeholder extends `${infer Name},${string}` ? Name : Placeholder) | Placeholders<Rest>
  : never

/** The values that the sentence of a problem names; none for most of them. */
export type ProblemValues<Name extends ProblemName> = {
  readonly [Value in Placeholders<(typeof problems)[Name]>]: string | number
}

/** What the system calls the things that happen to files in everyday use. Its own words are no help to the user. */
const FILE_PROBLEMS = {
  ENOENT: 'fileMissing',
  ENOTDIR: 'fileMissing',
  EACCES: 'fileDenied',
  EPERM: 'fileDenied',
  EROFS: 'fileDenied',
  ENOSPC: 'diskFull',
  EDQUOT: 'diskFull',
  EISDIR: 'fileIsFolder',
  EBUSY: 'fileBusy',
  ENAMETOOLONG: 'fileNameTooLong',
  EIO: 'diskFailed',
  ETIMEDOUT: 'diskSilent',
  EHOSTDOWN: 'diskSilent',
  ENOTCONN: 'diskSilent',
} as const

export function fileProblem(error: unknown) {
  const { code } = (error ?? {}) as { code?: keyof typeof FILE_PROBLEMS }
  return code && Object.hasOwn(FILE_PROBLEMS, code) ? FILE_PROBLEMS[code] : null
}
