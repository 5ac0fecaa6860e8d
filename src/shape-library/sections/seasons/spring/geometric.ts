// Spring in straight edges.
import { blunted, k, lowPoly, type Piece, placed, places } from '../../../drawing'

const pane = (corners: Piece): Piece => k`${blunted(corners.nodes)}`

export const tulip = (): Piece => {
  const petal = pane(k`-16 -104, -7 -88, -13.6 -81.5`)
  return k`0 -80, 5 -64, 13 -76, 11 -52, 2.6 -45, 2.6 -27, 24 -46, 2.6 -9, 2.6 0, -2.6 0, -2.6 -12, -24 -50, -2.6 -30,
    -2.6 -45, -11 -52, -13 -76, -5 -64`
    .scaled(1.5)
    .straight()
    .holed(
      petal,
      petal.mirrored(),
      pane(k`0 -108, 3.4 -99.5, -3.4 -99.5`),
      pane(k`-3.8 -91, 3.8 -91, 7.6 -82, 0 -74.5, -7.6 -82`),
      pane(k`8 -37, 23 -53, 10 -29`),
      pane(k`-8 -42, -11 -36, -23 -58`),
    )
}

export const umbrella = (): Piece[] => {
  const panel = pane(k`8 -104, 42 -90, 52 -75, 19.5 -80`)
  return [
    k`0 -116, 44 -98, 62 -66, 41 -74, 21 -66, 3.2 -74, 3.2 -10, -1 -1, -12 -1, -17 -8, -17 -15, -11.6 -15, -11.6 -9.6,
      -8 -7, -3.2 -12, -3.2 -74, -21 -66, -41 -74, -62 -66, -44 -98`
      .straight()
      .holed(panel, panel.mirrored(), pane(k`0 -106, 11 -80, -11 -80`)),
    ...placed(k`0 -7, 3.4 0, 0 4.6, -3.4 0`.straight(), k`48 -38, 36 -14, 58 -6`),
  ]
}

export const wateringCan = (): Piece =>
  lowPoly(
    places`BL -20 0, BR 20 0, S1 19.4 -9, R1 41 -36, R2 49 -37, R3 45 -48, R4 37.6 -42, S2 18.8 -20, TR 18 -36,
      CR 10 -41, CL -10 -41, TL -18 -36, H1 -35 -33, H2 -36 -13, H3 -19.6 -8`,
    'BL BR S1 R1 R2 R3 R4 S2 TR CR CL TL H1 H2 H3',
    'TL TR BL, TR BR BL',
    { wall: 2.5 },
  ).holed(k`-30.4 -28.6, -31 -17, -22.4 -13.6, -22 -28.6`)
