import path from 'node:path'

/** A path as its place in a library, empty for the library itself; null when it lies elsewhere. */
export function placeIn(root: string, target: string): string | null {
  const place = path.relative(root, path.resolve(root, target))
  return place === '..' || place.startsWith(`..${path.sep}`) || path.isAbsolute(place) ? null : place
}

/** What lies in a library, but not the library itself. */
export const isInside = (root: string, target: string): boolean => !!placeIn(root, target)
