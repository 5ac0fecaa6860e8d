/*
 * Checks that findEyes pairs two partly covered eyes instead of taking each for one in profile.
 */
import { expect, it } from 'vitest'
import { drawnFace } from '../test-face'
import { findEyes } from './found-eyes'

it('takes two eyes for a pair though one end of each white is hidden', () => {
  const canvas = drawnFace(600, (draw) => {
    draw('#ffc83d', 150, 150, 90)
    for (const x of [130, 170]) {
      const outward = Math.sign(x - 150)
      // Moved 5 outward, a white of 8.5 reaches only 3.5 inward, where the iris of 5.5 covers it.
      draw('#ffffff', x + 5 * outward, 141, 8.5)
      draw('#7d4533', x, 141, 5.5)
      draw('#000000', x, 141, 3.5)
    }
  })
  const { data } = canvas.getContext('2d').getImageData(0, 0, 600, 600)
  const groups = findEyes({ width: 600, height: 600, pixels: data }, () => true).map((eyes) =>
    eyes.map(({ isInProfile }) => isInProfile),
  )
  expect(groups).toEqual([[false, false]])
})
