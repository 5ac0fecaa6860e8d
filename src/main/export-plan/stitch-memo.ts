import type { EngineClient } from '../engine-client/engine-client'
import type { EngineStitches } from '../stitches/engine-stitches'

export type EngineCall = EngineClient['callSidecar']

interface Entry {
  readonly answer: Promise<unknown>
  /** 0 until the answer is there. */
  points: number
}

/**
 * Answers repeated requests for stitches from memory, so that one job, or the whole process, has each object stitched
 * once. Requests that are still on their way are shared too.
 */
export class StitchMemo {
  /** By the text of the request, the least recently used first. */
  readonly #entries = new Map<string, Entry>()
  /** Whether what covers an object changes its stitches. */
  readonly #effects = new Map<string, Promise<boolean>>()
  #points = 0

  /**
   * @param maxPoints about how many needle points are kept
   * @param byEffect an object whose covers change nothing shares its stitches with the bare one
   */
  constructor(
    private readonly maxPoints = 1_500_000,
    private readonly byEffect = false,
  ) {}

  get size(): { entries: number; points: number } {
    return { entries: this.#entries.size, points: this.#points }
  }

  clear(): void {
    this.#entries.clear()
    this.#effects.clear()
    this.#points = 0
  }

  /** The engine call to use in place of the given one. */
  wrap(call: EngineCall): EngineCall {
    return (<T>(method: string, params: object = {}): Promise<T> => {
      if (method !== 'generateStitches') return call<T>(method, params)
      const { shape } = params as { shape?: { occluders?: readonly unknown[] } }
      if (!this.byEffect || !shape?.occluders?.length || this.#entries.has(JSON.stringify(params))) {
        return this.#stitches(call, params) as Promise<T>
      }
      const { occluders: _, ...bare } = shape
      return this.#isCovered(call, shape).then((isCovered) =>
        this.#stitches(call, isCovered ? params : { ...params, shape: bare }),
      ) as Promise<T>
    }) as EngineCall
  }

  #isCovered(call: EngineCall, shape: object): Promise<boolean> {
    const key = JSON.stringify(shape)
    let effect = this.#effects.get(key)
    if (!effect) {
      effect = call<{ effective?: boolean }>('occlusionEffective', { shape }).then(
        (answer) => answer?.effective !== false,
        () => true,
      )
      this.#effects.set(key, effect)
    }
    return effect
  }

  #stitches(call: EngineCall, params: object): Promise<unknown> {
    const key = JSON.stringify(params)
    const held = this.#entries.get(key)
    if (held) {
      this.#entries.delete(key)
      this.#entries.set(key, held)
      return held.answer
    }
    const entry: Entry = { answer: call<EngineStitches>('generateStitches', params), points: 0 }
    this.#entries.set(key, entry)
    entry.answer.then(
      (answer) => {
        if (this.#entries.get(key) !== entry) return
        const { stitches, border_stitches } = answer as Partial<EngineStitches>
        entry.points = (stitches?.length ?? 0) + (border_stitches?.length ?? 0) + 1
        this.#points += entry.points
        this.#trim()
      },
      () => {
        if (this.#entries.get(key) === entry) this.#entries.delete(key)
      },
    )
    return entry.answer
  }

  #trim(): void {
    for (const [key, { points }] of this.#entries) {
      if (this.#points <= this.maxPoints) return
      this.#entries.delete(key)
      this.#points -= points
    }
  }
}
