import { describe, expect, it } from 'vitest'
import type { BorderSewAttributes } from '../../document/settings/border-attributes'
import type { BorderSewType } from '../../document/settings/sew-types'
import type { Shape } from '../../document/shape'
import { effectiveCornerNodes, representativeNode } from '../../geometry/curve-corners'
import { points, regularRing } from '../../geometry/point-fixtures'
import { testShape } from '../shape-fixtures'
import {
  columnCornersNote,
  cornerStyleRefusal,
  cornersNote,
  cornersRefusal,
  sharedStyleRefusal,
} from './corner-texts'
import { bodyFollowsBand, cornerRadius, cornerSettingsAt, effectiveCorners } from './corners-in-force'
import { occluderCornerFields } from './cover-corners'
import { nodeKind, outlineCornerSet, setNodeCornerPatch } from './node-kind'

const square = points(0, 0, 100, 0, 100, 100, 0, 100)
const border = (sewType: BorderSewType, fields: Partial<BorderSewAttributes> = {}): Partial<Shape> => ({
  borderAttributes: { enabled: true, sewType, density: 1.6, pullCompensation: 0, widthMm: 1.5, ...fields },
})
const curvedLine = (nodes: number[], fields: Partial<Shape> = {}) =>
  testShape(points(...nodes), { type: 'runningPattern', curved: true, ...fields })

describe('the corner nodes of an outline', () => {
  it.each([
    ['a square has four', square, true, undefined, false, [0, 1, 2, 3]],
    ['16 nodes turn too little', regularRing(16, 100), true, undefined, false, []],
    ['12 nodes turn by 30° each, which is too little', regularRing(12, 100), true, undefined, false, []],
    ['a listed node is one all the same', regularRing(16, 100), true, [3, 99], false, [3]],
    ['explicit corners are the listed ones', square, true, [2], true, [2]],
    ['an open line has its ends', points(0, 0, 50, 0, 100, 0), false, undefined, true, [0, 2]],
    [
      'nodes that repeat are one',
      points(0, 0, 100, 0, 100, 1e-7, 100, 100),
      true,
      undefined,
      false,
      [0, 1, 3],
    ],
    [
      'a list keeps very close nodes apart',
      points(0, 0, 100, 0, 100, 1e-7, 100, 100),
      true,
      [2],
      false,
      [0, 1, 2, 3],
    ],
    ['two nodes have none', points(0, 0, 5, 5, 0, 0), true, undefined, false, []],
  ])('%s', (_, nodes, closed, listed, explicit, expected) => {
    expect(effectiveCornerNodes(nodes, closed, listed, explicit)).toEqual(expected)
  })

  it('the closing point stands for the first node, a point that only passes it does not', () => {
    const eight = points(0, 0, 10, 10, 0, 0, -10, 10, 0, 0)
    expect([4, 2].map((index) => representativeNode(eight, true, index))).toEqual([0, 2])
  })
})

describe('what a node is', () => {
  const bent = [0, 0, 100, 0, 100, 100]
  it.each([
    ['the end of a curved line', curvedLine([0, 0, 50, 0, 100, 0]), 0, 'an open line’s end is always sharp'],
    [
      'a sharp turn of a curved line',
      curvedLine(bent),
      1,
      'this node is sharp because of its angle (30° or more)',
    ],
    ['a listed corner of a curved line', curvedLine([0, 0, 50, 0, 100, 0], { cornerNodes: [1] }), 1, null],
    ['a corner of a curved block', testShape(square, { type: 'curvedBlock' }), 2, null],
    ['a corner of a straight block', testShape(square), 2, 'a straight block’s nodes are all corners'],
  ])('%s', (_, shape, node, smoothBlocked) => {
    expect(nodeKind(shape, node)).toEqual({
      corner: true,
      cornerBlocked: 'this node is already a corner',
      smoothBlocked,
    })
    expect(setNodeCornerPatch(shape, node, true)).toBeNull()
    if (smoothBlocked) expect(setNodeCornerPatch(shape, node, false)).toBeNull()
  })

  it('satin columns, unfinished blocks and places outside the outline are nothing', () => {
    expect(nodeKind(testShape(square, { type: 'satinColumn' }), 0)).toBeNull()
    expect(outlineCornerSet(testShape(square, { closed: false }))).toBeNull()
    expect(nodeKind(testShape(square), 4)).toBeNull()
  })

  it('a curved block keeps its other corners when one turns smooth', () => {
    const block = testShape(square, {
      type: 'curvedBlock',
      holes: [points(20, 20, 40, 20, 30, 40), regularRing(16, 5)],
    })
    const patch = setNodeCornerPatch(block, 1, false)
    expect(patch).toEqual({ cornersExplicit: true, cornerNodes: [0, 2, 3], holeCornerNodes: [[0, 1, 2], []] })
    expect(setNodeCornerPatch({ ...block, ...patch }, 1, true)).toEqual({ cornerNodes: [0, 1, 2, 3] })
    expect(setNodeCornerPatch({ ...block, ...patch }, 3, false)).toEqual({ cornerNodes: [0, 2] })
  })
})

describe('the corner setting in force', () => {
  const own = [{ node: 2, shape: 'bevel', radiusMm: 40 }] as const
  it.each([
    ['nothing set', {}, 'sharp', null],
    ['a satin border', border('satin'), 'round', null],
    ['a satin border with sharp corners', border('satin', { cornerStyle: 'sharp' }), 'sharp', null],
    ['a fancy border with sharp corners of its own', border('ropelock'), 'sharp', null],
    ['a fancy border with round ones', border('blanket'), 'round', null],
    ['a border that is switched off', border('blanket', { enabled: false }), 'sharp', null],
    ['a line border', border('running'), 'sharp', null],
    [
      'a setting of its own',
      { ...border('satin'), corners: { shape: 'bevel', radiusMm: 0.3 } } as const,
      'bevel',
      0.5,
    ],
  ])('%s', (_, fields, shape, radiusMm) => {
    const block = testShape(square, { ...fields, cornersAt: own })
    expect(effectiveCorners(block)).toEqual({ shape, radiusMm })
    expect(cornerSettingsAt(block, 1)).toEqual({ shape, radiusMm })
    expect(cornerSettingsAt(block, 2)).toEqual({ shape: 'bevel', radiusMm: 25 })
  })

  it.each([
    [0, null],
    [Number.NaN, null],
    ['2', null],
    [0.3, 0.5],
    [40, 25],
  ])('a stored radius of %s reads as %s', (stored, radius) => {
    expect(cornerRadius(stored)).toBe(radius)
  })

  it.each([
    ['a block with a rounded band', {}, true],
    ['a satin column', { type: 'satinColumn' }, false],
    ['a block that says how its corners are', { corners: { shape: 'round', radiusMm: null } }, false],
    ['a block with direction lines', { directionLines: [{ a: square[0], b: square[1] }] }, false],
  ] as const)('%s takes the corners of its band or not', (_, fields, follows) => {
    expect(bodyFollowsBand(testShape(square, { ...border('satin'), ...fields }))).toBe(follows)
  })
})

describe('a covering shape', () => {
  const corners = { shape: 'round', radiusMm: 2 } as const
  const cornersAt = [{ node: 1, shape: 'sharp', radiusMm: null }] as const
  const column = { type: 'satinColumn', railSplit: 2, railsPaired: true, corners } as const
  it.each([
    ['as drawn', {}, {}],
    ['with corners and a border', { corners, ...border('satin') }, { corners, ...border('satin') }],
    ['that follows its band', border('zigzag'), border('zigzag')],
    ['with one corner of its own', { cornersAt }, { cornersAt }],
    ['as a satin column', column, column],
    ['as a letter', { ...column, textGroupId: 'text-1' }, {}],
  ] as const)('%s sends what decides its sewn outline', (_, fields, sent) => {
    expect(occluderCornerFields(testShape(square, fields as Partial<Shape>))).toEqual(sent)
  })
})

describe('texts about corners', () => {
  it('say why something is refused and how it will sew', () => {
    const round = { shape: 'round', radiusMm: 2 } as const
    const auto = { shape: 'round', radiusMm: null } as const
    const lines = { directionLines: [{ a: square[0], b: square[1] }] }
    expect(cornersRefusal(testShape(square, { textGroupId: 'text-1' }))).toMatch(/^Lettering/)
    expect(cornersRefusal(testShape(square))).toBeNull()
    expect(cornerStyleRefusal(testShape(square), round)).toMatch(/no such border/)
    expect(cornerStyleRefusal(testShape(square, border('braid')), round)).toMatch(/stamped/)
    expect(cornerStyleRefusal(testShape(square, border('satin')), round)).toMatch(/turns as a curve/)
    expect(cornerStyleRefusal(testShape(square, border('satin')), auto)).toBeNull()
    const plain = { shape: testShape(square), settings: auto }
    const bordered = { ...plain, shape: testShape(square, border('satin')) }
    expect(sharedStyleRefusal([plain, plain])).toMatch(/no such border/)
    expect(sharedStyleRefusal([bordered, plain])).toMatch(/some of the selected/)
    expect(cornersNote(testShape(square), auto)).toMatch(/^Auto follows/)
    expect(cornersNote(testShape(square, lines), round)).toMatch(/as drawn\.$/)
    expect(cornersNote(testShape(square, { ...lines, ...border('satin') }), round)).toMatch(
      /the border takes/,
    )
    expect(columnCornersNote('uneven')).toMatch(/15%/)
    expect(columnCornersNote(undefined)).toBeNull()
  })
})
