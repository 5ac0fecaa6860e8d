// DST: 512 bytes of text fields, then records of three bytes. TAP and T01 files hold the records alone.
import type { MachineDesign, MachineThread } from '../../../src/shared/machine-files/machine-design'
import { hexToRgb, rgbToHex } from '../../../src/shared/threads/colour'
import { ByteReader, textOf } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { type NamedStitches, Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { designFields, namedIn } from './design-fields'
import { moveBytes, moveX, moveY } from './ternary-moves'

const HEADER_SIZE = 512

/** The last byte of a record besides its share of the move. */
const kind = { stitch: 0x03, sequins: 0x43, jump: 0x83, change: 0xc3, end: 0xf3 }
const KIND_BITS = 0xc3
/** Set in every record. */
const ALWAYS = 0x03

/** There is no code to cut. So many jumps in a row make the machine do it. */
const TRIM_JUMPS = 3

export const dst: StitchFormat = {
  colours: 'none',

  read(bytes) {
    const named = namedIn(bytes.subarray(0, HEADER_SIZE))
    return readRecords(new ByteReader(bytes).seek(HEADER_SIZE), named).design(threadLines(bytes))
  },

  write(design, name) {
    const records = writeRecords(design)
    const file = new ByteWriter()
    file.text(designFields(design, name, records.count - 1, records.changes))
    file.text('MX:+    0\rMY:+    0\rPD:******\r').u8(0x1a).fillTo(HEADER_SIZE, 0x20)
    return file.put(records.bytes).done()
  },
}

export const dstRecords: StitchFormat = {
  colours: 'none',

  read: (bytes) => readRecords(new ByteReader(bytes)).design(),
  write: (design) => writeRecords(design).bytes,
}

function writeRecords(design: MachineDesign) {
  const file = new ByteWriter()
  let changes = 0
  const record = (dx: number, dy: number, last: number) => {
    const move = moveBytes(dx, dy)
    file.u8(move >> 16, (move >> 8) & 0xff, (move & 0xff) | last)
  }
  const jump = (dx: number, dy: number) => record(dx, dy, kind.jump)
  writeMoves(
    design,
    { yAxis: 'up', longestStitch: 121 },
    {
      stitch: (dx, dy) => record(dx, dy, kind.stitch),
      jump,
      trim() {
        jump(2, -2)
        jump(-4, 4)
        jump(2, -2)
      },
      changeThread() {
        changes++
        record(0, 0, kind.change)
      },
    },
  )
  record(0, 0, kind.end)
  return { bytes: file.done(), count: file.length / 3, changes }
}

function readRecords(file: ByteReader, named?: NamedStitches): Needle {
  const needle = new Needle('up')
  let jumps = 0
  let found = 0
  let foreign = 0
  let isMarked = false
  while (file.left >= 3) {
    const first = file.u8()
    const second = file.u8()
    const third = file.u8()
    found++
    isMarked = (third & kind.end) === kind.end
    if (isMarked) break
    if (!(first | second | third)) needle.skip()
    else if ((third & ALWAYS) !== ALWAYS) foreign++
    const dx = moveX(first, second, third)
    const dy = moveY(first, second, third)
    switch (third & KIND_BITS) {
      case kind.stitch:
        needle.sew(dx, dy)
        jumps = 0
        break
      case kind.change:
        needle.jump(dx, dy)
        needle.changeThreadOrStop()
        // What follows only leads to the next place: the thread is cut already.
        jumps = Number.NEGATIVE_INFINITY
        break
      case kind.jump:
        needle.jump(dx, dy)
        if (++jumps === TRIM_JUMPS) needle.trim()
    }
  }
  needle.end({ isMarked, ...named, found, foreign, hasGap: foreign > 0, behind: file.rest() })
  return needle
}

/** Some programs add the threads behind the header's fields, as lines of colour, name and number. */
function threadLines(bytes: Uint8Array): MachineThread[] {
  const header = textOf(bytes.subarray(0, HEADER_SIZE))
  return [...header.matchAll(/TC:(#[0-9a-f]{6}),?([^,\r\n]*),?([^,\r\n]*)/gi)].map(
    ([, color, name, code]) => ({
      color: rgbToHex(hexToRgb(color)),
      name: name.trim(),
      code: code.trim(),
    }),
  )
}
