// 10O: records of control, y and x, without a header. The colours are in a file of their own.
import { putRecord, type RecordLayout, readRecords } from '../barudan/control-records'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'

/**
 * By this layout one control byte holds both the code and the direction: a jump to the left and
 * down is 0x80 + 0x10 + 0x20 + 0x40 = 0xf0.
 */
const layout: RecordLayout = { order: 'control y x', always: 0x80, left: 0x20, down: 0x40, code: 0x1f }
const does = { stitch: 0x00, jump: 0x10, trim: 0x01, stop: 0x02, changeThread: 0x05, end: 0x07, start: 0x0a }

export const toyota10o: StitchFormat = {
  hasStops: true,
  colours: 'none',

  read(bytes) {
    const needle = new Needle('up')
    const end = readRecords(new ByteReader(bytes), layout, (code, dx, dy) => {
      if (code === does.end) return 'end'
      // Needle goes down only for a stitch. The move in a record with another code counts as a
      // jump, so that the places behind a trim, a stop or a change of thread don't shift.
      if (code === does.stitch) needle.sew(dx, dy)
      else needle.jump(dx, dy)
      if (code === does.trim) needle.trim()
      else if (code === does.stop) needle.stop()
      else if (code === does.changeThread) needle.changeThread()
    })
    needle.end(end)
    return needle.design()
  },

  write(design) {
    const file = new ByteWriter()
    const record = (code: number, dx?: number, dy?: number) => putRecord(file, layout, code, dx, dy)
    record(does.start)
    // The direction has bits of its own, so the byte of a move needs no sign and a jump can use it
    // up to 255.
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 127, longestJump: 255 },
      {
        stitch: (dx, dy) => record(does.stitch, dx, dy),
        jump: (dx, dy) => record(does.jump, dx, dy),
        trim: () => record(does.trim),
        stop: () => record(does.stop),
        changeThread: () => record(does.changeThread),
      },
    )
    record(does.end)
    return file.done()
  },
}
