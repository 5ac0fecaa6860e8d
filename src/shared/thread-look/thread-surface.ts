// The surface of thread seen close: two plies twisted round each other, spun from fine fibres. As tables, since every
// place of every picture looks it up.

/** Places across the thread and along it. The pattern repeats along. */
export const ACROSS = 32
export const ALONG = 256
/** How many radii of thread the pattern is long. */
export const PATTERN_LENGTH = 40
const TURNS = 9
const FIBRES = 10

export interface ThreadSurface {
  /** How the surface tilts across the thread, on top of its roundness. */
  readonly tilt: Float32Array
  /** How the fibres lean against the direction of the thread. */
  readonly lean: Float32Array
  /** Brighter and darker fibres, and the groove between the plies: around 0. */
  readonly tone: Float32Array
}

export const threadSurface: ThreadSurface = makeSurface()

function makeSurface(): ThreadSurface {
  const tilt = new Float32Array(ACROSS * ALONG)
  const lean = new Float32Array(ACROSS * ALONG)
  const tone = new Float32Array(ACROSS * ALONG)
  const fibres = fibreNoise()
  for (let across = 0; across < ACROSS; across++) {
    const side = ((across + 0.5) / ACROSS) * 2 - 1
    const round = Math.asin(side)
    for (let along = 0; along < ALONG; along++) {
      const place = across * ALONG + along
      const turn = (2 * Math.PI * TURNS * along) / ALONG + 2 * round
      const groove = Math.max(0, -Math.cos(turn)) ** 6
      tilt[place] = 0.3 * Math.sin(turn)
      lean[place] = 0.1 * Math.cos(turn)
      tone[place] = fibres(across, along) * 0.3 - groove * 0.16
    }
  }
  return { tilt, lean, tone }
}

/** Streaks that run a little aslant along the thread, repeating with the pattern. */
function fibreNoise(): (across: number, along: number) => number {
  let seed = 1
  const random = () => {
    seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff
    return seed / 0x7fffffff - 0.5
  }
  const waves = Array.from({ length: FIBRES * 3 }, () => ({
    across: (0.5 + random()) * 2.6,
    along: Math.round(random() * 12),
    shift: random() * 7,
  }))
  return (across, along) =>
    waves.reduce(
      (sum, wave) =>
        sum + Math.sin(wave.across * across + (2 * Math.PI * wave.along * along) / ALONG + wave.shift),
      0,
    ) / Math.sqrt(waves.length * 2)
}
