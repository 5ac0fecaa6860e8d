// The people among the signs. They stand on the line y = 0.
import { dot, fused, half, k, limb, type Piece, strip, stroke, swell, taper } from '../../../drawing'
import { FORE, HIND, leg as horseLeg, TOPLINE } from '../../../kits/animals/horse-rig'
import { arm, athlete, head, leg, legInShorts, TOUSLED } from '../../../kits/athletes'
import { gownedWoman } from '../../../kits/people'

/** They face each other, and hold their hands high. */
export const twins = (): Piece[] => {
  const [body, ...others] = athlete({
    trunk: k`-32 -84, -32 -56`,
    head: head(-31, -104, -6, TOUSLED),
    far: [legInShorts(k`-32 -56, -42 -32, -49 -8, -41 -8`), arm(k`-33 -84, -46 -72, -40 -58`)],
    near: [legInShorts(k`-32 -56, -24 -32, -22 -8, -14 -8`), arm(k`-31 -84, -10 -90, 0 -114`)],
  })
  return [fused(body, body.mirrored()), ...others, ...others.map((piece) => piece.mirrored())]
}

const EAR = half`0 -40 c, 2.8 -32 c, 7 -34 c, 6 -28.6, 3 -24.6 c, 7.2 -26.6 c, 6.2 -21, 3 -17 c, 7.2 -19 c,
  6.2 -13.4, 3 -9.4 c, 7.2 -11.4 c, 6 -4, 0 0 c`

/** With corn in her arm. */
export const maiden = (): Piece => {
  const sheaf = [-26, 0, 26].map((degrees) =>
    fused(stroke(3.4, k`0 10, 0 -22`), EAR.at(0, -20)).at(27, -62, degrees + 12, 1.1),
  )
  return fused(
    gownedWoman,
    k`-2 -102 c, -10 -100, -13 -90, -13 -78, -17 -66 c, -8 -66, -4 -76, -2 -86`,
    arm(k`0 -73, 10 -58, 25 -59`).piece,
    sheaf,
    k`20 -56 c, 29 -58 c, 36 -42 c, 26 -40, 15 -42 c`,
  )
}

const URN = half`0 -26, 9 -26 c, 9 -22 c, 6 -18, 8 -12, 15 -4, 15 6, 9 18, 7 22 c, 8 26 c, 0 26`

/** Water runs from the urn on his arm. */
export const waterBearer = (): Piece[] => [
  ...athlete({
    trunk: k`-28 -84, -28 -56`,
    head: head(-24, -104, 4, TOUSLED),
    far: [leg(k`-28 -56, -38 -32, -44 -8, -36 -8`), arm(k`-27 -84, -12 -70, 2 -74`)],
    near: [leg(k`-28 -56, -18 -32, -18 -8, -10 -8`), arm(k`-28 -84, -20 -64, -2 -62`, URN.at(12, -70, 110))],
  }),
  stroke(taper(5.4, 4.4), k`41 -57, 46 -46, 47 -28, 46 -12`),
  stroke(taper(5.4, 4.4), k`45 -66, 55 -54, 58 -34, 58 -12`),
  k`20 0 c, 30 -6, 52 -7, 74 -6, 84 0 c`,
]

/** A horse below, a man above; he aims at the sky. */
export const archer = (): Piece => {
  const horse = k`33 -60, 34 -50, 33 -46, ${horseLeg(FORE, 21.5, -36, [-72, 92, 25]).slice(0, 19)},
    ${horseLeg(FORE, 14, -37, [-30, 70, 20]).slice(2, 18)}, 3 -32, -6 -34,
    ${horseLeg(HIND, -13, -38, [-10, 8, 10]).slice(2, 17)},
    ${horseLeg(HIND, -22, -38, [22, 14, 6]).slice(3, 19)}, -35 -48, -42 -48, -52 -40, -58 -24 c, -62 -32,
    -68 -30 c, -66 -48, -54 -60, -40 -62.8, ${TOPLINE.nodes.slice(0, 4)}, 14 -66`.turned(-16, -22, -38)
  const bow = [
    stroke(swell(4.2, 6.4, 4.2), k`-10 -34, -1 -18, 0 0, -1 18, -10 34`),
    strip(3.4, k`-10 -33, -24 0, -10 33`),
    stroke(4.2, k`-26 0, 18 0`),
    k`14 -7 c, 30 0 c, 14 7 c`,
  ].map((piece) => piece.at(64, -113, -28))
  return fused(
    horse,
    limb(k`14 -60, 14 -80, 18 -96`, [19, 14.6, 19]),
    stroke(7, k`18 -98, 20 -108`, 'butt'),
    head(21, -116, -14),
    arm(k`20 -94, 42 -102, 62 -112`).piece,
    arm(k`16 -94, 26 -80, 42 -102`).piece,
    bow,
  ).holed(dot(23.6, -118, 1.8))
}
