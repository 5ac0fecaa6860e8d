// Keeps a stage as large as its place in the window, and as sharp as the screen, and has it drawn in its view.
import { designPixelRatio } from '../../theme/ui-zoom'
import { Konva } from '../konva'
import type { View } from './view'

export function followView(stage: Konva.Stage, frame: HTMLElement, view: View): () => void {
  const show = () => {
    const { scale, x, y } = view.transform
    stage.setAttrs({ scaleX: scale, scaleY: scale, x, y })
  }
  const measure = () => view.setSize({ width: frame.clientWidth, height: frame.clientHeight })
  const resized = new ResizeObserver(measure)
  resized.observe(frame)
  measure()
  show()
  const stops = [
    view.state.subscribe(({ transform }, before) => transform !== before.transform && show()),
    followPixelRatio(() => {
      Konva.pixelRatio = designPixelRatio()
      for (const layer of stage.getLayers()) layer.getCanvas().setPixelRatio(Konva.pixelRatio)
      stage.batchDraw()
    }),
    () => resized.disconnect(),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}

/** Another screen may have finer pixels. */
function followPixelRatio(changed: () => void): () => void {
  let query: MediaQueryList
  const listen = () => {
    query = matchMedia(`(resolution: ${designPixelRatio()}dppx)`)
    query.addEventListener('change', next, { once: true })
  }
  const next = () => {
    changed()
    listen()
  }
  listen()
  return () => query.removeEventListener('change', next)
}
