import { readFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { once } from '../../shared/remembered'
import { windowsFolders } from './windows-folders'

/** The folders that the system keeps for its user. */
export interface UserFolders {
  home: string
  desktop: string
  documents: string
  downloads: string
  pictures: string
  /** Where the application keeps its own files. The environment variable QUENDLE_USER_DATA names another. */
  userData: string
}

const APPLICATION = 'Quendle Studio'

export function userFolders(
  env = process.env,
  platform = process.platform,
  home = homeFolder(),
): UserFolders {
  const folder = (usual: string, onLinux: string, onWindows: string) =>
    (platform === 'linux' && freedesktopFolders(env, home)[onLinux]) ||
    (platform === 'win32' && foldersOfWindows()[onWindows]) ||
    path.join(home, usual)
  return {
    home,
    // Worked out when they are asked for: the window's browser doesn't wait for the system's answer.
    get desktop() {
      return folder('Desktop', 'DESKTOP', 'Desktop')
    },
    get documents() {
      return folder('Documents', 'DOCUMENTS', 'Personal')
    },
    get downloads() {
      return folder('Downloads', 'DOWNLOAD', '{374DE290-123F-4565-9164-39C4925E467B}')
    },
    get pictures() {
      return folder('Pictures', 'PICTURES', 'My Pictures')
    },
    userData: env.QUENDLE_USER_DATA || path.join(settingsFolder(env, platform, home), APPLICATION),
  }
}

/** In a container, a user may have none. */
function homeFolder(): string {
  try {
    return os.homedir()
  } catch {
    return path.parse(process.cwd()).root
  }
}

const foldersOfWindows = once(() => windowsFolders(process.env))

function settingsFolder(env: NodeJS.ProcessEnv, platform: string, home: string): string {
  if (platform === 'win32') return env.APPDATA ?? path.join(home, 'AppData', 'Roaming')
  if (platform === 'darwin') return path.join(home, 'Library', 'Application Support')
  return configFolder(env, home)
}

const configFolder = (env: NodeJS.ProcessEnv, home: string) =>
  env.XDG_CONFIG_HOME || path.join(home, '.config')

/** Linux desktops name these folders in the user's language and write them down in "user-dirs.dirs". */
function freedesktopFolders(env: NodeJS.ProcessEnv, home: string): Record<string, string | undefined> {
  let text = ''
  try {
    text = readFileSync(path.join(configFolder(env, home), 'user-dirs.dirs'), 'utf8')
  } catch {
    return {}
  }
  const lines = text.matchAll(/^XDG_(\w+)_DIR="(.*)"$/gm)
  return Object.fromEntries([...lines].map(([, name, folder]) => [name, folder.replace(/^\$HOME/, home)]))
}
