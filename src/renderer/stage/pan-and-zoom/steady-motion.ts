// Keeps the view moving smoothly over a design that takes long to draw: meanwhile, a picture of it is moved and zoomed.
// Once the view rests, the design is drawn sharp again.
import type Konva from 'konva'
import { type Box, boxContainsBox } from '../../../shared/geometry/box'
import { designPixelRatio } from '../../theme/ui-zoom'
import type { View } from './view'

const REST_MS = 120
/** A frame that took longer was not smooth. */
const SLOW_FRAME_MS = 24
/**
 * How far the picture reaches beyond each edge of the view, as a share of it, and how sharp it is. While the user zooms out
 * it must reach far, and will soon be small enough to look sharp.
 */
const CLOSE = { margin: 0.3, detail: 1 }
const WIDE = { margin: 0.8, detail: 0.6 }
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

/** `subject` answers what is shown: another one doesn't move into view, it is drawn at once. */
export function steadyMotion(group: Konva.Group, view: View, subject?: () => unknown): () => void {
  let shown = subject?.()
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

  const takePicture = ({ margin, detail }: typeof CLOSE) => {
    const { minX, minY, maxX, maxY } = view.visible
    const width = (maxX - minX) * (1 + 2 * margin)
    const height = (maxY - minY) * (1 + 2 * margin)
    const x = minX - (maxX - minX) * margin
    const y = minY - (maxY - minY) * margin
    picture = {
      box: { minX: x, minY: y, maxX: x + width, maxY: y + height },
      scale: view.transform.scale * detail,
    }
    group.clearCache()
    group.cache({ x, y, width, height, pixelRatio: picture.scale * designPixelRatio() })
  }

  const move = (scaleBefore: number) => {
    clearTimeout(timer)
    const before = shown
    shown = subject?.()
    if (shown !== before) {
      picture = null
      group.clearCache()
      // A picture that is taken before the next drawing would still show what was there before.
      isSlow = false
      return
    }
    timer = setTimeout(rest, REST_MS)
    if (!isSlow) {
      nextFrame((ms) => {
        isSlow ||= ms > SLOW_FRAME_MS
      })
      return
    }
    const { scale } = view.transform
    const serves = picture && boxContainsBox(picture.box, view.visible) && scale / picture.scale < COARSEST
    if (!serves) takePicture(scale < scaleBefore ? WIDE : CLOSE)
  }

  const stop = view.state.subscribe(
    ({ transform }, { transform: before }) => transform !== before && move(before.scale),
  )
  return () => {
    stop()
    clearTimeout(timer)
    group.clearCache()
  }
}
