// Needle points on their way from the stitch engine: as text that is read several times as fast as a list of numbers.
import type { FlatPoints } from '../shared/geometry/flat-points'

/** Two bytes for each number. Points that lie between those of the machine's grid, or very far out, stay a list. */
export function packedNeedles(needles: FlatPoints): FlatPoints | string {
  const small = new Int16Array(needles)
  for (let i = 0; i < needles.length; i++) if (small[i] !== needles[i]) return needles
  return Buffer.from(small.buffer).toString('base64')
}

export function unpackedNeedles(packed: string): Int16Array {
  const small = new Int16Array(Buffer.byteLength(packed, 'base64') / Int16Array.BYTES_PER_ELEMENT)
  Buffer.from(small.buffer).write(packed, 'base64')
  return small
}
