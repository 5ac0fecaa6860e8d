// What the desktop tells its page script about a dialog, and what comes back.
import type { FileFilter, OtherFiles } from '../desktop'

export interface MessageRequest {
  kind: 'message'
  id: number
  type: 'info' | 'error' | 'warning' | 'question'
  title: string
  message: string
  detail: string
  buttons: string[]
  defaultId: number
  cancelId: number
}

/** What the user is to choose: a file that exists, several, a folder, or the name of a file to write. */
export type FileDialogPurpose = 'file' | 'files' | 'folder' | 'save'

export interface FileRequest {
  kind: 'files'
  id: number
  purpose: FileDialogPurpose
  title: string
  buttonLabel: string
  /** Each with the words for a folder that has none of its files. */
  filters: (FileFilter & { noneHere: string })[]
  /** The place of the one that is chosen at first. */
  filter: number
  otherFiles: OtherFiles[]
  /** The file that is suggested: its name for saving, or the one to mark in the list. */
  fileName: string
  places: Place[]
  folder: FolderView
  texts: Record<string, string>
}

export type DialogRequest = MessageRequest | FileRequest

export interface Place {
  name: string
  path: string
  icon: 'home' | 'desktop' | 'documents' | 'downloads' | 'pictures' | 'computer' | 'drive'
}

export interface FolderView {
  path: string
  /** From the root down to the folder itself. */
  trail: { name: string; path: string }[]
  entries: FolderEntry[]
}

export interface FolderEntry {
  name: string
  isFolder: boolean
  size: number
  /** The size as it is written; empty for a folder. */
  sizeText: string
  /** Milliseconds since 1970. */
  modified: number
}

/** `problem` says in the user's words why something can't be done. */
export type FolderAnswer = { folder: FolderView } | { problem: string }

export interface FileChoice {
  folder: string
  /** Names in the folder, or one name or path that the user typed. */
  names: string[]
  /** The place of the chosen filter. */
  filter: number
  /** The user agrees to replace the file of that name. */
  mayReplace: boolean
}

/** The dialog is done, shows another folder, or asks in these words whether to replace a file. */
export type FileChoiceAnswer =
  { done: true } | { folder: FolderView } | { replace: string } | { problem: string }
