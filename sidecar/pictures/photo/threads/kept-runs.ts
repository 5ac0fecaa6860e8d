// The runs of all rows without those that are hardly seen: each would cost a cut, or a change of thread.
import { labDistance } from '../../../../src/shared/threads/colour'
import type { PhotoRows } from '../light/photo-rows'
import type { ChosenThread } from './chosen-threads'
import { removeLoneRows } from './lone-rows'
import { type RowRun, rowRuns } from './row-runs'
import { hardlySeen, removeSpecks } from './specks'

/** A spot that shows less is not worth a cut: its millimetres of thread times their steps of colour from what lies beside them. */
const SPECK = 130
/** How many times more it shows in the features of a face: a few stitches are the white of an eye, or the line between lips. */
const FEATURE_SPECK = 4
/** Nor a thread worth its change that shows less: its share of the photo times its steps of colour from the next one. */
const HARDLY_SEEN = 0.03
/** How long a row is at most that looks like a squiggle by itself on skin. */
const LONE_ROW_MM = 4

/** In portraits, how much of each cell is what. */
export interface KeptCells {
  /** Skin whose few shades aren't missed. */
  readonly plainSkin?: Float32Array
  /** Eyes, brows, nostrils and lips. */
  readonly features?: Float32Array
}

/** Their cells get the labels of the threads that take their place. `calm` tells what quiet rows count against detail. */
export function keptRuns(
  { columns, cellMm, inside }: PhotoRows,
  labels: Uint8Array,
  threads: readonly ChosenThread[],
  shortest: number,
  calm: number,
  { plainSkin, features }: KeptCells,
): readonly RowRun[] {
  const steps = (a: number, b: number) => labDistance(threads[a].lab, threads[b].lab)
  let runs = rowRuns(labels, columns, shortest)
  if (plainSkin && removeLoneRows(labels, columns, runs, LONE_ROW_MM / cellMm, steps, plainSkin)) {
    runs = rowRuns(labels, columns, shortest)
  }
  const area = inside.reduce((sum, value) => sum + value, 0)
  const leftOut = hardlySeen(threads, runs, HARDLY_SEEN * calm * area)
  const difference = (a: number, b: number) => (leftOut.has(b) ? Infinity : steps(a, b))
  const shown = new Float32Array(labels.length).map((_, cell) =>
    features ? 1 + (FEATURE_SPECK - 1) * features[cell] : 1,
  )
  const isTidy = !removeSpecks(labels, columns, runs, (SPECK * calm) / cellMm, leftOut, difference, shown)
  return isTidy ? runs : rowRuns(labels, columns, shortest)
}
