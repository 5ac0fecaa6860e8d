/*
 * Draws speech bubbles, callout boxes, a thought bubble and a burst, and exports them as one
 * section. The callouts with round corners share one builder that fuses a rounded rectangle with a
 * three-cornered tail; the tail's foot sits 3 units inside the lower edge, so the two overlap and
 * join. The pair layers two such bubbles, and the exclamation callout cuts its mark out of one.
 * Each entry hands over a function that draws, not a finished outline.
 */
import type { Point } from '../../../shared/geometry/point'
import {
  arc,
  design,
  dot,
  fused,
  k,
  layered,
  oval,
  polar,
  roundedRect,
  section,
  sketch,
  solo,
} from '../../drawing'
import { cloud } from '../../kits/motifs'

/** A bubble with round corners, whose tail starts at a place on its lower edge and ends at another place. */
const bubble = (across: number, down: number, tail: number, tip: Point) =>
  fused(
    roundedRect(across, down, 0.42 * down, 8).curved(),
    k`${tail - 9} ${down - 3} c, ${tail + 9} ${down - 3} c, ${tip.x} ${tip.y} c`,
  )

/** One answers the other. */
const dialogue = () =>
  layered(
    [bubble(34, 21, 15, { x: 25, y: 36 }).at(22, 18), bubble(40, 25, -18, { x: -30, y: 40 }).at(-16, -18)],
    {
      gap: 2.8,
    },
  )

const shout = () => {
  // Even places are points and odd places are notches. The total must stay 20, an even number, so
  // that the last notch runs on into the first point.
  const reach = [
    1, 0.58, 0.88, 0.62, 0.98, 0.56, 0.9, 0.6, 0.96, 0.57, 0.87, 0.61, 0.99, 0.55, 0.91, 0.6, 0.95,
  ]
  const radii = [...reach, 0.58, 0.86, 0.62]
  // Steps of 18 degrees give 20 places: -90 reads place 0, -72 place 1, 252 place 19. An angle
  // from 261 upwards would read past the end.
  return polar(20, (degrees) => radii[Math.round((degrees + 90) / 18)])
}

export const shapes = section(
  solo('speechRound', 'Speech Bubble (round)', { wide: true }, () =>
    k`${arc(1, 115, 455, 36, 0, -0.18, 0.62)}, -0.6 1, -0.44 0.44`.fitted().curved(),
  ),
  solo('speechRect', 'Speech Bubble (square)', { wide: true }, () =>
    k`-1 -1, 1 -1, 1 0.45, -0.15 0.45, -0.55 1, -0.5 0.45, -1 0.45`.fitted(),
  ),
  design('roundedCallout', 'Callout (rounded)', () => bubble(56, 32, -18, { x: -30, y: 50 })),
  sketch('thought', 'Thought Bubble', { wide: true }, () => [
    cloud().scaled(0.95, 0.72).at(0.05, -0.35),
    oval(0.15, 0.12, 12).at(-0.45, 0.55),
    oval(0.09, 0.07, 10).at(-0.68, 0.85),
  ]),
  solo('shout', 'Shout Burst', { wide: true }, shout),
  solo(
    'captionBox',
    'Caption Box',
    { wide: true },
    () => k`-1 -0.8, 1 -0.8, 1 0.45, 0.25 0.45, 0 1, -0.25 0.45, -1 0.45`,
  ),
  design('speechDouble', 'Speech Bubbles (pair)', dialogue),
  design('exclamationCallout', 'Callout (!)', () =>
    bubble(48, 34, 14, { x: 26, y: 52 }).holed(k`-6 -24 c, 6 -24 c, 3.6 7 c, -3.6 7 c`, dot(0, 18, 5.6)),
  ),
)
