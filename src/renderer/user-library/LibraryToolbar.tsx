import { useTranslation } from '../localisation'
import { getUiZoom } from '../theme/ui-zoom'
import { Button, IconButton, Segments, Select, Slider, TextField } from '../ui'
import { FormatFilter } from './FormatFilter'
import { createFolder, kindName } from './library-changes'
import { segments } from './places'
import type { Sorting } from './shown-files'
import styles from './UserLibraryScreen.module.css'
import type { Library } from './use-library'

/** How the cards look; it stays while the screen is open. */
export interface CardsLook {
  readonly isList: boolean
  readonly cardWidth: number
}

const CARD_WIDTHS = { least: 96, most: 280 }

/** A wide window has room for larger pictures. */
export const firstCardWidth = (): number => (window.innerWidth / getUiZoom() < 1800 ? 148 : 190)

const SORTING_TEXTS: Record<Sorting, string> = {
  name: 'library.sortName',
  newest: 'library.sortNewest',
  oldest: 'library.sortOldest',
  size: 'library.sortSize',
}

interface LibraryToolbarProps {
  library: Library
  look: CardsLook
  onLook: (look: CardsLook) => void
}

export function LibraryToolbar({ library, look, onLook }: LibraryToolbarProps) {
  const { t } = useTranslation()
  const { kind, places, query, sorting, back, forward } = library
  return (
    <div className={styles.toolbar}>
      <IconButton icon="chevronLeft" label={t('library.back')} disabled={!back} onClick={() => back?.()} />
      <IconButton
        icon="chevronRight"
        label={t('library.forward')}
        disabled={!forward}
        onClick={() => forward?.()}
      />
      <Way library={library} />
      <TextField
        label={t('library.searchPlaceholder')}
        placeholder={t('library.searchPlaceholder')}
        className={styles.search}
        icon="search"
        clearLabel={t('library.clear')}
        value={query}
        onChange={(query) => library.change({ query })}
      />
      <FormatFilter library={library} />
      <Select
        label={t('library.sortTip')}
        tip={t('library.sortTip')}
        options={(Object.keys(SORTING_TEXTS) as Sorting[]).map((value) => ({
          value,
          label: t(SORTING_TEXTS[value]),
        }))}
        value={sorting}
        onChange={library.setSorting}
      />
      <Segments
        label={t('library.viewLabel')}
        options={[
          { value: false, label: t('library.gridView'), picture: GRID, iconOnly: true },
          { value: true, label: t('library.listView'), picture: LIST, iconOnly: true },
        ]}
        value={look.isList}
        onChange={(isList) => onLook({ ...look, isList })}
      />
      <div className={styles.size}>
        <Slider
          label={t('library.cardSize')}
          tip={t('library.cardSize')}
          min={CARD_WIDTHS.least}
          max={CARD_WIDTHS.most}
          disabled={look.isList}
          value={look.cardWidth}
          onMove={(cardWidth) => onLook({ ...look, cardWidth })}
        />
      </div>
      <Button
        icon="folder"
        tip={t('library.newFolderTip')}
        disabled={library.isSearching}
        onClick={() => library.run(createFolder(kind, places.at), 'library.newFolderError')}
      >
        {t('library.newFolder')}
      </Button>
      <IconButton
        icon="again"
        label={t('library.refresh')}
        tip={t('library.refreshTip')}
        onClick={() => library.refresh()}
      />
    </div>
  )
}

/** The folders above the one that is shown, each a way back to it. */
function Way({ library }: { library: Library }) {
  const names = segments(library.places.at)
  const steps = ['', ...names].map((_, depth) => names.slice(0, depth).join('/'))
  return (
    <nav className={styles.way}>
      {steps.map((folder, depth) => (
        <button
          key={folder}
          type="button"
          aria-current={depth === names.length ? 'location' : undefined}
          onClick={() => library.enter(folder)}
        >
          {names[depth - 1] ?? kindName(library.kind)}
        </button>
      ))}
    </nav>
  )
}

const GRID = (
  <svg viewBox="0 0 16 16" width={16} height={16} fill="none" stroke="currentColor" aria-hidden>
    <path d="M2.5 2.5h4.5v4.5H2.5ZM9 2.5h4.5v4.5H9ZM2.5 9h4.5v4.5H2.5ZM9 9h4.5v4.5H9Z" />
  </svg>
)
const LIST = (
  <svg viewBox="0 0 16 16" width={16} height={16} fill="none" stroke="currentColor" aria-hidden>
    <path d="M2.5 4h1.5M6.5 4h7M2.5 8h1.5M6.5 8h7M2.5 12h1.5M6.5 12h7" />
  </svg>
)
