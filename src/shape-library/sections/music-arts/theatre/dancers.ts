// Dancers. Each is one piece; what their limbs enclose stays open.
import { behind, corner, dot, fused, k, type Piece, stroke, taper } from '../../../drawing'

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

export const ballroomCouple = (): Piece[] => {
  const man = fused(
    stroke(taper(8.4, 6), k`-14 -58, -23 -30, -33 -6`, 'butt'),
    stroke(taper(8.4, 6), k`-6 -58, 0 -30, 4 -6`, 'butt'),
    stroke(5.6, k`-38 -3.4, -27 -2.8`),
    stroke(5.6, k`0 -3.4, 12 -2.8`),
    stroke(taper(15, 18), k`-10 -58, -9 -98`, 'butt'),
    stroke(6, k`-9 -97, -9 -109`, 'butt'),
    k`-9 -120.6, -4.4 -119, -3 -115, -1.6 -112.4 c, -3.2 -110.6, -3.6 -107, -7 -105.4, -12 -106.4, -15.6 -111,
      -14.6 -117`,
    stroke(taper(5, 3.8), k`-3 -96, 5 -103, 9 -112, 11 -122`, 'butt', 'round'),
  ).at(-6, 0)
  const woman = fused(
    k`9 -60 c, 22 -60 c, 30 -40, 40 -18, 48 -2 c, 40 0 c, 10 0 c, 6 -2 c, 8 -24, 10 -44`,
    stroke(taper(10, 12), k`15 -60, 20 -96`, 'butt'),
    stroke(4.6, k`20 -95, 23 -106`, 'butt'),
    k`24 -116.6, 19 -114.6, 18 -111.6, 16.6 -110 c, 18.4 -108, 18.6 -104.6, 22 -102.6, 27 -103.8, 30.4 -108,
      29 -114`,
    dot(31, -112, 3.6),
    stroke(4, k`17 -91, 8 -86, -3 -85`, 'butt', 'round'),
    stroke(taper(4.6, 3.6), k`18 -93, 13 -102, 11.4 -112, 11 -122`, 'butt', 'round'),
  )
  return [...behind(man, [woman], { gap: 2.8 }), woman]
}
