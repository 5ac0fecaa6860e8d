// Where thread takes the light from what lies beside and beneath it. Shadows are soft, so they are worked out on a
// coarser relief than the thread itself.
import { LIGHT } from './light'
import { BARE, type Frame, Relief, type ReliefPart, SEEN } from './relief'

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
/** How high thread stands where it closes over the cloth, rather than beside it. */
const BETWEEN = 2.2

/** Cloth that has thread around it is lit by that thread: so high it has to stand on the whole, and so near, in places. */
const LEAST_SURROUND = 0.3
const FURTHEST = 4

export interface Shadows {
  /** On thread, and on the cloth beside and between it: from 0 in full light to 1. */
  readonly onThread: Float32Array
  readonly onCloth: Float32Array
  /** How much light the cloth gets from thread beside it, from 0 to 1, and the colour of that thread: -1 for none. */
  readonly fromThread: Float32Array
  readonly beside: Int32Array
  readonly frame: Frame
}

const relief = new Relief()

export function castShadows(parts: readonly ReliefPart[], view: Frame, lastNeedle?: number): Shadows {
  const scale = Math.min(view.scale, FINEST)
  // All pictures share one lattice, so that their shadows meet.
  const frame = {
    left: Math.floor((view.left - REACH) * scale) / scale,
    top: Math.floor((view.top - REACH) * scale) / scale,
    scale,
    width: Math.ceil((view.width / view.scale + 2 * REACH) * scale) + 1,
    height: Math.ceil((view.height / view.scale + 2 * REACH) * scale) + 1,
  }
  relief.lay(parts, frame, lastNeedle)
  const { width, height } = frame
  const { ids, seen, stacks } = relief
  const heights = new Float32Array(width * height)
  /** How much of it is what lies underneath. */
  const lifts = new Float32Array(width * height)
  const tops = new Int32Array(width * height)
  for (let place = 0; place < heights.length; place++) {
    const id = ids[place]
    tops[place] = id < 0 ? id : seen[id * SEEN.fields + SEEN.colour]
    if (id === BARE) continue
    lifts[place] = RADIUS * LAYER * Math.log2(stacks[place])
    heights[place] = lifts[place] + RADIUS * relief.heights[place]
  }
  blur(heights, width, height, 0.7 * scale)
  blur(lifts, width, height, 0.7 * scale)
  const surround = heights.slice()
  blur(surround, width, height, 2.6 * scale)

  const onThread = new Float32Array(width * height)
  const onCloth = new Float32Array(width * height)
  const fromThread = new Float32Array(width * height)
  const beside = new Int32Array(width * height).fill(-1)
  const flat = Math.hypot(LIGHT.x, LIGHT.y)
  const steps = DISTANCES.map((distance) => {
    const x = Math.round((LIGHT.x / flat) * distance * scale)
    const y = Math.round((LIGHT.y / flat) * distance * scale)
    return { offset: y * width + x, least: distance * (LIGHT.z / flat) * FLATTER }
  })
  const margin = Math.ceil(Math.max(...DISTANCES) * scale) + 1
  for (let row = margin; row < height - margin; row++) {
    for (let place = row * width + margin; place < (row + 1) * width - margin; place++) {
      const own = heights[place]
      let highest = 0
      for (const { offset, least } of steps) {
        const other = place + offset
        let above = heights[other] - least
        // A cover lies smoothly over the edges of what it hides.
        if (tops[other] === tops[place]) above -= lifts[other] - lifts[place]
        if (above > highest) highest = above
      }
      onThread[place] = darkness(highest - own, surround[place] - own)
      // Cloth that is seen between threads lies as deep as they are high.
      onCloth[place] = darkness(Math.max(highest * 0.7, own - BETWEEN), surround[place])
      if (surround[place] < LEAST_SURROUND) continue
      fromThread[place] = Math.min(1, (surround[place] - LEAST_SURROUND) / RADIUS)
      beside[place] =
        tops[place] >= 0 ? tops[place] : colourBeside(tops, place, width, Math.min(FURTHEST, margin))
    }
  }
  blur(onThread, width, height, 0.8 * scale)
  blur(onCloth, width, height, 0.8 * scale)
  return { onThread, onCloth, fromThread, beside, frame }
}

/** The colour of the thread nearest to a bare place, in its row and column. */
function colourBeside(tops: Int32Array, place: number, width: number, furthest: number): number {
  for (let away = 1; away <= furthest; away++) {
    const found = Math.max(
      tops[place - away * width],
      tops[place + away * width],
      tops[place - away],
      tops[place + away],
    )
    if (found >= 0) return found
  }
  return -1
}

/** By how much stands in the way of the light, and how deep the place lies among what surrounds it. */
const darkness = (blocked: number, depth: number) =>
  Math.min(1, Math.max(0, blocked) / SOFT) * DARKEST + Math.min(0.4, Math.max(0, depth) * 0.16)

/** Evens out over a square that reaches so many places to each side: twice, for a soft edge. */
function blur(field: Float32Array, width: number, height: number, reach: number): void {
  for (let pass = 0; pass < 2; pass++) {
    for (let row = 0; row < height; row++) blurLine(field, row * width, 1, width, reach)
    for (let column = 0; column < width; column++) blurLine(field, column, width, height, reach)
  }
}

let line = new Float32Array(0)

function blurLine(field: Float32Array, start: number, step: number, count: number, reach: number): void {
  if (line.length < count) line = new Float32Array(count)
  for (let i = 0, at = start; i < count; i++, at += step) line[i] = field[at]
  const side = Math.floor(reach)
  // The outermost places count as far as it reaches into them.
  const outermost = reach - side
  const share = 1 / (2 * reach + 1)
  const last = count - 1
  let sum = line[0] * side
  for (let i = 0; i < side; i++) sum += line[Math.min(last, i)]
  for (let i = 0, at = start; i < count; i++, at += step) {
    sum += line[Math.min(last, i + side)]
    const outer = line[Math.max(0, i - side - 1)] + line[Math.min(last, i + side + 1)]
    field[at] = (sum + outermost * outer) * share
    sum -= line[Math.max(0, i - side)]
  }
}

/** The colour of the thread that a place of the document lies beside: -1 for none. */
export function colourNear({ beside, frame }: Shadows, documentX: number, documentY: number): number {
  const column = Math.floor((documentX - frame.left) * frame.scale)
  const row = Math.floor((documentY - frame.top) * frame.scale)
  return beside[row * frame.width + column]
}

/** What a field holds for a place of the document, evenly between the places of the lattice. */
export function shadowAt(field: Float32Array, frame: Frame, documentX: number, documentY: number): number {
  const x = (documentX - frame.left) * frame.scale - 0.5
  const y = (documentY - frame.top) * frame.scale - 0.5
  const column = Math.floor(x)
  const row = Math.floor(y)
  const shareX = x - column
  const shareY = y - row
  const at = row * frame.width + column
  const below = at + frame.width
  return (
    (field[at] * (1 - shareX) + field[at + 1] * shareX) * (1 - shareY) +
    (field[below] * (1 - shareX) + field[below + 1] * shareX) * shareY
  )
}
