// What each colour has of the picture's border: by it the page is told from what was drawn.

import type { Box } from '../../../../src/shared/geometry/box'
import type { SegmentedColor } from '../../../../src/shared/tracing/traced/traced-picture'
import type { Raster } from '../../picture-file'
import { NO_COLOUR } from '../pixels/growing'
import { RIM, straightContacts } from './straight-contacts'

type Size = Pick<Raster, 'width' | 'height'>
export type BorderShare = Pick<
  SegmentedColor,
  'edge_share' | 'corners' | 'box_share' | 'sides' | 'outline_share'
>

/** What goes on from a corner for this share of the way to the middle, but not along the sides, is an arm of a saltire. */
const ARM = 0.75

/** `shown` names for each colour the one that stands for it. */
export function borderShares(
  picture: Size,
  pictureLabels: Uint8Array,
  shown: readonly number[],
): BorderShare[] {
  const { size, labels } = plateOf(picture, pictureLabels)
  const { width, height } = size
  const colourAt = (x: number, y: number): number => {
    const label = labels[y * width + x]
    return label === NO_COLOUR ? NO_COLOUR : shown[label]
  }
  // of a flag without a rim, a hair's breadth of what lies beyond it would else be the whole border
  const rim = Math.min(RIM, (Math.min(width, height) - 1) >> 1)
  const [right, bottom] = [width - 1 - rim, height - 1 - rim]
  const atEdge = shown.map(() => 0)
  const reached = shown.map(() => ({ minX: width, minY: height, maxX: -1, maxY: -1 }))
  let edge = 0
  const count = (x: number, y: number) => {
    edge++
    const colour = colourAt(x, y)
    if (colour === NO_COLOUR) return
    atEdge[colour]++
    const box = reached[colour]
    box.minX = Math.min(box.minX, x)
    box.minY = Math.min(box.minY, y)
    box.maxX = Math.max(box.maxX, x)
    box.maxY = Math.max(box.maxY, y)
  }
  for (let x = rim; x <= right; x++) {
    count(x, rim)
    count(x, bottom)
  }
  for (let y = rim + 1; y < bottom; y++) {
    count(rim, y)
    count(right, y)
  }

  /** Of the box round what a colour has of the edge, its share. */
  const filled = (colour: number): number => {
    const { minX, minY, maxX, maxY } = reached[colour]
    let own = 0
    for (let y = minY; y <= maxY; y++) for (let x = minX; x <= maxX; x++) if (colourAt(x, y) === colour) own++
    return own / ((maxX - minX + 1) * (maxY - minY + 1))
  }

  const corners = shown.map(() => 0)
  let clearCorners = 0
  // where two sides meet, the rim is broader
  for (const x of [rim + 1, right - 1]) {
    for (const y of [rim + 1, bottom - 1]) {
      const colour = colourAt(x, y)
      if (colour === NO_COLOUR) clearCorners++
      else if (!isArm(x, y, colour)) corners[colour]++
    }
  }
  function isArm(x: number, y: number, colour: number): boolean {
    const [dx, dy] = [((width - 1) / 2 - x) * ARM, ((height - 1) / 2 - y) * ARM]
    if (colourAt(Math.round(x + dx), y) === colour || colourAt(x, Math.round(y + dy)) === colour) return false
    const steps = Math.ceil(Math.max(Math.abs(dx), Math.abs(dy)))
    for (let step = 1; step <= steps; step++) {
      const way = step / steps
      if (colourAt(Math.round(x + dx * way), Math.round(y + dy * way)) !== colour) return false
    }
    return true
  }

  const sides = straightContacts(size, labels, shown)
  const outline = clearCorners === 4 ? outlineShares(size, colourAt, shown.length) : null
  return shown.map((_, i) => ({
    edge_share: atEdge[i] / edge,
    corners: corners[i],
    ...(atEdge[i] > 0 && { box_share: filled(i) }),
    ...(sides[i].length > 0 && { sides: sides[i] }),
    ...(outline && { outline_share: outline[i] }),
  }))
}

/** A picture that was cut to its plate by hand goes on beyond it by no more than this share of its side. */
const MARGIN = 0.03
/** The plate has half of each of its sides and more: round corners take the rest. */
const LEAST_SIDE = 0.5

/** The picture without the clear margin that a plate may have. */
function plateOf(size: Size, labels: Uint8Array): { size: Size; labels: Uint8Array } {
  const box = plateBox(size, (pixel) => labels[pixel] !== NO_COLOUR)
  if (!box) return { size, labels }
  const [width, height] = [box.maxX - box.minX + 1, box.maxY - box.minY + 1]
  if (width === size.width && height === size.height) return { size, labels }
  const inner = new Uint8Array(width * height)
  for (let y = 0; y < height; y++) {
    const first = (box.minY + y) * size.width + box.minX
    inner.set(labels.subarray(first, first + width), y * width)
  }
  return { size: { width, height }, labels: inner }
}

/** The first and last columns and rows of what has most of all four sides of its picture, or lies a little within them. */
function plateBox(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  isOwn: (pixel: number) => boolean,
): Box | null {
  const margin = (first: number, inward: number, along: number, length: number, depth: number) => {
    for (let line = 0; line <= MARGIN * depth; line++) {
      let own = 0
      for (let place = 0; place < length; place++) if (isOwn(first + line * inward + place * along)) own++
      if (own >= LEAST_SIDE * length) return line
    }
    return Infinity
  }
  const last = width * height - 1
  const box = {
    minX: margin(0, 1, width, height, width),
    minY: margin(0, width, 1, width, height),
    maxX: width - 1 - margin(last, -1, -width, height, width),
    maxY: height - 1 - margin(last, -width, -1, width, height),
  }
  return Object.values(box).every(Number.isFinite) ? box : null
}

/** What each colour has of the outline of a picture that was cut out, as it is seen from all four sides. */
function outlineShares(
  { width, height }: Size,
  colourAt: (x: number, y: number) => number,
  colours: number,
): number[] {
  const counts = new Array<number>(colours).fill(0)
  let all = 0
  const look = (length: number, at: (place: number) => number) => {
    let place = 0
    while (place < length && at(place) === NO_COLOUR) place++
    // what was cut out of a page often keeps a hair's breadth of it
    const colour = place + RIM < length ? at(place + RIM) : NO_COLOUR
    if (colour === NO_COLOUR) return
    counts[colour]++
    all++
  }
  for (let y = 0; y < height; y++) {
    look(width, (x) => colourAt(x, y))
    look(width, (x) => colourAt(width - 1 - x, y))
  }
  for (let x = 0; x < width; x++) {
    look(height, (y) => colourAt(x, y))
    look(height, (y) => colourAt(x, height - 1 - y))
  }
  return counts.map((count) => count / Math.max(1, all))
}
