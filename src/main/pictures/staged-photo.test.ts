/*
 * Tests that staged photos with equal content share one file, that staging survives the loss of
 * its folder, and that the final removal leaves nothing behind.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs'
import path from 'node:path'
import { expect, it } from 'vitest'
import { removeStagedFiles } from '../disk/staged-files'
import { stagePhoto } from './staged-photo'

it('gives the engine one file for each photo, and takes all of them away at the end', async () => {
  const photo = (text: string) => `data:image/jpeg;base64,${Buffer.from(text).toString('base64')}`
  const [cat, again, dog] = await Promise.all([photo('cat'), photo('cat'), photo('dog')].map(stagePhoto))
  expect(again).toBe(cat)
  expect(readFileSync(cat, 'utf8')).toBe('cat')
  expect(readFileSync(dog, 'utf8')).toBe('dog')

  // As systems do with temporary files that nobody has used for days.
  rmSync(path.dirname(cat), { recursive: true })
  // The folder went with the file, so staging must make one again. The new path may differ, hence
  // the check by content.
  const later = await stagePhoto(photo('cat'))
  expect(readFileSync(later, 'utf8')).toBe('cat')
  await removeStagedFiles()
  expect([cat, dog, later].filter(existsSync)).toEqual([])
})
