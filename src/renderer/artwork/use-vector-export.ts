import { useEffect, useState } from 'react'
import type { Box } from '../../shared/geometry/box'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { plainMessage } from '../notices/plain-message'
import type { ImportSession } from './import-session'
import { buildTraceSvg, pictureTitle } from './trace-svg'

const NOTE_SHOWS_MS = 5000

export interface ImportNotice {
  readonly kind: 'success' | 'error'
  readonly text: string
}

/** Saves the traced paths as an SVG file, and tells for a while what came of it. */
export function useVectorExport(session: ImportSession, paths: readonly TracedRegion[], box: Box) {
  const { t } = useTranslation()
  const [note, setNote] = useState<ImportNotice | null>(null)
  useEffect(() => {
    if (!note) return
    const timer = setTimeout(setNote, NOTE_SHOWS_MS, null)
    return () => clearTimeout(timer)
  }, [note])

  const failed = (reason = t('app.importScreen.unknownError')) =>
    setNote({ kind: 'error', text: t('app.importScreen.exportFailedV', { v: reason }) })
  const save = async () => {
    const title = pictureTitle(session.picture.imagePath)
    const { targetWidthMm, targetHeightMm } = session
    const svg = buildTraceSvg(paths, { box, targetWidthMm, targetHeightMm, title })
    try {
      const answer = await appBridge.exportVectorSvg(svg, `${title}.svg`)
      if (answer.ok)
        setNote({ kind: 'success', text: t('app.importScreen.savedPath', { path: answer.path }) })
      else if (!('canceled' in answer)) failed(answer.error)
    } catch (error) {
      failed(plainMessage(error))
    }
  }
  return { note, save }
}
