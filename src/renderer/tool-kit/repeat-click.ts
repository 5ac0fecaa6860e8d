// Clicks that are meant for a point that is there already: with them the pointer alone finishes what is drawn.
import { type Point, pointDistance } from '../../shared/geometry/point'
import type { CanvasClick } from './pointer'

/** Two clicks within so many pixels of the screen are meant for one place. */
export const REPEAT_CLICK_PX = 5
/** The first point of an outline is aimed at from afar. */
const CLOSING_PX = 8

/** Whether a click falls on the one before it, be it as a double click or by a hand that was not still. */
export const isRepeat = ({ point, aim, isDouble }: CanvasClick, last: Point | undefined): boolean =>
  isDouble || (!!last && pointDistance(point, last) <= REPEAT_CLICK_PX * aim)

/** Whether a click closes an outline: it falls on the first point of one that has an area by then. */
export const closesOutline = ({ point, aim }: CanvasClick, points: readonly Point[]): boolean =>
  points.length >= 3 && pointDistance(point, points[0]) <= CLOSING_PX * aim
