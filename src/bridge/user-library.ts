import { request } from './operation'

/** Where the user keeps machine files and templates. Design files are suggested beside the templates. */
export interface LibraryFolders {
  designsFolder: string
  templatesFolder: string
}

export const userLibraryOperations = {
  userLibraryFolders: request<() => LibraryFolders>(),
}
