import type { KeyboardEvent } from 'react'
import { LearnLink } from '../../help/LearnLink'
import { useTranslation } from '../../localisation'
import { classes, IconButton, TextField, tipAttributes } from '../../ui'
import styles from './LibraryPanel.module.css'
import type { Tray } from './use-tray'

interface LibraryHeadProps {
  tray: Tray
  /** How many shapes there are, or were found. */
  count: string
  query: string
  onQuery: (query: string) => void
  /** Hears the keys of the search that aren't its own. */
  onSearchKey: (event: KeyboardEvent<HTMLElement>) => void
  onFoldAll: (isOpen: boolean) => void
  onClose: () => void
}

/** The floating tray is moved by it. */
export function LibraryHead({
  tray,
  count,
  query,
  onQuery,
  onSearchKey,
  onFoldAll,
  onClose,
}: LibraryHeadProps) {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.shapeLibraryPopover.${key}`)
  const isFloating = tray.floats !== null
  return (
    <div
      className={classes(styles.head, isFloating && styles.movable)}
      {...(isFloating && { ...tray.head, ...tipAttributes({ tip: text('dragMoveTray') }) })}
    >
      <h2>{text('designElements')}</h2>
      <LearnLink id="shapeLibrary" compact />
      <span className={styles.count} aria-live="polite">
        {count}
      </span>
      <TextField
        data-first-focus
        size="small"
        icon="search"
        className={styles.search}
        label={text('filterDesignElements')}
        placeholder={text('search')}
        value={query}
        onChange={onQuery}
        onKeyDown={(event) => {
          if (event.key !== 'Escape') return onSearchKey(event)
          event.preventDefault()
          if (query) onQuery('')
          else onClose()
        }}
      />
      <div className={styles.buttons}>
        <IconButton
          size="small"
          icon="plus"
          label={text('expandAllGroups')}
          tip={text('expandEveryGroupSection')}
          onClick={() => onFoldAll(true)}
        />
        <IconButton
          size="small"
          icon="dash"
          label={text('collapseAllGroups')}
          tip={text('collapseEveryGroupSection')}
          onClick={() => onFoldAll(false)}
        />
        <IconButton
          size="small"
          icon="pin"
          label={text(isFloating ? 'dockTrayBackUnderRibbon' : 'popLibraryOutIntoFloating')}
          tip={text(isFloating ? 'dockBackUnderButton' : 'popOutFloatingTrayStays')}
          pressed={isFloating}
          onClick={tray.pop}
        />
        <IconButton
          size="small"
          icon="close"
          label={text('closeDesignElementsLibraryEsc')}
          onClick={onClose}
        />
      </div>
    </div>
  )
}
