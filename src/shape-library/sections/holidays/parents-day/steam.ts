import { k, stroke } from '../../../drawing'

/** Steam that rises in a curl. */
export const curl = (x: number, y: number, length: number) =>
  stroke(3.2, k`0 0, 3 ${-0.25 * length}, 0 ${-0.5 * length}, -3 ${-0.75 * length}, 0 ${-length}`.at(x, y))
