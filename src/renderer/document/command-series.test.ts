import { expect, it, vi } from 'vitest'
import type { Command } from '../../shared/document/commands'
import { commandSeries, followWantedEdits } from './command-series'
import { whileRebuilding } from './rebuild-word'
import { sewingFollows } from './unsettled-sewing'

const heard: string[] = []
let wantEdits: (requestId: string) => Promise<void>
vi.mock('../bridge', () => ({
  appBridge: {
    async dispatch({ type }: Command) {
      await new Promise((resolve) => setTimeout(resolve))
      heard.push(type)
      return { ok: true }
    },
    onEditsWanted: (listener: typeof wantEdits) => {
      wantEdits = listener
    },
    editsHandedIn: (requestId: string, missing: { name: string }[]) =>
      heard.push([requestId, ...missing.map(({ name }) => name)].join(' without ')),
  },
}))

it('has a design written only with every step that was asked for', async () => {
  followWantedEdits()
  const { send } = commandSeries()
  for (const dx of [1, 2]) send({ type: 'TranslateShapes', payload: { shapeIds: ['a'], dx, dy: 0 } })
  await wantEdits('save')
  expect(heard).toEqual(['TranslateShapes', 'TranslateShapes', 'save'])
})

it('has a design written with the sewing that an object still gets, or says that it is late', async () => {
  vi.useFakeTimers()
  heard.length = 0
  let settle = () => {}
  sewingFollows({ tabId: 'a', name: 'flame' }, new Promise<void>((resolve) => (settle = resolve)))
  const save = wantEdits('save')
  await vi.advanceTimersByTimeAsync(1000)
  expect(heard).toEqual([])
  settle()
  await save
  sewingFollows({ tabId: 'a', name: 'leaf' }, new Promise(() => {}))
  void wantEdits('export')
  await vi.advanceTimersByTimeAsync(6000)
  expect(heard).toEqual(['save', 'export without leaf'])
  vi.useRealTimers()
})

it('keeps no step waiting for a word whose letters are late', async () => {
  vi.useFakeTimers()
  heard.length = 0
  void whileRebuilding(new Promise(() => {}))
  commandSeries().send({ type: 'TranslateShapes', payload: { shapeIds: ['a'], dx: 1, dy: 0 } })
  await vi.advanceTimersByTimeAsync(500)
  expect(heard).toEqual([])
  await vi.advanceTimersByTimeAsync(5000)
  expect(heard).toEqual(['TranslateShapes'])
  vi.useRealTimers()
})
