import type { Piece } from '../../drawing'

interface Build {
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
