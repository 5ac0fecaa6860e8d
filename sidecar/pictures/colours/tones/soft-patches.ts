// A blush fades into its cheek. In two bands of thread it would be a ring round a disc, like a target: it becomes one patch.
import { labDistance } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { eachSmallPart } from '../dirt/specks'
import { type Channels, channelsToLab } from '../pixels/colour-distance'
import { borderLength } from '../pixels/label-counts'
import { smoothBorders } from './gradient-bands'

/** As a share of the picture. Larger ones are a sky or a ball in the light. */
const LARGEST = 0.08
/** What differs more from its ground is a light, or a thing of its own. */
const FAINT = 45
/** The pixels of a patch for each squared pixel edge round it: those of a disc are 0.05. Fine lines and their blends have far fewer. */
const COMPACT = 0.02
/** Of its middle's border so much lies within the patch. Bands that lie side by side stay. */
const ROUND_MIDDLE = 0.6
/**
 * Where it ends nothing was drawn, and a JPEG leaves steps as long as its blocks. They are smoothed over so many pixels to either side, or as
 * a share of the smallest patch's side. More would take its shape.
 */
const SMOOTHED = { most: 20, share: 0.22 }

/**
 * Draws such patches in colours that are added to the others, and returns those. `gradients` names for each colour one that stands for
 * all that it blends into.
 */
export function joinSoftPatches(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  gradients: readonly number[],
  isJpeg: boolean,
): Channels[] {
  const labs = colours.map(channelsToLab)
  const counts = colours.map(() => 0)
  for (const label of labels) if (label < counts.length) counts[label]++
  const added: Channels[] = []
  for (const gradient of new Set(gradients)) {
    const [ground, ...bands] = colours
      .flatMap((_, colour) => (gradients[colour] === gradient && counts[colour] ? colour : []))
      .sort((a, b) => counts[b] - counts[a])
    if (bands.length < 2) continue
    const fromGround = (band: number) => labDistance(labs[band], labs[ground])
    const middle = bands.reduce((far, band) => (fromGround(band) > fromGround(far) ? band : far))
    if (fromGround(middle) > FAINT) continue
    const found = patchPixels(raster, labels, new Set(bands), middle)
    if (!found.length) continue
    const patches = found.flat()
    const smallest = Math.min(...found.map(({ length }) => length))
    const patch = colours.length + added.length
    for (const pixel of patches) labels[pixel] = patch
    const reach = Math.round(Math.min(SMOOTHED.most, SMOOTHED.share * Math.sqrt(smallest)))
    if (isJpeg) smoothBorders(raster, labels, [ground, patch], reach)
    added.push(meanChannels(raster, patches))
  }
  return added
}

function patchPixels(
  raster: Raster,
  labels: Uint8Array,
  bands: ReadonlySet<number>,
  middle: number,
): number[][] {
  const { width } = raster
  const whole = labels.map((label) => (bands.has(label) ? middle : label))
  const hasMiddle = (patch: readonly number[]) => {
    let [within, beyond] = [0, 0]
    for (const pixel of patch) {
      if (labels[pixel] !== middle) continue
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (labels[next] === middle) continue
        if (bands.has(labels[next])) within++
        else beyond++
      }
    }
    return within > 0 && within >= ROUND_MIDDLE * (within + beyond)
  }
  const found: number[][] = []
  eachSmallPart(raster, whole, LARGEST * labels.length, (colour, { pixels, edges }) => {
    const border = borderLength(edges)
    const isPatch = colour === middle && pixels.length > COMPACT * border ** 2
    if (isPatch && hasMiddle(pixels)) found.push([...pixels])
  })
  return found
}

function meanChannels({ pixels: levels }: Raster, patches: readonly number[]): Channels {
  const mean = (channel: number) =>
    Math.round(patches.reduce((sum, pixel) => sum + levels[pixel * 4 + channel], 0) / patches.length)
  return [mean(0), mean(1), mean(2)]
}
