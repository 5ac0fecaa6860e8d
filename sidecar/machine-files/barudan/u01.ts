// U01: 256 bytes of header, then records of control, y and x. DSB files hold the same records behind a DST header.
import { designBox } from '../../../src/shared/machine-files/machine-design'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { type NamedStitches, Needle } from '../needle'
import { needleSteps } from '../needle-numbers'
import type { StitchFormat } from '../stitch-format'
import { namedIn } from '../tajima/design-fields'
import { putRecord, type RecordLayout, readRecords } from './control-records'

const layout: RecordLayout = { order: 'control y x', always: 0x80, left: 0x20, down: 0x40, code: 0x1f }
const does = { stitch: 0, jump: 1, trim: 6, trimBelow: 7, stop: 8, firstNeedle: 9, lastNeedle: 23, end: 24 }
/** Codes 2 to 5 are stitch and jump again, with a change of speed. */
const lastMove = 5
/** Records without a move have both signs set. */
const NO_MOVE = layout.left | layout.down
const NEEDLES = does.lastNeedle - does.firstNeedle + 1

export const u01: StitchFormat = {
  hasStops: true,
  needles: NEEDLES,
  colours: 'none',

  read(bytes) {
    const file = new ByteReader(bytes)
    const sides = [file.seek(128).i16(), file.i16(), file.i16(), file.i16()]
    const named = file.skip(4).u32()
    return readU01Records(file.seek(256), { named, sides })
  },

  write(design) {
    const records = new ByteWriter()
    const steps = needleSteps(design.threads, NEEDLES).values()
    const command = (code: number) => putRecord(records, layout, NO_MOVE | code)
    const takeNeedle = () => {
      const { needle, isRethreaded } = steps.next().value!
      if (isRethreaded) command(does.stop)
      command(does.firstNeedle + needle)
    }
    takeNeedle()
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 127 },
      {
        stitch: (dx, dy) => putRecord(records, layout, does.stitch, dx, dy),
        jump: (dx, dy) => putRecord(records, layout, does.jump, dx, dy),
        trim: () => command(does.trimBelow),
        stop: () => command(does.stop),
        changeThread: takeNeedle,
      },
    )
    command(does.end)

    const { minX, minY, maxX, maxY } = designBox(design)
    const last = design.count - 1
    const file = new ByteWriter().fill(128, 0x30)
    file.i16(minX, -maxY, maxX, -minY).u32(0, records.length / 3)
    file.i16(design.x[last], -design.y[last]).fillTo(256)
    return file.put(records.done()).done()
  },
}

export const dsb: StitchFormat = {
  read: (bytes) => readU01Records(new ByteReader(bytes).seek(512), namedIn(bytes.subarray(0, 512))),
}

function readU01Records(file: ByteReader, named: NamedStitches) {
  const needle = new Needle('up')
  const end = readRecords(file, layout, (code, dx, dy) => {
    if (code === does.end) return 'end'
    if (code <= lastMove && code % 2 === does.stitch) needle.sew(dx, dy)
    else needle.jump(dx, dy)
    if (code === does.trim || code === does.trimBelow) needle.trim()
    else if (code === does.stop) needle.stop()
    else if (code >= does.firstNeedle && code <= does.lastNeedle) needle.changeThread(code - does.firstNeedle)
  })
  needle.end({ ...end, ...named })
  return needle.design()
}
