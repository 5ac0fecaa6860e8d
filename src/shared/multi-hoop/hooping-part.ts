/*
 * Puts together what one hooping sews and lays it out around the middle of its field. Crosses that
 * line this hooping up and the basting box go before the design's blocks, crosses for other
 * hoopings after them. The laid stitches then give the figures and the thread steps, and the same
 * laid points are later counted against the reach of the hoop.
 */
import type { PlannedBlocks } from '../connectors/plan-blocks'
import { FIELD_ROUNDING } from '../document/hoop-size'
import type { Hooping, MultiHoopLayout } from '../document/multi-hoop-layout'
import type { Point } from '../geometry/point'
import { type DesignFigures, designFigures } from '../machine-files/figures'
import { type LaidDesign, layBlocks } from '../machine-files/lay-blocks'
import type { MachineThread } from '../machine-files/machine-design'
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
  readonly figures: DesignFigures
  readonly steps: readonly ThreadStep[]
}

/**
 * The index is compared with the hoopings named in the marks, so it must be the place in the
 * layout's list and not the number. Marks of other hoopings may be among them; they are filtered
 * out.
 */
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
  // These must come first: the fabric is lined up and held before the design is sewn on it.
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
  const shapes = objects.map(({ shape }) => shape)
  // The colour change keeps the design in a step apart from the crosses and basting before it,
  // even in the same thread.
  const firstOfDesign = {
    ...first,
    lead_in: { kind: 'trim', color_change: true } as const,
    // Foam that would lie there from the start must not be under the crosses and the basting box.
    ...(before.length > 0 && foamStopIndex(shapes, true) === 0 && { foam_stop: true as const }),
  }
  // Whatever block comes first has nothing to be led in from, so its lead-in is cleared. Without
  // crosses or basting that is the design's own first block, which loses the trim and colour
  // change again.
  const [start, ...rest] = [...before, firstOfDesign, ...others, ...(after ? [after] : [])]
  const blocks = [{ ...start, lead_in: { kind: 'none' } as const }, ...rest]

  const hooping = layout.hoopings[index]
  const { x, y, w, h } = hoopingRect(layout, hooping)
  const middle = { x: x + w / 2, y: y + h / 2 }
  const laid = layBlocks(blocks, middle)
  // Taken from the final list, because the first block was copied above and the set finds blocks
  // by identity. An absent last block adds a null that matches no block.
  const pulledOut = new Set([...blocks.slice(0, before.length), after])
  const figures = designFigures(laid)
  const steps = figures.steps.map(
    (step): ThreadStep => ({
      ...{ color: step.color, name: threadText(step) || step.color, stitches: step.stitches },
      ...(step.tasks && { tasks: step.tasks }),
      ...(pulledOut.has(blocks[step.firstBlock]) && { registration: true }),
    }),
  )
  return { index, number, hooping, blocks, laid, middle, figures, steps }
}

/** Some charts repeat the number in the name. */
function threadText({ code = '', name = '' }: Pick<MachineThread, 'code' | 'name'>): string {
  // Code 1005 with the name "Red 1005" stays as it is, while with "Red" it becomes "1005 Red".
  // With neither, the text is empty and the step is called by its colour.
  return name.split(/\W+/).includes(code) ? name : [code, name].filter(Boolean).join(' ')
}

/** How many needle points the hoop can't reach. */
export function pointsOutside({ laid: { count, x, y } }: HoopingPart, layout: MultiHoopLayout): number {
  // The points are measured from the field's middle, so half its size is the reach each way. A
  // point beyond it on both axes counts once.
  const { w, h } = fieldSize(layout)
  const [reachX, reachY] = [w / 2 + FIELD_ROUNDING, h / 2 + FIELD_ROUNDING]
  let outside = 0
  for (let i = 0; i < count; i++) if (Math.abs(x[i]) > reachX || Math.abs(y[i]) > reachY) outside++
  return outside
}
