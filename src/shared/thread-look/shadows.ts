// Where thread takes the light from what lies beside and beneath it. Shadows are soft, so they are worked out on a
// coarser relief than the thread itself.
import { LIGHT } from './light'
import { BARE, type Frame, Relief, type ReliefPart } from './relief'

/** How far the shadow of the highest thread reaches, in document units. */
const REACH = 10
const FINEST = 1
/** How much a layer of thread lifts the next one, in radii. Many layers press each other flat. */
const LAYER = 1.1
const MOST_LAYERS = 4
/** How far towards the light something may stand in its way, in document units. */
const DISTANCES = [1.2, 2.4, 3.8, 5.4, 7.4]
const RADIUS = 1.9
const FLATTER = 0.75
const SOFT = 1.6
const DARKEST = 0.7

export interface Shadows {
  /** From 0 in full light to 1. */
  readonly dark: Float32Array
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
  const heights = new Float32Array(width * height)
  for (let place = 0; place < heights.length; place++) {
    if (relief.ids[place] === BARE) continue
    heights[place] =
      RADIUS * ((Math.min(relief.stacks[place], MOST_LAYERS) - 1) * LAYER + relief.heights[place])
  }
  blur(heights, width, height, 0.7 * scale)
  const surround = heights.slice()
  blur(surround, width, height, 2.6 * scale)

  const dark = new Float32Array(width * height)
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
      let blocked = 0
      for (const { offset, least } of steps) {
        const above = heights[place + offset] - own - least
        if (above > blocked) blocked = above
      }
      const below = surround[place] - own
      dark[place] = Math.min(1, blocked / SOFT) * DARKEST + Math.min(0.4, Math.max(0, below) * 0.16)
    }
  }
  blur(dark, width, height, 0.8 * scale)
  return { dark, frame }
}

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

/** How dark it is at a place of the document, evenly between the places of the lattice. */
export function shadowAt({ dark, frame }: Shadows, documentX: number, documentY: number): number {
  const x = (documentX - frame.left) * frame.scale - 0.5
  const y = (documentY - frame.top) * frame.scale - 0.5
  const column = Math.floor(x)
  const row = Math.floor(y)
  const shareX = x - column
  const shareY = y - row
  const at = row * frame.width + column
  const below = at + frame.width
  return (
    (dark[at] * (1 - shareX) + dark[at + 1] * shareX) * (1 - shareY) +
    (dark[below] * (1 - shareX) + dark[below + 1] * shareX) * shareY
  )
}
