// The surface of thread seen close: two plies twisted round each other, spun from fine fibres. It stands in a table,
// since every place of every picture looks it up.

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

/**
 * Two numbers for each place: how the surface falls off across the thread, on top of its roundness, and how much
 * brighter it is than thread on the whole.
 */
export const threadSurface: Float32Array = makeSurface()

function makeSurface(): Float32Array {
  const surface = new Float32Array(ACROSS * ALONG * 2)
  const fibre = fibres()
  for (let across = 0; across < ACROSS; across++) {
    const side = ((across + 0.5) / ACROSS) * 2 - 1
    for (let along = 0; along < ALONG; along++) {
      const place = (across * ALONG + along) * 2
      // From one groove to the next, over the top of a ply.
      const turn = (PLIES * along) / ALONG + Math.asin(side) / Math.PI + 0.5
      const onPly = (turn - Math.floor(turn)) * 2 - 1
      surface[place] = -PLY_SLOPE * onPly * (1 - onPly ** 6)
      surface[place + 1] = FIBRE_TONE * fibre(across, along) - GROOVE * (onPly ** 10 - 0.09)
    }
  }
  return surface
}

/** Streaks that run nearly along the thread and repeat with the pattern. */
function fibres(): (across: number, along: number) => number {
  let seed = 1
  const random = () => {
    seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff
    return seed / 0x7fffffff
  }
  const waves = Array.from({ length: FIBRES }, () => ({
    across: random() * 1.6,
    along: Math.round((random() - 0.4) * 12),
    shift: random() * 7,
  }))
  return (across, along) => {
    let sum = 0
    for (const wave of waves) {
      sum += Math.sin(wave.across * across + (2 * Math.PI * wave.along * along) / ALONG + wave.shift)
    }
    return sum / Math.sqrt(FIBRES)
  }
}
