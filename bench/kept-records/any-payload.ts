// Payloads made from the schemas of the commands: whatever a command takes, from one end of its ranges to the other.
import type * as z from 'zod'
import type { DesignDocument } from '../../src/shared/document/design-document'

const NUMBERS = [
  ...[0, 1, 2, 3, 4, 5, 7, 10, 12, 20, 50, 90, 100, 180, 200, 360, 0.2, 0.5, 0.8, 1.5, 2.5, 4.5, 7.25],
  ...[-0.5, -3, -90, -200, -360, 359.999999, 450.123456789, 0.01, 1e-9, 1e6, 1e12, -1e300, 1e308],
]
const USUAL = 1e5

/** What zod keeps of a schema, as far as it is asked for here. */
interface Kept {
  readonly type: string
  readonly shape: Readonly<Record<string, z.ZodType>>
  readonly catchall?: z.ZodType
  readonly element: z.ZodType
  readonly innerType: z.ZodType
  readonly valueType: z.ZodType
  readonly items: readonly z.ZodType[]
  readonly entries: Readonly<Record<string, string>>
  readonly values: readonly unknown[]
  readonly checks?: readonly { readonly _zod: { readonly def: { check: string; minimum?: number } } }[]
}

const keptOf = (schema: z.ZodType) => (schema as unknown as { _zod: { def: Kept } })._zod.def

const fewestOf = ({ checks = [] }: Kept): number =>
  Math.max(0, ...checks.map(({ _zod: { def } }) => (def.check === 'min_length' ? (def.minimum ?? 0) : 0)))

/** A repeatable row of random payloads for a design. */
export class AnyPayload {
  doc!: DesignDocument
  #state: number
  #ids = 0
  readonly #numbers = new Map<z.ZodType, readonly number[]>()

  constructor(seed: number) {
    this.#state = seed * 2654435761
  }

  below(limit: number): number {
    this.#state = (Math.imul(this.#state, 1664525) + 1013904223) >>> 0
    return Math.floor((this.#state / 2 ** 32) * limit)
  }

  one = <T>(options: readonly T[]): T => options[this.below(options.length)]

  of(schema: z.ZodType, field = ''): unknown {
    const kept = keptOf(schema)
    const { type } = kept
    const own = this.#fromDesign(field)
    if (own !== undefined && type !== 'optional') return own
    switch (type) {
      case 'object':
        return {
          // Copied objects are whole records, of which the schema looks at a part.
          ...(kept.catchall && kept.shape.sewAttributes && { borderAttributes: null, provenance: 'user' }),
          ...Object.fromEntries(
            Object.entries(kept.shape).map(([name, value]) => [name, this.of(value, name)]),
          ),
        }
      case 'array':
        return this.#some(Math.max(fewestOf(kept), this.below(6)), () => this.of(kept.element, field))
      case 'optional':
        return this.below(2) ? undefined : this.of(kept.innerType, field)
      case 'nullable':
        return this.below(4) ? this.of(kept.innerType, field) : null
      case 'record':
        return Object.fromEntries(this.#some(this.below(3), () => [this.#shapeId(), this.of(kept.valueType)]))
      case 'tuple':
        return kept.items.map((item) => this.of(item, field))
      case 'enum':
        return this.one(Object.values(kept.entries))
      case 'literal':
        return kept.values[0]
      case 'string':
        return this.#text(field)
      case 'number':
        return this.#number(schema)
      case 'boolean':
        return this.below(2) === 1
      default:
        return { any: 1 }
    }
  }

  #some = <T>(count: number, make: () => T): T[] => Array.from({ length: count }, make)

  #shapeId = () => (this.doc.shapes.length ? this.one(this.doc.shapes).id : 'gone')

  /** Fields that only mean something with the design at hand. */
  #fromDesign(field: string): unknown {
    switch (field) {
      case 'shapeId':
      case 'outerShapeId':
      case 'innerShapeId':
        return this.#shapeId()
      case 'shapeIds':
        return [...new Set(this.#some(1 + this.below(4), this.#shapeId))]
      case 'order':
        return this.doc.shapes.length ? this.doc.shapes.map(({ id }) => id) : ['gone']
      case 'chart':
      case 'chartId':
        return this.one(['janomeJef', 'brotherPec'])
    }
  }

  #text(field: string): string {
    if (/colou?r|rgb/i.test(field)) return this.one(['#ff0000', '#00AA44', ' #123456', 'red', '#abc'])
    // Now and then one that is taken.
    if (field === 'id' || field === 'newIds') return this.below(30) ? `made-${++this.#ids}` : this.#shapeId()
    if (field === 'groupId' || field === 'replaces') return `group-${this.below(4)}`
    if (field === 'image' || field === 'imageData') return `data:image/png;base64,${'AAAA'.repeat(9)}`
    return this.one(['a', ' Leaf ', 'ü€', 'x'.repeat(60)])
  }

  #number(schema: z.ZodType): number {
    const taken = this.#numbers.get(schema) ?? NUMBERS.filter((value) => schema.safeParse(value).success)
    this.#numbers.set(schema, taken)
    const usual = taken.filter((value) => Math.abs(value) < USUAL)
    return this.one(usual.length && this.below(400) ? usual : taken)
  }
}
