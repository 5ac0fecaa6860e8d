// INB: 8192 bytes of header that nobody describes, then records of x, y and control. There is no code to cut.
import { cutsAsJumps } from '../../../src/shared/machine-files/needle-points'
import { putRecord, type RecordLayout, readRecords } from '../barudan/control-records'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'

const HEADER_SIZE = 8192
/**
 * The bits for left and down are added to the code: a jump to the left is 0x02 + 0x40 = 0x42.
 */
const layout: RecordLayout = { order: 'x y control', always: 0, left: 0x40, down: 0x20, code: 0x0f }
const does = { stitch: 0, changeThread: 1, jump: 2, end: 4 }

export const inb: StitchFormat = {
  knownInPart: true,
  cuts: false,
  adapt: cutsAsJumps,
  colours: 'none',

  read(bytes) {
    const needle = new Needle('up')
    const end = readRecords(new ByteReader(bytes).seek(HEADER_SIZE), layout, (code, dx, dy) => {
      if (code === does.end) return 'end'
      if (code === does.stitch) needle.sew(dx, dy)
      else needle.jump(dx, dy)
      // A second change before the next stitch becomes a stop. A code other than the four is
      // foreign: its move is still made, but `needle.end` refuses a design when more than a
      // quarter of the records found are foreign.
      if (code === does.changeThread) needle.changeThreadOrStop()
      else if (code !== does.stitch && code !== does.jump) return 'foreign'
    })
    needle.end(end)
    return needle.design()
  },

  write(design) {
    // The reader seeks past the header without looking at it, so for reading back only its size
    // matters: the first record has to begin at byte 8192.
    const file = new ByteWriter().fillTo(HEADER_SIZE)
    const record = (code: number, dx?: number, dy?: number) => putRecord(file, layout, code, dx, dy)
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 127, longestJump: 255 },
      {
        stitch: (dx, dy) => record(does.stitch, dx, dy),
        jump: (dx, dy) => record(does.jump, dx, dy),
        changeThread: () => record(does.changeThread),
      },
    )
    record(does.end)
    return file.done()
  },
}
