// The repairs of one Resolve as they come together. The design itself stays as it is.
import type { CommandPayload } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import type { TextValues } from '../../shared/localisation'
import type { FindingCode } from '../../shared/preflight/checks'
import { troublesOf } from '../../shared/preflight/troubles'
import type { RepairChange } from '../../shared/repairs/change'
import { repairCommand } from '../../shared/repairs/repair-command'
import { designAfter } from '../document/design-after'
import { mainT } from '../localisation'

export interface Notes {
  readonly done: string[]
  readonly left: string[]
}

export class ResolveDraft {
  readonly #shapes: Map<string, Shape>
  readonly #changes: { code: FindingCode; change: RepairChange }[] = []
  readonly #steps: CommandPayload<'CompositeEdit'>['commands'][number][] = []
  readonly #notes = new Map<FindingCode, Notes>()
  readonly #touched = new Map<string, Set<FindingCode>>()
  #isMoved = false

  constructor(
    readonly design: DesignDocument,
    readonly label: string,
  ) {
    this.#shapes = new Map(design.shapes.map((shape) => [shape.id, shape]))
  }

  /** An object as it is by now; none once it is to be deleted. */
  shape = (id: string): Shape | undefined => this.#shapes.get(id)

  /** The objects that stay, as they are by now. */
  get shapes(): Shape[] {
    return [...this.#shapes.values()]
  }

  /** Takes a change, and the object as the change leaves it: null when it is deleted. */
  take(code: FindingCode, change: RepairChange & { readonly shapeId: string }, shape: Shape | null): void {
    this.#changes.push({ code, change })
    if (shape) this.#shapes.set(change.shapeId, shape)
    else this.#shapes.delete(change.shapeId)
    this.#touched.set(change.shapeId, (this.#touched.get(change.shapeId) ?? new Set()).add(code))
  }

  /** A step for the design as a whole, after all changes. */
  step(type: string, payload: unknown): void {
    this.#steps.push({ type, payload })
  }

  /** A step that moves every object. */
  moveAll(type: string, payload: unknown): void {
    this.step(type, payload)
    this.#isMoved = true
  }

  /** Whether an object as it is by now has a trouble that it shows by itself. */
  hasTrouble(id: string, code: FindingCode): boolean {
    const shape = this.#shapes.get(id)
    return shape !== undefined && troublesOf(shape).has(code)
  }

  notes(code: FindingCode): Notes {
    const notes = this.#notes.get(code) ?? { done: [], left: [] }
    this.#notes.set(code, notes)
    return notes
  }

  /** "Closed 2 shapes as drawn."; nothing for a count of 0. */
  note(code: FindingCode, kind: 'done' | 'left', name: string, values: TextValues = {}): void {
    if (values.count === 0) return
    this.notes(code)[kind].push(mainT(`preflight.resolve.${kind}.${name}`, values))
  }

  get touchedIds(): string[] {
    return [...this.#touched.keys()]
  }

  /** The objects that aren't as they were, with those that are gone. */
  get changedIds(): string[] {
    return this.#isMoved ? this.design.shapes.map(({ id }) => id) : this.touchedIds
  }

  /** Whether an object was changed for a finding. */
  hasTaken = (id: string, code: FindingCode): boolean => this.#touched.get(id)?.has(code) ?? false

  get command() {
    const order = this.design.shapes.map(({ id }) => id)
    const changes = this.#changes.map(({ change }) => change)
    return repairCommand(changes, this.label, order, Date.now(), this.#steps).command
  }

  /** The design as it would be. */
  tried(): DesignDocument {
    const { command } = this
    return command ? designAfter(this.design, command) : this.design
  }
}
