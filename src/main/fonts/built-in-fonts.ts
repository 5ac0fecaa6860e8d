// Our own faces in the font list.
import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { type FaceManifest, shippedFaces } from '../../shared/lettering/face-manifest'
import type { FontFace } from '../../shared/lettering/font-face'
import { resourcesFolder } from '../folders'

/** What was found by sewing every letter of a face, by its path: how well it sews, and its family's name drawn with it. */
type FoundBySewing = Record<string, Partial<FontFace>>

let list: Promise<FontFace[]> | null = null

export function builtInFonts(): Promise<FontFace[]> {
  list ??= readFaces().catch((error) => {
    list = null
    throw error
  })
  return list
}

async function readFaces(): Promise<FontFace[]> {
  const folder = path.join(resourcesFolder, 'faces')
  const manifest = JSON.parse(await readFile(path.join(folder, 'manifest.json'), 'utf8')) as FaceManifest
  const found = await readFile(path.join(folder, 'font-list.json'), 'utf8').then(
    (text) => JSON.parse(text) as FoundBySewing,
    () => ({}) as FoundBySewing,
  )
  return shippedFaces(manifest).map(({ file, ...face }) => ({
    ...face,
    faceIndex: 0,
    builtin: true,
    ...found[face.path],
  }))
}
