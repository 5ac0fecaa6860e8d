// Digitizing a whole folder of images.

export const batch = {
  alreadyRunning: 'A batch is already running.',
  noColors: 'No colours were found in this picture.',
  noShapes: 'No shapes were found in this picture.',
  noUsableShapes: 'Everything in this picture is too small to sew.',
  svgNoRegions: 'No stitchable regions in this SVG. It may hold only text, images or gradients.',
  svgTooSmall: 'Every region in this SVG was too small to sew.',
  svgNoObjects: 'No region of this SVG could be made into an object.',
  artboardNote:
    'Its first object lies behind all the others: if it is only the background, delete it, or the whole area is sewn.',
  cannotReadFolder: 'Cannot read input folder: {{detail}}',
  noInputFiles: 'No PNG, JPG, BMP or SVG files found in the input folder.',
  nothingToExport: 'No stitchable shapes after processing. Nothing to export.',
  unstitched_one: '{{count}} object could not be stitched and is missing from the {{format}} file.',
  unstitched_other: '{{count}} objects could not be stitched and are missing from the {{format}} file.',
}
