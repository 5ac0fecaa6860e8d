// Reads GIMP palettes: a colour a line as three numbers, with words behind it that name the thread.
import { type ChartAnswer, type ChartLine, chartName, finish } from './parsed-chart'
import { ThreadCollector } from './thread-collector'

export const GIMP_PALETTE = /^gimp palette\b/i

const NO_COLOUR = /^($|#|gimp palette|columns\s*:)/i
const NAME = /^name\s*:\s*(.*)$/i
const COLOUR = /^(\d{1,3})\s+(\d{1,3})\s+(\d{1,3})(?:\s+(.*))?$/

/** The share of the lines that must have a number at one end for it to be the thread's code. */
const CODE_SHARE = 0.6

const holdsDigit = (word: string | undefined) => /\d/.test(word ?? '')

export function parseGpl(lines: readonly ChartLine[], fileName: string): ChartAnswer {
  const unreadable: number[] = []
  const colours: { r: number; g: number; b: number; words: string[] }[] = []
  let name = ''
  for (const { number, text } of lines) {
    if (NO_COLOUR.test(text)) continue
    const named = NAME.exec(text)
    if (named) {
      name = named[1]
      continue
    }
    const [, red, green, blue, rest = ''] = COLOUR.exec(text) ?? []
    const [r, g, b] = [red, green, blue].map(Number)
    if (r <= 255 && g <= 255 && b <= 255) colours.push({ r, g, b, words: rest.split(/\s+/).filter(Boolean) })
    else unreadable.push(number)
  }

  const named = colours.filter(({ words }) => words.length > 0)
  const hasCodeAt = (end: -1 | 0) =>
    named.length > 0 &&
    named.filter(({ words }) => holdsDigit(words.at(end))).length >= CODE_SHARE * named.length
  const codeEnd = hasCodeAt(-1) ? -1 : hasCodeAt(0) ? 0 : null

  const threads = new ThreadCollector()
  for (const colour of colours) {
    const { words } = colour
    const hasCode = codeEnd !== null && words.length > 0 && (words.length > 1 || holdsDigit(words[0]))
    const code = hasCode ? words.at(codeEnd)! : ''
    const rest = !hasCode ? words : codeEnd === 0 ? words.slice(1) : words.slice(0, -1)
    threads.add(code, rest.join(' '), colour)
  }
  return finish(chartName(name, fileName), 'gpl', threads, unreadable)
}
