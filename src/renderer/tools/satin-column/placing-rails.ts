// A column has two rails: the second is placed across from the finished first one. With `curve` on, the next clicks are
// smooth.
import { t } from '../../localisation'
import type { ToolClick } from '../../tool-kit/clicked-path'
import { newObject } from '../../tool-kit/new-object'
import { isRepeat } from '../../tool-kit/repeat-click'
import { afterDropping } from '../../tool-kit/take-back'
import type { ToolState } from '../../tool-kit/tool-state'
import { satinRails } from './rails'

type Rail = readonly ToolClick[]

export interface ColumnDraft {
  readonly kind: 'satinColumn'
  /** Empty until it is finished. */
  readonly railA: Rail
  /** The one that is being placed. */
  readonly rail: Rail
  /** The next clicks are smooth. */
  readonly curve: boolean
}

const draftOfColumn = (railA: Rail, rail: Rail, curve: boolean): ColumnDraft => ({
  kind: 'satinColumn',
  railA,
  rail,
  curve,
})

export const placingRailA = (rail: Rail, curve: boolean): ToolState => ({
  ...bending(curve, (on) => placingRailA(rail, on)),
  draft: draftOfColumn([], rail, curve),
  click: (click) =>
    isRepeat(click, rail.at(-1)?.p)
      ? undefined
      : placingRailA([...rail, { p: click.point, curved: curve }], curve),
  finish: () => (rail.length < 2 ? undefined : placingRailB(rail, [], curve)),
  takeBack: () => (rail.length ? placingRailA(rail.slice(0, -1), curve) : undefined),
  cancel: () => (rail.length ? afterDropping(placingRailA(rail, curve), placingRailA([], curve)) : 'select'),
})

const placingRailB = (railA: Rail, rail: Rail, curve: boolean): ToolState => ({
  ...bending(curve, (on) => placingRailB(railA, rail, on)),
  draft: draftOfColumn(railA, rail, curve),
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
  cancel: () => afterDropping(placingRailB(railA, rail, curve), placingRailA([], curve)),
})

/** Z and X set how the next clicks are, and a right click changes it. */
const bending = (
  isCurved: boolean,
  curve: (on: boolean) => ToolState,
): Pick<ToolState, 'curve' | 'swap'> => ({
  curve,
  swap: {
    words: () => ({
      name: t(isCurved ? 'dockHints.straightClicks' : 'dockHints.curvedClicks'),
      hint: t(isCurved ? 'dockHints.rightClickStraight' : 'dockHints.rightClickCurved'),
    }),
    apply: () => curve(!isCurved),
  },
})

function makeColumn(a: Rail, b: Rail): void {
  const { id, color, create } = newObject()
  const { railA, railB } = satinRails(a, b)
  const railsPaired = railA.length === railB.length
  create({ type: 'CreateSatinColumn', payload: { id, color, railA, railB, railsPaired } })
}
