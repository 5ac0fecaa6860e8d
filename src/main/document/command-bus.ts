// Holds one design. Commands are the only way to change it; each makes an undo step or joins the last one.
import { EventEmitter } from 'node:events'
import {
  type CheckedPayload,
  COMMAND_REGISTRY,
  type CommandType,
  type DispatchResult,
  isCommandType,
  undoGroupOf,
} from '../../shared/document/commands'
import { issueTexts } from '../../shared/document/commands/issue-texts'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { Shape } from '../../shared/document/shape'
import type { TextValues } from '../../shared/localisation'
import { mainT } from '../localisation'
import { log } from '../log'
import { applyCommand } from './commands'
import { withShapesAdded } from './commands/handler'
import { withoutEmptiedWords } from './emptied-words'
import { autoMatchThreads } from './match-threads'
import { type Snapshot, SnapshotStore } from './snapshot-store'
import { withStorableShapes } from './storable-shapes'

export interface HistoryLimits {
  maxSteps: number
  maxBytes: number
}

const DEFAULT_HISTORY_LIMITS: Readonly<HistoryLimits> = { maxSteps: 100, maxBytes: 256 * 1024 * 1024 }

/** Commands in a row that are one step. */
interface UndoGroup {
  name: string | null
  /** What could be done again before it: that comes back when the group comes to nothing. */
  redoSteps: Snapshot[]
}

const NO_GROUP: UndoGroup = { name: null, redoSteps: [] }

/** A bulk edit: many commands that are matched, recorded and told as one. */
interface Bulk {
  depth: number
  /** The design before it; null once another design was loaded. */
  before: Snapshot | null
  touched: boolean
}

/**
 * The designs that a bus hands out are frozen and share their records with its history: whoever wants to change one makes
 * a changed copy (`{ ...state, shapes }`) and dispatches commands or loads it into a bus.
 */
export class CommandBus extends EventEmitter<{ stateChange: [state: DesignDocument] }> {
  readonly #store = new SnapshotStore()
  #current: Snapshot
  #saved: Snapshot
  #undoSteps: Snapshot[] = []
  #redoSteps: Snapshot[] = []
  /** The undo group of the last step, while it may still grow. */
  #openGroup = NO_GROUP
  #bulk: Bulk | null = null
  #limits: HistoryLimits = DEFAULT_HISTORY_LIMITS

  constructor() {
    super()
    this.#current = this.#held(emptyDocument())
    this.#saved = this.#held(this.#current)
  }

  dispatch(raw: unknown): DispatchResult {
    const type = (raw as { type?: unknown } | null | undefined)?.type
    if (typeof type !== 'string') return refusal('commandShape')
    if (!isCommandType(type)) return refusal('unknownCommand', { type })
    const checked = COMMAND_REGISTRY[type].payloadSchema.safeParse((raw as { payload?: unknown }).payload)
    if (!checked.success) return refusal('invalidPayload', { type, detail: issueTexts(checked.error) })
    const payload = checked.data
    if (type === 'CreateShape' || type === 'CreateShapeWithPoints') {
      const { id } = payload as { id: string }
      if (this.#current.shapes.some((shape) => shape.id === id)) return refusal('duplicateShapeId', { id })
    }

    let next: Snapshot | null
    try {
      next = this.#edited(type, payload)
    } catch (error) {
      log.error(`[app] ${type} failed:`, error)
      return refusal('commandFailed', { detail: error instanceof Error ? error.message : String(error) })
    }
    if (!next) return refusal('outOfReach')
    this.#take(next, undoGroupOf(raw))
    return { ok: true, state: this.#current }
  }

  /**
   * Takes over objects that commands have made in a copy of the design. They are checked already, and many come at once.
   */
  addMade(shapes: readonly Shape[], undoGroup: string): void {
    const made = withShapesAdded(this.#current, shapes)
    this.#take(this.#store.capture(this.#bulk ? made : autoMatchThreads(made), this.#current), undoGroup)
  }

  /** A design of another origin takes the place of this one, as a step that undo takes back. */
  takeOver(design: DesignDocument): void {
    this.#take(this.#store.capture(autoMatchThreads(design), this.#current, {}), null)
  }

  /** Begins a bulk edit, or a part of the one that runs. */
  beginBulk(): void {
    this.#bulk ??= { depth: 0, before: this.#held(this.#current), touched: false }
    this.#bulk.depth++
  }

  endBulk(): void {
    const bulk = this.#bulk
    if (!bulk || --bulk.depth > 0) return
    this.#bulk = null
    if (bulk.touched)
      this.#replaceCurrent(this.#store.capture(autoMatchThreads(this.#current), this.#current))
    if (bulk.touched && bulk.before) this.#pushStep(bulk.before, null)
    else if (bulk.before) this.#store.drop(bulk.before)
    if (bulk.touched) this.#tell()
  }

  /** The design as it was before the last step; null when there is none, or while a bulk edit runs. */
  undo(): DesignDocument | null {
    return this.#step(this.#undoSteps, this.#redoSteps)
  }

  redo(): DesignDocument | null {
    return this.#step(this.#redoSteps, this.#undoSteps)
  }

  /** Back to how the design was, as though nothing had been done since. Does nothing when that isn't in the history. */
  takeBackTo(state: DesignDocument): void {
    const at = this.#undoSteps.lastIndexOf(state as Snapshot)
    if (this.#bulk || at < 0) return
    this.#replaceCurrent(this.#undoSteps[at])
    for (const step of this.#undoSteps.splice(at)) this.#store.drop(step)
    this.#closeGroup()
    this.#tell()
  }

  /** Takes back the last step when it is of this group. What could be done again before can be again. */
  takeBackGroup(name: string): void {
    if (this.#bulk || this.#openGroup.name !== name) return
    this.#replaceCurrent(this.#undoSteps.at(-1)!)
    this.#dropGroup()
    this.#tell()
  }

  /** The design as it is, and as undo and redo can bring it back. */
  history(): readonly DesignDocument[] {
    const before = this.#bulk?.before
    const steps = [...this.#undoSteps, ...this.#redoSteps, ...this.#openGroup.redoSteps]
    return [this.#current, ...steps, ...(before ? [before] : [])]
  }

  /** Changes all of these as though they had been made so: no step comes or goes. Which state counts as saved stays. */
  amend(change: (state: DesignDocument) => DesignDocument): void {
    const known = new Map<Snapshot, Snapshot>()
    const amended = (step: Snapshot) => {
      const next = known.get(step) ?? this.#store.capture(change(step), step)
      known.set(step, next)
      this.#store.hold(next)
      this.#store.drop(step)
      return next
    }
    this.#current = amended(this.#current)
    this.#undoSteps = this.#undoSteps.map(amended)
    this.#redoSteps = this.#redoSteps.map(amended)
    this.#openGroup = { ...this.#openGroup, redoSteps: this.#openGroup.redoSteps.map(amended) }
    if (this.#bulk?.before) this.#bulk.before = amended(this.#bulk.before)
    this.#trim()
    this.#tell()
  }

  canUndo(): boolean {
    return this.#undoSteps.length > 0
  }

  canRedo(): boolean {
    return this.#redoSteps.length > 0
  }

  /** Replaces the whole design and forgets its history. Which state counts as saved stays. */
  loadDocument(doc: DesignDocument): void {
    const loaded = this.#store.capture(autoMatchThreads(doc), this.#saved)
    this.#closeGroup()
    for (const step of [...this.#undoSteps, ...this.#redoSteps]) this.#store.drop(step)
    this.#undoSteps = []
    this.#redoSteps = []
    if (this.#bulk?.before) {
      this.#store.drop(this.#bulk.before)
      this.#bulk.before = null
    }
    this.#replaceCurrent(loaded)
    this.#tell()
  }

  getState(): DesignDocument {
    return this.#current
  }

  documentName(): string {
    return this.#current.name
  }

  isDirty(): boolean {
    return !sameRecord(this.#current, this.#saved)
  }

  /** What to write to a file, and the mark with which to tell that it was written. */
  savePoint(): { state: DesignDocument; mark: Snapshot } {
    return { state: this.#current, mark: this.#current }
  }

  markSaved(mark: Snapshot = this.#current): void {
    const before = this.#saved
    this.#saved = this.#held(mark)
    this.#store.drop(before)
  }

  setHistoryLimits(limits: Partial<HistoryLimits>): void {
    this.#limits = { ...this.#limits, ...limits }
    this.#trim()
  }

  /** What the design, its saved state and its history keep in memory together. */
  historyBytes(): number {
    return this.#store.bytes
  }

  #edited<T extends CommandType>(type: T, payload: CheckedPayload<T>): Snapshot | null {
    const before = this.#current
    const made = withStorableShapes(before, applyCommand(before, type, payload))
    if (!made) return null
    const edited = withoutEmptiedWords(before, made)
    return this.#store.capture(this.#bulk ? edited : autoMatchThreads(edited), before)
  }

  #take(next: Snapshot, group: string | null): void {
    if (this.#bulk) {
      this.#bulk.touched = true
      this.#replaceCurrent(next)
    } else {
      this.#recordStep(next, group)
      this.#tell()
    }
  }

  #held(doc: DesignDocument): Snapshot {
    const snapshot = this.#store.capture(doc)
    this.#store.hold(snapshot)
    return snapshot
  }

  #replaceCurrent(next: Snapshot): void {
    this.#store.hold(next)
    this.#store.drop(this.#current)
    this.#current = next
  }

  #recordStep(next: Snapshot, group: string | null): void {
    if (group !== null && group === this.#openGroup.name) {
      this.#replaceCurrent(next)
      // What came to nothing, such as an object that was begun and dropped, leaves no step.
      if (sameRecord(next, this.#undoSteps.at(-1))) this.#dropGroup()
      return
    }
    const before = this.#current
    this.#store.hold(next)
    this.#current = next
    this.#pushStep(before, group)
  }

  #pushStep(before: Snapshot, group: string | null): void {
    this.#closeGroup()
    this.#undoSteps.push(before)
    this.#openGroup = { name: group, redoSteps: this.#redoSteps }
    this.#redoSteps = []
    if (group === null) this.#closeGroup()
    this.#trim()
  }

  #dropGroup(): void {
    this.#store.drop(this.#undoSteps.pop()!)
    this.#redoSteps = this.#openGroup.redoSteps
    this.#openGroup = NO_GROUP
  }

  #closeGroup(): void {
    this.#forgetWhatTheGroupReplaced()
    this.#openGroup = NO_GROUP
  }

  #forgetWhatTheGroupReplaced(): void {
    for (const step of this.#openGroup.redoSteps) this.#store.drop(step)
    this.#openGroup = { ...this.#openGroup, redoSteps: [] }
  }

  /** Forgets the oldest steps beyond the limits. The last step stays, however large the design is. */
  #trim(): void {
    const { maxSteps, maxBytes } = this.#limits
    if (this.#store.bytes > maxBytes) this.#forgetWhatTheGroupReplaced()
    while (
      this.#undoSteps.length > maxSteps ||
      (this.#undoSteps.length > 1 && this.#store.bytes > maxBytes)
    ) {
      this.#store.drop(this.#undoSteps.shift()!)
    }
  }

  #step(from: Snapshot[], to: Snapshot[]): DesignDocument | null {
    if (this.#bulk || from.length === 0) return null
    to.push(this.#current)
    this.#current = from.pop()!
    this.#closeGroup()
    this.#tell()
    return this.#current
  }

  #tell(): void {
    this.emit('stateChange', this.#current)
  }
}

const refusal = (key: string, values?: TextValues): DispatchResult => ({
  ok: false,
  error: mainT(`errors.${key}`, values),
})
