/*
 * Turns a design into the text of an SVG file, with a polyline in its own colour for each run from
 * fileRuns. Points and view box stay in the design's units, while width and height are given in
 * millimetres, which makes the size true.
 */
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { designBox, type MachineDesign } from '../../src/shared/machine-files/machine-design'
import { fileRuns } from './read-stitch-file'

/** The thread as lines of an SVG drawing, at its true size. */
export function threadDrawing(design: MachineDesign, title: string): string {
  const { minX, minY, maxX, maxY } = designBox(design)
  // Keeps the outermost lines whole, as half their stroke lies outside the box: 100 units across
  // become 108.
  const edge = 4
  const [left, top, width, height] = [
    minX - edge,
    minY - edge,
    maxX - minX + 2 * edge,
    maxY - minY + 2 * edge,
  ]
  const lines = fileRuns(design).map(({ color, stitches }) => {
    const points = stitches.map(({ x, y }) => `${x},${y}`)
    // A line of one point isn't drawn.
    const drawn = points.length > 1 ? points : [...points, ...points]
    return `<polyline stroke="${color}" points="${drawn.join(' ')}"/>`
  })
  return [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width / UNITS_PER_MM}mm" height="${height / UNITS_PER_MM}mm" viewBox="${left} ${top} ${width} ${height}">`,
    `<title>${title.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</title>`,
    '<g fill="none" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">',
    ...lines,
    '</g>',
    '</svg>',
    '',
  ].join('\n')
}
