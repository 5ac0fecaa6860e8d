import type { Shape } from '../../shared/document/shape'
import { objectAt } from '../stage/objects/hits'
import { shownObjects } from '../view/shown-objects'
import type { CanvasPointer } from './pointer'

/** The topmost object. */
export const objectUnder = ({ point, pixel }: Pick<CanvasPointer, 'point' | 'pixel'>): Shape | null =>
  objectAt(shownObjects(), point, 1 / pixel)
