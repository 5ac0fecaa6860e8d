import { expect, it } from 'vitest'
import { freeOnMac } from './free-memory'
import { engineHelperLimit } from './helper-limit'

const GIB = 1024 ** 3

it.each([
  [8, 4 * GIB, undefined, 3],
  [12, 2 * GIB, undefined, 2],
  [4, 8 * GIB, undefined, 1],
  [16, GIB, undefined, 0],
  [16, 16 * GIB, '2', 2],
])('starts as many helpers as the machine can spare: %i processors, %i bytes, %s', (cpus, free, cap, limit) =>
  expect(engineHelperLimit(cpus, free, cap)).toBe(limit),
)

it('counts the memory of a Mac that only holds files which were read', () => {
  const printed = `Mach Virtual Memory Statistics: (page size of 16384 bytes)
Pages free:                                4096.
Pages active:                            412345.
Pages inactive:                          196608.
Pages speculative:                         8192.
Pages throttled:                              0.
Pages wired down:                        141094.
Pages purgeable:                           3162.
"Translation faults":                 950114221.
`
  expect(freeOnMac(printed)).toBe(208896 * 16384)
  expect(engineHelperLimit(8, freeOnMac(printed))).toBe(3)
})
