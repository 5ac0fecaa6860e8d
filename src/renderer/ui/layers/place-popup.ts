// Where a popup stands: beside what opened it, inside the window, below the title bar.

export interface WindowBox {
  left: number
  top: number
  right: number
  bottom: number
}

export interface Placement {
  side?: 'below' | 'above' | 'right' | 'left'
  /** Which edges line up along that side. */
  align?: 'start' | 'centre' | 'end'
  gap?: number
  /** Moves it along that side, so that a sub-menu's first item stands level with its opener. */
  shift?: number
}

/** Takes the opposite side when the popup doesn't fit on its own and fits better there; then moves it into the room. */
export function placePopup(
  anchor: WindowBox,
  size: { width: number; height: number },
  room: WindowBox,
  { side = 'below', align = 'start', gap = 4, shift = 0 }: Placement = {},
): { left: number; top: number; maxHeight: number } {
  const upright = side === 'below' || side === 'above'
  const [before, after, length] = upright
    ? [anchor.top - gap - room.top, room.bottom - anchor.bottom - gap, size.height]
    : [anchor.left - gap - room.left, room.right - anchor.right - gap, size.width]
  const wantsAfter = side === 'below' || side === 'right'
  const isAfter = wantsAfter ? after >= length || after >= before : before < length && after > before

  const along = (start: number, end: number, extent: number) =>
    shift + (align === 'start' ? start : align === 'end' ? end - extent : (start + end - extent) / 2)
  const within = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high))

  const maxHeight = upright ? Math.max(isAfter ? after : before, 0) : room.bottom - room.top
  const height = Math.min(size.height, maxHeight)
  const left = upright
    ? along(anchor.left, anchor.right, size.width)
    : isAfter
      ? anchor.right + gap
      : anchor.left - gap - size.width
  const top = upright
    ? isAfter
      ? anchor.bottom + gap
      : anchor.top - gap - height
    : along(anchor.top, anchor.bottom, height)
  return {
    left: within(left, room.left, room.right - size.width),
    top: within(top, room.top, room.bottom - height),
    maxHeight,
  }
}

/** A menu that opens at the pointer: to its right and down, or to its left where there is no room at the right. */
export function placeAtPoint(
  { x, y }: { x: number; y: number },
  { width, height }: { width: number; height: number },
  room: WindowBox,
): { left: number; top: number; maxHeight: number } {
  const maxHeight = room.bottom - room.top
  const isShort = y + Math.min(height, maxHeight) <= room.bottom
  return {
    left: x + width <= room.right ? x : Math.max(room.left, x - width),
    top: isShort ? y : Math.max(room.top, room.bottom - height),
    maxHeight,
  }
}
