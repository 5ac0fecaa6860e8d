// Shields that bear something, crests between branches, and an oak sprig in a rope ring.
import {
  around,
  behind,
  both,
  disc,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  polar,
  slot,
  smoothed,
  spot,
  star,
  stroke,
  twig,
} from '../../../drawing'

const SHIELD = half`0 -48, 39 -48 c, 39.6 -22, 37 0, 28 20, 15 38, 0 52 c`
/**
 * Scaling is about the shield's own origin, before the move: at 0, -6 with scale 0.62 the top lies
 * at -35.8 and the foot at 26.2.
 */
const smallShield = (x: number, y: number, scale: number): Piece => SHIELD.at(x, y, 0, scale)

/** A field round what it bears. */
const charged = (field: Piece, charge: Piece): Piece[] => [...behind(field, [charge]), charge]

/**
 * The stem starts at y -28, inside the disc that ends at -25.5 but below the hole that ends at
 * -31.6, so it does not show in the hole.
 */
const KEY = fused(
  disc(12.5).at(0, -38),
  stroke(6, k`0 -28, 0 42`, 'butt'),
  stroke(4, k`-6 -22, 6 -22`),
  k`0 24 c, 15 24 c, 15 29 c, 10 29 c, 10 33 c, 15 33 c, 15 39 c, 0 39 c`,
).holed(disc(6.4).at(0, -38))

export const keysShield = () => {
  const [front, back] = [KEY.at(0, -7, 40, 0.66), KEY.mirrored().at(0, -7, -40, 0.66)]
  // The shield is cut by the whole keys, while the keys that are shown have been layered, with a
  // gap where the front one crosses the other.
  return [...layered([front, back]), ...behind(SHIELD, [front, back], { gap: 2.8 })]
}

/** Five petals, and a barb between each two. */
const ROSE = k`${[0, 1, 2, 3, 4].flatMap((i) => {
  const at = (radius: number, degrees: number) => spot(radius, 72 * i - 90 + degrees)
  const sharp = (radius: number, degrees: number) => ({ ...at(radius, degrees), corner: true as const })
  return [at(27, -22), at(30, -8), at(30, 8), at(27, 22), sharp(20, 31), sharp(33, 36), sharp(20, 41)]
})}`
/**
 * The eye is cut after the rose is placed, so its radius must already be in final units: 9 becomes
 * 5.94 at scale 0.66.
 */
const roseAt = (x: number, y: number, scale: number, eye = 9 * scale): Piece =>
  ROSE.at(x, y, 0, scale).holed(dot(x, y, eye))

export const roseShield = () => {
  const scale = 0.86
  // The slots start at -54 degrees, which is 36 past the first petal's middle at -90, so they fall
  // between petals in line with the barbs. They are drawn round the origin and then placed exactly
  // as the rose is; the two placements must stay the same.
  const partings = around(5, slot(k`12.6 0, 18 0`, 2.8), { first: -54 }).map((each) =>
    each.at(0, -4, 0, scale),
  )
  // The eye has radius 7.74 here and the dot 4.816, which leaves a clear ring of about 2.9 between
  // them.
  return [...charged(SHIELD, roseAt(0, -4, scale).holed(partings)), dot(0, -4, 5.6 * scale).detail()]
}

/** A scroll with two tails, whose front rises in the middle. */
function ribbon(y: number, across: number): Piece[] {
  // A parabola, 4 at the middle and 0 at both ends. With 30 across, x 10 gives about 3.56 and x 20
  // about 2.22.
  const rise = (x: number) => 4 * (1 - (x / across) ** 2)
  const edge = (offset: number) =>
    Array.from({ length: 7 }, (_, i) => {
      const x = across * (i / 3 - 1)
      const node = { x, y: y + offset - rise(x) }
      // The remainder is 0 only for the first and last of the seven nodes, so the ends are sharp
      // and the five between them stay smooth.
      return i % 6 ? node : { ...node, corner: true as const }
    })
  // Each tail begins 6 units inside the front's end, so that the front covers its root.
  const [near, far] = [across - 6, across + 12]
  const tail = k`${near} ${y - 1} c, ${far} ${y + 1} c, ${far - 5} ${y + 5} c, ${far} ${y + 12} c, ${near} ${y + 10} c`
  // The lower edge is reversed so that the outline goes round; in the same direction as the upper
  // edge it would cross itself.
  return layered([k`${edge(-5)}, ${edge(5).reverse()}`, [tail, tail.mirrored()]])
}

const crest = (shield: readonly Piece[], branch: Piece): Piece[] => {
  const scroll = ribbon(46, 30)
  // The scroll hides the feet of the branches. The shield is returned uncut, so it must stay clear
  // by itself: at scale 0.62 its foot is at 26.2, and the scroll's highest point is at 37.
  return [...shield, ...[branch, branch.mirrored()].flatMap((each) => behind(each, scroll)), ...scroll]
}

/**
 * Like the oak leaf and the acorn, it has its foot at the origin and points up, which is the
 * position from which twig places it.
 */
const LAUREL = k`-1.2 0 c, -4.6 -6, -3.8 -12, 0 -16 c, 3.8 -12, 4.6 -6, 1.2 0 c`

export const laurelCrest = () =>
  crest(
    charged(smallShield(0, -6, 0.62), star(5, 13, 5.6).at(0, -10)),
    twig(
      k`6 44, 24 38, 38 22, 44 -4, 40 -26, 30 -44`,
      3.6,
      [0.24, 0.35, 0.46, 0.57, 0.68, 0.79, 0.9].flatMap((at) =>
        ([1, -1] as const).map((side) => ({ at, side, leaf: LAUREL, lean: 46, scale: 0.86 })),
      ),
      { top: LAUREL },
    ),
  )

const OAK_LEAF = half`0 -28, 3.6 -27, 4.4 -22.6 c, 8.4 -23.4, 9.4 -18.6, 5.4 -16 c, 10 -16, 10.4 -10.6, 5.2 -9.4 c,
  8 -7.6, 7 -3.6, 3 -3.4 c, 1.5 0 c, 0 0`
const ACORN_CUP = half`0 -7.4, 5.4 -6.6 c, 6 -3, 3 -1, 1.4 0 c, 0 0`
const ACORN_NUT = half`0 -17.6 c, 2 -15.4, 5 -12.6, 4.8 -6 c, 0 -6`
/**
 * The cup reaches up to -7.4 and the nut starts at -6, so they overlap and fuse into one piece.
 */
const ACORN = fused(ACORN_CUP, ACORN_NUT)

export const oakCrest = () => {
  // Turned by 180 degrees the acorn hangs from its cup, and at scale 2 its tip comes to 13.2. Nut
  // and cup need the same placement to stay together.
  const nut = ACORN_NUT.at(0, -22, 180, 2)
  const cup = ACORN_CUP.at(0, -22, 180, 2)
  const leaves = [0.18, 0.4, 0.62, 0.84].map((at, i) => ({
    at,
    side: i % 2 ? (-1 as const) : (1 as const),
    leaf: OAK_LEAF,
    lean: 50,
    scale: 0.95,
  }))
  // Each acorn sits halfway between two leaves, 0.29 between 0.18 and 0.4, and 0.73 between 0.62
  // and 0.84.
  const acorns = [0.29, 0.73].map((at, i) => ({
    at,
    side: i % 2 ? (1 as const) : (-1 as const),
    leaf: ACORN,
    lean: 62,
  }))
  return crest(
    [...behind(smallShield(0, -6, 0.62), [nut, cup]), ...layered([cup, nut])],
    twig(k`6 44, 28 38, 44 20, 50 -6, 46 -28, 32 -46`, 3.6, [...leaves, ...acorns], { top: OAK_LEAF }),
  )
}

const CROWN = half`0 -28 c, 3 -12, 5 -10 c, 12.6 -26 c, 16 -10 c, 18 -10, 27 -22 c, 24 6 c, 12 8, 0 8.6`

export const crownedShield = () => {
  // The balls stand just above the crown's scaled points: the outer point at 27 -22 comes to 24.3
  // -51.8, and its ball is at 24.3 -54. A change of scale or height means working out these places
  // again.
  const crown = fused(
    CROWN.at(0, -32, 0, 0.9),
    placed(dot(0, 0, 3.6), k`-24.3 -54, -11.3 -57.6, 0 -60.4, 11.3 -57.6, 24.3 -54`),
  ).holed(k`-4.6 -2 c, 0 -6 c, 4.6 -2 c, 0 2 c`.at(0, -32, 0, 0.9))
  // Nothing is cut between crown and shield: the crown ends at about -24.3 and the shield begins
  // at about -19.4.
  return [crown, ...charged(smallShield(0, 20, 0.82), roseAt(0, 16, 0.66, 6))]
}

export const oakRoundel = () => {
  // The absolute sine makes 24 strands of 15 degrees, each with 8 of the 192 samples, and the
  // radius swings between 43 and 44.8.
  const rope = polar(192, (degrees) => 43 + 1.8 * Math.abs(Math.sin((12 * degrees * Math.PI) / 180)))
  const cup = ACORN_CUP.at(0, 7, 180, 1.3)
  const sprig = fused(
    stroke(3.6, k`0 9, 0.4 -7`, 'butt'),
    OAK_LEAF.at(0.4, -5, 3, 0.98),
    both(stroke(3.6, k`0 4, 8 4`), OAK_LEAF.at(6, 4, 80, 0.96)),
  )
  const nut = ACORN_NUT.at(0, 7, 180, 1.3)
  // The sprig has to stay inside the hole of radius 36; the nut's tip, its lowest point, is at
  // about 29.9.
  return [rope.holed(disc(36, 40)), ...layered([smoothed(fused(sprig, cup), 0.8), nut])]
}
