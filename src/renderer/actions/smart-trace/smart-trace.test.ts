import { beforeEach, expect, it, vi } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { haltEntry } from '../../../shared/document/halts'
import type { Shape } from '../../../shared/document/shape'
import { appBridge, refused, takeSent } from '../../tool-kit/fake-bridge'
import { show } from '../../tools/tool-fixtures'
import { backgroundShape, isLettering } from './design-facts'
import { usualDistanceMm } from './outlines'
import { type SmartTraceSettings, traceDesign } from './trace-design'

vi.mock('../../bridge', async () => {
  const fake = await import('../../tool-kit/fake-bridge')
  return { ...fake, appBridge: Object.assign(fake.appBridge, { tracePerimeter: vi.fn() }) }
})
const tracePerimeter = (appBridge as unknown as { tracePerimeter: ReturnType<typeof vi.fn> }).tracePerimeter

const plate = sampleShape({ id: 'plate', points: square(100) })
const motif = sampleShape({ id: 'motif', points: square(50, 20, 20) })
const earlier = sampleShape({ id: 'smart-border-1-0', points: square(140, -20, -20) })
const applique: SmartTraceSettings = {
  kinds: ['cutline', 'tackdown', 'border'],
  isOnFabric: true,
  borderType: 'satin',
  borderWidthMm: 3,
  distanceMm: 0,
  smoothingMm: 0,
  isOneOutline: false,
  removesBackground: true,
}

beforeEach(() => {
  takeSent()
  refused.clear()
  show([plate, motif, earlier])
  tracePerimeter.mockResolvedValue({ contours: [square(100), square(1).slice(0, 2), square(30, 300)] })
})

it('shows where the fabric lies before the design, trims it after that, and groups all of it', async () => {
  expect(await traceDesign(applique)).toBeNull()
  expect(tracePerimeter.mock.lastCall![0].map(({ id }: Shape) => id)).toEqual(['plate', 'motif'])
  const { taken, payload } = takeSent()
  expect(taken[0].command).toMatchObject({ type: 'SetSewAttributes', payload: { shapeId: 'plate' } })
  const { shapeIds } = payload as { shapeIds: string[] }
  expect(shapeIds.map((id) => id.replace(/\d{4,}/, 'time'))).toEqual([
    'plate',
    'motif',
    'smart-border-1-0',
    ...['placement-time-0', 'placement-time-1', 'layFabric-time'].map((id) => `smart-${id}`),
    ...['cutline-time-0', 'cutline-time-1', 'cutFabric-time'].map((id) => `smart-${id}`),
    ...['tackdown', 'border'].flatMap((kind) => [0, 1].map((i) => `smart-${kind}-time-${i}`)),
  ])
  const [, , place, lay] = shapeIds.slice(1)
  const { order } = taken.find(({ command }) => command.type === 'ReorderShapes')!.command.payload as {
    order: string[]
  }
  expect(order.slice(0, 4)).toEqual([place, lay, shapeIds[5], 'plate'])
})

it('lays fabric once under a design, and anew when some of it was drawn after the fabric was trimmed', async () => {
  const [lay, trim] = (['layFabric', 'cutFabric'] as const).map((halt) => haltEntry({ id: halt, halt }))
  const laid = async (shapes: Shape[]) => {
    show(shapes)
    await traceDesign(applique)
    return takeSent().types.includes('ReorderShapes')
  }
  expect(await laid([lay, plate, motif, trim])).toBe(false)
  expect(await laid([lay, plate, trim, motif])).toBe(true)
})

it('changes nothing where no outline is left, and groups no object that the design refuses', async () => {
  refused.add('CreateShapeWithPoints').add('CreateShape')
  await traceDesign(applique)
  expect(takeSent().payload).toMatchObject({ shapeIds: ['plate', 'motif', 'smart-border-1-0'] })
  tracePerimeter.mockResolvedValue({ contours: [] })
  expect(await traceDesign({ ...applique, distanceMm: -8 })).toContain('narrower')
  show([earlier])
  expect(await traceDesign(applique)).toContain('empty')
  expect(takeSent().types).toEqual([])
})

it('takes the first large area for the background', () => {
  expect(backgroundShape([plate, motif])?.id).toBe('plate')
  expect(backgroundShape([motif, { ...plate, closed: false }])).toBeNull()
  expect(backgroundShape([plate])).toBeNull()
})

it('lays a border beside letters, whatever small decorations they have', () => {
  const letter = sampleShape({ textGroupId: 'word', points: square(100) })
  const dot = (x: number) => sampleShape({ points: square(10, x) })
  expect([[letter, dot(95)], [letter, dot(96)], [dot(0)]].map(isLettering)).toEqual([true, false, false])
  expect([3, 3.2, 1].map((width) => usualDistanceMm('border', true, width))).toEqual([1.5, 2, 0.5])
})
