// New artwork is put in order while its user works on. In the end every state that undo and redo lead to gets that order, as
// though the artwork had come so: it costs no step, and undo takes back what the user did last.
import type { DesignDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { Shape } from '../../shared/document/shape'
import { puffLast } from '../../shared/puff/order'
import { plan } from '../compute'
import { CommandBus } from '../document/command-bus'
import type { WorkedDesign } from '../document/one-step'

/**
 * @param putInOrder works on a design of the new objects alone, and leaves them other places and settings, but no other objects.
 * All others keep their places, but for raised foam: nothing flat can be sewn over it.
 */
export async function orderMeanwhile(
  bus: CommandBus,
  isNew: (shape: Shape) => boolean,
  putInOrder: (copy: WorkedDesign) => Promise<void>,
): Promise<void> {
  const copy = new CommandBus()
  const design = bus.getState()
  copy.loadDocument({ ...design, shapes: design.shapes.filter(isNew) })
  const before = copy.getState().shapes
  await putInOrder(copy)
  const ordered = new OrderedArtwork(before, copy.getState().shapes)

  const known = new Map<DesignDocument, readonly Shape[]>()
  const nextChanged = () =>
    bus.history().find((state) => !known.has(state) && ordered.isChanged(state.shapes))
  for (let state = nextChanged(); state; state = nextChanged()) {
    const wished = ordered.in(state.shapes)
    const turns = new Map(wished.map(({ id }, turn) => [id, turn]))
    const order = await plan(
      'nearestOrder',
      state.shapes,
      state.shapes.map(({ id }) => turns.get(id)!),
    )
    known.set(
      state,
      order.map((place) => wished[turns.get(state.shapes[place].id)!]),
    )
  }
  bus.amend((state) =>
    ordered.isIn(state.shapes)
      ? { ...state, shapes: puffLast(known.get(state) ?? ordered.in(state.shapes)) }
      : state,
  )
}

class OrderedArtwork {
  /** The new objects as they came, with their places, and as they became. */
  readonly #came: ReadonlyMap<string, { readonly shape: Shape; readonly place: number }>
  readonly #became: readonly Shape[]

  constructor(before: readonly Shape[], after: readonly Shape[]) {
    this.#came = new Map(before.map((shape, place) => [shape.id, { shape, place }]))
    this.#became = after
  }

  isIn(shapes: readonly Shape[]): boolean {
    return shapes.some(({ id }) => this.#came.has(id))
  }

  /** The objects of a later state, where the new ones share their places out among themselves anew. */
  in(shapes: readonly Shape[]): readonly Shape[] {
    const byId = new Map(shapes.map((shape) => [shape.id, shape]))
    const inOrder = this.#became.flatMap((shape) => {
      const now = byId.get(shape.id)
      return now ? withChanges(now, this.#came.get(shape.id)!.shape, shape) : []
    })
    let next = 0
    return shapes.map((shape) => (this.#came.has(shape.id) ? inOrder[next++] : shape))
  }

  /** Whether other objects may cover one another than when the artwork came: its order may be wrong by now. */
  isChanged(shapes: readonly Shape[]): boolean {
    const isOurs = ({ id }: Shape) => this.#came.has(id)
    let last = -1
    return shapes.slice(shapes.findIndex(isOurs), shapes.findLastIndex(isOurs) + 1).some((shape) => {
      const came = this.#came.get(shape.id)
      if (!came || came.place < last) return true
      last = came.place
      return shape !== came.shape && !sameRecord(shape.points, came.shape.points)
    })
  }
}

/** What was changed in an object of the copy, unless the user has changed the same. */
function withChanges(now: Shape, came: Shape, became: Shape): Shape {
  if (now === came) return became
  const fields = (Object.keys({ ...came, ...became }) as (keyof Shape)[]).filter(
    (field) => !sameRecord(came[field], became[field]),
  )
  const isTheirs = now.points.length !== came.points.length
  if (isTheirs || fields.some((field) => !sameRecord(now[field], came[field]))) return now
  return { ...now, ...Object.fromEntries(fields.map((field) => [field, became[field]])) }
}
