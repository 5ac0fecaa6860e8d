// Tests that say `vi.mock('../folders')` keep their hands off the user's own.
import { mkdtempSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterAll } from 'vitest'

const home = mkdtempSync(path.join(os.tmpdir(), 'quendle-home-'))
afterAll(() => rmSync(home, { recursive: true, force: true }))

export const folders = { home, documents: path.join(home, 'Documents'), userData: path.join(home, 'data') }
export const recoveryFolder = path.join(folders.userData, 'autosave')
export const resourcesFolder = home
