import { readdirSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { loadQndl } from '../../src/main/design-file/design-file'
import { sewnSize } from '../../src/main/monogram/sized-monogram'
import { isThreadChartId } from '../../src/shared/threads/charts'
import { checkedDesign, sewnHere } from '../checked-designs/check'

vi.mock('../../src/main/folders')

const TEMPLATES = 'resources/starter-library/My Templates'

test.each(readdirSync(TEMPLATES))('%s can be sewn on the first evening', async (name) => {
  const { design, damage } = await loadQndl(`${TEMPLATES}/${name}`)
  expect(damage).toBeNull()
  expect(design.shapes.length).toBeGreaterThan(0)
  expect(checkedDesign(design).findings).toEqual([])

  const size = sewnSize(sewnHere(design).objects.map(({ stitches }) => stitches))!
  expect(Math.max(size.widthMm, size.heightMm)).toBeLessThan(100)
  expect(isThreadChartId(design.threadChart?.chartId)).toBe(true)
  expect(design.shapes.filter(({ thread }) => !thread)).toEqual([])
  const nameless = design.shapes.filter(({ name, textGroupId }) => !name && !textGroupId)
  expect(nameless).toEqual([])
  // Another name stays in the middle of its ring or wreath.
  expect(design.textObjects.filter(({ arc, alignment }) => !arc && alignment !== 'center')).toEqual([])
})
