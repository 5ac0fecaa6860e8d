/*
 * Draws a spool of thread as an SVG picture in a given colour and shows it as an image.
 * ThreadBobbin asks pictureOf for a data URL, which is built by spool on first use and then kept
 * for the whole module. The image keeps the drawing's proportions of 24 to 38, so a width of 12
 * gives a height of 19.
 */
import { hexToRgb, rgbToHex } from '../../shared/threads/colour'

/**
 * The metal and outline colours are fixed; only the wound thread takes the colour that is asked
 * for.
 */
const FACE = '#e4e7eb'
const RIM_DARK = '#8d949d'
const RIM_LIGHT = '#d2d6dc'
const EDGE = '#3c4250'

/** The thread as it is wound: a little fuller in the middle. */
const WOUND =
  'M5.2 6.6h13.6c.9 4 1.4 7.9 1.4 12.2s-.5 8.2-1.4 12.2H5.2c-.9-4-1.4-7.9-1.4-12.2s.5-8.2 1.4-12.2Z'

/**
 * The order of the paths matters, as later ones paint over earlier ones. The winding is filled
 * with the plain colour first, then covered by half-transparent black and white for the threads,
 * the round sides and the ends, so the same shading works on any colour. The two rims come last
 * and cover the edges of the winding.
 */
const spool = (color: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 38">
<defs>
  <linearGradient id="rim">
    <stop offset="0" stop-color="${RIM_DARK}"/>
    <stop offset=".35" stop-color="${RIM_LIGHT}"/>
    <stop offset="1" stop-color="${RIM_DARK}"/>
  </linearGradient>
  <linearGradient id="sides">
    <stop offset="0" stop-color="#000" stop-opacity=".42"/>
    <stop offset=".18" stop-color="#000" stop-opacity=".1"/>
    <stop offset=".34" stop-color="#fff" stop-opacity=".42"/>
    <stop offset=".55" stop-color="#000" stop-opacity="0"/>
    <stop offset="1" stop-color="#000" stop-opacity=".5"/>
  </linearGradient>
  <linearGradient id="ends" x2="0" y2="1">
    <stop offset="0" stop-color="#fff" stop-opacity=".25"/>
    <stop offset=".2" stop-color="#fff" stop-opacity="0"/>
    <stop offset=".8" stop-color="#000" stop-opacity="0"/>
    <stop offset="1" stop-color="#000" stop-opacity=".28"/>
  </linearGradient>
  <pattern id="winding" width="5" height="1.8" patternUnits="userSpaceOnUse">
    <path d="M0 1.8 5 0M0 0l5 1.8" stroke="#000" stroke-opacity=".2" stroke-width=".35"/>
    <path d="M0 .9h5" stroke="#fff" stroke-opacity=".16" stroke-width=".35"/>
  </pattern>
</defs>
<path d="M7 1.2h10v4H7Z" fill="url(#rim)" stroke="${EDGE}" stroke-width=".6"/>
<ellipse cx="12" cy="1.2" rx="5" ry=".8" fill="${FACE}" stroke="${EDGE}" stroke-width=".4"/>
<ellipse cx="12" cy="1.2" rx="2.7" ry=".45" fill-opacity=".6"/>
<path d="${WOUND}" fill="${color}"/>
<path d="${WOUND}" fill="url(#winding)"/>
<path d="${WOUND}" fill="url(#sides)"/>
<path d="${WOUND}" fill="url(#ends)" stroke="#000" stroke-opacity=".35" stroke-width=".4"/>
<path d="M4 4.4h16a.9.9 0 0 1 .9.9v1a.9.9 0 0 1-.9.9H4a.9.9 0 0 1-.9-.9v-1a.9.9 0 0 1 .9-.9Z" fill="url(#rim)" stroke="${EDGE}" stroke-width=".6"/>
<path d="M4 30.6h16l1.7 4.9c.3.9-.2 1.7-1.1 1.7H3.4c-.9 0-1.4-.8-1.1-1.7Z" fill="url(#rim)" stroke="${EDGE}" stroke-width=".6"/>
</svg>`

/**
 * Keyed by the colour text as it was passed, so two spellings of one colour take two entries.
 * Nothing is removed, so it grows with the number of different colours.
 */
const pictures = new Map<string, string>()

/** A list has hundreds of spools in few colours: the browser draws each colour once. */
function pictureOf(color: string): string {
  const known = pictures.get(color)
  if (known) return known
  // The encoding is needed because the markup is full of # signs, in colours and in url(#rim), and
  // a bare one would end the data of the URL and start a fragment.
  const picture = `data:image/svg+xml,${encodeURIComponent(spool(rgbToHex(hexToRgb(color))))}`
  pictures.set(color, picture)
  return picture
}

/** A spool of thread in a colour, for rows and buttons. `size` is its width. */
export const ThreadBobbin = ({ color, size = 24 }: { color: string; size?: number }) => (
  <img
    src={pictureOf(color)}
    width={size}
    height={(size * 38) / 24}
    alt=""
    draggable={false}
    style={{ flex: 'none' }}
  />
)
