import { useEffect, useState } from 'react'
import type { SavedFont } from '../../../shared/lettering/font-face'
import { appBridge } from '../../bridge'
import { roundTo } from '../../ui/fields/number-text'

type Font = Pick<SavedFont, 'fontPath' | 'faceIndex'>

const measure = (font: Font, heightMm: number) => appBridge.measureCapHeight(font, heightMm).catch(() => null)

/** How high the capitals sew; null while that isn't known. */
export function useCapHeight({ fontPath, faceIndex }: Font, heightMm: number): number | null {
  const [capHeight, setCapHeight] = useState<number | null>(null)
  useEffect(() => {
    let isAsked = true
    void measure({ fontPath, faceIndex }, heightMm).then((height) => isAsked && setCapHeight(height))
    return () => {
      isAsked = false
    }
  }, [fontPath, faceIndex, heightMm])
  return capHeight
}

/** The letter height at which the capitals sew as high as is wanted. Thread is held at a least width, so it is tried once. */
export async function heightForCapitals(
  font: Font,
  { heightMm, capHeight, wanted }: { heightMm: number; capHeight: number; wanted: number },
): Promise<number> {
  const first = roundTo((heightMm * wanted) / capHeight, 2)
  const sewn = await measure(font, first)
  return sewn ? roundTo((first * wanted) / sewn, 2) : first
}
