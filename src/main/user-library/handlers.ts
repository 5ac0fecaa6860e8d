import type { Handlers } from '../../bridge/operation'
import type { userLibraryOperations } from '../../bridge/user-library'
import { libraryFolders } from './library-folders'

export const userLibraryHandlers: Handlers<typeof userLibraryOperations> = {
  userLibraryFolders: libraryFolders,
}
