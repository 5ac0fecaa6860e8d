/*
 * Checks the fabric presets from the settings of one shape up to the summary table. Small builders
 * make shapes from the default settings of their type, so a case names only what differs. The
 * table of cases runs one shape at a time through a preset; the later tests apply presets to
 * lists, recognise them again and put them into words. No test depends on another having run.
 */
import { expect, it, test } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { defaultSewAttributes, type SewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import type { ShapeType } from '../document/shape-types'
import {
  applyFabricPreset,
  fabricAttributes,
  fabricPresetKeptCaps,
  fabricPresetLeftNote,
  matchingFabricPreset,
} from './fabric-changes'
import { FABRIC_PRESETS, type FabricPreset } from './fabric-presets'
import { fabricPresetSummary } from './fabric-summary'

const preset = (id: FabricPreset['id']) => FABRIC_PRESETS.find((one) => one.id === id)!
/**
 * The third argument is spread last, so sew attributes given there would replace the merged ones
 * whole.
 */
const sewn = (type: ShapeType, settings: Partial<SewAttributes> = {}, more: Partial<Shape> = {}) =>
  sampleShape({ type, sewAttributes: { ...defaultSewAttributes(type), ...settings }, ...more })
const fill = (settings?: Partial<SewAttributes>) => sewn('straightBlock', settings)
/**
 * A region sewn as satin, not a satin column. Its density of 3 becomes 3 × 0.7 = 2.1 on sheer
 * cloth.
 */
const satin = (settings?: Partial<SewAttributes>) => fill({ sewType: 'satin', density: 3, ...settings })
const column = (settings?: Partial<SewAttributes>) => sewn('satinColumn', settings)
const line = (settings?: Partial<SewAttributes>) => sewn('runningPattern', settings)

// Null expects that the preset has nothing to set. A limit of 7 mm is what the knit preset sets,
// so woven takes it away, while 6 mm counts as the user's own and stays. The column at 1.8 is
// already lighter than the 2.1 of sheer and keeps its density.
test.each<[string, Shape, FabricPreset['id'], Partial<SewAttributes> | null]>([
  [
    'a fill',
    fill({ density: 9 }),
    'towel',
    { density: 4.95, pullCompensation: 0.3, underSewPattern: 'grid' },
  ],
  ['a fill', fill({ underSew: false }), 'leather', { density: 3.83, fillStitchLengthMm: 5, underSew: true }],
  ['a fill', fill({ fillStitchLengthMm: 5 }), 'woven', { fillStitchLengthMm: undefined }],
  ['a satin', satin(), 'sheer', { density: 2.1, underSewPattern: 'edges' }],
  ['a satin split at 5 mm', satin({ maxStitchLengthMm: 5 }), 'knit', { maxStitchLengthMm: 5 }],
  ['a satin never split', satin({ maxStitchLengthMm: 0 }), 'knit', { maxStitchLengthMm: 7 }],
  ['a satin split at 5 mm', satin({ maxStitchLengthMm: 5 }), 'leather', { maxStitchLengthMm: 10 }],
  ['a satin split for a knit', satin({ maxStitchLengthMm: 7 }), 'woven', { maxStitchLengthMm: undefined }],
  ['a satin split at 6 mm', satin({ maxStitchLengthMm: 6 }), 'woven', { maxStitchLengthMm: 6 }],
  ['a light column', column({ density: 1.8 }), 'sheer', { density: 1.8 }],
  ['a column', column({ underSew: false }), 'sheer', { density: 2.1, underSew: false }],
  ['a small letter', column({ underSew: false }), 'towel', { underSew: false, underSewPattern: 'zigzag' }],
  ['a line', line(), 'leather', { density: 0.33 }],
  ['a long-stitched line', line({ density: 0.335 }), 'leather', null],
  ['a line', line(), 'knit', null],
  ['a texture', fill({ sewType: 'waveFill' }), 'knit', null],
])('%s, set up for another fabric', (_, shape, id, expected) => {
  const attributes = fabricAttributes(preset(id), shape)
  // Expected values are laid over the result itself, so only the settings a case names are
  // compared; an unexpected change to another one passes unnoticed.
  expect(attributes).toEqual(expected && { ...attributes, ...expected })
})

it('changes what it has to in one step, and tells what it left', () => {
  const shapes = [satin({ maxStitchLengthMm: 5 }), line(), fill({ sewType: 'waveFill' })]
  const done = applyFabricPreset(preset('knit'), [...shapes, fill({ sewType: 'waveFill' })])
  expect(done).toMatchObject({ changed: 1, acted: 1, command: { type: 'CompositeEdit' } })
  // The limit of 5 mm is stricter than the 7 mm of the knit preset, so it is kept and reported.
  expect(fabricPresetKeptCaps(preset('knit'), shapes)).toEqual([5])
  // The copied texture makes two of one name, hence "×2"; with the line that is 3 left.
  expect(fabricPresetLeftNote(preset('knit'), [...shapes, { ...shapes[2] }], () => 'Wave Fill')).toBe(
    '3 left as they are: 1 line (a fabric sets fills and satins); Wave Fill ×2 (a texture, not a row pitch).',
  )
})

it('knows what objects are set up for', () => {
  // The preset must have something to set on each shape passed here: for one it leaves alone, the
  // attributes would be null.
  const setUp = (id: FabricPreset['id'], ...shapes: Shape[]) =>
    shapes.map((shape) => ({ ...shape, sewAttributes: fabricAttributes(preset(id), shape)! }))
  for (const { id } of FABRIC_PRESETS) {
    const shapes = setUp(id, fill(), satin())
    // The added line has its default settings, which even leather would change, yet it must not
    // spoil the match.
    expect(matchingFabricPreset([...shapes, line()])?.id).toBe(id)
    // Applying the same preset again finds nothing to change, so there is no command.
    expect(applyFabricPreset(preset(id), shapes).command).toBeNull()
  }
  // The two differ only in densities, which columns keep.
  expect(matchingFabricPreset(setUp('towel', column()))?.id).toBe('fleece')
  // Naming a preset settles the tie that otherwise goes to fleece.
  expect(matchingFabricPreset(setUp('towel', column()), 'towel')?.id).toBe('towel')
  // With the under-sew off, its pattern doesn't count against the match.
  expect(matchingFabricPreset([column({ underSew: false, underSewPattern: 'grid' })])?.id).toBe('woven')
  expect(matchingFabricPreset([fill({ density: 5 })])).toBeNull()
  expect(matchingFabricPreset([line()])).toBeNull()
})

it('sums the presets up', () => {
  // The id is cut off, and patterns stand for their own names. Each row becomes one string that
  // must match in full.
  const rows = fabricPresetSummary((pattern) => pattern).map((row) => Object.values(row).slice(1).join(' | '))
  expect(rows).toContain('Woven (standard) | Standard | 0.2 mm | zigzag / center | Standard')
  expect(rows).toContain(
    'Leather & vinyl | Fills −15% | 0.2 mm | edges / center | Fill stitches 5 mm, satins split past 10 mm, running lines at least 3 mm',
  )
})
