// Blond and grey hair is small beside skin and ground, and gets no thread by its size. Sewn like a forehead or the wall behind, it is
// lost, and with it what a person is known by from far away.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { faceAreas } from './face-areas'
import { hueDistance } from './hue-distance'
import type { KnownFace } from './known-faces'
import { labOfLight } from './lab-of-light'
import { missedThreads } from './missed-threads'
import type { PhotoRows } from './photo-rows'

/** By how many steps of colour its own thread brings hair nearer than it brings skin or ground, as a mean of squares. */
const NEARER = 7
/** And how far that thread is from all others: from a nearer one it could hardly be told. */
const APART = 20
/** Hair that is so much darker than skin stands out in any thread. */
const DARKER = 10
/** Hats and flowers are yellower. */
const YELLOWEST = 38
/** How much another thread may be missed for it, in steps of colour over the whole photo, and what each step in a face adds. */
const MISSED = 0.8
const IN_FACES = 0.2
/** How wide the border is that tells the ground, in shares of the photo. */
const BORDER = 0.05
/** One cell of so many tells. */
const LOOKED_AT = 5

/**
 * `threads`, with one of `free` for hair in place of the one that is missed least when hair would be lost. Those that are `kept` or
 * locked stay. `skin` tells how much of each cell is skin in a face.
 */
export function withHairThread(
  threads: readonly SewnThread[],
  free: readonly SewnThread[],
  photo: PhotoRows,
  faces: readonly KnownFace[],
  skin: Float32Array,
  kept: ReadonlySet<SewnThread>,
): readonly SewnThread[] {
  const colours = lookedAt(photo, faces, skin)
  const darkest = mean(colours.skin.map(({ L }) => L)) - DARKER
  const places = [colours.hair, colours.skin, colours.ground].map((labs) =>
    labs.map((lab) => ({ lab, off: lab.L > darkest && isHair(lab) ? fromNearest(threads, lab) : 0 })),
  )
  const gain = ({ lab }: SewnThread) => {
    const [hair, ...others] = places.map((cells) =>
      mean(cells.map((own) => Math.max(0, own.off ** 2 - hueDistance(lab, own.lab) ** 2))),
    )
    return hair - Math.max(...others)
  }
  const own = free
    .filter(({ lab }) => isHair(lab) && fromNearest(threads, lab) > APART)
    .map((thread) => ({ thread, gain: gain(thread) }))
    .reduce((best, one) => (best && best.gain >= one.gain ? best : one), null as Gain | null)
  if (!own || own.gain < NEARER ** 2) return threads
  const missed = leastMissed(threads, photo, skin, kept)
  return missed ? threads.map((thread) => (thread === missed ? own.thread : thread)) : threads
}

interface Gain {
  readonly thread: SewnThread
  readonly gain: number
}

const isHair = ({ a, b }: Lab) => a > -2 && b > 0 && b < YELLOWEST

const fromNearest = (threads: readonly SewnThread[], colour: Lab) =>
  Math.min(...threads.map(({ lab }) => hueDistance(lab, colour)))

const mean = (values: readonly number[]) =>
  values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length)

/** The colours round foreheads, of skin, and along the photo's upper half. */
function lookedAt(photo: PhotoRows, faces: readonly KnownFace[], skin: Float32Array) {
  const { columns, rows, rowMm, cellMm, inside, onCloth } = photo
  const areas = faces.flatMap(({ parts }) => (parts ? [faceAreas(parts)] : []))
  const colours = { hair: [] as Lab[], skin: [] as Lab[], ground: [] as Lab[] }
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell] || cell % LOOKED_AT > 0) continue
    const [column, row] = [cell % columns, Math.floor(cell / columns)]
    const { x, y } = onCloth((column + 0.5) * cellMm, (row + 0.5) * rowMm)
    const isBorder = Math.min(column, columns - column) < BORDER * columns || row < BORDER * rows
    if (areas.some(({ crown }) => crown(x, y) > 0)) colours.hair.push(labAt(photo, cell))
    else if (skin[cell] > 0.5) colours.skin.push(labAt(photo, cell))
    else if (isBorder && row < rows / 2) colours.ground.push(labAt(photo, cell))
  }
  return colours
}

function leastMissed(
  threads: readonly SewnThread[],
  photo: PhotoRows,
  skin: Float32Array,
  kept: ReadonlySet<SewnThread>,
): SewnThread | null {
  const cells = [...skin.keys()].filter((cell) => cell % LOOKED_AT === 0 && photo.inside[cell])
  const colours = cells.map((cell) => ({ lab: labAt(photo, cell), counts: 1 }))
  const everywhere = missedThreads(threads, colours, hueDistance)
  const onSkin = colours.map(({ lab }, i) => ({ lab, counts: skin[cells[i]] }))
  const inFaces = missedThreads(threads, onSkin, hueDistance)
  const steps = threads.map((thread, i) =>
    thread.isLocked || kept.has(thread) ? Infinity : everywhere[i] + IN_FACES * inFaces[i],
  )
  const least = Math.min(...steps)
  return least < MISSED ? threads[steps.indexOf(least)] : null
}

const labAt = ({ light }: PhotoRows, cell: number) =>
  labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
