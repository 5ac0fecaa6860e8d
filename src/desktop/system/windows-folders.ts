import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'

const LIST = 'HKCU\\Software\\Microsoft\\Windows\\CurrentVersion\\Explorer\\User Shell Folders'

/** The user's folders by the names that Windows has for them; none when it can't be asked. */
export function windowsFolders(env: NodeJS.ProcessEnv): Record<string, string | undefined> {
  let folder = ''
  try {
    folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-folders-'))
    const file = path.join(folder, 'folders.reg')
    const program = path.join(env.SYSTEMROOT ?? 'C:\\Windows', 'System32', 'reg.exe')
    // What it prints lacks the letters that a terminal doesn't have; what it writes to a file has them all.
    execFileSync(program, ['export', LIST, file, '/y'], { stdio: 'ignore', windowsHide: true, timeout: 5000 })
    return listedFolders(readFileSync(file, 'utf16le'), env)
  } catch {
    return {}
  } finally {
    if (folder) rmSync(folder, { recursive: true, force: true, maxRetries: 3 })
  }
}

/** Reads `"Personal"="D:\\Documents"`, or the same as bytes, which may name variables: `%USERPROFILE%\Documents`. */
export function listedFolders(text: string, env: NodeJS.ProcessEnv): Record<string, string> {
  const lines = text.replace(/\\\r?\n\s*/g, '').matchAll(/^"(.+?)"=(?:"(.*)"|hex\(2\):(.*))$/gm)
  const folders = [...lines].map(([, name, plain, bytes]) => {
    const folder = plain?.replace(/\\(.)/g, '$1') ?? textOf(bytes)
    return [name, folder.replace(/%(.+?)%/g, (variable, key) => env[key] ?? variable)]
  })
  return Object.fromEntries(folders.filter(([, folder]) => path.win32.isAbsolute(folder)))
}

const textOf = (bytes: string) =>
  Buffer.from(bytes.replaceAll(',', ''), 'hex').toString('utf16le').replace(/\0+$/, '')
