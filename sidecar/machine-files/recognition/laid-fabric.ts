// Where fabric is laid while the machine waits: a line shows the place, and what comes next is sewn along it to hold the
// fabric. Files without a code for a stop can only change the thread there, which says nothing of why.
import { boxContainsBox, boxExpanded } from '../../../src/shared/geometry/box'
import { designBox, lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { Cover } from './cover'
import { type Stretch, sewnRuns } from './stretches'

/** The side of a cell, in tenths of a millimetre. What lies in the next one is still on the line. */
const CELL = 12
/** The share of a stretch that has to lie on lines sewn before. */
const ALONG = 0.8
/** The share that lies on one line, where a stretch follows several. */
const GOOD_PART = 0.3
/** In tenths of a millimetre: a shorter line is no edge of a piece of fabric, and fewer stitches hold none. */
const SHORTEST_EDGE = 60
const SHORTEST_HOLD = 200
/** A line of bean or blanket stitch is so many times as long as the edge that it covers. */
const LONGER = 1.3
/** So many stitches tell whether a section begins along a line. */
const FIRST_STITCHES = 60

/** Stretches between two halts of the machine: their numbers from `first` up to, not including, `last`. */
export interface Section {
  first: number
  last: number
  /** Its needle points. */
  from: number
  to: number
}

/** A design is sewn in sections: each ends where one of these comes before a needle point. */
export function sectionsOf(
  { count, leads }: MachineDesign,
  stretches: readonly Stretch[],
  halts: number,
): Section[] {
  const sections: Section[] = []
  let from = 0
  let first = 0
  for (let to = 1; to <= count; to++) {
    if (to < count && !(leads[to] & halts)) continue
    let last = first
    while (last < stretches.length && stretches[last].from < to) last++
    sections.push({ first, last, from, to })
    from = to
    first = last
  }
  return sections
}

export const stretchesIn = (
  stretches: readonly Stretch[],
  { first, last }: Section,
  counts: (stretch: Stretch, number: number) => boolean,
): Stretch[] => stretches.slice(first, last).filter((stretch, i) => counts(stretch, first + i))

type Stitches = Pick<Stretch, 'from' | 'to'>

/** Lines that lie open while the machine waits. */
export class OpenLines {
  private readonly cells = new Set<number>()
  private readonly lines: readonly Stretch[]

  constructor(
    private readonly design: MachineDesign,
    open: readonly Stretch[],
  ) {
    this.lines = open.filter((line) => line.kind !== 'fill' && this.lengthOf(line) >= SHORTEST_EDGE)
    for (const line of this.lines) {
      this.eachPlace(line, (column, row) => {
        for (const x of [column - 1, column, column + 1]) {
          for (const y of [row - 1, row, row + 1]) this.cells.add(cellOf(x, y))
        }
      })
    }
  }

  /** Those on each of which lies such a share of what is sewn from one needle point to another. */
  followedBy(stretch: Stitches, share: number): Stretch[] {
    return this.lines.filter((line) => new OpenLines(this.design, [line]).shareUnder(stretch) >= share)
  }

  /** Whether what is sewn from one needle point to another follows them. */
  lieUnder(stretch: Stitches, shortest = SHORTEST_EDGE, share = ALONG): boolean {
    return this.cells.size > 0 && this.lengthOf(stretch) >= shortest && this.shareUnder(stretch) >= share
  }

  /** Where nothing covers an edge in the end, no fabric was cut. */
  areCoveredBy(later: readonly Stretch[]): boolean {
    const isLonger = (stretch: Stretch) =>
      this.followedBy(stretch, GOOD_PART).some(
        (line) => this.lengthOf(stretch) > LONGER * this.lengthOf(line),
      )
    return later.some(
      (stretch) =>
        stretch.kind !== 'fill' &&
        this.lieUnder(stretch, SHORTEST_EDGE, GOOD_PART) &&
        (stretch.kind === 'satin' || isLonger(stretch)),
    )
  }

  private shareUnder(stretch: Stitches): number {
    let places = 0
    let along = 0
    this.eachPlace(stretch, (column, row) => {
      places++
      if (this.cells.has(cellOf(column, row))) along++
    })
    return along / places
  }

  private lengthOf({ from, to }: Stitches): number {
    const { x, y, leads } = this.design
    let length = 0
    for (let i = from + 1; i <= to; i++)
      if (leads[i] === lead.sewn) length += Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1])
    return length
  }

  /** The middle of a stitch to and fro lies on the line that it follows. */
  private eachPlace({ from, to }: Stitches, tell: (column: number, row: number) => void) {
    const { x, y, leads } = this.design
    for (let i = from + 1; i <= to; i++) {
      if (leads[i] !== lead.sewn) continue
      const steps = Math.ceil(Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1]) / (4 * CELL)) || 1
      for (let step = 0; step < steps; step++) {
        const share = (step + 0.5) / steps
        tell(
          Math.floor((x[i - 1] + (x[i] - x[i - 1]) * share) / CELL),
          Math.floor((y[i - 1] + (y[i] - y[i - 1]) * share) / CELL),
        )
      }
    }
  }
}

const cellOf = (column: number, row: number) => column * 2 ** 20 + row

/** The stretches that begin a section along such lines, and that a cover will hide: they hold the fabric. */
export function holdingFabric(
  stretches: readonly Stretch[],
  { first, last }: Section,
  lines: OpenLines,
  cover: Cover,
): Set<Stretch> {
  const holding = new Set<Stretch>()
  for (let number = first; number < last; number++) {
    const stretch = stretches[number]
    if (stretch.kind !== 'running' && cover.isSeen(stretch, number)) break
    if (lines.lieUnder(stretch)) holding.add(stretch)
  }
  return holding
}

/** The needle points before which fabric is laid or cut, of those before which the machine halts. */
export function fabricHalts(
  design: MachineDesign,
  stretches: readonly Stretch[],
): Map<number, 'layFabric' | 'cutFabric'> {
  const found = new Map<number, 'layFabric' | 'cutFabric'>()
  const sections = sectionsOf(design, stretches, lead.threadChange | lead.stop)
  if (sections.length < 2) return found
  const cover = new Cover(design, stretches)
  const inTheEnd = new Cover(design, stretches).sewUpTo()
  const isHidden = (stretch: Stretch, number: number) => !inTheEnd.isSeen(stretch, number)
  const runs = sewnRuns(design)
  /** From cut to cut, as the edge of a piece of fabric does and a stem doesn't. On its way a fringe may look like satin. */
  const comesBack = (line: Stretch) => {
    const { from, to } = runs.find((run) => run.to > line.from)!
    return Math.hypot(design.x[to - 1] - design.x[from], design.y[to - 1] - design.y[from]) < SHORTEST_EDGE
  }
  const lines: OpenLines[] = []
  /** Those of the last section that may hold a piece of fabric, or show its place. */
  let edges = new OpenLines(design, [])
  sections.forEach((section, place) => {
    const { from, to, first } = section
    const before = sections[place - 1]
    const start = { from, to: Math.min(to - 1, from + FIRST_STITCHES) }
    const areCovered = () => edges.areCoveredBy(stretches.slice(first))
    // Satin that is hidden in the end may be the shadow of what comes next. Nobody lays fabric over what was filled.
    const isPlace = (line: Stretch) =>
      line.kind === 'running' &&
      comesBack(line) &&
      !stretches.slice(0, first).some((earlier) => isFillWithin(line, earlier, design))
    if (edges.lieUnder(start, SHORTEST_HOLD) && areCovered()) {
      const followed = edges.followedBy(start, GOOD_PART)
      const shown = lines
        .slice(0, -1)
        .findLastIndex((earlier) => followed.some((line) => earlier.lieUnder(line)))
      if (shown >= 0) {
        found.set(from, 'cutFabric')
        // It was laid where its place was shown, maybe for a motif far from its edge.
        const laid = sections[shown + 1].from
        if (!found.has(laid)) found.set(laid, 'layFabric')
      } else if (edges.followedBy(start, ALONG).some(isPlace)) found.set(from, 'layFabric')
    } else if (before && onlyMarks(stretches, before, isHidden) && areCovered()) found.set(from, 'layFabric')
    cover.sewUpTo(section.last)
    // A satin may well have a line of another colour along it. What is hidden in the end only held something.
    const isOpen = (stretch: Stretch, number: number) =>
      cover.isSeen(stretch, number) && (stretch.kind === 'running' || isHidden(stretch, number))
    lines.push(new OpenLines(design, stretchesIn(stretches, section, isOpen)))
    // The threads of a photo lie along one another, too, but seldom go round anything.
    const isEdge = (stretch: Stretch, number: number) =>
      isOpen(stretch, number) && (isHidden(stretch, number) || comesBack(stretch))
    edges = new OpenLines(design, stretchesIn(stretches, section, isEdge))
  })
  return found
}

function isFillWithin(line: Stretch, stretch: Stretch, { x, y }: MachineDesign): boolean {
  const boxOf = ({ from, to }: Stitches) =>
    designBox({ count: to + 1 - from, x: x.subarray(from), y: y.subarray(from) })
  return stretch.kind === 'fill' && boxContainsBox(boxExpanded(boxOf(line), CELL), boxOf(stretch))
}

/** Nobody threads a machine for lines of which nothing is seen in the end, unless they show a place. */
function onlyMarks(
  stretches: readonly Stretch[],
  { first, last }: Section,
  isHidden: (stretch: Stretch, number: number) => boolean,
): boolean {
  for (let number = first; number < last; number++)
    if (stretches[number].kind !== 'running' || !isHidden(stretches[number], number)) return false
  return last > first
}
