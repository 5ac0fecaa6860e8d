// TBF: text fields at fixed places with the needle of each colour and the colour of each needle, then records of
// three bytes from byte 1536.
import type { MachineThread } from '../../../src/shared/machine-files/machine-design'
import { hexToRgb, rgbToHex } from '../../../src/shared/threads/colour'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { atMost } from '../limits'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { designFields, namedIn } from './design-fields'

/**
 * The third byte of a record, compared whole: unlike in DST, it holds no part of the move.
 */
const code = { stitch: 0x80, jump: 0x90, nextColour: 0x81, trim: 0x86, stop: 0x40, end: 0x8f }
/**
 * Byte offsets. At needles and colours a label of three characters stands first, so their data
 * begins at 266 and 526. Full tables just fit: 266 + 256 is 522, where the carriage return before
 * the next label goes, and 526 + 72 × 5 is 886.
 */
const place = { fields: 128, needles: 263, colours: 523, endOfText: 886, records: 1536 }
const MOST_NEEDLES = 72
const MOST_COLOURS = 256

export const tbf: StitchFormat = {
  hasStops: true,

  read(bytes) {
    const file = new ByteReader(bytes).seek(place.records)
    const threads = readThreads(new ByteReader(bytes))
    const needle = new Needle('up')
    const named = namedIn(bytes.subarray(place.fields, place.needles))
    let found = 0
    let foreign = 0
    let isMarked = false
    while (file.left >= 3) {
      const dx = file.i8()
      const dy = file.i8()
      const does = file.u8()
      found++
      isMarked = does === code.end
      if (isMarked) break
      // Records of every other code move the needle too, even unknown ones, so that later stitches
      // keep their place.
      if (does === code.stitch) needle.sew(dx, dy)
      else needle.jump(dx, dy)
      if (does === code.nextColour) needle.changeThread()
      else if (does === code.trim) needle.trim()
      else if (does === code.stop) needle.stop()
      else if (does !== code.stitch && does !== code.jump) foreign++
    }
    needle.end({ isMarked, ...named, found, foreign, behind: file.rest() })
    return needle.design(threads)
  },

  write(design, name) {
    const { threads } = design
    atMost(threads.length, MOST_COLOURS, 'tooManyColourBlocks', 'TBF')
    // Needles are numbered from 1 by the first use of a colour: threads of red, blue, red give two
    // colours and the needles 1, 2, 1.
    const colours = [...new Set(threads.map(({ color }) => color))]
    atMost(colours.length, MOST_NEEDLES, 'tooManyThreadColours', 'TBF')

    const records = new ByteWriter()
    const record = (dx: number, dy: number, does: number) => records.i8(dx, dy).u8(does)
    const nextColour = () => record(0, 0, code.nextColour)
    // The first thread gets a change record too. It counts among the records in the text fields,
    // but not among the changes, which are one fewer than the threads.
    nextColour()
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: 127 },
      {
        stitch: (dx, dy) => record(dx, dy, code.stitch),
        jump: (dx, dy) => record(dx, dy, code.jump),
        trim: () => record(0, 0, code.trim),
        stop: () => record(0, 0, code.stop),
        changeThread: nextColour,
      },
    )

    const file = new ByteWriter().text('3.00').fillTo(place.fields, 0x20)
    file.text(designFields(design, name, records.length / 3, threads.length - 1))
    // 94 bytes of fields from 128 on, then 36 and 5 here, end at 263, where the reader expects the
    // needles.
    file.text(`TP:${' '.repeat(32)}\rJC:3\r`)
    file.text('DO:').put(threads.map(({ color }) => colours.indexOf(color) + 1))
    file.fillTo(place.colours - 1).text('\rDA:')
    for (const color of colours) {
      const { r, g, b } = hexToRgb(color)
      file.u8(0x45, r, g, b, 0x20)
    }
    file.fillTo(place.endOfText, 0x20).u8(0x0d, 0x1a).fillTo(place.records, 0x20)
    return file.put(records.done()).i8(0, 0).u8(code.end, 0x1a).done()
  },
}

/** The threads in the order in which they are sewn. */
function readThreads(file: ByteReader): (MachineThread | undefined)[] {
  const needles = file.seek(place.needles + 3).take(MOST_COLOURS)
  file.seek(place.colours + 3)
  // Places without the mark stay as undefined, so that an index remains the needle number less 1.
  const colours = Array.from({ length: MOST_NEEDLES }, () => {
    const [mark, r, g, b] = file.take(5)
    return mark === 0x45 ? { color: rgbToHex({ r, g, b }) } : undefined
  })
  return Array.from(needles, (needle) => colours[needle - 1])
}
