/*
 * Checks that a stitch file survives being taken apart into objects for editing and laid out
 * again. For each export format a design is written and read, split into objects, planned as the
 * application would, written and read once more, and the two readings are compared. The other
 * tests look at the splitting alone: where objects begin, what leads into them, and when a change
 * of thread also makes the machine wait. Places are in tenths of a millimetre.
 */
import { describe, expect, it } from 'vitest'
import { EXPORT_FORMATS } from '../../src/shared/machine-files/formats'
import { layBlocks } from '../../src/shared/machine-files/lay-blocks'
import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'
import type { RawStitchObject } from '../../src/shared/machine-files/read-file'
import type { BlockLeadIn, ExportStitchBlock } from '../../src/shared/machine-files/stitch-block'
import { rawStitchObjects } from './read-stitch-file-for-edit'
import { faultOf } from './reading-back'
import { asWritten } from './stitch-format'
import { STITCH_FORMATS } from './stitch-formats'
import { designOf } from './test-designs'

const { jump, trim, stop, threadChange } = lead

/** Satin to and fro, a running line, and everything that a machine can do between two stitches. */
const design = designOf(
  [
    ...Array.from({ length: 40 }, (_, i): [number, number] => [(i % 2) * 30 - 303, i * 2 - 100]),
    ...Array.from({ length: 20 }, (_, i): [number, number] => [i * 25 - 273, -22]),
    [207, -20],
    [205, -22],
    [300, -22, trim],
    [300, -22],
    [310, -1, jump],
    [330, -1],
    [330, 19, stop],
    [350, 19],
    [350, 40, stop | trim],
    [352, 41],
    [-200, 150, trim | threadChange],
    [-180, 152],
    [-160, 152, stop | trim | threadChange],
    [-143, 157],
  ],
  ['#d02020', '#2020d0', '#20a020'],
)

/** What the application makes of objects that nobody edited: centred on a hoop of 130 × 180 mm, and planned. */
function exported(objects: RawStitchObject[]): MachineDesign {
  const all = objects.flatMap(({ points }) => points)
  const middle = (axis: 'x' | 'y') => {
    const places = all.map((point) => point[axis])
    return (Math.min(...places) + Math.max(...places)) / 2
  }
  // Half of 1300 × 1800 tenths: the middle of the box around all points lands on the middle of the
  // hoop.
  const shift = { x: 650 - middle('x'), y: 900 - middle('y') }
  const blocks = objects.map(({ color, points, breaks, leadKind }, i): ExportStitchBlock => {
    // The first object has none before it, so it never counts as a change and gets the lead-in
    // `none` below.
    const change = i > 0 && color !== objects[i - 1].color
    // A change of thread is laid as a trim even where the object says stop, and the stop is then
    // kept as a flag beside it. Without a change, a stop stays a lead-in of its own kind.
    const lead_in: BlockLeadIn =
      change || leadKind === 'trim'
        ? { kind: 'trim', color_change: change, ...(leadKind === 'stop' && { stop: true }) }
        : { kind: leadKind }
    return {
      stitches: points.map(({ x, y }) => ({ x: x + shift.x, y: y + shift.y })),
      manual: true,
      ...(breaks.length && { breaks: [...breaks] }),
      border_stitches: [],
      color,
      tie_in: [],
      tie_off: [],
      lead_in: i ? lead_in : { kind: 'none' },
    }
  })
  return layBlocks(blocks, { x: 650, y: 900 })
}

/** With its first stitch at the centre, so that only the sewing counts. */
const inPlace = ({ x, y, ...rest }: MachineDesign): MachineDesign => ({
  ...rest,
  x: x.map((place) => place - x[0]),
  y: y.map((place) => place - y[0]),
})

describe('a file that was read for editing and not edited sews the same again', () => {
  it.each(EXPORT_FORMATS.map(({ id }) => id))('%s', (id) => {
    const format = STITCH_FORMATS[id]
    const { read, write } = format
    // The first reading is what the second is measured against, not the design itself, so what a
    // format can't hold doesn't count as a difference.
    const file = read(write!(asWritten(format, design), 'Rose'))
    const again = read(write!(asWritten(format, exported(rawStitchObjects(file))), 'Rose'))
    // Whether the file says so or not, the thread is cut where it changes.
    const leads = ({ leads, count }: MachineDesign) =>
      Array.from(leads.subarray(0, count), (how) => (how & threadChange ? how | trim : how))
    expect(leads(again)).toEqual(leads(file))
    expect(again.threads.map(({ color }) => color)).toEqual(file.threads.map(({ color }) => color))
    // The second file was centred on the hoop, so both are moved to begin at zero before their
    // places are compared.
    expect(faultOf(inPlace(file), { ...again, ...inPlace(again), stitchCount: again.count })).toBeNull()
  })
})

it('cuts a file where the thread is cut and where the kind of stitching changes', () => {
  const objects = rawStitchObjects(design)
  // The counts add up to the 74 points of the design. The jump near the end of the third object
  // starts no new one.
  expect(objects.map(({ sewKind, leadKind, stitchCount }) => [sewKind, leadKind, stitchCount])).toEqual([
    ['satin', 'trim', 39],
    ['running', 'continue', 23],
    ['running', 'trim', 4],
    ['running', 'stop', 2],
    ['running', 'stop', 2],
    ['running', 'trim', 2],
    ['running', 'stop', 2],
  ])
  // Each satin stitch goes 30 across and 2 along: √904 ≈ 30.07 tenths, or 3.007 mm.
  expect(objects[0].medianStitchMm).toBeCloseTo(3.007)
  // Of the 23 stitches the last two are the short ones that tie off, which leaves 21.
  expect(objects[1].bodyEnd).toBe(21)
  expect(objects[2].breaks).toEqual([{ index: 2, kind: 'jump' }])
})

it.each([
  ['foam, under satin that cuts it over caps', 1.25, [0, 230], 'stop'],
  ['nothing, where satin is as dense and has no caps', 1.25, [], 'trim'],
  ['nothing, where satin lies on cloth', 2, [0, 380], 'trim'],
])('at a change of thread the machine waits for %s', (_, pitch, capped, leadKind) => {
  // The pitch is the way along the column from one stitch to the next: 200 stitches at 1.25 reach
  // from 0 to 249, so caps at 0 and 230 cover both ends.
  const satin = (left: number, rowPitch: number) =>
    Array.from({ length: 200 }, (_, i): [number, number] => [left + (i % 2) * 40, Math.round(i * rowPitch)])
  const caps = capped.flatMap((top) =>
    Array.from({ length: 20 }, (_, i): [number, number] => [100 + i * 2, top + (i % 2) * 20]),
  )
  const file = designOf(
    [...satin(0, 4), [100, 0, trim | threadChange], ...caps, ...satin(100, pitch)],
    ['#d02020', '#2020d0'],
  )
  // Just two objects are expected, so the caps have to stay in one object with the satin over
  // them.
  expect(rawStitchObjects(file).map((object) => object.leadKind)).toEqual(['trim', leadKind])
})
