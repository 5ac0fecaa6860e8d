/** The text in letters that every machine can show. */
export const plainText = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^ -~]/g, '_')

/** A name, cut or padded to its place. */
export const plainName = (name: string, length: number) => plainText(name).slice(0, length).padEnd(length)
