// Where a chin and the neck below it have one thread, a face runs on down to the collar. Its jaw is drawn as illustrators do it: the
// neck takes the thread for its shade if there is one, and otherwise a thin line tells them apart.
import type { Point } from '../../../src/shared/geometry/point'
import { median } from '../../../src/shared/repairs/shape-measures'
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { blurred } from './blurred'
import type { SewnThread } from './chosen-threads'
import { reachOf } from './extremes'
import { faceAreas } from './face-areas'
import type { FaceParts } from './face-parts'
import { BESIDE, JAW_STEP_MM, type JawPlace, jawEdge, outwards } from './jaw-edge'
import { labsOfLight } from './lab-of-light'
import type { LineRun } from './needle-way'
import { NO_THREAD, type PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'

export interface JawLine extends LineRun {
  readonly thread: number
}

/** So many marks at each end of a jaw lie beside an ear. */
const EARS = 4
/** A jaw is lost where its thread goes on from the chin to the neck: places across its edge, in sizes of a face, and how far colours differ. */
const ACROSS = [-0.16, -0.1, -BESIDE, BESIDE, 0.1, 0.16]
const ALIKE = 16
/** From the eyes to the mouth. On smaller faces a thread is no thin line. */
const SMALLEST_MM = 9
/** Steps of lightness from chin to neck in the photo, which is blurred so far. */
const LEAST_EDGE = 6
const BLUR = 0.03
/** Beards and black grounds need no edge. */
const DARK = 30
/** How long lost stretches are at least, and gaps in them at most. Some of each lies in the middle part of the jaw. */
const SHORTEST = 0.15
const GAP = 0.1
const MIDDLE = [0.25, 0.75]
/** How far a line goes on to meet hair or a collar. In its middle it is two threads wide. */
const GO_ON = 0.15
const WIDE_SHARE = 0.55
const THREAD_MM = 0.35
/** Steps of lightness to the next darker thread: at least, at best, and at most if it is for shade and not for lines. */
const DARKER = { least: 8, best: 16, shade: 20 }
const HUE_PRICE = 1.5

/** `photo` is as it was before faces were retouched. Necks that get shade take another label. */
export function drawLostJaws(
  photo: PhotoRows,
  labels: Uint8Array,
  threads: readonly SewnThread[],
  faces: readonly KnownFace[],
): JawLine[] {
  const known = faces.flatMap(({ parts }) => (parts && faceAreas(parts).size >= SMALLEST_MM ? [parts] : []))
  if (!known.length) return []
  const lightness = Float32Array.from(labsOfLight(photo.light), ({ L }) => L)
  return known.flatMap((parts) => {
    const jaw = new Jaw(photo, lightness, labels, threads, parts)
    return jaw.lost().flatMap((stretch) => jaw.drawn(stretch))
  })
}

interface Stretch {
  readonly from: number
  readonly to: number
  /** Of the neck beside it. */
  readonly thread: number
}

class Jaw {
  readonly #size: number
  readonly #light: Float32Array
  readonly #edge: readonly JawPlace[]

  constructor(
    private readonly photo: PhotoRows,
    lightness: Float32Array,
    private readonly labels: Uint8Array,
    private readonly threads: readonly SewnThread[],
    private readonly parts: FaceParts,
  ) {
    this.#size = faceAreas(parts).size
    this.#light = blurred(lightness, photo.columns, photo.rows, ...reachOf(photo, BLUR * this.#size))
    this.#edge = jawEdge(parts.jaw.slice(EARS, -EARS), this.#size, (place) => this.#lightAt(place))
  }

  lost(): Stretch[] {
    const necks = this.#edge.map((place) =>
      this.#isLost(place) ? this.#threadAt(this.#neck(place)) : NO_THREAD,
    )
    const [first, last] = MIDDLE.map((share) => share * necks.length)
    return stretches(necks, this.#steps(GAP)).filter(
      ({ from, to }) => to - from >= this.#steps(SHORTEST) && from <= last && to >= first,
    )
  }

  drawn({ from, to, thread: own }: Stretch): JawLine[] {
    const thread = darkerThread(this.threads, this.labels, own)
    if (thread === NO_THREAD) return []
    const inRows = (path: readonly Point[]) => ({
      path: path.map(({ x, y }) => this.photo.inRows(x, y)),
      thread,
    })
    const line = this.#edge.slice(this.#goneOn(from, -1, own), this.#goneOn(to, 1, own) + 1)
    const step = this.threads[own].lab.L - this.threads[thread].lab.L
    if (step <= DARKER.shade) {
      const chin = this.#edge.slice(from, to + 1).map((place) => this.#lightAt(this.#chin(place)))
      this.#shadeNeck(own, thread, median(chin) - step / 2)
      return [inRows(line)]
    }
    const thin = Math.round(((1 - WIDE_SHARE) / 2) * line.length)
    return [inRows(line), inRows(line.slice(thin, -thin).map((place) => outwards(place, THREAD_MM)))]
  }

  #isLost(place: JawPlace): boolean {
    const neck = this.#neck(place)
    const own = this.#labAt(neck)
    return (
      own !== undefined &&
      own.L >= DARK &&
      this.#lightAt(this.#chin(place)) - this.#lightAt(neck) >= LEAST_EDGE &&
      ACROSS.every((off) => {
        const lab = this.#labAt(outwards(place, off * this.#size))
        return lab !== undefined && labDistance(lab, own) <= ALIKE
      })
    )
  }

  /** The last place on this way that has the same thread. */
  #goneOn(from: number, step: number, thread: number): number {
    let place = from
    for (let left = this.#steps(GO_ON); left >= 1; left--) {
      const next = this.#edge[place + step]
      if (!next || this.#threadAt(next) !== thread) break
      place += step
    }
    return place
  }

  #shadeNeck(from: number, to: number, lightest: number): void {
    const { columns, rowMm, cellMm, onCloth } = this.photo
    const { jaw } = this.parts
    const edge = [...jaw.slice(0, EARS), ...this.#edge, ...jaw.slice(-EARS)]
    const { chin, face } = faceAreas({ ...this.parts, jaw: edge })
    this.labels.forEach((label, cell) => {
      if (label !== from || this.#light[cell] > lightest) return
      const { x, y } = onCloth(((cell % columns) + 0.5) * cellMm, (Math.floor(cell / columns) + 0.5) * rowMm)
      if (chin(x, y) > 0 && face(x, y) === 0) this.labels[cell] = to
    })
  }

  #steps(sizes: number): number {
    return (sizes * this.#size) / JAW_STEP_MM
  }

  #chin(place: JawPlace): Point {
    return outwards(place, -BESIDE * this.#size)
  }

  #neck(place: JawPlace): Point {
    return outwards(place, BESIDE * this.#size)
  }

  #lightAt(place: Point): number {
    return this.#light[this.#cellAt(place)] ?? Number.NaN
  }

  #threadAt(place: Point): number {
    return this.labels[this.#cellAt(place)] ?? NO_THREAD
  }

  #labAt(place: Point): Lab | undefined {
    return this.threads[this.#threadAt(place)]?.lab
  }

  /** -1 where nothing is sewn. */
  #cellAt({ x, y }: Point): number {
    const { rows, columns, rowMm, cellMm, inside, inRows } = this.photo
    const place = inRows(x, y)
    const [row, column] = [Math.floor(place.y / rowMm), Math.floor(place.x / cellMm)]
    if (row < 0 || row >= rows || column < 0 || column >= columns) return -1
    const cell = row * columns + column
    return inside[cell] ? cell : -1
  }
}

/** Where the same thread goes on but for small gaps. */
function stretches(threads: readonly number[], gap: number): Stretch[] {
  const found: Stretch[] = []
  for (let from = 0; from < threads.length; from++) {
    const thread = threads[from]
    if (thread === NO_THREAD) continue
    let to = from
    for (let i = from; i < threads.length && i - to <= gap; i++) if (threads[i] === thread) to = i
    found.push({ from, to, thread })
    from = to
  }
  return found
}

/** The one that comes nearest to the shade of another. Threads are sewn in their order, and none for a line alone. */
function darkerThread(threads: readonly SewnThread[], labels: Uint8Array, own: number): number {
  const { L, a, b } = threads[own].lab
  let [best, least] = [NO_THREAD, Infinity]
  for (let i = own + 1; i < threads.length; i++) {
    const { lab } = threads[i]
    const step = L - lab.L
    if (step < DARKER.least || !labels.includes(i)) continue
    const share = (lab.L + 16) / (L + 16)
    const off = Math.abs(step - DARKER.best) + HUE_PRICE * Math.hypot(lab.a - share * a, lab.b - share * b)
    if (off < least) [best, least] = [i, off]
  }
  return best
}
