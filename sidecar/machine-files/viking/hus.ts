// HUS: a header, the threads, and three compressed lists as long as each other: what each record does, its x moves
// and its y moves. VIP files are built alike.
import { designBox, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { EngineError } from '../../protocol/engine-error'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { changesIn, MOST_BREAKS, MOST_STITCHES, Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { nearestPlaces, threadTable } from '../thread-table'
import { BitReader } from './bits'
import { pack, unpack } from './compression'
import { HUS_PALETTE, husThreads } from './thread-tables'

const does = { stitch: 0x80, jump: 0x81, changeThread: 0x84, trim: 0x88, end: 0x90 }
const COLOURS_AT = 42

const MOST_RECORDS = 2 * MOST_STITCHES
/** A list that has more behind its end than what fills it up was unpacked out of step: some of its bytes are damaged. */
const MOST_CHANGES_LEFT = 16

export const hus: StitchFormat = {
  hasHoop: true,
  palette: HUS_PALETTE,
  read(bytes) {
    const needle = readPackedRecords(bytes)
    const colours = Math.min(new ByteReader(bytes).seek(8).u32(), MOST_BREAKS)
    const places = new ByteReader(bytes.subarray(COLOURS_AT, COLOURS_AT + 2 * colours))
    const named = []
    while (places.left >= 2) named.push(husThreads[places.u16()])
    return needle.design(named)
  },

  write(design) {
    const colours = new ByteWriter().u16(...nearestPlaces(design.threads, threadTable(HUS_PALETTE)))
    return writePackedRecords(design, [0x5b, 0xaf, 0xc8, 0x00], colours.done())
  },
}

/** A file of this build; the colours stand between the header and the compressed lists. */
export function writePackedRecords(design: MachineDesign, mark: number[], colours: Uint8Array): Uint8Array {
  const lists = { does: new ByteWriter(), dx: new ByteWriter(), dy: new ByteWriter() }
  const record = (code: number, dx = 0, dy = 0) => {
    lists.does.u8(code)
    lists.dx.i8(dx)
    lists.dy.i8(dy)
  }
  writeMoves(
    design,
    { yAxis: 'up', longestStitch: 127 },
    {
      stitch: (dx, dy) => record(does.stitch, dx, dy),
      jump: (dx, dy) => record(does.jump, dx, dy),
      trim: () => record(does.trim),
      changeThread: () => record(does.changeThread),
    },
  )
  record(does.end)

  const packed = [lists.does, lists.dx, lists.dy].map((list) => pack(list.done()))
  const start = COLOURS_AT + colours.length
  const { minX, minY, maxX, maxY } = designBox(design)
  const file = new ByteWriter().put(mark).u32(lists.does.length, design.threads.length)
  file.i16(maxX, -minY, minX, -maxY)
  file.u32(start, start + packed[0].length, start + packed[0].length + packed[1].length)
  file.fillTo(COLOURS_AT).put(colours)
  for (const list of packed) file.put(list)
  return file.done()
}

export function readPackedRecords(bytes: Uint8Array): Needle {
  const file = new ByteReader(bytes)
  const records = file.seek(4).u32()
  if (records > MOST_RECORDS) {
    throw new EngineError('moreStitchesThanAnyDesign')
  }
  const sides = [file.seek(12).i16(), file.i16(), file.i16(), file.i16()]
  const [codesAt, xAt, yAt] = [file.u32(), file.u32(), file.u32()]
  const codes = readCodes(bytes.subarray(codesAt, xAt), records)
  const dx = readList(bytes.subarray(xAt, yAt), codes.list.length)
  const dy = readList(bytes.subarray(yAt), dx.list.length)

  const needle = new Needle('up')
  let found = 0
  for (; found < dy.list.length && codes.list[found] !== does.end; found++) {
    const code = codes.list[found]
    const [x, y] = [(dx.list[found] << 24) >> 24, (dy.list[found] << 24) >> 24]
    if (code === does.stitch) needle.sew(x, y)
    else needle.jump(x, y)
    if (code === does.trim) needle.trim()
    else if (code === does.changeThread) needle.changeThread()
  }
  const hasGap = [codes, dx, dy].some(({ isOutOfStep }) => isOutOfStep)
  needle.end({ isMarked: found < dy.list.length, named: records, sides, found, hasGap })
  return needle
}

/** Headers that count the stitches alone name too few records: the list goes on to its mark. */
function readCodes(packed: Uint8Array, records: number) {
  const named = readList(packed, records)
  if (named.list.at(-1) === does.end) return named
  const whole = readList(packed, MOST_RECORDS)
  return whole.list.at(-1) === does.end ? whole : named
}

function readList(packed: Uint8Array, size: number) {
  const bits = new BitReader(packed)
  const list = unpack(bits, size)
  return { list, isOutOfStep: changesIn(bits.rest()) > MOST_CHANGES_LEFT }
}
