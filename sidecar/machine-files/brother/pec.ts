// PEC: the stitches as the machine takes them, with places in its thread table and small pictures for its display.
// PES files hold the same block behind a design for programs. All offsets count from the start of the block.
import { designBox, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { PEC_THREADS } from '../../../src/shared/threads/machine-palettes'
import { EngineError } from '../../protocol/engine-error'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { plainName } from '../bytes/plain-text'
import { atMost } from '../limits'
import { writeMoves } from '../moves'
import { Needle, type RecordedDesign } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { nearestPlaces, threadTable } from '../thread-table'
import { displayPictures, pictureSize } from './display-pictures'

export const PEC_MARK = '#PEC0001'

/** That of the machines of most people. */
export const BROTHER_HOOP = { width: 130, height: 180 }

/** The table is counted from 1. */
const threads = threadTable(PEC_THREADS)
/** Some files have a place more, for the fabric of an appliqué. No thread is written as that. */
const readThreads = [...threads, { color: '#ffc8c8' }]
const COLOURS_AT = 48
const SECOND_PART_AT = 512
const SIDES_AT = 520
const STITCHES_AT = 532

/** Moves of −64 to 63 take one byte, others two with a flag for what the machine does. */
const LONG = 0x8000
const flag = { jump: 0x1000, trim: 0x2000 }
const LONGEST_STEP = 127
const LONGEST_JUMP = 2047
const CHANGE_THREAD = 0xfe
const END = 0xff

export const pec: StitchFormat = {
  hasHoop: true,
  uprightHoop: BROTHER_HOOP,
  palette: PEC_THREADS,
  read(bytes) {
    const mark = new ByteReader(bytes).text(4)
    if (!PEC_MARK.startsWith(mark)) throw new EngineError('notThisFormat', { format: 'PEC' })
    return readPecBlock(bytes.subarray(PEC_MARK.length))
  },
  write: (design, name) => new ByteWriter().text(PEC_MARK).put(writePecBlock(design, name)).done(),
}

/** The places of the design's threads in the machine's table. */
export function pecColours(design: MachineDesign): number[] {
  atMost(design.threads.length, 0xff, 'tooManyColourBlocks', 'PES/PEC')
  return nearestPlaces(design.threads, threads).map((place) => place + 1)
}

export function writePecBlock(design: MachineDesign, name: string): Uint8Array {
  const { minX, minY, maxX, maxY } = designBox(design)
  const colours = pecColours(design)
  const file = new ByteWriter().text(`LA:${plainName(name, 16)}\r`).fillTo(32, 0x20)
  file.u8(0xff, 0x00, pictureSize.rowBytes, pictureSize.rows).fillTo(COLOURS_AT, 0x20)
  file.u8(colours.length - 1, ...colours).fillTo(SECOND_PART_AT, 0x20)

  const stitches = writeStitches(design)
  file
    .u16(0)
    .u24(STITCHES_AT - SECOND_PART_AT + stitches.length)
    .u8(0x31, 0xff, 0xf0)
  file.u16(maxX - minX, maxY - minY, 0x01e0, 0x01b0)
  for (const edge of [-minX, -minY]) file.u8(0x90 | ((edge >> 8) & 0x0f), edge & 0xff)
  file.put(stitches)
  for (const picture of displayPictures(design)) file.put(picture)
  return file.done()
}

function writeStitches(design: MachineDesign): Uint8Array {
  const file = new ByteWriter()
  const long = (value: number, flags: number) => {
    const bits = LONG | flags | (value & 0x0fff)
    file.u8(bits >> 8, bits & 0xff)
  }
  const short = (value: number) => {
    if (value >= -64 && value <= 63) file.u8(value & 0x7f)
    else long(value, 0)
  }
  /** A cut is part of the move that follows it. */
  let cut = false
  let changes = 0
  const jump = (dx: number, dy: number) => {
    const flags = cut ? flag.trim : flag.jump
    long(dx, flags)
    long(dy, flags)
    cut = false
  }
  writeMoves(
    design,
    { yAxis: 'down', longestStitch: LONGEST_STEP, longestJump: LONGEST_JUMP },
    {
      stitch(dx, dy) {
        if (cut) jump(0, 0)
        short(dx)
        short(dy)
      },
      jump,
      trim() {
        cut = true
      },
      changeThread: () => file.u8(CHANGE_THREAD, 0xb0, changes++ % 2 ? 1 : 2),
    },
  )
  return file.u8(END).done()
}

export function readPecBlock(bytes: Uint8Array): RecordedDesign {
  const file = new ByteReader(bytes)
  const colours = (file.seek(COLOURS_AT).u8() + 1) & 0xff
  const named = Array.from(file.take(colours), (place) => readThreads[place - 1])

  const needle = new Needle('down')
  let flags = 0
  const move = (first: number): number => {
    if (!(first & 0x80)) return (first << 25) >> 25
    flags |= first << 8
    return (((first << 8) | file.u8()) << 20) >> 20
  }
  const end = SECOND_PART_AT + file.seek(SECOND_PART_AT + 2).u24()
  const sides = [file.seek(SIDES_AT).u16(), file.u16()]
  file.seek(STITCHES_AT)
  let isMarked = false
  while (file.left) {
    const first = file.u8()
    isMarked = first === END
    if (isMarked || !file.left) break
    if (first === CHANGE_THREAD) {
      if (file.left < 2) break
      file.skip(2)
      needle.changeThread()
      continue
    }
    flags = 0
    const dx = move(first)
    if (!file.left) break
    const second = file.u8()
    if (second & 0x80 && !file.left) break
    const dy = move(second)
    if (flags & (flag.jump | flag.trim)) needle.jump(dx, dy)
    else needle.sew(dx, dy)
    if (flags & flag.trim) needle.trim()
  }
  const behind = bytes.subarray(file.position, end)
  needle.end({ isMarked, named: end, sides, found: file.position, behind })
  return needle.design(named)
}

/** PHB and PHC files hold the block at no fixed place. It begins with a name of 16 characters and a line end. */
export const phc: StitchFormat = {
  hasHoop: true,
  read(bytes) {
    for (let at = bytes.indexOf(0x4c); at >= 0; at = bytes.indexOf(0x4c, at + 1)) {
      if (bytes[at + 1] === 0x41 && bytes[at + 2] === 0x3a && bytes[at + 19] === 0x0d) {
        return readPecBlock(bytes.subarray(at))
      }
    }
    throw new EngineError('noStitchesInFile')
  },
}
