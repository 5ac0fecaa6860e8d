import { setSelection } from '../../document/selection'
import type { Draft } from '../draft'
import { getDraft, useDraft } from '../hand'
import { selectByClick } from '../select/select-objects'
import type { ToolState } from '../tool-state'
import { type Corner, isSameCorner, setCornerRadius } from './corner-radius'

const NONE: readonly Corner[] = []

/** The corners of the selected objects are marked: some of them are picked for settings of their own. */
export const pickingCorners = (picked: readonly Corner[] = NONE): ToolState => ({
  draft: { kind: 'corners', picked },
  click(click) {
    const { corners = NONE, shapeId, shift, ctrl } = click
    if (corners.length) return pickingCorners(shift || ctrl ? cornersToggled(picked, corners) : corners)
    if (shapeId !== null) selectByClick(shapeId, click)
    else if (picked.length) return pickingCorners()
    else setSelection([])
  },
  cornerRadius: (corners, radiusMm) => void setCornerRadius(corners, picked, radiusMm),
  finish: () => 'select',
  cancel: () => 'select',
})

const isIn = (corners: readonly Corner[], one: Corner) => corners.some((corner) => isSameCorner(corner, one))

/** Takes the corners out when all of them are picked, else adds those that are not. */
const cornersToggled = (picked: readonly Corner[], corners: readonly Corner[]): Corner[] =>
  corners.every((corner) => isIn(picked, corner))
    ? picked.filter((corner) => !isIn(corners, corner))
    : [...picked, ...corners.filter((corner) => !isIn(picked, corner))]

const pickedIn = (draft: Draft | null) => (draft?.kind === 'corners' ? draft.picked : NONE)
export const getPickedCorners = (): readonly Corner[] => pickedIn(getDraft())
export const usePickedCorners = (): readonly Corner[] => pickedIn(useDraft())
