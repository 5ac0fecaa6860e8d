import { expect, it, vi } from 'vitest'
import { type EngineCall, StitchMemo } from './stitch-memo'

/** An engine that sews so many stitches for an object, and may be asked to wait. */
function engine(effective = true) {
  const call = vi.fn(async (method: string, { shape }: { shape: { count: number } }) => {
    if (method === 'occlusionEffective') return { effective }
    if (shape.count < 0) throw new Error('Too thin.')
    return { stitches: Array.from({ length: shape.count }, () => ({ x: 0, y: 0 })) }
  })
  const asked = () => call.mock.calls.map(([method, params]) => `${method} ${JSON.stringify(params.shape)}`)
  return { call: call as unknown as EngineCall, asked }
}

const shape = (count: number, more = {}) => ({ shape: { count, ...more } })

it('has an object stitched once, also when it is asked for twice at the same time', async () => {
  const { call, asked } = engine()
  const memo = new StitchMemo()
  const ask = memo.wrap(call)
  const [a, b] = await Promise.all([ask('generateStitches', shape(2)), ask('generateStitches', shape(2))])
  expect(a).toBe(b)
  await ask('generateStitches', shape(0))
  await ask('ping', shape(2))
  await ask('ping', shape(2))
  expect(asked()).toHaveLength(4)
  expect(memo.size).toEqual({ entries: 2, points: 4 })
  memo.clear()
  expect(memo.size).toEqual({ entries: 0, points: 0 })
})

it('asks again after a failure', async () => {
  const { call, asked } = engine()
  const ask = new StitchMemo().wrap(call)
  for (let i = 0; i < 2; i++) await expect(ask('generateStitches', shape(-1))).rejects.toThrow('Too thin.')
  expect(asked()).toHaveLength(2)
})

it('forgets what was not used for longest', async () => {
  const { call, asked } = engine()
  const ask = new StitchMemo(25).wrap(call)
  for (const count of [9, 10, 9, 11, 9, 10]) await ask('generateStitches', shape(count))
  expect(asked().map((text) => Number(text.match(/\d+/)))).toEqual([9, 10, 11, 10])
})

it('shares the stitches of a bare object where its covers change nothing', async () => {
  const covered = (id: number) => shape(5, { occluders: [{ id }] })
  for (const [effective, requests] of [
    [false, 3],
    [true, 5],
  ] as const) {
    const { call, asked } = engine(effective)
    const ask = new StitchMemo(undefined, true).wrap(call)
    await ask('generateStitches', shape(5))
    for (const id of [1, 2, 1]) await ask('generateStitches', covered(id))
    expect(asked()).toHaveLength(requests)
  }
})
