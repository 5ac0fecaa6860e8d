import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { expect, it, onTestFinished } from 'vitest'
import { launchBrowser } from './launch-browser'

it.skipIf(process.platform === 'win32')(
  'ends a browser that may not be led, and says what to do',
  async () => {
    const folder = mkdtempSync(path.join(tmpdir(), 'quendle-browser-'))
    onTestFinished(() => rmSync(folder, { recursive: true }))
    const program = path.join(folder, 'browser')
    const complaint = 'DevTools remote debugging is disallowed by the system admin.'
    writeFileSync(program, `#!/bin/sh\necho "${complaint}" >&2\nsleep 60\n`, { mode: 0o755 })
    const browser = launchBrowser({
      program,
      address: 'http://studio.localhost/',
      port: 1,
      profileFolder: folder,
      width: 800,
      height: 600,
      headless: true,
      hasSandbox: true,
    })
    await browser.ended
    expect(browser.complaints()).toContain('Name another browser')
  },
)
