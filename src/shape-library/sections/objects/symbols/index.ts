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
  lens,
  lightning,
  oval,
  pen,
  placed,
  polar,
  rect,
  roundedRect,
  section,
  shape,
  sketch,
  smoothed,
  solo,
  spade,
  teardrop,
} from '../../../drawing'
import { quartered } from '../../../kits/emblems'
import * as sky from './sky'
import * as things from './things'

const paw = () => {
  const toe = (x: number, y: number, radius: number) => oval(radius, 1.25 * radius, 16).at(x, y)
  const pad = (degrees: number) => {
    const turn = (degrees * Math.PI) / 180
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

const bone = () =>
  smoothed(fused(box(-36, -11, 36, 11), quartered(disc(17, 36), 38, 13.5)), 5).holed(
    slot(k`-20 -4, 6 -4`, 3.4),
  )

/** The halves stand apart, so that the line between them shows in one colour too. */
const yinYang = () => {
  const side = k`${arc(1, 281.8, 450, 26)}, ${arc(0.5, 90, 270, 14, 0, 0.5)}, ${arc(0.5, 90, -73.3, 14, 0, -0.5)}`
  const dark = inset(side, 0.03).holed(disc(0.13, 12).at(0, 0.5))
  return [dark, dark.turned(180)]
}

const butterfly = () => [
  both(oval(0.5, 0.34, 24).at(-0.48, -0.35, 28)),
  both(oval(0.36, 0.26, 20).at(-0.38, 0.4, -24)),
  oval(0.1, 0.55, 18),
]

const fish = () =>
  k`-62 3 c, -52 -10, -38 -19, -26 -22.6 c, -20 -34, -6 -40, 12 -38 c, 9 -32, 10 -25, 14 -20 c, 24 -15,
    34 -8.6, 40 -6, 48 -14, 62 -27 c, 58 -14, 55 -6, 55 0, 55 8, 58 16, 62 29 c, 48 16, 40 8.6, 34 10, 22 15,
    10 19.4 c, 10 26, 4 32, -6 35 c, -8 30, -12 25, -16 23.6 c, -34 22, -50 14`.holed(
    dot(-41, -4, 4),
    slot(k`-26 -12, -21 -2, -26 12`, 3.4),
    placed(slot(k`-2.5 -4.5, 2.5 0, -2.5 4.5`, 3), k`0 -10, -8 2, 7 2`),
  )

const ghost = () => {
  const hem = [0.5, 0, -0.5].flatMap((x) => [...arc(0.25, 0, -180, 6, x, 0.85, 0.225)])
  return k`${arc(0.75, 180, 360, 20, 0, -0.35)}, ${hem}`.holed(both(oval(0.11, 0.16, 12).at(-0.27, -0.35)))
}

const puzzlePiece = () =>
  k`-0.78 -0.78, -0.24 -0.78, ${arc(0.26, 205, 335, 12, 0, -0.88)}, 0.24 -0.78, 0.78 -0.78, 0.78 -0.24,
    ${arc(0.26, 245, 115, 12, 0.66)}, 0.78 0.24, 0.78 0.78, -0.78 0.78`.fitted()

const xMark = () => {
  const arm = k`0 -0.32, 0.68 -1, 1 -0.68`
  return k`${[0, 90, 180, 270].flatMap((degrees) => [...arm.turned(degrees)])}`
}

const { slot } = pen({ ends: 'round' })

export const shapes = section(
  solo('heart', 'Heart', () => heart().curved()),
  solo('cross', 'Cross / Plus', cross),
  solo('spade', 'Spade', () => spade().curved()),
  solo('club', 'Club', () => club().curved()),
  solo('crescent', 'Crescent Moon', () => crescent().curved()),
  solo('teardrop', 'Teardrop', () => teardrop().scaled(0.66, 1).curved()),
  solo('lightning', 'Lightning Bolt', lightning),
  sketch('sun', 'Sun', sky.sun),
  design('cloud', 'Cloud', sky.puffyCloud),
  design('sunCloud', 'Sun & Cloud', sky.sunBehindCloud),
  sketch('rainbow', 'Rainbow', { wide: true }, sky.rainbow),
  sketch('raindrops', 'Raindrops', { fit: 'proportions' }, sky.raindrops),
  shape('snowflake', 'Snowflake', { fit: 'proportions' }, sky.snowflake),
  sketch('flame', 'Flame', { fit: 'proportions' }, sky.flame),
  shape('mountains', 'Mountains', { wide: true }, sky.mountains),
  sketch('waves', 'Waves', { wide: true }, sky.waves),
  shape('crown', 'Crown', { wide: true }, () => half`0 -1, 0.45 -0.18, 1 -0.7, 0.82 0.55, 0.82 1, 0 1`),
  shape(
    'crownPointed',
    'Crown (5 points)',
    { wide: true },
    () => half`0 -0.9, 0.15 -0.3, 0.5 -1, 0.6 -0.15, 1 -0.55, 0.8 0.6, 0.8 1, 0 1`,
  ),
  design('crownOrb', 'Crown (orb points)', things.orbCrown),
  solo('gem', 'Gem', () => k`-0.55 -1, 0.55 -1, 1 -0.35, 0 1, -1 -0.35`),
  sketch('key', 'Key', { fit: 'proportions' }, things.key),
  sketch('lock', 'Padlock', { fit: 'proportions' }, things.padlock),
  sketch('bell', 'Bell', { fit: 'proportions' }, things.bell),
  sketch('musicNote', 'Music Note', { fit: 'proportions' }, things.musicNote),
  design('musicNotes', 'Music Notes (pair)', things.musicNotes),
  sketch('anchor', 'Anchor', { fit: 'proportions' }, things.anchor),
  sketch('paw', 'Paw Print', { fit: 'proportions' }, paw),
  design('bone', 'Bone', bone),
  solo('house', 'House', () => k`0 -1, 1 -0.05, 0.72 -0.05, 0.72 1, -0.72 1, -0.72 -0.05, -1 -0.05`),
  design('mug', 'Mug', things.mug),
  sketch('target', 'Target', () => [hoop(1, 0.72, 40), hoop(0.5, 0.26, 28), disc(0.1, 14)]),
  design('infinity', 'Infinity', things.infinity),
  sketch('yinYang', 'Yin-Yang', yinYang),
  solo('eye', 'Eye', { wide: true }, () =>
    lens(2, 1.44, 20)
      .holed(oval(0.34, 0.45, 20))
      .curved(),
  ),
  sketch('butterfly', 'Butterfly', { fit: 'proportions' }, butterfly),
  design('fish', 'Fish', fish),
  sketch('moonStar', 'Crescent & Star', sky.moonAndStar),
  sketch('planet', 'Planet', { wide: true }, sky.planet),
  sketch('umbrella', 'Umbrella', { fit: 'proportions' }, things.umbrella),
  sketch('rocket', 'Rocket', { fit: 'proportions', roundArcs: true }, things.rocket),
  sketch('lightbulb', 'Lightbulb', { fit: 'proportions' }, things.lightbulb),
  sketch('ghost', 'Ghost', { fit: 'proportions' }, ghost),
  sketch('dice', 'Dice (five)', { regular: true }, () =>
    roundedRect(1, 1, DEFAULT_ROUNDING, 5).holed(quartered(disc(0.16, 12), 0.45), disc(0.16, 12)),
  ),
  solo('puzzle', 'Puzzle Piece', () => puzzlePiece().curved()),
  solo('checkmark', 'Checkmark', () => k`-0.3 1, -1 0.1, -0.68 -0.18, -0.32 0.28, 0.68 -1, 1 -0.72`),
  solo('xMark', 'X Mark', xMark),
  solo('hourglass', 'Hourglass', things.hourglass),
  sketch('peaceSign', 'Peace Sign', things.peaceSign),
  sketch('scissors', 'Scissors', { wide: true }, things.scissors),
  solo('envelope', 'Envelope', { wide: true }, () => rect(1, 0.62).holed(k`-0.88 -0.5, 0.88 -0.5, 0 0.12`)),
  sketch('giftBox', 'Gift Box', { fit: 'proportions' }, things.giftBox),
  sketch('balloon', 'Balloon', { fit: 'proportions' }, things.balloon),
  sketch('openBook', 'Open Book', { wide: true }, things.openBook),
  design('phoneHandset', 'Phone Handset', things.phoneHandset),
  sketch('lifebuoy', 'Lifebuoy', things.lifebuoy),
  sketch('scalesJustice', 'Scales of Justice', { fit: 'proportions' }, things.scales),
)
