/*
 * Queues the message boxes and file choices that are asked for, hands the open one to the page as
 * a plain record, and settles the caller's promise when the answer comes back. A request waits in
 * `queue` until the one before it is over, so `open` holds one dialog at most. Message boxes end
 * through `answer` with a button's index. File dialogs end when the `FileDialog` from `filesOf`
 * passes its paths to `settle`, or through `answer` as a cancel. Either way `put(null)` clears the
 * page before the caller goes on.
 */
import path from 'node:path'
import type { Desktop, FileFilter, MessageBoxOptions, OpenFileOptions, SaveFileOptions } from '../desktop'
import { userFolders } from '../system/folders'
import type { DialogRequest, FileDialogPurpose } from './dialog-records'
import { type FileDialog, fileDialog, firstReadable, listedKinds, startOf } from './file-dialog'
import { freeFileName } from './file-names'
import { lastFolders } from './last-folders'
import { readPlaces } from './places'
import { type DesktopText, desktopText, fileDialogTexts } from './texts'

type DialogFunctions = Pick<
  Desktop,
  'messageBox' | 'chooseFile' | 'chooseFiles' | 'chooseFolder' | 'chooseSavePath' | 'holdKeys'
>

interface OpenDialog {
  request: DialogRequest
  /** Only for file dialogs: what the page may do on the disk while it is open. */
  files: FileDialog | null
  answer(button: number): void
}

const CLOSED = -1

const TITLES: Record<FileDialogPurpose, DesktopText> = {
  file: 'openTitle',
  files: 'openTitle',
  folder: 'folderTitle',
  save: 'saveTitle',
}
const BUTTONS: Record<FileDialogPurpose, DesktopText> = {
  file: 'open',
  files: 'open',
  folder: 'choose',
  save: 'save',
}

const noneHere = ({ name: kind, extensions }: FileFilter): string =>
  extensions.includes('*') ? desktopText('emptyFolder') : desktopText('noneOfKind', { kind })

/**
 * The dialogs that the desktop draws, one after another. They live here and not in the page, so that a page that is
 * loaded again goes on with the dialog that it showed.
 */
export class Dialogs {
  private open: OpenDialog | null = null
  private queue: Promise<unknown> = Promise.resolve()
  private lastId = 0
  /** How much is on its way that the keys wait for. */
  private awaited = 0
  private readonly lastFolders

  constructor(
    userDataFolder: string,
    private readonly draw: (request: DialogRequest | null) => void,
    private readonly tellHeld: (isHeld: boolean) => void,
  ) {
    this.lastFolders = lastFolders(userDataFolder)
  }

  get current(): DialogRequest | null {
    return this.open?.request ?? null
  }

  answer(id: number, button: number) {
    // An answer may come late or twice; by then the dialog is closed or another id is open, and
    // nothing happens.
    if (this.open?.request.id === id) this.open.answer(button)
  }

  /** The files of the dialog of this id; nothing is read or written for a dialog that is not open. */
  filesOf(id: number): FileDialog {
    const files = this.open?.request.id === id ? this.open.files : null
    if (!files) throw new Error('This dialog is not open.')
    return files
  }

  /** The window is gone: whoever waits is told that the user cancelled. */
  cancelAll() {
    this.open?.answer(CLOSED)
  }

  readonly functions: DialogFunctions = {
    messageBox: async (options) => {
      const response = await this.inTurn(() => this.showMessage(options))
      return { response }
    },
    chooseFile: async (options) => (await this.choose('file', options))[0] ?? null,
    chooseFiles: (options) => this.choose('files', options),
    chooseFolder: async (options) => (await this.choose('folder', options))[0] ?? null,
    chooseSavePath: async (options) => (await this.choose('save', options))[0] ?? null,
    holdKeys: (ready) => {
      // Only the steps from 0 to 1 and back are told: with two overlapping promises the count goes
      // 0, 1, 2, 1, 0, and `tellHeld` is called once with true and once with false.
      if (this.awaited++ === 0) this.tellHeld(true)
      const letGo = () => {
        if (--this.awaited === 0) this.tellHeld(false)
      }
      // Both outcomes let go; if success alone did, a rejected promise would keep the keys held
      // for good.
      ready.then(letGo, letGo)
    },
  }

  private inTurn<T>(show: () => Promise<T>): Promise<T> {
    const shown = this.queue.then(show)
    // The caller gets `shown` with its error, while the queue goes on from a copy that can't fail.
    // Otherwise one failed dialog would keep all later ones from being shown.
    this.queue = shown.catch(() => {})
    return shown
  }

  private showMessage(options: MessageBoxOptions): Promise<number> {
    const buttons = options.buttons?.length ? options.buttons : [desktopText('ok')]
    // If no cancel button is named, the last one counts: 2 for three buttons, 0 for the single OK.
    // Closing the box then gives the same number as pressing it.
    const cancelId = options.cancelId ?? buttons.length - 1
    return new Promise((resolve) => {
      this.put({
        request: {
          kind: 'message',
          id: ++this.lastId,
          type: !options.type || options.type === 'none' ? 'info' : options.type,
          title: options.title ?? '',
          message: options.message,
          detail: options.detail ?? '',
          buttons,
          defaultId: options.defaultId ?? 0,
          cancelId,
        },
        files: null,
        answer: (button) => {
          this.put(null)
          resolve(button === CLOSED ? cancelId : button)
        },
      })
    })
  }

  /** The folder may lie on a slow disk. */
  private choose(purpose: FileDialogPurpose, options: OpenFileOptions & SaveFileOptions): Promise<string[]> {
    const chosen = this.askForFiles(purpose, options)
    // The promise also covers the wait in the queue, so the keys are held from the call until the
    // user has chosen or cancelled.
    this.functions.holdKeys(chosen)
    return chosen
  }

  private askForFiles(
    purpose: FileDialogPurpose,
    options: OpenFileOptions & SaveFileOptions,
  ): Promise<string[]> {
    const {
      subject,
      firstFolder,
      notIn,
      defaultPath,
      title,
      buttonLabel,
      filters = [],
      otherFiles = [],
    } = options
    return this.inTurn(async () => {
      const { folder, fileName } = await startOf(defaultPath)
      const { documents, home } = userFolders()
      const last = this.lastFolders.of(subject)
      // The added separators make this compare whole folder names: with `notIn` "/data/app", the
      // last folder "/data/app/x" is out, but "/data/app-old" is not.
      const isOut = last && notIn && `${last}${path.sep}`.startsWith(`${notIn}${path.sep}`)
      const start = await firstReadable(
        [folder, isOut ? null : last, firstFolder, documents, home],
        listedKinds(purpose, filters),
      )
      // Names of folders count as taken too, as `entries` holds both.
      const taken = options.isNewFile ? start.entries.map(({ name }) => name) : []
      const suggested = freeFileName(fileName, taken)
      const places = await readPlaces()
      return new Promise<string[]>((resolve) => {
        const settle = (paths: string[]) => {
          this.put(null)
          const [chosen] = paths
          // A cancel brings no path and leaves the remembered folder as it was. Of several files,
          // the first decides.
          if (chosen) this.lastFolders.remember(subject, purpose === 'folder' ? chosen : path.dirname(chosen))
          resolve(paths)
        }
        this.put({
          request: {
            kind: 'files',
            id: ++this.lastId,
            purpose,
            title: title ?? desktopText(TITLES[purpose]),
            buttonLabel: buttonLabel ?? desktopText(BUTTONS[purpose]),
            filters: (filters.length ? filters : [{ name: desktopText('allFiles'), extensions: ['*'] }]).map(
              (filter) => ({ ...filter, noneHere: noneHere(filter) }),
            ),
            filter: options.filter ?? 0,
            otherFiles,
            fileName: suggested,
            places,
            folder: start,
            texts: fileDialogTexts(),
          },
          files: fileDialog(purpose, filters, settle),
          // The button's number doesn't matter here: the empty list becomes [] for `chooseFiles`
          // and null for the other choosers.
          answer: () => settle([]),
        })
      })
    })
  }

  private put(dialog: OpenDialog | null) {
    // `current` reads `open`, so this comes first, or the page would be sent the previous state.
    this.open = dialog
    this.draw(this.current)
  }
}
