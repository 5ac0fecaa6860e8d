// A photo in several threads, blended row by row and sewn from the lightest to the darkest.
import type { Point } from '../../../src/shared/geometry/point'
import type { PhotoStitchRequest, PhotoStitchResult } from '../../../src/shared/photo-stitch/photo-stitch'
import { labDistance } from '../../../src/shared/threads/colour'
import { calmRows } from './calm-rows'
import type { SewnThread } from './chosen-threads'
import { clearFeatures } from './clear-features'
import { evenLight } from './even-light'
import { likelyFace } from './face-colours'
import { lineThreads } from './lines-over-rows'
import { drawLostJaws } from './lost-jaws'
import { needlePoints } from './needle-points'
import { needleWay } from './needle-way'
import { paintedPortrait, unpainted } from './painted-portrait'
import { featherMm, NO_THREAD, type PhotoRows } from './photo-rows'
import { ownThreads, photoThreads } from './photo-threads'
import { photoUnderlay, stitchedPath } from './photo-underlay'
import { evenGrounds, plainPlaces } from './plain-places'
import { type People, portraitOf } from './portrait'
import { rowRuns } from './row-runs'
import { rowThreads } from './row-threads'
import { sewnPhoto, type ThreadStitches } from './sewn-photo'
import { hardlySeen, removeSpecks } from './specks'
import { threadMap } from './thread-map'

/** Rough walls are sewn as plain ones are: they have so many times their texture. */
const ROUGH_WALLS = 2
const SHORTEST_RUN_MM = 0.8
/** By how much less a change of thread costs in a face: where one was found, and where one is likely. */
const FACE_DETAIL = 0.9
const LIKELY_DETAIL = 0.4
/** How far the eye blends rows. People look at a face from nearer by. */
const BLEND_MM = 0.45
const FACE_BLEND_MM = 0.3
/** What a way over light rows costs for each step of colour, and what the needle would rather cut than pay. */
const SEEN_PRICE = 6
const CUT_PRICE = 200
const STRAND_SHARE = 0.6
const USUAL_SIZE_MM = 100
/** A spot with less thread than this is not worth a cut. */
const SPECK_MM = 3.5
/** Nor a thread worth its change that shows less: its share of the photo times its steps of colour from the next one. */
const HARDLY_SEEN = 0.03
const UNDERLAY_INSET_MM = 0.8

export async function colourBlocks(
  request: PhotoStitchRequest,
  given: PhotoRows,
  outline: readonly Point[],
  people: People,
): Promise<Pick<PhotoStitchResult, 'blocks' | 'palette' | 'stats' | 'previews'>> {
  const { found, before } = people
  const photo = evenLight(given, found)
  const portrait = portraitOf(photo, people)
  const focus = portrait?.faces ?? likelyFace(photo)
  const clear = clearFeatures(photo, focus, found)
  const chosen = photoThreads(request, photo, clear, portrait)
  const { all: threads, usual } = chosen
  const pixelMm = request.width_mm / people.eyes.photo.width
  const painted = portrait ? paintedPortrait(photo, given, portrait, chosen, pixelMm) : unpainted(clear)
  // Large photos are looked at from further away.
  const size = Math.sqrt(request.width_mm * request.height_mm) / USUAL_SIZE_MM
  const calm = 4 ** ((50 - request.detail) / 50) * Math.max(1, size)
  const shortest = Math.ceil(SHORTEST_RUN_MM / photo.cellMm)
  const plain = portrait && plainPlaces(photo, ROUGH_WALLS)
  const labels = rowThreads(plain ? evenGrounds(painted.photo, plain, focus) : painted.photo, usual, {
    calm,
    focus,
    plain,
    focusDetail: portrait ? FACE_DETAIL : LIKELY_DETAIL,
    notEverywhere: painted.hair,
    blendMm: portrait ? FACE_BLEND_MM : BLEND_MM,
    shortestRun: shortest,
  })
  if (portrait) calmRows(labels, photo, painted.photo, portrait, usual, shortest)
  const { lips, teeth } = painted.mouths ?? { lips: new Map(), teeth: new Map() }
  for (const thread of ownThreads(chosen.own)) {
    addThread(labels, threads.indexOf(thread), lips.get(thread) ?? teeth.get(thread) ?? [])
  }
  let runs = rowRuns(labels, photo.columns, shortest)
  const area = photo.inside.reduce((sum, value) => sum + value, 0)
  const leftOut = new Set(hardlySeen(threads, runs, HARDLY_SEEN * calm * area))
  for (const thread of [...lips.keys(), ...teeth.keys()]) leftOut.delete(threads.indexOf(thread))
  const difference = (a: number, b: number) =>
    leftOut.has(b) ? Infinity : labDistance(threads[a].lab, threads[b].lab)
  if (removeSpecks(labels, photo.columns, runs, (SPECK_MM * calm) / photo.cellMm, leftOut, difference)) {
    runs = rowRuns(labels, photo.columns, shortest)
  }
  for (const [cell, thread] of painted.catches) {
    const label = threads.indexOf(thread)
    if (!leftOut.has(label)) labels[cell] = label
  }
  const jaws = drawLostJaws(before, labels, threads, found)
  if (painted.catches.size > 0 || jaws.length > 0) runs = rowRuns(labels, photo.columns, shortest)
  const lineLabels = lineThreads(photo, labels, threads, painted.lines)
  const counts = new Uint32Array(256)
  for (const label of labels) counts[label]++

  const stitched = threads.map((thread, place): ThreadStitches => {
    const costs = wayCosts(labels, threads, place, painted.combed)
    const way = needleWay(
      photo,
      [
        ...runs.filter((run) => run.thread === place),
        ...painted.lines.filter((_, i) => lineLabels[i] === place),
        ...jaws.filter(({ thread }) => thread === place),
      ],
      costs,
      CUT_PRICE,
    )
    const isCovered = (cell: number) => labels[cell] > place && labels[cell] !== NO_THREAD
    const pieces = needlePoints(photo, way, { stitchMm: request.stitch_mm, costs, isCovered })
    return { thread, share: counts[place] / Math.max(1, area), pieces }
  })
  if (request.underlay && !request.fabric_shows && !photo.isCutOut) underlay(request, outline, stitched[0])
  const colours = threads.map(({ rgb }) => rgb)
  return {
    ...sewnPhoto(request, stitched),
    previews: { map: await threadMap(photo, labels, colours, request) },
  }
}

/** One more thread sews these cells: the labels of those after it move on. */
function addThread(labels: Uint8Array, thread: number, cells: readonly number[]): void {
  labels.forEach((label, cell) => {
    if (label !== NO_THREAD && label >= thread) labels[cell] = label + 1
  })
  for (const cell of cells) if (labels[cell] !== NO_THREAD) labels[cell] = thread
}

/** The underlay goes over into the first rows without a cut: they are all still to be sewn. */
function underlay(request: PhotoStitchRequest, outline: readonly Point[], first?: ThreadStitches): void {
  const feather = request.edge === 'feathered' ? featherMm(request.width_mm, request.height_mm) : 0
  const under = photoUnderlay(outline, request.angle_deg, UNDERLAY_INSET_MM + feather)
  const rows = first?.pieces[0]
  if (!rows || !under.length) return
  rows.unshift(...stitchedPath([...under, rows[0]]).slice(0, -1))
}

/**
 * Over cells that the same thread or a later one covers a way is hidden; elsewhere it costs what is seen of it. Over hair that is
 * less: it looks like a strand.
 */
function wayCosts(
  labels: Uint8Array,
  threads: readonly SewnThread[],
  place: number,
  hair: Float32Array | null,
): Float32Array {
  const prices = new Float32Array(256).fill(1 + SEEN_PRICE * 60)
  threads.forEach((thread, i) => {
    prices[i] = i < place ? 1 + SEEN_PRICE * labDistance(thread.lab, threads[place].lab) : 1
  })
  prices[NO_THREAD] = 1 + SEEN_PRICE * 60
  const costs = new Float32Array(labels.length)
  for (let cell = 0; cell < labels.length; cell++) {
    const price = prices[labels[cell]]
    costs[cell] = hair?.[cell] ? Math.max(1, STRAND_SHARE * price) : price
  }
  return costs
}
