import { expect, it, vi } from 'vitest'
import type { Command } from '../document/commands'
import { circleRing } from '../geometry/ring'
import { type DigitizeInput, type DigitizeServices, digitizeTracedImage } from './digitize-traced-image'
import { tracedShapesBox } from './placement'
import type { TracedRegion } from './traced-picture'

const HOOP = { minX: 0, minY: 0, maxX: 1000, maxY: 1000 }

const box = (x: number, y: number, width: number, height: number) => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
]
const region = (more: Partial<TracedRegion> & Pick<TracedRegion, 'points'>): TracedRegion => ({
  role: 'fill',
  hex: '#d02030',
  ...more,
})

/** A pixel becomes a tenth of a millimetre; the whole begins at the left top corner of the frame. */
async function digitize(
  shapes: TracedRegion[],
  more: Partial<DigitizeInput & DigitizeServices> & { refuses?: Command['type'] } = {},
) {
  const commands: Command[] = []
  let number = 0
  const sizeBox = tracedShapesBox(shapes) ?? HOOP
  const result = await digitizeTracedImage(
    {
      shapes,
      colorStyles: {},
      placement: { sizeBox, targetWidthMm: 0, targetHeightMm: 0, frame: sizeBox },
      letterColumns: false,
      ...more,
    },
    {
      async dispatch(command) {
        commands.push(command)
        return { ok: command.type !== more.refuses }
      },
      regionToSatinColumn: async () => ({ ok: false }),
      regionToLetterColumns: async () => null,
      nextShapeId: () => `shape-${++number}`,
      ...more,
    },
  )
  const updates = commands.flatMap((command) =>
    command.type === 'SetSewAttributesBatch' ? command.payload.updates : [],
  )
  return { ...result, commands, sewn: updates.map(({ sewAttributes }) => sewAttributes) }
}

it('makes an area with its hole and corners, a little larger than it was traced', async () => {
  const { commands, sewn, shapeCount } = await digitize([
    region({
      points: box(0, 0, 300, 200),
      holes: [box(1, 1, 1, 1), box(100, 50, 80, 80)],
      corner_nodes: [2, 0, 2, 9, 0.5],
      corners_explicit: true,
      hole_corner_nodes: [[0], [3, 1]],
    }),
  ])
  expect(shapeCount).toBe(1)
  expect(commands[0]).toMatchObject({
    type: 'CreateShapeWithPoints',
    payload: {
      type: 'curvedBlock',
      points: box(-1.25, -1.25, 302.5, 202.5),
      holes: [box(101.25, 51.25, 77.5, 77.5)],
      cornerNodes: [0, 2],
      cornersExplicit: true,
      holeCornerNodes: [[1, 3]],
    },
  })
  expect(sewn).toMatchObject([{ sewType: 'fill', density: 4.5 }])
})

it('sizes the artwork to the longer side and centres it in the frame', async () => {
  const { commands } = await digitize([region({ role: 'outline', points: box(10, 20, 100, 50) })], {
    placement: {
      sizeBox: { minX: 10, minY: 20, maxX: 110, maxY: 70 },
      targetWidthMm: 50,
      targetHeightMm: 9,
      frame: HOOP,
    },
  })
  expect(commands[0].payload).toMatchObject({ type: 'runningPattern', points: box(250, 375, 500, 250) })
})

const bar = region({ points: box(0, 0, 200, 30) })
const rails = (top: number, bottom: number, to = 200) => ({
  ok: true,
  railA: [
    { x: 0, y: top },
    { x: to, y: top },
  ],
  railB: [
    { x: 0, y: bottom },
    { x: to, y: bottom },
  ],
})

it.each([
  ['a column where one covers it', rails(0, 30), 'CreateSatinColumn', 'satin'],
  ['an area where the column leaves a piece', rails(0, 30, 100), 'CreateShapeWithPoints', 'satin'],
  ['rows where the column is too thin for its thread', rails(12, 18), 'CreateShapeWithPoints', 'fill'],
])('makes of a narrow region %s', async (_, answer, type, sewType) => {
  const { commands, sewn } = await digitize([bar], { regionToSatinColumn: async () => answer })
  expect(commands[0].type).toBe(type)
  expect(sewn).toMatchObject([{ sewType }])
})

it('falls back to the area when the engine fails or the design refuses, and counts what was made', async () => {
  const onError = vi.fn()
  const failing = await digitize([bar], {
    regionToSatinColumn: () => Promise.reject(new Error('gone')),
    onError,
  })
  expect(failing.shapeCount).toBe(1)
  expect(onError).toHaveBeenCalledOnce()
  const refused = await digitize([bar], { refuses: 'CreateShapeWithPoints' })
  expect(refused).toMatchObject({ shapeCount: 0, sewn: [] })
})

it('splits lettering into columns, unless its colour is sewn in a way of its own', async () => {
  const letter = region({ points: box(0, 0, 200, 200), holes: [box(40, 40, 120, 120)] })
  const plate = region({ points: box(0, 0, 200, 200) })
  const regionToLetterColumns = vi.fn(async () => ({
    columns: [rails(0, 30), rails(100, 130)],
    regions: [{ points: box(150, 150, 50, 50) }],
  }))
  const split = await digitize([letter], { letterColumns: true, regionToLetterColumns })
  expect(split.commands.map(({ type }) => type)).toEqual(['CreateShapesWithPoints', 'SetSewAttributesBatch'])
  expect(split.sewn).toMatchObject([{ sewType: 'satin' }, { sewType: 'satin' }, {}])
  expect((await digitize([plate], { letterColumns: true, regionToLetterColumns })).sewn).toHaveLength(1)
  const styled = await digitize([letter], {
    letterColumns: true,
    regionToLetterColumns,
    colorStyles: { [letter.hex]: 'satin' },
  })
  expect(regionToLetterColumns).toHaveBeenCalledOnce()
  expect(styled.sewn).toMatchObject([{ sewType: 'satin', density: 3 }])
})

it('tells which small satins could be filled instead', async () => {
  const dot = region({ points: circleRing({ x: 30, y: 30 }, 30, 12) })
  const { compactInserts, sewn } = await digitize([dot])
  expect(sewn).toMatchObject([{ sewType: 'satin' }])
  expect(compactInserts).toMatchObject([{ shapeId: 'shape-1', without: { sewType: 'fill' } }])
})
