// PCS: a table of 16 colours, then places in sixths of a millimetre from the lower left corner of the hoop. PCD and
// PCQ files are alike and for other hoops.
import { designBox, lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { cutsAsJumps } from '../../../src/shared/machine-files/needle-points'
import { threadRows } from '../../../src/shared/threads/chart'
import { hexToRgb, rgbToHex } from '../../../src/shared/threads/colour'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { atMost } from '../limits'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { nearestPlaces, type ThreadTable, threadTable } from '../thread-table'
import { onGrid, placeOnGrid } from './sixths'

const MARK = 0x32
const COLOURS = 16
const RECORD_SIZE = 9
/** The name of a picture ends the file, and a few words about the design. */
const PICTURE_NAME = 13
const LONGEST_END = 500
/** Records begin with the number of a colour, which is lower. */
const FIRST_LETTER = 0x20
const does = { stitch: 0, changeThread: 3, move: 4 }

/** With the middle of each hoop in sixths of a millimetre. */
const hoops = {
  small: { code: 2, x: 240, y: 240 },
  large: { code: 3, x: 345, y: 360 },
}

/** What stands in the table of a design with more colours than it has room for. */
const STANDARD = threadRows(
  `0 000000 Black
1 000080 Navy
2 0000ff Blue
3 008080 Teal
4 00ffff Cyan
5 800080 Purple
6 ff00ff Magenta
7 800000 Maroon
8 ff0000 Red
9 008000 Green
10 00ff00 Lime
11 808000 Olive
12 ffff00 Yellow
13 808080 Gray
14 c0c0c0 Silver
15 ffffff White`.split('\n'),
)
const standardColours = threadTable(STANDARD)

export const pcs: StitchFormat = {
  hasHoop: true,
  cuts: false,
  palette: STANDARD,
  ownColours: COLOURS,
  largestHoop: { width: 115, height: 120 },
  adapt: cutsAsJumps,
  read(bytes) {
    const file = new ByteReader(bytes)
    const middle = file.skip(1).u8() === hoops.large.code ? hoops.large : hoops.small
    file.skip(2)
    const table = Array.from({ length: COLOURS }, () => {
      const [r, g, b] = file.take(4)
      return { color: rgbToHex({ r, g, b }) }
    })
    const needle = new Needle('up')
    const named = file.u16()
    let found = 0
    while (isRecord(file.rest(), found < named)) {
      const colour = file.u8()
      const x = file.i24()
      const y = file.skip(1).i24()
      const code = file.u8()
      if (code === does.changeThread) {
        needle.changeThread(colour)
        continue
      }
      found++
      needle.moveTo(placeOnGrid(x - middle.x), placeOnGrid(y - middle.y))
      if (code & does.move) needle.jump(0, 0)
      else needle.goDown()
    }
    needle.end({ isMarked: file.left >= PICTURE_NAME && file.left < LONGEST_END, named, found })
    return needle.design(table)
  },

  write(design) {
    const { x, y, leads, count } = design
    const { minX, minY, maxX, maxY } = designBox(design)
    const reach = Math.max(-minX, -minY, maxX, maxY)
    const middle = reach <= 400 ? hoops.small : hoops.large
    const table = colourTable(design)
    const colours = nearestPlaces(design.threads, table)

    const records = new ByteWriter()
    const record = (code: number, colour: number, atX: number, atY: number) =>
      records.u8(colour).i24(atX).u8(0).i24(atY).u8(code)
    const gridX = onGrid(x.subarray(0, count))
    const gridY = onGrid(y.subarray(0, count))
    let step = 0
    for (let i = 0; i < count; i++) {
      const atX = middle.x + gridX(x[i])
      const atY = middle.y - gridY(y[i])
      if (!i || leads[i] & lead.threadChange) record(does.changeThread, colours[step++], 0, 0)
      if (leads[i]) record(does.move, 0, atX, atY)
      record(does.stitch, 0, atX, atY)
    }
    const stitches = records.length / RECORD_SIZE - step
    atMost(stitches, 0xffff, 'tooManyStitches', 'PCS')

    const file = new ByteWriter().u8(MARK, middle.code).u16(COLOURS)
    for (const { color } of table) {
      const { r, g, b } = hexToRgb(color)
      file.u8(r, g, b, 0)
    }
    return file.u16(stitches).put(records.done()).fill(PICTURE_NAME).u8(0).done()
  },
}

/**
 * Whether another stitch follows, or the name of a picture. The number in the header is often wrong. Beyond it, only what has
 * zeros where every stitch in the hoop has them is one.
 */
function isRecord(rest: Uint8Array, isNamed: boolean): boolean {
  if (rest.length < RECORD_SIZE || rest[0] >= FIRST_LETTER) return false
  // Zeros can be a stitch in the corner of the hoop.
  if (!rest.subarray(0, RECORD_SIZE).some(Boolean))
    return isNamed && rest.length >= RECORD_SIZE + PICTURE_NAME
  return isNamed || !(rest[3] || rest[4] || rest[7] || rest[8] > does.move + does.changeThread)
}

/** The design's own colours as long as there is room for them, else the standard ones. */
function colourTable({ threads }: MachineDesign): ThreadTable {
  const own = [...new Set(threads.map(({ color }) => color))].map((color) => ({ color }))
  return own.length > COLOURS ? standardColours : [...own, ...standardColours].slice(0, COLOURS)
}
