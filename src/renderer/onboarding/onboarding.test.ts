import { expect, it } from 'vitest'
import { formatsOfMachine, MACHINES, machineOfFormats } from './machines'
import { parseProgress } from './progress'

it('knows the machine by its formats, whatever their order', () => {
  for (const { id } of MACHINES) expect(machineOfFormats(formatsOfMachine(id).reverse())).toBe(id)
  expect(machineOfFormats(['qndl', 'pes', 'dst'])).toBe('unsure')
  expect(formatsOfMachine('unsure')).toEqual(['qndl', 'pes', 'dst'])
})

it.each([null, '', 'no JSON', 'null', '[]', '{"setupDone":"yes"}'])(
  'begins anew from the record %j',
  (text) => {
    expect(parseProgress(text)).toEqual({ setupDone: false, tourDone: false })
  },
)
