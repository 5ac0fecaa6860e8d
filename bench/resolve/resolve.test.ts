// Resolve on damaged designs: it ends with fewer findings and never with a new one, and the design looks as it did.
import { expect, test, vi } from 'vitest'
import { autoFix } from '../../sidecar/repairs/auto-fix'
import { generateStitches } from '../../sidecar/sewing/generate-stitches'
import { CommandBus } from '../../src/main/document/command-bus'
import { fakeEngine } from '../../src/main/engine/engine-fixtures'
import { checkDesign } from '../../src/main/preflight/check-design'
import { resolveFindings } from '../../src/main/resolve/resolve'
import type { DesignDocument } from '../../src/shared/document/design-document'
import { defaultBorderSewAttributes } from '../../src/shared/document/settings/border-attributes'
import type { Shape } from '../../src/shared/document/shape'
import { isRegionShape } from '../../src/shared/document/shape-types'
import { regionArea } from '../../src/shared/geometry/regions/region'
import { regionsDifference, ringRegions } from '../../src/shared/geometry/regions/region-operations'
import { sewnOutline } from '../../src/shared/outlines/shape-outline'
import type { FindingCode } from '../../src/shared/preflight/checks'
import type { PreflightResult } from '../../src/shared/preflight/findings'
import { isResolvable } from '../../src/shared/preflight/resolve-rules'
import { colourChangeCount } from '../../src/shared/sewing-order/colour-runs'
import { box, type Place, Sheet } from '../checked-designs/drawing'
import { SEEDED_FAULTS } from '../checked-designs/faults'
import { DESIGNS } from '../sewing-steps/designs'

vi.mock('../../src/main/folders')
vi.mock('../../src/main/compute')
vi.mock('../../src/main/engine', async (original) => ({
  ...(await original<object>()),
  callSidecar: vi.fn(),
}))

fakeEngine({ autoFix, generateStitches })

const problems = ({ findings }: PreflightResult) => findings.filter(({ severity }) => severity !== 'info')
const codesOf = (result: PreflightResult) => [...new Set(problems(result).map(({ code }) => code))]

async function resolved(design: DesignDocument) {
  const before = await checkDesign(design)
  const { command, outcomes } = await resolveFindings({
    design,
    before,
    codes: codesOf(before),
    signal: new AbortController().signal,
    check: (tried) => checkDesign(tried),
    repair: async (request) => autoFix(request),
    onProgress: () => {},
  })
  if (!command) return { before, after: before, design, outcomes }
  const bus = new CommandBus()
  bus.loadDocument(design)
  const result = bus.dispatch(command)
  if (!result.ok) throw new Error(result.error)
  const mended = bus.getState()
  bus.undo()
  expect(bus.getState().shapes).toEqual(design.shapes)
  return { before, after: await checkDesign(mended), design: mended, outcomes }
}

/** The objects that a fault adds to its design. */
const added = (at: number): Shape[] => {
  const { sheet, objects = 1 } = SEEDED_FAULTS[at]
  return sheet()
    .shapes.slice(-Math.max(1, objects))
    .map((shape) => ({
      ...shape,
      id: `fault-${at}-${shape.id}`,
      textGroupId: shape.textGroupId && `fault-${at}-${shape.textGroupId}`,
    }))
}
/** Of these findings some may stay. Every other that Resolve takes on is mended whole. */
const LESSENED: readonly FindingCode[] = ['density-overload', 'short-stitch-clusters']

/** How much of an object lies elsewhere than it did, in square millimetres. */
function moved(before: Shape, after: Shape): number {
  const [a, b] = [before, after].map((shape) => ringRegions(sewnOutline(shape)))
  const off = [...regionsDifference(a, b), ...regionsDifference(b, a)]
  return off.reduce((sum, region) => sum + regionArea(region), 0) / 100
}

const alone = SEEDED_FAULTS.map(({ what, sheet, code }) => ({ what, design: sheet().design, code }))
const together = [2, 3, 4, 5, 6, 8, 9, 10].map((count, start) => {
  const chosen = SEEDED_FAULTS.flatMap(({ code }, at) =>
    isResolvable(code) && code !== 'excess-trims' ? at : [],
  )
  const faults = Array.from({ length: count }, (_, i) => chosen[(start * 3 + i) % chosen.length])
  const { design } = SEEDED_FAULTS[0].sheet()
  const shapes = [...design.shapes.slice(0, -1), ...faults.flatMap(added)]
  return { what: `${count} faults at once`, design: { ...design, shapes }, code: null }
})

test.each([...alone, ...together])('$what', async ({ design, code }) => {
  const { before, after, design: mended, outcomes } = await resolved(design)
  const known = new Set(codesOf(before))
  expect(codesOf(after).filter((one) => !known.has(one))).toEqual([])
  if (code && isResolvable(code) && !LESSENED.includes(code)) expect(codesOf(after)).toEqual([])
  // Where a finding can't go, there is less of it.
  const amount = (result: PreflightResult) => problems(result).length + result.metrics.totalStitches / 1e6
  if (!code) expect(amount(after)).toBeLessThan(amount(before))
  expect(outcomes.map((one) => one.code).sort()).toEqual([...known].sort())
  for (const { after: still, left } of outcomes) expect(left.length > 0).toBe(still > 0)

  if (known.has('out-of-hoop')) return
  for (const shape of mended.shapes) {
    const old = design.shapes.find(({ id }) => id === shape.id)!
    if (isRegionShape(shape.type)) expect(moved(old, shape)).toBeLessThan(15)
  }
})

test.each([
  ['large ones', 3, 20, 20],
  ['many small ones', 8, 6, 14],
])('fills that are too dense are all named, and come back to normal: %s', async (_, count, size, density) => {
  const sheet = new Sheet()
  for (let i = 0; i < count; i++) {
    sheet.area('#4b2e83', box([5 + (i % 4) * 24, 5 + Math.floor(i / 4) * 24], size, size), {
      sew: { density: density - i / 100 },
    })
  }
  const { before, after, design } = await resolved(sheet.design)
  expect(codesOf(before)).toEqual(['density-overload'])
  expect(problems(before).flatMap(({ shapeIds }) => shapeIds)).toHaveLength(count)
  expect(problems(after)).toEqual([])
  expect(new Set(design.shapes.map(({ sewAttributes }) => sewAttributes.density))).toEqual(new Set([4.5]))
})

const border = { ...defaultBorderSewAttributes(), enabled: true }
const square = (look: Parameters<Sheet['area']>[2]) =>
  new Sheet().area('#4b2e83', box([20, 20], 30, 30), look)
const spike: Place[] = [
  [20, 20],
  [20.8, 20],
  [20.4, 21.5],
]

test.each([
  ['a texture with dense rows', square({ sew: { sewType: 'waveFill', density: 20 } })],
  ['a gradient with dense rows', square({ sew: { sewType: 'gradientFill', density: 20 } })],
  ['a fill of tiny stitches', square({ sew: { maxStitchLengthMm: 0.1 } })],
  ['a dense border', square({ borderAttributes: { ...border, density: 20 } })],
  ['a speck that is hardly wide enough for satin', new Sheet().area('#4b2e83', spike)],
])('%s is mended by its settings', async (_, { design }) => {
  const { before, after } = await resolved(design)
  expect(problems(before)).not.toEqual([])
  expect(problems(after)).toEqual([])
})

test('copies of a name in a frame are sewn colour by colour, and no name is taken apart for that', async () => {
  const sheet = new Sheet(200, 200)
  for (let i = 0; i < 20; i++) {
    const [x, y] = [4 + (i % 5) * 39, 4 + Math.floor(i / 5) * 39]
    sheet.area('#4b2e83', box([x, y], 34, 34), { sew: { sewType: 'notSewn' }, borderAttributes: border })
    sheet.word('#c22b45', 'Max', [x + 6, y + 20], 7)
  }
  // An array makes plain objects of letters.
  const shapes = sheet.design.shapes.map(({ textGroupId, glyphIndex, ...shape }) => ({
    ...shape,
    groupId: textGroupId,
  }))
  const { before, after, design } = await resolved({ ...sheet.design, shapes, textObjects: [] })
  expect(codesOf(before)).toContain('excess-trims')
  expect(after.metrics.trims).toBeLessThanOrEqual(before.metrics.trims)
  expect(colourChangeCount(design.shapes)).toBe(1)
})

test.each([
  'an appliqué made of outlines',
  'an appliqué with both stops',
  'an appliqué with a hole, after a fill of its thread',
])('finds nothing wrong with %s', async (name) => {
  expect(codesOf(await checkDesign(DESIGNS[name]()))).toEqual([])
})
