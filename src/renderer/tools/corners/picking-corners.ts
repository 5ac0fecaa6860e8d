import { chooseObjects } from '../../document/selection'
import { getDraft, useDraft } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import type { CanvasPointer } from '../../tool-kit/pointer'
import type { ToolState } from '../../tool-kit/tool-state'
import { selectedObjects } from '../../view/shown-objects'
import { selectByClick } from '../move-objects/select-objects'
import { handlesAt } from './corner-handles'
import { type Corner, isSameCorner, setCornerRadius } from './corner-radius'
import { cornersOf, draggingCorner } from './dragging-corner'

export interface CornersDraft {
  readonly kind: 'corners'
  readonly picked: readonly Corner[]
}

const NONE: readonly Corner[] = []

/** The corners of the selected objects are marked: some of them are picked for settings of their own. */
export function pickingCorners(picked: readonly Corner[] = NONE): ToolState {
  const draft: CornersDraft = { kind: 'corners', picked }
  return {
    draft,
    grip: (pointer) => (handlesUnder(pointer).length ? 'grab' : null),
    press(pointer) {
      const handles = handlesUnder(pointer)
      return handles.length ? draggingCorner(handles, setRadius) : null
    },
    click(click) {
      const { shapeId, shift, ctrl } = click
      const corners = cornersOf(handlesUnder(click))
      if (corners.length) return pickingCorners(shift || ctrl ? cornersToggled(picked, corners) : corners)
      if (shapeId !== null) selectByClick(shapeId, click)
      else if (picked.length) return pickingCorners()
      else chooseObjects([])
    },
    finish: () => 'select',
    cancel: () => 'select',
  }
}

const handlesUnder = ({ point, aim }: CanvasPointer) => handlesAt(selectedObjects(), point, 1 / aim)

/** Another tool may have been taken up while the corner was dragged: then it stays as it was. */
function setRadius(corners: readonly Corner[], radiusMm: number): void {
  const draft = draftOf<CornersDraft>(getDraft(), 'corners')
  if (draft) void setCornerRadius(corners, draft.picked, radiusMm)
}

const isIn = (corners: readonly Corner[], one: Corner) => corners.some((corner) => isSameCorner(corner, one))

/** Takes the corners out when all of them are picked, else adds those that are not. */
const cornersToggled = (picked: readonly Corner[], corners: readonly Corner[]): Corner[] =>
  corners.every((corner) => isIn(picked, corner))
    ? picked.filter((corner) => !isIn(corners, corner))
    : [...picked, ...corners.filter((corner) => !isIn(picked, corner))]

export const usePickedCorners = (): readonly Corner[] =>
  draftOf<CornersDraft>(useDraft(), 'corners')?.picked ?? NONE
