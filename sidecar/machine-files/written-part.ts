// What lies behind the stitches of a file: room that a disk was never given anything for, or that a program filled up.
import { EngineError } from '../protocol/engine-error'

/** Disks write whole sectors. */
const SECTOR = 512
/** The smallest unit in which programs of old machines write a file. */
const UNIT = 128
const ZEROS = 0x00
const ONES = 0xff
/** The end of a text, with which such programs also fill up what is none. */
const TEXT_END = 0x1a
const FILLERS = [ZEROS, ONES, TEXT_END, 0x20]
/** Whole files may end with so many alike: the needle goes down where a move has led it. */
const LAST_ALIKE = 4

/** No format ends a file with so many alike. */
const UNWRITTEN_BYTES = 32
/** The last stitch may end with so many zeros. */
const LAST_ZEROS = 8

interface WrittenPart {
  bytes: Uint8Array
  mayBeDamaged?: boolean
}

/**
 * A memory stick that is pulled out too early leaves files of full length whose rest was never written. It reads as zeros or
 * ones, and in many formats those are stitches, or the end of them.
 */
export function writtenPart(file: Uint8Array): WrittenPart {
  const { filler, from } = fillerOf(file)
  if (!isUnwritten(file, filler, from)) return { bytes: file }
  return { bytes: file.subarray(0, filler === ZEROS ? from + LAST_ZEROS : from) }
}

/** The same for pairs of bytes that nothing ends: a machine would sew whatever fills up the last sector. */
export function sewnPart(file: Uint8Array): WrittenPart {
  const { filler, from } = fillerOf(file)
  const unwritten = isUnwritten(file, filler, from)
  const isFilledUp = FILLERS.includes(filler) && file.length % UNIT === 0 && file.length - from > LAST_ALIKE
  const isMarked = filler === TEXT_END && file.length % 2 === 1
  if (!unwritten && !isFilledUp && !isMarked) return { bytes: file }

  const isAfterMark = from % 2 === 1 && file[from - 1] === TEXT_END
  // The last stitch may end with a byte like those.
  const length = isAfterMark ? from - 1 : from + (from % 2)
  // A disk loses whole sectors, and programs fill up what they have begun.
  const beginsSector = (SECTOR - (from % SECTOR)) % SECTOR <= LAST_ZEROS
  return { bytes: file.subarray(0, length), mayBeDamaged: unwritten && !(isFilledUp && !beginsSector) }
}

/** The last byte, and where the row of those like it begins. */
function fillerOf(file: Uint8Array) {
  const filler = file.at(-1) ?? ZEROS
  return { filler, from: file.findLastIndex((byte) => byte !== filler) + 1 }
}

function isUnwritten(file: Uint8Array, filler: number, from: number): boolean {
  if ((filler !== ZEROS && filler !== ONES) || file.length - from < UNWRITTEN_BYTES) return false
  if (!from) throw new EngineError('fileCutShort')
  return true
}
