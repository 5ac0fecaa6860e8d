import { expect, it } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { checkRows } from './check-rows'

it('tells each finding once, with all the objects that it is about, and the worst first', () => {
  const column = (id: string) =>
    sampleShape({ id, type: 'satinColumn', railSplit: 2, points: [...square(20)] })
  const rows = checkRows([column('a'), sampleShape({ id: 'fill' }), column('b')])
  expect(rows.map(({ level, shapeIds }) => `${level} ${shapeIds}`)).toEqual(['block fill', 'warn a,b'])
})
