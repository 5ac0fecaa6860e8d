import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { defaultThreadChartSettings } from '../../shared/document/settings/thread-chart-settings'
import { DEFAULT_PREFERENCES } from '../../shared/preferences/preferences'
import { isThreadChartId } from '../../shared/threads/charts'
import { pushToWindow } from '../bridge'
import { log } from '../log'
import { appPreferences } from '../preferences/app-preferences'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { openInNewTab } from '../tabs/tab-operations'
import { openTemplateAsNewDesign } from './templates'

/** The preferred chart, while it is installed. */
export function newDesignChartId(): string {
  const { newDesignThreadChart } = appPreferences
  return isThreadChartId(newDesignThreadChart)
    ? newDesignThreadChart
    : DEFAULT_PREFERENCES.newDesignThreadChart
}

/** A new empty design, with the preferred hoop and threads. */
const newDesignDocument = (): DesignDocument => ({
  ...emptyDocument(),
  hoopSize: { ...appPreferences.newDesignFrame },
  threadChart: { ...defaultThreadChartSettings(), chartId: newDesignChartId() },
})

/** Makes new designs start with the preferences, the first one included, which was there before they were read. */
export function startDesignsWithPreferences() {
  designTabs.newDocument = newDesignDocument
  for (const { bus } of designTabs.all()) bus.setHistoryLimits({ maxSteps: appPreferences.undoSteps })
  const first = designTabs.active
  if (!first.untitledNumber || !first.isPristine()) return
  first.label = designTabs.newDesignInit(first).label ?? first.label
  first.bus.loadDocument(newDesignDocument())
  first.bus.markSaved()
}

export type NewProjectKind = 'blank' | 'monogram' | 'template'

/** Starts a new design. It opens once the user has chosen what it begins with. */
export async function doNewProject(kind: NewProjectKind, givenPath?: string): Promise<void> {
  if (!tabsFree()) return
  if (kind === 'template') return openTemplateAsNewDesign(givenPath)
  // Whoever asks for a blank design gets one more, even beside an untouched one.
  const { activeId } = designTabs
  const tab = openInNewTab('newDesign', { reusePristine: false })
  log.info(`[file] New project: ${kind}`)
  if (kind === 'blank') return
  tab.openedFrom = activeId
  pushToWindow('onShowAppScreen', 'monogramNew')
}

export const doNew = () => doNewProject('blank')
