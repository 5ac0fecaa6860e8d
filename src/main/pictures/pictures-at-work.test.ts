/*
 * Tests how long staged photos live on the disk: through equal content, a screen that is left, a
 * folder that vanishes and the final removal. The steps build on one another, so their order
 * matters.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs'
import path from 'node:path'
import { expect, it } from 'vitest'
import { removeStagedFiles } from '../disk/staged-files'
import { setScreenHold } from '../tabs/tab-holds'
import { stagePhoto } from './pictures-at-work'

it('gives the engine one file for each photo, and takes it away with the screen, or at the end', async () => {
  const photo = (text: string) => `data:image/jpeg;base64,${Buffer.from(text).toString('base64')}`
  // Both cats are staged at the same time, so they must share a file even before the first is
  // written.
  const [cat, again, dog] = await Promise.all([photo('cat'), photo('cat'), photo('dog')].map(stagePhoto))
  expect(again).toBe(cat)
  expect(readFileSync(cat, 'utf8')).toBe('cat')
  expect(readFileSync(dog, 'utf8')).toBe('dog')
  setScreenHold('The photo screen')
  expect([cat, dog].every(existsSync)).toBe(true)
  // Leaving the screen is what deletes the files; entering it, just above, must not.
  setScreenHold(null)
  expect([cat, dog].filter(existsSync)).toEqual([])
  expect(await stagePhoto(photo('cat'))).toBe(cat)

  // As systems do with temporary files that nobody has used for days.
  rmSync(path.dirname(cat), { recursive: true })
  const later = await stagePhoto(photo('cat'))
  expect(readFileSync(later, 'utf8')).toBe('cat')
  await removeStagedFiles()
  expect([cat, dog, later].filter(existsSync)).toEqual([])
})
