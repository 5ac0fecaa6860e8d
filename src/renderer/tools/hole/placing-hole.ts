import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import {
  DEFAULT_ROUNDING,
  FIGURES,
  inBox,
  type PlacedBox,
  roundedBox,
} from '../../../shared/geometry/figures'
import type { Point } from '../../../shared/geometry/point'
import { setSelection } from '../../document/selection'
import { takeUp } from '../../tool-kit/current-state'
import { endsWithout } from '../../tool-kit/ends-without'
import type { ToolState } from '../../tool-kit/tool-state'
import { DEFAULT_HALF_SIZE, draggedBox } from '../drag-out/dragged-box'
import { clickedOut, type DragOut, draggingOut } from '../drag-out/dragging-out'
import { cutHole } from './cut-hole'

interface HolePreset {
  readonly outline: keyof typeof FIGURES | 'roundedBox'
  readonly curved?: true
  /** As wide as high, however it is dragged out. */
  readonly regular?: true
  /** Fills whatever box is dragged out; a click makes it wider than high. */
  readonly wide?: true
}

/** The ready shapes of a hole, in the order of their buttons; their names stand in the catalogue under app.holePresets. */
export const HOLE_PRESETS = {
  circle: { outline: 'circle', curved: true, regular: true },
  oval: { outline: 'circle', curved: true, wide: true },
  square: { outline: 'square', regular: true },
  rectangle: { outline: 'square', wide: true },
  roundedRect: { outline: 'roundedBox', curved: true, wide: true },
  triangle: { outline: 'triangle' },
  diamond: { outline: 'diamond' },
  star: { outline: 'star' },
  heart: { outline: 'heart', curved: true },
} as const satisfies Readonly<Record<string, HolePreset>>

export type HolePresetId = keyof typeof HOLE_PRESETS

/** A hole that is placed by a click is smaller than a shape. */
const CLICK_SHARE = 0.6
const WIDE_HEIGHT = 0.62

/** With a preset, holes are dragged out and not clicked. */
export interface PresetHoleDraft {
  readonly kind: 'presetHole'
  readonly shapeId: string
  readonly preset: HolePresetId
}

/** Takes up the tool for one object. */
export function placeHoles(shapeId: string, preset: HolePresetId): void {
  setSelection([shapeId])
  takeUp('hole', placingHole(shapeId, preset))
}

/** Every drag or click cuts a hole of this shape. */
function placingHole(shapeId: string, preset: HolePresetId): ToolState {
  const draft: PresetHoleDraft = { kind: 'presetHole', shapeId, preset }
  const ring = (dragOut: DragOut) => holeRing(HOLE_PRESETS[preset], dragOut)
  const place = (dragOut: DragOut) => cutHole(shapeId, ring(dragOut))
  return {
    draft,
    press: (pointer) =>
      draggingOut(pointer, {
        outlines: (dragOut) => [{ points: ring(dragOut) }],
        place,
      }),
    click(click) {
      if (!click.isDouble) place(clickedOut(click))
    },
    cancel: () => 'select',
    ...endsWithout(shapeId),
  }
}

function holeRing(preset: HolePreset, { from, to, shift, isDrag }: DragOut): Point[] {
  const { regular, wide } = preset
  const half = CLICK_SHARE * DEFAULT_HALF_SIZE
  const box = isDrag
    ? draggedBox(from, to, !!wide || (shift && !regular))
    : { centre: from, halfWidth: half, halfHeight: wide ? WIDE_HEIGHT * half : half }
  return holeOutline(preset, box)
}

export function holeOutline({ outline, curved }: HolePreset, box: PlacedBox): Point[] {
  const ring = outline === 'roundedBox' ? roundedBox(box, DEFAULT_ROUNDING) : inBox(box, FIGURES[outline])
  return curved ? smoothCurvedOutline(ring, true) : ring
}
