/*
 * Checks three rules of converting files: which files count as the same when more are added, how
 * stored choices are read, and what a row shows after a conversion that partly failed. The row is
 * rendered to a string, so stubs are enough for the browser's globals.
 */
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, it, vi } from 'vitest'
import { parseConvertPreferences } from './convert-preferences'

// The stubs must stand before the next two modules load. Static imports would run ahead of them,
// hence the `await import`.
vi.stubGlobal('window', {})
vi.stubGlobal('IntersectionObserver', class {})
const { withNewFiles } = await import('./add-files')
const { FileRow } = await import('./FileRow')

const file = (filePath: string) => ({ filePath, fileName: '', ext: 'pes', bytes: 0 })

it.each([
  ['win32', 1],
  ['darwin', 1],
  ['linux', 2],
])('takes a file into the list once, as %s tells files apart', (platform, count) => {
  const files = [file('C:\\Designs\\Rose.PES')]
  expect(withNewFiles(files, [file('c:/designs/rose.pes')], platform)).toHaveLength(count)
  // `toBe` asks for the very same array when nothing new came in, not for an equal copy.
  expect(withNewFiles(files, [...files, ...files], platform)).toBe(files)
})

it('begins with sound choices, whatever is stored', () => {
  const usual = parseConvertPreferences(null)
  expect(usual).toMatchObject({ formats: ['dst'], recursive: true, overwrite: false })
  // In turn: JSON that is null, JSON that can't be parsed, formats of which none is offered, and
  // values of the wrong type. "no" is not `false`, so `recursive` stays on; 1 is not `true`, so
  // `overwrite` stays off.
  for (const stored of ['null', '{', '{"formats":["csd","doc"]}', '{"recursive":"no","overwrite":1}'])
    expect(parseConvertPreferences(stored)).toEqual(usual)
  // Stored as jef, pes but read as pes, jef: the order of the offer wins over the stored one.
  expect(parseConvertPreferences('{"formats":["jef","pes"],"recursive":false}')).toMatchObject({
    formats: ['pes', 'jef'],
    recursive: false,
  })
})

it('says what is missing when a file got only some of its formats', () => {
  const written = {
    format: 'dst',
    path: 'rose.dst',
    ok: true,
    bytes: 9,
    stitchCount: 3,
    verified: true,
    warnings: [],
  }
  const outputs = [written, { ...written, format: 'exp', ok: false, error: 'The disk is full.' }]
  const state = { status: 'done' as const, outputs }
  const row = renderToStaticMarkup(createElement(FileRow, { file: file('rose.pes'), state }))
  expect(row).toContain('>The disk is full.<')
})
