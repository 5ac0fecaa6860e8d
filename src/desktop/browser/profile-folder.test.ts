import { mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterAll, expect, it } from 'vitest'
import { profileFolder } from './profile-folder'

const userData = mkdtempSync(path.join(os.tmpdir(), 'quendle-data-'))
afterAll(() => rmSync(userData, { recursive: true }))

it('is another one where the browser could not write, so that the window opens all the same', () => {
  const usual = path.join(userData, 'window')
  expect(profileFolder(userData)).toBe(usual)
  rmSync(usual, { recursive: true })
  writeFileSync(usual, 'in its place')
  const other = profileFolder(userData)
  expect(path.relative(userData, other)).toMatch(/^\.\./)
  expect(statSync(other).isDirectory()).toBe(true)
})
