// The states of an undo history. A snapshot is a frozen design; snapshots share every record that did not change between
// them, so that an undo step costs what it changed.
import type { DesignDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { Point } from '../../shared/geometry/point'

export type Snapshot = DesignDocument

/** What a record takes in memory besides the long texts in it, which are counted on their own: pictures, mostly. */
interface Weight {
  readonly bytes: number
  readonly longTexts: readonly string[]
}

const LONG_TEXT = 4096
const SNAPSHOT_OVERHEAD = 256
const OBJECT_BYTES = 24
const SLOT_BYTES = 8
const NUMBER_BYTES = 16

/** The records that snapshots are made of. They are frozen throughout and may be in the snapshots of many stores. */
const weights = new WeakMap<object, Weight>()
/** Snapshots that were made of one another by edits have the same origin. */
const origins = new WeakMap<object, object>()
export const originOf = (snapshot: Snapshot): object => origins.get(snapshot)!

export class SnapshotStore {
  /** What all held snapshots keep in memory together. */
  bytes = 0

  /** How many places hold a snapshot, and how many held snapshots hold a record or a long text. */
  readonly #holders = new Map<Snapshot, number>()
  readonly #records = new Map<object, number>()
  readonly #texts = new Map<string, { text: string; count: number }>()

  /** The design as a snapshot that shares what it can with another one. Unless its origin is given, it was made of that one. */
  capture(doc: DesignDocument, like?: Snapshot, origin = like ? originOf(like) : {}): Snapshot {
    if (origins.has(doc)) return doc
    const before = (like ?? {}) as Record<string, unknown>
    const snapshot: Record<string, unknown> = {}
    for (const [field, value] of Object.entries(doc)) {
      if (value === undefined) continue
      const old = before[field]
      snapshot[field] = Array.isArray(value)
        ? this.#list(value, Array.isArray(old) ? old : [])
        : this.#record(value, old)
    }
    const fields = Object.keys(snapshot)
    if (
      like &&
      fields.length === Object.keys(like).length &&
      fields.every((field) => snapshot[field] === before[field])
    ) {
      return like
    }
    origins.set(Object.freeze(snapshot), origin)
    return snapshot as unknown as Snapshot
  }

  /** Keeps a snapshot for one more place. */
  hold(snapshot: Snapshot): void {
    const holders = this.#holders.get(snapshot) ?? 0
    this.#holders.set(snapshot, holders + 1)
    if (holders === 0) this.#count(snapshot, 1)
  }

  /** Lets a snapshot go from one place. */
  drop(snapshot: Snapshot): void {
    const holders = this.#holders.get(snapshot)
    if (holders === undefined) return
    if (holders > 1) this.#holders.set(snapshot, holders - 1)
    else {
      this.#holders.delete(snapshot)
      this.#count(snapshot, -1)
    }
  }

  #list(list: readonly unknown[], before: readonly unknown[]): readonly unknown[] {
    let byId: Map<unknown, unknown> | null = null
    const oldOf = (item: unknown, index: number) => {
      const id = idOf(item)
      if (id === undefined || idOf(before[index]) === id) return before[index]
      byId ??= new Map(before.toReversed().map((old) => [idOf(old), old]))
      return byId.get(id)
    }
    const records = list.map((item, index) =>
      item === before[index] ? item : this.#record(item, oldOf(item, index)),
    )
    const unchanged =
      records.length === before.length && records.every((item, index) => item === before[index])
    if (unchanged && Object.isFrozen(before)) return before
    // What is known of a list by now holds for the snapshot.
    const isReady = Object.isFrozen(list) && records.every((item, index) => item === list[index])
    return isReady ? list : Object.freeze(records)
  }

  #record(value: unknown, old: unknown): unknown {
    if (value === old || sameRecord(value, old)) return old
    if (typeof value === 'string') return this.#shared(value)
    if (typeof value !== 'object' || value === null) return value
    return frozenRecord(value, (text) => this.#shared(text))
  }

  /** The text as it is kept already, so that a picture that comes again is not kept twice. */
  #shared(text: string): string {
    return text.length < LONG_TEXT ? text : (this.#texts.get(text)?.text ?? text)
  }

  #count(snapshot: Snapshot, step: 1 | -1): void {
    this.bytes += step * SNAPSHOT_OVERHEAD
    for (const value of Object.values(snapshot)) {
      if (Array.isArray(value)) {
        this.bytes += step * SLOT_BYTES * value.length
        for (const record of value) this.#countRecord(record, step)
      } else if (typeof value === 'string') this.#countText(value, step)
      else if (typeof value === 'object' && value !== null) this.#countRecord(value, step)
    }
  }

  #countRecord(record: object, step: 1 | -1): void {
    const before = this.#records.get(record) ?? 0
    const after = before + step
    if (after > 0) this.#records.set(record, after)
    else this.#records.delete(record)
    if (before > 0 && after > 0) return
    const weight = weights.get(record)
    this.bytes += step * (weight?.bytes ?? 0)
    for (const text of weight?.longTexts ?? []) this.#countText(text, step)
  }

  #countText(text: string, step: 1 | -1): void {
    if (text.length < LONG_TEXT) {
      this.bytes += step * text.length
      return
    }
    const kept = this.#texts.get(text) ?? { text, count: 0 }
    if (kept.count === 0) this.bytes += text.length
    kept.count += step
    if (kept.count > 0) this.#texts.set(text, kept)
    else {
      this.#texts.delete(text)
      this.bytes -= text.length
    }
  }
}

const idOf = (record: unknown): unknown => (record as { id?: unknown } | null)?.id

/** The record as snapshots hold it. One that is frozen already is taken as it is by every store. */
export function frozenRecord<T extends object>(value: T, shared = (text: string) => text): T {
  if (weights.has(value)) return value
  const longTexts: string[] = []
  const copy = new FrozenCopy((text) => {
    const kept = shared(text)
    longTexts.push(kept)
    return kept
  })
  const record = copy.of(value) as T
  weights.set(record, { bytes: copy.bytes, longTexts })
  return record
}

/** Copies a record without its undefined fields, freezes the copy throughout and adds up what it takes. */
class FrozenCopy {
  bytes = 0

  constructor(private readonly longText: (text: string) => string) {}

  of(value: unknown): unknown {
    if (typeof value === 'string') {
      if (value.length >= LONG_TEXT) return this.longText(value)
      this.bytes += value.length
      return value
    }
    if (typeof value === 'number') {
      this.bytes += NUMBER_BYTES
      return value
    }
    if (typeof value !== 'object' || value === null) return value
    this.bytes += OBJECT_BYTES
    if (Array.isArray(value)) {
      this.bytes += SLOT_BYTES * value.length
      return Object.freeze(value.map((item) => this.of(item)))
    }
    const keys = Object.keys(value)
    if (isPoint(value, keys)) {
      this.bytes += 2 * (SLOT_BYTES + NUMBER_BYTES)
      return Object.freeze({ x: value.x, y: value.y })
    }
    const copy: Record<string, unknown> = {}
    for (const key of keys) {
      const field = (value as Record<string, unknown>)[key]
      if (field === undefined || key === '__proto__') continue
      this.bytes += SLOT_BYTES
      copy[key] = this.of(field)
    }
    return Object.freeze(copy)
  }
}

/** Most of a design are points: written as such they take the least time and memory. */
const isPoint = (value: object, keys: readonly string[]): value is Point =>
  keys.length === 2 &&
  typeof (value as Partial<Point>).x === 'number' &&
  typeof (value as Partial<Point>).y === 'number'
