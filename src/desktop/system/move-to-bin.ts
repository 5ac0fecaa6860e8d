import { lstat, mkdir, open, rename, rm, stat } from 'node:fs/promises'
import path from 'node:path'
import { userFolders } from './folders'
import { runProgram } from './run-program'

/** Moves a file or folder to the system's bin, from which the user can bring it back. */
export async function moveToBin(target: string): Promise<void> {
  const file = path.resolve(target)
  await stat(file)
  if (process.platform === 'win32') await moveOnWindows(file)
  else if (process.platform === 'darwin') await moveOnMac(file)
  else await moveOnFreedesktop(file)
}

/** The path travels beside the script, never inside it. Sticks and network drives have no bin: nothing is deleted there. */
async function moveOnWindows(file: string) {
  const kind = (await stat(file)).isDirectory() ? 'DeleteDirectory' : 'DeleteFile'
  const script =
    "$ErrorActionPreference = 'Stop'; $disk = [IO.DriveInfo][IO.Path]::GetPathRoot($env:QUENDLE_TARGET); " +
    "if ($disk.DriveType -ne 'Fixed') { throw 'This drive has no bin.' }; " +
    'Add-Type -AssemblyName Microsoft.VisualBasic; ' +
    `[Microsoft.VisualBasic.FileIO.FileSystem]::${kind}($env:QUENDLE_TARGET, 'OnlyErrorDialogs', 'SendToRecycleBin')`
  await runProgram('powershell.exe', ['-NoProfile', '-NonInteractive', '-Command', script], {
    env: { ...process.env, QUENDLE_TARGET: file },
    windowsHide: true,
  })
}

const moveOnMac = (file: string) =>
  runProgram('osascript', [
    ...['-e', 'on run {target}'],
    ...['-e', 'tell application "Finder" to delete (POSIX file target as alias)'],
    ...['-e', 'end run'],
    file,
  ])

/** Linux desktops share one layout: the thing itself, and a note of where it came from and when. */
async function moveOnFreedesktop(file: string) {
  const home = process.env.XDG_DATA_HOME || path.join(userFolders().home, '.local', 'share')
  try {
    await moveInto(path.join(home, 'Trash'), file, file)
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EXDEV') throw error
    // A stick or another disk has a bin of its own, which names places from the disk's root.
    const disk = await diskOf(file)
    await moveInto(path.join(disk, `.Trash-${process.getuid!()}`), file, path.relative(disk, file))
  }
}

async function moveInto(bin: string, file: string, cameFrom: string) {
  await mkdir(path.join(bin, 'files'), { recursive: true, mode: 0o700 })
  await mkdir(path.join(bin, 'info'), { recursive: true, mode: 0o700 })
  const { name, note } = await claimName(bin, path.basename(file))
  try {
    const now = new Date()
    const localTime = new Date(now.getTime() - now.getTimezoneOffset() * 60_000).toISOString().slice(0, 19)
    const place = cameFrom.split('/').map(encodeURIComponent).join('/')
    await note.writeFile(`[Trash Info]\nPath=${place}\nDeletionDate=${localTime}\n`)
    await rename(file, path.join(bin, 'files', name))
  } catch (error) {
    await rm(path.join(bin, 'info', `${name}.trashinfo`), { force: true })
    throw error
  } finally {
    await note.close()
  }
}

/** Several things of one name may lie in the bin; the note that can be created claims the name. */
async function claimName(bin: string, wanted: string) {
  const { name: stem, ext } = path.parse(wanted)
  for (let count = 1; ; count++) {
    const name = count === 1 ? wanted : `${stem}.${count}${ext}`
    // Other programs may have left something without its note.
    if (await lstat(path.join(bin, 'files', name)).catch(() => null)) continue
    try {
      return { name, note: await open(path.join(bin, 'info', `${name}.trashinfo`), 'wx') }
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
    }
  }
}

/** The folder where the file's disk is mounted. */
async function diskOf(file: string): Promise<string> {
  const { dev } = await stat(file)
  let folder = path.dirname(file)
  while (folder !== '/' && (await stat(path.dirname(folder))).dev === dev) folder = path.dirname(folder)
  return folder
}
