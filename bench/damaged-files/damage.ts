// What disks, cables, other programs and people who mean harm do to a file.
import { crc32 } from 'node:zlib'

/** Answers a number from 0 up to 1. */
export type Chance = () => number
export type Damage = (file: Uint8Array, chance: Chance) => Uint8Array

/** Behind a sound start: readers that don't notice go on for long. */
const TAIL_BYTES = 12 * 1024 * 1024
/** A piece that comes so often again makes no longer file: a large one takes its time, damaged or not. */
const MOST_REPEATED = 32 * 1024

const below = (chance: Chance, most: number) => Math.floor(chance() * most)
const oneOf = <T>(chance: Chance, list: readonly T[]): T => list[below(chance, list.length)]

const byteDamages: Damage[] = [
  (file, chance) => file.slice(0, below(chance, file.length)),
  (file, chance) => file.slice(below(chance, file.length / 2)),
  (file, chance) => {
    for (let flips = below(chance, 20) + 1; flips > 0; flips--)
      file[below(chance, file.length)] = below(chance, 256)
    return file
  },
  // Counts, lengths and offsets stand in the first bytes.
  (file, chance) => {
    const size = oneOf(chance, [1, 2, 4])
    return file.fill(oneOf(chance, [0, 1, 0x7f, 0x80, 0xff]), ...from(below(chance, 200), size))
  },
  (file, chance) => {
    const size = oneOf(chance, [1, 2, 4, 16])
    return file.fill(oneOf(chance, [0, 0x7f, 0x80, 0xff]), ...from(below(chance, file.length), size))
  },
  (file, chance) => {
    const length = below(chance, Math.min(file.length, 4000))
    const [source, target] = [below(chance, file.length), below(chance, file.length)]
    return file.copyWithin(target, source, source + length)
  },
]

const from = (start: number, length: number) => [start, start + length] as const

export const damagedBytes: Damage = (file, chance) => {
  let damaged: Uint8Array = Uint8Array.from(file)
  for (let times = below(chance, 3) + 1; times > 0 && damaged.length > 0; times--)
    damaged = oneOf(chance, byteDamages)(damaged, chance)
  if (chance() > 0.0003) return damaged
  const long = new Uint8Array(damaged.length + TAIL_BYTES)
  const fill = oneOf<() => number>(chance, [() => 0, () => 0x80, () => 0xff, () => below(chance, 256)])
  for (let i = damaged.length; i < long.length; i++) long[i] = fill()
  long.set(damaged)
  return long
}

/** A PNG whose checksums are right again, so that what is wrong with it is found later. */
export const damagedPng: Damage = (file, chance) => {
  const damaged = Buffer.from(damagedBytes(file, chance))
  for (let at = 8; at + 12 <= damaged.length; ) {
    const end = at + 8 + damaged.readUInt32BE(at)
    if (end + 4 > damaged.length) break
    damaged.writeUInt32BE(crc32(damaged.subarray(at + 4, end)), end)
    at = end + 4
  }
  return damaged
}

const ODD_NUMBERS = [
  ...['0', '-1', '0.5', '3', '1e-9', '1e-300', '1e4', '1e5', '1e6', '1e8', '1e18', '1e38', '1e308', '1e999'],
  ...['65536', '2147483648', '-2147483649', 'NaN', 'Infinity', '""', 'null', '[]', '{}'],
]

type TextDamage = (text: string, chance: Chance) => string
const piece = (text: string, chance: Chance, longest: number) => {
  const start = below(chance, text.length)
  return from(start, 1 + below(chance, Math.min(longest, text.length - start)))
}

const textDamages: TextDamage[] = [
  ...Array<TextDamage>(3).fill((text, chance) => {
    const numbers = [...text.matchAll(/-?\d+\.?\d*/g)]
    if (!numbers.length) return text
    const { 0: number, index } = oneOf(chance, numbers)
    return text.slice(0, index) + oneOf(chance, ODD_NUMBERS) + text.slice(index + number.length)
  }),
  // What stands in quotes takes the place of something else that does.
  (text, chance) => {
    const quoted = [...text.matchAll(/"[^"]*"/g)]
    if (!quoted.length) return text
    const [{ 0: old, index }, [other]] = [oneOf(chance, quoted), oneOf(chance, quoted)]
    return text.slice(0, index) + other + text.slice(index + old.length)
  },
  (text, chance) => {
    const [start, end] = piece(text, chance, 300)
    const times = Math.min(10 ** below(chance, 5), MOST_REPEATED / (end - start))
    return text.slice(0, end) + text.slice(start, end).repeat(times) + text.slice(end)
  },
  (text, chance) => {
    const [start, end] = piece(text, chance, 300)
    return text.slice(0, start) + text.slice(end)
  },
  (text, chance) => {
    const [start, end] = piece(text, chance, 3000)
    const target = below(chance, text.length)
    return text.slice(0, target) + text.slice(start, end) + text.slice(target)
  },
]

export const damagedText: Damage = (file, chance) => {
  if (chance() < 0.1) return damagedBytes(file, chance)
  let text = Buffer.from(file).toString()
  for (let times = below(chance, 5) + 1; times > 0 && text; times--)
    text = oneOf(chance, textDamages)(text, chance)
  return Buffer.from(text)
}
