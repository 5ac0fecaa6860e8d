import type { LibraryFile, LibraryFolder } from '../../../bridge/user-library'

/** What lies in a place of the library. */
export type Card = LibraryFile | LibraryFolder

export const isFolder = (card: Card): card is LibraryFolder => 'rel' in card

/** As the selection names it. */
export const cardKey = (card: Card): string => (isFolder(card) ? card.rel : card.path)
