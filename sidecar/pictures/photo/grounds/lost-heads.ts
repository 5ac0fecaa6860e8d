// A black hat before a nearly black wall would get its thread, and the head would be cut off where the face ends. There the ground
// gives way.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { blurred } from '../light/blurred'
import { reachOf } from '../light/extremes'
import { placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { tonesOf } from '../light/tones'
import type { Portrait } from '../people/portrait'
import type { PhotoRegion } from './photo-regions'

/** Before a ground that is so near to its usual colour a head isn't seen, and few threads can tell dark colours. */
const ALIKE = { dark: 13, light: 8 }
const DARK = 35
/** Dark grounds get so much lighter, and light ones darker. */
const GIVES_WAY = 20
/** Of heads whose colour is nearer than this some strands would still get the ground's thread. */
const NEAR = 25
/** Only a ground that is so much of the photo matters. */
const LEAST_GROUND = 0.2
/** So near to the outline a head's usual colour is looked for, in heights of a face, and of so many. */
const OUTLINE = 0.05
const TONES = 5

/** A ground's colour, so that heads are seen before it, and whether they might be sewn like it all the same. */
export function groundBehindHeads(
  photo: PhotoRows,
  portrait: Portrait,
  regions: readonly PhotoRegion[],
  ground: PhotoRegion,
): { readonly lab: Lab; readonly mayHideHeads: boolean } {
  const { lab, places } = ground
  const head =
    places.length < LEAST_GROUND * placesOf(photo).length
      ? null
      : headBeside(photo, portrait, regions, ground)
  const off = head ? labDistance(head, lab) : Infinity
  const isDark = lab.L < DARK
  const L = lab.L + (isDark ? GIVES_WAY : -GIVES_WAY)
  const givesWay = off < (isDark ? ALIKE.dark : ALIKE.light)
  return { lab: givesWay ? { ...lab, L } : lab, mayHideHeads: off < NEAR }
}

/** The usual colour of the upper half of heads, near the ground. */
function headBeside(
  photo: PhotoRows,
  { found }: Portrait,
  regions: readonly PhotoRegion[],
  ground: PhotoRegion,
): Lab | null {
  const cells = new Float32Array(photo.inside.length)
  for (const cell of ground.places.flatMap(({ cells }) => cells)) cells[cell] = 1
  const reach = reachOf(photo, OUTLINE * Math.max(...found.map(({ height }) => height)))
  const near = blurred(cells, photo.columns, photo.rows, ...reach)
  const grounds = new Set(regions.flatMap(({ kind, places }) => (kind === 'ground' ? places : [])))
  const middle = Math.max(...found.map(({ y }) => y))
  const head = placesOf(photo).filter(
    (place) => place.y < middle && near[place.cells[0]] > 0 && !grounds.has(place),
  )
  const tones = tonesOf(head, TONES)
  return tones[Math.floor(tones.length / 2)] ?? null
}
