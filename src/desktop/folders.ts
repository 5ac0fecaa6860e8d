import { readFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'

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
  home = os.homedir(),
): UserFolders {
  const named = platform === 'linux' ? freedesktopFolders(env, home) : {}
  return {
    home,
    desktop: named.DESKTOP ?? path.join(home, 'Desktop'),
    documents: named.DOCUMENTS ?? path.join(home, 'Documents'),
    downloads: named.DOWNLOAD ?? path.join(home, 'Downloads'),
    pictures: named.PICTURES ?? path.join(home, 'Pictures'),
    userData: env.QUENDLE_USER_DATA || path.join(settingsFolder(env, platform, home), APPLICATION),
  }
}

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
