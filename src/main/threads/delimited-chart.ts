// Reads thread lists of every other kind: columns with any usual delimiter, with headings or without, or plain words. The
// colours tell how a list is laid out.
import {
  byteOf,
  type Columns,
  codeLike,
  type FoundColour,
  findColour,
  type Headings,
  hexWithin,
  isComment,
  readHeadings,
} from './chart-fields'
import { type ChartAnswer, type ChartLine, chartName, finish } from './parsed-chart'
import { ThreadCollector } from './thread-collector'

const DELIMITERS = [',', ';', '\t', '|']
/** Spreadsheets put it before the list, to tell the delimiter. */
const DELIMITER_HINT = /^sep\s*=/i

interface ThreadLine {
  fields: readonly string[]
  colour: FoundColour
}

export function parseDelimited(lines: readonly ChartLine[], fileName: string): ChartAnswer {
  const written = wholeRows(lines.filter(({ text }) => text && !DELIMITER_HINT.test(text)))
  const delimiter = findDelimiter(written.map(({ text }) => text))
  const split = (text: string) => (delimiter ? splitLine(text, delimiter) : text.split(/\s+/))

  const threadLines: ThreadLine[] = []
  const unreadable: number[] = []
  let headings: Headings | null = null
  for (const { number, text } of written) {
    const fields = split(text)
    const colour: FoundColour | null = headings ? headedColour(fields, headings) : findColour(fields)
    if (colour) {
      threadLines.push({ fields, colour })
      continue
    }
    const read: Headings | null = !headings && !threadLines.length ? readHeadings(fields) : null
    if (read) headings = read
    else if (!isComment(text)) unreadable.push(number)
  }

  const headed = headings?.columns ?? {}
  const constant = delimiter ? constantColumns(threadLines, headed) : []
  const chartColumn = headed.chart ?? longestName(threadLines[0]?.fields ?? [], constant)
  const aside = new Set(chartColumn === undefined ? constant : [...constant, chartColumn])

  const threads = new ThreadCollector()
  for (const line of threadLines) {
    const { code, name } = codeAndName(line, headed, aside, !delimiter)
    threads.add(code, name, line.colour)
  }
  const label = chartColumn === undefined ? '' : (threadLines[0]?.fields[chartColumn] ?? '')
  const isNamedByColumn = headed.chart === undefined && chartColumn !== undefined
  const format = !delimiter ? 'text' : isNamedByColumn ? 'chart' : 'csv'
  return finish(chartName(label, fileName), format, threads, unreadable)
}

const QUOTED_FIELD = /(^|[,;\t|])\s*"[^"]*(?:""[^"]*)*"(?!")/g
const OPENING_QUOTES = /(?:^|[,;\t|])\s*"/
const CLOSING_QUOTES = /^[^"]*(?:""[^"]*)*"(?!")\s*(?:[,;\t|]|$)/
/** Quotes that are never closed are a slip: they must not take many threads with them. */
const MOST_LINES_OF_ROW = 10

const endsInQuotes = (text: string) => OPENING_QUOTES.test(text.replace(QUOTED_FIELD, '$1'))

/** A name in quotes may have line breaks. */
function wholeRows(lines: readonly ChartLine[]): ChartLine[] {
  const rows: ChartLine[] = []
  for (let i = 0; i < lines.length; i++) {
    let { number, text } = lines[i]
    const last = i + MOST_LINES_OF_ROW
    while (endsInQuotes(text)) {
      const rest = lines.slice(i + 1, last)
      const end = rest.findIndex((line) => line.text.replaceAll('""', '').includes('"'))
      if (end < 0 || !CLOSING_QUOTES.test(rest[end].text)) break
      text = [text, ...rest.slice(0, end + 1).map((line) => line.text)].join(' ')
      i += end + 1
    }
    rows.push({ number, text })
  }
  return rows
}

/** The delimiter that finds a colour on the most lines; null for plain words. */
function findDelimiter(lines: readonly string[]): string | null {
  let best: string | null = null
  let most = 0
  for (const delimiter of DELIMITERS) {
    const count = lines.filter((line) => {
      const fields = splitLine(line, delimiter)
      return fields.length >= 3 && findColour(fields)
    }).length
    if (count > most) {
      best = delimiter
      most = count
    }
  }
  return best
}

/** The fields of a line. Quotes keep a delimiter in a field; two of them stand for one. */
export function splitLine(line: string, delimiter: string): string[] {
  const fields: string[] = []
  let field = ''
  let isQuoted = false
  for (let i = 0; i < line.length; i++) {
    const character = line[i]
    if (isQuoted) {
      if (character !== '"') field += character
      else if (line[i + 1] === '"') field += line[++i]
      else isQuoted = false
    } else if (character === delimiter) {
      fields.push(field.trim())
      field = ''
    } else if (character === '"' && !field.trim()) {
      isQuoted = true
      field = ''
    } else field += character
  }
  return [...fields, field.trim()]
}

const headedColour = (fields: readonly string[], { columns, otherColours }: Headings): FoundColour | null =>
  colourInColumns(fields, columns) ??
  findColour(fields.map((field, column) => (otherColours.includes(column) ? '' : field)))

function colourInColumns(fields: readonly string[], { r, g, b, hex, colour }: Columns): FoundColour | null {
  if (r !== undefined && g !== undefined && b !== undefined) {
    const [red, green, blue] = [r, g, b].map((column) => byteOf(fields[column] ?? ''))
    if (red !== null && green !== null && blue !== null) {
      return { r: red, g: green, b: blue, used: [r, g, b] }
    }
  }
  for (const column of [hex, colour]) {
    const found = column === undefined ? null : hexWithin(fields[column] ?? '')
    if (found) return { ...found, used: [column!] }
  }
  return null
}

/** Columns that hold the same words on every line, such as the maker's name. */
function constantColumns(lines: readonly ThreadLine[], { code, name }: Columns): number[] {
  if (lines.length < 2) return []
  const widest = lines.reduce((most, { fields }) => Math.max(most, fields.length), 0)
  return [...Array(widest).keys()].filter((column) => {
    const value = lines[0].fields[column]
    if (!value || codeLike(value) || column === code || column === name) return false
    return lines.every(({ fields, colour }) => fields[column] === value && !colour.used.includes(column))
  })
}

function longestName(fields: readonly string[], columns: readonly number[]): number | undefined {
  let longest: number | undefined
  for (const column of columns) {
    const { length } = fields[column]
    if (length >= 2 && length > (longest === undefined ? 0 : fields[longest].length)) longest = column
  }
  return longest
}

function codeAndName(
  { fields, colour: { used } }: ThreadLine,
  columns: Columns,
  aside: ReadonlySet<number>,
  isWords: boolean,
): { code: string; name: string } {
  const rest = fields.filter((field, column) => field && !used.includes(column) && !aside.has(column))
  let code = columns.code === undefined ? '' : (fields[columns.code] ?? '')
  let name: string | undefined
  if (columns.name !== undefined) name = fields[columns.name] ?? ''
  else if (columns.colour !== undefined && !used.includes(columns.colour)) name = fields[columns.colour]

  if (!code) {
    const others = rest.filter((field) => field !== name)
    code = others.find(codeLike) ?? others[0] ?? ''
  }
  if (name === undefined) {
    const others = rest.filter((field) => field !== code)
    const worded = others.find((field) => /\p{L}/u.test(field))
    name = isWords ? others.join(' ') : (worded ?? others[0] ?? '')
  }
  return { code, name }
}
