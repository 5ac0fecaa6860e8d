import { type Transform, transformSequence } from '../../../src/shared/geometry/transform'
import { edgeClip, type Figure } from './figure'
import type { Size } from './figure-path'
import type { Style } from './styles'
import { portTransform, type Viewport, viewBoxOf } from './transforms'
import type { Element } from './xml-tree'

/** Where an element is drawn, and what it takes over from all that it lies in. */
export interface Place extends Omit<Figure, 'path' | 'fill' | 'stroke'> {
  /** What percentages are shares of. */
  readonly within: Size
  /** Of the path that bears the marker which is being read. */
  readonly borne?: Style
  readonly depth: number
}

export const placeMoved = (place: Place, by: Transform): Place => ({
  ...place,
  transform: transformSequence(by, place.transform),
})

/** The place inside an element with a viewport of its own, which shows nothing beyond its edge. */
export function placeInPort(place: Place, port: Viewport, { attributes }: Element): Place {
  const isOpen = place.style.overflow === 'visible'
  const clips = isOpen ? place.clips : [...place.clips, edgeClip(port, place.transform)]
  const within = viewBoxOf(attributes.get('viewBox')) ?? port
  return { ...placeMoved(place, portTransform(port, attributes)), clips, within }
}
