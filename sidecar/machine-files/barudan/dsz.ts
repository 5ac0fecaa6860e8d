// DSZ and GT: 512 bytes of header, then records of y, x and control.
import { ByteReader } from '../bytes/byte-reader'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { namedIn } from '../tajima/design-fields'
import { type RecordLayout, readRecords } from './control-records'

const layout: RecordLayout = { order: 'y x control', always: 0x80, left: 0x40, down: 0x20, code: 0x1f }
const does = { stitch: 0, jump: 1, stop: 2, firstNeedle: 3, trim: 27 }

export const dsz: StitchFormat = {
  endsAnywhere: true,
  read(bytes) {
    const needle = new Needle('up')
    const { found, foreign } = readRecords(new ByteReader(bytes).seek(512), layout, (code, dx, dy) => {
      if (code === does.stitch) needle.sew(dx, dy)
      else needle.jump(dx, dy)
      if (code === does.stop) needle.stop()
      else if (code === does.trim) needle.trim()
      // Each needle has two codes.
      else if (code >= does.firstNeedle && code < does.trim)
        needle.changeThread((code - does.firstNeedle) >> 1)
    })
    needle.end({ ...namedIn(bytes.subarray(0, 512)), found, foreign })
    return needle.design()
  },
}
