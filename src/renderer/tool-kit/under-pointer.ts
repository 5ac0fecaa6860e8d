import type { Shape } from '../../shared/document/shape'
import { objectAt } from '../stage/objects/hits'
import { drawnObjects } from '../view/shown-objects'
import type { CanvasPointer } from './pointer'

/** The topmost object where it is seen: the design may not have it there yet. A finger may miss it by a little. */
export const objectUnder = ({ point, pixel, aim }: CanvasPointer): Shape | null =>
  objectAt(drawnObjects(), point, 1 / pixel) ??
  (aim > pixel ? objectAt(drawnObjects(), point, 1 / aim) : null)
