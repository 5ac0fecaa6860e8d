// The eyes of drawn faces: a dark pupil, a coloured iris round it, and white beyond.
import type { Raster } from '../../picture-file'
import { channelsToLab, colourDistance, lightAt } from '../pixels/colour-distance'
import { hueAlong, PUPIL } from './eye-colours'
import { eyeInProfile } from './eye-in-profile'
import { closedIris, type Eye, eyeRound, type Pupil, WHOLE_RAYS } from './eye-rays'

/** Of a pupil, in pixels, and for its breadth. */
const SMALLEST = 12
const LARGEST = 1000
const LONGEST = 2.2
/** Twins are of nearly one size, side by side, and at most so many times their size apart. */
const TWIN_SIZE = 2
const TWIN_PUPIL = 3
const TWIN_SLOPE = 0.7
const TWIN_DISTANCE = 7
/** What lies nearer to an eye, for its size, is its lash or its brow. */
const OWN_DISTANCE = 2
const ONE_COLOUR = 16

interface FoundEye extends Eye {
  readonly isInProfile: boolean
}

/** In groups whose irises have one colour. `isDrawnEye` tells whether there's the white of an eye, and not pale skin. */
export function findEyes(raster: Raster, isDrawnEye: (eye: Eye) => boolean): FoundEye[][] {
  const found = darkSpots(raster)
    .flatMap((pupil) => eyeRound(raster, pupil) ?? [])
    .filter(isDrawnEye)
  const twinsOf = (eye: Eye) => found.filter((other) => other !== eye && areTwins(eye, other))
  /** Lashes or a brim may hide one end of both whites. */
  const arePair = (eye: Eye, twin: Eye) =>
    [eye, twin].every((each) => each.white.length >= WHOLE_RAYS && twinsOf(each).length === 1)
  const twins = found.filter((eye) => {
    if (eye.isWhole) return twinsOf(eye).length > 0
    if (twinsOf(eye).some((twin) => arePair(eye, twin))) return true
    // a brow lies beside the eye of the other side, too, but that has a twin
    return twinsOf(eye).some((twin) => twin.isWhole && !twinsOf(twin).some(({ isWhole }) => isWhole))
  })
  const eyes: FoundEye[] = twins.map((eye) => ({ ...(closedIris(raster, eye) ?? eye), isInProfile: false }))
  const others = found.flatMap((eye): FoundEye[] => {
    if (twins.includes(eye)) return []
    const seen = eyeInProfile(raster, eye)
    return seen ? [{ ...seen, isInProfile: true }] : []
  })
  for (const eye of others.sort((a, b) => b.pixels.length - a.pixels.length))
    if (!eyes.some((other) => isBeside(eye, other))) eyes.push(eye)
  const groups: FoundEye[][] = []
  for (const eye of eyes) {
    const lab = channelsToLab(eye.colour)
    const isLike = (other: Eye) =>
      areTwins(eye, other) || colourDistance(channelsToLab(other.colour), lab) < ONE_COLOUR
    const group = groups.find((others) => others.some(isLike))
    if (group) group.push(eye)
    else groups.push([eye])
  }
  return groups
}

const isBeside = ({ pupil }: Eye, other: Eye): boolean =>
  Math.hypot(pupil.x - other.pupil.x, pupil.y - other.pupil.y) < OWN_DISTANCE * Math.sqrt(other.pixels.length)

export function areTwins(one: Eye, other: Eye): boolean {
  const [p, q] = [one.pupil, other.pupil]
  const size = Math.max(one.pixels.length, other.pixels.length)
  const pupil = Math.max(p.pixels.length, q.pixels.length)
  const across = Math.abs(p.x - q.x)
  return (
    size < TWIN_SIZE * Math.min(one.pixels.length, other.pixels.length) &&
    pupil < TWIN_PUPIL * Math.min(p.pixels.length, q.pixels.length) &&
    Math.abs(p.y - q.y) < TWIN_SLOPE * across &&
    across < TWIN_DISTANCE * Math.sqrt(size) &&
    hueAlong(one.colour, other.colour) > 0
  )
}

/** What may be a pupil. */
function darkSpots(raster: Raster): Pupil[] {
  const { width, height, pixels: levels } = raster
  const isDark = new Uint8Array(width * height)
  for (let pixel = 0, at = 0; pixel < isDark.length; pixel++, at += 4)
    if (lightAt(levels, at) < PUPIL) isDark[pixel] = 1
  const spots: Pupil[] = []
  for (let first = isDark.indexOf(1); first >= 0; first = isDark.indexOf(1, first + 1)) {
    const pixels = [first]
    isDark[first] = 0
    for (const pixel of pixels) {
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (!isDark[next]) continue
        isDark[next] = 0
        pixels.push(next)
      }
    }
    if (pixels.length < SMALLEST || pixels.length > LARGEST) continue
    const columns = pixels.map((pixel) => pixel % width)
    const rows = pixels.map((pixel) => Math.floor(pixel / width))
    const across = Math.max(...columns) - Math.min(...columns) + 1
    const down = Math.max(...rows) - Math.min(...rows) + 1
    if (Math.max(across / down, down / across) > LONGEST) continue
    const mean = (places: readonly number[]) => places.reduce((sum, place) => sum + place, 0) / places.length
    spots.push({ pixels, x: mean(columns), y: mean(rows) })
  }
  return spots
}
