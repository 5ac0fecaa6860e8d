import { DEFAULT_FONT_FAMILY, DEFAULT_FONT_PATH } from '../../shared/lettering/font-face'
import { buildWord } from './build-word'

let isWarm = false

/**
 * Who asks for the fonts will type a word. Its first letter would wait until the engine and the compute thread have loaded
 * what lettering needs: they do so now.
 */
export function warmUp(): void {
  if (isWarm) return
  isWarm = true
  void buildWord('', {
    text: 'A',
    fontFamily: DEFAULT_FONT_FAMILY,
    fontPath: DEFAULT_FONT_PATH,
    faceIndex: 0,
    heightMm: 10,
    letterSpacingMm: 0,
    sewStyle: 'satinColumns',
    color: '#000000',
    position: { x: 0, y: 0 },
  }).catch(() => {})
}
