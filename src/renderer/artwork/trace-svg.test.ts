import { expect, it } from 'vitest'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'
import { buildTraceSvg, pictureTitle } from './trace-svg'

const square = (from: number, to: number) => [
  { x: from, y: from },
  { x: to, y: from },
  { x: to, y: to },
  { x: from, y: to },
]
const paths: TracedRegion[] = [
  {
    points: square(0, 40),
    holes: [square(10, 20)],
    role: 'fill',
    hex: '#d02030',
    corner_nodes: [0, 1, 2, 3],
    corners_explicit: true,
    hole_corner_nodes: [[0, 1, 2, 3]],
  },
  { points: square(5, 7), role: 'outline', hex: '#203080' },
]

it('writes the paths at their finished size', () => {
  const box = { minX: 0, minY: 0, maxX: 40, maxY: 40 }
  const title = pictureTitle('C:\\art\\Tom & Co.v2.PNG')
  expect(buildTraceSvg(paths, { box, targetWidthMm: 90, targetHeightMm: 90.04, title })).toBe(
    `<?xml version="1.0" encoding="UTF-8"?>
<svg xmlns="http://www.w3.org/2000/svg" version="1.1" width="90mm" height="90.04mm" viewBox="0 0 40 40">
  <title>Tom &amp; Co.v2</title>
  <desc>Traced with Quendle Studio</desc>
  <path fill="#d02030" fill-rule="evenodd" d="M0 0L40 0L40 40L0 40L0 0Z M10 10L20 10L20 20L10 20L10 10Z" />
  <path fill="none" stroke="#203080" stroke-width="1" d="M5 5L7 5L7 7L5 7L5 5Z" />
</svg>`,
  )
})
