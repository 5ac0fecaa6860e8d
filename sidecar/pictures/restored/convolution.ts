// The one calculation that takes time: each place of a picture as a weighted sum of the 3 × 3 places round it. It is written for
// the processor's vector unit, which JavaScript reaches only through WebAssembly: some ten times as fast.

/** What is worked out in one go, so that a weight that was read serves several times. */
export const PLACES_AT_ONCE = 4
export const VALUES_AT_ONCE = 12

const LANES = 4
const VECTORS = VALUES_AT_ONCE / LANES
const VECTOR_BYTES = 16

/** All are addresses, or distances between addresses, in bytes. */
export type Convolve = (
  /** The first of the places that are summed up, with `row` from there to the next row of them. */
  from: number,
  row: number,
  /** What three places in a row hold, and one of them. */
  width: number,
  place: number,
  /** What each value starts with, then the weights. */
  weights: number,
  to: number,
  nextTo: number,
) => void

export interface Convolution {
  /** Values below 0 become 0. */
  readonly kept: Convolve
  /** The result is added to what stands there. */
  readonly added: Convolve
}

const I32 = 0x7f
const V128 = 0x7b
const PARAMS = 7
const [FROM, ROW, WIDTH, PLACE, WEIGHTS, TO, NEXT_TO] = Array.from({ length: PARAMS }, (_, i) => i)
/** Variables after the parameters: where each place is read, the end of a row, then sums and weights. */
const READ = PARAMS
const ROW_END = READ + PLACES_AT_ONCE
const SUM = ROW_END + 1
const WEIGHT = SUM + PLACES_AT_ONCE * VECTORS

const get = (variable: number) => [0x20, variable]
const set = (variable: number) => [0x21, variable]
const number = (value: number) => [0x41, ...signed(value)]
const ADD_INTEGERS = [0x6a]
const IS_LESS = [0x49]
const vector = (code: number, ...rest: number[]) => [0xfd, ...unsigned(code), ...rest]
/** The offset from the address is written with it. */
const load = (offset: number) => vector(0, 2, ...unsigned(offset))
const store = (offset: number) => vector(11, 2, ...unsigned(offset))
const LOAD_FOR_ALL_LANES = vector(9, 2, 0)
const ZERO = vector(12, ...new Array<number>(VECTOR_BYTES).fill(0))
const ADD = vector(228)
const MULTIPLY = vector(230)
const LARGER = vector(233)

const places = Array.from({ length: PLACES_AT_ONCE }, (_, i) => i)
const vectors = Array.from({ length: VECTORS }, (_, i) => i)
const sumOf = (place: number, part: number) => SUM + place * VECTORS + part
const moved = (variable: number, by: readonly number[]) => [
  ...get(variable),
  ...by,
  ...ADD_INTEGERS,
  ...set(variable),
]

function convolveCode(isAdded: boolean): number[] {
  const start = places.flatMap((place) => [
    ...vectors.flatMap((part) => [
      ...[...get(WEIGHTS), ...load(part * VECTOR_BYTES)],
      ...(isAdded ? [...get(TO), ...load(part * VECTOR_BYTES), ...ADD] : []),
      ...set(sumOf(place, part)),
    ]),
    ...moved(TO, get(NEXT_TO)),
  ])
  const oneValue = [
    ...vectors.flatMap((part) => [...get(WEIGHTS), ...load(part * VECTOR_BYTES), ...set(WEIGHT + part)]),
    ...places.flatMap((place) => [
      ...vectors.flatMap((part) => [
        ...[...get(sumOf(place, part)), ...get(READ + place), ...LOAD_FOR_ALL_LANES],
        ...[...get(WEIGHT + part), ...MULTIPLY, ...ADD, ...set(sumOf(place, part))],
      ]),
      ...moved(READ + place, number(4)),
    ]),
    ...moved(WEIGHTS, number(VECTORS * VECTOR_BYTES)),
  ]
  const oneRow = [
    ...places.flatMap((place) => [
      ...get(place ? READ + place - 1 : FROM),
      ...(place ? [...get(PLACE), ...ADD_INTEGERS] : []),
      ...set(READ + place),
    ]),
    ...[...get(FROM), ...get(WIDTH), ...ADD_INTEGERS, ...set(ROW_END)],
    ...[0x03, 0x40, ...oneValue, ...get(READ), ...get(ROW_END), ...IS_LESS, 0x0d, 0, 0x0b],
    ...moved(FROM, get(ROW)),
  ]
  const end = places.flatMap((place) => [
    ...vectors.flatMap((part) => [
      ...[...get(TO), ...get(sumOf(place, part)), ...(isAdded ? [] : [...ZERO, ...LARGER])],
      ...store(part * VECTOR_BYTES),
    ]),
    ...moved(TO, get(NEXT_TO)),
  ])
  const back = [...get(TO), ...get(NEXT_TO), ...number(-PLACES_AT_ONCE), 0x6c, ...ADD_INTEGERS, ...set(TO)]
  const variables = [2, ...[SUM - READ, I32], ...[WEIGHT + VECTORS - SUM, V128]]
  const pastStart = moved(WEIGHTS, number(VECTORS * VECTOR_BYTES))
  const code = [...start, ...back, ...pastStart, ...oneRow, ...oneRow, ...oneRow, ...end, 0x0b]
  return [...variables, ...code]
}

const sized = (bytes: readonly number[]) => [...unsigned(bytes.length), ...bytes]
const section = (kind: number, entries: readonly (readonly number[])[]) => [
  kind,
  ...sized([entries.length, ...entries.flat()]),
]
const named = (name: string) => sized([...Buffer.from(name)])

/** It reads and writes in `memory` alone. */
export function convolution(memory: WebAssembly.Memory): Convolution {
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
    ...section(10, [sized(convolveCode(false)), sized(convolveCode(true))]),
  ]
  const module = new WebAssembly.Module(new Uint8Array(bytes))
  return new WebAssembly.Instance(module, { program: { memory } }).exports as unknown as Convolution
}

/** Numbers of any size in groups of seven bits. */
function unsigned(value: number): number[] {
  return value < 128 ? [value] : [(value & 127) | 128, ...unsigned(value >>> 7)]
}

function signed(value: number): number[] {
  const isLast = value >= -64 && value < 64
  return isLast ? [value & 127] : [(value & 127) | 128, ...signed(value >> 7)]
}
