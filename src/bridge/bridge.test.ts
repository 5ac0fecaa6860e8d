import { expect, it, vi } from 'vitest'
import type { Channel } from './channel'
import { connectBridge } from './client'
import { notice, push, request } from './operation'
import { serveBridge } from './server'
import { decodeMessage, encodeMessage } from './wire'

const table = {
  double: request<(value: number) => number>(),
  stitches: request<() => { points: Float64Array; colour: string }[]>(),
  forget: notice<(id: string) => void>(),
  onChange: push<(count: number) => void>(),
  onDesign: push<(design: { name: string; shapes: { id: number }[] }) => void>(),
  updates: { check: request<() => string>(), onState: push<(state: string) => void>() },
}

/** Two ends of one line that delivers in order, as a socket does. */
function line(): [Channel, Channel] {
  const listeners: ((message: string | Uint8Array) => void)[] = [() => {}, () => {}]
  const end = (own: number): Channel => ({
    send: (message) => void queueMicrotask(() => listeners[1 - own](message)),
    onMessage: (listener) => {
      listeners[own] = listener
    },
  })
  return [end(0), end(1)]
}

function connected() {
  const forgotten: string[] = []
  const failures: string[] = []
  const server = serveBridge<typeof table>(
    {
      double: (value) => {
        if (value < 0) throw new Error('Only positive numbers can be doubled.')
        return value * 2
      },
      stitches: async () => [{ points: new Float64Array([0.5, 1, 2]), colour: '#ff0000' }],
      forget: (id) => forgotten.push(id),
      updates: { check: () => 'none' },
    },
    (name) => failures.push(name),
  )
  const [main, page] = line()
  server.connect(main)
  return { server, page: connectBridge(table, page), sendRaw: page.send, forgotten, failures }
}

/** What a socket of the main process hands over: its slices are no copies. */
class SocketBytes extends Uint8Array {
  override slice(start?: number, end?: number) {
    return this.subarray(start, end)
  }
}

it('answers requests, groups included, and rejects with the message of what failed', async () => {
  const { page, failures } = connected()
  expect(await Promise.all([page.double(4), page.updates.check()])).toEqual([8, 'none'])
  await expect(page.double(-1)).rejects.toThrow('Only positive numbers can be doubled.')
  expect(failures).toEqual(['double'])
})

it('carries typed arrays as they are, at any offset of the frame', async () => {
  const { page } = connected()
  expect(await page.stitches()).toEqual([{ points: new Float64Array([0.5, 1, 2]), colour: '#ff0000' }])
  const message = { a: new Uint8Array([1, 2, 3]), b: [new Float32Array([1.5]), null], text: 'é' }
  const frame = encodeMessage(message) as Uint8Array
  const received = new SocketBytes(frame.length + 3)
  received.set(frame, 3)
  expect(decodeMessage(received.subarray(3))).toEqual(message)
  const deep = {
    answer: { parts: [{ runs: [{ points: new Float64Array([1]) }, { points: new Float64Array() }] }] },
  }
  expect(decodeMessage(encodeMessage(deep))).toEqual(deep)
})

it('goes on after a message that can’t be read', async () => {
  const { page, sendRaw, failures } = connected()
  sendRaw(new Uint8Array([9, 9]))
  expect(await page.double(4)).toBe(8)
  expect(failures).toHaveLength(1)
})

it('pushes to subscribers only, and tells the main process who listens', async () => {
  const { server, page } = connected()
  const changes = vi.fn()
  server.onHeardChange(changes)
  const listener = vi.fn()
  server.push('onChange', 1)
  const stop = page.onChange(listener)
  await vi.waitFor(() => expect(server.isHeard('onChange')).toBe(true))
  server.push('onChange', 2)
  await vi.waitFor(() => expect(listener.mock.calls).toEqual([[2]]))
  stop()
  stop()
  await vi.waitFor(() =>
    expect(changes.mock.calls).toEqual([
      ['onChange', true],
      ['onChange', false],
    ]),
  )
  page.onChange(listener)
  await vi.waitFor(() => expect(server.isHeard('onChange')).toBe(true))
  page.updates.onState(listener)
  await vi.waitFor(() => expect(server.isHeard('updates.onState')).toBe(true))
  server.push('updates.onState', 'checking')
  await vi.waitFor(() => expect(listener).toHaveBeenLastCalledWith('checking'))
  server.disconnect()
  expect(server.isHeard('onChange')).toBe(false)
})

it('sends a long list in pieces, and whatever is said meanwhile after it, as it was then', async () => {
  const { server, page } = connected()
  const heard: unknown[] = []
  page.onDesign((design) => heard.push(design))
  page.onChange((count) => heard.push(count))
  await vi.waitFor(() => expect(server.isHeard('onChange')).toBe(true))
  const shapes = Array.from({ length: 2600 }, (_, id) => Object.freeze({ id }))
  const design = { name: 'Meadow', shapes: [...shapes] }
  server.push('onDesign', design)
  server.push('onChange', 1)
  design.name = 'Rose'
  server.push('onDesign', design)
  server.push('onChange', 2)
  await vi.waitFor(() => expect(heard).toHaveLength(4))
  expect(heard).toEqual([{ name: 'Meadow', shapes }, 1, { name: 'Rose', shapes }, 2])
})
