// A photo in several threads, blended row by row and sewn from the lightest to the darkest.
import type { Point } from '../../../src/shared/geometry/point'
import type { PhotoStitchRequest, PhotoStitchResult } from '../../../src/shared/photo-stitch/photo-stitch'
import { labDistance } from '../../../src/shared/threads/colour'
import type { KnownFace } from './faces/known-faces'
import { featherMm, NO_THREAD, type PhotoRows } from './light/photo-rows'
import { needlePoints } from './needle/needle-points'
import { needleWay } from './needle/needle-way'
import { photoUnderlay, stitchedPath } from './needle/photo-underlay'
import { sewnPhoto, type ThreadStitches } from './needle/sewn-photo'
import { photoToSew } from './photo-to-sew'
import { threadMap } from './thread-map'
import type { ChosenThread } from './threads/chosen-threads'
import { keptRuns } from './threads/kept-runs'
import { rowThreads } from './threads/row-threads'

const SHORTEST_RUN_MM = 0.8
/** How far the eye blends rows. People look at a face from nearer by. */
const BLEND_MM = 0.45
const FACE_BLEND_MM = 0.3
/** What a way over light rows costs for each step of colour, and what the needle would rather cut than pay. */
const SEEN_PRICE = 12
const CUT_PRICE = 400
const USUAL_SIZE_MM = 100
const UNDERLAY_INSET_MM = 0.8

export async function colourBlocks(
  request: PhotoStitchRequest,
  seen: PhotoRows,
  outline: readonly Point[],
  faces: readonly KnownFace[],
  threads: readonly ChosenThread[],
  isLikely: boolean,
): Promise<Pick<PhotoStitchResult, 'blocks' | 'palette' | 'stats' | 'previews'>> {
  const { photo, ...seenCells } = photoToSew(seen, faces, threads, isLikely)
  // Large photos are looked at from further away.
  const size = Math.sqrt(request.width_mm * request.height_mm) / USUAL_SIZE_MM
  const calm = 4 ** ((50 - request.detail) / 50) * Math.max(1, size)
  const shortestRun = Math.ceil(SHORTEST_RUN_MM / photo.cellMm)
  const blendMm = seenCells.people ? FACE_BLEND_MM : BLEND_MM
  const labels = rowThreads(photo, threads, { ...seenCells, calm, blendMm, shortestRun })
  const runs = keptRuns(photo, labels, threads, shortestRun, calm, seenCells)
  const area = photo.inside.reduce((sum, value) => sum + value, 0)
  const counts = new Uint32Array(256)
  for (const label of labels) counts[label]++

  const stitched = threads.map((thread, place): ThreadStitches => {
    const costs = wayCosts(labels, threads, place)
    const way = needleWay(
      photo,
      runs.filter((run) => run.thread === place),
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
    ...sewnPhoto(request, photo, stitched),
    previews: { map: await threadMap(photo, labels, colours, request) },
  }
}

/** The underlay goes over into the first rows without a cut: they are all still to be sewn. */
function underlay(request: PhotoStitchRequest, outline: readonly Point[], first?: ThreadStitches): void {
  const feather = request.edge === 'feathered' ? featherMm(request.width_mm, request.height_mm) : 0
  const under = photoUnderlay(outline, request.angle_deg, UNDERLAY_INSET_MM + feather)
  const rows = first?.pieces[0]
  if (!rows || !under.length) return
  const beneath = stitchedPath([...under, rows[0]]).slice(0, -1)
  rows.unshift(...beneath.map((point) => ({ ...point, isBeneath: true as const })))
}

/** Over cells that the same thread or a later one covers a way is hidden; elsewhere it costs what is seen of it. */
function wayCosts(labels: Uint8Array, threads: readonly ChosenThread[], place: number): Float32Array {
  const prices = new Float32Array(256).fill(1 + SEEN_PRICE * 60)
  threads.forEach((thread, i) => {
    prices[i] = i < place ? 1 + SEEN_PRICE * labDistance(thread.lab, threads[place].lab) : 1
  })
  prices[NO_THREAD] = 1 + SEEN_PRICE * 60
  const costs = new Float32Array(labels.length)
  for (let cell = 0; cell < costs.length; cell++) costs[cell] = prices[labels[cell]]
  return costs
}
