// Which threads of a chart sew a photo best when any two of them may be mixed, row by row.
import type { PhotoStitchRequest, PhotoThread } from '../../../src/shared/photo-stitch/photo-stitch'
import { hexToRgb, type Lab, srgbChannelToLinear } from '../../../src/shared/threads/colour'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

export interface SewnThread extends PhotoThread {
  readonly light: readonly [red: number, green: number, blue: number]
  readonly lab: Lab
  readonly isLocked: boolean
  /** The cloth itself, where it is left to show. */
  readonly isFabric?: true
}

export function sewnThread(thread: PhotoThread, isLocked = false): SewnThread {
  const { r, g, b } = hexToRgb(thread.rgb)
  const light = [srgbChannelToLinear(r), srgbChannelToLinear(g), srgbChannelToLinear(b)] as const
  return { ...thread, light, lab: labOfLight(...light), isLocked }
}

/** Colours so near to one another are one group. */
const GROUP_STEP = 7
/** Small groups count for more than their size: an eye is small, and it is what one looks at. */
const SIZE_POWER = 0.6
/** What the contrast of two mixed threads costs: from near by, stripes are seen. */
const STRIPE_PRICE = 0.03
const MIXES = [0.25, 1 / 3, 0.5, 2 / 3, 0.75]
const MOST_SWAPS = 12

export function chosenThreads(request: PhotoStitchRequest, photo: PhotoRows): SewnThread[] {
  const locked = new Set(request.locked)
  const excluded = new Set(request.excluded.filter((code) => !locked.has(code)))
  const all = request.chart.threads.map((thread) => sewnThread(thread, locked.has(thread.code)))
  const free = all.filter(({ code }) => !excluded.has(code))
  const threads = free.length ? free : all
  const fabric = request.fabric_shows ? [fabricThread(request.fabric)] : []
  const candidates = [...fabric, ...threads]

  const groups = colourGroups(photo)
  const given = candidates.flatMap(({ isLocked, isFabric }, i) => (isLocked || isFabric ? [i] : []))
  const count = Math.min(candidates.length, Math.max(given.length, request.thread_count + fabric.length))
  return new Choice(candidates, groups).best(given, count).map((i) => candidates[i])
}

const fabricThread = (rgb: string): SewnThread => ({
  ...sewnThread({ code: '', name: '', rgb }),
  isFabric: true,
})

interface ColourGroup {
  readonly lab: Lab
  readonly weight: number
}

function colourGroups({ inside, light }: PhotoRows): ColourGroup[] {
  const sums = new Map<number, [L: number, a: number, b: number, count: number]>()
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell]) continue
    const { L, a, b } = labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
    const place = (value: number) => Math.round(value / GROUP_STEP) + 50
    const key = (place(L) * 100 + place(a)) * 100 + place(b)
    const sum = sums.get(key)
    if (!sum) sums.set(key, [L, a, b, 1])
    else {
      sum[0] += L
      sum[1] += a
      sum[2] += b
      sum[3]++
    }
  }
  return [...sums.values()].map(([L, a, b, count]) => ({
    lab: { L: L / count, a: a / count, b: b / count },
    weight: count ** SIZE_POWER,
  }))
}

class Choice {
  /** For each two threads that were looked at together, how far their best mix is from each group. */
  readonly #pairs = new Map<number, Float32Array>()

  constructor(
    private readonly threads: readonly SewnThread[],
    private readonly groups: readonly ColourGroup[],
  ) {}

  /** Adds the thread that helps most until there are enough, then swaps single ones while that helps. */
  best(given: readonly number[], count: number): number[] {
    let chosen = [...given]
    while (chosen.length < count) chosen = this.#withBest(chosen).chosen
    let price = this.#price(this.#reached(chosen))
    for (let swap = 0, from = given.length, kept = 0; swap < MOST_SWAPS && kept < chosen.length; kept++) {
      const place = from + ((swap + kept) % Math.max(1, chosen.length - from))
      if (place >= chosen.length) break
      const better = this.#withBest(chosen.filter((_, i) => i !== place))
      if (better.price >= price - 1e-6 * price) continue
      chosen = better.chosen
      price = better.price
      swap++
      kept = -1
    }
    return chosen
  }

  #withBest(chosen: readonly number[]): { chosen: number[]; price: number } {
    const reached = this.#reached(chosen)
    const trial = new Float32Array(reached.length)
    let best = -1
    let least = Infinity
    for (let thread = 0; thread < this.threads.length; thread++) {
      if (chosen.includes(thread)) continue
      trial.set(reached)
      for (const other of [thread, ...chosen]) lower(trial, this.#pair(thread, other))
      const price = this.#price(trial)
      if (price >= least) continue
      least = price
      best = thread
    }
    return { chosen: [...chosen, best], price: least }
  }

  #reached(chosen: readonly number[]): Float32Array {
    const reached = new Float32Array(this.groups.length).fill(1e5)
    chosen.forEach((thread, i) => {
      for (const other of chosen.slice(0, i + 1)) lower(reached, this.#pair(thread, other))
    })
    return reached
  }

  /** Squared once more, so that a colour that no thread reaches weighs heavily. */
  #price(reached: Float32Array): number {
    let price = 0
    for (let i = 0; i < reached.length; i++) price += this.groups[i].weight * reached[i] * reached[i]
    return price
  }

  #pair(one: number, other: number): Float32Array {
    const key = Math.min(one, other) * this.threads.length + Math.max(one, other)
    const known = this.#pairs.get(key)
    if (known) return known
    const [a, b] = [this.threads[one], this.threads[other]]
    const distances = new Float32Array(this.groups.length).fill(Infinity)
    const contrast = squaredDistance(a.lab, b.lab)
    for (const share of one === other ? [1] : MIXES) {
      const mix = (channel: 0 | 1 | 2) => a.light[channel] * share + b.light[channel] * (1 - share)
      const lab = labOfLight(mix(0), mix(1), mix(2))
      const stripes = STRIPE_PRICE * contrast * 4 * share * (1 - share)
      for (let i = 0; i < distances.length; i++) {
        distances[i] = Math.min(distances[i], squaredDistance(lab, this.groups[i].lab) + stripes)
      }
    }
    this.#pairs.set(key, distances)
    return distances
  }
}

function lower(values: Float32Array, others: Float32Array): void {
  for (let i = 0; i < values.length; i++) if (others[i] < values[i]) values[i] = others[i]
}

const squaredDistance = (p: Lab, q: Lab) => (p.L - q.L) ** 2 + (p.a - q.a) ** 2 + (p.b - q.b) ** 2
