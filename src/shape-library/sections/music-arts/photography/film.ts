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

/**
 * Centred on the origin, so the points it is placed at are the centres of the holes.
 */
const perforation = box(-1.5, -1.5, 1.5, 1.5)

export const unspoolingReel = (): Piece[] => {
  // The film is level up to x 24. The holes stay within that stretch, 4 above and 4 below its
  // centre line at y -14.
  const film = stroke(16, k`-10 -14, 24 -14, 48 -12, 70 -20`, 'butt')
  return [
    ...behind(reel(-14, -56, 40, 6, 0), [film], { gap: 2.6 }),
    film.holed(placed(perforation, k`0 -18, 8 -18, 16 -18, 0 -10, 8 -10, 16 -10`)),
  ]
}

/** The leader is cut narrower at its end. */
export const filmCanister = (): Piece[] => {
  // Holes follow at a pitch of 11.6 from x -3. Six along the upper edge reach x 55, but three
  // along the lower reach only 20.2, because the leader's lower edge stops at x 30.
  const perforations = (count: number, y: number) =>
    Array.from({ length: count }, (_, i) => box(-3, -2.8, 3, 2.8, 0.8).at(11.6 * i - 3, y))
  return [
    fused(
      box(-62, -40, -14, -32, 2),
      box(-62, 32, -14, 40, 2),
      box(-58, -36, -18, 36),
      box(-45, -50, -31, -36, 2),
    ).holed(box(-50, -18, -26, 18, 3)),
    k`-11 -29 c, 60 -29 c, 64 -25 c, 64 -1, 60 3 c, 44 3 c, 38 9, 36 24, 30 29 c, -11 29 c`.holed(
      perforations(6, -21.5),
      perforations(3, 21.5),
    ),
  ]
}

export const projector = (): Piece[] => {
  // The centres are repeated as the starts of the two arms in the body, so a reel and its arm have
  // to move together.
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
  // The body is set behind the reels, so the arm ends that lie under them do not run into their
  // openings.
  return [
    ...behind(body, reels, { gap: 3 }),
    ...reels,
    k`51 -35 c, 96 -54 c, 96 -6 c, 51 -25 c`.holed(slot(k`72 -36, 90 -41`, 3), slot(k`72 -24, 90 -19`, 3)),
  ]
}
