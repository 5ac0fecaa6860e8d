// What a design may be called.

export const DEFAULT_DOCUMENT_NAME = 'Untitled'
export const DESIGN_NAME_MAX_CHARS = 100

/** The name as it is shown and stored: one line, single spaces, at most 100 characters. */
export function cleanDesignName(text: string): string {
  return text
    .replace(/[\s\u0000-\u001f\u007f]+/g, ' ')
    .trim()
    .slice(0, DESIGN_NAME_MAX_CHARS)
    .trim()
}

/** The cleaned name, or null for a design that was never given one. */
export function givenDesignName(name: string | null | undefined): string | null {
  const clean = cleanDesignName(name ?? '')
  return clean === '' || clean === DEFAULT_DOCUMENT_NAME ? null : clean
}
