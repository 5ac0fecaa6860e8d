import { expect, it } from 'vitest'
import { sampleBorder } from '../../../bench/sewing/sample-shapes'
import { sampleOutlines } from '../../../bench/sewing/samples'
import { pointDistance } from '../../../src/shared/geometry/point'
import { ringPoints } from '../flat-region'
import { sewObject } from '../sew-object'

it.each(['star', 'square', 'slantedBar'])('a pearl lies on each corner of a %s', (name) => {
  const outline = sampleOutlines[name]
  const needles = ringPoints(sewObject(sampleBorder(outline, 'pearl')).border!.needles)
  for (const corner of outline.points) {
    const bead = needles.filter((place) => pointDistance(place, corner) < 17)
    expect(bead.length).toBeGreaterThan(7)
  }
})
