// A column has two rails: the second is placed across from the finished first one. With `curve` on, the next clicks are
// smooth.
import { t } from '../../localisation'
import { clicksMoved, type ToolClick } from '../../tool-kit/clicked-path'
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
  ...placingRail(rail, curve, placingRailA, () => placingRailB(rail, [], curve)),
  draft: draftOfColumn([], rail, curve),
  canFinish: rail.length ? isRail(rail) : undefined,
  takeBack: () => (rail.length ? placingRailA(rail.slice(0, -1), curve) : undefined),
  cancel: () => (rail.length ? afterDropping(placingRailA(rail, curve), placingRailA([], curve)) : 'select'),
  designMoved: (by) => placingRailA(clicksMoved(rail, by), curve),
})

function placingRailB(railA: Rail, rail: Rail, curve: boolean): ToolState {
  const goOn = (next: Rail, on: boolean) => placingRailB(railA, next, on)
  const finish = () => {
    makeColumn(railA, rail)
    return placingRailA([], curve)
  }
  return {
    ...placingRail(rail, curve, goOn, finish),
    draft: draftOfColumn(railA, rail, curve),
    canFinish: isRail(rail),
    takeBack: () => (rail.length ? goOn(rail.slice(0, -1), curve) : placingRailA(railA, curve)),
    cancel: () => afterDropping(goOn(rail, curve), placingRailA([], curve)),
    designMoved: (by) => placingRailB(clicksMoved(railA, by), clicksMoved(rail, by), curve),
  }
}

const isRail = (clicks: Rail): boolean => clicks.length >= 2

/** What both rails have in common: clicks go on with one, and another click on its last point finishes it, as Enter does. */
function placingRail(
  rail: Rail,
  curve: boolean,
  goOn: (rail: Rail, curve: boolean) => ToolState,
  finished: () => ToolState,
): ToolState {
  const finish = () => (isRail(rail) ? finished() : undefined)
  return {
    ...bending(curve, (on) => goOn(rail, on)),
    click: (click) =>
      isRepeat(click, rail.at(-1)?.p) ? finish() : goOn([...rail, { p: click.point, curved: curve }], curve),
    finish,
  }
}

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
  const railsPaired = a.length === b.length
  create({ type: 'CreateSatinColumn', payload: { id, color, railA, railB, railsPaired } })
}
