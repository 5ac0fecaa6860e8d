// Repairs a design as the press of a button does, with the engine's own functions in this process.
import './window'
import { autoFix } from '../../sidecar/repairs/auto-fix'
import { generateStitches } from '../../sidecar/sewing/generate-stitches'
import type { ShapeStitchRuns } from '../../src/bridge/repairs'
import { CommandBus } from '../../src/main/document/command-bus'
import { runsForEngine } from '../../src/main/repairs/measured-stitches'
import { objectStitches } from '../../src/main/stitches/engine-stitches'
import type { OwnRepairAnswer } from '../../src/renderer/repairs/own-repair'
import { REPAIR_TOOLS } from '../../src/renderer/repairs/repair-tools'
import { repairTargets } from '../../src/renderer/repairs/run-repair'
import type { DesignDocument } from '../../src/shared/document/design-document'
import type { Shape } from '../../src/shared/document/shape'
import { repairCommand } from '../../src/shared/repairs/repair-command'
import type { EngineRepairId, RepairToolId } from '../../src/shared/repairs/tool-ids'
import { sewnRecord } from '../../src/shared/stitches/sewn-record'
import { openDesigns } from './window'

export function stitchRuns(shapes: readonly Shape[]): Record<string, ShapeStitchRuns> {
  const runs: Record<string, ShapeStitchRuns> = {}
  for (const shape of shapes) {
    if (!shape.closed) continue
    try {
      const sewn = objectStitches(generateStitches({ shape: sewnRecord(shape) }))
      const { stitches: body, borderStitches: border, underlayCount } = sewn
      runs[shape.id] = { body, border, underlayCount }
    } catch {
      // An object that can't be sewn has no stitches to measure.
    }
  }
  return runs
}

export interface Repaired {
  readonly answer: OwnRepairAnswer
  /** The same design when nothing was done. */
  readonly design: DesignDocument
}

const TAB = 'design'

export async function repairDesign(
  tool: RepairToolId,
  design: DesignDocument,
  selection: readonly string[],
): Promise<Repaired> {
  const { answer: own, measure, ...row } = REPAIR_TOOLS[tool]
  const { shapes } = design
  const targets = repairTargets(row, selection, shapes)
  if (!row.suits(targets, shapes)) throw new Error(`${tool} can't be pressed`)
  const runs = measure ? stitchRuns(measure === 'designStitches' ? shapes : targets) : {}
  const bus = new CommandBus()
  bus.loadDocument(design)
  openDesigns.set(TAB, bus)
  const answer: OwnRepairAnswer = own
    ? await own({ targets, design, tabId: TAB, runs })
    : autoFix({ tool: tool as EngineRepairId, shapes: targets, context: engineContext(shapes, runs) })
  const order = shapes.map(({ id }) => id)
  const { command } = repairCommand(answer.changes, tool, order, 1, answer.steps)
  if (!command) return { answer, design: bus.canUndo() ? bus.getState() : design }
  const result = bus.dispatch(command)
  if (!result.ok) throw new Error(`${tool}: ${result.error}`)
  return { answer, design: result.state }
}

function engineContext(shapes: readonly Shape[], runs: Readonly<Record<string, ShapeStitchRuns>>) {
  const counts = Object.entries(runs).map(([id, { body, border }]) => [id, (body.length + border.length) / 2])
  return { shapes, stitchRuns: runsForEngine(runs), stitchCounts: Object.fromEntries(counts) }
}
