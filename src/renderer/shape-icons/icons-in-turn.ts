// The icons of the shapes that somebody looked at. A drawing takes some milliseconds, so they come in turn, a few in each
// frame.
import type { LibraryShapeDef } from '../../shape-library/model'
import { drawInTurn } from '../ui/draw-in-turn'
import { iconPath } from './icon-path'

const paths = new WeakMap<LibraryShapeDef, string>()

/** Undefined while the icon was never drawn. */
export const knownIcon = (shape: LibraryShapeDef): string | undefined => paths.get(shape)

/** Draws the icon at once. It is empty when the drawing fails, and the log tells it once. */
export function drawnIcon(shape: LibraryShapeDef): string {
  let path = knownIcon(shape)
  if (path !== undefined) return path
  try {
    path = iconPath(shape)
  } catch (error) {
    console.error(`[shapes] "${shape.id}" could not be drawn:`, error)
    path = ''
  }
  paths.set(shape, path)
  return path
}

/** Answers how to call it off. */
export function drawIconInTurn(shape: LibraryShapeDef, show: (path: string) => void): () => void {
  return drawInTurn(() => show(drawnIcon(shape)))
}
