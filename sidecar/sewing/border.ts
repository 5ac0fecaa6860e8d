// The border of a block: one line or band round the object, and round its holes when it asks for that.
import { LEGACY_BORDER_WIDTH_MM } from '../../src/shared/document/settings/border-attributes'
import { fancyBorder, isBandBorder } from '../../src/shared/document/settings/sew-types'
import type { Point } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { borderOutline } from '../../src/shared/outlines/corners/shaped-outline'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'
import { jaggedSettings, type LineSettings, longestStitch, sewnDensity } from './body-settings'
import { beginsInside } from './borders/fancy-bands'
import { type Contour, edgeContours, hasRoomRound, lineFrom, seamNear } from './contour'
import { borderUncovered } from './covered-border'
import { borderFamilies } from './families'
import type { SewnBorder, SewnObject } from './sewn-object'
import { Thread } from './thread'
import { sewUnderBand } from './under-sew/band-under-sew'

type BorderAttributes = NonNullable<SewnRecord['borderAttributes']>

export class Border {
  /** In sewing order: the holes, then the outline, which holes may have cut apart. */
  readonly contours: Contour[]
  /** How far the two ends of a band keep off corners. */
  readonly #clear: number

  constructor(
    private readonly shape: SewnRecord,
    private readonly attributes: BorderAttributes,
  ) {
    const { sewType, holeBorders } = attributes
    const { outlines, holes } = edgeContours(shape, borderOutline)
    // The part with the pin comes last.
    const pin = shape.points[shape.exitPointIndex ?? shape.entryPointIndex ?? -1]
    const toPin = ({ points }: Contour) => (pin ? polylineNearest(points, pin, true)!.distance : 0)
    this.contours = [
      ...(holeBorders && !fancyBorder(sewType) ? holes.filter(hasRoomRound) : []),
      ...(outlines.length > 1 ? outlines.sort((a, b) => toPin(b) - toPin(a)) : outlines),
    ]
    this.#clear = isBandBorder(sewType) ? lineSettingsOf(attributes).width * 1.5 : 0
  }

  /** Lines beneath a band begin at nodes of their own: all at one of its round corners, they would wear a hole. */
  get begin(): Point {
    return this.attributes.underBand ? this.shape.points[0] : this.contours[0].points[0]
  }

  /** Where the border begins when the thread comes from a place. */
  startNear(place: Point): Point {
    return seamNear(this.contours[0], place, this.#clear)
  }

  /** @param pin where the last contour has to begin and end */
  sew(start: Point, pin: Point | undefined): Pick<SewnObject, 'border' | 'shapedBorder'> {
    const longest = longestStitch(this.shape.sewAttributes.maxStitchLengthMm)
    const runs: Float64Array[] = []
    const { sewType } = this.attributes
    const last = this.contours.length - 1
    let from = start
    this.contours.forEach((contour, i) => {
      if (i > 0) from = seamNear(contour, from, this.#clear)
      // Between contours the thread is cut: each has its own.
      const thread = new Thread(longest)
      const line = {
        ...lineFrom(contour, i === last && pin ? pin : from),
        settings: lineSettingsOf(this.attributes),
        thread,
      }
      const { x, y } = line.points[0]
      const isFree = !pin && beginsInside(sewType)
      if (!isFree) thread.jumpTo(x, y)
      // A fancy border is open, or has a run of its own.
      if (sewType === 'satin' || sewType === 'zigzag') sewUnderBand(line)
      borderFamilies[sewType](line)
      if (!isFree) thread.to(x, y)
      runs.push(thread.needles())
    })
    const shaped = isBandBorder(sewType) && this.contours.some((one) => one.shaped)
    const whole = joinedRuns(runs)
    const { occluders } = this.shape
    return {
      border: occluders?.length ? borderUncovered(whole, occluders) : whole,
      ...(shaped && { shapedBorder: this.contours.map(({ points }) => points) }),
    }
  }
}

function joinedRuns(runs: readonly Float64Array[]): SewnBorder {
  const needles = new Float64Array(runs.reduce((length, run) => length + run.length, 0))
  const breaks: number[] = []
  let length = 0
  for (const run of runs) {
    if (length > 0) breaks.push(length / 2)
    needles.set(run, length)
    length += run.length
  }
  return { needles, breaks }
}

const lineSettingsOf = (border: BorderAttributes): LineSettings => ({
  density: sewnDensity(border.density),
  pitch: UNITS_PER_MM / sewnDensity(border.density),
  pull: border.pullCompensation * UNITS_PER_MM,
  underSew: null,
  patternId: null,
  jagged: jaggedSettings(border),
  width: (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) * UNITS_PER_MM,
  lock: border.bandLock ?? null,
})
