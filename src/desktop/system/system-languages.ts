import { execFile } from 'node:child_process'
import { promisify } from 'node:util'

/** The languages that the user has chosen for the system, the most wished one first: "de-AT", "en". */
export async function systemLanguages(platform = process.platform, env = process.env): Promise<string[]> {
  if (platform === 'win32') return [Intl.DateTimeFormat().resolvedOptions().locale]
  // Programs that a Mac starts from its desktop have no variables that tell it.
  if (platform === 'darwin') return macLanguages().catch(() => namedLanguages(env))
  return namedLanguages(env)
}

async function macLanguages(): Promise<string[]> {
  const list = await promisify(execFile)('/usr/bin/defaults', ['read', '-g', 'AppleLanguages'], {
    timeout: 2000,
  })
  return list.stdout.match(/[\w-]+/g) ?? []
}

/** As other programs read them: LANGUAGE lists several, but not where no language is spoken. */
export function namedLanguages({ LANGUAGE = '', LC_ALL, LC_MESSAGES, LANG }: NodeJS.ProcessEnv): string[] {
  const locale = LC_ALL || LC_MESSAGES || LANG || 'C'
  if (/^(C|POSIX)\b/.test(locale)) return []
  return [...LANGUAGE.split(':'), locale].flatMap((name) => {
    const language = name.replace(/[.@].*/, '').replace('_', '-')
    return language ? [language] : []
  })
}
