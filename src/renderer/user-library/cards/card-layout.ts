// Where the cards stand. It is known before they are drawn, so that thousands cost no more than those in sight.
import type { Box } from '../../../shared/geometry/box'
import type { VisibleRange } from '../../ui'

export interface CardLayout {
  readonly columns: number
  readonly width: number
  readonly gap: number
  /** Where each row begins, and where another one would. */
  readonly tops: readonly number[]
}

/** What a card has besides its picture: a name of one line, the facts, and the room round them. */
const WORDS_PX = 36
const NAME_LINE_PX = 16
const NAME_SIDES_PX = 18
const LIST_ROW_PX = 44

/**
 * Cards share the width of a row among them, and a row is as high as its longest name needs; in a list, each has the row
 * for itself. The widths are those of their names in one line.
 */
export function cardLayout(
  roomWidth: number,
  cardWidth: number,
  isList: boolean,
  nameWidths: readonly number[],
): CardLayout {
  const gap = isList ? 2 : 12
  const columns = isList ? 1 : Math.max(1, Math.floor((roomWidth + gap) / (cardWidth + gap)))
  const width = Math.floor((roomWidth + gap) / columns) - gap
  const tops = [0]
  for (let first = 0; first < nameWidths.length; first += columns) {
    const names = nameWidths.slice(first, first + columns)
    const lines = names.some((name) => name > width - NAME_SIDES_PX) ? 2 : 1
    const height = isList ? LIST_ROW_PX : width + WORDS_PX + (lines - 1) * NAME_LINE_PX
    tops.push(tops.at(-1)! + height + gap)
  }
  return { columns, width, gap, tops }
}

export function cardBox({ columns, width, gap, tops }: CardLayout, index: number): Box {
  const minX = (index % columns) * (width + gap)
  const row = Math.floor(index / columns)
  return { minX, minY: tops[row], maxX: minX + width, maxY: tops[row + 1] - gap }
}

export const cardsHeight = ({ tops, gap }: CardLayout): number => Math.max(0, tops.at(-1)! - gap)

export function cardsBetween({ columns, tops }: CardLayout, top: number, bottom: number): VisibleRange {
  const rowsAbove = (y: number) => {
    const row = tops.findIndex((top) => top >= y)
    return row < 0 ? tops.length - 1 : row
  }
  return [Math.max(0, rowsAbove(top) - 1) * columns, rowsAbove(bottom) * columns]
}

/** The cards that a rectangle covers a part of. */
export function cardsTouched(layout: CardLayout, count: number, box: Box): number[] {
  const [from, to] = cardsBetween(layout, box.minY, box.maxY)
  const touched: number[] = []
  for (let index = from; index < Math.min(to, count); index++) {
    const card = cardBox(layout, index)
    const overlaps =
      card.minX < box.maxX && card.maxX > box.minX && card.minY < box.maxY && card.maxY > box.minY
    if (overlaps) touched.push(index)
  }
  return touched
}

const STEPS: Readonly<Record<string, (columns: number) => number>> = {
  ArrowLeft: () => -1,
  ArrowRight: () => 1,
  ArrowUp: (columns) => -columns,
  ArrowDown: (columns) => columns,
  Home: () => -Infinity,
  End: () => Infinity,
}

/** The card that a key leads to; null for other keys. */
export function cardAfterKey(
  { columns }: CardLayout,
  count: number,
  from: number,
  key: string,
): number | null {
  const step = STEPS[key]?.(columns)
  return step === undefined || !count ? null : Math.min(count - 1, Math.max(0, from + step))
}
