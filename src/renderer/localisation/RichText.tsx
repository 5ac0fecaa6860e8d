import type { ReactElement } from 'react'
import { Trans } from 'react-i18next'
import type { TextValues } from '../../shared/localisation'
import { useTranslation } from './useTranslation'
import { lookup } from './window-texts'

interface RichTextProps {
  textKey: string
  values?: TextValues
  /** A list for the numbered tags of the text ("<0>…</0>"), a record for the named ones ("<strong>…"). */
  components: readonly ReactElement[] | { readonly [tag: string]: ReactElement }
}

/** A text whose tagged stretches are drawn inside components. */
export function RichText({ textKey, values, components }: RichTextProps) {
  useTranslation()
  return (
    <Trans i18n={lookup} i18nKey={textKey} values={values} count={values?.count} components={components} />
  )
}
