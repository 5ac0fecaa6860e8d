import { isRecord } from '../../shared/document/is-record'

/** The fields of the manifest, those of its document, and the records in their lists. */
const DEEPEST = 3

/**
 * What can be read of a manifest whose JSON is damaged. It was written with a line for each value, and the indent tells what
 * belongs together. A record with a fault is null in its list, so that it is known to be missing.
 */
export function readDamagedManifest(text: string): Record<string, unknown> {
  const manifest = readable(text, 1)
  return isRecord(manifest) ? manifest : {}
}

function readable(text: string, depth: number): unknown {
  try {
    return JSON.parse(text)
  } catch {
    if (depth > DEEPEST) return undefined
  }
  const parts = partsOf(text, depth * 2)
  const fields = parts.map((part) => /^"(\w+)": (.*)$/s.exec(part) ?? [])
  if (!fields.some(([whole]) => whole)) return parts.map((part) => readable(part, DEEPEST + 1) ?? null)
  return Object.fromEntries(
    fields.flatMap(([, name, value]) => (name && value ? [[name, readable(value, depth + 1)]] : [])),
  )
}

/** What stands in lines that begin so far from the left, each with the lines that are further in. */
const partsOf = (text: string, indent: number): string[] =>
  text
    .split(new RegExp(`^ {${indent}}(?=["{])`, 'm'))
    .slice(1)
    .map((part) =>
      part
        .split(new RegExp(`\\n {0,${indent - 1}}[\\]}]`))[0]
        .trimEnd()
        .replace(/,$/, ''),
    )
