// Converting, digitizing and exporting files.

export const convertScreen = {
  subtitle: 'Convert files between formats.',
  files: 'Files',
  dropHere: 'Drop embroidery files or a folder here',
  // formats: the extensions of some
  accepts: 'Accepts {{formats}} and {{more}} more, including read-only formats.',
  failed: 'Failed',
  hint: 'Without overwrite, new files get a numbered suffix. Stitches are re-encoded, not re-digitized.',
  maximise: 'Maximize',
  restore: 'Restore',
  start: 'Start',
  verifiedByReading: 'verified by re-reading',
  addFiles: 'Add Files…',
  addFolder: 'Add Folder…',
  addLeastOneFile: 'Add at least one file',
  added_one: 'Added {{count, number}} file.',
  added_other: 'Added {{count, number}} files.',
  addedFromFolder_one: 'Added {{count, number}} file from “{{folder}}”.',
  addedFromFolder_other: 'Added {{count, number}} files from “{{folder}}”.',
  cancelled_one: 'Cancelled, {{count, number}} not started',
  cancelled_other: 'Cancelled, {{count, number}} not started',
  chooseDestinationFolder: 'Choose a destination folder',
  chooseLeastOneOutputFormat: 'Choose at least one output format',
  clear: 'Clear',
  continueConverting: 'Continue converting',
  conversionAlreadyRunning: 'A conversion is already running',
  conversionCouldNotStarted: 'The conversion could not be started.',
  convertEmbroideryFiles: 'Convert Embroidery Files',
  convertingVLength: 'Converting {{v}} of {{length}}…',
  destinationFolder: 'Destination folder',
  fewerFormats: 'Fewer formats',
  fileCount_one: '{{count, number}} file',
  fileCount_other: '{{count, number}} files',
  filesToOutputs: '{{files}} → {{outputs}}',
  doubtful_one: '{{count, number}} may be damaged',
  doubtful_other: '{{count, number}} may be damaged',
  filesWritten_one: '{{count, number}} file written',
  filesWritten_other: '{{count, number}} files written',
  folderNotRead: '“{{folder}}” could not be read and is left out. {{reason}}',
  includeSubFolders: 'Include sub-folders',
  keepFolderStructure: 'Keep folder structure',
  lengthMoreMachineFormats: '{{length}} more machine formats',
  maximiseConverterWindow: 'Maximize the converter window',
  noEmbroideryFilesFoundFolder: 'No embroidery files found in {{folder}}.',
  noFilesSelected: 'No files selected',
  noFolderChosen: 'No folder chosen',
  notMachineFiles: 'Not machine files',
  drawn: {
    png: 'picture',
    svg: 'thread lines',
  },
  nothingIsRunning: 'Nothing is running',
  options: 'Options',
  outputCount_one: '{{count, number}} output file',
  outputCount_other: '{{count, number}} output files',
  outputFormats: 'Output formats',
  overwriteExistingFiles: 'Overwrite existing files',
  pause: 'Pause',
  pauseAfterCurrentFileFinishes: 'Pause after the current file finishes',
  pausedProcessedLength: 'Paused: {{processed}} of {{length}}',
  ready: 'Ready',
  // files, outputs: the texts of fileCount and outputCount
  readyToConvert: 'Ready: {{files}}, {{outputs}}',
  removeList: 'Remove from the list',
  restoreConverterWindow: 'Restore the converter window',
  resume: 'Resume',
  itemsSkipped_one: '{{count, number}} item skipped (not a supported embroidery format).',
  itemsSkipped_other: '{{count, number}} items skipped (not a supported embroidery format).',
  sourcecolorsCol: '{{sourceColors}} col',
  startConverting: 'Start converting',
  stopAfterCurrentFileFinishes: 'Stop after the current file finishes',
  stopConversionBeforeClosing: 'Stop the conversion before closing',
  stopped5000FilesAdd: 'Stopped at {{most, number}} files. Add sub-folders separately for the rest.',
  subFolderPerOutputFormat: 'Sub-folder per output format',
  succeededTotalConverted: '{{succeeded}} of {{total}} converted',
  tolocalestringSt: '{{count, number}} st',
  alreadyInList_one: '{{count, number}} file was already in the list.',
  alreadyInList_other: '{{count, number}} files were already in the list.',
  writtenFormatCannotReadBack: 'written (this format cannot be read back to verify)',
}

/**
 * The plural form of succeeded follows count, which is the number of files in the run, not the
 * number that succeeded. With succeeded 1 and count 5 the text is "1 of 5 files succeeded"; with
 * succeeded 0 and count 1 it is "0 of 1 file succeeded". Failures are counted apart, in
 * failedFailed. The hint takes size with its unit already attached, so no unit may be added after
 * it. It describes scaling by the longer side: at 100 mm, a design twice as wide as it is tall
 * comes out 100 by 50 mm. It also names the file types read, the two files per design and the
 * numeric suffix, so it must be kept in step with the batch itself.
 */
export const batchScreen = {
  start: 'Start Batch',
  // size: with its unit
  hint: 'Every PNG, JPG, BMP and SVG in the input folder is digitized: a picture is traced, an SVG’s shapes are used as they are, as Import SVG uses them on the canvas. Each design is scaled so its longer side is {{size}}. Results are saved to the output folder (one .qndl + one export file per design). Existing files with the same name get a numeric suffix rather than being overwritten. A batch log is kept in the app’s log folder.',
  processed: '{{processed}} of {{total}}',
  succeeded_one: '{{succeeded}} of {{count}} file succeeded',
  succeeded_other: '{{succeeded}} of {{count}} files succeeded',
  logSaved: 'Log saved to: {{file}}',
  starting: 'Starting…',
  stopping: 'Stopping…',
  failedFailed: '{{failed}} failed',
  batchDigitizeFolder: 'Batch Digitize Folder',
  inputFolder: 'Input folder',
  noFolderSelected: 'No folder selected',
  outputFolder: 'Output folder',
  exportFormat: 'Export format',
  designSize: 'Design size',
  longerSideEveryDesignRun: 'The longer side of every design in this run',
  chooseInputFolderOutputFolder: 'Choose an input folder and an output folder first',
  digitizeEveryImageInputFolder: 'Digitize every image in the input folder and write it to the output folder',
}

/**
 * Covers a batch that never got going, unlike batchScreen.failedFailed, which counts single files
 * that failed within a run. It has no placeholder, so the reason for the failure is not part of
 * the text; the user is sent to "both folders" instead, meaning the input and output folders named
 * in batchScreen.
 */
export const batch = {
  batchFailed: 'The batch could not be started. Check both folders, then try again.',
}

/**
 * Several sentences are built in two steps, because one key can follow only one count.
 * problemCount and warningCount are rendered first, each with its own plural, and their texts are
 * then put into preflightFoundBoth: 2 and 1 give "Preflight found 2 problems and 1 warning. You
 * can still export." When one kind is absent, the sentence naming only the other fits. The <0>
 * pairs mark the words the caller wraps in an element and must survive translation. In the hooping
 * text trim and trim2 are both base names: with "logo" in each, the files are logo-1, logo-2 and
 * logo-hooping-guide.pdf.
 */
export const exportDesignScreen = {
  browse: 'Browse…',
  export: 'Export',
  designFile: 'Quendle Studio design',
  realisticPicture: 'Realistic picture',
  // beside a file that goes with machine files: size, colours and stops for whoever sews them
  productionSheet: 'Production sheet',
  eachFormatOwnFile:
    'Each selected format is written to its own file (e.g. logo.pes, logo.dst). Existing files with the same name get a numeric suffix rather than being overwritten.',
  objectsMissing_one:
    '{{count}} object could not be stitched and is missing from the stitch files. See Preflight.',
  objectsMissing_other:
    '{{count}} objects could not be stitched and are missing from the stitch files. See Preflight.',
  alsoInclude: 'Also include',
  baseFilename: 'Base filename',
  machineWaits_one: 'The machine waits {{count}} time',
  machineWaits_other: 'The machine waits {{count}} times',
  waitsForThreads: 'Otherwise it waits for a thread change',
  checkingTheDesign: 'Checking the design…',
  preflightFoundNothing: 'Preflight found no problems. This design should sew.',
  // problems, warnings: the texts of problemCount and warningCount
  preflightFoundBoth: 'Preflight found <0>{{problems}}</0> and <0>{{warnings}}</0>. You can still export.',
  preflightFoundProblems: 'Preflight found <0>{{problems}}</0>. You can still export.',
  preflightFoundWarnings: 'Preflight found <0>{{warnings}}</0>. You can still export.',
  problemCount_one: '{{count}} problem',
  problemCount_other: '{{count}} problems',
  warningCount_one: '{{count}} warning',
  warningCount_other: '{{count}} warnings',
  design: 'design',
  designLaidOutSummaryEach2:
    'The design is laid out in {{summary}}: each machine format is written as {{trim}}-1, -2 … in sew order, with {{trim2}}-hooping-guide.pdf beside them.',
  designLaidOutSummaryOff:
    'The design is laid out in {{summary}}. While this is off, each machine format holds the whole design in one file.',
  exportAnyway: 'Export anyway',
  exportDesign: 'Export Design',
  exporting: 'Exporting…',
  formats: 'Formats',
  hoopings: 'Hoopings',
  noFormatsWereWrittenSuccessfully: 'No formats were written successfully. See errors below.',
  // what: the text of whatHooping or whatPosition
  oneFilePerWhatHooping: 'One file per {{what}}, with a hooping guide',
  whatHooping: 'hooping',
  whatPosition: 'position',
}

/**
 * One design goes out at several sizes, and the texts explain what changes between them. A design
 * 100 mm on its longer side with a target of 50 mm has its shapes halved, while the stitches are
 * made anew at the same density, so the smaller file holds fewer stitches instead of the same ones
 * packed closer. That is also why objectsMissing speaks of "this size": an object may sew at one
 * size and not at another. Sizes are entered in mm, but the file name carries a size text such as
 * "2in": name logo with first 2in gives logo_2in.pes.
 */
export const exportSetScreen = {
  // <0>: the words that count
  eachSizeAnew:
    'Exports the current design once per size below, each as a <0>.pes</0> scaled so its <0>longer side</0> equals the target size. Stitch density is preserved across every size (the geometry scales; stitches regenerate at the same density).',
  // side: with its unit; label: the same in inches
  currentLongerSide: 'Current design longer side: <0>{{side}}</0> ({{label}}).',
  sizeMm: 'Size {{number}}',
  // name: the base name; first, second: sizes, such as "2in"
  fileNames:
    'Files are written as <0>{{name}}_{{first}}.pes</0>, <0>{{name}}_{{second}}.pes</0>, …: existing files get a numeric suffix rather than being overwritten.',
  objectsMissing_one: '{{count}} object could not be stitched at this size and is missing',
  objectsMissing_other: '{{count}} objects could not be stitched at this size and are missing',
  addSize: '+ Add size',
  exportAsSet: 'Export As Set',
  exportSizes_one: 'Export {{count}} size',
  exportSizes_other: 'Export {{count}} sizes',
  noSizesWereExportedSee: 'No sizes were exported. See the per-size errors below.',
  removeThisSize: 'Remove this size',
  saveAsDefault: 'Save as default',
  savedAsDefault: 'Saved as default',
  sizesMmLargerDimension: 'Sizes (mm, longer side)',
}

/**
 * Two kinds of setting meet on this screen, and the texts keep them apart: branding is remembered
 * for the next export, whereas the choice to print the notes is saved with the design. In
 * blankVBusinessName the angle brackets around "business name" are words for the user to read, not
 * a numbered tag like the <0> used in other screens, and v supplies the year before them. The
 * slice text adds its own ellipsis, so the caller passes only the opening words of the notes. In
 * unprintedLetters, chars lists the letters that come out as "?" in the PDF.
 */
export const exportPdfScreen = {
  addDesignSNotesAfter: "Add the design's notes after the colour chart. Saved with the design.",
  // v: this year
  blankVBusinessName: 'Blank = "© {{v}} <business name>"',
  businessName: 'Business name',
  chooseImage: 'Choose image…',
  copyrightLine: 'Copyright line',
  designHasNoNotes: 'This design has no notes.',
  eGYourEmbroideryCo: 'e.g. Your Embroidery Co.',
  exportDesignInfoPDF: 'Export Design Info PDF',
  exportPDF: 'Export PDF',
  hint: 'Builds a professional spec sheet: design details, Solid / Stitch / Realistic previews (captured automatically from the canvas) and the full colour & thread chart. The design’s notes follow when they are switched on below. Your branding below is remembered for next time.',
  logo: 'Logo',
  logoPreview: 'Logo preview',
  pdf: '.pdf',
  printPDF: 'Print in this PDF',
  remove: 'Remove',
  // slice: how the notes begin
  slice: '{{slice}}…',
  // chars: letters, such as "ก ข"
  unprintedLetters: 'Printed as “?”, because no font on this computer has them: {{chars}}',
  websiteContact: 'Website / contact',
  websiteExample: 'www.example.com · hello@example.com',
  writeSome: 'Write some…',
}

/**
 * The choice to print the notes is worded twice, here and in exportPdfScreen, where it reads
 * "Print in this PDF" because that dialog is already about one PDF. Both places say that the notes
 * come after the colour chart, as does exportPdfScreen.hint, so a change to the order of the PDF
 * touches all three texts. Closing with Esc keeps what was typed, and closeEscNotesKept says so
 * because in many dialogs Esc throws changes away. The notes live in the design's own .qndl file,
 * so they travel with it.
 */
export const designNotesBox = {
  anythingRememberAboutDesignCustomer:
    'Anything to remember about this design. The customer, the garment, threads to change, the stabilizer…',
  closeEscNotesKept: 'Close (Esc). Notes are kept.',
  designNotes: 'Design notes',
  includeTheseNotesDesignInfo: 'Include these notes in the Design Info PDF, after the colour chart',
  printDesignInfoPDF: 'Print in the Design Info PDF',
  savedDesignQndlFile: 'Saved with this design, in its .qndl file.',
}

/**
 * Two separate ways in which turning a picture into JPEG bytes can fail. A browser canvas gives no
 * 2D context when it cannot provide one, and then there is nothing to draw on, whatever the
 * picture. The other message concerns the picture itself: data that cannot be decoded gives no
 * image to draw. Keeping them apart tells whoever reads the error whether to try another image or
 * look at the environment. Neither text has a placeholder, so no file name or further detail
 * appears in them.
 */
export const dataUrlToJpegBytes = {
  canvas2DContextUnavailable: 'Canvas 2D context unavailable',
  couldNotDecodeImage: 'Could not decode the image',
}
