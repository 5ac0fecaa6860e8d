/*
 * Checks that machines and export formats lead to each other, and that an unusable onboarding
 * record counts as nothing done.
 */
import { expect, it } from 'vitest'
import { MACHINES, machineOfFormats, preferencesOfMachine } from './machines'
import { parseProgress } from './progress'

it('knows the machine by its formats, whatever their order', () => {
  for (const { id, exportFormats } of MACHINES)
    expect(machineOfFormats([...exportFormats].reverse())).toBe(id)
  // Each machine has two formats, so a list of three fails on its length.
  expect(machineOfFormats(['qndl', 'pes', 'dst'])).toBe('unsure')
})

it.each([
  ['unsure', ['qndl', 'pes', 'dst'], 'single'],
  ['tajima', ['qndl', 'dst'], 'multi'],
])('sets formats and needles of a machine: %s', (id, exportFormats, machineType) => {
  expect(preferencesOfMachine(id)).toEqual({ exportFormats, machineType })
})

// Text that parses must still hold a real true: "yes" doesn't count.
it.each([null, '', 'no JSON', 'null', '[]', '{"setupDone":"yes"}'])(
  'begins anew from the record %j',
  (text) => {
    expect(parseProgress(text)).toEqual({ setupDone: false, tourDone: false })
  },
)
