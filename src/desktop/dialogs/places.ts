import { existsSync, readdirSync, statSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { type UserFolders, userFolders } from '../folders'
import type { Place } from './dialog-records'
import { desktopText } from './texts'

const OWN_PLACES = ['home', 'desktop', 'documents', 'downloads', 'pictures'] as const

/** Where a file dialog offers to go: the user's own folders, the computer, and its drives. */
export function readPlaces(folders: UserFolders = userFolders()): Place[] {
  const own = OWN_PLACES.map((icon): Place => ({ icon, name: desktopText(icon), path: folders[icon] }))
  const seen = new Set<string>()
  return [...own, ...computer(), ...drives()].filter(({ path: place }) => {
    if (seen.has(place) || !existsSync(place)) return false
    seen.add(place)
    return true
  })
}

const computer = (): Place[] =>
  process.platform === 'win32' ? [] : [{ icon: 'computer', name: desktopText('computer'), path: '/' }]

/** Designs travel to the machine on sticks and cards, so these must be at hand. */
function drives(): Place[] {
  if (process.platform === 'win32') {
    return Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', (letter) => drive(`${letter}:`, `${letter}:\\`))
  }
  const user = userName()
  const mounts =
    process.platform === 'darwin' ? ['/Volumes'] : [`/media/${user}`, `/run/media/${user}`, '/mnt']
  return mounts.flatMap((folder) => mountedIn(folder).map((name) => drive(name, path.join(folder, name))))
}

/** In a container, a user may have a number and no name. */
function userName(): string {
  try {
    return os.userInfo().username
  } catch {
    return ''
  }
}

const drive = (name: string, place: string): Place => ({ icon: 'drive', name, path: place })

/** Folders that lie on another disk than the one around them; the others only wait for one. */
function mountedIn(folder: string): string[] {
  try {
    const { dev } = statSync(folder)
    return readdirSync(folder).filter((name) => {
      const found = statSync(path.join(folder, name), { throwIfNoEntry: false })
      return found?.isDirectory() && found.dev !== dev
    })
  } catch {
    return []
  }
}
