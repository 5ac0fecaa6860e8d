import { describe, expect, it } from 'vitest'
import { cleanDesignName, givenDesignName } from './design-name'
import { traceBackdropPlacement } from './guide-image'
import { storedDirection } from './settings/angles'
import { appliqueFabricColor } from './settings/applique-attributes'
import { satinSwitchDefaults, spiralSwitchDefaults } from './settings/sew-type-switch'
import type { SewType } from './settings/sew-types'

describe('the name of a design', () => {
  it.each([
    ['  Red\t\tfox\n', 'Red fox'],
    ['x'.repeat(150), 'x'.repeat(100)],
    [`${'x'.repeat(99)} ${'y'.repeat(50)}`, 'x'.repeat(99)],
    [' \t\u0000\u00a0', ''],
  ])('%j is cleaned to %j', (text, name) => expect(cleanDesignName(text)).toBe(name))

  it.each([
    [' Untitled ', null],
    ['untitled', 'untitled'],
    [null, null],
  ])('%j is given as %j', (name, given) => expect(givenDesignName(name)).toBe(given))
})

it.each<[number, SewType, SewType, number]>([
  [4.5, 'fill', 'spiral', 2.5],
  [2.5, 'spiral', 'fill', 4.5],
  [3.1, 'spiral', 'fill', 3.1],
  [2.5, 'spiral', 'satin', 3],
  [4.5, 'fill', 'satin', 3],
  [3, 'satin', 'fill', 4.5],
  [3, 'satin', 'spiral', 2.5],
  [3.2, 'satin', 'fill', 3.2],
  [4.5, 'stippling', 'satin', 3],
  [3, 'satin', 'honeycomb', 4.5],
  [6, 'honeycomb', 'stippling', 6],
])('a density of %f goes from %s to %s as %f', (density, from, to, expected) => {
  const old = { sewType: from, density }
  expect({ ...old, ...spiralSwitchDefaults(old, to), ...satinSwitchDefaults(old, to) }.density).toBe(expected)
})

it.each([
  [
    { width: 1000, height: 500 },
    { width: 100, height: 100 },
    { x: 50, y: 275, width: 900, height: 450 },
  ],
  [
    { width: 0, height: 0 },
    { width: 100, height: 100 },
    { x: 50, y: 50, width: 900, height: 900 },
  ],
  [
    { width: 100, height: 100 },
    { width: 200, height: 100 },
    { x: 550, y: 50, width: 900, height: 900 },
  ],
])('places a picture of %j in a hoop of %j', (picture, hoop, place) =>
  expect(traceBackdropPlacement(picture, hoop)).toEqual(place),
)

it.each([
  ['#000000', {}, '#8c8c8c'],
  ['FF0000', {}, '#ff8c8c'],
  ['red', {}, '#e8e2d4'],
  ['#000000', { fabricColor: '#ABCDEF' }, '#ABCDEF'],
])('draws the fabric under %s thread', (thread, attributes, fabric) =>
  expect(appliqueFabricColor(thread, attributes)).toBe(fabric),
)

it.each([
  [359, 359],
  [359.4, 359],
  [359.6, 0],
  [-0.5, 0],
  [370, 10],
])('stores a direction of %f as %f', (degrees, stored) => expect(storedDirection(degrees)).toBe(stored))
