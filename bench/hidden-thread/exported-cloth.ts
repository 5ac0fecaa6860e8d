// How the stitches of a machine file lie on the cloth, drawn plainly: each over all that were sewn before it, as wide as thread
// lies, and darker towards its sides. No gloss, which could hide a stitch or look like one.
import type { Canvas } from '@napi-rs/canvas'
import { pointDistance } from '../../src/shared/geometry/point'
import { segmentDistance } from '../../src/shared/geometry/segment'
import { lead, type MachineDesign, threadSteps } from '../../src/shared/machine-files/machine-design'
import { blur } from '../../src/shared/thread-look/blur'
import type { Viewport } from '../../src/shared/thread-look/relief'
import { hexToRgb } from '../../src/shared/threads/colour'

/** In document units, as all lengths. Thread that is pressed to the cloth is wider than on its bobbin. */
const RADIUS = 2.2
/** So far before its needle hole it gets narrower, and so far beyond it bulges: by half its height. */
const ROUND = 1
const BULGE = 1.2
const SIDE_SHADE = 0.6
/** The lighter a thread is, the more light it passes on to its neighbours: so much of the shade between them is gone in white. */
const PASSED_ON = 0.8
/** So many samples of a pixel, each way. */
const FINER = 3
/** The cloth is as dark as the thread that stands round it, so far away, lets it be. */
const AROUND = 1.8
const OPEN = 0.3
const CLOSED = 0.8
const GAP_SHADE = 0.45
/** Thread dips towards its needle holes, and is darker there: from so far before them on. Short stitches hardly do. */
const DIP = 4
const DIP_SHADE = 0.25
const LONG = 20
/**
 * A short stitch ties the thread when it ends on one that was sewn just before: so near, and so many stitches ago. Pulled tight,
 * it vanishes in the soft thread that it holds.
 */
const LONGEST_TIE = 22
const ON_THREAD = 0.8
const JUST_BEFORE = 16

const BARE = -1

/** Sews on the canvas, of which every pixel shows cloth. `origin` is where the middle of the file lies in the design. */
export function sewExported(
  cloth: Canvas,
  file: MachineDesign,
  origin: { readonly x: number; readonly y: number },
  view: Viewport,
): void {
  const colours: number[][] = []
  const samples = new Samples(view)
  for (const { thread, from, to } of threadSteps(file)) {
    const { r, g, b } = hexToRgb(thread.color)
    colours.push([r, g, b])
    for (let i = from + 1; i < to; i++) {
      if (file.leads[i] !== lead.sewn) continue
      const [fromX, fromY] = [file.x[i - 1] + origin.x, file.y[i - 1] + origin.y]
      samples.sew(
        fromX,
        fromY,
        file.x[i] + origin.x,
        file.y[i] + origin.y,
        colours.length - 1,
        isTie(file, i),
      )
    }
  }
  samples.develop(colours, cloth)
}

function isTie(file: MachineDesign, stitch: number): boolean {
  const needle = (i: number) => ({ x: file.x[i], y: file.y[i] })
  const end = needle(stitch)
  if (pointDistance(needle(stitch - 1), end) > LONGEST_TIE) return false
  for (let i = stitch - 1; i > Math.max(0, stitch - JUST_BEFORE); i--) {
    if (file.leads[i] !== lead.sewn) return false
    if (segmentDistance(needle(i - 1), needle(i), end) < ON_THREAD) return true
  }
  return false
}

class Samples {
  readonly #view: Viewport
  readonly #width: number
  readonly #height: number
  readonly #threads: Int16Array
  readonly #shades: Float32Array

  constructor(view: Viewport) {
    this.#view = view
    this.#width = view.width * FINER
    this.#height = view.height * FINER
    this.#threads = new Int16Array(this.#width * this.#height).fill(BARE)
    this.#shades = new Float32Array(this.#threads.length)
  }

  sew(fromX: number, fromY: number, toX: number, toY: number, thread: number, isTie: boolean): void {
    const length = Math.hypot(toX - fromX, toY - fromY)
    if (!length) return
    const { left, top, scale } = this.#view
    const fine = scale * FINER
    const wayX = (toX - fromX) / length
    const wayY = (toY - fromY) / length
    const first = (least: number, start: number) => Math.max(0, Math.floor((least - RADIUS - start) * fine))
    const last = (most: number, start: number, size: number) =>
      Math.min(size - 1, Math.ceil((most + RADIUS - start) * fine))
    const rows = [first(Math.min(fromY, toY), top), last(Math.max(fromY, toY), top, this.#height)]
    const columns = [first(Math.min(fromX, toX), left), last(Math.max(fromX, toX), left, this.#width)]
    const dipShade = DIP_SHADE * Math.min(1, length / LONG) ** 2
    for (let row = rows[0]; row <= rows[1]; row++) {
      const dy = top + (row + 0.5) / fine - fromY
      // Of a steep stitch, a row crosses only a short piece.
      const middle = fromX + (dy / wayY) * wayX
      const half = RADIUS / Math.abs(wayY)
      const start = wayY ? Math.max(columns[0], Math.floor((middle - half - left) * fine)) : columns[0]
      const end = wayY ? Math.min(columns[1], Math.ceil((middle + half - left) * fine)) : columns[1]
      for (let column = start; column <= end; column++) {
        const dx = left + (column + 0.5) / fine - fromX
        const along = dx * wayX + dy * wayY
        const beyond = Math.max(0, ROUND - along, along - length + ROUND) / (ROUND + BULGE)
        const aside = (dy * wayX - dx * wayY) / RADIUS
        const away = aside * aside + beyond * beyond
        if (away > 1) continue
        const place = row * this.#width + column
        if (isTie && this.#threads[place] === thread) continue
        this.#threads[place] = thread
        const dip = Math.max(0, 1 - Math.min(along, length - along) / DIP)
        this.#shades[place] = Math.min(1, SIDE_SHADE * away * away + dipShade * dip * dip)
      }
    }
  }

  develop(colours: readonly (readonly number[])[], cloth: Canvas): void {
    const { width, height, scale } = this.#view
    const size = width * height
    const light = [0, 1, 2].map(() => new Float32Array(size))
    const covered = new Float32Array(size)
    for (let place = 0; place < this.#threads.length; place++) {
      const thread = this.#threads[place]
      if (thread === BARE) continue
      const row = Math.floor(place / this.#width / FINER)
      const pixel = row * width + Math.floor((place % this.#width) / FINER)
      covered[pixel] += 1 / FINER ** 2
      for (let channel = 0; channel < 3; channel++) {
        const colour = colours[thread][channel]
        const shade = this.#shades[place] * (1 - (PASSED_ON * colour) / 255)
        light[channel][pixel] += (colour * (1 - shade)) / FINER ** 2
      }
    }
    const around = [covered, ...light].map((field) => {
      const soft = field.slice()
      blur(soft, width, height, AROUND * scale)
      return soft
    })
    const context = cloth.getContext('2d')
    const image = context.getImageData(0, 0, width, height)
    for (let pixel = 0; pixel < size; pixel++) {
      const near = around[0][pixel]
      const dark = Math.min(1, Math.max(0, (near - OPEN) / (CLOSED - OPEN))) ** 2
      for (let channel = 0; channel < 3; channel++) {
        const thread = near > 0 ? around[channel + 1][pixel] / near : 0
        const gap = thread * (GAP_SHADE + (1 - GAP_SHADE) * PASSED_ON * (thread / 255) ** 2)
        const bare = image.data[pixel * 4 + channel]
        const ground = bare + (gap - bare) * dark
        image.data[pixel * 4 + channel] = light[channel][pixel] + (1 - covered[pixel]) * ground
      }
    }
    context.putImageData(image, 0, 0)
  }
}
