import { useMemo, useSyncExternalStore } from 'react'
import type { Translate } from '../../shared/localisation'
import { followLanguage, spokenT } from './window-texts'

/** The translate function for a component, which is drawn again whenever the language changes. */
export function useTranslation(): { t: Translate } {
  return { t: useSyncExternalStore(followLanguage, spokenT, spokenT) }
}

/** A memo for what holds texts: made anew in another language, too. */
export function useTextMemo<T>(make: () => T, dependencies: readonly unknown[]): T {
  const { t } = useTranslation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  return useMemo(make, [...dependencies, t])
}
