// Two threads taking turns, for a start: of every three rows the darker one gets none, one, two or all.
import { labDistance } from '../../../../src/shared/threads/colour'
import { labOfLight } from '../light/lab-of-light'
import { NO_THREAD, type PhotoRows } from '../light/photo-rows'
import type { ChosenThread } from './chosen-threads'

/** Colours are looked up in steps of light, finer in the dark. */
const STEPS = 24
const CONTRAST_PRICE = 0.05
/** The place of each row of three at which the darker thread takes it. */
const TURNS = [1, 3, 2]

export function firstGuess(
  { inside, light, columns }: PhotoRows,
  threads: readonly ChosenThread[],
): Uint8Array {
  const labels = new Uint8Array(inside.length).fill(NO_THREAD)
  const mixes = threadMixes(threads)
  const known = new Map<number, Mix>()
  const step = (at: number) => Math.round(Math.sqrt(light[at]) * STEPS)
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell]) continue
    const [r, g, b] = [step(cell * 3), step(cell * 3 + 1), step(cell * 3 + 2)]
    const key = (r * 64 + g) * 64 + b
    let mix = known.get(key)
    if (!mix) {
      mix = nearestMix(mixes, (r / STEPS) ** 2, (g / STEPS) ** 2, (b / STEPS) ** 2)
      known.set(key, mix)
    }
    const turn = TURNS[Math.floor(cell / columns) % 3]
    labels[cell] = turn <= mix.thirds ? mix.darker : mix.lighter
  }
  return labels
}

interface Mix {
  readonly lighter: number
  readonly darker: number
  readonly thirds: number
  readonly lab: { readonly L: number; readonly a: number; readonly b: number }
  readonly price: number
}

/** The threads come from the lightest to the darkest. */
function threadMixes(threads: readonly ChosenThread[]): Mix[] {
  return threads.flatMap((light, lighter) =>
    threads.slice(lighter).flatMap((dark, i) =>
      (i === 0 ? [0] : [1, 2]).map((thirds) => {
        const mixed = (channel: 0 | 1 | 2) =>
          (light.light[channel] * (3 - thirds) + dark.light[channel] * thirds) / 3
        return {
          lighter,
          darker: lighter + i,
          thirds,
          lab: labOfLight(mixed(0), mixed(1), mixed(2)),
          price: CONTRAST_PRICE * labDistance(light.lab, dark.lab) ** 2,
        }
      }),
    ),
  )
}

function nearestMix(mixes: readonly Mix[], red: number, green: number, blue: number): Mix {
  const lab = labOfLight(red, green, blue)
  let nearest = mixes[0]
  let least = Infinity
  for (const mix of mixes) {
    const price = labDistance(lab, mix.lab) ** 2 + mix.price
    if (price >= least) continue
    least = price
    nearest = mix
  }
  return nearest
}
