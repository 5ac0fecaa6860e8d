/*
 * Deletes colours from a small photo stitch through the CommandBus and looks at the thread that
 * remains. The photo has three colours in sewing order: light, grey, and dark, which lies over the
 * way between the two halves of light. Each test changes one condition, such as grouping, position
 * or what else is edited, and compares the points with the fixture.
 */
import { expect, it } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { boxCentre, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { vectorBetween } from '../../shared/geometry/vector'
import { CommandBus } from './command-bus'

/** A block of rows between two places along them, in document units. */
const rows = (from: number, to: number, top = 0, bottom = 200): Point[] => {
  // Rows lie 4 units apart with a point every 25 units, and every second one runs back, as a
  // needle would go. rows(0, 100) gives 5 points a row and 50 rows. A width that is no multiple of
  // 25 would end short of `to`.
  const points: Point[] = []
  for (let y = top, isBack = false; y < bottom; y += 4, isBack = !isBack) {
    const row = Array.from({ length: (to - from) / 25 + 1 }, (_, i) => ({ x: from + 25 * i, y }))
    points.push(...(isBack ? row.reverse() : row))
  }
  return points
}
const thread = (id: string, points: Point[]): Shape =>
  sampleShape({ id, type: 'runningPattern', manualStitches: true, groupId: 'photo', points })

/** Light to the left and the right, with a way between them beneath the dark middle, and grey below. */
const light = [...rows(0, 100, 0, 196), { x: 130, y: 150 }, { x: 160, y: 120 }, ...rows(200, 300)]
/**
 * The left half of light has 49 rows, so it ends on the right at (100, 192). From there the way
 * leads over two points beneath dark to (200, 0).
 */
const photo = [thread('light', light), thread('grey', rows(0, 300, 204, 300)), thread('dark', rows(100, 200))]
const record = { groupId: 'photo', image: 'data:image/png,', imageName: '', settings: {}, chartId: 'a' }

function withPhoto(shapes = photo) {
  const bus = new CommandBus()
  // An offset leads from the middle of a colour to that of the photo. Light spans y 0 to 196,
  // middle 98; the photo spans 0 to 296, middle 148: hence 50.
  const photoStitches = [{ ...record, fabric: '#ffffff', excluded: [], offsets: { light: { x: 0, y: 50 } } }]
  bus.loadDocument({ ...emptyDocument(), shapes, photoStitches })
  return bus
}
const remove = (bus: CommandBus, shapeId: string) =>
  bus.dispatch({ type: 'DeleteShape', payload: { shapeId } })

it('cuts what only a deleted colour of a photo hid, until the colour comes back', () => {
  const bus = withPhoto()
  remove(bus, 'dark')
  const [cut, grey] = bus.getState().shapes
  expect(cut.points.filter(({ x }) => x > 100 && x < 200)).toEqual([])
  expect(cut.stitchBreaks).toMatchObject([{ kind: 'trim' }])
  // Grey had nothing beneath dark and stays as it was. The cut belongs to the step of the
  // deletion, so a single undo brings back both.
  expect(grey).toEqual(photo[1])
  bus.undo()
  expect(bus.getState().shapes).toEqual(photo)
})

it.each([
  ['where they were', 0, true],
  ['elsewhere', 60, false],
])('cuts the thread of loose colours, too, while they lie %s', (_, dx, isCut) => {
  const bus = withPhoto()
  const { photoStitches = [], ...design } = bus.getState()
  // Out of the group, only the offsets tell whether the colours still lie together. Here all of
  // them point to (150, 150); moving dark by 60 makes its own point to (210, 150), which is too
  // far off, and nothing is cut.
  const offsets = Object.fromEntries(
    photo.map(({ id, points }) => [id, vectorBetween(boxCentre(pointsBox(points)!), { x: 150, y: 150 })]),
  )
  bus.loadDocument({ ...design, photoStitches: [{ ...photoStitches[0], offsets }] })
  bus.dispatch({ type: 'UngroupShapes', payload: { shapeIds: ['light'] } })
  bus.dispatch({ type: 'TranslateShapes', payload: { shapeIds: ['dark'], dx, dy: 0 } })
  remove(bus, 'dark')
  expect(bus.getState().shapes[0].points.some(({ x }) => x > 100 && x < 200)).toBe(!isCut)
})

it('keeps what another colour still hides, whatever else is edited in the same step', () => {
  const bus = withPhoto()
  const commands = [
    { type: 'SetShapeName', payload: { shapeId: 'dark', name: 'Night' } },
    { type: 'DeleteShape', payload: { shapeId: 'grey' } },
  ]
  // A new name leaves the points of dark alone, so it still counts as lying in place and covers
  // the way.
  bus.dispatch({ type: 'CompositeEdit', payload: { label: 'Edit', commands } })
  expect(bus.getState().shapes).toEqual([photo[0], { ...photo[2], name: 'Night' }])
})

it('leaves out the lattice that held the deleted colour, and still knows where the photo lies', () => {
  // Four upright lines at x 110, 130, 150 and 170, all within the 100 to 200 that dark covers.
  const lattice = [0, 60, 120, 180].flatMap((x) => [
    { x: 110 + x / 3, y: 10 },
    { x: 110 + x / 3, y: 190 },
  ])
  const bus = withPhoto([thread('light', [...lattice, ...rows(200, 300)]), ...photo.slice(1)])
  remove(bus, 'dark')
  const { shapes, photoStitches } = bus.getState()
  // Only the right half is left, so the offset must follow the new middle: 0 + 205 - 250 = -45.
  // The rows reach from y 0 to 196 as before, so 50 stays.
  expect(pointsBox(shapes[0].points)).toMatchObject({ minX: 200 })
  // Its middle has moved from 205 to 250.
  expect(photoStitches?.[0].offsets?.light).toEqual({ x: -45, y: 50 })
})
