// Lays the objects of a design one after another, as the machine is to sew them.
import type { HaltTask } from '../document/halt-record'
import { MACHINE_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import { problems } from '../engine/problems'
import { type FlatPoints, pointList } from '../geometry/flat-points'
import { machineGrid, sameMachineHole } from '../geometry/machine-grid'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { hexToRgb, rgbToHex } from '../threads/colour'
import { lead, type MachineDesign, type MachineThread } from './machine-design'
import { FARTHEST, NeedlePoints } from './needle-points'
import type { ExportStitchBlock } from './stitch-block'

const MACHINE_MAX_STITCH = MACHINE_MAX_STITCH_MM * UNITS_PER_MM

/** No machine can sew the design. */
export class OutsideEveryHoop extends Error {}

export interface LaidDesign extends MachineDesign {
  /** The first needle point of each block. */
  starts: number[]
  /** The needle points before which the user has something to do. Before the first, the machine doesn't wait. */
  halts: { at: number; tasks: HaltTask[] }[]
}

type Needles = readonly Point[] | FlatPoints

const isFlat = (needles: Needles): needles is FlatPoints => needles instanceof Float64Array

const needleCount = (needles: Needles): number => (isFlat(needles) ? needles.length / 2 : needles.length)

/** Beside their stitches, objects have ties and travels. */
const roomFor = (blocks: readonly ExportStitchBlock<Needles>[]): number =>
  blocks.reduce(
    (room, { stitches, border_stitches }) => room + needleCount(stitches) + needleCount(border_stitches) + 20,
    100,
  )

const part = (needles: Needles, from: number, to?: number): Needles =>
  isFlat(needles) ? needles.subarray(from * 2, to && to * 2) : needles.slice(from, to)

const breakLeads = { jump: lead.jump, trim: lead.trim, stop: lead.stop }

/**
 * @param origin the point of the design that lies at the centre of the machine's hoop
 * @param farthest how far from there a needle may go
 */
export function layBlocks(
  blocks: readonly ExportStitchBlock<Needles>[],
  origin: Point,
  farthest = FARTHEST,
): LaidDesign {
  const points = new NeedlePoints(roomFor(blocks))
  const threads: MachineThread[] = []
  const starts: number[] = []
  let thread: MachineThread
  const last: Point = { x: 0, y: 0 }
  let isBegun = false
  /** What the machine does before the next stitch. */
  let before: number = lead.sewn
  const halts: LaidDesign['halts'] = []
  let tasks: HaltTask[] = []

  function haltFor(task: HaltTask) {
    before |= lead.stop
    tasks.push(task)
  }

  const onGrid = (value: number, start: number) => {
    const place = Math.floor(value - start + 0.5)
    if (Number.isFinite(value) && Math.abs(place) <= farthest) return place
    throw new OutsideEveryHoop(problems.outsideEveryHoop)
  }

  function place(placeX: number, placeY: number, exactly: boolean) {
    const x = onGrid(placeX, origin.x)
    const y = onGrid(placeY, origin.y)
    if (!isBegun || before & lead.threadChange) threads.push(thread)
    if (tasks.length || (isBegun && before & lead.stop)) {
      halts.push({ at: points.count, tasks: tasks.length ? tasks : ['wait'] })
      tasks = []
    }
    if (isBegun && before === lead.sewn && !exactly) points.sewInParts(x, y, MACHINE_MAX_STITCH)
    else points.add(x, y, isBegun ? before : lead.sewn)
    isBegun = true
    last.x = placeX
    last.y = placeY
    before = lead.sewn
  }

  /** A needle point in the hole of the last one is left out, unless the machine cut, moved or halted in between. */
  function sewTo(x: number, y: number) {
    const isSameHole =
      isBegun &&
      before === lead.sewn &&
      machineGrid(x) === machineGrid(last.x) &&
      machineGrid(y) === machineGrid(last.y)
    if (!isSameHole) place(x, y, false)
  }

  function sew(needles: Needles) {
    if (isFlat(needles)) for (let i = 0; i < needles.length; i += 2) sewTo(needles[i], needles[i + 1])
    else for (const { x, y } of needles) sewTo(x, y)
  }

  /** The stitches of a machine file, as they were, with the breaks between them. */
  function sewExactly({ stitches: needles, breaks = [], lead_in }: ExportStitchBlock<Needles>) {
    const stitches = isFlat(needles) ? pointList(needles) : needles
    const leads = new Uint8Array(stitches.length + 1)
    for (const { index, kind } of breaks) leads[index] |= breakLeads[kind] ?? lead.jump
    for (const [index, point] of stitches.entries()) {
      before |= leads[index]
      const isNext = index || lead_in.kind !== 'travel' || !isBegun || !sameMachineHole(last, point)
      if (isNext) place(point.x, point.y, true)
    }
    before |= leads[stitches.length]
  }

  function cut({ tie_off, tie_in }: { tie_off: Point[]; tie_in: Point[] }) {
    sew(tie_off)
    before |= lead.trim
    sew(tie_in)
  }

  function comeTo({ lead_in, foam_stop, tasks = [] }: ExportStitchBlock<Needles>) {
    for (const task of tasks) haltFor(task)
    if (foam_stop) haltFor('layFoam')
    switch (lead_in.kind) {
      case 'travel':
        return sew(lead_in.stitches)
      case 'trim':
        before |= lead_in.color_change ? lead.trim | lead.threadChange : lead.trim
        if (lead_in.stop) before |= lead.stop
        return
      case 'jump':
        before |= lead.jump
        return
      case 'stop':
        before |= lead_in.cut ? lead.stop | lead.trim : lead.stop
    }
  }

  function sewBorder({ border_stitches, border_cuts = [] }: ExportStitchBlock<Needles>) {
    let from = 0
    for (const { index, ...ties } of border_cuts) {
      sew(part(border_stitches, from, index))
      cut(ties)
      from = index
    }
    sew(part(border_stitches, from))
  }

  for (const block of blocks) {
    thread = threadOf(block)
    starts.push(points.count)
    comeTo(block)
    sew(block.tie_in)
    if (block.segments?.length) {
      // A third of them places the fabric, one holds it, and one covers its edge.
      const cover = (2 * block.segments.length) / 3
      const isTrimmed = block.segments.some(({ stop_before }, i) => stop_before && i >= cover)
      for (const [i, { stitches, stop_before, cut_before }] of block.segments.entries()) {
        if (stop_before) haltFor(i >= cover ? 'cutFabric' : isTrimmed ? 'layFabric' : 'layCutFabric')
        if (cut_before) before |= lead.trim
        sew(stitches)
      }
    } else if (block.manual) sewExactly(block)
    else sew(block.stitches)

    if (block.inner?.kind === 'trim') cut(block.inner)
    else if (block.inner) sew(block.inner.stitches)
    sewBorder(block)
    sew(block.tie_off)
    // The first object that knows its thread tells that of all.
    const current = threads.length - 1
    if (threads[current]?.code === undefined && thread.code) threads[current] = thread
  }

  const { count, x, y, leads } = points
  return { count, x, y, leads, threads, starts, halts }
}

function threadOf({ color, thread }: Pick<ExportStitchBlock, 'color' | 'thread'>): MachineThread {
  return { color: rgbToHex(hexToRgb(color.trim())), ...thread }
}
