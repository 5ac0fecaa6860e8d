import type { ToolClick } from '../draft'
import { newObject } from '../new-object'
import { isRepeat } from '../repeat-click'
import type { ToolState } from '../tool-state'
import { placingRailA } from './placing-rail-a'
import { satinRails } from './rails'

/** The rail across from a finished one. */
export const placingRailB = (
  railA: readonly ToolClick[],
  rail: readonly ToolClick[],
  curve: boolean,
): ToolState => ({
  draft: { kind: 'satinColumn', railA, rail, curve },
  click: (click) =>
    isRepeat(click, rail.at(-1)?.p)
      ? undefined
      : placingRailB(railA, [...rail, { p: click.point, curved: curve }], curve),
  finish() {
    if (rail.length < 2) return
    makeColumn(railA, rail)
    return placingRailA([], curve)
  },
  takeBack: () => (rail.length ? placingRailB(railA, rail.slice(0, -1), curve) : placingRailA(railA, curve)),
  cancel: () => placingRailA([], curve),
  curve: (on) => placingRailB(railA, rail, on),
})

function makeColumn(a: readonly ToolClick[], b: readonly ToolClick[]): void {
  const { id, color, create } = newObject()
  const { railA, railB } = satinRails(a, b)
  const railsPaired = railA.length === railB.length
  create({ type: 'CreateSatinColumn', payload: { id, color, railA, railB, railsPaired } })
}
