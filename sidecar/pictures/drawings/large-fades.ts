// A large area that fades from one hue into another is sewn in even steps: neighbours look alike, and the ends keep their colours.
import { seenDistance } from '../../../src/shared/threads/colour'
import { bandCuts, type CountedColour } from '../colour-bands'
import { type GradientSample, gradientSteps, type PlacedGradient, STEPS } from './gradients'

/** Each is a thread of its own. */
const MOST_BANDS = 8
/** Colours of one band are no farther from its middle as a rule, as the eye compares them: steps are about three times as large. */
const ONE_COLOUR = 3
/** Two colours that lie less far aside from each other's hue are light and shade on one. */
const OTHER_HUE = 10
/** A large area fills so many places of the drawing, and each band so many. */
const LARGE = 500
const LEAST_BAND = 40
/** In working units: it can still be sewn when the design is small. */
const NARROWEST_BAND = 35

/** The places where the fade is cut; none where it is small, round or only light and shade. Each sample stands for some places. */
export function largeFadeCuts(
  samples: readonly GradientSample[],
  places: number,
  gradient: PlacedGradient,
): readonly number[] {
  if (gradient.isRound || samples.length * places < LARGE) return []
  const steps = gradientSteps(samples)
  const filled = steps.filter(({ count }) => count > 0)
  if (!changesHue(filled)) return []
  const length = (gradientLength(gradient) * filled.length) / STEPS
  const least = Math.max(LEAST_BAND / places, (samples.length * NARROWEST_BAND) / length)
  const cuts = bandCuts(alongFade(steps), { most: MOST_BANDS, least, oneColour: ONE_COLOUR })
  return cuts.map((step) => step / STEPS)
}

/** From its start to its end, in working units. */
const gradientLength = ({ into: { a, b, c, d } }: PlacedGradient): number =>
  Math.abs(a * d - b * c) / Math.hypot(c, d)

const changesHue = (colours: readonly CountedColour[]): boolean =>
  colours.some(({ lab: p }) =>
    colours.some(({ lab: q }) => {
      const strongest = Math.max(Math.hypot(p.a, p.b), Math.hypot(q.a, q.b), 1)
      return Math.abs(p.a * q.b - p.b * q.a) / strongest > OTHER_HUE
    }),
  )

/** In place of each colour how much has changed up to it, so that even steps are even to the eye. */
function alongFade(steps: readonly CountedColour[]): CountedColour[] {
  let changed = 0
  let last: CountedColour | undefined
  return steps.map((step) => {
    if (step.count > 0) {
      if (last) changed += seenDistance(last.lab, step.lab)
      last = step
    }
    return { count: step.count, lab: { L: changed, a: 0, b: 0 } }
  })
}
