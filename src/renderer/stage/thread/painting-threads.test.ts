import { expect, it, vi } from 'vitest'
import { offerJobs, type PaintingJob } from './painting-threads'

/** The widths of the pictures in the order in which a single thread begins them. */
const begun: number[] = []
let finish = () => {}

vi.stubGlobal('navigator', { hardwareConcurrency: 1 })
vi.stubGlobal(
  'Worker',
  class {
    onmessage = (_: object) => {}
    postMessage({ viewport }: PaintingJob) {
      begun.push(viewport.width)
      finish = () => this.onmessage({ data: null })
    }
    terminate() {}
  },
)

/** Wants one picture after the other. */
function offer(widths: number[], isSmall = false) {
  const next = (): PaintingJob | null => {
    const width = widths.shift()
    if (!width) return null
    const scene = { objects: [], look: 'realistic' as const, lastNeedle: 0 }
    return { scene, viewport: { left: 0, top: 0, scale: 1, width, height: 1 }, pixelRatio: 1, done() {} }
  }
  return offerJobs(next, { isSmall })
}

it('paints the uppermost canvas first, and small pictures when no canvas waits', () => {
  const offers = [offer([1, 2, 4]), offer([11, 12], true), offer([3]), offer([13], true)]
  for (let i = 0; i < 7; i++) finish()
  // The second was at hand already when the third was offered.
  expect(begun).toEqual([1, 2, 3, 4, 11, 12, 13])
  for (const takeBack of offers) takeBack()
})
