// The shells of turtles: plates parted by thin seams.
import { fused, k, type Piece, spot, stroke } from '../../drawing'

/** A middle plate with six corners; seams run from them towards the rim. */
interface Plates {
  readonly x: number
  readonly y: number
  /** Half the size of the middle plate. */
  readonly across: number
  readonly down: number
  /** Where the seams end, by the corner at which they start: 0 lies on the right, the next ones follow clockwise. */
  readonly seams: readonly (readonly [corner: number, x: number, y: number])[]
  readonly wide?: number
}

/** The shell with its seams cut in, and the plate in its middle. */
export const plated = (shell: Piece, { x, y, across, down, seams, wide = 3.4 }: Plates): Piece[] => {
  const corners = Array.from({ length: 6 }, (_, i) => {
    const { x: right, y: low } = spot(1, 60 * i)
    return { x: x + across * right, y: y + down * low }
  })
  const grown = k`${corners}`
    .at(-x, -y)
    .scaled(1 + wide / across, 1 + wide / down)
    .at(x, y)
    .cornered()
  const net = fused(
    grown,
    seams.map(([corner, toX, toY]) => stroke(wide, [corners[corner], { x: toX, y: toY }])),
  )
  return [shell.holed(net.whole()), k`${corners}`.cornered()]
}
