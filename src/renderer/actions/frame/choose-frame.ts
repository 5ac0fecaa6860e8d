// Gives the design another hoop. One that is sewn in several hoopings is asked about first: then a frame can mean either.
import { createStore } from 'zustand/vanilla'
import type { Command } from '../../../shared/document/commands'
import type { HoopSize } from '../../../shared/document/hoop-size'
import { fitsWhenCentred } from '../../../shared/preflight/hoop-field'
import { commandSeries } from '../../document/command-series'
import { dispatch } from '../../document/edits'
import { getDesign } from '../../document/open-designs'
import { t } from '../../localisation'
import { openScreen } from '../../open-screens'
import { getCanvas } from '../../view/canvas-handle'
import { oneStep } from '../run-action'

/** The frame that waits for an answer. */
export const frameQuestion = createStore<{ frame: HoopSize | null }>(() => ({ frame: null }))
export const closeFrameQuestion = (): void => frameQuestion.setState({ frame: null })

/** The design keeps its place relative to the middle of the frame. */
const setFrame = (frame: HoopSize): Command => ({
  type: 'SetHoopSize',
  payload: { ...frame, recenter: true },
})

export function chooseFrame(frame: HoopSize): void {
  const design = getDesign()
  if (design.multiHoop) {
    frameQuestion.setState({ frame })
    return
  }
  // Digitized pictures that are larger than their frame begin at its edge: in one that holds them they would hang out again.
  const fitsOnlyNow =
    !fitsWhenCentred(design, design.shapes) && fitsWhenCentred({ hoopSize: frame }, design.shapes)
  const centre: Command = { type: 'CenterDesign', payload: { target: 'hoop' } }
  commandSeries().send(
    fitsOnlyNow ? oneStep(t('framePicker.dialog'), [setFrame(frame), centre]) : setFrame(frame),
  )
}

/** The design is sewn in this one frame; its hoopings go. */
export async function sewInOneFrame(frame: HoopSize): Promise<void> {
  closeFrameQuestion()
  const commands: Command[] = [setFrame(frame), { type: 'SetMultiHoop', payload: { layout: null } }]
  const { ok } = await dispatch(oneStep(t('framePicker.asSingle'), commands))
  if (ok) getCanvas()?.fitToView()
}

/** The frame becomes the hoop of every hooping. */
export function layOutAnew(hoop: HoopSize): void {
  closeFrameQuestion()
  openScreen('multiHoop', { hoop })
}
