// One surface in uneven light has one thread. A gradient of many colours gets a few, each a band of it.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { bandCuts, meanColour } from '../../colour-bands'
import type { Raster } from '../../picture-file'
import type { ColourPair } from '../pixels/colour-borders'
import { type Channels, channelsToLab } from '../pixels/colour-distance'
import { LONG_BORDER, REAL_BORDER } from './one-thread'

/** Each is a change of thread on the machine. */
const MOST_BANDS = 4
/** Colours of one band differ from their mean by no more than this as a rule. In a fade from one colour to another half of it is seen. */
const ONE_COLOUR = 8
const ONE_OF_FADE = 4
/** Light and shade of one colour lie no farther beside its mean hue. */
const OTHER_HUE = 6

/**
 * Parts the colours that have one thread where they are too different. `owners` names for each colour the one whose thread it has.
 * A gradient that goes on in colours with threads of their own has its bands already, unless they were cut where light and shade
 * end: then it's a fade from one colour to another, which is cut anew as a whole.
 */
export function gradientBands(
  colours: readonly Channels[],
  pixels: readonly number[],
  owners: readonly number[],
  pairs: readonly ColourPair[],
): number[] {
  const labs = colours.map(channelsToLab)
  const blending = blendingPairs(pixels, pairs)
  const whole = wholeGradients(owners, blending)
  const banded = [...owners]
  const part = (gradient: readonly number[], most: number, oneColour = ONE_COLOUR): number => {
    const bands = bandsOf(gradient, labs, pixels, { most, oneColour })
    for (const members of bands.length > 1 ? bands : []) {
      const { mean } = meanColour(members.map((colour) => ({ lab: labs[colour], count: pixels[colour] })))
      const middle = members.reduce((best, colour) =>
        labDistance(labs[colour], mean) < labDistance(labs[best], mean) ? colour : best,
      )
      for (const colour of members) banded[colour] = middle
    }
    return bands.length
  }
  for (const one of new Set(whole.filter((_, colour) => pixels[colour] > 0))) {
    const gradient = inOrder(
      whole.flatMap((other, colour) => (other === one && pixels[colour] > 0 ? colour : [])),
      labs,
    )
    const threads = new Set(gradient.map((colour) => owners[colour]))
    if (
      threads.size > 1 &&
      (threads.size < gradient.length || threads.size > MOST_BANDS) &&
      isFade(gradient, blending)
    ) {
      part(gradient, MOST_BANDS, ONE_OF_FADE)
      continue
    }
    let count = threads.size
    for (const owner of threads) {
      const group = gradient.filter((colour) => owners[colour] === owner)
      if (group.length < 2 || count >= MOST_BANDS || !changesHue(group, labs, pixels)) continue
      count += part(inOrder(group, labs), MOST_BANDS - count + 1) - 1
    }
  }
  return banded
}

/** Those of the pairs that blend into one another. */
const blendingPairs = (pixels: readonly number[], pairs: readonly ColourPair[]): ColourPair[] =>
  pairs.filter(
    ({ p, q, compared, change }) =>
      compared > LONG_BORDER * Math.sqrt(Math.min(pixels[p], pixels[q])) && change < REAL_BORDER * compared,
  )

/** Whether each colour blends into the next, and only there. */
function isFade(gradient: readonly number[], blending: readonly ColourPair[]): boolean {
  const places = new Map(gradient.map((colour, place) => [colour, place]))
  const steps = blending.flatMap(({ p, q }) => {
    const [from, to] = [places.get(p), places.get(q)]
    return from === undefined || to === undefined ? [] : Math.abs(from - to)
  })
  return steps.length === gradient.length - 1 && steps.every((step) => step === 1)
}

/** What goes on beyond the gradient, such as the page, counts for no more than the largest of its other colours. */
function bandsOf(
  gradient: readonly number[],
  labs: readonly Lab[],
  pixels: readonly number[],
  limits: { readonly most: number; readonly oneColour: number },
): number[][] {
  const [, second] = gradient.map((colour) => pixels[colour]).sort((a, b) => b - a)
  const counted = gradient.map((colour) => ({ lab: labs[colour], count: Math.min(pixels[colour], second) }))
  const cuts = bandCuts(counted, { ...limits, least: 0 })
  return [0, ...cuts].map((from, i) => gradient.slice(from, cuts[i]))
}

/** For each colour one that stands for all that it blends into, directly or through others. */
function wholeGradients(owners: readonly number[], blending: readonly ColourPair[]): number[] {
  const whole = [...owners]
  for (const { p, q } of blending) {
    const [from, into] = [whole[p], whole[q]]
    for (const [colour, other] of whole.entries()) if (other === from) whole[colour] = into
  }
  return whole
}

/** Light and shade leave a surface its hue. */
function changesHue(group: readonly number[], labs: readonly Lab[], pixels: readonly number[]): boolean {
  const count = group.reduce((sum, colour) => sum + pixels[colour], 0)
  const a = group.reduce((sum, colour) => sum + pixels[colour] * labs[colour].a, 0)
  const b = group.reduce((sum, colour) => sum + pixels[colour] * labs[colour].b, 0)
  const chroma = Math.hypot(a, b) || 1
  const spread = group.reduce(
    (sum, colour) => sum + pixels[colour] * ((labs[colour].a * b - labs[colour].b * a) / chroma) ** 2,
    0,
  )
  return spread > OTHER_HUE ** 2 * count
}

/** From one end of the gradient to the other. */
function inOrder(group: readonly number[], labs: readonly Lab[]): number[] {
  const farthest = (from: number) =>
    group.reduce((far, colour) =>
      labDistance(labs[from], labs[colour]) > labDistance(labs[from], labs[far]) ? colour : far,
    )
  const first = farthest(group[0])
  const last = farthest(first)
  const place = (colour: number) =>
    labDistance(labs[colour], labs[first]) ** 2 - labDistance(labs[colour], labs[last]) ** 2
  return group.toSorted((a, b) => place(a) - place(b))
}

/** In pixels, to either side: more than a block of a JPEG, whose steps fray the border of two bands. */
const SMOOTHED = 12

/** Gives each place of a parted gradient to the band that has most of it round there: the dirt of compression frays their border. */
export function smoothBands(
  raster: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  owners: readonly number[],
  banded: readonly number[],
): void {
  for (const owner of new Set(owners)) {
    const bands = [...new Set(banded.filter((_, colour) => owners[colour] === owner))]
    if (bands.length > 1) smoothBorders(raster, labels, bands, SMOOTHED)
  }
}

/** The same for some colours, as far as so many pixels to either side tell. */
function smoothBorders(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  bands: readonly number[],
  reach: number,
): void {
  const most = new Uint16Array(labels.length)
  const smooth = Uint8Array.from(labels)
  for (const band of bands) {
    const counts = countsAround(labels, band, width, height, reach)
    for (let pixel = 0; pixel < labels.length; pixel++) {
      if (!bands.includes(labels[pixel]) || counts[pixel] <= most[pixel]) continue
      most[pixel] = counts[pixel]
      smooth[pixel] = band
    }
  }
  labels.set(smooth)
}

/** How many pixels of a colour lie in the square round each pixel. */
function countsAround(
  labels: Uint8Array,
  colour: number,
  width: number,
  height: number,
  reach: number,
): Uint16Array {
  const rows = new Uint8Array(labels.length)
  for (let y = 0; y < height; y++) {
    let count = 0
    for (let x = -reach; x < width; x++) {
      if (x + reach < width && labels[y * width + x + reach] === colour) count++
      if (x > reach && labels[y * width + x - reach - 1] === colour) count--
      if (x >= 0) rows[y * width + x] = count
    }
  }
  const counts = new Uint16Array(labels.length)
  const sums = new Uint16Array(width)
  for (let y = -reach; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (y + reach < height) sums[x] += rows[(y + reach) * width + x]
      if (y > reach) sums[x] -= rows[(y - reach - 1) * width + x]
      if (y >= 0) counts[y * width + x] = sums[x]
    }
  }
  return counts
}
