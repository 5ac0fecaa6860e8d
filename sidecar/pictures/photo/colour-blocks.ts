// A photo in several threads, blended row by row and sewn from the lightest to the darkest.
import type { Point } from '../../../src/shared/geometry/point'
import type { PhotoStitchRequest, PhotoStitchResult } from '../../../src/shared/photo-stitch/photo-stitch'
import { labDistance } from '../../../src/shared/threads/colour'
import { withoutBlueHair } from './blue-hair'
import { chosenThreads, freeThreads, type SewnThread } from './chosen-threads'
import { clearFeatures } from './clear-features'
import { withoutDarkPatches } from './dark-patches'
import type { DrawnEyes, OpenEye } from './drawn-eyes'
import { evenLight, inLightOf } from './even-light'
import { irisCells } from './eye-cells'
import { partCells } from './face-areas'
import { likelyFace } from './face-colours'
import { withFaceThread } from './face-threads'
import { faceCells } from './faces'
import { type FineLine, fineLines } from './fine-lines'
import { freshSkin } from './fresh-skin'
import { hairCells } from './hair-cells'
import { hairThread, withFringes } from './hair-thread'
import { lineThreads, withoutLines } from './lines-over-rows'
import { withoutLoneRows } from './lone-rows'
import { drawLostJaws } from './lost-jaws'
import { mouthLine } from './mouth-lines'
import { mouthThreads } from './mouth-threads'
import { needlePoints } from './needle-points'
import { needleWay } from './needle-way'
import { featherMm, NO_THREAD, type PhotoRows } from './photo-rows'
import { photoUnderlay, stitchedPath } from './photo-underlay'
import { evenGrounds, plainPlaces } from './plain-places'
import type { LightField } from './resampled'
import type { KnownFace } from './retouched'
import { rowRuns } from './row-runs'
import { rowThreads } from './row-threads'
import { sewnPhoto, type ThreadStitches } from './sewn-photo'
import { hardlySeen, removeSpecks } from './specks'
import { strands } from './strands'
import { withoutStripes } from './striped-skin'
import { threadMap } from './thread-map'
import { shadeUnderChins } from './under-chins'
import { wholeEyes } from './whole-eyes'
import { wholeMouths } from './whole-mouths'

/** How much more eyes and lips count than skin when threads are chosen. */
const PARTS_COUNT = 1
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
/** In portraits, a row that differs from those above and below is at least so long, and reaches no further than they do by so much. */
const LONGEST_LONE_MM = 3
const FURTHEST_MM = 1
/** On smooth skin even long ones look like stray stitches. */
const LONGEST_ON_SKIN_MM = 20
const SURE_SKIN = 0.8
/** A spot with less thread than this is not worth a cut. */
const SPECK_MM = 3.5
/** Nor a thread worth its change that shows less: its share of the photo times its steps of colour from the next one. */
const HARDLY_SEEN = 0.03
const UNDERLAY_INSET_MM = 0.8

/** How much of a photo is lips, teeth and mouths as a whole, in place of its colours; and the faces that show no teeth. */
export interface Mouths {
  readonly field: LightField
  readonly rows: PhotoRows
  readonly closed: readonly KnownFace[]
}

/** `before` is the photo as it was before faces were retouched. */
export async function colourBlocks(
  request: PhotoStitchRequest,
  given: PhotoRows,
  outline: readonly Point[],
  drawn: DrawnEyes,
  found: readonly KnownFace[],
  mouths: Mouths | null,
  before: PhotoRows,
): Promise<Pick<PhotoStitchResult, 'blocks' | 'palette' | 'stats' | 'previews'>> {
  const photo = evenLight(given, found)
  const faces = found.length > 0 ? faceCells(photo, found) : null
  const focus = faces ?? likelyFace(photo)
  const clear = clearFeatures(photo, focus, found)
  const features = partCells(photo, found, 'eyes', 'lips')
  const portrait = faces && {
    faces: faces.map((share, cell) => share * (1 + PARTS_COUNT * features[cell])),
    plain: plainPlaces(photo),
  }
  const skin = faces?.map((share, cell) => share * (1 - features[cell]))
  const nearest = chosenThreads(request, faces ? clear : photo, portrait)
  /** What mouths are sewn with, and the darkest thread, for eyes. */
  const kept = (threads: readonly SewnThread[]) => () => {
    const sorted = fromLightest(threads)
    const whole = skin && mouths && wholeMouths(photo, photo, mouths.rows, found, sorted, skin)
    return new Set([
      ...(whole ? [...whole.lips.keys(), ...whole.teeth.keys()] : []),
      sorted[sorted.length - 1],
    ])
  }
  const free = freeThreads(request)
  const known = faceCells(
    photo,
    found.filter(({ parts }) => parts),
  )
  const first = withFaceThread(nearest, free, photo, known, kept(nearest))
  const hair = skin && hairThread(first, free, photo, found, skin, kept(first))
  const chosen = hair ? first.map((thread) => (thread === hair.missed ? hair.thread : thread)) : first
  const isForHair = (thread: SewnThread) => thread === hair?.thread
  const [others, spare] = [chosen, free].map((some) => some.filter((thread) => !isForHair(thread)))
  const eyes = fromLightest(chosen).slice(-1)
  const forMouths =
    portrait && mouths && mouthThreads(others, spare, photo, mouths.rows, portrait.faces, eyes)
  const own = [forMouths?.own.lips, forMouths?.own.teeth].filter((thread) => thread !== undefined)
  const usual = fromLightest(chosen.filter((thread) => !forMouths?.missed.has(thread)))
  const threads = fromLightest([...usual, ...own])
  // Large photos are looked at from further away.
  const size = Math.sqrt(request.width_mm * request.height_mm) / USUAL_SIZE_MM
  const calm = 4 ** ((50 - request.detail) / 50) * Math.max(1, size)
  const darkest = threads[threads.length - 1].lab.L
  const pixelMm = request.width_mm / drawn.photo.width
  const field = inLightOf(drawn.photo, given, photo, pixelMm)
  const hairy = skin && hairCells(photo, found, skin)
  const combed = hairy ? strands(field, pixelMm, photo, hairy) : []
  const lines = faces
    ? [...drawnLines(field, pixelMm, photo, found, drawn.eyes.flat(), mouths, darkest), ...combed]
    : []
  const calmPhoto = lines.length > 0 ? clearFeatures(withoutLines(photo, lines), focus, found) : clear
  const shortest = Math.ceil(SHORTEST_RUN_MM / photo.cellMm)
  const shaded = shadeUnderChins(calmPhoto, found)
  const onFaces = usual.filter((thread) => !isForHair(thread))
  const fresh = skin ? freshSkin(shaded, onFaces, skin) : shaded
  const whole =
    skin && mouths ? wholeMouths(fresh, photo, mouths.rows, found, onFaces, skin, forMouths?.own) : null
  const painted = whole?.photo ?? fresh
  const fringes = hair && withFringes(painted, before, found, usual, hair)
  const withFringe = fringes?.photo ?? painted
  const whites = skin && wholeEyes(withFringe, field, pixelMm, drawn.eyes, onFaces, skin)
  const settled = whites?.photo ?? withFringe
  const plain = faces && plainPlaces(photo, ROUGH_WALLS)
  const labels = rowThreads(plain ? evenGrounds(settled, plain, focus) : settled, usual, {
    calm,
    focus,
    plain,
    focusDetail: faces ? FACE_DETAIL : LIKELY_DETAIL,
    notEverywhere: fringes?.hair,
    blendMm: faces ? FACE_BLEND_MM : BLEND_MM,
    shortestRun: shortest,
  })
  if (skin) {
    const tones = usual.map(({ lab }) => lab)
    const thin = partCells(photo, found, 'eyes', 'brows', 'lips', 'nostrils')
    withoutBlueHair(labels, settled, found, thin, tones)
    const cells = (mm: number) => Math.round(mm / photo.cellMm)
    const rows = { columns: photo.columns, furthest: cells(FURTHEST_MM), shortestRun: shortest }
    withoutLoneRows(labels, thin, { ...rows, longest: cells(LONGEST_LONE_MM) })
    const kept = skin.map((share, cell) => (share > SURE_SKIN ? thin[cell] : 1))
    withoutLoneRows(labels, kept, { ...rows, longest: cells(LONGEST_ON_SKIN_MM) })
    withoutStripes(
      labels,
      photo,
      Uint8Array.from(kept, (share) => (share > 0 ? 0 : 1)),
      tones,
    )
    withoutDarkPatches(labels, photo, tones)
  }
  for (const thread of fromLightest(own)) {
    addThread(labels, threads.indexOf(thread), whole?.lips.get(thread) ?? whole?.teeth.get(thread) ?? [])
  }
  let runs = rowRuns(labels, photo.columns, shortest)
  const area = photo.inside.reduce((sum, value) => sum + value, 0)
  const leftOut = new Set(hardlySeen(threads, runs, HARDLY_SEEN * calm * area))
  for (const thread of [...(whole?.lips.keys() ?? []), ...(whole?.teeth.keys() ?? [])]) {
    leftOut.delete(threads.indexOf(thread))
  }
  const difference = (a: number, b: number) =>
    leftOut.has(b) ? Infinity : labDistance(threads[a].lab, threads[b].lab)
  if (removeSpecks(labels, photo.columns, runs, (SPECK_MM * calm) / photo.cellMm, leftOut, difference)) {
    runs = rowRuns(labels, photo.columns, shortest)
  }
  for (const [cell, thread] of whites?.catches ?? []) {
    const label = threads.indexOf(thread)
    if (!leftOut.has(label)) labels[cell] = label
  }
  const jaws = drawLostJaws(before, labels, threads, found)
  if (whites || jaws.length > 0) runs = rowRuns(labels, photo.columns, shortest)
  const lineLabels = lineThreads(photo, labels, threads, lines)
  const counts = new Uint32Array(256)
  for (const label of labels) counts[label]++

  const stitched = threads.map((thread, place): ThreadStitches => {
    const costs = wayCosts(labels, threads, place, combed.length > 0 ? hairy : null)
    const way = needleWay(
      photo,
      [
        ...runs.filter((run) => run.thread === place),
        ...lines.filter((_, i) => lineLabels[i] === place),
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

const fromLightest = (threads: readonly SewnThread[]) => [...threads].sort((a, b) => b.lab.L - a.lab.L)

/** One more thread sews these cells: the labels of those after it move on. */
function addThread(labels: Uint8Array, thread: number, cells: readonly number[]): void {
  labels.forEach((label, cell) => {
    if (label !== NO_THREAD && label >= thread) labels[cell] = label + 1
  })
  for (const cell of cells) if (labels[cell] !== NO_THREAD) labels[cell] = thread
}

function drawnLines(
  field: LightField,
  pixelMm: number,
  photo: PhotoRows,
  found: readonly KnownFace[],
  eyes: readonly OpenEye[],
  mouths: Mouths | null,
  darkest: number,
): FineLine[] {
  const closed = mouths?.closed ?? []
  const irises = irisCells(photo, eyes)
  const cells = drawnCells(photo, found, closed).map((share, cell) => share * (1 - irises[cell]))
  return [
    ...fineLines(field, pixelMm, photo, cells, darkest, mouths?.field ?? null),
    ...closed.flatMap(({ parts }) => (parts && mouthLine(field, pixelMm, photo, parts)) ?? []),
  ]
}

/** Where lines are looked for in faces: not along folds of cheeks and foreheads, nor between closed lips, which have one of their own. */
function drawnCells(
  photo: PhotoRows,
  found: readonly KnownFace[],
  closed: readonly KnownFace[],
): Float32Array {
  const faces = faceCells(photo, found)
  const unknown = faceCells(
    photo,
    found.filter(({ parts }) => !parts),
  )
  const parts = partCells(photo, found, 'brows', 'glasses', 'nostrils', 'lips')
  const closedLips = partCells(photo, closed, 'lips')
  return faces.map((share, cell) => Math.max(unknown[cell], share * parts[cell] * (1 - closedLips[cell])))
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
  hair: Float32Array | null | undefined,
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
