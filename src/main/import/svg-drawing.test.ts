import { beforeEach, expect, it, vi } from 'vitest'
import type { DesignDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { pointsBox } from '../../shared/geometry/box'
import { flatAfterPuff } from '../../shared/puff/order'
import type { DrawnRegion, TracedDrawing } from '../../shared/tracing/traced/traced-drawing'
import { editsIn } from '../editing/wanted-edits'
import { fakeEngine } from '../engine/engine-fixtures'
import { finishArtwork } from '../sew-path/finish-artwork'
import { designTabs } from '../tabs/open-designs'
import { openInNewTab } from '../tabs/tab-operations'
import { openTestWindow } from '../window-fixtures'
import { doImportSvg } from './svg-drawing'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('../sew-path/finish-artwork', { spy: true })
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))

let window: ReturnType<typeof openTestWindow>
beforeEach(() => {
  window = openTestWindow()
})

/** The engine reads this drawing, and answers nothing else. */
const draws = (drawing: TracedDrawing, meanwhile = () => {}) =>
  fakeEngine({
    parseSvgRegions() {
      meanwhile()
      return drawing
    },
  })

const box = (size: number, fill: string, at = 0): DrawnRegion => ({
  fill,
  points: [
    [at, at],
    [at + size, at],
    [at + size, at + size],
    [at, at + size],
  ],
})

it('brings a drawing into the design that was in front, in the middle of its hoop', async () => {
  const tab = designTabs.active
  const regions = [box(200, '#ffffff'), box(100, '#ff0000'), box(0.1, '#0000ff')]
  const leftOut = {
    warnings: ['In the engine’s English.'],
    warning_problems: [{ problem: 'drawingText', values: {} }] as const,
  }
  draws({ regions, ...leftOut }, () => openInNewTab('newDesign', { reusePristine: false }))
  await doImportSvg('/rose.svg')
  const { shapes } = tab.bus.getState()
  expect(shapes.map(({ color }) => color).sort()).toEqual(['#ff0000', '#ffffff'])
  const { minX, maxX } = pointsBox(shapes.flatMap(({ points }) => points))!
  expect([Math.round(minX), Math.round(maxX)]).toEqual([50, 950])
  expect(designTabs.active.bus.getState().shapes).toEqual([])
  tab.bus.undo()
  expect(tab.bus.isDirty()).toBe(false)
  expect(window.shown).toMatchObject([
    {
      title: 'SVG Imported',
      detail: expect.stringMatching(
        /^2 regions, .*90\.0 x 90\.0 mm.*1 region was too small.*behind all the others.*Text was left out/s,
      ),
    },
  ])
})

it('goes by what is sewn for the size and the middle of a drawing, not by a speck far away', async () => {
  const { bus } = designTabs.active
  draws({ regions: [box(100, '#ff0000'), box(60, '#0000ff', 20), box(0.1, '#000000', 300)] })
  await doImportSvg('/rose.svg')
  const { minX, maxX } = pointsBox(bus.getState().shapes.flatMap(({ points }) => points))!
  expect([Math.round(minX), Math.round(maxX)]).toEqual([50, 950])
  expect(window.shown).toMatchObject([
    { detail: expect.stringMatching(/^2 regions, .*90\.0 x 90\.0 mm.*1 region was too small/s) },
  ])
})

it('finishes a drawing that comes after others by itself, and tells which object is its background', async () => {
  const { bus } = designTabs.active
  const points = square(50, 900)
  const payload = { id: 'mine', type: 'straightBlock', color: '#00ff00', points, closed: true }
  bus.dispatch({ type: 'CreateShapeWithPoints', payload })
  draws({ regions: [box(200, '#ffffff'), box(100, '#ff0000', 50)] })
  const added = vi.fn()
  window.page.onShapesAdded(added)
  await doImportSvg('/rose.svg')
  const made = bus.getState().shapes.flatMap(({ id }) => (id === 'mine' ? [] : id))
  expect(added).toHaveBeenCalledExactlyOnceWith(expect.arrayContaining(made), designTabs.active.id)
  const colours = ({ shapes }: DesignDocument) => shapes.map(({ color }) => color)
  expect(colours(bus.getState())).toEqual(['#00ff00', '#ffffff', '#ff0000'])
  expect(colours(vi.mocked(finishArtwork).mock.lastCall![0].getState())).toEqual(['#ffffff', '#ff0000'])
  expect(window.shown).toMatchObject([
    { detail: expect.stringMatching(/ \(row 2\) lies behind all the rest/) },
  ])
})

it.each([
  ['holds no areas', [], /^No stitchable regions/],
  ['holds only specks', [box(0.1, '#000000'), box(0.1, '#000000', 900)], /too small to sew/],
])('says so when a drawing %s', async (_, regions, message) => {
  draws({ regions })
  await doImportSvg('/rose.svg')
  expect(window.shown).toMatchObject([
    { title: 'Nothing to Import', message: expect.stringMatching(message) },
  ])
  expect(designTabs.active.bus.isDirty()).toBe(false)
})

const hair = (i: number): DrawnRegion => ({
  kind: 'outline',
  stroke: '#000000',
  width: 0.1,
  open: true,
  points: [
    [20, 20 + i / 10],
    [80, 20 + i / 10],
  ],
})
const buried = (i: number) => box(60, `#${(0x102030 * (i % 12) + 0x40).toString(16).padStart(6, '0')}`, 20)

it.each([
  ['is finer than thread', hair],
  ['others bury', buried],
])('asks before it leaves out what %s', async (_, part) => {
  draws({ regions: [box(100, '#ff0000'), ...Array.from({ length: 20 }, (_, i) => part(i))] })
  window.press.mockReturnValueOnce(1)
  await doImportSvg('/crest.svg')
  expect(window.shown).toMatchObject([
    { message: expect.stringMatching(/^crest\.svg .*90\.0 x 90\.0 mm/), buttons: ['Import', 'Cancel'] },
  ])
  expect(designTabs.active.bus.isDirty()).toBe(false)
})

it('asks once before a picture that a program has traced becomes thousands of objects', async () => {
  const shade = (i: number) => `#${(0xc0c0c0 + 0x010203 * (i % 40)).toString(16)}`
  const stone = (i: number): DrawnRegion => ({
    fill: shade(i),
    points: square(3, 3 * (i % 30), 3 * Math.floor(i / 30)).map(({ x, y }) => [x, y]),
  })
  draws({
    regions: [
      ...Array.from({ length: 1100 }, (_, i) => stone(i)),
      ...Array.from({ length: 20 }, () => box(0.1, '#000000', 9)),
    ],
  })
  window.press.mockReturnValueOnce(1)
  await doImportSvg('/traced.svg')
  expect(window.shown).toMatchObject([
    {
      message: expect.stringMatching(/^traced\.svg would become more than 1000 objects/),
      detail: expect.stringMatching(/“Digitize an Image”.*20 lines and small areas are left out/s),
    },
  ])
  expect(designTabs.active.bus.isDirty()).toBe(false)
})

it('sews a drawing before the foam of what is there', async () => {
  const { bus } = designTabs.active
  const payload = { id: 'raised', type: 'straightBlock', color: '#00ff00', points: square(50), closed: true }
  bus.dispatch({ type: 'CreateShapeWithPoints', payload })
  bus.dispatch({
    type: 'SetSewAttributes',
    payload: {
      shapeId: 'raised',
      sewAttributes: { ...bus.getState().shapes[0].sewAttributes, sewType: 'satin' },
    },
  })
  bus.dispatch({ type: 'SetPuffAttributes', payload: { shapeIds: ['raised'], puffAttributes: {} } })
  expect(flatAfterPuff([...bus.getState().shapes, sampleShape()])).toHaveLength(1)
  draws({ regions: [box(40, '#ffffff'), box(30, '#ff0000', 60)] })
  await doImportSvg('/rose.svg')
  expect(bus.getState().shapes).toHaveLength(3)
  expect(flatAfterPuff(bus.getState().shapes)).toEqual([])
  bus.undo()
  expect(bus.getState().shapes).toHaveLength(1)
})

const never = () => new Promise<never>(() => {})

it.each([
  ['read', { parseSvgRegions: never }],
  ['sewn', { generateStitches: never }],
])('leaves the design as it was when the user stops a drawing that is being %s', async (_, engine) => {
  const { bus } = designTabs.active
  const regions = [box(100, '#ffffff'), box(50, '#ff0000')]
  fakeEngine({ parseSvgRegions: () => ({ regions }), ...engine })
  window.page.onOpening((file, canStop) => {
    if (file && canStop) void window.page.stopOpening()
  })
  await doImportSvg('/rose.svg')
  expect([window.shown, bus.getState().shapes, bus.canUndo()]).toEqual([[], [], false])
})

it('says nothing of a drawing that the user has undone while its order was sought', async () => {
  const { bus } = designTabs.active
  fakeEngine({
    parseSvgRegions: () => ({ regions: [box(40, '#ffffff'), box(30, '#ff0000', 60)] }),
    async generateStitches({ shape }) {
      await window.page.undo(null)
      return { stitches: shape.points }
    },
  })
  await doImportSvg('/rose.svg')
  expect([window.shown, bus.getState().shapes, bus.canRedo()]).toEqual([[], [], true])
})

it('leaves what the user has drawn meanwhile, and never comes back to it', async () => {
  const { bus } = designTabs.active
  const draw = (id: string, x: number) =>
    bus.dispatch({
      type: 'CreateShapeWithPoints',
      payload: { id, type: 'straightBlock', color: '#00ff00', points: square(50, x), closed: true },
    })
  let answerLate = () => {}
  fakeEngine({
    parseSvgRegions: () => ({ regions: [box(100, '#ffffff'), box(50, '#ff0000')] }),
    generateStitches: () =>
      new Promise((_, reject) => {
        answerLate = () => reject(new Error('late'))
      }),
  })
  window.page.onOpening((file, canStop) => {
    if (!file || !canStop || !bus.getState().shapes.length) return
    draw('far', 900)
    void window.page.stopOpening()
  })
  await doImportSvg('/rose.svg')
  draw('middle', 450)
  draw('near', 0)
  const { shapes } = bus.getState()
  expect(shapes.map(({ id }) => id)).toEqual(['far', 'middle', 'near'])
  answerLate()
  await new Promise((resolve) => setTimeout(resolve, 200))
  expect(bus.getState().shapes).toBe(shapes)
})

it('has undo take back what the user did while the order was sought, and leaves every state in order', async () => {
  const { bus } = designTabs.active
  const ids = () => bus.getState().shapes.map(({ id }) => id)
  const colours = () => bus.getState().shapes.map(({ color }) => color)
  let came: string[] = []
  /** Each of the last two objects is laid on one of the other colour. */
  const rearrange = () => {
    came = ids()
    const [{ points: first }, { points: second }] = bus.getState().shapes
    const step = first[0].x - second[0].x
    const move = (id: string, by: number) =>
      bus.dispatch({ type: 'TranslateShapes', payload: { shapeIds: [id], dx: by, dy: by } })
    move(came[2], step)
    move(came[3], 3 * step)
    bus.dispatch({ type: 'DeleteShape', payload: { shapeId: came[0] } })
    bus.undo()
  }
  const regions = [0, 1, 2, 3].map((i) => box(20, i % 2 ? '#ff0000' : '#0000ff', 30 * i))
  fakeEngine({
    parseSvgRegions: () => ({ regions }),
    async generateStitches({ shape }) {
      await new Promise((resolve) => setTimeout(resolve))
      if (!came.length) rearrange()
      return { stitches: shape.points }
    },
  })
  await doImportSvg('/rose.svg')
  expect(ids().indexOf(came[1])).toBeLessThan(ids().indexOf(came[2]))
  expect(ids().indexOf(came[0])).toBeLessThan(ids().indexOf(came[3]))
  bus.redo()
  expect(ids()).toHaveLength(3)
  for (let step = 0; step < 3; step++) bus.undo()
  expect(colours().join('')).toMatch(/^(#ff0000){2}(#0000ff){2}$|^(#0000ff){2}(#ff0000){2}$/)
  bus.undo()
  expect([ids(), bus.canUndo()]).toEqual([[], false])
})

it('has a design that is saved as soon as a drawing comes wait for its order', async () => {
  const tab = designTabs.active
  const colours = () => tab.bus.getState().shapes.map(({ color }) => color)
  let written: string[] = []
  tab.bus.once('stateChange', () => {
    void editsIn(tab).then(() => {
      written = colours()
    })
  })
  draws({ regions: [0, 1, 2, 3].map((i) => box(20, i % 2 ? '#ff0000' : '#0000ff', 30 * i)) })
  await doImportSvg('/rose.svg')
  expect(written.join('')).toMatch(/^(#ff0000){2}(#0000ff){2}$|^(#0000ff){2}(#ff0000){2}$/)
})

it('undo takes back the whole of a large drawing, whatever the user did while it came in', async () => {
  const { bus } = designTabs.active
  const payload = { id: 'mine', type: 'straightBlock', color: '#00ff00', points: square(50), closed: true }
  // As soon as anything of the drawing is there.
  bus.once('stateChange', () =>
    queueMicrotask(() => bus.dispatch({ type: 'CreateShapeWithPoints', payload })),
  )
  const dot = (i: number): DrawnRegion => ({
    fill: '#ff0000',
    points: square(3, 4 * (i % 23), 4 * Math.floor(i / 23)).map(({ x, y }) => [x, y]),
  })
  draws({ regions: Array.from({ length: 501 }, (_, i) => dot(i)) })
  await doImportSvg('/dots.svg')
  expect(bus.getState().shapes).toHaveLength(502)
  bus.undo()
  bus.undo()
  expect([bus.getState().shapes, bus.canUndo()]).toEqual([[], false])
})
