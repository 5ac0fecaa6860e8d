// The ways into the lettering panel.

import { getDesign } from '../../document/open-designs'
import { setSelection } from '../../document/selection'
import { ensureFonts } from '../../fonts/font-list'
import { getWindowRoom } from '../../theme/window-room'
import { armTool } from '../../tool-kit/armed-tool'
import { leadToCanvas } from '../../view/canvas-handle'
import { foldPanel, setPanelTab } from '../../view/panel-state'
import { letterIds } from './letters'
import { goOnInWording } from './wording-box'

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
  leadToCanvas()
}

/** The panel with the word that the object is a letter of; what is typed goes into its wording. */
export function editWordOf(shapeId: string): void {
  const { shapes } = getDesign()
  const textId = shapes.find(({ id }) => id === shapeId)?.textGroupId
  if (!textId) return
  setSelection(letterIds(shapes, textId))
  showLetteringPanel()
  goOnInWording()
}
