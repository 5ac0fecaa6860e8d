import path from 'node:path'

/** What the application was started with, as by a double click on a design in the system's file manager. */
export const givenFiles = (): string[] =>
  process.argv
    .slice(2)
    .filter((word) => word && !word.startsWith('-'))
    .map((word) => path.resolve(word))
