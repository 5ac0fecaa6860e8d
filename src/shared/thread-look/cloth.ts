// Cotton twill in the same light as the thread on it.
import { LIGHT } from './light'
import { hash01 } from './noise'

/** How far one yarn lies from the next, in document units. */
const YARN = 2.8
/** An upright yarn passes over two level ones and under the third; the next does so one lower. */
const OVER = 2
const REPEAT = OVER + 1
const PLACES = 32
const SIDE = REPEAT * PLACES
const CONTRAST = 0.38
/** Streaks of fibre on a yarn: how fast they change across it and along it, and how much. */
const FIBRES = [
  [9, 5],
  [14, 7],
  [21, 12],
]
const FIBRE_TONE = 0.045

/** How bright the cloth is at each place of its weave: 1 on the whole. Made when it is first seen. */
let weave: Float32Array | undefined

function weaveLight(): Float32Array {
  const light = Float32Array.from({ length: SIDE * SIDE }, (_, place) => {
    const x = ((place % SIDE) + 0.5) / PLACES
    const y = (Math.floor(place / SIDE) + 0.5) / PLACES
    const below = (y + Math.floor(x)) % REPEAT
    const isUpright = below < OVER
    // From edge to edge of the yarn that is on top, and from where it comes up to where it goes down.
    const across = 2 * ((isUpright ? x : y) % 1) - 1
    const along = isUpright ? (2 * below) / OVER - 1 : 2 * (x % 1) - 1
    const [fallX, fallY] = isUpright ? [0.8 * across, 0.35 * along] : [0.5 * along, 0.8 * across]
    const facing =
      (LIGHT.z + fallX * LIGHT.x + fallY * LIGHT.y) / Math.sqrt(1 + fallX * fallX + fallY * fallY)
    const hollow = 0.55 * across ** 4 + 0.28 * along ** 4 + (isUpright ? 0 : 0.16)
    // The fibres are spun round the yarn.
    const length = isUpright ? OVER * along : along
    const fibres = FIBRES.reduce((sum, [beside, on]) => sum + Math.sin(beside * across + on * length), 0)
    return (0.4 + facing) * (1 - 0.5 * hollow) * (1 + FIBRE_TONE * fibres)
  })
  const mean = light.reduce((sum, value) => sum + value) / light.length
  return light.map((value) => 1 + CONTRAST * (value / mean - 1))
}

/** Yarn is spun unevenly and doesn't lie quite straight. After so many yarns the differences repeat. */
const YARNS = 63
const UNEVEN = 0.035
const BEND = 0.5
/** Cotton is a little fluffy: so many specks to a document unit, and how much they differ. */
const SPECKS = 4
const SPECK_TONE = 0.04
const evenness = Float32Array.from({ length: 2 * YARNS }, (_, yarn) => 1 + UNEVEN * (hash01(yarn + 7) - 0.5))

/** After so many document units the whole cloth repeats. */
export const CLOTH_REPEAT = YARNS * YARN

const TURN = (2 * Math.PI) / CLOTH_REPEAT
/** From 0 up to, but not including, the number of yarns. */
function yarnAt(place: number): number {
  const yarn = place / YARN - Math.floor(place / CLOTH_REPEAT) * YARNS
  // What lies a hair beside an edge may be rounded over it.
  return yarn >= 0 && yarn < YARNS ? yarn : 0
}

/** How much of the weave can be seen when a document unit is so many pixels large. */
export const weaveSeen = (scale: number): number => Math.min(1, Math.max(0, (scale * YARN - 1) / 4))

/** How bright the cloth is at a place of the document: 1 on the whole, and everywhere when nothing is seen of the weave. */
export function clothLight(x: number, y: number, seen: number): number {
  if (seen === 0) return 1
  weave ??= weaveLight()
  const column = yarnAt(x + BEND * Math.sin(TURN * (2 * y + x)))
  const row = yarnAt(y + BEND * Math.sin(TURN * (3 * x - y)))
  const place = Math.floor((row % REPEAT) * PLACES) * SIDE + Math.floor((column % REPEAT) * PLACES)
  const own = evenness[Math.floor(column)] * evenness[YARNS + Math.floor(row)]
  const speck = hash01(Math.floor(x * SPECKS) * 8191 + Math.floor(y * SPECKS)) - 0.5
  return 1 + seen * (weave[place] * own + SPECK_TONE * speck - 1)
}
