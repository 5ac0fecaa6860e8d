/*
 * Lets the user pick the face of a word and warns when its font is not installed or lacks some of
 * its characters. The picker and the hints follow the edited settings, while the warnings come
 * from the word itself, and the one about the missing font disappears as soon as another face is
 * picked.
 */
import { FontHints } from '../../fonts/FontHints'
import { FontPicker } from '../../fonts/FontPicker'
import { findFace, fontOf, wordFaceKey } from '../../fonts/face-key'
import { refreshFonts, useFontList } from '../../fonts/font-list'
import { useTranslation } from '../../localisation'
import { Note } from '../../sewing/controls/Note'
import { IconButton } from '../../ui'
import { LetteringSection } from '../LetteringSection'
import { useMissingFont } from './use-font-link'
import type { EditedWord } from './use-word-edits'

export function FontSection({ word, settings, change }: EditedWord) {
  const { t } = useTranslation()
  const { fonts } = useFontList()
  const missingFont = useMissingFont(word)
  const key = wordFaceKey(settings)
  // True while the edited face is still the word's own. Only then does the missing font concern
  // what the picker shows.
  const isSaved = key === wordFaceKey(word)
  // The field may be absent, which counts as no missing characters.
  const { fontFamily, missingChars = [] } = word
  // Text for the picker when it can't show the word's face: the font's name as not installed, or
  // else the family as it was saved.
  const missing = missingFont
    ? t('app.textTab.nameNotInstalled', { name: missingFont.name })
    : t('app.textTab.fontfamilyAsSaved', { fontFamily })
  return (
    <LetteringSection id="font" label={t('app.newLetteringBlock.font')}>
      {isSaved && missingFont && <Note kind="warning">{missingFont.text}</Note>}
      {missingChars.length > 0 && (
        <Note kind="warning">
          {t('app.textTab.missingChars', {
            count: missingChars.length,
            fontFamily,
            chars: missingChars.join(' '),
          })}
        </Note>
      )}
      <FontPicker
        value={key}
        missing={isSaved ? missing : undefined}
        aside={<RefreshButton />}
        onPick={(face) => change(fontOf(face))}
      />
      <FontHints face={findFace(fonts, key)} heightMm={settings.heightMm} />
    </LetteringSection>
  )
}

/**
 * Disabled while a refresh runs, so that a second one can't be started from here.
 */
function RefreshButton() {
  const { t } = useTranslation()
  const { isRefreshing } = useFontList()
  return (
    <IconButton
      icon="again"
      label={t(isRefreshing ? 'app.textTab.refreshing' : 'app.textTab.refreshFonts')}
      tip={t('app.textTab.readComputerSFontsAgain')}
      disabled={isRefreshing}
      onClick={() => void refreshFonts()}
    />
  )
}
