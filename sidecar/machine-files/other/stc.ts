// STC: 40 bytes of header, then records of x, y and code.
import { ByteReader } from '../bytes/byte-reader'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'

const does = { jump: 0, stitch: 1, firstNeedle: 2, end: 25 }

export const stc: StitchFormat = {
  read(bytes) {
    const file = new ByteReader(bytes).seek(40)
    const needle = new Needle('up')
    let found = 0
    let foreign = 0
    let isMarked = false
    while (file.left >= 3) {
      const dx = file.i8()
      const dy = file.i8()
      const code = file.u8()
      found++
      // Once the mark is found the loop ends before the needle moves, and the rest of the file is
      // what lies behind the mark.
      isMarked = code === does.end
      if (isMarked) break
      if (code > does.end) foreign++
      if (code === does.stitch) needle.sew(dx, dy)
      else needle.jump(dx, dy)
      // The code names the thread itself: 2 is thread 0 and 24 is thread 22. Naming the current
      // one again comes out of `design()` as a stop.
      if (code >= does.firstNeedle) needle.changeThread(code - does.firstNeedle)
    }
    needle.end({ isMarked, found, foreign, behind: file.rest() })
    return needle.design()
  },
}
