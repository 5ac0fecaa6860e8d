/*
 * Checks the file dialog against real files in a temporary folder, and the rules for names and
 * folder trails as plain functions. Before a test, `folder` is filled anew with two files called
 * "rose", a hidden file and an empty folder "roses"; afterwards it is deleted. The dialog tests
 * act as the page would, through the `open` helper, which records what the dialog hands over as
 * chosen. Where a rule depends on the system, the test passes the system in, so the result is the
 * same on whichever one it runs.
 */
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { FileDialogPurpose } from './dialog-records'
import { fileDialog } from './file-dialog'
import { fileNameFault, folderName, freeFileName, withExtension } from './file-names'
import { folderTrail } from './read-folder'

const FILTERS = [
  { name: 'Design', extensions: ['qndl'] },
  { name: 'Tajima', extensions: ['dst'] },
]

let folder: string
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-files-'))
  mkdirSync(path.join(folder, 'roses'))
  for (const name of ['rose.qndl', 'rose.dst', '.hidden']) writeFileSync(path.join(folder, name), '')
})
afterEach(() => rmSync(folder, { recursive: true, force: true }))

function open(purpose: FileDialogPurpose) {
  const chosen = vi.fn()
  const dialog = fileDialog(purpose, purpose === 'folder' ? [] : FILTERS, chosen)
  const choose = (names: string[], more = {}) =>
    dialog.choose({ folder, names, filter: 0, mayReplace: false, ...more })
  return {
    ...dialog,
    choose,
    // Undefined as long as the dialog hasn't ended; a choice of `folder` itself becomes an empty
    // string.
    chosen: () => chosen.mock.calls[0]?.[0].map((file: string) => path.relative(folder, file)),
  }
}

it('opens what was selected or typed, and says what is not there', async () => {
  const typed = open('file')
  // Both "tulip" and "tulip.qndl" are looked for before the dialog gives up.
  expect(await typed.choose(['tulip'])).toEqual({ problem: 'There is no “tulip” here.' })
  expect(await typed.choose(['roses'])).toMatchObject({ folder: { path: path.join(folder, 'roses') } })
  expect(typed.chosen()).toBeUndefined()
  // Nothing is called just "rose", so the extension of filter 0 is added; "rose.dst" would need
  // filter 1.
  expect(await typed.choose(['rose'])).toEqual({ done: true })
  expect(typed.chosen()).toEqual(['rose.qndl'])

  const several = open('files')
  // The folder among the names is passed over without a problem, and the files keep their order.
  await several.choose(['rose.qndl', 'roses', 'rose.dst'])
  expect(several.chosen()).toEqual(['rose.qndl', 'rose.dst'])
})

it('finds a file whose accents are characters of their own', async () => {
  // NFD splits the ë into an e and a combining mark, so the name on the disk has one character
  // more than it seems to.
  const name = 'Zoë.qndl'.normalize('NFD')
  writeFileSync(path.join(folder, name), '')
  const typed = open('file')
  await typed.choose(['Zoë'])
  expect(typed.chosen()).toEqual([name])
  // If saving didn't search in the same way, a second file that looks the same could appear beside
  // the first.
  expect(await open('save').choose(['Zoë'])).toHaveProperty('replace')
})

it('asks before it replaces a file, under the name that will be written', async () => {
  const save = open('save')
  expect(await save.choose(['rose'])).toEqual({ replace: '“rose.qndl” is already there' })
  expect(await save.choose(['gone/rose'])).toEqual({ problem: 'The folder “gone” no longer exists.' })
  expect(save.chosen()).toBeUndefined()
  await save.choose(['rose'], { mayReplace: true })
  expect(save.chosen()).toEqual(['rose.qndl'])

  const other = open('save')
  // An absolute path wins over the folder that is shown, and filter 1 supplies ".dst".
  await other.choose([path.join(folder, 'roses', 'tulip')], { filter: 1 })
  expect(other.chosen()).toEqual([path.join('roses', 'tulip.dst')])
})

it('chooses the folder that is shown or the one selected in it, and creates new ones', async () => {
  const shown = open('folder')
  await shown.choose([])
  expect(shown.chosen()).toEqual([''])
  const selected = open('folder')
  expect(await selected.createFolder(folder, 'roses')).toEqual({
    problem: '“roses” is already there. Choose another name.',
  })
  // The spaces are trimmed before the folder is made, and the answer shows the new folder from the
  // inside.
  expect(await selected.createFolder(folder, ' tulips ')).toMatchObject({ folder: { entries: [] } })
  await selected.choose(['tulips'])
  expect(selected.chosen()).toEqual(['tulips'])
})

it.each([
  ['file', ['rose.dst', 'rose.qndl']],
  ['folder', []],
] as const)('a dialog for a %s asks for the sizes of what it lists alone', async (purpose, measured) => {
  writeFileSync(path.join(folder, 'rose.txt'), '')
  // The link must be listed, but the check of the sizes below leaves it out, so this test settles
  // nothing about a link's size.
  symlinkSync('rose.txt', path.join(folder, 'link.dst'))
  const answer = await open(purpose).readFolder(folder)
  const entries = 'folder' in answer ? answer.folder.entries : []
  expect(entries.map(({ name, isFolder }) => (isFolder ? `${name}/` : name)).sort()).toEqual([
    'link.dst',
    'rose.dst',
    'rose.qndl',
    'rose.txt',
    'roses/',
  ])
  const files = entries.filter(({ name, sizeText }) => sizeText && name !== 'link.dst')
  expect(files.map(({ name }) => name).sort()).toEqual(measured)
})

it('shows a folder without its hidden files, and says why one can’t be shown', async () => {
  const { readFolder } = open('file')
  const answer = await readFolder(folder)
  expect('folder' in answer && answer.folder.entries.map(({ name }) => name).sort()).toEqual([
    'rose.dst',
    'rose.qndl',
    'roses',
  ])
  expect(await readFolder(path.join(folder, 'gone'))).toEqual({
    problem: 'The folder “gone” no longer exists.',
  })
  expect(await readFolder(path.join(folder, 'rose.qndl'))).toEqual({
    problem: '“rose.qndl” is not a folder.',
  })
})

// In "rose v1.2" the ".2" is no extension that the filters offer, so ".qndl" is added. "rose."
// loses its full stop first, or it would end up with two. In the last row the doubled ending has
// 10 characters, and cutting off half of them, 5, leaves "rose.Qndl" with the capital as typed.
it.each([
  ['rose', 0, 'rose.qndl'],
  ['rose.QNDL', 0, 'rose.QNDL'],
  ['rose.dst', 0, 'rose.dst'],
  ['rose v1.2', 0, 'rose v1.2.qndl'],
  ['rose.', 1, 'rose.dst'],
  ['rose.Qndl.qndl', 0, 'rose.Qndl'],
])('%s saved as kind %i becomes %s', (name, kind, full) =>
  expect(withExtension(name, FILTERS, kind)).toBe(full),
)

it('suggests no name for a new file that another has', () => {
  // "Towel.qndl" blocks the name although its capital differs, and (2) is taken as well, so the
  // count goes on to 3.
  expect(freeFileName('towel.qndl', ['Towel.qndl', 'towel (2).qndl'])).toBe('towel (3).qndl')
  expect(freeFileName('möwe.qndl', ['möwe.qndl'.normalize('NFD')])).toBe('möwe (2).qndl')
  expect(freeFileName('rose.qndl', ['towel.qndl'])).toBe('rose.qndl')
})

it('refuses names that the system would refuse', () => {
  expect(fileNameFault('a/b', 'linux')).toEqual({ characters: '/' })
  expect(fileNameFault('a:b?', 'linux')).toBeNull()
  expect(fileNameFault('.5 inch heart', 'linux')).toBe('hidden')
  expect(fileNameFault('a:b', 'win32')).toMatchObject({ characters: expect.stringContaining(':') })
  expect(fileNameFault('com1.qndl', 'win32')).toBe('reserved')
  expect(['linux', 'win32'].map((system) => folderName(' Roses etc. ', system))).toEqual([
    'Roses etc.',
    'Roses etc',
  ])
})

it('knows the way from the root on either system', () => {
  expect(folderTrail('/home/anna', path.posix)).toEqual([
    { name: '/', path: '/' },
    { name: 'home', path: '/home' },
    { name: 'anna', path: '/home/anna' },
  ])
  // The drive keeps its backslash in the path, since "C:" alone means the current folder of that
  // drive.
  expect(folderTrail('C:\\Users', path.win32)).toEqual([
    { name: 'C:', path: 'C:\\' },
    { name: 'Users', path: 'C:\\Users' },
  ])
})
