import path from 'node:path'
import { pathToFileURL } from 'node:url'
import { runProgram } from './run-program'

// Hands addresses, files and folders to the system's own programs.

/** The address as a browser writes it; throws when it is neither a web page nor a mail address. */
export function linkAddress(address: string): string {
  const url = URL.canParse(address) ? new URL(address) : null
  if (url?.protocol === 'https:' || url?.protocol === 'mailto:') return url.href
  throw new Error('Only web pages and mail addresses can be opened.')
}

export async function openLink(address: string): Promise<void> {
  const link = linkAddress(address)
  if (process.platform === 'win32') await runProgram('rundll32', ['url.dll,FileProtocolHandler', link])
  else await runProgram(process.platform === 'darwin' ? 'open' : 'xdg-open', [link])
}

export async function openFolder(folder: string): Promise<void> {
  const place = path.resolve(folder)
  if (process.platform === 'win32') await explore(`"${place}"`)
  else await runProgram(process.platform === 'darwin' ? 'open' : 'xdg-open', [place])
}

/** Shows the file selected in its folder, or at least its folder. */
export async function revealFile(file: string): Promise<void> {
  if (process.platform === 'darwin') return runProgram('open', ['-R', file])
  if (process.platform === 'win32') return explore(`/select,"${path.resolve(file)}"`)
  await askFileManager(file).catch(() => openFolder(path.dirname(file)))
}

/**
 * The Explorer takes a comma outside of quotes for the end of a path, and wants them in the midst of an argument; a path has none of
 * its own there. It answers with an error even when all went well.
 */
const explore = (place: string) =>
  runProgram('explorer.exe', [place], { windowsVerbatimArguments: true }).catch(() => {})

const askFileManager = (file: string) =>
  runProgram('dbus-send', [
    '--session',
    '--print-reply',
    '--dest=org.freedesktop.FileManager1',
    '/org/freedesktop/FileManager1',
    'org.freedesktop.FileManager1.ShowItems',
    // A comma would begin the next item.
    `array:string:${pathToFileURL(file).href.replaceAll(',', '%2C')}`,
    'string:',
  ])
