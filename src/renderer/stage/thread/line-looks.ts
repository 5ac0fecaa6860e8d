// The two plain looks of stitches. A `pixel` is as wide as one of the screen, in document units.
import { JUMP_BREAK } from '../../../shared/machine-files/needle-points'
import { shadedRgb, threadRgb } from '../../../shared/thread-look/shade'
import { needleDistance } from '../../../shared/thread-look/thread-run'
import { THREAD_COVER, THREAD_WIDTH_BODY, THREAD_WIDTH_BORDER } from '../../../shared/threads/thread-width'
import type { Rim } from './sewn-object'
import type { Strokes } from './strokes'

/** How wide a thin line is, in pixels. */
const BODY_LINE_PX = 1.1
const BORDER_LINE_PX = 1.5
const NEEDLE_WIDTH = 0.68 * THREAD_WIDTH_BODY
const LEAST_NEEDLE_PX = 1.1
const NEEDLE_SHADE = 0.5
const SOLID_GAIN = 1.35
const LEAST_LINE_PX = 1.4
/** What a thin line leaves free at each needle point. */
const GAP_PX = 0.9

/** Thin lines with a dot at every needle point. */
export function layThinLines(
  strokes: Strokes,
  needles: Float64Array,
  threadWidth: number,
  colour: string,
  pixel: number,
): void {
  const lineWidth = (threadWidth === THREAD_WIDTH_BORDER ? BORDER_LINE_PX : BODY_LINE_PX) * pixel
  const rgb = threadRgb(colour)
  strokes.dye(rgb)
  for (let i = 1; i < needles.length / 2; i++) {
    const length = needleDistance(needles, i - 1, i)
    if (length < 1e-6 || length > JUMP_BREAK) continue
    const gap = Math.min((GAP_PX * pixel) / length, 0.25)
    const x = needles[i * 2 - 2]
    const y = needles[i * 2 - 1]
    const dx = needles[i * 2] - x
    const dy = needles[i * 2 + 1] - y
    strokes.lay(x + dx * gap, y + dy * gap, x + dx * (1 - gap), y + dy * (1 - gap), lineWidth)
  }

  const needleWidth = Math.max(NEEDLE_WIDTH, LEAST_NEEDLE_PX * pixel)
  // From afar, dots are wider than they should be, and so much paler: otherwise dense stitches would turn dark.
  strokes.dye(shadedRgb(rgb, 1 - NEEDLE_SHADE * (NEEDLE_WIDTH / needleWidth) ** 2))
  for (let i = 0; i < needles.length; i += 2) {
    strokes.lay(needles[i], needles[i + 1], needles[i], needles[i + 1], needleWidth)
  }
}

/** Thick flat lines, no narrower than a lone one must be to be seen. */
export function layThickLines(
  strokes: Strokes,
  needles: Float64Array,
  threadWidth: number,
  colour: string,
  pixel: number,
): void {
  layLines(strokes, needles, colour, thickWidth(threadWidth, pixel))
}

const thickWidth = (threadWidth: number, pixel: number) =>
  Math.max(threadWidth * SOLID_GAIN, LEAST_LINE_PX * pixel)

/** The thick lines of a rim under thread, and over them those of the ground: only its edge is seen. */
export const layRim =
  ({ colour, width }: Rim) =>
  (strokes: Strokes, needles: Float64Array, threadWidth: number, _: string, pixel: number): void =>
    layLines(strokes, needles, colour, thickWidth(threadWidth, pixel) + width * pixel)
export const layGround =
  ({ ground }: Rim) =>
  (strokes: Strokes, needles: Float64Array, threadWidth: number, _: string, pixel: number): void =>
    layThickLines(strokes, needles, threadWidth, ground, pixel)

/** The same lines, as wide as thread is at any zoom. */
export function layTrueLines(
  strokes: Strokes,
  needles: Float64Array,
  threadWidth: number,
  colour: string,
): void {
  layLines(strokes, needles, colour, threadWidth * SOLID_GAIN)
}

/** And no wider than the rows of a photo: else dark ones hide half of the light ones beside them, and eyes close. */
export function layRowLines(
  strokes: Strokes,
  needles: Float64Array,
  _threadWidth: number,
  colour: string,
): void {
  layLines(strokes, needles, colour, THREAD_COVER)
}

function layLines(strokes: Strokes, needles: Float64Array, colour: string, lineWidth: number): void {
  strokes.dye(threadRgb(colour))
  for (let i = 1; i < needles.length / 2; i++) {
    if (needleDistance(needles, i - 1, i) > JUMP_BREAK) continue
    strokes.lay(needles[i * 2 - 2], needles[i * 2 - 1], needles[i * 2], needles[i * 2 + 1], lineWidth)
  }
}

/** Whether a lone line is drawn wider than thread is. */
export const areWidened = (pixel: number): boolean => LEAST_LINE_PX * pixel > THREAD_WIDTH_BODY * SOLID_GAIN
