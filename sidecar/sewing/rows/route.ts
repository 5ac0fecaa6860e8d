// The order in which the cells of a region are sewn, so that one unbroken thread joins them and every join stays
// hidden. The cells hang together as a tree whose root is sewn last; each cell is sewn after all that hang from it, and
// towards its own parent. So every way from one cell to the next leads through cells that are still to be covered.
import type { Cell, CellEnd, CellLink } from './cells'

/** A cell passed on the way, entered at one end and left at the other or the same. */
export interface Passage {
  cell: number
  enter: CellEnd
  leave: CellEnd
  /** How far the cell is from the one before; absent when they touch. */
  gap?: number
}

export interface Leg {
  cell: number
  /** The end at which its sewing starts. */
  start: CellEnd
  /** The way to that end from where the thread is, under stitches still to come. */
  way: Passage[]
}

export interface RouteEnds {
  /** The thread comes from this cell, from a place nearer to one of its ends. */
  entry?: { cell: number; nearer: CellEnd }
  /** Sewing finishes at an end of one of these cells. */
  exits?: readonly CellExit[]
}

export interface CellExit {
  cell: number
  end: CellEnd
}

/** How far a way lies in sight that leaves a finished cell for another. */
export type WayInSight = (from: Passage, to: Passage) => number

/** So many rows passed unseen are better than a document unit in sight. */
const IN_SIGHT = 4

export const otherEnd = (end: CellEnd): CellEnd => (end === 'first' ? 'last' : 'first')

/** All cells have to hang together; see `linkCells`. */
export function cellRoute(
  cells: readonly Cell[],
  { entry, exits }: RouteEnds = {},
  waySeen?: WayInSight,
): { legs: Leg[]; exit?: CellExit } {
  if (cells.length === 1) {
    const exit = exits?.find(({ end }) => end !== entry?.nearer) ?? exits?.[0]
    const start = exit ? otherEnd(exit.end) : (entry?.nearer ?? 'first')
    return { legs: [{ cell: 0, start, way: entry ? [{ cell: 0, enter: start, leave: start }] : [] }], exit }
  }
  let best: { legs: Leg[]; exit?: CellExit; cost: number } | null = null
  const lasts: readonly { cell: number; end?: CellEnd }[] =
    exits ?? possibleRoots(cells).map((cell) => ({ cell }))
  for (const { cell: root, end } of lasts) {
    for (const tree of [deepTree(cells, root), nearTree(cells, root)]) {
      const legs = treeRoute(cells, root, tree, entry?.cell, end)
      const cost = wayRows(cells, legs) + (waySeen ? IN_SIGHT * lengthSeen(legs, waySeen) : 0)
      if (!best || cost < best.cost)
        best = { legs, cost, exit: exits?.find((exit) => exit.cell === root && exit.end === end) }
      if (cost === 0) return best
    }
  }
  return best!
}

/** Few cells: any may be the last. Many: the first and last and the tallest give good routes soon enough. */
function possibleRoots(cells: readonly Cell[]): number[] {
  const all = cells.map((_, i) => i)
  if (cells.length <= 12) return all
  const tallest = all.reduce((best, i) => (cells[i].spans.length > cells[best].spans.length ? i : best), 0)
  return [...new Set([cells.length - 1, 0, tallest])]
}

/** How many rows all ways pass: what a route costs. */
function wayRows(cells: readonly Cell[], legs: readonly Leg[]): number {
  let rows = 0
  for (const { way } of legs) {
    for (const { cell, enter, leave } of way) {
      if (enter !== leave) rows += cells[cell].spans.length
    }
  }
  return rows
}

function lengthSeen(legs: readonly Leg[], waySeen: WayInSight): number {
  let length = 0
  for (let i = 1; i < legs.length; i++) {
    const { cell, start } = legs[i - 1]
    const end = otherEnd(start)
    length += waySeen({ cell, enter: end, leave: end }, legs[i].way[0])
  }
  return length
}

/** For each cell its link to the cell that it hangs from. */
type Tree = (CellLink | null)[]

const linkBack = (from: number, link: CellLink): CellLink => ({
  end: link.cellEnd,
  cell: from,
  cellEnd: link.end,
  gap: link.gap,
})

/** Long chains, in which each cell is left at the end opposite to where it was entered. */
function deepTree(cells: readonly Cell[], root: number): Tree {
  const tree: Tree = new Array(cells.length).fill(null)
  const seen = new Uint8Array(cells.length)
  const next = new Int32Array(cells.length)
  const links = cells.map((cell) => cell.links)
  const stack = [root]
  seen[root] = 1
  while (stack.length) {
    const cell = stack[stack.length - 1]
    const link = links[cell][next[cell]++]
    if (!link) {
      stack.pop()
    } else if (!seen[link.cell]) {
      seen[link.cell] = 1
      tree[link.cell] = linkBack(cell, link)
      links[link.cell] = [
        ...cells[link.cell].links.filter((further) => further.end !== link.cellEnd),
        ...cells[link.cell].links.filter((further) => further.end === link.cellEnd),
      ]
      stack.push(link.cell)
    }
  }
  return tree
}

/** Few cells between the root and any other. */
function nearTree(cells: readonly Cell[], root: number): Tree {
  const tree: Tree = new Array(cells.length).fill(null)
  const seen = new Uint8Array(cells.length)
  const queue = [root]
  seen[root] = 1
  for (const cell of queue) {
    for (const link of cells[cell].links) {
      if (seen[link.cell]) continue
      seen[link.cell] = 1
      tree[link.cell] = linkBack(cell, link)
      queue.push(link.cell)
    }
  }
  return tree
}

function treeRoute(
  cells: readonly Cell[],
  root: number,
  tree: Tree,
  entry: number | undefined,
  finish: CellEnd | undefined,
): Leg[] {
  const hanging: number[][] = cells.map(() => [])
  for (let cell = 0; cell < cells.length; cell++) {
    const link = tree[cell]
    if (link) hanging[link.cell].push(cell)
  }

  // The first branch taken at each cell leads to the entry, or along the tallest chain: its cells are never passed
  // before they are sewn.
  const outward: number[] = [root]
  for (const cell of outward) for (const child of hanging[cell]) outward.push(child)
  const height = new Float64Array(cells.length)
  const firstBranch = new Int32Array(cells.length).fill(-1)
  for (let i = outward.length - 1; i >= 0; i--) {
    const cell = outward[i]
    for (const child of hanging[cell]) {
      if (firstBranch[cell] < 0 || height[child] > height[firstBranch[cell]]) firstBranch[cell] = child
    }
    height[cell] = cells[cell].spans.length + (firstBranch[cell] < 0 ? 0 : height[firstBranch[cell]])
  }
  if (entry !== undefined) {
    for (let cell = entry, link = tree[cell]; link; cell = link.cell, link = tree[cell]) {
      firstBranch[link.cell] = cell
    }
  }

  // Sew what hangs at the parent's side first, then what hangs at the far end, where the cell itself starts.
  const startOf = (cell: number, lastChild: number): CellEnd => {
    const link = tree[cell]
    if (link) return otherEnd(link.end)
    return finish ? otherEnd(finish) : lastChild < 0 ? 'first' : tree[lastChild]!.cellEnd
  }
  const legs: Leg[] = []
  const next = new Int32Array(cells.length)
  const stack = [root]
  let before = -1
  while (stack.length) {
    const cell = stack[stack.length - 1]
    if (next[cell] === 0 && hanging[cell].length > 1) {
      const far = startOf(cell, -1)
      const rank = (child: number) => (child === firstBranch[cell] ? 0 : tree[child]!.cellEnd === far ? 2 : 1)
      hanging[cell].sort((a, b) => rank(a) - rank(b))
    }
    if (next[cell] < hanging[cell].length) {
      stack.push(hanging[cell][next[cell]++])
      continue
    }
    stack.pop()
    const start = startOf(cell, hanging[cell][hanging[cell].length - 1] ?? -1)
    const way = before < 0 ? firstWay(tree, entry, cell, start) : nextWay(tree, before, cell, start)
    legs.push({ cell, start, way })
    before = cell
  }
  return legs
}

/** From a finished cell to its parent and on down the tree to the next one. */
function nextWay(tree: Tree, before: number, cell: number, start: CellEnd): Passage[] {
  const done = tree[before]!
  const way = wayDown(tree, done.cell, cell, start)
  way[0].enter = done.cellEnd
  way[0].gap = done.gap
  return way
}

/** From a cell down the tree to the start of another one. The first passage's `enter` is the caller's. */
function wayDown(tree: Tree, from: number, cell: number, start: CellEnd): Passage[] {
  const way: Passage[] = []
  let leave = start
  let at = cell
  while (at !== from) {
    const link = tree[at]!
    way.push({ cell: at, enter: link.end, leave, gap: link.gap })
    leave = link.cellEnd
    at = link.cell
  }
  way.push({ cell: from, enter: leave, leave })
  return way.reverse()
}

/** From the entry's cell to the start of the first one, which hangs from it or is it. */
function firstWay(tree: Tree, entry: number | undefined, cell: number, start: CellEnd): Passage[] {
  return entry === undefined ? [] : wayDown(tree, entry, cell, start)
}
