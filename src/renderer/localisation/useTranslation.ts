import { useMemo } from 'react'
import { useTranslation as useToolkitTranslation } from 'react-i18next'
import type { Translate } from '../../shared/localisation'
import { lookup } from './window-texts'

/** The translate function for a component, which is drawn again whenever the language changes. */
export function useTranslation(): { t: Translate } {
  const { t } = useToolkitTranslation(undefined, { i18n: lookup })
  return { t: t as Translate }
}

/** A memo for what holds texts: made anew in another language, too. */
export function useTextMemo<T>(make: () => T, dependencies: readonly unknown[]): T {
  const { t } = useTranslation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  return useMemo(make, [...dependencies, t])
}
