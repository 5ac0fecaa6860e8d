// What clip paths and masks leave of an element.
import type { Path2D } from '@napi-rs/canvas'
import type { Transform } from '../../../src/shared/geometry/transform'
import type { DrawingFile } from './drawing-file'
import type { Clip } from './figure'
import { figurePath, SHAPES } from './figure-path'
import { type Place, placeMoved } from './place'
import type { Reading } from './reading'
import { transformOf } from './transforms'
import type { Element } from './xml-tree'

/** All clips of an element at its place, those of what it lies in first. */
export function clipsOf(element: Element, place: Place, reading: Reading): readonly Clip[] {
  const { style } = place
  // Drawing programs also write a mode of their own for groups that don't blend.
  const blends = !/^(normal|pass-?through|initial|unset)$/i.test(style['mix-blend-mode'])
  if (style.filter !== 'none' || blends) reading.leftOut.add('drawingEffects')
  const clips = [...place.clips]
  for (const reference of [style['clip-path'], style.mask]) {
    const clip = reading.helper(reference, 'clipPath', 'mask')
    if (!clip) continue
    const units = clip.attributes.get(clip.name === 'mask' ? 'maskContentUnits' : 'clipPathUnits')
    const isInShares = units === 'objectBoundingBox'
    const path = isInShares && SHAPES.has(element.name) && figurePath(element, place.within)
    if (path) clips.push(clipAt(clip, placeMoved(place, boxTransform(path)), reading))
    else if (isInShares) reading.leftOut.add('drawingEffects')
    else clips.push(clipAt(clip, place, reading))
  }
  return [...new Set(clips)]
}

/** What a clip or mask is at a place: the same each time, so that its areas are worked out once. */
function clipAt(clip: Element, around: Place, reading: Reading): Clip {
  const { drawing, figuresOf } = reading
  const style = drawing.ownStyle(clip)
  const place = placeMoved({ ...around, style, opacity: 1, clips: [] }, transformOf(style.transform))
  const known = reading.knownClips(clip)
  const key = JSON.stringify([place.transform, place.within])
  const before = known.get(key)
  if (before) return before
  const isMask = clip.name === 'mask'
  const shown = isMask ? clip.children : clip.children.filter((child) => isShapeOfClip(child, drawing))
  const figures = reading.inside(clip, place, (inside) =>
    figuresOf(shown, { ...inside, clips: clipsOf(clip, inside, reading) }, reading),
  )
  const isByOpacity = style['mask-type'] === 'alpha' && { isByOpacity: true as const }
  const found: Clip = { figures, ...(isMask && { isMask, ...isByOpacity }) }
  known.set(key, found)
  return found
}

/** A clip path shows things through its own shapes and those that it uses directly, and through nothing else. */
function isShapeOfClip(element: Element, drawing: DrawingFile): boolean {
  const shape = element.name === 'use' ? drawing.referred(element.attributes.get('href')) : element
  return shape !== null && (SHAPES.has(shape.name) || shape.name === 'text')
}

/** From shares of a path's box to its units. */
function boxTransform(path: Path2D): Transform {
  const [left, top, right, bottom] = path.computeTightBounds()
  return { a: right - left, b: 0, c: 0, d: bottom - top, e: left, f: top }
}
