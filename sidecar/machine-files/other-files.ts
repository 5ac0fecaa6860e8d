// Files of another kind under the name of a stitch file. Many machine formats have no mark of their own, and to them any
// bytes are stitches.
import { isUtf8 } from 'node:buffer'
import type { StitchFormatId } from '../../src/shared/machine-files/formats'
import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'

/** How pictures, documents, archives and programs begin. */
const MARKS = [
  ...['\x89PNG\r\n', 'GIF87a', 'GIF89a', 'II*\0', 'MM\0*', 'RIFF', '%PDF-'],
  ...['PK\x03\x04', '\x1f\x8b\x08', '\x7fELF', 'MZ\x90\0\x03'],
]
/** JPEG, and the pictures and films of telephones. */
const LONGER_MARKS = /^(?:ÿØÿ(?:Û.C|[à-ï]..(?:JFIF|Exif|http|Adobe|ICC_))|....ftyp)/s

/** How machine files begin that tell their format, and the formats whose readers know them. */
const MACHINE_MARKS: readonly (readonly [mark: RegExp, formats: readonly StitchFormatId[]])[] = [
  [/^#PES\d/, ['pes', 'phb', 'phc']],
  [/^#PEC\d/, ['pec', 'phb', 'phc']],
  [/^%vsm%/, ['vp3']],
  [/^Embroidery/, ['shv']],
  [/^(?:\[\xaf\xc8\0|]\xfc(?:\xc8\0|\x90\x01))/, ['hus', 'vip']],
  // The day on which it was written.
  [/^.{8}(?:19|20)\d\d[01]\d[0-3]\d{7}/s, ['jef']],
]

const LINE_BREAKS = { first: 0x09, last: 0x0d }
const DELETE = 0x7f

/** No machine makes a longer stitch in one go, in tenths of a millimetre. */
const LONGEST = 127
/** Two stitches go the same way when they differ by no more. */
const ALIKE = 15
const LOOKED_BACK = 8
/** Fewer tell nothing. */
const ENOUGH_STITCHES = 64
const MOST_SCATTERED = 1 / 10
const FEW_HALTS = 1 / 1000

const startOf = (bytes: Uint8Array) => Buffer.from(bytes.subarray(0, 24)).toString('latin1')

/** Whoever needs another format may only have given a file another name, and the machine would sew its bytes as they come. */
export function isOtherFormat(bytes: Uint8Array, format: string): boolean {
  const start = startOf(bytes)
  return MACHINE_MARKS.some(([mark, formats]) => mark.test(start) && !formats.some((id) => id === format))
}

export function beginsAsOther(bytes: Uint8Array): boolean {
  const start = startOf(bytes)
  return LONGER_MARKS.test(start) || MARKS.some((mark) => start.startsWith(mark))
}

/** Stitches can't do without the bytes that no text has: short moves and what the machine does are written with them. */
export const isText = (bytes: Uint8Array): boolean =>
  isUtf8(bytes) &&
  bytes.every(
    (byte) => (byte >= 0x20 && byte !== DELETE) || (byte >= LINE_BREAKS.first && byte <= LINE_BREAKS.last),
  )

/**
 * Whether the stitches are bytes that mean something else. One in five of those is longer than machines sew, and goes anywhere:
 * where a design has such stitches they come in rows, each the way of one of the last few, or back. And hardly any tells the
 * machine to cut or to move.
 */
export function isScattered({ count, x, y, leads }: MachineDesign): boolean {
  const moves: [number, number][] = []
  for (let i = 1; i < count; i++) if (leads[i] === lead.sewn) moves.push([x[i] - x[i - 1], y[i] - y[i - 1]])
  if (moves.length < ENOUGH_STITCHES || count - 1 - moves.length > count * FEW_HALTS) return false
  const scattered = moves.filter(([dx, dy], i) => {
    if (Math.hypot(dx, dy) <= LONGEST) return false
    const last = moves.slice(Math.max(0, i - LOOKED_BACK), i)
    return !last.some(
      ([otherX, otherY]) =>
        Math.min(Math.hypot(dx - otherX, dy - otherY), Math.hypot(dx + otherX, dy + otherY)) <= ALIKE,
    )
  })
  return scattered.length > moves.length * MOST_SCATTERED
}
