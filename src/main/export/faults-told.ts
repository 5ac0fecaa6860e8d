import type { DesignDocument } from '../../shared/document/design-document'
import type { FindingCode } from '../../shared/preflight/checks'
import { findingRemedy, groupMessage } from '../../shared/preflight/finding-texts'
import { type FindingGroup, groupFindings } from '../../shared/preflight/findings'
import { appDialog } from '../dialogs/app-dialog'
import { mainT } from '../localisation'
import { log } from '../log'
import { checkSewnDesign } from '../preflight/check-design'
import { hoopingParts } from '../preflight/check-hoopings'
import type { SewnDesign } from '../stitches/sewn-design'

const HALF_DRAWN: readonly FindingCode[] = ['unclosed-region', 'unclosed-line']
/** Nobody is stopped for trims, which only take time, nor for a few thin satins. So many are lettering that became too small to be read. */
const LEAST_ASKED: Partial<Record<FindingCode, number>> = { 'excess-trims': Infinity, 'satin-too-narrow': 10 }

/**
 * What would spoil the cloth, or be missing there because it is only half drawn. Objects that can't be sewn are told of with the
 * file that lacks them.
 */
export async function faultsOf(
  design: DesignDocument,
  sewn: SewnDesign,
  perHooping = false,
): Promise<FindingGroup[]> {
  const parts = perHooping ? await hoopingParts(design) : undefined
  const result = await checkSewnDesign(design, sewn, parts).catch((error) => {
    log.error('[export] The design could not be checked:', error)
  })
  return groupFindings(result?.findings ?? []).filter(
    ({ severity, code }) =>
      HALF_DRAWN.includes(code) || (severity === 'error' && code !== 'stitch-generation-failed'),
  )
}

/** Tells of the faults before a file is written, and answers whether the user wants it all the same. */
export async function isWantedWithFaults(
  design: DesignDocument,
  sewn: SewnDesign,
  perHooping = false,
): Promise<boolean> {
  const all = await faultsOf(design, sewn, perHooping)
  const faults = all.filter(({ code, count }) => count >= (LEAST_ASKED[code] ?? 0))
  if (!faults.length) return true
  const { response } = await appDialog({
    type: 'warning',
    title: mainT('dialogs.exportAsTitle'),
    message: mainT('dialogs.exportFaults', { count: faults.length }),
    detail: faults.map((group) => `${groupMessage(group)}\n${findingRemedy(group.first)}`).join('\n\n'),
    buttons: [mainT('dialogs.exportAnyway'), mainT('dialogs.cancel')],
    defaultId: 1,
    cancelId: 1,
  })
  return response === 0
}
