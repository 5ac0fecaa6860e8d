// Where skin goes over from one thread to the next, rows of both take turns and look like a comb. There, each cell takes the thread that
// most of what lies round it has, and the two meet along one edge.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { blurred } from './blurred'
import { NO_THREAD, type PhotoRows } from './photo-rows'

/** Dark rows are no half shades: noses, folds and beards live by them. */
const NEAR = 30
/** How far round a cell it is looked at, for stripes and for the thread that most cells have. */
const STRIPES_MM = 0.55
const REACH_MM = 0.8
/** Skin is striped where so many of the rows near by have another thread than the row above. */
const STRIPED = 0.4

/** `skin` tells which cells may change, and `tones` the colour of each thread. */
export function withoutStripes(
  labels: Uint8Array,
  { rows, columns, cellMm, rowMm }: PhotoRows,
  skin: Uint8Array,
  tones: readonly Lab[],
): void {
  const isHalfShade = (thread: number, other: number) =>
    thread !== NO_THREAD && other !== NO_THREAD && labDistance(tones[thread], tones[other]) < NEAR
  const near = (marked: (label: number, cell: number) => boolean, reachMm: number) =>
    blurred(
      Float32Array.from(labels, (label, cell) => (marked(label, cell) ? 1 : 0)),
      columns,
      rows,
      Math.round(reachMm / cellMm),
      Math.round(reachMm / rowMm),
    )
  const turns = near((label, cell) => {
    const above = labels[cell - columns] ?? NO_THREAD
    return label !== above && isHalfShade(label, above)
  }, STRIPES_MM)
  const isStriped = skin.map((isSkin, cell) => (isSkin && turns[cell] >= STRIPED ? 1 : 0))
  if (!isStriped.includes(1)) return
  const usual = new Uint8Array(labels.length).fill(NO_THREAD)
  const most = new Float32Array(labels.length)
  for (const thread of tones.keys()) {
    near((label) => label === thread, REACH_MM).forEach((share, cell) => {
      if (share <= most[cell]) return
      most[cell] = share
      usual[cell] = thread
    })
  }
  isStriped.forEach((striped, cell) => {
    if (striped && isHalfShade(labels[cell], usual[cell])) labels[cell] = usual[cell]
  })
}
