import { expect, it } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { nodesBox } from '../../../shared/document/nodes-box'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import { edgeAt, objectAt } from './hits'

const notSewn = { ...defaultSewAttributes('straightBlock'), sewType: 'notSewn' } as const
const middle = { x: 50, y: 50 }

it.each<[string, Partial<Shape>, { x: number; y: number }, boolean]>([
  ['the body of a region', {}, middle, true],
  ['just outside its edge', {}, { x: 107, y: 50 }, true],
  ['farther out', {}, { x: 109, y: 50 }, false],
  ['a hole', { holes: [square(60, 20, 20)] }, middle, false],
  ['the body of a region that is not sewn', { sewAttributes: notSewn }, middle, false],
  ['its edge', { sewAttributes: notSewn }, { x: 0, y: 50 }, true],
  ['the gap of a finished line', { type: 'runningPattern' }, { x: 0, y: 50 }, false],
  ['the missing side of an unfinished region', { closed: false }, { x: 0, y: 50 }, false],
  [
    'where the curve bulges beyond its nodes',
    { type: 'curvedBlock', cornersExplicit: true },
    { x: 50, y: -9 },
    true,
  ],
])('a press on %s', (_name, more, point, isHit) => {
  expect(objectAt([sampleShape(more)], point, 1) !== null).toBe(isHit)
})

it('takes the object that is sewn last, and reaches as far on screen at every zoom', () => {
  const shapes = [sampleShape({ id: 'under' }), sampleShape({ id: 'over', points: square(60, 40, 40) })]
  expect(objectAt(shapes, middle, 1)?.id).toBe('over')
  expect(objectAt(shapes, { x: 50, y: -15 }, 0.5)?.id).toBe('under')
  expect(objectAt(shapes, { x: 50, y: -15 }, 1)).toBeNull()
})

it('takes the stitches of a machine file that lie under the pointer, not their neighbours', () => {
  const line = (id: string, y: number) =>
    sampleShape({
      id,
      type: 'runningPattern',
      manualStitches: true,
      points: [
        { x: 0, y },
        { x: 100, y },
      ],
    })
  const shapes = [line('yellow', 0), line('blue', 12)]
  const at = (y: number) => objectAt(shapes, { x: 50, y }, 0.5)?.id
  expect([at(-3), at(3), at(6), at(9)]).toEqual(['yellow', 'yellow', 'blue', 'blue'])
})

it('takes no thread of a photo where it is only sewn beneath other thread, and still counts its nodes', () => {
  const points = [0, 100, 200, 300].map((x) => ({ x, y: 0 }))
  const photo = sampleShape({ type: 'runningPattern', manualStitches: true, points, nodesBeneath: [0, 3] })
  expect([50, 150, 250].map((x) => objectAt([photo], { x, y: 0 }, 1)?.id)).toEqual([
    undefined,
    photo.id,
    undefined,
  ])
  expect(edgeAt(photo, { x: 250, y: 0 }, 1)?.afterIndex).toBe(2)
  expect(nodesBox(photo)).toMatchObject({ minX: 100, maxX: 200 })
})

it('finds the node before a place on the outline, on a curve too', () => {
  const nodes = [
    { x: 0, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 100 },
    { x: 0, y: 100 },
  ]
  const curve = sampleShape({ type: 'curvedBlock', cornersExplicit: true, points: nodes })
  const near = (x: number, y: number) => edgeAt(curve, { x, y }, 1)?.afterIndex
  expect([near(50, -10), near(110, 50), near(50, 110), near(-10, 50), near(50, 50)]).toEqual([
    0,
    2,
    3,
    4,
    undefined,
  ])
})
