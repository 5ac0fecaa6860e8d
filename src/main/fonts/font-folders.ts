import path from 'node:path'

interface Surroundings {
  platform: NodeJS.Platform
  home: string
  environment: Readonly<Record<string, string | undefined>>
}

/** Where each system keeps the fonts of all users, and those of one. */
export function fontFolders({ platform, home, environment }: Surroundings): string[] {
  if (platform === 'win32') {
    const { WINDIR = 'C:\\Windows', LOCALAPPDATA = path.win32.join(home, 'AppData', 'Local') } = environment
    return [path.win32.join(WINDIR, 'Fonts'), path.win32.join(LOCALAPPDATA, 'Microsoft', 'Windows', 'Fonts')]
  }
  if (platform === 'darwin') {
    return ['/System/Library/Fonts', '/Library/Fonts', path.posix.join(home, 'Library/Fonts')]
  }
  const { XDG_DATA_HOME, XDG_DATA_DIRS } = environment
  const shared = (XDG_DATA_DIRS || '/usr/local/share:/usr/share').split(':').filter(Boolean)
  const folders = [XDG_DATA_HOME || path.posix.join(home, '.local/share'), ...shared, '/usr/share']
  return [
    ...new Set([
      path.posix.join(home, '.fonts'),
      ...folders.map((folder) => path.posix.join(folder, 'fonts')),
    ]),
  ]
}
