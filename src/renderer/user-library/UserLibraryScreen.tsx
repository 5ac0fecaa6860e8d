import { useState } from 'react'
import type { LibraryFile, LibraryKind, LibraryUse } from '../../bridge/user-library'
import { useDesign } from '../document/open-designs'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { Button, IconButton, Notice, Screen, ScreenSubtitle, Segments } from '../ui'
import { Cards } from './cards/Cards'
import type { Deletion } from './deletions'
import { InfoPanel } from './InfoPanel'
import { type CardsLook, firstCardWidth, LibraryToolbar } from './LibraryToolbar'
import { kindName, moveToBin } from './library-changes'
import { DeleteQuestion, PlaceQuestion } from './questions'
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
  const [placed, setPlaced] = useState<LibraryFile | null>(null)
  const hasObjects = useDesign(({ shapes }) => shapes.length > 0)

  const { kind, primary, selection, note } = library
  const isDesigns = kind === 'designs'
  const chosen = selection.files.size > 1 ? undefined : primary
  const add = (file: LibraryFile) =>
    isDesigns && hasObjects ? setPlaced(file) : void library.use(file, 'add')
  const takeChosen = (how: LibraryUse) => () =>
    chosen && (how === 'add' ? add(chosen) : library.use(chosen, how))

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
            tip={t(isDesigns ? 'library.secondaryTipDesigns' : 'library.secondaryTipTemplates')}
            onClick={takeChosen('open')}
          >
            {t(isDesigns ? 'library.openAsNewDesign' : 'library.newDesignFromTemplate')}
          </Button>
          <Button
            size="large"
            look="primary"
            disabled={!chosen}
            tip={t(isDesigns ? 'library.primaryTipDesigns' : 'library.primaryTipTemplates')}
            onClick={takeChosen('add')}
          >
            {t('library.addToDesign')}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <LibraryToolbar library={library} look={look} onLook={setLook} />
        <div className={styles.middle}>
          {note && (
            <Notice kind={note.kind} className={styles.note} onClose={() => library.change({ note: null })}>
              {note.text}
            </Notice>
          )}
          <Cards
            key={`${kind}/${library.places.at}`}
            library={library}
            {...look}
            action={t('library.addToDesign')}
            onUse={add}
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
      {placed && (
        <PlaceQuestion
          file={placed}
          onClose={() => setPlaced(null)}
          onChoose={(how) => library.use(placed, how)}
        />
      )}
    </Screen>
  )
}
