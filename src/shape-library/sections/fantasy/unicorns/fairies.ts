// Fairies, small people with the wings of a dragonfly. They look to the right.
import { arc, both, dot, fused, k, layered, type Piece, slot, stroke, swell, taper } from '../../../drawing'
import { smallStar, sparkle } from '../../../kits/festive'
import { PROFILE } from '../../../kits/people'

/** A wing from its root over its middle to its tip, with a vein when it is wide enough. */
const wing = (way: Piece, width: number, vein?: Piece): Piece =>
  stroke(swell(3, width, 2, 0.62), way, 'round').holed(vein ? slot(vein, 2.4) : [])

/**
 * The scale of 1.15 is part of the head, so callers give only a place and a turn.
 */
const head = (x: number, y: number, degrees = 0) => PROFILE.at(x, y, degrees, 1.15)

/**
 * Drawn about the same origin as the head and already at its final size, so it takes the head's
 * place and turn but no scale.
 */
const HAIR = k`4 -8.4, -2 -11.4, -9 -9, -12.4 -2, -13 7, -17 14, -23 18 c, -13 20, -5 15, -3 6, -1 -2`

/**
 * She is built in final coordinates, seated on a cap whose top is at y = -68, so moving the
 * toadstool means moving her as well.
 */
export function onToadstool(): Piece[] {
  // Parts of a limb share their joint: the shin ends at 25 -52 and the foot starts there. Moving
  // one end alone would break the leg apart.
  const fairy = fused(
    head(6, -103),
    HAIR.at(6, -103),
    stroke(5.4, k`5 -96, 4 -88`),
    stroke(taper(9.6, 10), k`4 -86, 2 -72`),
    k`-2 -80 c, 8 -80 c, 14 -76, 25 -74 c, 26 -66, 22 -62 c, 10 -62, -8 -62 c, -7 -70`,
    stroke(taper(5, 4.6), k`21 -68, 25 -52`),
    stroke(4.4, k`25 -52, 31 -50`),
    stroke(4.6, k`5 -86, 13 -80, 19 -75`),
  )
  // The stem begins at y = -40, within the cap, whose lower edge bows down to about -36.
  return layered([
    fairy,
    wing(k`-4 -86, -18 -104, -36 -118`, 17, k`-13 -98, -26 -111`),
    wing(k`-5 -82, -20 -82, -36 -76`, 12),
    k`-44 -40 c, -42 -52, -30 -62, -14 -67, 0 -68, 14 -67, 30 -62, 42 -52, 44 -40 c, 24 -36, -24 -36`.holed(
      dot(-27, -51, 4),
      dot(-7, -48, 3.4),
      dot(11, -44, 2.8),
    ),
    k`-12 -40 c, 12 -40 c, 12 -24, 17 0 c, -17 0 c, -12 -24`,
  ])
}

/**
 * Her hair streams out behind her, so it is drawn here in place instead of with HAIR, and it has
 * to be redrawn by hand if the head moves.
 */
export function flying(): Piece[] {
  // The wand starts beside the hand at 47 -56 and ends at 60 -66, under the star centred on 62
  // -68, so the star hides the end of the stick.
  const fairy = fused(
    head(32, -74, 8),
    k`36 -83, 28 -86, 20 -82, 10 -80, 0 -83 c, 4 -74, 14 -70, 25 -68, 30 -74`,
    stroke(5.4, k`29 -67, 24 -62`),
    stroke(taper(9.6, 9), k`23 -61, 8 -51`),
    k`16 -62 c, 18 -50 c, 8 -40, -8 -34 c, -9 -40, -15 -42 c, -12 -48, -17 -53 c, -2 -54`,
    stroke(taper(5, 4), k`-6 -42, -20 -34, -34 -32`),
    stroke(taper(5, 4), k`-8 -46, -22 -42, -36 -42`),
    stroke(taper(4.8, 4.2), k`24 -60, 36 -54, 47 -56`),
    stroke(2.8, k`45 -54, 60 -66`),
    smallStar(62, -68, 9.4, 10),
  )
  // The wings start at her back, at 16 -64 and 3 -72, and are not tied to the body: turning the
  // body leaves them where they are.
  return layered([
    fairy,
    wing(k`16 -64, 6 -84, 2 -108`, 17, k`9 -78, 4 -96`),
    wing(k`3 -72, -10 -77, -25 -78`, 12),
    sparkle(24, -102, 6),
    sparkle(58, -92, 5),
  ])
}

/** She sits in the hollow of the moon. */
export function onMoon(): Piece[] {
  // The figure is drawn at its own size, then enlarged by 1.15 and moved as one. The shoulder at 4
  // -26 becomes 12 + 4.6 and -14 - 29.9, about 16.6 -43.9. The head is thus enlarged twice, by
  // 1.15 each time.
  const fairy = fused(
    head(5, -44, -6),
    HAIR.at(5, -44, -6),
    stroke(5.4, k`4 -36, 3 -28`),
    stroke(taper(9.4, 9), k`3 -26, 1 -14`),
    k`-3 -20 c, 6 -20 c, 12 -15, 24 -13 c, 25 -7, 22 -2 c, 10 -1, -7 -1 c, -7 -9`,
    stroke(taper(5, 4.6), k`21 -8, 24 6`),
    stroke(4.4, k`24 6, 30 8`),
    stroke(4.6, k`4 -26, 12 -19, 18 -14`),
  ).at(12, -14, 0, 1.15)
  // Wings, moon and sparkles are in final coordinates, outside that enlargement. The moon runs
  // along an outer arc of radius 58 about 0 -58, which touches y = 0, and back along one of 49
  // about 20 -62. At the left these reach x = -58 and -29, so it is about 29 thick there.
  return layered([
    fairy,
    wing(k`6 -42, -2 -64, -12 -86`, 14, k`0 -60, -8 -78`),
    wing(k`4 -38, -8 -44, -20 -56`, 10),
    k`${arc(58, -65, -318, 16, 0, -58)}, ${arc(49, 62, 271, 12, 20, -62)}`,
    sparkle(38, -88, 7),
    sparkle(58, -66, 5),
  ])
}

/** Of panes like a dragonfly's, the upper ones swept up, the lower ones with a tail. */
export const wings = (): Piece[] => {
  // Only the right half is drawn. It starts at x = 3, which leaves a gap of 6 between the halves,
  // and the lower wing starts 5 below the upper one.
  const right = [
    k`3 -3 c, 6 -28, 22 -56, 48 -74, 65 -77, 70 -64, 64 -38, 44 -14, 20 0, 3 2 c`.holed(
      slot(k`14 -14, 26 -38, 46 -62`, 5),
      slot(k`24 -12, 42 -28, 58 -54`, 5),
    ),
    k`3 7 c, 24 7, 42 13, 48 27, 42 40, 36 46, 42 60 c, 26 53, 12 34, 3 13 c`.holed(
      slot(k`15 17, 27 24, 35 35`, 5),
    ),
  ]
  // Adds the mirrored twins across x = 0, slots included, so a change to the right half shows on
  // both sides.
  return both(...right)
}
