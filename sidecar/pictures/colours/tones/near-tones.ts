// Two tones of a drawing may differ by less than the dirt of compression does from pixel to pixel: a face and its ears. The mean
// of a whole area tells them apart all the same.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import type { JpegSteps } from '../../compression/jpeg-steps'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { type Area, quietAreas } from '../pixels/quiet-areas'
import { DrawnTones, type Tone } from './drawn-tones'
import { type AreOtherTones, CLEAR_SHARE, otherHues, otherTones } from './other-tones'

/** Of all pixels, what a tone covers at least. */
const LEAST_SHARE = 0.001
/** In a large picture so many of its own pixels are enough: the blocks of a JPEG are no larger there. */
const SURE_PIXELS = 220
/** What looks no more different from a colour is that colour. */
const SAME_TONE = 1.5
/** A colour that is one tone has this share of its pixels in one area, or that shows one colour to the last level. */
const MOSTLY = 0.9
/**
 * Thin stripes are too narrow to be sure of their hue one by one. But the dirt of compression is different everywhere: a tone that even
 * areas show again and again, in so many pixels, was drawn, as the pale blue of poles beside a grey as light.
 */
const STRIPES = { otherHue: 6, alike: 1.2, even: 0.9, pixels: 1000 }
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
  compression: JpegSteps | null = null,
): Map<number, Channels[]> {
  const areOtherHues = otherHues(compression)
  const areOtherTones = otherTones(enlarged ** 2, areOtherHues)
  const quiet = quietAreas(raster)
  const least = Math.min(LEAST_SHARE * quiet.areaAt.length, SURE_PIXELS * enlarged ** 2)
  const drawnTones = new DrawnTones(raster, quiet, least, areOtherTones)
  const labs = colours.map(channelsToLab)
  const found = new Map<number, Channels[]>()
  for (const [colour, own] of areasByColour(quiet.areas, labs).entries()) {
    const tones = tonesOf(quiet.areas, own, { areOtherTones, areOtherHues }, enlarged ** 2)
    const owned = new Set(own)
    const drawn = tones.filter(
      (tone, place) =>
        tone.pixels >= least &&
        (place === 0 || drawnTones.isDrawn(tone, tones.slice(0, place), labs[colour], owned)),
    )
    if (drawn.length === 0) continue
    const [{ area: largest }] = drawn
    const all = tones.reduce((sum, { pixels }) => sum + pixels, 0)
    const isSure =
      drawnTones.isSolid(drawn[0]) && (largest.exact > CLEAR_SHARE || largest.pixels > MOSTLY * all)
    if (drawn.length === 1 && !isSure) continue
    const [first, ...others] = drawn.map(({ area }) => area.colour)
    // a shirt that compression has left in many near colours, beside cuffs that have one
    if (drawn.length === 1 && !isNearest(tones, labs[colour])) others.push(colours[colour])
    const isExact = labDistance(labs[colour], channelsToLab(first)) < SAME_TONE
    found.set(colour, [isExact ? colours[colour] : first, ...others])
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
function tonesOf(
  areas: readonly Area[],
  own: readonly number[],
  { areOtherTones, areOtherHues }: Readonly<Record<'areOtherTones' | 'areOtherHues', AreOtherTones>>,
  size: number,
): Tone[] {
  const tones: Tone[] = []
  const even = own.map((i) => areas[i]).filter(({ even }) => even === 0 || even > STRIPES.even)
  const isShownAgain = ({ lab }: Area) =>
    even.reduce((sum, area) => sum + (labDistance(area.lab, lab) < STRIPES.alike ? area.pixels : 0), 0) >
    STRIPES.pixels * size
  const areOther = (one: Area, other: Area) =>
    areOtherTones(one, other) ||
    (colourDistance(one.lab, other.lab) >= STRIPES.otherHue &&
      areOtherHues(one, other) &&
      isShownAgain(other))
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

const isNearest = ([first, ...others]: readonly Tone[], lab: Lab): boolean =>
  others.every(({ area }) => labDistance(area.lab, lab) > labDistance(first.area.lab, lab))
