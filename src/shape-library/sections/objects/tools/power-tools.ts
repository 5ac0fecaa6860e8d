// Tools with a motor, and those with blades and bits of their own.
import { arc, behind, box, dot, fused, k, layered, type Node, row, spot, stroke } from '../../../drawing'

export const powerDrill = () => [
  k`-24 -82 c, -16 -88, 36 -88, 44 -82 c, 48 -72, 46 -62, 40 -56 c, 32 -54 c, 34 -40, 38 -22 c, 14 -22 c, 12 -40, 8 -50 c, -24 -56 c`.holed(
    row(3, 7, stroke(2.8, k`24 -78, 24 -66`, 'butt')),
    stroke(2.8, k`-16 -70, 12 -70`, 'butt'),
  ),
  k`4 -44 c, 8.6 -32 c, 3 -32 c, -2 -47 c`,
  k`6 -18.6 c, 44 -18.6 c, 46 -2 c, 4 -2 c`.holed(stroke(2.8, k`14 -10, 36 -10`, 'butt')),
  k`-28 -80 c, -28 -58 c, -40 -62 c, -40 -76 c`,
  k`-43 -72 c, -43 -66 c, -66 -67.4 c, -70 -69 c, -66 -70.6 c`,
]

export const chainsaw = () => [
  k`-8 -40 c, 44 -42 c, 50 -36, 52 -20, 50 -4 c, -6 -4 c, -12 -10, -12 -32`.holed(
    dot(14, -21, 9),
    row(3, 7, stroke(2.8, k`32 -32, 32 -14`, 'butt')),
  ),
  dot(14, -21, 5.6),
  stroke(5, k`-4 -43, -4 -58, 4 -64, 30 -60, 38 -44`, 'butt'),
  k`55.6 -34 c, 68 -34, 76 -26, 76 -14, 68 -6, 55.6 -6 c`.holed(k`61 -27, 66 -26, 69.6 -20, 66 -14, 61 -13`),
  fused(k`-15.4 -34 c, -58 -34 c, -68 -32, -72 -22, -68 -12, -58 -10 c, -15.4 -10 c`, chain()).holed(
    stroke(3, k`-58 -22, -24 -22`, 'round'),
  ),
]

/** The teeth above and below the bar of a chainsaw. */
const chain = () =>
  row(4, 11, k`-60 -31 c, -51 -31 c, -51 -40 c, -54 -40 c`).flatMap((tooth) => [tooth, tooth.flipped(-22)])

export const handPlane = () =>
  k`-56 0 c, 56 0 c, 58.6 -6, 56 -13 c, 45.6 -14 c, 44 -20, 48 -28, 39 -34.6, 30 -28, 34 -20, 32.4 -14 c, 6 -14 c, -10 -42, -14 -47, -19 -45,
    -18 -40, -6.2 -14 c, -20 -14 c, -26 -30, -26 -42, -32 -52, -38 -53.6, -46 -51, -47 -40, -52 -24, -51.6 -14 c, -56 -13 c, -58.6 -6`.holed(
    k`-27.4 -19.4, -32 -30, -37 -46.2, -41 -38, -44.6 -28, -42 -19.2`,
    stroke(2.8, k`-1.8 -18, -11.2 -35`, 'butt'),
  )

/** Drawn along the level axis; the lower half is the mirror image of the upper one. */
const symmetric = (upper: Iterable<Node>) => {
  const nodes = [...upper]
  return k`${nodes}, ${nodes.toReversed().flatMap((node) => (node.y === 0 ? [] : [{ ...node, y: -node.y }]))}`
}

export const chisel = () =>
  symmetric(
    k`-62 0, -60 -5, -52 -6.2, -34 -7.6, -15 -8 c, -15 -6.2 c, -6 -6.2 c, 0 -3.4 c, 2 -6.4 c, 60 -7 c`,
  )
    .holed(stroke(2.4, k`49 -3.4, 49 3.4`, 'butt'), stroke(2.4, k`-10.5 -2.4, -10.5 2.4`, 'butt'))
    .turned(-38)

export const socketWrench = () =>
  fused(
    box(-15, -33, 15, -20, 5.4),
    k`-4.4 -31 c, -3.4 -37.4 c, 4.4 -37.4 c, 5.4 -31 c`,
    k`-8 -22 c, 8 -22 c, 8 -3 c, 6.6 0 c, -6.6 0 c, -8 -3 c`,
    stroke(
      (share) => 7.4 + 3.6 * Math.min(1, Math.max(0, (share - 0.35) / 0.25)),
      k`-12 -26.6, -50 -31, -96 -36`,
      'butt',
      'round',
    ),
  )
    .holed(stroke(2.4, k`-3.4 -10, 3.4 -10`, 'butt'), dot(-90, -35.4, 2.4), dot(0, -26.6, 2.4))
    .turned(-24, 0, -20)

export const sledgehammer = () =>
  fused(
    box(-26, -112, 26, -86),
    stroke((share) => 7.2 + 1.8 * share, k`0 -88, 0 -40, 0 0`, 'butt', 'round'),
  ).turned(30, 0, -50)

export const crowbar = () => {
  const neck = [...arc(16, 180, 400, 7, 16, -112)]
  const end = neck[7]
  const claw = k`-1 -6.5 c, 14.6 -6.8 c, 9.2 0 c, 14.6 6.8 c, -1 6.5 c`
  return fused(
    stroke(11, k`0 -12, 0 -70, ${neck}`, 'butt'),
    claw.at(end.x, end.y, 490),
    k`-5.5 -20 c, 5.5 -20 c, 6.6 9.2 c, 2.8 10.6 c, -5 -4`,
  ).turned(36, 0, -60)
}

export const utilityKnife = () => [
  k`-56 -11, -50 -18, -30 -20, -6 -18.8 c, -2 -23, 4 -24.6, 10 -23, 14 -18.4 c, 30 -17, 40 -14 c, 40 -5 c, 20 -2, -30 -2, -50 -4`.holed(
    dot(-34, -11, 2.6),
    stroke(2.6, k`-18 -10, 30 -9.6`, 'butt'),
  ),
  k`43 -14 c, 53 -14 c, 65 -2.6 c, 43 -2.6 c`.holed(dot(49, -8.4, 2)),
]

export const circularSaw = () => {
  const [x, y] = [12, -42]
  const teeth = Array.from({ length: 18 }, (_, i) => [
    { ...spot(31.6, 20 * i - 4, x, y), corner: true as const },
    { ...spot(36, 20 * i, x, y), corner: true as const },
  ]).flat()
  const slots = [45, 135, 225, 315].map((degrees) =>
    stroke(2.6, [spot(16, degrees, x, y), spot(24, degrees, x, y)], 'butt'),
  )
  const body = fused(
    stroke(9, arc(40.6, 168, 372, 16, x, y), 'butt'),
    stroke(9.4, k`-8 -76, -26 -88, -46 -88, -60 -76, -61 -60, -50 -48`),
    box(-56, -54, -20, -14, 5),
    stroke(6, k`-62 -14, 64 -14`, 'butt'),
  ).holed(stroke(2.6, k`-51 -24, -44 -40`, 'butt'), stroke(2.6, k`-43 -22, -36 -38`, 'butt'))
  return [behind(body, [dot(x, y, 36.4)]), k`${teeth}`.holed(dot(x, y, 4.6), slots)]
}

export const angleGrinder = () => {
  const front = fused(
    k`-63 -40, -60 -49, -50 -51.6, 6 -51 c, 6 -54 c, 24 -54, 36 -50, 40 -40, 36 -30, 24 -26, 6 -26 c, 6 -29 c, -50 -28.4, -60 -31`,
    stroke((share) => 9 - 3 * share, k`-60 -40, -78 -40`, 'butt', 'round'),
    stroke(9.6, k`24 -50, 24 -98`, 'butt', 'round'),
    stroke(6.4, arc(33, 96, 264, 12, 26, -40), 'butt'),
  ).holed(
    row(3, 9, stroke(2.6, k`-52 -35, -46 -45`, 'butt')),
    stroke(3, k`-14 -40, -2 -40`, 'butt'),
    dot(26, -40, 4),
  )
  return layered([front, dot(26, -40, 31)])
}

export const jigsaw = () =>
  k`-41 -40 c, 17 -40 c, 17 0 c, 21 0 c, 24 -6 c, 24 -40 c, 41 -40 c, 43 -43, 41 -46 c, 31 -46 c, 32.6 -56, 32.6 -66, 29.4 -74 c, 30 -88, 28 -98,
    19 -101 c, -26 -101 c, -36 -96, -39.4 -80, -41.6 -54, -37 -46 c, -41 -46 c, -43 -43`.holed(
    k`-31 -86, -24 -92.4, 14 -92.4, 21 -86, 14 -80.4, -24 -80.4`,
    stroke(2.8, k`-30 -51, -22 -71`, 'butt'),
    stroke(2.8, k`-19 -51, -11 -71`, 'butt'),
    stroke(2.8, k`2 -60, 22 -60`, 'butt'),
  )

export const solderingIron = () =>
  fused(
    symmetric(
      k`-62 -3.4 c, -53 -3.4 c, -53 -4.8 c, -50 -7.2 c, -28 -8.6, -4 -7.6 c, -3 -10.6 c, 1 -10.6 c, 2 -3.4 c, 33 -3.4 c, 45 -0.9 c`,
    ),
    stroke(4.4, k`-60 0, -72 4, -82 13, -86 26`, 'butt'),
  )
    .holed([-40, -31, -22].map((x) => stroke(2.6, k`${x} -3.6, ${x} 3.6`, 'butt')))
    .turned(-36)

export const caulkingGun = () => {
  const cartridge =
    k`-20 -46 c, 42 -46 c, 46 -43, 47 -40 c, 63 -39 c, 65 -35.2 c, 47 -34 c, 46 -31, 42 -28 c, -20 -28 c`.holed(
      stroke(2.6, k`-13 -43, -13 -31`, 'butt'),
      stroke(2.6, k`36 -43, 36 -31`, 'butt'),
    )
  const gun = fused(
    stroke(5, k`-28 -22, 49 -22`, 'butt'),
    stroke(5, k`47 -50, 47 -20`, 'round', 'butt'),
    stroke(6, k`-27 -50, -27 -19.6`, 'round', 'butt'),
    stroke(4.4, k`-27 -37, -62 -37, -69 -34, -71 -26`, 'butt', 'round'),
    stroke(10, k`-27 -22, -31 -10, -36 0`, 'butt', 'round'),
    stroke(7, k`-19 -22, -15 -11, -17 -2`, 'butt', 'round'),
  )
  return layered([cartridge, gun])
}

export const toolBelt = () => {
  const buckle = box(-52, -99, -36, -80.6, 3).holed(box(-48, -95, -40, -84.6, 2))
  const pouches = [
    k`-58 -78 c, -15 -78 c, -14 -50, -18 -28, -36 -19, -55 -28, -59 -50`.holed(
      stroke(2.6, k`-52 -62, -22 -69`, 'butt'),
    ),
    k`15 -78 c, 56 -78 c, 57 -52, 52 -32, 36 -24, 19 -32, 14 -52`.holed(
      stroke(2.6, k`21 -62, 50 -69`, 'butt'),
    ),
  ]
  const hammer = fused(
    k`-8 -74 c, 10 -74 c, 11.4 -66 c, -2 -66 c, -8 -64, -12.4 -55 c, -14 -66`,
    stroke(6, k`0 -68, 0 -8`, 'butt', 'round'),
  )
  const kept = [
    fused(stroke(8, k`-34 -74, -34 -104`), stroke(3.8, k`-34 -104, -34 -119`, 'butt')),
    stroke(6, k`34 -74, 38 -112`, 'butt', 'point'),
  ]
  return layered([pouches, [hammer, buckle], kept, stroke(12, k`-64 -86, 0 -89.6, 64 -86`, 'butt')])
}

export const benchVice = () =>
  fused(
    k`-46 0 c, -43 -7 c, -38 -7 c, -38 -42 c, -52 -42 c, -52 -48 c, -38 -48 c, -38 -58 c, -7.4 -58 c, -7.4 -34 c, -2.6 -34 c, -2.6 -58 c, 22 -58 c,
      26 -46 c, 26 -24 c, 10 -24 c, 10 -7 c, 31 -7 c, 34 0 c`,
    stroke(6.4, k`24 -33, 46 -33`, 'butt'),
    box(42, -39, 52, -27, 2.4),
    stroke(4.6, k`47 -56, 47 -10`),
    dot(47, -58, 4.4),
    dot(47, -8, 4.4),
  ).holed(
    stroke(2.4, k`-14 -54, -14 -46`, 'butt'),
    stroke(2.4, k`7 -54, 7 -46`, 'butt'),
    stroke(2.6, k`-30 -30, -16 -16`, 'butt'),
  )

/** Its opening stands between the legs, over the spreader and round the treads. */
export const stepLadder = () =>
  k`-18 -108, 14 -108, 14 -100, 10 -100, 34 0, 26 0, 19 -31, -24 -31, -25.4 -25, -9 -25, -9 -20, -26.8 -20, -32 0, -40 0, -14 -100, -18 -100`
    .straight()
    .holed(
      k`-6 -100, 4 -100, 18.2 -35, -22.9 -35, -20.3 -45, -4 -45, -4 -50, -19 -50, -13.8 -70, 2 -70, 2 -75, -12.5 -75`,
    )

export const sawhorse = () =>
  k`-60 -66, 60 -66, 60 -56, 48 -56, 62 0, 54 0, 49.5 -18, -49.5 -18, -54 0, -62 0, -48 -56, -60 -56`
    .straight()
    .holed(k`-40 -56, 40 -56, 48 -24, -48 -24`)
