// Eyes are too small for rows to blend: the iris, the white beside it and the skin round them take one thread each.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import type { OpenEye } from './drawn-eyes'
import { type EyeCell, eyeCells } from './eye-cells'
import { meanOfLabs } from './mean-lab'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

/** How far from the lids an eye ends, the skin round it, and the cheeks that tell how that is sewn, in sizes of a face. */
const LIDS = 0.03
const SOCKET = 0.24
const CHEEKS = 0.7
/** So much of a cell is skin for sure. */
const SKIN = 0.5

export interface WholeEyes {
  readonly photo: PhotoRows
  /** Cells in which an iris catches the light, with their thread. */
  readonly catches: ReadonlyMap<number, SewnThread>
}

interface EyeThreads {
  readonly white: SewnThread
  readonly iris: SewnThread
}

/**
 * `rows` are settled without the lines of the `photo`, which has the eyes as they are drawn. `threads` from the lightest to the
 * darkest; `skin` tells how much of each cell is skin.
 */
export function wholeEyes(
  rows: PhotoRows,
  photo: LightField,
  pixelMm: number,
  eyes: readonly (readonly OpenEye[])[],
  threads: readonly SewnThread[],
  skin: Float32Array,
): WholeEyes {
  const light = Float32Array.from(rows.light)
  const catches = new Map<number, SewnThread>()
  const sew = (thread: SewnThread, cells: Iterable<EyeCell>) => {
    for (const { cell } of cells) light.set(thread.light, cell * 3)
  }
  for (const pair of eyes) {
    const seen = pair.flatMap((eye) => {
      const cells = eyeCells(rows, photo, pixelMm, eye, CHEEKS)
      const parts = eyeParts(cells, rows.columns)
      return parts ? [{ eye, cells, parts }] : []
    })
    // Both have the same colour, which the one in the light shows, and in the same light the same threads.
    const [colour] = seen.map(({ parts }) => mean(parts.iris)).sort((one, other) => other.L - one.L)
    const given = new Map<SewnThread, EyeThreads>()
    for (const { eye, cells, parts } of seen) {
      const cheeks = cells.filter(({ cell, lids }) => lids > SOCKET && skin[cell] > SKIN)
      if (!cheeks.length) continue
      const usual = mostUsed(
        threads,
        cheeks.map(({ below }) => below),
      )
      const isShaded = parts.bright.L < usual.lab.L - IN_SHADE
      const own = (!isShaded && given.get(usual)) || eyeThreads(parts.bright, colour, threads, usual)
      if (!isShaded) given.set(usual, own)
      for (const [thread, skin] of socket(cells, rows.columns, threads, usual)) sew(thread, skin)
      sew(own.white, parts.whites)
      sew(own.iris, parts.iris)
      sew(threads[threads.length - 1], parts.pupil)
      if (eye.radius < LEAST_CATCH_MM) continue
      for (const cell of caught(parts, rows)) catches.set(cell, own.white)
    }
  }
  return { photo: { ...rows, light }, catches }
}

/** The middle of an iris, in radii. */
const PUPIL = 0.45
/** This share of what lies beside the iris tells how light the white of the eye is. */
const BRIGHT_SHARE = 1 / 3
/** What hangs together with something so near to the line through the iris is white, and no lid that shines. */
const NEAR_AXIS = 0.04

interface EyeParts {
  /** The iris with its pupil, and what shines on them. */
  readonly disc: readonly EyeCell[]
  readonly iris: readonly EyeCell[]
  readonly pupil: readonly EyeCell[]
  readonly whites: readonly EyeCell[]
  /** The usual tone of the white. */
  readonly bright: Lab
}

function eyeParts(cells: readonly EyeCell[], columns: number): EyeParts | null {
  const open = cells.filter(({ lids }) => lids < LIDS)
  const disc = open.filter(({ iris }) => iris <= 1)
  const beside = open.filter(({ iris }) => iris > 1).sort((one, other) => other.own.L - one.own.L)
  if (!disc.length || !beside.length) return null
  const bright = mean(beside.slice(0, Math.ceil(BRIGHT_SHARE * beside.length)))
  const middle = (bright.L + mean(disc).L) / 2
  const light = beside.filter(({ own }) => own.L > middle)
  const iris = disc.filter(({ own, iris }) => iris >= PUPIL && own.L < middle)
  if (!iris.length) return null
  return {
    disc,
    iris,
    pupil: disc.filter(({ iris }) => iris < PUPIL),
    whites: connected(light, columns),
    bright,
  }
}

function connected(light: readonly EyeCell[], columns: number): EyeCell[] {
  const all = new Map(light.map((place) => [place.cell, place]))
  const found = new Set(light.filter(({ axis }) => axis < NEAR_AXIS))
  for (const { cell } of found) {
    for (const beside of [cell - 1, cell + 1, cell - columns, cell + columns]) {
      const next = all.get(beside)
      if (next) found.add(next)
    }
  }
  return [...found]
}

/** The white is so many steps lighter than the skin if a thread is, at most so many darker, and so many lighter than it is. */
const LIGHTER = 6
const DARKEST_WHITE = 8
const GLARING = 15
/** An eye whose white is so many steps darker than skin lies in the shade. */
const IN_SHADE = 25
/** Green and blue threads would be seen from afar. */
const STRANGE = -4
/** What another colour, and a darker white, cost against a lighter one. */
const COLOURED = 1.2
const DULL = 2
/** Lighter irises have a thread of their own, so much darker than the white. */
const LIGHT_IRIS = 20
const LEAST_DARKER = 15
/** And hardly lighter than they are: pale eyes look lost. */
const PALER = 10

/** Skin is sewn with the `usual` thread. In the shade the white is darker than that. */
function eyeThreads(bright: Lab, iris: Lab, threads: readonly SewnThread[], usual: SewnThread): EyeThreads {
  const skin = bright.L < usual.lab.L - IN_SHADE ? bright.L : usual.lab.L
  const wanted = Math.max(bright.L, skin + LIGHTER)
  const lightest = Math.max(bright.L + GLARING, skin)
  const whites = threads.filter(
    ({ lab: { L, a, b } }) => L >= skin - DARKEST_WHITE && L <= lightest && a > STRANGE && b > STRANGE,
  )
  const white = least(whites.length ? whites : [usual], ({ lab: { L, a, b } }) =>
    Math.hypot((L < wanted ? DULL : 1) * (L - wanted), COLOURED * (a - bright.a), COLOURED * (b - bright.b)),
  )
  const black = threads[threads.length - 1]
  const darker = threads.filter(({ lab }) => lab.L < Math.min(white.lab.L - LEAST_DARKER, iris.L + PALER))
  return {
    white,
    iris: iris.L < LIGHT_IRIS ? black : least([black, ...darker], ({ lab }) => labDistance(lab, iris)),
  }
}

/** Half as high as a brow, in sizes of a face. */
const BROW = 0.08
/** What is darker on the way from skin to the darkest thread is a brow, a lash or paint. */
const SHADE = 0.33
/** What is so much lighter in the rows than in the photo has a line drawn over it. */
const DRAWN = 12
/** What differs more from skin is none. Lids shine in other colours than cheeks. */
const HUE = 26
/** So much lighter than what lies so many rows above and below are frames of glasses. */
const FRAME_ROWS = 2
const FRAME_LIGHTER = 8
/** Threads for skin have nearly its hue, and at least so much of its colour: between the shades of a face grey looks blue. */
const THREAD_HUE = 22
const PALEST = 0.45
/** What a thread costs that is darker than the skin, against a lighter one, and another hue. */
const TOO_DARK = 2.2
const HUE_PRICE = 0.5
/** By how many steps it may be lighter than the rows would be: the shaded half of a face stays dark. */
const MOST_LIFTED = 18

/** Skin round the eye takes the thread of the cheeks or a darker one of its hue: dark patches would swallow the eye. */
function socket(
  cells: readonly EyeCell[],
  columns: number,
  threads: readonly SewnThread[],
  { lab: usual }: SewnThread,
): Map<SewnThread, EyeCell[]> {
  const darkest = threads[threads.length - 1].lab.L
  const skins = threads.filter(({ lab }) => lab.L <= usual.L && isSkinTone(lab, usual))
  const lightness = new Map(cells.map(({ cell, own }) => [cell, own.L]))
  const isFrame = ({ cell, own: { L } }: EyeCell) =>
    [-FRAME_ROWS, FRAME_ROWS].every((row) => L - (lightness.get(cell + row * columns) ?? L) > FRAME_LIGHTER)
  const sewn = new Map(skins.map((thread): [SewnThread, EyeCell[]] => [thread, []]))
  for (const place of cells) {
    const { own, below, lids, brow } = place
    const isDrawn = below.L - own.L > DRAWN
    const { L } = isDrawn ? below : own
    const isSkin = isDrawn || hueOff(own, usual) < HUE
    if (
      lids > SOCKET ||
      brow < BROW ||
      !isSkin ||
      isFrame(place) ||
      L < darkest + SHADE * (usual.L - darkest)
    )
      continue
    const thread = least(
      skins,
      ({ lab }) => Math.abs(lab.L - L) * (lab.L < L ? TOO_DARK : 1) + HUE_PRICE * hueOff(usual, lab),
    )
    if (thread.lab.L < below.L + MOST_LIFTED) sewn.get(thread)?.push(place)
  }
  return sewn
}

/** Irises from this radius on show the light that they catch: so long, in two rows, and not at their edge. */
const LEAST_CATCH_MM = 1.3
const CATCH_MM = 0.8
const CATCH_REACH = 0.75

/** An iris without it looks like a hole. */
function caught({ disc }: EyeParts, { cellMm, columns }: PhotoRows): number[] {
  const within = disc.filter(({ iris }) => iris < CATCH_REACH)
  if (!within.length) return []
  const { cell } = within.reduce((best, place) => (place.own.L > best.own.L ? place : best))
  const length = Math.ceil(CATCH_MM / cellMm)
  const first = cell - Math.floor(length / 2)
  const wanted = Array.from({ length }, (_, i) => first + i).flatMap((one) => [one, one + columns])
  return wanted.filter((one) => disc.some(({ cell }) => cell === one))
}

/** The one that sews most of these colours. */
function mostUsed(threads: readonly SewnThread[], tones: readonly Lab[]): SewnThread {
  const counts = new Map<SewnThread, number>()
  for (const tone of tones) {
    const thread = least(threads, ({ lab }) => labDistance(lab, tone))
    counts.set(thread, (counts.get(thread) ?? 0) + 1)
  }
  return least([...counts.keys()], (thread) => -(counts.get(thread) ?? 0))
}

const least = (threads: readonly SewnThread[], price: (thread: SewnThread) => number): SewnThread =>
  threads.reduce((best, thread) => (price(thread) < price(best) ? thread : best))

function isSkinTone(lab: Lab, usual: Lab): boolean {
  const gain = (usual.L + 16) / (lab.L + 16)
  const colourful = gain * Math.hypot(lab.a, lab.b)
  return hueOff(usual, lab) < THREAD_HUE && colourful >= PALEST * Math.hypot(usual.a, usual.b)
}

/** How far a colour is from another one in the same light. */
function hueOff(one: Lab, other: Lab): number {
  const gain = (one.L + 16) / (other.L + 16)
  return Math.hypot(one.a - gain * other.a, one.b - gain * other.b)
}

const mean = (cells: readonly EyeCell[]): Lab => meanOfLabs(cells.map(({ own }) => own))
