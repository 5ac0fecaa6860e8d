// An artwork as the import screen asks for it, and how near the result comes.
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { vectorizeRegions } from '../../sidecar/pictures/borders/vectorize-regions'
import { segmentImage } from '../../sidecar/pictures/colours/segment-image'
import { smoothCurvedOutline } from '../../src/shared/geometry/curved-outline'
import type { Point } from '../../src/shared/geometry/point'
import { hexToRgb, labDistance, type Rgb, rgbToLab } from '../../src/shared/threads/colour'
import { THREAD_WIDTH_MM } from '../../src/shared/threads/thread-width'
import { assignColorRoles, backgroundColour } from '../../src/shared/tracing/traced/colour-roles'
import { traceFields } from '../../src/shared/tracing/traced/trace-fields'
import type { TracedRegion } from '../../src/shared/tracing/traced/traced-picture'
import type { Artwork } from './artworks'
import { drawArtwork } from './spoiled'

export async function traceArtwork(file: string, { colours, longerSideMm, role }: Artwork) {
  const found = await segmentImage({ image_path: file, max_colors: colours })
  const color_roles = assignColorRoles(found.colors).map((entry) =>
    role && entry.role === 'fill' ? { ...entry, role } : entry,
  )
  const fields = traceFields({ finishedMm: longerSideMm })
  const { shapes } = await vectorizeRegions({ image_path: file, color_roles, ...fields })
  return { found, page: backgroundColour(found.colors) as string, shapes }
}

/** Rings as curves, in tenths of a millimetre or finer, so that the steps of the curve are the application's. */
const CURVE_SCALE = 4

export function regionPath(context: SKRSContext2D, shape: TracedRegion, scale: number): void {
  const ring = (points: readonly Point[], corners: readonly number[] = []) => {
    if (shape.role === 'outline') {
      for (const { x, y } of points) context.lineTo(x * scale, y * scale)
      context.closePath()
      return
    }
    const placed = points.map(({ x, y }) => ({ x: x * CURVE_SCALE, y: y * CURVE_SCALE }))
    const curve = smoothCurvedOutline(placed, true, corners, shape.corners_explicit)
    curve.forEach(({ x, y }, i) => {
      const [px, py] = [(x / CURVE_SCALE) * scale, (y / CURVE_SCALE) * scale]
      if (i === 0) context.moveTo(px, py)
      else context.lineTo(px, py)
    })
    context.closePath()
  }
  context.beginPath()
  ring(shape.points, shape.corner_nodes)
  shape.holes?.forEach((hole, i) => {
    ring(hole, shape.hole_corner_nodes?.[i])
  })
}

/** Each region in its own colour. */
export function drawRegions(context: SKRSContext2D, shapes: readonly TracedRegion[], scale: number): void {
  for (const shape of shapes) {
    regionPath(context, shape, scale)
    context.fillStyle = shape.hex
    context.strokeStyle = shape.hex
    if (shape.role === 'outline') context.stroke()
    else context.fill('evenodd')
  }
}

const FINE = 3

/** Of every true colour, the overlap of its area in the artwork and as traced: 1 is perfect. */
export function colourOverlaps(artwork: Artwork, page: string, shapes: readonly TracedRegion[]) {
  const truth = drawArtwork(artwork, FINE, true)
  const traced = createCanvas(truth.width, truth.height)
  const context = traced.getContext('2d')
  context.fillStyle = page
  context.fillRect(0, 0, traced.width, traced.height)
  // A thread goes along both sides of a stroke.
  context.lineWidth = (THREAD_WIDTH_MM * Math.max(traced.width, traced.height)) / artwork.longerSideMm
  context.lineJoin = 'round'
  for (const shape of shapes) {
    regionPath(context, shape, FINE)
    context.fillStyle = shape.hex
    context.strokeStyle = shape.hex
    if (shape.role === 'outline') context.stroke()
    else context.fill('evenodd')
  }
  const true_ = truth.getContext('2d').getImageData(0, 0, truth.width, truth.height).data
  const found = context.getImageData(0, 0, truth.width, truth.height).data
  const trueColours = commonColours(true_)
  const tracedColours = [...new Set([page, ...shapes.map(({ hex }) => hex)])].map(hexToRgb)
  const stands = tracedColours.map((colour) => nearest(trueColours, colour))
  const both = new Float64Array(trueColours.length)
  const either = new Float64Array(trueColours.length)
  const value = (data: Uint8ClampedArray, at: number) => (data[at] << 16) | (data[at + 1] << 8) | data[at + 2]
  const places = (colours: readonly Rgb[]) =>
    new Map(colours.map(({ r, g, b }, i) => [(r << 16) | (g << 8) | b, i]))
  const [trueNames, tracedNames] = [places(trueColours), places(tracedColours)]
  // the blended edges of both drawings say nothing
  for (let at = 0; at < true_.length; at += 4) {
    const a = trueNames.get(value(true_, at))
    const traced = tracedNames.get(value(found, at))
    if (a === undefined || traced === undefined) continue
    const b = stands[traced]
    either[a]++
    if (a === b) both[a]++
    else either[b]++
  }
  return trueColours.map(({ r, g, b }, i) => ({ colour: `${r},${g},${b}`, overlap: both[i] / either[i] }))
}

/** The colours that cover more than a thousandth of a clean picture. */
function commonColours(data: Uint8ClampedArray): Rgb[] {
  const counts = new Map<number, number>()
  for (let at = 0; at < data.length; at += 4) {
    const value = (data[at] << 16) | (data[at + 1] << 8) | data[at + 2]
    counts.set(value, (counts.get(value) ?? 0) + 1)
  }
  return [...counts]
    .filter(([, count]) => count > data.length / 4 / 1500)
    .map(([value]) => ({ r: value >> 16, g: (value >> 8) & 255, b: value & 255 }))
}

function nearest(colours: readonly Rgb[], colour: Rgb): number {
  const lab = rgbToLab(colour)
  const distances = colours.map((other) => labDistance(rgbToLab(other), lab))
  return distances.indexOf(Math.min(...distances))
}

export const nodeCount = (shapes: readonly TracedRegion[]): number =>
  shapes.reduce((sum, { points, holes = [] }) => sum + points.length + holes.flat().length, 0)
