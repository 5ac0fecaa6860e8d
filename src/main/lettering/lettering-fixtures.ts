import type { NewText } from '../../shared/lettering/text-request'

/** As somebody types it on the canvas. */
export const zoe: NewText = {
  text: 'Zoe',
  fontFamily: 'QDL-Block',
  fontPath: 'quendle://QDL-Block#Plain',
  faceIndex: 0,
  heightMm: 10,
  letterSpacingMm: 1,
  sewStyle: 'satinBorder',
  color: '#0000ff',
  position: { x: 200, y: 300 },
}
