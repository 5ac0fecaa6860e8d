import type { Box } from '../../../shared/geometry/box'
import { hexToLab } from '../../../shared/threads/colour'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/pen'
import { useCanvasTheme } from '../theme'

/** How far the grid reaches at least from the hoop's corner, in document units. */
const LEAST_REACH = 4000
/** Over fabric a hint of a grid is enough, whatever the theme of the window. */
const ON_FABRIC = { grid: 0.07, axis: 0.16 }
const DARK_CLOTH = 50
/** Where lines would stand closer than this, only every fifth or tenth is drawn. */
const CLOSEST_PX = 7

interface GridProps {
  /** From line to line, in document units. */
  step: number
  /** The colour of the cloth that it lies on. */
  fabric?: string
  /** What it covers however large that is. */
  hoop?: Box
}

export function Grid({ step, fabric, hoop }: GridProps) {
  const reach = Math.max(LEAST_REACH, ...(hoop ? Object.values(hoop).map(Math.abs) : []))
  const theme = useCanvasTheme()
  const { grid, axis } = fabric ? shadeOn(fabric) : theme
  return (
    <Painted
      name="canvas-grid"
      paint={(pen) => {
        const sparse = [1, 5, 10, 50, 100].find((times) => step * times * pen.scale >= CLOSEST_PX) ?? 100
        strokeLines(pen, grid, linePlaces(step * sparse, reach), reach)
        strokeLines(pen, axis, [0], reach)
      }}
    />
  )
}

function shadeOn(fabric: string) {
  const { grid, axis } = ON_FABRIC
  const shade = hexToLab(fabric).L < DARK_CLOTH ? '255 255 255' : '0 0 0'
  return { grid: `rgb(${shade} / ${grid})`, axis: `rgb(${shade} / ${axis})` }
}

function linePlaces(step: number, reach: number): number[] {
  const count = Math.floor(reach / step)
  return Array.from({ length: 2 * count + 1 }, (_, i) => (i - count) * step)
}

/** Upright and level lines, each one exactly on a row of pixels. */
function strokeLines(
  { context, scale }: Pen,
  colour: string,
  places: readonly number[],
  reach: number,
): void {
  const { a, e, f } = context.getTransform()
  const width = Math.max(1, Math.round(a / scale))
  const on = (place: number, offset: number) => Math.round(place * a + offset - width / 2)
  const [left, right] = [-reach, reach].map((x) => on(x, e))
  const [top, bottom] = [-reach, reach].map((y) => on(y, f))
  context.save()
  context.resetTransform()
  context.fillStyle = colour
  for (const place of places) {
    context.fillRect(on(place, e), top, width, bottom - top)
    context.fillRect(left, on(place, f), right - left, width)
  }
  context.restore()
}
