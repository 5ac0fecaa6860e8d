// Irregular patterns look random and are the same every time: their numbers come from the outline alone.

/** A number that stands for an outline. */
export function outlineSeed(ring: ArrayLike<number>): number {
  let hash = 0x811c9dc5
  for (let i = 0; i < ring.length; i++)
    hash = Math.imul(hash ^ Math.round((ring[i] - ring[i & 1]) * 16), 0x01000193)
  return hash >>> 0
}

/** For each whole number another value from 0 up to 1. */
export function seededNoise(seed: number): (index: number) => number {
  return (index) => {
    let hash = Math.imul((seed ^ Math.imul(index + 1, 0x9e3779b1)) >>> 0, 0x85ebca6b)
    hash ^= hash >>> 13
    hash = Math.imul(hash, 0xc2b2ae35)
    return ((hash ^ (hash >>> 16)) >>> 0) / 0x100000000
  }
}
