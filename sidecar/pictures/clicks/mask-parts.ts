// The connected parts of a mask, found by the runs of its rows: large areas have few of them.
import type { MaskRuns } from '../../../src/shared/tracing/traced/clicked-area'

export interface MaskParts {
  /** In pixels, the largest first. */
  readonly areas: readonly number[]
  /** 1 for each pixel of the largest part, with a clear margin round the mask's box. */
  readonly largest: Bitmap
}

/** In pixels: whoever looks round a pixel needn't ask where the bitmap ends. */
export const MARGIN = 2

export interface Bitmap {
  readonly width: number
  readonly height: number
  readonly pixels: Uint8Array
}

/** Pixels that touch by their corners only are joined, too: thin slanting lines are made of them. */
export function maskParts({ w, h, runs }: MaskRuns): MaskParts {
  const spans = rowSpans(runs, w)
  const parents = Int32Array.from(spans.rows.keys())
  const root = (span: number): number => {
    while (parents[span] !== span) {
      parents[span] = parents[parents[span]]
      span = parents[span]
    }
    return span
  }
  let above = 0
  for (let span = 0; span < spans.rows.length; span++) {
    const row = spans.rows[span]
    while (
      spans.rows[above] < row - 1 ||
      (spans.rows[above] === row - 1 && spans.ends[above] < spans.starts[span])
    )
      above++
    for (
      let other = above;
      spans.rows[other] === row - 1 && spans.starts[other] <= spans.ends[span];
      other++
    ) {
      const [a, b] = [root(span), root(other)]
      parents[Math.max(a, b)] = Math.min(a, b)
    }
  }

  const areas = new Map<number, number>()
  for (let span = 0; span < spans.rows.length; span++) {
    const part = root(span)
    areas.set(part, (areas.get(part) ?? 0) + spans.ends[span] - spans.starts[span])
  }
  const order = [...areas].sort((a, b) => b[1] - a[1] || a[0] - b[0])
  const width = w + 2 * MARGIN
  const largest = new Uint8Array(width * (h + 2 * MARGIN))
  for (let span = 0; span < spans.rows.length; span++) {
    if (root(span) !== order[0][0]) continue
    const from = (spans.rows[span] + MARGIN) * width + MARGIN
    largest.fill(1, from + spans.starts[span], from + spans.ends[span])
  }
  return { areas: order.map(([, area]) => area), largest: { width, height: h + 2 * MARGIN, pixels: largest } }
}

/** Where each run of inside pixels starts and ends, a run for each row that it goes through. */
function rowSpans(runs: readonly number[], width: number) {
  const rows: number[] = []
  const starts: number[] = []
  const ends: number[] = []
  let at = 0
  runs.forEach((length, i) => {
    const end = at + length
    if (i % 2 === 1) {
      while (at < end) {
        const row = Math.floor(at / width)
        const rowEnd = Math.min(end, (row + 1) * width)
        rows.push(row)
        starts.push(at - row * width)
        ends.push(rowEnd - row * width)
        at = rowEnd
      }
    }
    at = end
  })
  return { rows, starts, ends }
}
