// How coarsely a JPEG file keeps light and hue.

/** For each of the 64 waves of a block, row by row, the step in which a file keeps it. */
type Steps = readonly number[]

export interface JpegSteps {
  readonly light: Steps
  readonly hue: Steps
  /** Pixels that share one hue, along each side. */
  readonly hueSide: 1 | 2
}

const TABLES = 0xdb
const FRAMES = [0xc0, 0xc1, 0xc2]
const SCAN = 0xda
const SIDE = 8

/** Null for what is no JPEG, and for one in grey or in a form that hardly any program writes. */
export function jpegSteps(bytes: Buffer): JpegSteps | null {
  if (bytes[0] !== 0xff || bytes[1] !== 0xd8) return null
  const tables = new Map<number, Steps>()
  for (let at = 2; at + 4 <= bytes.length && bytes[at] === 0xff; ) {
    const marker = bytes[at + 1]
    const end = at + 2 + bytes.readUInt16BE(at + 2)
    if (marker === SCAN || end > bytes.length) return null
    const content = bytes.subarray(at + 4, end)
    if (marker === TABLES) readTables(content, tables)
    if (FRAMES.includes(marker)) return stepsOf(content, tables)
    at = end
  }
  return null
}

function readTables(content: Buffer, tables: Map<number, Steps>) {
  for (let at = 0; at < content.length; ) {
    const [isWide, number] = [content[at] >> 4 > 0, content[at] & 15]
    const bytes = isWide ? 2 : 1
    at++
    if (at + 64 * bytes > content.length) return
    const steps = new Array<number>(64)
    ZIGZAG.forEach((place, i) => {
      steps[place] = isWide ? content.readUInt16BE(at + 2 * i) : content[at + i]
    })
    tables.set(number, steps)
    at += 64 * bytes
  }
}

function stepsOf(frame: Buffer, tables: ReadonlyMap<number, Steps>): JpegSteps | null {
  const [parts, first] = [frame[5], 6]
  if (parts !== 3 || frame.length < first + 9) return null
  const [light, hue] = [tables.get(frame[first + 2]), tables.get(frame[first + 5])]
  const [lightSide, hueSide] = [frame[first + 1], frame[first + 4]].map((sampling) => sampling >> 4)
  if (!light || !hue || lightSide > 2 * hueSide) return null
  return { light, hue, hueSide: lightSide > hueSide ? 2 : 1 }
}

/** The places of a block in the order in which a file names its waves: from corner to corner, to and fro. */
const ZIGZAG = Array.from({ length: SIDE * SIDE }, (_, place) => place).sort((a, b) => {
  const [ax, ay, bx, by] = [a % SIDE, a >> 3, b % SIDE, b >> 3]
  const diagonal = ax + ay
  return diagonal - (bx + by) || (diagonal % 2 ? ay - by : by - ay)
})
