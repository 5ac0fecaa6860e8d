/*
 * Builds the submenu of operations that join, cut or split the selected objects. Counts taken from
 * the selection decide whether an entry can be chosen, and whether its hint tells what it will do
 * or what it lacks. A chosen action hands its promise to `tellRefusal` under the entry's own
 * label; punching a hole edits the design directly instead.
 */
import { objectCount } from '../../shared/document/edits/words'
import { shapesNamed } from '../../shared/document/named-shapes'
import { isMergeable } from '../../shared/overlap/mergeable'
import { areApart, punchHolePair } from '../../shared/sewing/punch-hole'
import { combineSelected, mergeSelected } from '../actions/combine/combine'
import { removeOverlap } from '../actions/overlap/remove-overlap'
import type { Refusal } from '../actions/run-action'
import { tellRefusal } from '../actions/tell-refusal'
import { edit } from '../document/edits'
import { t } from '../localisation'
import type { MenuEntry } from '../ui'
import type { Situation } from './situation'

/** What several objects can become together. An entry that can't be used says what it needs. */
export function combineMenu(situation: Situation): MenuEntry[] {
  const { shapes, selection, overlapSettings, clippable, isCombining } = situation
  const selected = shapesNamed(shapes, selection)
  const mergeable = selected.filter(isMergeable).length
  const covered = clippable.length
  const all = objectCount(selected)
  const pair = punchHolePair(selected)

  // The first hint is finished text, because it may carry numbers; the second is the tail of a
  // text key, looked up only when the entry is blocked. While a combination runs the entry is
  // disabled but keeps its usual hint.
  const entry = (
    name: string,
    canDo: boolean,
    hints: readonly [can: string, needs: string],
    run: () => Promise<Refusal>,
  ): MenuEntry => {
    const label = t(`app.canvasArea.${name}`)
    return {
      label,
      hint: canDo ? hints[0] : t(`app.canvasArea.${hints[1]}`),
      disabled: !canDo || isCombining,
      onChoose: () => tellRefusal(label, run()),
    }
  }
  const isSeveral = mergeable >= 2
  // Names the reason for too few mergeable shapes. A lone satin column counts as one object and
  // reads 'needs2'; two selected objects with one mergeable read 'closedShapes'.
  const lacks = all >= 2 ? 'closedShapes' : 'needs2'
  const removal = entry(
    'removeOverlap',
    covered > 0,
    [t('app.canvasArea.nClipped', { n: covered }), 'nothingCovered'],
    removeOverlap,
  )
  return [
    entry(
      'mergeDesign',
      isSeveral,
      [t(`app.canvasArea.${mergeable < all ? 'nOfAll' : 'nShapes'}`, { n: mergeable, all }), lacks],
      mergeSelected,
    ),
    entry('subtract', isSeveral, [t('app.canvasArea.upperCutLower'), lacks], () =>
      combineSelected('subtract'),
    ),
    entry('intersect', isSeveral, [t('app.canvasArea.keepOnlyOverlap'), lacks], () =>
      combineSelected('intersect'),
    ),
    entry(
      'breakApart',
      mergeable === 1,
      [t('app.canvasArea.holesBecomeShapes'), mergeable ? 'oneObject' : 'closedShapes'],
      () => combineSelected('breakApart'),
    ),
    { ...removal!, disabled: removal!.disabled || !overlapSettings.autoRemoveOverlap },
    {
      label: t('app.canvasArea.punchInnerAsHole'),
      hint: t(
        `app.canvasArea.${pair ? 'smallerIntoLarger' : areApart(selected) ? 'nothingCovered' : 'twoShapes'}`,
      ),
      disabled: !pair,
      // Not made by `entry`, so a running combination doesn't disable it. The test of `pair` also
      // narrows its type for the payload.
      onChoose: () => pair && void edit({ type: 'AssignShapeAsHole', payload: pair }),
    },
  ]
}
