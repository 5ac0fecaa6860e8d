/** Texts have a character for each byte. */
export type Part = string | Uint8Array

/** An object that carries bytes; `entries` end with a space. */
export const stream = (entries: string, body: Part): Part[] => [
  `<< ${entries}/Length ${body.length} >>\nstream\n`,
  body,
  '\nendstream',
]
