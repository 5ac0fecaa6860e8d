import type { ToolClick } from '../draft'
import { isRepeat } from '../repeat-click'
import type { ToolState } from '../tool-state'
import { placingRailB } from './placing-rail-b'

/** The first rail of a column, click by click. With `curve` on, the next clicks are smooth. */
export const placingRailA = (rail: readonly ToolClick[], curve: boolean): ToolState => ({
  draft: { kind: 'satinColumn', railA: [], rail, curve },
  click: (click) =>
    isRepeat(click, rail.at(-1)?.p)
      ? undefined
      : placingRailA([...rail, { p: click.point, curved: curve }], curve),
  finish: () => (rail.length < 2 ? undefined : placingRailB(rail, [], curve)),
  takeBack: () => (rail.length ? placingRailA(rail.slice(0, -1), curve) : undefined),
  cancel: () => (rail.length ? placingRailA([], curve) : 'select'),
  curve: (on) => placingRailA(rail, on),
})
