import path from 'node:path'
import { afterAll, expect, it, vi } from 'vitest'
import { callSidecar, startSidecar, stopSidecar } from '.'
import { despiteCrashes } from './despite-crashes'

vi.mock('.', async () => {
  const { createEngineClient } = await import('./engine-client')
  const trialEngine = path.join(import.meta.dirname, 'trial-engine.mjs')
  return createEngineClient({ program: process.execPath, arguments: [trialEngine] }, () => 0)
})
afterAll(() => stopSidecar())

const call = (params: object) => callSidecar('exportDesign', params as never)

it('loses only the work that ends the engine each time, and starts none that was asked to end', async () => {
  startSidecar()
  const never = { wait: path.join(import.meta.dirname, 'never') }
  let tries = 0
  const neighbour = despiteCrashes(() => call(tries++ ? {} : never))
  const cause = despiteCrashes(() => call({ die: true }))
  await expect(cause).rejects.toThrow('7')
  await neighbour
  await despiteCrashes(() => call({}))
  await stopSidecar()
  await expect(despiteCrashes(() => call({}))).rejects.toThrow('not running')
})
