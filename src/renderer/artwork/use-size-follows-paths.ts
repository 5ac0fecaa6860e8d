import { useEffect } from 'react'
import type { Box } from '../../shared/geometry/box'
import { boxesAreAlike, sizeFor } from './finished-size'
import { importFrame } from './import-frame'
import { changeSession, type ImportSession } from './import-session'

/** The size stays that of what is sewn when paths come and go. */
export function useSizeFollowsPaths(session: ImportSession, sewnBox: Box | null, isBusy: boolean): void {
  useEffect(() => {
    if (!sewnBox || isBusy || boxesAreAlike(session.sizeBox, sewnBox)) return
    changeSession({ ...sizeFor(sewnBox, session, importFrame().hoop), sizeBox: sewnBox })
  }, [session, sewnBox, isBusy])
}
