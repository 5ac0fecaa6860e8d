// EXP: pairs of signed bytes, no header and no colours. A pair that begins with 80 is a command.
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'

const COMMAND = 0x80
const TRIM = 0x80

const expCodes = { changeThread: 0x01, jumps: [0x04, 0x02] }
const broCodes = { changeThread: 0x02, jumps: [0x03] }

export const exp: StitchFormat = {
  takesAnyBytes: true,
  endsAnywhere: true,
  colours: 'none',

  read: (bytes) => readMoves(new ByteReader(bytes), expCodes).design(),

  write(design) {
    const file = new ByteWriter()
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 127 },
      {
        stitch: (dx, dy) => file.i8(dx, dy),
        jump: (dx, dy) => file.u8(COMMAND, expCodes.jumps[0]).i8(dx, dy),
        trim: () => file.u8(COMMAND, TRIM, 0x07, 0x00),
        changeThread: () => file.u8(COMMAND, expCodes.changeThread, 0, 0),
      },
    )
    return file.done()
  },
}

/** STX files hold the same moves; their place stands in the header. */
export const stx: StitchFormat = {
  endsAnywhere: true,
  read(bytes) {
    const file = new ByteReader(bytes)
    return readMoves(file.seek(file.seek(20).u32()), expCodes).design()
  },
}

/** BRO files have a header of 256 bytes and codes of their own. */
export const bro: StitchFormat = {
  takesAnyBytes: true,
  endsAnywhere: true,
  read: (bytes) => readMoves(new ByteReader(bytes).seek(256), broCodes).design(),
}

function readMoves(file: ByteReader, codes: typeof expCodes): Needle {
  const needle = new Needle('up')
  let isMarked: boolean | undefined
  while (file.left >= 2) {
    const dx = file.u8()
    const dy = file.i8()
    if (dx !== COMMAND) {
      needle.sew((dx << 24) >> 24, dy)
      continue
    }
    const does = dy & 0xff
    if (file.left < 2) {
      // With no move behind it, this is the end mark of some files.
      isMarked = does === TRIM
      break
    }
    if (does === TRIM) {
      needle.trim()
      file.skip(2)
    } else if (does === codes.changeThread || codes.jumps.includes(does)) {
      if (does === codes.changeThread) needle.changeThreadOrStop()
      needle.jump(file.i8(), file.i8())
    }
  }
  // Everything comes in pairs.
  needle.end({ isMarked: file.left ? false : isMarked })
  return needle
}
