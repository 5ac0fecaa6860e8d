// Stitches as they are drawn: runs of thread from needle point to needle point. Needle points stand as x, y, x, y …, in
// document units; stitch i leads from point i - 1 to point i.

/** A longer step is a move of the machine, not a stitch. */
export const JUMP_BREAK = 200

/** How wide thread lies on the cloth, in document units. Borders are sewn over an edge and stand out a little. */
export const THREAD_WIDTH_BODY = 3.8
export const THREAD_WIDTH_BORDER = 4.4

/** A longer run is thinned out before it is drawn. */
export const MAX_PREVIEW_STITCHES = 60_000

export interface ThreadRun {
  readonly needles: Float64Array
  readonly width: number
  /** The height of the foam under it, in millimetres. */
  readonly foamMm: number
}

interface SewnStitches {
  readonly stitches: Float64Array
  readonly underlayCount: number
  readonly borderStitches: Float64Array
  readonly runBreaks?: readonly number[]
  readonly borderBreaks?: readonly number[]
}

/** What is seen of an object's stitches: the cover of its body, then its border. Nothing is drawn across a break. */
export function threadRuns(sewn: SewnStitches, foamMm = 0): ThreadRun[] {
  const { stitches, underlayCount, borderStitches, runBreaks = [], borderBreaks = [] } = sewn
  const body = pieces(stitches, underlayCount, runBreaks)
  const border = pieces(borderStitches, 0, borderBreaks)
  // Only a satin that is sewn in one go stands on foam.
  const isRaised = body.length === 1 && border.length <= 1
  return [
    ...body.map((needles) => ({ needles, width: THREAD_WIDTH_BODY, foamMm: isRaised ? foamMm : 0 })),
    ...border.map((needles) => ({ needles, width: THREAD_WIDTH_BORDER, foamMm: 0 })),
  ]
}

function pieces(needles: Float64Array, first: number, breaks: readonly number[]): Float64Array[] {
  const count = needles.length / 2
  const cuts = [...new Set(breaks)].filter((cut) => cut > first && cut < count).sort((a, b) => a - b)
  return [first, ...cuts].flatMap((start, piece) => {
    const end = cuts[piece] ?? count
    return end - start < 2 ? [] : [previewStitches(needles.subarray(start * 2, end * 2))]
  })
}

/** Thins out a run that has more needle points than can be drawn, evenly; its last point stays. */
export function previewStitches(needles: Float64Array, most = MAX_PREVIEW_STITCHES): Float64Array {
  const count = needles.length / 2
  if (count <= most) return needles
  const every = Math.ceil(count / most)
  const kept = Math.ceil(count / every)
  const keepsLast = (count - 1) % every === 0
  const thinned = new Float64Array((kept + (keepsLast ? 0 : 1)) * 2)
  for (let i = 0; i < kept; i++) {
    thinned[i * 2] = needles[i * every * 2]
    thinned[i * 2 + 1] = needles[i * every * 2 + 1]
  }
  thinned.set(needles.subarray(-2), thinned.length - 2)
  return thinned
}
