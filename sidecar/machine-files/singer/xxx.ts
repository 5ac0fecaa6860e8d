// XXX: a header of 256 bytes, pairs of signed bytes with commands between them, then the colours.
import { designBox } from '../../../src/shared/machine-files/machine-design'
import { hexToRgb, rgbToHex } from '../../../src/shared/threads/colour'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { MOST_BREAKS, Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'

const HEADER_SIZE = 256
const COMMAND = 0x7f
const LONG_STITCH = 0x7d
const does = { jump: 0x01, trim: 0x03, changeThread: 0x08, end: 0x7f, otherEnd: 0x18 }
/** Some files name the needle to change to. */
const firstNeedle = 0x0a
const lastNeedle = 0x17
/** Machines expect at least so many places for colours. */
const COLOUR_PLACES = 21

export const xxx: StitchFormat = {
  hasHoop: true,
  read(bytes) {
    const file = new ByteReader(bytes)
    const named = file.seek(23).u32()
    const colours = Math.min(file.seek(39).u32(), MOST_BREAKS)
    const sides = [file.seek(45).u16(), file.u16()]
    const end = file.seek(252).u32()
    const needle = new Needle('up')
    file.seek(HEADER_SIZE)
    let found = 0
    let isMarked = false
    // Without a mark, the colours behind the stitches would be sewn.
    while (file.left >= 2 && !(file.position === end && found >= named)) {
      found++
      const first = file.u8()
      if (first === LONG_STITCH) {
        if (file.left < 4) break
        needle.sew(file.i16(), file.i16())
      } else if (first !== COMMAND) {
        needle.sew((first << 24) >> 24, file.i8())
      } else {
        const command = file.u8()
        isMarked = command === does.end || command === does.otherEnd
        if (isMarked || file.left < 2) break
        needle.jump(file.i8(), file.i8())
        if (command === does.trim) needle.trim()
        else if (command === does.changeThread) needle.changeThread()
        else if (command >= firstNeedle && command <= lastNeedle) needle.changeThread()
      }
    }
    needle.end({ isMarked, named, sides, found })
    return needle.design(readColours(bytes, end + 2, colours))
  },

  write(design) {
    const records = new ByteWriter()
    let count = 0
    const command = (code: number, dx = 0, dy = 0) => {
      count++
      records.u8(COMMAND, code).i8(dx, dy)
    }
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 124 },
      {
        stitch(dx, dy) {
          count++
          records.i8(dx, dy)
        },
        jump: (dx, dy) => command(does.jump, dx, dy),
        trim: () => command(does.trim),
        changeThread: () => command(does.changeThread),
      },
    )
    records.u8(COMMAND, does.end, 0x02, 0x14)

    const { minX, minY, maxX, maxY } = designBox(design)
    const last = design.count - 1
    const file = new ByteWriter()
    file.fillTo(23).u32(count).fillTo(39).u32(design.threads.length).fillTo(45)
    file.u16(maxX - minX, maxY - minY).i16(design.x[last], -design.y[last], -minX, maxY)
    file
      .fillTo(242)
      .u16(32)
      .fillTo(252)
      .u32(HEADER_SIZE + records.length)
    file.put(records.done()).fill(2)
    for (const { color } of design.threads) {
      const { r, g, b } = hexToRgb(color)
      file.u8(0, r, g, b)
    }
    file.fill(4 * Math.max(0, COLOUR_PLACES - design.threads.length))
    return file.u8(0x00, 0xff, 0xff, 0xff, 0x00, 0x01).done()
  },
}

function readColours(bytes: Uint8Array, place: number, count: number) {
  const colours = bytes.subarray(place, place + 4 * count)
  return Array.from({ length: Math.floor(colours.length / 4) }, (_, i) => {
    const [, r, g, b] = colours.subarray(4 * i)
    return { color: rgbToHex({ r, g, b }) }
  })
}
