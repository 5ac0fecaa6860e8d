import { beforeEach, expect, it, vi } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { callSidecar, isSidecarRunning } from '../engine'
import { fakeEngine } from '../engine/engine-fixtures'
import { StitchStore } from './stitch-store'

vi.mock('../folders')
vi.mock('../engine', async (original) => ({
  ...(await original<object>()),
  callSidecar: vi.fn(),
  isSidecarRunning: vi.fn(),
}))

const engine = vi.mocked(callSidecar)
let isEffective = true
/** An engine that sews one stitch for each node; what has none is too thin. */
beforeEach(() => {
  vi.mocked(isSidecarRunning).mockReturnValue(true)
  engine.mockReset()
  fakeEngine({
    occlusionEffective: () => ({ effective: isEffective }),
    generateStitches({ shape }) {
      if (!shape.points.length) throw new Error('RPC error 1: Too thin.')
      return { stitches: shape.points }
    },
  })
})

const object = (nodes: number, more: Partial<Shape> = {}) =>
  sampleShape({ points: Array.from({ length: nodes }, (_, x) => ({ x, y: nodes })), ...more })

it('has an object sewn once, whoever asks for it and whatever it is called', async () => {
  const store = new StitchStore()
  const [a, b] = await Promise.all([
    store.sew(object(2)),
    store.sew(object(2, { id: 'copy', color: '#00ff00' })),
  ])
  expect(a).toBe(b)
  expect(store.held(object(2))).toBe(a)
  await store.sew(object(2, { lockOnStitch: true }))
  expect(engine).toHaveBeenCalledTimes(2)
  expect(store.size).toEqual({ entries: 2, points: 6 })
  store.clear()
  expect(store.size).toEqual({ entries: 0, points: 0 })
})

it('sews an object anew when its covers change, but not when they change places', async () => {
  const store = new StitchStore()
  const [a, b, c] = [object(3), object(4), object(6)]
  const sewn = await store.sew(object(5), [a, b])
  expect(store.held(object(5), [b, a])).toBe(sewn)
  expect(store.held(object(5), [a, c])).toBeUndefined()
})

it('remembers what can’t be sewn, but nothing that a dead engine left open', async () => {
  const store = new StitchStore()
  for (let i = 0; i < 2; i++) expect(await store.sew(object(0))).toEqual({ error: 'Too thin.' })
  expect(engine).toHaveBeenCalledTimes(1)
  store.forgetFailures()
  vi.mocked(isSidecarRunning).mockReturnValue(false)
  for (let i = 0; i < 2; i++) await expect(store.sew(object(0))).rejects.toThrow('Too thin.')
  expect(engine).toHaveBeenCalledTimes(3)
})

it('forgets what was not used for longest', async () => {
  const store = new StitchStore(25)
  for (const nodes of [9, 10, 9, 11, 9]) await store.sew(object(nodes))
  expect(engine).toHaveBeenCalledTimes(3)
  expect(store.size).toEqual({ entries: 2, points: 22 })
})

it('shares the stitches of a bare object where its covers change nothing', async () => {
  for (const [effective, requests] of [
    [false, 3],
    [true, 5],
  ] as const) {
    isEffective = effective
    engine.mockClear()
    const store = new StitchStore()
    await store.sew(object(5))
    for (const nodes of [1, 2, 1]) await store.sew(object(5), [object(nodes)], { byEffect: true })
    expect(engine).toHaveBeenCalledTimes(requests)
  }
})
