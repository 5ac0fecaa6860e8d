// The dress form, zips, tape measures and the sewing basket.
import {
  arc,
  behind,
  bend,
  both,
  box,
  dot,
  fused,
  half,
  k,
  type Node,
  type Piece,
  slot,
  spot,
  stroke,
} from '../../../drawing'
import { placeOn, pointOff } from '../../../drawing/words/ways'
import { smallCone } from './cones'

/**
 * The parts are drawn to overlap so that fused can join them: the pole starts at y -33, inside the
 * body that ends at -29.4, and the three legs start at -11 while the pole runs on to -8. The legs
 * stop at -1.8, and their round caps of radius 1.9 bring the feet down to about y 0.
 */
export const dressForm = (): Piece =>
  fused(
    half`0 -124, 4 -123, 5.4 -120.6, 4.4 -118.4 c, 5 -115, 6.4 -111 c, 12 -107.4, 20.4 -104 c, 21.4 -97,
      22 -92, 24.6 -84, 22 -74, 16 -64, 20 -54, 24 -44, 22.4 -37, 19 -31.4 c, 10 -29.8, 0 -29.4`.holed(
      both(slot(k`10.4 -103, 13.6 -86, 8.4 -65, 12.4 -42`, 2.8)),
    ),
    stroke(4, k`0 -33, 0 -8`, 'butt'),
    [k`0 -11, -24 -1.8`, k`0 -11, 24 -1.8`, k`0 -11, 0 -1.8`].map((foot) =>
      stroke(3.8, foot, 'butt', 'round'),
    ),
  )

/** Open above the slider; below it the teeth of both tapes take turns. */
export const zip = (): Piece[] => {
  // A tooth has its base on x 0 and narrows from 3.6 to 2.4 over a length of 4.6, so turning it
  // about the origin swings the tip and keeps the base in place.
  const tooth = k`0 -1.8 c, 4.6 -1.2 c, 4.6 1.2 c, 0 1.8 c`
  // Six teeth climb the slanted inner edge of the right tape, from (10.4, -76) to (24.9, -109).
  // Their bases lie slightly inside that edge, or they would not join the tape; both() then
  // supplies the left side.
  const openTeeth = [0, 1, 2, 3, 4, 5].map((i) => tooth.turned(202).at(10.4 + 2.9 * i, -76 - 6.6 * i))
  const tape = k`5 -68 c, 26 -112 c, 38 -112 c, 18 -66 c`
  const pull = k`-4 -60 c, 4 -60 c, 6 -40 c, 4.4 -37, 0 -36, -4.4 -37, -6 -40 c`.holed(
    stroke(2.8, k`0 -48, 0 -43`),
  )
  // Boxes 9 wide alternate between x -6 to 3 and x -3 to 6. With a pitch of 5.9 and a height of 3,
  // strips of 2.9 stay solid between them.
  const closedTeeth = [0, 1, 2, 3, 4].map((i) => box(-6, -1.5, 3, 1.5).at(i % 2 ? 3 : 0, -28.4 + 5.9 * i))
  // The pull goes to behind() as the thing in front, then into the list as a piece of its own,
  // drawn after what it covers.
  return [
    ...behind(
      fused(both(tape, openTeeth), box(-18, -68, 18, 0), k`-10 -78 c, 10 -78 c, 8 -62 c, -8 -62 c`).holed(
        closedTeeth,
      ),
      [pull],
    ),
    pull,
  ]
}

export const rolledTape = (): Piece => {
  // Forty steps of 18 degrees make two full turns, while the radius grows from 3.4 to 22. That
  // keeps the groove inside the disc of radius 27.
  const winding = Array.from({ length: 41 }, (_, i) => spot(3.4 + (18.6 * i) / 40, -90 + 18 * i))
  return fused(
    dot(0, 0, 27),
    stroke(12, k`-2 20.6, 34 21.6, 66 23.6`, 'butt'),
    box(65, 14.6, 70, 32.6),
  ).holed(
    slot(winding),
    [34, 41, 48, 55, 61].map((x, i) => {
      // Marks follow the straight line between the tape's ends, which drops 3 over 68 units: x 34
      // gives about 22.2 and x 61 about 23.4.
      const y = 20.6 + ((x + 2) * 3) / 68
      // Even marks are 4.4 long and odd ones 3.2, since the odd ones start 1.2 lower.
      return slot(k`${x} ${y - 3 + 1.2 * (i % 2)}, ${x} ${y + 1.4}`, 2.4)
    }),
  )
}

/** Over a peg, with its marks on the inner edge. */
export const drapedTape = (): Piece[] => {
  // Both strands start at the peg's sides, (-19, 0) and (19, 0), and run downwards. The marks and
  // metal ends rely on that direction, where share 1 is the hanging end.
  const long = bend({ x: -19, y: 0 }, { x: -18, y: 50 }, { x: -26, y: 88 }, 14).nodes
  const short = bend({ x: 19, y: 0 }, { x: 18, y: 30 }, { x: 25, y: 56 }, 10).nodes
  const metalEnd = (strand: readonly Node[]) => {
    // The metal starts 2.6 beyond the strand's end and stops at 9, so it shows as a separate plate
    // 6.4 long.
    const { point, ahead } = placeOn(strand, 1)
    return stroke(16, [pointOff(point, ahead, 2.6), pointOff(point, ahead, 9)], 'butt')
  }
  const marks = (strand: readonly Node[], count: number, side: 1 | -1) =>
    Array.from({ length: count }, (_, i) => {
      const { point, out } = placeOn(strand, (i + 0.4) / count)
      // The strands hang on opposite sides of the peg, so side flips the sign for one of them.
      // Even marks reach across to -3 and odd ones stop on the centre line.
      return slot([pointOff(point, out, 4.4 * side), pointOff(point, out, (i % 2 ? 0 : -3) * side)], 2.8)
    })
  // The path climbs the long strand, goes over the peg and descends the short one. toReversed
  // gives a copy; reversing long in place would put its marks and metal end at the wrong end. The
  // tape's inner radius is 19 - 7.5 = 11.5, which clears the peg of radius 8.
  return [
    stroke(15, [...long.toReversed(), ...arc(19, 180, 360, 14), ...short], 'butt').holed(
      marks(long, 9, 1),
      marks(short, 6, -1),
    ),
    metalEnd(long),
    metalEnd(short),
    dot(0, 0, 8).detail(),
  ]
}

/** A cone stands in it, and a tape measure hangs out over the rim. */
export const sewingBasket = (): Piece[] => {
  const basket = k`-44 -50 c, 44 -50 c, 38 -4 c, 36.8 -1.2, 34 0 c, -34 0 c, -36.8 -1.2, -38 -4 c`
  const rim = stroke(6, k`-47 -50, 47 -50`)
  // The pitch shrinks by row, 15, 13.7 and 12.4, because the basket tapers towards its floor. The
  // shift of 4 to either side staggers neighbouring rows.
  const weave = [0, 1, 2].flatMap((row) =>
    [-2, -1, 0, 1, 2].map((i) =>
      box(-3.6, -2.4, 3.6, 2.4).at(i * (15 - 1.3 * row) + (row % 2 ? 4 : -4), -38 + 12 * row),
    ),
  )
  const tape = stroke(10, k`7 -54, 10 -62, 17 -66, 24 -62, 26 -52, 25 -36, 26 -18`, 'butt').holed(
    [-46, -39, -32, -25].map((y, i) => slot(k`${i % 2 ? 24.4 : 22.4} ${y}, 27.6 ${y}`, 2.4)),
  )
  const handle = stroke(4, k`-34 -52, -31 -78, -16 -95, 0 -99, 16 -95, 31 -78, 34 -52`, 'butt')
  // The cone's foot at y -46 lies below the rim at -50, so the basket has to hide it, and the
  // basket passed for that is the plain one without weave openings. The tape covers one opening of
  // the top row, x 22.4 to 29.6, and clips the last one of the next row, which gives dropsCutHoles
  // something to act on.
  return [
    fused(behind(fused(basket, rim).holed(weave), [tape], { dropsCutHoles: true }), behind(handle, [tape])),
    ...behind(smallCone(-12, -46, 0.4), [basket, rim, tape]),
    tape,
  ]
}
