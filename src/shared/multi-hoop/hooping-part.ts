import type { PlannedBlocks } from '../connectors/plan-blocks'
import type { Hooping, MultiHoopLayout } from '../document/multi-hoop-layout'
import type { ThreadInfo } from '../document/thread-info'
import type { Point } from '../geometry/point'
import { designFigures } from '../machine-files/figures'
import { type LaidDesign, layBlocks } from '../machine-files/lay-blocks'
import type { ExportStitchBlock } from '../machine-files/stitch-block'
import { foamStopIndex } from '../puff/order'
import { machineBlocks } from '../stitches/machine-blocks'
import type { StitchedObject } from '../stitches/stitched-object'
import { fieldSize, hoopingRect } from './layout'
import { bastingBlock, crossesBlock } from './registration-blocks'
import type { ThreadStep } from './sewn-part'
import type { SplitMark } from './split'

/** All that one hooping sews. */
export interface HoopingPart {
  /** The hooping's place in the layout. */
  readonly index: number
  /** Among the hoopings that sew anything, from 1. */
  readonly number: number
  readonly hooping: Hooping
  /** In the places of the design. */
  readonly blocks: readonly ExportStitchBlock[]
  /** Every needle point, from the middle of the field. */
  readonly laid: LaidDesign
  readonly middle: Point
  readonly steps: readonly ThreadStep[]
  readonly trims: number
}

export interface PartPlace {
  readonly layout: MultiHoopLayout
  readonly index: number
  readonly number: number
  readonly marks: readonly SplitMark[]
}

export function hoopingPart(
  { layout, index, number, marks }: PartPlace,
  objects: readonly StitchedObject[],
  planned: PlannedBlocks,
): HoopingPart {
  const before = [
    crossesBlock(
      layout,
      marks.filter(({ aligns }) => aligns === index),
    ),
    layout.basting ? bastingBlock(layout, index) : null,
  ].filter((block) => block !== null)
  const after = crossesBlock(
    layout,
    marks.filter(({ sewnBy }) => sewnBy === index),
  )
  const [first, ...others] = machineBlocks(objects, planned)
  const firstOfDesign = {
    ...first,
    lead_in: { kind: 'trim', color_change: true } as const,
    ...(before.length > 0 && beginsAtStop(objects) && { foam_stop: true as const }),
  }
  const [start, ...rest] = [...before, firstOfDesign, ...others, ...(after ? [after] : [])]
  const blocks = [{ ...start, lead_in: { kind: 'none' } as const }, ...rest]

  const hooping = layout.hoopings[index]
  const { x, y, w, h } = hoopingRect(layout, hooping)
  const middle = { x: x + w / 2, y: y + h / 2 }
  const laid = layBlocks(blocks, middle)
  const pulledOut = new Set([...blocks.slice(0, before.length), after])
  const steps = threadSteps(blocks, laid).map(
    ({ block, ...step }): ThreadStep => ({ ...step, ...(pulledOut.has(block) && { registration: true }) }),
  )
  return { index, number, hooping, blocks, laid, middle, steps, trims: designFigures(laid).trims }
}

/** Foam or fabric that would lie there from the start must not be under the crosses and the basting box. */
function beginsAtStop(objects: readonly StitchedObject[]): boolean {
  const shapes = objects.map(({ shape }) => shape)
  return shapes[0].stitchLeadKind === 'stop' || foamStopIndex(shapes, true) === 0
}

/** What is sewn until the thread is changed, with the block that begins it. */
function threadSteps(blocks: readonly ExportStitchBlock[], { starts, count }: LaidDesign) {
  const steps: { block: ExportStitchBlock; color: string; name: string; stitches: number }[] = []
  blocks.forEach((block, i) => {
    const { color, thread, lead_in } = block
    const stitches = (starts[i + 1] ?? count) - starts[i]
    const name = threadText(thread)
    const step = steps.at(-1)
    if (!step || (lead_in.kind === 'trim' && lead_in.color_change))
      steps.push({ block, color, name, stitches })
    else {
      step.stitches += stitches
      step.name ||= name
    }
  })
  return steps.map((step) => ({ ...step, name: step.name || step.color }))
}

/** Some charts repeat the number in the name. */
function threadText({ code, name }: Pick<ThreadInfo, 'code' | 'name'> = { code: '', name: '' }): string {
  return name.split(/\W+/).includes(code) ? name : [code, name].filter(Boolean).join(' ')
}

/** Needle points lie on the machine's grid: the nearest place to the very edge may be beyond it. */
const ROUNDING = 0.5

/** How many needle points the hoop can't reach. */
export function pointsOutside({ laid: { count, x, y } }: HoopingPart, layout: MultiHoopLayout): number {
  const { w, h } = fieldSize(layout)
  const [reachX, reachY] = [w / 2 + ROUNDING, h / 2 + ROUNDING]
  let outside = 0
  for (let i = 0; i < count; i++) if (Math.abs(x[i]) > reachX || Math.abs(y[i]) > reachY) outside++
  return outside
}
