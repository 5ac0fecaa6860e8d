// The ways into the lettering panel.

import { foldPanel, setPanelTab } from '../design-panel/panel-state'
import { getDesign } from '../document/open-designs'
import { setSelection } from '../document/selection'
import { getWindowRoom } from '../theme/window-room'
import { armTool } from '../tools/armed-tool'
import { ensureFonts } from './fonts/font-list'
import { lettersOf } from './word/letters'

export function showLetteringPanel(): void {
  void ensureFonts()
  setPanelTab('text')
  foldPanel(false)
}

/** For typing on the canvas: a narrow window keeps its room for that. */
export function offerLetteringPanel(): void {
  void ensureFonts()
  setPanelTab('text')
  if (!getWindowRoom().isNarrow) foldPanel(false)
}

/** A click on the canvas then begins a word. */
export function startLettering(): void {
  armTool('textPlace')
  offerLetteringPanel()
}

/** The panel with the word that the object is a letter of. */
export function editWordOf(shapeId: string): void {
  const { shapes } = getDesign()
  const textId = shapes.find(({ id }) => id === shapeId)?.textGroupId
  if (!textId) return
  setSelection(lettersOf(shapes, textId))
  showLetteringPanel()
}
