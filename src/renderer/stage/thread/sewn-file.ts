/*
 * Cuts a machine file's flat coordinates into one record per run, two numbers to a needle point:
 * start 3 and count 2 give a view of numbers 6 to 9.
 */
import type { StitchFileView } from '../../../bridge/machine-files'
import { remembered } from '../../../shared/remembered'
import type { SewnObject } from './sewn-object'

const NOTHING = new Float64Array(0)

/** A machine file that is looked at, run by run. */
export const sewnFile = remembered(({ stitches, runs }: StitchFileView): readonly SewnObject[] =>
  runs.map(({ color, start, count }) => ({
    color,
    stitches: {
      stitches: stitches.subarray(start * 2, (start + count) * 2),
      underlayCount: 0,
      borderStitches: NOTHING,
    },
  })),
)
