// The one home of stitches. An object is sewn once for everything that it is sewn from (see shared/stitches/sewn-record),
// whoever asks: the window, an export, the sewing order, a trial on a design in no tab. What is still on its way is shared.
import type { Shape } from '../../shared/document/shape'
import { needlePointCount, type ObjectStitches } from '../../shared/stitches/object-stitches'
import { sewnRecord } from '../../shared/stitches/sewn-record'
import { stitchKey } from '../../shared/stitches/stitch-key'
import { callSidecar, isSidecarRunning, sidecarErrorText } from '../engine'
import { objectStitches } from './engine-stitches'

/** An object's stitches, or the engine's word for why it can't be sewn. */
export type Sewn = ObjectStitches | { readonly error: string }

export interface SewingWishes {
  /**
   * Asks first whether what lies over the object changes its stitches at all. That pays where the same objects are sewn
   * in several orders.
   */
  readonly byEffect?: boolean
}

interface Kept {
  readonly sewn: Sewn
  readonly points: number
  usedAt: number
}

const KEPT_POINTS = 1_500_000
/** Room is made for some time at once: each time, all that went before is passed over. */
const LEFT_WHEN_FULL = 0.9

export class StitchStore {
  /** By `stitchKey`. */
  readonly #kept = new Map<string, Kept>()
  /** Counts the uses. */
  #now = 0
  /** Too much to be kept, but somebody still uses it: a large design in front is never sewn twice. */
  readonly #inUse = new Map<string, WeakRef<Sewn>>()
  readonly #unused = new FinalizationRegistry<string>((key) => {
    if (!this.#inUse.get(key)?.deref()) this.#inUse.delete(key)
  })
  readonly #coming = new Map<string, Promise<Sewn>>()
  #points = 0

  /** @param budget about how many needle points are kept that nobody uses */
  constructor(private readonly budget = KEPT_POINTS) {}

  get size(): { entries: number; points: number } {
    return { entries: this.#kept.size, points: this.#points }
  }

  /** What is known already of an object under those that cover it. */
  held(shape: Shape, covering: readonly Shape[] = []): Sewn | undefined {
    const key = stitchKey(shape, covering)
    const kept = this.#kept.get(key)
    if (!kept) return this.#inUse.get(key)?.deref()
    kept.usedAt = ++this.#now
    return kept.sewn
  }

  /** Rejects when no engine is there to answer, which says nothing about the object. */
  sew(shape: Shape, covering: readonly Shape[] = [], wishes: SewingWishes = {}): Promise<Sewn> {
    const held = this.held(shape, covering)
    if (held) return Promise.resolve(held)
    const key = stitchKey(shape, covering)
    let coming = this.#coming.get(key)
    if (!coming) {
      coming = this.#ask(shape, covering, wishes).finally(() => this.#coming.delete(key))
      this.#coming.set(key, coming)
    }
    return coming
  }

  /** Gives the objects that could not be sewn another try. */
  forgetFailures(): void {
    for (const [key, { sewn }] of this.#kept) if ('error' in sewn) this.#drop(key)
  }

  clear(): void {
    this.#kept.clear()
    this.#inUse.clear()
    this.#points = 0
  }

  async #ask(shape: Shape, covering: readonly Shape[], { byEffect }: SewingWishes): Promise<Sewn> {
    const key = stitchKey(shape, covering)
    if (byEffect && covering.length && !(await isCovered(shape, covering))) {
      const sewn = await this.sew(shape)
      this.#keep(key, sewn, 1)
      return sewn
    }
    const sewn = await sewnByEngine(shape, covering)
    this.#keep(key, sewn)
    return sewn
  }

  #keep(key: string, sewn: Sewn, points = pointsOf(sewn)): void {
    this.#drop(key)
    this.#inUse.delete(key)
    this.#kept.set(key, { sewn, points, usedAt: ++this.#now })
    this.#points += points
    if (this.#points > this.budget) this.#makeRoom()
  }

  #makeRoom(): void {
    const longestUnused = [...this.#kept].sort(([, a], [, b]) => a.usedAt - b.usedAt)
    for (const [oldest, { sewn }] of longestUnused) {
      if (this.#points <= LEFT_WHEN_FULL * this.budget) return
      this.#drop(oldest)
      this.#inUse.set(oldest, new WeakRef(sewn))
      this.#unused.register(sewn, oldest)
    }
  }

  #drop(key: string): void {
    this.#points -= this.#kept.get(key)?.points ?? 0
    this.#kept.delete(key)
  }
}

export const stitchStore = new StitchStore()

const pointsOf = (sewn: Sewn) => ('error' in sewn ? 1 : needlePointCount(sewn) + 1)

async function sewnByEngine(shape: Shape, covering: readonly Shape[]): Promise<Sewn> {
  try {
    const record = sewnRecord(shape, covering)
    return objectStitches(await callSidecar('generateStitches', { shape: record, packed: true }))
  } catch (error) {
    if (!isSidecarRunning()) throw error
    return { error: sidecarErrorText(error) }
  }
}

/** Without an answer it counts as covered: the stitches are right either way. */
async function isCovered(shape: Shape, covering: readonly Shape[]): Promise<boolean> {
  const record = sewnRecord(shape, covering)
  // Nothing of a hidden object is sewn, whatever hides it.
  if (!record.occluders) return true
  try {
    const answer = await callSidecar('occlusionEffective', { shape: record })
    return answer.effective
  } catch {
    return true
  }
}
