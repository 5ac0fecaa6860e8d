import { withoutShadows } from '../../../shared/document/edits/shadows'
import type { Shape } from '../../../shared/document/shape'
import type { TextObject } from '../../../shared/document/text-object'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { withDecimals } from '../../../shared/localisation'
import { median } from '../../../shared/median'
import { applied, type RepairChange, refused } from '../../../shared/repairs/change'
import { letteringSets } from '../../../shared/repairs/lettering-sets'
import type { OwnRepair } from '../own-repair'
import { sentences, text } from '../words'
import { followsCurve, type Letter, letterLines } from './letter-lines'

/** A foot this near to the baseline is on it, and tops this near to each other are level. */
const ON_LINE_MM = 0.15
/** Round letters reach below the line by design, by so much of the height of the tallest ones. */
const OVERSHOOT = 0.03
/** Letters that are off by more, as a share of their height, were put there. */
const MEANT = 0.25
/** Two letters have no line to be off. */
const FEWEST_LETTERS = 3

/** Letters that have drifted off their line are set back on it. */
export const textBaselineSnap: OwnRepair = ({ targets, design }) => {
  const sets = letteringSets(withoutShadows(targets))
  if (!sets.size) return refused(text('baseline.selectLettering'))
  const changes: RepairChange[] = []
  let largest = 0
  let curved = 0
  let offLine = 0
  for (const [key, shapes] of sets) {
    if (isTurned(key, shapes, design.textObjects)) {
      curved++
      continue
    }
    for (const line of letterLines(shapes)) {
      if (line.length < FEWEST_LETTERS) continue
      const rough = median(line.map(({ bottomMm }) => bottomMm))
      const heights = line.map(({ heightMm }) => heightMm)
      const height = median(heights)
      const onLine = Math.max(ON_LINE_MM, OVERSHOOT * Math.max(...heights))
      const feet = line.filter(({ bottomMm }) => bottomMm <= rough + MEANT * height)
      if (!feet.length) continue
      if (followsCurve(feet)) {
        curved++
        continue
      }
      const baseline = median(feet.map(({ bottomMm }) => bottomMm))
      offLine += line.length - feet.length
      for (const letter of feet) {
        const by = baseline - letter.bottomMm
        if (Math.abs(by) <= onLine) continue
        if (Math.abs(by) >= MEANT * letter.heightMm || (by < 0 && isTaller(letter, feet, baseline))) {
          offLine++
          continue
        }
        changes.push({ kind: 'translate', shapeIds: letter.ids, dx: 0, dy: by * UNITS_PER_MM })
        largest = Math.max(largest, Math.abs(by))
      }
    }
  }
  if (!changes.length) {
    if (curved) return refused(text('baseline.followCurve'))
    return refused(offLine ? text('baseline.allOnLine', { count: offLine }) : text('baseline.already'))
  }
  return applied(
    changes,
    sentences(
      text('baseline.set', { count: changes.length, max: withDecimals(largest, 2) }),
      curved ? text('baseline.curvedTail', { count: curved }) : '',
    ),
  )
}

/** A letter that reaches below the line, while its top is level with others, is a taller letter. */
const isTaller = ({ bottomMm, heightMm }: Letter, feet: readonly Letter[], baseline: number) =>
  feet.some(
    (other) =>
      Math.abs(other.bottomMm - baseline) <= ON_LINE_MM &&
      Math.abs(other.bottomMm - other.heightMm - (bottomMm - heightMm)) <= ON_LINE_MM,
  )

function isTurned(key: string, [first]: readonly Shape[], texts: readonly TextObject[] | undefined): boolean {
  const word = key.startsWith('text:') && texts?.find(({ id }) => id === first.textGroupId)
  if (!word) return false
  return !!word.rotateDeg || (word.transform !== undefined && word.transform.kind !== 'none')
}
