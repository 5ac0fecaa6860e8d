import { accessSync, constants, readFileSync, statSync } from 'node:fs'
import path from 'node:path'

// The window is drawn by a browser of the Chromium family that the user has anyway. Chromium comes first: it is the
// one that people install for this application.

const PROGRAMS = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'chrome',
  'msedge',
]

const WINDOWS_PLACES = [
  'Chromium\\Application\\chrome.exe',
  'Google\\Chrome\\Application\\chrome.exe',
  'Microsoft\\Edge\\Application\\msedge.exe',
]

const MAC_PLACES = [
  'Chromium.app/Contents/MacOS/Chromium',
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
]

const HOW_TO_INSTALL: Record<string, string> = {
  linux: 'Install Google Chrome from google.com/chrome, or on Debian Chromium (sudo apt install chromium)',
  darwin: 'Install Google Chrome from google.com/chrome',
  win32: 'Install Microsoft Edge or Google Chrome',
}

/** The program that draws the window. The environment variable QUENDLE_BROWSER names another one. */
export function findBrowser(
  env = process.env,
  platform: string = process.platform,
  isProgram = canRun,
): string {
  const named = env.QUENDLE_BROWSER
  if (named) {
    if (isProgram(named)) return named
    throw new Error(`QUENDLE_BROWSER names "${named}", which is no program that can be started.`)
  }
  const found = candidates(env, platform).filter(isProgram)
  const best = found.find((program) => !isSnap(program)) ?? found[0]
  if (best) return best
  throw new Error(
    'Quendle Studio draws its window with Chromium, Google Chrome or Microsoft Edge, and none of them was found. ' +
      `${HOW_TO_INSTALL[platform] ?? HOW_TO_INSTALL.linux}, then start Quendle Studio again.`,
  )
}

function candidates(env: NodeJS.ProcessEnv, platform: string): string[] {
  const { join, delimiter } = platform === 'win32' ? path.win32 : path.posix
  const ending = platform === 'win32' ? '.exe' : ''
  const onPath = (env.PATH ?? env.Path ?? '').split(delimiter).filter(Boolean)
  const usual =
    platform === 'win32'
      ? combine([env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA], WINDOWS_PLACES, join)
      : platform === 'darwin'
        ? combine(['/Applications', env.HOME && join(env.HOME, 'Applications')], MAC_PLACES, join)
        : []
  return [...combine(onPath, PROGRAMS, (folder, name) => join(folder, name + ending)), ...usual]
}

/** Every place in every folder, the places in their order of preference. */
const combine = (
  folders: (string | undefined)[],
  places: string[],
  join: (folder: string, place: string) => string,
): string[] => places.flatMap((place) => folders.flatMap((folder) => (folder ? [join(folder, place)] : [])))

/** Ubuntu's Chromium is a snap, which can't see all of the user's files. What lies in the usual place only calls it. */
export function isSnap(program: string): boolean {
  if (program.includes('/snap/bin/')) return true
  try {
    return statSync(program).size < 10_000 && readFileSync(program, 'latin1').includes('/snap/bin/')
  } catch {
    return false
  }
}

function canRun(file: string): boolean {
  try {
    accessSync(file, constants.X_OK)
    return statSync(file).isFile()
  } catch {
    return false
  }
}
