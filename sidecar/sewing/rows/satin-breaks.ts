// Where the long stitches of a satin are cut.
import { satinCut, staggerOf } from '../thread'
import type { RowBreaks } from './back-and-forth'

/**
 * The needle points lie on their row: only its last parts lean towards the next one. Along a whole row that leans, cloth would
 * show as a long light seam.
 */
export const satinBreaks =
  (longest: number): RowBreaks =>
  (row, from, to, into) => {
    const length = to - from
    if (length <= longest) return 0
    const { parts, shift } = satinCut(length, longest, staggerOf(row))
    for (let i = 1; i < parts; i++) into[i - 1] = from + (length * (i + shift)) / parts
    return parts - 1
  }
