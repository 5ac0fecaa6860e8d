import { crc32 } from 'node:zlib'

/** Whether a file has all of its picture, whose last row came out as these pixels. */
export function isWholePicture(file: Buffer, lastRow: Uint8ClampedArray): boolean {
  if (isPng(file)) return isWholePng(file)
  if (isBmp(file)) return isWholeBmp(file)
  if (isJpeg(file) && !isWholeJpeg(file)) return false
  // The rows that a file lacks stay clear. So may be those of a picture without a ground.
  return lastRow.some((value, i) => i % 4 === 3 && value > 0) || hasClearGround(file)
}

export const isPng = (file: Buffer): boolean => file.toString('latin1', 1, 4) === 'PNG'
export const isBmp = (file: Buffer): boolean => file.toString('latin1', 0, 2) === 'BM'
export const isGif = (file: Buffer): boolean => file.toString('latin1', 0, 3) === 'GIF'
export const isWebp = (file: Buffer): boolean => file.toString('latin1', 8, 12) === 'WEBP'
export const isJpeg = (file: Buffer): boolean => file.readUInt16BE(0) === JPEG

const SIGNATURE_BYTES = 8

export interface PngPart {
  name: string
  /** Where its data begins and ends. */
  from: number
  to: number
}

/** The parts that the file has in full. */
export function* pngParts(file: Buffer): Generator<PngPart> {
  for (let at = SIGNATURE_BYTES; at + 12 <= file.length; ) {
    const to = at + 8 + file.readUInt32BE(at)
    if (to + 4 > file.length) return
    yield { name: file.toString('latin1', at + 4, at + 8), from: at + 8, to }
    at = to + 4
  }
}

/** The parts of the file that the picture needs are all there, and as they were written. */
function isWholePng(file: Buffer): boolean {
  for (const { name, from, to } of pngParts(file)) {
    const isNeeded = name[0] < 'a'
    if (isNeeded && crc32(file.subarray(from - 4, to)) !== file.readUInt32BE(to)) return false
    if (name === 'IEND') return true
  }
  return false
}

const JPEG = 0xffd8
const START_OF_PIXELS = 0xda
const END = Buffer.of(0xff, 0xd9)

/** Half of a JPEG may hold the whole picture, only coarser. What cameras add after its end says nothing. */
function isWholeJpeg(file: Buffer): boolean {
  let at = 2
  while (at + 4 <= file.length && file[at + 1] !== START_OF_PIXELS) {
    if (file[at] !== 0xff) return true
    // any number of these may stand before a part
    const isFilling = file[at + 1] === 0xff
    at += isFilling ? 1 : 2 + file.readUInt16BE(at + 2)
  }
  return file.includes(END, at)
}

const OLD_HEAD_BYTES = 12
const PACKED = [1, 2]

/** Its rows begin with the last. */
function isWholeBmp(file: Buffer): boolean {
  const isOld = file.readUInt32LE(14) === OLD_HEAD_BYTES
  const [width, height] = isOld
    ? [file.readUInt16LE(18), file.readUInt16LE(20)]
    : [file.readInt32LE(18), Math.abs(file.readInt32LE(22))]
  const rowBytes = 4 * Math.ceil((width * file.readUInt16LE(isOld ? 24 : 28)) / 32)
  const isPacked = !isOld && PACKED.includes(file.readUInt32LE(30))
  return file.readUInt32LE(10) + (isPacked ? file.readUInt32LE(34) : rowBytes * height) <= file.length
}

const GIF_END = 0x3b

/** Whether a picture whose last row is clear goes on to its end all the same. */
function hasClearGround(file: Buffer): boolean {
  if (isGif(file)) return file.findLast((byte) => byte !== 0) === GIF_END
  if (isWebp(file)) return file.readUInt32LE(4) + 8 <= file.length
  // half an AVIF shows nothing at all
  return file.toString('latin1', 4, 8) === 'ftyp'
}
