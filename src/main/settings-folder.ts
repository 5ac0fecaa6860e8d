// Where the application keeps its own files. They are the user's, and stay so when an administrator's rights are around.
import {
  accessSync,
  constants,
  cpSync,
  lstatSync,
  mkdirSync,
  readdirSync,
  renameSync,
  statSync,
} from 'node:fs'
import path from 'node:path'

/** Who starts it with sudo in their own home goes on as themselves: they could change nothing any more of what root writes there. */
export function leaveSudo(home: string) {
  const user = Number(process.env.SUDO_UID)
  const group = Number(process.env.SUDO_GID)
  if (process.getuid?.() !== 0 || !user || statSync(home).uid !== user) return
  process.setgroups!([group])
  process.setgid!(group)
  process.setuid!(user)
  console.log(
    'Started with sudo, Quendle Studio runs as you all the same: your settings and designs stay yours.',
  )
}

/** Where the old folder lies since this start; null when it is the one in use. */
export let oldSettingsFolder: string | null = null

/**
 * Makes the folder. One with files that belong to somebody else and are out of the user's reach is put aside, and what can be read
 * goes into a new one.
 */
export function makeSettingsFolder(folder: string) {
  mkdirSync(folder, { recursive: true })
  const places = [folder, ...placesIn(folder), ...placesIn(path.join(folder, 'window'))]
  if (!places.some(isOutOfReach)) return
  const aside = `${folder}.${new Date().toISOString().replace(/\D/g, '').slice(0, 14)}`
  try {
    renameSync(folder, aside)
  } catch (error) {
    // What can only be read is of use, too.
    if (may(folder, constants.R_OK | constants.X_OK)) return
    throw error
  }
  oldSettingsFolder = aside
  mkdirSync(folder)
  cpSync(aside, folder, { recursive: true, filter: mayCopy })
}

function placesIn(folder: string): string[] {
  try {
    return readdirSync(folder).map((name) => path.join(folder, name))
  } catch {
    return []
  }
}

/** What its own user has protected stays as it is. */
const isOutOfReach = (place: string) =>
  process.getuid && lstatSync(place).uid !== process.getuid() && !may(place, constants.R_OK | constants.W_OK)

function mayCopy(place: string): boolean {
  const found = lstatSync(place)
  return (
    !found.isSocket() && may(place, found.isDirectory() ? constants.R_OK | constants.X_OK : constants.R_OK)
  )
}

function may(place: string, rights: number): boolean {
  try {
    accessSync(place, rights)
    return true
  } catch {
    return false
  }
}
