import { expect, it } from 'vitest'
import { areaCurves, placedRegion, trappedWhereNeeded } from './placed-region'

it('keeps a side straight where the bend at its end closes as the area grows', () => {
  const points = [
    { x: 250, y: 635 },
    { x: 249.5, y: 381.7 },
    { x: 246, y: 374.6 },
    { x: 232.3, y: 370.3 },
    { x: 94, y: 371 },
    { x: 94, y: 635 },
    { x: 0, y: 635 },
    { x: 0, y: 0 },
    { x: 1000, y: 0 },
    { x: 1000, y: 635 },
  ]
  const region = placedRegion(
    {
      hex: '#e27123',
      role: 'fill',
      points,
      corner_nodes: [0, 2, 4, 5, 6, 7, 8, 9],
      corners_explicit: true,
    },
    (pixel) => pixel,
  )
  const [grown] = trappedWhereNeeded([region], [[[6, 0, 0, 6, 6, 6, 6, 6, 6, 6]]])
  const { outline } = areaCurves(grown!.trapped)
  const beyondSide = outline.filter(({ x, y }) => x > 110 && x < 240 && y > 0 && y < 377)
  expect(beyondSide).toEqual([])
})
