import { beforeEach, expect, it, vi } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { defaultPuffAttributes } from '../../shared/document/settings/puff-attributes'
import type { Shape } from '../../shared/document/shape'
import { type Point, pointBetween, pointDistance } from '../../shared/geometry/point'
import { points } from '../../shared/geometry/point-fixtures'
import type { SewnRecord } from '../../shared/stitches/sewn-record'
import type { StitchAnswer } from '../../shared/stitches/stitch-answer'
import type { CommandBus } from '../document/command-bus'
import { inOneStep } from '../document/one-step'
import { fakeEngine } from '../engine/engine-fixtures'
import { checkDesign } from '../preflight/check-design'
import { stitchStore } from '../stitches/stitch-store'
import { designTabs } from '../tabs/open-designs'
import { openTestWindow } from '../window-fixtures'
import { finishArtwork } from './finish-artwork'

// Vitest lifts these calls above the imports, so the modules are replaced before anything loads
// them. Of the engine only callSidecar is replaced; its other exports stay real.
vi.mock('../folders')
vi.mock('../compute')
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))

/** Sews each object from node to node in stitches of 2 mm; a line from its other end when it is pinned so. */
function sew({ points, exitPointIndex }: SewnRecord): StitchAnswer {
  // The copy that toReversed makes leaves the points of the record in their order, which the ends
  // below are read from.
  const path = exitPointIndex === 0 ? points.toReversed() : points
  const stitches = path.flatMap((to, i): Point[] => {
    const from = path[i - 1]
    if (!from) return [to]
    // 50 units give 3 stitches of about 16.7 each, so none is longer than 20. Two equal points
    // give a count of 0 and add no stitch.
    const count = Math.ceil(pointDistance(from, to) / 20)
    return Array.from({ length: count }, (_, k) => pointBetween(from, to, (k + 1) / count))
  })
  const last = points.length - 1
  // The way back pins its exit to point 0, which is just what makes the stitches above run in
  // reverse.
  const back = { entry: points[last], exit: points[0], entryPointIndex: last, exitPointIndex: 0 }
  return { stitches, sew_options: [{ entry: points[0], exit: points[last] }, back] }
}

let page: ReturnType<typeof openTestWindow>['page']
beforeEach(() => {
  // Every test starts with an empty store and its own window, so that no stitches or shapes are
  // carried over.
  stitchStore.clear()
  fakeEngine({ generateStitches: ({ shape }) => sew(shape) })
  page = openTestWindow().page
})

const line = (id: string, ...places: [x: number, y: number][]): Shape =>
  sampleShape({ id, type: 'runningPattern', points: places.map(([x, y]) => ({ x, y })) })

function open(...shapes: Shape[]) {
  const { bus, id } = designTabs.active
  const threadChart = { chartId: 'quendleUniversal', autoMatch: false }
  bus.loadDocument({ ...bus.getState(), shapes, threadChart })
  // The state is read again after loading, so that toBe can compare with the object the document
  // really holds.
  return { bus, id, before: bus.getState() }
}

it('sews a tree of lines in one run, as one step that can be undone', async () => {
  // Left and right end on the trunk at (400, 400) and (400, 500), and root ends at its start,
  // (400, 600). Only the blue square touches nothing and has another colour, hence one trim and
  // one colour change.
  const { bus, id, before } = open(
    line('left', [300, 300], [400, 400]),
    line('trunk', [400, 600], [400, 250]),
    line('right', [480, 420], [400, 500]),
    line('root', [340, 660], [400, 600]),
    sampleShape({ id: 'apart', points: square(50, 900), color: '#0000ff' }),
  )
  const answer = await page.sewPath('autoBranch', [], id)
  expect(answer).toMatchObject({
    ok: true,
    report: { isUnchanged: false, branches: 1, objects: 4, after: { trims: 1, colourChanges: 1 } },
  })
  const tree = bus.getState().shapes.filter(({ branch }) => branch)
  // The list has to match four equal ids, so this checks the number of branch members as well as
  // their common group.
  expect(tree.map(({ groupId }) => groupId)).toEqual(Array(4).fill(tree[0].groupId))
  bus.undo()
  expect(bus.getState()).toBe(before)
  // With nothing left to undo, the new order, the ends and the branch must have been a single
  // step.
  expect(bus.canUndo()).toBe(false)
})

it('joins what one thread sews already where other colours lie between objects of one', async () => {
  const area = (id: string, side: number, x: number, y: number, color = '#ff0000') =>
    sampleShape({ id, points: square(side, x, y), color })
  // The plate overlaps a and b and lies beneath c and d, so the four red areas cannot become one
  // run: red, blue, red leaves two colour changes and two branches of two.
  const { bus, id } = open(
    area('a', 200, 100, 100),
    area('b', 200, 300, 100),
    area('plate', 400, 100, 200, '#0000ff'),
    area('c', 100, 200, 250),
    area('d', 100, 300, 250),
  )
  expect(await page.sewPath('autoBranch', [], id)).toMatchObject({
    ok: true,
    report: { branches: 2, objects: 4, after: { colourChanges: 2 } },
  })
  // Either area of a pair may come first, but the plate has to stay between the pairs.
  expect(
    bus
      .getState()
      .shapes.map(({ id }) => id)
      .join(''),
  ).toMatch(/^(ab|ba)plate(cd|dc)$/)
})

it('says when nothing can be joined, and leaves the design as it is', async () => {
  const { bus, id, before } = open(line('a', [0, 0], [90, 0]), line('b', [0, 600], [90, 600]))
  expect(await page.sewPath('autoBranch', [], id)).toMatchObject({
    ok: true,
    report: { isUnchanged: true, branches: 0, objects: 0 },
  })
  expect(bus.getState()).toBe(before)
})

it('sews each colour together, and never what covers something before it', async () => {
  const blue = { color: '#0000ff' }
  // Red and blue alternate, which makes 3 changes. Sewing both reds and then both blues leaves 1
  // and still keeps the red square under the blue one.
  const { bus, id } = open(
    sampleShape({ id: 'red-under', points: square(200) }),
    sampleShape({ id: 'blue-over', points: square(150, 20), ...blue }),
    sampleShape({ id: 'red-far', points: square(100, 700) }),
    sampleShape({ id: 'blue-far', points: square(100, 500), ...blue }),
  )
  const answer = await page.sewPath('smartPath', [], id)
  expect(answer).toMatchObject({
    report: { before: { colourChanges: 3 }, after: { colourChanges: 1 } },
  })
  const order = bus.getState().shapes.map((shape) => shape.id)
  expect(order.indexOf('red-under')).toBeLessThan(order.indexOf('blue-over'))
})

it('takes an order with which an error of the checks is only a warning', async () => {
  const [red, blue] = ['#ff0000', '#0000ff']
  const colour = (i: number) => ({ color: i % 2 ? blue : red })
  // Each square of the pile lies within the one before, so their order is fixed and their
  // alternating colours need 4 changes.
  const pile = Array.from({ length: 5 }, (_, i) =>
    sampleShape({ id: `pile${i}`, points: square(400 - 60 * i, 30 * i, 30 * i), ...colour(i) }),
  )
  // These start with the other colour, so all 13 objects alternate and make 12 changes. Lying
  // free, they can join their colour in the pile, which leaves its 4.
  const apart = Array.from({ length: 8 }, (_, i) =>
    sampleShape({ id: `apart${i}`, points: square(50, 100 * i, 800), ...colour(i + 1) }),
  )
  const { bus } = open(...pile, ...apart)
  // Answers undefined when the checks have no such finding, so both expectations below also prove
  // that there is one.
  const trims = async () =>
    (await checkDesign(bus.getState())).findings.find(({ code }) => code === 'excess-trims')?.severity
  expect(await trims()).toBe('error')
  expect(await page.sewPath('optimizeColours', [], designTabs.active.id)).toMatchObject({
    report: { before: { colourChanges: 12 }, after: { colourChanges: 4 } },
  })
  expect(await trims()).toBe('warning')
})

it('moves a branch only as a whole', async () => {
  const branch = { branch: true, groupId: 'branch-1' } as const
  // The line between lies nearer to far than near does, so a path that went by distance alone
  // would split the branch.
  const { bus, id } = open(
    { ...line('far', [0, 0], [50, 0]), ...branch },
    { ...line('near', [0, 900], [50, 900]), ...branch },
    sampleShape({ id: 'blue', points: square(50, 400), color: '#0000ff' }),
    line('between', [0, 300], [50, 300]),
  )
  expect(await page.sewPath('optimizeColours', [], id)).toMatchObject({
    report: { before: { colourChanges: 2 }, after: { colourChanges: 1 } },
  })
  expect(
    bus
      .getState()
      .shapes.map((shape) => shape.id)
      .join(),
  ).toContain('far,near')
})

it('sews an object of a branch that got another colour with its new colour', async () => {
  const branch = { branch: true, groupId: 'branch-1' } as const
  const blue = { color: '#0000ff' }
  // The branch holds red, blue, red, and a blue square follows: 3 changes. One change is possible
  // only if the blue member leaves its group's run.
  const { bus, id } = open(
    { ...line('first', [0, 0], [90, 0]), ...branch },
    { ...line('second', [90, 0], [90, 90]), ...branch, ...blue },
    { ...line('third', [90, 90], [0, 90]), ...branch },
    sampleShape({ id: 'apart', points: square(50, 400), ...blue }),
  )
  expect(await page.sewPath('optimizeColours', [], id)).toMatchObject({
    report: { before: { colourChanges: 3 }, after: { colourChanges: 1 } },
  })
  expect(bus.getState().shapes.map(({ color }) => color)).toEqual([
    '#ff0000',
    '#ff0000',
    '#0000ff',
    '#0000ff',
  ])
})

it('changes nothing once it was stopped, or when the design changed meanwhile', async () => {
  const lines = [line('a', [0, 0], [90, 0]), line('b', [90, 90], [90, 0])]
  const { bus, id, before } = open(...lines)
  // The run is not awaited here, so that the stop reaches it while it is still at work.
  const stopped = page.sewPath('autoBranch', [], id)
  await page.stopSewPath(id)
  expect(await stopped).toMatchObject({ ok: false, isStopped: true })
  expect(bus.getState()).toBe(before)

  const late = page.sewPath('autoBranch', [], id)
  // The design changes before the answer comes. The run has to be refused, while the deletion
  // itself stays.
  bus.dispatch({ type: 'DeleteShape', payload: { shapeId: 'a' } })
  expect(await late).toMatchObject({ ok: false, error: expect.stringContaining('changed') })
  expect(bus.getState().shapes.map((shape) => shape.id)).toEqual(['b'])
})

/** Beneath a block that hides what leads from one to the next. */
function stripes(): Shape[] {
  // Each stripe runs from left to right and the next begins at the left again, some 800 units
  // away. With every second one reversed, the first ends at (900, 140) and the next begins at
  // (900, 200), only 60 units on.
  const stripe = (i: number) =>
    sampleShape({
      id: `stripe${i}`,
      points: [
        { x: 100, y: 100 + i * 60 },
        { x: 900, y: 100 + i * 60 },
        { x: 900, y: 140 + i * 60 },
      ],
    })
  // Points come in pairs that share a height while x changes sides: (50, 50), (950, 50), (950,
  // 54), (50, 54). The 200 rows reach down to 846, well past the last stripe.
  const rows = Array.from({ length: 400 }, (_, i) => ({ x: (i + 1) & 2 ? 950 : 50, y: 50 + 4 * (i >> 1) }))
  return [
    ...Array.from({ length: 6 }, (_, i) => stripe(i)),
    sampleShape({ id: 'over', color: '#0000ff', points: rows }),
  ]
}

const finish = (bus: CommandBus) => finishArtwork(inOneStep(bus, 'path'))

it('begins and ends the stripes of new artwork where their neighbours lie', async () => {
  const { bus, before } = open(...stripes())
  const trims = async () => (await checkDesign(bus.getState())).metrics.trims
  // Seven objects have six joins, and at first the thread is cut as often as that.
  expect(await trims()).toBe(6)
  await finish(bus)
  expect(await trims()).toBe(1)
  const { shapes } = bus.getState()
  await finish(bus)
  // Finishing again must find nothing to improve and keep the same array, not just equal shapes.
  expect(bus.getState().shapes).toBe(shapes)
  bus.undo()
  expect(bus.getState()).toBe(before)
})

it('finishes artwork that comes beside other objects as it would alone, and leaves those where they are', async () => {
  const blue = sampleShape({ id: 'blue', color: '#0000ff', points: square(50, 1200) })
  const raised = {
    ...satin('raised', square(50, 1400)),
    color: '#00ff00',
    puffAttributes: { ...defaultPuffAttributes(), enabled: true },
  }
  const red = sampleShape({ id: 'red', points: square(50, 1600) })
  const { bus, id } = open(blue, raised, red)
  const before = bus.getState()
  bus.dispatch({ type: 'CreateShapesWithPoints', payload: { shapes: stripes() } })
  // Taken from the state before the stripes came, so that these count as new and the other three
  // as earlier.
  const earlierIds = before.shapes.map((shape) => shape.id)
  const finishing = page.finishArtwork({ earlierIds }, id)
  // Drawn while the finishing is under way: it must neither be lost nor make the finishing fail.
  bus.dispatch({ type: 'CreateShapeWithPoints', payload: sampleShape({ id: 'drawn', points: square(50) }) })
  await finishing
  const order = bus.getState().shapes.map((shape) => shape.id)
  // Nothing flat is sewn over foam.
  expect([order.slice(0, 2), order.slice(-3)]).toEqual([
    ['blue', 'red'],
    ['over', 'drawn', 'raised'],
  ])
  // Blue, red, the stripes, over, drawn and raised make six runs with five cuts between them, so
  // the stripes are sewn without one.
  expect((await checkDesign(bus.getState())).metrics.trims).toBe(5)
  // Three changes go back in two steps, so the finishing added none of its own.
  bus.undo()
  bus.undo()
  expect(bus.getState()).toBe(before)
})

const rays = (count: number) =>
  Array.from({ length: count }, (_, i) => {
    // Rays stand 30 degrees apart and all end at (500, 500); twelve of them close the circle, and
    // neighbours differ in colour.
    const angle = (i * Math.PI) / 6
    const ray = line(`ray-${i}`, [500 + 150 * Math.cos(angle), 500 + 150 * Math.sin(angle)], [500, 500])
    return { ...ray, color: i % 2 ? '#ff0000' : '#0000ff' }
  })

it('lets the ends of new artwork make way where the needle would wear a hole', async () => {
  const { bus, before } = open(...rays(12))
  const holes = async () =>
    (await checkDesign(bus.getState())).findings.filter(({ code }) => code === 'clustered-needle-holes')
  expect(await holes()).toHaveLength(1)
  await finish(bus)
  expect(await holes()).toEqual([])
  // Kept by id, because finishing may also change the order of the shapes.
  const drawn = new Map(before.shapes.map((shape) => [shape.id, shape.points]))
  for (const { id, points } of bus.getState().shapes)
    for (const [i, point] of points.entries())
      expect(pointDistance(point, drawn.get(id)![i])).toBeLessThan(10)
  bus.undo()
  expect(bus.getState()).toBe(before)
})

/**
 * Spreading the sample's attributes keeps all settings but the sew type and the density.
 */
const satin = (id: string, outline: readonly Point[]) =>
  sampleShape({
    id,
    points: [...outline],
    sewAttributes: { ...sampleShape().sewAttributes, sewType: 'satin', density: 3 },
  })

/** Half of the bar of a small cross: its inner end is round. */
const half = (id: string, side: number) => {
  // The inner end bulges towards x = 500: it is 0.5 units away in the middle and about 1.1 at y =
  // ±3.5. Two halves with opposite sides thus come within 1 unit of each other.
  const end = [-3.5, -2, -1, 0, 1, 2, 3.5].map((y) => ({ x: 500 + side * (0.5 + y * y * 0.05), y: 504 + y }))
  return satin(id, [{ x: 500 + 10 * side, y: 500 }, ...end, { x: 500 + 10 * side, y: 508 }])
}

/**
 * Forty rows, 10 units apart, from y = 600 to 990, which is below both halves of the cross.
 */
const ground = line(
  'ground',
  ...Array.from({ length: 80 }, (_, i): [number, number] => [(i + 1) & 2 ? 900 : 100, 600 + 10 * (i >> 1)]),
)

// Each name is put into the middle of the title, so it reads as a sentence only together with it.
it.each([
  [
    'lines make way where a small satin',
    [...rays(11), satin('leaf', points(500, 500, 512, 500, 512, 508, 500, 508))],
  ],
  ['two small satins make way only so far that neither', [half('left', -1), half('right', 1), ground]],
])('has %s would become too narrow', async (_, shapes) => {
  const { bus } = open(...shapes)
  await finish(bus)
  const { findings } = await checkDesign(bus.getState())
  // Findings of the level info may remain; anything stronger fails, be it about needle holes or
  // about a satin that became too narrow.
  expect(findings.filter(({ severity }) => severity !== 'info')).toEqual([])
})
