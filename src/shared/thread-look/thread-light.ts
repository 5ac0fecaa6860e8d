// What the eye sees of a lit thread at one place: its own colour, the colour that its neighbours pass on, and gloss.
import { LIES } from './laid-thread'
import { LIGHT, SHINE } from './light'
import { SEEN, SINK_DEPTH, SINK_LENGTH, TAPER_LENGTH, taper } from './relief'
import { ACROSS, ALONG, PATTERN_LENGTH, threadSurface } from './thread-surface'

/** Single fibres are seen when the thread is so many pixels wide. */
const NEAR_BY = 26

/** What lies on other thread isn't pulled down to the cloth, and its sides are pressed into that. */
const SINK_DEPTH_ON_THREAD = 0.15
const ROUND_ON_THREAD = 0.6

/**
 * Rows side by side close over the room between them: so far aside they are nearly level, and no dark line parts two of them,
 * neither in a fill nor where the stitches of a satin spread out.
 */
const LEVEL_FILL = { from: 0.6, share: 0.85 }
const LEVEL_SATIN = { from: 0.5, share: 0.7 }
const levelled = (side: number, { from, share }: typeof LEVEL_FILL) => {
  const beyond = Math.abs(side) - from
  return beyond > 0 ? side - Math.sign(side) * beyond * share : side
}

const share = (value: number) => Math.min(1, Math.max(0, value))

/** How much of the thread can be seen in a picture. What can't be would only flicker. */
export interface Sight {
  readonly roundness: number
  /** How far threads differ from each other. */
  readonly unlikeness: number
  readonly detail: number
  readonly isNearBy: boolean
  readonly surface: Float32Array
}

const NO_SURFACE = new Float32Array(0)

export function sightOf(threadPixels: number): Sight {
  const isNearBy = threadPixels >= NEAR_BY
  const detail = share((threadPixels - 4) / 8)
  return {
    roundness: share((threadPixels - 0.5) / 3),
    unlikeness: share((threadPixels - 0.5) / 0.7),
    detail,
    isNearBy,
    surface: detail > 0 ? threadSurface(isNearBy ? 'nearBy' : 'fromAfar') : NO_SURFACE,
  }
}

/** The last answer of `lightThread`, as shares of the light: one that is made anew for every place would cost time. */
export const threadLight = { own: 0, passedOn: 0, gloss: 0 }

/** How the surface falls off across the thread, and how much brighter it is: the last answer of `lookAtSurface`. */
const look = new Float64Array(2)

/** From afar the nearest place of the table does. Near by its places are wider than a pixel, and go over into each other. */
function lookAtSurface({ surface, isNearBy }: Sight, across: number, along: number): void {
  const row = across | 0
  const column = Math.floor(along)
  const here = (row * ALONG + (column & (ALONG - 1))) * 2
  look[0] = surface[here]
  look[1] = surface[here + 1]
  if (!isNearBy) return
  const next = (row * ALONG + ((column + 1) & (ALONG - 1))) * 2
  const aside = row < ACROSS - 1 ? ALONG * 2 : 0
  const shareAlong = along - column
  const shareAcross = across - row
  for (let field = 0; field < 2; field++) {
    const one = surface[here + field] + (surface[next + field] - surface[here + field]) * shareAlong
    const beside = here + aside + field
    const other = surface[beside] + (surface[next + aside + field] - surface[beside]) * shareAlong
    look[field] = one + (other - one) * shareAcross
  }
}

/** `stitch` is its place in the list of those seen, x and y are samples, and `lit` tells how far it is out of shadow, and `rests` whether it lies on other thread. */
export function lightThread(
  seen: Float32Array,
  stitch: number,
  x: number,
  y: number,
  lit: number,
  rests: boolean,
  sight: Sight,
): void {
  const { roundness, unlikeness, detail } = sight
  const wayX = seen[stitch + SEEN.wayX]
  const wayY = seen[stitch + SEEN.wayY]
  const length = seen[stitch + SEEN.length]
  const step = seen[stitch + SEEN.step]
  const lies = seen[stitch + SEEN.lies]
  const dip = seen[stitch + SEEN.dip]
  const isFree = lies !== LIES.inFill
  const dx = (x - seen[stitch + SEEN.x]) * step
  const dy = (y - seen[stitch + SEEN.y]) * step
  const along = dx * wayX + dy * wayY
  let side = dy * wayX - dx * wayY
  const fromStart = along - seen[stitch + SEEN.startSlant] * side
  const fromEnd = length - along + seen[stitch + SEEN.endSlant] * side
  const inside = Math.min(fromStart, fromEnd)
  if (lies === LIES.free && inside < TAPER_LENGTH) side /= taper(inside, dip)
  side = Math.min(0.98, Math.max(-0.98, side))
  let round = side
  if (rests) round *= ROUND_ON_THREAD
  else if (seen[stitch + SEEN.row] > 0) round = levelled(side, isFree ? LEVEL_SATIN : LEVEL_FILL)

  // How the thread rises along the stitch, and how its surface falls off to the sides.
  let rise = seen[stitch + SEEN.rise] + seen[stitch + SEEN.bend] * along
  if (inside < SINK_LENGTH) {
    const depth = rests ? SINK_DEPTH_ON_THREAD : SINK_DEPTH[lies] * dip
    const sinks = ((2 * depth) / SINK_LENGTH) * (1 - inside / SINK_LENGTH)
    rise += fromStart < fromEnd ? sinks : -sinks
  }
  rise = Math.min(1.2, Math.max(-1.2, rise))
  // A satin falls off to its sides, however its stitches run.
  const lean = seen[stitch + SEEN.lean]
  const fallAside = rise * lean
  if (lean !== 0) rise *= Math.sqrt(1 - lean * lean)
  const up = Math.sqrt(1 - round * round)
  let fall = (-round / (up + 0.25)) * roundness + fallAside
  let tone = 1 + unlikeness * seen[stitch + SEEN.tone]
  if (detail > 0) {
    const turn = (along + 8) * (ALONG / PATTERN_LENGTH) + seen[stitch + SEEN.turn] * ALONG
    lookAtSurface(sight, (side + 1) * (ACROSS / 2), turn)
    const ply = detail * look[0]
    fall += ply
    rise += ply * 0.6
    tone += detail * look[1]
  }

  // Matt light by how far the surface faces it, and gloss where the thread lies across it.
  const lightAlong = wayX * LIGHT.x + wayY * LIGHT.y
  const lightAcross = wayX * LIGHT.y - wayY * LIGHT.x
  const steep = Math.sqrt(1 + rise * rise + fall * fall)
  const facing = Math.max(0, (LIGHT.z - rise * lightAlong - fall * lightAcross) / steep + 0.1)
  const shineAlong = wayX * SHINE.x + wayY * SHINE.y + rise * SHINE.z
  const shineAcross = wayX * SHINE.y - wayY * SHINE.x + fall * SHINE.z
  const away = 1 + (isFree ? 60 : 12) * shineAlong * shineAlong + 3.3 * shineAcross * shineAcross
  threadLight.gloss = ((isFree ? 1 - lean * lean : 0.25) * lit * tone) / (away * away)

  // In the hollows between threads, light comes from thread to thread and takes on their colour.
  let hollow = roundness * (1 - up)
  if (inside < 1 && !rests) hollow += (lies === LIES.free ? 0.4 : 0.2) * dip * (1 - Math.max(0, inside))
  const open = Math.max(0, 1 - 0.75 * hollow) * (0.3 + 0.7 * lit)
  threadLight.own = (0.2 + 0.95 * facing) * tone * open
  threadLight.passedOn = 0.5 * (1 - open)
}
