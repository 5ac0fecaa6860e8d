/** Whether a file is of one of the kinds; "*" stands for all. */
export const isOfKind = (name: string, extensions: readonly string[]): boolean =>
  extensions.some((one) => one === '*' || name.toLowerCase().endsWith(`.${one.toLowerCase()}`))
