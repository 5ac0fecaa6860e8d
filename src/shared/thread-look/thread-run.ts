// Stitches as they are drawn: runs of thread from needle point to needle point. Needle points stand as x, y, x, y …, in
// document units; stitch i leads from point i - 1 to point i.
import { THREAD_WIDTH_BODY, THREAD_WIDTH_BORDER } from '../threads/thread-width'

/**
 * In rows side by side, or as a lone line, to and fro as it may lead. A tie is a short line that is pulled tight: it vanishes in
 * thread of its own colour.
 */
export type Laid = 'rows' | 'satin' | 'line' | 'tie'

export const isLine = ({ laid }: Pick<ThreadRun, 'laid'>): boolean => laid === 'line' || laid === 'tie'

export interface ThreadRun {
  readonly needles: Float64Array
  /** Which needle point of the whole object its first one is. */
  readonly first: number
  readonly width: number
  /** The height of the foam under it, in millimetres. */
  readonly foamMm: number
  /** How it is known to be sewn. A run that doesn't tell shows it by its needle points alone, and not always. */
  readonly laid?: Laid
}

/** How far one needle point lies from another. `Math.hypot` would take much longer. */
export function needleDistance(needles: Float64Array, from: number, to: number): number {
  const x = needles[to * 2] - needles[from * 2]
  const y = needles[to * 2 + 1] - needles[from * 2 + 1]
  return Math.sqrt(x * x + y * y)
}

interface SewnStitches {
  readonly stitches: Float64Array
  readonly underlayCount: number
  readonly borderStitches: Float64Array
  readonly runBreaks?: readonly number[]
  readonly borderBreaks?: readonly number[]
}

/** What is seen of an object's stitches: the cover of its body, then its border. Nothing is drawn across a break. */
export function threadRuns(
  sewn: SewnStitches,
  { foamMm = 0, laid }: Partial<Pick<ThreadRun, 'foamMm' | 'laid'>> = {},
): ThreadRun[] {
  const { stitches, underlayCount, borderStitches, runBreaks = [], borderBreaks = [] } = sewn
  const body = pieces(stitches, underlayCount, runBreaks)
  const border = pieces(borderStitches, 0, borderBreaks)
  // Only a satin that is sewn in one go stands on foam.
  const isRaised = body.length === 1 && border.length <= 1
  return [
    ...body.map((piece) => ({ ...piece, width: THREAD_WIDTH_BODY, foamMm: isRaised ? foamMm : 0, laid })),
    ...border.map(({ needles, first }) => ({
      needles,
      first: first + stitches.length / 2,
      width: THREAD_WIDTH_BORDER,
      foamMm: 0,
    })),
  ]
}

/** What is sewn beneath the cover, up to its first needle point. It is seen where the cover leaves a gap. */
export function underSewnRuns({ stitches, underlayCount, runBreaks = [] }: SewnStitches): ThreadRun[] {
  if (!underlayCount) return []
  const beneath = pieces(stitches.subarray(0, (underlayCount + 1) * 2), 0, runBreaks)
  return beneath.map((piece) => ({ ...piece, width: THREAD_WIDTH_BODY, foamMm: 0, laid: 'line' }))
}

function pieces(
  needles: Float64Array,
  from: number,
  breaks: readonly number[],
): Pick<ThreadRun, 'needles' | 'first'>[] {
  const count = needles.length / 2
  const cuts = [...new Set(breaks)].filter((cut) => cut > from && cut < count).sort((a, b) => a - b)
  return [from, ...cuts].flatMap((first, piece) => {
    const end = cuts[piece] ?? count
    return end - first < 2 ? [] : [{ needles: needles.subarray(first * 2, end * 2), first }]
  })
}
