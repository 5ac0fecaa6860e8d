// Letters from whichever font of this computer has them. The canvas finds the font, joins the letters of Arabic and puts the
// marks of Thai in their places.
import { createCanvas, SvgExportFlag } from '@napi-rs/canvas'
import type { OwnLetters } from '../../../src/shared/pdf/own-letters'
import { colouredLetter } from './coloured-letter'
import { drawnLetter, type PathCommand } from './drawn-letter'

/** The size of the type and the room around a sign, in pixels of the canvas. */
const SIZE = 1000
const MARGIN = 2 * SIZE
/** No font has a letter for it: it is drawn as the box that stands for all missing ones. */
const MISSING = '\u{10ffff}'

/** What no font has is left out. */
export function systemLetters(signs: readonly string[]): OwnLetters {
  if (!signs.length) return { regular: [], bold: [] }
  const characters = [...new Set(signs.join(''))]
  const [missing, ...outlines] = signOutlines([MISSING, ...characters], 'normal')
  const unknown = new Set(outlines.flatMap(({ sign, path }) => (path === missing.path ? sign : [])))
  const known = signs.filter((sign) => ![...sign].some((character) => unknown.has(character)))
  const letters = (weight: Weight) =>
    signOutlines(known, weight).map(
      ({ sign, width, path }) =>
        colouredLetter(sign) ?? drawnLetter(sign, width, commandsOf(path), 1000 / SIZE),
    )
  return { regular: letters('normal'), bold: letters('bold') }
}

type Weight = 'normal' | 'bold'

interface SignOutline {
  readonly sign: string
  readonly width: number
  /** As drawings write it; empty where nothing is seen. */
  readonly path: string
}

/** All in one drawing, each in a colour by which its paths are found again. */
function signOutlines(signs: readonly string[], weight: Weight): SignOutline[] {
  const font = `${weight} ${SIZE}px sans-serif`
  const ruler = createCanvas(1, 1).getContext('2d')
  ruler.font = font
  const widths = signs.map((sign) => ruler.measureText(sign).width)
  const canvas = createCanvas(
    Math.max(0, ...widths) + 2 * MARGIN,
    2 * MARGIN,
    SvgExportFlag.ConvertTextToPaths,
  )
  const context = canvas.getContext('2d')
  context.font = font
  for (const [i, sign] of signs.entries()) {
    context.fillStyle = colourOf(i)
    context.fillText(sign, MARGIN, MARGIN)
  }
  const drawing = canvas.getContent().toString()
  const paths = new Map<string, string>()
  for (const [, colour, path] of drawing.matchAll(/fill="(.+?)" d="(.*?)"/g))
    paths.set(colour, (paths.get(colour) ?? '') + path)
  return signs.map((sign, i) => ({ sign, width: widths[i], path: paths.get(colourOf(i)) ?? '' }))
}

/** With its first digits, no colour has a shorter name. */
const colourOf = (place: number): string => `#01${place.toString(16).padStart(4, '0')}`.toUpperCase()

const COMMANDS = {
  M: 'moveTo',
  L: 'lineTo',
  Q: 'quadraticCurveTo',
  C: 'bezierCurveTo',
  Z: 'closePath',
} as const

/** From the start of the line, upwards. */
const commandsOf = (path: string): PathCommand[] =>
  Array.from(path.matchAll(/([MLQCZ])([^MLQCZ]*)/g), ([, letter, numbers]) => ({
    command: COMMANDS[letter as keyof typeof COMMANDS],
    args: numbers
      .split(/[ ,]+/)
      .filter(Boolean)
      .map((number, i) => (i % 2 ? MARGIN - Number(number) : Number(number) - MARGIN)),
  }))
