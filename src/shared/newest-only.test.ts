import { expect, it } from 'vitest'
import { newestOnly } from './newest-only'

it('works on the newest wish once the one before it is done, and leaves out those between', async () => {
  const worked: number[] = []
  const finish: (() => void)[] = []
  const wish = newestOnly((number: number) => {
    worked.push(number)
    return new Promise<void>((resolve) => finish.push(resolve))
  })
  for (const number of [1, 2, 3]) wish(number)
  expect(worked).toEqual([1])
  finish[0]()
  await Promise.resolve()
  await Promise.resolve()
  expect(worked).toEqual([1, 3])
  finish[1]()
  await Promise.resolve()
  await Promise.resolve()
  wish(4)
  expect(worked).toEqual([1, 3, 4])
})
