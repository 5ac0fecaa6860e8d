import { spawn } from 'node:child_process'
import { EventEmitter } from 'node:events'
import path from 'node:path'
import { afterEach, expect, it, vi } from 'vitest'
import { openFolder, openLink, revealFile } from './open-outside'

vi.mock('node:child_process', () => ({
  spawn: vi.fn(() => {
    const program = new EventEmitter()
    setImmediate(() => program.emit('exit', 0))
    return program
  }),
}))
afterEach(() => vi.restoreAllMocks())

it('has Windows show folders with a comma in their name, in windows that can be seen', async () => {
  vi.spyOn(process, 'platform', 'get').mockReturnValue('win32')
  const folder = path.resolve('/designs/roses, red')
  await openFolder(folder)
  await revealFile(path.join(folder, 'rose.pes'))
  await openLink('https://example.org/')
  const asked = vi.mocked(spawn).mock.calls.map(([, words]) => words.join(' '))
  expect(asked.slice(0, 2)).toEqual([`"${folder}"`, `/select,"${path.join(folder, 'rose.pes')}"`])
  // What is hidden there is the first window of a program, not only its console.
  expect(vi.mocked(spawn).mock.calls.some(([, , options]) => options.windowsHide)).toBe(false)
})
