import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { getDesign, openDesigns } from '../document/open-designs'
import { NO_INSETS, screenPoint } from '../stage/pan-and-zoom/transforms'
import { setUiZoom } from '../theme/ui-zoom'
import { canvasView, followCanvasView, followWindowSize, setCanvasInsets, showBeside } from './canvas-view'

vi.mock('../bridge', () => ({ appBridge: { setUiZoom: () => {} } }))

const show = (tabId: string, mm: number) =>
  openDesigns.setState({ tabId, design: { ...emptyDocument(), hoopSize: { width: mm, height: mm } } })

it('fits the hoop of each design beside the toolbars, until the user moves that design', () => {
  followCanvasView()
  canvasView.setSize({ width: 1120, height: 1120 })
  show('a', 100)
  expect(canvasView.transform).toEqual({ scale: 1, x: 60, y: 60 })
  setCanvasInsets({ top: 144, right: 0, bottom: 0, left: 0 })
  expect(canvasView.transform).toEqual({ scale: 0.9, x: 110, y: 160 })

  canvasView.panBy(10, 10)
  show('b', 50)
  expect(canvasView.transform.scale).toBe(1.8)
  show('b', 100)
  expect(canvasView.transform.scale).toBe(0.9)
  show('a', 50)
  expect(canvasView.transform).toEqual({ scale: 0.9, x: 120, y: 170 })
})

it('keeps what the user looked at in its place when the hoop changes, and the whole hoop in sight', () => {
  const leaf = (x: number) => [sampleShape({ points: [0, 100].map((dx) => ({ x: x + dx, y: x })) })]
  const choose = (mm: number) =>
    openDesigns.setState({
      tabId: 'c',
      design: { ...emptyDocument(), hoopSize: { width: mm, height: mm }, shapes: leaf(5 * mm) },
    })
  const leafOnScreen = () => screenPoint(canvasView.transform, getDesign().shapes[0].points[0])
  setCanvasInsets(NO_INSETS)
  choose(100)
  canvasView.hold()
  choose(200)
  expect(canvasView.transform).toEqual({ scale: 0.5, x: 60, y: 60 })

  canvasView.zoomTo(4, leafOnScreen())
  const before = leafOnScreen()
  for (const mm of [300, 100]) {
    choose(mm)
    expect(leafOnScreen()).toEqual(before)
  }
})

it('shows who sees the whole hoop all of it in another size of the window or the interface, and leaves another view alone', () => {
  const window = new EventTarget()
  vi.stubGlobal('window', window)
  vi.stubGlobal('document', { documentElement: { style: { setProperty: () => {} } } })
  const stop = followWindowSize()
  const canvasGets = (side: number) => {
    canvasView.setSize({ width: side, height: side })
    return canvasView.transform.scale
  }
  const resize = (side: number) => {
    window.dispatchEvent(new Event('resize'))
    return canvasGets(side)
  }
  show('d', 100)
  canvasView.hold()
  expect(resize(2120)).toBe(2)
  canvasView.hold()
  setUiZoom(1.5)
  expect(canvasGets(1120)).toBe(1)
  canvasView.zoomTo(4)
  expect(resize(2120)).toBe(4)
  stop()
  vi.unstubAllGlobals()
})

it('shows objects beside a panel that would hide them, until the panel is gone or the user moves the view', () => {
  setCanvasInsets(NO_INSETS)
  canvasView.setSize({ width: 1120, height: 1120 })
  const shapes = [sampleShape({ id: 'leaf', points: [0, 1000].map((x) => ({ x, y: x })) })]
  openDesigns.setState({
    tabId: 'd',
    design: { ...emptyDocument(), hoopSize: { width: 100, height: 100 }, shapes },
  })
  const before = canvasView.transform
  showBeside(20, ['leaf'])()
  const back = showBeside(400, ['leaf'])
  expect(screenPoint(canvasView.transform, { x: 1000, y: 0 }).x).toBeLessThan(720)
  back()
  expect(canvasView.transform).toEqual(before)
  const leave = showBeside(400, ['leaf'])
  canvasView.panBy(5, 0)
  const own = canvasView.transform
  leave()
  expect(canvasView.transform).toEqual(own)
})
