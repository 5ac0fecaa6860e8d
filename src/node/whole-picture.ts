import { crc32 } from 'node:zlib'

/** Whether a file has all of its picture, whose last row came out as these pixels. */
export function isWholePicture(file: Buffer, lastRow: Uint8ClampedArray): boolean {
  if (isPng(file)) return isWholePng(file)
  // The rows that a file lacks stay clear; pictures without an alpha channel have no such pixels of their own.
  return lastRow.some((value, i) => i % 4 === 3 && value > 0)
}

export const isPng = (file: Buffer): boolean => file.toString('latin1', 1, 4) === 'PNG'

const SIGNATURE_BYTES = 8

/** The parts of the file that the picture needs are all there, and as they were written. */
function isWholePng(file: Buffer): boolean {
  for (let at = SIGNATURE_BYTES; at + 12 <= file.length; ) {
    const end = at + 8 + file.readUInt32BE(at)
    if (end + 4 > file.length) return false
    const name = file.toString('latin1', at + 4, at + 8)
    const isNeeded = name[0] < 'a'
    if (isNeeded && crc32(file.subarray(at + 4, end)) !== file.readUInt32BE(end)) return false
    if (name === 'IEND') return true
    at = end + 4
  }
  return false
}
