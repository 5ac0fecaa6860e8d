// How smoothly the canvas moves a design of 300 objects and 150,000 stitches, through the real browser.
import type { CanvasBench, FrameTimes } from './canvas-page/operations'
import { reportTimes } from './measure'
import { runInWindow } from './window-page'

const frames = await runInWindow<CanvasBench, FrameTimes>({
  entry: 'bench/canvas-page/page.tsx',
  workers: { 'thread-worker.js': 'src/renderer/stage/thread/painting-worker.ts' },
  width: 1920,
  height: 1080,
  handlers: (done) => ({ done, sewnBackwards: () => [], connectorRuns: () => ({}) }),
})

for (const [work, times] of Object.entries(frames)) reportTimes(`a frame, ${work}`, times)
