import type { ChildProcess } from 'node:child_process'
import { existsSync, mkdirSync, writeFileSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { type Browser, chromium, type Page } from '@playwright/test'

// A program that draws its window with the desktop is started without a screen, and Playwright holds its page.

/** Nothing is slow here; but a machine may be busy, and only what hangs is to fail by the clock. */
export const PATIENCE_MS = 120_000

/** The environment of a program without a screen, whose user has an empty home of their own. */
export function headless(userData: string): NodeJS.ProcessEnv {
  const home = path.join(userData, 'home')
  mkdirSync(path.join(home, 'Documents'), { recursive: true })
  // Without any preferences the application speaks the system's language.
  const preferences = path.join(userData, 'preferences.json')
  if (!existsSync(preferences)) writeFileSync(preferences, '{}')
  return {
    ...process.env,
    HOME: home,
    USERPROFILE: home,
    QUENDLE_HEADLESS: '1',
    QUENDLE_USER_DATA: userData,
  }
}

/** The page of the program's window, once the splash has gone. */
export async function attachPage(
  program: ChildProcess,
  userData: string,
): Promise<{ browser: Browser; page: Page }> {
  const port = await debuggingPort(program, userData)
  const browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`, { timeout: PATIENCE_MS })
  // The browser may listen a moment before it has its page.
  const [context] = browser.contexts()
  const page = context.pages()[0] ?? (await context.waitForEvent('page'))
  page.setDefaultTimeout(PATIENCE_MS)
  // Somebody who listens is left to answer: here the desktop, which holds the window back when it is closed.
  page.on('dialog', () => {})
  await isShown(page)
  return { browser, page }
}

/** The splash gives way once the window has its menu, and with it the menu's keys. */
export const isShown = (page: Page) =>
  page.waitForFunction(() => 'desktop' in window && !document.getElementById('splash'))

/** The browser writes its port into its folder as soon as it listens. */
async function debuggingPort(program: ChildProcess, userData: string): Promise<string> {
  const file = path.join(userData, 'window', 'DevToolsActivePort')
  while (program.exitCode === null) {
    const [port] = await readFile(file, 'utf8').then(
      (text) => text.split('\n'),
      () => [''],
    )
    if (port) return port
    await new Promise((resolve) => setTimeout(resolve, 20))
  }
  throw new Error(`The program ended with ${program.exitCode} before it had a window.`)
}

/** Asks the program to end, and waits until it has. */
export async function endProgram(program: ChildProcess): Promise<void> {
  if (program.exitCode !== null || program.signalCode !== null) return
  const ended = new Promise((resolve) => program.once('exit', resolve))
  program.kill('SIGTERM')
  const force = setTimeout(() => program.kill('SIGKILL'), 10_000)
  await ended
  clearTimeout(force)
}
