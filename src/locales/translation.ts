import type { en } from '.'
import type { NamedTexts } from './named-texts'

type Translated<Texts> = {
  readonly [Name in keyof Texts]: Texts[Name] extends string ? string : Translated<Texts[Name]>
}

/** What a language has words for: all that English has. */
export type Translation = Translated<typeof en> & NamedTexts
