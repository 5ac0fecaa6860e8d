import { useEffect } from 'react'
import type { Box } from '../../shared/geometry/box'
import { boxesAreAlike, fittedToHoop, longerSideMm, sizedByLongerSide } from './finished-size'
import { importFrame } from './import-frame'
import { changeSession, type ImportSession } from './import-session'

/** The size stays that of what is sewn when paths come and go: a typed one keeps its longer side, any other fits the hoop. */
export function useSizeFollowsPaths(session: ImportSession, sewnBox: Box | null, isBusy: boolean): void {
  useEffect(() => {
    if (!sewnBox || isBusy || boxesAreAlike(session.sizeBox, sewnBox)) return
    const { sizeSetByUser, targetWidthMm, targetHeightMm } = session
    const isTyped = sizeSetByUser && targetWidthMm > 0 && targetHeightMm > 0
    const size = isTyped
      ? sizedByLongerSide(sewnBox, longerSideMm(session))
      : fittedToHoop(sewnBox, importFrame().hoop)
    changeSession({ ...size, sizeBox: sewnBox })
  }, [session, sewnBox, isBusy])
}
