import { expect, it } from 'vitest'
import { applyPreferencesPatch, DEFAULT_PREFERENCES, sanitizePreferences } from './preferences'

it.each([undefined, null, 'a text', [1], {}])('makes the defaults of %j', (stored) => {
  expect(sanitizePreferences(stored)).toEqual(DEFAULT_PREFERENCES)
})

const frame = { width: 100, height: 100 }
const grid = { value: 10, unit: 'mm' }

it.each<[string, unknown, unknown]>([
  ['undoSteps', 5, 10],
  ['undoSteps', 5000, 1000],
  ['undoSteps', 99.5, 100],
  ['undoSteps', '200', 100],
  ['toolTips', false, false],
  ['toolTips', 0, true],
  ['nudgeMm', 0.25, 0.25],
  ['nudgeMm', 0.3, 0.1],
  ['startView', 'outline', 'solid'],
  ['newDesignThreadChart', '  janomeJef ', 'janomeJef'],
  ['newDesignThreadChart', 'x'.repeat(81), 'quendleUniversal'],
  ['exportFormats', ['dst', 'pes', 'dst', 'doc'], ['pes', 'dst']],
  ['exportFormats', [], []],
  ['exportFormats', 'pes', ['qndl', 'pes', 'dst']],
  ['machineSpm', 350, 400],
  ['machineSpm', 1499.6, 1500],
  ['fabricColor', '#AABBCC', '#aabbcc'],
  ['fabricColor', '#abc', '#e9e4d8'],
  ['language', 'Klingon', 'en'],
  ['gridSize', { value: 1, unit: 'in' }, { value: 1, unit: 'in' }],
  ['gridSize', { value: 25.4, unit: 'cm' }, { value: 25.4, unit: 'cm' }],
  ['gridSize', { value: 11, unit: 'in' }, grid],
  ['gridSize', { value: 0.5, unit: 'mm' }, grid],
  ['gridSize', { value: 1.23456, unit: 'cm' }, { value: 1.235, unit: 'cm' }],
  ['gridSize', { value: 10, unit: 'toString' }, grid],
  ['newDesignFrame', { width: 130.04, height: 180 }, { width: 130, height: 180 }],
  ['newDesignFrame', { width: 0.5, height: 100 }, frame],
  ['newDesignFrame', { ...frame, shape: 'rect', name: '  ' }, frame],
  ['newDesignFrame', { ...frame, shape: 'oval', name: ' Cap ' }, { ...frame, shape: 'oval', name: 'Cap' }],
])('%s: %j becomes %j, and nothing else changes', (field, stored, expected) => {
  expect(sanitizePreferences({ [field]: stored, unknown: 1 })).toEqual({
    ...DEFAULT_PREFERENCES,
    [field]: expected,
  })
})

it('replaces whole fields by a change', () => {
  const before = sanitizePreferences({ newDesignFrame: { width: 200, height: 300 }, machineSpm: 800 })
  expect(applyPreferencesPatch(before, { newDesignFrame: { width: 250 } })).toEqual({
    ...before,
    newDesignFrame: frame,
  })
  expect(applyPreferencesPatch(before, null)).toEqual(before)
})
