import { notice, request } from './operation'

/** Machine files, or design files that new designs begin with. */
export type LibraryKind = 'designs' | 'templates'

/** Where the user keeps machine files and templates. Design files are suggested beside the templates. */
export interface LibraryFolders {
  designsFolder: string
  templatesFolder: string
}

export interface LibraryFile {
  path: string
  /** Without the extension. */
  name: string
  /** In lower case, without the full stop. */
  ext: string
  /** Where it lies in the library; empty at the top. */
  folder: string
  sizeBytes: number
  modifiedMs: number
}

export interface LibraryFolder {
  name: string
  /** Its place in the library. */
  rel: string
  /** How many files of the library's kind lie in it, at any depth. */
  files: number
}

/** `truncated` when there are more files than a listing holds. */
export interface LibraryListing {
  items: LibraryFile[]
  truncated: boolean
}

export interface LibraryFolderListing extends LibraryListing {
  dirs: LibraryFolder[]
}

/** What a template holds. */
export interface TemplateFacts {
  objects: number
  texts: number
  /** In the order in which they are first sewn. */
  colors: string[]
  /** Missing for a design without objects. */
  widthMm?: number
  heightMm?: number
  frame: string
  designName?: string
  notes?: string
}

/** Without an error, the caller says in its own words that it failed. */
type Refused = { ok: false; error?: string }

/** The open design takes the file in, or it is opened in a tab of its own. */
export type LibraryUse = 'add' | 'open'

export const userLibraryOperations = {
  /** With the name under which the design in front would be saved. */
  userLibraryFolders: request<() => LibraryFolders & { suggestedName: string }>(),
  /** The user chooses another folder for a library. Nothing is moved. */
  userLibraryPickFolder: request<(kind: LibraryKind) => LibraryFolders>(),
  userLibraryList: request<(kind: LibraryKind) => LibraryListing>(),
  userLibraryListDir: request<(kind: LibraryKind, folder: string) => LibraryFolderListing>(),
  /** A data URL; null when there is no picture. The file may lie anywhere. */
  userLibraryThumbnail: request<(filePath: string) => string | null>(),
  /** Null for a machine file, and for a template that can't be read. */
  userLibraryInfo: request<(filePath: string) => TemplateFacts | null>(),
  /** Answers before the file is open; what fails then is told in a dialog. */
  userLibraryUse: request<(filePath: string, how: LibraryUse) => { ok: true } | Refused>(),
  userLibrarySaveTemplate: request<(name: string) => { ok: true; path: string } | Refused>(),
  userLibraryExportDesign:
    request<(name: string, format: string) => ({ ok: true } & LibraryExport) | Refused>(),
  /** Copies files and folders from elsewhere. The error tells why one could not be copied that belongs there. */
  userLibraryAddFiles:
    request<
      (
        kind: LibraryKind,
        paths: readonly string[],
        folder: string,
      ) => { copied: number; skipped: number; error?: string }
    >(),
  userLibraryNewFolder:
    request<
      (kind: LibraryKind, folder: string, name: string) => { ok: true; rel: string; name: string } | Refused
    >(),
  userLibraryMove:
    request<
      (kind: LibraryKind, paths: readonly string[], folder: string) => { moved: number; skipped: number }
    >(),
  userLibraryRename:
    request<(kind: LibraryKind, path: string, name: string) => { ok: true; path: string } | Refused>(),
  /** Moves a file or folder to the system's bin. */
  userLibraryDelete: request<(kind: LibraryKind, path: string) => { ok: true } | Refused>(),
  /** What would go with a folder; null when it isn't there. */
  userLibraryFolderStats:
    request<(kind: LibraryKind, folder: string) => { files: number; folders: number } | null>(),
  /** Shows a file or folder of the library in the system's file manager. */
  userLibraryReveal: notice<(path: string) => void>(),
}

export interface LibraryExport {
  path: string
  stitchCount: number
  colorCount: number
  /** Objects that could not be stitched. */
  skipped: number
  /** What will be other at the machine than expected, in sentences. */
  warnings: string[]
}
