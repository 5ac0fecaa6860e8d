// What hangs over the workbench and stands beside it.
import { arc, box, dot, fused, k, layered, stroke } from '../../../drawing'
import { symmetric } from './power-tools'

export const handPlane = () =>
  k`-56 0 c, 56 0 c, 58.6 -6, 56 -13 c, 45.6 -14 c, 44 -20, 48 -28, 39 -34.6, 30 -28, 34 -20, 32.4 -14 c, 6 -14 c, -10 -42, -14 -47, -19 -45,
    -18 -40, -6.2 -14 c, -20 -14 c, -26 -30, -26 -42, -32 -52, -38 -53.6, -46 -51, -47 -40, -52 -24, -51.6 -14 c, -56 -13 c, -58.6 -6`.holed(
    k`-27.4 -19.4, -32 -30, -37 -46.2, -41 -38, -44.6 -28, -42 -19.2`,
    stroke(2.8, k`-1.8 -18, -11.2 -35`, 'butt'),
  )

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
  k`-20 -108, 20 -108, 20 -100, 15 -100, 37 0, 29 0, 24.4 -21, -24.4 -21, -29 0, -37 0, -15 -100, -20 -100`
    .straight()
    .holed(
      k`-8.3 -94, 8.3 -94, 12.3 -76, -12.3 -76`,
      k`-13.6 -70, 13.6 -70, 17.6 -52, -17.6 -52`,
      k`-18.9 -46, 18.9 -46, 23.1 -27, -23.1 -27`,
    )

export const sawhorse = () =>
  k`-60 -66, 60 -66, 60 -56, 48 -56, 62 0, 54 0, 49.5 -18, -49.5 -18, -54 0, -62 0, -48 -56, -60 -56`
    .straight()
    .holed(k`-40 -56, 40 -56, 48 -24, -48 -24`)
