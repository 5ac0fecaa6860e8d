// Reads a learnt network from a .tflite file. The file consists of tables. Each begins with the way back to a list that tells how
// far behind its beginning each field stands; and a field that is a table or a list itself tells how far behind the field that is.

/** Numbers along several sides, such as rows, columns and the values of each place. */
export interface Numbers {
  readonly sides: readonly number[]
  readonly values: Float32Array
}

export interface Step {
  readonly operator: number
  /** Places in `numbers`. */
  readonly from: readonly number[]
  readonly to: number
}

export interface Model {
  /** What was learnt. The numbers that steps make are empty. */
  readonly numbers: readonly Numbers[]
  readonly steps: readonly Step[]
  readonly input: number
  readonly output: number
}

/** Which field of a table is which. */
const MODEL = { operators: 1, graphs: 2, contents: 4 }
const OPERATOR = { code: 0 }
const GRAPH = { numbers: 0, inputs: 1, outputs: 2, steps: 3 }
const NUMBERS = { sides: 0, kind: 1, content: 2 }
const CONTENT = { bytes: 0 }
const STEP = { operator: 0, from: 1, to: 2 }
/** The kind of all weights: floats of 16 bits. */
const HALF_FLOATS = 1
const SIGN = 1 << 15
const NONE = new Float32Array(0)

export function readModel(file: Uint8Array): Model {
  const data = new DataView(file.buffer, file.byteOffset, file.byteLength)
  const integer = (at: number) => data.getInt32(at, true)
  const linked = (at: number) => at + integer(at)

  /** A field that is left out is 0. */
  const field = (table: number, index: number, read: (at: number) => number) => {
    const fields = table - integer(table)
    const place = 4 + 2 * index
    const offset = place < data.getUint16(fields, true) ? data.getUint16(fields + place, true) : 0
    return offset && read(table + offset)
  }
  const list = (table: number, index: number, read: (at: number) => number) => {
    const start = field(table, index, linked)
    return Array.from({ length: start && integer(start) }, (_, i) => read(start + 4 * (i + 1)))
  }
  /** Floats of 32 bits have the same parts, with 13 more bits at the end and an exponent that counts from elsewhere. */
  const weights = (content: number) => {
    const start = field(content, CONTENT.bytes, linked)
    const bits = new Int32Array(integer(start) / 2)
    for (let i = 0; i < bits.length; i++) {
      const half = data.getUint16(start + 4 + 2 * i, true)
      bits[i] = ((half & SIGN) << 16) | ((half & ~SIGN) << 13)
    }
    return new Float32Array(bits.buffer).map((value) => value * 2 ** 112)
  }

  const model = linked(0)
  const operators = list(model, MODEL.operators, linked).map((table) =>
    field(table, OPERATOR.code, (at) => data.getInt8(at)),
  )
  const contents = list(model, MODEL.contents, linked)
  const [graph] = list(model, MODEL.graphs, linked)
  return {
    numbers: list(graph, GRAPH.numbers, linked).map((table) => {
      const isLearnt = field(table, NUMBERS.kind, (at) => data.getInt8(at)) === HALF_FLOATS
      const content = contents[field(table, NUMBERS.content, integer)]
      return { sides: list(table, NUMBERS.sides, integer), values: isLearnt ? weights(content) : NONE }
    }),
    steps: list(graph, GRAPH.steps, linked).map((table) => ({
      operator: operators[field(table, STEP.operator, integer)],
      from: list(table, STEP.from, integer),
      to: list(table, STEP.to, integer)[0],
    })),
    input: list(graph, GRAPH.inputs, integer)[0],
    output: list(graph, GRAPH.outputs, integer)[0],
  }
}
