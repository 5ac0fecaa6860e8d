// VP3: parts within parts, each with its length. Places in the headers are micrometres with y upward; the steps of
// the stitches are tenths of a millimetre with y downward.
import { designBox, type MachineThread, threadSteps } from '../../../src/shared/machine-files/machine-design'
import { hexToRgb, rgbToHex } from '../../../src/shared/threads/colour'
import { EngineError } from '../../protocol/engine-error'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { plainText } from '../bytes/plain-text'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { LONGEST_MOVE, LONGEST_STEP, putMove, putTrim, readSteps } from './steps'

/**
 * Turns a design into the bytes of a VP3 file and back. Writing nests three kinds of part, file,
 * design and colour, with the stitches innermost; each is opened by openPart and closed by the
 * function it returned, innermost first, so that every length covers what was written inside it.
 * Reading goes through the same fields in the same order, skips most of them by fixed sizes, and
 * hands places, steps and thread changes to one Needle that builds the design.
 */
const MARK = '%vsm%\0'
const PRODUCER = 'Produced by Quendle Studio'
const MICROMETRES = 100

/**
 * The middle byte of the three that begin a part. The reader skips these without looking, so it
 * relies on the order of the parts alone.
 */
const part = { file: 2, design: 3, colour: 5, stitches: 1 }

export const vp3: StitchFormat = {
  hasHoop: true,
  holdsThreadNames: true,
  write(design) {
    const { x, y } = design
    const { minX, minY, maxX, maxY } = designBox(design)
    const centre = { x: (minX + maxX) / 2, y: (minY + maxY) / 2 }
    const width = (maxX - minX) * MICROMETRES
    const height = (maxY - minY) * MICROMETRES
    const steps = threadSteps(design)
    const stitches = colourSteps(design)

    const file = new ByteWriter('big').text(MARK)
    text16(file, PRODUCER)
    const endOfFile = openPart(file, part.file)
    text16(file, '')
    // Negated, the smallest y becomes the upper edge: a box with x from 0 to 200 and y from -100
    // to 300 gives 20000, 10000, 0, -30000.
    file.i32(...[maxX, -minY, minX, -maxY].map((edge) => edge * MICROMETRES))
    file.u32(design.count).u16(steps.length).u8(12).u16(1)

    const endOfDesign = openPart(file, part.design)
    file.i32(centre.x * MICROMETRES, -centre.y * MICROMETRES).fill(3)
    file.i32(-width / 2, width / 2, -height / 2, height / 2, width, height)
    text16(file, '')
    file.u8(0x64, 0x64).i32(4096, 0, 0, 4096).u8(0x78, 0x78, 0x50, 0x50, 0x01, 0x00)
    text16(file, '')
    file.u16(steps.length)

    for (const [i, { thread, from, to }] of steps.entries()) {
      const { r, g, b } = hexToRgb(thread.color)
      const endOfColour = openPart(file, part.colour)
      // Relative to the centre in the design part. With the centre at y 100 and a first stitch at
      // y 40 the file holds -10000 and 6000; the reader adds them to -4000 and turns that back
      // into 40.
      file.i32((x[from] - centre.x) * MICROMETRES, (centre.y - y[from]) * MICROMETRES)
      file.u8(1, 0, r, g, b, 0).u16(0).u8(5, 40)
      for (const text of [thread.code, thread.name, thread.chart]) text8(file, plainText(text ?? ''))
      file.i32((x[to - 1] - x[from]) * MICROMETRES, (y[from] - y[to - 1]) * MICROMETRES)
      const endOfStitches = openPart(file, part.stitches)
      file.u8(0x0a, 0xf6, 0x00).put(stitches[i].done())
      // Closed before the zero byte below, which counts for the colour but not for its stitches.
      endOfStitches()
      file.u8(0)
      endOfColour()
    }
    endOfDesign()
    endOfFile()
    return file.done()
  },

  read(bytes) {
    const file = new ByteReader(bytes, 'big')
    if (file.text(MARK.length) !== MARK) throw new EngineError('notThisFormat', { format: 'VP3' })
    skipText(file)
    file.skip(7)
    skipText(file)
    file.skip(4 * 4 + 4 + 2 + 3).skip(7)
    const centre = { x: file.i32(), y: file.i32() }
    // The entries are read from left to right, so the skip over the half sides comes before the
    // width, and the height follows it.
    const sides = [file.skip(3 + 4 * 4).i32(), file.i32()].map((side) => side / MICROMETRES)
    skipText(file)
    file.skip(2 + 4 * 4 + 6)
    skipText(file)
    const colours = file.u16()

    const needle = new Needle('down')
    const threads: MachineThread[] = []
    for (let i = 0; i < colours && file.left > 7; i++) {
      const length = file.skip(3).u32()
      const end = Math.min(bytes.length, file.position + length)
      needle.changeThread(i)
      needle.moveTo(
        Math.round((centre.x + file.i32()) / MICROMETRES),
        Math.round(-(centre.y + file.i32()) / MICROMETRES),
      )
      const blends = file.u8()
      const [r, g, b] = file.skip(1).take(3)
      // One colour takes six bytes, and only the first is kept: with 3 blends this skips 3 + 12 +
      // 2 = 17 bytes.
      file.skip(3 + 6 * Math.max(0, blends - 1) + 2)
      const [code, name, chart] = [readText8(file), readText8(file), readText8(file)]
      threads.push({ color: rgbToHex({ r, g, b }), code, name, chart })
      file.skip(8 + 3)
      // The position is taken after the four bytes of the length are read, which is where openPart
      // begins to count.
      const endOfStitches = file.u32() + file.position
      readSteps(file.skip(3), Math.min(end, endOfStitches), needle, { trims: true })
      needle.end({ isMarked: false, named: endOfStitches, found: bytes.length })
      file.seek(end)
    }
    needle.end({ isMarked: threads.length === colours, sides })
    return needle.design(threads)
  },
}

/** The steps of each colour. A colour begins with the needle down at its first stitch. */
function colourSteps(design: Parameters<typeof writeMoves>[0]): ByteWriter[] {
  const colours = [new ByteWriter('big')]
  const current = () => colours[colours.length - 1]
  writeMoves(
    design,
    { yAxis: 'down', longestStitch: LONGEST_STEP, longestJump: LONGEST_MOVE },
    {
      stitch: (dx, dy) => current().i8(dx, dy),
      // Dropped while the colour has no bytes yet, for its header already names the place where it
      // begins.
      jump: (dx, dy) => current().length && putMove(current(), dx, dy),
      trim: () => putTrim(current()),
      changeThread: () => colours.push(new ByteWriter('big')),
    },
  )
  return colours
}

/** Begins a part; the answer closes it. */
function openPart(file: ByteWriter, kind: number): () => void {
  const setLength = file.u8(0, kind, 0).u32Later()
  const start = file.length
  return () => setLength(file.length - start)
}

/**
 * The length counts bytes, two for each letter, so that skipText can pass over a text without
 * decoding it: "Hi" is 4, 72, 105.
 */
const text16 = (file: ByteWriter, text: string) =>
  file.u16(text.length * 2).u16(...Array.from(text, (letter) => letter.charCodeAt(0)))

const text8 = (file: ByteWriter, text: string) => file.u16(text.length).text(text)

const skipText = (file: ByteReader) => file.skip(file.u16())
const readText8 = (file: ByteReader) => file.text(file.u16())
