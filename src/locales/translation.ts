import type { en } from '.'
import type { NamedTexts } from './named-texts'

type Translated<Texts> = {
  readonly [Name in keyof Texts]: Texts[Name] extends string ? string : Translated<Texts[Name]>
}

/** What a language has words for: all that English has, but for the section that is shown in English everywhere. */
export type Translation = Translated<Omit<typeof en, 'autofix'>> & NamedTexts
