import { expect, it } from 'vitest'
import { sampleShape, square } from './design-fixtures'
import type { LineTask } from './halt-record'
import { objectsAfterHalts, withHaltsKept } from './halts'

const line = (id: string, x: number, haltAfter?: LineTask) =>
  sampleShape({ id, points: square(100, x), haltAfter })
const rose = line('rose', 900)

it.each<[string, LineTask, number, string[]]>([
  ['once for fabric that lies side by side', 'layFabric', 100, ['rose']],
  ['for each piece that lies on another', 'layFabric', 20, ['b', 'rose']],
  ['wherever a machine file did', 'wait', 100, ['b', 'rose']],
])('waits %s', (_, task, x, expected) => {
  const objects = [line('a', 0, task), line('b', x, task), rose].map((shape) => ({ shape }))
  const halted = objectsAfterHalts(objects).filter(({ shape }) => shape.stitchLeadKind === 'stop')
  expect(halted.map(({ shape }) => shape.id)).toEqual(expected)
})

it('gives a halt of a machine file to each of the like lines before it', () => {
  const stitches = [sampleShape({ points: square(40) }), line('a', 0), line('b', 200), line('c', 400), rose]
  const kept = (task: LineTask) =>
    withHaltsKept(stitches, (place) => (place === 4 ? [task] : [])).map(({ haltAfter }) => haltAfter)
  expect(kept('cutFabric')).toEqual([undefined, 'cutFabric', 'cutFabric', 'cutFabric', undefined])
  expect(kept('wait')).toEqual([undefined, undefined, undefined, 'wait', undefined])
})
