// Every repair and Resolve on designs that weren't made for them. `DESIGNS=200 npx vitest run bench/mixed-designs` tries more,
// from number FROM on, with the tools in ONLY, and writes what came of each press to build/sheets/repairs-FROM.json.
import '../repairs/window'
import { mkdirSync, writeFileSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { autoFix } from '../../sidecar/repairs/auto-fix'
import { generateStitches } from '../../sidecar/sewing/generate-stitches'
import { CommandBus } from '../../src/main/document/command-bus'
import { fakeEngine } from '../../src/main/engine/engine-fixtures'
import { resolveFindings } from '../../src/main/resolve/resolve'
import { REPAIR_TOOLS } from '../../src/renderer/repairs/repair-tools'
import { repairTargets } from '../../src/renderer/repairs/run-repair'
import type { DesignDocument } from '../../src/shared/document/design-document'
import type { Shape } from '../../src/shared/document/shape'
import { REPAIR_GROUPS, type RepairToolId } from '../../src/shared/repairs/tool-ids'
import { seededChance } from '../../src/shared/sew-path/seeded-chance'
import { checkedDesign } from '../checked-designs/check'
import { repairDesign } from '../repairs/repair-design'
import { codesOf, compared, type Measured, measured } from './figures'
import { mixedDesign } from './mixed-design'

vi.mock('../../src/main/folders')
vi.mock('../../src/main/compute')
vi.mock('../../src/main/engine', async (original) => ({
  ...(await original<object>()),
  callSidecar: vi.fn(),
}))

fakeEngine({ autoFix, generateStitches })

const { DESIGNS, FROM = 1, ONLY } = process.env
const numbers = Array.from({ length: Number(DESIGNS ?? 1) }, (_, i) => Number(FROM) + i)
const all: readonly (RepairToolId | 'resolve')[] = [...Object.values(REPAIR_GROUPS).flat(), 'resolve']
const tools = all.filter((tool) => !ONLY || ONLY.split(',').includes(tool))
const presses: object[] = []

test.each(numbers)('design %i', async (seed) => {
  const design = await mixedDesign(seed)
  const before = measured(design)
  const chance = seededChance(seed)
  for (const tool of tools) {
    if (tool === 'resolve') {
      presses.push({ seed, tool, ...(await resolved(design, before)) })
      continue
    }
    for (const selection of selections(tool, design.shapes, chance)) {
      const pressed = await repaired(tool, design, selection, before)
      presses.push({
        seed,
        tool,
        selection: selection.length === 1 ? selection[0] : selection.length,
        ...pressed,
      })
    }
  }
  if (!DESIGNS) return
  mkdirSync('build/sheets', { recursive: true })
  writeFileSync(`build/sheets/repairs-${FROM}.json`, JSON.stringify(presses, null, 1))
})

/** One object that the tool can be pressed for, and all at once. */
function selections(tool: RepairToolId, shapes: readonly Shape[], chance: () => number): string[][] {
  const { scope, suits } = REPAIR_TOOLS[tool]
  const canPress = (ids: readonly string[]) => suits(repairTargets({ scope }, ids, shapes), shapes)
  if (scope) return canPress([]) ? [[]] : []
  const ids = shapes.map(({ id }) => id)
  const shuffled = ids.map((id) => ({ id, place: chance() })).sort((a, b) => a.place - b.place)
  const one = shuffled.find(({ id }) => canPress([id]))
  return [...(one && DESIGNS ? [[one.id]] : []), ...(canPress(ids) ? [ids] : [])]
}

async function repaired(
  tool: RepairToolId,
  design: DesignDocument,
  selection: readonly string[],
  before: Measured,
) {
  const start = performance.now()
  const { answer, design: after } = await repairDesign(tool, design, selection)
  const ms = Math.round(performance.now() - start)
  expect(answer.ok ? answer.report : answer.reason).toMatch(/^(?!.*(\{\{|undefined|NaN)).+/)
  if (!answer.ok) return { ms, refused: answer.reason }
  const stays = selection.filter((id) => after.shapes.some((shape) => shape.id === id))
  if (!DESIGNS) return null
  // What it says to a second press.
  const again =
    stays.length || !selection.length ? await repairDesign(tool, after, stays).catch(() => null) : null
  const repeated = again?.answer.ok ? again.answer.report : null
  return { ms, report: answer.report, repeated, ...compared(before, measured(after)) }
}

async function resolved(design: DesignDocument, before: Measured) {
  const start = performance.now()
  const { command, outcomes } = await resolveFindings({
    design,
    before: before.checked,
    codes: codesOf(before.checked),
    signal: new AbortController().signal,
    check: async (tried) => checkedDesign(tried),
    repair: async (request) => autoFix(request),
    onProgress: () => {},
  })
  const ms = Math.round(performance.now() - start)
  const bus = new CommandBus()
  bus.loadDocument(design)
  if (command) expect(bus.dispatch(command)).toMatchObject({ ok: true })
  const figures = compared(before, measured(bus.getState()))
  expect(figures.fresh).toEqual([])
  expect(figures.findings[1]).toBeLessThanOrEqual(figures.findings[0])
  return { ms, outcomes, ...figures }
}
