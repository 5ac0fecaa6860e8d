import type { MergeAnswer, MergeTarget } from '../../bridge/tabs'
import { DEFAULT_DOCUMENT_NAME } from '../../shared/document/design-name'
import { nameText } from '../../shared/document/names'
import { pushToWindow } from '../bridge'
import { appDialog } from '../dialogs/app-dialog'
import { mainT } from '../localisation'
import { log } from '../log'
import { designTabs } from './open-designs'
import { pasteInto, plannedCounts } from './paste-into'
import { templatePastePlan } from './paste-template'
import { tabsFree } from './tab-holds'
import { openInNewTab } from './tab-operations'

/** Brings the objects of other open designs into the one in front, or into a copy of it. The others stay as they are. */
export async function mergeDesigns(sourceIds: readonly string[], into: MergeTarget): Promise<MergeAnswer> {
  if (!tabsFree()) return { ok: false, error: mainT('errors.designsBusy') }
  const front = designTabs.active
  const named = [...new Set(sourceIds)].flatMap((id) => designTabs.get(id) ?? [])
  const sources = named.filter((tab) => tab !== front)
  if (!sources.length) return { ok: false, error: mainT('errors.mergeChooseAnother') }

  const design = front.bus.getState()
  const now = Date.now()
  const plans = sources.flatMap(
    ({ bus }, place) => templatePastePlan(bus.getState(), design, now + place) ?? [],
  )
  if (!plans.length) {
    await appDialog({
      type: 'info',
      title: mainT('dialogs.nothingToMergeTitle'),
      message: mainT('dialogs.nothingToMerge', { count: sources.length, title: sources[0].title }),
    })
    return { ok: false, error: mainT('errors.nothingToMerge') }
  }

  const target =
    into === 'newTab'
      ? openInNewTab(
          { label: nameText('mergedDesign'), saveStem: nameText('mergedDesign') },
          {
            after: front.id,
            fill: ({ bus }) => bus.loadDocument({ ...design, name: DEFAULT_DOCUMENT_NAME }),
          },
        )
      : front
  const result = pasteInto(target, plans)
  if (!result.ok) {
    log.error(`[tabs] Merge into ${target.title} refused: ${result.error}`)
    return result
  }
  const titles = sources.map(({ title }) => title).join(', ')
  log.info(`[tabs] Merged ${titles} into ${target.title}: ${plannedCounts(plans)}`)
  return { ok: true }
}

/** The user asks for the merge dialog, which the window draws. */
export function showMergeDesigns() {
  if (!tabsFree()) return
  if (designTabs.count > 1) return pushToWindow('onShowMergeDesigns')
  void appDialog({
    type: 'info',
    title: mainT('dialogs.mergeDesignsTitle'),
    message: mainT('dialogs.mergeOpenAnother'),
    detail: mainT('dialogs.mergeOpenAnotherDetail'),
  })
}
