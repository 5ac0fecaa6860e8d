// JEF: a header with the hoop and the threads, then pairs of signed bytes from the centre of the hoop.
import { designBox } from '../../../src/shared/machine-files/machine-design'
import { JEF_THREADS } from '../../../src/shared/threads/machine-palettes'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { MOST_BREAKS } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { nearestPlaces, threadTable } from '../thread-table'
import { readJanomeMoves, writeJanomeMoves } from './moves'

/** The table is counted from 1. */
const threads = threadTable(JEF_THREADS)

/** Half the width and height, in tenths of a millimetre, of the hoops that the header gives the room in. */
const hoops = [
  { x: 550, y: 550 },
  { x: 250, y: 250 },
  { x: 700, y: 1000 },
  { x: 630, y: 550 },
]

/** From the standard hoop up; the small one of 50 × 50 mm is sold apart. */
const hoopCodes = [
  { code: 0, ...hoops[0] },
  { code: 2, ...hoops[2] },
]
const largestHoopCode = 4

/** A fixed time, so that the same design always gives the same file. */
const WRITTEN_AT = '20200101000000'

export const jef: StitchFormat = {
  hasHoop: true,
  palette: JEF_THREADS,
  largestHoop: { width: 230, height: 200 },
  uprightHoop: { width: 140, height: 200 },
  read(bytes) {
    const file = new ByteReader(bytes)
    const stitches = file.u32()
    const count = Math.min(file.seek(24).u32(), MOST_BREAKS)
    const named = file.u32()
    const sides = [file.skip(4).i32(), file.i32(), file.i32(), file.i32()]
    const places = new ByteReader(bytes.subarray(116, 116 + 4 * count))
    const colours = []
    while (places.left >= 4) colours.push(threads[places.u32() - 1])
    return readJanomeMoves(file.seek(stitches), { named, sides }).design(colours)
  },

  write(design) {
    const colours = nearestPlaces(design.threads, threads)
    const stitches = writeJanomeMoves(design)
    const { minX, minY, maxX, maxY } = designBox(design)
    const [left, top, right, bottom] = [-minX, -minY, maxX, maxY].map((edge) => Math.max(0, edge))
    const holds = (hoop: { x: number; y: number }) =>
      Math.max(left, right) <= hoop.x && Math.max(top, bottom) <= hoop.y

    const file = new ByteWriter()
    file
      .u32(116 + 8 * colours.length, 20)
      .text(WRITTEN_AT)
      .fill(2)
    file.u32(colours.length, stitches.length / 2, hoopCodes.find(holds)?.code ?? largestHoopCode)
    file.i32(left, top, right, bottom)
    for (const hoop of hoops) {
      if (holds(hoop)) file.i32(hoop.x - left, hoop.y - top, hoop.x - right, hoop.y - bottom)
      else file.i32(-1, -1, -1, -1)
    }
    file.u32(...colours.map((place) => place + 1)).u32(...colours.map(() => 13))
    return file.put(stitches).done()
  },
}
