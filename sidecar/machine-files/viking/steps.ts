// The steps of VP3 and SHV files: pairs of signed bytes, y downward. A pair that begins with 80 is a command; a long
// move goes with the needle up until another command ends it.
import type { ByteReader } from '../bytes/byte-reader'
import type { ByteWriter } from '../bytes/byte-writer'
import type { Needle } from '../needle'

const COMMAND = 0x80
const does = { longMove: 0x01, endOfMove: 0x02, trim: 0x03 }

export const LONGEST_STEP = 127
export const LONGEST_MOVE = 0x7fff

export const putMove = (steps: ByteWriter, dx: number, dy: number) =>
  steps.u8(COMMAND, does.longMove).i16(dx, dy).u8(COMMAND, does.endOfMove)

export const putTrim = (steps: ByteWriter) => steps.u8(COMMAND, does.trim)

/** Leads the needle through the steps up to a place of the file. */
export function readSteps(file: ByteReader, end: number, needle: Needle, { trims }: { trims: boolean }) {
  let needleUp = false
  while (end - file.position >= 2) {
    const first = file.u8()
    if (first !== COMMAND) {
      const dx = (first << 24) >> 24
      if (needleUp) needle.jump(dx, file.i8())
      else needle.sew(dx, file.i8())
      continue
    }
    const command = file.u8()
    if (command === does.longMove && end - file.position >= 4) {
      needle.jump(file.i16(), file.i16())
      needleUp = true
    } else if (command === does.endOfMove) needleUp = false
    else if (command === does.trim && trims) needle.trim()
  }
}
