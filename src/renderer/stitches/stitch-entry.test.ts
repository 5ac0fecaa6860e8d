/*
 * Pins down which changes to an object make its stitches stale, and which forbid drawing them at
 * all. The geometry digest is checked first, against fixed texts and then on pairs that must
 * differ. The last table puts the two questions built on such keys side by side: whether the
 * stitches still hold, and whether the old ones may be drawn meanwhile.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { geomDigest } from '../../shared/stitches/geometry-digest'
import { stitchGeomKey, stitchKey } from '../../shared/stitches/stitch-key'
import { entryDrawable, type StitchEntry } from './stitch-entry'

const triangle = [
  { x: 0, y: 0 },
  { x: 100, y: 0 },
  { x: 100, y: 100 },
]

// The exact texts are fixed, so a digest that is computed differently fails here even if it still
// tells shapes apart. The same triangle has another digest under another type.
it.each([
  ['straightBlock', triangle, '3.0.0.zvfed1aqkcn3'],
  ['curvedBlock', triangle, '3.0.0.jnyrjtdq23n4'],
  ['straightBlock', [], '0.0.0.ztntfp9zloz'],
] as const)('sums up the geometry of a %s', (type, points, digest) => {
  expect(geomDigest(sampleShape({ type, points }))).toBe(digest)
})

const hole = square(10, 20, 20)
/**
 * Six points can be cut into two rings of three. The points and their order stay the same, so only
 * the place of the cut can make the digests differ.
 */
const six = [...hole, { x: 15, y: 15 }, { x: 16, y: 15 }]
it.each([
  [
    'the last bit of a coordinate',
    { points: triangle },
    { points: triangle.map(({ x, y }) => ({ x: -x || -0, y })) },
  ],
  ['a point of a hole', { holes: [hole] }, { holes: [square(10, 20, 21)] }],
  ['where a hole ends', { holes: [six] }, { holes: [six.slice(0, 3), six.slice(3)] }],
])('tells apart %s', (_name, before, after) => {
  expect(geomDigest(sampleShape(after))).not.toBe(geomDigest(sampleShape(before)))
})

const body = sampleShape()
const cover = sampleShape({ id: 'cover', type: 'curvedBlock', points: square(100, 50) })
const changed = (shape: Shape, change: Partial<Shape>) => ({ ...shape, ...change })

// The first change is to the object itself, the second to its cover. Another density, for example,
// changes the full key but not the geometry key: the stitches no longer hold, yet are drawn until
// new ones come.
it.each<[string, Partial<Shape>, Partial<Shape>, 'holds' | 'is drawn until new ones come' | 'is not drawn']>([
  ['another colour and name', { color: '#00ff00', name: 'Petal' }, {}, 'holds'],
  [
    'another density',
    { sewAttributes: { ...body.sewAttributes, density: 3 } },
    {},
    'is drawn until new ones come',
  ],
  ['ties on its own stitching', { lockOnStitch: true }, {}, 'is drawn until new ones come'],
  ['another place', { points: square(100, 1) }, {}, 'is not drawn'],
  ['a recoloured cover', {}, { color: '#00ff00' }, 'holds'],
  ['a cover that moved', {}, { points: square(100, 51) }, 'is drawn until new ones come'],
  ['a corner of the cover', {}, { cornerNodes: [1], cornersExplicit: true }, 'is drawn until new ones come'],
])('%s: what was sewn %s', (_name, own, ofCover, verdict) => {
  // `entryDrawable` reads nothing but `geomKey` from an entry, so the rest can be left out.
  const entry = { geomKey: stitchGeomKey(body) } as StitchEntry
  const after = changed(body, own)
  const holds = stitchKey(after, [changed(cover, ofCover)]) === stitchKey(body, [cover])
  // The cover isn't passed in: moving it makes the stitches stale but never stops them from being
  // drawn.
  const isDrawn = entryDrawable(entry, after)
  // The three verdicts stand for the pairs true/true, false/true and false/false.
  expect([holds, isDrawn]).toEqual([verdict === 'holds', verdict !== 'is not drawn'])
})
