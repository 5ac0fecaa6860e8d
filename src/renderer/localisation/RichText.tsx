import { cloneElement, type ReactElement, type ReactNode } from 'react'
import type { TextValues } from '../../shared/localisation'
import { useTranslation } from './useTranslation'

interface RichTextProps {
  textKey: string
  values?: TextValues
  /** A list for the numbered tags of the text ("<0>…</0>"), a record for the named ones ("<strong>…"). */
  components: readonly ReactElement[] | { readonly [tag: string]: ReactElement }
}

/** What the user typed may look like a tag; until the text is taken apart, this stands for each "<" of it. */
const TYPED_BRACKET = '\uE000'

/** A text whose tagged stretches are drawn inside components. */
export function RichText({ textKey, values = {}, components }: RichTextProps) {
  const { t } = useTranslation()
  const hidden = Object.entries(values).map(([name, value]) => [
    name,
    typeof value === 'string' ? value.replaceAll('<', TYPED_BRACKET) : value,
  ])
  const shown = (text: string) => text.replaceAll(TYPED_BRACKET, '<')
  // Between the plain stretches stand the name and the content of each tagged one.
  const parts = t(textKey, Object.fromEntries(hidden)).split(/<(\w+)>(.*?)<\/\1>/s)
  const drawn: ReactNode[] = [shown(parts[0])]
  for (let i = 1; i < parts.length; i += 3) {
    const component = (components as { readonly [tag: string]: ReactElement | undefined })[parts[i]]
    const content = shown(parts[i + 1])
    drawn.push(component ? cloneElement(component, { key: i }, content) : content, shown(parts[i + 2]))
  }
  return drawn
}
