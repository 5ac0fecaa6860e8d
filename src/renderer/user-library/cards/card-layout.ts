// Where the cards stand: each has the same size, so that thousands of them cost no more than those in sight.
import type { Box } from '../../../shared/geometry/box'
import type { VisibleRange } from '../../ui'

export interface CardLayout {
  readonly columns: number
  readonly width: number
  readonly height: number
  readonly gap: number
}

/** A name of two lines and the facts under the picture of a card. */
const WORDS_PX = 62
const LIST_ROW_PX = 44

/** Cards share the width of a row among them; in a list, each has the row for itself. */
export function cardLayout(roomWidth: number, cardWidth: number, isList: boolean): CardLayout {
  if (isList) return { columns: 1, width: roomWidth, height: LIST_ROW_PX, gap: 2 }
  const gap = 12
  const columns = Math.max(1, Math.floor((roomWidth + gap) / (cardWidth + gap)))
  const width = Math.floor((roomWidth + gap) / columns) - gap
  return { columns, width, height: width + WORDS_PX, gap }
}

export function cardBox({ columns, width, height, gap }: CardLayout, index: number): Box {
  const minX = (index % columns) * (width + gap)
  const minY = Math.floor(index / columns) * (height + gap)
  return { minX, minY, maxX: minX + width, maxY: minY + height }
}

export const cardsHeight = (layout: CardLayout, count: number): number =>
  count ? cardBox(layout, count - 1).maxY : 0

export function cardsBetween(
  { columns, height, gap }: CardLayout,
  top: number,
  bottom: number,
): VisibleRange {
  const row = height + gap
  return [Math.max(0, Math.floor(top / row)) * columns, Math.max(0, Math.ceil(bottom / row)) * columns]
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
