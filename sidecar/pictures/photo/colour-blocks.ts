// A photo in several threads, blended row by row and sewn from the lightest to the darkest.
import type { Point } from '../../../src/shared/geometry/point'
import type { PhotoStitchRequest, PhotoStitchResult } from '../../../src/shared/photo-stitch/photo-stitch'
import { labDistance } from '../../../src/shared/threads/colour'
import { partCells } from './faces/face-areas'
import { likelyFace } from './faces/face-colours'
import { rimCells } from './faces/glasses'
import type { KnownFace } from './faces/known-faces'
import { apartGrounds } from './grounds/apart-grounds'
import { calmGrounds } from './grounds/calm-grounds'
import { fineOutline } from './grounds/fine-outline'
import { evenGrounds, plainPlaces } from './grounds/plain-places'
import { featherMm, NO_THREAD, type PhotoRows } from './light/photo-rows'
import { needlePoints } from './needle/needle-points'
import { needleWay } from './needle/needle-way'
import { photoUnderlay, stitchedPath } from './needle/photo-underlay'
import { sewnPhoto, type ThreadStitches } from './needle/sewn-photo'
import { clearEyes } from './people/clear-eyes'
import { clearFeatures } from './people/clear-features'
import { clearGlasses } from './people/clear-glasses'
import { clearLips } from './people/clear-lips'
import { warmedPeople } from './people/cool-light'
import { gingerBeards } from './people/ginger-beards'
import { goldenHair } from './people/golden-hair'
import { liftedShades } from './people/lifted-shades'
import { likelyPeople, likelySkin } from './people/likely-people'
import { type Portrait, portraitOf } from './people/portrait'
import { seemingFaces } from './people/seen-skin'
import { shadedNecks } from './people/shaded-necks'
import { shadedNoses } from './people/shaded-noses'
import { dullHair } from './people/shining-hair'
import { softShades } from './people/soft-shades'
import { whiteTeeth } from './people/white-teeth'
import { calmOrPlain, ROUGH_WALLS } from './portrait-threads'
import { threadMap } from './thread-map'
import type { SewnThread } from './threads/chosen-threads'
import { hairPrices } from './threads/hair-prices'
import { removeLoneRows } from './threads/lone-rows'
import { rowRuns } from './threads/row-runs'
import { rowThreads } from './threads/row-threads'
import { skinPrices } from './threads/skin-prices'
import { hardlySeen, removeSpecks } from './threads/specks'

/** How much stronger features are in a portrait's rows than in the photo, as a share of what its threads are chosen for. */
const GENTLE = 0.55
const SHORTEST_RUN_MM = 0.8
/** By how much less a change of thread costs where a face is likely and none was found. */
const LIKELY_DETAIL = 0.4
/** How far the eye blends rows. People look at a face from nearer by. */
const BLEND_MM = 0.45
const FACE_BLEND_MM = 0.3
/** What a way over light rows costs for each step of colour, and what the needle would rather cut than pay. */
const SEEN_PRICE = 12
const CUT_PRICE = 400
const USUAL_SIZE_MM = 100
/** A spot that shows less is not worth a cut: its millimetres of thread times their steps of colour from what lies beside them. */
const SPECK = 130
/** How many times more it shows in the features of a face: a few stitches are the white of an eye, or the line between lips. */
const FEATURE_SPECK = 4
/** Nor a thread worth its change that shows less: its share of the photo times its steps of colour from the next one. */
const HARDLY_SEEN = 0.03
/** How long a row is at most that looks like a squiggle by itself on skin. */
const LONE_ROW_MM = 4
const UNDERLAY_INSET_MM = 0.8

export async function colourBlocks(
  request: PhotoStitchRequest,
  seen: PhotoRows,
  outline: readonly Point[],
  faces: readonly KnownFace[],
  threads: readonly SewnThread[],
  isLikely: boolean,
): Promise<Pick<PhotoStitchResult, 'blocks' | 'palette' | 'stats' | 'previews'>> {
  const found = portraitOf(seen, faces)
  const calmed = found && fineOutline(seen, found, apartGrounds(seen, calmGrounds(seen, found), threads))
  const portrait = calmed?.portrait ?? null
  const photo = calmed ? dullHair(warmedPeople(calmed.photo, calmed.portrait), calmed.portrait) : seen
  const focus = portrait?.faces ?? likelyFace(photo)
  const features = portrait ? partCells(photo, faces, 'eyes', 'brows', 'nostrils', 'lips') : focus
  const plain = calmed || isLikely ? plainPlaces(photo, ROUGH_WALLS) : null
  const people =
    plain &&
    (calmed ? { ...calmed.portrait, plain: calmOrPlain(calmed, plain) } : { ...likelyPeople(photo), plain })
  // Large photos are looked at from further away.
  const size = Math.sqrt(request.width_mm * request.height_mm) / USUAL_SIZE_MM
  const calm = 4 ** ((50 - request.detail) / 50) * Math.max(1, size)
  const shortest = Math.ceil(SHORTEST_RUN_MM / photo.cellMm)
  const gentle = features.map((share) => GENTLE * share)
  const onSkin = portrait ? skinPrices(photo, portrait, threads) : undefined
  const clear = clearFeatures(
    portrait ? gingerBeards(goldenHair(photo, portrait), faces) : photo,
    portrait ? gentle : features,
    faces,
  )
  const likely = isLikely ? likelySkin(clear) : null
  const lit =
    portrait && onSkin
      ? asThreadShows(clearGlasses(clear, rimCells(photo, faces)), portrait, onSkin.skin, faces)
      : likely
        ? liftedShades(clear, { faces: likely, person: likely })
        : clear
  const labels = rowThreads(
    people && plain ? evenGrounds(lit, plain, people.person, calmed?.calm) : lit,
    threads,
    {
      calm,
      focus,
      focusDetail: LIKELY_DETAIL,
      people,
      onSkin,
      inHair: calmed && onSkin ? hairPrices(photo, calmed, onSkin.skin, threads) : undefined,
      blendMm: people ? FACE_BLEND_MM : BLEND_MM,
      shortestRun: shortest,
    },
  )
  let runs = rowRuns(labels, photo.columns, shortest)
  const steps = (a: number, b: number) => labDistance(threads[a].lab, threads[b].lab)
  const noses = partCells(photo, faces, 'nose')
  // A nose may have no other shade.
  const plainSkin = onSkin?.skin.map((share, cell) => share * (1 - noses[cell]))
  const longest = LONE_ROW_MM / photo.cellMm
  if (plainSkin && removeLoneRows(labels, photo.columns, runs, longest, steps, plainSkin)) {
    runs = rowRuns(labels, photo.columns, shortest)
  }
  const area = photo.inside.reduce((sum, value) => sum + value, 0)
  const leftOut = hardlySeen(threads, runs, HARDLY_SEEN * calm * area)
  const difference = (a: number, b: number) => (leftOut.has(b) ? Infinity : steps(a, b))
  // Teeth are few stitches, also where eyes are hidden behind dark glasses.
  const mouths = partCells(photo, seemingFaces(faces), 'lips')
  const shown = features.map((share, cell) => {
    // What is no skin in a nose is a nostril, also a little beside the place where it was found.
    const nostril = onSkin ? noses[cell] * (1 - onSkin.skin[cell]) : 0
    return portrait ? 1 + (FEATURE_SPECK - 1) * Math.max(share, nostril, mouths[cell]) : 1
  })
  if (removeSpecks(labels, photo.columns, runs, (SPECK * calm) / photo.cellMm, leftOut, difference, shown)) {
    runs = rowRuns(labels, photo.columns, shortest)
  }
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
    ...sewnPhoto(request, stitched),
    previews: { map: await threadMap(photo, labels, colours, request) },
  }
}

/** People with the light and shade that they need in thread. */
function asThreadShows(
  photo: PhotoRows,
  portrait: Portrait,
  skin: Float32Array,
  faces: readonly KnownFace[],
): PhotoRows {
  const clear = clearEyes(clearLips(whiteTeeth(photo, faces), faces), faces)
  const soft = softShades(clear, skin, faces)
  const lifted = liftedShades(shadedNoses(soft, skin, faces), portrait)
  return shadedNecks(lifted, skin, faces)
}

/** The underlay goes over into the first rows without a cut: they are all still to be sewn. */
function underlay(request: PhotoStitchRequest, outline: readonly Point[], first?: ThreadStitches): void {
  const feather = request.edge === 'feathered' ? featherMm(request.width_mm, request.height_mm) : 0
  const under = photoUnderlay(outline, request.angle_deg, UNDERLAY_INSET_MM + feather)
  const rows = first?.pieces[0]
  if (!rows || !under.length) return
  rows.unshift(...stitchedPath([...under, rows[0]]).slice(0, -1))
}

/** Over cells that the same thread or a later one covers a way is hidden; elsewhere it costs what is seen of it. */
function wayCosts(labels: Uint8Array, threads: readonly SewnThread[], place: number): Float32Array {
  const prices = new Float32Array(256).fill(1 + SEEN_PRICE * 60)
  threads.forEach((thread, i) => {
    prices[i] = i < place ? 1 + SEEN_PRICE * labDistance(thread.lab, threads[place].lab) : 1
  })
  prices[NO_THREAD] = 1 + SEEN_PRICE * 60
  const costs = new Float32Array(labels.length)
  for (let cell = 0; cell < costs.length; cell++) costs[cell] = prices[labels[cell]]
  return costs
}
