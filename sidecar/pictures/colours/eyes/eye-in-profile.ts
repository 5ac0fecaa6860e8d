// The eye of a face that looks aside: its white lies behind the iris, and skin before it.
import type { Raster } from '../../picture-file'
import { colourAt, isWhite } from './eye-colours'
import { closedIris, type Eye, eyeOf, type Ray } from './eye-rays'

/** Of its pupil, in pixels; its iris is larger by so many times. What has less round it is a lash. */
const LARGEST = 200
const IRIS_SIZE = 1.5
/** How much the white lies to one side: 0 is all round, 1 is in one direction. */
const ONE_SIDED = 0.5
/** It is at most so many times as large as the iris, and what is this much smaller is the light in the pupil. */
const LARGEST_WHITE = 3
const LIGHT_SIZE = 0.25

export function eyeInProfile(raster: Raster, { pupil, rays }: Eye): Eye | null {
  if (pupil.pixels.length > LARGEST) return null
  const most = LARGEST_WHITE * Math.PI * Math.max(...rays.map(({ end }) => end)) ** 2
  const starts = rays.flatMap(({ end, white }) => (end > 0 ? white : []))
  const sizes = whiteSizes(raster, starts, most)
  const largest = Math.max(...sizes.values())
  if (largest > most) return null
  const endsAtWhite = ({ white }: Ray) => (sizes.get(white) ?? 0) > LIGHT_SIZE * largest
  const seen = rays.filter(endsAtWhite)
  const across = seen.reduce((sum, { angle }) => sum + Math.cos(angle), 0)
  const down = seen.reduce((sum, { angle }) => sum + Math.sin(angle), 0)
  if (Math.hypot(across, down) < ONE_SIDED * seen.length) return null
  const eye = eyeOf(
    raster,
    pupil,
    rays.map((ray) => (endsAtWhite(ray) ? ray : { ...ray, end: 0 })),
  )
  const closed = eye && closedIris(raster, eye)
  return closed && closed.pixels.length > IRIS_SIZE * pupil.pixels.length ? closed : null
}

/** For each of these white pixels the size of its area; of a large one only that it has more than `most`. */
function whiteSizes(raster: Raster, starts: readonly number[], most: number): ReadonlyMap<number, number> {
  const sizes = new Map<number, number>()
  for (const start of starts) {
    if (sizes.has(start)) continue
    const area = new Set([start])
    for (const pixel of area) {
      if (area.size > most) break
      for (const next of [pixel - 1, pixel + 1, pixel - raster.width, pixel + raster.width])
        if (isWhite(colourAt(raster, next))) area.add(next)
    }
    for (const other of starts) if (area.has(other)) sizes.set(other, area.size)
  }
  return sizes
}
