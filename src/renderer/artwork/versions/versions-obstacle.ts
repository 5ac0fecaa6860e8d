import { longerTargetMm } from '../finished-size'
import type { ImportSession } from '../import-session'

/** The text that tells why no versions can be made now; null when nothing is in the way. */
export function versionsObstacle(session: ImportSession, isTracing: boolean, isBusy: boolean) {
  if (session.isSegmenting) return 'app.importScreen.waitSegmentationFinish'
  if (!session.segmentation?.colors.length) return 'app.importScreen.segmentImageFirst'
  if (isTracing) return 'app.importScreen.waitTracePreviewFinish'
  if (isBusy) return 'app.importScreen.waitCurrentDigitizeFinish'
  return longerTargetMm(session) > 0 ? null : 'app.importScreen.setFinishedSizeFirst'
}
