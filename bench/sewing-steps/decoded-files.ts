// Five kinds of machine files as a machine reads them, written from descriptions of the formats alone: nothing here knows the
// application's own readers and writers.

export interface DecodedStep {
  /** A number of the machine's palette, "#rrggbb", or null where the file names no colours. */
  readonly colour: number | string | null
  /** Needle points as x, y in tenths of a millimetre, y downward. */
  readonly points: [x: number, y: number][]
}

export interface DecodedFile {
  readonly steps: DecodedStep[]
  /** How often the thread is cut; null where only jumps make a machine cut. */
  readonly trims: number | null
}

/** Follows the needle. A new step begins with the first stitch after the machine has halted. */
class Machine {
  readonly steps: DecodedStep[] = []
  trims = 0
  x = 0
  y = 0
  private isHalted = true
  private isCut = false

  constructor(private readonly colours: readonly (number | string)[] | null) {}

  move(dx: number, dy: number) {
    this.x += dx
    this.y += dy
  }

  sew(dx: number, dy: number) {
    this.move(dx, dy)
    if (this.isHalted) this.steps.push({ colour: this.colours?.[this.steps.length] ?? null, points: [] })
    if (this.isCut && this.steps[0].points.length) this.trims++
    this.isHalted = false
    this.isCut = false
    this.steps[this.steps.length - 1].points.push([this.x, this.y])
  }

  halt() {
    // A halt without a stitch before it would be a step of its own on the display.
    if (this.isHalted) this.steps.push({ colour: null, points: [] })
    this.isHalted = true
  }

  cut() {
    this.isCut = true
  }

  decoded(knowsCuts = true): DecodedFile {
    return { steps: this.steps, trims: knowsCuts ? this.trims : null }
  }
}

const viewOf = (file: Uint8Array) => new DataView(file.buffer, file.byteOffset, file.byteLength)

function dst(file: Uint8Array): DecodedFile {
  const machine = new Machine(null)
  const bit = (byte: number, place: number) => (byte >> place) & 1
  for (let at = 512; at + 3 <= file.length; at += 3) {
    const [a, b, c] = file.subarray(at, at + 3)
    const x =
      bit(a, 0) -
      bit(a, 1) +
      9 * (bit(a, 2) - bit(a, 3)) +
      3 * (bit(b, 0) - bit(b, 1)) +
      27 * (bit(b, 2) - bit(b, 3)) +
      81 * (bit(c, 2) - bit(c, 3))
    const up =
      bit(a, 7) -
      bit(a, 6) +
      9 * (bit(a, 5) - bit(a, 4)) +
      3 * (bit(b, 7) - bit(b, 6)) +
      27 * (bit(b, 5) - bit(b, 4)) +
      81 * (bit(c, 5) - bit(c, 4))
    const what = c & 0xc3
    if (c === 0xf3) break
    if (what === 0x03) machine.sew(x, -up)
    else machine.move(x, -up)
    if (what === 0xc3) machine.halt()
  }
  return machine.decoded(false)
}

function exp(file: Uint8Array): DecodedFile {
  const machine = new Machine(null)
  const view = viewOf(file)
  for (let at = 0; at + 2 <= file.length; at += 2) {
    if (file[at] !== 0x80) {
      machine.sew(view.getInt8(at), -view.getInt8(at + 1))
      continue
    }
    const command = file[at + 1]
    at += 2
    if (command === 0x80) machine.cut()
    else machine.move(view.getInt8(at), -view.getInt8(at + 1))
    if (command === 0x01) machine.halt()
  }
  return machine.decoded()
}

function jef(file: Uint8Array): DecodedFile {
  const view = viewOf(file)
  const colours = Array.from({ length: view.getUint32(24, true) }, (_, i) =>
    view.getUint32(116 + 4 * i, true),
  )
  const machine = new Machine(colours)
  for (let at = view.getUint32(0, true); at + 2 <= file.length; at += 2) {
    if (file[at] !== 0x80) {
      machine.sew(view.getInt8(at), -view.getInt8(at + 1))
      continue
    }
    const command = file[at + 1]
    if (command === 0x10) break
    at += 2
    const [dx, up] = [view.getInt8(at), view.getInt8(at + 1)]
    machine.move(dx, -up)
    if (command === 0x01) machine.halt()
    else if (!dx && !up) machine.cut()
  }
  return machine.decoded()
}

function pes(file: Uint8Array): DecodedFile {
  const view = viewOf(file)
  const start = view.getUint32(8, true)
  const count = file[start + 48] + 1
  const machine = new Machine([...file.subarray(start + 49, start + 49 + count)])
  let at = start + 532
  while (file[at] !== 0xff) {
    if (file[at] === 0xfe) {
      machine.halt()
      at += 3
      continue
    }
    let does = 0
    const [dx, dy] = [0, 1].map(() => {
      const first = file[at++]
      if (!(first & 0x80)) return first >= 64 ? first - 128 : first
      does |= first & 0x30
      const value = ((first & 0x0f) << 8) | file[at++]
      return value >= 2048 ? value - 4096 : value
    })
    if (does & 0x20) machine.cut()
    if (does) machine.move(dx, dy)
    else machine.sew(dx, dy)
  }
  return machine.decoded()
}

function vp3(file: Uint8Array): DecodedFile {
  const view = viewOf(file)
  const afterText = (at: number) => at + 2 + view.getUint16(at)
  // The producer, the file's part, the notes, its extents and counts, and the design's part.
  let at = afterText(afterText(6) + 7) + 16 + 4 + 2 + 3 + 7
  const [middleX, middleUp] = [view.getInt32(at), view.getInt32(at + 4)]
  at = afterText(afterText(at + 8 + 3 + 24) + 24)
  const count = view.getUint16(at)
  at += 2
  const colours: string[] = []
  const machine = new Machine(colours)
  for (let colour = 0; colour < count; colour++) {
    const end = at + 7 + view.getUint32(at + 3)
    machine.x = Math.round((middleX + view.getInt32(at + 7)) / 100)
    machine.y = Math.round(-(middleUp + view.getInt32(at + 11)) / 100)
    colours.push(`#${Buffer.from(file.subarray(at + 17, at + 20)).toString('hex')}`)
    if (colour) machine.halt()
    at = afterText(afterText(afterText(at + 25))) + 8
    const stitchesEnd = at + 7 + view.getUint32(at + 3)
    at += 10
    let isUp = false
    while (at + 2 <= stitchesEnd) {
      const [dx, dy] = [view.getInt8(at), view.getInt8(at + 1)]
      at += 2
      if (dx !== -128) {
        if (isUp) machine.move(dx, dy)
        else machine.sew(dx, dy)
      } else if (dy === 1) {
        machine.move(view.getInt16(at), view.getInt16(at + 2))
        isUp = true
        at += 4
      } else if (dy === 2) isUp = false
      else if (dy === 3) machine.cut()
    }
    at = end
  }
  return machine.decoded()
}

export const DECODERS = { dst, exp, jef, pes, vp3 }
