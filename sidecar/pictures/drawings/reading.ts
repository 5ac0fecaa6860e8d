import type { ProblemName } from '../../../src/shared/engine/problems'
import { remembered } from '../../../src/shared/remembered'
import { EngineError } from '../../protocol/engine-error'
import type { DrawingFile } from './drawing-file'
import type { Clip, Figure } from './figure'
import { SHAPES } from './figure-path'
import type { shownPage } from './page-edge'
import type { Place } from './place'
import type { Element } from './xml-tree'

/** What of a drawing can't be sewn. */
export type LeftOut = Extract<ProblemName, `drawing${string}`>

/** Drawings may repeat their parts, and parts of parts: a few lines could ask for billions. Those that paint take the most time. */
const MOST_PAINTED = 30_000
const MOST_READ = 200_000
const DEEPEST = 200
/** In characters: so many nodes would only be refused later. */
const LONGEST_NODES = 3_000_000

/** What all share who read a part of the same drawing. */
export class Reading {
  readonly leftOut = new Set<LeftOut>()
  /** What each clip or mask is at the places where it was read. */
  readonly knownClips = remembered((_: Element) => new Map<string, Clip>())
  /** Those that are being read. */
  readonly open = new Set<Element>()
  /** One of them was asked for again. */
  holdsItself = false
  private painted = 0
  private read = 0
  private nodesLength = 0

  constructor(
    readonly drawing: DrawingFile,
    readonly page: ReturnType<typeof shownPage>,
    readonly figuresOf: (elements: readonly Element[], place: Place, reading: Reading) => Figure[],
  ) {}

  /** What clips, fills or marks another element. As in a browser, nothing does so to its own parts. */
  helper(reference: string, ...kinds: string[]): Element | null {
    const element = this.drawing.referred(reference)
    return element && kinds.includes(element.name) && !this.open.has(element) ? element : null
  }

  /** Reads what lies in an element. */
  inside<Answer>(element: Element, place: Place, read: (inside: Place) => Answer): Answer {
    if (SHAPES.has(element.name) || element.name === 'marker') this.painted++
    if (this.painted > MOST_PAINTED || ++this.read > MOST_READ || place.depth > DEEPEST)
      throw new EngineError('drawingTooDetailed')
    this.open.add(element)
    const answer = read({ ...place, depth: place.depth + 1 })
    this.open.delete(element)
    return answer
  }

  /** Nodes are read once, however often they are used. */
  readonly countNodes = remembered(({ attributes }: Element) => {
    for (const name of ['d', 'points']) this.nodesLength += attributes.get(name)?.length ?? 0
    if (this.nodesLength > LONGEST_NODES) throw new EngineError('drawingTooDetailed')
  })
}
