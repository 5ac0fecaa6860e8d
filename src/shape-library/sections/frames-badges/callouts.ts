import { DEFAULT_ROUNDING } from '../../../shared/geometry/figures'
import { arc, disc, k, oval, polar, roundedRect, section, sketch, solo } from '../../drawing'
import { cloud } from '../../kits/motifs'

const bubble = (across: number, down: number) => roundedRect(1, 1, DEFAULT_ROUNDING, 5).scaled(across, down)

const shout = () => {
  const reach = [
    1, 0.58, 0.88, 0.62, 0.98, 0.56, 0.9, 0.6, 0.96, 0.57, 0.87, 0.61, 0.99, 0.55, 0.91, 0.6, 0.95,
  ]
  const radii = [...reach, 0.58, 0.86, 0.62]
  return polar(20, (degrees) => radii[Math.round((degrees + 90) / 18)]).scaled(1, 0.8)
}

export const shapes = section(
  solo('speechRound', 'Speech Bubble (round)', { wide: true }, () =>
    k`${arc(1, 115, 455, 36, 0, -0.18, 0.62)}, -0.6 1, -0.44 0.44`.fitted().curved(),
  ),
  solo('speechRect', 'Speech Bubble (square)', { wide: true }, () =>
    k`-1 -1, 1 -1, 1 0.45, -0.15 0.45, -0.55 1, -0.5 0.45, -1 0.45`.fitted(),
  ),
  sketch('roundedCallout', 'Callout (rounded)', { wide: true }, () => [
    bubble(1, 0.72),
    k`-0.45 0.55 c, -0.05 0.55 c, -0.55 1 c`,
  ]),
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
  sketch('speechDouble', 'Speech Bubbles (pair)', { wide: true }, () => [
    bubble(0.72, 0.5).at(-0.28, -0.45),
    k`-0.75 0.02 c, -0.45 0.02 c, -0.82 0.35 c`,
    bubble(0.62, 0.42).at(0.35, 0.35),
    k`0.55 0.75 c, 0.82 0.75 c, 0.92 1 c`,
  ]),
  solo('exclamationCallout', 'Callout (!)', { wide: true }, () =>
    bubble(1, 0.85)
      .holed(k`-0.09 -0.6 c, 0.09 -0.6 c, 0.06 0.18 c, -0.06 0.18 c`, disc(0.1, 12).at(0, 0.45))
      .curved(),
  ),
)
