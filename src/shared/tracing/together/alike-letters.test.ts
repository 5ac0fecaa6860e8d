/*
 * Builds words out of simple letters and checks that smallLettersInLines turns a whole word into
 * lines or leaves all of it alone. Planned columns are mixed with a bare stem, so strokes are
 * found both from rails and from an outline. A row of stars must come back unchanged.
 */
import { expect, it } from 'vitest'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { smallLettersInLines } from './alike-letters'

/** An L, or the stem of an i. */
function letter(left: number, size: number, stroke: number, isStem = false): PlannedRegion {
  const wide = isStem ? stroke : 0.7 * size
  const corners = [0, 0, stroke, 0, stroke, size - stroke, wide, size - stroke, wide, size, 0, size]
  const outline = [0, 2, 4, 6, 8, 10].map((at) => ({ x: left + corners[at], y: corners[at + 1] }))
  const whole: PlannedObject = {
    entry: { type: 'curvedBlock', color: '#000000', points: outline, closed: true },
    sewn: { role: 'fill', outline },
  }
  // Both rails follow the stem only, so the line made from an L leaves out its foot.
  const railA = [0, size].map((y) => ({ x: left, y }))
  const railB = [0, size].map((y) => ({ x: left + stroke, y }))
  const entry = { type: 'satinColumn', color: '#000000', railA, railB, closed: true } as const
  const column: PlannedObject = { entry, sewn: { role: 'column', outline } }
  return { objects: [isStem ? whole : column], whole }
}

it('sews the letters of a small word alike: each as a line apart from the others, or all as they are', () => {
  const sewn = (size: number, stroke: number) => {
    const word = [0, 1, 2, 3].map((i) => letter(i * size, size, stroke, i === 3))
    return smallLettersInLines(word).map(({ objects: [{ entry, sewn }] }) => [
      sewn.role,
      entry.stitchLeadKind,
    ])
  }
  expect(sewn(30, 5)).toEqual(Array(4).fill(['outline', 'trim']))
  // A stroke of 9 is over the limit of 8 for fine ones, so no letter is given a trim.
  expect(sewn(45, 9).flat()).not.toContain('trim')
  // Sorted by size, the third of the four letters is one of 45, under the limit of 70, so the
  // capital of 75 doesn't keep the word from becoming lines.
  const word = [0, 1, 2, 3].map((i) => letter(i ? 60 + i * 45 : 0, i ? 45 : 75, 7))
  expect(smallLettersInLines(word).map(({ objects }) => objects[0].sewn.role)).toEqual(
    Array(4).fill('outline'),
  )
})

it('sews small stars in a row as they are: a line along one would be a dash', () => {
  const stars = [0, 30, 60, 90].map((left): PlannedRegion => {
    const outline = Array.from({ length: 12 }, (_, i) => {
      // Radii of 12 and 6 take turns every 30 degrees, which gives six points.
      const [radius, angle] = [i % 2 ? 6 : 12, (i * Math.PI) / 6]
      return { x: left + radius * Math.cos(angle), y: radius * Math.sin(angle) }
    })
    const entry = { type: 'curvedBlock', color: '#ffd800', points: outline, closed: true } as const
    const whole: PlannedObject = { entry, sewn: { role: 'fill', outline } }
    return { objects: [whole], whole }
  })
  expect(smallLettersInLines(stars)).toEqual(stars)
})
