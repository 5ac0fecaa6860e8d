// The surface of thread seen close: two plies twisted round each other, spun from fine fibres. It stands in tables,
// since every place of every picture looks it up.
import { hash01 } from './noise'

/** Places across the thread and along it. The pattern repeats along. */
export const ACROSS = 64
export const ALONG = 512
/** How many radii of thread the pattern is long, and how often a ply comes up in it. */
export const PATTERN_LENGTH = 34
const PLIES = 8
const FIBRES = 40

interface Sharpness {
  /** How many fibres lie side by side at most, and how much they differ. */
  readonly sideBySide: number
  readonly fibreTone: number
  /** How steep the plies are, and how dark it is between them. */
  readonly plySlope: number
  readonly groove: number
}

const SHARPNESS = {
  nearBy: { sideBySide: 16, fibreTone: 0.26, plySlope: 0.42, groove: 0.45 },
  fromAfar: { sideBySide: 4, fibreTone: 0.2, plySlope: 0.2, groove: 0.16 },
} satisfies Record<string, Sharpness>

const made: Partial<Record<keyof typeof SHARPNESS, Float32Array>> = {}

/**
 * Two numbers for each place: how the surface falls off across the thread, on top of its roundness, and how much
 * brighter it is than thread on the whole. Made when it is first seen.
 */
export function threadSurface(seen: keyof typeof SHARPNESS): Float32Array {
  made[seen] ??= makeSurface(SHARPNESS[seen])
  return made[seen]
}

function makeSurface({ sideBySide, fibreTone, plySlope, groove }: Sharpness): Float32Array {
  const surface = new Float32Array(ACROSS * ALONG * 2)
  const fibres = fibreTones(sideBySide)
  for (let across = 0; across < ACROSS; across++) {
    const side = ((across + 0.5) / ACROSS) * 2 - 1
    for (let along = 0; along < ALONG; along++) {
      const place = across * ALONG + along
      // From one groove to the next, over the top of a ply.
      const turn = (PLIES * along) / ALONG + Math.asin(side) / Math.PI + 0.5
      const onPly = (turn - Math.floor(turn)) * 2 - 1
      surface[place * 2] = -plySlope * onPly * (1 - onPly ** 6)
      surface[place * 2 + 1] = fibreTone * fibres[place] - groove * (onPly ** 10 - 0.09)
    }
  }
  return surface
}

/** Streaks that run nearly along the thread and repeat with the pattern: a sum of slanting waves, around 0. */
function fibreTones(sideBySide: number): Float32Array {
  const tones = new Float32Array(ACROSS * ALONG)
  for (let fibre = 0; fibre < FIBRES; fibre++) {
    const random = (number: number) => hash01(fibre * 3 + number)
    const acrossStep = (2 * Math.PI * random(0) * sideBySide) / ACROSS
    const alongStep = (2 * Math.PI * Math.round((random(1) - 0.4) * 12)) / ALONG
    const waveAlong = Float32Array.from({ length: ALONG }, (_, along) => Math.sin(alongStep * along))
    const waveBeside = Float32Array.from({ length: ALONG }, (_, along) => Math.cos(alongStep * along))
    const addWave = (first: number, sin: number, cos: number) => {
      for (let along = 0; along < ALONG; along++) {
        tones[first + along] += sin * waveBeside[along] + cos * waveAlong[along]
      }
    }
    for (let across = 0; across < ACROSS; across++) {
      const angle = acrossStep * across + 2 * Math.PI * random(2)
      addWave(across * ALONG, Math.sin(angle) / Math.sqrt(FIBRES), Math.cos(angle) / Math.sqrt(FIBRES))
    }
  }
  return tones
}
