// What a test does with the tools.
import { emptyDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { inTurn } from '../document/command-series'
import { openDesigns } from '../document/open-designs'
import { canvasInput } from './canvas'
import type { CanvasClick } from './canvas-input'

/** Waits until every command has been answered. */
export const allSent = () => inTurn(async () => {})

export function show(shapes: readonly Shape[] = [], tabId = 'a') {
  openDesigns.setState({ tabs: [], tabId, design: { ...emptyDocument(), shapes } })
}

export const click = (x: number, y: number, more: Partial<CanvasClick> = {}) =>
  canvasInput.click({
    point: { x, y },
    pixel: 1,
    isDouble: false,
    shapeId: null,
    shift: false,
    alt: false,
    ctrl: false,
    ...more,
  })
