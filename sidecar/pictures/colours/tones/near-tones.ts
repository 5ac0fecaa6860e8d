// Two tones of a drawing may differ by less than the dirt of compression does from pixel to pixel: a face and its ears. The mean
// of a whole area tells them apart all the same.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { type Area, quietAreas } from '../pixels/quiet-areas'
import { areaContacts } from './area-contacts'
import { isDrawn, isSolid, type Tone } from './drawn-tones'
import { otherTones } from './other-tones'

/** Of all pixels, what a tone covers at least: on a shirt pocket of 10 cm a spot of 3 mm. */
const LEAST_SHARE = 0.001
/** In a large picture so many of its own pixels are enough: some three blocks of a JPEG, which are no larger there. */
const SURE_PIXELS = 220
/** A colour that is one tone has this share of its pixels in one area. */
const MOSTLY = 0.9
/** A picture that seems to have more is a photo: nobody drew them. */
const MOST_TONES = 40

/**
 * The tones of which a colour is made, the largest first, where there are several, or one shows the colour better. `enlarged` tells how
 * many times the picture was.
 */
export function nearTones(
  raster: Raster,
  colours: readonly Channels[],
  enlarged = 1,
): Map<number, Channels[]> {
  const quiet = quietAreas(raster)
  const least = Math.min(LEAST_SHARE * quiet.areaAt.length, SURE_PIXELS * enlarged ** 2)
  const contacts = areaContacts(raster, quiet.areas, quiet.areaAt)
  const labs = colours.map(channelsToLab)
  const found = new Map<number, Channels[]>()
  for (const [colour, own] of areasByColour(quiet.areas, labs).entries()) {
    const tones = tonesOf(quiet.areas, own, enlarged ** 2)
    const drawn = tones.filter(
      (tone, place) =>
        tone.pixels >= least && (place === 0 || isDrawn(tone, tones.slice(0, place), contacts)),
    )
    if (drawn.length === 0) continue
    const [{ area: largest }] = drawn
    const all = tones.reduce((sum, { pixels }) => sum + pixels, 0)
    const isSure = isSolid(drawn[0]) && largest.pixels > MOSTLY * all
    if (drawn.length === 1 && !isSure) continue
    const [first, ...others] = drawn.map(({ area }) => area.colour)
    found.set(colour, [first, ...others])
  }
  const all = colours.length + [...found.values()].reduce((sum, tones) => sum + tones.length - 1, 0)
  return all > MOST_TONES ? new Map() : found
}

/** For each colour the areas that are nearest to it. */
function areasByColour(areas: readonly Area[], colours: readonly Lab[]): number[][] {
  const members = colours.map((): number[] => [])
  for (const [i, { lab }] of areas.entries()) {
    const distances = colours.map((colour) => colourDistance(colour, lab))
    members[distances.indexOf(Math.min(...distances))].push(i)
  }
  return members
}

/** The largest first. `size` is that of a pixel of the picture. */
function tonesOf(areas: readonly Area[], own: readonly number[], size: number): Tone[] {
  const tones: Tone[] = []
  const areOther = otherTones(
    own.map((i) => areas[i]),
    size,
  )
  for (const i of own.toSorted((a, b) => areas[b].pixels - areas[a].pixels)) {
    const area = areas[i]
    const [like] = tones
      .filter((tone) => !areOther(tone.area, area))
      .sort((a, b) => labDistance(a.area.lab, area.lab) - labDistance(b.area.lab, area.lab))
    if (like) {
      like.areas.add(i)
      like.pixels += area.pixels
    } else tones.push({ areas: new Set([i]), area, pixels: area.pixels })
  }
  return tones
}
