import type { DesignDocument } from '../../shared/document/design-document'
import type { FindingCode } from '../../shared/preflight/checks'
import { findingRemedy, groupMessage } from '../../shared/preflight/finding-texts'
import { groupFindings } from '../../shared/preflight/findings'
import { appDialog } from '../dialogs/app-dialog'
import { mainT } from '../localisation'
import { log } from '../log'
import { checkSewnDesign } from '../preflight/check-design'
import type { SewnDesign } from '../stitches/sewn-design'

const HALF_DRAWN: readonly FindingCode[] = ['unclosed-region', 'unclosed-line']

/**
 * Tells what would spoil the cloth before a file is written, or be missing there because it is only half drawn, and answers
 * whether the user wants the file all the same. Objects that can't be sewn are told of with the file that lacks them.
 */
export async function isWantedWithFaults(design: DesignDocument, sewn: SewnDesign): Promise<boolean> {
  const result = await checkSewnDesign(design, sewn).catch((error) => {
    log.error('[export] The design could not be checked:', error)
  })
  const faults = groupFindings(result?.findings ?? []).filter(
    ({ severity, code }) =>
      HALF_DRAWN.includes(code) || (severity === 'error' && code !== 'stitch-generation-failed'),
  )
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
