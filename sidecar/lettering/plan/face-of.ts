import { isBuiltInFontPath } from '../../../src/shared/lettering/font-face'
import type { RequestedFace } from '../../../src/shared/lettering/letter-requests'
import type { MethodContext } from '../../protocol/method'
import { numberParam, textParam } from '../../protocol/params'
import { builtInFace } from '../faces/built-in-faces'
import { openFont } from '../fonts/open-font'
import type { LetterFace } from '../letter'

/** The face that a request names: one of our own, or an installed font. */
export function requestedFace(
  params: RequestedFace,
  { resourcesFolder }: Pick<MethodContext, 'resourcesFolder'>,
): LetterFace {
  return faceOf(textParam(params, 'font_path'), numberParam(params, 'face_index', 0), resourcesFolder)
}

export const faceOf = (fontPath: string, faceIndex: number, resourcesFolder: string): LetterFace =>
  isBuiltInFontPath(fontPath) ? builtInFace(fontPath, resourcesFolder) : openFont(fontPath, faceIndex)
