// Puts a sewn photo into the design in front: one undo step.
import type { ChosenPicture } from '../../../bridge/pictures'
import type { PhotoStitchRecord } from '../../../shared/document/placed-records'
import { defaultThreadChartSettings } from '../../../shared/document/settings/thread-chart-settings'
import { frameCentre } from '../../../shared/multi-hoop/design-frame'
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { pictureFileName } from '../../artwork/trace-svg'
import { dispatch, undo } from '../../document/edits'
import { getDesign } from '../../document/open-designs'
import { setSelection } from '../../document/selection'
import { setPreferences } from '../../preferences/preferences'
import { getCanvas } from '../../view/canvas-handle'
import type { PhotoChoices } from '../choices'
import { photoLie } from './photo-lie'
import { photoPlacement } from './placement'

/** Answers why the design refused it, or null. The photo stitch that is `replaced` gives it its place. */
export async function placePhoto(
  photo: ChosenPicture,
  result: PhotoStitchResult,
  choices: PhotoChoices,
  replaced?: PhotoStitchRecord,
): Promise<string | null> {
  const design = getDesign()
  // Undefined when nothing is replaced, null when no object of the old photo is left. In both
  // cases the new one lies upright in the middle of the frame and replaces no group, though the
  // old image name is still kept.
  const former = replaced && photoLie(design.shapes, replaced)
  const { shapeIds, commands } = photoPlacement({
    result,
    choices,
    designChartId: (design.threadChart ?? defaultThreadChartSettings()).chartId,
    centre: former?.centre ?? frameCentre(design),
    turnedDeg: former?.turnedDeg,
    isMirrored: former?.isMirrored,
    replaces: former ? replaced?.groupId : undefined,
    photo: { image: photo.imageData, imageName: replaced?.imageName ?? pictureFileName(photo.imagePath) },
    stamp: Date.now(),
  })
  // The order counts: a chart switch comes before the photo, and turns come after it. A refusal of
  // the first command leaves nothing to take back, and an undo would then hit the user's own last
  // step. Later, one undo is enough, since the commands share an undo group.
  for (const [done, command] of commands.entries()) {
    const answer = await dispatch(command)
    if (answer.ok) continue
    console.error('[photo-stitch] Create Design failed:', answer.error)
    if (done > 0) await undo()
    return answer.error
  }
  // Reached only when every command was accepted, so a refused photo changes neither the preferred
  // fabric nor the selection. Saving the preference is not waited for.
  void setPreferences({ fabricColor: choices.fabric })
  setSelection(shapeIds)
  getCanvas()?.revealShapes(shapeIds)
  return null
}
