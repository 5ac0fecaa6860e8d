// How fast the stitches of a large design are painted as thread, and how smoothly they are panned, zoomed and played: on
// real stitches, in the real window.
import { sewObject } from '../sidecar/sewing/sew-object'
import type { SewnObject } from '../src/renderer/stage/thread/sewn-object'
import type { Shape } from '../src/shared/document/shape'
import type { Point } from '../src/shared/geometry/point'
import { reportTimes } from './measure'
import { sampleBlock, sampleBorder, sampleColumn } from './sewing/sample-shapes'
import { sampleColumns, sampleOutlines } from './sewing/samples'
import type { ThreadBench, ThreadTimes } from './thread-page/operations'
import { runInWindow } from './window-page'

const RUNS = 5
const OBJECTS = 300
const PER_ROW = 20
const COLOURS = ['#b22234', '#f2c14e', '#1f4e8c', '#2e7d4f', '#20202a', '#f5f3ee', '#c95f9a']

const samples = [
  sampleBlock(sampleOutlines.circle, 'fill'),
  sampleColumn(sampleColumns.arc),
  sampleColumn(sampleColumns.wave),
  sampleBorder(sampleOutlines.leaf, 'satin'),
  sampleColumn(sampleColumns.letterStroke),
  sampleBlock(sampleOutlines.letterB, 'fill'),
]

function movedBy(shape: Shape, dx: number, dy: number): Shape {
  const move = ({ x, y }: Point) => ({ x: x + dx, y: y + dy })
  const holes = shape.holes?.map((hole) => hole.map(move))
  return { ...shape, points: shape.points.map(move), ...(holes && { holes }) }
}

const design = Array.from({ length: OBJECTS }, (_, i): SewnObject => {
  const place = { x: (i % PER_ROW) * 150, y: Math.floor(i / PER_ROW) * 130 }
  const { body, underSewn, border } = sewObject(movedBy(samples[i % samples.length], place.x, place.y))
  return {
    color: COLOURS[i % COLOURS.length],
    stitches: {
      stitches: body,
      underlayCount: underSewn,
      borderStitches: border?.needles ?? new Float64Array(0),
      borderBreaks: border?.breaks,
    },
  }
})
const points = design.reduce(
  (sum, { stitches }) => sum + (stitches.stitches.length + stitches.borderStitches.length) / 2,
  0,
)

const windows: ThreadTimes[] = []
for (let run = 0; run < RUNS; run++) {
  windows.push(
    await runInWindow<ThreadBench, ThreadTimes>({
      entry: 'bench/thread-page/page.ts',
      workers: { 'thread-worker.js': 'src/renderer/stage/thread/painting-worker.ts' },
      width: 1920,
      height: 1080,
      handlers: (done) => ({ design: () => design, done }),
    }),
  )
}
const all = (times: (window: ThreadTimes) => number | readonly number[]) => windows.flatMap(times)

reportTimes(
  `first picture of ${OBJECTS} objects, ${points} needle points`,
  all(({ firstPicture }) => firstPicture),
)
reportTimes(
  'sharp again after another zoom',
  all(({ zoomed }) => zoomed),
)
reportTimes(
  'one object painted anew after a nudge',
  all(({ nudge }) => nudge),
)
for (const work of Object.keys(windows[0].frames)) {
  reportTimes(
    `a frame, ${work}`,
    all(({ frames }) => frames[work]),
  )
}
