// EMD: a header of 48 bytes that nobody describes, then pairs of signed bytes. Commands begin with 80.
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'

const HEADER_SIZE = 48
const COMMAND = 0x80
const does = { jump: 0x80, changeThread: 0x2a, trim: 0xad, lastTrim: 0x90, end: 0xfd }

export const emd: StitchFormat = {
  hasHoop: true,
  takesAnyBytes: true,
  knownInPart: true,
  colours: 'none',

  read(bytes) {
    const file = new ByteReader(bytes).seek(HEADER_SIZE)
    const needle = new Needle('up')
    let isMarked = false
    while (file.left >= 2 && !isMarked) {
      // Read without a sign, because 0x80 announces a command here and would be -128 as a move.
      const first = file.u8()
      if (first !== COMMAND) {
        // Shifting there and back gives the byte its sign: 0xff becomes -1 and 0x7f stays 127.
        needle.sew((first << 24) >> 24, file.i8())
        continue
      }
      const command = file.u8()
      // The loop ends with the mark, so that `rest()` hands over just what lies behind it. Without
      // a mark `needle.end` raises a doubt but doesn't refuse the file, as no count is named.
      if (command === does.end) isMarked = true
      else if (command === does.jump && file.left >= 2) needle.jump(file.i8(), file.i8())
      else if (command === does.changeThread) needle.changeThreadOrStop()
      else if (command === does.trim || command === does.lastTrim) needle.trim()
    }
    needle.end({ isMarked, behind: file.rest() })
    return needle.design()
  },

  write(design) {
    const file = new ByteWriter().fillTo(HEADER_SIZE)
    // With 127 as the limit no stitch to the left begins with 0x80, which would be read as a
    // command.
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 127 },
      {
        stitch: (dx, dy) => file.i8(dx, dy),
        jump: (dx, dy) => file.u8(COMMAND, does.jump).i8(dx, dy),
        trim: () => file.u8(COMMAND, does.trim),
        changeThread: () => file.u8(COMMAND, does.changeThread),
      },
    )
    return file.u8(COMMAND, does.end).done()
  },
}
