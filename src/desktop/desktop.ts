import type { Channel } from '../bridge/channel'
import type { MenuSnapshotItem } from '../bridge/title-bar'
import type { MenuEntry } from './menu'

// What the main process asks of the desktop it runs on. A browser window stands behind it; only this folder knows.
// `createDesktop` (create-desktop.ts) makes one.

export interface DesktopOptions {
  version: string
  userDataFolder: string
  /** The bundled window: index.html and what it loads. */
  pageFolder: string
  /** Where the splash finds its picture. */
  resourcesFolder: string
  /** As it opens; `show` makes it as large as the screen. */
  windowSize: { width: number; height: number }
  log?(level: 'info' | 'warn' | 'error', message: string): void
}

export interface Desktop {
  /**
   * True for the first running copy of this user-data folder. Later starts get false, are told to the first
   * one with the files that they were to open, and should end. If that answers false, because it ends itself, they wait for its
   * place.
   */
  acquireSingleInstance(
    onSecondStart: (files: readonly string[]) => boolean,
    files?: readonly string[],
  ): Promise<boolean>
  /** Begins what takes longest when a window opens, before it is known what it shows. `openWindow` goes on from there. */
  startWindow(): void
  /** One window at a time; after it has closed, another may be opened. */
  openWindow(options: WindowOptions): Promise<DesktopWindow>

  /** The window's title bar draws the menu on every system; the accelerators work without it. */
  setMenu(entries: MenuEntry[]): void
  menuSnapshot(): MenuSnapshotItem[]
  /** Runs an item of the snapshot; ignored when another item stands at its path now. */
  clickMenu(path: number[], label: string): void

  // Drawn by the desktop over whatever the window shows, the splash included, one after another.
  messageBox(options: MessageBoxOptions): Promise<{ response: number }>
  chooseFile(options: OpenFileOptions): Promise<string | null>
  chooseFiles(options: OpenFileOptions): Promise<string[]>
  chooseFolder(options: FileDialogOptions): Promise<string | null>
  chooseSavePath(options: SaveFileOptions): Promise<string | null>
  /**
   * Another design, a question or a dialog is on its way: until `coming` settles, keys are not for what the window shows.
   * A file dialog gets them when it opens, and the design that is in front at the end the rest.
   */
  holdKeys(coming: Promise<unknown>): void

  /** Opens an "https:" or "mailto:" address in the system's browser or mail program; rejects any other. */
  openLink(address: string): Promise<void>
  openFolder(path: string): Promise<void>
  revealFile(path: string): Promise<void>
  moveToBin(path: string): Promise<void>
  /** Ends the window and every resource of the desktop. */
  close(): Promise<void>
}

export interface WindowOptions {
  title: string
  minWidth: number
  minHeight: number
  /** The page wanted to leave the application or open a window. That was refused; here is where it wanted to go. */
  onLink(address: string): void
  /** The user asks to close. True lets the window go; false keeps it. Not asked again while it is being answered. */
  onCloseRequest(): Promise<boolean>
  onClosed(): void
  /** A page speaks through the channel, before its own code runs. Called again after every reload. */
  onPage(channel: Channel): void
  /** The page has loaded and painted. Called again after every reload. */
  onPageReady(): void
  /**
   * The page died. Unless `reloadPage` is called before this returns, it stays away; a window that died with its
   * page then counts as closed.
   */
  onPageGone(reason: string, exitCode: number): void
  onUnresponsive(): void
}

/** A window opens with the splash; the page loads behind it. */
export interface DesktopWindow {
  /** Takes the splash away, maximises the window and shows the page. */
  show(): Promise<void>
  /** Brings the window to the front, restored when it was minimised. */
  focus(): Promise<void>
  setTitle(title: string): void
  /** Zooms the whole interface; the page applies its stored factor itself when it loads. */
  setZoom(factor: number): void
  /** Colours of the frame, where the system lets the window choose them. */
  setFrameColours(background: string, symbols: string): void
  reloadPage(): Promise<void>
  /** Closes the window without asking. */
  close(): Promise<void>
}

export interface FileFilter {
  name: string
  /** Without the full stop; "*" stands for all files. */
  extensions: string[]
}

export interface FileDialogOptions {
  /** What is chosen. Dialogs with the same subject open in the folder of their last choice. */
  subject: string
  /** Where the first of them opens. */
  firstFolder?: string
  title?: string
  /** A folder that is shown whatever was chosen last, or a file whose name is suggested. */
  defaultPath?: string
  buttonLabel?: string
}

export interface OpenFileOptions extends FileDialogOptions {
  filters?: FileFilter[]
  /** Told where a folder has none of the wanted files, but these. */
  otherFiles?: OtherFiles[]
}

/** Files that are not opened here, and a sentence that says how they are. */
export interface OtherFiles {
  extensions: string[]
  hint: string
}

/** The path gets the extension of the chosen filter when it has none of that filter's. */
export interface SaveFileOptions extends FileDialogOptions {
  filters?: FileFilter[]
  /** The place of the filter that is chosen at first. */
  filter?: number
  /** It becomes a file of its own: no name is suggested that another has. */
  isNewFile?: boolean
  /** A folder where the user wouldn't find it again: only who goes there saves there. */
  notIn?: string
}

export interface MessageBoxOptions {
  type?: 'none' | 'info' | 'error' | 'warning' | 'question'
  title?: string
  message: string
  detail?: string
  buttons?: string[]
  defaultId?: number
  /** What Escape answers. */
  cancelId?: number
}
