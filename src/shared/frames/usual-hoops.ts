// Which hoop one would take: one that most machines have, if the design fits into it.
import { fitScaleInHoop } from '../document/hoop-fit'
import { FIELD_ROUNDING, type HoopSize } from '../document/hoop-size'
import { UNITS_PER_MM } from '../geometry/units'
import { FRAME_CATALOGUE } from './catalogue'

/** The smallest first. */
export const USUAL_HOOPS = [
  { width: 100, height: 100, text: '100 × 100 mm (4" × 4")' },
  { width: 130, height: 180, text: '130 × 180 mm (5" × 7")' },
  { width: 160, height: 260, text: '160 × 260 mm (6" × 10")' },
  { width: 200, height: 300, text: '200 × 300 mm (8" × 12")' },
]

const area = ({ width, height }: HoopSize) => width * height

/** Frames for what is larger. The machine sews their whole field in one go. */
const largeFrames = () =>
  FRAME_CATALOGUE.filter(
    ({ shape, cap, note, positions }) => shape === 'rect' && !cap && !note && !positions,
  ).sort((a, b) => area(a) - area(b))

/** Needle points lie on the grid of the machine. */
const ROUNDING = (2 * FIELD_ROUNDING) / UNITS_PER_MM

/** Whether a design of this size fits. One may be as thin as a line. */
export function hoopHolds(hoop: HoopSize, widthMm: number, heightMm: number): boolean {
  const [width, height] = [widthMm, heightMm].map((side) => Math.max(side - ROUNDING, ROUNDING))
  return fitScaleInHoop(width, height, hoop) >= 1
}

/** The smallest hoop that holds a design of this size, turned if need be; null when there is none. */
export function smallestHoopFor(widthMm: number, heightMm: number): HoopSize | null {
  return (
    [...USUAL_HOOPS, ...largeFrames()]
      .flatMap(({ width, height }) => [
        { width, height },
        { width: height, height: width },
      ])
      .find((hoop) => hoopHolds(hoop, widthMm, heightMm)) ?? null
  )
}
