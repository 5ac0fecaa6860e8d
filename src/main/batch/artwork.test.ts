import { expect, it, vi } from 'vitest'
import { callSidecar } from '../engine'
import { readArtwork } from './artwork'

vi.mock('../engine')
vi.mock('../compute')
vi.mock('../pictures/read-picture', () => ({ readPicture: async () => ({ dataUrl: '' }) }))

const square = (x: number, size: number) =>
  [
    [x, 0],
    [x + size, 0],
    [x + size, size],
    [x, size],
  ] as const

it.each([
  ['picture.png', /2 regions were too small/],
  ['drawing.svg', /1 region was too small/],
])('tells what it leaves out of a %s', async (file, note) => {
  const points = square(0, 100).map(([x, y]) => ({ x, y }))
  const answers: Record<string, unknown> = {
    segmentImage: { colors: [{ hex: '#ff0000', percentage: 100 }], image_width: 100, image_height: 100 },
    vectorizeRegions: { shapes: [{ points, role: 'fill', hex: '#ff0000' }], left_out: points.slice(2) },
    parseSvgRegions: { regions: [{ points: square(0, 100) }, { points: square(40, 0.5) }] },
  }
  vi.mocked(callSidecar).mockImplementation(async (method) => answers[method] as never)
  expect((await readArtwork(file, 50)).notes).toEqual([expect.stringMatching(note)])
})
