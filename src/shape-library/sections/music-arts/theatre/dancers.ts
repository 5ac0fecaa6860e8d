// Dancers. Each is one piece; what their limbs enclose stays open.
import { corner, dot, fused, k, layered, type Piece, stroke, taper } from '../../../drawing'
import { arm, athlete, head, leg } from '../../../kits/athletes'

/** A head in profile, at its place on a dancer who stands on the origin. */
const HEAD = k`1 -114.6, 5.4 -113, 7 -108.6, 7 -106, 8.6 -104 c, 7 -102.4, 6.4 -99.6, 3 -97.6, -2 -98.6,
  -6 -102.6, -6.4 -109, -3.6 -113.4`

/** From the hips over the waist to the shoulders. */
const torsoWidth = (share: number): number => {
  if (share < 0.45) return 12 - (3.5 * share) / 0.45
  if (share < 0.85) return 8.5 + (4.5 * (share - 0.45)) / 0.4
  return 13 - (share - 0.85) / 0.15
}

/** A flat tutu about its middle; its hem is a zigzag. */
const skirt = (across: number): Piece => {
  const hem = [0, 1, 2, 3, 4, 5].flatMap((i) => {
    const x = across * (1 - (2 * i + 1) / 6)
    const tip = { x, y: 7 - (1.5 * Math.abs(x)) / across }
    return i < 5 ? [tip, { x: x - across / 6, y: 2.4 }] : [tip]
  })
  return k`${-across} 1, ${-0.6 * across} -5.6, 0 -7, ${0.6 * across} -5.6, ${across} 1, ${hem.map(corner)}`
}

export const ballerina = (): Piece => {
  const arm = stroke(taper(4.4, 3.4), k`7 -86, 15 -98, 17 -111, 12 -123, 0 -128.6`, 'butt', 'round')
  return fused(
    stroke(taper(8, 4.2), k`0 -58, 0.6 -30, 1 -8`, 'butt'),
    stroke(3.8, k`1 -9, 1.4 -1.8`, 'butt', 'round'),
    stroke(7, k`3 -56, 23 -34`, 'butt', 'round'),
    stroke(taper(5.6, 4), k`23 -34, 3 -25`, 'round', 'point'),
    stroke(torsoWidth, k`0 -58, 0 -90`, 'butt'),
    stroke(4.6, k`0 -89, 0.8 -103`, 'butt'),
    HEAD,
    dot(-7, -110, 3.6),
    arm,
    arm.mirrored(),
    skirt(34).at(0, -58),
  )
}

export const arabesque = (): Piece =>
  fused(
    stroke(taper(8.4, 4.4), k`0 -62, 1 -32, 2 -8`, 'butt'),
    stroke(3.8, k`2 -9, 2.6 -1.8`, 'butt', 'round'),
    stroke(taper(8, 3.8), k`-2 -62, -26 -66, -54 -72`, 'butt', 'point'),
    stroke(torsoWidth, k`0 -62, 8 -94`, 'butt'),
    stroke(4.6, k`8 -93, 11 -105`, 'butt'),
    HEAD.at(9, -4),
    dot(2, -114, 3.6),
    stroke(taper(4.4, 3.4), k`10 -91, 26 -98, 44 -103`, 'butt', 'round'),
    stroke(taper(4.4, 3.4), k`6 -91, -12 -94, -30 -92`, 'butt', 'round'),
    skirt(30).at(0, -62, -10),
  )

/** They step to the right in promenade, his arm round her waist. */
export const ballroomCouple = (): Piece[] => {
  const man = athlete({
    trunk: k`-14 -88, -14 -56`,
    head: head(-8, -107),
    far: [
      leg(k`-14 -56, -32 -32, -54 -10, -46 -4`),
      leg(k`-12 -56, 0 -32, 8 -8, 18 -8`),
      arm(k`-12 -88, 22 -95, 57 -94`),
    ],
  })
  const woman = fused(
    k`4 -54 c, 14 -54 c, 26 -40, 40 -22, 62 -4 c, 40 0, 16 0, -6 -2 c, 0 -20, 4 -38`,
    stroke((share) => 13 - 5 * Math.sin(Math.PI * share), k`9 -52, 14 -82`, 'butt'),
    stroke(5, k`14 -80, 17 -94`, 'butt'),
    head(18, -100, -8),
    dot(9, -104, 4),
    stroke(taper(6, 5), k`15 -79, 36 -77, 57 -85`),
  )
  return layered([stroke(taper(7.4, 6), k`-14 -84, -8 -68, 8 -62`), woman, man], { gap: 2.8, opening: 1.6 })
}
