// The threads of a photo are chosen as if any two could be mixed row by row. Faces are sewn in areas of one thread each, since stripes
// spoil them: there one that nobody would mix may come much nearer to the skin.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { hueDistance } from './hue-distance'
import { labOfLight } from './lab-of-light'
import { missedThreads, nearestThread } from './missed-threads'
import type { PhotoRows } from './photo-rows'

/** How much nearer the threads have to come to faces by it, in steps of colour: less isn't seen, and others are missed. */
const NEARER = 0.5
/** How much another one may be missed for it in the rest of the photo, where a step to another hue counts more. */
const MISSED = 0.4
/** No skin is darker. */
const DARKEST = 30
/** From that share on, a cell lies within a face. */
const WITHIN = 0.5
/** One cell of so many tells. */
const LOOKED_AT = 11

/**
 * `threads`, with one of `free` for skin in place of another when faces gain by it, their hair and glasses included. `faces` tells how
 * much of each cell is a face. Threads that are `kept` or locked stay.
 */
export function withFaceThread(
  threads: readonly SewnThread[],
  free: readonly SewnThread[],
  photo: PhotoRows,
  faces: Float32Array,
  kept: ReadonlySet<SewnThread>,
): readonly SewnThread[] {
  const colours = { face: [] as Lab[], rest: [] as Lab[] }
  const { inside, light } = photo
  for (let cell = 0; cell < inside.length; cell += LOOKED_AT) {
    if (!inside[cell]) continue
    const lab = labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
    colours[faces[cell] > WITHIN ? 'face' : 'rest'].push(lab)
  }
  if (colours.face.length === 0) return threads
  const missed = missedThreads(
    threads,
    colours.rest.map((lab) => ({ lab, counts: 1 })),
    hueDistance,
  )
  const rest = colours.rest.length / (colours.rest.length + colours.face.length)
  const isFree = threads.map(({ isLocked }, i) => !isLocked && missed[i] * rest < MISSED)
  const skins = isFree.includes(true) ? free.filter(({ lab }) => lab.L >= DARKEST) : []
  const changes = bestChanges(colours.face, threads, skins)
    .filter(({ gain, place }) => gain > NEARER && isFree[place])
    .sort((one, other) => other.gain - one.gain)
  const change = changes.find(({ place }) => !kept.has(threads[place]))
  return change ? threads.with(change.place, change.own) : threads
}

/** For each thread the one of `others` that would bring these colours nearest in its place, and by how much. */
function bestChanges(colours: readonly Lab[], threads: readonly SewnThread[], others: readonly SewnThread[]) {
  const sewn = colours.map((lab) => ({ lab, ...nearestThread(threads, lab, labDistance) }))
  const best = threads.map((own, place) => ({ place, own, gain: 0 }))
  for (const own of others) {
    let gain = 0
    const lost = threads.map(() => 0)
    for (const { lab, thread, off, next } of sewn) {
      const by = labDistance(own.lab, lab)
      if (by < off) gain += off - by
      else lost[thread] += Math.min(by, next) - off
    }
    for (const [place, one] of best.entries()) {
      const all = (gain - lost[place]) / colours.length
      if (all > one.gain) best[place] = { place, own, gain: all }
    }
  }
  return best
}
