// Small records for tests.
import { defaultSewAttributes } from './settings/sew-attributes'
import type { Shape } from './shape'
import type { TextObject } from './text-object'

export const square = (size = 100, x = 0, y = 0) => [
  { x, y },
  { x: x + size, y },
  { x: x + size, y: y + size },
  { x, y: y + size },
]

/** A finished red square, unless told otherwise. */
export const sampleShape = (more: Partial<Shape> = {}): Shape => ({
  id: 'shape-1',
  type: 'straightBlock',
  points: square(),
  closed: true,
  color: '#ff0000',
  sewAttributes: defaultSewAttributes(more.type ?? 'straightBlock'),
  borderAttributes: null,
  provenance: 'user',
  ...more,
})

export const sampleText = (more: Partial<TextObject> = {}): TextObject => ({
  id: 'text-1',
  text: 'Ab',
  fontFamily: 'Sample',
  fontPath: 'quendle://sample#regular',
  faceIndex: 0,
  heightMm: 10,
  letterSpacingMm: 0,
  sewStyle: 'satinColumns',
  color: '#ff0000',
  position: { x: 0, y: 0 },
  ...more,
})
