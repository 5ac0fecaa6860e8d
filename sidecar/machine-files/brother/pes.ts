// PES: a design for programs, then the PEC block that the machine sews. Version 1, which everything reads.
import { designBox, lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { PEC_THREADS } from '../../../src/shared/threads/machine-palettes'
import { EngineError } from '../../protocol/engine-error'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import type { StitchFormat } from '../stitch-format'
import { BROTHER_HOOP, PEC_MARK, pecColours, readPecBlock, writePecBlock } from './pec'

/** Designs lie on a page, with the middle of the hoop here. */
const MIDDLE = 1000
const MOST = 0xffff
const BLOCK_END = 0x8003

export const pes: StitchFormat = {
  hasHoop: true,
  uprightHoop: BROTHER_HOOP,
  palette: PEC_THREADS,
  read(bytes) {
    const file = new ByteReader(bytes)
    if (file.text(4) !== '#PES') throw new EngineError('notThisFormat', { format: 'PES' })
    file.seek(8).seek(file.u32())
    const block = bytes.subarray(file.position)
    const marked = file.left >= 8 && file.text(8) === PEC_MARK
    return readPecBlock(marked ? block.subarray(PEC_MARK.length) : block)
  },

  write(design, name) {
    const file = new ByteWriter().text('#PES0001')
    const startPec = file.u32Later()
    const sections = sewnSections(design, pecColours(design))
    // A design of more sections than the format can count is left to the machine: programs find it in its block.
    if (sections.length <= MOST) writeDesign(file, design, sections)
    else file.fillTo(22)
    startPec(file.length)
    return file.put(writePecBlock(design, name)).done()
  },
}

interface Section {
  jump: boolean
  colour: number
  /** The first of a thread step. */
  startsColour: boolean
  points: number[]
}

/** Runs of stitches, with the jumps between them; each part begins where the one before it ended. */
function sewnSections({ leads, count }: MachineDesign, colours: number[]): Section[] {
  const sections: Section[] = []
  let step = 0
  let startsColour = true
  let points = [0]
  for (let i = 1; i <= count; i++) {
    const jump = i < count && leads[i] !== lead.sewn
    if (i < count && !jump && points.length < MOST) {
      points.push(i)
      continue
    }
    const colour = colours[step]
    sections.push({ jump: false, colour, startsColour, points })
    if (jump) sections.push({ jump: true, colour, startsColour: false, points: [i - 1, i] })
    startsColour = jump && (leads[i] & lead.threadChange) !== 0
    if (startsColour) step++
    points = jump ? [i] : [i - 1, i]
  }
  return sections
}

function writeDesign(file: ByteWriter, design: MachineDesign, sections: Section[]) {
  const { x, y } = design
  const { minX, minY, maxX, maxY } = designBox(design)
  const fitsSmallHoop = Math.max(-minX, -minY, maxX, maxY) <= 500
  file.u16(fitsSmallHoop ? 0 : 1, 1, 1).u8(0xff, 0xff, 0, 0)

  const box = [minX, minY, maxX, maxY].map((edge) => MIDDLE + edge)
  const [left, , , bottom] = box
  named(file, 'CEmbOne').i16(...box, ...box)
  file
    .f32(1, 0, 0, 1, left, bottom)
    .u16(1)
    .i16(0, 0, maxX - minX, maxY - minY)
    .fill(8)
  file.u16(sections.length).u8(0xff, 0xff, 0, 0)

  // Places count from the lower left corner of the design.
  named(file, 'CSewSeg')
  const colourStarts: number[] = []
  for (const [i, { jump, colour, startsColour, points }] of sections.entries()) {
    if (i) file.u16(BLOCK_END)
    file.u16(jump ? 1 : 0, colour, points.length)
    for (const at of points) file.i16(x[at] - minX, y[at] - maxY)
    if (startsColour) colourStarts.push(i, colour)
  }
  file.u16(colourStarts.length / 2, ...colourStarts).fill(4)
}

const named = (file: ByteWriter, name: string) => file.u16(name.length).text(name)
