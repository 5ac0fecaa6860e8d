import { readdirSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { loadQndl } from '../../src/main/design-file/design-file'
import { checkedDesign } from '../checked-designs/check'

vi.mock('../../src/main/folders')

const TEMPLATES = 'resources/starter-library/My Templates'

test.each(readdirSync(TEMPLATES))('%s sews without a fault', async (name) => {
  const { design, damage } = await loadQndl(`${TEMPLATES}/${name}`)
  expect(damage).toBeNull()
  expect(design.shapes.length).toBeGreaterThan(0)
  expect(checkedDesign(design).findings).toEqual([])
})
