/*
 * Checks that the size read from a file's head is the one it unpacks to, and 0 × 0 where that
 * can't be told.
 */
import { expect, it } from 'vitest'
import { writtenPictureSize } from './written-size'

/**
 * 37 bytes: head, two colours, an extension to be skipped, then the frame.
 */
const gif = (picture: number, frame: number) =>
  Uint8Array.of(
    ...new TextEncoder().encode('GIF89a'),
    ...[picture & 255, picture >> 8, picture & 255, picture >> 8, 0x80, 0, 0],
    ...[0, 0, 0, 255, 255, 255],
    ...[0x21, 0xf9, 4, 0, 0, 0, 0, 0],
    ...[0x2c, 0, 0, 0, 0, frame & 255, frame >> 8, frame & 255, frame >> 8, 0],
  )

// At 4096 pixels a byte, 37 bytes allow 151,552: enough for 300 × 300, not for 40,000 × 40,000.
it.each<[string, Uint8Array, number]>([
  ['a picture', gif(300, 200), 300],
  ['one whose frame is larger than it says', gif(16, 300), 300],
  ['one with too few bytes for its pixels', gif(16, 40_000), 0],
  [
    'a BMP with the short head that the first of them had',
    Uint8Array.of(0x42, 0x4d, 0, 0, 0, 0, 0, 0, 0, 0, 26, 0, 0, 0, 12, 0, 0, 0, 44, 1, 44, 1, 1, 0, 24, 0),
    300,
  ],
  ['an icon, which may hold a picture of any size', Uint8Array.of(0, 0, 1, 0, 1, 0, 16, 16, 0, 0, 1, 0), 0],
  [
    'a drawing',
    new TextEncoder().encode('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'),
    0,
  ],
])('tells the size that %s is unpacked to', (_, file, side) => {
  expect(writtenPictureSize(file)).toEqual({ width: side, height: side })
})
