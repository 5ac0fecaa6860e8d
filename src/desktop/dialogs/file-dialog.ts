/*
 * Does the disk work behind a file dialog: lists folders, creates new ones, and decides whether
 * what the user selected or typed ends the dialog. `choose` makes full paths of the names and
 * settles simple cases itself; the rest goes to `save` or `pick`. `chosen` is called in `done`
 * alone, so an answer with a folder, a question or a problem leaves the dialog open. No state is
 * kept between calls, and the disk is asked anew. `startOf` and `firstReadable` serve the time
 * before the dialog opens, when its first folder is sought.
 */
import { access, constants, mkdir, readdir, stat } from 'node:fs/promises'
import path from 'node:path'
import { lookAt } from '../../node/look-at'
import { DiskSilent } from '../../node/unless-silent'
import type { SaveFileOptions } from '../desktop'
import { userFolders } from '../system/folders'
import type {
  FileChoice,
  FileChoiceAnswer,
  FileDialogPurpose,
  FolderAnswer,
  FolderView,
} from './dialog-records'
import { fileNameFault, folderName, withExtension } from './file-names'
import { readFolder } from './read-folder'
import { desktopText } from './texts'

/** What an open file dialog does on the disk for the page that draws it. `chosen` ends it. */
export interface FileDialog {
  readFolder(folder: string): Promise<FolderAnswer>
  createFolder(parent: string, name: string): Promise<FolderAnswer>
  choose(choice: FileChoice): Promise<FileChoiceAnswer>
}

/** The endings of all files that a dialog may list. */
export const listedKinds = (
  purpose: FileDialogPurpose,
  filters: NonNullable<SaveFileOptions['filters']>,
): readonly string[] => {
  // A folder dialog still lists files, but they match no ending here, so their sizes aren't asked
  // for.
  if (purpose === 'folder') return []
  return filters.length ? filters.flatMap(({ extensions }) => extensions) : ['*']
}

export function fileDialog(
  purpose: FileDialogPurpose,
  filters: NonNullable<SaveFileOptions['filters']>,
  chosen: (paths: string[]) => void,
): FileDialog {
  const kinds = listedKinds(purpose, filters)
  const show = (folder: string) => showFolder(folder, kinds)
  const done = (paths: string[]): FileChoiceAnswer => {
    chosen(paths)
    return { done: true }
  }

  async function save(file: string, { filter, mayReplace }: FileChoice): Promise<FileChoiceAnswer> {
    const folder = path.dirname(file)
    // The name is judged before the disk is asked, and the folder before the file: "gone/rose"
    // leads to a message about "gone", not to a question about "rose".
    const fault = nameProblem(path.basename(file)) ?? (await writeProblem(folder))
    if (fault) return { problem: fault }
    // The extension is added before the lookup, because the question about replacing must concern
    // the file that will be written: with a "qndl" filter, "rose" is looked up as "rose.qndl".
    const target = await asSpelled(path.join(folder, withExtension(path.basename(file), filters, filter)))
    const kind = await kindOf(target)
    if (kind === 'folder') return show(target)
    // Once the user agrees, the choice has to come again with `mayReplace` set, and it goes
    // through the checks above a second time.
    if (kind === 'file' && !mayReplace) return { replace: said('replaceTitle', target) }
    return done([target])
  }

  /** One name may be typed: a folder to go to, a path, or a name without its extension. */
  async function pick(target: string, { filter }: FileChoice): Promise<FileChoiceAnswer> {
    // The name as typed goes first, so a folder "rose", or a file without an extension, is
    // preferred to "rose.qndl".
    const full = [
      target,
      path.join(path.dirname(target), withExtension(path.basename(target), filters, filter)),
    ]
    for (const typed of full) {
      const candidate = await asSpelled(typed)
      const kind = await kindOf(candidate)
      if (kind === 'folder') return show(candidate)
      if (kind === 'file') {
        return purpose === 'folder' ? { problem: said('notAFolder', candidate) } : done([candidate])
      }
    }
    return { problem: said('notFound', target) }
  }

  async function choose(choice: FileChoice): Promise<FileChoiceAnswer> {
    const targets = choice.names.map((name) => resolveTyped(choice.folder, name))
    // With nothing selected, a folder dialog takes the folder that it shows.
    if (purpose === 'folder' && !targets.length) return done([choice.folder])
    if (!targets.length) return { problem: '' }
    if (purpose === 'save') {
      return (await kindOf(targets[0])) === 'folder' ? show(targets[0]) : save(targets[0], choice)
    }
    if (targets.length === 1) {
      // An existing folder is the result in a folder dialog; in a file dialog the same path goes
      // to `pick`, which opens it.
      const isChosenFolder = purpose === 'folder' && (await kindOf(targets[0])) === 'folder'
      return isChosenFolder ? done(targets) : pick(targets[0], choice)
    }
    const files = []
    // Folders and names that have vanished are left out; there is a problem only if no file
    // remains, and it names the first target.
    for (const target of targets) if ((await kindOf(target)) === 'file') files.push(target)
    return files.length ? done(files) : { problem: said('notFound', targets[0]) }
  }

  return {
    // A relative path counts from the home folder. `orSilence` isn't needed, as `showFolder` turns
    // whatever the reading throws into a problem.
    readFolder: (folder) => show(resolveTyped(userFolders().home, folder)),
    createFolder: (parent, name) => orSilence(parent, createFolder(parent, folderName(name), kinds)),
    choose: (choice) => orSilence(choice.folder, choose(choice)),
  }
}

async function createFolder(parent: string, name: string, kinds: readonly string[]): Promise<FolderAnswer> {
  const fault = nameProblem(name)
  if (fault) return { problem: fault }
  const folder = path.join(parent, name)
  // A file of that name is in the way just as a folder is.
  if (await kindOf(folder)) return { problem: said('nameTaken', folder) }
  try {
    // Without the recursive option, `mkdir` fails if the name has been taken since the check
    // above, and the user is told so with the error's code.
    await lookAt(folder, () => mkdir(folder))
  } catch (error) {
    const reason = code(error)
    if (isForbidden(reason)) return { problem: said('writeForbidden', parent) }
    return { problem: desktopText('createFailed', { reason }) }
  }
  return showFolder(folder, kinds)
}

const orSilence = <T>(folder: string, answer: Promise<T>): Promise<T | { problem: string }> =>
  answer.catch((error) => {
    if (error instanceof DiskSilent) return { problem: said('folderSilent', folder) }
    // Errors other than a silent disk have no words for the user here and go on to the caller.
    throw error
  })

/** The folder, or what stands in the way in the user's words. */
async function showFolder(folder: string, kinds: readonly string[]): Promise<FolderAnswer> {
  try {
    return { folder: await readFolder(folder, kinds) }
  } catch (error) {
    const reason = code(error)
    if (reason === 'ENOENT') return { problem: said('folderGone', folder) }
    if (reason === 'ETIMEDOUT') return { problem: said('folderSilent', folder) }
    if (reason === 'ENOTDIR') return { problem: said('notAFolder', folder) }
    if (isForbidden(reason)) return { problem: said('folderForbidden', folder) }
    return { problem: desktopText('folderUnreadable', { name: shortName(folder), reason }) }
  }
}

/** The first of the folders that can be shown; the root at last. */
export async function firstReadable(
  folders: (string | null | undefined)[],
  kinds: readonly string[],
): Promise<FolderView> {
  for (const folder of folders) {
    // The order is the caller's order of preference. A folder that is gone or forbidden is
    // skipped, and its problem is dropped.
    const answer = folder ? await showFolder(path.resolve(folder), kinds) : null
    if (answer && 'folder' in answer) return answer.folder
  }
  // The root isn't read here, so this last resort can't fail; it shows an empty list.
  return { path: path.parse(process.cwd()).root, trail: [], entries: [] }
}

/** Splits a default path into the folder to show and the name to suggest. */
export async function startOf(
  defaultPath: string | undefined,
): Promise<{ folder?: string; fileName: string }> {
  // A bare name such as "rose.qndl" tells nothing about the place, so it is only suggested, and
  // the caller picks the folder.
  if (!defaultPath || !path.isAbsolute(defaultPath)) return { fileName: defaultPath ?? '' }
  const fileName = path.basename(defaultPath)
  try {
    if ((await kindOf(defaultPath)) === 'folder') return { folder: defaultPath, fileName: '' }
    // The file needn't exist: "/home/anna/rose.qndl" gives the folder "/home/anna" and the name
    // "rose.qndl" in either case.
    return { folder: path.dirname(defaultPath), fileName }
  } catch {
    // The disk doesn't answer: the file needs another place.
    return { fileName }
  }
}

/** "~/designs", an absolute path, or something in the folder that is shown. */
function resolveTyped(folder: string, name: string): string {
  // The tilde counts alone or before a slash; "~rose" stays an ordinary name. For "~/designs", the
  // remaining "/designs" is joined to the home folder.
  if (name === '~' || /^~[\\/]/.test(name)) return path.join(userFolders().home, name.slice(1))
  // "C:" alone would be whatever folder of the drive the application is in.
  if (path.sep === '\\' && /^[a-z]:$/i.test(name)) return `${name}\\`
  return path.resolve(folder, name)
}

/** An é may be one character or two: a file from another system is the one that looks as what was typed. */
async function asSpelled(target: string): Promise<string> {
  // An exact match wins and saves reading the whole folder.
  if (await kindOf(target)) return target
  const { dir, base } = path.parse(target)
  // A folder that can't be read counts as empty, so the typed spelling is kept and the caller
  // finds out what is wrong.
  const names = await lookAt(dir, () => readdir(dir).catch((): string[] => []))
  const found = names.find((name) => name.normalize('NFC') === base.normalize('NFC'))
  return found ? path.join(dir, found) : target
}

function nameProblem(name: string): string | null {
  const fault = fileNameFault(name)
  if (!fault) return name ? null : ''
  if (fault === 'hidden') return desktopText('nameHidden')
  if (fault === 'reserved') return desktopText('nameReserved', { name })
  return desktopText('nameForbidden', { name, characters: fault.characters })
}

async function writeProblem(folder: string): Promise<string | null> {
  if ((await kindOf(folder)) !== 'folder') return said('folderGone', folder)
  try {
    await lookAt(folder, () => access(folder, constants.W_OK))
    return null
  } catch (error) {
    // A silent disk says nothing about permissions, so this error is passed on and `orSilence`
    // puts it into words.
    if (error instanceof DiskSilent) throw error
    return said('writeForbidden', folder)
  }
}

/**
 * `stat` follows links: a link to a folder is a folder, and a broken one is nothing. Whatever
 * isn't a folder counts as a file, and any failure of `stat` gives null, not just a missing file.
 */
const kindOf = (target: string): Promise<'file' | 'folder' | null> =>
  lookAt(target, () =>
    stat(target).then(
      (found) => (found.isDirectory() ? 'folder' : 'file'),
      () => null,
    ),
  )

const isForbidden = (reason: string) => reason === 'EACCES' || reason === 'EPERM' || reason === 'EROFS'
const code = (error: unknown) => (error as NodeJS.ErrnoException).code ?? String(error)
/**
 * A root has no base name, so "/" is shown as it is.
 */
const shortName = (target: string) => path.basename(target) || target
const said = (text: Parameters<typeof desktopText>[0], target: string) =>
  desktopText(text, { name: shortName(target) })
