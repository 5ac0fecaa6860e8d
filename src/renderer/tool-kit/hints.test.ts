import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import { t } from '../localisation'
import { TOOL_IDS, TOOLS } from '../tools/tool-table'
import { toolHints } from './hints'

vi.mock('../bridge', () => import('./fake-bridge'))

const click = { p: { x: 0, y: 0 }, curved: false }
const DRAFTS = [
  null,
  { kind: 'outline', shapeId: 'a', nodes: [] },
  { kind: 'satinColumn', railA: [click], rail: [], curve: true },
  ...[1, 2, 4].map((count) => ({ kind: 'punch', clicks: Array(count).fill(click) })),
  { kind: 'slice', cut: [click.p] },
  { kind: 'stitchDirection', shapeId: 'a', lineStart: null, selectedLine: null },
  { kind: 'stitchDirection', shapeId: 'a', lineStart: click.p, selectedLine: null },
  { kind: 'presetHole', shapeId: 'a', preset: 'heart' },
]
const line = { a: click.p, b: click.p }
const shape = sampleShape({ directionLines: [line], angleGuides: [[click.p, click.p]] })

it.each(TOOL_IDS)('the words of %s are all in the catalogue', (tool) => {
  const { name, tip, hints } = TOOLS[tool]
  const lines = DRAFTS.flatMap((draft) =>
    [0, 1, 2].flatMap((selected) => toolHints(hints, { draft, note: null, selected, shape, swap: 'Curve' })),
  )
  const texts = [...lines, name && t(name), tip ? t(tip) : '']
  expect(texts.filter((text) => /^(app|dockHints)\.|\{\{/.test(text))).toEqual([])
})

it('puts what a tool has to say first', () => {
  const hints = toolHints(TOOLS.slice.hints, {
    draft: null,
    note: 'Not cut',
    selected: 2,
    shape: null,
    swap: null,
  })
  expect(hints.slice(0, 3)).toEqual(['Not cut', expect.any(String), 'Cuts the 2 selected objects only'])
})
