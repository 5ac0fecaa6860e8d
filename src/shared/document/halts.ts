// Behind some objects the machine waits for the user: behind the line that shows where fabric lies, or the one along which it is cut.
// The line itself says so (`haltAfter`), and the halt goes wherever the line goes.
import { remembered } from '../remembered'
import { runsOf } from '../runs'
import { type HaltTask, isFabricTask } from './halt-record'
import { isBorderObject, type Shape, sewsSomething } from './shape'

/** The objects between the halts, and each with a halt by itself: nothing is carried past it, whatever is reordered. */
export const haltSections = (shapes: readonly Shape[]): Shape[][] =>
  runsOf(shapes, (before, next) => !before.haltAfter && !next.haltAfter)

/** The lines behind which the machine waits, and the outlines that cover the edge of the fabric as soon as it is cut. */
export function haltOutlines(shapes: readonly Shape[]): ReadonlySet<Shape> {
  const outlines = new Set<Shape>()
  let isCut = false
  for (const shape of shapes) {
    isCut = shape.haltAfter === 'cutFabric' || (isCut && isBorderObject(shape))
    if (isCut || shape.haltAfter) outlines.add(shape)
  }
  return outlines
}

/** An object as machines and older versions know it: the needle comes to it after a halt. */
function afterHalts(shape: Shape, tasks: readonly HaltTask[]): Shape {
  const { id, stitchLeadKind, uncutThread, manualStitches, points } = shape
  return {
    ...shape,
    stitchLeadKind: 'stop',
    // Whether its thread has to be cut there is told by where it begins.
    ...(manualStitches && { uncutThread: { from: points[0], ...uncutThread } }),
    afterHalts: {
      halts: tasks.map((halt, i) => ({ id: `${id}-halt${i || ''}`, halt })),
      ...(stitchLeadKind && { stitchLeadKind }),
      ...(uncutThread && { uncutThread }),
    },
  }
}

const lastAfterHalts = remembered((_: Shape) => ({ tasks: '', shape: null as Shape | null }))

/** Whoever asks again gets the same record. */
function sameAfterHalts(shape: Shape, tasks: readonly HaltTask[]): Shape {
  const last = lastAfterHalts(shape)
  const text = tasks.join()
  if (!last.shape || last.tasks !== text)
    Object.assign(last, { tasks: text, shape: afterHalts(shape, tasks) })
  return last.shape!
}

const isSewn = (shape: Shape): boolean => shape.closed && sewsSomething(shape)

/** Neighbours that wait for the same fabric wait once. */
export const waitOnce = (task?: HaltTask, next?: HaltTask): boolean => isFabricTask(task) && task === next

/**
 * What the user does before an object, by its id.
 * @param sewn what sews in the design
 * @param isHere whether an object is one of those that are asked for. They wait for all that is done between them, but for fabric
 * only where they sewed its line.
 */
function tasksBefore(sewn: readonly Shape[], isHere = (_: string) => true): Map<string, HaltTask[]> {
  const before = new Map<string, HaltTask[]>()
  let tasks: HaltTask[] = []
  for (const { id, haltAfter } of sewn) {
    const isAsked = isHere(id)
    if (isAsked && tasks.length && !waitOnce(tasks.at(-1), haltAfter)) {
      before.set(id, tasks)
      tasks = []
    }
    if (haltAfter && (isAsked || !isFabricTask(haltAfter)) && !tasks.includes(haltAfter))
      tasks = [...tasks, haltAfter]
  }
  return before
}

interface Sewn {
  readonly shape: Shape
}

/**
 * Objects of a design that sew, in their order, each as it comes after the halts before it.
 * @param all what sews in the design, where these are only some of it
 * @param idOf the object of the design that one was made of
 */
export function objectsAfterHalts<T extends Sewn>(
  objects: readonly T[],
  all: readonly Sewn[] = objects,
  idOf = ({ shape }: Sewn): string => shape.id,
): readonly T[] {
  if (!all.some(({ shape }) => shape.haltAfter)) return objects
  const here = new Set(objects.map(idOf))
  const before = tasksBefore(
    all.map(({ shape }) => shape),
    (id) => here.has(id),
  )
  return objects.map((object) => {
    const tasks = before.get(idOf(object))
    // Of several pieces only the first comes after the halt.
    before.delete(idOf(object))
    return tasks ? { ...object, shape: sameAfterHalts(object.shape, tasks) } : object
  })
}

/** A design as files hold it: older versions know a halt by the object that is sewn next. */
export function withHaltsTold(shapes: readonly Shape[]): readonly Shape[] {
  if (!shapes.some(({ haltAfter }) => haltAfter)) return shapes
  const before = tasksBefore(shapes.filter(isSewn))
  return shapes.map((shape) => {
    const tasks = before.get(shape.id)
    return tasks ? afterHalts(shape, tasks) : shape
  })
}

/** A design, or what comes to one, where objects say what they are sewn after: those before them say it from now on. */
export function withHaltsKept(shapes: readonly Shape[]): readonly Shape[] {
  if (!shapes.some(({ stitchLeadKind, afterHalts }) => stitchLeadKind === 'stop' || afterHalts)) return shapes
  const kept: Shape[] = []
  for (const { afterHalts, ...shape } of shapes) {
    if (shape.stitchLeadKind !== 'stop') {
      kept.push(shape)
      continue
    }
    const { halts, ...own } = afterHalts ?? {
      halts: [{ halt: 'wait' as const }],
      ...{ stitchLeadKind: shape.manualStitches && ('trim' as const), uncutThread: shape.uncutThread },
    }
    for (const { halt } of halts) keepHalt(kept, halt)
    kept.push({ ...shape, stitchLeadKind: undefined, uncutThread: undefined, ...own })
  }
  return kept
}

/** Behind the last of the objects the machine waits. Where it waits for fabric, all lines before that show the same. */
export function keepHalt(shapes: Shape[], task: HaltTask): void {
  const last = shapes.findLastIndex(isSewn)
  for (let place = last; place >= 0; place--) {
    const shape = shapes[place]
    if (shape.haltAfter || (place < last && !(isFabricTask(task) && isSameLine(shape, shapes[last])))) return
    shapes[place] = { ...shape, haltAfter: task }
  }
}

const isSameLine = (shape: Shape, next: Shape): boolean =>
  isBorderObject(shape) &&
  isBorderObject(next) &&
  shape.borderAttributes!.sewType === next.borderAttributes!.sewType
