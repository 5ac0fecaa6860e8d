// How hoopings are told apart: by a number among those that sew, and by the colour of that number.
import { contrast, hexToRgb } from '../threads/colour'

export const HOOPING_COLOURS = [
  '#1971c2',
  '#f76707',
  '#2f9e44',
  '#d6336c',
  '#7048e8',
  '#1098ad',
  '#f59f00',
  '#ae3ec9',
] as const

const WHITE = '#ffffff'
const DARK = '#1a1a1a'

/** Hooping number n has the colour of n - 1. */
export const hoopingColour = (index: number): string => {
  const { length } = HOOPING_COLOURS
  return HOOPING_COLOURS[((index % length) + length) % length]
}

/** The ink that is easier to read on the colour. */
export function hoopingInk(index: number): typeof WHITE | typeof DARK {
  const ground = hexToRgb(hoopingColour(index))
  return contrast(hexToRgb(WHITE), ground) >= contrast(hexToRgb(DARK), ground) ? WHITE : DARK
}

/** The number from 1 by which the user knows a hooping, found by its place in the layout; none when it sews nothing. */
export type HoopingNumbering = (index: number) => number | undefined

export function hoopingNumbers(sewn: Iterable<number>): HoopingNumbering {
  const numbers = new Map([...sewn].sort((a, b) => a - b).map((index, place) => [index, place + 1]))
  return (index) => numbers.get(index)
}

/** "name-2.dst", from an extension with or without its dot. */
export const partFileName = (base: string, number: number, extension: string): string =>
  `${base}-${number}.${extension.replace(/^\./, '')}`
