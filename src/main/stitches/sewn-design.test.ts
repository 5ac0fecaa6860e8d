import { isDeepStrictEqual } from 'node:util'
import { beforeEach, expect, it, vi } from 'vitest'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../shared/document/settings/applique-attributes'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { defaultPuffAttributes } from '../../shared/document/settings/puff-attributes'
import { defaultSewAttributes } from '../../shared/document/settings/sew-attributes'
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { machineBlocks } from '../../shared/stitches/machine-blocks'
import { sewnPieces } from '../../shared/stitches/sewn-pieces'
import type { StitchAnswer } from '../../shared/stitches/stitch-answer'
import { compute } from '../compute'
import { fakeEngine } from '../engine/engine-fixtures'
import { sewDesign } from './sewn-design'
import { sewnThread } from './sewn-thread'
import { stitchStore } from './stitch-store'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))

beforeEach(() => {
  stitchStore.clear()
  vi.mocked(compute).mockClear()
})

const at = (x: number, y = 0): Point => ({ x, y })
const line = (id: string, from: number, to: number, more: Partial<Shape> = {}) =>
  sampleShape({ id, type: 'runningPattern', points: [at(from), at(to)], ...more })

/** Sews a design with an engine that sews every object along its nodes, unless told otherwise. */
async function plan(
  shapes: Shape[],
  answers: Record<string, Partial<StitchAnswer> | Error> = {},
  more: Partial<DesignDocument> = {},
) {
  const asked: Record<string, string[] | undefined> = {}
  fakeEngine({
    generateStitches({ shape }) {
      const { id } = shapes.find(({ points }) => isDeepStrictEqual(points, shape.points))!
      asked[id] = shape.occluders?.map(({ points }) => `${points[0].x}`)
      const answer = answers[id]
      if (answer instanceof Error) throw answer
      return { stitches: shape.points, ...answer }
    },
  })
  const sewn = await sewDesign({ ...emptyDocument(), shapes, ...more })
  return { ...sewn, blocks: machineBlocks(sewn.objects, sewn.planned), asked }
}

it('makes a block of every object that sews, and tells of those that can’t', async () => {
  const { blocks, failed, asked } = await plan(
    [
      line('a', 0, 100),
      line('thin', 0, 1),
      line('empty', 0, 2),
      line('open', 0, 3, { closed: false }),
      line('b', 110, 200, { color: '#0000ff' }),
    ],
    { thin: new Error('RPC error 1: This object is too thin to sew.'), empty: { stitches: [] } },
  )
  expect(blocks.map(({ color, lead_in }) => [color, lead_in])).toEqual([
    ['#ff0000', { kind: 'none' }],
    ['#0000ff', { kind: 'trim', color_change: true }],
  ])
  expect(failed).toEqual([{ shapeId: 'thin', message: 'This object is too thin to sew.' }])
  expect(Object.keys(asked)).not.toContain('open')
})

it('sends what lies over an object, unless overlaps are sewn', async () => {
  const shapes = [0, 10, 20].map((x) => sampleShape({ id: `at ${x}`, points: square(100, x) }))
  expect((await plan(shapes)).asked).toEqual({ 'at 0': ['10', '20'], 'at 10': ['20'], 'at 20': undefined })
  const settings = { autoRemoveOverlap: false, autoMerge: false }
  const { asked } = await plan(shapes, {}, { overlapSettings: settings })
  expect(Object.entries(asked)).toEqual([
    ['at 0', undefined],
    ['at 10', undefined],
  ])
})

it('lays the stitches of each block in the order of sewing', async () => {
  const { blocks } = await plan([line('a', 0, 100), line('b', 500, 110)])
  expect(blocks[1]).toMatchObject({
    stitches: [at(110), at(500)],
    border_stitches: [],
    lead_in: { kind: 'travel' },
  })
  expect(blocks[0].tie_in).toHaveLength(3)
})

it('keeps the steps of an appliqué, the breaks of a machine file and the thread', async () => {
  const thread = { chart: 'brotherPec', code: '800', name: 'Red', rgb: '#ff0000' }
  const stitchBreaks = [{ index: 1, kind: 'trim' } as const]
  const { blocks } = await plan(
    [
      sampleShape({ id: 'patch', thread, appliqueAttributes: defaultAppliqueAttributes() }),
      line('file', 0, 9, { manualStitches: true, stitchBreaks }),
      line('drawn', 0, 8, { stitchBreaks }),
    ],
    { patch: { stitches: [at(1)], applique_sequence: [{ stitches: [at(1)], stopBefore: true }] } },
  )
  expect(blocks[0].segments).toEqual([{ stitches: [at(1)], stop_before: true }])
  expect(blocks[0].thread).toMatchObject({ code: '800', name: 'Red' })
  expect(blocks[0].thread!.chart).not.toBe('brotherPec')
  expect([blocks[1].manual, blocks[1].breaks, blocks[1].thread]).toEqual([true, stitchBreaks, undefined])
  expect('breaks' in blocks[2]).toBe(false)
})

it('stops for the foam before the first object that is sewn over it', async () => {
  const satin = { ...defaultSewAttributes('straightBlock'), sewType: 'satin' } as const
  const puff = (id: string) =>
    sampleShape({ id, sewAttributes: satin, puffAttributes: defaultPuffAttributes() })
  const stops = async (...shapes: Shape[]) => (await plan(shapes)).blocks.map(({ foam_stop }) => foam_stop)
  expect(await stops(line('flat', 0, 9), puff('a'), puff('b'))).toEqual([undefined, true, undefined])
  expect(await stops(puff('a'), puff('b'))).toEqual([undefined, undefined])
})

it('joins a body to its border, and cuts the border where the engine says so', async () => {
  const border = { border_stitches: [at(100, 50), at(0, 50), at(0, 300), at(100, 300)], border_breaks: [2] }
  const { blocks, planned, figures } = await plan([line('a', 0, 100)], { a: border })
  expect(blocks[0].inner).toMatchObject({ kind: 'trim', tie_off: { length: 3 } })
  expect(blocks[0].border_cuts).toMatchObject([{ index: 2 }])
  const { tie_in, tie_off } = blocks[0]
  const { connectorStitchTotal } = planned.plan.summary
  expect(connectorStitchTotal - tie_in.length - tie_off.length).toBe(12)
  expect(figures).toMatchObject({ trims: 2 })
  expect(planned.plan.summary.trimCount).toBe(2)
})

it('works out a state once, and anew when what is sewn may change', async () => {
  const shapes = [sampleShape({ id: 'a' }), sampleShape({ id: 'b', points: square(10, 500) })]
  const design = { ...emptyDocument(), shapes }
  await plan(shapes)
  const first = await sewDesign(design)
  const renamed = { ...design, name: 'Rose' }
  expect(await sewDesign(renamed)).toBe(first)
  expect(compute).toHaveBeenCalledTimes(1)
  const [a, b] = shapes
  const recoloured = await sewDesign({ ...design, shapes: [a, { ...b, color: '#0000ff' }] })
  expect([first, recoloured].map(({ figures }) => figures?.colourChanges)).toEqual([0, 1])
})

it('sews some objects of a design under all that lies over them', async () => {
  const shapes = [0, 10, 20].map((x) => sampleShape({ id: `at ${x}`, points: square(100, x) }))
  const { asked } = await plan(shapes)
  stitchStore.clear()
  for (const id in asked) delete asked[id]
  const { objects } = await sewDesign({ ...emptyDocument(), shapes }, { only: new Set(['at 10']) })
  expect([objects.length, asked]).toEqual([1, { 'at 10': ['20'] }])
})

it('tells the room that a design takes, or some of its objects', async () => {
  const shapes = [line('a', 0, 40), line('b', 55, 100), line('drawing', 0, 900, { closed: false })]
  const untied = { ...defaultConnectorSettings(), tieIn: false, tieOff: false }
  const { figures } = await plan(shapes, {}, { connectorSettings: untied })
  expect(figures!.extents).toEqual({ minX: 0, minY: 0, maxX: 100, maxY: 0 })
  const design = { ...emptyDocument(), shapes }
  // Its ties lie on the thread of the objects and take no more.
  expect((await sewDesign(design)).figures!.extents).toEqual(figures!.extents)
  const one = await sewDesign({ ...design, connectorSettings: untied }, { only: new Set(['a']) })
  expect(one.figures!.extents).toEqual({ minX: 0, minY: 0, maxX: 40, maxY: 0 })
  stitchStore.clear()
  const nothing = await plan([...shapes], { a: { stitches: [] }, b: { stitches: [] } })
  expect(nothing.figures).toMatchObject({ stitches: 0, trims: 0, extents: null })
})

it('counts the stitches wherever they lie in the largest hoop', async () => {
  const { figures } = await plan([line('far', 19_900, 19_990)])
  expect(figures!.stitches).toBeGreaterThan(0)
})

it('counts each colour as it comes up, and passes over an object that can’t be sewn', async () => {
  const colours = ['#ff0000', '#FF0000', '#0000ff', '#ff0000']
  const shapes = colours.map((color, i) => line(`${i}`, i * 1000, i * 1000 + 40, { color }))
  const stitches = (count: number) => ({ stitches: Array.from({ length: count }, (_, x) => at(x * 10)) })
  const answers = { 0: stitches(5), 1: new Error('Too thin.'), 2: stitches(3), 3: stitches(2) }
  const connectorSettings = { ...defaultConnectorSettings(), tieIn: false, tieOff: false }
  const { figures } = await plan(shapes, answers, { connectorSettings })
  expect(figures!.steps.map(({ stitches }) => stitches)).toEqual([5, 3, 2])
  expect(figures).toMatchObject({ stitches: 10, colourCount: 2, colourChanges: 2 })
})

it('lays the design as one thread for the player, as long as its figures say', async () => {
  const border = { border_stitches: [at(100, 50), at(0, 50), at(0, 300), at(100, 300)], border_breaks: [2] }
  const sewn = await plan([line('a', 0, 100), line('b', 110, 200, { color: '#0000ff' })], { a: border })
  const { stitches, runs, cuts } = sewnThread(sewn)!
  expect(stitches).toHaveLength(sewn.figures!.stitches * 2)
  expect(runs.map(({ shapeId, color }) => [shapeId, color])).toEqual([
    ['a', '#ff0000'],
    ['b', '#0000ff'],
  ])
  expect([runs[0].count, runs[0].count + runs[1].count]).toEqual([runs[1].start, sewn.figures!.stitches])
  // To the border, at its cut, and to the other colour.
  expect([cuts.length, cuts[2]]).toEqual([3, runs[1].start])
})

it('hands the thread what an edit made new, and all when that has lost the rest', async () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((id, i) => line(id, 100 * i, 100 * i + 90))
  const handed = () => vi.mocked(compute).mock.calls.map(([, pieces]) => (pieces as unknown[]).length)
  await plan([a, b, c])
  const edited = await plan([a, b, d, c])
  expect(handed()).toEqual([3, 3])
  expect(vi.mocked(compute).mock.calls[1][1]).toMatchObject([[0, 2], { shape: { id: 'd' } }, [2, 1]])

  // Somebody else's thread has nothing of this design.
  sewnPieces([], defaultConnectorSettings(), { keepAs: -1 })
  const again = await plan([a, b, d, { ...c, color: '#0000ff' }])
  expect(handed()).toEqual([3, 3, 2, 4])
  const unlike = await plan([a, b, d, c])
  expect(unlike.blocks).toEqual(edited.blocks)
  expect(again.blocks).toHaveLength(4)
})
