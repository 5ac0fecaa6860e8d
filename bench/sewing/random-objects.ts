// Objects as designs have them, in any number: the same ones every time.

import { seededNoise } from '../../sidecar/sewing/seeded-noise'
import type { RegionSewType } from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import type { Point } from '../../src/shared/geometry/point'
import { sampleBlock, sampleColumn } from './sample-shapes'
import { columnAround } from './samples'

/** A round shape with bays and points, its nodes about 1 mm apart. */
function blob(noise: (index: number) => number, radius: number): Point[] {
  const count = Math.max(8, Math.round((radius * 6) / 10))
  const waves = [2, 3, 5, 7].map((turns, i) => ({
    turns,
    size: (0.22 * noise(10 + i)) / Math.sqrt(i + 1),
    shift: 7 * noise(20 + i),
  }))
  const stretch = 0.5 + 0.8 * noise(30)
  return Array.from({ length: count }, (_, i) => {
    const angle = (i * 2 * Math.PI) / count
    const reach = waves.reduce(
      (sum, { turns, size, shift }) => sum + size * Math.sin(turns * angle + shift),
      1,
    )
    return { x: 500 + radius * reach * Math.cos(angle), y: 500 + radius * reach * stretch * Math.sin(angle) }
  })
}

/** Every third object has a hole. */
export function randomBlock(seed: number, type: RegionSewType): Shape {
  const noise = seededNoise(seed)
  const radius = 15 + 200 * noise(0) ** 2
  const points = blob(noise, radius)
  const hole = blob(seededNoise(seed + 0x5555), radius * 0.3)
  return sampleBlock({ points, ...(seed % 3 === 0 && radius > 40 && { holes: [hole] }) }, type)
}

/** A stroke of a letter or a flourish: it bends, and its width changes. */
export function randomColumn(seed: number): Shape {
  const noise = seededNoise(seed)
  const width = 8 + 40 * noise(0) ** 2
  let heading = 7 * noise(1)
  let x = 500
  let y = 500
  const line = Array.from({ length: 12 + Math.floor(30 * noise(2)) }, (_, i): [number, number] => {
    heading += (noise(40 + Math.floor(i / 6)) - 0.5) * Math.min(0.5, 12 / width)
    x += 8 * Math.cos(heading)
    y += 8 * Math.sin(heading)
    return [x, y]
  })
  return sampleColumn(
    columnAround(line, (share) => width * (0.7 + 0.3 * Math.cos(5 * share))),
    'auto',
  )
}
