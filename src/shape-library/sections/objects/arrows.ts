/*
 * Draws the arrow shapes and registers them as one section, each with an id, a title and the
 * function that draws it. Most are laid out in a small frame of about -1 to 1, while the
 * heart-headed one uses units tens of times larger and goes through design. Drawers handed to solo
 * return one piece; those handed to shape or sketch return lists, so the wrapper has to suit what
 * the function returns.
 */
import {
  arc,
  arrow,
  box,
  chevron,
  design,
  fused,
  heart,
  k,
  section,
  sector,
  shape,
  sketch,
  solo,
  spot,
  stroke,
} from '../../drawing'

/** A thick arc whose head is as broad as it says; its tip lies further on than its barbs. */
const arcArrow = (inner: number, from: number, to: number, tip: number, barb: number) => {
  // The head is centred on the middle of the band: an inner radius of 0.62 gives 0.81, and a barb
  // of 0.32 spreads the head from 0.49 to 1.13.
  const middle = (1 + inner) / 2
  const head = [spot(middle + barb, to), spot(middle, tip), spot(middle - barb, to)]
  // The outer edge runs forward and the inner one back, so the band closes round the head. Angles
  // may rise or fall, but tip must lie beyond to in the same direction, as -41 does after 160 to
  // -18.
  return k`${arc(1, from, to, 30)}, ${head}, ${arc(inner, to, from, 30)}`.fitted()
}

/** Chevrons that point to the right, by where each begins. */
const chevrons = (thick: number, reach: number, ...backs: readonly number[]) =>
  backs.map((x) => {
    // With thick 0.5 and reach 1.2, a chevron that begins at -1 has its point at 0.2 and its notch
    // at -0.3.
    const tip = x + reach
    return k`${x} -1, ${x + thick} -1, ${tip} 0, ${x + thick} 1, ${x} 1, ${tip - thick} 0`
  })

const zigzagArrow = () =>
  k`-1 0.6, -0.42 -0.08, -0.12 0.3, 0.46 -0.42, 0.3 -0.7, 1 -0.68, 0.82 0.05, 0.62 -0.24, -0.08 0.62, -0.38 0.24,
    -0.8 0.78`

const refreshArrows = () => {
  const half = [
    sector(0.9, 0.62, -160, -40, 18),
    k`${[spot(1.04, -40), spot(0.76, -16), spot(0.48, -40)]}`.cornered(),
  ]
  // The second arrow is the first, band and head, turned half way round.
  return [half, half.map((piece) => piece.turned(180))]
}

/**
 * Two arcs about the same centre, 0 -0.25, form a band 0.34 wide. The head points down at x 0.38,
 * midway between radii 0.21 and 0.55.
 */
const uTurnArrow = () =>
  k`-0.55 1, ${arc(0.55, 180, 360, 16, 0, -0.25)}, 0.55 0.28, 0.85 0.28, 0.38 0.85, -0.09 0.28, 0.21 0.28,
    ${arc(0.21, 360, 180, 10, 0, -0.25)}, -0.21 1`
    .fitted()
    .curved()

const forkArrow = () => {
  const up = k`-0.42 -0.12, 0.28 -0.5, 0.18 -0.68, 0.85 -0.72, 0.62 -0.1, 0.5 -0.27, -0.35 0.12`
  return [box(-1, -0.12, -0.35, 0.12), up, up.flipped()]
}

/**
 * Everything is laid out along a level shaft and tilted only at the end, so the vanes can simply
 * be flipped across y 0.
 */
const cupidArrow = () => {
  const barbs = [-27, -43].map((x) => k`${x} 0 c, ${x - 15} -15 c, ${x - 27} -15 c, ${x - 12} 0 c`)
  return fused(
    stroke(6.4, k`-58 0, 34 0`),
    heart().at(44, 0, -90, 22),
    barbs,
    barbs.map((barb) => barb.flipped()),
  ).turned(-32)
}

export const shapes = section(
  solo('arrow', 'Arrow', { wide: true }, arrow),
  solo('doubleArrow', 'Double Arrow', { wide: true }, () => {
    const head = k`0.45 -0.25, 0.45 -0.62, 1 0, 0.45 0.62, 0.45 0.25`
    return k`${head}, ${head.turned(180)}`
  }),
  solo('dart', 'Dart Arrow', { wide: true }, () => k`1 0, -1 0.55, -0.55 0, -1 -0.55`),
  solo('pointerLabel', 'Pointer Label', { wide: true }, () => k`-1 -0.5, 0.55 -0.5, 1 0, 0.55 0.5, -1 0.5`),
  solo('chevron', 'Chevron', chevron),
  shape('doubleChevron', 'Double Chevron', () => chevrons(0.5, 1.2, -1, -0.2)),
  shape('tripleChevron', 'Triple Chevron', { wide: true }, () => chevrons(0.32, 0.8, -1, -0.48, 0.04)),
  solo('curvedArrow', 'Curved Arrow', () => arcArrow(0.62, 160, -18, -41, 0.32)),
  solo('circleArrow', 'Circular Arrow', () => arcArrow(0.66, 80, 350, 378, 0.3).curved()),
  solo('zigzagArrow', 'Zigzag Arrow', { wide: true }, zigzagArrow),
  solo(
    'cursor',
    'Cursor / Pointer',
    () => k`-0.45 -1, 0.45 0.02, 0.02 0.06, 0.28 0.7, 0.02 0.84, -0.24 0.2, -0.45 0.42`,
  ),
  sketch('refreshArrows', 'Refresh Arrows', refreshArrows),
  solo('uTurnArrow', 'U-Turn Arrow', uTurnArrow),
  solo('bentArrow', 'Bent Arrow', () =>
    k`-1 0.28, 0.35 0.28, 0.35 -0.45, 0.05 -0.45, 0.57 -1, 1.05 -0.45, 0.78 -0.45, 0.78 0.72, -1 0.72`.fitted(),
  ),
  shape('forkArrow', 'Fork Arrow', { wide: true }, forkArrow),
  design('cupidArrow', "Cupid's Arrow", cupidArrow),
)
