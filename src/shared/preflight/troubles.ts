import type { Shape } from '../document/shape'
import type { FindingCode } from './checks'
import { checkObject } from './object-checks'

/** What is wrong with an object by itself, without its stitches; advice doesn't count. */
export const troublesOf = (shape: Shape): Set<FindingCode> =>
  new Set(checkObject(shape).flatMap(({ code, severity }) => (severity === 'info' ? [] : code)))

/** Whether a changed object has no trouble that it did not have before, and is rid of the one given. */
export function isBetter(shape: Shape, than: Shape, code: FindingCode | null): boolean {
  const [now, before] = [troublesOf(shape), troublesOf(than)]
  return (code === null || !now.has(code)) && [...now].every((other) => before.has(other))
}
