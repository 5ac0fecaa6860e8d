// Corals, on the ground line.
import {
  antler,
  corner,
  crease,
  fringe,
  fused,
  half,
  k,
  type Piece,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { slot } = animalPen

/** Stout branches like antlers, their tips all upwards. */
export const staghorn = (): Piece =>
  fused(
    k`-30 0 c, -26 -10, -14 -16, 0 -17, 14 -16, 26 -10, 30 0 c`,
    ...[
      k`-2 -8, -3 -40, 1 -74, -3 -106`,
      k`0 -44, 12 -58, 17 -74, 16 -90`,
      k`0 -62, -12 -72, -18 -84, -18 -98`,
      k`-8 -8, -26 -32, -38 -56, -38 -82`,
      k`-26 -30, -44 -38, -56 -50, -58 -66`,
      k`10 -8, 26 -28, 38 -44, 42 -70`,
      k`26 -26, 44 -32, 58 -42, 62 -60`,
    ].map((way) => stroke(taper(12, 8), way)),
  )

/** An opening of a sea fan: how far out and where it lies, and half its size both ways. */
type Cell = readonly [radius: number, degrees: number, deep: number, wide: number]

/**
 * How cells depart from a regular shape: by is the largest shift in or out, bulge pushes out one
 * node on the inner and one on the outer edge, and phase is the step in radians from one cell to
 * the next.
 */
interface Unevenness {
  readonly by: number
  readonly bulge: number
  readonly phase: number
}

/**
 * Turns each cell into a six-node opening around x, y. The unevenness comes from a sine of the
 * cell's index and not from chance, so the same list gives the same drawing; reordering the cells
 * changes their outlines.
 */
const openings = (cells: readonly Cell[], x: number, y: number, { by, bulge, phase }: Unevenness): Piece[] =>
  cells.map(([radius, degrees, deep, wide], i) => {
    // The aside is in degrees, so equal values make wider openings further out. For the first fan
    // cell, node 0 has a sine of 0 and lands at radius 20 - 5 = 15 and -128 - 11 = -139 degrees.
    const at = (node: number, aside: number, out: number) =>
      spot(radius + out + by * Math.sin(phase * i + 1.9 * node), degrees + aside, x, y)
    return k`${[
      at(0, -wide, -deep),
      at(1, 0.2 * wide, -deep - bulge),
      at(2, wide, -0.4 * deep),
      at(3, 0.8 * wide, deep),
      at(4, -0.3 * wide, deep + bulge),
      at(5, -wide - 1, 0),
    ]}`
  })

/**
 * Three rows, near radius 20, 39 and 53. The outermost cell can reach 54 + 5 + 0.8 + 1.1 = 60.9,
 * just inside the 62 at which the rim's wave is lowest.
 */
const FAN_CELLS: readonly Cell[] = [
  [20, -128, 5, 11],
  [20, -92, 5, 10],
  [20, -55, 5, 11],
  [38, -146, 6, 8],
  [39, -118, 6.5, 9],
  [38.5, -88, 5, 8],
  [40, -62, 6, 8.5],
  [38, -34, 6, 8],
  [53, -132, 5, 7],
  [54, -105, 5, 7],
  [53, -78, 5, 7],
  [53, -48, 5, 7],
]

export function seaFan(): Piece {
  // Fifteen points from -160 to -20 degrees, waving between 62 and 70. The foot uses the same two
  // end angles, so the sides run straight out from the centre.
  const rim = Array.from({ length: 15 }, (_, i) => spot(66 + 4 * Math.sin(1.3 * i), -160 + 10 * i, 0, -8))
  const foot = (degrees: number) => corner(spot(10, degrees, 0, -8))
  return k`-7 0 c, -4 -4.5 c, ${[foot(-160), corner(rim[0])]}, ${fringe(rim, 7, 5, { style: 'soft' })},
    ${[corner(rim[14]), foot(-20)]}, 4 -4.5 c, 7 0 c`.holed(
    openings(FAN_CELLS, 0, -8, { by: 1.1, bulge: 0.8, phase: 3.1 }),
  )
}

/** A dome full of winding grooves. */
export const brainCoral = (): Piece => {
  // Eight steps make one wave, so any whole number of waves starts and ends on the radius itself,
  // at 188 and 352 degrees. Outer grooves get more waves, 6, 4 and 2, which keeps the waves of
  // similar length.
  const groove = (radius: number, waves: number) =>
    slot(
      Array.from({ length: 8 * waves + 1 }, (_, i) =>
        spot(radius + 4 * Math.sin((Math.PI * i) / 4), 188 + (164 * i) / (8 * waves), 0, 0),
      ),
      4.4,
    )
  return half`0 -70, 32 -64, 58 -42, 70 -12, 66 8, 50 16 c, 0 16`.holed(
    groove(57, 6),
    groove(40, 4),
    groove(23, 2),
    crease(k`-9 3, 0 -4, 9 3`, 5),
  )
}

const REEF_CELLS: readonly Cell[] = [
  [24, -146, 3.6, 10],
  [25, -112, 3.8, 10],
  [25, -72, 3.8, 10],
  [24, -38, 3.6, 10],
]

/** A brain coral, a staghorn and a sea fan side by side. */
export function reef(): Piece {
  const rim = Array.from({ length: 9 }, (_, i) => spot(36 + 2 * Math.sin(1.6 * i), -168 + 19.5 * i, 36, -16))
  const foot = (degrees: number) => corner(spot(12, degrees, 36, -16))
  // Brain coral, ground and sea fan are one outline from left to right. The fan's rim ends at -168
  // + 8 * 19.5 = -12 degrees, the angle of its second foot.
  const ground = k`-68 0 c, -70 -7, -66 -18, -58 -31, -44 -38, -30 -35, -21.5 -25, -18 -14 c, -2 -14 c,
    10 -14, 17 -14 c, ${[foot(-168), rim[0]]}, ${fringe(rim, 5, 3.6, { style: 'soft' })},
    ${[rim[8], foot(-12)]}, 55 -14 c, 62 -12, 68 -7, 68 0 c`
  // Rooted at -8, below the ground's surface at -14, so that it fuses with the ground.
  const branch = antler(k`-10 -8, -10 -14, -11 -40, -6 -68, -9 -98`, taper(9, 6), [
    { at: 0.35, side: 1, width: 6.5, tip: { x: -13, y: -12 } },
    { at: 0.58, side: -1, width: 6.5, tip: { x: 13, y: -13 } },
    { at: 0.81, side: 1, width: 6, tip: { x: -11, y: -9 } },
  ])
  return fused(ground, branch).holed(
    slot(k`-60 -16, -52 -23.5, -45 -21, -38 -28, -31 -24.5, -25.5 -20`, 3.8),
    slot(k`-59 -6.5, -50 -13, -41 -6.5, -32 -13, -24 -7`, 3.8),
    openings(REEF_CELLS, 36, -16, { by: 0.8, bulge: 0.6, phase: 2.7 }),
  )
}

/** Stout pipes with wide mouths. */
export const tubeCoral = (): Piece => {
  // Each pipe is drawn upright with an open foot, then leant and moved to x. Inside this callback
  // half is half the pipe's width and hides the imported function of that name.
  const tubes = [
    [-28, 44, 9, -46],
    [-12, 72, 10, -23],
    [0, 92, 10.5, 0],
    [12, 62, 10, 23],
    [28, 38, 9, 46],
  ].map(([lean, length, half, x]) =>
    k`${-half} 0, ${-half} ${12 - length}, ${-half - 3} ${8 - length}, ${-half - 3} ${-length},
      ${-half} ${-length - 5}, ${half} ${-length - 5}, ${half + 3} ${-length}, ${half + 3} ${8 - length},
      ${half} ${12 - length}, ${half} 0`
      .holed(
        k`${-half} ${1 - length}, ${3 - half} ${-1.6 - length}, ${half - 3} ${-1.6 - length},
          ${half} ${1 - length}, ${half - 3} ${5 - length}, ${3 - half} ${5 - length}`.straight(),
      )
      .at(x, -14, lean),
  )
  // Joining the nodes makes one outline, so the pipes must be listed from left to right. Nodes
  // carry no holes, which is why the mouths are gathered and cut again here.
  return k`-62 0, -68 -8, -58 -14, ${tubes.flatMap(({ nodes }) => nodes)}, 58 -14, 68 -8, 62 0`
    .straight()
    .holed(tubes.flatMap(({ holes }) => holes))
}
