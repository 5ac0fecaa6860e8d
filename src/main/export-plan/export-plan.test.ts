import { expect, it, vi } from 'vitest'
import { defaultAppliqueAttributes } from '../../shared/document/applique-attributes'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { defaultPuffAttributes } from '../../shared/document/puff-attributes'
import { defaultSewAttributes } from '../../shared/document/sew-attributes'
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import type { EngineStitches } from '../stitches/engine-stitches'
import { buildExportPlan } from './export-plan'
import { innerJoinParts } from './stitch-blocks'
import type { EngineCall } from './stitch-memo'

vi.mock('../compute')

const at = (x: number, y = 0): Point => ({ x, y })
const line = (id: string, from: number, to: number, more: Partial<Shape> = {}) =>
  sampleShape({ id, type: 'runningPattern', points: [at(from), at(to)], ...more })

/** An engine that sews every object along its nodes, unless told otherwise. */
function plan(
  shapes: Shape[],
  answers: Record<string, Partial<EngineStitches> | Error> = {},
  more: Partial<DesignDocument> = {},
) {
  const asked: Record<string, string[] | undefined> = {}
  const call = (async (
    _method: string,
    { shape }: { shape: Shape & { occluders?: { points: Point[] }[] } },
  ) => {
    asked[shape.id] = shape.occluders?.map(({ points }) => `${points[0].x}`)
    const answer = answers[shape.id]
    if (answer instanceof Error) throw answer
    return { stitches: shape.points, ...answer }
  }) as EngineCall
  return buildExportPlan({ ...emptyDocument(), shapes, ...more }, call).then((plan) => ({ ...plan, asked }))
}

it('makes a block of every object that sews, and tells of those that can’t', async () => {
  const { blocks, failed, asked } = await plan(
    [
      line('a', 0, 100),
      line('thin', 0, 1),
      line('empty', 0, 1),
      line('open', 0, 1, { closed: false }),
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
  expect((await plan(shapes, {}, { overlapSettings: settings })).asked['at 0']).toBeUndefined()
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
      line('drawn', 0, 9, { stitchBreaks }),
    ],
    { patch: { applique_sequence: [{ stitches: [at(1)], stopBefore: true }] } },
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
  const { blocks, summary } = await plan([line('a', 0, 100)], { a: border })
  expect(blocks[0].inner).toMatchObject({ kind: 'trim', tie_off: { length: 3 } })
  expect(blocks[0].border_cuts).toMatchObject([{ index: 2 }])
  expect(innerJoinParts(blocks[0])).toMatchObject({ stitches: { length: 12 }, trims: 2 })
  expect(summary.trimCount).toBe(2)
})
