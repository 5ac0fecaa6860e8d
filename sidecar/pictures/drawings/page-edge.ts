// The page of a drawing cuts off what reaches beyond it. Some files have a page that misses most of what was drawn.
import {
  type Box,
  boxExpanded,
  boxHeight,
  boxRing,
  boxUnion,
  boxWidth,
  pointsBox,
} from '../../../src/shared/geometry/box'
import { pointsTransformed } from '../../../src/shared/geometry/transform'
import type { Figure } from './drawn-figures'
import type { Viewport } from './transforms'

/** How far a stroke reaches beyond its line, in widths; only points as sharp as needles reach farther. */
const STROKE_REACH = 1

/** The box round a figure with its stroke, in the units of the drawing. */
export function figureBox({ path, transform, stroke, style }: Figure): Box | null {
  const [minX, minY, maxX, maxY] = path.getBounds()
  const beyond = stroke ? (Number.parseFloat(style['stroke-width']) || 0) * STROKE_REACH : 0
  const box = boxExpanded({ minX, minY, maxX, maxY }, beyond)
  return pointsBox(pointsTransformed(boxRing(box), transform))
}

/** Of less than this the page shows hardly anything. */
const HARDLY = 0.25

/** Of more than this the page shows as good as all. */
const NEARLY_ALL = 0.75
/** What fills so much of a page that cuts nothing is a drawing of its own: others were left beside it. */
const FILLED = 0.5

const areaOf = (box: Box): number => Math.max(0, boxWidth(box)) * Math.max(0, boxHeight(box))

/** Whether a page shows hardly anything of most figures, nor of all together, and no drawing of its own. */
export function isMostlyOutside(figures: readonly Figure[], { x, y, width, height }: Viewport): boolean {
  let [all, seen, missed, count] = [0, 0, 0, 0]
  const whole: Box[] = []
  let isCut = false
  for (const figure of figures) {
    const box = figureBox(figure)
    const area = box && areaOf(box)
    if (!area || !(figure.fill || figure.stroke)) continue
    const inside = areaOf({
      minX: Math.max(box.minX, x),
      minY: Math.max(box.minY, y),
      maxX: Math.min(box.maxX, x + width),
      maxY: Math.min(box.maxY, y + height),
    })
    count++
    all += area
    seen += inside
    if (inside < HARDLY * area) missed++
    if (inside > NEARLY_ALL * area) whole.push(box)
    else if (inside) isCut = true
  }
  const shown = boxUnion(whole)
  const isOwnDrawing = shown && !isCut && areaOf(shown) > FILLED * width * height
  return 2 * missed > count && seen < HARDLY * all && !isOwnDrawing
}
