import { expect, it, vi } from 'vitest'
import { View } from './view'

it.each(['Macintosh', 'Windows'])('a pinch zooms as far as the fingers go: %s', async (userAgent) => {
  vi.resetModules()
  vi.stubGlobal('navigator', { userAgent })
  const { followWheel } = await import('./wheel')
  const view = new View({ content: () => ({ minX: 0, minY: 0, maxX: 200, maxY: 200 }) })
  view.setSize({ width: 256, height: 256 })
  const frame = Object.assign(new EventTarget(), { getBoundingClientRect: () => ({ left: 0, top: 0 }) })
  followWheel(frame as unknown as HTMLElement, view)
  // The browser tells of fingers that go twice as far apart little by little, in hundredths of a logarithm.
  const turn = { ctrlKey: true, deltaY: (-100 * Math.log(2)) / 50, clientX: 0, clientY: 0 }
  for (let i = 0; i < 50; i++) frame.dispatchEvent(Object.assign(new Event('wheel'), turn))
  expect(view.transform.scale).toBeCloseTo(2)
})
