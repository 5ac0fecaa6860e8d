import { type KeyboardEvent, type MouseEvent, useState } from 'react'
import type { LibraryFile } from '../../../bridge/user-library'
import { useTranslation } from '../../localisation'
import type { MenuEntry } from '../../ui'
import { type Deletion, deletionOfFile, deletionOfFolders, deletionOfMany } from '../deletions'
import { rename } from '../library-changes'
import { aimAtFolder, isAdding, onlyFile, pressFile, toggleFolder } from '../selection'
import type { Library } from '../use-library'
import { type Card, cardKey, isFolder } from './card'

export interface CardDeeds {
  /** What a double click on a file does. */
  readonly onUse: (file: LibraryFile) => void
  readonly onDelete: (deletion: Deletion) => void
}

/** What a press, a key or the menu of a card does. */
export function useCardActions(library: Library, { onUse, onDelete }: CardDeeds) {
  const { t } = useTranslation()
  const { kind, folders, files, selection, select, root = '' } = library
  const [renamed, setRenamed] = useState<string | null>(null)

  const aimAt = (card: Card) => {
    const aimed = isFolder(card) ? aimAtFolder(selection, card.rel) : onlyFile(card.path)
    select(aimed)
    return aimed
  }
  const remove = async (card: Card) => {
    const chosen = aimAt(card).folders
    onDelete(
      isFolder(card)
        ? await deletionOfFolders(
            kind,
            root,
            folders.filter(({ rel }) => chosen.has(rel)),
          )
        : deletionOfFile(card),
    )
  }
  /** The key takes all that is chosen and seen; a menu belongs to the file that it was opened on. */
  const removeChosen = (card: Card) => {
    const chosenFiles = files.filter(({ path }) => selection.files.has(path))
    const chosenFolders = folders.filter(({ rel }) => selection.folders.has(rel))
    const chosen = [...chosenFolders, ...chosenFiles]
    if (chosen.length > 1 && chosen.includes(card)) onDelete(deletionOfMany(root, chosenFiles, chosenFolders))
    else void remove(card)
  }
  const open = (card: Card) => (isFolder(card) ? library.enter(card.rel) : onUse(card))
  const paths = () => files.map(({ path }) => path)

  return {
    renamed,
    aimAt,
    press(card: Card, event: MouseEvent | KeyboardEvent) {
      if (!isFolder(card)) select(pressFile(selection, card.path, event, paths()))
      else if (isAdding(event)) select(toggleFolder(selection, card.rel))
      else library.enter(card.rel)
    },
    finishName(card: Card, name: string | null) {
      setRenamed(null)
      if (name === null) return
      const path = isFolder(card) ? `${root}/${card.rel}` : card.path
      void library.run(rename(kind, path, name, isFolder(card)), 'library.renameError')
    },
    /** Whether the key does something. */
    pressKey(card: Card, key: string): boolean {
      if (key === 'Enter') open(card)
      else if (key === 'F2') setRenamed(cardKey(card))
      else if (key === 'Delete') removeChosen(card)
      else return false
      return true
    },
    entries: (card: Card): MenuEntry[] => [
      {
        label: t('library.rename'),
        icon: 'pencil',
        keys: 'F2',
        onChoose: () => setRenamed(cardKey(card)),
      },
      {
        label: t(isFolder(card) ? 'library.deleteFolder' : 'library.deleteItem'),
        icon: 'bin',
        keys: 'Delete',
        danger: true,
        onChoose: () => void remove(card),
      },
    ],
  }
}
