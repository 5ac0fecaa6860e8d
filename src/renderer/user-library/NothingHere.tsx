import { useTranslation } from '../localisation'
import { EmptyState } from '../ui'
import styles from './cards/Cards.module.css'
import { kindName } from './library-changes'
import type { Library } from './use-library'

/** What stands in the place of the cards while there are none. */
export function NothingHere({ library }: { library: Library }) {
  const { t } = useTranslation()
  const { kind, query, isSearching, isReading, isUnread, isEmpty } = library
  if (isReading) {
    return (
      <div className={styles.reading}>
        <EmptyState title={t(isSearching ? 'library.searching' : 'library.readingFolder')} />
      </div>
    )
  }
  // The line above the cards says why.
  if (isUnread) return null
  if (!isEmpty) return <EmptyState icon="search" title={t('library.noFilterMatch')} />
  if (isSearching) return <EmptyState icon="search" title={t('library.noMatch', { query: query.trim() })} />
  const isDesigns = kind === 'designs'
  return (
    <EmptyState
      icon={isDesigns ? 'libraryDesigns' : 'template'}
      title={t('library.nothingYet', { kind: kindName(kind) })}
    >
      {t(isDesigns ? 'library.dropTextDesigns' : 'library.dropTextTemplates')}.{' '}
      {t(isDesigns ? 'library.dropHintDesigns' : 'library.dropHintTemplates')}
    </EmptyState>
  )
}
