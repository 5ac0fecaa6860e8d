// What is drawn in an artwork and can't be seen in its thread any more.
import type { Canvas } from '@napi-rs/canvas'
import { colourDistance } from '../../sidecar/pictures/colours/pixels/colour-distance'
import { DEFAULT_PREFERENCES } from '../../src/shared/preferences/preferences'
import { threadChartById } from '../../src/shared/threads/charts'
import { hexToLab, type Lab, labDistance, rgbToHex, seenDistance } from '../../src/shared/threads/colour'
import { coloursOf, hexAt } from './pixel-colours'

export interface LostPart {
  readonly areaMm2: number
  /** As it was drawn, and as it is sewn. */
  readonly drawn: string
  readonly sewn: string | 'bare cloth'
  /** How different the two look. */
  readonly distance: number
  /** In pixels of the pictures. */
  readonly x: number
  readonly y: number
}

/** Neighbours in one flat area differ by no more than this. */
const FLAT = 2.5
/** The thread is so much less like the colour than the chart's best one: it belongs to something else. */
const OTHER_COLOUR = 4
/** In what is dark the eye sees less of it. */
const SEEN = 4.5
/** What is farther from white isn't there when its cloth is bare. */
const NOT_WHITE = 3
/** Thread may end this far from where a colour does, in millimetres. */
const OFF_MM = 0.2
const SMALLEST_MM2 = 1
const WHITE: Lab = { L: 100, a: 0, b: 0 }

/** Both pictures show the same place at the same size, the sewn one nothing where the cloth, which is white, is bare. */
export function lostParts(drawn: Canvas, sewn: Canvas, pixelsPerMm: number): LostPart[] {
  const chart = threadChartById(DEFAULT_PREFERENCES.newDesignThreadChart)!
  const threads = chart.entries.map((entry) => hexToLab(rgbToHex(entry)))
  const { width, height } = drawn
  const [before, after] = [drawn, sewn].map(
    (canvas) => canvas.getContext('2d').getImageData(0, 0, width, height).data,
  )
  const labs = coloursOf(before)
  const sewnLabs = coloursOf(after)
  const isFlat = new Uint8Array(width * height)
  for (let y = 1; y < height - 1; y++) {
    for (let x = 1; x < width - 1; x++) {
      const pixel = y * width + x
      const around = [1, -1, width, -width, width + 1, width - 1, 1 - width, -1 - width]
      if (
        around.every(
          (step) =>
            labs[pixel] === labs[pixel + step] || colourDistance(labs[pixel], labs[pixel + step]) < FLAT,
        )
      )
        isFlat[pixel] = 1
    }
  }
  const off = Math.round(OFF_MM * pixelsPerMm)
  const steps = [0, off, -off, off * width, -off * width]
  const nearest = new Map<Lab, number>()
  const nearestThread = (lab: Lab): number => {
    const known = nearest.get(lab) ?? Math.min(...threads.map((thread) => seenDistance(lab, thread)))
    nearest.set(lab, known)
    return known
  }
  const isOther = (lab: Lab, pixel: number): boolean =>
    after[pixel * 4 + 3] < 128
      ? labDistance(lab, WHITE) > NOT_WHITE
      : colourDistance(lab, sewnLabs[pixel]) > SEEN &&
        seenDistance(lab, sewnLabs[pixel]) > nearestThread(lab) + OTHER_COLOUR
  const isWrong = (pixel: number) => steps.every((step) => isOther(labs[pixel], pixel + step))
  const lost: LostPart[] = []
  for (let first = 0; first < isFlat.length; first++) {
    if (!isFlat[first]) continue
    const part = [first]
    isFlat[first] = 0
    for (const pixel of part) {
      for (const next of [pixel + 1, pixel - 1, pixel + width, pixel - width]) {
        if (!isFlat[next] || colourDistance(labs[next], labs[first]) > 2 * FLAT) continue
        isFlat[next] = 0
        part.push(next)
      }
    }
    // what is flat has lost a pixel all round
    const areaMm2 = (part.length + 2 * Math.sqrt(Math.PI * part.length)) / pixelsPerMm ** 2
    if (areaMm2 < SMALLEST_MM2) continue
    const wrong = part.filter(isWrong)
    if (wrong.length * 2 <= part.length) continue
    const middle = wrong[wrong.length >> 1]
    const isBare = after[middle * 4 + 3] < 128
    lost.push({
      areaMm2: Math.round(areaMm2 * 10) / 10,
      drawn: hexAt(before, middle),
      sewn: isBare ? 'bare cloth' : hexAt(after, middle),
      distance: seenDistance(labs[middle], isBare ? WHITE : sewnLabs[middle]),
      x: middle % width,
      y: Math.floor(middle / width),
    })
  }
  return lost.sort((a, b) => b.areaMm2 - a.areaMm2)
}
