import { useState } from 'react'
import type { LibraryKind } from '../../bridge/user-library'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { Button, IconButton, Notice, Screen, ScreenSubtitle, Segments } from '../ui'
import { Cards } from './cards/Cards'
import { DeleteQuestion } from './DeleteQuestion'
import type { Deletion } from './deletions'
import { InfoPanel } from './InfoPanel'
import { type CardsLook, firstCardWidth, LibraryToolbar } from './LibraryToolbar'
import { kindName, moveToBin } from './library-changes'
import { SaveRow } from './SaveRow'
import styles from './UserLibraryScreen.module.css'
import { useLibrary } from './use-library'

const KINDS: readonly LibraryKind[] = ['designs', 'templates']

/** The user's own designs and templates. */
export function UserLibraryScreen({ kind: firstKind, onClose }: { kind: LibraryKind; onClose: () => void }) {
  const { t } = useTranslation()
  useHelpContext('library')
  const library = useLibrary(firstKind, onClose)
  const [look, setLook] = useState<CardsLook>(() => ({ isList: false, cardWidth: firstCardWidth() }))
  const [isWhole, setIsWhole] = useState(false)
  const [deletion, setDeletion] = useState<Deletion | null>(null)

  const { kind, primary, selection, note } = library
  const isDesigns = kind === 'designs'
  const chosen = selection.files.size > 1 ? undefined : primary
  const open = t(isDesigns ? 'library.openAsNewDesign' : 'library.open')

  return (
    <Screen
      framed={!isWhole}
      title={t('library.title')}
      icon="libraryDesigns"
      onClose={onClose}
      tools={
        <>
          <Segments
            label={t('library.title')}
            options={KINDS.map((value) => ({ value, label: kindName(value) }))}
            value={kind}
            onChange={library.showKind}
          />
          <ScreenSubtitle>
            {t(isDesigns ? 'library.subtitleDesigns' : 'library.subtitleTemplates')}
          </ScreenSubtitle>
          <LearnLink id="library" />
          <IconButton
            size="large"
            icon={isWhole ? 'restore' : 'maximise'}
            label={t(isWhole ? 'library.restoreWindow' : 'library.maximiseWindow')}
            onClick={() => setIsWhole(!isWhole)}
          />
        </>
      }
      aside={
        <div className={styles.foot}>
          <SaveRow library={library} />
        </div>
      }
      actions={
        <>
          <Button
            size="large"
            disabled={!chosen}
            tip={t(isDesigns ? 'library.addTipDesigns' : 'library.addTipTemplates')}
            onClick={() => chosen && library.use(chosen, 'add')}
          >
            {t('library.addToDesign')}
          </Button>
          <Button
            size="large"
            look="primary"
            disabled={!chosen}
            tip={t(isDesigns ? 'library.openTipDesigns' : 'library.openTipTemplates')}
            onClick={() => chosen && library.use(chosen, 'open')}
          >
            {open}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <LibraryToolbar library={library} look={look} onLook={setLook} />
        <div className={styles.middle}>
          {library.isAdding && <Notice className={styles.note}>{t('library.working')}</Notice>}
          {note && (
            <Notice kind={note.kind} className={styles.note} onClose={() => library.change({ note: null })}>
              {note.text}
            </Notice>
          )}
          <Cards
            key={`${kind}/${library.places.at}`}
            library={library}
            {...look}
            action={open}
            onUse={(file) => library.use(file, 'open')}
            onDelete={setDeletion}
          />
          {library.isTruncated && (
            <p className={styles.truncated}>
              {t('library.truncated', { n: library.files.length, count: library.files.length })}
            </p>
          )}
        </div>
        <InfoPanel library={library} />
      </div>
      {deletion && (
        <DeleteQuestion
          deletion={deletion}
          onClose={() => setDeletion(null)}
          onAgree={() => library.run(moveToBin(kind, deletion.paths, deletion.name), 'library.readError')}
        />
      )}
    </Screen>
  )
}
