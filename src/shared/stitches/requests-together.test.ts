import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { requestsApart, requestsTogether } from './requests-together'
import { sewnRecord } from './sewn-record'

it('what lies over several objects is sent once, and comes to each of them', () => {
  const [under, other, cover, second] = [0, 30, 60, 90].map((x) =>
    sampleShape({
      points: [
        { x, y: 0 },
        { x: x + 100, y: 0 },
        { x: x + 50, y: 80 },
      ],
    }),
  )
  const requests = [
    { shape: sewnRecord(under, [cover]), packed: true },
    { shape: sewnRecord(other) },
    { shape: sewnRecord(other, [second, cover]) },
  ]
  const sent = requestsTogether(requests)
  expect(sent.covers).toHaveLength(2)
  const arrived = JSON.parse(JSON.stringify(sent))
  expect(requestsApart(arrived)).toEqual(JSON.parse(JSON.stringify(requests)))
})
