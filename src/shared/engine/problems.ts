// What can go wrong in the stitch engine and with files, each as a sentence for the user. The engine's errors carry the
// names with their values, and the main process words them in the user's language: this is their English catalogue.

export const problems = {
  // with an object
  tooThin: 'This object is too thin to sew.',
  tooSmallForBand: 'This object is too small for a band this wide.',
  pointWithoutPlace: 'One point of this object has no position. Draw it again.',
  tooLargeToSew: 'This object is too large to sew: it is more than 2 m long.',

  // with a machine file that is read
  formatUnknown: '"{{extension}}" is not a machine file format.',
  formatMissing: 'The file name has no extension, so its format is unknown.',
  formatNotRead: "{{format}} files can't be read.",
  notThisFormat: 'This is not a valid {{format}} file.',
  noStitchesInFile: 'There are no stitches in this file.',
  noStitchFile: 'This file is damaged, or is not this kind of stitch file.',
  fileCutShort: 'This file is damaged or cut short.',
  mayBeDamaged: 'This file may be damaged. Check that the design is whole before you sew it.',
  stitchesDamaged: 'The stitches in this file are damaged.',
  fileTooLarge: 'This file is too large to be a stitch file.',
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
  cameOutCounted: 'The file was written with {{read, number}} stitches instead of {{written, number}}.',
  cameOutMoved: 'Some stitches in the written file are in the wrong place.',
  cameOutChanged: 'The trims or thread changes in the written file are wrong.',

  // with a font
  fontMissing: 'The font file is no longer there.',
  fontDamaged: 'The font file is damaged, or is not a font.',
  fontWithoutFace: 'The font file does not contain this style.',
  fontWithoutOutlines: 'This font has no outlines to sew: its letters are pictures.',
  embroideryFontUnknown: 'This embroidery font is not in this version.',

  // with a picture
  pictureTooLarge:
    'This picture has {{width, number}} × {{height, number}} pixels. At most {{most, number}} million can be read: make it smaller first.',
  pictureFileTooLarge: 'This file is too large for a picture: it is over {{most, number}} MB.',
  pictureEmpty: 'This picture shows nothing but its background.',
  photoEmpty: 'There is nothing to sew in this part of the photo.',
  chartEmpty: 'This thread chart has no threads.',
  pictureDamaged: "This picture is damaged, or in a format that can't be read.",

  outlinesTangled: 'Outlines cross each other too often to be sewn. Simplify them first.',

  // with a drawing; some of it is read all the same
  drawingDamaged: 'This is not an SVG drawing, or it is damaged.',
  drawingTooDetailed: 'This drawing is too detailed to sew. Simplify it in the program it was drawn in.',
  drawingText: 'Text was left out. Convert it to outlines in the program the file was drawn in.',
  drawingPictures: 'Pictures inside the drawing were left out.',
  drawingPatterns: 'Areas filled with a pattern were left out.',
  drawingGradients: 'Gradients became plain colours.',
  drawingEffects: 'Effects such as shadows and blurs were left out.',
  drawingOtherFiles: 'Parts stored in other files were left out.',

  // with what a format can hold; the file is written all the same
  experimentalFormat: '{{format}} files are experimental: some machines may not take them.',
  otherColoursShown:
    'The machine will show other thread colours after the first. The stitches are not affected.',
  // threads: each with the name of the colour that is shown for it
  nearestColoursShown:
    '{{format}} files can show only {{colours, number}} colours. The machine will show others for these threads: {{threads}}. Thread it as the design says.',
  fewerNeedles:
    '{{format}} files know {{needles}} needles, and this design has {{has}} threads: the machine will stop wherever a needle needs another thread.',
  largerThanHoops:
    'The design is larger than the largest hoop of {{format}} files, {{width}} × {{height}} mm.',
  farFromMiddle:
    'The design fits the largest hoop of {{format}} files, {{width}} × {{height}} mm, but lies too far from its middle. Move it there, and write the file again.',
  liesAcrossHoop:
    'Machines for {{format}} files take their hoop of {{width}} × {{height}} mm upright, and the design lies across it. If yours asks for a larger one, turn the hoop and the design by 90° and export again.',
  noThreadColours: '{{format}} files hold no thread colours.',
  noThreadNames: '{{format}} files hold no thread names.',
  noCuts: '{{format}} files have no trims: cut the threads between the parts by hand.',
  stopBecomesChange:
    '{{format}} files have no stops: the machine gets a change of thread instead. Keep the thread that is already on it. It may show another colour before or after that: thread your own.',
  stopsBecomeChanges:
    '{{format}} files have no stops: the machine gets {{stops}} changes of thread instead. Keep the thread that is already on it. It may show another colour before or after that: thread your own.',

  // with any file
  fileMissing: 'The file or its folder is no longer there.',
  fileDenied: 'The file is write-protected, or you have no permission for it or its folder.',
  fileIsFolder: 'There is a folder with that name.',
  fileBusy: 'Another program is using the file.',
  fileNameTooLong: 'The name is too long.',
  fileNameGarbled:
    "The name of this file was written in another character set and can't be used. Give the file another name.",
  fileNameRefused:
    "The disk doesn't take this name. Leave out quotation marks and the characters : ? * < > |",
  diskFull: 'The disk is full.',
  diskFailed: 'The disk failed.',
  diskSilent: "The disk isn't responding. It may be asleep, or no longer connected.",

  // with a request
  tookTooLong: 'This took too long and was stopped.',
  outOfMemory: 'There is not enough memory for this.',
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
  // Linux takes any name, and the memory sticks that machines read do not.
  EINVAL: 'fileNameRefused',
  EIO: 'diskFailed',
  ETIMEDOUT: 'diskSilent',
  EHOSTDOWN: 'diskSilent',
  ENOTCONN: 'diskSilent',
  ENODEV: 'diskSilent',
  ENXIO: 'diskSilent',
  EHOSTUNREACH: 'diskSilent',
  ENETUNREACH: 'diskSilent',
  ENETDOWN: 'diskSilent',
  ECONNRESET: 'diskSilent',
  // ESTALE, for which Node has no name: the server of a network folder was started anew. Macs have another number for it.
  'Unknown system error -116': 'diskSilent',
  'Unknown system error -70': 'diskSilent',
  // What Windows says of a stick that was pulled out, a server that is gone, and OneDrive when that doesn't run.
  UNKNOWN: 'diskSilent',
} as const

/** What a name has in place of bytes that are no text to this system. By that name there is no file. */
const UNREADABLE_SIGN = '\ufffd'

export function fileProblem(error: unknown) {
  const { code, path } = (error ?? {}) as { code?: keyof typeof FILE_PROBLEMS; path?: string }
  if (code === 'ENOENT' && path?.includes(UNREADABLE_SIGN)) return 'fileNameGarbled'
  return code && Object.hasOwn(FILE_PROBLEMS, code) ? FILE_PROBLEMS[code] : null
}
