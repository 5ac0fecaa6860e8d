// Keeps the view moving smoothly over a design that takes long to draw: meanwhile, a picture of it is moved and zoomed.
// Once the view rests, the design is drawn sharp again.
import type Konva from 'konva'
import { type Box, boxContainsBox, boxExpanded, boxHeight, boxWidth } from '../../../shared/geometry/box'
import { designPixelRatio } from '../../theme/ui-zoom'
import { visibleBox } from './transforms'
import { getCanvasSize, getView, view } from './view'

const REST_MS = 120
/** A frame that took longer was not smooth. */
const SLOW_FRAME_MS = 24
/** The picture reaches so far beyond each edge of the view, as a share of its longer side. */
const MARGIN = 0.25
/** Zoomed farther in, the picture would look too coarse. */
const COARSEST = 2.2

interface Picture {
  readonly box: Box
  readonly scale: number
}

/** Tells how long the next frame takes, drawing included. */
function nextFrame(tell: (ms: number) => void): void {
  requestAnimationFrame((drawn) => requestAnimationFrame((next) => tell(next - drawn)))
}

export function steadyMotion(group: Konva.Group): () => void {
  let picture: Picture | null = null
  let isSlow = false
  let timer: ReturnType<typeof setTimeout> | undefined

  const rest = () => {
    picture = null
    group.clearCache()
    group.getLayer()?.batchDraw()
    nextFrame((ms) => {
      isSlow = ms > SLOW_FRAME_MS
    })
  }

  const takePicture = () => {
    const { scale } = getView()
    const seen = visibleBox(getView(), getCanvasSize())
    const box = boxExpanded(seen, MARGIN * Math.max(boxWidth(seen), boxHeight(seen)))
    picture = { box, scale }
    group.clearCache()
    const place = { x: box.minX, y: box.minY, width: boxWidth(box), height: boxHeight(box) }
    group.cache({ ...place, pixelRatio: scale * designPixelRatio() })
  }

  const move = () => {
    clearTimeout(timer)
    timer = setTimeout(rest, REST_MS)
    if (!isSlow) {
      nextFrame((ms) => {
        isSlow ||= ms > SLOW_FRAME_MS
      })
      return
    }
    const { scale } = getView()
    const serves =
      picture &&
      boxContainsBox(picture.box, visibleBox(getView(), getCanvasSize())) &&
      scale / picture.scale < COARSEST
    if (!serves) takePicture()
  }

  const stop = view.subscribe(({ transform }, before) => transform !== before.transform && move())
  return () => {
    stop()
    clearTimeout(timer)
    group.clearCache()
  }
}
