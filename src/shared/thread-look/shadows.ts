// Where thread takes the light from what lies beside and beneath it. Shadows are soft, so they are worked out on a
// coarser relief than the thread itself.
//
// Here and in the other files that paint, each row is the work of a function of its own. The first pictures depend on it:
// a function that is called often is soon made fast, one that is called once and runs for long is not.
import { blur } from './blur'
import { LIGHT } from './light'
import { BARE_CLOTH, Relief, type ReliefPart, SEEN, type Viewport } from './relief'

/** How far the shadow of the highest thread reaches, in document units. */
const REACH = 10
const FINEST = 1
/** How much a second layer of thread is lifted by the first, in radii. The more there are, the flatter they are pressed. */
const LAYER = 2.2
/** How far towards the light something may stand in its way, in document units. */
const DISTANCES = [1.2, 2.4, 3.8, 5.4, 7.4]
const RADIUS = 1.9
const FLATTER = 0.75
const SOFT = 1.6
const DARKEST = 0.7
/** How high thread stands where it leans over the cloth beside it. */
const BESIDE = 2.2
/**
 * Cloth is dark where thread closes over it: when so much of what lies round it, so near, is thread. In a hole that is wider than a
 * thread, it gets light from all sides, and no thread casts a full shadow on it.
 */
const NEAR = 2.5
const OPEN = 0.3
const CLOSED = 0.8
/** Which of the distances leads from the middle of such a hole to the thread round it. */
const OPPOSITE = 3
const LIT_IN_HOLES = 0.85

/** Cloth that has thread around it is lit by that thread: so high it has to stand on the whole, and so near, in places. */
const LEAST_SURROUND = 0.3
const FURTHEST = 6

export interface Shadows {
  /** On thread, and on the cloth beside and between it: from 0 in full light to 1. */
  readonly onThread: Float32Array
  readonly onCloth: Float32Array
  /** How much light the cloth gets from thread beside it, from 0 to 1, and the colour of that thread: -1 for none. */
  readonly fromThread: Float32Array
  readonly beside: Int32Array
  readonly viewport: Viewport
}

/** How thread stands, on the lattice of the shadows. Only so much of each list as the viewport needs. */
const ground = {
  heights: new Float32Array(0),
  /** How much of it is what lies underneath. */
  lifts: new Float32Array(0),
  isLifted: false,
  surround: new Float32Array(0),
  /** How much of it is thread. */
  covers: new Float32Array(0),
  tops: new Int32Array(0),
}
/** The last answer of `castShadows`: lists of this size are not made anew for every picture. */
const cast = {
  onThread: new Float32Array(0),
  onCloth: new Float32Array(0),
  fromThread: new Float32Array(0),
  beside: new Int32Array(0),
}

function makeRoom(size: number): void {
  if (ground.tops.length >= size) return
  for (const field of ['heights', 'lifts', 'surround', 'covers'] as const)
    ground[field] = new Float32Array(size)
  for (const field of ['onThread', 'onCloth', 'fromThread'] as const) cast[field] = new Float32Array(size)
  ground.tops = new Int32Array(size)
  cast.beside = new Int32Array(size)
}

const liftOf = Float32Array.from(
  { length: 256 },
  (_, stack) => RADIUS * LAYER * Math.log2(Math.max(1, stack)),
)

const coarse = new Relief()

/**
 * From afar, shadows are as fine as the picture, and its own relief tells them how the thread stands: that one must reach
 * so many pixels beyond the picture. Close to it needn't, since a coarser one is laid for them.
 */
export function shadowMargin(scale: number): number {
  return scale > FINEST ? 0 : Math.ceil(REACH * scale) + 2
}

/** `relief` is the one of the picture, `finer` how many samples it has for a pixel, each way. They last until the next call. */
export function castShadows(
  parts: readonly ReliefPart[],
  view: Viewport,
  relief: Relief,
  finer: number,
  lastNeedle?: number,
): Shadows {
  const viewport = view.scale > FINEST ? layCoarsely(parts, view, lastNeedle) : standFrom(relief, finer)
  const { scale, width, height } = viewport
  const size = width * height
  const { heights, lifts, surround, covers, tops } = ground
  const { onThread, onCloth, fromThread, beside } = cast
  blur(heights, width, height, 0.7 * scale)
  if (ground.isLifted) blur(lifts, width, height, 0.7 * scale)
  surround.set(heights.subarray(0, size))
  blur(surround, width, height, 2.6 * scale)
  blur(covers, width, height, NEAR * scale, 1)

  for (const field of [onThread, onCloth, fromThread]) field.fill(0, 0, size)
  beside.fill(-1, 0, size)
  const flat = Math.hypot(LIGHT.x, LIGHT.y)
  const offsets = Int32Array.from(DISTANCES, (distance) => {
    const x = Math.round((LIGHT.x / flat) * distance * scale)
    const y = Math.round((LIGHT.y / flat) * distance * scale)
    return y * width + x
  })
  const least = Float64Array.from(DISTANCES, (distance) => distance * (LIGHT.z / flat) * FLATTER)
  const margin = Math.ceil(Math.max(...DISTANCES) * scale) + 1
  const furthest = Math.min(FURTHEST, margin)
  const castOnRow = (first: number, end: number) => {
    for (let place = first; place < end; place++) {
      const own = heights[place]
      const top = tops[place]
      const lift = lifts[place]
      let highest = 0
      for (let i = 0; i < offsets.length; i++) {
        const other = place + offsets[i]
        let above = heights[other] - least[i]
        if (above <= highest) continue
        // A cover lies smoothly over the edges of what it hides.
        if (tops[other] === top) above -= lifts[other] - lift
        // At its needle holes, thread is pulled down to the cloth, whatever it lies on.
        else if (top === BARE_CLOTH) above -= lifts[other]
        if (above > highest) highest = above
      }
      const around = surround[place]
      onThread[place] = darkness(highest - own, around - own)
      onCloth[place] = darkness(Math.max(highest * 0.7, own - BESIDE), around)
      if (around < LEAST_SURROUND) continue
      fromThread[place] = Math.min(1, (around - LEAST_SURROUND) / RADIUS)
      beside[place] = top >= 0 ? top : colourBeside(tops, place, width, furthest)
    }
  }
  for (let row = margin; row < height - margin; row++) {
    castOnRow(row * width + margin, (row + 1) * width - margin)
  }
  blur(onThread, width, height, 0.8 * scale)
  blur(onCloth, width, height, 0.8 * scale)
  lightHoles(onCloth, covers, margin * (width + 1), size, Math.abs(offsets[OPPOSITE]))
  return { onThread, onCloth, fromThread, beside, viewport }
}

function layCoarsely(parts: readonly ReliefPart[], view: Viewport, lastNeedle?: number): Viewport {
  const scale = FINEST
  // All pictures share one lattice, so that their shadows meet.
  const viewport = {
    left: Math.floor((view.left - REACH) * scale) / scale,
    top: Math.floor((view.top - REACH) * scale) / scale,
    scale,
    width: Math.ceil((view.width / view.scale + 2 * REACH) * scale) + 1,
    height: Math.ceil((view.height / view.scale + 2 * REACH) * scale) + 1,
  }
  coarse.lay(parts, viewport, lastNeedle)
  return standFrom(coarse, 1)
}

/** Takes the mean of so many samples of a relief, each way, for a place of the lattice. */
function standFrom(relief: Relief, finer: number): Viewport {
  const { left, top, scale, width, height } = relief.viewport
  const viewport = { left, top, scale: scale / finer, width: width / finer, height: height / finer }
  makeRoom(viewport.width * viewport.height)
  ground.isLifted = false
  for (let row = 0; row < viewport.height; row++) standInRow(relief, finer, row, viewport.width)
  return viewport
}

function standInRow(
  { viewport, ids, surfaces, stacks, seen }: Relief,
  finer: number,
  row: number,
  width: number,
): void {
  const { heights: stands, lifts, covers, tops } = ground
  const share = 1 / (finer * finer)
  for (let column = 0, place = row * width; column < width; column++, place++) {
    let lift = 0
    let stand = 0
    let top = BARE_CLOTH
    let cover = 0
    for (let sampleRow = 0; sampleRow < finer; sampleRow++) {
      const first = (row * finer + sampleRow) * viewport.width + column * finer
      for (let sample = first; sample < first + finer; sample++) {
        const id = ids[sample]
        if (id === BARE_CLOTH) continue
        top = id
        if (id > BARE_CLOTH) cover++
        lift += liftOf[stacks[sample]]
        stand += surfaces[sample]
      }
    }
    tops[place] = top < 0 ? top : seen[top * SEEN.fields + SEEN.colour]
    covers[place] = cover * share
    lifts[place] = lift * share
    if (lift > 0) ground.isLifted = true
    stands[place] = (lift + RADIUS * stand) * share
  }
}

/** The colour of the thread nearest to a bare place, in its row and column and aslant. */
function colourBeside(tops: Int32Array, place: number, width: number, furthest: number): number {
  for (let away = 1; away <= furthest; away++) {
    const above = place - away * width
    const below = place + away * width
    const found = Math.max(
      tops[above - away],
      tops[above],
      tops[above + away],
      tops[place - away],
      tops[place + away],
      tops[below - away],
      tops[below],
      tops[below + away],
    )
    if (found >= 0) return found
  }
  return -1
}

/** In a hole, there is thread `across` places towards the light and as far away from it. */
function lightHoles(
  onCloth: Float32Array,
  covers: Float32Array,
  margin: number,
  size: number,
  across: number,
): void {
  for (let place = margin; place < size - margin; place++) {
    const inHole = Math.min(covers[place - across], covers[place + across])
    const closed = Math.min(1, Math.max(0, (covers[place] - OPEN) / (CLOSED - OPEN)))
    onCloth[place] = Math.max(closed * closed, (1 - LIT_IN_HOLES * inHole) * onCloth[place])
  }
}

/** By how much stands in the way of the light, and how deep the place lies among what surrounds it. */
const darkness = (blocked: number, depth: number) =>
  Math.min(1, Math.max(0, blocked) / SOFT) * DARKEST + Math.min(0.4, Math.max(0, depth) * 0.16)

/** Where a place of the document lies between those of the lattice. */
export interface Between {
  /** The upper left one of the four around it, and how far it is towards the others. */
  at: number
  shareX: number
  shareY: number
}

/** The colour of the thread that a place lies beside: -1 for none. */
export function colourNear({ beside, viewport }: Shadows, { at, shareX, shareY }: Between): number {
  return beside[at + (shareX >= 0.5 ? 1 : 0) + (shareY >= 0.5 ? viewport.width : 0)]
}

/** What a field holds for a place, evenly between the places of the lattice. */
export function shadowAt(field: Float32Array, { width }: Viewport, { at, shareX, shareY }: Between): number {
  if (shareX === 0 && shareY === 0) return field[at]
  const below = at + width
  return (
    (field[at] * (1 - shareX) + field[at + 1] * shareX) * (1 - shareY) +
    (field[below] * (1 - shareX) + field[below + 1] * shareX) * shareY
  )
}
