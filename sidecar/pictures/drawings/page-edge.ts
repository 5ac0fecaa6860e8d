// The page of a drawing cuts off what reaches beyond it. Some files have a page that misses most of what was drawn.
import { createCanvas } from '@napi-rs/canvas'
import { type Box, boxExpanded, boxHeight, boxUnion, boxWidth } from '../../../src/shared/geometry/box'
import { boxTransformed, transformMove, transformScale } from '../../../src/shared/geometry/transform'
import type { Figure } from './figure'
import { lengthOf } from './lengths'
import { portTransform, type Viewport, viewBoxOf } from './transforms'
import type { Element } from './xml-tree'

/** What browsers show of a drawing that tells no size. */
const USUAL_PAGE = { width: 300, height: 150 }

/** What a browser shows of a drawing, how large a pixel is there, and what percentages are shares of. All in units of the view box. */
export function shownPage({ attributes }: Element) {
  const view = viewBoxOf(attributes.get('viewBox'))
  const [width, height] = ['width', 'height'].map((name) => {
    const size = attributes.get(name)
    return size?.includes('%') ? null : lengthOf(size, 0)
  })
  const port = width && height && width > 0 && height > 0 ? { x: 0, y: 0, width, height } : null
  if (!view || !port) {
    const page = view ?? port
    return { transform: transformMove(0, 0), page, within: page ?? USUAL_PAGE, pixel: 1 }
  }
  // a page of another shape than the view box shows more than that, or stretches it
  const { a, d, e, f } = portTransform(port, attributes)
  const page = { x: -e / a, y: -f / a, width: port.width / a, height: port.height / a }
  return { transform: transformScale(1, d / a), page, within: view, pixel: 1 / a }
}

/** The box round a figure with its stroke, in the units of the drawing. Only points as sharp as needles reach farther than its width. */
export function figureBox({ path, transform, stroke, style }: Figure): Box | null {
  const [minX, minY, maxX, maxY] = path.getBounds()
  const beyond = stroke ? Number.parseFloat(style['stroke-width']) || 0 : 0
  const box = boxExpanded({ minX, minY, maxX, maxY }, beyond)
  return boxTransformed(box, transform)
}

/** Of less than this the page shows hardly anything. */
const HARDLY = 0.25

/** Of more than this the page shows as good as all. */
const NEARLY_ALL = 0.75
/** What fills so much of a page that cuts nothing is a drawing of its own: others were left beside it. */
const FILLED = 0.5

const areaOf = (box: Box): number => Math.max(0, boxWidth(box)) * Math.max(0, boxHeight(box))

/** The side of the small picture that tells whether anything is seen, in pixels. */
const GLANCE = 32

/** The box of a figure may reach into the page although all its parts lie round it. */
function isSeen({ path, transform, fill, stroke, style }: Figure, page: Viewport): boolean {
  const context = createCanvas(GLANCE, GLANCE).getContext('2d')
  context.scale(GLANCE / page.width, GLANCE / page.height)
  context.translate(-page.x, -page.y)
  context.transform(transform.a, transform.b, transform.c, transform.d, transform.e, transform.f)
  context.lineWidth = Number.parseFloat(style['stroke-width']) || 1
  if (fill) context.fill(path)
  if (stroke) context.stroke(path)
  return context.getImageData(0, 0, GLANCE, GLANCE).data.some((value) => value > 0)
}

/** Whether a page shows hardly anything of most figures, nor of all together, and no drawing of its own. */
export function isMostlyOutside(figures: readonly Figure[], page: Viewport): boolean {
  const { x, y, width, height } = page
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
    else if (inside && !isCut) isCut = isSeen(figure, page)
  }
  const shown = boxUnion(whole)
  const isOwnDrawing = shown && !isCut && areaOf(shown) > FILLED * width * height
  return 2 * missed > count && seen < HARDLY * all && !isOwnDrawing
}
