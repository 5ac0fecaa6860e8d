import { k, type Piece } from '../../drawing'

export interface Build {
  /** By how much the leg is longer; the foot keeps its height. */
  readonly tall?: number
  readonly wide?: number
  readonly foot?: number
}

/** A leg that is drawn about its middle, standing on y = 0, at another place and of another build. */
export const legAt = (run: Piece, x: number, { tall = 1, wide = 1, foot = 6 }: Build = {}): Piece =>
  run.moved((node) => ({
    x: x + wide * node.x,
    y: node.y > -foot ? node.y : -foot + tall * (node.y + foot),
  }))

export type LegPair = (first: number, second: number, build?: Build) => Piece

/** Both forelegs, the near one first. */
export const forelegsOf =
  (run: Piece): LegPair =>
  (near, far, build) =>
    k`${legAt(run, near, build)}, ${legAt(run, far, build).nodes.slice(1)}`

/** Both hind legs, the far one first; where the belly ends in the leg, its first node is left out. */
export const hindLegsOf =
  (run: Piece, endsBelly = false): LegPair =>
  (far, near, build) =>
    k`${legAt(run, far, build).nodes.slice(endsBelly ? 1 : 0)}, ${legAt(run, near, build).nodes.slice(2)}`
