import type { Stats } from 'node:fs'
import { readdir, stat } from 'node:fs/promises'
import os from 'node:os'
import path from 'node:path'
import { lookAt } from '../../node/look-at'
import { inOrder } from '../../shared/in-order'
import { type UserFolders, userFolders } from '../system/folders'
import type { Place } from './dialog-records'
import { desktopText } from './texts'

const OWN_PLACES = ['home', 'desktop', 'documents', 'downloads', 'pictures'] as const

/** A drive that takes longer to say that it is there is left out this time. */
const PATIENCE_MS = 1_000
const ASKED_AT_ONCE = 8

/** Where a file dialog offers to go: the user's own folders, the computer, and its drives. */
export async function readPlaces(folders: UserFolders = userFolders()): Promise<Place[]> {
  const own = OWN_PLACES.map((icon): Place => ({ icon, name: desktopText(icon), path: folders[icon] }))
  const all = [...own, ...computer(), ...(await drives())]
  const places = all.filter(({ path: place }, i) => all.findIndex((other) => other.path === place) === i)
  const found = await inOrder(places, ASKED_AT_ONCE, ({ path: place }) => factsOf(place))
  return places.filter((_, i) => found[i])
}

const factsOf = (place: string): Promise<Stats | null> =>
  lookAt(place, () => stat(place), PATIENCE_MS).catch(() => null)

const computer = (): Place[] =>
  process.platform === 'win32' ? [] : [{ icon: 'computer', name: desktopText('computer'), path: '/' }]

/** Designs travel to the machine on sticks and cards, so these must be at hand. */
async function drives(): Promise<Place[]> {
  if (process.platform === 'win32') {
    return Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', (letter) => drive(`${letter}:`, `${letter}:\\`))
  }
  const user = userName()
  const mounts =
    process.platform === 'darwin' ? ['/Volumes'] : [`/media/${user}`, `/run/media/${user}`, '/mnt']
  return (await Promise.all(mounts.map(mountedIn))).flat()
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
async function mountedIn(folder: string): Promise<Place[]> {
  const around = await factsOf(folder)
  const names = around && (await lookAt(folder, () => readdir(folder), PATIENCE_MS).catch(() => []))
  const places = (names ?? []).map((name) => drive(name, path.join(folder, name)))
  const found = await inOrder(places, ASKED_AT_ONCE, ({ path: place }) => factsOf(place))
  return places.filter((_, i) => found[i]?.isDirectory() && found[i].dev !== around?.dev)
}
