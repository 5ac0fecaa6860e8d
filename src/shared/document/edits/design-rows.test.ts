import { expect, it } from 'vitest'
import { sampleShape } from '../design-fixtures'
import { buildDesignRows, groupRunKey, letteringRowText, rowKey } from './design-rows'
import { objectCount } from './words'

const border = {
  sewAttributes: { ...sampleShape().sewAttributes, sewType: 'notSewn' },
  borderAttributes: { enabled: true, sewType: 'satin', density: 1, pullCompensation: 0 },
} as const

/** "a/g w1 b!": an object in the group g, a letter of the word w, a border. */
const shapes = (design: string) =>
  design.split(' ').map((code) => {
    const [id, groupId] = code.replace('!', '').split('/')
    return sampleShape({
      id,
      ...(groupId && { groupId }),
      ...(id.length > 1 && { textGroupId: id[0] }),
      ...(code.endsWith('!') && border),
    })
  })

it.each([
  ['a b', 'a b'],
  ['a w1 w2 b', 'a w(w1,w2) b'],
  ['w1 a w2 w3', 'w#1(w1) a w#2(w2,w3)'],
  // Letters of one word in two groups are two runs.
  ['w1/g w2/h', 'w#1(w1)[g 1/1] w#2(w2)[h 1/1]'],
  ['a/g w1/g w2/g b', 'a[g 2/2] w(w1,w2)[g 2/2] b'],
  ['a/g b c/g d/g', 'a[g#1 1/3] b c[g#2 2/3] d[g#2 2/3]'],
  ['a/g b/g!', 'a[g 2/2]fill b[g 2/2]border'],
  ['a/g b/g! c/g', 'a[g 3/3] b[g 3/3] c[g 3/3]'],
])('%s has the rows %s', (design, rows) => {
  const written = buildDesignRows(shapes(design), []).map((row) => {
    const { ids, group } = row
    const run = group ? `[${groupRunKey(group)} ${group.rows}/${group.totalRows}]` : ''
    return rowKey(row) + (row.kind === 'text' ? `(${ids})${run}` : run + (row.pairRole ?? ''))
  })
  expect(written.join(' ')).toBe(rows)
})

it('writes the lines of a lettering in one', () => {
  expect(letteringRowText('Rose \r\n\n\t& Lily\n')).toBe('Rose & Lily')
})

it('counts a word as one object, wherever its letters are sewn', () => {
  const design = shapes('w1 a w2 v1')
  expect(objectCount(design)).toBe(3)
  expect(objectCount(design, ['w1', 'w2', 'v1', 'gone'])).toBe(2)
})
