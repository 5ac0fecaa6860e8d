// The faces that ship with the application. A design names one by its path: "quendle://QDL-Block#Plain" for a face drawn for
// thread, by its family and variant, and "qdlo:crew" for an outline face, by its folder.
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { type FaceManifest, shippedFaces } from '../../../src/shared/lettering/face-manifest'
import { EngineError } from '../../protocol/engine-error'
import { openFont } from '../fonts/open-font'
import type { LetterFace } from '../letter'
import { drawnFace } from './drawn-face'

const kept = new Map<string, LetterFace>()

/** Where each face lies, by its path. */
export function builtInFaces(resourcesFolder: string): Record<string, string> {
  const folder = path.join(resourcesFolder, 'faces')
  const manifest = JSON.parse(readFileSync(path.join(folder, 'manifest.json'), 'utf8')) as FaceManifest
  return Object.fromEntries(shippedFaces(manifest).map((face) => [face.path, path.join(folder, face.file)]))
}

export function builtInFace(fontPath: string, resourcesFolder: string): LetterFace {
  let face = kept.get(fontPath)
  if (!face) {
    const faces = builtInFaces(resourcesFolder)
    if (!Object.hasOwn(faces, fontPath)) throw new EngineError('embroideryFontUnknown')
    const file = faces[fontPath]
    face = file.endsWith('.txt') ? drawnFace(readFileSync(file, 'utf8')) : openFont(file, 0)
    kept.set(fontPath, face)
  }
  return face
}
