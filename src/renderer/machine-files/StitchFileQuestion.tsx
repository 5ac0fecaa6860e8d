/*
 * Draws the choice dialog, loaded on demand, while a machine file awaits an answer, and otherwise
 * draws nothing.
 */
import { loadedLater } from '../ui'
import { useStitchFileQuestion, viewStitchFile } from '../view/viewed-file'

const StitchFileChoiceModal = loadedLater(() => import('./StitchFileChoiceModal'), 'StitchFileChoiceModal')

export function StitchFileQuestion() {
  const view = useStitchFileQuestion()
  return view && <StitchFileChoiceModal view={view} onClose={() => viewStitchFile()} />
}
