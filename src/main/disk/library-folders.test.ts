import { mkdirSync } from 'node:fs'
import path from 'node:path'
import { expect, it, vi } from 'vitest'
import { folders } from '../folders'
import { usualFolders } from './library-folders'

vi.mock('../folders')

it('leaves a library where it was begun when the system moves the documents', () => {
  const moved = path.join(folders.home, 'OneDrive', 'Documents')
  const inLibrary = (documents: string) => path.join(documents, 'Quendle Studio', 'My Designs')
  expect(usualFolders(moved).designsFolder).toBe(inLibrary(moved))
  mkdirSync(inLibrary(folders.documents), { recursive: true })
  expect(usualFolders(moved).designsFolder).toBe(inLibrary(folders.documents))
  mkdirSync(inLibrary(moved), { recursive: true })
  expect(usualFolders(moved).designsFolder).toBe(inLibrary(moved))
})
