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

it('gives a halt of a machine file to each of the lines before it that are sewn again', () => {
  const lines = [line('a', 0), sampleShape({ id: 'b', points: square(60, 200) }), line('c', 400)]
  const covers = lines.map((shape) => ({ ...shape, id: `cover of ${shape.id}` }))
  const stitches = [sampleShape({ points: square(40) }), ...lines, ...covers]
  const kept = (task: LineTask) =>
    withHaltsKept(stitches, (place) => (place === 4 ? [task] : [])).flatMap(({ id, haltAfter }) =>
      haltAfter ? id : [],
    )
  expect(kept('cutFabric')).toEqual(['a', 'b', 'c'])
  expect(kept('wait')).toEqual(['c'])
})
