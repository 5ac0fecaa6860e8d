// Eagle, shield, torch, bell and other signs of liberty.
import {
  behind,
  both,
  box,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  type Pieces,
  slot,
  star,
} from '../../../drawing'

/** Its wings are raised, its head looks to the right, and the shield lies on its breast. */
export const eagleShield = (): Pieces => {
  // The feathers run from the wing tip at 57 -101 to 44 -54. The body's outline names the same two
  // points, so a change to either end has to be made in both places.
  const feathers = fringe(k`57 -101, 58 -88, 55 -74, 50 -62, 44 -54`, 5, 6, { style: 'mane', lean: 0.22 })
  const body = half`0 -58, 10.6 -53 c, 20 -62, 32 -76, 44 -91, 57 -101 c, ${feathers}, 44 -54 c, 32 -47,
    20 -42, 13 -39 c, 13 -27, 10 -16 c, 21 -11 c, 17.8 -8.4 c, 20.6 -4.6 c, 15.6 -5.6 c, 12.6 -1.6 c,
    9.6 -9 c, 7 -8 c, 11 7 c, 5.4 4.4 c, 3 10 c, 0 6 c`
  // The head is drawn whole because it looks to one side, which a mirrored half could not show.
  // Its base at -55 reaches below the body's top at -58, so the two fuse.
  const head = k`-8 -55, -6.6 -65, -2 -72.4, 4 -75, 10.6 -74.4, 16 -71.6 c, 19 -69, 18.4 -65.4, 16.4 -63.4 c,
    14.6 -66.6, 10.6 -65.6 c, 8.6 -62, 9.6 -55`
  const shield = half`0 -47, 12 -47 c, 12.4 -34, 9 -22, 0 -13.2 c`.holed(
    box(-1.7, -39, 1.7, -21),
    both(box(5.1, -39, 8.5, -29)),
  )
  const eagle = fused(body, head).holed(
    dot(8.6, -69.6, 1.9),
    both(slot(k`22 -55, 34 -70`, 2.6), slot(k`31 -51, 44 -68`, 2.6)),
  )
  // The eagle is cut back around the shield with a gap of 2.8, so the shield lies on its breast as
  // a piece of its own.
  return [behind(eagle, [shield], { gap: 2.8 }), shield]
}

/**
 * The flame ends at -62 and the stand begins at -58.6, so they remain two pieces. Both turn by the
 * same 10 degrees after they are drawn upright, which keeps them in line.
 */
export const torch = () => {
  const flame = k`-12 -62 c, -16.4 -72, -15 -82, -9.6 -92 c, -8.6 -86, -6.6 -82.6, -4.6 -82, -5 -91, -2.6 -98,
    1.4 -104 c, 2.4 -96, 5.6 -91, 8 -85, 10 -86.4, 10.4 -90 c, 14.6 -82, 15.4 -72, 12 -62 c`
  const inner = k`-1 -70 c, 3.4 -66.6, 3.6 -72, 1 -82 c, -2.6 -73`
  const stand = half`0 -58.6, 15.6 -58.6 c, 15.6 -54.6 c, 13 -53.6 c, 11 -46, 6 -38 c, 7.2 -35 c, 5 -32 c,
    4.4 -16, 3.4 0 c, 0 0`
  return [flame.holed(inner), stand.holed(k`-8.4 -51.4 c, 8.4 -51.4 c, 5.4 -45 c, -5.4 -45 c`)].map((piece) =>
    piece.turned(10),
  )
}

/** It hangs from its wooden yoke, and is cracked from the lip upwards. */
export const libertyBell = () => {
  // The small box runs from -69 to -60 and so overlaps the yoke's lower edge at -67 and the bell's
  // top at -62 by two units each.
  const bell = fused(
    half`0 -62, 11 -61.4, 20.4 -57, 24.4 -48, 26 -36, 28 -24, 31.4 -14.6, 36 -8, 39.8 -2.6 c, 39.4 0.6 c,
      0 0.6`,
    box(-6, -69, 6, -60),
    k`-22 -67, 22 -67, 26.4 -73, 22 -79.4, -22 -79.4, -26.4 -73`.straight(),
  )
  // The crack starts at about 4, below the lip at 0.6, so it opens the edge of the bell instead of
  // forming a closed hole.
  const crack = k`8 4, 7 -10, 12 -20, 6.6 -30, 10 -43, 13 -42, 10.8 -30, 16.4 -20, 11.6 -9, 13.4 4`.cornered()
  // `behind` gives a list, so the two slots are cut from every piece in it.
  return behind(bell, [crack], { gap: 0.2 }).map((piece) =>
    piece.holed(slot(k`-25 -12.8, -12 -11.2, 2 -11`, 3), slot(k`-16 -50, 14 -50`, 3)),
  )
}

export const starMedal = (): Pieces => {
  const strap = k`-16 -104 c, -30 -104 c, -6 -56 c, 6 -60 c`.holed(slot(k`-22 -98, -4 -64`))
  return [
    behind(strap, [strap.mirrored()]),
    strap.mirrored(),
    fused(star(5, 26, 12).at(0, -24), disc(5, 12).at(0, -50.4))
      .whole()
      .holed(star(5, 18.6, 8.4).at(0, -24), dot(0, -50.4, 2.2)),
    disc(4.6, 12).at(0, -24).detail(),
  ]
}

export const shield = () => {
  // A stripe may end on a slant to follow the shield's curved side. With x 8.4, the foot runs from
  // 6.1 -16.4 to 10.7 -22; the middle stripe has equal ends and stays level.
  const stripe = (x: number, inner: number, outer: number) =>
    k`${x - 2.3} -58 c, ${x + 2.3} -58 c, ${x + 2.3} ${outer} c, ${x - 2.3} ${inner} c`
  return half`0 -84, 26 -84 c, 26.4 -56, 24 -36, 17 -20, 8 -8, 0 -2 c`.holed(
    stripe(0, -12, -12),
    both(stripe(8.4, -16.4, -22), stripe(16.6, -29, -37)),
    [-14, 0, 14].map((x) => star(5, 5.6, 2.8).at(x, -71)),
  )
}
