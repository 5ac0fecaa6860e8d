// A design of 200,000 stitches on its way from the main process to the window, through the real browser.
import { type BridgeBench, COLOURS, STITCHES } from './bridge-page/operations'
import { reportTimes } from './measure'
import { runInWindow } from './window-page'

/** One run of needle points for each colour, as the engine gives them. */
const runs = Array.from({ length: COLOURS }, (_, colour) => ({
  colour: `#${colour.toString(16).padStart(6, '0')}`,
  points: Float64Array.from({ length: (2 * STITCHES) / COLOURS }, (_, index) => index * 0.37),
}))

const times = await runInWindow<BridgeBench, Record<string, number[]>>({
  entry: 'bench/bridge-page/page.ts',
  width: 1000,
  height: 700,
  handlers: (done) => ({
    ping: () => null,
    asTypedArrays: () => runs,
    asRecords: () =>
      runs.map(({ colour, points }) => ({
        colour,
        points: Array.from({ length: points.length / 2 }, (_, at) => ({
          x: points[2 * at],
          y: points[2 * at + 1],
        })),
      })),
    done,
  }),
})

reportTimes('a request without content, there and back', times.ping)
reportTimes('200,000 stitches as typed arrays', times.asTypedArrays)
reportTimes('200,000 stitches as records, for comparison', times.asRecords)
