// Moves in the sewing order. The letters of a word that sew one after another move as one, and nothing passes a halt unless that
// moves, too: it would come to lie under the fabric.

import { runsOf } from '../../runs'
import { isHalt } from '../halts'
import type { Shape } from '../shape'
import { isSameWord, sewnAsOne } from './design-rows'

const SEW_ORDER_MOVES = ['first', 'earlier', 'later', 'last'] as const
export type SewOrderMove = (typeof SEW_ORDER_MOVES)[number]

interface Block {
  readonly ids: readonly string[]
  readonly selected: boolean
}

/** Whether there is anything to sew before the selected objects that could go behind them, and the other way round. */
export function possibleMoves(
  shapes: readonly Shape[],
  selectedIds: Iterable<string>,
): Readonly<Record<SewOrderMove, boolean>> {
  const chosen = new Set(selectedIds)
  let [hasOthers, hasChosen, earlier, later] = [false, false, false, false]
  for (let place = 0; place < shapes.length; ) {
    const first = shapes[place]
    if (isHalt(first) && !chosen.has(first.id)) {
      hasOthers = false
      hasChosen = false
      place++
      continue
    }
    let isChosen = false
    do {
      isChosen ||= chosen.has(shapes[place].id)
      place++
    } while (place < shapes.length && isSameWord(first, shapes[place]))
    if (isChosen) earlier ||= hasOthers
    else later ||= hasChosen
    hasChosen ||= isChosen
    hasOthers ||= !isChosen
  }
  return { first: earlier, earlier, later, last: later }
}

/** The new order of all objects, or null when nothing would change. */
export function moveInSewOrder(
  shapes: readonly Shape[],
  selectedIds: Iterable<string>,
  move: SewOrderMove,
): string[] | null {
  const chosen = new Set(selectedIds)
  const stays = (shape: Shape) => isHalt(shape) && !chosen.has(shape.id)
  const sections = runsOf(shapes, (before, next) => !stays(before) && !stays(next))
  const order = sections.flatMap((section) => {
    const blocks = sewnAsOne(section).map((ids) => ({ ids, selected: ids.some((id) => chosen.has(id)) }))
    return moved(blocks, move).flatMap(({ ids }) => ids)
  })
  return order.some((id, place) => id !== shapes[place].id) ? order : null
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
