import { useEffect, useState } from 'react'
import { isBuiltInFontPath, type SavedFont } from '../../../shared/lettering/font-face'
import { appBridge } from '../../bridge'
import { useFontList } from '../../fonts/font-list'

export interface MissingFont {
  readonly name: string
  /** That it isn't installed, and what can be done. */
  readonly text: string
}

/** Null while the font of a word is on this computer, as far as is known. */
export function useMissingFont({
  fontFamily,
  fontStyle,
  fontPath,
  faceIndex,
}: SavedFont): MissingFont | null {
  const { fonts } = useFontList()
  const [missing, setMissing] = useState<MissingFont | null>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a font may have been installed when the list changes
  useEffect(() => {
    setMissing(null)
    if (isBuiltInFontPath(fontPath)) return
    let isAsked = true
    appBridge.linkTextFont({ fontFamily, fontStyle, fontPath, faceIndex }).then(
      (link) => isAsked && link.kind === 'missing' && setMissing({ name: link.name, text: link.text ?? '' }),
      () => {},
    )
    return () => {
      isAsked = false
    }
  }, [fontFamily, fontStyle, fontPath, faceIndex, fonts])
  return missing
}
