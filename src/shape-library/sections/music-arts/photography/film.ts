// Film, and what runs it.
import { around, behind, box, dot, fused, k, type Piece, placed, slot, stroke } from '../../../drawing'

/** A reel with so many round openings, the first of them at an angle. */
export const reel = (x: number, y: number, radius: number, openings: number, first: number): Piece =>
  dot(0, 0, radius)
    .holed(
      around(openings, dot(0, 0, 0.24 * radius), { radius: 0.55 * radius, first }),
      dot(0, 0, Math.max(2.2, 0.12 * radius)),
    )
    .at(x, y)
    .detail()

const perforation = box(-1.5, -1.5, 1.5, 1.5)

export const unspoolingReel = (): Piece[] => {
  const film = stroke(16, k`-10 -14, 24 -14, 48 -12, 70 -20`, 'butt')
  return [
    ...behind(reel(-14, -56, 40, 6, 0), [film], { gap: 2.6 }),
    film.holed(placed(perforation, k`0 -18, 8 -18, 16 -18, 0 -10, 8 -10, 16 -10`)),
  ]
}

export const filmCanister = (): Piece[] => [
  fused(
    k`-20 -74 c, 20 -74 c, 20 -68 c, 18 -68 c, 18 -6 c, 20 -6 c, 20 0 c, -20 0 c, -20 -6 c, -18 -6 c,
      -18 -68 c, -20 -68 c`,
    box(-7, -82, 7, -73, 1.6),
    box(16, -54, 22, -18, 1),
  ).holed(slot(k`-12 -60, -4 -52`, 2.4)),
  k`24.4 -50 c, 44 -50 c, 48 -37 c, 62 -37 c, 65 -34, 65 -25, 62 -22 c, 24.4 -22 c`.holed(
    placed(perforation, k`30 -26, 37 -26, 44 -26, 51 -26, 58 -26, 30 -46, 37 -46`),
  ),
]

export const projector = (): Piece[] => {
  const reels = [reel(-26, -80, 20, 4, 45), reel(17, -76, 18, 4, 0)]
  const body = fused(
    box(-40, -46, 26, -12, 3),
    box(24, -38, 42, -22, 1.4),
    k`40 -41 c, 48 -43 c, 48 -17 c, 40 -19 c`,
    box(-36, -14, -28, 0, 1.2),
    box(16, -14, 24, 0, 1.2),
    stroke(4.4, k`-26 -80, -20 -44`, 'butt'),
    stroke(4.4, k`17 -76, 8 -44`, 'butt'),
  )
  return [
    ...behind(body, reels, { gap: 3 }),
    ...reels,
    k`51 -35 c, 96 -54 c, 96 -6 c, 51 -25 c`.holed(slot(k`72 -36, 90 -41`, 3), slot(k`72 -24, 90 -19`, 3)),
  ]
}
