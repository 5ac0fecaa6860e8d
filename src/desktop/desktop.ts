import type { Channel } from '../bridge/channel'
import type { MenuEntry } from './menu'

// What the main process asks of the desktop it runs on. A browser window stands behind it; only this folder knows.

export interface DesktopOptions {
  userDataFolder: string
  /** The bundled window: index.html and what it loads. */
  pageFolder: string
  splashPage: string
  headless?: boolean
}

export interface Desktop {
  /** True for the first running copy. Later starts of the application are reported to it and end. */
  acquireSingleInstance(onSecondStart: () => void): Promise<boolean>
  openWindow(options: WindowOptions): Promise<DesktopWindow>
  setMenu(entries: MenuEntry[]): void
  messageBox(options: MessageBoxOptions): Promise<{ response: number }>
  chooseFile(options: OpenFileOptions): Promise<string | null>
  chooseFiles(options: OpenFileOptions): Promise<string[]>
  chooseFolder(options: {
    title?: string
    defaultPath?: string
    buttonLabel?: string
  }): Promise<string | null>
  chooseSavePath(options: SaveFileOptions): Promise<string | null>
  openLink(address: string): Promise<void>
  openFolder(path: string): Promise<void>
  revealFile(path: string): Promise<void>
  moveToBin(path: string): Promise<void>
  /** Ends the browser and every resource of the desktop. */
  close(): Promise<void>
}

export interface WindowOptions {
  title: string
  width: number
  height: number
  minWidth: number
  minHeight: number
  /** The page that answers links outside itself; every other navigation is refused. */
  onLink(address: string): void
  /** The user asks to close. True lets the window go; false keeps it. */
  onCloseRequest(): Promise<boolean>
  onClosed(): void
  /** A page has loaded and speaks through the channel. Called again after every reload. */
  onPage(channel: Channel): void
  onPageGone(reason: string, exitCode: number): void
  onUnresponsive(): void
}

export interface DesktopWindow {
  maximise(): Promise<void>
  restore(): Promise<void>
  focus(): Promise<void>
  isMinimised(): Promise<boolean>
  setTitle(title: string): void
  reloadPage(): Promise<void>
  close(): Promise<void>
}

export interface FileFilter {
  name: string
  /** Without the full stop; "*" stands for all files. */
  extensions: string[]
}

export interface OpenFileOptions {
  title?: string
  defaultPath?: string
  buttonLabel?: string
  filters?: FileFilter[]
}

export interface SaveFileOptions extends OpenFileOptions {}

export interface MessageBoxOptions {
  type?: 'none' | 'info' | 'error' | 'warning' | 'question'
  title?: string
  message: string
  detail?: string
  buttons?: string[]
  defaultId?: number
  cancelId?: number
}
