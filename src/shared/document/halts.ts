// Behind some objects the machine waits for the user: behind the line that shows where fabric lies, or the one along which it is cut.
// The line itself says so (`haltAfter`), and the halt goes wherever the line goes.
import { ringCentroid, ringContains } from '../geometry/ring'
import { remembered } from '../remembered'
import { runsOf } from '../runs'
import { coversEdge, haveSameMiddle, holdsOutline, isPlacement } from './edits/fabric-lines'
import { isCutLine, outlineKey } from './edits/smart-trace'
import { type HaltTask, type LineTask, laysFabric } from './halt-record'
import { type Shape, sewsSomething } from './shape'

/** The objects between the halts, and the lines of each halt by themselves: nothing is carried past it, whatever is reordered. */
export const haltSections = (shapes: readonly Shape[]): Shape[][] =>
  runsOf(
    shapes,
    (before, next) =>
      before.onFoam === next.onFoam && (waitOnce(before, next) || (!before.haltAfter && !next.haltAfter)),
  )

/** The lines behind which the machine waits, and what covers the edge of the fabric as soon as it is cut. */
export function haltOutlines(shapes: readonly Shape[]): ReadonlySet<Shape> {
  const outlines = new Set<Shape>()
  let cut: Shape[] = []
  for (const shape of shapes) {
    if (shape.haltAfter === 'cutFabric') cut.push(shape)
    else if (!cut.some((line) => coversEdge(shape, line))) cut = []
    if (cut.length || shape.haltAfter) outlines.add(shape)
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

const hasHalt = ({ haltAfter, onFoam }: Shape) => haltAfter || onFoam

const isSewn = (shape: Shape): boolean => shape.closed && sewsSomething(shape)

/**
 * Fabric that lies side by side is laid, and cut, all at once: the machine waits behind the last of its lines. So is one piece with
 * its holes.
 */
export const waitOnce = (line: Shape, next: Shape | undefined): boolean =>
  !!line.haltAfter &&
  line.haltAfter !== 'wait' &&
  line.haltAfter === next?.haltAfter &&
  (areOfOneOutline(line, next) || (!liesWithin(line, next) && !liesWithin(next, line)))

const areOfOneOutline = (line: Shape, next: Shape): boolean =>
  outlineKey(line.id) !== undefined && outlineKey(line.id) === outlineKey(next.id)

const liesWithin = ({ points }: Shape, line: Shape): boolean =>
  points.length > 0 && ringContains(line.points, ringCentroid(points))

/**
 * What the user does before an object, by its id.
 * @param sewn what sews in the design
 * @param isHere whether an object is one of those that are asked for. Wherever the machine file of the others waits, they wait, too;
 * but for fabric only behind a line of their own.
 */
function tasksBefore(sewn: readonly Shape[], isHere = (_: string) => true): Map<string, HaltTask[]> {
  const before = new Map<string, HaltTask[]>()
  let tasks: HaltTask[] = []
  let last: Shape | undefined
  for (const shape of sewn) {
    const isAsked = isHere(shape.id)
    if (isAsked && last && shape.onFoam && !last.onFoam) tasks.push('layFoam')
    if (isAsked && tasks.length && !(last && waitOnce(last, shape))) {
      before.set(shape.id, tasks)
      tasks = []
    }
    const { haltAfter } = shape
    if (haltAfter && (isAsked || haltAfter === 'wait') && !tasks.includes(haltAfter)) tasks.push(haltAfter)
    if (isAsked) last = shape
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
  if (!all.some(({ shape }) => hasHalt(shape))) return objects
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
  if (!shapes.some(hasHalt)) return shapes
  const before = tasksBefore(shapes.filter(isSewn))
  return shapes.map((shape) => {
    const tasks = before.get(shape.id)
    return tasks ? afterHalts(shape, tasks) : shape
  })
}

/** The same, as this version keeps it. */
export function withHaltsRead(stored: readonly Shape[]): readonly Shape[] {
  if (!stored.some(({ stitchLeadKind, afterHalts }) => stitchLeadKind === 'stop' || afterHalts)) return stored
  const isOlder = !stored.some(({ haltAfter }) => haltAfter)
  const inTurn = isOlder ? withLinesLast(stored) : stored
  // The machine waits at the same places, whatever comes first behind them now.
  const shapes = withHaltsKept(inTurn.map(withOwnLead), (place) => {
    const { stitchLeadKind, afterHalts } = stored[place]
    if (stitchLeadKind !== 'stop') return []
    return afterHalts ? afterHalts.halts.map(({ halt }) => halt) : ['wait']
  })
  if (!isOlder || !shapes.some(({ haltAfter }) => haltAfter === 'layFabric')) return shapes
  // The last version had no halt behind a cut-line until something covered the edge.
  const isNewest = (line: Shape, place: number) =>
    !shapes.slice(place + 1).some((other) => isCutLine(other) && haveSameMiddle(other, line))
  return shapes.map((line, place) =>
    isCutLine(line) && isNewest(line, place) ? { ...line, haltAfter: 'cutFabric' } : line,
  )
}

/** In the best order of the last version, lines stood anywhere among what was sewn before their halt: now it comes right behind them. */
function withLinesLast(stored: readonly Shape[]): readonly Shape[] {
  const sections = runsOf(stored, (_, next) => next.stitchLeadKind !== 'stop')
  return sections.flatMap((section, i) => {
    const tasks = sections[i + 1]?.[0].afterHalts?.halts.map(({ halt }) => halt) ?? []
    const isCut = tasks.includes('cutFabric')
    if (!isCut && !tasks.some(laysFabric)) return section
    const isLine = isCut ? isCutLine : isPlacement
    // A background that isn't sewn any more lies on the fabric, behind these lines.
    const end = section.findLastIndex((shape) => isSewn(shape) && !isLine(shape)) + 1
    const sewn = section.slice(0, end)
    return [...sewn.filter((shape) => !isLine(shape)), ...sewn.filter(isLine), ...section.slice(end)]
  })
}

function withOwnLead({ afterHalts, ...shape }: Shape): Shape {
  if (shape.stitchLeadKind !== 'stop') return shape
  const { stitchLeadKind, uncutThread } = afterHalts ?? {
    stitchLeadKind: shape.manualStitches && ('trim' as const),
    uncutThread: shape.uncutThread,
  }
  return { ...shape, stitchLeadKind, uncutThread }
}

/** Objects before which the machine waits: from now on the lines before them say so, and for foam what is sewn on that. */
export function withHaltsKept(
  shapes: readonly Shape[],
  tasksAt: (place: number) => readonly HaltTask[],
): Shape[] {
  const kept: Shape[] = []
  let onFoam: true | undefined
  shapes.forEach((shape, place) => {
    for (const task of tasksAt(place)) {
      if (task !== 'layFoam') keepHalt(kept, task, shapes)
      else if (!shape.onFoam) onFoam = true
    }
    kept.push(onFoam ? { ...shape, onFoam } : shape)
  })
  return kept
}

/** The line before the halt has it, and so have those before that for more pieces of fabric. */
function keepHalt(shapes: Shape[], haltAfter: LineTask, all: readonly Shape[]): void {
  const last = shapes.findLastIndex(isSewn)
  for (let place = last; place >= 0; place--) {
    const line = { ...shapes[place], haltAfter }
    const isOne =
      place === last || (areOfOneHalt(line, shapes[last], all) && waitOnce(line, shapes[place + 1]))
    if (shapes[place].haltAfter || !isOne) return
    shapes[place] = line
  }
}

/** Contours of one outline, or, in a machine file, a line that is sewn again: it shows where fabric lies, or cuts that. */
function areOfOneHalt(line: Shape, last: Shape, all: readonly Shape[]): boolean {
  const [own, outline] = [line, last].map(({ id }) => outlineKey(id))
  if (own || outline) return own === outline
  return all.some(
    (other) => other.id !== line.id && coversEdge(other, line) && holdsOutline(line, other.points),
  )
}

/** Pieces that take the place of an object: each is a line for its own part of the fabric. */
export const withHaltOf = (pieces: readonly Shape[], haltAfter: LineTask | undefined): Shape[] =>
  pieces.map((piece, i) => ({
    ...piece,
    haltAfter: haltAfter === 'wait' && i < pieces.length - 1 ? undefined : haltAfter,
  }))
