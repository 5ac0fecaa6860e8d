// The faces that ship with the application. A design names one by its path: "quendle://QDL-Block#Plain" for a face drawn for
// thread, by its family and variant, and "qdlo:crew" for an outline face, by its folder.
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { EngineError } from '../../protocol/engine-error'
import { openFont } from '../fonts/open-font'
import type { Face } from '../letter'
import { drawnFace } from './drawn-face'

/** One family of the manifest, which also says what each was made from. */
interface FaceEntry {
  /** Its folder. */
  key: string
  status: string
  qdlName: string
  /** The variants of a family drawn for thread; an outline face has none. */
  drawn?: string[]
}

const kept = new Map<string, Face>()

export const isBuiltIn = (fontPath: string): boolean => /^(quendle:\/\/|qdlo:)/.test(fontPath)

/** Where each face lies, by its path. */
export function builtInFaces(resourcesFolder: string): Record<string, string> {
  const folder = path.join(resourcesFolder, 'faces')
  const { faces } = JSON.parse(readFileSync(path.join(folder, 'manifest.json'), 'utf8')) as {
    faces: FaceEntry[]
  }
  return Object.fromEntries(
    faces
      .filter(({ status }) => status === 'kept')
      .flatMap(({ key, qdlName, drawn }) =>
        drawn
          ? drawn.map((variant) => [
              `quendle://${qdlName}#${variant}`,
              path.join(folder, key, `${variant}.txt`),
            ])
          : [[`qdlo:${key}`, path.join(folder, key, 'letters.woff2')]],
      ),
  )
}

export function builtInFace(fontPath: string, resourcesFolder: string): Face {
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
