// The one calculation that takes time: each place of a picture as a weighted sum of the 3 × 3 places round it. It is written for
// the processor's vector unit, which JavaScript reaches only through WebAssembly: some twenty times as fast.

/** What is worked out in one go, so that a number that was read serves several times. More wouldn't fit the registers. */
export const PLACES_AT_ONCE = 3
export const VALUES_AT_ONCE = 12

/** All are addresses in bytes, or distances between them. */
export type Convolve = (
  /** The first of the places that are summed up, and from there to the next row of them. */
  from: number,
  row: number,
  /** What each sum is multiplied by, then what each value starts with, then the weights: two for each value in turn. */
  weights: number,
  to: number,
) => void

export interface Convolution {
  /** Values below 0 become 0. */
  readonly kept: Convolve
  /** The result is added to what stands there. */
  readonly added: Convolve
}

const LANES = 4
const VECTORS = VALUES_AT_ONCE / LANES
const VECTOR_BYTES = 16
/** Of a value in a place. */
const VALUE_BYTES = 2
/** The processor multiplies two values by their weights at a time. */
const PAIR_BYTES = 2 * VALUE_BYTES
/** So many pairs are read before it is asked whether the row has ended. */
const PAIRS_AT_ONCE = 2

const counted = (count: number) => Array.from({ length: count }, (_, i) => i)
const places = counted(PLACES_AT_ONCE)
const vectors = counted(VECTORS)

const I32 = 0x7f
const V128 = 0x7b
const PARAMS = 4
const [FROM, ROW, WEIGHTS, TO] = counted(PARAMS)
/** Variables after the parameters. */
const WEIGHT = PARAMS
const ROW_END = WEIGHT + 1
const READ = ROW_END + 1
const READ_WEIGHTS = READ + 1
const SUMS = READ_WEIGHTS + VECTORS
const ALL = SUMS + PLACES_AT_ONCE * VECTORS

const get = (variable: number) => [0x20, variable]
const set = (variable: number) => [0x21, variable]
const number = (value: number) => [0x41, ...signed(value)]
const ADD = [0x6a]
const SUBTRACT = [0x6b]
const IS_LESS = [0x49]
const REPEAT = [0x03, 0x40]
const AGAIN_IF = [0x0d, 0]
const END = [0x0b]

const vector = (code: number, ...rest: number[]) => [0xfd, ...unsigned(code), ...rest]
/** These find the address before them; the offset from it is written with them. */
const load = (offset: number) => vector(0, 2, ...unsigned(offset))
const loadValues = (offset: number) => vector(3, 1, ...unsigned(offset))
const loadPairForAllLanes = (offset: number) => vector(9, 1, ...unsigned(offset))
const storeValues = (offset: number) => vector(91, 1, ...unsigned(offset), 0)
const ZERO = vector(12, ...new Array<number>(VECTOR_BYTES).fill(0))
const MULTIPLY_PAIRS = vector(186)
const ADD_INTEGERS = vector(174)
const LARGER_INTEGER = vector(184)
const TO_FLOATS = vector(250)
const MULTIPLY_FLOATS = vector(230)
const ADD_FLOATS = vector(228)
const TO_INTEGERS = [...vector(106), ...vector(248)]
/** What is too large for a value becomes the largest one. */
const TO_VALUES = [...ZERO, ...vector(133)]

function convolveCode(fromValues: number, toValues: number, isAdded: boolean): number[] {
  const sumOf = (place: number, part: number) => SUMS + place * VECTORS + part
  const pairs = counted(PAIRS_AT_ONCE).flatMap((pair) => [
    ...vectors.flatMap((part) => [
      ...[...get(WEIGHT), ...load((pair * VECTORS + part) * VECTOR_BYTES), ...set(READ_WEIGHTS + part)],
    ]),
    ...places.flatMap((place) => [
      ...[...get(FROM), ...loadPairForAllLanes(place * fromValues * VALUE_BYTES + pair * PAIR_BYTES)],
      ...set(READ),
      ...vectors.flatMap((part) => [
        ...[...get(READ), ...get(READ_WEIGHTS + part), ...MULTIPLY_PAIRS],
        ...[...get(sumOf(place, part)), ...ADD_INTEGERS, ...set(sumOf(place, part))],
      ]),
    ]),
  ])
  const rowBytes = number(3 * fromValues * VALUE_BYTES)
  const firstWeight = [...get(WEIGHTS), ...number(2 * VECTORS * VECTOR_BYTES), ...ADD]
  const rows = [
    ...[...firstWeight, ...set(WEIGHT)],
    ...[...REPEAT, ...get(FROM), ...rowBytes, ...ADD, ...set(ROW_END)],
    ...[...REPEAT, ...pairs],
    ...[...get(WEIGHT), ...number(PAIRS_AT_ONCE * VECTORS * VECTOR_BYTES), ...ADD, ...set(WEIGHT)],
    ...[...get(FROM), ...number(PAIRS_AT_ONCE * PAIR_BYTES), ...ADD, ...set(FROM)],
    ...[...get(FROM), ...get(ROW_END), ...IS_LESS, ...AGAIN_IF, ...END],
    ...[...get(FROM), ...rowBytes, ...SUBTRACT, ...get(ROW), ...ADD, ...set(FROM)],
    ...[...get(WEIGHT), ...firstWeight, ...number(9 * fromValues * VALUES_AT_ONCE * VALUE_BYTES), ...ADD],
    ...[...IS_LESS, ...AGAIN_IF, ...END],
  ]
  const results = places.flatMap((place) =>
    vectors.flatMap((part) => {
      const offset = (place * toValues + part * LANES) * VALUE_BYTES
      return [
        ...[...get(TO), ...get(sumOf(place, part)), ...TO_FLOATS],
        ...[...get(WEIGHTS), ...load(part * VECTOR_BYTES), ...MULTIPLY_FLOATS],
        ...[...get(WEIGHTS), ...load((VECTORS + part) * VECTOR_BYTES), ...ADD_FLOATS, ...TO_INTEGERS],
        ...(isAdded ? [...get(TO), ...loadValues(offset), ...ADD_INTEGERS] : [...ZERO, ...LARGER_INTEGER]),
        ...[...TO_VALUES, ...storeValues(offset)],
      ]
    }),
  )
  const variables = [2, ...[READ - PARAMS, I32], ...[ALL - READ, V128]]
  return [...variables, ...rows, ...results, ...END]
}

const sized = (bytes: readonly number[]) => [...unsigned(bytes.length), ...bytes]
const section = (kind: number, entries: readonly (readonly number[])[]) => [
  kind,
  ...sized([entries.length, ...entries.flat()]),
]
const named = (name: string) => sized([...Buffer.from(name)])

/** From places of so many values to others. It reads and writes only in the memory that it is given. */
export function convolution(
  fromValues: number,
  toValues: number,
): (memory: WebAssembly.Memory) => Convolution {
  const parameters = new Array<number>(PARAMS).fill(I32)
  const bytes = [
    ...[...Buffer.from('\0asm'), 1, 0, 0, 0],
    ...section(1, [[0x60, ...sized(parameters), 0]]),
    ...section(2, [[...named('program'), ...named('memory'), 2, 0, 0]]),
    ...section(3, [[0], [0]]),
    ...section(7, [
      [...named('kept'), 0, 0],
      [...named('added'), 0, 1],
    ]),
    ...section(
      10,
      [false, true].map((isAdded) => sized(convolveCode(fromValues, toValues, isAdded))),
    ),
  ]
  const module = new WebAssembly.Module(new Uint8Array(bytes))
  return (memory) =>
    new WebAssembly.Instance(module, { program: { memory } }).exports as unknown as Convolution
}

/** Numbers of any size in groups of seven bits. */
function unsigned(value: number): number[] {
  return value < 128 ? [value] : [(value & 127) | 128, ...unsigned(value >>> 7)]
}

function signed(value: number): number[] {
  const isLast = value >= -64 && value < 64
  return isLast ? [value & 127] : [(value & 127) | 128, ...signed(value >> 7)]
}
