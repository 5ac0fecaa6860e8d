/** Writes the numbers and texts of a binary file one after another. A number that doesn't fit its place is a fault. */
export class ByteWriter {
  private bytes = new Uint8Array(4096)
  private view = new DataView(this.bytes.buffer)
  private size = 0

  constructor(private readonly order: 'little' | 'big' = 'little') {}

  get length() {
    return this.size
  }

  u8(...values: number[]): this {
    this.room(values.length)
    for (const value of values) this.bytes[this.size++] = within(value, 0, 0xff)
    return this
  }

  i8(...values: number[]): this {
    this.room(values.length)
    for (const value of values) this.bytes[this.size++] = within(value, -0x80, 0x7f)
    return this
  }

  u16(...values: number[]): this {
    for (const value of values) {
      const place = this.next(2)
      this.view.setUint16(place, within(value, 0, 0xffff), this.little)
    }
    return this
  }

  i16(...values: number[]): this {
    for (const value of values) {
      const place = this.next(2)
      this.view.setInt16(place, within(value, -0x8000, 0x7fff), this.little)
    }
    return this
  }

  /** Always little-endian: the formats that use it are. */
  u24(value: number): this {
    within(value, 0, 0xffffff)
    return this.u8(value & 0xff, (value >> 8) & 0xff, value >> 16)
  }

  i24(value: number): this {
    return this.u24(within(value, -0x800000, 0x7fffff) & 0xffffff)
  }

  u32(...values: number[]): this {
    for (const value of values) {
      const place = this.next(4)
      this.view.setUint32(place, within(value, 0, 0xffffffff), this.little)
    }
    return this
  }

  i32(...values: number[]): this {
    for (const value of values) {
      const place = this.next(4)
      this.view.setInt32(place, within(value, -0x80000000, 0x7fffffff), this.little)
    }
    return this
  }

  f32(...values: number[]): this {
    for (const value of values) {
      const place = this.next(4)
      this.view.setFloat32(place, value, this.little)
    }
    return this
  }

  /** One byte a character; whatever isn't plain ASCII becomes a question mark. */
  text(text: string): this {
    this.room(text.length)
    for (let i = 0; i < text.length; i++) {
      const code = text.charCodeAt(i)
      this.bytes[this.size++] = code < 0x80 ? code : 0x3f
    }
    return this
  }

  fill(count: number, value = 0): this {
    this.room(count)
    this.bytes.fill(value, this.size, this.size + count)
    this.size += count
    return this
  }

  fillTo(length: number, value = 0): this {
    return this.fill(within(length - this.size, 0, Number.MAX_SAFE_INTEGER), value)
  }

  put(bytes: ArrayLike<number>): this {
    this.room(bytes.length)
    this.bytes.set(bytes, this.size)
    this.size += bytes.length
    return this
  }

  /** Leaves room for a length or an offset that is known only later; the answer fills it in. */
  u32Later(): (value: number) => void {
    const place = this.next(4)
    return (value) => this.view.setUint32(place, within(value, 0, 0xffffffff), this.little)
  }

  done(): Uint8Array {
    return this.bytes.subarray(0, this.size)
  }

  private get little() {
    return this.order === 'little'
  }

  /** The place for so many bytes. It may move the whole file into a larger view. */
  private next(count: number): number {
    this.room(count)
    this.size += count
    return this.size - count
  }

  private room(count: number) {
    if (this.size + count <= this.bytes.length) return
    const larger = new Uint8Array(Math.max(this.bytes.length * 2, this.size + count))
    larger.set(this.bytes)
    this.bytes = larger
    this.view = new DataView(larger.buffer)
  }
}

function within(value: number, least: number, most: number): number {
  if (value >= least && value <= most) return value
  throw new RangeError(`${value} doesn't fit between ${least} and ${most}.`)
}
