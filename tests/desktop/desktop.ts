import { type ChildProcess, fork } from 'node:child_process'
import { copyFile, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import os from 'node:os'
import path from 'node:path'
import { fileURLToPath } from 'node:url'
import { test as base, expect, type Page } from '@playwright/test'
import { attachPage, endProgram, headless } from '../attached-page'
import { HostDialogs } from '../host-dialogs'

export { expect }

const built = (file: string) => fileURLToPath(new URL(`../../build/${file}`, import.meta.url))
export const PROGRAM = built('programs/desktop-program.js')
const PAGE = '<!doctype html><html><head><title>Page</title></head><body><input id="field"></body></html>'

/** A running desktop: its functions by name, and what it has reported. */
export class RunningDesktop {
  readonly reports: { event: string; values: unknown[] }[] = []
  private lastId = 0

  constructor(readonly program: ChildProcess) {
    program.on('message', (message: { event?: string; values: unknown[] }) => {
      if (message.event) this.reports.push({ event: message.event, values: message.values })
    })
  }

  call(name: string, ...values: unknown[]): Promise<unknown> {
    const id = ++this.lastId
    return new Promise((resolve, reject) => {
      const hear = (message: { id?: number; answer?: unknown; failure?: string }) => {
        if (message.id !== id) return
        this.program.off('message', hear)
        if (message.failure) reject(new Error(message.failure))
        else resolve(message.answer)
      }
      this.program.on('message', hear)
      this.program.send({ id, name, values })
    })
  }

  async reported(event: string, ...values: unknown[]) {
    await expect.poll(() => this.reports).toContainEqual({ event, values })
  }
}

export const test = base.extend<{
  folder: string
  start: () => RunningDesktop
  desktop: RunningDesktop
  page: Page
  dialogs: HostDialogs
}>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of what is needed here
  folder: async ({}, use) => {
    const folder = await mkdtemp(path.join(os.tmpdir(), 'quendle-desktop-'))
    await mkdir(path.join(folder, 'page'))
    await writeFile(path.join(folder, 'page', 'index.html'), PAGE)
    await copyFile(built('desktop-page.js'), path.join(folder, 'desktop-page.js'))
    await use(folder)
    await rm(folder, { recursive: true, force: true, maxRetries: 5 })
  },

  start: async ({ folder }, use) => {
    const running: ChildProcess[] = []
    await use(() => {
      const program = fork(PROGRAM, {
        env: { ...headless(path.join(folder, 'data')), TEST_PAGE_FOLDER: path.join(folder, 'page') },
      })
      running.push(program)
      return new RunningDesktop(program)
    })
    await Promise.all(running.map(endProgram))
  },

  desktop: async ({ start }, use) => use(start()),

  page: async ({ desktop, folder }, use) => {
    const { browser, page } = await attachPage(desktop.program, path.join(folder, 'data'))
    await use(page)
    await browser.close()
  },

  dialogs: async ({ page }, use) => use(new HostDialogs(page)),
})
