// Roses, hearts, daggers and what sailors wore on their arms.
import {
  arc,
  behind,
  both,
  box,
  corner,
  disc,
  dot,
  fused,
  half,
  k,
  type Piece,
  rope,
  slot,
  spot,
  stroke,
  taper,
  trapezoid,
  windows,
} from '../../../drawing'
import { banner, dagger, fuller, heart, leaf, rose } from './flash'

/** A rose on its leaves, in one piece. */
const onLeaves = (bloom: Piece, ...leaves: readonly Piece[]): Piece =>
  fused(bloom.whole(), ...leaves.map((each) => each.whole())).holed(
    bloom.holes,
    leaves.flatMap(({ holes }) => holes),
  )

export const roseAndLeaves = (): Piece => {
  const [bloom, right] = [rose(0, -14, 34), leaf(11, 12, 128, 32, 11)]
  // The rose ends at -14 + 0.8 * 34 = 13.2 on the middle line and the stem starts at 14, so it is
  // the round end, 2.3 in radius, that joins the two.
  const stem = stroke(taper(4.6, 4), k`0 14, 2 30, 5 44`, 'round', 'butt')
  return onLeaves(bloom, right, right.mirrored(), stem)
}

export const daggerAndRose = (): Piece[] => {
  // The rose reaches about 24 from its centre. The groove is therefore drawn down to 36, not to
  // its default of 6, so that it still shows on the blade below the flower.
  const front = onLeaves(rose(0, -2, 27), leaf(-10, 18, -122, 26, 9), leaf(12, 19, 122, 26, 9))
  return [
    front,
    ...behind(dagger.holed(fuller(-22, 36)).at(0, 0, 14, 1.05), [front], { dropsCutHoles: true }),
  ]
}

export const daggerAndHeart = (): Piece[] => {
  // The heart hides the middle of the dagger, so handle and tip may come back as separate pieces.
  // Turned by -42 degrees, the tip at 0 56 lands near 36 41, at the lower right.
  const front = heart.at(4, 6, 0, 1.35)
  return [front, ...behind(dagger.at(-6, -6, -42, 1.12), [front])]
}

export const heartAndBanner = (): Piece[] => {
  // The fronts hold the uncut tails and the parts only what is seen of them. Cutting the heart by
  // the fronts keeps it from showing in a slit between ribbon and tail.
  const { parts, fronts } = banner(0, 4, 96, { height: 14 })
  return [...behind(heart.scaled(1.4), fronts), ...parts]
}

export const flamingHeart = (): Piece[] => {
  // The heart's cleft comes to 16 - 17 * 1.32, about -6.4, which is above the flat foot of the
  // flames at y 0, so that edge stays hidden.
  const front = heart.at(0, 16, 0, 1.32)
  const flames = k`-24 0, -37 -16, -42 -34, -36 -52 c, -33 -42, -26 -37 c, -28 -52, -19 -70 c, -17 -57,
    -10 -50 c, -11 -66, 3 -82 c, 2 -68, 11 -60, 12 -48 c, 17 -54, 19 -62, 17 -71 c, 28 -60, 30 -47, 27 -36 c,
    33 -40, 36 -46, 36 -54 c, 43 -38, 38 -16, 24 0`
  return [front, ...behind(flames, [front])]
}

export const cherries = (): Piece[] => {
  const cherry = k`0 -14 c, 6 -18, 14 -14, 18 -4, 15 9, 6 17, -6 17, -15 9, -18 -4, -14 -14, -6 -18`.holed(
    slot(k`-11 -1, -9.4 -7, -5 -10`, 2.8),
  )
  const pair = [cherry.at(-24, 22), cherry.at(22, 34)]
  // Each stalk starts 4 below the notch of its cherry, 12 against 8 and 24 against 20, and is cut
  // back by the fruit. The disc at 1 -47 covers the joint of both stalks and the foot of the leaf.
  const stalks = fused(
    stroke(3.8, k`-24 12, -20 -16, 1 -47`, 'butt', 'round'),
    stroke(3.8, k`22 24, 18 -8, 1 -47`, 'butt', 'round'),
    disc(6, 10).at(1, -47),
    leaf(0, -47, 62, 34, 13.4),
  )
  return [...behind(stalks, pair), ...pair]
}

export const horseshoeAndRose = (): Piece[] => {
  const right = leaf(9, 44, 118, 24, 8.5)
  const front = onLeaves(rose(0, 28, 24), right, right.mirrored())
  // The template serves only to read one point each. The nails follow the middle line of the shoe
  // and tilt less on the way down: 80, 72 and 64 degrees. All three stay above the rose.
  const nails = [k`29.6 -32`, k`34.4 -15`, k`34 2`].map(({ nodes: [{ x, y }] }, i) =>
    dot(x, y, 2, 1.6, 80 - 8 * i),
  )
  const shoe = stroke(14, k`-24 -40, -33 -22, -35 -4, -28 20, 0 36, 28 20, 35 -4, 33 -22, 24 -40`, 'butt')
  return [...behind(shoe.holed(both(nails)), [front], { dropsCutHoles: true, opening: 1.5 }), front]
}

/** Its rope hangs from the ring in a bow, and ends behind the banner. */
export const anchorAndBanner = (): Piece[] => {
  const { parts, fronts } = banner(0, 6, 88, { height: 14, sag: 4, tail: 13 })
  // The shank begins at -48, inside the ring but below its eye, whose edge is at -51.2. The eye is
  // cut after the fusing, so no part can fill it.
  const anchor = fused(
    disc(10, 20).at(0, -56),
    stroke(8, k`0 -48, 0 60`, 'butt'),
    stroke(7.4, k`-27 -34, 27 -34`),
    stroke(8, k`-36 28, -30 45, -17 56, 0 61, 17 56, 30 45, 36 28`, 'butt'),
    both(k`23 35 c, 37 13 c, 49 35 c`),
    k`-9 59 c, 9 59 c, 0 74 c`,
  ).holed(dot(0, -56, 4.8))
  // Handing the fronts to the rope lets its end at -30 10 vanish behind the ribbon, which covers
  // about -1 to 13 there.
  const line = rope([k`10 -58, 26 -62, 42 -54, 44 -38, 36 -24, 20 -18, 0 -17, -18 -15, -28 -4, -30 10`], {
    width: 5,
    gap: 2.4,
    fronts,
  })
  // The order of depth is banner, rope, anchor, so the anchor is cut by both of the others.
  return [...behind(anchor, [...line, ...fronts]), ...line, ...parts]
}

/** It winds before the blade but for one turn. */
export const snakeAndDagger = (): Piece[] => {
  // The wave crosses the middle line where the cosine is zero, at i = 2, 6 and 10, which gives y
  // 45, 17 and -11.
  const waves = Array.from({ length: 11 }, (_, i) => ({
    x: -20 * Math.cos((Math.PI * i) / 4),
    y: 59 - 7 * i,
  }))
  // The tail is 10.4 - 22 * 0.28, about 4.2 wide at its tip, and swells to the full 10.4 at a
  // share of 0.28 of the way.
  const width = (share: number) => 10.4 - 22 * Math.max(0, 0.28 - share)
  const snake = fused(
    stroke(width, k`${waves}, 10 -18, 22 -20, 32 -17`, 'round', 'butt'),
    k`-4 -5.2, 4 -9, 12 -8.6, 22 -3, 22 3, 12 8.6, 4 9, -4 5.2`.at(32, -17, 22),
  ).holed([-3.8, 3.8].map((y) => dot(10, y, 2).at(32, -17, 22)))
  // The box stands in for the blade around the crossing at y 17, so the snake is cut there alone.
  // The dagger is then cut by what is left of the snake, which puts the blade in front at that
  // turn and behind at 45 and -11. Doing this in the other order would hide the blade at all
  // three.
  const coils = behind(snake, [box(-8.6, 6, 8.6, 28)], { gap: 2.8 })
  return [...behind(dagger.scaled(1.4, 1.26), coils, { gap: 2.9, opening: 1.5 }), ...coils]
}

export const hourglass = (): Piece[] => {
  // What stays solid in the bulb reads as sand. The upper hole leaves a funnel above the neck, and
  // the two lower ones, starting at 2.4 from the middle, leave a running stream 4.8 wide between
  // them and a heap below.
  const bulb = half`0 -33 c, 16 -33 c, 17.6 -24, 13 -12, 4 -3, 3.2 0, 4 3, 13 12, 17.6 24, 16 33 c, 0 33 c`
  const sand = half`0 -15.6 c, 6 -18, 11.6 -20.4 c, 13.4 -25, 12.6 -29 c, 0 -29 c`
  const heap = k`2.4 6 c, 8 11, 13 18, 13.6 25 c, 8 19, 2.4 14.6 c`
  return [
    fused(
      trapezoid(31, 33, 5).at(0, -41),
      trapezoid(33, 31, 5).at(0, 41),
      both(
        stroke(5, k`25 -37, 25 37`, 'butt'),
        [-20, 0, 20].map((y) => disc(4.2, 10).at(25, y)),
      ),
    ),
    bulb.holed(sand, both(heap)),
  ]
}

export const keyAndLock = (): Piece[] => {
  // The lock fuses a heart without its highlight and cuts the highlight again afterwards, so both
  // calls of at must keep the same numbers. The shackle's ends at y 0 lie inside the heart's
  // lobes.
  const lock = fused(
    heart.whole().at(-18, 16, 0, 0.92),
    stroke(6.4, k`-32 0, -32 -18, -27 -28, -18 -32, -9 -28, -4 -18, -4 0`, 'butt'),
  ).holed(
    heart.holes.map((shine) => shine.at(-18, 16, 0, 0.92)),
    k`-21 12, -22.4 8, -18 3.6, -13.6 8, -15 12 c, -13 22 c, -23 22 c, -21 12 c`,
  )
  const key = fused(
    disc(11, 14).at(0, -40),
    stroke(6, k`0 -30, 0 42`, 'butt'),
    box(-5.6, -27, 5.6, -22),
    k`0 24 c, 14 24 c, 14 30 c, 8 30 c, 8 34 c, 14 34 c, 14 41 c, 0 41 c`,
  ).holed(dot(0, -40, 5.4))
  // The key leans beside the lock without touching it, so neither has to be cut.
  return [lock, key.at(30, 2, 16)]
}

export const paperLantern = (): Piece => {
  // The ribs end before the lantern's upper and lower edges, which keeps the strips between them
  // joined. They are cut last, after all the solid parts are fused.
  const ribs = both(
    slot(k`5.4 -27, 9.6 -14, 10.6 0, 9.6 14, 5.4 27`),
    slot(k`16 -23, 22 -8, 22 8, 16 23`, 2.4),
  )
  return fused(
    half`0 -35, 14 -34, 26 -22, 31.6 0, 26 22, 14 33.6, 0 34.6`,
    box(-13, -41, 13, -32),
    box(-13, 32, 13, 41),
    stroke(3.6, k`-9 -40, -7 -50, 0 -54, 7 -50, 9 -40`, 'butt'),
    stroke(4, k`0 40, 0 51`, 'butt'),
    k`-3.6 48 c, 3.6 48 c, 7 66 c, 0 64 c, -7 66 c`,
  ).holed(ribs)
}

export const pocketWatch = (): Piece[] => {
  const [x, y] = [-6, 12]
  const chain = k`0 -45, 11 -54, 24 -57, 36 -53, 43 -43, 44 -30, 41 -18`.nodes
  // Seven nodes make six links. Because of the slice, chain[i] is the node before the current one,
  // and a link sits halfway between the two, turned along them: the first at 5.5 -49.5 by about
  // -39 degrees. Links take turns between an open ring and a plain bar.
  const links = chain.slice(1).map((node, i) => {
    const last = chain[i]
    const degrees = (Math.atan2(node.y - last.y, node.x - last.x) * 180) / Math.PI
    const link = i % 2 ? stroke(3, k`-6.6 0, 6.6 0`) : dot(0, 0, 7.6, 5).holed(dot(0, 0, 3.9, 1.9))
    return link.at((last.x + node.x) / 2, (last.y + node.y) / 2, degrees)
  })
  // The hands are a second piece because the dial, a hole of 27 in a disc of 34, leaves nothing to
  // fuse them to. The longer one measures about 20.6 and so stays clear of the rim.
  return [
    fused(
      disc(34, 20).at(x, y),
      stroke(8, k`${x} ${y - 32}, ${x} ${y - 42}`, 'butt'),
      box(x - 6.6, y - 45, x + 6.6, y - 38),
      disc(8.6, 12)
        .at(x, y - 53)
        .holed(dot(x, y - 53, 4.4)),
      links,
    ).holed(dot(x, y, 27)),
    fused(
      dot(x, y, 3.6),
      stroke(taper(3.6, 2.6), k`${x} ${y}, ${x + 11} ${y - 7}`, 'butt', 'round'),
      stroke(taper(3.2, 2.4), k`${x} ${y}, ${x - 5} ${y - 20}`, 'butt', 'round'),
    ),
  ]
}

export const shipWheel = (): Piece[] => {
  const { parts, fronts } = banner(0, 34, 108, { height: 13, sag: 4, tail: 14 })
  const handle = k`42 -2.4 c, 45 -4, 50 -4.2, 55 0, 50 4.2, 45 4, 42 2.4 c`
  // Starting at -67.5 puts the spokes evenly on both sides of the upright, with none pointing
  // straight up.
  const spokes = Array.from({ length: 8 }, (_, i) => 45 * i - 67.5)
  const arms = spokes.map((degrees) => stroke(4.4, [spot(8, degrees), spot(44, degrees)], 'butt'))
  // The windows are the circle of 27.6 less the hub and the arms. The arms run on past the rim to
  // 44, where they overlap the handles that begin at 42, so the wheel is one piece.
  const wheel = fused(
    disc(35, 24).holed(windows(dot(0, 0, 27.6), [dot(0, 0, 11.6), ...arms])),
    arms,
    spokes.map((degrees) => handle.turned(degrees)),
  ).holed(dot(0, 0, 3.4))
  return [...behind(wheel.at(0, -8), fronts), ...parts]
}

export const clipper = (): Piece[] => {
  // The sail swells to the right and below: sail(26, 32, -12, 12) has a right edge that reaches 16
  // halfway down where a straight one would be at 14.5, and a foot that hangs 3.4 lower in the
  // middle.
  const sail = (top: number, foot: number, y0: number, y1: number) =>
    k`${-top / 2} ${y0} c, ${top / 2} ${y0} c, ${top / 2 + 3} ${(y0 + y1) / 2}, ${foot / 2} ${y1} c,
      0 ${y1 + 3.4}, ${-foot / 2} ${y1} c, ${-(top + foot) / 4 - 0.6} ${(y0 + y1) / 2}`
  // The scale applies to the sails only, about the foot line y 0; the mast takes its real height
  // from top and starts at 22, inside the hull.
  const mast = (x: number, top: number, scale: number) => [
    stroke(3.2, k`${x} 22, ${x} ${top}`, 'butt', 'round'),
    ...[sail(26, 32, -12, 12), sail(22, 26, -32, -16), sail(17, 20, -48, -36)].map((each) =>
      each.at(x, 0, 0, scale),
    ),
  ]
  const ship = fused(
    k`-58 12 c, -50 18, -30 20, 20 20, 56 14 c, 50 28, 42 36, -44 36, -52 26`,
    mast(-34, -50, 0.95),
    mast(2, -60, 1.05),
    mast(37, -48, 0.92),
    stroke(taper(3.2, 2.8), k`50 16, 76 4`, 'butt', 'round'),
  ).holed([-20, -6, 8, 22].map((x) => dot(x, 28, 2.2)))
  const jib = k`55 -36 c, 72 2 c, 57 9 c`
  const wave = (y: number) =>
    Array.from({ length: 13 }, (_, i) => ({ x: 11 * i - 66, y: y + (i % 2 ? -2.6 : 2.6) }))
  // The lower wave is reversed so that the outline runs out along the top and back along the
  // bottom; otherwise it would cross itself. Both waves share their phase, so the band is 11 deep
  // throughout.
  const sea = k`${wave(43)}, ${wave(54).reverse()}`
  return [ship, ...behind(jib, [ship]), ...behind(sea, [ship])]
}

export const moonAndStars = (): Piece[] => {
  // The arc takes the long way round, from -50 to -310 degrees. Its 13 nodes make i % 12 zero at
  // the first and last, and just these two horns become corners.
  const outer = [...arc(44, -50, -310, 12)].map((node, i) => (i % 12 ? node : corner(node)))
  const horn = spot(44, 50)
  const [middle, radius] = [(17.56 * 44) / 42, (33.56 * 44) / 42]
  // This is the angle of the horn as seen from the inner circle's centre, about 73.7 degrees, so
  // the inner arc starts and ends at the horns. The slice drops those ends because the outer arc
  // already has them.
  const from = (Math.atan2(horn.y, horn.x - middle) * 180) / Math.PI
  const moon = k`${outer}, ${arc(radius, from, 360 - from, 8, middle).nodes.slice(1, -1)}`
  return [
    moon
      .mirrored()
      .at(8, 0)
      .holed(slot(arc(36, -25, 25, 2, 8))),
    smallStar(-34, -46, 14, -100),
    smallStar(-44, 30, 9, -75),
  ]
}

/**
 * Ten corners at steps of 36 degrees switch between the full radius and 0.45 of it, which makes
 * five points; a radius of 14 has inner corners at 6.3. The angle in first is that of a tip, so
 * -100 leans the star 10 degrees from upright.
 */
const smallStar = (x: number, y: number, radius: number, first: number): Piece =>
  k`${Array.from({ length: 10 }, (_, i) => corner(spot(i % 2 ? 0.45 * radius : radius, first + 36 * i)))}`.at(
    x,
    y,
  )

/** A heart between two wings of four feathers. */
export const wingedHeart = (): Piece[] => {
  // The wing's root at x 10 lies under the heart, which is about 29 wide to each side, so its
  // blunt end is never seen.
  const wing = k`10 -6, 20 -22, 36 -34, 56 -38, 76 -34 c, 71 -25, 63 -21 c, 69 -19 c, 63 -10, 54 -7 c,
    60 -4 c, 52 4, 43 5 c, 47 9 c, 38 16, 26 14, 14 10`.holed(slot(k`37 -22, 56 -27`, 3.1))
  // Each wing is cut by itself against the same placed heart, so the position 0 4 has to match in
  // both places.
  return [heart.at(0, 4), ...both(wing).flatMap((each) => behind(each, [heart.at(0, 4)], { gap: 3 }))]
}
