// The compression of HUS and VIP files: bytes and copies of earlier bytes, written in blocks with prefix codes of
// their own. A block begins with the number of its symbols and three tables of code lengths: for the lengths of the
// main table, for the main symbols, and for the distances of the copies.
import { type BitReader, BitWriter } from './bits'
import { codeLengths, codesOf, damaged, symbolReader } from './prefix-code'

/** Main symbols: the bytes, then copies of 3 to 256 bytes, then the end of the data. */
const FIRST_COPY = 256
const SHORTEST_COPY = 3
const LONGEST_COPY = 256
const END = 510
const MAIN_SYMBOLS = 511
const LENGTH_SYMBOLS = 19
const DISTANCE_SYMBOLS = 11
/** Copies reach less far back than this. */
const WINDOW = 1024
const BLOCK_SYMBOLS = 16_384

/** Unpacks at most `size` bytes; data that break off give fewer. Whole ones end where the reader stands afterwards. */
export function unpack(bits: BitReader, size: number): Uint8Array {
  const out = new Uint8Array(size)
  let length = 0
  while (length < size && !bits.atEnd) {
    const symbols = bits.bits(16) || 65_536
    const nextMain = readMainTable(bits, readLengths(bits, 3))
    const nextDistance = readLengths(bits)
    for (let i = 0; i < symbols && length < size && !bits.atEnd; i++) {
      const symbol = nextMain(bits)
      if (symbol === END) return out.subarray(0, length)
      if (symbol < FIRST_COPY) {
        out[length++] = symbol
        continue
      }
      const scale = nextDistance(bits)
      const back = scale ? 2 ** (scale - 1) + bits.bits(scale - 1) + 1 : 1
      if (back > length) throw damaged()
      // Byte by byte: a copy may reach into what it writes.
      const end = Math.min(size, length + symbol - FIRST_COPY + SHORTEST_COPY)
      for (; length < end; length++) out[length] = out[length - back]
    }
  }
  return out.subarray(0, length)
}

type NextSymbol = (bits: BitReader) => number

/** A short table of lengths. After `gapAfter` of them, a number tells how many zeros follow. */
function readLengths(bits: BitReader, gapAfter = -1): NextSymbol {
  const count = bits.bits(5)
  if (!count) return onlySymbol(bits.bits(5))
  const lengths: number[] = []
  while (lengths.length < count) {
    let length = bits.bits(3)
    if (length === 7) while (bits.bit()) length++
    lengths.push(length)
    if (lengths.length === gapAfter) for (let zeros = bits.bits(2); zeros > 0; zeros--) lengths.push(0)
  }
  return symbolReader(lengths)
}

function readMainTable(bits: BitReader, next: NextSymbol): NextSymbol {
  const count = bits.bits(9)
  if (!count) return onlySymbol(bits.bits(9))
  const lengths = new Uint8Array(MAIN_SYMBOLS)
  let place = 0
  while (place < count) {
    const symbol = next(bits)
    if (symbol === 0) place++
    else if (symbol === 1) place += bits.bits(4) + 3
    else if (symbol === 2) place += bits.bits(9) + 20
    else lengths[place++] = symbol - 2
  }
  return symbolReader(lengths)
}

const onlySymbol = (symbol: number) => () => symbol

export function pack(data: Uint8Array): number[] {
  const bits = new BitWriter()
  const { main, distances } = findCopies(data)
  for (let from = 0; from < main.length; from += BLOCK_SYMBOLS) {
    writeBlock(bits, main.slice(from, from + BLOCK_SYMBOLS), distances.slice(from, from + BLOCK_SYMBOLS))
  }
  return bits.done()
}

/** The main symbols of the data, and for each that is a copy how far back it reaches. */
function findCopies(data: Uint8Array) {
  const main: number[] = []
  const distances: number[] = []
  /** The last place at which three bytes like these began, and for each place the one before it. */
  const latest = new Int32Array(4096).fill(-WINDOW)
  const earlier = new Int32Array(data.length)
  const slot = (at: number) => ((data[at] << 8) ^ (data[at + 1] << 4) ^ data[at + 2]) & 4095
  const remember = (at: number) => {
    earlier[at] = latest[slot(at)]
    latest[slot(at)] = at
  }

  for (let at = 0; at < data.length; ) {
    let length = 0
    let back = 0
    let tries = 24
    for (let from = latest[slot(at)]; at - from < WINDOW && tries > 0; from = earlier[from], tries--) {
      let same = 0
      while (same < LONGEST_COPY && at + same < data.length && data[from + same] === data[at + same]) same++
      if (same > length) [length, back] = [same, at - from]
      if (length === LONGEST_COPY) break
    }
    const copies = length >= SHORTEST_COPY
    main.push(copies ? FIRST_COPY + length - SHORTEST_COPY : data[at])
    distances.push(copies ? back : 0)
    for (const next = at + (copies ? length : 1); at < next; at++) remember(at)
  }
  main.push(END)
  distances.push(0)
  return { main, distances }
}

function writeBlock(bits: BitWriter, main: number[], distances: number[]) {
  const scales = distances.filter(Boolean).map(distanceScale)
  const mainTable = tableOf(main, MAIN_SYMBOLS)
  const distanceTable = tableOf(scales, DISTANCE_SYMBOLS)

  bits.bits(16, main.length)
  writeMainTable(bits, mainTable)
  writeLengths(bits, distanceTable)
  for (const [i, symbol] of main.entries()) {
    mainTable.write(bits, symbol)
    if (!distances[i]) continue
    const scale = distanceScale(distances[i])
    distanceTable.write(bits, scale)
    if (scale > 1) bits.bits(scale - 1, distances[i] - 1 - 2 ** (scale - 1))
  }
}

const distanceScale = (distance: number) => 32 - Math.clz32(distance - 1)

/** The code for the symbols that occur. One alone needs no code: the table names it. */
function tableOf(occurring: number[], symbols: number) {
  const counts = new Uint32Array(symbols)
  for (const symbol of occurring) counts[symbol]++
  const only = counts.filter(Boolean).length < 2 ? (occurring[0] ?? 0) : null
  const lengths = only === null ? codeLengths(counts) : new Uint8Array(symbols)
  const codes = codesOf(lengths)
  return {
    only,
    lengths,
    write: (bits: BitWriter, symbol: number) => bits.bits(lengths[symbol], codes[symbol]),
  }
}

type Table = ReturnType<typeof tableOf>

function writeLengths(bits: BitWriter, { only, lengths }: Table, gapAfter = -1) {
  if (only !== null) return bits.bits(10, only)
  const count = lengths.findLastIndex(Boolean) + 1
  bits.bits(5, count)
  for (let place = 0; place < count; ) {
    const length = lengths[place++]
    if (length < 7) bits.bits(3, length)
    else {
      bits.bits(3, 7)
      for (let more = 7; more < length; more++) bits.bits(1, 1)
      bits.bits(1, 0)
    }
    if (place !== gapAfter) continue
    while (place < gapAfter + 3 && !lengths[place]) place++
    bits.bits(2, place - gapAfter)
  }
}

function writeMainTable(bits: BitWriter, { only, lengths }: Table) {
  if (only !== null) {
    // The table for the lengths isn't needed then.
    bits.bits(10, 0)
    return bits.bits(18, only)
  }
  const count = lengths.findLastIndex(Boolean) + 1
  const runs = zeroRuns(lengths.subarray(0, count))
  const table = tableOf(
    runs.map(({ symbol }) => symbol),
    LENGTH_SYMBOLS,
  )
  writeLengths(bits, table, 3)
  bits.bits(9, count)
  for (const { symbol, extraBits, extra } of runs) {
    table.write(bits, symbol)
    bits.bits(extraBits, extra)
  }
}

/** Lengths as symbols: 0 is one zero, 1 and 2 are runs of zeros, and a length above zero is itself and 2. */
function zeroRuns(lengths: Uint8Array) {
  const runs: { symbol: number; extraBits: number; extra: number }[] = []
  for (let place = 0; place < lengths.length; ) {
    let zeros = 0
    while (lengths[place + zeros] === 0) zeros++
    if (!zeros) runs.push({ symbol: lengths[place] + 2, extraBits: 0, extra: 0 })
    else if (zeros >= 20) runs.push({ symbol: 2, extraBits: 9, extra: zeros - 20 })
    else if (zeros >= 3) {
      zeros = Math.min(zeros, 18)
      runs.push({ symbol: 1, extraBits: 4, extra: zeros - 3 })
    } else {
      zeros = 1
      runs.push({ symbol: 0, extraBits: 0, extra: 0 })
    }
    place += zeros || 1
  }
  return runs
}
