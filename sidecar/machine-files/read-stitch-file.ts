import path from 'node:path'
import type { ParamsOf } from '../../src/shared/engine-methods'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import {
  colourCount,
  designBox,
  lead,
  type MachineDesign,
  stopsAsThreadChanges,
  trimCount,
} from '../../src/shared/machine-files/machine-design'
import type { MachineFileFacts, MachineFileView, ReadRun } from '../../src/shared/machine-files/read-file'
import { textParam } from '../protocol/params'
import { inHoop } from './in-hoop'
import { readStitches } from './stitch-file'

/** A machine file for viewing: runs of thread in sewing order. */
export async function readStitchFile(params: ParamsOf<'readStitchFile'>): Promise<MachineFileView> {
  const file = textParam(params, 'file_path')
  const design = inHoop(file, await readStitches(file))
  return {
    fileName: path.basename(file),
    ...designFacts(design, design.stitchCount),
    colourChanges: stopsAsThreadChanges(design).threads.length - 1,
    trims: trimCount(design),
    blocks: fileRuns(design),
    truncated: design.stitchCount > design.count || undefined,
    standInColours: !design.hasColours || undefined,
    mayBeDamaged: design.mayBeDamaged || undefined,
  }
}

export function designFacts(design: MachineDesign, stitchCount = design.count): MachineFileFacts {
  const { minX, minY, maxX, maxY } = designBox(design)
  return {
    stitchCount,
    colorCount: colourCount(design.threads),
    widthMm: (maxX - minX) / UNITS_PER_MM,
    heightMm: (maxY - minY) / UNITS_PER_MM,
  }
}

/** A run ends wherever the needle goes on without sewing, so that no thread is drawn there. */
export function fileRuns({ count, x, y, leads, threads }: MachineDesign): ReadRun[] {
  const runs: ReadRun[] = []
  let step = 0
  for (let from = 0, to = 0; from < count; from = to) {
    if (leads[from] & lead.threadChange) step++
    do to++
    while (to < count && leads[to] === lead.sewn)
    const stitches = Array.from({ length: to - from }, (_, i) => ({ x: x[from + i], y: y[from + i] }))
    const startsStep = leads[from] & (lead.threadChange | lead.stop) ? true : undefined
    runs.push({ color: threads[step].color, stitches, ...(startsStep && { startsStep }) })
  }
  return runs
}
