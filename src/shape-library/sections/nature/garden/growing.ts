// Beds, pots and a barrow with what grows in them, and the water for it.
import {
  around,
  box,
  corner,
  disc,
  fused,
  half,
  k,
  type Node,
  type Piece,
  placed,
  rect,
  spot,
  stacked,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { flowerpot, mound } from '../../../kits/pots'
import { bloom, cabbage, pointedLeaf } from './small-things'

const { slot } = gardenPen

/** A box tree clipped into four turns, in its pot. */
export const topiarySpiral = () => {
  // Four turns of 22 take the clipped part from y -150 down to about -62, just above the trunk.
  const [top, turn] = [-150, 22]
  // Half the width of the cone at a height: 9 at the top, 17.5 at y -106 and 26 at -62.
  const reach = (y: number) => 9 + (17 * (y - top)) / 88
  // Three points cut a notch into the edge. At y -106 they are 12.25 wide at -109.6, a sharp 6.3
  // at -106 and 12.25 again at -102.4.
  const groove = (y: number) =>
    k`${0.7 * reach(y)} ${y - 3.6}, ${0.36 * reach(y)} ${y} c, ${0.7 * reach(y)} ${y + 3.6}`
  // Three points for the swelling below a groove, widest just past the middle of the turn; their
  // heights must stay between this groove and the next so that the edge does not fold back.
  const bulge = (y: number) =>
    k`${reach(y + 0.3 * turn)} ${y + 0.28 * turn}, ${reach(y + 0.5 * turn) + 1} ${y + 0.55 * turn},
      ${0.8 * reach(y + turn)} ${y + 0.86 * turn}`
  // One side from top to bottom, six points a turn. The shift is a share of a turn and moves all
  // the grooves of that side down.
  const edge = (shift: number) =>
    [0, 1, 2, 3].flatMap((i): Node[] => {
      const y = top + (i + shift) * turn
      return [...groove(y), ...bulge(y)]
    })
  // The first groove, three points, is dropped because the tip of the tree takes its place.
  const right = edge(0.15).slice(3)
  // Half a turn lower than the right side (0.65 against 0.15), so the grooves alternate and read
  // as a spiral. The last bulge would reach about y -51, into the trunk, hence the filter at -59.
  const left = k`${edge(0.65).filter(({ y }) => y < -59)}`.mirrored()
  // The outline runs from the tip down the right side, round the trunk and up the left side back
  // to the tip.
  const tree = k`0 ${top - 3} c, ${right}, 5 -58 c, 3.5 -54 c, 3.5 -40 c, -3.5 -40 c, -3.5 -54 c, ${left}, -8 ${top + 4},
    -5 ${top + 0.5}`
  const pot = flowerpot({ high: 48, rim: 21, rimDepth: 10, body: 17, foot: 13 })
  // The pot comes last and hides the foot of the trunk, which ends at -40, 8 below the rim's top
  // at -48.
  return stacked([tree, pot.holed(slot(k`-11 -31, -7.5 -13`))])
}

export const pouringCan = () => {
  // Drawn upright, then tipped by 28 and moved as a whole. That brings the rose from 45 -39 to
  // about 28 -79, above the falling drops.
  const can = fused(
    box(-20, -34, 20, 0),
    k`-20 -34 c, -10 -37, 0 -38, 10 -37, 20 -34 c, 20 -30 c, -20 -30 c`,
    stroke(5, k`-15 -36, -12 -50, 0 -55, 10 -50, 13 -38`),
    stroke(taper(6.4, 4), k`16 -8, 32 -24, 46 -40`, 'round', 'butt'),
    k`0 -3 c, 7 -7.5 c, 8.4 0, 7 7.5 c, 0 3 c`.at(45, -39, -45),
  ).at(-30, -66, 28)
  const drop = k`0 -6 c, 2.6 -1, 2.8 2, 0 4.2, -2.8 2, -2.6 -1`
  // The stalk's foot at y -6 has to lie within the mound for the fuse to join them. The leaves sit
  // 1 below the stalk's top: for a height of 24, at -31 against -32.
  const seedling = (x: number, high: number): Piece[] => {
    const seedLeaf = k`0 0 c, 3 -4, 8 -4.6, 12 -2 c, 9 1.6, 4 2.4`
    return [
      stroke(3.4, k`${x} -6, ${x} ${-8 - high}`, 'butt', 'round'),
      seedLeaf.at(x - 0.5, -7 - high, 0, 1.2),
      seedLeaf.mirrored().at(x + 0.5, -7 - high, 0, 1.2),
    ]
  }
  return [
    can,
    [drop.at(26, -40, -20), drop.at(34, -50, -20), drop.at(41, -36, -20)],
    fused(mound([40, 0], [24, -9], -10.5), seedling(-26, 14), seedling(0, 24), seedling(26, 14)),
  ]
}

export const raisedBed = () => {
  // The corner posts rise 6 above the board, to -34.
  const bed = half`0 -28, 48 -28 c, 48 -34 c, 56 -34 c, 56 0 c, 0 0`.holed(slot(k`-44 -14, 44 -14`))
  // The leaves start at y -44 and -46, inside the top of the stem at -48, so that their narrow
  // ends fuse with it.
  const leeks = fused(
    stroke(7, k`0 -24, 0 -48`, 'butt'),
    pointedLeaf(44, 4.4).at(-2, -44, -122),
    pointedLeaf(50, 4.4).at(0, -46, -92),
    pointedLeaf(44, 4.4).at(2, -44, -60),
  )
  // The bed is stacked last and covers the lowest 4 of the leek, which starts at -24 behind a
  // board whose top is -28.
  return stacked([cabbage(22).at(-29, -34), leeks, cabbage(20).at(30, -34), bed])
}

export const pottingBench = () => {
  const bench = half`0 -62, 54 -62 c, 54 -55 c, 46 -55 c, 46 0 c, 39 0 c, 39 -18 c, 0 -18`.holed(
    box(-39, -55, 39, -24),
  )
  const pot = (across: number, high: number) =>
    flowerpot({ high, rim: across, rimDepth: 5, body: across - 2, foot: 0.72 * across })
  // Pots stand 2.5 clear of their boards: at -64.5 over the top at -62, and at -26.5 over the
  // shelf at -24. Plants come first so the rims cover their feet; the middle stalk starts at -86,
  // 2.5 below that pot's top at -88.5.
  return stacked([
    bench,
    fused(
      stroke(3, k`-34 -80, -34 -100`, 'butt', 'round'),
      pointedLeaf(14, 4.4).at(-34.5, -98, -150),
      pointedLeaf(14, 4.4).at(-33.5, -98, -30),
    ),
    fused(stroke(3.4, k`0 -86, 0 -112`, 'butt', 'round'), pointedLeaf(15, 4.5).at(0, -94, -35)),
    bloom(12).at(0, -115),
    pot(10, 18).at(-34, -64.5),
    pot(13, 24).at(0, -64.5),
    pot(9, 15).at(32, -64.5),
    pot(10, 17).at(-14, -26.5),
    pot(10, 17).at(14, -26.5),
  ])
}

export const barrowOfFlowers = () => {
  const heap = fused(
    pointedLeaf(26, 7).at(-30, -54, -160),
    pointedLeaf(26, 7).at(28, -54, -20),
    stroke(6, k`-30 -52, 28 -52`),
  )
  // A window between two spokes, repeated four times. It reaches from 4.6 to about 9.2 of the
  // wheel's 13, leaving a hub and a rim.
  const spokes = around(
    4,
    k`${[corner(spot(4.6, 16)), spot(9.2, 20), spot(9.2, 70), corner(spot(4.6, 74))]}`,
    { first: 0 },
  )
  // Cut after fusing, so the windows also go through the strut that runs to the hub. They must be
  // moved to the wheel's centre, -36 -13.
  const barrow = fused(
    k`-40 -50 c, 36 -50 c, 24 -22 c, -28 -22 c`,
    disc(13, 16).at(-36, -13),
    stroke(5, k`-36 -13, -29 -25`),
    stroke(4.4, k`14 -24, 18 -2`, 'round', 'butt'),
    box(13, -3, 24, 0),
    stroke(4.6, k`30 -42, 48 -38, 62 -34`),
  ).holed(together(spokes, -36, -13), slot(k`-30 -45, 26 -45`, 2.6))
  return stacked([
    heap,
    bloom(15, 6, -100).at(-24, -68),
    bloom(15, 6, -90).at(16, -70),
    bloom(14, 6, -110).at(-3, -84),
    barrow,
  ])
}

export const greenhouse = () => {
  const pane = rect(7, 17).at(0, -21)
  // The panes are 14 wide and centred on -33, -15, 15 and 33, which leaves bars of 4 between
  // neighbours.
  const house = k`-44 0, -44 -42, 0 -70, 44 -42, 44 0`.holed(
    k`-34 -45, -4 -45, -4 -62`,
    k`4 -45, 34 -45, 4 -62`,
    placed(pane, k`-33 0, -15 0, 15 0, 33 0`),
    box(-5, -40, 5, -4),
  )
  // Each x must match a pane's centre, as the plant stands free in that opening. A height of 18
  // ends at y -30, under the pane's top at -38, and the foot at -7 stays above its lower edge at
  // -4.
  const plant = (x: number, high: number) =>
    k`-1.6 -7, 1.6 -7, 1.6 -12, 4 -12, 0 ${-12 - high}, -4 -12, -1.6 -12`.at(x, 0)
  return [house, plant(-33, 13), plant(-15, 18), plant(15, 13), plant(33, 18)].map((piece) =>
    piece.straight(),
  )
}
