// The surface of thread seen close: two plies twisted round each other, spun from fine fibres. It stands in tables,
// since every place of every picture looks it up.
import { hash01 } from './noise'

/** Places across the thread and along it. The pattern repeats along. */
export const ACROSS = 64
export const ALONG = 512
/** How many radii of thread the pattern is long, and how often a ply comes up in it. */
export const PATTERN_LENGTH = 34
const PLIES = 10
/** How steep the plies are, how dark it is between them, and how much their fibres differ. */
const PLY_SLOPE = 0.2
const GROOVE = 0.16
const FIBRE_TONE = 0.2
const FIBRES = 40
/** How many fibres lie side by side at most, in what can be seen near by and from further away. */
const FINE = 16
const COARSE = 4

/**
 * Two numbers for each place: how the surface falls off across the thread, on top of its roundness, and how much
 * brighter it is than thread on the whole.
 */
export const surfaceNearBy: Float32Array = makeSurface(FINE)
export const surfaceFromAfar: Float32Array = makeSurface(COARSE)

function makeSurface(sideBySide: number): Float32Array {
  const surface = new Float32Array(ACROSS * ALONG * 2)
  const fibres = fibreTones(sideBySide)
  for (let across = 0; across < ACROSS; across++) {
    const side = ((across + 0.5) / ACROSS) * 2 - 1
    for (let along = 0; along < ALONG; along++) {
      const place = across * ALONG + along
      // From one groove to the next, over the top of a ply.
      const turn = (PLIES * along) / ALONG + Math.asin(side) / Math.PI + 0.5
      const onPly = (turn - Math.floor(turn)) * 2 - 1
      surface[place * 2] = -PLY_SLOPE * onPly * (1 - onPly ** 6)
      surface[place * 2 + 1] = FIBRE_TONE * fibres[place] - GROOVE * (onPly ** 10 - 0.09)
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
    for (let across = 0, place = 0; across < ACROSS; across++) {
      const angle = acrossStep * across + 2 * Math.PI * random(2)
      const [sin, cos] = [Math.sin(angle) / Math.sqrt(FIBRES), Math.cos(angle) / Math.sqrt(FIBRES)]
      for (let along = 0; along < ALONG; along++, place++) {
        tones[place] += sin * waveBeside[along] + cos * waveAlong[along]
      }
    }
  }
  return tones
}
