import type { StitchBreak } from '../../src/shared/document/shape'
import type { AnswerOf, ParamsOf } from '../../src/shared/engine-methods'
import type { Point } from '../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { lead, type MachineDesign, threadSteps } from '../../src/shared/machine-files/machine-design'
import type { RawStitchObject } from '../../src/shared/machine-files/read-file'
import { textParam } from '../protocol/params'
import { inHoop } from './in-hoop'
import { Cover } from './recognition/cover'
import { LONGEST_LOCK_MM, MOST_LOCKS } from './recognition/locks'
import { withAllStops } from './recognition/stops'
import { type Stretch, sewnRuns, stretchesOf } from './recognition/stretches'
import { readAllStitches, saysStops } from './stitch-file'

/** A machine file as objects of raw stitches, to be edited. */
export async function readStitchFileForEdit(
  params: ParamsOf<'readStitchFileForEdit'>,
): Promise<AnswerOf<'readStitchFileForEdit'>> {
  const file = textParam(params, 'file_path')
  const design = inHoop(file, await readAllStitches(file))
  return { stitchCount: design.count, objects: rawStitchObjects(design, saysStops(file)) }
}

export function rawStitchObjects(read: MachineDesign, saysStops = true): RawStitchObject[] {
  const stretches = sewnRuns(read).flatMap(({ from, to }) => stretchesOf(read, from, to))
  const design = withAllStops(read, stretches, saysStops)
  const parts = partsOf(design, stretches)
  const steps = threadSteps(design)
  let step = 0
  return parts.map(({ from, sewKind = 'running' }, i) => {
    const to = parts[i + 1]?.from ?? design.count
    if (from >= steps[step].to) step++
    const halt = design.tasks.get(from)
    return {
      ...{ color: steps[step].thread.color, sewKind, ...(halt && { halt }) },
      ...rawStitches(design, from, to),
    }
  })
}

interface Part {
  from: number
  sewKind?: Stretch['kind']
}

/** Fewer stitches of another kind don't make an object of their own. */
const FEWEST_STITCHES = 12

/** A part begins where the machine cuts, stops or changes the thread, and where the kind of stitching changes. */
function partsOf(design: MachineDesign, stretches: readonly Stretch[]): Part[] {
  const cover = new Cover(design, stretches).sewUpTo()
  const parts: Part[] = []
  /** Where under-sew and travels began that belong to what comes after them. */
  let prepared: number | null = null
  for (const [number, stretch] of stretches.entries()) {
    // The point where stitching goes on to another kind belongs to the kind before.
    const how = design.leads[stretch.from]
    const goesOn = stretch.from > 0 && how === lead.sewn
    const from = goesOn ? stretch.from + 1 : stretch.from
    if (!goesOn && how !== lead.jump) {
      parts.push({ from })
      prepared = null
    }
    if (stretch.to - stretch.from < FEWEST_STITCHES || !cover.isSeen(stretch, number)) {
      prepared ??= from
      continue
    }
    const part = parts[parts.length - 1]
    if (part.sewKind && part.sewKind !== stretch.kind) {
      parts.push({ from: prepared ?? from, sewKind: stretch.kind })
    } else part.sewKind = stretch.kind
    prepared = null
  }
  return parts
}

function rawStitches({ x, y, leads, count }: MachineDesign, from: number, to: number) {
  const points = Array.from({ length: to - from }, (_, i): Point => ({ x: x[from + i], y: y[from + i] }))
  const breaks: StitchBreak[] = []
  const lengths = new Float64Array(to - from - 1)
  for (let i = from + 1; i < to; i++) {
    if (leads[i] !== lead.sewn) breaks.push({ index: i - from, kind: 'jump' })
    lengths[i - from - 1] = Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1]) / UNITS_PER_MM
  }
  const next = to < count ? leads[to] : lead.trim
  // The stop itself goes with what comes after it: for that the user has something to do.
  if (next & lead.stop && next !== lead.stop) breaks.push({ index: points.length, kind: 'trim' })
  return {
    points,
    breaks,
    leadKind: leadKind(from ? leads[from] : lead.trim),
    bodyEnd: next > lead.jump ? lockStart(lengths) : points.length,
    medianStitchMm: medianStitch(lengths),
    stitchCount: points.length,
  }
}

function leadKind(how: number): RawStitchObject['leadKind'] {
  if (how === lead.sewn) return 'continue'
  if (how === lead.jump) return 'jump'
  return how & lead.stop ? 'stop' : 'trim'
}

function lockStart(lengths: Float64Array): number {
  const body = lengths.findLastIndex((length) => length > LONGEST_LOCK_MM)
  const locks = lengths.length - 1 - body
  return body >= 0 && locks > 1 && locks <= MOST_LOCKS ? body + 2 : lengths.length + 1
}

/** The window measures in the same way how far the stitches have been scaled since. */
function medianStitch(lengths: Float64Array): number {
  const stitches = lengths.filter((length) => length >= 0.05).sort()
  return stitches[Math.floor(stitches.length / 2)] ?? 0
}
