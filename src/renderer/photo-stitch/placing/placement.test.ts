/*
 * Checks which commands and objects a sewn photo becomes, and whether its place and lie can be
 * read back from them later. One small result and a builder of inputs serve the placement tests.
 * These plan a photo, shift, turn or stretch the planned points by hand, and then ask where it
 * lies. No design takes part: a helper works out what the flip and rotate commands would do to the
 * points. The last cases measure the median stitch by itself.
 */
import { expect, it, test, vi } from 'vitest'
import { type Box, boxCentre, pointsBox } from '../../../shared/geometry/box'
import {
  pointsTransformed,
  type Transform,
  transformMove,
  transformRotation,
  transformScale,
  transformSequence,
} from '../../../shared/geometry/transform'
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { PHOTO_STITCH_DEFAULTS } from '../../../shared/photo-stitch/settings'
import { photoLie } from './photo-lie'
import { medianStitchMm, type PhotoPlacement, photoPlacement, placedPhotoCentre } from './placement'

// Vitest lifts this above the imports, so the border gets its name from this stand-alone t, and no
// language has to be loaded.
vi.mock('../../localisation', () => ({ t: (key: string) => key }))

const thread = { chart: 'a', code: '7', name: 'Night', rgb: '#101020' }
/**
 * Block points are flat x, y pairs in design units, while the outline is in millimetres. The block
 * fills only 60 by 100 units of a photo of 400 by 300, so its own middle differs from the photo's.
 * The darkest thread comes second in the palette, so picking the first would fail.
 */
const result: PhotoStitchResult = {
  width_mm: 40,
  height_mm: 30,
  blocks: [
    {
      points: [0, 0, 30, 0, 60, 0, 60, 100],
      breaks: [],
      color: '#101020',
      lead: 'trim',
      name: 'Night',
      thread,
    },
  ],
  outline: [
    [0, 0],
    [40, 0],
    [40, 30],
    [0, 30],
  ],
  palette: [
    { code: '1', name: 'Snow', rgb: '#ffffff', share: 0.5, locked: false },
    { ...thread, share: 0.5, locked: false },
  ],
  stats: { stitches: 4, threads: 1, trims: 0, stitches_per_mm2: 1 },
  timing_ms: { total_ms: 1 },
}
/**
 * Changes replace whole top-level keys: a test that passes choices has to give all of them.
 */
const placement = (changes: Partial<PhotoPlacement> = {}): PhotoPlacement => ({
  result,
  choices: {
    settings: { ...PHOTO_STITCH_DEFAULTS, border: 'satin', borderWidthMm: 3 },
    chartId: 'a',
    fabric: '#ffffff',
    excluded: [],
  },
  designChartId: 'a',
  centre: { x: 650, y: 900 },
  photo: { image: 'data:image/png;base64,', imageName: 'anna.png' },
  stamp: 5,
  ...changes,
})

it('lays the photo round its centre, with a border in its darkest thread', () => {
  const { shapeIds, commands } = photoPlacement(placement())
  expect(shapeIds).toEqual(['photo-stitch-5-1', 'photo-stitch-5-border'])
  // Half the photo is 200 by 150 units, so a middle at 650, 900 puts the corner at 450, 750. The
  // stitches are 3, 3 and 10 mm long; the last is over the limit of 8 and drops out, which leaves
  // a median of 3. A single command is expected, as the charts agree and nothing is turned.
  expect(commands).toMatchObject([
    {
      type: 'PlacePhotoStitch',
      undoGroup: 'photo-stitch:5',
      payload: {
        blocks: [{ points: [{ x: 450, y: 750 }, {}, {}, {}], leadKind: 'trim', medianStitchMm: 3 }],
        border: {
          color: '#101020',
          sewAttributes: { sewType: 'notSewn' },
          borderAttributes: { enabled: true, sewType: 'satin', widthMm: 3 },
        },
      },
    },
  ])
})

it('finds the middle of a photo again that was moved, whatever part of it is sewn', () => {
  // Without an outline there is no border, and the other design chart puts a chart switch ahead of
  // the photo.
  const bare = { ...result, outline: null }
  const [switched, placed] = photoPlacement(placement({ result: bare, designChartId: 'b' })).commands
  expect(switched).toMatchObject({ type: 'SetThreadChart', undoGroup: 'photo-stitch:5' })
  // Narrows the command's type for the lines below, and fails the test if another command stands
  // here.
  if (placed.type !== 'PlacePhotoStitch') throw new Error(placed.type)
  const { blocks, record, border } = placed.payload
  expect(border).toBeUndefined()
  const moved = blocks.map(({ id, points }) => ({
    id,
    groupId: record.groupId,
    points: points.map(({ x, y }) => ({ x: x + 100, y })),
  }))
  // The block's middle moved from 480, 800 to 580, 800. The recorded offset of 170, 100 leads from
  // there to 750, 900.
  expect(placedPhotoCentre(moved, record)).toEqual({ x: 750, y: 900 })
  expect(placedPhotoCentre([], record)).toBeNull()
})

it('finds the middle of a photo of which parts were deleted', () => {
  const [placed] = photoPlacement(placement()).commands
  if (placed.type !== 'PlacePhotoStitch') throw new Error(placed.type)
  const { blocks, record, border } = placed.payload
  const corner = { id: blocks[0].id, groupId: record.groupId, points: blocks[0].points }
  expect(boxCentre(pointsBox(corner.points) as Box)).not.toEqual({ x: 650, y: 900 })
  expect(border).toBeDefined()
  // The border is gone, so one object is left of the two on record. The block's own offset then
  // has to serve: 480 + 170 and 800 + 100. The offset of the whole would miss, as it was taken
  // from the box round both.
  expect(placedPhotoCentre([corner], record)).toEqual({ x: 650, y: 900 })
})

/** The needle points of a plan's first thread once all its commands are done. */
function laidOut(changes: Partial<PhotoPlacement>) {
  const { commands } = photoPlacement(placement(changes))
  const [placed, ...later] = commands
  if (placed.type !== 'PlacePhotoStitch') throw new Error(placed.type)
  // With both charts the same, only flips and rotations may follow the photo. A vertical flip
  // turns y round and keeps x.
  const turns = later.map((command): Transform => {
    if (command.type !== 'FlipShapes' && command.type !== 'RotateShapes') throw new Error(command.type)
    const pivot = { x: command.payload.pivotX, y: command.payload.pivotY }
    if (command.type === 'RotateShapes') return transformRotation(command.payload.degrees, pivot)
    return command.payload.axis === 'vertical' ? transformScale(1, -1, pivot) : transformScale(-1, 1, pivot)
  })
  const { blocks, record } = placed.payload
  // The move by nothing gives the sequence a member even when no turn follows.
  const points = pointsTransformed(blocks[0].points, transformSequence(transformMove(0, 0), ...turns))
  return { record, shape: { id: blocks[0].id, groupId: record.groupId, points } }
}

// The pivots lie away from the photo's middle, so each change shifts it as well. A left-to-right
// mirror has to come back as upside down plus half a turn, the only form of mirroring that a lie
// knows.
test.each([
  ['turned', transformRotation(30, { x: 100, y: 0 })],
  ['mirrored', transformScale(-1, 1, { x: 400, y: 0 })],
  [
    'mirrored, turned and moved',
    transformSequence(transformScale(1, -1), transformRotation(-100), transformMove(900, 800)),
  ],
])('lays a photo that was %s as it lies, time after time', (_, change) => {
  let { record, shape } = laidOut({})
  const points = pointsTransformed(shape.points, change)
  shape = { ...shape, points }
  // The second round reads the lie from what the first one laid, yet both are held against the
  // same points, so errors that add up would show. The 1.5 units allow for rounding the corner to
  // whole units.
  for (const stamp of [6, 7]) {
    const lie = photoLie([shape], record)
    expect(lie).toMatchObject({ scaleX: expect.closeTo(1), scaleY: expect.closeTo(1) })
    ;({ record, shape } = laidOut({ ...lie, stamp }))
    shape.points.forEach(({ x, y }, i) => {
      expect(Math.hypot(x - points[i].x, y - points[i].y)).toBeLessThan(1.5)
    })
  }
})

it('tells how a photo was resized before it was turned', () => {
  const { record, shape } = laidOut({})
  // The stretch has to come first: unequal scales after a turn of 45 degrees would skew the photo,
  // which a lie cannot express.
  const change = transformSequence(transformScale(0.5, 2), transformRotation(45))
  const points = pointsTransformed(shape.points, change)
  expect(photoLie([{ ...shape, points }], record)).toMatchObject({
    turnedDeg: 45,
    scaleX: expect.closeTo(0.5),
    scaleY: expect.closeTo(2),
  })
})

// Places are in units, ten to the millimetre. One stitch is too few and gives 0. The second row
// measures 1, 2, 3 and 10 mm and loses the 10. The third loses its first stitch to the cut and its
// last, 0.4 mm, for being too short; 2 and 3 remain.
test.each([
  [[0, 10], [], 0],
  [[0, 10, 30, 60, 160], [], 2],
  [[0, 10, 30, 60, 64], [1], 2.5],
])('stitches from %j, cut at %j, are %d mm long in the middle', (places, cuts, median) => {
  const points = places.map((x) => ({ x, y: 0 }))
  const breaks = cuts.map((index) => ({ index }))
  expect(medianStitchMm(points, breaks)).toBe(median)
})
