// A black hat before a nearly black wall would get its thread, and the head would be cut off where the face ends. There the ground
// gives way.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { type Place, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import type { PhotoRegion } from './photo-regions'

/** So near to the ground's colour a head isn't seen before it. */
const ALIKE = 15
/** How much lighter or darker such a ground gets. */
const GIVES_WAY = 16
/** It does so when more than this share of the heads' outline is lost, and with it no more than half as much. */
const LOST = 0.5
/** Only a ground that is so much of the photo does. */
const LEAST_GROUND = 0.2
/** A head ends so far below the middle of its face, in its heights. */
const CHIN = 0.5

/** The colour of a ground, so that heads are seen before it. */
export function groundBehindHeads(
  photo: PhotoRows,
  { found }: Portrait,
  regions: readonly PhotoRegion[],
  { lab, places }: PhotoRegion,
): Lab {
  if (places.length < LEAST_GROUND * placesOf(photo).length) return lab
  const heads = headsBeside(photo, found, regions, places)
  const lost = (L: number) => heads.filter((head) => labDistance(head, { ...lab, L }) < ALIKE).length
  const now = lost(lab.L)
  if (now <= LOST * heads.length) return lab
  const ways = [lab.L + GIVES_WAY, lab.L - GIVES_WAY].filter((L) => L >= 0 && L <= 100)
  const best = ways.reduce((best, L) => (lost(L) < lost(best) ? L : best))
  return lost(best) <= now / 2 ? { ...lab, L: best } : lab
}

/** The colours of heads a little within their outline: on it they are mixed with the ground. */
function headsBeside(
  photo: PhotoRows,
  found: Portrait['found'],
  regions: readonly PhotoRegion[],
  ground: readonly Place[],
): Lab[] {
  const places = placesOf(photo)
  const others = new Set(regions.flatMap(({ kind, places }) => (kind === 'ground' ? places : [])))
  const chin = Math.max(...found.map(({ y, height }) => y + CHIN * height))
  const headBeside = (from: Iterable<Place>) =>
    new Set(
      [...from]
        .flatMap(({ beside }) => beside.map((at) => places[at]))
        .filter((place) => place.y < chin && !others.has(place)),
    )
  const outline = headBeside(ground)
  return [...headBeside(outline)].flatMap((place) => (outline.has(place) ? [] : [place.lab]))
}
