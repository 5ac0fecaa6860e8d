// A long text goes over the line in parts: to write 17 MB at once keeps the window from answering for a quarter of a second.

export const LONGEST = 256 * 1024

/** No message begins with these: all are JSON records. */
const MORE = '+'
const LAST = '='

/** What to send in place of a text. */
export function partsOf(text: string): string[] {
  if (text.length <= LONGEST) return [text]
  const parts: string[] = []
  for (let from = 0; from < text.length; ) {
    const end = wholeSigns(text, from + LONGEST)
    parts.push((end < text.length ? MORE : LAST) + text.slice(from, end))
    from = end
  }
  return parts
}

/** Some signs take two places: alone, neither of them would arrive. */
const wholeSigns = (text: string, end: number): number =>
  /[\ud800-\udbff]/.test(text[end - 1] ?? '') ? end - 1 : end

/** Takes what was sent, and answers each text once it is whole; else null. */
export function wholeTexts(): (sent: string) => string | null {
  let parts: string[] = []
  return (sent) => {
    if (sent[0] !== MORE && sent[0] !== LAST) return sent
    parts.push(sent.slice(1))
    if (sent[0] === MORE) return null
    const text = parts.join('')
    parts = []
    return text
  }
}
