// Bits in the order in which the compressed parts of a file hold them: the highest bit of each byte first.

export class BitReader {
  private place = 0

  constructor(private readonly bytes: Uint8Array) {}

  get atEnd() {
    return this.place >= this.bytes.length * 8
  }

  /** Whole bytes that were not read. */
  rest(): Uint8Array {
    return this.bytes.subarray(Math.ceil(this.place / 8))
  }

  /** Behind the end there are only zeros. */
  bit(): number {
    const value = (this.bytes[this.place >> 3] >> (7 - (this.place & 7))) & 1
    this.place++
    return value
  }

  bits(count: number): number {
    let value = 0
    for (let i = 0; i < count; i++) value = (value << 1) | this.bit()
    return value
  }
}

export class BitWriter {
  private readonly bytes: number[] = []
  private waiting = 0
  private count = 0

  bits(count: number, value: number) {
    this.waiting = (this.waiting << count) | value
    this.count += count
    while (this.count >= 8) {
      this.count -= 8
      this.bytes.push((this.waiting >> this.count) & 0xff)
    }
    this.waiting &= 0xff
  }

  done(): number[] {
    if (this.count) this.bits(8 - this.count, 0)
    return this.bytes
  }
}
