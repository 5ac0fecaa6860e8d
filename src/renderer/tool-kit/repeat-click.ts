import { type Point, pointDistance } from '../../shared/geometry/point'
import type { CanvasClick } from './pointer'

/** Two clicks within so many pixels of the screen are meant for one place. */
export const REPEAT_CLICK_PX = 5

/** Whether a click falls on the one before it, be it as a double click or by a hand that was not still. */
export const isRepeat = ({ point, pixel, isDouble }: CanvasClick, last: Point | undefined): boolean =>
  isDouble || (!!last && pointDistance(point, last) <= REPEAT_CLICK_PX * pixel)
