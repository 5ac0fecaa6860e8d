/*
 * Defines the symbols section: a few drawings made here, plain figures from the drawing kit, and
 * the drawings of `sky` and `things`, each registered with an id, a display name and a function
 * that draws it. In these coordinates y grows downwards. Two scales are in use: drawings
 * registered through `sketch` keep within about 1 of the origin, while those registered through
 * `design` run to tens of units. A drawing moved from one helper to the other therefore needs its
 * numbers looked at too.
 */
import { DEFAULT_ROUNDING } from '../../../../shared/geometry/figures'
import {
  arc,
  both,
  box,
  club,
  crescent,
  cross,
  design,
  disc,
  dot,
  fused,
  half,
  heart,
  hoop,
  inset,
  k,
  lightning,
  oval,
  pen,
  placed,
  polar,
  roundedRect,
  section,
  sketch,
  smoothed,
  solo,
  spade,
  stroke,
  teardrop,
} from '../../../drawing'
import { quartered } from '../../../kits/emblems'
import * as sky from './sky'
import * as things from './things'

const paw = () => {
  const toe = (x: number, y: number, radius: number) => oval(radius, 1.25 * radius, 16).at(x, y)
  const pad = (degrees: number) => {
    const turn = (degrees * Math.PI) / 180
    // The cosine widens the pad sideways and the sine makes it uneven from top to bottom: the
    // radius is 0.48 at 0 and 180 degrees, 0.41 at 90 and 0.31 at 270. The two swings add up to
    // 0.11 at most, so the radius stays well above zero.
    return 0.42 + 0.06 * Math.cos(2 * turn) - 0.05 * Math.sin(3 * turn)
  }
  return [
    toe(-0.62, -0.25, 0.2),
    toe(-0.22, -0.55, 0.21),
    toe(0.22, -0.55, 0.21),
    toe(0.62, -0.25, 0.2),
    polar(32, pad).scaled(1.15, 1).at(0, 0.42),
  ]
}

/**
 * The knobs reach past the middle line (13.5 is less than 17) and into the bar, so the union is
 * one outline. Smoothing comes before the slot is cut, which keeps the slot's own shape out of it.
 */
const bone = () =>
  smoothed(fused(box(-36, -11, 36, 11), quartered(disc(17, 36), 38, 13.5)), 5).holed(
    slot(k`-20 -4, 6 -4`, 3.4),
  )

/** The halves stand apart, so that the line between them shows in one colour too. */
const yinYang = () => {
  // Runs down the outer right side to (0, 1), back up the lower small arc to the centre, then
  // round the upper one. The outline starts at 281.8 degrees and ends at -73.3 so that both ends
  // lie at y -0.979, with x 0.204 and 0.144. That leaves a short blunt tip instead of a needle at
  // (0, -1).
  const side = k`${arc(1, 281.8, 450, 26)}, ${arc(0.5, 90, 270, 14, 0, 0.5)}, ${arc(0.5, 90, -73.3, 14, 0, -0.5)}`
  // Each half draws back by 0.03, so the gap between them is 0.06. The eye is cut after the inset
  // and keeps its full radius.
  const dark = inset(side, 0.03).holed(disc(0.13, 12).at(0, 0.5))
  return [dark, dark.turned(180)]
}

const butterfly = () => [
  both(
    k`7.4 -8 c, 12 -32, 32 -52, 56 -48, 62 -34, 56 -14, 42 -2, 22 2 c, 7.4 3.4 c`.holed(
      dot(42, -30, 6.6, 8, 40),
    ),
    k`7.4 9 c, 22 7.4 c, 40 10, 47 24, 40 40, 26 46, 14 38, 7.4 24 c`.holed(dot(28, 26, 5)),
  ),
  fused(oval(4, 31, 32).at(0, 10), disc(5.4, 20).at(0, -17), both(stroke(4.4, k`0 -16, 5 -35, 16 -51`))),
]

const fish = () =>
  k`-62 3 c, -52 -10, -38 -19, -26 -22.6 c, -20 -34, -6 -40, 12 -38 c, 9 -32, 10 -25, 14 -20 c, 24 -15,
    34 -8.6, 40 -6, 48 -14, 62 -27 c, 58 -14, 55 -6, 55 0, 55 8, 58 16, 62 29 c, 48 16, 40 8.6, 34 10, 22 15,
    10 19.4 c, 10 26, 4 32, -6 35 c, -8 30, -12 25, -16 23.6 c, -34 22, -50 14`.holed(
    dot(-41, -4, 4),
    slot(k`-26 -12, -21 -2, -26 12`, 3.4),
    placed(slot(k`-2.5 -4.5, 2.5 0, -2.5 4.5`, 3), k`0 -10, -8 2, 7 2`),
  )

const ghost = () =>
  half`0 -60, 30 -46, 44 -24, 45 10, 44 46 c, 37 55, 29 53, 22 42 c, 15 54, 6 55, 0 42 c`.holed(
    both(dot(14, -22, 6, 9)),
    dot(0, 4, 7.4, 9),
  )

/**
 * The knobs on the top and right match the notches in the bottom and left: the same points shifted
 * by 91 down or 92 to the left, as with -61 and 30, or 72 and -20. Copies laid side by side fit
 * only while both are changed together.
 */
const puzzlePiece = () =>
  k`-46 -34 c, -13 -34 c, -8 -38, -15 -46, -12 -57, 0 -61, 12 -57, 15 -46, 8 -38, 13 -34 c, 46 -34 c, 46 -2 c,
    50 3, 58 -4, 68 -1, 72 11, 68 23, 58 26, 50 19, 46 24 c, 46 57 c, 13 57 c, 8 53, 15 45, 12 34, 0 30, -12 34,
    -15 45, -8 53, -13 57 c, -46 57 c, -46 24 c, -42 19, -34 26, -24 23, -20 11, -24 -1, -34 -4, -42 3, -46 -2 c`

const xMark = () => {
  // One inner corner and the two outer corners of an arm. A quarter turn takes (0, -0.32) to
  // (0.32, 0), which is where the edge from (1, -0.68) has to go next, so four turns in rising
  // order give one outline of 12 points that does not cross itself.
  const arm = k`0 -0.32, 0.68 -1, 1 -0.68`
  return k`${[0, 90, 180, 270].flatMap((degrees) => [...arm.turned(degrees)])}`
}

/**
 * The functions above use `slot` before this line, which works because they run later. The section
 * below must stay after it, or a drawing called while the section is built would meet an
 * uninitialised constant.
 */
const { slot } = pen({ ends: 'round' })

export const shapes = section(
  solo('heart', 'Heart', () => heart().curved()),
  solo('cross', 'Cross / Plus', cross),
  solo('spade', 'Spade', () => spade().curved()),
  solo('club', 'Club', () => club().curved()),
  solo('crescent', 'Crescent Moon', () => crescent().curved()),
  solo('teardrop', 'Teardrop', () => teardrop().scaled(0.66, 1).curved()),
  solo('lightning', 'Lightning Bolt', lightning),
  design('sun', 'Sun', sky.sun),
  design('cloud', 'Cloud', sky.puffyCloud),
  design('sunCloud', 'Sun & Cloud', sky.sunBehindCloud),
  sketch('rainbow', 'Rainbow', { wide: true }, sky.rainbow),
  sketch('raindrops', 'Raindrops', { fit: 'proportions' }, sky.raindrops),
  design('snowflake', 'Snowflake', sky.snowflake),
  sketch('flame', 'Flame', { fit: 'proportions' }, sky.flame),
  design('mountains', 'Mountains', sky.mountains),
  sketch('waves', 'Waves', { wide: true }, sky.waves),
  design('crown', 'Crown', things.crown),
  design('crownPointed', 'Crown (5 points)', things.pointedCrown),
  design('crownOrb', 'Crown (orb points)', things.orbCrown),
  design('gem', 'Gem', things.gem),
  design('key', 'Key', things.key),
  design('lock', 'Padlock', things.padlock),
  design('bell', 'Bell', things.bell),
  design('musicNote', 'Music Note', things.musicNote),
  design('musicNotes', 'Music Notes (pair)', things.musicNotes),
  sketch('anchor', 'Anchor', { fit: 'proportions' }, things.anchor),
  sketch('paw', 'Paw Print', { fit: 'proportions' }, paw),
  design('bone', 'Bone', bone),
  design('house', 'House', things.house),
  design('mug', 'Mug', things.mug),
  sketch('target', 'Target', () => [hoop(1, 0.72, 40), hoop(0.5, 0.26, 28), disc(0.1, 14)]),
  design('infinity', 'Infinity', things.infinity),
  sketch('yinYang', 'Yin-Yang', yinYang),
  design('eye', 'Eye', things.eye),
  design('butterfly', 'Butterfly', butterfly),
  design('fish', 'Fish', fish),
  sketch('moonStar', 'Crescent & Star', sky.moonAndStar),
  sketch('planet', 'Planet', { wide: true }, sky.planet),
  sketch('umbrella', 'Umbrella', { fit: 'proportions' }, things.umbrella),
  design('rocket', 'Rocket', things.rocket),
  design('lightbulb', 'Lightbulb', things.lightbulb),
  design('ghost', 'Ghost', ghost),
  sketch('dice', 'Dice (five)', { regular: true }, () =>
    roundedRect(1, 1, DEFAULT_ROUNDING, 5).holed(quartered(disc(0.16, 12), 0.45), disc(0.16, 12)),
  ),
  design('puzzle', 'Puzzle Piece', puzzlePiece),
  solo('checkmark', 'Checkmark', () => k`-0.3 1, -1 0.1, -0.68 -0.18, -0.32 0.28, 0.68 -1, 1 -0.72`),
  solo('xMark', 'X Mark', xMark),
  design('hourglass', 'Hourglass', things.hourglass),
  sketch('peaceSign', 'Peace Sign', things.peaceSign),
  sketch('scissors', 'Scissors', { wide: true }, things.scissors),
  design('envelope', 'Envelope', things.envelope),
  design('giftBox', 'Gift Box', things.giftBox),
  sketch('balloon', 'Balloon', { fit: 'proportions' }, things.balloon),
  design('openBook', 'Open Book', things.openBook),
  design('phoneHandset', 'Phone Handset', things.phoneHandset),
  design('lifebuoy', 'Lifebuoy', things.lifebuoy),
  sketch('scalesJustice', 'Scales of Justice', { fit: 'proportions' }, things.scales),
)
