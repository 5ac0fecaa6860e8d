// The bride, the groom and what they wear.
import {
  both,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  placed,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { flame, sparkle } from '../../../kits/festive'
import { gownedWoman, suitedMan } from '../../../kits/people'
import { smallBow } from '../../../kits/ribbons'
import { rose } from './flowers'

/** The back of an arm is a line on the body; the hand reaches out before it. */
const bride = (arm: Piece): Piece =>
  fused(gownedWoman.at(-20, 0), stroke(4.8, arm)).holed(slot(k`-21 -72, -21.8 -63, -18 -57`, 2.4))

export const brideGroom = () => {
  // The arm is fused on first and the slot cut afterwards, or the fused shapes could fill the slot
  // again. The hand ends at x -1.6.
  const groom = fused(suitedMan.mirrored().at(21, 0), stroke(5, k`20 -62, 14 -56.4, -1.6 -53.6`)).holed(
    slot(k`22.6 -72, 23.4 -62, 18.6 -55`, 2.4),
  )
  const veil = k`-18 -103 c, -31 -103, -40 -92, -45 -74, -52 -50, -64 -24 c, -56 -22, -49 -27 c, -42 -40,
    -34 -58, -27 -74 c`
  // The bride's hand reaches x 2.4 and the groom's x -1.6, so they overlap by 4 and hers lies in
  // front. The veil comes last and falls behind her.
  return layered([bride(k`-18 -60, -13 -56.4, 2.4 -53.8`), groom, veil])
}

export const brideVeil = () => {
  const veil = k`-22.6 -102 c, -36 -102, -52 -96, -66 -84, -76 -72 c, -64 -72, -50 -75, -56 -64 c, -44 -68,
    -33 -76, -27 -84`
  // The hand at -4.6 -56 ends under the first rose, whose centre is about 5.4 away, so the bouquet
  // looks held. This needs the roses ahead of the bride in the list.
  return layered([
    rose(-1, -60, 7.4, 10),
    rose(6, -50, 6.4, 50),
    stroke(taper(3.4, 3), k`0 -50, 2 -40, -2 -28`, 'butt', 'round'),
    bride(k`-18 -60, -12 -57, -4.6 -56`),
    veil,
  ])
}

export const tuxedo = () => {
  const lapel = slot(k`16.4 -83, 6 -48`, 2.6)
  // The outline climbs from the cuff to 27.4 -57.4 and comes down again, which parts the sleeve
  // from the body. The breast pocket is cut after the half is completed and so appears on one
  // side. The tie is a piece of its own inside the open collar: at its lower edge it reaches 6
  // from the middle where the opening is still about 7.6 wide to each side.
  return [
    half`0 -89.8, 9 -89.8 c, 16 -86, 31 -81 c, 35.6 -74, 39 -42, 41 -8 c, 31.4 -6 c, 30.6 -40, 29.8 -54,
      27.4 -57.4, 25 -54, 24.2 -40, 24.6 -4 c, 0 -1.4`.holed(
      k`-10.4 -86.4 c, 10.4 -86.4 c, 0 -46 c`,
      both(lapel),
      dot(0, -38, 1.9),
      dot(0, -28, 1.9),
      slot(k`-21 -60, -12.4 -61.4`, 2.4),
    ),
    k`-6 -82.4 c, -1.4 -79.8 c, 1.4 -79.8 c, 6 -82.4 c, 6 -75.4 c, 1.4 -77.8 c, -1.4 -77.8 c, -6 -75.4 c`,
  ]
}

export const dressHanger = () => {
  // The right half of the top, from the middle of the neckline over the strap and down to the
  // waist. It starts the half outline of the dress, which must begin at x 0.
  const bodice = k`0 -62 c, 4 -65.6, 9 -66.4, 12.4 -64.6 c, 13 -69, 13.6 -71.4 c, 18 -71.4 c, 18.4 -66,
    17 -58, 14 -48, 12 -40 c`
  const dress = half`${bodice}, 21 -26, 31 -10, 38 4 c, 20 6.4, 0 7`
  // The hanger and the dress are separate pieces. The pearls near the hem are one dot copied to
  // each point of the path.
  return [
    fused(
      stroke(3.2, k`0 -82, 0 -90, 5 -96, 10 -92, 8 -86`, 'butt', 'round'),
      stroke(3.6, k`-30 -74, 0 -83.6, 30 -74`),
    ),
    dress.holed(
      slot(k`-9 -43.4, 9 -42`, 2.4),
      placed(dot(0, 0, 1.8), k`-22 -5.6, -11 -4.3, 0 -3, 11 -4.3, 22 -5.6`),
    ),
  ]
}

/** An oval with a ruffled edge, seen a little from above. */
export const garter = () => {
  const around = (across: number, down: number, degrees: number) => {
    // A point on the unit circle, stretched to the two radii. As y grows downwards, 90 degrees is
    // the front of the garter: around(46, 22, 90) gives 0 22.
    const { x, y } = spot(1, degrees)
    return { x: across * x, y: down * y }
  }
  // 37 points at every 10 degrees, from 0 to 360: the last meets the first, so the ruffle goes all
  // the way round.
  const line = Array.from({ length: 37 }, (_, i) => around(46, 22, 10 * i))
  const ruffle = k`46 0 c, ${fringe(line, 20, 2.6, { style: 'soft' })}`
  // The angles between 18 and 162 are left out because the bow sits there, at the front. Each
  // pleat stays inside the ruffle, between its hole of 37.4 by 13.4 and its base line of 46 by 22.
  const pleats = [18, 162, 198, 216, 234, 252, 270, 288, 306, 324, 342].map((degrees) =>
    slot([around(40.4, 16.2, degrees), around(43.6, 19.6, degrees)], 2.2),
  )
  // The band measures 34.8 by 10.8 and the hole in the ruffle 37.4 by 13.4, which keeps a gap of
  // 2.6 between them.
  return layered([
    smallBow.at(0, 12, 0, 1.1),
    oval(34.8, 10.8, 28).holed(oval(29, 5.6, 28)),
    ruffle.holed(oval(37.4, 13.4, 28), pleats),
  ])
}

export const tiara = () => {
  // Place, turn, height and half width of each peak. The three large ones must stay first, since
  // they are the ones that get a stone.
  const peaks = [
    [0, -1, 0, 42, 9.6],
    [-23, -4.6, -12, 28, 7.6],
    [23, -4.6, 12, 28, 7.6],
    [-39, -11, -24, 17, 6],
    [39, -11, 24, 17, 6],
  ]
  // Every peak is built upright at the origin as body, ball and stone, and the three parts then
  // move together. The stone scales with the peak: 14.28 for the middle one.
  const pieces = peaks.map(([x, y, degrees, high, across]) =>
    [
      half`0 ${-high} c, ${0.3 * across} ${-0.78 * high}, ${0.7 * across} ${-0.42 * high}, ${across} 0 c,
        0 0`,
      disc(3.6, 12).at(0, -high - 0.6),
      flame(0.34 * high).at(0, -0.2 * high),
    ].map((piece) => piece.at(x, y, degrees)),
  )
  // The stones of the first three peaks are cut out of the fused metal. Those of the two outer
  // peaks are left fused in, without an opening.
  return fused(stroke(7, k`-44 -12, -22 -3, 0 0, 22 -3, 44 -12`), pieces.flat()).holed(
    pieces.slice(0, 3).map(([, , stone]) => stone),
  )
}

export const bridalShoe = () => {
  const shoe = k`-29 -36.4 c, -21 -30, -12 -23, -3 -19, 6 -18.6, 14 -19 c, 20 -14.4, 28 -8.4, 36 -2.4 c,
    33 0 c, 18 0, 8 -0.6, -2 -4, -12 -9.6, -21.4 -14 c, -24 -8, -25.6 0 c, -30 0 c, -30 -12, -31.6 -26`
  // The bow is listed ahead of the shoe and so lies over its front. The sparkles stand clear of
  // both.
  return [layered([smallBow.at(10, -24.6, 12, 0.85), shoe]), sparkle(36, -31, 6.4), sparkle(-4, -45, 4.6, 15)]
}
