import type { Translate } from '../../localisation'
import type { Variant } from './variants'

/** "5 threads · Standard trace"; the threads are known once the version is made. */
export function versionWords(t: Translate, { settings }: Variant, threads?: number): string {
  const { segmentation, trace } = settings
  return [
    t('app.autoTunePanel.threads', { count: threads ?? segmentation?.colors.length ?? 0 }),
    trace.sizeAware ? t('app.autoTunePanel.sizeAwareTrace') : t('app.autoTunePanel.standardTrace'),
  ].join(' · ')
}
