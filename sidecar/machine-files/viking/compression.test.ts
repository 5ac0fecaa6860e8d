/*
 * Checks unpack against a fixed block and against what pack writes, and that meaningless code
 * tables are refused.
 */
import { expect, it } from 'vitest'
import { BitReader } from './bits'
import { pack, unpack } from './compression'

const unpacked = (packed: Uint8Array, size: number) => unpack(new BitReader(packed), size)

it('unpacks data without copies', () => {
  const packed = Buffer.from(`0004600B0002BFE0${'00'.repeat(31)}39D5801010121FF0`, 'hex')
  expect([...unpacked(packed, 3)]).toEqual([0x80, 0x80, 0x90])
})

it.each<[string, ArrayLike<number>]>([
  ['nothing', []],
  ['one byte', [7]],
  ['one byte again and again', new Uint8Array(70_000).fill(0x80)],
  ['bytes that never repeat', Uint8Array.from({ length: 256 }, (_, i) => i)],
  ['several blocks', Uint8Array.from({ length: 60_000 }, (_, i) => (i * i * 31) >> 7)],
  ['very rare bytes', Uint8Array.from({ length: 50_000 }, (_, i) => Math.clz32(i * 2654435761))],
])('packs and unpacks %s', (_, bytes) => {
  const data = Uint8Array.from(bytes)
  // The size leaves room for five bytes more than there are, so reaching it can't be what stops
  // unpack.
  expect(Buffer.from(unpacked(Uint8Array.from(pack(data)), data.length + 5)).equals(data)).toBe(true)
})

it('refuses codes that can mean nothing', () => {
  // The first table starts with the lengths 5, 5, 1, 0, 5, 1. Two codes of one bit already take
  // all the room, so symbolReader throws.
  expect(() => unpacked(new Uint8Array(40).fill(0xa5), 1000)).toThrow('damaged')
})
