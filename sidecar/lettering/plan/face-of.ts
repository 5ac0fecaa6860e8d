import { EngineError } from '../../protocol/engine-error'
import { builtInFaces } from '../faces/built-in-faces'
import { openFont } from '../fonts/open-font'
import type { Face } from '../letter'

const BUILT_IN = /^(quendle:\/\/|qdlo:)/

/** The face that a request names: one of our own, or an installed font. */
export function faceOf(fontPath: string, faceIndex: number): Face {
  if (!BUILT_IN.test(fontPath)) return openFont(fontPath, faceIndex)
  const open = Object.hasOwn(builtInFaces, fontPath) ? builtInFaces[fontPath] : null
  if (!open) throw new EngineError('embroideryFontUnknown')
  return open()
}
