// Asks for the trace of a session as it is. The last answer is kept: what is shown is what becomes objects.
import type { TracedPicture } from '../../shared/tracing/traced/traced-picture'
import { appBridge } from '../bridge'
import { longerTargetMm } from './finished-size'
import { type ImportSession, pictureBox } from './import-session'
import { traceColorRoles } from './trace-roles'
import { toTraceOptions } from './trace-settings'

interface KnownTrace {
  readonly key: string
  readonly copyPath: string
  readonly traced: Promise<TracedPicture>
}

let last: KnownTrace | null = null

/** What a trace depends on; null while there is nothing to trace. */
export function traceKey(session: ImportSession): string | null {
  const { segmentation } = session
  if (!segmentation?.colors.length) return null
  return JSON.stringify([...traceRequest(session), segmentation.fringes ?? []])
}

/** Which colours are traced how, and how closely. */
export function traceRequest(session: ImportSession) {
  const { segmentation, colorStyles, merges, fabric, trace } = session
  const { maxX: width, maxY: height } = pictureBox(session)
  return [
    traceColorRoles(segmentation?.colors ?? [], colorStyles, merges, fabric),
    toTraceOptions(trace, { width, height }, longerTargetMm(session)),
  ] as const
}

export function tracePicture(session: ImportSession): Promise<TracedPicture> {
  const key = traceKey(session)
  if (key === null) return Promise.resolve({ shapes: [], left_out: [] })
  const { segmentation } = session
  const { copyPath } = session.picture
  if (last?.key === key && last.copyPath === copyPath) return last.traced
  const asked = {
    key,
    copyPath,
    traced: appBridge.vectorizeRegions(copyPath, ...traceRequest(session), segmentation?.fringes),
  }
  last = asked
  asked.traced.catch(() => {
    if (last === asked) last = null
  })
  return asked.traced
}
