// Trees with what is round them: a swing, a hill, hands, a pot.
import {
  both,
  box,
  disc,
  each,
  fused,
  half,
  k,
  lens,
  type Piece,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { cuppedHand } from '../../../kits/hands'
import { treePen } from '../../../kits/pens'
import { clump, crownRim, cushion, forkHole, limbWindows, lobes, steps } from '../../../kits/trees'

const { slot } = treePen

export const palm = (): Piece => {
  const [x, y] = [10, -92]
  const frond = (degrees: number, length: number, droop: number) => {
    // Seven points run outward from the crown. The droop grows with the square of the share, so a
    // frond with droop 26 has sunk 6.5 halfway along and the full 26 at its tip.
    const spine = each(steps(0, 1, 6), (share) => {
      const place = spot(4 + length * share, degrees, x, y)
      return { x: place.x, y: place.y + droop * share ** 2 }
    })
    // The width swells from 5 to 11 over the first 0.3 of the frond, then narrows to 2. Both
    // formulas give 11 at 0.3, so the edge has no step there.
    return stroke((share) => (share < 0.3 ? 5 + 20 * share : 11 - 9 * ((share - 0.3) / 0.7) ** 1.3), spine)
  }
  return fused(
    stroke(taper(12, 6.4), k`-8 -2, -5 -26, 2 -58, ${x} ${y}`, 'butt'),
    k`4 0 c, -22 0 c, -14 -4, -13 -10, -2 -10, -1 -4`,
    frond(168, 44, 26),
    frond(205, 46, 22),
    frond(248, 36, 12),
    frond(296, 38, 14),
    frond(336, 46, 22),
    frond(14, 42, 28),
    disc(5.4, 14).at(x - 6, y + 8),
    disc(5.4, 14).at(x + 5, y + 9),
  )
}

/**
 * Tree and pot are two pieces. The soil ends at -1 and the rim of the pot starts at 2, and that
 * gap of 3 keeps them apart.
 */
export const bonsai = (): Piece[] => [
  fused(
    k`-26 -1 c, -18 -6, 0 -8, 18 -6, 26 -1 c`,
    stroke(taper(15, 6), k`9 -4, 3 -20, -12 -32, -8 -48, 8 -58, 4 -78`, 'butt'),
    stroke(taper(7, 4.4), k`-10 -36, -24 -40, -36 -38`),
    stroke(taper(6.4, 4.4), k`4 -55, 20 -54, 34 -50`),
    cushion(-37, -35, 20, 13, 5),
    cushion(35, -47, 20, 13, 5),
    cushion(2, -72, 27, 19, 7),
  ),
  k`-44 2 c, 44 2 c, 44 8 c, 40 8 c, 34 19 c, 27 19 c, 25 23 c, 17 23 c, 16 19 c, -16 19 c, -17 23 c,
    -25 23 c, -27 19 c, -34 19 c, -40 8 c, -44 8 c`,
]

/**
 * The ring runs from radius 50 to 58. Branches and roots that reach it end between those two, near
 * 54, so they fuse with the ring and hold the tree inside it.
 */
export const treeOfLife = (): Piece =>
  fused(
    disc(58, 40).holed(disc(50, 40)),
    clump(0, -21, 34, 17, 12, 0.34),
    k`5 -8 c, -5 -8 c, -4.6 4, -7 13, -16 20 c, 16 20 c, 7 13, 4.6 4`,
    stroke(5, k`0 -38, 0 -54`, 'butt'),
    both(
      stroke(5, [{ x: 12, y: -30 }, spot(54, -52)], 'butt'),
      stroke(taper(6.4, 4.6), k`5 15, 18 18, 30 19, 50 16`, 'butt'),
      stroke(taper(6.4, 4.6), k`4 16, 16 24, 24 32, 34 42`, 'butt'),
    ),
    stroke(taper(6.4, 4), k`0 14, -1 30, 0 54`, 'butt'),
  ).holed(limbWindows(0, -9, 0.9))

export const treeRings = (): Piece => {
  // Each ring is cut as arcs with gaps between them, since a full circle would set the wood inside
  // it loose. Arcs of one radius share a phase and so lie on the same wavy line: at 44 the gaps
  // are 16 and 20 degrees.
  const ring = (radius: number, from: number, to: number, phase: number) =>
    slot(
      each(steps(from, to, Math.max(3, Math.round((to - from) / 16))), (degrees) => {
        // Three gentle waves per turn, 3 percent either way: radius 44 varies between 42.68 and
        // 45.32.
        const reach = radius * (1 + 0.03 * Math.sin((3 * degrees * Math.PI) / 180 + phase))
        return { x: 4 + spot(reach, degrees).x, y: 2 + 0.94 * spot(reach, degrees).y }
      }),
      3.2,
    )
  // The point at 360 degrees is dropped and the first one put back in its place below, so the ring
  // closes on exactly the same point before the duplicate is removed.
  const rim = crownRim([0, 0], [57, 53], steps(0, 360, 18)).slice(0, -1)
  return k`${lobes([...rim, rim[0]], 0.12).nodes.slice(0, -1)}`.holed(
    ring(44, -64, 100, 0),
    ring(44, 116, 276, 0),
    ring(34, -20, 190, 1),
    ring(34, 208, 322, 1),
    ring(24, 60, 330, 2),
    ring(14.5, -120, 150, 3),
    disc(3.4, 12).at(4, 2),
  )
}

/**
 * Each leaf is shifted along its length before it is turned, so it swings about its base and not
 * its middle. The 2 units taken off push the base past the stem point, so leaf and stem overlap.
 */
const leafy = (way: Piece, leaves: readonly (readonly [number, number, number, number])[]): Piece =>
  fused(
    stroke(taper(6, 4), way),
    each(leaves, ([x, y, degrees, length]) =>
      lens(length, 0.46 * length, 6)
        .at(length / 2 - 2, 0)
        .at(x, y, degrees),
    ),
  )

/**
 * The mound is moved 4 to the right to carry both the stem and the stake, and the box across them
 * is the tie that joins the two higher up.
 */
export const stakedSapling = (): Piece =>
  fused(
    half`0 -9, 20 -7, 38 0 c, 0 0`.at(4, 0),
    leafy(k`0 -4, 1 -40, -2 -72, 0 -96`, [
      [0, -96, -88, 26],
      [0, -90, -38, 28],
      [0, -88, -140, 27],
      [-1, -74, -14, 29],
      [-1, -74, -164, 28],
    ]),
    k`14 -2 c, 14 -54 c, 17.5 -59 c, 21 -54 c, 21 -2 c`,
    box(-5.4, -42, 23.4, -36.4, 2),
  )

export const heldSapling = (): Piece[] => [
  ...both(cuppedHand()),
  fused(
    half`0 -1, 9 1, 15 6 c, 8 14, 0 22 c`,
    leafy(k`0 6, 1 -16, 0 -40`, [
      [0, -38, -84, 24],
      [0, -26, -28, 30],
      [0, -20, -152, 30],
    ]),
  ),
]

/**
 * Hill, trunk and crown are a single outline. The crown has 14 points, so it takes 13 heights.
 */
export const treeOnHill = (): Piece =>
  k`62 0 c, -62 0 c, -54 -6, -42 -13, -26 -19.5, -10 -22.5, -4.6 -23 c, -3.4 -30, -3.6 -40, -6 -49,
    ${lobes(
      k`-13 -54, ${crownRim([4, -72], [30, 24], [...steps(150, 370, 10), 390])},
    18 -53`,
      [0.3, 0.32, 0.38, 0.3, 0.38, 0.32, 0.36, 0.3, 0.38, 0.32, 0.36, 0.32, 0.3],
    )}, 8 -49, 4 -40, 3.4 -30, 4.6 -23 c, 10 -22.8, 26 -20.5, 42 -14.5, 54 -7`.holed(
    limbWindows(0, -51, 0.9),
    forkHole(9, -83, 8, 8, 3),
  )

export const rootsTree = (): Piece =>
  fused(
    box(-60, -0.5, 60, 4.5),
    k`6.5 2 c, -6.5 2 c, -5 -8, -5 -20, -7 -31, ${lobes(
      k`-11 -38, -24 -40, ${crownRim([0, -66], [42, 30], steps(150, 390, 12))}, 24 -40,
      11 -38`,
      0.33,
    )}, 7 -31, 5 -20, 5 -8`,
    k`-16 3 c, 16 3 c, 11 12, 7 17, 0 20, -7 17, -11 12`,
    both(stroke(taper(6, 4.2), k`9 9, 28 22, 44 38`), stroke(taper(6, 4.2), k`5 14, 15 31, 22 50`)),
    stroke(taper(6, 4.2), k`0 16, 0 56`),
  ).holed(limbWindows(0, -42, 1.05), forkHole(-9, -79, 9, 9, -3))

/**
 * The swing belongs to the outline. Its ropes drop from the crown at x 20.5 and 37.5, and the
 * first hole opens the space between them, leaving each rope 3.8 wide above a seat 5 thick. The
 * main crown has 16 points and 15 heights.
 */
export const swingTree = (): Piece =>
  k`-1 0 c, -19 0 c, -15 -4, -14.4 -14, -14.4 -32, -16 -44, ${lobes(
    k`-22 -50, -38 -56, ${crownRim([-6, -76], [54, 30], [...steps(160, 360, 10), 378])}, 41 -55,
    37.5 -51`,
    [0.3, 0.3, 0.3, 0.36, 0.3, 0.38, 0.3, 0.36, 0.3, 0.38, 0.3, 0.36, 0.3, 0.3, 0.28],
  )}, 37.5 -14 c, 41.5 -14 c, 41.5 -9 c, 16.5 -9 c, 16.5 -14 c, 20.5 -14 c, ${lobes(
    k`20.5 -51, 10 -52, -1 -47`,
    0.28,
  )}, -3.8 -40, -4.4 -24, -3.8 -8, -2.6 -3`.holed(
    k`24.3 -14 c, 33.7 -14 c, 33.7 -48.5 c, 24.3 -48.5 c`,
    limbWindows(-9, -50, 1.1),
    forkHole(-30, -80, 10, 10, -3),
  )
