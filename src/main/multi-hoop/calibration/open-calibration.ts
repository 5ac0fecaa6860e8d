import {
  type MultiHoopCalibration,
  MultiHoopCalibrationSchema,
} from '../../../shared/document/multi-hoop-layout'
import { mainT } from '../../localisation'
import { log } from '../../log'
import { tabsFree } from '../../tabs/tab-holds'
import { openInNewTab } from '../../tabs/tab-operations'
import { calibrationDesign } from './calibration-design'

/** Opens the sew-out for a frame as a design of its own. */
export function openCalibration(
  wish: MultiHoopCalibration,
): { readonly ok: true } | { readonly ok: false; readonly error: string } {
  const { data, error } = MultiHoopCalibrationSchema.safeParse(wish)
  if (!data) return { ok: false, error: error.issues[0].message }
  if (!tabsFree()) return { ok: false, error: mainT('dialogs.designsBusyTitle') }
  const design = calibrationDesign(data)
  openInNewTab(
    { label: design.name },
    {
      fill({ bus }) {
        bus.loadDocument(design)
        bus.markSaved()
      },
    },
  )
  log.info(`[multi-hoop] Calibration sew-out for ${data.name}: ${data.spec.count} positions`)
  return { ok: true }
}
