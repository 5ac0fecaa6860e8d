// Several makers' records have three bytes: how far the needle moves along each axis, and a control byte that holds
// the directions and what the machine does.
import type { ByteReader } from '../bytes/byte-reader'
import type { ByteWriter } from '../bytes/byte-writer'
import type { FileEnd } from '../needle'

export interface RecordLayout {
  order: 'control y x' | 'y x control' | 'x y control'
  /** Bits of the control byte: set in all of them, for a move to the left, for a move down (y grows upward). */
  always: number
  left: number
  down: number
  /** The bits that say what the machine does. */
  code: number
}

export function putRecord(file: ByteWriter, layout: RecordLayout, code: number, dx = 0, dy = 0) {
  const control = layout.always | (dx < 0 ? layout.left : 0) | (dy < 0 ? layout.down : 0) | code
  const x = Math.abs(dx)
  const y = Math.abs(dy)
  if (layout.order === 'control y x') file.u8(control, y, x)
  else if (layout.order === 'y x control') file.u8(y, x, control)
  else file.u8(x, y, control)
}

/** Hands on each record, until one is said to be the last. Answers what there was, for the needle: also those without a meaning. */
export function readRecords(
  file: ByteReader,
  layout: RecordLayout,
  take: (code: number, dx: number, dy: number) => 'end' | 'foreign' | undefined,
): FileEnd {
  const [controlAt, xAt, yAt] = {
    'control y x': [0, 2, 1],
    'y x control': [2, 1, 0],
    'x y control': [2, 0, 1],
  }[layout.order]
  let found = 0
  let foreign = 0
  for (let at = file.position; at + 3 <= file.bytes.length; at += 3) {
    found++
    const control = file.bytes[at + controlAt]
    const dx = file.bytes[at + xAt]
    const dy = file.bytes[at + yAt]
    const kind = take(
      control & layout.code,
      control & layout.left ? -dx : dx,
      control & layout.down ? -dy : dy,
    )
    // Zeros are room that was never written.
    if (kind === 'foreign' || (control && (control & layout.always) !== layout.always)) foreign++
    if (kind === 'end') return { isMarked: true, found, foreign, behind: file.bytes.subarray(at + 3) }
  }
  return { isMarked: false, found, foreign }
}
