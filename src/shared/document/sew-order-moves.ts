// Moves in the sewing order. The letters of a word that sew one after another move as one.
import type { Shape } from './shape'

const SEW_ORDER_MOVES = ['first', 'earlier', 'later', 'last'] as const
export type SewOrderMove = (typeof SEW_ORDER_MOVES)[number]

interface Block {
  ids: string[]
  selected: boolean
}

/** The new order of all objects, or null when nothing would change. */
export function moveInSewOrder(
  shapes: readonly Shape[],
  selectedIds: Iterable<string>,
  move: SewOrderMove,
): string[] | null {
  const blocks = moved(blocksOf(shapes, new Set(selectedIds)), move)
  const order = blocks.flatMap(({ ids }) => ids)
  return order.some((id, place) => id !== shapes[place].id) ? order : null
}

function blocksOf(shapes: readonly Shape[], selected: ReadonlySet<string>): Block[] {
  const blocks: Block[] = []
  shapes.forEach(({ id, textGroupId, groupId }, place) => {
    const before = shapes[place - 1]
    const goesOn = textGroupId && before?.textGroupId === textGroupId && before.groupId === groupId
    if (!goesOn) blocks.push({ ids: [], selected: false })
    const block = blocks.at(-1)!
    block.ids.push(id)
    block.selected ||= selected.has(id)
  })
  return blocks
}

function moved(blocks: Block[], move: SewOrderMove): Block[] {
  const chosen = blocks.filter(({ selected }) => selected)
  const others = blocks.filter(({ selected }) => !selected)
  if (move === 'first') return [...chosen, ...others]
  if (move === 'last') return [...others, ...chosen]
  // Neighbours move together past the one before them; later is earlier, seen from the other end.
  const order = move === 'earlier' ? [...blocks] : [...blocks].reverse()
  for (let place = 1; place < order.length; place++) {
    const [before, block] = order.slice(place - 1, place + 1)
    if (block.selected && !before.selected) order.splice(place - 1, 2, block, before)
  }
  return move === 'earlier' ? order : order.reverse()
}
